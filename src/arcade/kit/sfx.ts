import { soundOut } from "../../core/media/sound.ts";

interface Tone {
  type?: OscillatorType;
  gain?: number;
  /** The pitch at its end. */
  slide?: number;
  /** Seconds from now. */
  at?: number;
}

function scheduleTone(
  frequency: number,
  ms: number,
  { type = "sine", gain = 0.06, slide, at = 0 }: Tone = {},
): void {
  const sound = soundOut();
  if (!sound) return;
  const { audio, out } = sound;
  try {
    const start = audio.currentTime + at;
    const end = start + ms / 1000;
    const tone = audio.createOscillator();
    const volume = audio.createGain();
    tone.type = type;
    tone.frequency.setValueAtTime(frequency, start);
    if (slide) tone.frequency.exponentialRampToValueAtTime(Math.max(1, slide), end);
    volume.gain.setValueAtTime(gain, start);
    volume.gain.exponentialRampToValueAtTime(0.001, end);
    tone.connect(volume).connect(out);
    tone.start(start);
    tone.stop(end);
  } catch {
    // Silence is fine.
  }
}

let noise: AudioBuffer | null = null;

/** Half a second of hiss, made once. */
function hiss(audio: AudioContext): AudioBuffer {
  if (noise?.sampleRate === audio.sampleRate) return noise;
  noise = audio.createBuffer(1, audio.sampleRate / 2, audio.sampleRate);
  const samples = noise.getChannelData(0);
  for (let i = 0; i < samples.length; i++) samples[i] = 2 * Math.random() - 1;
  return noise;
}

/** Air, water and stone: hiss of which a filter lets through what is near a pitch. */
function scheduleHiss(frequency: number, ms: number, { gain = 0.1, slide }: Tone): void {
  const sound = soundOut();
  if (!sound) return;
  const { audio, out } = sound;
  try {
    const start = audio.currentTime;
    const end = start + ms / 1000;
    const source = audio.createBufferSource();
    const filter = audio.createBiquadFilter();
    const volume = audio.createGain();
    source.buffer = hiss(audio);
    source.loop = true;
    filter.type = "bandpass";
    filter.frequency.setValueAtTime(frequency, start);
    if (slide) filter.frequency.exponentialRampToValueAtTime(slide, end);
    volume.gain.setValueAtTime(gain, start);
    volume.gain.exponentialRampToValueAtTime(0.001, end);
    source.connect(filter).connect(volume).connect(out);
    source.start(start);
    source.stop(end);
  } catch {
    // Silence is fine.
  }
}

const tune = (notes: number[], step: number, ms: number, tone: Tone) =>
  notes.forEach((frequency, i) => void scheduleTone(frequency, ms, { ...tone, at: i * step }));

/** The sounds of all games. */
export const sfx = {
  correct() {
    tune([523, 659], 0.08, 90, { type: "triangle" });
    scheduleTone(784, 140, { type: "triangle", at: 0.16 });
  },
  wrong: () => scheduleTone(160, 180, { type: "sawtooth", gain: 0.045, slide: 90 }),
  pop: () => scheduleTone(880, 60, { type: "square", gain: 0.04, slide: 1400 }),
  tap: () => scheduleTone(700, 40, { gain: 0.035 }),
  whoosh: () => scheduleTone(220, 160, { gain: 0.04, slide: 660 }),
  drop: () => scheduleTone(500, 120, { gain: 0.05, slide: 180 }),
  tick: () => scheduleTone(1000, 30, { type: "square", gain: 0.025 }),
  /** Something heavy lands. */
  thud() {
    // A phone's speaker leaves out the lowest tones: there the hiss has to tell it.
    scheduleTone(230, 170, { type: "triangle", gain: 0.1, slide: 70 });
    scheduleHiss(500, 90, { gain: 0.2 });
  },
  boom() {
    scheduleTone(140, 420, { type: "triangle", gain: 0.12, slide: 40 });
    scheduleHiss(900, 420, { gain: 0.24, slide: 120 });
  },
  /** A cloud of smoke or dust. */
  poof: () => scheduleHiss(700, 240, { gain: 0.22, slide: 220 }),
  splash: () => scheduleHiss(1500, 320, { gain: 0.16, slide: 500 }),
  ice() {
    tune([2093, 2637, 3520], 0.035, 260, { gain: 0.022 });
    scheduleHiss(5200, 70, { gain: 0.1 });
  },
  /** Iron closes on iron. */
  clank: () => tune([610, 915], 0.03, 150, { type: "square", gain: 0.03, slide: 560 }),
  win: () => tune([523, 659, 784, 1047], 0.12, 160, { type: "triangle" }),
  lose: () => tune([392, 330, 262], 0.14, 180, { gain: 0.05 }),
};

export type SoundName = keyof typeof sfx;
