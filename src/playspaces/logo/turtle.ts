import type { Corner, Mark } from "../turtle/types.ts";
import { LogoError } from "./values.ts";

/** The numbers that Logo's colours have had since its early days, and a few that children ask for. */
const COLOURS = new Map([
  ["black", "#111827"],
  ["blue", "#2563eb"],
  ["green", "#16a34a"],
  ["cyan", "#06b6d4"],
  ["red", "#dc2626"],
  ["magenta", "#d946ef"],
  ["yellow", "#facc15"],
  ["white", "#ffffff"],
  ["brown", "#92400e"],
  ["tan", "#d2b48c"],
  ["forest", "#166534"],
  ["aqua", "#7dd3fc"],
  ["salmon", "#fb7185"],
  ["purple", "#7e22ce"],
  ["orange", "#f97316"],
  ["grey", "#6b7280"],
  ["pink", "#f472b6"],
  ["gold", "#eab308"],
  ["lime", "#84cc16"],
  ["navy", "#1e3a8a"],
]);

const COLOUR_NAMES = [...COLOURS.keys()];

export function colourOf(wanted: string): string {
  const name = COLOUR_NAMES[Number(wanted || Number.NaN)] ?? wanted.toLowerCase();
  const colour = COLOURS.get(name) ?? (/^#[\da-f]{6}$/i.test(wanted) ? wanted : undefined);
  if (!colour) throw new LogoError(`There is no colour ${wanted}. Try "red or a number below 20.`);
  return colour;
}

/** How fast it walks, next to the turtle of Python, which goes from 1 to 10. */
const PACE = 4;

/** A turtle in the middle of the paper, looking up. Its headings go round like a clock's hands. */
export class LogoTurtle {
  x = 0;
  y = 0;
  heading = 0;
  colour = "#111827";
  width = 3;
  isDown = true;
  isVisible = true;
  /** The corners of a shape that is to be filled. */
  outline: Corner[] | null = null;

  constructor(private readonly tell: (mark: Mark) => void) {
    this.turnTo(0);
  }

  goTo(x: number, y: number): void {
    const ink = this.isDown ? this.colour : "";
    this.tell(["line", 1, PACE, this.x, this.y, x, y, ink, this.width]);
    this.x = x;
    this.y = y;
    this.outline?.push([x, y, ink, this.width]);
  }
  forward(steps: number): void {
    const angle = (this.heading * Math.PI) / 180;
    this.goTo(this.x + steps * Math.sin(angle), this.y + steps * Math.cos(angle));
  }
  turnTo(heading: number): void {
    this.heading = ((heading % 360) + 360) % 360;
    this.change({});
  }
  /** Puts on another pen, or hides. */
  change(looks: Partial<Pick<LogoTurtle, "colour" | "width" | "isDown" | "isVisible">>): void {
    Object.assign(this, looks);
    const { x, y, heading, isVisible, colour } = this;
    const shell = colour === "#111827" ? "black" : colour;
    this.tell(["turtle", 1, PACE, x, y, 90 - heading, isVisible, colour, shell, "turtle"]);
  }
  /** Walks along a part of a circle round the place where it stands, and comes back. */
  arc(angle: number, radius: number): void {
    const { x, y, heading, isDown } = this;
    const steps = Math.max(1, Math.min(360, Math.ceil(Math.abs(angle) / 10)));
    this.isDown = false;
    for (let i = 0; i <= steps; i++) {
      const at = ((heading + (angle * i) / steps) * Math.PI) / 180;
      this.goTo(x + radius * Math.sin(at), y + radius * Math.cos(at));
      this.isDown = isDown;
    }
    this.isDown = false;
    this.goTo(x, y);
    this.isDown = isDown;
  }
  write(text: string): void {
    this.tell(["write", 1, PACE, this.x, this.y, text, "left", 12, this.colour]);
  }
  fill(colour: string): void {
    if (this.outline) this.tell(["fill", 1, PACE, this.outline, colour]);
    this.outline = null;
  }
  paintGround(colour: string): void {
    this.tell(["ground", 1, 0, colour]);
  }
  wipe(): void {
    this.tell(["clear", 0, 0]);
  }
}
