import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick } from "../../../../src/core/random.ts";
import { choice } from "../../make.ts";
import type { Topic } from "../../types.ts";
import { earthLayers } from "../drawings/earthLayers.ts";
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
  whichOne,
  withRule,
} from "../makers/forms.ts";
import { calculate, plain, typedNumber } from "../makers/formulas.ts";
import { findThePart, labelTheParts, nameThePart } from "../makers/pictures.ts";
import { mentions, pointsFrom, writeAbout } from "../makers/written.ts";

/* ---- The rock cycle ---- */

const layerIdea: Idea = {
  hint: "Start at the surface and go down.",
  rule: "The Earth has a thin crust, a thick mantle, a liquid outer core and a solid inner core.",
  ruleId: "layers-of-the-earth",
  concept: "When the Earth was molten, the heaviest materials sank to the middle.",
  visual: {
    kind: "labelled-diagram",
    params: {
      parts: ["crust", "mantle", "outer core", "inner core"],
      xs: [98, 20, 66, 48],
      ys: [50, 68, 58, 48],
      shape: "earth-layers",
      title: "On the way down",
    },
  },
};

const rockKinds: Kind[] = [
  {
    name: "igneous",
    tells:
      "Igneous rocks form when molten rock cools. The slower it cools, the larger the crystals.",
    members: {
      granite: "Granite has large crystals: it cooled slowly deep down.",
      basalt: "Basalt has tiny crystals: it cooled quickly at the surface.",
      obsidian: "Obsidian is glass from a volcano. It cooled too quickly for crystals.",
    },
  },
  {
    name: "sedimentary",
    tells:
      "Sedimentary rocks form from layers that are pressed together, and they can hold fossils.",
    members: {
      sandstone: "Sandstone is made of grains of sand that were pressed together.",
      limestone: "Limestone is made of the shells of sea animals.",
      chalk: "Chalk is made of the shells of tiny sea creatures.",
      mudstone: "Mudstone is made of layers of mud.",
    },
  },
  {
    name: "metamorphic",
    tells: "Metamorphic rocks are rocks that heat and pressure have changed.",
    members: {
      marble: "Marble was limestone, until heat and pressure changed it.",
      slate: "Slate was mudstone, until pressure changed it.",
      gneiss: "Gneiss has bands, because heat and pressure squeezed it.",
    },
  },
];

const rockIdea: Idea = {
  hint: "Crystals, layers, or squeezed bands? Each tells you how the rock was made.",
  rule: "Rocks are made from melting, from layers, or by heat and pressure, and each kind can turn into the others.",
  ruleId: "the-rock-cycle",
  concept:
    "Weather breaks rocks down at the surface, while heat and pressure rebuild them below. It takes millions of years.",
  visual: {
    kind: "cycle",
    params: {
      stages: ["magma", "igneous", "sediment", "sedimentary", "metamorphic"],
      arrowLabels: ["cools", "weathers", "is pressed", "is heated", "melts"],
      title: "The rock cycle",
    },
  },
  exam: {
    archetype: "Say how a rock was formed from its crystals or layers.",
    trap: "Large crystals mean slow cooling, not fast.",
    check: "Have you linked what you see to how it formed?",
    marks: 2,
    commandWord: "Explain",
    earns: ["large crystals", "because it cooled slowly underground"],
  },
};

/* ---- Climate ---- */

/** Carbon dioxide in the air in parts per million, rounded yearly means. */
const carbonDioxide = [
  [1960, 317],
  [1970, 326],
  [1980, 339],
  [1990, 354],
  [2000, 370],
  [2010, 390],
  [2020, 414],
] as const;

const carbon: Kind[] = [
  {
    name: "puts carbon dioxide into the air",
    tells: "Burning and breathing put carbon dioxide into the air.",
    members: {
      "burning petrol": "Petrol holds carbon, and burning joins it with oxygen.",
      "animals that breathe": "Living things breathe out carbon dioxide.",
      "a gas boiler": "The gas holds carbon, and burning joins it with oxygen.",
      "dead leaves that rot": "Tiny living things feed on the leaves and give off carbon dioxide.",
      "a forest fire": "Burning wood gives off carbon dioxide.",
    },
  },
  {
    name: "takes carbon dioxide out of the air",
    tells: "Photosynthesis and the sea take carbon dioxide out of the air.",
    members: {
      "a growing forest": "Trees take in carbon dioxide and build wood from it.",
      "sea water": "Carbon dioxide dissolves in sea water.",
      "algae in sunlight": "Algae take in carbon dioxide for photosynthesis.",
      "a field of young wheat": "Growing plants take in carbon dioxide.",
    },
  },
];

