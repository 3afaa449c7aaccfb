import { type Recognition, recognitionMaker } from "../../../core/media/speech.ts";

const NO_MICROPHONE = "Couldn't start listening — check microphone permission.";
const NO_CONNECTION = "Listening needs a connection. Try again when you are online.";

/** What the child can do something about. After anything else the device simply listens on. */
const FAILURES = new Map([
  ["not-allowed", NO_MICROPHONE],
  ["service-not-allowed", NO_MICROPHONE],
  ["audio-capture", NO_MICROPHONE],
  ["network", NO_CONNECTION],
]);

const RESTART_MS = 250;

interface Listener {
  /** Everything heard since the start, in the device's own phrases. */
  onHeard: (phrases: string[]) => void;
  /** Called at most once; nothing is heard any more. */
  onFailed: (message: string) => void;
}

/**
 * Listens to a child who reads aloud until it is told to stop. Devices stop by themselves after a
 * pause: they are started again, and what was heard before stays.
 */
export function listenToReading({ onHeard, onFailed }: Listener): () => void {
  const Maker = recognitionMaker();
  let recognition: Recognition | null = null;
  let restart: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  let before: string[] = [];

  const stop = () => {
    isOver = true;
    clearTimeout(restart);
    try {
      recognition?.stop();
    } catch {
      // It had stopped already.
    }
  };
  const fail = (message: string) => {
    if (isOver) return;
    stop();
    onFailed(message);
  };
  const start = () => {
    if (!Maker) return fail(NO_MICROPHONE);
    const own = new Maker();
    let heard = before;
    recognition = own;
    own.lang = "en-GB";
    own.continuous = true;
    own.interimResults = true;
    own.maxAlternatives = 1;
    own.onresult = ({ results }) => {
      if (isOver) return;
      heard = [...before, ...Array.from(results, (result) => result[0]?.transcript ?? "")];
      onHeard(heard);
    };
    own.onerror = ({ error = "" }) => {
      const message = FAILURES.get(error);
      if (message) fail(message);
    };
    own.onend = () => {
      if (isOver) return;
      before = heard;
      restart = setTimeout(start, RESTART_MS);
    };
    try {
      own.start();
    } catch {
      fail(NO_MICROPHONE);
    }
  };
  start();
  return stop;
}
