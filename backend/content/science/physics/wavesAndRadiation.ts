import { pick, randInt } from "../../../../src/core/random.ts";
import { curveOf } from "../../curve.ts";
import { choice } from "../../make.ts";
import { power } from "../../maths/numberTools/words.ts";
import type { Topic } from "../../types.ts";
import { wave } from "../drawings/wave.ts";
import {
  byLevel,
  explained,
  type Form,
  facts,
  type Idea,
  inOrder,
  type Kind,
  sortThem,
  trueOrFalse,
  whichKind,
  withRule,
} from "../makers/forms.ts";
import { calculate, plain, tidy, typedNumber } from "../makers/formulas.ts";
import { findThePart, nameThePart } from "../makers/pictures.ts";
import { mentions, writeAbout } from "../makers/written.ts";

/* ---- Waves ---- */

const waveIdea: Idea = {
  hint: "Frequency says how many waves pass in a second. Each of them is one wavelength long.",
  rule: "Wave speed = frequency × wavelength.",
  ruleId: "wave-speed-is-frequency-times-wavelength",
  concept: "In one second as many wavelengths pass as the frequency says, so multiply them.",
  visual: {
    kind: "formula-triangle",
    params: { top: "wave speed", left: "frequency", right: "wavelength", solveFor: "top" },
  },
};

const wavePartsIdea: Idea = {
  hint: "Start at the line in the middle, where the water would lie still.",
  rule: "The amplitude reaches from the middle to a crest, the wavelength from one crest to the next.",
  ruleId: "parts-of-a-wave",
  concept: "One says how strong a wave is, the other how long it is.",
};

const waveKindIdea: Idea = {
  hint: "Does the material move across the way of the wave, or along it?",
  rule: "Transverse waves move across their way, longitudinal waves along it.",
  ruleId: "transverse-and-longitudinal",
  concept: "A rope can be shaken sideways. Air can only be squeezed and stretched.",
  visual: {
    kind: "graph",
    params: {
      kind: "line",
      ...curveOf(0, 2, (x) => Math.sin(2 * Math.PI * x)),
      xLabel: "way of the wave",
      yLabel: "movement",
      title: "A transverse wave",
    },
  },
};

const spectrumIdea: Idea = {
  hint: "Radio waves can be as long as a house. Gamma rays are shorter than an atom.",
  rule: "All electromagnetic waves are equally fast in empty space. The shorter the wave, the higher its frequency.",
  ruleId: "electromagnetic-spectrum",
  concept:
    "Speed is frequency × wavelength. With the same speed, one has to fall when the other rises.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["radio", "infrared", "light", "X-rays"],
      title: "Shorter and shorter",
    },
  },
};

const waveKinds: Kind[] = [
  {
    name: "transverse",
    tells: "In a transverse wave the movement is across the direction of travel.",
    members: {
      light: "Light and all other electromagnetic waves are transverse.",
      "a ripple on water": "The water moves up and down while the ripple moves on.",
      "a wave along a shaken rope": "The rope moves up and down while the wave runs along it.",
      "radio waves": "Radio waves are electromagnetic, so they are transverse.",
    },
  },
  {
    name: "longitudinal",
    tells: "In a longitudinal wave the movement is back and forth along the direction of travel.",
    members: {
      sound: "Sound squeezes and stretches the air along its way.",
      ultrasound: "Ultrasound is sound too high for us to hear.",
      "a push along a slinky spring": "The coils move back and forth along the spring.",
    },
  },
];

const waveSpeed: Form = (random) => {
  const frequency = pick([2, 4, 5, 10, 20, 50, 100], random);
  const length = pick([0.2, 0.5, 1.5, 2, 3, 4], random);
  const solve = pick(["top", "left", "right"] as const, random);
  const result = tidy(frequency * length);
  const questions = {
    top: `Waves have a frequency of ${frequency} Hz and a wavelength of ${length} m. What is their speed in m/s?`,
    left: `Waves move at ${result} m/s and have a wavelength of ${length} m. What is their frequency in Hz?`,
    right: `Waves move at ${result} m/s with a frequency of ${frequency} Hz. What is their wavelength in metres?`,
  };
  return calculate(
    waveIdea,
    {
      top: { name: "wave speed", unit: "m/s" },
      left: { name: "frequency", unit: "Hz" },
      right: { name: "wavelength", unit: "m" },
    },
    { question: questions[solve], solve, left: frequency, right: length },
    random,
  );
};

