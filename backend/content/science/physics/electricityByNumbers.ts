import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt } from "../../../../src/core/random.ts";
import type { Topic } from "../../types.ts";
import {
  allOfKind,
  byLevel,
  explained,
  type Form,
  facts,
  type Idea,
  type Kind,
  listed,
  sortThem,
  trueOrFalse,
  whichKind,
  withRule,
} from "../makers/forms.ts";
import { calculate, plain, tidy, typedNumber } from "../makers/formulas.ts";
import { mentions, writeAbout } from "../makers/written.ts";

/* ---- Resistance ---- */

const ohmIdea: Idea = {
  hint: "Voltage is the push, current is the flow, resistance is what holds it back.",
  rule: "Voltage = current × resistance.",
  ruleId: "voltage-is-current-times-resistance",
  concept:
    "Twice the push drives twice the flow through the same wire, so voltage and current keep the same ratio.",
  exam: {
    archetype: "Find the resistance from readings of an ammeter and a voltmeter.",
    trap: "Leaving the current in mA makes the answer 1000 times too small.",
    check: "Do volts ÷ amps give your ohms?",
    marks: 3,
    commandWord: "Calculate",
    earns: ["change mA into A", "the right formula", "the answer in ohms"],
  },
};

const ohmFormula = {
  top: { name: "voltage", unit: "V" },
  left: { name: "current", unit: "A" },
  right: { name: "resistance", unit: "Ω" },
};

const ohm =
  (choose: boolean): Form =>
  (random) => {
    const current = pick([0.5, 1.5, 2, 3, 4, 5], random);
    const resistance = pick([4, 6, 8, 10, 12, 20], random);
    const voltage = tidy(current * resistance);
    const solve = choose ? "right" : pick(["right", "left", "top"] as const, random);
    const questions = {
      right: `There is a voltage of ${voltage} V across a lamp, and a current of ${current} A flows through it. What is its resistance in ohms?`,
      left: `A resistor of ${resistance} Ω is connected to ${voltage} V. What current flows, in amps?`,
      top: `A current of ${current} A flows through a resistor of ${resistance} Ω. What is the voltage across it?`,
    };
    return calculate(
      ohmIdea,
      ohmFormula,
      { question: questions[solve], solve, left: current, right: resistance, choose },
      random,
    );
  };

const milliamps: Form = (random) => {
  const milli = pick([20, 25, 50, 100, 200, 250, 500], random);
  const resistance = pick([20, 40, 60, 100, 120, 200], random);
  const current = milli / 1000;
  const voltage = tidy(current * resistance);
  const solve = pick(["right", "top"] as const, random);
  return calculate(
    ohmIdea,
    ohmFormula,
    {
      question:
        solve === "right"
          ? `A voltmeter shows ${voltage} V and an ammeter ${milli} mA. What is the resistance in ohms?`
          : `A current of ${milli} mA flows through ${resistance} Ω. What is the voltage?`,
      solve,
      left: current,
      right: resistance,
      before: [
        {
          say: "Turn milliamps into amps.",
          expr: `${milli} ÷ 1000`,
          value: current,
          valueText: `${current} A`,
        },
      ],
      slip: [
        solve === "right" ? tidy(voltage / milli) : milli * resistance,
        "You left the current in mA. Divide it by 1000 first.",
      ],
      hint: "1 A is 1000 mA. Change the unit first.",
    },
    random,
  );
};

/* ---- Series and parallel ---- */

const loopIdea: Idea = {
  hint: "Trace the current with your finger. Is there one way, or does it split?",
  rule: "In series the current is the same everywhere. In parallel each branch gets the full voltage.",
  ruleId: "series-and-parallel",
  concept: "Current cannot vanish: what flows into a junction flows out of it again.",
  visual: {
    kind: "circuit-diagram",
    params: {
      components: ["cell", "bulb", "bulb"],
      labels: ["", "shared push", "shared push"],
      title: "In series",
    },
  },
};

const addIdea = withRule(loopIdea, {
  rule: "In series, resistances add up.",
  ruleId: "resistances-in-series",
  concept:
    "The same current has to get through one after the other, and each of them holds it back.",
});

