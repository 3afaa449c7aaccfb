import { arcPath, pointTowards } from "../../core/figure/turns.ts";
import type { Point } from "../../core/points.ts";
import { Scene } from "../frame/scene.tsx";
import { defineLab } from "../frame/types.ts";

const FOOD_GROUPS = [
  { name: "fruit & vegetables", parts: 5, emoji: "🥦", tip: "vitamins and fibre", tint: "#bbf7d0" },
  { name: "starchy foods", parts: 4, emoji: "🍞", tip: "energy through the day", tint: "#fde047" },
  { name: "protein foods", parts: 3, emoji: "🐟", tip: "growing and repairing", tint: "#f9a8d4" },
  { name: "dairy", parts: 2, emoji: "🧀", tip: "strong bones", tint: "#ddd6fe" },
  { name: "oils & spreads", parts: 1, emoji: "🫒", tip: "a small amount only", tint: "#fdba74" },
];

const MOST = 6;
const CENTRE: Point = [80, 50];

const isBalanced = ({ counts }: { counts: number[] }) =>
  FOOD_GROUPS.every(({ parts }, i) => counts[i] === parts);

/** Clockwise from the top, in degrees. */
function slicesOf(counts: number[]) {
  const total = counts.reduce((sum, count) => sum + count, 0);
  let end = 0;
  return counts.flatMap((count, group) => {
    if (count === 0) return [];
    const [from, turn] = [end, (360 * count) / total];
    end += turn;
    return [{ group, from, turn }];
  });
}

export const balancedPlate = defineLab({
  id: "food-groups",
  title: "🍽️ Balanced plate",
  start: () => ({ counts: [0, 0, 0, 0, 0] }),
  controls: [
    {
      buttons: ({ counts }) =>
        FOOD_GROUPS.map(({ name, emoji, tip }, group) => ({
          label: `${emoji}\n${counts[group]}`,
          says: `${name}: ${counts[group]}`,
          tip,
          press: (s) => ({
            counts: s.counts.map((n, i) => (i === group ? (n + 1) % (MOST + 1) : n)),
          }),
        })),
    },
  ],
  isRight: isBalanced,
  prompt: () =>
    "Fill the plate: 5 parts fruit and vegetables, 4 starchy, 3 protein, 2 dairy, 1 oils.",
  status: (s) => {
    const missing = FOOD_GROUPS.filter((_, i) => s.counts[i] === 0).map(({ name }) => name);
    if (missing.length > 0) return `nothing on the plate from: ${missing.join(", ")}`;
    return isBalanced(s)
      ? "the proportions match a balanced plate"
      : "every group is there — now get the amounts right";
  },
  note: "There is no bad group — only bad proportions. A plate with no starchy food is unbalanced too.",
  picture: ({ counts }) => (
    <Scene w={160} h={100} max={260} on={["#fca5a5", "#fecaca"]}>
      <g stroke="#64748b" strokeWidth={3} strokeLinecap="round" fill="none">
        <path d="M16 46V86M10 16V32Q10 40 16 42Q22 40 22 32V16M16 16V34" strokeWidth={2.4} />
        <path d="M144 86V52" />
        <path d="M144 54V14Q151 22 149 46Z" fill="#e2e8f0" strokeWidth={1.5} />
      </g>
      <circle cx={80} cy={51.5} r={46} fill="#0f172a" opacity={0.15} />
      <circle cx={80} cy={50} r={46} fill="#f8fafc" stroke="#cbd5e1" />
      <circle cx={80} cy={50} r={40} fill="#ffffff" stroke="#e2e8f0" />
      {slicesOf(counts).map(({ group, from, turn }) => {
        const { tint, emoji } = FOOD_GROUPS[group]!;
        const [x, y] = pointTowards(CENTRE, 20, 90 - from - turn / 2);
        return (
          <g key={group}>
            <path
              d={`${arcPath(CENTRE, 40, 90 - from - turn, 90 - from)}${turn < 360 ? `L${CENTRE}` : ""}Z`}
              fill={tint}
              stroke="#ffffff"
              strokeWidth={1.2}
            />
            <text
              x={x}
              y={y}
              fontSize={Math.min(14, 5 + turn / 8)}
              textAnchor="middle"
              dominantBaseline="central"
            >
              {emoji}
            </text>
          </g>
        );
      })}
    </Scene>
  ),
});