const echo: Form = (random) => {
  const speed = pick([340, 1500], random);
  const seconds = pick([0.2, 0.4, 0.6, 1, 2], random);
  const distance = tidy((speed * seconds) / 2);
  return typedNumber(
    speed === 340
      ? `You clap in front of a cliff and hear the echo after ${seconds} s. Sound travels at 340 m/s in air. How far away is the cliff, in metres?`
      : `A ship sends sound down to the sea bed and hears the echo after ${seconds} s. Sound travels at 1500 m/s in water. How deep is the sea, in metres?`,
    distance,
    "m",
    {
      ...explained(
        {
          ...waveIdea,
          rule: "An echo travels there and back, so halve the distance.",
          ruleId: "echo-goes-there-and-back",
        },
        [
          {
            say: "Find the whole way of the sound.",
            expr: `${speed} × ${seconds}`,
            value: tidy(speed * seconds),
          },
          {
            say: "Halve it, because the sound goes there and back.",
            expr: `${plain(tidy(speed * seconds))} ÷ 2`,
            value: distance,
            valueText: `${plain(distance)} m`,
          },
        ],
        {
          hint: "Which way does the sound go in that time?",
          visual: {
            kind: "formula-triangle",
            params: { top: "distance", left: "speed", right: "time", solveFor: "top" },
          },
        },
      ),
      feedback: { [plain(tidy(speed * seconds))]: "That is the way there and back. Halve it." },
    },
  );
};

/* ---- Half-life ---- */

const decayIdea: Idea = {
  hint: "Count the half-lives first. Then halve that many times.",
  rule: "In each half-life, half of the radioactive nuclei that are left decay.",
  ruleId: "half-life-halves-what-is-left",
  concept:
    "Nobody can say when one nucleus decays. But each has the same chance, so of many, half go in the same time.",
  visual: {
    kind: "graph",
    params: {
      kind: "line",
      ...curveOf(0, 4, (halvings) => 100 / 2 ** halvings),
      xLabel: "half-lives",
      yLabel: "per cent left",
    },
  },
  exam: {
    archetype: "Find the half-life or the activity after some time.",
    trap: "After two half-lives a quarter is left, not nothing.",
    check: "Halve step by step and count the arrows.",
    marks: 2,
    commandWord: "Determine",
    earns: ["the number of half-lives", "the halving"],
  },
};

function decayVisual(start: number, halfLife: number, unit: string, halvings: number) {
  return {
    kind: "graph",
    params: {
      kind: "line",
      ...curveOf(0, 4 * halfLife, (time) => start / 2 ** (time / halfLife)),
      xLabel: unit,
      yLabel: "activity",
      markX: halvings * halfLife,
      markY: start / 2 ** halvings,
    },
  };
}

const samples = [
  { name: "iodine-131", halfLife: 8, unit: "days" },
  { name: "technetium-99m", halfLife: 6, unit: "hours" },
  { name: "cobalt-60", halfLife: 5, unit: "years" },
  { name: "caesium-137", halfLife: 30, unit: "years" },
] as const;

