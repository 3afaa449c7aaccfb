import { useEffect } from "react";
import { useFreshStart } from "../../core/access/useFreshStart.ts";
import { playsLike } from "../../core/activityLevel.ts";
import { Heading } from "../../core/design/Heading.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, INK } from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { suitsYear } from "../catalogue.ts";
import type { ArcadeCatalogEntry } from "../types.ts";
import type { WorldDepth } from "../worldDepth.ts";
import { preloadRound, type WorldSummary } from "../worlds/worldGames.tsx";
import { GameGrid } from "./GameGrid.tsx";

interface WorldPageProps {
  world: WorldSummary;
  year?: number;
  depth?: WorldDepth;
  /** The game that the child comes back from. */
  left: string;
  open: (game: ArcadeCatalogEntry) => void;
  back: () => void;
}

/** One world's games: those of the child's year first. */
export function WorldPage({ world, year, depth, left, open, back }: WorldPageProps) {
  const start = useFreshStart<HTMLDivElement>();
  useEffect(preloadRound, []);
  const games = world.games.filter(({ id }) => featureOn(id));
  const suitable = games.filter((game) => suitsYear(game, playsLike(year)));
  const others = games.filter((game) => !suitsYear(game, playsLike(year)));
  return (
    <div ref={start} tabIndex={-1}>
      <ScreenFrame title={`${world.e} ${world.label}`} theme="arcade" back={back}>
        <p style={{ margin: "0 2px 12px", color: INK.muted }}>
          {games.length} animated games — every one plays differently! ✨
        </p>
        {depth && <DepthCard depth={depth} />}
        {suitable.length > 0 && <GameGrid games={suitable} left={left} open={open} />}
        {others.length > 0 && (
          <>
            <Heading color={INK.muted}>More in this world</Heading>
            <GameGrid games={others} left={left} open={open} />
          </>
        )}
      </ScreenFrame>
    </div>
  );
}

function DepthCard({ depth: { depth, tier, next } }: { depth: WorldDepth }) {
  return (
    <div
      style={{
        ...CARD,
        display: "flex",
        flexWrap: "wrap",
        alignItems: "center",
        justifyContent: "space-between",
        gap: "4px 14px",
        padding: "12px 16px",
        marginBottom: 14,
      }}
    >
      <b>
        🏔️ Depth {depth}
        {tier && ` · ${tier.label}`}
      </b>
      {next && (
        <span style={{ fontSize: 13, color: INK.muted }}>
          {next.remaining} more (new games or level-ups) → {next.label}
        </span>
      )}
    </div>
  );
}
