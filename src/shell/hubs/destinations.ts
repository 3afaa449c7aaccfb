import { featureOn } from "../../core/features.ts";
import type { RegionId } from "../../core/region.ts";
import type { ScreenContext } from "../../core/screens.ts";
import type { TabId } from "./tabs.ts";

type Area = Exclude<TabId, "today">;

/** A place that a child can open from a hub or find by searching. */
export interface Destination {
  /** The screen that it opens. */
  route: string;
  /** The hub that lists it. */
  area: Area;
  /** The heading under which the hub lists it. */
  group: string;
  emoji: string;
  label: string;
  blurb: string;
  keywords?: string[];
  /** Words that are searched for in one region only. */
  keywordsByRegion?: Partial<Record<RegionId, string[]>>;
  /** The only regions where the place exists. */
  regions?: RegionId[];
  ctx?: ScreenContext;
}

type Extra = Pick<Destination, "regions" | "ctx"> & Partial<Record<RegionId, string>>;

type Row = [
  area: Area,
  group: string,
  route: string,
  emoji: string,
  label: string,
  blurb: string,
  /** What a child may type to find it, with commas between. */
  words?: string,
  extra?: Extra,
];

// biome-ignore format: a table reads best with one row a line, and its search words below
const ROWS: Row[] = [
  ["learn", "Lessons", "lessons", "📚", "Learn Library", "Browse every topic",
    "syllabus, curriculum, specification, spec, topics, subjects, revise, revision, study", {
      uk: "gcse, a level, national curriculum, key stage",
      us: "common core, ngss, standards",
      in: "cbse, icse, class 10, class 12",
    }],
  ["learn", "Lessons", "journey", "🗺️", "My Learning Path", "A guided route through your year",
    "what next, plan, study plan, revision plan, next topic"],
  ["learn", "Lessons", "progression", "⭐", "My Rank", "Everything you have ever mastered — it never resets",
    "rank, level, mastery, standing, how far have i got"],
  ["learn", "Lessons", "academy", "🎓", "Courses", "Step-by-step courses",
    "course, lessons, modules, units"],
  ["learn", "Lessons", "sandboxes", "🧪", "Sandboxes", "Code, SQL, models, chess, music, science — try things, free",
    `sandbox, playground, try, python, sql, database, experiment, lab, model playground, prompt,
    chess board, beat, sequencer`],
  ["learn", "Lessons", "debate", "🎤", "Debate Club", "Debate the tutor, learn the facts, win the round",
    `debate, debating, argue, argument, persuade, speaking, oracy, general knowledge, motion,
    for and against, public speaking, discussion`],
  ["learn", "Lessons", "courselib", "📗", "Course library", "Whole courses: a chapter per unit, then practice and a test",
    `course library, taught course, chapter, syllabus, textbook, 11+ course, a level course,
    gcse course, year course`],
  ["learn", "Lessons", "courses", "📘", "Math courses", "Algebra · Geometry · Precalc",
    "algebra 1, algebra 2, geometry, precalculus, precalc, math course, high school math", { regions: ["us"] }],
  ["learn", "Lessons", "ncert", "📚", "NCERT chapters", "Practise by CBSE chapter",
    "ncert, textbook, text book, chapter, cbse, class 10, class 12, exercise, solutions", { regions: ["in"] }],
  ["learn", "Lessons", "askhelp", "🤔", "Ask for Help", "Stuck? Ask why — step-by-step help",
    "help, stuck, hint, explain, how do i, tutor"],
  ["learn", "Reading", "readingworld", "🗺️", "Reading World", "Climb the reading map",
    "comprehension, reading level, phonics"],
  ["learn", "Reading", "readlib", "📚", "Reading library", "Books to read now",
    "books, library, passages, texts, comprehension"],
  ["learn", "Reading", "books", "📖", "Books Library", "Real free books — just read",
    `books, book, storyweaver, free books, picture books, classics, novel, read for pleasure,
    reading for pleasure`],
  ["learn", "Reading", "readaloud", "🎤", "Read aloud", "Read out loud — I'll score you",
    "fluency, oral reading, reading out loud"],
  ["learn", "Reading", "reading", "📖", "Book log", "Log books you've read",
    "reading diary, reading record, reading journal"],
  ["learn", "Reading", "storytime", "📚", "Story time", "Stories read to you",
    "audiobook, bedtime story, listen"],
  ["learn", "Reading", "writing", "✍️", "Writing studio", "Write your own",
    "essay, composition, creative writing, story writing"],
  ["learn", "Reading", "spelling", "🔊", "Spelling", "Spell & dictate",
    "spellings, spelling test, dictation"],
  ["learn", "Reading", "languages", "🗣️", "Languages", "French · Spanish · German",
    "mfl, modern languages, foreign language"],
  ["learn", "Tests", "mocks", "🎓", "Mock exams", "A real paper, timed",
    `mock, mock exam, past paper, practice paper, exam paper, test paper, practice test,
    timed paper, exam practice, revision, entrance exam, olympiad`, {
      uk: `gcse, gcse maths, gcse science, gcse english, combined science, triple science, trilogy,
      gateway, gateway science, double award, foundation tier, higher tier, a level, aqa,
      edexcel, ocr, eduqas, wjec, sqa, national 5, nat 5, higher, ccea, english language,
      english literature, eng lang, eng lit, literature, spag, 11 plus, 11plus, eleven plus,
      grammar school, gl, gl assessment, cem, iseb, verbal reasoning, non verbal reasoning, nvr,
      vr, common pre test, pre test, kent test, csse, essex, sutton, set, buckinghamshire, bucks,
      independent school, sats, ks1, ks2, ks3, key stage 1, key stage 2, key stage 3,
      year 6 sats, phonics check, phonics screening`,
      us: `sat, act, ap, advanced placement, college board, college prep, ssat, isee,
      private school entrance, amc, amc 8, competition math, common core, ngss, state test,
      grade 3 test, grade 5 test, grade 8 test, social studies, civics, us history,
      american history, government, pre ap, pre ap calculus, pre ap statistics, pre ap biology,
      pre ap chemistry`,
      in: `cbse, icse, cisce, board exam, boards, class 10, class 12, jee, jee main, jee foundation,
      neet, nta, nmms, ntse, scholarship, sof, imo, nso, ieo, maths olympiad, science olympiad,
      mathematics, physics, chemistry, biology, social science, english core`,
    }],
  ["learn", "Tests", "readiness", "🎯", "Readiness check", "Am I on track for my year?",
    `readiness, am i ready, on track, ready for, exam ready, year check, end of year,
    expected standard, behind, catch up`],
  ["learn", "Tests", "diag", "🩺", "Find my level", "A quick placement check",
    `placement, placement test, level check, starting level, baseline, diagnostic, what level,
    assessment`],
  ["learn", "Tests", "progress", "🏅", "My progress", "Skill tree & badges",
    "progress, report, results, scores, badges, how am i doing"],
  ["play", "Arcade", "games", "🕹️", "Games arcade", "Quick games that teach",
    "game, arcade, play"],
  ["learn", "Tests", "games", "✖️", "Times tables check (MTC)", "The Year 4 check, as the real one runs",
    `tables soundcheck, mtc, multiplication check, multiplication tables check,
    times tables check, year 4 check`, { regions: ["uk"], ctx: { game: "arc-tables-soundcheck" } }],
  ["play", "Arcade", "arcade3", "🎬", "Story Arcade", "Race, defend & leap through your skills",
    `story arcade, race, canoe, defense, cinematic, animated games, 3d, 3d games, towns,
    subject towns, hero city, superhero, worlds`],
  ["play", "Arcade", "quest", "🗺️", "Quest World", "Clear the path"],
  ["play", "Arcade", "quizzes", "🎲", "Quiz Zone", "Test what you know"],
  ["play", "Challenge", "sprint", "⚡", "Speed Sprint", "Beat the clock"],
  ["play", "Challenge", "survival", "❤️", "Survival", "3 lives — how far?"],
  ["play", "Challenge", "tables", "✖️", "Tables Battle", "Times-tables duel",
    "times tables, multiplication, timestables"],
  ["play", "Challenge", "quizbattle", "🏆", "Quiz Battle", "Quiz-show showdown"],
  ["play", "Challenge", "flashcards", "🔤", "Flashcards", "Fast recall practice"],
  ["play", "Challenge", "typing", "⌨️", "Typing club", "Learn to touch-type",
    "touch typing, keyboard, wpm"],
  ["play", "Clubs", "chess", "♟️", "Chess", "Tactics & checkmates"],
  ["play", "Clubs", "coding", "🤖", "Coding club", "Code, logic & algorithms",
    "programming, computer science, computing"],
  ["play", "Clubs", "blockcoder", "🧩", "Block coder", "Build with blocks"],
  ["play", "Labs", "sciencelab", "🔬", "Science lab", "Experiment & explore"],
  ["play", "Labs", "vmlab", "📊", "Visual maths lab", "See the maths"],
  ["play", "Labs", "diagramlab", "📐", "Diagram lab", "Label & build diagrams"],
  ["play", "Labs", "makedo", "🛠️", "Make & Do", "Build something real"],
  ["play", "Labs", "billsim", "🏛️", "How a law is made", "Move a bill through parliament",
    "laws, government, politics, civics, vote, democracy", {
      uk: "house of commons, house of lords, king, mp",
      us: "congress, senate, house of representatives, president",
      in: "lok sabha, rajya sabha, president, mp",
    }],
  ["forge", "Your power", "honing", "⚡", "Power Forge", "Hone your power in a game"],
  ["forge", "Your power", "superacademy", "🦸", "Choose a power", "Pick or change your hero power"],
  ["forge", "Your power", "arsenal", "🗡️", "Arsenal", "Your powers & gear"],
  ["forge", "Events", "siege", "🏰", "City Siege", "This month's live event"],
  ["forge", "Events", "livebattle", "⚔️", "Live Battle", "Race a real player"],
  ["forge", "Events", "league", "🏆", "Leagues", "Your weekly team & rank"],
  ["rewards", "Spend", "rewards", "🎁", "Reward store", "Turn points into real rewards",
    "gift card, voucher, prizes, pocket money, spend points, shop"],
  ["rewards", "Spend", "treats", "🍿", "Treats", "Small treats, small points"],
  ["rewards", "Spend", "trophies", "🏅", "Trophies", "Everything you've collected"],
  ["rewards", "Earn", "chores", "🧹", "Chores", "Good habits → points",
    "jobs, tasks, housework, helping"],
  ["rewards", "Earn", "activities", "🎯", "Activities", "Earn points doing good things"],
  ["rewards", "Earn", "routines", "🌅", "Daily routines", "Morning & bedtime"],
  ["rewards", "Earn", "scavenger", "🌳", "Scavenger hunts", "Go and find things"],
  ["rewards", "Earn", "timer", "⏱️", "Focus timer", "Work in bursts",
    "pomodoro, study timer, concentrate"],
];

