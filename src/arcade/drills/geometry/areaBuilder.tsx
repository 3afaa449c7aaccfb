import { COLORS, INK } from "../../../core/design/tokens.ts";
import { randInt } from "../../../core/random.ts";
import { CheckButton } from "../boards/CheckButton.tsx";
import { useToggles } from "../boards/useToggles.ts";
import type { BoardProps, PictureProps, Question, QuestionDrill, Setting } from "../types.ts";
import { CellGrid } from "./CellGrid.tsx";

interface BuildTask extends Question {
  mode: "build";
  /** Cells along a side of the grid. */
  N: number;
  /** So many cells are to be coloured. */
  area: number;
}

interface ReadTask extends Question {
  mode: "read";
  N: number;
  w: number;
  h: number;
  ask: "area" | "perimeter";
  ans: number;
}

type AreaTask = BuildTask | ReadTask;

const isBuilt = (tier: number) => tier <= 4;
/** Areas to build differ by so many squares: a game asks for eight. */
const SPREAD = 8;

export function areaTask({ tier, level, random }: Setting): AreaTask {
  const N = tier <= 2 ? 5 : tier <= 4 ? 6 : 8;
  if (isBuilt(tier)) {
    const most = Math.min(6 + level + SPREAD, N * N - 2);
    const area = randInt(most - SPREAD, most, random);
    const words = `${area} squares`;
    return { mode: "build", N, area, lead: "colour an area of", words, answer: { by: "own" } };
  }
  const w = randInt(2, N - 1, random);
  const h = randInt(2, N - 1, random);
  const ask = tier >= 7 && random() < 0.5 ? "perimeter" : "area";
  const ans = ask === "area" ? w * h : 2 * (w + h);
  return {
    mode: "read",
    N,
    w,
    h,
    ask,
    ans,
    lead: `find the ${ask} of this rectangle`,
    words: `${w} × ${h}`,
    tip: ask === "area" ? "squares inside" : "length all the way around",
    // An empty field is an answer too, and a wrong one.
    answer: { by: "typing", right: ans, submit: "Check ✓", sendable: /^/ },
  };
}

function Rectangle({ question }: PictureProps<AreaTask>) {
  if (question.mode === "build") return null;
  const { N, w, h } = question;
  return (
    <div style={{ maxWidth: 230, margin: "0 auto" }}>
      <CellGrid
        label={`A rectangle ${w} squares wide and ${h} squares high`}
        columns={N}
        rows={N}
        colourOf={(cell) => (cell % N < w && Math.floor(cell / N) < h ? COLORS.primary : undefined)}
      />
    </div>
  );
}

function BuildBoard({ question, outcome, answer }: BoardProps<AreaTask>) {
  const isClosed = outcome !== null;
  const { on, toggle } = useToggles(question, isClosed);
  if (question.mode === "read") return null;
  const { N, area } = question;
  return (
    <>
      <CellGrid
        label="Squares to colour"
        columns={N}
        rows={N}
        colourOf={(cell) => (on.has(cell) ? COLORS.primary : undefined)}
        nameOf={(cell) => `Column ${(cell % N) + 1}, row ${Math.floor(cell / N) + 1}`}
        onToggle={toggle}
      />
      <div role="status" style={{ marginTop: 8, fontSize: 15, color: INK.muted }}>
        coloured {on.size} of {area}
      </div>
      <CheckButton isClosed={isClosed} onCheck={() => answer(on.size === area)} />
    </>
  );
}

export const areaBuilder: QuestionDrill<AreaTask> = {
  length: { rounds: 8, base: 6 },
  delay: 700,
  ruleSentence: ({ tier }) => {
    const task = isBuilt(tier)
      ? "Tap squares to colour an area of the size shown."
      : "Read the rectangle and type its area or perimeter.";
    return `${task} Get {target} of {rounds} right to level up!`;
  },
  header: ["Score {score}", "*🟦 {round}/{rounds}*"],
  scoreStyle: "small",
  ask: areaTask,
  Picture: Rectangle,
  Board: BuildBoard,
};