const wiring: Kind[] = [
  {
    name: "series",
    tells: "In a series circuit there is only one way for the current.",
    members: {
      "one broken lamp puts out all the others":
        "With a single loop, a gap anywhere stops everything.",
      "the current is the same everywhere":
        "There is only one way, so the same current flows all along it.",
      "each new lamp makes all of them dimmer": "The lamps share the voltage.",
    },
  },
  {
    name: "parallel",
    tells: "In a parallel circuit the current splits into branches.",
    members: {
      "each lamp has its own switch": "Every branch can be switched by itself.",
      "one broken lamp leaves the others on": "The other branches are still complete.",
      "every lamp gets the full voltage": "Each branch goes straight to the supply.",
      "the current splits and joins again": "At a junction the current divides among the branches.",
    },
  },
];

const inSeries: Form = (random) => {
  const resistors = [
    pick([2, 4, 5, 10], random),
    pick([3, 6, 8, 15], random),
    ...(random() < 0.5 ? [pick([1, 7, 20], random)] : []),
  ];
  const total = resistors.reduce((sum, one) => sum + one, 0);
  const current = pick([0.5, 1, 2], random);
  const askTotal = random() < 0.5;
  const values = listed(resistors.map((one) => `${one} Ω`));
  const value = askTotal ? total : tidy(total * current);
  return typedNumber(
    askTotal
      ? `Resistors of ${values} are connected in series. What is the total resistance in ohms?`
      : `Resistors of ${values} are connected in series, and ${current} A flows. What is the voltage of the supply?`,
    value,
    askTotal ? "Ω" : "V",
    {
      ...explained(
        askTotal ? addIdea : loopIdea,
        [
          {
            say: "In series, add the resistances.",
            expr: resistors.join(" + "),
            value: total,
            valueText: `${total} Ω`,
          },
          ...(askTotal
            ? []
            : [
                {
                  say: "Multiply by the current.",
                  expr: `${current} × ${total}`,
                  value,
                  valueText: `${plain(value)} V`,
                  ruleRef: ohmIdea.ruleId,
                },
              ]),
        ],
        {
          hint: "The current has to get through all of them, one after the other.",
          visual: { kind: "part-whole", params: { whole: total, parts: resistors, unit: "Ω" } },
        },
      ),
      feedback: askTotal
        ? {
            [plain(tidy(total / resistors.length))]: "That is the mean. In series they add up.",
            [plain(Math.max(...resistors))]: "The others hold the current back as well.",
          }
        : { [total]: "That is the total resistance. Multiply it by the current." },
    },
  );
};

const meters: Form = (random) => {
  const parallel = random() < 0.6;
  const [first, second] = [randInt(1, 6, random) / 2, randInt(1, 8, random) / 2];
  const total = tidy(first + second);
  const volts = pick([3, 6, 12], random);
  if (parallel) {
    const askBranch = random() < 0.5;
    return typedNumber(
      askBranch
        ? `Two lamps are in parallel. ${total} A flows from the battery, and ${first} A through the first lamp. How many amps flow through the second?`
        : `Two lamps are in parallel. ${first} A flows through one and ${second} A through the other. How many amps flow from the battery?`,
      askBranch ? second : total,
      "A",
      {
        ...explained(
          loopIdea,
          [
            {
              say: "The branch currents add up to the current of the battery.",
              expr: askBranch ? `${total} − ${first}` : `${first} + ${second}`,
              value: askBranch ? second : total,
            },
          ],
          {
            hint: "What flows into a junction must flow out of it.",
            visual: {
              kind: "part-whole",
              params: {
                whole: total,
                parts: [first, second],
                labels: ["lamp 1", "lamp 2"],
                unit: "A",
              },
            },
          },
        ),
        feedback: askBranch
          ? { [total]: "That is the whole current, before it splits." }
          : { [plain(tidy(total / 2))]: "The currents of the branches add up." },
      },
    );
  }
  const one = tidy(volts * pick([0.25, 0.5, 0.75], random));
  return typedNumber(
    `Two lamps are in series with a ${volts} V battery. There are ${one} V across the first. How many volts are across the second?`,
    tidy(volts - one),
    "V",
    {
      ...explained(
        loopIdea,
        [
          {
            say: "In series the voltages add up to that of the battery.",
            expr: `${volts} − ${one}`,
            value: tidy(volts - one),
          },
        ],
        {
          hint: "The two lamps share the voltage of the battery.",
          visual: {
            kind: "part-whole",
            params: {
              whole: volts,
              parts: [one, tidy(volts - one)],
              labels: ["lamp 1", "lamp 2"],
              unit: "V",
            },
          },
        },
      ),
      feedback: { [volts]: "That is the whole battery. The first lamp already takes a share." },
    },
  );
};

