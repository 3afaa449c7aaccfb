import { STORY_BOOK_WORLDS } from "../../catalogue/books.ts";
import { framed } from "../framed.ts";
import { ending, rightWrong } from "../pills.ts";
import type { Fields, WorldRunner } from "../types.ts";

function hearts({ hearts, maxHearts }: Fields): string {
  const most = maxHearts || 3;
  const left = Math.max(0, hearts ?? most);
  return "♥".repeat(left) + "♡".repeat(Math.max(0, most - left));
}

const book = (id: string): WorldRunner => ({
  questions: "detailed",
  isTouched: true,
  asksItself: true,
  ...framed(`/games/story/?story=${id.replace("story-", "")}`, "story"),
  keys: "read, then choose — the choices are the answers",
  hud: (s) => [`📖 ch. ${s.chapter || 0}`, hearts(s), ...rightWrong(s)],
  end: ending(({ won, right, asked, reason, wrong }) => {
    if (won) return `The story reached its ending — ${right} of ${asked} choices right.`;
    return reason === "fallen"
      ? `The story ended early: every heart gone after ${right} right and ${wrong} wrong.`
      : `${right} right, ${wrong} wrong.`;
  }),
});

/** The story books: one page shows them all. */
export const STORY_BOOKS: Record<string, WorldRunner> = Object.fromEntries(
  STORY_BOOK_WORLDS.map(({ id }) => [id, book(id)]),
);
