import { useLayoutEffect, useRef } from "react";
import { type Asking, letterOf } from "./heroQuestions.ts";

interface QuestionPanelProps {
  asking: Asking;
  /** How the game is played. */
  how: string;
}

/** Short options stand in pairs. */
const SHORT = 15;

/** Sets long questions smaller, and then gives them more of the screen: an option out of sight is none. */
function setToFit(panel: HTMLElement): void {
  for (const density of ["0", "1", "2"]) {
    panel.dataset.dense = density;
    if (panel.scrollHeight <= panel.clientHeight + 1) return;
  }
}

/** The whole question with its options by letter, and then how it was answered. */
export function QuestionPanel({ asking, how }: QuestionPanelProps) {
  const { asked, isRight } = asking;
  const panel = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const { current } = panel;
    if (!current) return undefined;
    const refit = () => setToFit(current);
    refit();
    // A long one was read to its end: the next begins at its top.
    current.scrollTo(0, 0);
    window.addEventListener("resize", refit);
    return () => window.removeEventListener("resize", refit);
  }, [asked]);
  if (!asked) return <section className="hero-ask" />;
  const { prompt, passage, opts, right } = asked;
  const isOpen = isRight === null;
  const isShort = opts.every((text) => text.length <= SHORT);
  const verdict = isRight ? "Right!" : `The answer is ${letterOf(right)}.`;
  return (
    <section ref={panel} className="hero-ask" aria-label="Question">
      <style>{RULES}</style>
      <p className="hero-how" role="status" data-right={isRight ?? undefined}>
        {isOpen ? how : verdict}
      </p>
      {passage && <p className="hero-passage">{passage}</p>}
      <p className="hero-prompt" aria-live="polite" data-long={prompt.length > 90 || undefined}>
        {prompt}
      </p>
      <ul data-short={isShort || undefined}>
        {opts.map((text, i) => (
          <li key={letterOf(i)} data-is={isOpen ? "open" : i === right ? "right" : "other"}>
            <b>{letterOf(i)}</b>
            <span>{text}</span>
          </li>
        ))}
      </ul>
    </section>
  );
}

/** A long text is moved by itself: the question and its options stay in sight. */
const RULES = `
.hero-ask { grid-area: ask; display: flex; flex-direction: column; box-sizing: border-box; min-height: 0;
  max-height: 50vh; padding: 10px 14px 12px; overflow: auto;
  background: #fff; color: #14213a; font-size: 16px; line-height: 1.3; }
.hero-how { margin: 0; font-size: 14px; font-weight: 600; color: #1d4ed8; }
.hero-how[data-right="true"] { color: #15803d; }
.hero-how[data-right="false"] { color: #b45309; }
.hero-ask > * { flex: none; }
.hero-ask > .hero-passage { flex: 0 1 auto; min-height: 76px; overflow: auto; }
.hero-passage { margin: 6px 0 0; padding: 8px 10px; border-radius: 10px; background: #eef3fb; font-size: 15px; white-space: pre-line; }
.hero-prompt { margin: 6px 0 8px; font-size: 19px; font-weight: 600; white-space: pre-line; }
.hero-prompt[data-long] { font-size: 16px; }
.hero-ask ul { display: grid; gap: 5px; margin: 0; padding: 0; list-style: none; }
.hero-ask ul[data-short] { grid-template-columns: 1fr 1fr; }
.hero-ask li { display: flex; align-items: center; gap: 8px; padding: 4px 8px 4px 4px; border-radius: 10px; background: #eef3fb; }
.hero-ask li b { flex: 0 0 26px; border-radius: 8px; background: #1d4ed8; color: #fff; line-height: 26px; text-align: center; }
.hero-ask li[data-is="right"] { background: #bbf7d0; }
.hero-ask li[data-is="right"] b { background: #15803d; }
.hero-ask li[data-is="other"] { opacity: .55; }
.hero-ask:is([data-dense="1"], [data-dense="2"]) { padding: 6px 10px 8px; font-size: 14px; line-height: 1.2; }
.hero-ask:is([data-dense="1"], [data-dense="2"]) .hero-prompt { margin: 3px 0 5px; font-size: 15px; }
.hero-ask:is([data-dense="1"], [data-dense="2"]) ul { gap: 3px; }
.hero-ask:is([data-dense="1"], [data-dense="2"]) li { padding: 2px 6px 2px 2px; }
.hero-ask[data-dense="2"] { max-height: 62vh; }
@media (min-aspect-ratio: 1/1) { .hero-ask.hero-ask { max-height: none; } }
@media (max-height: 440px) {
  .hero-ask { padding: 6px 10px; font-size: 14px; line-height: 1.2; }
  .hero-prompt, .hero-prompt[data-long] { margin: 3px 0 5px; font-size: 15px; }
  .hero-ask ul { gap: 3px; }
  .hero-ask li { padding: 2px 6px 2px 2px; }
}
`;
