import { memo, useId } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import { fitLabel } from "../../arcade/kit/fitLabel.ts";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { seenAt } from "../../arcade/kit/shape.ts";
import { clamp } from "../../core/numbers.ts";
import { Hero, inColours, itemOf, powerView } from "./frame.tsx";
import {
  FADES,
  type Half,
  HERO,
  HOPS,
  isHopping,
  LABEL,
  type Rune,
  type SlashScene,
  slash,
} from "./slash.ts";

type Props = SceneProps<SlashScene>;

/** Sponge, cream and icing that runs down. */
function Cake({ x, y, icing }: { x: number; y: number; icing: string }) {
  const drips = [10, 17, 9, 15].map((deep) => `q${-x / 4} ${deep} ${-x / 2} 0`);
  return (
    <g stroke="#7c2d12" strokeWidth={2} strokeLinejoin="round">
      <rect x={-x} y={-y} width={2 * x} height={2 * y + 6} rx={9} fill="#e8b06a" />
      <path d={`M${1 - x} ${y - 6}H${x - 1}`} stroke="#fff7ed" strokeWidth={5} />
      <path
        d={`M${-x} ${2 - y}q0 -9 9 -9H${x - 9}q9 0 9 9V${8 - y}${drips.join("")}Z`}
        fill={icing}
      />
    </g>
  );
}

/** A word on a slab of stone with signs that glow. Cut in two, it shows how the blade went. */
const Stone = memo(function Stone({ o, fill, color, accent, isCake }: StoneProps) {
  const { w, h } = fitLabel(String(o), LABEL);
  const [x, y] = [w / 2 + 11, h / 2 + 7];
  if (isCake) {
    return (
      <>
        <Cake x={x} y={y} icing={accent} />
        <Chip dx={0} text={o} {...LABEL} fill={fill} color={color} stroke="none" corner={8} />
      </>
    );
  }
  return (
    <>
      <path
        d={`M${10 - x} ${-y}H${x - 14}L${x} ${8 - y}V${y - 12}L${x - 10} ${y}H${12 - x}L${-x} ${y - 8}V${12 - y}Z`}
        fill="#475569"
        stroke={accent}
        strokeWidth={3}
        strokeLinejoin="round"
      />
      <path
        d={`M${5 - x} -6v12m0 -9l4 4M${x - 5} 6v-12m0 9l-4 -4`}
        fill="none"
        stroke={accent}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
      <Chip dx={0} text={o} {...LABEL} fill={fill} color={color} stroke="none" corner={8} />
    </>
  );
});

interface StoneProps {
  o: Rune["o"];
  fill: string;
  color: string;
  accent: string;
  /** A cake's slice, where no stone is cut. */
  isCake: boolean;
}

function RuneView({ rune, k, game }: { rune: Rune; k: number; game: Props["game"] }) {
  const { scene, theme, t } = game;
  const { x, y, o, phase } = rune;
  // It shrinks to nothing, and grows again where it comes back.
  const hops = isHopping(scene, rune) ? Math.abs(1 - (2 * scene.hop!.t) / HOPS) : 1;
  return (
    <g transform={`${placed(x, y)}${hops < 1 ? `scale(${hops.toFixed(2)})` : ""}`}>
      <g transform={moved(0, wave(t + phase, 0.7, 3), wave(t + phase, 0.5, 2))}>
        <Stone
          o={o}
          {...inColours(game, rune)}
          accent={theme.accent}
          isCake={theme.thrown !== undefined}
        />
        <Sprite dy={-31} size={20}>
          {itemOf(game, k)}
        </Sprite>
      </g>
    </g>
  );
}

/** The halves of a word fall apart along the blade's way. */
const HalfView = memo(function HalfView({ deg, side, ...stone }: HalfViewProps) {
  const id = useId();
  return (
    <>
      <clipPath id={id}>
        <rect
          x={-120}
          y={side > 0 ? 1 : -121}
          width={240}
          height={120}
          transform={`rotate(${deg})`}
        />
      </clipPath>
      <g clipPath={`url(#${id})`}>
        <Stone {...stone} />
      </g>
    </>
  );
});

interface HalfViewProps extends StoneProps, Pick<Half, "deg" | "side"> {}

