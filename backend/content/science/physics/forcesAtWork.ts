import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import { choice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import {
  byLevel,
  explained,
  type Form,
  facts,
  hinted,
  type Idea,
  type Kind,
  limited,
  matchThem,
  sortThem,
  trueOrFalse,
  whichKind,
  withRule,
} from "../makers/forms.ts";
import { calculate, plain, tidy, typedNumber } from "../makers/formulas.ts";
import { mentions, writeAbout } from "../makers/written.ts";

/* ---- Gravity, friction and resistance ---- */

const helpful: Kind[] = [
  {
    name: "friction helps",
    tells: "Friction helps where something must grip or stop.",
    members: {
      "walking on a path": "Without friction your feet would slip away, as on ice.",
      "braking a bicycle": "The brake rubs on the wheel and slows it down.",
      "holding a glass": "Without friction the glass would slip through your fingers.",
      "climbing a rope": "Hands and feet need grip, and that is friction.",
      "striking a match": "Friction makes the match hot enough to burn.",
    },
  },
  {
    name: "friction gets in the way",
    tells: "Friction gets in the way where something should slide or turn easily.",
    members: {
      "skiing down a hill": "Skiers wax their skis so that they slide better.",
      "a rusty door hinge": "Oil makes the hinge turn more easily.",
      "pushing a heavy box": "Wheels under the box would make it easier.",
      "a bicycle chain": "Oil on the chain makes pedalling easier.",
    },
  },
];

const forceIdea: Idea = {
  hint: "Name the forces one by one: which way does each one push or pull?",
  rule: "Gravity pulls things down. Friction, air resistance and water resistance slow moving things.",
  ruleId: "gravity-pulls-friction-slows",
  concept:
    "Things in motion would go on for ever if nothing slowed them. On Earth there is always something that rubs.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["air resistance", "parachute", "gravity"],
      xs: [50, 78, 50],
      ys: [98, 68, 2],
      shape: "arch",
      title: "Forces on a parachute",
    },
  },
};

const surfaces = limited(2, (random) => {
  const base = randInt(90, 120, random);
  const data = [
    { label: "ice", value: base + 90 },
    { label: "wood", value: base },
    { label: "carpet", value: base - 45 },
    { label: "gravel", value: base - 62 },
  ];
  const own = {
    passage: {
      title: "How far does it roll?",
      text: "Leo lets the same toy car roll down the same ramp onto four surfaces and measures how far it goes.",
    },
    diagram: { kind: "bar", caption: "Distance in cm", data },
    visual: {
      kind: "graph",
      params: {
        kind: "bar",
        xs: [0, 1, 2, 3],
        ys: data.map(({ value }) => value),
        categories: data.map(({ label }) => label),
        yLabel: "cm",
      },
    },
  };
  return random() < 0.5
    ? choice(
        "On which surface was there the most friction?",
        "gravel",
        [
          ["ice", "The car went the farthest on ice, so hardly anything slowed it."],
          ["wood", "The car stopped sooner on other surfaces."],
          ["carpet", "Close, but on one surface the car stopped even sooner."],
        ],
        random,
        explained(
          forceIdea,
          ["More friction stops the car sooner, so look for the shortest distance."],
          { ...own, hint: "Friction slows the car. Does it go far or not?" },
        ),
      )
    : choice(
        "Leo also tries a bath towel. The car goes farther than on gravel, but not as far as on wood. Which distance fits?",
        `${base - 30} cm`,
        [
          [`${base + 20} cm`, "That is farther than on wood."],
          [`${base - 75} cm`, "That is less far than on gravel."],
          [`${base + 100} cm`, "That is even farther than on ice."],
        ],
        random,
        explained(forceIdea, [`It has to lie between ${base - 62} cm and ${base} cm.`], {
          ...own,
          hint: "Read the bars of gravel and wood.",
        }),
      );
});

/* ---- Speed ---- */

