import { toldAloud } from "../ownWords.ts";

function utter(text: string, lang: string, rate: number, pitch: number): void {
  const utterance = new SpeechSynthesisUtterance(toldAloud(text, lang));
  utterance.lang = lang;
  utterance.rate = rate;
  utterance.pitch = pitch;
  speechSynthesis.speak(utterance);
}

/** Says a text, in place of whatever is being said. Silent where the device cannot speak. */
export function speak(text: string, lang = "en-GB", rate = 1, pitch = 1): void {
  try {
    if (!globalThis.speechSynthesis) return;
    speechSynthesis.cancel();
    utter(text, lang, rate, pitch);
  } catch {
    // The child can read the text.
  }
}

/** The same, when all that is being said has come to its end. */
export function speakNext(text: string, lang = "en-GB", rate = 1): void {
  try {
    if (globalThis.speechSynthesis) utter(text, lang, rate, 1);
  } catch {
    // As above.
  }
}

export const isSpeaking = (): boolean => !!globalThis.speechSynthesis?.speaking;

const PAUSE_MS = 250;

/** Calls `then` after a moment, or when all that is being said has come to its end. Gives how to call it off. */
export function whenSilent(then: () => void): () => void {
  const wait = setInterval(() => {
    if (isSpeaking()) return;
    clearInterval(wait);
    then();
  }, PAUSE_MS);
  return () => clearInterval(wait);
}

export function stopSpeaking(): void {
  try {
    globalThis.speechSynthesis?.cancel();
  } catch {
    // Nothing was being said.
  }
}

export interface Recognition {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  maxAlternatives: number;
  onresult: (event: { results: ArrayLike<ArrayLike<{ transcript: string }>> }) => void;
  onerror: (event: { error?: string }) => void;
  onend: () => void;
  start(): void;
  stop(): void;
  /** Ends without a result. */
  abort(): void;
}

type RecognitionMaker = new () => Recognition;

declare global {
  var SpeechRecognition: RecognitionMaker | undefined;
  var webkitSpeechRecognition: RecognitionMaker | undefined;
}

/** Missing on a device that cannot listen. */
export function recognitionMaker(): RecognitionMaker | undefined {
  return globalThis.SpeechRecognition ?? globalThis.webkitSpeechRecognition;
}

export type Heard =
  /** `text` joins all guesses, to look for an expected word; `first` is the best guess. */
  { text: string; first: string } | { error: "unsupported" | "error" | "noresult" };

/**
 * Listens for one utterance, at most until `end`. Never fails: what went wrong is in the result.
 */
export function listenOnce(lang: string, end?: AbortSignal): Promise<Heard> {
  const Maker = recognitionMaker();
  if (!Maker) return Promise.resolve({ error: "unsupported" });
  // The first event settles the promise; an end that follows an error changes nothing.
  return new Promise((resolve) => {
    try {
      const recognition = new Maker();
      recognition.lang = lang;
      recognition.interimResults = false;
      recognition.maxAlternatives = 3;
      recognition.onresult = (event) => {
        const guesses = Array.from(event.results[0] ?? [], (guess) => guess.transcript);
        resolve({ text: guesses.join(" "), first: guesses[0] ?? "" });
      };
      recognition.onerror = () => resolve({ error: "error" });
      recognition.onend = () => resolve({ error: "noresult" });
      recognition.start();
      end?.addEventListener("abort", () => recognition.stop());
    } catch {
      resolve({ error: "error" });
    }
  });
}
