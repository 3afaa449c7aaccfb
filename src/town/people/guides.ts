import { apiRequest } from "../../core/api.ts";
import type { TownContext, TownPodium } from "../context.ts";
import { lessonSlides, type MacroskillLesson } from "../inside/slides.ts";
import { loadTownCharacter } from "./person.ts";
import type { Speaker, Talk } from "./talk.ts";
import { TEACHER_VOICE } from "./teacher.ts";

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
  const steps: ((seconds: number) => void)[] = [];
  town.calls.guidesStep = (seconds) => {
    for (const step of steps) step(seconds);
  };
  return town.podiums.map((podium) => {
    const who: Speaker = {
      ...{ name: town.settings.teacherName, voice: TEACHER_VOICE, body: null, high: 2.3 },
    };
    let lines: string[] | null = null;
    let [isHere, next, left, rest] = [false, 0, 0, 0];
    steps.push((seconds) => {
      const { x, z } = town.player;
      const far = Math.hypot(x - podium.x, z - podium.z);
      if (far >= EARSHOT) {
        if (isHere) {
          isHere = false;
          talk.hush(who);
          who.body?.face(podium.turn);
          who.body?.play("idle");
        }
        rest = Math.max(0, rest - seconds);
        return;
      }
      who.body?.face(Math.atan2(x - podium.x, z - podium.z));
      if (!isHere && rest === 0) {
        [isHere, next, left] = [true, 0, 0];
        if (!lines) {
          lines = [];
          void linesOf(podium).then((found) => {
            lines = found;
          });
        }
      }
      left -= seconds;
      if (!isHere || !lines || left > 0) return;
      const line = lines[next];
      if (line) {
        talk.say(who, line, LINE_SECONDS);
        who.body?.play("talk");
        left = LINE_SECONDS;
        next += 1;
        if (next === lines.length) rest = REST;
      } else if (next > 0) who.body?.play("idle");
    });
    if (town.isPhone || town.perf.has("noPeople")) return who;
    town.later.push(async () => {
      const { ch, baseY } = await loadTownCharacter(town, model, 1.8);
      if (town.disposed) return;
      who.body = ch.put({
        x: podium.x - 0.4 * Math.sin(podium.turn),
        y: baseY + 0.4,
        z: podium.z - 0.4 * Math.cos(podium.turn),
        turn: podium.turn,
      });
    });
    return who;
  });
}
