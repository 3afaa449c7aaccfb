import { INK } from "../../core/design/tokens.ts";
import { type Random, randInt } from "../../core/random.ts";
import { inMoney } from "../../core/region.ts";
import { times, Words } from "../frame/drawing.tsx";
import { Block, GROUNDS, Scene } from "../frame/scene.tsx";
import { defineLab } from "../frame/types.ts";

const BRIDGE_MATERIALS = {
  timber: { label: "Timber", strength: 1, costFactor: 3, colour: "#a16207" },
  steel: { label: "Steel", strength: 1.8, costFactor: 7, colour: "#64748b" },
};

type Material = keyof typeof BRIDGE_MATERIALS;

const MATERIALS = Object.keys(BRIDGE_MATERIALS) as Material[];
const PIER_COST = 14;
const MOST_DEPTH = 6;
const MOST_PIERS = 3;

/** What it carries, in tonnes: the piers share the span. */
export function bridgeCapacity(depth: number, piers: number, material: Material): number {
  return Math.round(depth ** 2 * BRIDGE_MATERIALS[material].strength * (piers + 1));
}

/** In thousands of pounds. */
export function bridgeCost(depth: number, piers: number, material: Material): number {
  return depth * BRIDGE_MATERIALS[material].costFactor * 4 + piers * PIER_COST;
}

const DESIGNS = MATERIALS.flatMap((material) =>
  times(MOST_DEPTH).flatMap((i) =>
    times(MOST_PIERS + 1).map((piers) => ({
      capacity: bridgeCapacity(i + 1, piers, material),
      cost: bridgeCost(i + 1, piers, material),
    })),
  ),
);

interface Challenge {
  load: number;
  budget: number;
}

/** A load and a budget for which several bridges do, and the strongest of them is not the cheapest. */
export function makeBridgeChallenge(random: Random, before: Challenge): Challenge {
  for (let tries = 0; tries < 200; tries++) {
    const load = randInt(20, 90, random);
    const budget = randInt(45, 110, random);
    const feasible = DESIGNS.filter(({ capacity, cost }) => capacity >= load && cost <= budget);
    if (feasible.length < 3) continue;
    const strongest = feasible.reduce((best, one) => (one.capacity > best.capacity ? one : best));
    if (feasible.some(({ cost }) => cost < strongest.cost)) return { load, budget };
  }
  return before;
}

interface Bridge extends Challenge {
  depth: number;
  piers: number;
  material: Material;
}

function judged({ load, budget, depth, piers, material }: Bridge) {
  const capacity = bridgeCapacity(depth, piers, material);
  const cost = bridgeCost(depth, piers, material);
  return { capacity, cost, holds: capacity >= load, isAffordable: cost <= budget };
}

const [LEFT, SPAN, DECK, GROUND] = [20, 200, 64, 100];

function Lorry({ load, y }: { load: number; y: number }) {
  return (
    <g>
      <Block x={99} y={y - 23} w={32} h={18} colour="#1e3a8a" />
      <Block x={132} y={y - 18} w={11} h={13} colour="#dc2626" />
      <rect x={136} y={y - 16} width={6} height={5} rx={1} fill="#e0f2fe" />
      {[107, 123, 137].map((x) => (
        <circle key={x} cx={x} cy={y - 4} r={4} fill="#1c1917" stroke="#a8a29e" strokeWidth={1.5} />
      ))}
      <Words x={115} y={y - 14} size={12} white>{`${load}t`}</Words>
    </g>
  );
}

/** Posts and a handrail that bend with the deck. */
function Railing({ sag, top, colour }: { sag: number; top: number; colour: string }) {
  const dipAt = (i: number) => 4 * (i / 10) * (1 - i / 10) * sag;
  return (
    <path
      d={[
        ...times(11).map((i) => `M${LEFT + 20 * i} ${top + dipAt(i)}v-11`),
        `M${LEFT} ${top - 11}Q120 ${top - 11 + 2 * sag} ${LEFT + SPAN} ${top - 11}`,
      ].join("")}
      fill="none"
      stroke={colour}
      strokeWidth={2}
    />
  );
}

export const bridge = defineLab<Bridge>({
  id: "eng-bridge",
  title: "🌉 Bridge lab",
  award: "engineering",
  start: (random, before) => ({
    ...makeBridgeChallenge(random, {
      load: before?.load ?? 30,
      budget: before?.budget ?? 70,
    }),
    depth: 2,
    piers: 0,
    material: "timber",
  }),
  controls: [
    { key: "depth", label: "📏 Deck depth", min: 1, max: MOST_DEPTH },
    { key: "piers", label: "🏛️ Support piers", min: 0, max: MOST_PIERS },
    {
      buttons: MATERIALS.map((material) => ({
        label: BRIDGE_MATERIALS[material].label,
        press: (s) => ({ ...s, material }),
        chosen: (s) => s.material === material,
      })),
    },
  ],
  isRight: (s) => judged(s).holds && judged(s).isAffordable,
  prompt: ({ load, budget }) =>
    `Design a bridge that carries ${load} tonnes for no more than ${inMoney(budget)}k.`,
  status: (s) => {
    const { capacity, cost, holds, isAffordable } = judged(s);
    const carries = `Carries ${capacity}t ${holds ? "✓" : `— needs ${s.load}t`}`;
    const costs = `Costs ${inMoney(cost)}k ${isAffordable ? "✓" : `— over by ${inMoney(cost - s.budget)}k`}`;
    return `${carries}  ·  ${costs}`;
  },
  note: "A deeper deck is much stronger — **double the depth is four times the strength**. Piers shorten the span each section carries. Steel beats timber and costs more. **The strongest bridge is not the answer — the cheapest one that holds is.**",
  picture: (s, { checked }) => {
    const { capacity, holds } = judged(s);
    const sag = holds ? 0 : Math.min(16, 0.5 * (s.load - capacity));
    const { colour } = BRIDGE_MATERIALS[s.material];
    const thickness = 3 + 2 * s.depth;
    const top = DECK - thickness / 2;
    return (
      <Scene w={240} h={122} max={340} on={GROUNDS.day} floor={[GROUND, "#cfe8b9", "#eef8e3"]}>
        <path d="M52 100Q80 96 120 100T190 100L176 109Q120 105 66 109Z" fill="#7dd3fc" />
        {times(s.piers).map((j) => {
          const pierTop = DECK + 0.6 * sag;
          const x = LEFT + ((j + 1) * SPAN) / (s.piers + 1);
          return (
            <Block key={j} x={x - 5} y={pierTop} w={10} h={GROUND + 3 - pierTop} colour="#a8a29e" />
          );
        })}
        {[2, LEFT + SPAN].map((x) => (
          <Block key={x} x={x} y={DECK - 2} w={18} h={GROUND + 2 - DECK} colour="#94a3b8" />
        ))}
        <Railing sag={sag} top={top} colour={colour} />
        <path
          d={`M${LEFT} ${DECK}Q120 ${DECK + 2 * sag} ${LEFT + SPAN} ${DECK}`}
          fill="none"
          stroke={colour}
          strokeWidth={thickness}
          strokeLinecap="round"
        />
        <Lorry load={s.load} y={top + sag} />
        {checked && !holds && (
          <Words x={120} y={114} size={12} colour={INK.danger}>
            the deck is sagging
          </Words>
        )}
      </Scene>
    );
  },
});