function Halves({ game }: { game: Props["game"] }) {
  const look = inColours(game);
  return game.scene.halves.map(({ rune, side, deg, from: { x, y }, vx, vy, spin, t }) => (
    <g
      key={`${rune.phase}${side}`}
      transform={`${placed(x, y)}${moved(vx * t, vy * t + 260 * t * t, spin * t)}`}
      opacity={clamp(4 * (1.1 - t), 0, 1)}
      pointerEvents="none"
    >
      <HalfView
        o={rune.o}
        deg={deg}
        side={side}
        color={look.color}
        accent={game.theme.accent}
        isCake={game.theme.thrown !== undefined}
        fill={rune.correct ? "#bbf7d0" : "#e2e8f0"}
      />
    </g>
  ));
}

const FLASHES = 0.22;

/** Where the blade went through. */
function Cuts({ game }: { game: Props["game"] }) {
  return game.scene.halves.map(
    ({ side, deg, from, t }, i) =>
      side > 0 &&
      t < FLASHES && (
        <g key={i} transform={`${placed(from.x, from.y)}${moved(0, 0, deg)}`} pointerEvents="none">
          <path
            d="M-95 0L0 -5L95 0L0 5Z"
            fill="#fff"
            stroke={game.theme.accent}
            strokeWidth={2}
            opacity={1 - t / FLASHES}
          />
        </g>
      ),
  );
}

/** A blade of light: wide where the finger is, thin where it came from. */
function Trail({ game }: { game: Props["game"] }) {
  const { trail } = game.scene;
  if (trail.length < 2) return null;
  const points = trail.map((point) => ({ ...seenAt(point), wide: 9 * (1 - point.t / FADES) }));
  const edge = (side: 1 | -1) =>
    points.map(({ x, y, wide }, i) => {
      const [one, other] = [
        points[Math.max(0, i - 1)]!,
        points[Math.min(points.length - 1, i + 1)]!,
      ];
      const length = Math.max(1, Math.hypot(other.x - one.x, other.y - one.y));
      const half = (side * Math.max(0.3, wide * (i / points.length))) / length;
      return `${(x - (other.y - one.y) * half).toFixed(1)} ${(y + (other.x - one.x) * half).toFixed(1)}`;
    });
  const d = `M${[...edge(1), ...edge(-1).toReversed()].join("L")}Z`;
  return (
    <OnScreen>
      <path
        d={d}
        fill="#fff"
        stroke={game.theme.accent}
        strokeWidth={5}
        strokeLinejoin="round"
        strokeOpacity={0.6}
        pointerEvents="none"
      />
    </OnScreen>
  );
}

function Scene({ game }: Props) {
  const { scene, flash, round, t } = game;
  const isSlicing = scene.stroke !== null;
  const tip = scene.trail.at(-1);
  const [hero, aim] = [seenAt(HERO), seenAt(tip ?? HERO)];
  const turn =
    isSlicing && tip
      ? (Math.atan2(aim.y - hero.y, aim.x - hero.x) * 180) / Math.PI + 45
      : wave(t, 1.1, 8) - 10;
  const isGlad = flash?.ok && flash.t > 0;
  return (
    <>
      {/* What falls makes room for what is still to be read. */}
      {game.open && <Halves game={game} />}
      {scene.runes.map(
        (rune, k) =>
          !rune.isCut && <RuneView key={`${round}-${k}`} rune={rune} k={k} game={game} />,
      )}
      {!game.open && <Halves game={game} />}
      <Cuts game={game} />
      <Hero
        game={game}
        {...HERO}
        size={38}
        dx={isSlicing ? 6 : 0}
        dy={wave(t, 1.2, 2)}
        pose={isGlad ? "cheer" : "idle"}
      />
      <g transform={`${placed(HERO.x, HERO.y)}${moved(26, -14, turn)}`} pointerEvents="none">
        <Sprite size={26}>{game.theme.thrown ?? "🗡️"}</Sprite>
      </g>
      <Trail game={game} />
    </>
  );
}

export const SlashMechanic = powerView(slash, {
  Scene,
  cursor: "crosshair",
  shakesParticles: true,
});
