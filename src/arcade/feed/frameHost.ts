import { frameType, type ToFrame } from "../../core/frameMessages.ts";
import { muteGameFrame } from "./arcadeMute.ts";
import type { ArcadeQuestion } from "./arcadeQuestion.ts";

interface FrameOptions {
  /** The page's name in its messages. */
  source?: string;
  /** The most questions that are sent at once. */
  batch?: number;
}

interface Asked {
  nextQuestion: () => ArcadeQuestion | null;
  onResult?: (correct: boolean, question: ArcadeQuestion) => void;
  onFinish?: (record: Record<string, unknown>) => void;
}

interface FramedWorldOptions extends Asked {
  level?: number;
}

const MOST_RETRIES = 30;
const RETRY_MS = 400;

const STYLE =
  "position:absolute;inset:0;width:100%;height:100%;border:0;background:#000;color-scheme:light;";

/** The app's end of the line to a game page: asks and hears it until `stop`. */
export function hostPage(
  frame: HTMLIFrameElement,
  { source = "hexgl", batch = 3 }: FrameOptions,
  { nextQuestion, onResult = () => {}, onFinish = () => {} }: Asked,
) {
  let status: Record<string, unknown> = { ready: false };
  let retries = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;

  const take = () => {
    try {
      return nextQuestion();
    } catch {
      return null;
    }
  };
  const sendQuestions = () => {
    const qs = Array.from({ length: batch }, take).filter((question) => question !== null);
    if (qs.length > 0) {
      retries = 0;
      const message = { source, type: frameType(source, "questions"), qs };
      frame.contentWindow?.postMessage(message, location.origin);
    } else if (retry === undefined && retries < MOST_RETRIES) {
      retry = setTimeout(() => {
        retry = undefined;
        retries += 1;
        sendQuestions();
      }, RETRY_MS);
    }
  };

  const hear = ({ data, source: from, origin }: MessageEvent) => {
    if (!data || data.source !== source || from !== frame.contentWindow) return;
    if (origin !== location.origin) return;
    switch (data.type) {
      case frameType(source, "ready"):
        if (!status.ready) muteGameFrame(frame);
        status = { ...status, ready: true };
        return sendQuestions();
      case frameType(source, "need-question"):
        return sendQuestions();
      case frameType(source, "result"):
        return onResult(!!data.ok, data.q);
      case frameType(source, "status"):
        status = { ...status, ...data.s, ready: true };
        return;
      case frameType(source, "finish"):
        return onFinish(data);
    }
  };
  window.addEventListener("message", hear);
  return {
    status: () => status,
    stop() {
      window.removeEventListener("message", hear);
      clearTimeout(retry);
    },
  };
}

/** What makes a world of a game page: it stands over the canvas that other worlds draw on. */
export function makeIframeMaker(path: string, options: FrameOptions = {}) {
  const { source = "hexgl" } = options;
  return async (canvas: HTMLCanvasElement, { level = 1, ...asked }: FramedWorldOptions) => {
    const frame = document.createElement("iframe");
    frame.src = `${path}${path.includes("?") ? "&" : "?"}level=${level}&embed=1`;
    frame.title = source;
    frame.allow = "autoplay; fullscreen; gamepad";
    frame.style.cssText = STYLE;
    const begun = { game: source, level, right: 0, wrong: 0, missed: 0, asked: 0 };
    const line = hostPage(frame, options, asked);
    const tell = (message: ToFrame) => frame.contentWindow?.postMessage(message, location.origin);
    let covered = 0;
    const focus = () => {
      try {
        frame.contentWindow?.focus();
      } catch {
        // A page of another site keeps its focus to itself.
      }
    };
    frame.addEventListener("load", focus);
    if (canvas.parentElement) canvas.after(frame);
    else document.body.append(frame);

    return {
      status: (): Record<string, unknown> => ({ ...begun, ...line.status() }),
      focus,
      setSpeed(factor: number) {
        tell({ type: "zq:rest", on: factor === 0 });
      },
      keepClear(top: number) {
        if (top !== covered) tell({ type: "zq:clear", top });
        covered = top;
      },
      _frame: frame,
      dispose() {
        line.stop();
        frame.remove();
      },
    };
  };
}
