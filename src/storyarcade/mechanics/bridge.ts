import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import type {
  AnswerMechanic,
  MechanicArgs,
  Rules,
  StoryEnding,
  StoryMechanicContext,
} from "./types.ts";

const CROSSING_PER_S = 0.34;
/** Who has to turn back runs. */
const BACK_PER_S = 1;

export interface Bridge {
  need: number;
  planks: number;
  /** Falls from 1 while a new plank settles. */
  pop: number;
  /** Falls from 1 while a lost plank drops. */
  lost: number;
  isCrossing: boolean;
  /** How far the hero has come. */
  way: number;
  answered: number;
}

/** Each right answer lays a plank, each wrong one takes the newest. */
export function makeBridge(
  context: StoryMechanicContext,
  { need = 4 }: MechanicArgs,
): Rules<Bridge, AnswerMechanic> {
  const bridge: Bridge = {
    need,
    planks: 0,
    pop: 0,
    lost: 0,
    isCrossing: false,
    way: 0,
    answered: 0,
  };
  let right = 0;
  let ending: StoryEnding | null = null;
  return {
    state: bridge,
    sim(dt) {
      bridge.pop = Math.max(0, bridge.pop - 4 * dt);
      bridge.lost = Math.max(0, bridge.lost - 1.4 * dt);
      if (!bridge.isCrossing) {
        bridge.way = Math.max(0, bridge.way - BACK_PER_S * dt);
        return;
      }
      bridge.way = Math.min(1, bridge.way + CROSSING_PER_S * dt);
      if (bridge.way < 1 || ending) return;
      const body = `${right}/${bridge.answered} planks earned the crossing.`;
      ending = { title: context.story.win, body, emoji: "🌉" };
      arcadeSfx.fanfare();
    },
    onAnswer(ok) {
      bridge.answered += 1;
      if (!ok) {
        arcadeSfx.miss();
        bridge.isCrossing = false;
        if (bridge.planks === 0) return;
        bridge.planks -= 1;
        bridge.lost = 1;
        return;
      }
      right += 1;
      if (bridge.planks < need) {
        bridge.planks += 1;
        bridge.pop = 1;
        arcadeSfx.boom();
        context.camera.kick(8);
      }
      bridge.isCrossing = bridge.planks >= need;
      arcadeSfx.hit(right);
    },
    hud: () => [`planks ${bridge.planks}/${need}`],
    done: () => ending,
  };
}
