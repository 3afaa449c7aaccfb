import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { refuse, serveApi, show } from "../../../tests/view.tsx";
import { Chess } from "./club/Chess.tsx";
import { PIECE_GUIDE, questionAbout } from "./club/pieceGuide.ts";
import { ChessBoard } from "./free/ChessBoard.tsx";
import { ChessMate2 } from "./ladder/ChessMate2.tsx";
import { ChessMaterial } from "./ladder/ChessMaterial.tsx";
import { ChessTactics } from "./ladder/ChessTactics.tsx";
import { MATERIAL_PUZZLES } from "./ladder/materialPuzzles.ts";
import { gainWords } from "./ladder/materialThemes.ts";
import { allLegalMoves, applyMove, isCheckmate, NO_CASTLING } from "./rules/chessRules.ts";
import { isMateInTwoKey } from "./rules/matePuzzles.ts";

const none = () => {};
const button = (name: string | RegExp) => page.getByRole("button", { name });
const square = (name: string) => page.getByRole("gridcell", { name });
const text = (words: string | RegExp) => page.getByText(words);

const LETTERS: Record<string, string> = {
  king: "k",
  queen: "q",
  rook: "r",
  bishop: "b",
  knight: "n",
  pawn: "p",
};

/** The board as it is read aloud. */
function readBoard(): string[] {
  return page
    .getByRole("gridcell")
    .elements()
    .map((cell) => {
      const [, side, piece] = /— (White|black) (\w+)$/.exec(cell.ariaLabel ?? "") ?? [];
      const letter = LETTERS[piece ?? ""] ?? ".";
      return side === "White" ? letter.toUpperCase() : letter;
    });
}

async function play([from, to]: [number, number]): Promise<void> {
  await page.getByRole("gridcell").nth(from).click();
  await page.getByRole("gridcell").nth(to).click();
}

test("the quiz asks for each piece, and tells the back-end how it went", async () => {
  const sent = serveApi({ "POST /kid/learn-attempt": {}, "POST /kid/learn-complete": {} });
  show(<Chess back={none} />);
  await button(/Piece quiz/).click();
  for (const [i, piece] of PIECE_GUIDE.entries()) {
    await expect.element(text(questionAbout(piece))).toBeVisible();
    const options = PIECE_GUIDE.filter(({ n }) => button(n).query());
    expect(options).toHaveLength(3);
    const wrong = options.find((option) => option !== piece)!;
    await button(i === 0 ? wrong.n : piece.n).click();
    // The first answer counts.
    await button(piece.n).click({ force: true });
    await button(i === 5 ? "Finish" : "Next →").click();
  }
  await expect.element(text("5/6")).toBeVisible();
  await expect
    .poll(() => sent.map(({ path }) => path))
    .toEqual(["/kid/learn-attempt", "/kid/learn-complete"]);
  expect(sent[0]!.body.items.map(({ correct }: { correct: boolean }) => correct)).toEqual([
    false,
    ...Array(5).fill(true),
  ]);
  await button("Done").click();
  await expect.element(text("Learn chess step by step.")).toBeVisible();
});

test("the move challenge ends when every square is found", async () => {
  const sent = serveApi({ "POST /kid/learn-complete": {} });
  show(<Chess back={none} />);
  await button(/Move challenge/).click();
  await square("c4").click();
  await expect.element(text("0/14 found")).toBeVisible();
  for (const name of [..."abcefgh"].map((file) => `${file}5`)) await square(name).click();
  await square("a5").click();
  await expect.element(text("7/14 found")).toBeVisible();
  for (const rank of [1, 2, 3, 4, 6, 7, 8]) await square(`d${rank}`).click();
  await expect.element(text("✅ You found every move!")).toBeVisible();
  await expect.poll(() => sent).toHaveLength(1);
  await button("Next piece →").click();
  await expect.element(text("0/13 found")).toBeVisible();
});

test("the bot answers once; taps meanwhile do nothing, and a new game takes back its answer", async () => {
  show(<Chess back={none} />);
  await button(/Play vs computer/).click();
  // Some children tap everything twice.
  await square("e2 — White pawn").dblClick();
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  try {
    await square("e4 — empty").click();
    await square("d2 — White pawn").click();
    await square("d4 — empty").click();
    await expect.element(square("d2 — White pawn")).toBeVisible();
    await expect.element(text("The bot is thinking…")).toBeVisible();
    vi.advanceTimersByTime(400);
    await expect.element(text("Your move")).toBeVisible();
    expect(readBoard().slice(0, 32).join("")).not.toMatch(/^rnbqkbnrpppppppp/);

    await square("d2 — White pawn").click();
    await square("d4 — empty").click();
    await button("Hard").click();
    vi.advanceTimersByTime(400);
    await expect.element(square("d2 — White pawn")).toBeVisible();
    expect(readBoard().join("")).toBe(`rnbqkbnrpppppppp${".".repeat(32)}PPPPPPPPRNBQKBNR`);
  } finally {
    vi.useRealTimers();
  }
});

