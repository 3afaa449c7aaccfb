import { apiRequest } from "../../core/api.ts";
import { skillsInReach } from "../../core/gameSkills.ts";
import type { TownContext } from "../context.ts";
import type { TownSubject } from "../data/settings.ts";
import { chooseTopics, type Macroskill } from "../data/topics.ts";
import type { LobbyKind, TownBuilding, TownRoom } from "../records.ts";
import { openMuseum } from "./museum.ts";

// biome-ignore format: a table reads best with one row a line
const LOBBIES: Record<LobbyKind, [title: string, greeting: string]> = {
  museum: ["Museum", "Welcome to the museum. Every plinth holds something from this town; walk up to one and I will tell you about it. A pad by the door opens its lesson."],
  library: ["Library", "Welcome to the library. Choose a shelf on the pads and the book opens on the screen; E turns the page. Quiet voices, please."],
  shop: ["Corner Shop", "Welcome to the corner shop. Everything here has a price, and I always ask for the right change. Pick a shelf on the pads."],
  sports: ["Sports Hall", "Into the sports hall. Warm up, then a question on the pads — and the amber pad takes you to the Games."],
  council: ["Town Hall", "Welcome to the council chamber. A motion goes on the screen; you vote with your feet on the lettered pads."],
};

const MONEY =
  /money|price|cost|change|budget|percent|discount|shopping|coin|pound|dollar|rupee|financ/i;
const PADS = 6;

/** First skills of the topics that are about money, those nearest to the child's year first. */
function moneySkills(topics: readonly Macroskill[], year: number): TownRoom[] {
  const found = topics
    .filter(({ subject }) => subject === "maths")
    .sort((a, b) => Math.abs(a.year - year) - Math.abs(b.year - year))
    .flatMap(({ skills = [], title, id, strand }) => {
      const known = skillsInReach(skills, year);
      const about = known.find(({ label }) => MONEY.test(label));
      const skill = about ?? (MONEY.test(`${title} ${id} ${strand}`) ? known[0] : undefined);
      return skill ? [{ id: skill.id, label: skill.label, isAbout: !!about }] : [];
    });
  // A price before a percentage.
  return found
    .sort((a, b) => Number(b.isAbout) - Number(a.isAbout))
    .slice(0, PADS)
    .map(({ id, label }) => ({ id, label }));
}

/** A topic of another subject on each pad, chosen as that subject's own town would. */
const findSubjectSkills = (topics: readonly Macroskill[], subject: TownSubject, year: number) =>
  chooseTopics(topics, subject, year).flatMap(({ skills }): TownRoom[] => {
    const [skill] = skills ?? [];
    return skill ? [{ id: skill.id, label: skill.label }] : [];
  });

/** Gives what is taught in a lobby: in most a subject of its own, else what the town's halls teach. */
function roomFinder({ year, halls }: TownContext) {
  let topics: Promise<Macroskill[]> | null = null;
  const allTopics = () => {
    topics ??= apiRequest<{ macroskills: Macroskill[] }>("GET", "/macroskills").then(
      ({ macroskills }) => macroskills,
      () => {
        topics = null;
        return [];
      },
    );
    return topics;
  };
  const ofSubject = async (kind: LobbyKind): Promise<TownRoom[]> => {
    if (kind === "shop") return moneySkills(await allTopics(), year);
    if (kind === "sports") return findSubjectSkills(await allTopics(), "pe", year);
    if (kind === "council") return findSubjectSkills(await allTopics(), "citizenship", year);
    return [];
  };
  const ofHalls = (): TownRoom[] =>
    halls.flatMap((topic) => {
      const [skill] = topic.skills;
      return skill ? [{ id: skill.id, label: topic.display, topic }] : [];
    });
  return async (kind: LobbyKind) => {
    const found = await ofSubject(kind);
    return (found.length > 0 ? found : ofHalls()).slice(0, PADS);
  };
}

/** Five houses with furniture of their own and a choice of lessons. */
export function installLobbies(town: TownContext) {
  const { calls, settings } = town;
  const findRooms = roomFinder(town);
  const dressPlinths = openMuseum(town);
  const lobbies = town.tell(LOBBIES);

  async function enterLobby(building: TownBuilding, kind: LobbyKind) {
    const [title, greeting] = lobbies[kind];
    const isBook = kind === "library";
    calls.setRoomKind(kind);
    calls.stepInside(building);
    town.interior.mode = "lobby";
    const { visit } = town;
    const text = town.hasPad ? greeting.replace("E turns", "GO turns") : greeting;
    const header = `${settings.name} · ${title}`;
    calls.paintScreen({ kind: isBook ? "book" : "text", header, title, text });
    calls.teacherLine(`${greeting.split(". ")[0]}.`.replace("..", "."), 6, "wave");
    const rooms = await findRooms(kind);
    if (town.disposed || town.visit !== visit) return;
    calls.showRoomPads(rooms);
    // An upright phone sees two of the six pads.
    const items = rooms.map(({ label }) => label);
    if (!isBook) calls.paintScreen({ kind: "text", isMenu: true, header, title, text, items });
    if (kind === "museum") dressPlinths(rooms);
    if (isBook && rooms[0]) void calls.startLecture(rooms[0]);
  }
  for (const kind of Object.keys(LOBBIES) as LobbyKind[])
    town.buildingKinds[kind] = (building) => void enterLobby(building, kind);
}
