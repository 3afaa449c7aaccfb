import type { PeopleCalls } from "../calls.ts";
import { INTERIOR_ORIGIN, type TownContext } from "../context.ts";
import { loadTownCharacter } from "./person.ts";
import type { Speaker, Talk } from "./talk.ts";

/** How who teaches in a town speaks. */
const TEACHER_VOICE = { pitch: 1, rate: 0.98 };
const PLACE = { x: INTERIOR_ORIGIN.x + 4.2, z: INTERIOR_ORIGIN.z - 8.9 };

/** Who teaches in a town stands in its hall and at the podiums outside. */
export const newTeacher = ({ settings }: TownContext): Speaker => {
  return { name: settings.teacherName, voice: TEACHER_VOICE, body: null, high: 2.3 };
};

/** Stands on the stage of the hall and says what is to be said in there. */
export function bringTeacher(town: TownContext, talk: Talk, model: string) {
  const who = newTeacher(town);
  // What is said in a hall is not heard in the street.
  town.frames.street.push(() => talk.hush(who));
  town.later.push(async () => {
    const { ch, baseY } = await loadTownCharacter(town, model, 1.8);
    if (!town.disposed) who.body = ch.put({ ...PLACE, y: baseY + 0.5, turn: 0 });
  });
  town.steps.inside.push(() => {
    const { body } = who;
    const { x, z } = town.player;
    body?.face(Math.atan2(x - PLACE.x, z - PLACE.z));
    if (body?.state === "talk" && !talk.isTalking(who)) body.play("idle");
  });
  const teacherLine: PeopleCalls["teacherLine"] = (
    text,
    seconds = 7,
    gesture = "talk",
    spoken = text,
  ) => {
    talk.say(who, text, seconds, spoken);
    if (gesture === "wave") who.body?.play("interact", { once: true, back: "talk" });
    else who.body?.play("talk");
  };
  return { who, teacherLine };
}
