import { useEffect, useRef, useState } from "react";
import { useFrames } from "../../core/canvas/useFrames.ts";
import { advance, newDrawing } from "../turtle/drawing.ts";
import type { ProgramError, ProgramNews } from "../turtle/types.ts";
import type { PythonOrder } from "./types.ts";

type Phase = "ready" | "running" | "asking" | "done" | "stopped";

/** Before the first run, a turtle waits on its paper. */
function firstDrawing() {
  const drawing = newDrawing();
  drawing.turtles.set(0, ["turtle", 0, 0, 0, 0, 0, true, "black", "black", "turtle"]);
  return drawing;
}

const loadPython = () => import("./pythonWorker.ts?worker&inline");

/** Runs Python programs, one at a time, and shows what they do `hurry` times faster. */
export function usePython() {
  const [hurry, setHurry] = useState(1);
  const [phase, setPhase] = useState<Phase>("ready");
  const [error, setError] = useState<ProgramError | null>(null);
  const [drawing, setDrawing] = useState(firstDrawing);
  const [output, setOutput] = useState("");
  const worker = useRef<Worker | null>(null);
  /** The run whose news counts: Python may arrive when the child has long stopped it. */
  const runs = useRef(0);
  const send = (order: PythonOrder) => worker.current?.postMessage(order);

  const dismiss = () => {
    worker.current?.terminate();
    worker.current = null;
  };
  useEffect(() => {
    // The first run need not wait for it then; without a network it fails, and is asked for again.
    loadPython().catch(() => {});
    return dismiss;
  }, []);

  const end = (result: ProgramError | null) => {
    setError(result);
    setPhase("done");
  };
  useFrames(phase === "running", (seconds) => {
    const { seen, turn } = advance(drawing, seconds * hurry);
    if (seen > 0) send({ seen });
    if (turn && "ask" in turn) {
      drawing.output += turn.ask;
      setPhase("asking");
    } else if (turn) end(turn.end);
    setOutput(drawing.output);
  });

  const stop = () => {
    runs.current += 1;
    // There is no other way to end a loop that never ends.
    dismiss();
    setPhase("stopped");
  };

  const run = async (program: string) => {
    // One that has ended its program takes the next.
    if (phase !== "done") dismiss();
    runs.current += 1;
    const mine = runs.current;
    const next = newDrawing();
    setDrawing(next);
    setOutput("");
    setError(null);
    setPhase("running");
    try {
      const { default: PythonWorker } = await loadPython();
      if (runs.current !== mine) return;
      worker.current ??= new PythonWorker();
      worker.current.onmessage = ({ data }: MessageEvent<ProgramNews>) =>
        void next.waiting.push(data);
      send({ run: program });
    } catch {
      if (runs.current === mine)
        end({ message: "Python did not arrive. Check your connection and run again.", line: null });
    }
  };

  const answer = (text: string) => {
    drawing.output += `${text}\n`;
    setOutput(drawing.output);
    setPhase("running");
    send({ answer: text });
  };
  return { hurry, setHurry, phase, error, drawing, output, run, stop, answer };
}