const decay =
  (wanted: "activity" | "half-life" | "time"): Form =>
  (random) => {
    const { name, halfLife, unit } = pick(samples, random);
    const halvings = wanted === "activity" ? randInt(1, 3, random) : randInt(2, 4, random);
    const left = pick([10, 20, 25, 50, 100], random);
    const start = left * 2 ** halvings;
    const time = halvings * halfLife;
    const chain = Array.from({ length: halvings + 1 }, (_, i) => plain(start / 2 ** i)).join(" → ");
    const cases = {
      activity: {
        question: `The half-life of ${name} is about ${halfLife} ${unit}. A sample has an activity of ${plain(start)} Bq. What is the activity after ${time} ${unit}, in Bq?`,
        value: left,
        unit: "Bq",
        steps: [
          { say: "Count the half-lives.", expr: `${time} ÷ ${halfLife}`, value: halvings },
          {
            say: `Halve ${halvings === 1 ? "once" : `${halvings} times`}.`,
            expr: `${plain(start)} ÷ ${2 ** halvings}`,
            value: left,
            valueText: `${left} Bq`,
            why: `${chain}.`,
          },
        ],
        feedback: {
          [plain(start / 2)]: "That is after one half-life.",
          ...(halvings > 1
            ? {
                [plain(tidy(start / halvings))]:
                  "You divided by the number of half-lives. Halve each time instead.",
              }
            : {}),
          "0": "Something is always left: each time only half of the rest decays.",
        },
      },
      "half-life": {
        question: `The activity of a sample falls from ${plain(start)} Bq to ${left} Bq in ${time} ${unit}. What is the half-life in ${unit}?`,
        value: halfLife,
        unit,
        steps: [
          `Halve until you get there, and count the arrows: ${chain}.`,
          {
            say: "Share the time out.",
            expr: `${time} ÷ ${halvings}`,
            value: halfLife,
            valueText: `${halfLife} ${unit}`,
          },
        ],
        feedback: {
          [time / 2]:
            "Half of the time is not the half-life, unless there were exactly two of them.",
          [time]: "In that time it halved more than once.",
        },
      },
      time: {
        question: `The half-life of ${name} is about ${halfLife} ${unit}. How many ${unit} does it take until only 1/${2 ** halvings} of a sample is left?`,
        value: time,
        unit,
        steps: [
          `Halve 1 until you reach 1/${2 ** halvings}. That takes ${halvings} half-lives.`,
          {
            say: "Multiply by the half-life.",
            expr: `${halvings} × ${halfLife}`,
            value: time,
            valueText: `${time} ${unit}`,
          },
        ],
        feedback: {
          [2 ** halvings * halfLife]:
            `You multiplied by ${2 ** halvings}. Count how many times it is halved.`,
        },
      },
    };
    const { question, value, unit: answerUnit, steps, feedback } = cases[wanted];
    return typedNumber(question, value, answerUnit, {
      ...explained(decayIdea, steps, { visual: decayVisual(start, halfLife, unit, halvings) }),
      feedback: feedback as Record<string, string>,
    });
  };

const rayIdea: Idea = {
  hint: "The bigger the particle, the sooner it is stopped.",
  rule: "Paper stops alpha, thin aluminium stops beta, and thick lead weakens gamma.",
  ruleId: "what-stops-radiation",
  concept:
    "Alpha is large and charged, so it bumps into everything. Gamma has neither charge nor mass.",
  visual: {
    kind: "graph",
    params: {
      kind: "bar",
      xs: [0, 1, 2],
      ys: [1, 2, 3],
      categories: ["alpha", "beta", "gamma"],
      yLabel: "how far it gets",
    },
  },
};

const rays: Kind[] = [
  {
    name: "alpha",
    tells: "Alpha particles are stopped by a sheet of paper.",
    members: {
      "a helium nucleus": "An alpha particle is two protons and two neutrons: a helium nucleus.",
      "stopped by paper": "Alpha is the largest, so it gets the least far.",
    },
  },
  {
    name: "beta",
    tells: "Beta particles are stopped by a few millimetres of aluminium.",
    members: {
      "a fast electron": "A neutron turns into a proton and throws out an electron.",
      "stopped by thin aluminium":
        "Beta goes through paper, but not through a few millimetres of aluminium.",
    },
  },
  {
    name: "gamma",
    tells: "Gamma rays are only weakened by thick lead.",
    members: {
      "an electromagnetic wave": "Gamma is a wave without mass or charge.",
      "weakened only by thick lead": "Gamma goes the farthest of the three.",
    },
  },
];

/* ---- Equations of motion ---- */

const motionIdea: Idea = {
  hint: "List what you know and what you want: s, u, v, a and t. Which equation has just those?",
  rule: "v = u + at and s = ut + ½at² for constant acceleration.",
  ruleId: "equations-of-motion",
  concept:
    "The speed grows by a every second. The distance is the area under the speed–time graph: a rectangle ut and a triangle ½at².",
  exam: {
    archetype: "Choose and use an equation of motion.",
    trap: "“From rest” means u = 0, and slowing down means a negative a.",
    check: "Have you listed s, u, v, a and t before choosing?",
    marks: 3,
    commandWord: "Calculate",
    earns: ["the right equation", "the numbers in it", "the answer with its unit"],
  },
};