/* ---- Energy, power and efficiency ---- */

const stores: Kind[] = [
  {
    name: "kinetic",
    tells: "Everything that moves has energy in its kinetic store.",
    members: {
      "a rolling ball": "The ball moves, so it has kinetic energy.",
      "the wind": "Moving air has kinetic energy.",
      "a flying arrow": "The arrow moves, so it has kinetic energy.",
    },
  },
  {
    name: "gravitational",
    tells: "Everything that has been lifted up has energy in its gravitational store.",
    members: {
      "a book on a high shelf": "Somebody lifted the book, and it could fall.",
      "water behind a dam": "High water can fall and turn a turbine.",
      "a skier at the top of a hill": "The skier can go down without pushing.",
    },
  },
  {
    name: "elastic",
    tells:
      "Everything that is stretched or squashed and can spring back has energy in its elastic store.",
    members: {
      "a stretched rubber band": "It is stretched and can spring back.",
      "a drawn bow": "The bow is bent and can spring back.",
      "a squashed spring": "It is squashed and can spring back.",
    },
  },
  {
    name: "chemical",
    tells: "Food, fuels and batteries have energy in their chemical store.",
    members: {
      "a sandwich": "Your body releases the energy of food.",
      petrol: "Petrol releases its energy when it burns.",
      "a new battery": "Chemicals in the battery react and drive the current.",
    },
  },
];

const storeIdea: Idea = {
  hint: "Does it move, is it high up, is it stretched, or could it burn or react?",
  rule: "Energy is stored in things that move, are high up, are stretched or can react.",
  ruleId: "stores-of-energy",
  concept:
    "Each of them can make something else happen: that is how you tell that there is energy.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["food", "muscles", "bow", "arrow"],
      title: "From store to store",
    },
  },
};

const energyIdea: Idea = {
  hint: "Energy never disappears. Where does it come from, and where does it go?",
  rule: "Energy is never made or lost. It only moves from one store to another.",
  ruleId: "energy-is-kept",
  concept:
    "What we call wasted energy has spread out as heat. It is still there, but too spread out to use.",
  visual: {
    kind: "part-whole",
    params: { whole: 100, parts: [20, 80], labels: ["useful", "wasted as heat"], unit: "J" },
    caption: "100 J into an engine, 20 J useful, 80 J wasted.",
  },
  exam: {
    archetype: "Work out the efficiency of a machine.",
    trap: "No machine is more than 100% efficient. If yours is, you divided the wrong way round.",
    check: "Is the useful energy on top?",
    marks: 2,
    commandWord: "Calculate",
    earns: ["useful ÷ total", "× 100 for a percentage"],
  },
};

const powerIdea = withRule(energyIdea, {
  hint: "One watt is one joule in each second.",
  rule: "Energy = power × time.",
  ruleId: "energy-is-power-times-time",
  concept: "Power says how many joules are transferred each second, so multiply by the seconds.",
});

const power =
  (choose: boolean): Form =>
  (random) => {
    const appliance = pick(
      [
        { name: "kettle", watts: 2000 },
        { name: "lamp", watts: 10 },
        { name: "toaster", watts: 800 },
        { name: "hairdryer", watts: 1500 },
        { name: "laptop", watts: 50 },
        { name: "fan", watts: 40 },
      ],
      random,
    );
    const seconds = pick([5, 10, 20, 30, 60], random);
    const energy = appliance.watts * seconds;
    const solve = choose ? "left" : pick(["left", "top", "right"] as const, random);
    const questions = {
      left: `A ${appliance.name} transfers ${plain(energy)} J in ${seconds} s. What is its power in watts?`,
      top: `A ${appliance.name} has a power of ${plain(appliance.watts)} W. How many joules does it transfer in ${seconds} s?`,
      right: `A ${appliance.name} has a power of ${plain(appliance.watts)} W. How many seconds does it need to transfer ${plain(energy)} J?`,
    };
    return calculate(
      powerIdea,
      {
        top: { name: "energy", unit: "J" },
        left: { name: "power", unit: "W" },
        right: { name: "time", unit: "s" },
      },
      { question: questions[solve], solve, left: appliance.watts, right: seconds, choose },
      random,
    );
  };

