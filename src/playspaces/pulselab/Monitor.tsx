import { useRef, useState } from "react";
import { Sketch } from "../../core/canvas/Sketch.tsx";
import { heartTrace } from "./heart.ts";
import { type Flow, flowOn, paintHeart, pressOf } from "./paintHeart.ts";

interface MonitorProps {
  pulse: number;
  /** Pumped in a minute; null where nobody has measured it. */
  litres: number | null;
  /** What the heart's owner does now. */
  doing: string;
  isOn: boolean;
  onBeat: () => void;
}

/** As long as the screen shows. */
const SECONDS = 4;
const GREEN = "#4ade80";

function nameTubes(pen: CanvasRenderingContext2D): void {
  pen.fillStyle = "#e2e8f0";
  pen.font = "600 11px system-ui, sans-serif";
  pen.textAlign = "left";
  pen.fillText("to the lungs", 214, 34);
  pen.fillText("from the lungs", 214, 78);
  pen.fillText("to the body", 180, 178);
  pen.textAlign = "right";
  pen.fillText("from", 38, 20);
  pen.fillText("the body", 38, 33);
}

function paintNight(pen: CanvasRenderingContext2D, width: number, height: number): void {
  const night = pen.createLinearGradient(0, 0, width, height);
  night.addColorStop(0, "#3b1028");
  night.addColorStop(0.6, "#1a0f24");
  night.addColorStop(1, "#0b1220");
  pen.fillStyle = night;
  pen.fillRect(0, 0, width, height);
}

interface Strip {
  /** Of the whole picture, and of the strip at its foot. */
  height: number;
  low: number;
  time: number;
}

/** The line that a heart has drawn, on squared paper; its new end runs over the old one. */
function paintTrace(pen: CanvasRenderingContext2D, trace: Float32Array, strip: Strip): void {
  const { height, low, time } = strip;
  const width = trace.length;
  const drawn = Math.floor(((time % SECONDS) / SECONDS) * width);
  const base = height - low * 0.26;
  pen.strokeStyle = "rgb(74 222 128 / 0.13)";
  pen.lineWidth = 1;
  pen.beginPath();
  for (let x = 0; x <= width; x += width / 20) {
    pen.moveTo(x, height - low);
    pen.lineTo(x, height);
  }
  for (let y = height - low; y < height; y += width / 20) {
    pen.moveTo(0, y);
    pen.lineTo(width, y);
  }
  pen.stroke();
  pen.strokeStyle = GREEN;
  pen.lineWidth = 2.2;
  pen.lineJoin = "round";
  pen.beginPath();
  for (let x = 0; x < width; x++) {
    // The old line is wiped out a little ahead of the new one.
    const isWiped = x > drawn && x < drawn + 18;
    const y = base - (trace[x] ?? 0) * low * 0.6;
    if (isWiped || x === 0) pen.moveTo(x, y);
    else pen.lineTo(x, y);
  }
  pen.stroke();
  pen.fillStyle = "#dcfce7";
  pen.beginPath();
  pen.arc(drawn, base - (trace[drawn] ?? 0) * low * 0.6, 3.2, 0, 2 * Math.PI);
  pen.fill();
}

/** A heart that beats, and the line that it draws on the screen. */
export function Monitor({ pulse, litres, doing, isOn, onBeat }: MonitorProps) {
  const isWide = innerWidth > 900;
  const [width, height, zoom] = isWide ? [640, 400, 1.36] : [400, 262, 0.9];
  const low = isWide ? 120 : 78;
  const heart = useRef({
    since: 0,
    interval: 60 / pulse,
    time: 0,
    flow: { filled: 0, pumped: 0 } as Flow,
  });
  const [trace] = useState(() =>
    Float32Array.from({ length: width }, (_, x) =>
      heartTrace(((x / width) * SECONDS) % (60 / pulse), 60 / pulse),
    ),
  );

  return (
    <Sketch
      width={width}
      height={height}
      label={`${doing}: the heart beats ${Math.round(pulse)} times a minute`}
      isMoving={isOn}
      draw={(pen, seconds) => {
        const state = heart.current;
        // Spikes are thin: each point of the line is worked out for its own moment.
        const step = SECONDS / width;
        for (let left = seconds; left > 0; left -= step) {
          const passed = Math.min(step, left);
          state.time += passed;
          state.since += passed;
          if (state.since >= state.interval) {
            state.since -= state.interval;
            // A beat that has begun keeps its length, or it would be drawn twice.
            state.interval = 60 / pulse;
            onBeat();
          }
          const x = Math.floor(((state.time % SECONDS) / SECONDS) * width);
          trace[x] = heartTrace(state.since, state.interval);
        }
        const { lower } = pressOf(state.since, state.interval);
        state.flow = flowOn(state.flow, lower, seconds, pulse);

        paintNight(pen, width, height);
        pen.save();
        pen.beginPath();
        pen.rect(0, 0, width, height - low);
        pen.clip();
        pen.translate(isWide ? 66 : 8, isWide ? 8 : 6);
        pen.scale(zoom, zoom);
        paintHeart(pen, state.since, state.interval, state.flow);
        if (isWide) nameTubes(pen);
        pen.restore();

        const right = width - (isWide ? 24 : 14);
        pen.textAlign = "right";
        pen.fillStyle = GREEN;
        pen.font = `800 ${isWide ? 84 : 70}px system-ui, sans-serif`;
        pen.fillText(String(Math.round(pulse)), right, isWide ? 92 : 74);
        pen.fillStyle = "#e2e8f0";
        pen.font = `600 ${isWide ? 18 : 15}px system-ui, sans-serif`;
        const lines = ["beats a minute", doing];
        if (litres !== null) lines.splice(1, 0, `${litres.toFixed(1)} litres a minute`);
        const [first, line] = isWide ? [122, 30] : [96, 24];
        for (const [i, words] of lines.entries()) pen.fillText(words, right, first + i * line);
        paintTrace(pen, trace, { height, low, time: state.time });
      }}
    />
  );
}
