import { WIDE } from "./look.ts";
import { Notice } from "./Notice.tsx";
import { keysForThumbs } from "./overlay.ts";
import type { WorldVisit } from "./startWorld.ts";

/** Where nothing presses, the catalogue says so first. */
const CALM = /^none [-—] /;

interface WorldIntroProps extends Pick<WorldVisit, "entry" | "runner"> {
  keys: string;
  /** What the button of the touch pad says. */
  action: string;
  /** Whether it is played with fingers. */
  coarse: boolean;
  play: () => void;
}

/** What a child reads before it enters a world: what it is about, and how it is played. */
export function WorldIntro({ entry, runner, keys, action, coarse, play }: WorldIntroProps) {
  return (
    <Notice
      emoji="🎮"
      title={entry.title}
      ways={
        <button type="button" onClick={play} style={WIDE}>
          ▶ Play
        </button>
      }
    >
      <p>{entry.story}</p>
      <p>
        <b>You:</b> {coarse ? (runner.thumbs ?? keysForThumbs(keys, action)) : keys}
      </p>
      <p>
        <b>How to answer:</b> {entry.answers}
      </p>
      <p>
        <b>{CALM.test(entry.pressure) ? "No hurry:" : "What happens:"}</b>{" "}
        {entry.pressure.replace(CALM, "")}
      </p>
      {!runner.world && !runner.asksItself && (
        <p>
          <b>On screen:</b> the question and its options stay in the bar at the{" "}
          {runner.iframe && !coarse ? "bottom" : "top"} while you play; the same options are in the
          world — pick one there. After each answer the bar shows the right answer and a{" "}
          <b>Learn this</b> button.
        </p>
      )}
    </Notice>
  );
}