const efficiency: Form = (random) => {
  const percent = pick([10, 20, 25, 30, 40, 60, 75, 80, 90], random);
  const total = pick([200, 400, 500, 1000, 2000], random);
  const useful = (total * percent) / 100;
  const device = pick(["motor", "lamp", "lift", "pump"], random);
  const askWaste = random() < 0.3;
  return typedNumber(
    askWaste
      ? `A ${device} takes in ${plain(total)} J and is ${percent}% efficient. How many joules are wasted?`
      : `A ${device} takes in ${plain(total)} J and transfers ${plain(useful)} J usefully. What is its efficiency in per cent?`,
    askWaste ? total - useful : percent,
    askWaste ? "J" : "%",
    {
      ...explained(
        energyIdea,
        askWaste
          ? [
              {
                say: "Find the useful energy.",
                expr: `${plain(total)} × ${percent} ÷ 100`,
                value: useful,
              },
              {
                say: "The rest is wasted.",
                expr: `${plain(total)} − ${plain(useful)}`,
                value: total - useful,
                valueText: `${plain(total - useful)} J`,
                why: "Useful and wasted energy make up everything that went in.",
              },
            ]
          : [
              {
                say: "Divide the useful energy by all that went in.",
                expr: `${plain(useful)} ÷ ${plain(total)} × 100`,
                value: percent,
                valueText: `${percent}%`,
              },
            ],
        {
          hint: askWaste ? "What is not useful is wasted." : "What part of the whole is useful?",
          visual: {
            kind: "part-whole",
            params: {
              whole: total,
              parts: [useful, total - useful],
              labels: ["useful", "wasted"],
              unit: "J",
            },
          },
        },
      ),
      feedback: askWaste
        ? { [plain(useful)]: "That is the useful part. The rest is wasted." }
        : {
            [plain(100 - percent)]: "That is the wasted part.",
            [plain(tidy((total / useful) * 100))]:
              "You divided the wrong way round. Nothing is more than 100% efficient.",
            [plain(percent / 100)]:
              "That is the efficiency as a decimal. Multiply by 100 for per cent.",
          },
    },
  );
};

