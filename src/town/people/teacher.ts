import { HALL, type TownContext } from "../context.ts";
import { loadTownCharacter } from "./person.ts";
import type { Speaker, Talk } from "./talk.ts";

/** How who teaches in a town speaks. */
export const TEACHER_VOICE = { pitch: 1, rate: 0.98 };

const PLACE = { x: HALL.x + 4.2, z: HALL.z - 8.9 };

/** Stands on the stage of the hall and says what is to be said in there. */
export function bringTeacher(town: TownContext, talk: Talk, model: string): Speaker {
  const who: Speaker = {
    ...{ name: town.settings.teacherName, voice: TEACHER_VOICE, body: null, high: 2.3 },
  };
  town.calls.teacherLine = (text, seconds = 7, gesture = "talk", spoken = text) => {
    talk.say(who, text, seconds, spoken);
    if (gesture === "wave") who.body?.play("interact", { once: true, back: "talk" });
    else who.body?.play("talk");
  };
  // What is said in a hall is not heard in the street.
  town.frames.street.push(() => talk.hush(who));
  town.later.push(async () => {
    const { ch, baseY } = await loadTownCharacter(town, model, 1.8);
    if (town.disposed) return;
    who.body = ch.put({ ...PLACE, y: baseY + 0.5, turn: 0 });
    town.calls.teacherStep = () => {
      const { x, z } = town.player;
      ch.face(Math.atan2(x - PLACE.x, z - PLACE.z));
      if (ch.state === "talk" && !talk.isTalking(who)) ch.play("idle");
    };
  });
  return who;
}
