/** Stands in for the device's ears: a test says what they hear. */
export class Ears {
  static all: Ears[] = [];
  isOn = false;
  onresult = (_: unknown) => {};
  onerror = (_: unknown) => {};
  onend = () => {};
  constructor() {
    Ears.all.push(this);
  }
  start() {
    this.isOn = true;
  }
  /** Also what a device does that falls asleep. */
  stop() {
    this.isOn = false;
    this.onend();
  }
  abort() {
    this.stop();
  }
  hear(...words: string[]) {
    this.onresult({ results: words.map((transcript) => [{ transcript }]) });
  }
}

/** A text that the device was told to say. */
export interface Said {
  text: string;
  /** False when something else was said before its end. */
  isWhole: boolean;
}

/**
 * Stands in for the device's voice, which takes its time over each letter. It needs nothing around it: journeys
 * hand it to their page.
 */
export function makeVoice(msALetter: number) {
  const said: Said[] = [];
  const waiting: { utterance: SpeechSynthesisUtterance; own: Said }[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  const begin = () => {
    const [first] = waiting;
    if (!first) return;
    const { utterance, own } = first;
    timer = setTimeout(() => {
      own.isWhole = true;
      waiting.shift();
      utterance.dispatchEvent(new Event("end"));
      begin();
    }, msALetter * utterance.text.length);
  };
  return {
    said,
    get speaking() {
      return waiting.length > 0;
    },
    speak(utterance: SpeechSynthesisUtterance) {
      const own = { text: utterance.text, isWhole: false };
      said.push(own);
      waiting.push({ utterance, own });
      if (waiting.length === 1) begin();
    },
    cancel() {
      clearTimeout(timer);
      waiting.length = 0;
    },
    getVoices: () => [],
  };
}
