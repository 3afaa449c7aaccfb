import { soundOut } from "../../core/media/sound.ts";
import { clamp } from "../../core/numbers.ts";
import type { BiomeId } from "./biomes.ts";

const DRONE_VOICES: Record<BiomeId, readonly [hertz: number, type: OscillatorType]> = {
  volcanic: [98, "sawtooth"],
  ice: [220, "sine"],
  ocean: [147, "sine"],
  sky: [196, "triangle"],
  forest: [165, "triangle"],
  meadow: [220, "triangle"],
  desert: [131, "triangle"],
  neon: [110, "sawtooth"],
  space: [87, "sine"],
  dojo: [175, "sine"],
  city: [123, "triangle"],
  cave: [98, "sine"],
  storm: [82, "sawtooth"],
  tech: [110, "square"],
  ruins: [147, "sine"],
  carnival: [262, "triangle"],
  haunt: [104, "sine"],
};

const SILENCE = 0.0001;

interface Sound {
  audio: AudioContext;
  master: GainNode;
  fifth: GainNode;
  dark: GainNode;
  darkVoice: OscillatorNode;
  voices: OscillatorNode[];
}

function build(place: BiomeId): Sound | null {
  const sound = soundOut();
  if (!sound) return null;
  const { audio, out } = sound;
  const [base, type] = DRONE_VOICES[place];
  const gain = (value: number, to: AudioNode | AudioParam) => {
    const node = audio.createGain();
    node.gain.value = value;
    node.connect(to as AudioNode);
    return node;
  };
  const voice = (frequency: number, form: OscillatorType, to: AudioNode) => {
    const node = audio.createOscillator();
    node.type = form;
    node.frequency.value = frequency;
    node.connect(to);
    node.start();
    return node;
  };
  const master = gain(SILENCE, out);
  const fifth = gain(0.3, master);
  const dark = gain(0, master);
  const darkVoice = voice(base / 2, "sine", dark);
  const voices = [
    voice(base, type, gain(0.5, master)),
    voice(base * 1.5 + 1.3, "sine", fifth),
    // A slow swell.
    voice(0.09, "sine", gain(0.008, master.gain)),
    darkVoice,
  ];
  master.gain.linearRampToValueAtTime(0.016, audio.currentTime + 2.5);
  return { audio, master, fifth, dark, darkVoice, voices };
}

/** A quiet chord under a run, which darkens with the story. It sounds from the first press on. */
export function makeDrone(place: BiomeId) {
  let sound: Sound | null = null;
  let danger = 0;

  const glide = ({ gain }: GainNode, to: number, seconds: number) => {
    const now = sound!.audio.currentTime;
    gain.cancelScheduledValues(now);
    gain.setValueAtTime(gain.value, now);
    gain.linearRampToValueAtTime(to, now + seconds);
  };
  const darken = () => {
    if (!sound) return;
    glide(sound.dark, 0.4 * danger, 1.2);
    sound.darkVoice.frequency.value = (DRONE_VOICES[place][0] / 2) * (1 + 0.06 * danger);
  };
  const begin = () => {
    removeEventListener("pointerdown", begin);
    try {
      sound = build(place);
      darken();
    } catch {
      // A run is played in silence as well.
    }
  };
  addEventListener("pointerdown", begin, { passive: true });

  return {
    setDanger(level: number) {
      danger = clamp(level, 0, 1);
      darken();
    },
    triumph() {
      danger = 0;
      darken();
      if (sound) glide(sound.fifth, 0.55, 0.8);
    },
    stop() {
      removeEventListener("pointerdown", begin);
      if (!sound) return;
      const { audio, master, voices } = sound;
      glide(master, SILENCE, 0.6);
      for (const voice of voices) voice.stop(audio.currentTime + 0.8);
      voices[0]!.onended = () => master.disconnect();
      sound = null;
    },
  };
}
