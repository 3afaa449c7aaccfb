import { alpha, shade, tint } from "../../core/design/colour.ts";
import { type Bench, speedOf, type Thing } from "./bench.ts";

/** Of the drawing, for each metre. */
export const METRE = 100;

/** How thick the floor is drawn. */
const FLOOR = 26;

interface Stage {
  width: number;
  height: number;
}

/** From the bench's metres to the drawing, and back. */
const onStage = ({ width, height }: Stage, x: number, y: number): [number, number] => [
  width / 2 + METRE * x,
  height - FLOOR - METRE * y,
];
export const onBench = ({ width, height }: Stage, x: number, y: number): [number, number] => [
  (x - width / 2) / METRE,
  (height - FLOOR - y) / METRE,
];

/** Draws the bench. `cursor` is where the arrow keys have gone, in metres. */
export function paintBench(
  pen: CanvasRenderingContext2D,
  bench: Bench,
  stage: Stage,
  cursor: readonly [number, number] | null,
): void {
  paintGround(pen, bench, stage);
  for (const { path, colour } of bench.things) {
    pen.fillStyle = alpha(colour, 0.4);
    for (const [x, y] of path ?? []) {
      pen.beginPath();
      pen.arc(...onStage(stage, x, y), 4, 0, 7);
      pen.fill();
    }
  }
  paintStrings(pen, bench, stage);
  for (const thing of bench.things) paintThing(pen, thing, stage);
  if (!cursor) return;
  const [x, y] = onStage(stage, ...cursor);
  pen.strokeStyle = "#37302a";
  pen.lineWidth = 3;
  pen.beginPath();
  pen.arc(x, y, 13, 0, 7);
  pen.moveTo(x - 20, y);
  pen.lineTo(x + 20, y);
  pen.moveTo(x, y - 20);
  pen.lineTo(x, y + 20);
  pen.stroke();
}

function paintGround(pen: CanvasRenderingContext2D, { ground, cannon }: Bench, stage: Stage): void {
  const { width, height } = stage;
  const sky = pen.createLinearGradient(0, 0, 0, height);
  sky.addColorStop(0, "#cfe8fb");
  sky.addColorStop(1, "#f1f9ff");
  pen.fillStyle = sky;
  pen.fillRect(0, 0, width, height);

  pen.lineWidth = 1;
  pen.strokeStyle = "rgba(3, 105, 161, 0.16)";
  pen.fillStyle = "#31688c";
  pen.font = "600 13px system-ui, sans-serif";
  pen.beginPath();
  for (let x = (width / 2) % METRE; x < width; x += METRE) {
    pen.moveTo(x, 0);
    pen.lineTo(x, height);
  }
  for (let metres = 1; METRE * metres < height - FLOOR; metres++) {
    const [, y] = onStage(stage, 0, metres);
    pen.moveTo(0, y);
    pen.lineTo(width, y);
    pen.fillText(`${metres} m`, 5, y - 4);
  }
  pen.stroke();

  pen.fillStyle = "#7aa35a";
  pen.fillRect(0, height - FLOOR, width, FLOOR);
  pen.fillStyle = "#5f8a41";
  pen.fillRect(0, height - FLOOR, width, 4);
  if (cannon) {
    const [from, to] = cannon.mat;
    pen.fillStyle = "#e11d48";
    pen.fillRect(onStage(stage, from, 0)[0], height - FLOOR - 1, METRE * (to - from), 8);
    pen.save();
    pen.translate(...onStage(stage, cannon.x, 0.11));
    pen.rotate(-cannon.angle);
    pen.fillStyle = "#5b6472";
    pen.beginPath();
    pen.roundRect(-16, -14, 62, 28, 8);
    pen.fill();
    pen.fillStyle = "#3d4450";
    pen.fillRect(38, -16, 9, 32);
    pen.restore();
  }
  // What is fixed to the floor: a ramp.
  for (let fixture = ground.getFixtureList(); fixture; fixture = fixture.getNext()) {
    const shape = fixture.getShape();
    if (shape.getType() !== "polygon") continue;
    const { m_vertices: corners } = shape as unknown as { m_vertices: { x: number; y: number }[] };
    pen.beginPath();
    for (const { x, y } of corners) pen.lineTo(...onStage(stage, x, y));
    pen.closePath();
    pen.fillStyle = "#c8a26a";
    pen.fill();
    pen.strokeStyle = "#8a6632";
    pen.lineWidth = 2;
    pen.stroke();
  }
}

