import { apiRequest } from "../../core/api.ts";
import { counted } from "../../core/text.ts";
import type { TownContext } from "../context.ts";
import type { TownRoom } from "../records.ts";
import { pressWords, setInterior } from "./rooms.ts";
import { headerOf } from "./worksheet.ts";
import {
  adviceOn,
  type KidMeReply,
  type ProgressReply,
  progressRows,
} from "./worksheetsAndTests.ts";

/** How the child is doing: in this town, and all in all. */
export async function showProgressBoard(town: TownContext, room: TownRoom) {
  const { calls, interior, buildings, visit } = town;
  setInterior(town, { room, mode: "progress", quiz: null, sheet: null });
  const { right, wrong, sheets } = interior;
  const opened = buildings.filter((building) => building.opened).length;
  const first = `This visit: ${right} right of ${right + wrong} answered · ${counted(opened, "building")} opened · ${counted(sheets, "worksheet")} done`;
  const list = (...rows: string[]) =>
    calls.paintScreen({
      kind: "list",
      header: headerOf(town, "My progress"),
      title: "My progress",
      items: [first, ...rows],
      footer: `${pressWords(town)} to go back to the pads`,
    });
  list("loading your record…");
  const [me, record] = await Promise.all([
    apiRequest<KidMeReply>("GET", "/kid/me").catch(() => null),
    apiRequest<ProgressReply>("GET", "/kid/progress").catch(() => null),
  ]);
  if (town.disposed || town.visit !== visit) return;
  const { rows, weakest } = progressRows(me, record, town.homework.length);
  list(...rows);
  calls.teacherLine(adviceOn(weakest, town.halls), 6);
}
