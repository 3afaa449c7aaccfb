import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { easeInOutCubic, easeOutCubic, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown, seenAt, shown, unitsDown } from "../../arcade/kit/shape.ts";
import { Target } from "../../arcade/kit/Target.tsx";
import { clamp, lerp } from "../../core/numbers.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { flownBy, GLOWS, LABEL, type Panel, type PhaseScene, phase } from "./phase.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<PhaseScene>;

const BRICK = { w: 46, h: 21 };

/** Bricks from one side of the screen to the other. */
const Wall = memo(function Wall({ y, w, h }: { y: number; w: number; h: number }) {
  const rows = Array.from({ length: Math.ceil(h / BRICK.h) }, (_, row) => row * BRICK.h);
  const joints = rows.flatMap((top, row) =>
    Array.from(
      { length: Math.ceil(w / BRICK.w) + 1 },
      (_, k) => `M${(k + 0.5 * (row % 2)) * BRICK.w} ${top}v${Math.min(BRICK.h, h - top)}`,
    ),
  );
  return (
    <g transform={`translate(0 ${y})`}>
      <rect width={w} height={h} fill="#7c8aa5" />
      <path
        d={rows.map((top) => `M0 ${top}H${w}`).join("") + joints.join("")}
        stroke="#5b6880"
        strokeWidth={3}
      />
      <rect y={-7} width={w} height={11} rx={3} fill="#a9b4c8" />
      <rect y={h - 3} width={w} height={8} fill="#475569" />
    </g>
  );
});

interface PanelProps extends Props {
  panel: Panel;
  k: number;
}

function PanelView({ panel, k, game, choose }: PanelProps) {
  const { scene, theme, t } = game;
  const { x, y, o, room, phase: turn, correct } = panel;
  const { swap, run, end } = scene;
  const [w, h] = [pointsAcross(room.w), pointsDown(room.h)];
  const glows = swap && flownBy(scene, panel) < 1 && (swap.one === panel || swap.other === panel);
  const shimmer = glows ? Math.sin((Math.PI * Math.min(swap.t, GLOWS)) / GLOWS / 2) : 0;
  const isLit = run === panel || (!game.open && correct);
  const knocked = end?.panel === panel && !correct ? wave(end.t, 9, 5) * Math.exp(-6 * end.t) : 0;
  return (
    <Target label={String(o)} onTap={() => choose(k)} transform={placed(x, y)}>
      <g transform={`translate(${knocked.toFixed(1)} 0)`}>
        <rect x={-w / 2} y={-h / 2} width={w} height={h} rx={13} fill="#1e293b" />
        <rect
          x={-w / 2 + 3}
          y={-h / 2 + 3}
          width={w - 6}
          height={h - 6}
          rx={10}
          fill={theme.accent}
          fillOpacity={0.45 + wave(t + turn, 1.1, 0.1) + 0.4 * shimmer}
          stroke={isLit || shimmer > 0 ? "#fef9c3" : theme.accent}
          strokeWidth={isLit ? 5 : 3}
        />
        <Sprite dy={-h / 2} size={20}>
          {itemOf(game, k)}
        </Sprite>
      </g>
    </Target>
  );
}

/** The words are over all panels: some fly from one to the other. */
function Word({ panel, game }: { panel: Panel; game: Props["game"] }) {
  const { scene } = game;
  const { swap } = scene;
  const way = easeInOutCubic(flownBy(scene, panel));
  const to = way > 0 && swap ? (swap.one === panel ? swap.other : swap.one) : panel;
  // One flies above the other.
  const arc = Math.sin(Math.PI * way) * unitsDown(swap?.one === panel ? -46 : 46);
  return (
    <Chip
      x={lerp(panel.x, to.x, way)}
      y={lerp(panel.y, to.y, way) + arc}
      text={panel.o}
      {...LABEL}
      {...wordLook(game, panel, panel === (scene.run ?? scene.end?.panel))}
    />
  );
}