const climateIdea: Idea = {
  hint: "Where does the carbon come from, and where does it go?",
  rule: "More greenhouse gases in the air keep more heat in, so the Earth gets warmer.",
  ruleId: "greenhouse-gases-keep-heat-in",
  concept:
    "Sunlight passes through the air and warms the ground. The ground sends heat back, and greenhouse gases absorb some of it and send it down again.",
  visual: {
    kind: "graph",
    params: {
      kind: "line",
      xs: carbonDioxide.map(([year]) => year),
      ys: carbonDioxide.map(([, amount]) => amount),
      xLabel: "year",
      yLabel: "parts per million",
      title: "Carbon dioxide in the air",
    },
  },
};

const climateChart = limited(8, (random) => {
  const i = Math.floor(random() * 4);
  const [from, to] = [carbonDioxide[i], carbonDioxide[i + 2 + Math.floor(random() * (5 - i))]] as [
    (typeof carbonDioxide)[number],
    (typeof carbonDioxide)[number],
  ];
  const own = {
    diagram: {
      kind: "line",
      caption: "Carbon dioxide in the air (parts per million)",
      data: carbonDioxide.map(([year, y]) => ({ x: year, xLabel: String(year), y })),
    },
  };
  const rise = to[1] - from[1];
  if (random() < 0.6) {
    return typedNumber(
      `In ${from[0]} there were ${from[1]} parts per million of carbon dioxide in the air, and in ${to[0]} there were ${to[1]}. By how many parts per million did it rise?`,
      rise,
      "",
      {
        ...explained(
          climateIdea,
          [
            {
              say: "Take the earlier value from the later one.",
              expr: `${to[1]} − ${from[1]}`,
              value: rise,
            },
          ],
          { ...own, hint: "“By how many” asks for the difference." },
        ),
        feedback: {
          [to[1]]: `That is the value in ${to[0]}. By how much is it more than before?`,
          [to[0] - from[0]]: "That is the number of years.",
        },
      },
    );
  }
  return choice(
    "What does the graph show?",
    "The amount rises faster and faster",
    [
      [
        "The amount rises equally fast all the time",
        "From 1960 to 1970 it rose by 9, and from 2010 to 2020 by 24.",
      ],
      ["The amount goes up and down", "Every value is higher than the one before."],
      ["The temperature of the air", "The graph shows carbon dioxide, not temperature."],
    ],
    random,
    explained(
      climateIdea,
      ["From 1960 to 1970 it rose by 9, from 2010 to 2020 by 24: the line gets steeper."],
      { ...own, hint: "Does the line get steeper?" },
    ),
  );
});

const sourceIdea: Idea = {
  hint: "Will there still be some in a thousand years?",
  rule: "Renewable sources are not used up. Coal, oil and gas are.",
  ruleId: "renewable-sources-last",
  concept: "Fuels took millions of years to form, and we burn them in a few hundred.",
  visual: {
    kind: "venn",
    params: {
      a: "renewable",
      b: "gives off CO₂",
      onlyA: 3,
      both: 1,
      onlyB: 3,
      title: "Seven sources",
    },
    caption: "In the middle is wood: it grows again, but burning it gives off carbon dioxide.",
  },
};

const sources: Kind[] = [
  {
    name: "renewable",
    tells: "Renewable sources are not used up.",
    members: {
      wind: "The wind blows again tomorrow.",
      sunlight: "The Sun will shine for billions of years.",
      tides: "The tides come twice a day.",
      "heat from deep in the Earth": "The Earth stays hot inside for billions of years.",
    },
  },
  {
    name: "not renewable",
    tells: "Sources that are not renewable take millions of years to form, so they run out.",
    members: {
      coal: "Coal formed from plants over millions of years.",
      oil: "Oil formed from sea creatures over millions of years.",
      "natural gas": "Natural gas formed together with oil.",
      uranium: "There is only so much uranium in the ground.",
    },
  },
];

/* ---- Stars ---- */

const starIdea: Idea = {
  hint: "Gravity pulls a star together, and the energy from fusion pushes outwards.",
  rule: "The mass of a star decides how it lives and how it ends.",
  ruleId: "mass-decides-a-stars-life",
  concept:
    "A heavier star is hotter inside and burns its hydrogen much faster, so it lives for a shorter time.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["cloud", "star", "red giant", "dwarf"],
      title: "The life of the Sun",
    },
    caption: "It ends as a white dwarf: small, hot and slowly fading.",
  },
};

