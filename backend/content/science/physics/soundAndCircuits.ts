import { pick, shuffled } from "../../../../src/core/random.ts";
import { choice } from "../../make.ts";
import type { Random, Topic } from "../../types.ts";
import { circuit } from "../drawings/circuit.ts";
import {
  allOfKind,
  byLevel,
  explained,
  type Form,
  facts,
  fillGaps,
  type Idea,
  inOrder,
  type Kind,
  limited,
  sortThem,
  trueOrFalse,
  whichKind,
  withRule,
} from "../makers/forms.ts";
import { findThePart, labelTheParts, nameThePart } from "../makers/pictures.ts";
import { changeOneThing } from "../makers/rules.ts";
import { pointsFrom, writeAbout } from "../makers/written.ts";

/* ---- Sound ---- */

const pitches: Kind[] = [
  {
    name: "high sound",
    tells: "Small, short and tight things make high sounds.",
    members: {
      "a tiny bell": "A tiny bell shakes very fast, and that sounds high.",
      "a short guitar string": "A short string shakes fast, and that sounds high.",
      "a tight drum skin": "A tight skin shakes fast, and that sounds high.",
      "a small whistle": "The air in a small whistle shakes fast.",
      "a short metal bar": "A short bar shakes fast, and that sounds high.",
    },
  },
  {
    name: "low sound",
    tells: "Large, long and loose things make low sounds.",
    members: {
      "a big church bell": "A big bell shakes slowly, and that sounds low.",
      "a long, thick guitar string": "A long, thick string shakes slowly, and that sounds low.",
      "a loose drum skin": "A loose skin shakes slowly, and that sounds low.",
      "a long organ pipe": "The air in a long pipe shakes slowly.",
      "a long metal bar": "A long bar shakes slowly, and that sounds low.",
    },
  },
];

const soundIdea: Idea = {
  hint: "Put a hand on your throat and hum. What do you feel?",
  rule: "A sound starts with something that vibrates, and the vibration travels to your ear.",
  ruleId: "sound-is-vibration",
  concept:
    "The shaking thing pushes the air beside it, and that air pushes the next, all the way to your eardrum.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["drum", "air", "eardrum", "brain"],
      title: "Each one shakes the next",
    },
  },
};

const pitchIdea: Idea = {
  hint: "Fast shaking sounds high, slow shaking sounds low. Which one shakes faster?",
  rule: "The faster something vibrates, the higher it sounds.",
  ruleId: "fast-vibrations-sound-high",
  concept: "Small, short and tight things have less to move, so they shake faster.",
  visual: {
    kind: "graph",
    params: {
      kind: "bar",
      xs: [0, 1, 2],
      ys: [3, 2, 1],
      categories: ["short", "middle", "long"],
      xLabel: "string",
      yLabel: "how high it sounds",
    },
  },
};

const quieter = limited(2, (random) => {
  const layers = [
    ["wool", 52 + Math.floor(random() * 4)],
    ["bubble wrap", 60 + Math.floor(random() * 4)],
    ["foil", 72 + Math.floor(random() * 4)],
    ["nothing", 80],
  ] as const;
  const own = {
    passage: {
      title: "The quietest box",
      text: "Ivy puts a ringing alarm clock into a box. She wraps the box in a different material each time and reads the loudness one metre away.",
    },
    diagram: {
      kind: "bar",
      caption: "Loudness in decibels",
      data: shuffled(layers, random).map(([label, value]) => ({ label, value })),
    },
    visual: {
      kind: "graph",
      params: {
        kind: "bar",
        xs: [0, 1, 2, 3],
        ys: layers.map(([, value]) => value),
        categories: layers.map(([name]) => name),
        yLabel: "decibels",
      },
    },
  };
  const idea = { ...soundIdea, ...changeOneThing };
  const asks = [
    () =>
      choice(
        "Which material kept the sound in best?",
        "wool",
        layers
          .slice(1)
          .map(([name, level]) => [
            name,
            `That was ${level} decibels. A quieter one is better here.`,
          ]),
        random,
        explained(idea, [`With wool it was the quietest: ${layers[0][1]} decibels.`], {
          ...own,
          hint: "The box should be quiet outside. Look for the lowest number.",
        }),
      ),
    () =>
      choice(
        "Why does Ivy always measure one metre away?",
        "Because distance makes sounds quieter",
        [
          ["Because the clock is one metre long", "The length of the clock does not matter."],
          ["Because one metre is the loudest place", "It is louder closer to the clock."],
          ["Because the material works only there", "It works everywhere round the box."],
        ],
        random,
        explained(
          idea,
          ["If the distance changed too, she could not tell what made the difference."],
          { ...own, hint: "What would change if she stood farther away?" },
        ),
      ),
  ];
  return pick(asks, random)();
});