const speedIdea: Idea = {
  hint: "Speed says how far something goes in each second or each hour.",
  rule: "Speed = distance ÷ time.",
  ruleId: "speed-is-distance-over-time",
  concept: "Sharing the distance out over the time gives what is covered in one unit of it.",
  exam: {
    archetype: "Work out a speed, a distance or a time.",
    trap: "Minutes with km/h, or km with m/s: change the unit first.",
    check: "Would that be a sensible speed for a person, a car or a plane?",
    marks: 2,
    commandWord: "Calculate",
    earns: ["the right formula with the numbers in it", "the answer with its unit"],
  },
};

const travellers = [
  { who: "A cyclist", slow: 4, fast: 9 },
  { who: "A runner", slow: 3, fast: 8 },
  { who: "A swimmer", slow: 1, fast: 2 },
  { who: "A horse", slow: 8, fast: 15 },
  { who: "A skateboarder", slow: 3, fast: 7 },
] as const;

const speed =
  (choose: boolean): Form =>
  (random) => {
    const { who, slow, fast } = pick(travellers, random);
    const pace = randInt(slow, fast, random);
    const seconds = pick([5, 10, 12, 20, 25, 30, 40], random);
    const distance = pace * seconds;
    const solve = choose ? "left" : pick(["left", "top", "right"] as const, random);
    const questions = {
      left: `${who} covers ${distance} m in ${seconds} s. What is the speed in m/s?`,
      top: `${who} moves at ${pace} m/s for ${seconds} s. How many metres is that?`,
      right: `${who} moves at ${pace} m/s. How many seconds does it take to cover ${distance} m?`,
    };
    return calculate(
      speedIdea,
      {
        top: { name: "distance", unit: "m" },
        left: { name: "speed", unit: "m/s" },
        right: { name: "time", unit: "s" },
      },
      { question: questions[solve], solve, left: pace, right: seconds, choose },
      random,
    );
  };

const speedWithUnits: Form = (random) => {
  const pace = pick([12, 18, 24, 36, 48, 60, 72, 90], random);
  const minutes = pick([6, 12, 15, 18, 24, 30, 36, 45], random);
  const distance = (pace * minutes) / 60;
  if (!Number.isInteger(distance * 2)) return speedWithUnits(random);
  const solve = pick(["left", "top"] as const, random);
  const who = pace > 50 ? "A train" : pace > 30 ? "A bus" : "A cyclist";
  return calculate(
    speedIdea,
    {
      top: { name: "distance", unit: "km" },
      left: { name: "speed", unit: "km/h" },
      right: { name: "time", unit: "hours" },
    },
    {
      question:
        solve === "left"
          ? `${who} covers ${plain(distance)} km in ${minutes} minutes. What is the speed in km/h?`
          : `${who} travels at ${pace} km/h for ${minutes} minutes. How many kilometres is that?`,
      solve,
      left: pace,
      right: minutes / 60,
      before: [
        {
          say: "Turn the minutes into hours.",
          expr: `${minutes} ÷ 60`,
          value: minutes / 60,
          why: "km/h means kilometres in one hour.",
        },
      ],
      slip: [
        solve === "left" ? distance / minutes : pace * minutes,
        "You used minutes. For km/h, the time has to be in hours.",
      ],
      hint: "km/h needs hours. What part of an hour is that?",
    },
    random,
  );
};

