import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { termOf } from "../../ways.ts";
import { inOrder, pairUp, point, type Rule, some, written } from "../forms.ts";
import { AMERICAN_LETTERS, BRITISH_LETTERS } from "./letterCustoms.ts";

const LETTER: Rule = {
  ruleId: "formal-letter",
  rule: "A formal letter gives a greeting, the reason for writing, the details and a polite ending.",
  concept: "A reader who does not know you judges you by your letter.",
};

/** What the writer wants, how to put it, and how not to: too casual, then too rude. */
const LETTER_SENTENCES: readonly (readonly [
  aim: string,
  polite: string,
  casual: string,
  rude: string,
])[] = [
  [
    "complain about a torch",
    "I am writing to complain about a torch that does not work.",
    "Hey, what's up with this torch?",
    "Your torch is rubbish, and only a fool would buy anything from you.",
  ],
  [
    "thank a fire station",
    "Thank you for showing our class round the fire station.",
    "Cheers for the tour, guys!",
    "The tour of your fire station was not nearly as bad as I had feared.",
  ],
  [
    "ask for a map",
    "I would be grateful if you could send me a map.",
    "Got a map for me?",
    "Send me a map at once, because I do not like to wait.",
  ],
  [
    "say sorry for a broken fence",
    "I apologise for the damage to your fence.",
    "Oops, sorry about the fence!",
    "It is not my fault that your fence broke.",
  ],
  [
    "invite the mayor",
    "We would be delighted if you could open our summer fair.",
    "Hiya! Fancy coming along to our fair for a laugh and some cake?",
    "You have to open our fair.",
  ],
  [
    "suggest a bicycle rack",
    "I would like to suggest a bicycle rack near the gate.",
    "Bike rack? Pretty please?",
    "Anyone with a brain would have built a bicycle rack.",
  ],
  [
    "apply to be a school librarian",
    "I would like to apply for the job of librarian.",
    "I'm up for that library thing.",
    "You would be very silly not to choose me for the library.",
  ],
  [
    "ask about opening times",
    "Could you please tell me when the pool opens?",
    "When are you lot open?",
    "Why can you people never say when your pool opens?",
  ],
];

const LETTER_PARTS = [
  "your address and the date",
  "the greeting",
  "your reason for writing",
  "the details",
  "what you would like to happen",
  "the polite ending and your name",
] as const;

/** Who the letter is to and why, ways to name the reason, and the middle of a model. */
const LETTERS_TO_WRITE: readonly (readonly [task: string, ways: string, body: string])[] = [
  [
    "to your head teacher, Mrs Lane, to ask for a new club",
    "~ask/please/could/can/may/would/start/suggest/set_up/like/consider/want/need/open/idea + club",
    "I am writing to ask whether our school could start a chess club.\n\nTwelve pupils in Year 5 would like to join. We could use the library on Tuesdays, and my mother has offered to help.\n\nI would be grateful if you could tell us what you think.",
  ],
  [
    "to the manager of a museum, Mr Reed, to thank him for a visit",
    termOf([
      "~thank you/for/mr/staff/very/him",
      "~thankful/grateful + for/that/visit/you",
      "~enjoy/love/learn + museum/visit/tour/room/most/your",
    ]),
    "I am writing to thank you for our visit to the museum last Friday.\n\nWe loved the mummy, and your guide answered all our questions. I have already told my family about the secret door.\n\nWe hope to come again next year.",
  ],
  [
    "to the council, to ask for a safe crossing near your school",
    termOf([
      "~ask/please/could/can/may/would/need/want/request/give/put/build/like/consider + crossing/zebra/lights/lollipop/stripes",
      "crossing/zebra + road/outside/cars",
    ]),
    "I am writing to ask for a crossing in Park Road.\n\nOver two hundred children cross this road every morning. The cars are fast, and the bend hides them until the last moment.\n\nPlease visit us at half past eight and see for yourselves.",
  ],
  [
    "to a toy shop, to complain about a broken robot",
    termOf([
      "~complain/complaint/refund/money_back/return/replace/repair/swap/exchange/new_one/disappointed + robot/it/my/one/about/for/or/that/with/send/could",
      "robot/it/arm/leg/head + broken/faulty/fall_off/stop/came_off/smoke/burn",
      "~robot/it + not/doesnt/didnt/wont/never + work/walk/move/talk/turn",
    ]),
    "I am writing to complain about a robot that I bought in your shop on Saturday.\n\nIt walked for two minutes and then stopped. New batteries did not help, so I think that it is broken.\n\nPlease could you send me a new one, or return my money?",
  ],
  [
    "to an author you like, Ms Bird, to invite her to your school",
    "~invite/come/visit/join_us/spend/welcome/meet + school/us/class/our/here/morning/day/you | ~meet you",
    "I am writing to invite you to our school.\n\nOur class has read all your books, and we have written a play about your brave hedgehog. We perform it on the third of May.\n\nIt would make us very happy if you could be there.",
  ],
];

