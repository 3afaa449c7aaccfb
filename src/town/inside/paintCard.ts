import { P } from "../../core/design/toyPalette.ts";
import { FONT } from "../../stage3d/kit/lettering.ts";
import type { ScreenCard } from "../records.ts";

/** The screen is laid out on a plane of this size, whatever its picture has. */
export const SCREEN = { wide: 1280, high: 720 };

const INK = { ground: "#0f1a2b", bar: "#1d3350", soft: "#9fb3cc", words: "#e6edf3" };
const GOLD = "#ffd060";
const WARN = "#ff7a6a";
const FADED = "#5c6b80";
const VERDICTS = { right: "#2e7d4f", wrong: "#8a2f2a", idle: INK.bar, out: INK.ground };

/** Breaks a text by its measured width, and where it has a break itself. What is too much ends with "…". */
function wrapText(
  pen: Pick<CanvasRenderingContext2D, "measureText">,
  text: string,
  maxWidth: number,
  maxLines: number,
): string[] {
  const fits = (line: string) => pen.measureText(line).width <= maxWidth;
  const lines = text.split("\n").flatMap((part) => {
    const own: string[] = [];
    for (const word of part.split(/\s+/).filter(Boolean)) {
      const line = own.length > 0 ? `${own.at(-1)} ${word}` : word;
      if (own.length > 0 && fits(line)) own[own.length - 1] = line;
      else own.push(word);
    }
    return own;
  });
  if (lines.length <= maxLines) return lines;
  const kept = lines.slice(0, maxLines);
  let last = kept.pop() ?? "";
  while (last && !fits(`${last}…`)) last = last.slice(0, -1).trimEnd();
  return [...kept, `${last}…`];
}

type Verdict = keyof typeof VERDICTS;

/** How an option is shown: nothing is told before the child has picked. */
export function verdictOf({ picked = null, correct, eliminated }: ScreenCard, i: number): Verdict {
  if (picked !== null && i === correct) return "right";
  if (picked === i) return "wrong";
  return i === eliminated ? "out" : "idle";
}

export const labelOf = ({ keys }: ScreenCard, i: number): string => (keys ? "1234" : "ABCD")[i]!;

const sans = (size: number, weight = 600) => `${weight} ${size}px ${FONT}`;
const SERIF = `Georgia, "Times New Roman", serif`;

/** The screen, and how something is written on it. */
class Board {
  constructor(readonly pen: CanvasRenderingContext2D) {
    pen.textBaseline = "middle";
    pen.textAlign = "left";
  }

  box(ink: string, x: number, y: number, wide: number, high: number) {
    this.pen.fillStyle = ink;
    this.pen.fillRect(x, y, wide, high);
  }

  write(text: string, x: number, y: number, ink: string, font: string) {
    const { pen } = this;
    pen.fillStyle = ink;
    pen.font = font;
    pen.fillText(text, x, y);
  }

  /** Ends at x. */
  writeBefore(text: string, x: number, y: number, ink: string, font: string) {
    this.pen.textAlign = "right";
    this.write(text, x, y, ink, font);
    this.pen.textAlign = "left";
  }

  /** Line by line; tells how many there were. */
  writeLines(
    text: string,
    { x, y, wide, most }: { x: number; y: number; wide: number; most: number },
    [size, step, ink]: [size: number, step: number, ink: string],
  ): number {
    this.pen.font = sans(size);
    const lines = wrapText(this.pen, text, wide, most);
    for (const [i, line] of lines.entries()) this.write(line, x, y + step * i, ink, sans(size));
    return lines.length;
  }
}

const PAINTERS: Record<ScreenCard["kind"], (board: Board, card: ScreenCard) => void> = {
  slide(board, { title = "", text = "", footer = "" }) {
    board.write(title, 60, 130, GOLD, sans(52));
    board.writeLines(text, { x: 60, y: 210, wide: 1160, most: 9 }, [38, 50, INK.words]);
    board.writeBefore(footer, 1240, 686, INK.soft, sans(26));
  },
  question(board, card) {
    const room = { x: 60, y: 130, wide: 1160, most: 5 };
    const lines = board.writeLines(card.prompt ?? "", room, [40, 50, INK.words]);
    const top = 170 + 50 * lines;
    for (const i of (card.opts ?? []).slice(0, 4).keys()) paintOption(board, card, i, top);
    board.writeBefore(card.footer ?? "", 1240, 686, INK.soft, sans(26));
  },
  book(board, { title = "", text = "", footer = "" }) {
    board.box(P.cream, 40, 90, 1200, 590);
    board.box(P.sand, 638, 90, 4, 590);
    board.write(title, 90, 130, P.bark, `italic 600 30px ${SERIF}`);
    const font = `500 34px ${SERIF}`;
    board.pen.font = font;
    for (const [i, line] of wrapText(board.pen, text, 510, 20).entries())
      board.write(line, i < 10 ? 90 : 690, 190 + 46 * (i % 10), P.ink, font);
    board.writeBefore(footer, 1210, 660, P.bark, sans(26));
  },
  list(board, { title = "", items = [], footer = "" }) {
    board.write(title, 60, 130, GOLD, sans(50));
    for (const [i, item] of items.slice(0, 6).entries()) {
      const y = 210 + 62 * i;
      board.write(String(i + 1), 70, y, P.sky, sans(36));
      board.writeLines(item, { x: 130, y, wide: 1060, most: 1 }, [36, 0, INK.words]);
    }
    board.writeBefore(footer, 1240, 686, INK.soft, sans(26));
  },
  text(board, { title = "", text = "" }) {
    board.pen.textAlign = "center";
    board.write(title, 640, 200, GOLD, sans(56));
    board.writeLines(text, { x: 640, y: 300, wide: 1120, most: 6 }, [36, 48, INK.words]);
  },
};

function paintOption(board: Board, card: ScreenCard, i: number, top: number) {
  const { pen } = board;
  const tall = Math.max(90, Math.min(150, (SCREEN.high - top - 70) / 2 - 10));
  const [x, y] = [i % 2 ? 655 : 60, top + Math.floor(i / 2) * (tall + 20)];
  const verdict = verdictOf(card, i);
  const isOut = verdict === "out";
  pen.beginPath();
  pen.roundRect(x, y, 565, tall, 18);
  pen.fillStyle = VERDICTS[verdict];
  pen.fill();
  board.write(labelOf(card, i), x + 24, y + tall / 2, isOut ? FADED : GOLD, sans(44));
  pen.font = sans(34);
  const words = wrapText(pen, String(card.opts![i]), 445, 2);
  for (const [n, line] of words.entries()) {
    const down = (n - (words.length - 1) / 2) * 40;
    board.write(line, x + 90, y + tall / 2 + down, isOut ? FADED : INK.words, sans(34));
  }
  if (isOut) board.box(WARN, x + 20, y + tall / 2 - 3, 525, 6);
}

/** Paints what the hall's screen shows. */
export function paintCard(pen: CanvasRenderingContext2D, card: ScreenCard): void {
  const board = new Board(pen);
  const { clock, header = "" } = card;
  board.box(INK.ground, 0, 0, SCREEN.wide, SCREEN.high);
  board.box(INK.bar, 0, 0, SCREEN.wide, 70);
  board.write(header, 40, 35, INK.soft, sans(26));
  if (clock) board.writeBefore(`⏱ ${clock.text}`, 1240, 35, clock.warn ? WARN : GOLD, sans(34));
  PAINTERS[card.kind](board, card);
}
