import type { SheetCalls } from "../calls.ts";
import { INTERIOR_ORIGIN, type TownContext } from "../context.ts";
import type { TownBuilding, TownRoom } from "../records.ts";
import { DESK_SEATS } from "./furniture.ts";
import { showProgressBoard } from "./progressBoard.ts";
import { setInterior } from "./rooms.ts";
import { headerOf, nextSheetQuestion, sheetAnswered, tickSheetClock } from "./worksheet.ts";
import { type OpenSheet, studySheets, type Worksheet } from "./worksheetsAndTests.ts";

/** Worksheets at a desk, answered with the digits; a test against the clock; how the child is doing. */
export function installStudyHall(town: TownContext): SheetCalls {
  const { calls, interior } = town;
  const standUp = () => {
    town.player.body?.play("idle");
    if (interior.building) enterStudyHall(town, interior.building);
  };
  town.buildingKinds.study = (building) => enterStudyHall(town, building);
  town.roomFields.sheet = (room) => {
    if (room.sheet.progress) void showProgressBoard(town, room);
    else openSheet(town, room);
  };
  town.modes.worksheet = {
    act: () => interior.quiz?.picked != null && void calls.nextSheetQuestion(),
  };
  town.modes.sheetdone = town.modes.progress = { act: standUp };
  town.steps.inside.push(() => tickSheetClock(town));
  return {
    standUp,
    nextSheetQuestion: () => nextSheetQuestion(town),
    sheetAnswered: (ok) => sheetAnswered(town, ok),
  };
}

function enterStudyHall(town: TownContext, building: TownBuilding) {
  const { calls, interior, homework, halls } = town;
  calls.setRoomKind("classroom");
  calls.stepInside(building);
  interior.mode = "sheets";
  const friend = calls.companionName();
  const sheets = studySheets(homework, halls, friend);
  const open = homework.length;
  calls.paintScreen({
    kind: "list",
    isMenu: true,
    header: headerOf(town),
    title: open > 0 ? "Your worksheets" : `Worksheets from ${friend}`,
    items: sheets.map(({ title, from, timed, progress }) =>
      timed || progress ? title : `${title} — set by ${from}`,
    ),
    footer: "step onto a numbered pad, then sit at a desk",
  });
  const waiting = `You have ${open} worksheet${open > 1 ? "s" : ""} waiting.`;
  const made = "No worksheets were set today, so I have made you some.";
  const pick = "Pick one on the pads, then take a desk.";
  calls.teacherLine(`${open > 0 ? waiting : made} ${pick}`, 8, "wave");
  calls.showRoomPads(
    sheets.map((own) => ({ id: own.skillIds[0] ?? "progress", label: own.title, sheet: own })),
  );
}

function openSheet(town: TownContext, room: TownRoom & { sheet: Worksheet }) {
  const { calls } = town;
  const own = room.sheet;
  const begun = { done: 0, right: 0, deadline: 0, lastClock: "", footer: "" };
  const sheet: OpenSheet = { ...own, ...begun, feeds: new Map() };
  setInterior(town, { room, sheet, mode: "worksheet", quiz: null, unstick: null });
  sitDown(town);
  const { total, timed, title } = own;
  const count = total === 5 ? "Five" : String(total);
  const minutes = Math.round((timed ?? 0) / 60);
  const keys = "Answer with the number keys 1 to 4.";
  const text = timed
    ? `${count} questions in ${minutes} minutes. The clock is at the top right. ${keys}`
    : `${count} questions. ${keys} Set by ${own.from}.`;
  calls.paintScreen({ kind: "text", header: headerOf(town, title), title, text });
  const calm = `${count} questions. Take your time; press the number of your answer.`;
  const clock = `${count} questions, ${minutes} minutes. When the clock runs out I collect the sheet.`;
  calls.teacherLine(timed ? clock : calm, 6);
  void calls.nextSheetQuestion();
}

/** The child takes the nearest seat. */
function sitDown({ interior, player, calls }: TownContext) {
  const far = ({ x, z }: { x: number; z: number }) =>
    Math.hypot(INTERIOR_ORIGIN.x + x - player.x, INTERIOR_ORIGIN.z + z - player.z);
  const [seat] = DESK_SEATS.toSorted((a, b) => far(a) - far(b));
  interior.seated = true;
  const at = { x: INTERIOR_ORIGIN.x + seat!.x, z: INTERIOR_ORIGIN.z + seat!.z, turn: Math.PI };
  Object.assign(player, at, { speed: 0 });
  player.body?.put(player);
  player.body?.play("sit");
  // From a desk the signs of the pads would hang before the camera.
  calls.hangInside("rooms", []);
}
