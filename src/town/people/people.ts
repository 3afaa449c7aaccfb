import { rounded } from "../../core/numbers.ts";
import { realModelPath } from "../../stage3d/kit/models.ts";
import type { PeopleCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import type { CompanionId, TownCompanion } from "../data/companions.ts";
import { giveQuest } from "../quest/quest.ts";
import type { QuestState } from "../quest/questState.ts";
import type { QuestTaskState } from "../quest/tasks.ts";
import { standGuides } from "./guides.ts";
import { nameThem } from "./nameTags.ts";
import { tellOfPlinths } from "./plinths.ts";
import { findRealCharacter } from "./roster.ts";
import { type Speaker, Talk } from "./talk.ts";
import { bringTeacher } from "./teacher.ts";
import { sendWalkers } from "./walkers.ts";

const TEACHERS = ["Megan", "Malcolm", "Louise", "Leonard", "Regina", "Jolleen", "Sophie", "Pete"];
const WALKERS = 3;

/** What the town's status tells of who lives there. */
export type PeopleStatus = {
  avatar: string;
  walkers: number;
  walkerNear: boolean;
  voice: boolean;
  teacher: { present: boolean; speaking: boolean; clip: string | null };
  podiumSpeaking: number;
  story: {
    title: string;
    tutor: string;
    id: CompanionId;
    kind: TownCompanion["kind"];
    present: boolean;
    /** Metres from the child; null for who has no body. */
    dist: number | null;
    clip: string | null;
    speaking: boolean;
    openingLeft: number;
  };
  quest: {
    tasks: (Pick<QuestTaskState, "kind" | "text" | "done" | "n"> & { building: number })[];
    done: boolean;
  };
};

/** Everybody who speaks in a town. */
export function installPeople(town: TownContext): PeopleCalls {
  const { manifest, settings } = town;
  const talk = new Talk(town);
  const name = nameThem(town, talk);
  const model = findRealCharacter(manifest, ...TEACHERS) ?? settings.teacher;
  const { state, ...quest } = giveQuest(town, talk);
  const guides = standGuides(town, talk, model);
  const { who: teacher, teacherLine } = bringTeacher(town, talk, model);
  const narratePlinth = tellOfPlinths(town);
  const { walkers, nearestWalker, walkerDirections } = sendWalkers(town, talk, () =>
    strangers(town).slice(0, WALKERS),
  );
  const { who: friend } = state.friend;
  name(friend, true);
  for (const who of [...guides, teacher]) name(who);

  return {
    ...quest,
    teacherLine,
    narratePlinth,
    walkerDirections,
    companionLine: state.say,
    companionName: () => friend.name,
    setVoice(isOn) {
      talk.voice = isOn;
      quest.refreshQuestPanel();
    },
    peopleStatus: () => ({
      avatar: town.avatar,
      walkers: walkers.length,
      walkerNear: !!nearestWalker(),
      voice: talk.voice,
      teacher: personStatus(talk, teacher),
      podiumSpeaking: town.podiums.filter(({ speaking }) => speaking).length,
      ...questStatus(town, talk, state),
    }),
  };
}

/** Nobody meets themselves. */
function strangers({ manifest, people }: TownContext): string[] {
  const known = [...people].map(({ root }) => root.userData.model);
  return (manifest?.characters ?? []).map(realModelPath).filter((id) => !known.includes(id));
}

const personStatus = (talk: Talk, who: Speaker) => ({
  present: !!who.body,
  speaking: talk.isTalking(who),
  clip: who.body?.state ?? null,
});

function questStatus(
  { player }: TownContext,
  talk: Talk,
  { quest, tasks, questDone, opening, friend }: QuestState,
): Pick<PeopleStatus, "story" | "quest"> {
  const { who, at, spec } = friend;
  const far = Math.hypot(at.x - player.x, at.z - player.z);
  return {
    story: {
      title: quest.title,
      tutor: who.name,
      id: quest.tutor,
      kind: spec.kind,
      ...personStatus(talk, who),
      dist: who.body ? rounded(far, 1) : null,
      openingLeft: opening.length,
    },
    quest: {
      tasks: tasks.map(({ kind, n, text, done, building }) => {
        return { kind, n, text, done, building: building.index };
      }),
      done: questDone,
    },
  };
}