/** A distance–time graph with a rest in the middle. */
const journey = limited(5, (random) => {
  const pace = randInt(2, 6, random);
  const back = randInt(pace + 1, pace + 4, random);
  const first = pace * 10;
  const distances = [0, first, first, first + back * 10];
  const points = distances.map((y, i) => ({ x: i * 10, xLabel: String(i * 10), y }));
  const own = {
    diagram: { kind: "line", caption: "A toy car: distance in m against time in s", data: points },
    visual: {
      kind: "graph",
      params: {
        kind: "line",
        xs: points.map(({ x }) => x),
        ys: distances,
        xLabel: "seconds",
        yLabel: "metres",
      },
      caption: "The steeper the line, the faster.",
    },
  };
  const idea = withRule(speedIdea, {
    rule: "In a distance–time graph, a steeper line means faster, and a flat one means standing still.",
    ruleId: "steeper-is-faster",
  });
  const asks = [
    () =>
      choice(
        "What does the toy car do between 10 s and 20 s?",
        "It stands still",
        [
          [
            "It moves at a steady speed",
            "A steady speed would be a sloping line: more distance every second.",
          ],
          ["It goes back", "Then the line would go down."],
          ["It gets faster", "Then the line would get steeper."],
        ],
        random,
        explained(idea, ["The distance does not change, so it is not moving."], {
          ...own,
          hint: "Does the distance grow in that time?",
        }),
      ),
    () =>
      typedNumber(
        "What is the speed of the toy car in the first 10 seconds, in m/s?",
        pace,
        "m/s",
        {
          ...explained(
            idea,
            [
              {
                say: "Read the distance at 10 s and divide by the time.",
                expr: `${first} ÷ 10`,
                value: pace,
                valueText: `${pace} m/s`,
              },
            ],
            { ...own, hint: "How far does it get in the first 10 seconds?" },
          ),
          feedback: { [first]: "That is the distance. Divide it by the time." },
        },
      ),
    () =>
      choice(
        "When is the toy car the fastest?",
        "from 20 s to 30 s",
        [
          ["from 0 s to 10 s", "The line rises there, but elsewhere it is steeper."],
          ["from 10 s to 20 s", "A flat line means standing still."],
          ["at exactly 30 s", "One point shows a distance, not a speed."],
        ],
        random,
        explained(idea, ["There the line is the steepest: the most metres in the same time."], {
          ...own,
          hint: "Look for the steepest part.",
        }),
      ),
  ];
  return pick(asks, random)();
});

/* ---- Density ---- */

const densityIdea: Idea = {
  hint: "Density says what one cubic centimetre weighs.",
  rule: "Density = mass ÷ volume.",
  ruleId: "density-is-mass-over-volume",
  concept: "Dividing by the volume makes it fair: you compare pieces of equal size.",
  exam: {
    archetype: "Find the density of an object from its mass and volume.",
    trap: "The rise of the water is the volume of the object, not its mass.",
    check: "Water has a density of 1 g/cm³. Should this float or sink?",
    marks: 2,
    commandWord: "Calculate",
    earns: ["volume from the rise of the water", "mass ÷ volume"],
  },
};

const stuff = [
  { name: "aluminium", density: 2.7 },
  { name: "iron", density: 7.9 },
  { name: "glass", density: 2.5 },
  { name: "ice", density: 0.9 },
  { name: "copper", density: 9 },
  { name: "oak", density: 0.7 },
  { name: "gold", density: 19.3 },
] as const;

const densityFormula = {
  top: { name: "mass", unit: "g" },
  left: { name: "density", unit: "g/cm³" },
  right: { name: "volume", unit: "cm³" },
};

const density =
  (choose: boolean): Form =>
  (random) => {
    const { name, density: value } = pick(stuff, random);
    const volume = pick([10, 20, 30, 50, 100], random);
    const mass = tidy(value * volume);
    const solve = choose ? "left" : pick(["left", "top", "right"] as const, random);
    const questions = {
      left: `A block of ${name} has a volume of ${volume} cm³ and a mass of ${plain(mass)} g. What is its density in g/cm³?`,
      top: `The density of ${name} is ${value} g/cm³. What is the mass of ${volume} cm³ in grams?`,
      right: `The density of ${name} is ${value} g/cm³. What is the volume of ${plain(mass)} g in cm³?`,
    };
    return calculate(
      densityIdea,
      densityFormula,
      { question: questions[solve], solve, left: value, right: volume, choose },
      random,
    );
  };

const displaced: Form = (random) => {
  const volume = pick([10, 20, 25, 40], random);
  const value = pick([2, 2.4, 2.5, 2.8, 3], random);
  const start = pick([50, 60, 100], random);
  return calculate(
    densityIdea,
    densityFormula,
    {
      question: `A stone of ${plain(value * volume)} g is lowered into a measuring cylinder. The water rises from ${start} cm³ to ${start + volume} cm³. What is the density of the stone in g/cm³?`,
      solve: "left",
      left: value,
      right: volume,
      before: [
        {
          say: "The water rises by the volume of the stone.",
          expr: `${start + volume} − ${start}`,
          value: volume,
          valueText: `${volume} cm³`,
        },
      ],
      slip: [
        (value * volume) / (start + volume),
        "You divided by all the water. Only its rise is the volume of the stone.",
      ],
      hint: "By how much does the water rise? That is how much room the stone takes up.",
    },
    random,
  );
};

