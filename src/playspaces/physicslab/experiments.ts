import { DistanceJoint, Polygon, RevoluteJoint, Vec2 } from "planck";
import { addThing, type Bench, type Facts, type Thing } from "./bench.ts";

/** Something to set before the start. */
interface Dial {
  name: string;
  unit: string;
  min: number;
  max: number;
  step: number;
  start: number;
}

interface Experiment {
  name: string;
  /** What there is to see, in a sentence. */
  about: string;
  dials: readonly Dial[];
  /** Puts the things on an empty bench. The numbers are those of the dials, in turn. */
  build(bench: Bench, dials: readonly number[]): void;
  readings(facts: Facts): [name: string, value: string][];
}

const dial = (
  name: string,
  unit: string,
  [min, max]: [number, number],
  step: number,
  start: number,
): Dial => ({
  name,
  unit,
  min,
  max,
  step,
  start,
});

const measured = (value: number | undefined, unit: string, places = 2) =>
  value === undefined
    ? "–"
    : `${value.toFixed(places).replace("-", "−")}${unit === "°" ? "" : " "}${unit}`;

const degrees = (angle: number) => (angle * Math.PI) / 180;

const BLUE = "#0284c7";
const RED = "#e11d48";
const YELLOW = "#eab308";
const GREEN = "#16a34a";

/** How high the two balls of the race hang, measured to their lower edge. */
export const FALL = 3;

const falling: Experiment = {
  name: "Falling",
  about: "A ball of 5 kg and one of 0.1 kg, both 3 m up. There is no air.",
  dials: [],
  build(bench) {
    const ball = (x: number, width: number, mass: number, colour: string) =>
      addThing(bench, {
        shape: "ball",
        x,
        y: FALL + width / 2,
        width,
        mass,
        colour,
        hasPath: true,
      });
    const heavy = ball(-0.7, 0.5, 5, BLUE);
    const light = ball(0.7, 0.24, 0.1, YELLOW);
    const hasLanded = ({ body, width }: Thing) => body.getPosition().y - width / 2 < 0.015;
    bench.watch = () => {
      if (hasLanded(heavy)) bench.facts.heavyFell ??= bench.time;
      if (hasLanded(light)) bench.facts.lightFell ??= bench.time;
    };
  },
  readings: ({ heavyFell, lightFell }) => [
    ["Heavy ball fell for", measured(heavyFell, "s")],
    ["Light ball fell for", measured(lightFell, "s")],
  ],
};

const ramp: Experiment = {
  name: "Ramp",
  about: "Friction holds the box, until the ramp is too steep.",
  dials: [dial("Steepness", "°", [5, 45], 1, 15), dial("Friction", "", [0.1, 0.9], 0.1, 0.5)],
  build(bench, [steepness = 0, friction = 0]) {
    const angle = degrees(steepness);
    const [length, foot, size] = [3, 1.5, 0.4];
    const top = new Vec2(foot - length * Math.cos(angle), length * Math.sin(angle));
    bench.ground.createFixture(new Polygon([new Vec2(foot, 0), top, new Vec2(top.x, 0)]), {
      friction,
    });
    const up = 2.4;
    const box = addThing(bench, {
      shape: "box",
      x: foot - up * Math.cos(angle) + (size / 2) * Math.sin(angle),
      y: up * Math.sin(angle) + (size / 2) * Math.cos(angle),
      width: size,
      angle: -angle,
      friction,
      bounce: 0,
      colour: RED,
    });
    const start = box.body.getPosition().clone();
    bench.watch = () => {
      bench.facts.isSliding = Vec2.distance(start, box.body.getPosition()) > 0.05;
    };
  },
  readings: ({ isSliding }) => [
    ["The box", isSliding === undefined ? "–" : isSliding ? "slides" : "stays"],
  ],
};

const pendulum: Experiment = {
  name: "Pendulum",
  about: "What decides how long a swing takes: the length, the weight, or both?",
  dials: [dial("Length", "m", [0.4, 3], 0.1, 2), dial("Weight", "kg", [1, 5], 1, 1)],
  build(bench, [length = 1, mass = 1]) {
    const hook = new Vec2(0, 3.55);
    const angle = degrees(16);
    const ball = addThing(bench, {
      shape: "ball",
      x: hook.x - length * Math.sin(angle),
      y: hook.y - length * Math.cos(angle),
      width: 0.22 + 0.04 * mass,
      mass,
      colour: BLUE,
    });
    const string = new DistanceJoint({}, bench.ground, ball.body, hook, ball.body.getPosition());
    bench.world.createJoint(string);
    let [side, passed] = [-1, 0];
    bench.watch = () => {
      const now = Math.sign(ball.body.getPosition().x);
      // From the left to the right through the middle: once in each swing.
      if (side < 0 && now > 0) {
        if (passed) bench.facts.period = bench.time - passed;
        passed = bench.time;
      }
      side = now || side;
    };
  },
  readings: ({ period }) => [["One swing, there and back", measured(period, "s")]],
};