const motion =
  (hard: boolean): Form =>
  (random) => {
    const u = hard ? randInt(2, 12, random) : 0;
    const a = pick([1, 2, 3, 4, 5], random);
    const t = pick([2, 4, 6, 8, 10], random);
    const v = u + a * t;
    const s = u * t + (a * t * t) / 2;
    const vehicle = a < 3 ? "train" : "racing car";
    const start =
      u === 0 ? `A ${vehicle} starts from rest and` : `A ${vehicle} moves at ${u} m/s and then`;
    const visual = {
      kind: "graph",
      params: { kind: "line", xs: [0, t], ys: [u, v], xLabel: "seconds", yLabel: "m/s" },
      caption: "The distance is the area under the line.",
    };
    const forms = [
      () =>
        typedNumber(
          `${start} accelerates at ${a} m/s² for ${t} s. What is its final speed in m/s?`,
          v,
          "m/s",
          {
            ...explained(
              motionIdea,
              [
                {
                  say: "You know u, a and t and want v.",
                  expr: `${u} + ${a} × ${t}`,
                  value: v,
                  valueText: `${v} m/s`,
                },
              ],
              { visual },
            ),
            feedback: {
              [a * t]: "That is the gain in speed. Add the speed at the start.",
              [s]: "That is the distance.",
            },
          },
        ),
      () =>
        typedNumber(
          `${start} accelerates at ${a} m/s² for ${t} s. How far does it travel in that time, in metres?`,
          s,
          "m",
          {
            ...explained(
              motionIdea,
              [
                {
                  say: "You know u, a and t and want s.",
                  expr: `${u} × ${t} + ½ × ${a} × ${t}²`,
                  value: s,
                  valueText: `${s} m`,
                },
              ],
              { visual },
            ),
            feedback: {
              [v * t]: "It does not move at its final speed all the time.",
              [u * t + a * t * t]: "You left out the ½.",
              [u * t + (a * t) / 2]: "The time is squared.",
            },
          },
        ),
      () =>
        typedNumber(
          `A ${vehicle} speeds up from ${u} m/s to ${v} m/s in ${t} s. What is its acceleration in m/s²?`,
          a,
          "m/s²",
          {
            ...explained(
              motionIdea,
              [
                {
                  say: "Divide the change of speed by the time.",
                  expr: `(${v} − ${u}) ÷ ${t}`,
                  value: a,
                  valueText: `${a} m/s²`,
                },
              ],
              { visual },
            ),
            feedback: { [plain(tidy(v / t))]: "Use the change of speed, not the final speed." },
          },
        ),
    ];
    const squared = () =>
      typedNumber(
        `${start} accelerates at ${a} m/s² over ${plain(s)} m. What is its final speed in m/s?`,
        v,
        "m/s",
        {
          ...explained(
            withRule(motionIdea, {
              rule: "v² = u² + 2as when the time is not known.",
              ruleId: "v-squared-equation",
            }),
            [
              {
                say: "You know u, a and s and want v, so use v² = u² + 2as.",
                expr: `√(${u}² + 2 × ${a} × ${plain(s)})`,
                value: v,
                valueText: `${v} m/s`,
              },
            ],
            { visual },
          ),
          feedback: { [plain(v * v)]: "That is v². Take the square root." },
        },
      );
    return pick(hard ? [...forms, squared, squared] : forms, random)();
  };

const newton: Form = (random) => {
  const mass = pick([2, 5, 10, 50, 800, 1200], random);
  const a = pick([0.5, 1.5, 2, 3, 4], random);
  const force = tidy(mass * a);
  const solve = pick(["top", "left", "right"] as const, random);
  const questions = {
    top: `What resultant force gives ${plain(mass)} kg an acceleration of ${a} m/s²? Answer in newtons.`,
    left: `A resultant force of ${plain(force)} N gives an object an acceleration of ${a} m/s². What is its mass in kg?`,
    right: `A resultant force of ${plain(force)} N acts on ${plain(mass)} kg. What is the acceleration in m/s²?`,
  };
  return calculate(
    withRule(motionIdea, {
      hint: "Only the resultant force counts: what is left when opposite forces cancel.",
      rule: "Force = mass × acceleration.",
      ruleId: "force-is-mass-times-acceleration",
      concept: "More mass is harder to speed up, so it needs more force for the same acceleration.",
    }),
    {
      top: { name: "force", unit: "N" },
      left: { name: "mass", unit: "kg" },
      right: { name: "acceleration", unit: "m/s²" },
    },
    { question: questions[solve], solve, left: mass, right: a },
    random,
  );
};

/* ---- Photons ---- */

