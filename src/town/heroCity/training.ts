import { hostPage } from "../../arcade/feed/frameHost.ts";
import { makeQuestionFeed } from "../../arcade/feed/questionFeed.ts";
import { fetchArcadeFit } from "../../arcade/feed/skillLanes.ts";
import { apiRequest } from "../../core/api.ts";
import { ONCE_SENT, postDone } from "../../core/progress.ts";
import type { ScreenCard, TownBuilding, TownContext, TownRoom, TownSkill } from "../context.ts";
import type { HeroHall, HeroPower, InstrumentCategory } from "../data/heroes.ts";
import { withFourOptions } from "../inside/fourOptions.ts";
import { noQuestion } from "../inside/quiz.ts";
import { areOrIs, doing, withArticle } from "./instrumentWords.ts";
import type { HeroCity, HeroGameRun, HeroLadder, HeroTraining, HoneResult } from "./records.ts";

interface Skilled {
  skills?: readonly TownSkill[];
}

const ANSWERS = 10;
/** At most so many kinds of questions are mixed in a game: those of a rung. */
const KINDS = 3;
const turnsOf = (own: readonly TownSkill[]) => Math.min(KINDS, own.length);
const CLEARED = 8;
const HIGHEST = 3;
const LONGEST_WAIT = 9000;
/** The tenth answer is still looked at: by then the page has said goodbye. */
const FAREWELL = 6000;

/** The rung that is next, or the last one when all are cleared. */
export const nextRung = (ladder: HeroLadder | null) =>
  ladder?.rungs?.find(({ cleared }) => !cleared) ?? ladder?.rungs?.at(-1) ?? null;

/**
 * What is practised, and what it goes on with when that has no new question left: ten answers are ten
 * questions, and the youngest have few of a kind.
 */
export function withSpares(
  own: readonly TownSkill[],
  { ladder, step, halls }: { ladder?: HeroLadder | null; step: number; halls: readonly Skilled[] },
): TownSkill[] {
  if (own.length === 0) return [];
  const away = ({ index }: HeroLadder["rungs"][number]) => Math.abs(index - step);
  const rungs = (ladder?.rungs ?? []).toSorted((one, other) => away(one) - away(other));
  const all = [...own, ...[...rungs, ...halls].flatMap(({ skills }) => skills ?? [])];
  return all.filter(({ id }, i) => all.findIndex((other) => other.id === id) === i);
}

/** A title that asks has its mark already. */
const ended = (title: string) => (/[?!…]$/.test(title) ? title : `${title}.`);

const encoded = (id: string) => encodeURIComponent(id);

/** The game on pad 1, to be pressed on the card as well. */
const menuOf = (label?: string): Pick<ScreenCard, "items" | "isMenu"> =>
  label ? { items: [label], isMenu: true } : {};

