import { askHoneQuestion } from "../../arcade/feed/honeQuestion.ts";
import { wasJudged } from "../../core/api.ts";
import { ownKey } from "../../core/ownKey.ts";
import { readText, writeText } from "../../core/storage.ts";
import type { PeopleCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import { bringCompanion } from "../people/companion.ts";
import type { Talk } from "../people/talk.ts";
import type { TownBuilding } from "../records.ts";
import { townButtons } from "./buttons.ts";
import { lightUp } from "./lights.ts";
import { addPanel } from "./panel.ts";
import { placesOf, type QuestState, TASK_COLOURS } from "./questState.ts";
import { chooseQuest } from "./quests.ts";
import { tellStory } from "./story.ts";
import { hallsOf, makeTasks, moveToQuestions, type QuestTaskState, tickTasks } from "./tasks.ts";

const DAY_MS = 86_400_000;
const CHEERS = ["Yes! That is one.", "Well done — on to the next."];
/** Nobody finds a lesson that they have heard. */
const CHEERS_FOR_FINDING = [...CHEERS, "You found it!"];

/** How often the child was here before. */
function countVisit(subject: string): number {
  const key = ownKey(`zq_town_visits_${subject}`);
  const count = Number.parseInt(readText("local", key) ?? "", 10) || 0;
  writeText("local", key, String(count + 1));
  return count;
}

/** A hall without a network may have some: only a refusal means that there is none. */
const hasQuestions = ({ topic }: TownBuilding): Promise<boolean> =>
  askHoneQuestion(topic.skills[0]!.id, "detailed").then(
    () => true,
    (error) => !wasJudged(error),
  );

const wayOut = ({ hasPad }: TownContext) => `${hasPad ? "Tap" : "Press"} Esc to go out`;

/** Somebody who walks along has a small problem, and the street can solve it. */
export function giveQuest(town: TownContext, talk: Talk) {
  const { subject, buildings, townHash } = town;
  const day = Math.floor(Date.now() / DAY_MS);
  const quest = town.tell(chooseQuest(subject, day * 7 + countVisit(subject) + townHash));
  const halls = hallsOf(buildings, townHash);
  const tasks = makeTasks(quest, halls);
  const friend = bringCompanion(town, talk, quest.tutor);
  const state: QuestState = {
    quest,
    tasks,
    questDone: false,
    friend,
    // Without a hall that teaches there is nothing to ask for.
    opening: tasks.length > 0 ? [...quest.open] : [],
    say: (text, seconds = 6) => talk.say(friend.who, text, seconds),
  };
  const { buttons, switchAvatar } = townButtons(town, talk, () => refreshQuestPanel());
  const refreshQuestPanel = addPanel(town, state, buttons);
  void moveToQuestions(quest, tasks, halls, hasQuestions).then(refreshQuestPanel);
  lightUp(town, () => [...placesOf(state, town), town.calls.goal?.() ?? null], [
    ...TASK_COLOURS,
    "#ffffff",
  ]);
  tellStory(town, state);
  town.hints.push(() => {
    const { building, room, quiz, seated } = town.interior;
    // Nobody is called away from a question, nor from where the quest has led them.
    if (!building || !room || seated || (quiz && quiz.picked == null)) return null;
    return placesOf(state, town).includes(building) ? null : wayOut(town);
  });
  const questProgress: PeopleCalls["questProgress"] = (kind, at, count) => {
    const done = tickTasks(tasks, kind, at, count);
    if (done.length === 0) return encourage(town, state, { kind, at, count });
    state.opening.length = 0;
    state.questDone = tasks.every((task) => task.done);
    refreshQuestPanel();
    const next = tasks.find((task) => !task.done);
    if (!next) return end(town, state);
    const cheers = kind === "visit" ? CHEERS_FOR_FINDING : CHEERS;
    const cheer = cheers[Math.floor(Math.random() * cheers.length)]!;
    state.say(`${cheer} ${next.text.split(": ")[0]}.`, 6);
  };
  return { state, questProgress, refreshQuestPanel, switchAvatar };
}

interface Progress {
  kind: QuestTaskState["kind"];
  at: TownBuilding;
  count: number;
}

/** What is begun is said, too. */
function encourage(town: TownContext, { tasks, say }: QuestState, { kind, at, count }: Progress) {
  const begun = tasks.find((task) => !task.done && task.kind === kind && task.n > count);
  const isHere = kind === "tour" || begun?.building === at;
  const out = kind === "tour" ? ` ${wayOut(town)}.` : "";
  if (begun && isHere) say(`That is ${count} of ${begun.n}.${out}`, 5);
}

function end({ interior, options, settings }: TownContext, { quest, say, friend }: QuestState) {
  say(quest.end, 9);
  const { name, body } = friend.who;
  body?.play("win", { once: true });
  const { right, wrong, asked } = interior;
  try {
    options.onFinish?.({
      level: Number(options.level) || 1,
      won: true,
      right,
      wrong,
      asked,
      story: quest.title,
      town: settings.name,
      said: `${name}: “${quest.end}”`,
    });
  } catch {
    // The child has done it, whoever was to be told.
  }
}
