import type { SpaceTask } from "../frame/tasks.ts";
import type { Cell, SqlReply, Table } from "./types.ts";

interface TaskRow {
  prompt: string;
  /** A query that gives what is asked for; the child's may be another. */
  query: string;
  isOrdered?: boolean;
  /** For tasks that change the database: what `query` has to give afterwards. */
  after?: Cell[][];
}

const ROWS: readonly TaskRow[] = [
  { prompt: "Show the names of all pupils, and nothing else.", query: "SELECT name FROM pupils" },
  {
    prompt: "Show the names of the pupils who have a dog.",
    query: "SELECT name FROM pupils WHERE pet = 'dog'",
  },
  {
    prompt: "Show the names and heights of all pupils, the tallest first.",
    query: "SELECT name, height FROM pupils ORDER BY height DESC",
    isOrdered: true,
  },
  {
    prompt: "How many pupils have no pet?",
    query: "SELECT count(*) FROM pupils WHERE pet IS NULL",
  },
  {
    prompt: "Show each kind of pet once. A pupil without a pet has none to show.",
    query: "SELECT DISTINCT pet FROM pupils WHERE pet IS NOT NULL",
  },
  {
    prompt: "What is the average score in maths?",
    query: "SELECT avg(score) FROM results WHERE subject = 'maths'",
  },
  {
    prompt: "Show each pupil's name beside the name of their teacher.",
    query: "SELECT pupils.name, teacher FROM pupils JOIN classes ON classes.id = pupils.class_id",
  },
  {
    prompt:
      "A new dog! Change the database so that Chloe has a dog, and nobody else's pet changes.",
    query:
      "SELECT name, pet FROM pupils WHERE name IN ('Aisha', 'Ben', 'Chloe', 'Elif') ORDER BY id",
    after: [
      ["Aisha", "cat"],
      ["Ben", "dog"],
      ["Chloe", "dog"],
      ["Elif", null],
    ],
  },
  {
    prompt: "Show the name of each class, and the best science score in it.",
    query: `SELECT classes.name, max(score) FROM classes JOIN pupils ON class_id = classes.id
      JOIN results ON pupil_id = pupils.id WHERE subject = 'science' GROUP BY classes.id`,
  },
  {
    prompt: "Show the names of the pupils whose three scores add up to more than 260.",
    query: `SELECT name FROM pupils JOIN results ON pupil_id = pupils.id
      GROUP BY pupils.id HAVING sum(score) > 260`,
  },
];

/** The tasks' own queries, in their order. */
export const TASK_QUERIES = ROWS.map(({ query }) => query);

/** A cell as it is compared: an average may be rounded to one place. */
const plain = (cell: Cell) =>
  typeof cell === "number" ? String(Math.round(cell * 10) / 10) : `${typeof cell} ${cell}`;

/** Columns may stand in another order than ours. */
const rowsOf = ({ rows }: Pick<Table, "rows">) =>
  rows.map((row) => row.map(plain).sort().join("|"));

function judge(found: Table, wanted: Table, isOrdered = false): true | string {
  const [columns, expected] = [found.columns.length, wanted.columns.length];
  if (columns !== expected)
    return `Your table has ${columns} ${columns === 1 ? "column" : "columns"}. This needs ${expected}.`;
  const [mine, theirs] = [rowsOf(found), rowsOf(wanted)];
  if (mine.length !== theirs.length)
    return `Your table has ${mine.length} ${mine.length === 1 ? "row" : "rows"}. There should be ${mine.length > theirs.length ? "fewer" : "more"}.`;
  if ([...mine].sort().join("\n") !== [...theirs].sort().join("\n"))
    return "The table has the right size, but not the right things in it.";
  if (isOrdered && mine.join("\n") !== theirs.join("\n"))
    return "All of it is there, but in another order.";
  return true;
}

/** What is checked is the reply to the child's last script. */
export const TASKS: readonly SpaceTask<SqlReply | null>[] = ROWS.map((row, i) => ({
  prompt: row.prompt,
  check(reply) {
    if (!reply) return "Write a query and run it first.";
    if (reply.error) return "Your query has a mistake in it. Look at the message under it.";
    const wanted = reply.wanted[i];
    if (!wanted) return 'A table is missing. "Start again" brings the school back.';
    if (row.after) {
      const result = judge(wanted, { ...wanted, rows: row.after }, true);
      return (
        result === true || "The pets are not yet as they should be. UPDATE changes what is there."
      );
    }
    if (!reply.table) return "Your query shows no table. Begin it with SELECT.";
    return judge(reply.table, wanted, row.isOrdered);
  },
}));
