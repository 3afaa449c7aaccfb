import { useRef } from "react";
import { playsLike } from "../../core/activityLevel.ts";
import { Heading } from "../../core/design/Heading.tsx";
import { InTurn } from "../../core/design/InTurn.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, GHOST_BUTTON, INK, RADII } from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { yearName } from "../../core/region.ts";
import { drillCatalog, gamesForYear } from "../catalogue.ts";
import type { ArcadeCatalogEntry } from "../types.ts";
import type { WorldAward, WorldDepth } from "../worldDepth.ts";
import { worldGames, worldSummaries } from "../worlds/worldGames.tsx";
import { GameGrid, Grid } from "./GameGrid.tsx";
import { WorldCard } from "./WorldCard.tsx";

interface ArcadeHubProps {
  year?: number;
  depths: ReadonlyMap<string, WorldDepth>;
  award: WorldAward | null;
  closeAward: () => void;
  /** The game or world that the child comes back from. */
  left: string;
  openWorld: (id: string) => void;
  openGame: (game: ArcadeCatalogEntry) => void;
  back: () => void;
}

const switchedOn = (games: readonly ArcadeCatalogEntry[]) =>
  games.filter(({ id }) => featureOn(id));

/** As many as a cheap phone draws without standing still; they fill rows of two, three and four. */
const AT_ONCE = 24;
const inParts = (games: readonly ArcadeCatalogEntry[]) =>
  Array.from({ length: Math.ceil(games.length / AT_ONCE) }, (_, i) =>
    games.slice(AT_ONCE * i, AT_ONCE * (i + 1)),
  );

/** Worlds first, then the drills: those of the child's year before the others. */
export function ArcadeHub(props: ArcadeHubProps) {
  const { year, depths, award, closeAward, left, openWorld, openGame, back } = props;
  const drills = useRef<HTMLDivElement>(null);
  const best = switchedOn(gamesForYear(playsLike(year)));
  // Who cannot read the titles opens the first: what is soon outgrown is the easiest.
  if (year === 0) best.sort((a, b) => (a.years?.[1] ?? 0) - (b.years?.[1] ?? 0));
  const more = switchedOn(drillCatalog).filter((game) => !best.includes(game));
  const cards = (games: readonly ArcadeCatalogEntry[], above: number) =>
    inParts(games).map((part, i) => (
      <div key={part[0]?.id} style={{ marginTop: i > 0 ? 10 : above }}>
        <GameGrid games={part} left={left} open={openGame} />
      </div>
    ));
  return (
    <ScreenFrame title="🕹️ Games arcade" theme="arcade" back={back}>
      {award && <AwardBanner award={award} close={closeAward} />}
      <p style={{ margin: "0 2px", color: INK.muted }}>
        Quick brain games that get harder as you level up! 🎮
      </p>
      {year != null && best.length > 0 && (
        // The worlds fill two screens of a phone: who came for a drill would not know that there are any.
        <button
          type="button"
          onClick={() => {
            drills.current?.scrollIntoView();
            drills.current?.focus({ preventScroll: true });
          }}
          style={{ ...GHOST_BUTTON, marginTop: 12, borderRadius: RADII.pill, color: INK.teal }}
        >
          ✨ Best for {yearName(year)} ↓
        </button>
      )}
      <Heading color={INK.primary}>
        🌈 Adventure worlds — {worldGames.length} animated games
      </Heading>
      <InTurn>
        <Grid>
          {worldSummaries.map((world) => (
            <WorldCard
              key={world.id}
              world={world}
              depth={depths.get(world.id)}
              wasHere={world.id === left}
              open={() => openWorld(world.id)}
            />
          ))}
        </Grid>
        {year != null && (
          <div ref={drills} tabIndex={-1}>
            <Heading color={INK.teal}>✨ Best for {yearName(year)}</Heading>
          </div>
        )}
        {cards(best, year == null ? 22 : 0)}
        {more.length > 0 && <Heading color={INK.muted}>More games</Heading>}
        {cards(more, 0)}
      </InTurn>
    </ScreenFrame>
  );
}

function AwardBanner({ award, close }: { award: WorldAward; close: () => void }) {
  const { label, world, awarded } = award;
  return (
    <div
      role="status"
      style={{
        ...CARD,
        display: "flex",
        alignItems: "center",
        justifyContent: "space-between",
        gap: 12,
        padding: "10px 14px",
        marginBottom: 14,
        background: "#dcfce7",
      }}
    >
      <b>
        🏔️ {label} of {world} world!{awarded ? ` +${awarded}⭐` : ""}
      </b>
      <button type="button" onClick={close} aria-label="✓ Got it" style={GHOST_BUTTON}>
        ✓
      </button>
    </div>
  );
}
