import { expect, test, vi } from "vitest";
import { hostPage } from "../../arcade/feed/frameHost.ts";
import type { TownContext } from "../context.ts";
import { HERO_POWER_BY_ID, INSTRUMENT_CATEGORIES } from "../data/heroes.ts";
import { quietCalls } from "../quietCalls.ts";
import type { ScreenCard, TownBuilding, TownRoom } from "../records.ts";
import type { HeroCity, HeroTraining } from "./records.ts";
import { openTraining } from "./training.ts";

const kept = vi.hoisted(() => ({ level: 0 }));
const skills = [{ id: "lengths", label: "Lengths" }];

vi.mock("../../core/api.ts", () => ({
  async apiRequest(method: string) {
    if (method === "POST") return { cleared: true, level: ++kept.level };
    const rung = (index: number) => ({ index, title: "", cleared: index <= kept.level, skills });
    return { rungs: [1, 2, 3].map(rung) };
  },
}));
vi.mock("../../arcade/feed/frameHost.ts", () => ({ hostPage: vi.fn(() => ({ stop() {} })) }));
vi.mock("../../arcade/feed/skillLanes.ts", () => ({ fetchArcadeFit: async () => new Map() }));
vi.mock("../../arcade/feed/questionFeed.ts", () => ({
  makeQuestionFeed: () => ({ ready: async () => true, report() {}, stop() {} }),
}));

const power = HERO_POWER_BY_ID.get("gauge")!;
const category = INSTRUMENT_CATEGORIES[0]!;

test.each<["dojo" | "workshop", object, string]>([
  ["dojo", { power }, `${power.gameName} · rung`],
  ["workshop", { category }, `${category.gameName} · level`],
])("who cleared a step in a %s can play the next one at once", async (kind, own, label) => {
  kept.level = 0;
  let pads: TownRoom[] = [];
  let card: ScreenCard | null = null;
  let close = (_isOver: boolean) => {};
  const calls = quietCalls({
    showRoomPads(rooms) {
      pads = rooms;
    },
    paintScreen(shown) {
      card = shown;
    },
    openFrame({ onClose }) {
      close = (isOver) => onClose?.(isOver);
      return {} as HTMLIFrameElement;
    },
  });
  const building = { kind, right: 0, topic: { display: "", skills, ...own } };
  const town = {
    calls,
    interior: { building },
    settings: { name: "" },
    halls: [],
    isInside: true,
    buildingKinds: {},
    modes: {},
    roomFields: {},
  } as unknown as TownContext;
  openTraining(town, { fetchHeroStatus: async () => null } as unknown as HeroCity);

  town.buildingKinds[kind]!(building as unknown as TownBuilding);
  await vi.waitFor(() => expect(pads.map((pad) => pad.label)).toEqual([`${label} 1`]));
  town.roomFields.training!(pads[0] as TownRoom & { training: HeroTraining });
  const { onResult } = vi.mocked(hostPage).mock.lastCall![2];
  onResult!(true, {} as Parameters<typeof onResult & object>[1]);
  close(true);
  await vi.waitFor(() => expect(card).toMatchObject({ title: "Cleared!", items: [`${label} 2`] }));
  expect(pads).toMatchObject([{ label: `${label} 2`, training: { step: 2 } }]);
});
