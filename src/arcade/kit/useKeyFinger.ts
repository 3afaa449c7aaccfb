import { type RefObject, useEffect, useRef, useState } from "react";
import { ACTIVATION_KEYS } from "../../core/access/pressable.ts";
import { useFrames } from "../../core/canvas/useFrames.ts";
import { clamp } from "../../core/numbers.ts";
import type { Spot } from "./shape.ts";

const WAYS = new Map([
  ["ArrowLeft", [-1, 0]],
  ["ArrowRight", [1, 0]],
  ["ArrowUp", [0, -1]],
  ["ArrowDown", [0, 1]],
]);
/** Shares of the stage's width in a second: slow at first, to get near, and soon as quick as a hand. */
const SLOW = 0.25;
const QUICK = 0.8;

/**
 * For a child who plays by keyboard: arrows lead a finger over the stage, Enter and the space bar press
 * with it. Gives where it is, in shares of the stage, until a real one comes.
 */
export function useKeyFinger(
  surface: RefObject<SVGSVGElement | null>,
  isPlayed: boolean,
): Spot | null {
  const [spot, setSpot] = useState<Spot | null>(null);
  const [isLed, setLed] = useState(false);
  const at = useRef(spot);
  const ways = useRef(new Set<string>());
  const led = useRef(0);

  const touch = (type: string) => {
    const { left, top, width, height } = surface.current!.getBoundingClientRect();
    const { x, y } = at.current!;
    const where = { clientX: left + x * width, clientY: top + y * height };
    const init = { ...where, isPrimary: true, bubbles: true, cancelable: true };
    surface.current!.dispatchEvent(new PointerEvent(type, init));
  };
  const put = (place: Spot | null) => {
    at.current = place;
    setSpot(place);
  };

  useFrames(isLed && isPlayed, (seconds) => {
    const stage = surface.current!;
    led.current += seconds;
    const pace = Math.min(QUICK, SLOW + 1.2 * led.current) * seconds;
    const { x, y } = at.current!;
    const [dx, dy] = [...ways.current].reduce(
      ([across, down], key) => [across + WAYS.get(key)![0]!, down + WAYS.get(key)![1]!],
      [0, 0] as [number, number],
    );
    const down = (pace * stage.clientWidth) / stage.clientHeight;
    put({ x: clamp(x + dx * pace, 0.02, 0.98), y: clamp(y + dy * down, 0.02, 0.98) });
    touch("pointermove");
  });

  useEffect(() => {
    if (!isPlayed) return undefined;
    const stage = surface.current!;
    let isPressed = false;
    const stop = () => {
      ways.current.clear();
      setLed(false);
      if (isPressed) touch("pointerup");
      isPressed = false;
    };
    const keyDown = (event: KeyboardEvent) => {
      const { activeElement: focus } = document;
      const isElsewhere = focus && !focus.contains(stage) && !stage.contains(focus);
      if (isElsewhere || event.ctrlKey || event.metaKey || event.altKey) return;
      const isArrow = WAYS.has(event.key);
      // An answer that has the focus is pressed by itself.
      if (event.defaultPrevented || !(isArrow || ACTIVATION_KEYS.includes(event.key))) return;
      event.preventDefault();
      if (!at.current) put({ x: 0.5, y: 0.5 });
      else if (!isArrow && !isPressed) {
        isPressed = true;
        touch("pointerdown");
      }
      if (!isArrow || ways.current.has(event.key)) return;
      if (ways.current.size === 0) led.current = 0;
      ways.current.add(event.key);
      setLed(true);
    };
    const keyUp = ({ key }: KeyboardEvent) => {
      if (ways.current.delete(key) && ways.current.size === 0) setLed(false);
      if (!isPressed || !ACTIVATION_KEYS.includes(key)) return;
      isPressed = false;
      touch("pointerup");
    };
    const giveWay = ({ isTrusted }: PointerEvent) => {
      if (!isTrusted || !at.current) return;
      stop();
      put(null);
    };
    document.addEventListener("keydown", keyDown);
    document.addEventListener("keyup", keyUp);
    window.addEventListener("blur", stop);
    stage.addEventListener("pointermove", giveWay, { capture: true });
    stage.addEventListener("pointerdown", giveWay, { capture: true });
    return () => {
      document.removeEventListener("keydown", keyDown);
      document.removeEventListener("keyup", keyUp);
      window.removeEventListener("blur", stop);
      stage.removeEventListener("pointermove", giveWay, { capture: true });
      stage.removeEventListener("pointerdown", giveWay, { capture: true });
    };
  }, [isPlayed]);

  return spot;
}
