import { pick } from "../../../../src/core/random.ts";
import type { TeachStep } from "../../../../src/questions/types.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { termOf } from "../../ways.ts";
import { chain, inOrder, point, type Rule, some, written } from "../forms.ts";
import { TASKS } from "./tasks.ts";

const INSTRUCTIONS: Rule = {
  ruleId: "instructions",
  rule: "An instruction is a sentence that tells someone what to do. It starts with its verb, and the order matters.",
  concept: "Readers have their hands full, so they need short steps that come in the right order.",
};

/** Tasks to explain to somebody else, with what there is to do, step by step, and a model. */
const TASKS_TO_EXPLAIN: readonly (readonly [
  task: string,
  steps: readonly string[],
  model: string,
])[] = [
  [
    "how to wash your hands",
    [
      "soap/bubble/lather/gel/foam/blob",
      "wet/tap/water/under/run/sleeve/roll",
      "rub/scrub/sing/count/seconds/between_fingers/between_your/nail/back_of/backs/palm/thumb",
      "rinse/swill/wash_off/wash_it_off/off",
      "dry/towel/shake/wipe/wave_your/wave_them",
    ],
    "First, wet your hands. Next, put some soap on them. Then rub them for twenty seconds. After that, rinse off the soap. Finally, dry your hands on a towel.",
  ],
  [
    "how to fly a kite",
    [
      "wind/windy/breeze/tree/field/park/hill/beach/open/space/outside",
      "hold/hang_on",
      "run/leg_it/sprint/throw/launch/let_go/up",
      "string/line/unwind/unroll/reel/tug",
      "pull/down/dive/land/wind_in/watch/keep",
    ],
    "First, stand with your back to the wind. Next, hold the kite up high. Then run and let it go. Finally, give it more string and pull when it sinks.",
  ],
  [
    "how to make your bed",
    [
      "sheet/smooth/straight/straighten/flat/flatten/lump/lumpy/wrinkle/crease/tuck/corner/edge",
      "pillow/plump/shake/fluff/cushion",
      "cover/lay/spread/over",
      "teddy/bear/toy/top/pyjamas/end/fold",
      "take/kick/clear/pull/off/get_out/remove/strip/open_the",
    ],
    "First, shake your pillow. Next, pull the sheet flat. Then lay the cover over the bed. Finally, put your teddy on top.",
  ],
  [
    "how to get ready for school",
    [
      "get/wake/jump/drag/climb/alarm + up/bed/out/alarm/early/set",
      "wash/shower/brush/clean/teeth/comb/face/toilet/hair",
      "dress/uniform/clothes/shoes/socks/laces/shirt/coat/trousers",
      "eat/breakfast/cereal/porridge/toast/drink/juice/gulp/shovel/sandwich/egg",
      "pack/bag/lunch/book/homework/grab/check",
      "go/walk/run/leave/bus/leg_it/bye/goodbye/kiss/door",
    ],
    "First, get up and wash your face. Next, put on your clothes. Then eat your breakfast. Finally, pack your bag and put on your coat.",
  ],
  [
    "how to look after a pet rabbit",
    [
      "hay/food/feed/greens/carrot/vegetable/pellet/grass/lettuce/dandelion",
      "water/bowl/bottle/drink",
      "clean/scoop/poo/straw/bedding/change/sweep/mess/muck",
      "hutch/cage/home/door/shut/lock/shelter/safe/bolt",
      "play/run/garden/lawn/tunnel/exercise/stroke/hold/cuddle/gently/pick/brush/groom/company/friend/lap/softly",
      "vet/check/claws/nails/teeth/poorly",
    ],
    "First, give the rabbit some hay. Next, fill its bowl with fresh water. Then clean its hutch. Finally, let it run about on the grass.",
  ],
  [
    "how to play hide and seek",
    [
      "choose/pick/decide/seeker/one_person/who_is/is_it/person",
      "count/close/shut/cover/peep/peek/wall/eyes/face",
      termOf([
        "hide/run/crawl/squeeze + everyone/others/rest/away/while/then/behind/place/spot/under/them/quick/players/somewhere",
        "good/best/hiding place/spot",
      ]),
      "quiet/still/giggle/stay/wait",
      termOf([
        "~look/find/search/hunt + them/everyone/everybody/him/you/behind/under/all/others/for",
        "ready_or_not/coming/poke/yell/call",
      ]),
      "swap/win/last/next/turn/again/over",
    ],
    "First, choose a seeker. Next, the seeker must shut both eyes and count to twenty. Then run away and hide. Finally, stay quiet and wait until you are found.",
  ],
];

