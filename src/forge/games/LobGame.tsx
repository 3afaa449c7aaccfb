import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { inside } from "../../arcade/kit/rows.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, pointsDown } from "../../arcade/kit/shape.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import {
  GROUND,
  gooAfter,
  LABEL,
  LAUNCHER,
  type LobScene,
  landsAt,
  lob,
  lobTo,
  type Pad,
  padAt,
  STAYS,
} from "./lob.ts";
import { seenAngle } from "./shots.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<LobScene>;

const GOO = { fill: "#a3e635", edge: "#4d7c0f" };
const SHINE = "#ecfccb";

/** The colours of what flies: goo is green. */
const gooOf = ({ thrown, accent }: Props["game"]["theme"]) =>
  thrown ? { fill: accent, edge: "#b45309" } : GOO;

function PadView({ pad, k, game }: { pad: Pad; k: number; game: Props["game"] }) {
  const { x, y, w, o } = pad;
  const { scene, theme, t } = game;
  const isAimedAt = game.open && !scene.goo && padAt(scene, landsAt(scene)) === pad;
  const sign = { x: inside(x, w), up: pointsDown(GROUND - y) };
  return (
    <>
      <g transform={placed(x, GROUND)}>
        <path
          d={`M0 -4L${pointsAcross(sign.x - x).toFixed(1)} ${-sign.up.toFixed(1)}`}
          stroke="#78716c"
          strokeWidth={5}
          strokeLinecap="round"
        />
        <ellipse
          rx={pointsAcross(38)}
          ry={9}
          fill={theme.accent}
          stroke={isAimedAt ? "#fff" : "#0f172a"}
          strokeWidth={isAimedAt ? 4 : 1.5}
        />
        <Sprite dy={-16 + (isAimedAt ? wave(t, 5, 2) : 0)} size={30}>
          {itemOf(game, k)}
        </Sprite>
      </g>
      <Chip
        x={sign.x}
        y={y}
        text={o}
        {...LABEL}
        {...wordLook(game, pad, isAimedAt)}
        deg={wave(t + k, 0.5, 2)}
      />
    </>
  );
}

/** The way that goo would take now. */
function Way({ game: { scene, theme } }: Pick<Props, "game">) {
  const { fill, edge } = gooOf(theme);
  const shot = lobTo(landsAt(scene));
  return [1, 2, 3, 4, 5, 6, 7, 8, 9].map((k) => {
    const at = gooAfter(shot, (shot.time * k) / 10);
    return (
      <circle
        key={k}
        transform={placed(at.x, at.y)}
        r={5 - 0.25 * k}
        fill={fill}
        stroke={edge}
        strokeWidth={1}
      />
    );
  });
}

/** Where it would land. */
function Mark({ game: { scene, t, theme } }: Pick<Props, "game">) {
  const { fill, edge } = gooOf(theme);
  const x = landsAt(scene);
  return (
    <g transform={placed(x, GROUND)}>
      <ellipse
        rx={18 + wave(t, 3, 2)}
        ry={8}
        fill={fill}
        fillOpacity={0.6}
        stroke={edge}
        strokeWidth={3}
      />
    </g>
  );
}

const BLOT =
  "M-26 2C-34 -8 -18 -10 -16 -14C-12 -24 -4 -14 0 -18C6 -26 12 -14 17 -13C28 -12 32 -2 25 3C18 9 10 5 4 8C-4 12 -18 10 -26 2Z";

function Blot({ x, since, theme }: { x: number; since: number; theme: Props["game"]["theme"] }) {
  const { fill, edge } = gooOf(theme);
  const size = Math.min(1, 6 * since) * 1.15;
  return (
    <g transform={placed(x, GROUND)} opacity={Math.min(1, 2 * (STAYS - since))}>
      <g transform={`scale(${size.toFixed(2)} ${(size * (1 - 0.2 * since)).toFixed(2)})`}>
        <path d={BLOT} fill={fill} stroke={edge} strokeWidth={2} />
        <ellipse cx={-7} cy={-7} rx={6} ry={3} fill={SHINE} />
      </g>
    </g>
  );
}

function Blob({ r, thrown }: { r: number; thrown?: string }) {
  if (thrown) return <Sprite size={2.4 * r}>{thrown}</Sprite>;
  return (
    <>
      <circle r={r} fill={GOO.fill} stroke={GOO.edge} strokeWidth={2} />
      <circle cx={-0.3 * r} cy={-0.35 * r} r={0.28 * r} fill={SHINE} />
    </>
  );
}

function Scene({ game }: Props) {
  const { scene, t, round, theme } = game;
  const { goo, kick } = scene;
  const isReady = game.open && !goo;
  return (
    <>
      <g transform={placed(0, GROUND)}>
        <path d={`M0 10H${pointsAcross(480)}`} stroke="#fff" strokeWidth={3} opacity={0.5} />
      </g>
      {isReady && <Way game={game} />}
      {scene.pads.map((pad, k) => (
        <PadView key={`${round}-${k}`} pad={pad} k={k} game={game} />
      ))}
      {scene.splats.map(({ x, t: since }) => (
        <Blot key={x} x={x} since={since} theme={theme} />
      ))}
      {isReady && <Mark game={game} />}
      <Hero game={game} {...LAUNCHER} size={42} dy={7 * kick} deg={-22 * kick} />
      {goo ? (
        <g
          transform={`${placed(goo.x, goo.y)}${moved(0, 0, seenAngle(goo.vx, goo.vy))}scale(1.25 0.8)`}
        >
          <Blob r={14} thrown={theme.thrown} />
        </g>
      ) : (
        <g transform={placed(LAUNCHER.x, LAUNCHER.y)}>
          <g transform={moved(0, -32)}>
            <Blob r={10 + wave(t, 2, 1)} thrown={theme.thrown} />
          </g>
        </g>
      )}
    </>
  );
}

export const LobMechanic = powerView(lob, { Scene });
