import { askHoneQuestion } from "../../arcade/feed/honeQuestion.ts";
import { wasJudged } from "../../core/api.ts";
import { ownKey } from "../../core/ownKey.ts";
import { readText, writeText } from "../../core/storage.ts";
import type { TownBuilding, TownContext } from "../context.ts";
import { THEMES, type TownLook } from "../data/looks.ts";
import { avatarsOf } from "../people/avatars.ts";
import { bringCompanion } from "../people/companion.ts";
import type { Speaker, Talk } from "../people/talk.ts";
import { lightUp } from "./lights.ts";
import { ON_THE_WAY } from "./onTheWay.ts";
import { addPanel, TASK_COLOURS } from "./panel.ts";
import { chooseQuest } from "./quests.ts";
import { hallsOf, makeTasks, moveToQuestions, placeOf, tickTasks } from "./tasks.ts";

const DAY_MS = 86_400_000;
const CHEERS = ["Yes! That is one.", "Well done — on to the next."];
/** Nobody finds a lesson that they have heard. */
const CHEERS_FOR_FINDING = [...CHEERS, "You found it!"];
/** Who has done nothing for so long, out of doors, is told the way again. */
const LOST_AFTER = 60;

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

/** Somebody who walks along has a small problem, and the street can solve it. */
export async function giveQuest(town: TownContext, talk: Talk): Promise<Speaker> {
  const { subject, buildings, hash, options, interior, settings, calls } = town;
  const day = Math.floor(Date.now() / DAY_MS);
  const quest = town.tell(chooseQuest(subject, day * 7 + countVisit(subject) + hash));
  const halls = hallsOf(buildings, hash);
  const tasks = makeTasks(quest, halls);
  const friend = bringCompanion(town, talk, quest.tutor);
  const state = { heading: `${friend.name} · ${quest.title}`, tasks, isDone: false };
  const avatars = await avatarsOf(town);
  const lookKey = ownKey(`zq_town_theme_${options.subject ?? subject}_${town.year}`);
  const looks = Object.keys(THEMES) as TownLook[];
  let look: TownLook = town.theme;
  const refresh = addPanel(town, state, [
    {
      label: "toggle the voices",
      text: () => (talk.voice ? "🔊 voice" : "🔇 voice"),
      press: () => {
        talk.voice = !talk.voice;
      },
    },
    {
      label: "change your avatar",
      text: () => `👤 ${avatars.label()}`,
      press: () => void avatars.next().then(() => refresh()),
    },
    {
      label: "change the town's theme on your next visit",
      text: () => `${THEMES[look].emoji} ${look}${look === town.theme ? "" : " (next visit)"}`,
      press: () => {
        look = looks[(looks.indexOf(look) + 1) % looks.length]!;
        writeText("local", lookKey, look);
      },
    },
    {
      label: "see the whole town from above",
      text: () => "🗺 map",
      press: () => {
        town.isMapOpen = !town.isMapOpen && !town.isInside;
      },
    },
  ]);
  calls.refreshQuestPanel = refresh;
  void moveToQuestions(quest, tasks, halls, hasQuestions).then(refresh);
  calls.switchAvatar = async (id) => {
    const isChanged = await avatars.change(id);
    refresh();
    return isChanged;
  };

  const wayOut = `${town.hasPad ? "Tap" : "Press"} Esc to go out`;
  const say = (text: string, seconds = 6) => talk.say(friend, text, seconds);
  calls.companionLine = say;
  calls.companionName = () => friend.name;

  const places = () =>
    TASK_COLOURS.map((_, i): TownBuilding | null => {
      const task = tasks[i];
      return task && !task.done ? placeOf(task, buildings, town.player) : null;
    });
  lightUp(town, () => [...places(), town.calls.goal?.() ?? null], [...TASK_COLOURS, "#ffffff"]);
  const showTheWay = (isFirst: boolean) => {
    const place = places().find(Boolean);
    const [first, later] = town.tell(ON_THE_WAY[quest.tutor]);
    if (place)
      say(
        (isFirst ? first : later).replace("{building}", () => place.topic.display),
        7,
      );
  };

  // Without a hall that teaches there is nothing to ask for.
  const lines = tasks.length > 0 ? [...quest.open] : [];
  let [next, idle, hasShown] = [4.5, 0, false];
  calls.openingLines = (seconds) => {
    if (state.isDone || tasks.length === 0) return;
    next -= seconds;
    idle = town.isInside ? 0 : idle + seconds;
    // In a hall they would talk into the lesson.
    if (next > 0 || town.isInside) return;
    const line = lines.shift();
    if (line) {
      say(line, 7);
      next = 7.5;
    } else if (!hasShown || idle > LOST_AFTER) {
      showTheWay(!hasShown);
      hasShown = true;
      idle = 0;
    }
  };

  calls.questProgress = (kind, at, count) => {
    const done = tickTasks(tasks, kind, at, count);
    if (done.length === 0) {
      const begun = tasks.find((task) => !task.done && task.kind === kind && task.n > count);
      const isHere = kind === "tour" || begun?.building === at;
      const out = kind === "tour" ? ` ${wayOut}.` : "";
      if (begun && isHere) say(`That is ${count} of ${begun.n}.${out}`, 5);
      return;
    }
    idle = 0;
    lines.length = 0;
    state.isDone = tasks.every((task) => task.done);
    refresh();
    const next = tasks.find((task) => !task.done);
    if (next) {
      const cheers = kind === "visit" ? CHEERS_FOR_FINDING : CHEERS;
      const cheer = cheers[Math.floor(Math.random() * cheers.length)]!;
      say(`${cheer} ${next.text.split(": ")[0]}.`, 6);
      return;
    }
    say(quest.end, 9);
    friend.body?.play("win", { once: true });
    const { right, wrong, asked } = interior;
    try {
      options.onFinish?.({
        ...{
          level: Number(options.level) || 1,
          won: true,
          right,
          wrong,
          asked,
          story: quest.title,
          town: settings.name,
        },
        said: `${friend.name}: “${quest.end}”`,
      });
    } catch {
      // The child has done it, whoever was to be told.
    }
  };

  town.hints.push(() => {
    const { building, room, quiz } = interior;
    // Nobody is called away from a question, nor from where the quest has led them.
    if (!building || !room || interior.seated || (quiz && quiz.picked == null)) return null;
    const isHere = places().includes(building);
    return isHere ? null : wayOut;
  });

  town.statuses.push(() => ({
    quest: {
      ...{ title: quest.title, done: state.isDone, companion: friend.name },
      tasks: tasks.map(({ kind, n, text, done, building }) => {
        return { kind, n, text, done, building: building.index };
      }),
    },
    story: quest.title,
    voice: talk.voice,
  }));
  town.hooks.debugVoice = (isOn: boolean) => {
    talk.voice = isOn;
  };
  return friend;
}
