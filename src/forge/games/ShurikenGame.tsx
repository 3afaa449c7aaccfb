import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross } from "../../arcade/kit/shape.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import {
  type Banner,
  COOL,
  LABEL,
  LANES,
  type ShurikenScene,
  shuriken,
  THROWER,
} from "./shuriken.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<ShurikenScene>;

/** A kite with its answer, and the ribbon that it draws behind it. */
function BannerView({ banner, k, game }: { banner: Banner; k: number; game: Props["game"] }) {
  const { x, y, room, lane, phase, o, fell } = banner;
  const since = fell ?? 0;
  const { way } = game.scene.lanes[lane]!;
  const half = pointsAcross(room.w) / 2;
  const t = game.t + phase;
  const [near, far] = [-way * (half - 4), -way * (half + 22)];
  return (
    <g
      transform={`${placed(x, y)}${moved(0, 620 * since ** 2 - 60 * since, way * 150 * since)}`}
      opacity={Math.max(0, 1 - 1.6 * since)}
    >
      <path
        d={`M${near} -6Q${(near + far) / 2} ${-6 + wave(t, 1.4, 7)} ${far} ${-8 + wave(t + 0.2, 1.4, 5)}M${near} 6Q${(near + far) / 2} ${6 + wave(t, 1.4, 7)} ${far} ${8 + wave(t + 0.2, 1.4, 5)}`}
        stroke={game.theme.accent}
        strokeWidth={5}
        fill="none"
        strokeLinecap="round"
      />
      <Sprite dy={-27} size={20} flip={way < 0}>
        {itemOf(game, k)}
      </Sprite>
      <Chip
        text={o}
        {...LABEL}
        {...wordLook(game, banner, fell !== null)}
        corner={8}
        deg={wave(t, 0.6, 3)}
      />
      {fell !== null && (
        <g transform={moved(0, 12, 20)}>
          <StarShape glyph={game.theme.projectile} accent={game.theme.accent} />
        </g>
      )}
    </g>
  );
}

function StarShape({ glyph, accent }: { glyph?: string; accent: string }) {
  if (glyph) return <Sprite size={26}>{glyph}</Sprite>;
  return (
    <>
      <path
        d="M0 -17L5 -5L17 0L5 5L0 17L-5 5L-17 0L-5 -5Z"
        fill="#e2e8f0"
        stroke="#334155"
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <circle r={3.5} fill={accent} stroke="#334155" strokeWidth={1.5} />
    </>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const { banners, stars, cool } = scene;
  const isReady = cool <= 0;
  return (
    <>
      {LANES.map((y) => (
        <g key={y} transform={placed(0, y)}>
          <path
            d={`M0 24H${pointsAcross(480)}`}
            stroke="#fff"
            strokeWidth={2.5}
            strokeDasharray="3 10"
            strokeLinecap="round"
            opacity={0.55}
          />
        </g>
      ))}
      {banners.map((banner, k) => (
        <BannerView key={`${round}-${banner.phase}`} banner={banner} k={k} game={game} />
      ))}
      {stars.map(({ x, y, vx, trail }) => (
        <g key={vx}>
          {trail.map((at, k) => (
            <circle
              key={k}
              transform={placed(at.x, at.y)}
              r={9 - k}
              fill={theme.accent}
              opacity={0.5 - 0.06 * k}
            />
          ))}
          <g transform={placed(x, y, 800 * t)}>
            <StarShape glyph={theme.projectile} accent={theme.accent} />
          </g>
        </g>
      ))}
      <Hero game={game} {...THROWER} dy={wave(t, 1.3, 2)} deg={isReady ? 0 : (-40 * cool) / COOL} />
      <g transform={placed(THROWER.x, THROWER.y)} opacity={isReady ? 1 : 0.3}>
        <g transform={moved(24, -14, 90 * t)}>
          <g transform="scale(0.75)">
            <StarShape glyph={theme.projectile} accent={theme.accent} />
          </g>
        </g>
      </g>
    </>
  );
}

export const ShurikenMechanic = powerView(shuriken, { Scene, cursor: "crosshair" });
