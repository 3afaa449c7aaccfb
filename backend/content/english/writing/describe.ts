import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { termOf } from "../../ways.ts";
import { point, type Rule, some, sortInto, written } from "../forms.ts";
import { SHOWN_FEELINGS } from "./shownFeelings.ts";

const SHOW: Rule = {
  ruleId: "show-not-tell",
  rule: "Show what someone does, sees and hears, and let the reader work out the feeling.",
  concept: "A picture in the reader's head is stronger than the name of a feeling.",
};

const SENSES: Record<string, readonly string[]> = {
  sight: [
    "a thin red line of sunset",
    "lanterns swinging in the dark",
    "silver fish flashing past",
    "a long shadow on the wall",
  ],
  hearing: ["the crunch of gravel", "a door creaking", "gulls shrieking", "the hum of a fridge"],
  smell: [
    "a whiff of bonfire smoke",
    "the scent of damp earth",
    "the stink of old socks",
    "a breath of fresh coffee",
  ],
  touch: [
    "rough bark under my palm",
    "a prickly blanket",
    "sand between my toes",
    "icy metal on my skin",
  ],
  taste: [
    "salt on my lips",
    "the sharp tang of lemon",
    "sweet, sticky toffee",
    "bitter dark chocolate",
  ],
};

const PLACES_TO_DESCRIBE: readonly (readonly [place: string, model: string])[] = [
  [
    "a forest at night",
    "The trees leaned together as if they were whispering. Somewhere above me an owl called. I could smell damp earth and old leaves, and when I reached out, my fingers met rough, cold bark. I stood still. Then, far away between the trunks, a tiny light began to dance.",
  ],
  [
    "a busy market",
    "Shouts flew over the stalls like birds. “Fresh plums! Last ones!” A smell of warm bread pulled me round the corner, where towers of oranges glowed in the sun. Somebody's basket bumped my elbow. I bit into a plum. Sweet juice ran down my chin.",
  ],
  [
    "a beach in winter",
    "Nobody had left a footprint on the grey sand. The wind tasted of salt and pulled at my hood. Far out, a single boat rose and fell. I listened to the long hiss of the waves, picked up a shell, and felt how cold it was. It was smooth, white and perfect.",
  ],
  [
    "an empty school",
    "My steps sounded far too loud in the corridor. The coats had gone from their pegs, and the air smelled of floor polish. I touched the cold handle of our classroom door. Inside, thirty chairs stood on thirty tables with their legs in the air. A clock ticked. It was waiting for us.",
  ],
  [
    "a kitchen before a party",
    "Every bowl in the house stood on the table. Steam hissed from a pan, and the smell of hot chocolate made my stomach growl. Dad's sleeves were white with flour. I dipped one finger into the icing. It was smooth and sweet, and nobody saw me. Then the doorbell rang!",
  ],
  [
    "a storm at sea",
    "The deck tipped, and a wall of black water rose above us. I clung to the wet rope until it burned my hands. Thunder cracked. Salt stung my eyes and filled my mouth. For one second the lightning showed everything: the torn sail, the white faces, and the rocks.",
  ],
];

/** Whoever explains what a place is, or how one describes it, puts nobody there. */
const IS_NONE = termOf([
  "market/school/kitchen/beach/forest/storm is a place/room/building/when/school/time_when/shop",
  "use/with adjectives/similes/senses",
  "felt_that/felt_like i_was_there/we_were_there",
  "because the_sun_is",
  "going_to/this_is_a/i_will/i_would describe/description",
  "i_will_use/with/my/all/five senses",
  "you_can see_it/hear_it/smell_it",
  "feels_real/happens_when/happen_when/can_blow",
  "you should/need/have_to/must/cant",
  "too_cold/warm_air/cold_air_meet/cold_air_comes",
]);

