import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, seenAt, shown } from "../../arcade/kit/shape.ts";
import { clamp, easeOutBack } from "../../core/numbers.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { HERO, heapsOn, LABEL, type Mound, type SandcarveScene, sandcarve } from "./sandcarve.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<SandcarveScene>;

interface SandProps {
  w: number;
  h: number;
  /** A letter for each heap: "1" where it still lies. */
  heaps: string;
}

/** All heaps of a mound as lines with round ends and no length: drawn anew only when one goes or comes. */
const Sand = memo(function Sand({ w, h, heaps }: SandProps) {
  const { r, at } = heapsOn({ w, h });
  const left = at.filter((_, i) => heaps[i] === "1");
  const dots = (dx: number, dy: number) =>
    left.map(({ x, y }) => `M${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}h.1`).join("");
  const ripples = left
    .filter((_, i) => i % 2 === 1)
    .map(({ x, y }) => `M${(x - 12).toFixed(1)} ${(y + 2).toFixed(1)}q6 -5 12 -1t12 -1`);
  return (
    <g strokeLinecap="round" fill="none">
      <path d={dots(0, 1.5)} stroke="#b0883f" strokeWidth={2 * r + 4} />
      <path d={dots(0, 0)} stroke="#f5e2ae" strokeWidth={2 * r} />
      <path d={dots(1.5, 3)} stroke="#dfbd70" strokeWidth={2 * r - 5} />
      <path d={dots(-5, 5) + dots(6, -4)} stroke="#b8924a" strokeWidth={2} />
      <path d={ripples.join("")} stroke="#c39d4f" strokeWidth={2} />
    </g>
  );
});

/** The pit in which a word lies. */
const Pit = memo(function Pit({ w, h }: { w: number; h: number }) {
  return (
    <>
      <ellipse cy={h * 0.24} rx={w * 0.66} ry={h * 0.5} fill="#d1a857" />
      <ellipse cy={h * 0.1} rx={w * 0.57} ry={h * 0.52} fill="#8a6428" />
    </>
  );
});

function MoundView({ mound, k, game }: { mound: Mound; k: number; game: Props["game"] }) {
  const { size, taken } = game.scene;
  const { x, y, o, sand, bare } = mound;
  const left = sand.filter(Boolean).length / sand.length;
  const pops = bare === null ? 0.9 : 0.9 + 0.1 * easeOutBack(Math.min(1, 5 * bare));
  return (
    <g data-thing="" transform={placed(x, y)}>
      <Pit {...size} />
      {left < 1 && (
        <g transform={`scale(${pops.toFixed(3)})`} opacity={clamp(2.4 * (0.95 - left), 0, 1)}>
          <Chip
            text={o}
            {...LABEL}
            {...wordLook(game, mound, game.open ? bare !== null : taken === mound)}
          />
        </g>
      )}
      <Sand {...size} heaps={sand.map(Number).join("")} />
      {bare !== null && (
        <Sprite dy={-size.h / 2 - 8} size={20}>
          {itemOf(game, k)}
        </Sprite>
      )}
    </g>
  );
}

/** Rings of dust, from the ground up. */
const DUST = [0, 1, 2, 3, 4, 5, 6, 7, 8];

/** A whirlwind that blows the sand back, behind the words. */
function Storm({ game }: { game: Props["game"] }) {
  const { scene, t } = game;
  const rings = DUST.map((k) => ({
    x: wave(t - 0.09 * k, 1.1, 3 + 2 * k),
    y: -(k / 8) * shown.h,
    wide: 10 + 6.5 * k + wave(t + 0.4 * k, 2.3, 3),
  }));
  const edge = (side: 1 | -1) =>
    rings.map(({ x, y, wide }) => `${(x + side * wide).toFixed(0)} ${y.toFixed(0)}`);
  const swirls = rings.map(
    ({ x, y, wide }) =>
      `M${(x - 0.9 * wide).toFixed(0)} ${(y + 4).toFixed(0)}q${wide.toFixed(0)} 22 ${(1.8 * wide).toFixed(0)} -6`,
  );
  return (
    <OnScreen>
      <g transform={moved(pointsAcross(scene.storm), shown.h)} pointerEvents="none">
        <path
          d={`M${[...edge(1), ...edge(-1).toReversed()].join("L")}Z`}
          fill="#d9b35c"
          stroke="#d9b35c"
          strokeWidth={14}
          strokeLinejoin="round"
          opacity={0.5}
        />
        <path
          d={swirls.join("")}
          fill="none"
          stroke="#fff3cf"
          strokeWidth={4}
          strokeLinecap="round"
          opacity={0.8}
        />
      </g>
    </OnScreen>
  );
}

const JET = 0.4;

/** The blast from the hero to the finger. */
function Jet({ game }: { game: Props["game"] }) {
  const { aim } = game.scene;
  if (!aim || aim.t > JET) return null;
  const [from, to] = [seenAt(HERO), seenAt(aim)];
  const [x, y] = [from.x + 18, from.y - 14];
  const length = Math.hypot(to.x - x, to.y - y);
  const turn = (Math.atan2(to.y - y, to.x - x) * 180) / Math.PI;
  return (
    <OnScreen>
      <g transform={moved(x, y, turn)} opacity={1 - aim.t / JET} pointerEvents="none">
        <path d={`M0 -4L${length} -17V17L0 4Z`} fill="#fff8e1" opacity={0.45} />
        <path
          d={`M4 0H${length}`}
          stroke="#e0bd6b"
          strokeWidth={6}
          strokeLinecap="round"
          strokeDasharray="1 15"
          strokeDashoffset={-140 * game.t}
        />
      </g>
      <circle
        cx={to.x}
        cy={to.y}
        r={20}
        fill="none"
        stroke="#fff8e1"
        strokeWidth={4}
        opacity={0.9 * (1 - aim.t / JET)}
      />
    </OnScreen>
  );
}

function Scene({ game }: Props) {
  const { scene, t, round, stage } = game;
  const { aim } = scene;
  const isBlowing = aim !== null && aim.t < 0.12;
  return (
    <>
      {stage >= 4 && <Storm game={game} />}
      <Jet game={game} />
      {scene.mounds.map((mound, k) => (
        <MoundView key={`${round}-${k}`} mound={mound} k={k} game={game} />
      ))}
      <Hero
        game={game}
        {...HERO}
        size={38}
        dx={isBlowing ? wave(t, 11, 2) : 0}
        dy={wave(t, 1.2, 2)}
        deg={isBlowing ? -8 : 0}
      />
    </>
  );
}

export const SandcarveMechanic = powerView(sandcarve, { Scene, cursor: "crosshair" });
