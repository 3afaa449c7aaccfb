import type { ReactNode } from "react";
import { cardGrid } from "../../core/design/cardGrid.ts";
import { EmojiCard } from "../../core/design/EmojiCard.tsx";
import { softGround } from "../../core/design/tokens.ts";
import type { ArcadeCatalogEntry } from "../types.ts";

export function Grid({ children }: { children: ReactNode }) {
  return <div style={cardGrid(150)}>{children}</div>;
}

interface GameGridProps {
  games: readonly ArcadeCatalogEntry[];
  /** The game that the child comes back from. */
  left: string;
  open: (game: ArcadeCatalogEntry) => void;
}

export function GameGrid({ games, left, open }: GameGridProps) {
  return (
    <Grid>
      {games.map((game, i) => (
        <EmojiCard
          key={game.id}
          emoji={game.e}
          title={game.t}
          subtitle={game.d}
          ground={softGround(i)}
          wasHere={game.id === left}
          onClick={() => open(game)}
        />
      ))}
    </Grid>
  );
}