const floatIdea = withRule(densityIdea, {
  rule: "A solid floats in every liquid that is denser than itself.",
  ruleId: "floats-when-less-dense",
  concept: "The liquid it pushes aside is heavier than the solid, so the solid is pushed up.",
});

const floats: Form = (random) => {
  const liquid = pick(
    [
      { name: "water", density: 1 },
      { name: "cooking oil", density: 0.92 },
      { name: "honey", density: 1.4 },
    ] as const,
    random,
  );
  const density = pick([0.2, 0.5, 0.85, 0.95, 1.2, 1.3, 1.5, 2.7], random);
  const up = density < liquid.density;
  const why = `${density} is ${up ? "less" : "more"} than ${liquid.density}, so it ${up ? "floats" : "sinks"}.`;
  return {
    type: "binary",
    question: `A solid has a density of ${density} g/cm³. The density of ${liquid.name} is ${liquid.density} g/cm³. Does the solid float or sink in ${liquid.name}?`,
    options: ["It floats", "It sinks"],
    answer: up ? "It floats" : "It sinks",
    feedback: { [up ? "It sinks" : "It floats"]: why },
    ...explained(floatIdea, [why], {
      hint: "Which one is heavier for the same size: the solid or the liquid?",
      visual: {
        kind: "number-line",
        params: { min: 0, max: 3, mark: density, step: 0.5 },
        caption: `Below ${liquid.density} it floats, above it sinks.`,
      },
    }),
  };
};