export const electricityByNumbersTopic: Topic = {
  id: "electricity-and-energy",
  title: "Electricity and energy",
  year: 10,
  emoji: "🔌",
  intro:
    "Push, flow and resistance: with three numbers you can say what a circuit will do before you switch it on, and what it will cost.",
  skills: [
    {
      id: "resistance",
      label: "Voltage, current and resistance",
      year: 9,
      emoji: "🔋",
      needs: ["brighter-bulbs"],
      tier: "both",
      make: byLevel([ohm(true)], [ohm(false)], [milliamps, ohm(false)]),
    },
    {
      id: "series-and-parallel",
      label: "Electric circuits: series and parallel",
      year: 9,
      emoji: "🎄",
      needs: ["resistance"],
      tier: "both",
      make: byLevel(
        [
          sortThem(loopIdea, wiring, {
            ask: "What is true of a series circuit, and what of a parallel one?",
            count: 5,
          }),
          whichKind(
            loopIdea,
            wiring,
            (fact) => `${capitalise(fact)}. Which kind of circuit is it?`,
          ),
        ],
        [
          meters,
          inSeries,
          allOfKind(
            loopIdea,
            wiring,
            (kind) => `Choose everything that is true of a ${kind} circuit.`,
          ),
        ],
        [
          inSeries,
          meters,
          facts(loopIdea, [
            {
              ask: "Why are the lamps in a house connected in parallel?",
              answer: "So that each one works on its own",
              wrong: [
                ["So that less wire is needed", "Parallel circuits need more wire."],
                ["So that the current is the same everywhere", "That is true of series circuits."],
                [
                  "So that all go out together",
                  "Then you would sit in the dark whenever one lamp fails.",
                ],
              ],
              why: "Each branch goes to the supply, so no lamp depends on another one.",
            },
            {
              ask: "A second resistor is added in parallel to the first. What happens to the total resistance?",
              answer: "It gets smaller",
              wrong: [
                ["It gets larger", "That is true in series. Here the current gets a second way."],
                ["It stays the same", "With a second way, more current flows at the same voltage."],
                ["It becomes zero", "Both ways still hold the current back."],
              ],
              why: "A second way lets more current through, as a second door lets more people through.",
            },
          ]),
        ],
      ),
    },
    {
      id: "energy-and-power",
      label: "Energy, power and efficiency",
      year: 10,
      emoji: "⚡",
      needs: ["resistance"],
      tier: "both",
      make: byLevel(
        [
          power(true),
          sortThem(storeIdea, stores, {
            ask: "In which store is most of the energy?",
            count: 4,
            bins: 3,
          }),
          whichKind(
            storeIdea,
            stores,
            (thing) => `In which store is most of the energy of ${thing}?`,
          ),
        ],
        [power(false), efficiency],
        [
          efficiency,
          power(false),
          trueOrFalse(powerIdea, [
            [
              "A 60 W lamp always uses more energy than a 10 W lamp.",
              false,
              "It depends on how long each is switched on.",
              "How long is each of them switched on?",
            ],
            [
              "A 2,000 W kettle uses as much energy in a second as a 10 W lamp in 200 seconds.",
              true,
              "2,000 × 1 and 10 × 200 are both 2,000 J.",
              "Multiply the watts by the seconds.",
            ],
          ]),
          trueOrFalse(energyIdea, [
            [
              "An LED lamp is more efficient than an old filament bulb.",
              true,
              "It turns much more of its energy into light and less into heat.",
              "Which of the two lamps gets hot?",
            ],
            [
              "When a ball stops rolling, its energy is gone.",
              false,
              "The ball, the ground and the air are a tiny bit warmer.",
            ],
            [
              "Insulating a loft lowers the heat that a house loses each hour.",
              true,
              "Trapped air conducts badly, so heat gets out more slowly.",
              "Which way does heat travel on a cold day?",
            ],
          ]),
          writeAbout(energyIdea, [
            {
              ask: "A swing is pushed once and then left alone. Describe how its energy changes until it stops.",
              model:
                "At the top the energy is in the gravitational store. On the way down it moves to the kinetic store, and then back again. Air resistance and friction spread the energy as heat, until the swing stops.",
              minWords: 25,
              maxWords: 120,
              criteria: [
                mentions(
                  "high",
                  "High up: gravitational store",
                  "Say which energy the swing has at the top.",
                  [
                    "gravitational/potential/gpe/height energy/store/at/top/high/up/to/into/and/kinetic",
                    "high/top/up gravitational/potential/gpe/height/store",
                    "?gravitational/potential/gpe/height/stored/high/top/up/lift",
                  ],
                ),
                mentions(
                  "fast",
                  "At the bottom: kinetic store",
                  "Say which energy the swing has where it is fastest.",
                  [
                    "kinetic energy/store/at/bottom/down/low/middle/into/to/fast/most/when/and/on",
                    "movement/motion/moving/speed energy",
                    "bottom/down/low/middle/fast kinetic/movement/motion/moving/ke/fast",
                    "?kinetic/movement/motion/moving/ke/speed/fast/bottom/down/swing",
                  ],
                ),
                mentions("lost", "In the end it is heat", "Say where the energy is in the end.", [
                  "friction/resistance/drag heat/thermal/lose/slow/stop/take/waste/surroundings/transfer/energy/turn/make/spread/steal",
                  "warm air/surroundings",
                  "energy/store/lose/transfer/waste heat/thermal/sound/surroundings/friction",
                  "turn/end/become/changed heat/thermal",
                  "heat/thermal energy/surroundings/store",
                  "leak/lose/escape/lost/leave/go as/to/into heat/warm",
                  "?warm/heat/thermal/friction/surroundings/resistance/air/lose/waste/sound/steal/drain/nibble/slow",
                ]),
              ],
              wrong: [
                "most/has/lots kinetic top/highest/still",
                "most/has/lots potential/gravitational bottom/lowest",
                "kinetic at_the_top/when_it_stops/when_still",
                "kinetic/moving hang/stand still",
                "friction/air give/add energy",
                "electricity/electric/electrical",
                "top has/is/most most/all/lots/kinetic kinetic/energy_of_movement",
                "gravity used_up/runs_out/is_gone/has_gone",
                "higher_and_higher/bigger_and_bigger/gets_bigger",
                "top it_is/is/swing fastest",
                "fastest_at_the_top",
                "gain/has/gets more_and_more/more kinetic until",
                "energy disappears/vanishes/destroyed",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
