import { ApiError, apiRequest } from "../../core/api.ts";
import { counted } from "../../core/text.ts";
import { HALL, type RoomQuiz, type TownContext, type TownRoom } from "../context.ts";
import { DESK_SEATS } from "./furniture.ts";
import { nextNew, noQuestion } from "./quiz.ts";
import { pressWords } from "./rooms.ts";
import {
  gradeOf,
  type KidMeReply,
  type ProgressReply,
  progressRows,
  sheetClock,
  studySheets,
  type Worksheet,
} from "./sheets.ts";

interface OpenSheet extends Worksheet {
  done: number;
  right: number;
  /** When a timed sheet is collected. The clock starts with its first question. */
  deadline: number;
  shownClock: string;
}

/** Worksheets at a desk, answered with the digits; a test against the clock; how the child is doing. */
export function installStudyHall(town: TownContext) {
  const { calls, interior, settings, player, homework, halls, buildings } = town;
  const press = pressWords(town);
  const who = () => calls.companionName?.() ?? settings.teacherName;
  const headerOf = (title = "") => [settings.name, "Study Hall", title].filter(Boolean).join(" · ");
  let sheet: OpenSheet | null = null;
  let finished = 0;
  let footer = "";

  const enter = (building: typeof interior.building & object) => {
    calls.setRoomKind?.("classroom");
    calls.stepInside?.(building);
    interior.mode = "sheets";
    sheet = null;
    const sheets = studySheets(homework, halls, who());
    const open = homework.length;
    calls.paintScreen?.({
      ...{ kind: "list", isMenu: true, header: headerOf() },
      title: open > 0 ? "Your worksheets" : `Worksheets from ${who()}`,
      items: sheets.map(({ title, from, timed, progress }) =>
        timed || progress ? title : `${title} — set by ${from}`,
      ),
      footer: "step onto a numbered pad, then sit at a desk",
    });
    const waiting = `You have ${open} worksheet${open > 1 ? "s" : ""} waiting.`;
    const made = "No worksheets were set today, so I have made you some.";
    const pick = "Pick one on the pads, then take a desk.";
    calls.teacherLine?.(`${open > 0 ? waiting : made} ${pick}`, 8, "wave");
    calls.showRoomPads?.(
      sheets.map((own) => ({ id: own.skillIds[0] ?? "progress", label: own.title, sheet: own })),
    );
  };
  town.buildingKinds.study = enter;

  town.roomFields.sheet = (room: TownRoom) => {
    const own = room.sheet as Worksheet;
    if (own.progress) return void showProgress(room);
    sheet = { ...own, done: 0, right: 0, deadline: 0, shownClock: "" };
    Object.assign(interior, { room, mode: "worksheet", quiz: null });
    sitDown();
    const { total, timed, title } = own;
    const count = total === 5 ? "Five" : String(total);
    const minutes = Math.round((timed ?? 0) / 60);
    const keys = "Answer with the number keys 1 to 4.";
    const text = timed
      ? `${count} questions in ${minutes} minutes. The clock is at the top right. ${keys}`
      : `${count} questions. ${keys} Set by ${own.from}.`;
    calls.paintScreen?.({ kind: "text", header: headerOf(title), title, text });
    const calm = `${count} questions. Take your time; press the number of your answer.`;
    const clock = `${count} questions, ${minutes} minutes. When the clock runs out I collect the sheet.`;
    calls.teacherLine?.(timed ? clock : calm, 6);
    void ask();
  };

  const sitDown = () => {
    const far = ({ x, z }: { x: number; z: number }) =>
      Math.hypot(HALL.x + x - player.x, HALL.z + z - player.z);
    const [seat] = DESK_SEATS.toSorted((a, b) => far(a) - far(b));
    interior.seated = true;
    const at = { x: HALL.x + seat!.x, z: HALL.z + seat!.z, turn: Math.PI };
    Object.assign(player, { ...at, speed: 0 });
    player.body?.put(player);
    player.body?.play("sit");
    // From a desk the signs of the pads would hang before the camera.
    calls.hangInside?.("rooms", []);
  };

  const paint = () => {
    const { quiz } = interior;
    if (!sheet || !quiz?.q) return;
    const { q, picked, correct } = quiz;
    const clock = sheet.timed ? sheetClock(sheet.deadline, Date.now()) : null;
    sheet.shownClock = clock?.text ?? "";
    calls.paintScreen?.({
      ...{ kind: "question", header: headerOf(sheet.title), prompt: q.prompt, passage: q.passage },
      ...{ opts: q.opts, picked, correct, keys: true, clock, footer },
    });
  };

  /** A new question of the skills whose turn it is; where one has none, the next one is asked. */
  const nextOf = async ({ skillIds, title, done }: OpenSheet) => {
    const inTurn = skillIds.map((_, i) => skillIds[(done + i) % skillIds.length]!);
    let silence = "No questions here yet";
    for (const id of inTurn) {
      const alternates = skillIds
        .filter((other) => other !== id)
        .map((other) => ({ id: other, label: title }));
      const room: TownRoom = { id, label: title, alternates };
      const feed = calls.roomFeed!(room);
      const question = await nextNew(feed);
      if (question) return { room, question };
      silence = noQuestion(feed);
      if (!feed.dead()) break;
    }
    return { silence };
  };

  const ask = async () => {
    const own = sheet;
    if (!own || interior.quiz?.loading) return;
    if (own.done >= own.total) return finish();
    const loading: RoomQuiz = { loading: true };
    interior.quiz = loading;
    const { room, question, silence } = await nextOf(own);
    if (town.disposed || sheet !== own || interior.quiz !== loading) return;
    if (!question) {
      interior.quiz = null;
      // What could not be asked does not count against the child.
      if (own.done > 0) own.total = own.done;
      return finish(silence);
    }
    interior.room = room;
    const correct = question.opts.indexOf(question.ans);
    interior.quiz = { q: question, picked: null, ok: null, correct };
    interior.asked += 1;
    if (own.timed && !own.deadline) own.deadline = Date.now() + 1000 * own.timed;
    const keys = ["1", "2", "3", "4"].slice(0, question.opts.length);
    footer = `question ${own.done + 1} of ${own.total} · press ${keys.slice(0, -1).join(", ")} or ${keys.at(-1)}`;
    paint();
  };

  calls.sheetAnswered = (ok) => {
    if (!sheet) return;
    sheet.done += 1;
    if (ok) sheet.right += 1;
    const count = `${sheet.done} of ${sheet.total} · ${press} for the next`;
    footer = `${ok ? "Right!" : "not this one ·"} ${count}`;
    paint();
  };

  calls.tickSheetClock = () => {
    if (!sheet?.deadline || interior.mode !== "worksheet") return;
    const now = Date.now();
    if (now >= sheet.deadline) void finish("", true);
    else if (sheetClock(sheet.deadline, now).text !== sheet.shownClock) paint();
  };

  const finish = async (silence = "", isOver = false) => {
    const own = sheet!;
    const { right, total, done, hwId } = own;
    Object.assign(interior, { mode: "sheetdone", quiz: null });
    const header = headerOf(own.title);
    if (done === 0 && silence) {
      const text = `Nothing was counted. ${capital(press)} to stand up.`;
      calls.paintScreen?.({ kind: "text", header, title: silence, text });
      return;
    }
    finished += 1;
    const grade = gradeOf(right / total);
    const title = `${right} out of ${total}${isOver ? " · time up" : ""}`;
    const late = isOver ? "Time ran out, so the sheet is handed in as it stands. " : "";
    const gesture = grade.isGood ? "wave" : "talk";
    calls.teacherLine?.(`${isOver ? "Time is up. " : ""}${grade.words}`, 5, gesture);
    const tell = (more: string) =>
      calls.paintScreen?.({
        ...{ kind: "text", header, title },
        text: `${late}${grade.text} ${more}${capital(press)} to stand up.`,
      });
    if (!hwId || done === 0) return tell("");
    tell("Your sheet is on its way. ");
    const words = await handIn(hwId);
    if (!town.disposed && sheet === own && interior.mode === "sheetdone") tell(`${words} `);
  };

  const handIn = async (id: string): Promise<string> => {
    try {
      await apiRequest("POST", `/kid/homework/${encodeURIComponent(id)}/done`, {});
    } catch (error) {
      // Some work asks for more right answers than a sheet has: the reply says how many are left.
      return error instanceof ApiError && error.status < 500
        ? error.message
        : "It could not be handed in just now, and stays on your list.";
    }
    const place = homework.findIndex((work) => work.id === id);
    if (place >= 0) homework.splice(place, 1);
    calls.refreshQuestPanel?.();
    return "The sheet is handed in.";
  };

  const showProgress = async (room: TownRoom) => {
    Object.assign(interior, { room, mode: "progress", quiz: null });
    sheet = null;
    const { visit } = town;
    const { right, wrong } = interior;
    const opened = buildings.filter((building) => building.opened).length;
    const first = `This visit: ${right} right of ${right + wrong} answered · ${counted(opened, "building")} opened · ${counted(finished, "worksheet")} done`;
    const list = (...rows: string[]) =>
      calls.paintScreen?.({
        ...{ kind: "list", header: headerOf("My progress"), title: "My progress" },
        ...{ items: [first, ...rows], footer: `${press} to go back to the pads` },
      });
    list("loading your record…");
    const [me, record] = await Promise.all([
      apiRequest<KidMeReply>("GET", "/kid/me").catch(() => null),
      apiRequest<ProgressReply>("GET", "/kid/progress").catch(() => null),
    ]);
    if (town.disposed || town.visit !== visit) return;
    const { rows, weakest } = progressRows(me, record, homework.length);
    list(...rows);
    const advice = `Your weakest topic is ${weakest}. The podiums outside explain it.`;
    calls.teacherLine?.(weakest ? advice : "Here is how you are doing. Keep it up.", 6);
  };

  calls.standUp = () => {
    const { building } = interior;
    if (!building) return;
    player.body?.play("idle");
    enter(building);
  };
  const canGoOn = () => interior.quiz?.picked != null;
  town.modes.sheets = { hint: () => null };
  town.modes.worksheet = { hint: () => null, act: () => canGoOn() && void ask() };
  town.modes.sheetdone = { hint: () => null, act: () => calls.standUp?.() };
  town.modes.progress = { hint: () => null, act: () => calls.standUp?.() };
  town.statuses.push(() => ({
    sheet: sheet && {
      done: sheet.done,
      total: sheet.total,
      right: sheet.right,
      title: sheet.title,
    },
  }));
}

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
