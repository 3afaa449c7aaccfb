import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { SpaceShell } from "../frame/SpaceShell.tsx";
import { SqlSpace } from "./SqlSpace.tsx";

const open = () =>
  show(
    <SpaceShell space="sqllab">
      <SqlSpace />
    </SpaceShell>,
  );
const button = (name: string) => page.getByRole("button", { name, exact: true });
const result = () => page.getByRole("region", { name: "Result" });

async function run(query: string) {
  await page.getByRole("textbox", { name: "Your query" }).fill(query);
  await button("▶ Run").click();
}

/** For each task a near miss and a query that a child might write. */
const ANSWERS = [
  ["SELECT * FROM pupils", "select name from pupils"],
  ["SELECT name FROM pupils WHERE pet = 'cat'", "SELECT name FROM pupils WHERE pet LIKE 'dog'"],
  [
    "SELECT name, height FROM pupils ORDER BY height",
    "SELECT height, name FROM pupils ORDER BY height DESC",
  ],
  ["SELECT count(pet) FROM pupils", "SELECT count(*) - count(pet) FROM pupils"],
  ["SELECT DISTINCT pet FROM pupils", "SELECT pet FROM pupils WHERE pet IS NOT NULL GROUP BY pet"],
  [
    "SELECT avg(score) FROM results",
    "SELECT round(avg(score), 1) FROM results WHERE subject = 'maths'",
  ],
  [
    "SELECT name, teacher FROM pupils, classes",
    "SELECT p.name, c.teacher FROM pupils p, classes c WHERE p.class_id = c.id",
  ],
  ["UPDATE pupils SET pet = 'dog'; SELECT 1", "UPDATE pupils SET pet = 'dog' WHERE name = 'Chloe'"],
  [
    "SELECT name, 97 FROM classes",
    "SELECT c.name, max(score) FROM classes c JOIN pupils p ON p.class_id = c.id JOIN results ON pupil_id = p.id AND subject = 'science' GROUP BY c.name",
  ],
  [
    "SELECT name FROM pupils WHERE id < 9",
    "SELECT name FROM pupils WHERE (SELECT sum(score) FROM results WHERE pupil_id = pupils.id) > 260",
  ],
] as const;

// All tasks in a row: a busy machine takes its time.
test("a child solves all ten tasks, each in a way of their own", { timeout: 180_000 }, async () => {
  open();
  for (const [i, [miss, right]] of ANSWERS.entries()) {
    await expect.element(page.getByRole("heading", { name: `Task ${i + 1} of 10` })).toBeVisible();
    await run(miss);
    await expect.element(button("▶ Run")).toBeVisible();
    await button("Check").click();
    await expect.element(button("Check")).toBeVisible();
    if (miss.startsWith("UPDATE")) await button("Start again").click();
    await run(right);
    await expect.element(button("▶ Run")).toBeVisible();
    await button("Check").click();
    const last = i === ANSWERS.length - 1;
    await expect.element(page.getByText(last ? "All tasks are done!" : "✓ Right!")).toBeVisible();
    if (last) break;
    await new Promise((wait) => setTimeout(wait, 450));
    await button("Next task →").click();
  }
});

test("what a child changes stays, even when the next query has to be stopped", async () => {
  open();
  await run("DELETE FROM pupils WHERE height < 150");
  await expect.element(page.getByText("22 rows changed.")).toBeVisible();
  await run("WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n) SELECT max(i) FROM n");
  await button("■ Stop").click();
  await button("pupils").click();
  await expect.element(result()).toHaveTextContent(/Tom.*Victor/);
  await expect.element(page.getByText("2 rows", { exact: true })).toBeVisible();
  await button("Start again").click();
  await button("Undo").click();
  await button("pupils").click();
  await expect.element(page.getByText("2 rows", { exact: true })).toBeVisible();
  await button("Start again").click();
  await button("pupils").click();
  await expect.element(page.getByText("24 rows", { exact: true })).toBeVisible();
});

test("what another tab has changed is gone on with", async () => {
  open();
  await run("DELETE FROM pupils WHERE height < 150");
  await expect.element(page.getByText("22 rows changed.")).toBeVisible();
  const key = Object.keys(localStorage).find((name) => name.endsWith("sqllab database"))!;
  const others = localStorage.getItem(key)!;
  await button("Start again").click();
  await button("pupils").click();
  await expect.element(page.getByText("24 rows", { exact: true })).toBeVisible();
  localStorage.setItem(key, others);
  window.dispatchEvent(new StorageEvent("storage"));
  await button("pupils").click();
  await expect.element(page.getByText("2 rows", { exact: true })).toBeVisible();
});

test("a mistake is shown with a way out of it", async () => {
  open();
  await run("SELECT nme FROM pupils");
  await expect.element(page.getByText("no such column: nme")).toBeVisible();
  await expect.element(page.getByText("Is the name spelt as in the table?")).toBeVisible();
});