const balance: Experiment = {
  name: "Balance",
  about: "3 kg hang 0.6 m left of the middle. Where do 2 kg hold them?",
  dials: [dial("Place of the 2 kg", "m", [0.2, 1.5], 0.1, 1.4)],
  build(bench, [place = 1]) {
    const middle = new Vec2(0, 2.5);
    const beam = addThing(bench, {
      shape: "box",
      x: 0,
      // It hangs a little below its axle: a beam that stands on it would tip over.
      y: middle.y - 0.06,
      width: 3.4,
      height: 0.1,
      mass: 0.5,
      colour: "#a16207",
    });
    beam.body.setAngularDamping(3);
    const { world, ground } = bench;
    world.createJoint(
      new RevoluteJoint(
        { enableLimit: true, lowerAngle: -0.45, upperAngle: 0.45 },
        ground,
        beam.body,
        middle,
      ),
    );
    for (const [x, mass, colour] of [
      [-0.6, 3, BLUE],
      [place, 2, RED],
    ] as const) {
      const hook = new Vec2(x, middle.y - 0.1);
      const weight = addThing(bench, {
        shape: "box",
        x,
        y: 1.7,
        width: 0.24 + 0.05 * mass,
        mass,
        colour,
      });
      weight.body.setLinearDamping(1.5);
      const eye = new Vec2(x, 1.7 + weight.height / 2);
      world.createJoint(new DistanceJoint({}, beam.body, weight.body, hook, eye));
    }
    bench.watch = () => {
      bench.facts.tilt = (-beam.body.getAngle() * 180) / Math.PI;
    };
  },
  readings: ({ tilt }) => [["Tilt to the right", measured(tilt && Math.round(tilt) + 0, "°", 0)]],
};

const crash: Experiment = {
  name: "Crash",
  about: "The left trolley rolls at 1.5 m/s. What has it left after the crash?",
  dials: [
    dial("Left trolley", "kg", [1, 5], 1, 3),
    dial("Right trolley", "kg", [1, 5], 1, 1),
    dial("Bounce", "%", [0, 100], 10, 50),
  ],
  build(bench, [leftMass = 1, rightMass = 1, bounce = 0]) {
    const trolley = (x: number, mass: number, colour: string) =>
      addThing(bench, {
        shape: "box",
        x,
        y: 0.1 + 0.05 * mass,
        width: 0.6,
        height: 0.2 + 0.1 * mass,
        mass,
        colour,
        hasWheels: true,
        friction: 0,
        bounce: bounce / 100,
      });
    const left = trolley(-1.6, leftMass, BLUE);
    const right = trolley(0.3, rightMass, RED);
    for (const { body } of [left, right]) body.setFixedRotation(true);
    left.body.setLinearVelocity(new Vec2(1.5, 0));
    const speed = ({ body }: Thing) => body.getLinearVelocity().x;
    bench.watch = () => {
      if (bench.facts.rightAfter !== undefined || speed(right) < 0.01) return;
      Object.assign(bench.facts, { leftAfter: speed(left), rightAfter: speed(right) });
    };
  },
  readings: ({ leftAfter, rightAfter }) => [
    ["Left, after the crash", measured(leftAfter, "m/s")],
    ["Right, after the crash", measured(rightAfter, "m/s")],
  ],
};

const cannon: Experiment = {
  name: "Cannon",
  about: "The ball should come down on the red mat.",
  dials: [dial("Angle", "°", [10, 80], 5, 45), dial("Speed", "m/s", [2, 9], 0.5, 4)],
  build(bench, [steepness = 45, speed = 4]) {
    const [from, size] = [-1.7, 0.2];
    bench.cannon = { x: from, angle: degrees(steepness), mat: [1.2, 1.6] };
    const ball = addThing(bench, {
      shape: "ball",
      x: from,
      y: size / 2 + 0.01,
      width: size,
      colour: "#37302a",
      hasPath: true,
    });
    const angle = degrees(steepness);
    ball.body.setLinearVelocity(new Vec2(speed * Math.cos(angle), speed * Math.sin(angle)));
    bench.watch = () => {
      const { x, y } = ball.body.getPosition();
      if (bench.facts.range !== undefined || bench.time < 0.05 || y > size / 2 + 0.015) return;
      const [start, end] = bench.cannon?.mat ?? [0, 0];
      Object.assign(bench.facts, { range: x - from, hasHit: x >= start && x <= end });
    };
  },
  readings: ({ range, hasHit }) => [
    ["Came down after", measured(range, "m")],
    ["The mat", hasHit === undefined ? "–" : hasHit ? "hit!" : "missed"],
  ],
};

const own: Experiment = {
  name: "My own",
  about: "Build what you like: pick a tool, and press where it should go.",
  dials: [],
  build(bench) {
    addThing(bench, { shape: "box", x: -1.2, y: 0.2, width: 0.4, colour: RED });
    addThing(bench, { shape: "box", x: -0.7, y: 0.2, width: 0.4, colour: YELLOW });
    addThing(bench, { shape: "ball", x: 0.4, y: 0.18, width: 0.36, colour: GREEN, bounce: 0.7 });
  },
  readings: ({ thrown }) => [["Your fastest throw", measured(thrown, "m/s", 1)]],
};

export const EXPERIMENTS = { falling, ramp, crash, cannon, pendulum, balance, own };
export type ExperimentName = keyof typeof EXPERIMENTS;

/** What falls there in each second, in metres a second more. */
export const PLANETS = { earth: 9.81, moon: 1.62, jupiter: 24.8, space: 0 };
export type PlanetName = keyof typeof PLANETS;