/* ---- Circuits ---- */

const conducts: Kind[] = [
  {
    name: "lets electricity through",
    tells: "Metals are conductors: electricity flows through them.",
    members: {
      "copper wire": "Copper is a metal, and metals conduct.",
      "steel spoon": "Steel is a metal, and metals conduct.",
      "aluminium foil": "Aluminium is a metal, and metals conduct.",
      coin: "A coin is metal, and metals conduct.",
      "pencil lead": "Pencil lead is graphite. It is no metal, but it conducts.",
    },
  },
  {
    name: "stops electricity",
    tells:
      "Plastic, wood, glass and rubber are insulators: electricity does not flow through them.",
    members: {
      "plastic ruler": "Plastic is an insulator. That is why wires are covered with it.",
      "wooden stick": "Dry wood is an insulator.",
      "glass rod": "Glass is an insulator.",
      "rubber glove": "Rubber is an insulator. Electricians wear rubber gloves.",
      "dry string": "Dry string is an insulator.",
    },
  },
];

const circuitIdea: Idea = {
  hint: "Put your finger on the cell and go round. Do you get back without a gap?",
  rule: "A bulb lights up only in a complete circuit: a loop without a gap, with a cell in it.",
  ruleId: "a-circuit-is-a-closed-loop",
  concept: "The current is the same all the way round. At a gap it stops everywhere at once.",
  visual: {
    kind: "circuit-diagram",
    params: { components: ["cell", "bulb", "switch"], title: "One loop, no gap" },
  },
};

const conductIdea: Idea = {
  hint: "Metals let it through. So does graphite, the black in a pencil.",
  rule: "Metals let electricity through. Plastic, wood, glass and rubber stop it.",
  ruleId: "metals-conduct",
  concept: "Metals have tiny charges that are free to move. In plastic and glass they are stuck.",
  visual: {
    kind: "venn",
    params: {
      a: "metal",
      b: "conducts",
      onlyA: 0,
      both: 4,
      onlyB: 1,
      title: "Copper, steel, gold, foil, pencil lead",
    },
  },
};

const symbolIdea: Idea = {
  hint: "What does each symbol remind you of?",
  rule: "Each part of a circuit has a symbol of its own.",
  ruleId: "circuit-symbols",
  concept: "Symbols are quick to draw, and people of every language can read them.",
  visual: {
    kind: "circuit-diagram",
    params: { components: ["cell", "bulb", "switch"], title: "Cell, bulb and switch" },
  },
};

interface Setting {
  says: string;
  lit: boolean;
  why: string;
  /** Makes sense only in a circuit that has this part. */
  part?: string;
}

