import { Chip } from "../../arcade/kit/Chip.tsx";
import { fitLabel } from "../../arcade/kit/fitLabel.ts";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown } from "../../arcade/kit/shape.ts";
import {
  type BeamScene,
  beam,
  HERO,
  type Lamp,
  MIRROR,
  mirrorAngle,
  RISES,
  secondAngle,
  secondMirror,
} from "./beam.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { rowBox } from "./room.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<BeamScene>;

const degrees = (angle: number) => (180 * angle) / Math.PI;

/** Paper lanterns hang on strings from above the stage. */
function Strings({ lamps }: { lamps: Lamp[] }) {
  const atSide = lamps.filter(({ isAbove }) => !isAbove);
  const lowest = Math.max(...atSide.map(({ y }) => pointsDown(y)));
  const side = pointsAcross(480) - 30;
  return (
    <g transform={placed(0, 0)} stroke="#78350f" strokeWidth={2.5} opacity={0.55}>
      {atSide.length > 0 && <path d={`M${side} 0V${lowest.toFixed(1)}`} />}
      {lamps.map(
        ({ isAbove, x, y }, k) =>
          isAbove && (
            <path key={k} d={`M${pointsAcross(x).toFixed(1)} 0V${pointsDown(y).toFixed(1)}`} />
          ),
      )}
    </g>
  );
}

function LampView({ lamp, k, game }: { lamp: Lamp; k: number; game: Props["game"] }) {
  const { o, x, y, heat } = lamp;
  const { w, h } = fitLabel(String(o), rowBox());
  const isLit = game.scene.isHeld && game.scene.lit === lamp;
  // Once all is decided only the right lamp shines: the other has burnt out.
  const isOut = !game.open && !lamp.correct;
  const rim = { x: -w / 2 - 4, y: -h / 2 - 4, width: w + 8, height: h + 8, rx: h / 2 + 4 };
  const glow = 5 + 12 * heat;
  return (
    <g transform={placed(x, y)}>
      {(heat > 0 || isLit) && !isOut && (
        <rect
          x={-w / 2 - glow}
          y={-h / 2 - glow}
          width={w + 2 * glow}
          height={h + 2 * glow}
          rx={h / 2 + glow}
          fill="#fde047"
          opacity={0.3 + 0.35 * heat}
        />
      )}
      <path
        d={`M-12 ${-h / 2 - 3}H12M-12 ${h / 2 + 3}H12`}
        stroke="#92400e"
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Chip text={o} {...rowBox()} {...wordLook(game, lamp, game.open ? heat > 0 : heat >= 1)} />
      {heat > 0 && !isOut && (
        <rect
          {...rim}
          fill="none"
          stroke="#f59e0b"
          strokeWidth={5}
          strokeLinecap="round"
          pathLength={1}
          strokeDasharray={`${Math.min(1, heat).toFixed(2)} 2`}
        />
      )}
      <Sprite dx={(w / 2 + 14) * (lamp.isAbove ? 1 : -1)} size={18}>
        {itemOf(game, k)}
      </Sprite>
    </g>
  );
}

function Light({ game }: { game: Props["game"] }) {
  const { path, isHeld } = game.scene;
  const d = `M${path.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join("L")}`;
  const strength = isHeld ? 1 : 0.45;
  return (
    <g
      transform={placed(0, 0)}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
      pointerEvents="none"
      opacity={strength}
    >
      <path d={d} stroke="#facc15" strokeWidth={isHeld ? 17 : 11} opacity={0.35} />
      <path d={d} stroke="#fde047" strokeWidth={isHeld ? 8 : 5} opacity={0.8} />
      <path d={d} stroke="#fffbeb" strokeWidth={3} opacity={0.9 + wave(game.t, 5, 0.1)} />
    </g>
  );
}

function Mirror({ half, deg }: { half: number; deg: number }) {
  return (
    <g transform={moved(0, 0, deg)} strokeLinecap="round">
      <path d={`M${-half} 0H${half}`} stroke="#475569" strokeWidth={10} />
      <path d={`M${-half} 0H${half}`} stroke="#e0f2fe" strokeWidth={5} />
      <path d={`M${-half + 8} -1H${-half + 18}`} stroke="#fff" strokeWidth={3} />
    </g>
  );
}

/** A lantern that was lit up goes up into the sky. */
function Rising({ rises }: { rises: NonNullable<BeamScene["rises"]> }) {
  const share = rises.t / RISES;
  return (
    <g transform={`${placed(rises.x, rises.y)}${moved(wave(share, 1, 8), -190 * share ** 1.4)}`}>
      <g opacity={0.9 * (1 - share)}>
        <circle r={34} fill="#fde047" opacity={0.35} />
        <Sprite size={34}>🏮</Sprite>
      </g>
    </g>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, stage, t, round } = game;
  return (
    <>
      <Strings lamps={scene.lamps} />
      {scene.rises && <Rising rises={scene.rises} />}
      <Light game={game} />
      {scene.lamps.map((lamp, k) => (
        <LampView key={`${round}-${k}`} lamp={lamp} k={k} game={game} />
      ))}
      {stage >= 4 && (
        <g transform={placed(secondMirror().x, secondMirror().y)}>
          <Mirror half={18} deg={degrees(secondAngle())} />
        </g>
      )}
      <g transform={placed(MIRROR.x, MIRROR.y)}>
        <circle r={33} fill="#0f172a" opacity={0.22} />
        <g transform={moved(0, 0, 30 * t)}>
          <circle
            r={33}
            fill="none"
            stroke={theme.accent}
            strokeWidth={3}
            strokeDasharray="4 9"
            strokeLinecap="round"
          />
        </g>
        <Mirror half={27} deg={degrees(mirrorAngle(scene))} />
        <circle r={5} fill={theme.accent} stroke="#fff" strokeWidth={2} />
      </g>
      <Hero game={game} {...HERO} size={38} deg={scene.isHeld ? 8 : 0} />
    </>
  );
}

export const BeamMechanic = powerView(beam, { Scene, cursor: "grab", framing: { sky: 20 } });
