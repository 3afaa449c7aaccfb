import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { pickOne } from "../puzzles/pickOne.ts";
import { aShape, ROOMY, type Shape, shapeName } from "../puzzles/shapes.ts";
import { checklist, plural } from "./tracks.ts";

/** Four shapes that share something and one that does not; nothing else singles one out. */
interface OddPuzzle {
  keepers: Shape[];
  odd: Shape;
  /** What the four have in common, after "Four shapes …". */
  share: string;
  /** How the odd one differs, after "The odd one …". */
  differs: string;
}

function oddPuzzle(level: Level, random: Random): OddPuzzle {
  const [common = 4, last = 5] = shuffled(ROOMY, random);
  // A circle among shapes with corners would be odd, too.
  const [lone = 4, ...rest] = shuffled([4, 5, 6, 7, 8], random);
  const fill = pick(["solid", "outline"] as const, random);
  const other = fill === "solid" ? "outline" : "solid";
  const shading = { solid: "filled in", outline: "empty inside" };
  const kind = randInt(0, 1, random);
  if (level === 0 && kind === 0) {
    return {
      keepers: rest.map((sides) => ({ sides, fill })),
      odd: { sides: lone, fill: other },
      share: `are ${shading[fill]}`,
      differs: `is ${shading[other]}`,
    };
  }
  if (level === 0) {
    const dots = randInt(2, 4, random);
    const stray = dots + pick([1, -1], random);
    return {
      keepers: rest.map((sides) => ({ sides, fill, dots })),
      odd: { sides: lone, fill, dots: stray },
      share: `have ${dots} dots`,
      differs: `has ${plural(stray, "dot")}`,
    };
  }
  if (level === 1 && kind === 0) {
    // All dots differ and both shadings stand at least twice, so only the shape tells.
    const dots = shuffled([1, 2, 3, 4, 5], random);
    const fills = [fill, fill, other, other, fill] as const;
    const shapes = dots.map(
      (n, i): Shape => ({ sides: i ? common : last, dots: n, fill: fills[i] }),
    );
    return {
      keepers: shapes.slice(1),
      odd: shapes[0] as Shape,
      share: `are ${shapeName(common)}s, whatever their dots and shading`,
      differs: `is ${aShape(last)}`,
    };
  }
  if (level === 1) {
    const even = random() < 0.5;
    const stray = even ? pick([3, 5, 7], random) : pick([2, 4, 6], random);
    return {
      keepers: (even ? [2, 4, 6, 8] : [1, 3, 5, 7]).map((dots) => ({ sides: last, dots, fill })),
      odd: { sides: last, dots: stray, fill },
      share: `have an ${even ? "even" : "odd"} number of dots`,
      differs: `has ${stray} dots, which is an ${even ? "odd" : "even"} number`,
    };
  }
  const fewer = randInt(0, 1, random);
  const stray = randInt(1, 4, random);
  const strayDots = pick([1, 2], random);
  const shapes = [0, 1, 2, 3, 4].map((i): Shape => {
    const sides = 3 + fewer + i;
    return { sides, dots: i === stray ? strayDots : sides - fewer, fill };
  });
  return {
    keepers: shapes.filter((_, i) => i !== stray),
    odd: shapes[stray] as Shape,
    share: fewer ? "have one dot fewer than they have sides" : "have as many dots as sides",
    differs: `has ${shapes[stray]?.sides} sides and ${plural(strayDots, "dot")}`,
  };
}

export function oddOneOut(level: Level, random: Random): MadeQuestion {
  const { keepers, odd, share, differs } = oddPuzzle(level, random);
  return pickOne(
    "shape-odd",
    "Which shape is the odd one out?",
    odd,
    keepers.map((shape) => [shape, `Four shapes ${share}. This is one of the four.`]),
    random,
    {
      hint: "Find something that four of the shapes have in common.",
      ...taught({
        steps: [
          { say: "Look for what most of the shapes share.", why: `Four shapes ${share}.` },
          { say: "Find the one that does not.", why: `The odd one ${differs}.` },
        ],
        rule: "Four shapes share something. The odd one out is the shape that does not.",
        ruleId: "four-share-one-breaks",
        concept:
          "Shapes can differ in many ways that do not matter. Only something that four of them share can make the fifth one odd.",
        visual: checklist(["Shape", "Shading", "Dots", "Dots and sides"]),
        exam: {
          archetype: "Odd one out among five shapes",
          trap: "Choosing a shape because it looks unusual, without anything that the other four share.",
          check: "Say aloud what four of them share, and test it on each of the four.",
          marks: 1,
        },
      }),
    },
  );
}