const universeIdea = withRule(starIdea, {
  hint: "Stars belong to galaxies, and galaxies move apart.",
  rule: "The universe is made of galaxies full of stars, and it is expanding.",
  ruleId: "expanding-universe",
  concept:
    "The farther away a galaxy is, the faster it moves away, and the more its light is stretched.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["planet", "star", "galaxy", "universe"],
      title: "Larger and larger",
    },
  },
});

const lightIdea = withRule(starIdea, {
  hint: "Light covers the same distance every second.",
  rule: "Distance = speed × time, and light travels 300,000 km each second.",
  ruleId: "light-measures-distance",
  concept:
    "Nothing is faster than light, and its speed never changes. So its travel time can stand for a distance.",
});

const LIGHT = 300_000;

const lightTime: Form = (random) => {
  const { from, seconds } = pick(
    [
      { from: "the Sun to Mercury", seconds: 193 },
      { from: "the Sun to the Earth", seconds: 500 },
      { from: "the Sun to Mars", seconds: 760 },
      { from: "the Sun to Jupiter", seconds: 2600 },
      { from: "the Sun to Venus", seconds: 360 },
    ],
    random,
  );
  const distance = LIGHT * seconds;
  const solve = random() < 0.5 ? "right" : "top";
  return calculate(
    lightIdea,
    {
      top: { name: "distance", unit: "km" },
      left: { name: "speed", unit: "km/s" },
      right: { name: "time", unit: "s" },
    },
    {
      question:
        solve === "right"
          ? `It is about ${plain(distance / 1e6)} million km from ${from}. Light travels at 300,000 km/s. How many seconds does it take?`
          : `Light takes about ${plain(seconds)} s from ${from} and travels at 300,000 km/s. How many kilometres is that?`,
      solve,
      left: LIGHT,
      right: seconds,
      ...(solve === "right"
        ? {
            slip: [
              distance / 1e6 / LIGHT,
              "The distance is in millions of kilometres. Write it out in full.",
            ] as const,
          }
        : {}),
    },
    random,
  );
};