export function describe(level: Level, random: Random): MadeQuestion {
  const [told, shown, other] = pick(SHOWN_FEELINGS[level], random);
  const teaching = (value: string) =>
    taught({
      ...SHOW,
      steps: [
        { say: "Ask: what could I see, hear, smell, touch or taste there?" },
        { say: "Write that down, and leave out the name of the feeling.", value },
      ],
      visual: {
        kind: "labelled-diagram",
        params: {
          parts: ["see", "hear", "smell", "taste", "touch"],
          xs: [34, 92, 50, 50, 74],
          ys: [54, 48, 41, 15, 32],
          shape: "face",
          title: "Five ways into a place",
        },
      },
    });
  const form = random();
  if (level === 2 && form < 0.5) {
    const [place, model] = pick(PLACES_TO_DESCRIBE, random);
    return written(
      {
        question: `Describe ${place}, so that the reader feels that they are there.`,
        model,
        guidance: "Use more than one sense. Mix short sentences with long ones.",
        minWords: 40,
        maxWords: 150,
        wrong: IS_NONE,
        criteria: [
          point(
            "senses",
            "More than one sense",
            "Add a sound, a smell, a taste or something you can touch.",
            {
              kind: "meaning",
              min: 2,
              terms: [
                termOf([
                  "~colour/red/green/blue/white/grey/brown/yellow/gold/golden/silver/purple/pink/pale/black/bright/glisten/glitter/glow/gleam/sparkle/twinkle/flicker/shine/shiny/moonlight/sunlight/shadow/lightning/flash/crooked/gloomy/flour/row/pile/tower/swing/dust/footprint/tiny/legs_in_the_air",
                  "~sky/moon/sun/light/lamp/candle/lantern + shine/through/on/dance/swing/like/behind",
                  "~like_a/like_an/like_little/like_tiny/as_if/as_though",
                ]),
                "~hear/listen/creak/hiss/crack/crunch/rang/silent/loud/hum/drip/rattle/bang/echo/squeak/squeal/roar/scream/howl/wail/thump/bellow/growl/clang/hoot/rustle/clatter/clink/clang/sizzle/sing/boom/thunder/splash/crash/snap/cry/bark/blare/tap/groan/growl/buzz/whisper/call/tick/whistle/beep/chatter/slam/thud/giggle/moan/bubble/murmur/sound/bell/drum/pop",
                "~smell/scent/stink/whiff/aroma/perfume/stench/reek/pong/smoky/smoke",
                "~taste/sweet/salt/salty/bitter/sour/spicy/spice/lick/juicy/delicious/tangy/juice/mouth/crunchy/yummy",
                "~touch/rough/smooth/soft/wet/icy/ice/sharp/freeze/numb/num/sticky/damp/shiver/soak/slippery/slimy/burnt/prickly/sting/grab/cobweb/mud/muddy/cold/warm/bump/brush/goosebump/itchy/tickle/rub/cling/squash/push/jab/elbow/shove/breeze/wind/drip_down",
              ],
            },
          ),
          point(
            "sentences",
            "Short and long sentences",
            "Put a very short sentence next to a long one.",
            {
              kind: "writing-quality",
              trait: "sentence-variety",
              min: 3,
            },
          ),
          point(
            "words",
            "Ambitious words that fit",
            "Swap a tired word such as “nice” for a stronger one.",
            {
              kind: "writing-quality",
              trait: "vocabulary",
            },
          ),
        ],
      },
      { hint: "Close your eyes and stand there. What do you notice first?", ...teaching(model) },
    );
  }
  if (level < 2 && form < 0.4) {
    const bins = some(Object.keys(SENSES), level === 0 ? 2 : 3, random);
    return sortInto(
      "Which sense does each detail use?",
      bins,
      bins.flatMap((bin) =>
        some(SENSES[bin] ?? [], 2, random).map((item): [string, string] => [item, bin]),
      ),
      random,
      {
        hint: "Which part of your body would notice it?",
        ...teaching("one detail for each sense"),
      },
    );
  }
  return choice(
    `${told}\nWhich sentence shows this instead of telling it?`,
    shown,
    [
      [
        told.replace(" was ", " was really, really "),
        "“Really” makes it longer, but there is still no picture.",
      ],
      [
        told.replace(/ was (.*)\.$/, " was so $1 that no words in any language could describe it."),
        "Now it is even longer, but what would you draw?",
      ],
      [other, "This does show something, but it is the opposite."],
    ],
    random,
    { hint: "Which sentence could you draw or film?", ...teaching(shown) },
  );
}