const photonIdea: Idea = {
  hint: "One photon can give its energy to one electron only.",
  rule: "Photon energy = work function + greatest kinetic energy of the electron.",
  ruleId: "photoelectric-equation",
  concept:
    "An electron needs a certain energy to leave the metal. Whatever the photon brings beyond that becomes movement.",
  visual: {
    kind: "part-whole",
    params: { whole: 5, parts: [3, 2], labels: ["to get out", "to move"], unit: "eV" },
    caption: "One photon of 5 eV, one electron.",
  },
  exam: {
    archetype: "Explain why dim ultraviolet light frees electrons and bright red light does not.",
    trap: "Brightness is the number of photons, not the energy of each.",
    check: "Have you said that one photon acts on one electron?",
    marks: 3,
    commandWord: "Explain",
    earns: [
      "one photon, one electron",
      "energy depends on frequency",
      "it must exceed the work function",
    ],
  },
};

const photoelectric: Form = (random) => {
  const { metal, work } = pick(
    [
      { metal: "caesium", work: 2.1 },
      { metal: "sodium", work: 2.3 },
      { metal: "zinc", work: 4.3 },
      { metal: "magnesium", work: 3.7 },
    ],
    random,
  );
  const kinetic = randInt(3, 30, random) / 10;
  const photon = tidy(work + kinetic);
  const wanted = pick(["kinetic", "kinetic", "work"] as const, random);
  return typedNumber(
    wanted === "kinetic"
      ? `Photons of ${photon} eV fall on ${metal}, whose work function is ${work} eV. What is the greatest kinetic energy of the electrons, in eV?`
      : `Photons of ${photon} eV free electrons from a metal. The fastest ones have ${kinetic} eV. What is the work function in eV?`,
    wanted === "kinetic" ? kinetic : work,
    "eV",
    {
      ...explained(
        photonIdea,
        [
          {
            say:
              wanted === "kinetic"
                ? "Take the work function from the photon energy."
                : "What does not become movement was needed to get out.",
            expr: wanted === "kinetic" ? `${photon} − ${work}` : `${photon} − ${kinetic}`,
            value: wanted === "kinetic" ? kinetic : work,
          },
        ],
        {
          visual: {
            kind: "part-whole",
            params: {
              whole: photon,
              parts: [work, kinetic],
              labels: ["work function", "kinetic energy"],
              unit: "eV",
            },
          },
        },
      ),
      feedback: {
        [plain(tidy(photon + (wanted === "kinetic" ? work : kinetic)))]:
          "You added. The photon energy is the whole, and you want a part of it.",
      },
    },
  );
};

const PLANCK = 6.63e-34;

/** An energy in standard form, to three figures. */
function joules(energy: number): string {
  const [digits, index] = energy.toExponential(2).split("e");
  return `${digits} × ${power(10, Number(index))} J`;
}

const photonEnergy: Form = (random) => {
  const [digits, index] = pick(
    [
      [5.5, 14],
      [6, 14],
      [7.5, 14],
      [8, 14],
      [1.1, 15],
      [1.2, 15],
      [1.4, 15],
    ] as const,
    random,
  );
  const ten = power(10, index);
  const energy = PLANCK * digits * 10 ** index;
  return choice(
    `What is the energy of a photon with a frequency of ${digits} × ${ten} Hz? (h = 6.63 × 10⁻³⁴ J s)`,
    joules(energy),
    [
      [
        joules(energy / 10),
        `10⁻³⁴ × ${ten} is ${power(10, index - 34)}. Is the number in front between 1 and 10?`,
      ],
      [joules(PLANCK / (digits * 10 ** index)), "You divided. The energy is h × f."],
      [joules(PLANCK * digits), `You left out the ${ten}.`],
    ],
    random,
    explained(
      withRule(photonIdea, {
        hint: "Multiply the numbers, then add the powers of ten.",
        rule: "Photon energy = Planck constant × frequency.",
        ruleId: "photon-energy-is-h-f",
        concept: "Light comes in packets, and those of a higher frequency carry more energy.",
      }),
      [
        {
          say: "Multiply the Planck constant by the frequency.",
          expr: `6.63 × 10⁻³⁴ × ${digits} × ${ten}`,
          value: joules(energy),
        },
      ],
      {
        visual: {
          kind: "formula-triangle",
          params: { top: "energy", left: "h", right: "frequency", solveFor: "top", unit: "J" },
        },
      },
    ),
  );
};