const settings: readonly Setting[] = [
  {
    says: "The switch is closed",
    lit: true,
    part: "switch",
    why: "A closed switch completes the loop.",
  },
  {
    says: "The switch is open",
    lit: false,
    part: "switch",
    why: "An open switch is a gap in the loop.",
  },
  {
    says: "One wire has come off the cell",
    lit: false,
    why: "The loop has a gap, so no current flows.",
  },
  {
    says: "A steel spoon bridges a gap in the wire",
    lit: true,
    why: "Steel conducts, so the spoon closes the loop.",
  },
  {
    says: "A plastic ruler bridges a gap in the wire",
    lit: false,
    why: "Plastic does not conduct, so the gap stays.",
  },
  {
    says: "Both wires go to the same end of the cell",
    lit: false,
    why: "The current has to leave one end of the cell and come back to the other.",
  },
  {
    says: "The cell is taken out and a piece of wire put in its place",
    lit: false,
    why: "Without a cell nothing pushes the current.",
  },
  {
    says: "A strip of foil is used in place of one wire",
    lit: true,
    why: "Foil is metal, so it conducts like a wire.",
  },
];

function willItLight(components: readonly string[]): Form {
  return (random: Random) => {
    const { says, lit, why, part } = pick(
      settings.filter((one) => !one.part || components.includes(one.part)),
      random,
    );
    // It is drawn open.
    const closed = components.includes("switch") && !part ? ", the switch is closed" : "";
    return {
      type: "binary",
      question: `The picture shows how a circuit is meant to be. ${says}${closed}, and all else is as drawn. Does the bulb light up?`,
      options: ["Yes", "No"],
      answer: lit ? "Yes" : "No",
      feedback: { [lit ? "No" : "Yes"]: why },
      ...explained(circuitIdea, [why], {
        figure: {
          type: "circuit",
          components: [...components],
          alt: `A circuit with ${components.join(", ")}`,
        },
        visual: { kind: "circuit-diagram", params: { components: [...components] } },
      }),
    };
  };
}

/* ---- Brightness and voltage ---- */

const brightIdea: Idea = {
  hint: "Cells push the current. Bulbs hold it back.",
  rule: "More cells make a bulb brighter. More bulbs in the same loop make each of them dimmer.",
  ruleId: "cells-push-bulbs-resist",
  concept:
    "Each cell adds to the voltage, and every bulb in the loop makes it harder for the current to flow.",
  visual: {
    kind: "circuit-diagram",
    params: {
      components: ["cell", "bulb", "bulb"],
      cellLabel: "1.5 V",
      title: "Two bulbs share one cell",
    },
  },
  exam: {
    archetype: "Predict what happens to a bulb when the circuit is changed.",
    trap: "A bulb does not use up the current: it is the same before and after it.",
    check: "Count cells and bulbs before and after the change.",
    marks: 1,
    commandWord: "Explain",
  },
};

const brighter: Form = (random) => {
  const bulbs = pick([1, 2, 2, 3], random);
  const changes = [
    { says: "A second cell is added", effect: "brighter", why: "Two cells push harder than one." },
    {
      says: "Another bulb is added to the loop",
      effect: "dimmer",
      why: "Each extra bulb makes it harder for the current.",
    },
    ...(bulbs > 1
      ? [
          {
            says: "One bulb is unscrewed",
            effect: "off",
            why: "Its empty holder is a gap, so no current flows at all.",
          },
        ]
      : []),
    {
      says: "A buzzer is added to the loop",
      effect: "dimmer",
      why: "The buzzer shares the push of the cell.",
    },
    {
      says: "The wires are swapped for others that are just as long and thick, but blue",
      effect: "the same",
      why: "The colour is only on the plastic round the wire.",
    },
  ] as const;
  const { says, effect, why } = pick(changes, random);
  const all = ["brighter", "dimmer", "the same", "off"];
  const which = bulbs > 1 ? "the other bulbs" : "the bulb";
  const components = ["cell", ...Array<string>(bulbs).fill("bulb")];
  return choice(
    `${says}. What happens to ${effect === "off" ? (bulbs === 2 ? "the other bulb" : which) : bulbs > 1 ? "the bulbs" : "the bulb"}?`,
    effect,
    all.filter((one) => one !== effect).map((one) => [one, why]),
    random,
    explained(brightIdea, [why], {
      figure: {
        type: "circuit",
        components,
        alt: `One cell and ${bulbs} ${bulbs === 1 ? "bulb" : "bulbs"} in a loop`,
      },
      visual: { kind: "circuit-diagram", params: { components } },
    }),
  );
};

