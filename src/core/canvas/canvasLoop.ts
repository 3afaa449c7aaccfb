import { fixedStepLoop, type LoopHandle } from "./fixedStepLoop.ts";
import { followSize, pixelRatio } from "./followSize.ts";

interface CanvasLoopOptions {
  canvas: HTMLCanvasElement;
  sim: (dt: number) => void;
  /** Draws in the units of the page, `W` by `H` of them. */
  render: (pen: CanvasRenderingContext2D, W: number, H: number, alpha: number) => void;
  hz?: number;
  fallbackMs?: number;
}

interface CanvasLoopHandle extends LoopHandle {
  readonly size: { W: number; H: number };
}

/** A game's loop that draws on a canvas, which fills the element it stands in. */
export function canvasLoop(options: CanvasLoopOptions): CanvasLoopHandle {
  const { canvas, sim, render, hz, fallbackMs } = options;
  const pen = canvas.getContext("2d");
  const size = { W: 0, H: 0 };
  let isStale = false;

  function fillBox() {
    isStale = false;
    const { width, height } = (canvas.parentElement ?? canvas).getBoundingClientRect();
    const ratio = pixelRatio();
    size.W = width;
    size.H = height;
    canvas.width = Math.round(width * ratio);
    canvas.height = Math.round(height * ratio);
  }

  fillBox();
  const stopFollowing = followSize(canvas, () => {
    // A canvas that is given another size is blank, so it waits for the next picture.
    isStale = true;
  });
  const loop = fixedStepLoop({
    sim,
    render: (alpha) => {
      if (isStale) fillBox();
      if (!pen) return;
      const ratio = pixelRatio();
      pen.setTransform(ratio, 0, 0, ratio, 0, 0);
      render(pen, size.W, size.H, alpha);
    },
    hz,
    fallbackMs,
  });
  return {
    setSpeed: loop.setSpeed,
    get size() {
      return { ...size };
    },
    dispose() {
      stopFollowing();
      loop.dispose();
    },
  };
}