const splitWords = (words: string) => words.split(/,\s*/);

function toDestination(row: Row): Destination {
  const [area, group, route, emoji, label, blurb, words, extra = {}] = row;
  const { regions, ctx, ...byRegion } = extra;
  return {
    route,
    area,
    group,
    emoji,
    label,
    blurb,
    keywords: words ? splitWords(words) : [],
    keywordsByRegion: Object.fromEntries(
      Object.entries(byRegion).map(([region, list]) => [region, splitWords(list)]),
    ),
    ...(regions && { regions }),
    ...(ctx && { ctx }),
  };
}

/** The order decides that of a hub's groups and tiles, and of equally good search results. */
export const DESTINATIONS: Destination[] = ROWS.map(toDestination);

export function destinationFor(route: string): Destination | undefined {
  return DESTINATIONS.find((destination) => destination.route === route);
}

function existsIn({ regions }: Destination, region: string): boolean {
  return !regions || regions.includes(region as RegionId);
}

/** Whether its screen, and the game that it opens there, are switched on. */
function isOpen({ route, ctx }: Destination): boolean {
  return featureOn(route) && (!ctx?.game || featureOn(ctx.game));
}

/** Whether a child can go there: no search and no shortcut leads to a closed door. */
export function isOffered(destination: Destination, region: string): boolean {
  return existsIn(destination, region) && isOpen(destination);
}

interface DestinationGroup {
  name: string;
  /** The places that are open; none when the whole group is still to come. */
  items: Destination[];
}

export function destinationGroups(area: string, region = "uk"): DestinationGroup[] {
  const groups = new Map<string, Destination[]>();
  for (const destination of DESTINATIONS) {
    if (destination.area !== area || !existsIn(destination, region)) continue;
    const items = groups.get(destination.group) ?? [];
    groups.set(destination.group, items);
    if (isOpen(destination)) items.push(destination);
  }
  return [...groups].map(([name, items]) => ({ name, items }));
}

export function destinationKeywords(destination: Destination, region = "uk"): string[] {
  const { keywords = [], keywordsByRegion = {} } = destination;
  const regional = Object.hasOwn(keywordsByRegion, region)
    ? keywordsByRegion[region as RegionId]
    : undefined;
  return [...keywords, ...(regional ?? [])];
}
