import { Chip } from "../../arcade/kit/Chip.tsx";
import type { SceneProps } from "../../arcade/kit/MechanicView.tsx";
import { easeOutCubic, moved, placed, squashTransform, wave } from "../../arcade/kit/motion.ts";
import { OnScreen } from "../../arcade/kit/OnScreen.tsx";
import { Sprite } from "../../arcade/kit/Sprite.tsx";
import { type Spot, seenAt } from "../../arcade/kit/shape.ts";
import { Target } from "../../arcade/kit/Target.tsx";
import { clamp, lerp } from "../../core/numbers.ts";
import { powerView } from "./frame.tsx";
import {
  BODY_UP,
  type Creature,
  FRAME,
  HOME,
  isMasked,
  LABEL,
  type MorphScene,
  morph,
} from "./morph.ts";
import { wordLook } from "./wordLook.ts";

type Props = SceneProps<MorphScene>;

/** Whom the hero can change into. */
const CREATURES = ["🐯", "🦅", "🐬", "🦎", "🐘", "🦋"];
const creatureOf = (k: number) => CREATURES[k % CREATURES.length]!;

interface CreatureProps extends Props {
  creature: Creature;
  k: number;
}

function CreatureView({ creature, k, game, choose }: CreatureProps) {
  const { scene, theme, t } = game;
  const { x, y, o, spin, phase, correct } = creature;
  const masked = isMasked(game, creature);
  const isMeant = scene.shift?.into === creature;
  const isGlad = !game.open && correct;
  const half = FRAME / 2;
  return (
    <Target
      label={masked ? "hidden" : String(o)}
      onTap={() => choose(k)}
      transform={`${placed(x, y)}${spin > 0 ? moved(0, 0, 900 * spin) : ""}`}
    >
      <g transform={moved(0, -BODY_UP)}>
        <rect
          x={-half}
          y={-half}
          width={FRAME}
          height={FRAME}
          rx={18}
          fill={isMeant ? "#fef9c3" : "#fff"}
          fillOpacity={0.62}
          stroke={theme.accent}
          strokeWidth={isMeant ? 5 : 3}
        />
        <g transform={squashTransform(isGlad ? "cheer" : "idle", t + 3 * phase)}>
          {/* The hero has taken its place. */}
          {!(isGlad && isMeant) && <Sprite size={40}>{creatureOf(k)}</Sprite>}
        </g>
      </g>
      <Chip
        dx={0}
        text={masked ? "· · ·" : o}
        {...LABEL}
        {...(masked ? { fill: theme.accent, color: "#fff" } : wordLook(game, creature, isMeant))}
        deg={wave(t + phase, 0.4, 2)}
      />
    </Target>
  );
}

/** The hero shrinks behind a flash until so much of its shift is done; then it leaps. */
const CHANGES = 0.36;

interface Figure extends Spot {
  glyph: string;
  wide: number;
  tall: number;
  deg: number;
  /** From 0 to 1: the flash in which it changes. */
  flash: number;
  isDizzy: boolean;
}

function heroOf({ scene, theme, t }: Props["game"], glyph: string): Figure {
  const home = seenAt(HOME);
  const breath = wave(t, 0.9, 0.03);
  const still = { deg: 0, flash: 0, isDizzy: false };
  const { shift } = scene;
  if (!shift) return { ...home, glyph: theme.actor, wide: 1 - breath, tall: 1 + breath, ...still };
  const { done, after, into } = shift;
  if (done < CHANGES) {
    const flash = Math.sin((Math.PI * done) / CHANGES);
    const changed = done > CHANGES / 2 ? glyph : theme.actor;
    return {
      ...home,
      glyph: changed,
      ...still,
      wide: 1 + 0.4 * flash,
      tall: 1 - 0.4 * flash,
      flash,
    };
  }
  const end = seenAt(into);
  const goal = { x: end.x, y: end.y - BODY_UP };
  const way = easeOutCubic(clamp((done - CHANGES) / (1 - CHANGES), 0, 1));
  if (done < 1 || into.correct) {
    const hop = after > 0 ? 22 * Math.abs(wave(after, 1.3, 1)) : 60 * Math.sin(Math.PI * way);
    return {
      x: lerp(home.x, goal.x, way),
      y: lerp(home.y, goal.y, way) - hop,
      glyph,
      ...still,
      wide: 0.92,
      tall: 1.1,
    };
  }
  // It was the wrong one: it tumbles back and is itself again.
  const back = easeOutCubic(clamp(1.3 * after, 0, 1));
  return {
    x: lerp(goal.x, home.x, back),
    y: lerp(goal.y, home.y, back) - 40 * Math.sin(Math.PI * back),
    glyph: back < 0.5 ? glyph : theme.actor,
    wide: 1.08,
    tall: 0.92,
    deg: 720 * back,
    flash: 0,
    isDizzy: true,
  };
}

function Shifter({ game }: { game: Props["game"] }) {
  const { scene, t } = game;
  const { shift } = scene;
  const glyph = shift ? creatureOf(scene.creatures.indexOf(shift.into)) : "";
  const { x, y, wide, tall, deg, flash, isDizzy, glyph: shown } = heroOf(game, glyph);
  return (
    <OnScreen>
      <g transform={moved(x, y)} pointerEvents="none">
        <g transform={`${moved(0, 0, deg)}scale(${wide.toFixed(3)} ${tall.toFixed(3)})`}>
          <Sprite size={46}>{shown}</Sprite>
        </g>
        {flash > 0 && (
          <>
            <circle r={30 + 16 * flash} fill="#fff" opacity={0.85 * flash} />
            <circle
              r={40 + 30 * flash}
              fill="none"
              stroke={game.theme.accent}
              strokeWidth={5}
              strokeDasharray="10 12"
              opacity={flash}
            />
          </>
        )}
        {isDizzy && (
          <Sprite dy={-36} size={22} deg={wave(t, 4, 14)}>
            💫
          </Sprite>
        )}
      </g>
    </OnScreen>
  );
}

function Scene({ game, choose }: Props) {
  const { scene, round } = game;
  return (
    <>
      {scene.creatures.map((creature, k) => (
        <CreatureView key={`${round}-${k}`} creature={creature} k={k} game={game} choose={choose} />
      ))}
      <Shifter game={game} />
    </>
  );
}

export const MorphMechanic = powerView(morph, { Scene });
