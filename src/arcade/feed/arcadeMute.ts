import type { FrameWindow, ToFrame } from "../../core/frameMessages.ts";
import { keepMuted, soundIsMuted } from "../../core/media/sound.ts";
import { stopSpeaking } from "../../core/media/speech.ts";

/** Contexts that libraries and games have made by themselves: `soundOut` has a volume of its own. */
const contexts: AudioContext[] = [];
let isInstalled = false;

const quietly = (work: Promise<unknown>) => void work.catch(() => {});

/** From now on the sound switch reaches whatever the page creates to sound with. */
export function installArcadeMute(): void {
  if (isInstalled || typeof window === "undefined") return;
  isInstalled = true;
  for (const name of ["AudioContext", "webkitAudioContext"] as const) {
    const Real = window[name];
    if (!Real) continue;
    class Heard extends Real {
      constructor(options?: AudioContextOptions) {
        super(options);
        contexts.push(this);
        if (isArcadeMuted()) quietly(this.suspend());
      }
    }
    window[name] = Heard;
  }
}

const isArcadeMuted = soundIsMuted;

/** Puts the one sound switch of all games, and remembers it. */
export function setArcadeMuted(on: boolean): boolean {
  keepMuted(on);
  for (const context of contexts) quietly(on ? context.suspend() : context.resume());
  for (const media of document.querySelectorAll<HTMLMediaElement>("audio, video")) media.muted = on;
  if (on) stopSpeaking();
  return on;
}

function tell(frame: HTMLIFrameElement, message: ToFrame): boolean {
  try {
    frame.contentWindow?.postMessage(message, location.origin);
    return !!frame.contentWindow;
  } catch {
    return false;
  }
}

/** The page's own function, where the app may call it. */
function reach<Name extends "__zqMute" | "__zqKey">(frame: HTMLIFrameElement, name: Name) {
  try {
    const page = frame.contentWindow as FrameWindow | null;
    return typeof page?.[name] === "function" ? page[name] : undefined;
  } catch {
    // A page of another site can only be written to.
    return undefined;
  }
}

/** Hands a game page the state of the sound switch; gives whether that worked. */
export function muteGameFrame(frame: HTMLIFrameElement | null | undefined): boolean {
  if (!frame) return false;
  const mute = reach(frame, "__zqMute");
  if (!mute) return tell(frame, { type: "zq:mute", on: isArcadeMuted() });
  mute(isArcadeMuted());
  return true;
}

/** Tells a page the state of the switch, once, as soon as it is there to be told. */
export function muteOnceLoaded(frame: HTMLIFrameElement | null | undefined): void {
  if (!frame || frame.dataset.zqMuteApplied || !reach(frame, "__zqMute")) return;
  muteGameFrame(frame);
  frame.dataset.zqMuteApplied = "1";
}

/** Hands a game page a key of the touch pad. */
export function relayKeyToFrame(
  frame: HTMLIFrameElement | null | undefined,
  code: string,
  down: boolean,
): unknown {
  if (!frame) return false;
  const press = reach(frame, "__zqKey");
  return press ? press(code, down) : tell(frame, { type: "zq:key", code, down });
}
