import { memo } from "react";
import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, squashTransform, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, seenAt } from "../../arcade/kit/shape.ts";
import { clamp } from "../../core/numbers.ts";
import { inColours, itemOf, powerView } from "./frame.tsx";
import {
  CRATES,
  HOVERS,
  isBehindCrate,
  LABEL,
  type RescueScene,
  type Robot,
  rescue,
  underDrone,
  WORD_DOWN,
} from "./rescue.ts";

type Props = SceneProps<RescueScene>;

const GREEN = "#22c55e";
const COLOURS = ["#f97316", "#38bdf8", "#a78bfa", "#facc15", "#f472b6"];
const SMILE = "M-9 -8q3 -5 6 0M3 -8q3 -5 6 0M-4 -4q4 4 8 0";
const BROKEN = "M-9 -12l5 5m0 -5l-5 5M4 -12l5 5m0 -5l-5 5";
const RING = 27;

function Ring({ share }: { share: number }) {
  const length = 2 * Math.PI * RING;
  return (
    <>
      <circle r={RING} fill="#dcfce7" fillOpacity={0.5} stroke="#fff" strokeWidth={7} />
      <circle
        r={RING}
        fill="none"
        stroke={GREEN}
        strokeWidth={7}
        strokeLinecap="round"
        strokeDasharray={`${(share * length).toFixed(1)} ${length}`}
        transform="rotate(-90)"
      />
    </>
  );
}

/** Broken, it hangs its head and its lamp is dark. */
const RobotShape = memo(function RobotShape({
  colour,
  isWell,
}: {
  colour: string;
  isWell: boolean;
}) {
  return (
    <g stroke="#1e293b" strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
      <path d={isWell ? "M-13 4L-20 -6M13 4L20 -6" : "M-13 4L-18 13M13 4L18 13"} strokeWidth={4} />
      <path d="M-6 16V20M6 16V20" strokeWidth={5} />
      <rect x={-13} y={1} width={26} height={16} rx={5} fill={colour} />
      <g transform={isWell ? undefined : "rotate(12) translate(1 2)"}>
        <path d="M0 -18V-23" />
        <circle cy={-24} r={3.5} fill={isWell ? "#4ade80" : "#94a3b8"} />
        <rect x={-15} y={-18} width={30} height={19} rx={7} fill="#f1f5f9" />
        <path d={isWell ? SMILE : BROKEN} fill="none" />
      </g>
    </g>
  );
});

/** Somebody alive in a robot's place, who wears what helps until that is done. */
function Patient({ glyph, help, isWell }: { glyph: string; help: string; isWell: boolean }) {
  return (
    <>
      <Sprite size={38}>{glyph}</Sprite>
      <Sprite dx={14} dy={-14} size={18}>
        {isWell ? "💚" : help}
      </Sprite>
    </>
  );
}

function RobotView({ robot, k, game }: { robot: Robot; k: number; game: Props["game"] }) {
  const { x, y, heal, phase, state } = robot;
  const isWell = state === "healed";
  const isHidden = isBehindCrate(robot);
  const t = game.t + phase;
  const hop = isWell ? 22 * Math.abs(wave(t, 1.6)) : 0;
  return (
    <g transform={placed(x, y)}>
      {heal > 0 && <Ring share={heal} />}
      <ellipse cy={17} rx={15} ry={4} fill="#0f172a" opacity={0.2} />
      <g
        transform={`${moved(0, -hop)}${squashTransform(isWell ? "cheer" : "sad", t)}`}
        opacity={isHidden ? 0.45 : 1}
      >
        {game.theme.thrown ? (
          <Patient glyph={itemOf(game, k)} help={game.theme.thrown} isWell={isWell || heal > 0.5} />
        ) : (
          <RobotShape colour={COLOURS[k % COLOURS.length]!} isWell={isWell || heal > 0.5} />
        )}
      </g>
    </g>
  );
}

/** Over the crates: only a robot that hides has its word hidden. */
function Word({ robot, game }: { robot: Robot; game: Props["game"] }) {
  const { x, y, o, phase, state } = robot;
  const isFaint = state === "leaves" || isBehindCrate(robot);
  return (
    <Chip
      x={x}
      y={y}
      dy={WORD_DOWN}
      text={o}
      {...LABEL}
      {...inColours(game, robot)}
      opacity={isFaint ? 0.4 : undefined}
      deg={wave(game.t + phase, 0.5, 3)}
    />
  );
}

function Drone({ game }: { game: Props["game"] }) {
  const { scene, theme, t } = game;
  const { drone, goal, isHolding } = scene;
  const lean = clamp(0.5 * pointsAcross(goal.x - drone.x), -16, 16);
  const lift = -HOVERS + wave(t, 1.6, 2.5);
  return (
    <g transform={`${placed(drone.x, drone.y)}${moved(0, lift, lean)}`} pointerEvents="none">
      {isHolding && (
        <path
          d={`M-6 14L-22 ${HOVERS + 8}H22L6 14Z`}
          fill={GREEN}
          opacity={0.22 + wave(t, 4, 0.06)}
        />
      )}
      <path d="M-16 -12H16" stroke="#475569" strokeWidth={3.5} strokeLinecap="round" />
      {[-18, 18].map((x) => (
        <g key={x}>
          <path d={`M${x} -11V-19`} stroke="#475569" strokeWidth={3} />
          <ellipse
            cx={x}
            cy={-20}
            rx={13 * Math.abs(wave(t + x, 5, 1)) + 3}
            ry={3}
            fill={theme.accent}
          />
        </g>
      ))}
      <Sprite size={32}>{theme.actor}</Sprite>
    </g>
  );
}

/** From the drone to the robot that it repairs. */
function Beam({ game }: { game: Props["game"] }) {
  const { scene } = game;
  const robot = scene.isHolding ? underDrone(scene) : undefined;
  if (!robot) return null;
  const [from, to] = [seenAt(scene.drone), seenAt(robot)];
  return (
    <OnScreen>
      <path
        d={`M${from.x.toFixed(1)} ${(from.y - HOVERS + 14).toFixed(1)}L${to.x.toFixed(1)} ${(to.y - 8).toFixed(1)}`}
        stroke={GREEN}
        strokeWidth={4}
        strokeDasharray="3 8"
        strokeLinecap="round"
      />
    </OnScreen>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, stage, round } = game;
  return (
    <>
      {scene.robots.map(
        (robot, k) =>
          robot.state !== "gone" && (
            <RobotView key={`${round}-${k}`} robot={robot} k={k} game={game} />
          ),
      )}
      {stage >= 4 &&
        CRATES.map(({ x, y }) => (
          <Sprite key={x} x={x} y={y} size={34}>
            {theme.obstacle}
          </Sprite>
        ))}
      {scene.robots.map(
        (robot, k) =>
          robot.state !== "gone" && <Word key={`${round}-${k}`} robot={robot} game={game} />,
      )}
      <Beam game={game} />
      <Drone game={game} />
    </>
  );
}

export const RescueMechanic = powerView(rescue, { Scene, cursor: "grab", framing: { sky: 20 } });
