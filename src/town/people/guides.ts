import { apiRequest } from "../../core/api.ts";
import type { TownContext } from "../context.ts";
import { lessonSlides, type MacroskillLesson } from "../inside/slides.ts";
import type { TownPodium } from "../records.ts";
import { loadTownCharacter } from "./person.ts";
import type { Speaker, Talk } from "./talk.ts";
import { newTeacher } from "./teacher.ts";

const EARSHOT = 6.5;
const LINE_SECONDS = 8;
/** Whoever has heard it all hears it again after this long away from there. */
const REST = 20;
const LONGEST = 160;

/** A text to be heard in passing: cut between two words. */
export const shorten = (text: string, most = LONGEST): string =>
  text.length <= most ? text : `${text.slice(0, most - 3).replace(/\s+\S*$/, "")}…`;

/** What a hall is about, in a few sentences. */
async function linesOf({ topic }: TownPodium): Promise<string[]> {
  const [skill] = topic.skills;
  const path = `/lesson/macroskill/${encodeURIComponent(skill!.id)}`;
  const lesson = await apiRequest<MacroskillLesson>("GET", path).catch(() => null);
  const lines = lessonSlides(lesson)
    .slice(0, 3)
    .map(({ text }) => shorten(text));
  const invitation = `${topic.display}: ${skill!.label}. Come into the hall and I will show you.`;
  return lines.length > 0 ? lines : [invitation];
}

/** Somebody at every lectern of the plaza tells whoever comes near what their hall is about. */
export function standGuides(town: TownContext, talk: Talk, model: string): Speaker[] {
  return town.podiums.map((podium) => {
    const who = newTeacher(town);
    podium.guide = who;
    town.steps.street.push((seconds) => guide(town, talk, podium, who, seconds));
    if (!town.isPhone && !town.perf.has("noPeople"))
      town.later.push(() => standAt(town, podium, who, model));
    return who;
  });
}

async function standAt(town: TownContext, podium: TownPodium, who: Speaker, model: string) {
  const { ch, baseY } = await loadTownCharacter(town, model, 1.8, { isExtra: true });
  if (town.disposed) return;
  const { x, z, turn } = podium;
  const place = { x: x - 0.4 * Math.sin(turn), z: z - 0.4 * Math.cos(turn) };
  who.body = ch.put({ ...place, y: baseY + 0.4, turn });
}

function guide(town: TownContext, talk: Talk, podium: TownPodium, who: Speaker, seconds: number) {
  const { x, z } = town.player;
  if (Math.hypot(x - podium.x, z - podium.z) >= EARSHOT) {
    if (podium.speaking) {
      podium.speaking = false;
      talk.hush(who);
      who.body?.face(podium.turn);
      who.body?.play("idle");
    }
    podium.cooldown = Math.max(0, podium.cooldown - seconds);
    return;
  }
  who.body?.face(Math.atan2(x - podium.x, z - podium.z));
  if (!podium.speaking && podium.cooldown === 0) {
    Object.assign(podium, { speaking: true, lineIdx: 0, lineLeft: 0 });
    if (!podium.lines) {
      podium.lines = [];
      void linesOf(podium).then((found) => {
        podium.lines = found;
      });
    }
  }
  podium.lineLeft -= seconds;
  if (podium.speaking && podium.lineLeft <= 0) sayNext(talk, podium, who);
}

function sayNext(talk: Talk, podium: TownPodium, who: Speaker) {
  const { lines, lineIdx } = podium;
  const line = lines?.[lineIdx];
  if (line) {
    talk.say(who, line, LINE_SECONDS);
    who.body?.play("talk");
    podium.lineLeft = LINE_SECONDS;
    podium.lineIdx += 1;
    if (podium.lineIdx === lines.length) podium.cooldown = REST;
  } else if (lineIdx > 0) who.body?.play("idle");
}