const voltage: Form = (random) => {
  const cells = [1, 2, 3, 4, 5, 6];
  const chosen = shuffled(cells, random)
    .slice(0, 4)
    .sort((a, b) => a - b);
  const blanks = shuffled([0, 1, 2, 3], random).slice(0, 2);
  const volts = (count: number) => String(count * 1.5);
  return {
    type: "table-fill",
    question: "Each cell gives 1.5 volts. Fill in the missing voltages.",
    payload: {
      table: {
        headers: ["cells in a row", "volts"],
        rows: chosen.map((count, i) => [
          { v: count },
          blanks.includes(i) ? { blank: true, val: volts(count) } : { v: volts(count) },
        ]),
      },
    },
    answer: chosen
      .filter((_, i) => blanks.includes(i))
      .map(volts)
      .join("|"),
    ...explained(
      withRule(brightIdea, {
        rule: "Cells in a row add their voltages.",
        ruleId: "voltages-add-in-a-row",
        concept: "Each cell gives the current one more push on its way round.",
      }),
      chosen
        .filter((_, i) => blanks.includes(i))
        .map((count) => ({
          say:
            count === 1
              ? "One cell gives 1.5 volts."
              : `Take 1.5 volts for each of the ${count} cells.`,
          expr: `${count} × 1.5`,
          value: count * 1.5,
          valueText: `${volts(count)} V`,
        })),
      {
        hint: "Add 1.5 volts for every cell.",
        visual: {
          kind: "graph",
          params: {
            kind: "bar",
            xs: chosen,
            ys: chosen.map((count) => count * 1.5),
            categories: chosen.map(String),
            xLabel: "cells",
            yLabel: "volts",
          },
        },
      },
    ),
  };
};

