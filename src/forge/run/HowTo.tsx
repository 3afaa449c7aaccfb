import { isCalm } from "../../arcade/kit/motion.ts";
import type { GameEntry } from "../../arcade/kit/types.ts";
import { useTold } from "../../core/media/useTold.ts";

type Gesture = "tap" | "hold" | "drag";

/** What the finger does in a game. All others are tapped. */
const GESTURES: Record<Exclude<Gesture, "tap">, string[]> = {
  hold: ["beam", "gaze", "glide", "grow", "soak", "tractor"],
  drag: [
    "archer",
    "assemble",
    "bounce",
    "cannon",
    "catcher",
    "driver",
    "merge",
    "orbit",
    "rescue",
    "sandcarve",
    "slash",
    "telekinesis",
    "torch",
    "tracer",
    "vanish",
  ],
};

const gestureOf = (id: string): Gesture =>
  GESTURES.drag.includes(id) ? "drag" : GESTURES.hold.includes(id) ? "hold" : "tap";

const MOST_LETTERS = 92;
/** Of a long sentence as many parts as there is room for. */
const BEGINNING = /^.{1,90}[^,](?=, | — | before )/;

/** What it takes to begin: some games have more to say than fits below them. */
function inShort(how: string): string {
  const [first = how, ...others] = how.match(/[^.!]+[.!]+\s*/g) ?? [];
  const begun = first.trim().length > MOST_LETTERS && BEGINNING.exec(first);
  if (begun) return `${begun[0]}.`;
  return others.reduce(
    (told, more) => ((told + more).trim().length <= MOST_LETTERS ? told + more : told),
    first,
  );
}

const MOTION = `
@keyframes finger-tap { 0%, 50%, 100% { transform: none; } 25%, 35% { transform: translateY(-5px) scale(.8); } }
@keyframes finger-hold { 0%, 100% { transform: none; } 15%, 85% { transform: translateY(-5px) scale(.8); } }
@keyframes finger-drag { 0%, 100% { transform: translateX(-9px) scale(.85); } 50% { transform: translateX(9px) scale(.85); } }
@keyframes finger-spot { 0%, 15% { transform: scale(0); opacity: .9; } 70%, 100% { transform: scale(1); opacity: 0; } }
@keyframes finger-fill { 0%, 15% { transform: scale(.2); opacity: .3; } 80% { transform: scale(1); opacity: .9; } 100% { transform: scale(1); opacity: 0; } }
.how-to { display: flex; align-items: center; gap: 12px; text-align: start; }
.finger { position: relative; flex: 0 0 44px; font-size: 32px; line-height: 1.2; text-align: center; }
.how-to i { position: absolute; inset: -9px 7px auto; height: 30px; border-radius: 50%; }
.how-to b { position: relative; display: inline-block; font-weight: 400; }`;

const SECONDS = { tap: 1.3, hold: 2.4, drag: 1.8 };

/** What to do with the finger: shown for those who don't read yet, and told. */
export function HowTo({ game: { id, how }, accent }: { game: GameEntry; accent: string }) {
  const words = inShort(how);
  useTold(words);
  const gesture = gestureOf(id);
  const moves = (name: string) =>
    isCalm() ? undefined : `finger-${name} ${SECONDS[gesture]}s ease-in-out infinite`;
  const spot = gesture === "hold" ? "fill" : "spot";
  return (
    <span className="how-to">
      <style>{MOTION}</style>
      <span className="finger" aria-hidden="true">
        {gesture !== "drag" && !isCalm() && (
          <i style={{ background: accent, animation: moves(spot) }} />
        )}
        <b style={{ animation: moves(gesture) }}>👆</b>
      </span>
      <span>{words}</span>
    </span>
  );
}