/** Words that no formal letter holds. */
const RUDE = "dear diary | oi/idiot/loser/stupid/dumb/moron | shut_up | or_else";

export function letters(level: Level, random: Random, { region } = HOMES.uk): MadeQuestion {
  const customs = region === "us" ? AMERICAN_LETTERS : BRITISH_LETTERS;
  const [reader, greeting, ending] = pick(customs.greetings, random);
  const teaching = (value: string) =>
    taught({
      ...LETTER,
      steps: [
        { say: "Who is going to read the letter, and do you know the name?" },
        { say: "Choose the words that suit this reader.", value },
      ],
      visual: {
        kind: "labelled-diagram",
        params: {
          parts: ["address, date", "greeting", "reason", "details", "polite ending"],
          xs: [80, 15, 25, 75, 20],
          ys: [92, 75, 60, 42, 12],
          shape: "rect",
          title: "A formal letter",
        },
      },
    });
  const form = random();
  if (level === 0 && form < 0.4) {
    return pairUp(
      "Match each beginning of a letter to its ending.",
      customs.greetings.map(([, left, right]) => [left, right]),
      random,
      { hint: customs.hint, ...teaching(`${greeting} … ${ending}`) },
    );
  }
  if (level === 0 && form < 0.7) {
    return choice(
      `You are writing to ${reader}. Your letter begins “${greeting}”. How does it end?`,
      ending,
      customs.greetings
        .filter(([other]) => other !== reader)
        .map(([other, , wrong]) => [wrong, `That suits ${other}.`]),
      random,
      { hint: "Do you know the name? Do you know the person well?", ...teaching(ending) },
    );
  }
  if (level === 2 && form < 0.6) {
    const [task, ways, body] = pick(LETTERS_TO_WRITE, random);
    const name = /(?:Mrs|Mr|Ms) \w+/.exec(task)?.[0];
    const formal = customs.formal(Boolean(name));
    const model = `Dear ${name ?? "Sir or Madam"},\n\n${body}\n\n${formal.ending}\nAlex Green`;
    return written(
      {
        question: `Write a formal letter ${task}.`,
        model,
        guidance: "Leave an empty line between your paragraphs. You need not write the address.",
        minWords: 40,
        maxWords: 180,
        rows: 12,
        wrong: RUDE,
        criteria: [
          point(
            "greeting",
            "A greeting",
            "Begin with “Dear” and the name, or with “Dear Sir or Madam”.",
            {
              kind: "meaning",
              terms: [
                "dear | to whom/the concern/manager/sir/owner/council | good_morning/good_afternoon",
              ],
              isForm: true,
              isNeeded: true,
            },
          ),
          point(
            "reason",
            "The reason for writing",
            "Say in your first sentence why you are writing.",
            { kind: "meaning", terms: [ways] },
          ),
          point("ending", "A polite ending that fits", customs.says, {
            kind: "meaning",
            terms: [formal.ways],
            isForm: true,
          }),
          point(
            "paragraphs",
            "Each part on a line of its own",
            "Press Enter after the greeting, before the ending, and where a new thought begins.",
            { kind: "lines", min: 3 },
          ),
          point(
            "tone",
            "A polite tone from start to end",
            "Read it aloud as if you were the person who gets it.",
            {
              kind: "human",
              why: "Whether a letter is polite depends on more than single words.",
            },
          ),
        ],
      },
      {
        hint: "Why are you writing? What should the reader know? What should the reader do?",
        ...teaching(model),
      },
    );
  }
  if (level > 0 && form < 0.8) {
    const parts = some([0, 1, 2, 3, 4, 5], level === 1 ? 4 : 5, random)
      .sort()
      .map((i) => LETTER_PARTS[i] as string);
    return inOrder(
      "Put the parts of a formal letter in order, from top to bottom.",
      parts,
      random,
      {
        hint: "Think of a letter you have seen. What stands at the top?",
        ...teaching(parts.join(", ")),
      },
      ["top", "bottom"],
    );
  }
  const [aim, polite, casual, rude] = pick(LETTER_SENTENCES, random);
  return choice(
    `You write a formal letter to ${aim}. Which sentence fits?`,
    polite,
    [
      [casual, "This would suit a friend, but not a formal letter."],
      [rude, "This sounds rude. Would you help someone who writes like this?"],
    ],
    random,
    { hint: "Imagine that you are the person who opens the letter.", ...teaching(polite) },
  );
}