/** Circles in the wall where the hero went through. */
function Ripples({ end, accent }: { end: NonNullable<PhaseScene["end"]>; accent: string }) {
  const { panel, t } = end;
  return (
    <g transform={placed(panel.x, panel.y)} pointerEvents="none" fill="none">
      {[0, 1, 2].map((k) => {
        const age = 1.6 * t - 0.16 * k;
        return (
          age > 0 &&
          age < 1 && (
            <ellipse
              key={k}
              rx={30 + 90 * age}
              ry={22 + 60 * age}
              stroke={k === 1 ? "#fff" : accent}
              strokeWidth={6 * (1 - age) + 1}
              opacity={1 - age}
            />
          )
        );
      })}
    </g>
  );
}

function Runner({ game, top }: { game: Props["game"]; top: number }) {
  const { scene, t } = game;
  const { hero, run, end } = scene;
  if (!end) {
    return (
      <>
        {run &&
          [3, 2, 1].map((k) => (
            <Sprite
              key={k}
              x={hero.x - 0.05 * k * (run.x - hero.x)}
              y={hero.y + unitsDown(13 * k)}
              size={38}
              opacity={0.34 - 0.08 * k}
            >
              {game.theme.actor}
            </Sprite>
          ))}
        <Hero
          game={game}
          {...hero}
          size={44}
          dy={run ? -Math.abs(wave(t, 3.4, 9)) : wave(t, 1, 2)}
        />
      </>
    );
  }
  const { panel } = end;
  if (panel.correct) {
    // It melts into the panel, and steps out on top of the wall.
    const rises = easeOutCubic(clamp(3.4 * (end.t - 0.16), 0, 1));
    if (rises === 0) return null;
    return (
      <g opacity={0.3 + 0.7 * rises}>
        <Hero
          game={game}
          x={panel.x}
          y={lerp(panel.y, top - unitsDown(28), rises)}
          dy={-14 * Math.abs(wave(end.t, 1.4, 1))}
          size={44}
          pose="cheer"
        />
      </g>
    );
  }
  const back = easeOutCubic(clamp(2.2 * end.t, 0, 1));
  const y = hero.y + unitsDown(12 + 44 * back);
  return (
    <>
      <Hero
        game={game}
        x={hero.x}
        y={y}
        dy={-26 * Math.sin(Math.PI * back)}
        deg={-34 * (1 - back)}
        pose="sad"
        size={44}
      />
      <g transform={placed(hero.x, y)} pointerEvents="none">
        {[0, 1, 2].map((k) => {
          const angle = 7 * t + (2 * Math.PI * k) / 3;
          return (
            <Sprite key={k} dx={27 * Math.cos(angle)} dy={-28 + 8 * Math.sin(angle)} size={17}>
              ⭐
            </Sprite>
          );
        })}
      </g>
    </>
  );
}

function Scene({ game, choose }: Props) {
  const { scene, round, theme } = game;
  const { panels, end } = scene;
  const top = Math.min(...panels.map(({ y, room }) => y - room.h / 2)) - unitsDown(12);
  const foot = Math.max(...panels.map(({ y, room }) => y + room.h / 2)) + unitsDown(10);
  return (
    <>
      <OnScreen>
        <Wall y={seenAt({ x: 0, y: top }).y} w={shown.w} h={pointsDown(foot - top)} />
      </OnScreen>
      {panels.map((panel, k) => (
        <PanelView key={`${round}-${k}`} panel={panel} k={k} game={game} choose={choose} />
      ))}
      {end?.panel.correct && <Ripples end={end} accent={theme.accent} />}
      {panels.map((panel, k) => (
        <Word key={`${round}-${k}`} panel={panel} game={game} />
      ))}
      <Runner game={game} top={top} />
    </>
  );
}

export const PhaseMechanic = powerView(phase, { Scene });
