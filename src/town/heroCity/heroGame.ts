import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { hostPage } from "../../arcade/feed/frameHost.ts";
import { makeQuestionFeed } from "../../arcade/feed/questionFeed.ts";
import { HERO_ANSWERS, HERO_CLEARED } from "../../core/heroGame.ts";
import { ONCE_SENT, postDone } from "../../core/progress.ts";
import type { TownContext } from "../context.ts";
import { withFourOptions } from "../inside/fourOptions.ts";
import { noQuestion } from "../inside/quiz.ts";
import type { TownBuilding, TownSkill } from "../records.ts";
import { areOrIs, withArticle } from "./instrumentWords.ts";
import { menuOf, offerLevel, offerRung, PAD_MARKS } from "./offers.ts";
import type { HeroCity, HeroGameRun, HeroTraining, HoneReport, HoneResult } from "./records.ts";

const LONGEST_WAIT = 9000;
/** The tenth answer is still looked at: by then the page has said goodbye. */
const FAREWELL = 6000;

const asSkill = ({ id, label }: TownSkill): ArcadeSkill => {
  return { id, label, subject: "hero", lane: "subject" };
};

/** The game of a dojo or a workshop, on a page over the hall. */
export function openHeroGame(town: TownContext, city: HeroCity, training: HeroTraining) {
  const { calls } = town;
  const { building } = town.interior;
  const { game, gameName, step, skills, turns, power, fit } = training;
  const [first, ...others] = skills;
  if (!building || !first) return;
  const feed = makeQuestionFeed(asSkill(first), {
    profile: "detailed",
    alternates: others.map(asSkill),
    fit,
    noWarmup: true,
    turns,
  });
  const run: HeroGameRun = {
    id: game,
    kind: power ? "dojo" : "workshop",
    ready: false,
    asked: 0,
    right: 0,
    wrong: 0,
  };
  const close = () => city.heroGame === run && calls.closeFrame();
  const frame = calls.openFrame({
    id: game,
    url: `/games/hero/${game}/?embed=1&level=${step}`,
    title: gameName,
    back: "← back to the city",
    backLabel: "close the mini-game and return to the city",
    hasCorner: true,
    isTouched: true,
    onClose(isOver) {
      line.stop();
      feed.stop();
      city.heroGame = null;
      if (isOver && run.asked > 0) report(town, city, { run, training, building });
    },
  });
  city.heroGame = run;
  const line = hostPage(
    frame,
    { source: game },
    {
      nextQuestion() {
        run.ready = true;
        const question = feed.nextReady();
        return question && withFourOptions(question);
      },
      onResult(ok, question) {
        // One that was asked before shows nothing new: the back-end does not hear of it either.
        if (run.asked >= HERO_ANSWERS || question._again) return;
        count(town, run, ok);
        feed.report(question, ok);
        if (run.asked === HERO_ANSWERS) setTimeout(close, FAREWELL);
      },
      onFinish: close,
    },
  );
  void feed.ready(LONGEST_WAIT).then((isReady) => {
    if (isReady || city.heroGame !== run || run.asked > 0) return;
    close();
    const text = "Nothing was counted. Step onto the pad to try again.";
    calls.paintScreen({ kind: "text", header: calls.cardHeader(), title: noQuestion(feed), text });
  });
}

/** Ends the game that is open: with its report, if anything was answered. */
export function endHeroGame({ calls }: TownContext, city: HeroCity, report = true) {
  if (city.heroGame) calls.closeFrame(report);
}

function count({ interior }: TownContext, run: HeroGameRun, ok: boolean) {
  for (const counts of [run, interior]) {
    counts.asked += 1;
    counts[ok ? "right" : "wrong"] += 1;
  }
}

interface Played {
  run: HeroGameRun;
  training: HeroTraining;
  building: TownBuilding;
}

function report(town: TownContext, city: HeroCity, played: Played) {
  const { calls, visit } = town;
  const { run, training, building } = played;
  const { id, asked, right } = run;
  const { power, category, step } = training;
  building.right += right;
  calls.questProgress("learn", building, 1);
  if (right > 0) calls.questProgress("answer", building, building.right);
  const counts = { right, total: asked };
  const told: HoneReport = power
    ? { powerId: power.id, rung: step, ...counts }
    : { categoryId: category!.id, difficulty: step, ...counts };
  /** Without a result it waits on the device. */
  const tellResult = async (result: HoneResult | null) => {
    const last = { id, asked, right, result };
    city.heroLast = last;
    if (result) await city.fetchHeroStatus();
    // A reply that was long in coming may find the child in the next game.
    const isNext = () => !city.heroGame && city.heroLast === last;
    const isHere = () => isNext() && !town.disposed && town.visit === visit && town.isInside;
    if (!isHere()) return;
    if (result?.cleared) await celebrate(town, city, { ...played, result, isHere });
    else tellScore(town, run, result);
  };
  postDone("/hero/hone", told, tellResult).then(tellResult, () => tellResult(null));
}

const tell = ({ calls }: TownContext, title: string, text: string, label?: string) =>
  calls.paintScreen({
    kind: "text",
    header: calls.cardHeader(),
    title,
    text,
    ...menuOf(label),
  });

function tellScore(town: TownContext, { right, asked }: HeroGameRun, result: HoneResult | null) {
  const score = `${right} of ${asked}`;
  if (!result && right >= HERO_CLEARED && asked === HERO_ANSWERS) {
    tell(town, score, `It is saved, and counts ${ONCE_SENT}.`);
    return;
  }
  const again = `${HERO_CLEARED} right of ${HERO_ANSWERS} clears it. Step onto the pad to try again.`;
  tell(town, score, again, town.interior.rooms?.[0]?.label);
  town.calls.teacherLine(`${score}. Eight clears it — try again.`, 7);
}

/** What comes next can be played at once. */
async function celebrate(
  town: TownContext,
  { heroStatus }: HeroCity,
  {
    training: { power, category },
    building,
    result,
    isHere,
  }: Played & { result: HoneResult; isHere: () => boolean },
) {
  const { calls } = town;
  const { skills } = building.topic;
  const { level, master } = result;
  const next = power && (await offerRung(town, power, skills));
  if (!isHere()) return;
  const room = category
    ? offerLevel(town, category, { skills, level })
    : next?.rung
      ? next.room
      : null;
  if (room) calls.showRoomPads([room], power ? PAD_MARKS.dojo : PAD_MARKS.workshop);
  const { name } = (power ?? category)!;
  const now = `${name} is now level ${level}.`;
  const forged = heroStatus?.instruments.find(({ id }) => id === category?.id)?.instrument;
  if (forged) {
    const yours = `${withArticle(forged)} ${areOrIs(forged)} yours.`;
    tell(town, "Cleared!", `${now} ${yours}`, room?.label);
    calls.teacherLine(`Cleared! You have forged something better: ${forged}.`, 7, "wave");
    return;
  }
  if (master) tell(town, "MASTER!", now, room?.label);
  else tell(town, "Cleared!", `${now} Come back for the next rung.`, room?.label);
  const praise = `Master of ${name}. The city is lucky to have you.`;
  calls.teacherLine(master ? praise : "Cleared! Your power grows.", 7, "wave");
}
