import { P } from "../../core/design/toyPalette.ts";
import { FONT } from "../../stage3d/kit/lettering.ts";
import type { ScreenCard } from "../records.ts";

/** The screen is laid out on a plane of this size, whatever its picture has. */
export const SCREEN = { wide: 1280, high: 720 };

const INK = { ground: "#0f1a2b", bar: "#1d3350", soft: "#9fb3cc", words: "#e6edf3" };
const GOLD = "#ffd060";
const WARN = "#ff7a6a";
const VERDICTS = { right: "#2e7d4f", wrong: "#8a2f2a", idle: INK.bar, out: INK.ground };

/** Breaks a text by its measured width, and where it has a break itself. What is too much ends with "…". */
export function wrapText(
  pen: Pick<CanvasRenderingContext2D, "measureText">,
  text: string,
  wide: number,
  most: number,
): string[] {
  const fits = (line: string) => pen.measureText(line).width <= wide;
  const lines = text.split("\n").flatMap((part) => {
    const own: string[] = [];
    for (const word of part.split(/\s+/).filter(Boolean)) {
      const line = own.length > 0 ? `${own.at(-1)} ${word}` : word;
      if (own.length > 0 && fits(line)) own[own.length - 1] = line;
      else own.push(word);
    }
    return own;
  });
  if (lines.length <= most) return lines;
  const kept = lines.slice(0, most);
  let last = kept.pop() ?? "";
  while (last && !fits(`${last}…`)) last = last.slice(0, -1).trimEnd();
  return [...kept, `${last}…`];
}

export type Verdict = keyof typeof VERDICTS;

/** How an option is shown: nothing is told before the child has picked. */
export function verdictOf({ picked = null, correct, eliminated }: ScreenCard, i: number): Verdict {
  if (picked !== null && i === correct) return "right";
  if (picked === i) return "wrong";
  return i === eliminated ? "out" : "idle";
}

export const labelOf = ({ keys }: ScreenCard, i: number): string => (keys ? "1234" : "ABCD")[i]!;

/** Paints what the hall's screen shows. */
export function paintCard(pen: CanvasRenderingContext2D, card: ScreenCard): void {
  const { wide, high } = SCREEN;
  const write = (text: string, x: number, y: number, ink: string, font: string) => {
    pen.fillStyle = ink;
    pen.font = font;
    pen.fillText(text, x, y);
  };
  const sans = (size: number, weight = 600) => `${weight} ${size}px ${FONT}`;
  const block = (text: string, room: { x: number; y: number; wide: number; most: number }) => {
    const { x, y, wide, most } = room;
    return (size: number, step: number, ink: string) => {
      pen.font = sans(size);
      const lines = wrapText(pen, text, wide, most);
      for (const [i, line] of lines.entries()) write(line, x, y + step * i, ink, sans(size));
      return lines.length;
    };
  };
  const footer = (ink = INK.soft, x = 1240, y = 686) => {
    pen.textAlign = "right";
    write(card.footer ?? "", x, y, ink, sans(26));
    pen.textAlign = "left";
  };

  pen.textBaseline = "middle";
  pen.textAlign = "left";
  pen.fillStyle = INK.ground;
  pen.fillRect(0, 0, wide, high);
  pen.fillStyle = INK.bar;
  pen.fillRect(0, 0, wide, 70);
  write(card.header ?? "", 40, 35, INK.soft, sans(26));
  if (card.clock) {
    pen.textAlign = "right";
    write(`⏱ ${card.clock.text}`, 1240, 35, card.clock.warn ? WARN : GOLD, sans(34));
    pen.textAlign = "left";
  }

  const { kind, title = "", text = "" } = card;
  if (kind === "slide") {
    write(title, 60, 130, GOLD, sans(52));
    block(text, { x: 60, y: 210, wide: 1160, most: 9 })(38, 50, INK.words);
    footer();
  } else if (kind === "question") {
    const lines = block(card.prompt ?? "", { x: 60, y: 130, wide: 1160, most: 5 })(
      40,
      50,
      INK.words,
    );
    const top = 170 + 50 * lines;
    const tall = Math.max(90, Math.min(150, (high - top - 70) / 2 - 10));
    (card.opts ?? []).slice(0, 4).forEach((option, i) => {
      const [x, y] = [i % 2 ? 655 : 60, top + Math.floor(i / 2) * (tall + 20)];
      const verdict = verdictOf(card, i);
      pen.beginPath();
      pen.roundRect(x, y, 565, tall, 18);
      pen.fillStyle = VERDICTS[verdict];
      pen.fill();
      const isOut = verdict === "out";
      write(labelOf(card, i), x + 24, y + tall / 2, isOut ? "#5c6b80" : GOLD, sans(44));
      pen.font = sans(34);
      const words = wrapText(pen, String(option), 445, 2);
      words.forEach((line, n) => {
        const down = (n - (words.length - 1) / 2) * 40;
        write(line, x + 90, y + tall / 2 + down, isOut ? "#5c6b80" : INK.words, sans(34));
      });
      if (!isOut) return;
      pen.fillStyle = WARN;
      pen.fillRect(x + 20, y + tall / 2 - 3, 525, 6);
    });
    footer();
  } else if (kind === "book") {
    pen.fillStyle = P.cream;
    pen.fillRect(40, 90, 1200, 590);
    pen.fillStyle = P.sand;
    pen.fillRect(638, 90, 4, 590);
    write(title, 90, 130, P.bark, `italic 600 30px Georgia, "Times New Roman", serif`);
    const serif = `500 34px Georgia, "Times New Roman", serif`;
    pen.font = serif;
    wrapText(pen, text, 510, 20).forEach((line, i) => {
      write(line, i < 10 ? 90 : 690, 190 + 46 * (i % 10), P.ink, serif);
    });
    footer(P.bark, 1210, 660);
  } else if (kind === "list") {
    write(title, 60, 130, GOLD, sans(50));
    (card.items ?? []).slice(0, 6).forEach((item, i) => {
      write(String(i + 1), 70, 210 + 62 * i, P.sky, sans(36));
      pen.font = sans(36);
      const [line = ""] = wrapText(pen, item, 1060, 1);
      write(line, 130, 210 + 62 * i, INK.words, sans(36));
    });
    footer();
  } else {
    pen.textAlign = "center";
    write(title, 640, 200, GOLD, sans(56));
    block(text, { x: 640, y: 300, wide: 1120, most: 6 })(36, 48, INK.words);
  }
}
