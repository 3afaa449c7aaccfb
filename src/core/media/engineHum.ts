import { soundOut } from "./sound.ts";

const LOUD = 0.035;
/** A game that stands still falls silent by itself. */
const LASTS = 0.3;

interface EngineHum {
  /** Before every picture: how fast it runs, from 0 to 1. */
  run(pace: number): void;
  stop(): void;
}

/** The engine of whoever drives, higher the faster it goes. */
export function engineHum(): EngineHum {
  const sound = soundOut();
  if (!sound) return { run() {}, stop() {} };
  const { audio, out } = sound;
  const volume = audio.createGain();
  volume.gain.value = 0;
  const muffler = audio.createBiquadFilter();
  muffler.frequency.value = 320;
  const engines = [1, 1.51].map((part) => {
    const engine = audio.createOscillator();
    engine.type = "sawtooth";
    engine.connect(muffler);
    engine.start();
    return { part, engine };
  });
  muffler.connect(volume).connect(out);
  return {
    run(pace) {
      const now = audio.currentTime;
      for (const { part, engine } of engines)
        engine.frequency.setTargetAtTime(part * (38 + 52 * pace), now, 0.08);
      volume.gain.cancelScheduledValues(now);
      volume.gain.setTargetAtTime(LOUD * (0.4 + 0.6 * pace), now, 0.05);
      volume.gain.setTargetAtTime(0, now + LASTS, 0.1);
    },
    stop() {
      for (const { engine } of engines) engine.stop();
      volume.disconnect();
    },
  };
}
