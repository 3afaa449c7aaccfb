import type { TurtleCommand } from "./nodes.ts";

/** Where the turtle is on the drawing pane; y grows downwards. */
export interface TurtleState {
  x: number;
  y: number;
  /** Degrees: 0 points up, and it grows clockwise. */
  angle: number;
  /** Whether the pen is down. */
  pen: boolean;
  color: string;
}

export interface TurtleLine {
  circle?: undefined;
  x1: number;
  y1: number;
  x2: number;
  y2: number;
  color: string;
}

interface TurtleCircle {
  circle: true;
  x: number;
  y: number;
  r: number;
  color: string;
}

export type TurtleStroke = TurtleLine | TurtleCircle;

type Move = Exclude<TurtleCommand, "color" | "play" | "clearscreen">;

/** Moves the turtle, or its pen. Gives what that draws. */
export function moveTurtle(turtle: TurtleState, move: Move, size: number): TurtleStroke | null {
  const { x, y, pen, color } = turtle;
  switch (move) {
    case "turn":
    case "right":
      turtle.angle += size;
      return null;
    case "left":
      turtle.angle -= size;
      return null;
    case "penup":
    case "pendown":
      turtle.pen = move === "pendown";
      return null;
    case "circle":
      return { circle: true, x, y, r: size, color };
    case "forward":
    case "back": {
      const heading = ((turtle.angle - 90) * Math.PI) / 180;
      const distance = move === "forward" ? size : -size;
      turtle.x += Math.cos(heading) * distance;
      turtle.y += Math.sin(heading) * distance;
      return pen ? { x1: x, y1: y, x2: turtle.x, y2: turtle.y, color } : null;
    }
  }
}