function paintStrings(pen: CanvasRenderingContext2D, { world }: Bench, stage: Stage): void {
  for (let joint = world.getJointList(); joint; joint = joint.getNext()) {
    const [from, to] = [joint.getAnchorA(), joint.getAnchorB()];
    const isHand = joint.getType() === "mouse-joint";
    pen.strokeStyle = isHand ? "#e11d48" : "#5b4a35";
    pen.lineWidth = isHand ? 3 : 2.5;
    pen.setLineDash(isHand ? [6, 5] : []);
    pen.beginPath();
    pen.moveTo(...onStage(stage, from.x, from.y));
    pen.lineTo(...onStage(stage, to.x, to.y));
    pen.stroke();
    pen.setLineDash([]);
    pen.fillStyle = "#5b4a35";
    pen.beginPath();
    pen.arc(...onStage(stage, from.x, from.y), 5, 0, 7);
    pen.fill();
  }
}

function paintThing(pen: CanvasRenderingContext2D, thing: Thing, stage: Stage): void {
  const { body, shape, colour } = thing;
  const [width, height] = [METRE * thing.width, METRE * thing.height];
  pen.save();
  pen.translate(...onStage(stage, body.getPosition().x, body.getPosition().y));
  pen.rotate(-body.getAngle());
  const light = pen.createLinearGradient(0, -height / 2, 0, height / 2);
  light.addColorStop(0, tint(colour, 0.35));
  light.addColorStop(1, colour);
  pen.fillStyle = light;
  pen.strokeStyle = shade(colour, 0.35);
  pen.lineWidth = 2;
  pen.beginPath();
  if (shape === "ball") pen.arc(0, 0, width / 2 - 1, 0, 7);
  else
    pen.roundRect(-width / 2 + 1, -height / 2 + 1, width - 2, height - 2, Math.min(6, height / 4));
  pen.fill();
  if (shape === "ball") {
    // A line from its middle shows that it turns.
    pen.moveTo(0, 0);
    pen.lineTo(width / 2 - 2, 0);
  }
  pen.stroke();
  if (thing.hasWheels) {
    pen.fillStyle = "#37302a";
    for (const side of [-1, 1]) {
      pen.beginPath();
      pen.arc(side * (width / 2 - 13), height / 2 - 9, 9, 0, 7);
      pen.fill();
    }
  }
  pen.restore();
  paintArrow(pen, thing, stage);
}

/** Which way it moves, and how fast: the longer the arrow, the faster. */
function paintArrow(pen: CanvasRenderingContext2D, thing: Thing, stage: Stage): void {
  if (speedOf(thing) < 0.4) return;
  const { x, y } = thing.body.getPosition();
  const speed = thing.body.getLinearVelocity();
  const [fromX, fromY] = onStage(stage, x, y);
  const [toX, toY] = onStage(stage, x + speed.x / 6, y + speed.y / 6);
  const way = Math.atan2(toY - fromY, toX - fromX);
  pen.strokeStyle = "#37302a";
  pen.lineWidth = 3;
  pen.beginPath();
  pen.moveTo(fromX, fromY);
  pen.lineTo(toX, toY);
  for (const side of [-0.5, 0.5]) {
    pen.moveTo(toX, toY);
    pen.lineTo(toX - 9 * Math.cos(way + side), toY - 9 * Math.sin(way + side));
  }
  pen.stroke();
}