export const forcesAtWorkTopic: Topic = {
  id: "forces-at-work",
  title: "Forces at work",
  year: 7,
  emoji: "🚴",
  intro:
    "Why does a feather fall slowly, a steel ship float and a cyclist bend low? A few forces and two divisions give the answer.",
  skills: [
    {
      id: "gravity-and-friction",
      label: "Gravity, friction and air resistance",
      year: 5,
      emoji: "🪂",
      needs: ["pushes-and-pulls"],
      make: byLevel(
        [
          sortThem(hinted(forceIdea, "What would happen on slippery ice?"), helpful, {
            ask: "Does friction help here, or does it get in the way?",
            count: 4,
          }),
          whichKind(
            hinted(forceIdea, "What would happen on slippery ice?"),
            helpful,
            (doing) => `Think of this: ${doing}. What does friction do?`,
          ),
        ],
        [
          whichKind(
            hinted(forceIdea, "What would happen on slippery ice?"),
            helpful,
            (doing) => `Think of this: ${doing}. What does friction do?`,
          ),
          matchThem(
            forceIdea,
            {
              pairs: {
                gravity: "pulls an apple down from the tree",
                friction: "stops a sliding book",
                "air resistance": "slows a parachute",
                "water resistance": "makes wading hard work",
                "the push of a motor": "speeds up a car",
              },
              says: (force, does) => `${capitalise(force)} ${does}.`,
            },
            { ask: "Match each force with what it does.", count: 4 },
          ),
          surfaces,
          facts(forceIdea, [
            {
              ask: "A sheet of paper and the same paper crumpled into a ball fall together. Which one lands first?",
              answer: "the ball",
              wrong: [
                ["the flat sheet", "It meets much more air on its way, and that slows it."],
                ["both together", "Without air they would. Here the flat sheet is held up more."],
                ["the heavier one", "It is the same paper, so both weigh the same."],
              ],
              why: "The ball has less air to push aside, so it is slowed less.",
              hint: "Which one has to push more air aside?",
            },
            {
              ask: "A hammer and a feather are dropped on the Moon, where there is no air. What happens?",
              answer: "They land together",
              wrong: [
                [
                  "The hammer lands first",
                  "On Earth it is the air that holds the feather up. On the Moon there is none.",
                ],
                ["Both float away", "The Moon has gravity too, only weaker than Earth."],
                ["The feather lands first", "Nothing makes the feather faster."],
              ],
              why: "Gravity speeds up all things equally. An astronaut tried it in 1971.",
              hint: "What holds a feather up on Earth?",
            },
            {
              ask: "Why do fish and submarines have a pointed, smooth shape?",
              answer: "So that they slip through the water",
              wrong: [
                ["So that they sink", "The shape does not decide whether they sink."],
                ["So that gravity has less pull on them", "Gravity does not care about the shape."],
                ["So that they stay warm", "The shape is about moving, not about warmth."],
              ],
              why: "A streamlined shape pushes less water aside, so there is less water resistance.",
              hint: "What pushes against you when you swim?",
            },
            {
              ask: "A ball rolls over the grass and stops by itself. What stopped it?",
              answer: "friction with the grass",
              wrong: [
                [
                  "It ran out of force",
                  "A rolling ball does not carry force with it. Something slowed it.",
                ],
                ["gravity", "Gravity pulls it down, not backwards."],
                ["nothing: things stop by themselves", "On smooth ice it would go much farther."],
              ],
              why: "The grass rubs against the ball all the time and slows it down.",
            },
          ]),
        ],
        [
          facts(forceIdea, [
            {
              ask: "Ben's mass is 40 kg on Earth. What is it on the Moon?",
              answer: "40 kg",
              wrong: [
                [
                  "about 7 kg",
                  "His weight is about a sixth there. His mass, the amount of Ben, stays the same.",
                ],
                ["0 kg", "Ben is still all there."],
                ["240 kg", "Nothing is added to him on the way."],
              ],
              why: "Mass is how much there is of you. Weight is how hard gravity pulls on it.",
              hint: "Is there less of Ben on the Moon?",
            },
            {
              ask: "A skydiver falls at a steady speed. What is true of the forces on her?",
              answer: "They are balanced",
              wrong: [
                ["There are none", "Gravity still pulls, and the air still pushes."],
                ["Her weight is larger", "Then she would get faster."],
                ["Air resistance is larger", "Then she would get slower."],
              ],
              why: "When forces are balanced, the speed does not change.",
              hint: "Her speed does not change. What does that say about the forces?",
            },
            {
              ask: "A small gear with 10 teeth turns a large one with 20 teeth. How does the large gear turn?",
              answer: "half as fast",
              wrong: [
                [
                  "twice as fast",
                  "The large one has more teeth to push round, so it needs longer.",
                ],
                [
                  "just as fast",
                  "For each full turn of the small gear, only 10 of 20 teeth have moved.",
                ],
                [
                  "in the same direction and faster",
                  "Gears that touch turn in opposite directions.",
                ],
              ],
              why: "After one turn of the small gear, the large one has made half a turn, but with more force.",
              hint: "How many teeth move on when the small gear turns once?",
            },
          ]),
          surfaces,
          trueOrFalse(forceIdea, [
            [
              "Heavy things always fall faster than light ones.",
              false,
              "Without air, all things fall equally fast.",
              "In your mind, drop a big stone and a small one side by side.",
            ],
            [
              "There is friction even in water and in air.",
              true,
              "It is called water resistance and air resistance.",
              "How does it feel to run through water?",
            ],
            [
              "A long lever helps you to lift a heavy stone.",
              true,
              "You push less hard, but over a longer way.",
              "Think of a seesaw. Where do you sit to lift somebody heavy?",
            ],
            [
              "There is no gravity on the Moon.",
              false,
              "There is about a sixth of what we have on Earth.",
              "What happens when an astronaut jumps there?",
            ],
            [
              "A book on a table has no forces on it.",
              false,
              "Gravity pulls it down, and the table pushes it up equally hard.",
            ],
          ]),
          writeAbout(forceIdea, [
            {
              ask: "Explain how a parachute helps a person to land safely.",
              model:
                "The open parachute has a large area and catches a lot of air. The air resistance slows the person down, so they land gently.",
              minWords: 12,
              criteria: [
                mentions("air", "Air resistance", "Name the force, or say what the air does.", [
                  "air resistance/push/drag/hold/stop/slow/fill/catch/trap/lift/support up/it/parachute/slow/under/against/person/them/you/inside/underneath/fall/material",
                  "air_resistance",
                  "drag",
                  "upthrust",
                  "air hold/keep you/them/it/back/up",
                  "hold you/them/person back/up & air",
                  "catch/trap/against/full_of/resist/fill/collect/grab/scoop air",
                  "air under/underneath/inside get/trap/push/hold/slow/stop/can",
                  "?air/resistance/wind/drag/push/catch/fill/trap/big/wide/umbrella",
                ]),
                mentions("slow", "The fall is slower", "Say how that changes the fall.", [
                  "slow person/them/you/him/her/fall/speed/descent",
                  "slow down/it_down & air/fall/land/parachute",
                  "fall/float/come/go/drop/down/descend slow/gentle/soft",
                  "come/go/float/land/fall/drop down slow/gentle/soft",
                  "slow/gentle/steady fall/land/float/speed/come/down/drop",
                  "?land soft/gentle/light",
                  "~not/dont/doesnt/stop/cant/wont/isnt/less/instead/without/wouldnt fast/hard/speed/crash/hurt/smash/splat/injure/break",
                  "reduce/lower/decrease/less speed/force/velocity",
                  "brake/brakes/braking you/them/him/her/it/the/person/fall",
                  "like brake/brakes",
                  "speed/velocity reduce/lower/decrease/less/down/slow/drop",
                  "?slow/gentle/soft/float/speed/less/fast/safe/bump/splat/smash/break/crash/touch/hard",
                ]),
              ],
              wrong: [
                "make/so/help person/them/you fall/go/land/drop faster",
                "less_air/lighter_than_air",
                "takes_away/remove/reduce/less/no/cut air_resistance",
                "takes_away/push the_air",
                "gravity off/stop/disappear",
                "stop/turn/remove/cancel/block gravity",
                "pull down quick/hard",
                "parachute/it heavy/heavier",
                "parachute soft/cushion/pillow/bouncy",
                "parachute/it back_up/to_the_plane/to_the_sky",
                "engine/motor",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "measuring-speed",
      label: "Speed and motion",
      year: 7,
      emoji: "🏃",
      needs: ["gravity-and-friction"],
      make: byLevel(
        [speed(true)],
        [speed(false), journey],
        [speedWithUnits, journey, speed(false)],
      ),
    },
    {
      id: "density-and-floating",
      label: "Density",
      year: 8,
      emoji: "🚢",
      needs: ["measuring-speed"],
      make: byLevel(
        [density(true), floats],
        [density(false), floats],
        [
          displaced,
          density(false),
          facts(densityIdea, [
            {
              ask: "A steel ship floats, although steel is denser than water. Why?",
              answer: "Most of its volume is air",
              wrong: [
                ["Steel gets lighter in the sea", "The mass of the steel stays the same."],
                ["Salt water holds everything up", "A steel nail sinks in salt water."],
                ["Ships are always moving", "A ship floats in harbour as well."],
              ],
              why: "What counts is the whole mass over the whole volume, and most of that volume is air.",
              hint: "What is inside the ship?",
              visual: {
                kind: "formula-triangle",
                params: { top: "mass", left: "density", right: "volume", solveFor: "left" },
              },
            },
            {
              ask: "A bar of chocolate is broken in half. What happens to its density?",
              answer: "It stays the same",
              wrong: [
                ["It is halved", "The mass is halved, but so is the volume."],
                ["It becomes twice as high", "Both pieces are the same chocolate as before."],
                ["It falls to zero", "There is still chocolate, and it still has mass."],
              ],
              why: "Half the mass over half the volume gives the same number.",
              hint: "What happens to the mass, and what happens to the volume?",
              visual: {
                kind: "formula-triangle",
                params: { top: "mass", left: "density", right: "volume", solveFor: "left" },
              },
            },
          ]),
        ],
      ),
    },
  ],
};