export const planetAndStarsTopic: Topic = {
  id: "planet-and-stars-through-time",
  title: "Planet and stars through time",
  year: 9,
  emoji: "🌋",
  intro:
    "Mountains crumble into sand, the air changes, and even stars grow old. Most of it is too slow to watch, but it leaves traces that you can read.",
  skills: [
    {
      id: "the-rock-cycle",
      label: "Inside the Earth and the rock cycle",
      year: 8,
      emoji: "🌋",
      needs: ["rocks-soils-and-fossils"],
      make: byLevel(
        [
          nameThePart(layerIdea, earthLayers, "Which layer of the Earth is marked?"),
          findThePart(layerIdea, earthLayers, ({ name }) => `Press the ${name}.`),
          whichKind(rockIdea, rockKinds, (rock) => `What kind of rock is ${rock}?`),
        ],
        [
          sortThem(rockIdea, rockKinds, { ask: "Sort the rocks.", count: 5 }),
          labelTheParts(layerIdea, earthLayers, 4),
          whichOne(rockIdea, rockKinds, (kind) => `Which of these rocks is ${kind}?`),
          inOrder(rockIdea, [
            {
              ask: "How does a mountain turn into sandstone? Put the steps in order.",
              items: [
                "Frost and rain break the rock",
                "Rivers carry the pieces away",
                "Grains settle in layers",
                "The layers are pressed into rock",
              ],
              hint: "Sandstone is made of grains. Where do they come from?",
              why: "Weathering, transport, deposition and then pressing.",
            },
          ]),
        ],
        [
          facts(rockIdea, [
            {
              ask: "A rock has large crystals that fit tightly together. How was it made?",
              answer: "Molten rock cooled slowly underground",
              wrong: [
                [
                  "Molten rock cooled quickly in the sea",
                  "Quick cooling leaves no time for large crystals.",
                ],
                ["Sand was pressed together", "Then you would see grains with gaps, not crystals."],
                ["Shells piled up", "Then you would see pieces of shell."],
              ],
              why: "The slower it cools, the more time the crystals have to grow.",
            },
            {
              ask: "In which rock do you look for fossils?",
              answer: "limestone",
              wrong: [
                ["granite", "Granite was molten. No fossil survives that."],
                ["basalt", "Basalt was lava. No fossil survives that."],
                ["gneiss", "Great heat and pressure have destroyed all fossils in it."],
              ],
              why: "Limestone formed at the bottom of the sea, where dead animals were covered gently.",
              hint: "Which of these rocks was never melted or squeezed?",
            },
            {
              ask: "Marble and limestone are made of the same substance. How do you know that marble was changed by heat?",
              answer: "Its crystals are locked together",
              wrong: [
                ["It is white, and limestone is not", "Much limestone is white too."],
                ["It fizzes with acid", "Both do, because both are calcium carbonate."],
                ["It is found in the ground", "All rocks are."],
              ],
              why: "Heat and pressure let new crystals grow, and they wiped out the shells.",
            },
            {
              ask: "How do we know that the outer core is liquid, although nobody has been there?",
              answer: "Some earthquake waves stop there",
              wrong: [
                [
                  "Drills have reached it",
                  "The deepest hole is 12 km. The core begins at 2,900 km.",
                ],
                [
                  "Volcanoes bring it up to the surface",
                  "Lava comes from the mantle and the crust.",
                ],
                ["It can be seen from space", "Nobody can look through the rock."],
              ],
              why: "S-waves travel only through solids, and they are stopped there.",
              hint: "What travels right through the Earth and can be measured?",
            },
          ]),
          writeAbout(rockIdea, [
            {
              ask: "Granite has large crystals and basalt has small ones, though both come from molten rock. Explain why.",
              model:
                "Granite cooled slowly deep underground, so the crystals had a long time to grow. Basalt cooled quickly at the surface, so its crystals stayed small.",
              minWords: 15,
              criteria: [
                mentions(
                  "slow",
                  "Granite cooled slowly",
                  "Say how fast granite cooled, and where.",
                  [
                    "crystal years/ages grow",
                    "slow cooling",
                    "magma/deep/underground/below/granite thousands/years/ages/longer",
                    "~granite/underground took_its_time/take_its_time/warm/patient",
                    "more_time/longer/more_years bigger/larger",
                    "magma/underground/deep/inside slow/longer & lava/basalt/surface",
                    "lava quick than",
                    "granite slow/long/time/ages/underground/deep/inside/years/below/insulated",
                    "slow/longer/ages/deep/underground cool/harden/set/solidify/crystallise granite/big/crystal/so/which",
                    "slow/more/longer/ages/time/underground granite",
                    "cool/take/had/harden/set/solidify slow/long/ages/more & granite",
                    "time/long grow/form/develop crystal/big",
                    "crystal time/long",
                    "time grow",
                    "slow it/cool/rock/magma big crystal",
                    "?slow/deep/underground/time/long/inside/below/years/warm/granite",
                  ],
                ),
                mentions(
                  "fast",
                  "Basalt cooled quickly",
                  "Say how fast basalt cooled, and where.",
                  [
                    "no_time/little_time",
                    "quick cooling",
                    "lava/outside/surface/basalt days/minutes/weeks/hours/instantly/seconds",
                    "~basalt/outside/surface in_a_flash/flash/straight_away/thrown/cold",
                    "slow you/it/they/freeze/cool big crystal",
                    "big_crystals/large_crystals/big_ones/large_ones need/take time/ages/long",
                    "basalt quick/sudden/straight/volcano/lava/sea/erupt/soon",
                    "basalt cool/form/set surface/outside/air/top/above",
                    "basalt less/little/no/not/didnt/hardly/short/without time",
                    "quick/sudden cool/harden/set/solidify/crystal basalt/small",
                    "quick/surface/lava/less_time/volcano basalt",
                    "quick it/cool/rock/lava small",
                    "?slow it/cool big",
                    "?quick/sudden/surface/no_time/lava/volcano/little_time/sea/air/hurry/soon/basalt",
                  ],
                ),
              ],
              wrong: [
                "granite cool/set/formed/is/came/made/hardens/got quick/on_the_surface/at_the_surface/outside/volcano",
                "basalt cool/set/formed/is/came/made/hardens/got slow/deep/underground/inside/longer/ages",
                "granite quick",
                "basalt slow/deep/underground",
                "granite/basalt sand/shells/pressed/squashed/heavier/older/younger",
              ],
            },
          ]),
          sortThem(rockIdea, rockKinds, { ask: "Sort the rocks.", count: 6 }),
        ],
      ),
    },
    {
      id: "climate-change",
      label: "Carbon and climate",
      year: 9,
      emoji: "🌡️",
      needs: ["the-water-cycle", "photosynthesis"],
      tier: "both",
      make: byLevel(
        [
          sortThem(climateIdea, carbon, {
            ask: "What does each one do with carbon dioxide?",
            count: 5,
          }),
          whichKind(sourceIdea, sources, (source) => `Is it renewable? ${capitalise(source)}`),
        ],
        [
          climateChart,
          allOfKind(climateIdea, carbon, (does) => `Choose everything that ${does}.`),
          sortThem(sourceIdea, sources, {
            ask: "Sort the sources of energy.",
            count: 5,
          }),
        ],
        [
          climateChart,
          trueOrFalse(climateIdea, [
            [
              "One cold winter proves that the Earth is not getting warmer.",
              false,
              "One winter is weather. Climate is the average over 30 years or more.",
              "One winter is weather. What is climate?",
            ],
            [
              "Without any greenhouse gases the Earth would be frozen.",
              true,
              "It would be about −18 °C on average. The trouble is that there is more and more of them.",
              "Greenhouse gases work like a blanket round the Earth.",
            ],
            [
              "The hole in the ozone layer is what warms the Earth.",
              false,
              "The ozone layer keeps out ultraviolet light. Greenhouse gases keep in heat.",
              "What does the ozone layer hold back?",
            ],
            [
              "Methane is a greenhouse gas.",
              true,
              "It comes from cattle, rice fields and leaking gas pipes.",
              "Why do scientists care about the gas that cows give off?",
            ],
            [
              "Melting sea ice raises the level of the sea as much as melting ice on land.",
              false,
              "Floating ice already takes up its room in the sea. Ice on land adds new water.",
              "An ice cube floats in a glass. What does the water do when it melts?",
            ],
          ]),
          facts(climateIdea, [
            {
              ask: "Bubbles of air in ice from Antarctica are measured. What can scientists learn from them?",
              answer: "what the air was like long ago",
              wrong: [
                ["how cold it will be next year", "Old air tells about the past."],
                ["how thick the ice was", "The bubbles tell about the air."],
                ["who lived in Antarctica", "There are hardly any traces of life in that ice."],
              ],
              why: "The snow trapped air when it fell, and the air has been locked in ever since.",
              hint: "How old is the air in old ice?",
            },
            {
              ask: "Why does cutting down a rainforest and burning it raise carbon dioxide twice over?",
              answer: "It burns the trees that take it in",
              wrong: [
                [
                  "The trees breathe faster before they die",
                  "They do not. What counts is the fire and the missing trees.",
                ],
                ["The ashes are black", "The colour of the ash does not matter here."],
                ["The soil gets wetter", "It mostly gets drier."],
              ],
              why: "The fire gives off carbon dioxide, and afterwards fewer trees take it in.",
            },
          ]),
          writeAbout(climateIdea, [
            {
              ask: "Explain how burning fossil fuels makes the Earth warmer.",
              model:
                "Burning coal, oil or gas gives off carbon dioxide. It is a greenhouse gas: it absorbs heat that the ground sends out and keeps some of it in, so the air gets warmer.",
              minWords: 20,
              maxWords: 100,
              criteria: [
                mentions(
                  "gas",
                  "Burning releases carbon dioxide",
                  "Name the gas that burning gives off.",
                  [
                    "carbon/dioxide/co2 from fuel/coal/burning/oil",
                    "smoke/fume/exhaust has/contain/is/with/full carbon/dioxide/co2",
                    "carbon/dioxide/co2 in smoke/fume/exhaust/it",
                    "burn/fuel/coal/oil/it/they/fire/gas/that/which/car/petrol/factory make/give/release/put/let/send/cause/emit/add/mean/fill/get/pollute/go carbon/co2/greenhouse/gas/fume/smoke/dioxide",
                    "carbon/co2/dioxide/greenhouse/gas/fume come/go/release/given/emit/get/put/enter/into/up/rise/build air/atmosphere/sky/out/off/burn",
                    "more/extra/lots/too carbon/co2/dioxide/greenhouse",
                    "?carbon/co2/dioxide/greenhouse/gas/fume/smoke/exhaust/pollution/emission",
                  ],
                ),
                mentions(
                  "heat",
                  "It keeps heat in",
                  "Say what this gas does with the heat of the Earth.",
                  [
                    "carbon/co2/dioxide/gas/greenhouse/they/which/that/layer/blanket trap/keep/hold/absorb/store/reflect/lock/stop heat/warmth/sun/sunlight/ray",
                    "trap/hold/absorb/lock heat/warmth",
                    "carbon/dioxide/co2/gas keep/hold/lock/trap it/heat/some in",
                    "heat/warmth/sun/ray trap/stuck/stay/keep/lock/caught/held/reflected/bounce",
                    "~heat/warmth/ray less/stop/cant/not/doesnt/cannot/couldnt/never/harder escape/leave/out/get/go/back",
                    "~stop/less/prevent/cant/not/keep heat/warmth/sun/ray escape/leave/out/go/get",
                    "blanket/greenhouse/duvet/quilt/coat/lid/jacket round/around/like/a/effect/over/on/that",
                    "like blanket/greenhouse/duvet/quilt/coat/lid/jacket",
                    "bounce/reflect heat/sun/it/ray/back back/down/earth",
                    "?trap/blanket/duvet/heat/warmth/greenhouse/insulate/keep/hold/escape/glass/coat/stuck/lid/infrared/radiation",
                  ],
                ),
              ],
              wrong: [
                "smoke/it/gas keep/block/hide sun/cold away/out",
                "blocks_the_sun/blocks_sunlight/blocks_out",
                "co2/dioxide/carbon disappear/removed/cold",
                "burning/it use_up/takes/remove carbon/co2/cold",
                "fuels_takes carbon",
                "let heat_out/heat_escape/the_heat_out/more_heat_in/more_heat_gets",
                "oxygen trap/hold/heat",
                "ozone/hole",
                "flame/fire heat/hot air/earth/world",
                "closer_to_the_sun/nearer_to_the_sun",
              ],
            },
            {
              ask: "Suggest two things that a school can do to cause less carbon dioxide, and explain one of them.",
              model:
                "It can switch off lights and put up solar panels. Solar panels make electricity without burning gas, so less carbon dioxide is given off.",
              minWords: 15,
              maxWords: 100,
              hint: "Think of heating, lights, food and the way to school.",
              criteria: [
                pointsFrom(
                  "ideas",
                  "Two useful ideas",
                  "Name two things that save energy or replace burning.",
                  2,
                  [
                    [
                      "led/low_energy bulb/light/less/use/save/need",
                      "bulb/light to/for/with/are led",
                      "?led",
                    ],
                    [
                      "turn/switch/unplug/shut off/them/out/light/computer/screen/thing/tv/charger/board",
                      "light/computer/screen/electricity/board/tv off/standby",
                      "less/save/reduce/waste/not/dont/use_less electricity/energy/power/light",
                      "timer/sensor light/on/for",
                      "stop/not/dont/no leave/leaving/left computer/light/screen/thing/board/tv on",
                      "~turn/switch/not/stop/dont/no engine/idling/idle",
                    ],
                    "solar/wind/renewable/turbine panel/power/energy/roof/electricity/turbine/use/have/get",
                    [
                      "cycle/walk encourage/pupil/children/fuel",
                      "encourage/let/get pupil/children/people cycle/walk",
                      "walk/cycle/bike/bus/scooter/carpool/scoot/train school/to/instead/not/rather/more/drive/car/get/children/come/bus/pool/day",
                      "share/fewer/less/electric/not/dont/without/stop/no/ban car/lift/driving/minibus",
                    ],
                    [
                      "insulation/insulate/heating/radiator/jumper/window/thermostat/blind/door/heater/temperature turn/down/shut/close/off/instead/better/wear/double/wall/roof/less/low/put/fix/thick",
                      "turn_down/turn_off/shut/close/wear/double/put/add/lower/better/less/insulate/fix heating/radiator/jumper/window/thermostat/door/insulation/roof/building/heater",
                      "heat down",
                    ],
                    [
                      "could/can/also/and/to recycle",
                      "recycle/reuse/compost paper/plastic/rubbish/more/waste/bin/thing/bottle/food/instead/and/old/everything/book/can",
                      "less/no/reduce/fewer/stop/save/both_sides paper/plastic/waste/food/printing",
                    ],
                    "plant/more/grow/have tree/hedge/garden/forest",
                    [
                      "less/no/stop/fewer/without/instead/reduce meat/beef",
                      "meat_free",
                      "buy/get/eat/serve food/vegetable/lunch here/near/nearby/local/close",
                      "vegetarian/vegetable/vegan/local/veggie food/lunch/meal/dinner/day/menu/school/grow/option",
                    ],
                  ],
                ),
                mentions(
                  "why",
                  "Explains one of them",
                  "Say why your idea means less carbon dioxide.",
                  [
                    "?less/fewer/without/save/no/not/dont/doesnt/reduce/cut/stop/lower/instead + burn/petrol/coal/gas/electricity/co2/carbon/car/energy/fuel/power/pollution/fume/fossil/emission",
                    "?tree/plant/they/leaf take/absorb/breathe/use/store/clean/remove",
                    "?car/lorry/driving/power_station make/give/burn/release",
                    "?lorry/truck/drive/transport/lift/plane/boiler/factory/carbon/co2/dioxide/fuel/less/fewer/save/waste/burn/electricity/energy/gas/coal/petrol/power/car/because/oxygen/heat/pollution/cut",
                  ],
                ),
              ],
              wrong: [
                "use_more_coal/burn_more_coal/more_computers",
                "coal/car takes/clean carbon/co2",
                "could/can/should/and leave/keep light/computer/taps/radiators/engines on/running",
                "turn_up_the_heating/turn_the_heating_up",
                "open window/door carbon/co2/dioxide/it out",
                "cut/chop down tree",
                "could/can/should burn rubbish/paper/leaves/wood/waste/plastic",
                "trees make/give/release carbon/dioxide/co2",
                "hold their/your breath",
                "breathe_less",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "lives-of-stars",
      label: "Stars and the universe",
      year: 11,
      emoji: "🌟",
      needs: ["the-planets", "measuring-speed"],
      tier: "higher",
      make: byLevel(
        [
          inOrder(starIdea, [
            {
              ask: "Put the life of a star like the Sun in order.",
              items: [
                "cloud of gas and dust",
                "protostar",
                "main sequence star",
                "red giant",
                "white dwarf",
              ],
              count: 4,
              why: "Gravity pulls the cloud together until fusion starts. In the end the fuel runs out.",
            },
            {
              ask: "Put the life of a star much heavier than the Sun in order.",
              items: [
                "cloud of gas and dust",
                "main sequence star",
                "red supergiant",
                "supernova",
                "neutron star or black hole",
              ],
              count: 4,
              why: "Heavy stars end in an explosion, and a very dense core is left.",
            },
          ]),
          inOrder(universeIdea, [
            {
              ask: "Put these in order of size.",
              items: ["Earth", "Sun", "Solar System", "Milky Way", "universe"],
              leftLabel: "smallest",
              rightLabel: "largest",
              hint: "Which one is inside which?",
              why: "The Sun is one of more than a hundred billion stars of the Milky Way, and that is one of very many galaxies.",
            },
          ]),
          lightTime,
        ],
        [
          lightTime,
          fillGaps(starIdea, [
            {
              text: "In a main sequence star, [gravity] pulls inwards and the energy of [fusion] pushes outwards. [Hydrogen] turns into helium.",
              extra: ["friction", "burning", "Iron"],
              why: "While both are in balance, the star stays stable for billions of years.",
            },
          ]),
          fillGaps(universeIdea, [
            {
              text: "Light from distant galaxies has a [longer] wavelength than expected. This [red-shift] shows that they are moving [away] from us.",
              extra: ["shorter", "blue-shift", "towards"],
              hint: "A siren sounds lower when it drives away. Light is stretched like that, too.",
              why: "Red light has the longest wavelength that we can see, so stretched light shifts to red.",
            },
          ]),
        ],
        [
          facts(universeIdea, [
            {
              ask: "The farther away a galaxy is, the larger its red-shift. What follows from that?",
              answer: "The universe is expanding",
              wrong: [
                [
                  "Distant galaxies are hotter",
                  "Hotter things look bluer. The shift shows movement.",
                ],
                [
                  "The Earth is the centre of the universe",
                  "From any other galaxy it would look the same.",
                ],
                [
                  "Distant galaxies are coming closer",
                  "Then their light would be shifted to blue.",
                ],
              ],
              why: "The far ones move away fastest, as dots on a balloon that is blown up.",
              hint: "Red-shift means that a galaxy is moving away.",
            },
            {
              ask: "Besides red-shift, what supports the Big Bang theory?",
              answer: "microwaves from the whole sky",
              wrong: [
                ["the craters of the Moon", "They tell about rocks that hit the Moon."],
                [
                  "the rings of the giant planets",
                  "They formed long after the beginning of the universe.",
                ],
                ["the heat of the Sun", "The Sun is hot because of fusion."],
              ],
              why: "It is the afterglow of the hot beginning, stretched to microwaves.",
              hint: "What would be left over from a very hot beginning?",
            },
          ]),
          facts(starIdea, [
            {
              ask: "Where do the iron in your blood and the gold in a ring come from?",
              answer: "from stars that lived before the Sun",
              wrong: [
                [
                  "They were all made in the Big Bang itself",
                  "There was almost only hydrogen and helium then.",
                ],
                [
                  "They were made in the Sun",
                  "The Sun makes helium, and nothing has come from its core to us.",
                ],
                ["The Earth makes them", "No nuclear fusion goes on in the Earth."],
              ],
              why: "Heavy stars make elements up to iron by fusion. Elements heavier than iron need still more violent events, such as supernovae.",
              hint: "Where does fusion make new elements?",
            },
            {
              ask: "Why does a star ten times as heavy as the Sun live for a much shorter time?",
              answer: "It uses its hydrogen faster",
              wrong: [
                ["It has less hydrogen", "It has ten times as much."],
                [
                  "It is so much farther away from us",
                  "The distance from us does not matter to a star.",
                ],
                ["It collides with others", "Stars hardly ever collide."],
              ],
              why: "It is hotter and denser inside, so fusion runs thousands of times as fast.",
              hint: "A heavier star is hotter inside. What does that do to the fusion?",
            },
          ]),
          trueOrFalse(lightIdea, [
            [
              "When you look at a star, you see the past.",
              true,
              "Its light has been on its way for years.",
              "How long does the light take to get here?",
            ],
            [
              "A light-year is a time.",
              false,
              "It is the distance that light covers in one year.",
              "What do astronomers measure in light-years?",
            ],
          ]),
          trueOrFalse(starIdea, [
            [
              "The Sun will end as a black hole.",
              false,
              "It is too light for that. It will end as a white dwarf.",
              "Which stars end as black holes?",
            ],
            [
              "The Sun burns like a fire.",
              false,
              "Fire needs oxygen. In the Sun, hydrogen nuclei fuse into helium.",
              "What does a fire need that is missing in space?",
            ],
            [
              "About 70% of the universe may be dark energy, and nobody knows what it is.",
              true,
              "It seems to make the universe expand faster and faster.",
              "What could make the universe expand faster and faster?",
            ],
          ]),
          lightTime,
          writeAbout(starIdea, [
            {
              ask: "Explain what red-shift is and what it tells us about the universe.",
              model:
                "Light from distant galaxies has a longer wavelength than it should, so it is shifted to the red end of the spectrum. This means that the galaxies are moving away from us, so the universe is expanding.",
              minWords: 20,
              maxWords: 100,
              hint: "What happens to the wavelength? What does that say about the movement?",
              criteria: [
                mentions(
                  "wavelength",
                  "The wavelength gets longer",
                  "Say what happens to the wavelength of the light.",
                  [
                    "wavelength/wave/light/ray/line long/stretch/increase/shift/redder/red_end",
                    "stretch/longer wavelength/wave/light",
                    "shift/move to/towards red",
                    "?red/stretch/shift/redder/long/wavelength/wave/colour/pull",
                  ],
                ),
                mentions("away", "Galaxies move away", "Say how the galaxies move.", [
                  "galaxy/star/everything/universe/object/they move/go/get/travel/fly/speed/rush/recede/drift away/apart/further/farther",
                  "move_away/going_away/rushing_away from/us",
                  "galaxy/star/everything/object recede/apart/away",
                  "?moving/going/flying/travelling/away/apart/further/farther/receding/leaving/far/distance/rush/drift",
                ]),
                mentions(
                  "expands",
                  "The universe expands",
                  "Say what this tells us about the whole universe.",
                  [
                    "universe/space expand/expansion/getting_bigger/gets_bigger/becoming_bigger/getting_larger/get_bigger/growing/grows/spread/stretch",
                    "expand/growing/expansion universe/space",
                    "big_bang",
                    "everything/all/galaxy apart/away & universe/everything",
                    "everything/all/galaxy apart/away from/each",
                    "?expand/expansion/bigger/growing/spread/stretching/apart/swell/one_place/one_point/explosion/together",
                  ],
                ),
              ],
              wrong: [
                "universe/space shrink/smaller/ending/contract/collapse/stays_the_same",
                "shrinking/contracting",
                "star/galaxy/galaxies/universe getting/gets/is/are warmer/hotter",
                "red_light is hotter",
                "~universe/space isnt/not/never/stopped expand/growing",
                "wavelength/wave/light short/squash",
                "towards_us/getting_closer/come_closer",
                "star/sun/galaxy turns_red/turn_red/goes_red/gets_old/red_star/old_star",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