/** Dojos and workshops: a game of ten answers clears a rung of a power, or a level of an instrument. */
export function openTraining(town: TownContext, city: HeroCity) {
  const { calls, interior, settings } = town;
  let running: HeroGameRun | null = null;
  let last: (Omit<HeroGameRun, "kind" | "ready" | "wrong"> & { result: HoneResult | null }) | null =
    null;

  const enter = (building: TownBuilding, mode: "dojo" | "workshop") => {
    calls.setRoomKind?.(mode === "dojo" ? "auditorium" : "classroom");
    calls.stepInside?.(building);
    interior.mode = mode;
    const { display: title } = building.topic;
    calls.paintScreen?.({ kind: "text", header: `${settings.name} · ${title}`, title, text: "" });
    const { visit } = town;
    return () => !town.disposed && town.visit === visit;
  };

  /** Which of its skills can be asked is known by the time that the child stands on the pad. */
  const lookUp = (training: HeroTraining) =>
    void fetchArcadeFit("any", training.skills).then((fit) => {
      training.fit = fit;
    });

  const padOf = (
    training: HeroTraining,
    kind: "dojo" | "workshop",
    id: string,
  ): TownRoom | null => {
    const { gameName, step, skills } = training;
    if (skills.length === 0) return null;
    lookUp(training);
    const label = `${gameName} · ${kind === "dojo" ? "rung" : "level"} ${step}`;
    return { id: `${kind}:${id}`, label, training };
  };

  /** The rung that is next, and the pad that opens its game. */
  async function offerRung(power: HeroPower, taught: readonly TownSkill[]) {
    const { id, game, gameName } = power;
    const ladder = await apiRequest<HeroLadder>("GET", `/hero/ladder/${encoded(id)}`).catch(
      () => null,
    );
    const rung = nextRung(ladder);
    const step = rung?.index ?? 1;
    const own = rung?.skills?.length ? rung.skills : taught;
    const skills = withSpares(own, { ladder, step, halls: town.halls });
    return {
      rung,
      room: padOf({ game, gameName, power, step, skills, turns: turnsOf(own) }, "dojo", id),
    };
  }

  /** The level of an instrument that is next. */
  function offerLevel(category: InstrumentCategory, taught: readonly TownSkill[], level: number) {
    const { id, game, gameName } = category;
    const step = Math.min(HIGHEST, level + 1);
    const skills = withSpares(taught, { step, halls: town.halls });
    return padOf(
      { game, gameName, category, step, skills, turns: turnsOf(taught) },
      "workshop",
      id,
    );
  }

  town.buildingKinds.dojo = async (building) => {
    const isHere = enter(building, "dojo");
    const { power, skills } = building.topic as HeroHall;
    if (!power) return;
    city.power = power;
    const { name, emoji, mystery, gameName } = power;
    const [status, { rung, room }] = await Promise.all([
      city.fetchStatus(),
      offerRung(power, skills),
    ]);
    if (!isHere()) return;
    const level = status?.powers.find((own) => own.id === power.id)?.level ?? 0;
    const told = rung ? ` Rung ${rung.index}: ${ended(rung.title)}` : "";
    calls.paintScreen?.({
      ...{ kind: "text", header: `${settings.name} · ${name} dojo` },
      title: `${emoji} ${name} · level ${level} of 10`,
      text: `${name} ${mystery}.${told} Pad 1 opens ${gameName}; 8 right of 10 clears the rung.`,
      ...menuOf(room?.label),
    });
    const next = rung ? ` Rung ${rung.index} — ${ended(rung.title)}` : "";
    calls.teacherLine?.(`The ${name} dojo.${next} Step onto pad 1 for ${gameName}.`, 8, "wave");
    calls.showRoomPads?.(room ? [room] : [], "🥋 ");
  };

  town.buildingKinds.workshop = async (building) => {
    const isHere = enter(building, "workshop");
    const { category, skills } = building.topic as HeroHall;
    if (!category) return;
    const { id, name, emoji, help, instruments, gameName } = category;
    const status = await city.fetchStatus();
    if (!isHere()) return;
    const own = status?.instruments.find((other) => other.id === id);
    const level = own?.level ?? 0;
    const step = Math.min(HIGHEST, level + 1);
    const instrument = own?.instrument ?? instruments[0]!;
    const does = doing(instrument, help);
    const room = offerLevel(category, skills, level);
    calls.paintScreen?.({
      ...{ kind: "text", header: `${settings.name} · ${name} workshop` },
      title: `${emoji} ${instrument} · level ${level} of 3`,
      text: `${withArticle(instrument)} ${does}. Pad 1 opens ${gameName} at level ${step}; 8 right of 10 hones it.`,
      ...menuOf(room?.label),
    });
    const line = `The ${name} workshop. Your ${instrument} ${does}. Pad 1 opens ${gameName}.`;
    calls.teacherLine?.(line, 8, "wave");
    calls.showRoomPads?.(room ? [room] : [], "🔧 ");
  };
  town.modes.dojo = town.modes.workshop = { hint: () => null };

  town.roomFields.training = (room: TownRoom) => {
    const { building } = interior;
    const training = room.training as HeroTraining;
    const { game, gameName, step, skills, turns, power } = training;
    const [first, ...others] = skills;
    if (!building || !first) return;
    const asSkill = (skill: TownSkill) =>
      ({ id: skill.id, label: skill.label, subject: "hero", lane: "subject" }) as const;
    const feed = makeQuestionFeed(asSkill(first), {
      ...{
        profile: "detailed",
        alternates: others.map(asSkill),
        fit: training.fit,
        noWarmup: true,
        turns,
      },
    });
    const run: HeroGameRun = {
      ...{ id: game, kind: power ? "dojo" : "workshop", ready: false },
      ...{ asked: 0, right: 0, wrong: 0 },
    };
    const close = () => running === run && calls.closeFrame?.(true);
    const frame = calls.openFrame!({
      ...{ id: game, url: `/games/hero/${game}/?embed=1&level=${step}`, title: gameName },
      ...{ back: "← back to the city", backLabel: "close the mini-game and return to the city" },
      isTouched: true,
      onClose(isOver) {
        line.stop();
        feed.stop();
        running = null;
        if (isOver && run.asked > 0) report(run, training, building);
      },
    });
    running = run;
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
          if (run.asked >= ANSWERS || question._again) return;
          run.asked += 1;
          run[ok ? "right" : "wrong"] += 1;
          interior.asked += 1;
          interior[ok ? "right" : "wrong"] += 1;
          feed.report(question, ok);
          if (run.asked === ANSWERS) setTimeout(close, FAREWELL);
        },
        onFinish: close,
      },
    );
    void feed.ready(LONGEST_WAIT).then((isReady) => {
      if (isReady || running !== run || run.asked > 0) return;
      close();
      const text = "Nothing was counted. Step onto the pad to try again.";
      calls.paintScreen?.({
        ...{ kind: "text", header: calls.cardHeader?.(), title: noQuestion(feed), text },
      });
    });
  };

  function report(run: HeroGameRun, training: HeroTraining, building: TownBuilding) {
    const { id, asked, right } = run;
    const { power, category, step } = training;
    building.right += right;
    calls.questProgress?.("learn", building, 1);
    if (right > 0) calls.questProgress?.("answer", building, building.right);
    const what = power
      ? { powerId: power.id, rung: step }
      : { categoryId: category!.id, difficulty: step };
    const { visit } = town;
    const counts = { right, total: asked };
    /** Without a result it waits on the device. */
    const tellResult = async (result: HoneResult | null) => {
      const told = { id, asked, right, result };
      last = told;
      const { skills } = building.topic;
      const [status, next] = await Promise.all([
        result && city.fetchStatus(),
        result?.cleared && power ? offerRung(power, skills) : null,
      ]);
      // A reply that was long in coming may find the child in the next game.
      if (running || last !== told) return;
      if (town.disposed || town.visit !== visit || !town.isInside) return;
      const name = (power ?? category)!.name;
      const tell = (title: string, text: string, label?: string) =>
        calls.paintScreen?.({
          ...{ kind: "text", header: calls.cardHeader?.(), title, text },
          ...menuOf(label),
        });
      if (result?.cleared) {
        // What comes next can be played at once.
        const rungRoom = next?.rung && next.room;
        const room = category ? offerLevel(category, skills, result.level) : rungRoom;
        if (room) calls.showRoomPads?.([room], power ? "🥋 " : "🔧 ");
        const forged = status?.instruments.find((own) => own.id === category?.id)?.instrument;
        const now = `${name} is now level ${result.level}.`;
        if (forged) {
          tell("Cleared!", `${now} ${withArticle(forged)} ${areOrIs(forged)} yours.`, room?.label);
          calls.teacherLine?.(`Cleared! You have forged something better: ${forged}.`, 7, "wave");
          return;
        }
        if (result.master) tell("MASTER!", now, room?.label);
        else tell("Cleared!", `${now} Come back for the next rung.`, room?.label);
        const master = `Master of ${name}. The city is lucky to have you.`;
        calls.teacherLine?.(result.master ? master : "Cleared! Your power grows.", 7, "wave");
        return;
      }
      const score = `${right} of ${asked}`;
      if (!result && right >= CLEARED && asked === ANSWERS) {
        tell(score, `It is saved, and counts ${ONCE_SENT}.`);
        return;
      }
      const again = "8 right of 10 clears it. Step onto the pad to try again.";
      tell(score, again, interior.rooms?.[0]?.label);
      calls.teacherLine?.(`${score}. Eight clears it — try again.`, 7, "talk");
    };
    postDone("/hero/hone", { ...what, ...counts }, tellResult).then(tellResult, () =>
      tellResult(null),
    );
  }

  return { game: () => running && { ...running }, last: () => last };
}