export const soundAndCircuitsTopic: Topic = {
  id: "sound-and-circuits",
  title: "Sound and circuits",
  year: 4,
  emoji: "💡",
  intro:
    "Pluck a ruler and you can see a sound. Close a loop of wire and a bulb lights up. Both are easy to try and full of surprises.",
  skills: [
    {
      id: "sound",
      label: "Sound",
      year: 4,
      emoji: "🥁",
      make: byLevel(
        [
          sortThem(pitchIdea, pitches, { ask: "High or low? Sort the sounds.", count: 4 }),
          whichKind(pitchIdea, pitches, (thing) => `What kind of sound does ${thing} make?`),
        ],
        [
          inOrder(soundIdea, [
            {
              ask: "How does the sound of a drum reach you? Put the steps in order.",
              items: [
                "A stick hits the drum",
                "The drum skin vibrates",
                "The air vibrates",
                "Your eardrum vibrates",
                "Your brain notices the sound",
              ],
              count: 4,
              why: "The vibration is passed on from one thing to the next.",
            },
          ]),
          whichKind(pitchIdea, pitches, (thing) => `What kind of sound does ${thing} make?`),
          quieter,
          fillGaps(soundIdea, [
            {
              text: "How loud a sound is depends on how [strongly] something vibrates. How high it is depends on how [fast] it vibrates.",
              extra: ["warm", "old"],
              why: "Hit harder for louder, shake faster for higher.",
            },
            {
              text: "A sound gets [quieter] as you move away. In empty space there is [no] sound, because there is no [air].",
              extra: ["louder", "higher", "light"],
              why: "A vibration needs something to travel through, and it spreads out on its way.",
            },
          ]),
        ],
        [
          quieter,
          facts(soundIdea, [
            {
              ask: "You see lightning and hear the thunder five seconds later. Why?",
              answer: "Light is much faster than sound",
              wrong: [
                ["The thunder starts later", "Both start at the same moment."],
                ["Your ears are slower than your eyes", "Both need only a tiny moment."],
                [
                  "The sound goes round the clouds first",
                  "It comes straight to you, but it takes its time.",
                ],
              ],
              why: "Sound needs about three seconds for one kilometre. Light needs almost no time.",
              hint: "Both start together. What must be different?",
            },
            {
              ask: "A bell rings under a glass cover. The air is pumped out, and the bell gets quieter until you cannot hear it. Why?",
              answer: "Nothing carries the sound",
              wrong: [
                ["The bell has stopped", "You can see that it still shakes."],
                ["Glass stops all sound", "You could hear it through the glass before."],
                [
                  "The pump is louder than the bell",
                  "Even with the pump off, the bell stays silent.",
                ],
              ],
              why: "Without air there is nothing that could carry the vibration to the glass.",
              hint: "What was taken away?",
            },
            {
              ask: "You hum through a comb with paper. Why does it tickle your lips?",
              answer: "The paper vibrates",
              wrong: [
                ["The comb is electric", "There is no current. Feel your throat as well."],
                ["The paper is cold", "Cold does not tickle like that."],
                ["Sound is made of tiny insects", "Sound is movement, nothing else."],
              ],
              why: "Every sound has something that shakes, and here you can feel it.",
            },
            {
              ask: "You blow across a bottle and then pour in some water. What happens to the sound?",
              answer: "It gets higher",
              wrong: [
                [
                  "It gets lower",
                  "There is less air in the bottle now, and less air shakes faster.",
                ],
                ["It stays the same", "Try it: the sound changes with every sip."],
                ["It stops", "There is still air above the water that can shake."],
              ],
              why: "The air in the bottle makes the sound. The less air there is, the faster it shakes.",
              hint: "What makes the sound: the glass or the air in it?",
            },
            {
              ask: "Two friends talk through cups with a string between them. What must they do with the string?",
              answer: "keep it tight",
              wrong: [
                ["let it hang loose", "A loose string does not pass the vibration on."],
                ["make it wet", "Water is not needed."],
                ["touch it in the middle", "A finger stops the vibration."],
              ],
              why: "A tight string carries the vibration from cup to cup.",
              hint: "Pluck a loose string and a tight one in your mind.",
            },
          ]),
          trueOrFalse(soundIdea, [
            [
              "Sound travels through walls.",
              true,
              "You can hear the neighbours. Sound travels through solids, liquids and gases.",
              "Think of the people in the next room.",
            ],
            [
              "Hitting a drum harder makes a higher sound.",
              false,
              "It makes a louder sound. A tighter skin makes a higher one.",
              "What changes when you hit a drum harder?",
            ],
            [
              "Whales can hear each other under water.",
              true,
              "Sound travels through water even faster than through air.",
              "What do you hear with your head under water?",
            ],
            [
              "A sound bounces back from a cliff or a big wall.",
              true,
              "That is an echo.",
              "What do you hear when you shout under a bridge?",
            ],
            [
              "Very loud sounds can harm your ears for good.",
              true,
              "The fine hairs deep in the ear do not grow again, so people wear ear defenders.",
              "Why do builders cover their ears?",
            ],
            [
              "An astronaut on the Moon could hear a hammer fall.",
              false,
              "There is no air on the Moon to carry the sound.",
              "What does a sound travel through on its way to you?",
            ],
          ]),
        ],
      ),
    },
    {
      id: "simple-circuits",
      label: "Simple electric circuits",
      year: 4,
      emoji: "🔋",
      make: byLevel(
        [
          willItLight(["cell", "bulb", "switch"]),
          sortThem(conductIdea, conducts, {
            ask: "Does it let electricity through?",
            count: 5,
          }),
        ],
        [
          nameThePart(symbolIdea, circuit, "Which part does the marked symbol stand for?"),
          findThePart(symbolIdea, circuit, ({ name }) => `Press the symbol of the ${name}.`),
          allOfKind(conductIdea, conducts, (kind) => `Choose everything that ${kind}.`),
          willItLight(["cell", "bulb", "buzzer"]),
        ],
        [
          allOfKind(conductIdea, conducts, (kind) => `Choose everything that ${kind}.`),
          trueOrFalse(circuitIdea, [
            [
              "A bulb needs only one wire to the cell.",
              false,
              "The current has to come back as well, so the loop needs two ways to the cell.",
            ],
            [
              "Electricity flows through metal.",
              true,
              "That is why wires are made of copper.",
              "What is inside a wire?",
            ],
            ["An open switch lets the current through.", false, "Open means that there is a gap."],
            [
              "A buzzer and a bulb can be in the same loop.",
              true,
              "The current flows through both.",
              "Does the current stop at the first part that it meets?",
            ],
            [
              "A flat cell can be filled up with water.",
              false,
              "The chemicals inside are used up. Water would only spoil it.",
              "What has been used up in a flat cell?",
            ],
          ]),
          labelTheParts(symbolIdea, circuit, 4),
          facts(circuitIdea, [
            {
              ask: "Why are wires covered with plastic?",
              answer: "So that nobody gets a shock",
              wrong: [
                [
                  "So that the current flows faster",
                  "Plastic does not touch the current. It keeps it in.",
                ],
                ["To keep the wire warm", "Wires need no coat against the cold."],
                ["Because plastic conducts well", "Plastic does not conduct at all."],
              ],
              why: "Plastic is an insulator, so the current stays in the wire when it touches metal or you.",
              hint: "Does electricity flow through plastic?",
            },
            {
              ask: "Where in the loop must a switch be so that it can turn off the bulb?",
              answer: "anywhere in the loop",
              wrong: [
                [
                  "between the cell and the bulb, before the bulb",
                  "A gap behind the bulb stops the current just as well.",
                ],
                ["only next to the cell", "A gap anywhere breaks the loop."],
                ["beside the loop", "There it makes no gap in the loop."],
              ],
              why: "A gap anywhere stops the current everywhere.",
            },
            {
              ask: "Two bulbs are in one loop. One of them breaks. What does the other one do?",
              answer: "It goes out",
              wrong: [
                ["It gets brighter", "The broken bulb leaves a gap in the loop."],
                ["It stays as it was", "The broken bulb leaves a gap in the loop."],
                ["It flickers", "With a gap there is no current at all."],
              ],
              why: "The broken bulb is a gap, and both bulbs are in the same loop.",
            },
            {
              ask: "Why must you never play with a wall socket?",
              answer: "The shock can kill you",
              wrong: [
                ["It would use up the electricity", "There is always more. The danger is to you."],
                [
                  "It is only dangerous when wet",
                  "Water makes it worse, but it is deadly dry as well.",
                ],
                ["The plug would break", "That would be the smaller trouble."],
              ],
              why: "A small cell gives 1.5 volts, and a wall socket gives 230.",
              hint: "A small cell gives 1.5 volts. How much is it from the wall?",
            },
          ]),
          willItLight(["cell", "bulb", "motor"]),
        ],
      ),
    },
    {
      id: "brighter-bulbs",
      label: "Brighter and dimmer lights",
      year: 6,
      emoji: "🔆",
      needs: ["simple-circuits"],
      make: byLevel(
        [
          brighter,
          nameThePart(symbolIdea, circuit, "Which part does the marked symbol stand for?"),
        ],
        [brighter, voltage],
        [
          voltage,
          facts(brightIdea, [
            {
              ask: "Current flows from the cell through a first bulb and then through a second one. Both are alike. Which one is brighter?",
              answer: "They are equally bright",
              wrong: [
                [
                  "the first one, because it gets the current first",
                  "A bulb does not use the current up. It flows on, just as strong.",
                ],
                [
                  "the second one, because the current has warmed up",
                  "The current is the same everywhere in the loop.",
                ],
                ["neither lights up", "The loop is complete, so both light up."],
              ],
              why: "The current is the same all the way round the loop.",
              hint: "Does a bulb use up the current?",
            },
            {
              ask: "A motor turns too slowly. What can you do?",
              answer: "add another cell",
              wrong: [
                [
                  "add a bulb to the loop",
                  "The bulb takes a share, so the motor gets even slower.",
                ],
                ["use longer wires", "Longer wires make it a little harder for the current."],
                ["open the switch", "Then the motor stops."],
              ],
              why: "More cells push harder, so the motor turns faster.",
            },
            {
              ask: "Two cells are put in, but facing each other: plus against plus. What does the bulb do?",
              answer: "It stays dark",
              wrong: [
                ["It is twice as bright", "The cells would have to push the same way."],
                ["It is as bright as with one cell", "The two pushes cancel each other out."],
                [
                  "It shines in another colour",
                  "The direction of a cell does not change the colour.",
                ],
              ],
              why: "They push against each other equally hard, so nothing flows.",
              hint: "Which way does each cell push?",
            },
          ]),
          brighter,
          writeAbout(brightIdea, [
            {
              ask: "You want to make a bulb in a circuit brighter. Explain two ways to do it.",
              model:
                "You can add another cell, because it gives more voltage. You can also take out other bulbs, so that this bulb does not have to share.",
              minWords: 8,
              criteria: [
                pointsFrom(
                  "ways",
                  "Two ways to do it",
                  "Think of the cells, and of the other bulbs.",
                  2,
                  [
                    [
                      "add/another/more/extra/second/big/strong/new/two/higher/increase/put/use battery/cell/volt/voltage/power",
                      "battery/cell/voltage more/big/strong/high/extra/up/increase/add",
                      "?battery/cell/voltage/power",
                    ],
                    [
                      "@no/fewer/less/remove/unscrew/disconnect/only/just/one bulb/lamp",
                      "take/get/remove/unplug/switch/leave/cut bulb/lamp/one/other/component out/away/off/rid/from",
                      "take/get/leave out/away/off/rid bulb/lamp/one/other",
                      "bulb/lamp parallel",
                      "parallel bulb/circuit/lamp/put/them/wire",
                      "?fewer/less/remove/take/only",
                    ],
                    [
                      "short_wire/shorten_the/thick_wire/fat_wire/fatter_wire/wider_wire/good_wire/less_wire/fewer_wire/better_wire",
                      "wire_short/wire_thick/wire_is_short/wire_are_short/wires_are_thick/wire_that_is",
                      "less_resistance/lower_resistance",
                    ],
                    [
                      "take/remove/get/turn/less/fewer/without/lower/reduce/decrease buzzer/motor/resistor/resistance/component",
                      "increase/more/high/bigger/stronger current",
                    ],
                  ],
                ),
              ],
              wrong: [
                "take_a_battery/take_out_a_battery/take_away_a_battery/take_one_battery/remove_a_battery/fewer_batteries/less_batteries/smaller_battery/weaker_battery/take_a_cell/take_out_a_cell/take_one_cell/take_away_a_cell/unplug_the_battery",
                "add/put/use/have more_bulbs/another_bulb/an_extra_bulb/two_more_bulbs/more_lamps/a_bigger_bulb",
                "add_bulbs/add_a_bulb",
                "closer_to_the/nearer_to_the/nearer_the/closer_the/harder/switch_down",
                "flat_battery/dead_battery/empty_battery/wire_longer/wires_longer/wire_thinner/wires_thinner",
                "longer_wire/longer_wires/thinner_wire/add_a_resistor/add_a_buzzer",
                "clean/paint/polish/wipe/mirror/curtains",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
