import { clamp } from "../../core/numbers.ts";
import { randInt } from "../../core/random.ts";
import { inMoney } from "../../core/region.ts";
import { times, Words } from "../frame/drawing.tsx";
import { Block, GROUNDS, Scene } from "../frame/scene.tsx";
import { defineLab } from "../frame/types.ts";
import { MATCH, TARGET, YOURS } from "./marks.ts";

interface Change {
  price: number;
  rise: number;
  fall: number;
}

const risen = ({ price, rise }: Change) => price * (1 + rise / 100);
const endOf = (s: Change) => Math.round(risen(s) * (1 - s.fall / 100));

/** How long the start price is drawn. */
const START = 130;
const LEFT = 16;

interface RollProps {
  y: number;
  /** How often the start price is in it. */
  share: number;
  colour: string;
  name: string;
  pounds: number;
}

/** A price as a roll of coins: ten of them are the start price. */
function Roll({ y, share, colour, name, pounds }: RollProps) {
  const length = clamp(START * share, 2, 208);
  return (
    <g>
      <Words x={LEFT} y={y - 7} size={12} anchor="start">
        {name}
      </Words>
      <Words x={224} y={y - 7} size={13} anchor="end">
        {inMoney(pounds)}
      </Words>
      <Block x={LEFT} y={y} w={length} h={16} colour={colour} />
      <path
        d={times(Math.ceil((length / START) * 10) - 1)
          .map((i) => `M${LEFT + (START / 10) * (i + 1)} ${y + 1}v14`)
          .join("")}
        stroke="#ffffff"
        strokeWidth={1.4}
        opacity={0.7}
      />
    </g>
  );
}

export const percentageChange = defineLab({
  id: "percentage-change",
  title: "💷 Percentage change",
  subject: "maths",
  award: "maths",
  start: (random) => {
    const price = 50 * randInt(2, 10, random);
    const target = endOf({ price, rise: randInt(5, 40, random), fall: randInt(5, 40, random) });
    return { price, target, rise: 0, fall: 0 };
  },
  controls: [
    { key: "rise", label: "📈 Rise", min: 0, max: 60, unit: "%" },
    { key: "fall", label: "📉 Fall", min: 0, max: 60, unit: "%" },
  ],
  isRight: (s) => endOf(s) === s.target,
  prompt: ({ price, target }) =>
    `${inMoney(price)} goes up, then down. Land on exactly ${inMoney(target)}.`,
  status: (s) =>
    `${inMoney(s.price)} → +${s.rise}% → ${inMoney(Math.round(risen(s)))} → −${s.fall}% → ${inMoney(endOf(s))}`,
  note: "Set both to 20% and look. The fall is 20% of a BIGGER number than the rise was, so you end up below where you started.",
  picture: (s) => {
    const end = endOf(s);
    return (
      <Scene w={240} h={112} max={330} on={GROUNDS.room}>
        <Roll y={17} share={1} colour={TARGET} name="start" pounds={s.price} />
        <Roll
          y={53}
          share={risen(s) / s.price}
          colour="#fbbf24"
          name="after the rise"
          pounds={Math.round(risen(s))}
        />
        <Roll
          y={89}
          share={end / s.price}
          colour={end === s.target ? MATCH : YOURS}
          name="after the fall"
          pounds={end}
        />
        <path
          d={`M${LEFT + START} 14v94`}
          stroke="#475569"
          strokeWidth={1.6}
          strokeDasharray="4 3"
        />
      </Scene>
    );
  },
});
