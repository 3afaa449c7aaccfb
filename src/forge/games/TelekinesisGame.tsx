import { Chip } from "../../arcade/kit/Chip.tsx";
import { fitLabel } from "../../arcade/kit/fitLabel.ts";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { moved, placed, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { pointsAcross, seenAt } from "../../arcade/kit/shape.ts";
import { clamp } from "../../core/numbers.ts";
import { Hero, itemOf, powerView } from "./frame.tsx";
import {
  HERO,
  isOverPedestal,
  LABEL,
  PEDESTAL,
  PICTURE,
  type Relic,
  type TelekinesisScene,
  telekinesis,
} from "./telekinesis.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<TelekinesisScene>;

/** It glows stronger when what is held would fall on it. */
function Pedestal({ game }: { game: Props["game"] }) {
  const { scene, theme, t } = game;
  const isReady = !!scene.held && isOverPedestal(scene.finger);
  const pulse = 0.5 + wave(t, 1.6, 0.25);
  return (
    <g transform={placed(PEDESTAL.x, PEDESTAL.y)}>
      {scene.held && (
        <path d="M-34 -10L-48 -150H48L34 -10Z" fill={theme.accent} opacity={isReady ? 0.4 : 0.18} />
      )}
      <ellipse cy={12} rx={64} ry={12} fill={theme.accent} opacity={0.25 + 0.3 * pulse} />
      <path d="M-30 2H30L38 24H-38Z" fill="#64748b" />
      <path d="M-30 2H6L2 24H-38Z" fill="#94a3b8" />
      <rect
        x={-44}
        y={-10}
        width={88}
        height={15}
        rx={6}
        fill="#e2e8f0"
        stroke={theme.accent}
        strokeWidth={3}
      />
      {!scene.falls && (
        <ellipse
          cy={-22 - 5 * pulse}
          rx={28 + 5 * pulse}
          ry={7}
          fill="none"
          stroke={theme.accent}
          strokeWidth={3}
          strokeDasharray="6 7"
          strokeDashoffset={-14 * t}
          strokeLinecap="round"
        />
      )}
    </g>
  );
}

/** Pebbles go round what is gripped. */
function Grip({ t, accent, half }: { t: number; accent: string; half: number }) {
  return (
    <>
      <ellipse
        cy={-8}
        rx={half + 16 + wave(t, 2, 3)}
        ry={40 + wave(t, 2, 3)}
        fill={accent}
        fillOpacity={0.22}
        stroke={accent}
        strokeWidth={2.5}
      />
      {[0, 1, 2, 3].map((k) => (
        <circle
          key={k}
          cx={(half + 16) * Math.cos(3 * t + 1.57 * k)}
          cy={-8 + 38 * Math.sin(3 * t + 1.57 * k)}
          r={4}
          fill="#f8fafc"
          stroke={accent}
          strokeWidth={2}
        />
      ))}
    </>
  );
}

function RelicView({ relic, k, game }: { relic: Relic; k: number; game: Props["game"] }) {
  const { scene, theme, t } = game;
  const { x, y, o, tilt } = relic;
  const isHeld = relic === scene.held;
  const half = fitLabel(String(o), LABEL).w / 2;
  return (
    <g transform={placed(x, y)}>
      {isHeld && !theme.thrown && <Grip t={t} accent={theme.accent} half={half} />}
      <g transform={moved(0, 0, tilt)}>
        <Sprite dy={-PICTURE} size={25}>
          {itemOf(game, k)}
        </Sprite>
        <Chip
          text={o}
          {...LABEL}
          {...wordLook(game, relic, isHeld || relic === scene.falls?.relic)}
          corner={9}
        />
      </g>
    </g>
  );
}

/** The thought that goes from the hero to what it holds. */
function Thought({ game }: { game: Props["game"] }) {
  const { scene, theme, t } = game;
  if (!scene.held) return null;
  const [from, to] = [seenAt(HERO), seenAt(scene.held)];
  if (theme.thrown) {
    return (
      <OnScreen>
        <path d={`M${to.x} 0V${to.y - 62}`} stroke="#1e293b" strokeWidth={5} />
        <path d={`M${to.x} 0V${to.y - 62}`} stroke={theme.accent} strokeWidth={2.5} />
        <Sprite dx={to.x} dy={to.y - 54} size={26}>
          {theme.thrown}
        </Sprite>
      </OnScreen>
    );
  }
  const line = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((k) => {
    const share = k / 8;
    const sway = wave(3 * t + 0.4 * k, 0.6, 10) * Math.sin(Math.PI * share);
    const x = from.x + share * (to.x - from.x) + sway;
    const y = from.y - 26 + share * (to.y + 20 - from.y + 26);
    return `${x.toFixed(1)} ${y.toFixed(1)}`;
  });
  return (
    <OnScreen>
      <g fill="none" strokeLinecap="round" strokeLinejoin="round" pointerEvents="none">
        <path d={`M${line.join("L")}`} stroke={theme.accent} strokeWidth={7} opacity={0.35} />
        <path
          d={`M${line.join("L")}`}
          stroke="#fff"
          strokeWidth={3}
          strokeDasharray="2 9"
          strokeDashoffset={-60 * t}
        />
      </g>
    </OnScreen>
  );
}

function Scene({ game }: Props) {
  const { scene, theme, t, round } = game;
  const { held } = scene;
  const lean = held ? clamp(0.05 * pointsAcross(held.x - HERO.x), -12, 14) : wave(t, 0.7, 2);
  return (
    <>
      <Pedestal game={game} />
      <Thought game={game} />
      {scene.relics.map(
        (relic, k) =>
          relic !== held && <RelicView key={`${round}-${k}`} relic={relic} k={k} game={game} />,
      )}
      <Hero game={game} {...HERO} size={38} dy={wave(t, 1.1, 2.5) - (held ? 8 : 0)} deg={lean} />
      {held && (
        <g transform={placed(HERO.x, HERO.y)}>
          <circle
            cy={-34}
            r={8 + wave(t, 3, 2)}
            fill="none"
            stroke={theme.accent}
            strokeWidth={3}
          />
        </g>
      )}
      {held && <RelicView relic={held} k={scene.relics.indexOf(held)} game={game} />}
    </>
  );
}

export const TelekinesisMechanic = powerView(telekinesis, { Scene, cursor: "grab" });
