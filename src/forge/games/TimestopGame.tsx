import { Chip } from "../../arcade/kit/Chip.tsx";
import { fitLabel } from "../../arcade/kit/fitLabel.ts";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, seenAt, shown } from "../../arcade/kit/shape.ts";
import { TimerBar } from "../../arcade/kit/TimerBar.tsx";
import { Hero, itemOf, powerView } from "./frame.tsx";
import { rowBox } from "./room.ts";
import { type Comet, HERO, RIPPLES, STRIKES, type TimestopScene, timestop } from "./timestop.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<TimestopScene>;

/** It races as a streak; only while time stands can its word be read. */
function CometView({ comet, k, game }: { comet: Comet; k: number; game: Props["game"] }) {
  const { scene, theme } = game;
  const { x, y, o, vx, struck } = comet;
  const back = vx < 0 ? 1 : -1;
  if (scene.frozen <= 0 && !struck) {
    return (
      <g transform={placed(x, y)} strokeLinecap="round">
        <path
          d={`M0 -16Q${50 * back} -9 ${104 * back} 0Q${50 * back} 9 0 16Z`}
          fill={theme.accent}
          opacity={0.75}
        />
        <path d={`M0 -10Q${34 * back} -5 ${70 * back} 0Q${34 * back} 5 0 10Z`} fill="#fef9c3" />
        <circle r={19} fill="#fef9c3" stroke={theme.accent} strokeWidth={3} />
        <Sprite size={30}>{itemOf(game, k)}</Sprite>
      </g>
    );
  }
  const { w, h } = fitLabel(String(o), rowBox());
  const isIn = pointsAcross(x) > w / 2 + 18;
  return (
    <g transform={placed(x, y)}>
      <ellipse
        rx={w / 2 + 9}
        ry={h / 2 + 6}
        fill="#e0f2fe"
        fillOpacity={0.5}
        stroke="#38bdf8"
        strokeWidth={2.5}
        strokeDasharray="5 7"
        strokeLinecap="round"
      />
      <Chip text={o} {...rowBox()} {...wordLook(game, comet, struck)} />
      <Sprite dx={(w / 2 + 4) * (isIn ? -1 : 1)} dy={-15} size={18}>
        {itemOf(game, k)}
      </Sprite>
    </g>
  );
}

function Standing({ game }: { game: Props["game"] }) {
  const { frozen, ripple } = game.scene;
  const at = ripple && seenAt(ripple);
  return (
    <OnScreen>
      <g pointerEvents="none">
        {frozen > 0 && (
          <rect width={shown.w} height={shown.h} fill="#8fa8c8" opacity={Math.min(0.4, frozen)} />
        )}
        {ripple && at && (
          <circle
            cx={at.x}
            cy={at.y}
            r={20 + (560 * ripple.t) / RIPPLES}
            fill="none"
            stroke="#f0f9ff"
            strokeWidth={14 * (1 - ripple.t / RIPPLES) + 2}
          />
        )}
      </g>
    </OnScreen>
  );
}

/** A clock for each freeze, and around the hero how long time still stands. */
function Clocks({ game }: { game: Props["game"] }) {
  const { charges, most, frozen, frozenFor } = game.scene;
  const length = 2 * Math.PI * 27;
  return (
    <g transform={placed(HERO.x, HERO.y)}>
      {frozen > 0 && (
        <circle
          r={27}
          fill="#e0f2fe"
          fillOpacity={0.6}
          stroke="#0ea5e9"
          strokeWidth={6}
          strokeDasharray={`${((frozen / frozenFor) * length).toFixed(1)} ${length}`}
          transform="rotate(-90)"
        />
      )}
      {Array.from({ length: most }, (_, k) => (
        <Sprite key={k} dx={48 + 30 * k} dy={4} size={24} opacity={k < charges ? 1 : 0.25}>
          ⏱️
        </Sprite>
      ))}
    </g>
  );
}

/** The hero appears beside what it strikes, and is back before time goes on. */
function Strike({ game }: { game: Props["game"] }) {
  const { strike } = game.scene;
  if (!strike) return null;
  const share = strike.t / STRIKES;
  return (
    <g transform={placed(strike.x, strike.y)} pointerEvents="none" opacity={1 - share * share}>
      <path
        d="M-58 30Q0 6 58 -34Q6 14 -58 30Z"
        fill="#fff"
        stroke={game.theme.accent}
        strokeWidth={3}
        transform={`scale(${0.5 + 0.7 * Math.min(1, 4 * share)})`}
      />
      <g transform={moved(-50 + 100 * Math.min(1, 3 * share), 26 - 52 * Math.min(1, 3 * share))}>
        <Sprite size={36}>{game.theme.actor}</Sprite>
      </g>
    </g>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const stands = scene.frozen > 0;
  return (
    <>
      <Standing game={game} />
      {scene.comets.map((comet, k) => (
        <CometView key={`${round}-${k}`} comet={comet} k={k} game={game} />
      ))}
      <Clocks game={game} />
      {!scene.strike && (
        <Hero
          game={game}
          {...HERO}
          size={36}
          dy={wave(t, 1.2, 2.5)}
          pose={stands ? "cheer" : "idle"}
        />
      )}
      <Strike game={game} />
      <TimerBar
        w={472}
        up={9}
        h={6}
        share={scene.time / scene.timeMax}
        color={theme.accent}
        alarm={0.25}
      />
    </>
  );
}

export const TimestopMechanic = powerView(timestop, { Scene, framing: { sky: 20 } });