export const wavesAndRadiationTopic: Topic = {
  id: "waves-motion-and-radiation",
  title: "Waves, motion and radiation",
  year: 12,
  emoji: "🌊",
  intro:
    "The same few equations describe ripples, radio, racing cars and the light of stars. Learn to pick the right one.",
  skills: [
    {
      id: "waves",
      label: "Waves",
      year: 10,
      emoji: "🌊",
      needs: ["measuring-speed", "sound"],
      tier: "both",
      make: byLevel(
        [
          nameThePart(wavePartsIdea, wave, "What is marked in this wave?"),
          findThePart(wavePartsIdea, wave, ({ name }) => `Press the ${name}.`),
          sortThem(waveKindIdea, waveKinds, { ask: "Transverse or longitudinal?", count: 4 }),
        ],
        [
          waveSpeed,
          whichKind(waveKindIdea, waveKinds, (one) => `Transverse or longitudinal: ${one}?`),
        ],
        [
          echo,
          waveSpeed,
          inOrder(spectrumIdea, [
            {
              ask: "Put these waves in order of wavelength.",
              items: [
                "radio waves",
                "microwaves",
                "infrared",
                "visible light",
                "ultraviolet",
                "X-rays",
                "gamma rays",
              ],
              count: 5,
              leftLabel: "longest",
              rightLabel: "shortest",
              why: "All of them travel at the speed of light. The shorter the wave, the higher its frequency.",
            },
          ]),
        ],
      ),
    },
    {
      id: "half-life",
      label: "Radioactivity and half-life",
      year: 11,
      emoji: "☢️",
      needs: ["inside-the-atom"],
      tier: "both",
      make: byLevel(
        [decay("activity"), sortThem(rayIdea, rays, { ask: "Alpha, beta or gamma?", count: 4 })],
        [decay("half-life"), decay("activity")],
        [
          decay("time"),
          decay("half-life"),
          facts(decayIdea, [
            {
              ask: "Which source is best to swallow for a scan of the body?",
              answer: "gamma, with a half-life of some hours",
              wrong: [
                [
                  "alpha, with a half-life of some hours",
                  "Alpha does not get out of the body, and it does great damage inside.",
                ],
                [
                  "gamma, with a half-life of some years",
                  "The patient would be radioactive for years.",
                ],
                [
                  "beta, with a half-life of one second",
                  "It would be gone before the scan begins.",
                ],
              ],
              why: "Gamma gets out to the camera, and after a day or two hardly any is left.",
              hint: "It has to get out of the body, and it must not last for long.",
            },
            {
              ask: "In smoke alarms there is an alpha source. Why is it safe in a ceiling?",
              answer: "A little air stops alpha particles",
              wrong: [
                [
                  "Alpha particles are harmless",
                  "Inside the body they are the most harmful of all.",
                ],
                ["The ceiling absorbs them", "They do not even reach the ceiling."],
                [
                  "The source has decayed before anyone buys it",
                  "Its half-life is over 400 years, so that it lasts.",
                ],
              ],
              why: "They are stopped by a little air or by the plastic case.",
              hint: "How little is enough to stop alpha particles?",
            },
          ]),
          trueOrFalse(decayIdea, [
            [
              "After two half-lives all nuclei have decayed.",
              false,
              "A quarter is left: half of a half.",
            ],
            [
              "Heating a source makes it decay faster.",
              false,
              "Nothing from outside changes the half-life.",
              "Which part of the atom decays: the shells or the nucleus?",
            ],
            [
              "Being irradiated makes you radioactive.",
              false,
              "Only contamination does, when radioactive atoms get on you or into you.",
              "Think of somebody who has just had an X-ray.",
            ],
            [
              "Beta decay raises the atomic number by one.",
              true,
              "A neutron turns into a proton, and the electron flies off.",
              "What does a neutron turn into?",
            ],
          ]),
        ],
      ),
    },
    {
      id: "equations-of-motion",
      label: "Force and equations of motion",
      year: 12,
      emoji: "🏎️",
      needs: ["measuring-speed"],
      make: byLevel([motion(false), newton], [motion(false), motion(true), newton], [motion(true)]),
    },
    {
      id: "photons",
      label: "Photons and the photoelectric effect",
      year: 13,
      emoji: "✨",
      needs: ["waves", "inside-the-atom"],
      make: byLevel(
        [photonEnergy, photoelectric],
        [photoelectric, photonEnergy],
        [
          photoelectric,
          facts(photonIdea, [
            {
              ask: "Ultraviolet light frees electrons from zinc. The light is made twice as bright. What changes?",
              answer: "Twice as many electrons leave each second",
              wrong: [
                [
                  "The electrons leave with more energy",
                  "Each photon has the same energy as before. There are only more of them.",
                ],
                ["The work function falls", "It belongs to the metal, not to the light."],
                ["Nothing", "There are more photons, and each can free an electron."],
              ],
              why: "Brighter light of the same colour has more photons, not stronger ones.",
            },
            {
              ask: "Red light frees no electrons from a metal. What could?",
              answer: "light of a higher frequency",
              wrong: [
                ["brighter red light", "More photons do not help if each one is too weak."],
                [
                  "red light for a longer time",
                  "An electron cannot save up the energy of several photons.",
                ],
                ["light of a longer wavelength", "A longer wavelength means even less energy."],
              ],
              why: "Each photon has to bring at least the work function, and its energy grows with the frequency.",
            },
            {
              ask: "What shows that electrons behave like waves?",
              answer: "They can be diffracted",
              wrong: [
                ["They are deflected by a magnet", "That shows their charge."],
                ["They are freed by light", "That shows that light comes in packets."],
                ["They have mass", "Mass belongs to particles."],
              ],
              why: "Rings of bright and dark come from waves that add up and cancel.",
              hint: "What can waves do at a narrow gap that balls cannot?",
            },
          ]),
          writeAbout(photonIdea, [
            {
              ask: "Explain why there is a threshold frequency in the photoelectric effect.",
              model:
                "Light comes in photons, and each photon gives its energy to one electron. The energy of a photon depends on its frequency. Below the threshold frequency it is less than the work function, so no electron can leave the metal.",
              minWords: 30,
              maxWords: 150,
              criteria: [
                mentions(
                  "photon",
                  "One photon, one electron",
                  "Say how light gives its energy to electrons.",
                  [
                    "one/single/each/per/every/1/individual electron/photon one/single/each/photon/electron/energy/gives/absorb/interact/by/can/to/hit/at",
                    "photon absorb/give/hit/transfer/pass/collide/free/knock electron/energy",
                    "electron absorb/take/get/need/receive photon/one/single",
                    "?photon/one/single/each/packet/lump/coin/bit",
                  ],
                ),
                mentions(
                  "frequency",
                  "The energy depends on the frequency",
                  "Say what the energy of a photon depends on.",
                  [
                    "hf",
                    "energy depend/proportional/frequency/high/low/more/less/increase/with/related frequency",
                    "frequency energy/enough/depend/certain/above/below/determine/decide/too_low/high_enough",
                    "certain/minimum/enough frequency",
                    "frequency_is_too_low/frequency_is_below/frequency_is_lower",
                    "?frequency/hf/blue/red/colour/ultraviolet/violet/wavelength",
                  ],
                ),
                mentions(
                  "work",
                  "It has to reach the work function",
                  "Say how much energy an electron needs to leave the metal.",
                  [
                    "work_function + energy/electron/less/more/below/least/enough/reach/overcome/than/frequency/photon/metal/escape/leave",
                    "minimum/enough/least/certain energy/amount leave/escape/free/out/electron/metal/surface/release/eject/remove/break/knock/work",
                    "energy enough/need/less/more/greater/least/minimum leave/escape/free/out/electron/metal/surface/release/eject/remove/break/work",
                    "electron @no escape/leave/free/release/eject/emitted/knocked/out/energy",
                    "@no electron/enough escape/leave/free/release/eject/emitted/knocked/out/energy",
                    "@no free/release/eject/remove/emit/kick electron",
                    "?work_function/minimum/enough/escape/leave/free/least/energy/out/price/surface/kick/knock/release/eject",
                  ],
                ),
              ],
              wrong: [
                "save/build/collect/add up/many/several/energy",
                "many/several photon together/add/one",
                "light/photons is_positive/are_positive/attract",
                "~frequency not/doesnt/isnt matter/depend/affect",
                "~energy doesnt_depend/not_depend on_frequency/on_the_frequency",
                "low_frequency/red_light has/have/gives more_energy",
                "must_be/is_not/be bright/strong enough",
                "too_dim/stronger_lamp",
                "electron absorb/collect/need many/several",
                "photons_escape/photons_leave/photon_leaves/photon_escapes",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
