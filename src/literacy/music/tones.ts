import { notesOut } from "../../core/media/sound.ts";
import { stopSpeaking } from "../../core/media/speech.ts";

/** The frequency in hertz of a note: 69 is the A of 440 Hz, 60 is middle C. */
export const midiToHz = (note: number) => 440 * 2 ** ((note - 69) / 12);

/** One tone; `start` is counted in seconds from now. */
function playTone(note: number, start: number, duration: number): void {
  const sound = notesOut();
  if (!sound) return;
  const { audio, out } = sound;
  const from = audio.currentTime + start;
  const tone = audio.createOscillator();
  const volume = audio.createGain();
  tone.type = "triangle";
  tone.frequency.value = midiToHz(note);
  volume.gain.setValueAtTime(0, from);
  volume.gain.linearRampToValueAtTime(0.22, from + 0.02);
  volume.gain.setValueAtTime(0.22, from + duration - 0.06);
  volume.gain.linearRampToValueAtTime(0, from + duration);
  tone.connect(volume).connect(out);
  tone.start(from);
  tone.stop(from + duration + 0.03);
}

/** Each note starts so many seconds after the one before it. */
function playNotes(notes: readonly number[], gap: number, duration: number): void {
  // No voice talks over what is to be heard.
  stopSpeaking();
  notes.forEach((note, i) => {
    playTone(note, i * gap, duration);
  });
}

export const playInterval = (root: number, semitones: number) =>
  playNotes([root, root + semitones], 0.66, 0.6);

export const playChord = (root: number, intervals: readonly number[]) =>
  playNotes(
    intervals.map((interval) => root + interval),
    0,
    1.1,
  );

export const playScale = (root: number, steps: readonly number[]) =>
  playNotes(
    steps.map((step) => root + step),
    0.34,
    0.32,
  );

export const playBeats = (count: number) => playNotes(Array(count).fill(72), 0.4, 0.18);