/** Whoever tells what they did once, or what a thing is, gives no instructions. */
const NOT_TOLD = termOf([
  "~i/we/she/he/dad went/had/was/got/did/forgot/washed/made/ran/live/like/love",
  "~my rabbit/bed/kite/teacher is/has",
]);

export function writeInstructions(level: Level, random: Random): MadeQuestion {
  if (level === 2 && random() < 0.7) {
    const [task, todo, model] = pick(TASKS_TO_EXPLAIN, random);
    return written(
      {
        question: `Write instructions: ${task}. Write at least four steps.`,
        model,
        guidance: "Imagine that your reader has never done this before.",
        minWords: 20,
        maxWords: 120,
        wrong: NOT_TOLD,
        criteria: [
          point("steps", "Four steps or more", "Write each step as a sentence of its own.", {
            kind: "commands",
            min: 4,
          }),
          point(
            "order",
            "Words or numbers that show the order",
            "Use words such as first, next, then and finally, or number your steps.",
            {
              kind: "thought",
              min: 4,
              terms: [
                "~first/start/one/next/then/second/two/when/once/after/before/while/until/till/untill/finally/lastly/end/third/three/now/if/morning/night/again/every/1/2/3",
              ],
              isForm: true,
            },
          ),
          point(
            "verbs",
            "What the reader has to do",
            "Start your steps with a verb: what should the reader do, and with what?",
            { kind: "commands", terms: todo, min: 2, isNeeded: true },
          ),
        ],
      },
      {
        hint: "Do it in your head, and stop after every movement. Each stop is a step.",
        ...instructionsTeach([
          {
            say: "Think through the job from start to end.",
            expr: "first → next → then → finally",
          },
          { say: "Begin each step with its verb, in the right order.", value: model },
        ]),
      },
    );
  }
  const [task, steps] = pick(TASKS, random);
  if (level === 0 || random() < 0.5) {
    const count = level === 0 ? 3 : 4;
    const shown = some([...steps.keys()], count, random)
      .sort()
      .map((i) => steps[i] as string);
    return inOrder(`How do you ${task}? Put the steps in order.`, shown, random, {
      hint: "Do it in your head. What do you need first?",
      ...instructionsTeach([
        { say: "Do the job in your head. What comes first?", value: shown[0] as string },
        { say: "Go on to the end.", value: shown.slice(1).join(" ") },
      ]),
    });
  }
  const step = pick(steps, random);
  const lower = step.charAt(0).toLowerCase() + step.slice(1);
  return choice(
    `You are writing instructions: how to ${task}. Which sentence fits?`,
    step,
    [
      [
        `I always ${lower.replace("your", "my")}`,
        "This tells about you. An instruction tells the reader what to do.",
      ],
      ["It is easy.", "That may be true, but it does not tell the reader what to do."],
      [`You could perhaps ${lower}`, "Too unsure! The reader needs to know exactly what to do."],
    ],
    random,
    {
      hint: "An instruction gets to the point: its verb comes first.",
      ...instructionsTeach([
        { say: "Look for the verb that says what to do.", value: `“${step.split(" ")[0]}”` },
        { say: "An instruction begins with it.", value: step },
      ]),
    },
  );
}

function instructionsTeach(steps: TeachStep[]) {
  return taught({
    ...INSTRUCTIONS,
    steps,
    visual: chain(["first", "next", "then", "finally"]),
  });
}
