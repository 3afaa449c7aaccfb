import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { seenAt } from "../../arcade/kit/shape.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { type Beacon, HIVE, type Jammer, LABEL, orbitOf, type SwarmScene, swarm } from "./swarm.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<SwarmScene>;

function BeaconView({ beacon, k, game }: { beacon: Beacon; k: number; game: Props["game"] }) {
  const { scene, theme, t } = game;
  const { x, y, o, phase, isDark } = beacon;
  const orbit = orbitOf(beacon);
  const isMeant = scene.target === beacon;
  const length = Math.PI * (orbit.x + orbit.y);
  const beats = 1 + wave(t + phase, 0.9, 0.03);
  return (
    <g transform={placed(x, y)} opacity={isDark ? 0.45 : undefined}>
      {!isDark && (
        <g transform={`scale(${beats.toFixed(3)})`} fill="none">
          <ellipse
            rx={orbit.x}
            ry={orbit.y}
            fill={theme.accent}
            fillOpacity={isMeant ? 0.3 : 0.13}
            stroke={theme.accent}
            strokeWidth={2.5}
            strokeDasharray="3 8"
            strokeLinecap="round"
          />
          {isMeant && (
            <ellipse
              rx={orbit.x}
              ry={orbit.y}
              stroke="#fff"
              strokeWidth={5}
              strokeLinecap="round"
              strokeDasharray={`${(scene.gathered * length).toFixed(0)} ${(2 * length).toFixed(0)}`}
            />
          )}
        </g>
      )}
      <Sprite dy={-orbit.y - 6} size={22}>
        {itemOf(game, k)}
      </Sprite>
      <Chip
        text={o}
        {...LABEL}
        {...(isDark ? { fill: "#94a3b8" } : wordLook(game, beacon, isMeant))}
        deg={wave(t + phase, 0.5, 3)}
      />
    </g>
  );
}

function JammerView({ jammer, t }: { jammer: Jammer; t: number }) {
  const { x, y, r } = jammer;
  return (
    <g transform={placed(x, y)} pointerEvents="none">
      <g transform={moved(0, 0, 40 * t)}>
        <circle
          r={r}
          fill="#1e293b"
          fillOpacity={0.22}
          stroke="#475569"
          strokeWidth={3}
          strokeDasharray="7 8"
        />
        <circle
          r={0.6 * r}
          fill="none"
          stroke="#475569"
          strokeWidth={2.5}
          strokeDasharray="12 10"
          opacity={0.7}
        />
      </g>
      <Sprite size={20}>🌀</Sprite>
    </g>
  );
}

/** All drones in a few lines: trails, bodies, and lights that blink. */
function Drones({ game }: { game: Props["game"] }) {
  const { scene, theme, t } = game;
  const there = scene.drones
    .filter(({ isLost }) => !isLost)
    .map((drone) => ({ at: seenAt(drone), from: seenAt(drone.from), angle: drone.angle }));
  if (theme.thrown) {
    return (
      <OnScreen>
        {there.map(({ at, angle }, k) => (
          <text
            key={k}
            x={at.x}
            y={at.y - Math.abs(wave(t + angle, 2, 5))}
            fontSize={17}
            textAnchor="middle"
            pointerEvents="none"
          >
            {theme.thrown}
          </text>
        ))}
      </OnScreen>
    );
  }
  const spots = there.map(({ at }) => `M${at.x.toFixed(1)} ${at.y.toFixed(1)}h.1`).join("");
  const trails = there.map(
    ({ at, from }) =>
      `M${from.x.toFixed(1)} ${from.y.toFixed(1)}L${at.x.toFixed(1)} ${at.y.toFixed(1)}`,
  );
  const wings = there.map(({ at, angle }) => {
    const lift = 3 + wave(t + angle, 7, 2.5);
    return `M${(at.x - 8).toFixed(1)} ${(at.y - lift).toFixed(1)}L${at.x.toFixed(1)} ${at.y.toFixed(1)}L${(at.x + 8).toFixed(1)} ${(at.y - lift).toFixed(1)}`;
  });
  return (
    <OnScreen>
      <g fill="none" strokeLinecap="round" strokeLinejoin="round" pointerEvents="none">
        <path d={trails.join("")} stroke={theme.accent} strokeWidth={5} opacity={0.35} />
        <path d={wings.join("")} stroke="#fff" strokeWidth={3.5} opacity={0.9} />
        <path d={spots} stroke="#1e293b" strokeWidth={10} />
        <path d={spots} stroke={theme.accent} strokeWidth={7.5} />
        <path d={spots} stroke="#fff" strokeWidth={3} />
      </g>
    </OnScreen>
  );
}

function Won({ won, accent }: { won: NonNullable<SwarmScene["won"]>; accent: string }) {
  const { beacon, t } = won;
  const orbit = orbitOf(beacon);
  return (
    <g transform={placed(beacon.x, beacon.y)} pointerEvents="none" fill="none">
      {[0, 1, 2].map((k) => {
        const age = 1.5 * t - 0.2 * k;
        return (
          age > 0 &&
          age < 1 && (
            <ellipse
              key={k}
              rx={orbit.x + 80 * age}
              ry={orbit.y + 80 * age}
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

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const { won, target } = scene;
  const isOut = target !== null || won !== null;
  return (
    <>
      {scene.jammers.map((jammer, k) => (
        <JammerView key={k} jammer={jammer} t={t} />
      ))}
      {won && <Won won={won} accent={theme.accent} />}
      {scene.beacons.map((beacon, k) => (
        <BeaconView key={`${round}-${k}`} beacon={beacon} k={k} game={game} />
      ))}
      <Hero game={game} {...HIVE} dy={wave(t, 1.2, 3)} size={40} pose={won ? "cheer" : "idle"} />
      {isOut && (
        <Sprite x={HIVE.x} y={HIVE.y} dx={26} dy={-16} size={20}>
          📡
        </Sprite>
      )}
      <Drones game={game} />
    </>
  );
}

export const SwarmMechanic = powerView(swarm, { Scene });