test("a mate in one moves the rating; a skipped puzzle does not", async () => {
  const sent = serveApi({
    "GET /kid/chess/rating": refuse(500, "No"),
    "POST /kid/chess/rating": { rating: 631 },
  });
  show(<ChessTactics back={none} />);
  await expect.element(text("⚔ 600")).toBeVisible();
  const skipped = readBoard();
  await button("Skip / new puzzle").click();
  await expect.poll(readBoard).not.toEqual(skipped);
  const board = readBoard();
  const mate = allLegalMoves(board, true, NO_CASTLING).find((move) =>
    isCheckmate(applyMove(board, ...move), false),
  )!;
  await play(mate);
  await expect.element(text("✓ Checkmate! Brilliant.")).toBeVisible();
  await expect.element(text("⚔ 631")).toBeVisible();
  await expect.element(text(/Solved: 1\./)).toBeVisible();
  // The verdict stands.
  await play(mate);
  expect(sent.slice(1).map(({ body }) => body)).toEqual([{ correct: true }]);
});

test("a mate in two takes two moves and moves the rating once", async () => {
  const sent = serveApi({ "GET /kid/chess/rating": {}, "POST /kid/chess/rating": { rating: 640 } });
  show(<ChessMate2 back={none} />);
  await expect.element(button("Skip / new puzzle")).toBeVisible();
  let board = readBoard();
  await play(
    allLegalMoves(board, true, NO_CASTLING).find((move) => isMateInTwoKey(board, ...move))!,
  );
  await expect.element(text(/Key move found!/)).toBeVisible();
  expect(sent.filter(({ method }) => method === "POST")).toEqual([]);
  board = readBoard();
  await play(
    allLegalMoves(board, true, NO_CASTLING).find((move) =>
      isCheckmate(applyMove(board, ...move), false),
    )!,
  );
  await expect.element(text("✓ Checkmate in two — brilliant!")).toBeVisible();
  await expect.poll(() => sent.filter(({ method }) => method === "POST")).toHaveLength(1);
});

test("the move that wins material is the stored one", async () => {
  const sent = serveApi({ "GET /kid/chess/rating": {}, "POST /kid/chess/rating": { rating: 590 } });
  show(<ChessMaterial back={none} />);
  await expect.element(button("Skip / new puzzle")).toBeVisible();
  const board = readBoard().join("");
  const { solution, gain } = MATERIAL_PUZZLES.find((puzzle) => puzzle.board === board)!;
  await play([solution >> 6, solution % 64]);
  await expect.element(text(`✓ Brilliant! That wins ${gainWords(gain)}.`)).toBeVisible();
  await expect.element(text("⚔ 590")).toBeVisible();
  expect(sent.at(-1)?.body).toEqual({ correct: true });
});

test("on the free board a move and its answer are taken back together", async () => {
  show(<ChessBoard back={none} />);
  await square("e2 — White pawn").click();
  await square("e4 — empty").click();
  await expect.element(text(/^1\. .*e2–e4$/)).toBeVisible();
  await expect.element(text(/^White to move\./)).toBeVisible();
  expect(readBoard().slice(0, 16).join("")).not.toBe("rnbqkbnrpppppppp");
  await button("↶ Take back").click();
  await expect.element(text("none yet")).toBeVisible();

  // Whatever ends the search, the board belongs to the child at once.
  await square("e2 — White pawn").click();
  await square("e4 — empty").click();
  await button("New game").click();
  await new Promise((done) => setTimeout(done, 300));
  await expect.element(text("none yet")).toBeVisible();
});

test("a position can be set up, read, and played by keyboard", async () => {
  show(<ChessBoard back={none} />);
  const box = page.getByRole("textbox");
  await box.fill("8/8/8");
  await button("Load").click();
  await expect.element(text(/not a position I can read/)).toBeVisible();
  await box.fill("6k1/5ppp/8/8/8/8/8/R5K1 w - - 0 1");
  await button("Load").click();
  await expect.element(text("Position set.")).toBeVisible();
  await button("💡 Hint").click();
  await expect.element(square("a8 — empty")).toHaveStyle({ background: "#8fd3ff" });

  (square("a8 — empty").element() as HTMLElement).focus();
  await userEvent.keyboard("{ArrowDown>7}{Enter}");
  await expect.element(text(/^a1 — White rook\. Moves to: .*a8/)).toBeInTheDocument();
  await userEvent.keyboard("{ArrowUp>7} ");
  await expect.element(text(/^Game over: checkmate\./)).toBeVisible();
  await button("Current position").click();
  await expect.element(box).toHaveValue("R5k1/5ppp/8/8/8/8/8/6K1 b - - 0 1");
});
