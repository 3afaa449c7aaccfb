import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, type Mistake, taught, typed, wordOf } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";
import {
  type Bank,
  chain,
  clickWords,
  eitherOr,
  fillGaps,
  markedWords,
  type Rule,
  sentenceParts,
  some,
  sortInto,
} from "./forms.ts";
import { spellWord, type WordToLearn } from "./spellWord.ts";

const FIRST_SOUND: Rule = {
  ruleId: "first-sound",
  rule: "The first letter of a word shows the first sound you say.",
  concept: "We write sounds in the order in which we say them, from left to right.",
};

const BLENDING: Rule = {
  ruleId: "blend-sounds",
  rule: "Say each sound in order, then push the sounds together to make the word.",
  concept: "Letters are pictures of sounds. When the sounds run together, you hear the word.",
};

const RHYMING: Rule = {
  ruleId: "rhyme-same-end",
  rule: "Rhymes are words that sound the same at the end.",
  concept: "A rhyme is something you hear, so the letters at the end may be different.",
};

const LETTER_TEAM: Rule = {
  ruleId: "letter-team-one-sound",
  rule: "Two or three letters can work as a team and make one sound.",
  concept: "English has more sounds than letters, so some letters share a job.",
};

const MAGIC_E: Rule = {
  ruleId: "magic-e",
  rule: "A magic e at the end is silent. It makes the vowel before it say its own name.",
  concept: "The e and the other vowel are a team, even with a letter between them.",
};

const SYLLABLES: Rule = {
  ruleId: "syllable-beats",
  rule: "A syllable is one beat of a word. Every beat has one vowel sound.",
  concept: "Your chin drops each time you say a vowel sound, so you can feel the beats.",
};

/** A word, its picture, and three words that differ from it by a sound. */
type PictureWord = readonly [word: string, picture: string, ...near: string[]];

/** One letter for each sound. */
const SHORT_WORDS: readonly PictureWord[] = [
  ["cat", "🐱", "cot", "cap", "hat"],
  ["dog", "🐶", "dig", "dot", "log"],
  ["pig", "🐷", "peg", "pin", "dig"],
  ["hen", "🐔", "hem", "ten", "pen"],
  ["bus", "🚌", "bud", "bun", "bug"],
  ["sun", "🌞", "sum", "fun", "run"],
  ["bed", "🛏️", "bad", "beg", "red"],
  ["net", "🥅", "nut", "pet", "not"],
  ["fox", "🦊", "fix", "box", "fog"],
  ["map", "🗺️", "mop", "man", "tap"],
  ["leg", "🦵", "log", "let", "peg"],
  ["van", "🚐", "vat", "fan", "man"],
  ["bat", "🦇", "bit", "bag", "cat"],
  ["web", "🕸️", "wet", "wed", "win"],
  ["nut", "🥜", "net", "nod", "hut"],
  ["rat", "🐀", "rot", "ran", "mat"],
  ["pen", "🖊️", "pan", "pet", "hen"],
  ["box", "📦", "fox", "bog", "bot"],
  ["hat", "👒", "hot", "ham", "cat"],
  ["bug", "🐛", "big", "bus", "mug"],
  ["ten", "🔟", "tin", "tell", "pen"],
];

/** Two consonants stand side by side, and each keeps its own sound. */
const LONGER_WORDS: readonly PictureWord[] = [
  ["frog", "🐸", "fog", "from", "flag"],
  ["crab", "🦀", "cab", "crib", "grab"],
  ["flag", "🚩", "flap", "flat", "frog"],
  ["drum", "🥁", "drip", "plum", "drop"],
  ["tent", "⛺", "ten", "test", "dent"],
  ["hand", "✋", "had", "hang", "sand"],
  ["milk", "🥛", "mill", "silk", "mint"],
  ["gift", "🎁", "lift", "gust", "golf"],
  ["plug", "🔌", "pug", "plum", "slug"],
  ["swan", "🦢", "swam", "span", "swing"],
  ["mask", "🎭", "mast", "task", "milk"],
  ["bulb", "💡", "bulk", "bull", "blob"],
  ["swim", "🏊", "swam", "trim", "skim"],
  ["sled", "🛷", "led", "slid", "fled"],
];

/** Pictures by their first sound; the sounds of a pair are the ones children mix up. */
const STARTERS: Record<string, readonly string[]> = {
  b: ["🎈 balloon", "🍌 banana", "🦋 butterfly", "🐻 bear"],
  d: ["🐶 dog", "🦆 duck", "🍩 doughnut", "🎯 dart"],
  f: ["🐟 fish", "🦊 fox", "🔥 fire", "🦩 flamingo"],
  l: ["🦁 lion", "🍋 lemon", "🦎 lizard", "🍭 lollipop"],
  m: ["🌙 moon", "🐒 monkey", "🐭 mouse", "🥛 milk"],
  n: ["👃 nose", "🥜 nut", "📓 notebook", "9️⃣ nine"],
  p: ["🐼 panda", "🍐 pear", "🐧 penguin", "🍕 pizza"],
  r: ["🐰 rabbit", "🤖 robot", "🌈 rainbow", "🚀 rocket"],
  s: ["🌞 sun", "🧦 sock", "🥪 sandwich", "7️⃣ seven"],
  t: ["🐯 tiger", "⛺ tent", "🍅 tomato", "🐢 turtle"],
  v: ["🚐 van", "🎻 violin", "🌋 volcano", "🏐 volleyball"],
  w: ["🕸️ web", "🐺 wolf", "🍉 watermelon", "⌚ watch"],
  z: ["🦓 zebra", "🤐 zip", "0️⃣ zero"],
};

const MIXED_UP_SOUNDS = ["b d", "m n", "p b", "s z", "r w", "f v", "t d", "l r", "v w"] as const;

/** For each letter, two that look or sound like it to a child who is learning them. */
const LOOKALIKES: Record<string, string> = {
  b: "d p",
  c: "g s",
  d: "b p",
  f: "t v",
  h: "n b",
  l: "r t",
  m: "n w",
  n: "m h",
  p: "b d",
  r: "n w",
  s: "z f",
  t: "d f",
  v: "w f",
  w: "m v",
};

function firstSoundTeach(word: string) {
  const letter = word.charAt(0);
  return taught({
    ...FIRST_SOUND,
    steps: [
      { say: `Say “${word}” slowly and stretch the start.` },
      { say: "Which letter makes that first sound?", value: letter },
    ],
    visual: sentenceParts(word, [[letter, "first sound"]], 0),
  });
}

function firstSound(level: Level, random: Random): MadeQuestion {
  const [[word, picture], ...others] = shuffled(SHORT_WORDS, random) as [
    PictureWord,
    ...PictureWord[],
  ];
  const letter = word.charAt(0);
  const teaching = {
    hint: "Say the word slowly. What does your mouth do first?",
    ...firstSoundTeach(word),
  };
  if (level === 0) {
    const wrong = others.filter(([other]) => !other.startsWith(letter)).slice(0, 2);
    return choice(
      `Which one starts with the sound ${letter}?`,
      `${picture} ${word}`,
      wrong.map(([other, emoji]) => [
        `${emoji} ${other}`,
        `Say it slowly: “${other}” starts with ${other.charAt(0)}.`,
      ]),
      random,
      teaching,
    );
  }
  if (level === 1) {
    return choice(
      `${picture} _${word.slice(1)}\nWhich letter is missing?`,
      letter,
      (LOOKALIKES[letter] ?? "")
        .split(" ")
        .map(
          (other): Mistake => [
            other,
            `That is ${other}. It makes “${other}${word.slice(1)}”. Say what you see in the picture.`,
          ],
        ),
      random,
      teaching,
    );
  }
  const bins = pick(MIXED_UP_SOUNDS, random).split(" ");
  const items = bins.flatMap((bin) =>
    some(STARTERS[bin] ?? [], 2, random).map((item): [string, string] => [item, bin]),
  );
  return sortInto("Say each word. Which sound does it start with?", bins, items, random, {
    hint: `Watch your mouth in a mirror. Does it feel different for ${bins.join(" and ")}?`,
    ...firstSoundTeach((items[0]?.[0] ?? "").replace(/^\S+ /, "")),
  });
}

/** Tells a child who took `wrong` for `word` which letter to look at again. */
function whereReadingSlipped(word: string, wrong: string): string {
  const at = [...word].findIndex((letter, i) => letter !== wrong.charAt(i));
  if (wrong.length < word.length) {
    return `That says “${wrong}”. One sound is missing: can you hear the ${word.charAt(at)}?`;
  }
  const place = at === word.length - 1 ? "last" : ["first", "second", "third"][at];
  return `That says “${wrong}”. The ${place} letter should be ${word.charAt(at)}.`;
}

function blendSounds(level: Level, random: Random): MadeQuestion {
  const [right, ...others] = shuffled(level === 2 ? LONGER_WORDS : SHORT_WORDS, random) as [
    PictureWord,
    ...PictureWord[],
  ];
  const [word, picture, ...near] = right;
  const sounds = [...word];
  const teaching = taught({
    ...BLENDING,
    steps: [
      { say: "Touch each letter and say its sound.", expr: sounds.join(" – ") },
      { say: "Say the sounds again, faster, without stopping.", value: word },
    ],
    visual: chain(sounds),
  });
  if (level === 0) {
    return choice(
      `Blend the sounds: ${sounds.join("\u00a0–\u00a0")}. Which picture is it?`,
      picture,
      others
        .slice(0, 2)
        .map(([other, emoji]) => [emoji, `That is “${other}”: ${[...other].join(" – ")}.`]),
      random,
      { hint: "Say the sounds again, a little faster each time.", ...teaching },
    );
  }
  return choice(
    `${picture} Which word matches the picture?`,
    word,
    near.map((wrong) => [wrong, whereReadingSlipped(word, wrong)]),
    random,
    { hint: "Sound out every letter of each word, right to the end.", ...teaching },
  );
}

/** Who looks for rhymes cannot read them yet: every word has its picture. */
type Pictured = `${string} ${string}`;

/** A word, its rhymes, a word that only starts like it, and one that only belongs with it. */
const RHYMES: readonly (readonly [Pictured, readonly Pictured[], Pictured, Pictured])[] = [
  ["🐱 cat", ["👒 hat", "🦇 bat"], "🧢 cap", "🥛 milk"],
  ["🐔 hen", ["🖊️ pen", "🔟 ten"], "🦔 hedgehog", "🥚 egg"],
  ["🐶 dog", ["🪵 log", "🐸 frog"], "⚫ dot", "🦴 bone"],
  ["🌞 sun", ["🏃 run", "🍔 bun"], "🧦 sock", "🏖️ beach"],
  ["🐷 pig", ["⛏️ dig"], "📌 pin", "🚜 farm"],
  ["🛏️ bed", ["🔴 red", "🛷 sled"], "🔔 bell", "😴 sleep"],
  ["🧦 sock", ["⏰ clock", "🪨 rock", "🔒 lock"], "🧼 soap", "👟 shoe"],
  ["🤴 king", ["💍 ring"], "🪁 kite", "👸 queen"],
  ["🐛 bug", ["☕ mug", "🤗 hug"], "🚌 bus", "🍃 leaf"],
  ["🚢 ship", ["🤐 zip", "👄 lip"], "🐑 sheep", "🌊 sea"],
  ["🚗 car", ["⭐ star"], "🐱 cat", "🛣️ road"],
  ["🍰 cake", ["🐍 snake"], "🧢 cap", "🎉 party"],
  ["🌙 moon", ["🥄 spoon", "🎈 balloon"], "🐭 mouse", "⭐ star"],
  ["🌳 tree", ["🐝 bee", "3️⃣ three", "🔑 key"], "🚂 train", "🍃 leaf"],
  ["🐌 snail", ["⛵ sail", "🐋 whale"], "🐍 snake", "🐚 shell"],
  ["⚽ ball", ["🧱 wall"], "🎈 balloon", "🥅 net"],
  ["🐻 bear", ["🍐 pear", "🪑 chair"], "🐝 bee", "🍯 honey"],
];

/** Three rhymes, and a word that sounds a little like them. */
const ODD_ONES_OUT: readonly (readonly [readonly Pictured[], Pictured])[] = [
  [["🐱 cat", "👒 hat", "🦇 bat"], "🧢 cap"],
  [["🌳 tree", "🐝 bee", "🔑 key"], "🚂 train"],
  [["🐶 dog", "🪵 log", "🐸 frog"], "🦊 fox"],
  [["🤴 king", "💍 ring", "🎤 sing"], "🪁 kite"],
  [["🧦 sock", "⏰ clock", "🪨 rock"], "📦 box"],
  [["🍰 cake", "🐍 snake", "🥩 steak"], "🐌 snail"],
  [["🐐 goat", "⛵ boat", "🧥 coat"], "🧼 soap"],
  [["🛏️ bed", "🔴 red", "🛷 sled"], "🖊️ pen"],
  [["🌙 moon", "🥄 spoon", "🎈 balloon"], "👢 boot"],
  [["🐑 sheep", "😴 sleep", "🚙 jeep"], "🌱 seed"],
  [["🔔 bell", "🐚 shell", "👃 smell"], "🥚 egg"],
  [["💡 light", "🌃 night", "🪁 kite"], "🧊 ice"],
];

/** A word, rhymes that are written in another way, and words that only look like it. */
const RHYMES_FOR_THE_EAR: readonly (readonly [Pictured, readonly Pictured[], Pictured[]])[] = [
  ["🔵 blue", ["👟 shoe", "2️⃣ two"], ["💨 blow", "🔔 bell"]],
  ["🛏️ bed", ["🍞 bread", "🤕 head"], ["📿 bead", "🐻 bear"]],
  ["🍵 tea", ["🔑 key", "🐝 bee"], ["🍐 pear", "🔟 ten"]],
  ["🪁 kite", ["💡 light", "🌃 night"], ["🧒 kid", "🌬️ wind"]],
  ["👁️ eye", ["🥧 pie", "👔 tie"], ["🔑 key", "🥚 egg"]],
  ["🐐 goat", ["📝 note"], ["🥅 goal", "👻 ghost"]],
  ["🍰 cake", ["🥩 steak"], ["🐱 cat", "🧢 cap"]],
  ["🌧️ rain", ["✈️ plane"], ["🏃 ran", "💍 ring"]],
  ["🦶 toe", ["❄️ snow"], ["👟 shoe", "🔟 ten"]],
  ["🌞 sun", ["1️⃣ one"], ["🦴 bone", "🌙 moon"]],
  ["🚪 door", ["4️⃣ four"], ["🐶 dog", "👢 boot"]],
  ["🐻 bear", ["🪑 chair"], ["👂 ear", "🐝 bee"]],
];

function rhymes(level: Level, random: Random): MadeQuestion {
  const teaching = (word: Pictured, rhyme: Pictured) => ({
    hint: "Say the words aloud. Listen only to how they end.",
    ...taught({
      ...RHYMING,
      steps: [
        { say: `Say “${wordOf(word)}” and listen to the end.` },
        { say: "Find a word that ends with the same sound.", value: wordOf(rhyme) },
      ],
    }),
  });
  if (level === 0) {
    const [word, all, startsLike, belongs] = pick(RHYMES, random);
    const rhyme = pick(all, random);
    const [asked, alike, near] = [word, startsLike, belongs].map(wordOf);
    return choice(
      `Which one rhymes with ${word}?`,
      rhyme,
      [
        [startsLike, `“${alike}” starts like “${asked}”. A rhyme sounds the same at the end.`],
        [belongs, `“${near}” makes you think of “${asked}”, but it does not sound like it.`],
      ],
      random,
      teaching(word, rhyme),
    );
  }
  if (level === 1) {
    const [family, odd] = pick(ODD_ONES_OUT, random);
    const [first, second] = family as [Pictured, Pictured];
    return choice(
      "Three of these rhyme. Which one does not?",
      odd,
      family.map((word, i) => [
        word,
        `“${wordOf(word)}” rhymes with “${wordOf(family[(i + 1) % 3] as Pictured)}”.`,
      ]),
      random,
      {
        hint: "Say the words aloud. Listen only to how they end.",
        ...taught({
          ...RHYMING,
          steps: [
            { say: `“${wordOf(first)}” and “${wordOf(second)}” end with the same sound.` },
            { say: "One word ends with another sound:", value: wordOf(odd) },
          ],
        }),
      },
    );
  }
  const [word, all, wrong] = pick(RHYMES_FOR_THE_EAR, random);
  const rhyme = pick(all, random);
  return choice(
    `Which one rhymes with ${word}? Trust your ears, not the letters!`,
    rhyme,
    wrong.map((other) => [
      other,
      `Say “${wordOf(word)}” and “${wordOf(other)}”. They do not end with the same sound.`,
    ]),
    random,
    teaching(word, rhyme),
  );
}

/** A word with a team of letters in it, a picture of it, and the team. */
type TeamWord = readonly [word: string, picture: string, team: string];

const CONSONANT_TEAMS: readonly TeamWord[] = [
  ["sheep", "🐑", "sh"],
  ["ship", "🚢", "sh"],
  ["shell", "🐚", "sh"],
  ["shark", "🦈", "sh"],
  ["fish", "🐟", "sh"],
  ["shoe", "👟", "sh"],
  ["cheese", "🧀", "ch"],
  ["chair", "🪑", "ch"],
  ["cherry", "🍒", "ch"],
  ["chick", "🐥", "ch"],
  ["peach", "🍑", "ch"],
  ["bath", "🛁", "th"],
  ["tooth", "🦷", "th"],
  ["three", "3️⃣", "th"],
  ["thumb", "👍", "th"],
  ["ring", "💍", "ng"],
  ["king", "🤴", "ng"],
  ["duck", "🦆", "ck"],
  ["sock", "🧦", "ck"],
  ["lock", "🔒", "ck"],
  ["clock", "⏰", "ck"],
  ["truck", "🚚", "ck"],
];

const TEAM_SOUNDS: Record<string, string> = {
  sh: "the quiet sound at the start of “shop”",
  ch: "the train sound at the start of “chip”",
  th: "the sound with your tongue between your teeth, as in “thin”",
  ng: "the sound at the end of “sing”",
  ck: "the sound at the end of “kick”",
  ai: "the long sound in “tail”",
  ee: "the long sound in “feet”",
  igh: "the long sound in “high”",
  oa: "the long sound in “soap”",
  oo: "the sound in “zoo”",
  ow: "the sound in “cow”",
  ar: "the sound in “farm”",
  oi: "the sound in “oil”",
};

/** Sentences to read for the teams that they hold. */
const TEAM_SENTENCES = [
  ["sh", "I wish I had a fish in a dish."],
  ["sh", "The ship has a shiny red flag."],
  ["sh", "Shut the shed and get the cat."],
  ["sh", "Jack got a shock from the big splash."],
  ["ch", "The chick had lunch on the step."],
  ["ch", "Can you reach the cheese on the shelf?"],
  ["ch", "Such a big chip for a small child!"],
  ["ng", "A king can sing to his cat."],
  ["ng", "A long string is in my box."],
  ["ng", "Bring the red ring back."],
  ["ck", "My duck has a black sock."],
  ["ck", "Pack a sack and get on the bus."],
  ["ck", "I can kick a rock up the hill."],
  ["th", "A moth sat on my thumb."],
  ["th", "I had a bath with six ducks."],
] as const;

function teamTeach(word: string, team: string) {
  return taught({
    ...LETTER_TEAM,
    steps: [
      { say: `Say “${word}” and find the sound that one letter cannot make alone.` },
      { say: `It is ${TEAM_SOUNDS[team]}.`, value: team },
    ],
    visual: sentenceParts(word, [[team, "one sound"]], 0),
  });
}

function missingTeam([word, picture, team]: TeamWord, others: readonly string[], random: Random) {
  const gap = word.replace(team, "_".repeat(team.length));
  return choice(
    `${picture} ${gap}\nWhich letters are missing?`,
    team,
    some(
      others.filter((other) => other !== team),
      2,
      random,
    ).map((other) => [other, `“${other}” is ${TEAM_SOUNDS[other]}.`]),
    random,
    {
      hint: "Say the whole word. Listen for the sound in the gap.",
      ...teamTeach(word, team),
    },
  );
}

function consonantTeams(level: Level, random: Random): MadeQuestion {
  const teams = ["sh", "ch", "th", "ng", "ck"];
  const [word, picture, team] = pick(CONSONANT_TEAMS, random);
  if (level === 0) return missingTeam([word, picture, team], teams, random);
  if (level === 1) {
    return typed(`${picture} ${word.replace(team, "__")}\nType the two missing letters.`, team, {
      hint: `It is ${TEAM_SOUNDS[team]}.`,
      ...teamTeach(word, team),
    });
  }
  const [sought, sentence] = pick(TEAM_SENTENCES, random);
  const marked = sentence.replace(/\S+/g, (token) =>
    token.toLowerCase().includes(sought) ? `*${token}` : token,
  );
  return clickWords(`Read the sentence. Click every word with ${sought} in it.`, marked, {
    hint: `Listen for ${TEAM_SOUNDS[sought]}.`,
    ...teamTeach((markedWords(marked)[0] as string).toLowerCase(), sought),
  });
}

const VOWEL_TEAMS: readonly TeamWord[] = [
  ["rain", "🌧️", "ai"],
  ["train", "🚂", "ai"],
  ["snail", "🐌", "ai"],
  ["nail", "💅", "ai"],
  ["tree", "🌳", "ee"],
  ["bee", "🐝", "ee"],
  ["sheep", "🐑", "ee"],
  ["queen", "👸", "ee"],
  ["light", "💡", "igh"],
  ["night", "🌃", "igh"],
  ["boat", "⛵", "oa"],
  ["goat", "🐐", "oa"],
  ["coat", "🧥", "oa"],
  ["soap", "🧼", "oa"],
  ["toast", "🍞", "oa"],
  ["moon", "🌙", "oo"],
  ["spoon", "🥄", "oo"],
  ["boot", "👢", "oo"],
  ["cow", "🐮", "ow"],
  ["owl", "🦉", "ow"],
  ["clown", "🤡", "ow"],
  ["star", "⭐", "ar"],
  ["car", "🚗", "ar"],
  ["shark", "🦈", "ar"],
  ["coin", "🪙", "oi"],
];

/** Where a long vowel stands decides how it is written: rain but play. */
const PLACE_PAIRS = [
  ["ai", "ay", "rain tail snail paint train brain", "play day tray stay Monday crayon"],
  ["oi", "oy", "coin boil soil point join noise", "boy toy enjoy annoy joy cowboy"],
  ["oa", "ow", "boat coat road soap toast float", "snow grow yellow window show slow"],
] as const;

const SAME_VOWEL_SOUND = {
  "rain 🌧️": ["day", "cake", "snail", "game", "play", "eight"],
  "tree 🌳": ["sea", "green", "me", "sunny", "leaf", "these"],
  "night 🌃": ["pie", "time", "fly", "light", "kite", "high"],
  "boat ⛵": ["snow", "nose", "go", "toast", "toe", "home"],
} as const;

function vowelTeams(level: Level, random: Random): MadeQuestion {
  if (level === 0) {
    return missingTeam(pick(VOWEL_TEAMS, random), ["ai", "ee", "igh", "oa", "oo", "ar"], random);
  }
  if (level === 1) {
    const [middle, end, inside, final] = pick(PLACE_PAIRS, random);
    const isInside = random() < 0.5;
    const [team, other] = isInside ? [middle, end] : [end, middle];
    const word = pick((isInside ? inside : final).split(" "), random);
    return eitherOr(
      "Which word is spelled right?",
      [word.replace(team, middle), word.replace(team, end)],
      word,
      `This sound is mostly written ${middle} inside a word and ${end} at the end of a word or beat.`,
      {
        hint: "Is the long sound inside the word, or does it come at the end?",
        ...taught({
          ruleId: "vowel-team-place",
          rule: "Long vowel sounds are often spelled one way inside a word and another way at the end.",
          concept: "English words hardly ever end in ai, oi or oa, so another team stands there.",
          steps: [
            {
              say: `Say “${word}”. Where is the long sound?`,
              value: isInside ? "inside" : "at the end",
            },
            { say: `There we write ${team}, not ${other}.`, value: word },
          ],
          visual: sentenceParts(word, [[team, isInside ? "inside" : "end"]], 0),
        }),
      },
    );
  }
  const bins = some(Object.keys(SAME_VOWEL_SOUND), 2, random) as (keyof typeof SAME_VOWEL_SOUND)[];
  const items = bins.flatMap((bin) =>
    some(SAME_VOWEL_SOUND[bin], 3, random).map((word): [string, string] => [word, bin]),
  );
  return sortInto("Which picture has the same vowel sound as the word?", bins, items, random, {
    hint: "Say the word, then each picture. The letters may differ: trust your ears.",
    ...taught({
      ...LETTER_TEAM,
      steps: [
        { say: "Say the word and hold the vowel for a long time." },
        { say: "Say each picture in the same way. Which one matches?" },
        {
          say: `For example, “${items[0]?.[0]}” sounds like ${bins[0]}.`,
          value: bins[0] as string,
        },
      ],
    }),
  });
}

/** A short word and what it means, what its magic-e partner means, and a sentence with both. */
// biome-ignore format: a table reads best with one row a line
const MAGIC_E_PAIRS = [
  ["kit", "a box with all the parts of a model", "a toy that flies on a string", "With this {kit} you can make a {kite}."],
  ["cap", "a soft hat that shades your eyes", "what a superhero wears on their back", "He has a red {cap} and a long {cape}."],
  ["cub", "a baby bear", "a shape like a dice", "The bear {cub} sat on an ice {cube}."],
  ["tub", "a round pot for ice cream", "a long, thin pipe", "Put the {tube} of paint in the {tub}."],
  ["pin", "a thin, sharp bit of metal", "a tree with needles", "I hit my leg on a {pine} tree, not on a {pin}."],
  ["hop", "to jump on one leg", "to want something good to happen", "I {hope} the frog will {hop} to me."],
  ["not", "the word that says no", "a short letter to a friend", "Do {not} lose the {note} for your dad."],
  ["plan", "what you want to do next", "a machine that flies", "We {plan} to go on a {plane}."],
  ["hug", "a big cuddle", "very, very big", "Gran gave me a {hug} and a {huge} bun."],
  ["cut", "to snip with scissors", "sweet and pretty, like a kitten", "The {cute} pup did not {cut} his leg."],
  ["rob", "to steal from someone", "a long, loose dress for a king", "Do not {rob} the king of his {robe}!"],
  ["rip", "to tear paper", "soft, sweet and ready to eat", "Do not {rip} the bag of {ripe} plums."],
  ["mad", "very silly", "built or put together", "The {mad} wizard {made} a pink drink."],
  ["slid", "went fast on ice", "a thing to whizz down in the park", "She {slid} down the {slide}."],
] as const;

function magicE(level: Level, random: Random): MadeQuestion {
  const [short, shortMeaning, meaning, sentence] = pick(MAGIC_E_PAIRS, random);
  const long = `${short}e`;
  const steps = [
    { say: `Read “${short}”. The vowel is short.` },
    { say: "Add a magic e. Now the vowel says its name.", expr: `${short} + e`, value: long },
  ];
  const visual = chain([short, "+ e", long]);
  const teaching = taught({ ...MAGIC_E, steps, visual });
  const hint = "Does the vowel say its name? Then there is a magic e at the end.";
  if (level === 0) {
    const isLong = random() < 0.6;
    const [wanted, right] = isLong ? [meaning, long] : [shortMeaning, short];
    return eitherOr(
      `Which word means “${wanted}”?`,
      [short, long],
      right,
      isLong
        ? `“${short}” has a short vowel sound. You need the word where the vowel says its name.`
        : `In “${long}” the vowel says its name. You need the word with the short vowel sound.`,
      {
        hint: "Say both words. In which one does the vowel say its name?",
        ...taught({
          ...MAGIC_E,
          steps: [...steps, { say: `Which of the two means “${wanted}”?`, value: right }],
          visual,
        }),
      },
    );
  }
  if (level === 1) {
    return typed(`Add one letter to “${short}” to make a word that means “${meaning}”.`, long, {
      hint: "Use some magic at the end of the word.",
      ...teaching,
    });
  }
  const [spare] = pick(
    MAGIC_E_PAIRS.filter(([other]) => other !== short),
    random,
  );
  return fillGaps(
    "Two of these words are twins, but one has a magic e. Put them in the right gaps.",
    sentence,
    [spare],
    random,
    {
      hint,
      ...teaching,
    },
  );
}

const TRICKY: Bank<WordToLearn> = [
  [
    ["said", "“Come in!” ___ Gran.", ["sed", "siad", "sayd"], "ai"],
    ["was", "The soup ___ hot.", ["woz", "wos", "saw"], "a"],
    ["they", "The children said ___ were cold.", ["thay", "vey", "thei"], "ey"],
    ["you", "Can ___ help me?", ["yoo", "yuo", "u"], "ou"],
    ["come", "Please ___ to my party.", ["com", "kome", "comm"], "o"],
    ["have", "I ___ two cats.", ["hav", "haf", "hve", "havv", "hafe"], "e"],
    ["my", "This is ___ bag.", ["mi", "mie", "ym"], "y"],
    ["are", "We ___ good friends.", ["ar", "arr", "aer"], "re"],
    ["the", "I can see ___ moon.", ["teh", "thu", "de"], "e"],
    ["some", "Would you like ___ milk?", ["sum", "som", "soem", "somm", "summ"], "o"],
  ],
  [
    ["once", "I ___ saw a whale.", ["wunce", "onse", "wons"], "o"],
    ["friend", "Zara is my best ___.", ["frend", "freind", "frand", "friand", "freend"], "ie"],
    ["school", "We walk to ___.", ["skool", "shcool", "scool", "schoul", "scholl"], "ch"],
    ["where", "Do you know ___ my hat is?", ["wear", "were", "wher", "wheir", "whare"], "here"],
    ["little", "A ___ mouse ran by.", ["litle", "littel", "littul"], "le"],
    ["what", "Guess ___ is in the box!", ["wot", "waht", "wat", "whot", "whut"], "a"],
    ["there", "Put the cup over ___.", ["thier", "ther", "thare"], "here"],
    ["house", "We live in a ___ with a green door.", ["hows", "hause", "houes"], "ou"],
    ["asked", "“Why?” ___ Ben.", ["askt", "arsked", "aksed"], "ed"],
    ["today", "It is sunny ___.", ["tooday", "tuday", "todae"], "o"],
  ],
  [
    ["because", "I smiled ___ I was happy.", ["becos", "becuase", "becorse"], "cause"],
    ["people", "Ten ___ sat on the bus.", ["peple", "peepul", "poeple"], "eo"],
    ["could", "We ___ hear the sea.", ["cud", "coud", "coold"], "oul"],
    ["water", "Plants need ___.", ["worter", "watter", "wota"], "a"],
    ["beautiful", "What a ___ rainbow!", ["beutiful", "butiful", "beautifull"], "eau"],
    ["every", "I read ___ night.", ["evry", "evrey", "everry"], "er"],
    ["again", "Sing it ___, please.", ["agen", "agian", "agane"], "ai"],
    ["half", "You can have ___ of my apple.", ["harf", "haf", "haff"], "l"],
    ["sugar", "There is ___ on the bun.", ["shugar", "suger", "sugger"], "s"],
    ["move", "Please ___ your chair.", ["moov", "muve", "mov"], "o"],
  ],
];

function trickyWords(level: Level, random: Random): MadeQuestion {
  return spellWord(pick(TRICKY[level], random), ["choose", "choose", "write"], random);
}

/** Words cut into their beats; words that people cut in different ways are left out. */
const BEATS: Bank<string> = [
  "cat dog sun spoon frog school ap-ple mon-key ti-ger rab-bit pen-cil win-dow pea-nut kit-ten car-pet ro-bot".split(
    " ",
  ),
  "ba-na-na el-e-phant kan-ga-roo com-pu-ter um-brel-la to-ma-to di-no-saur hol-i-day but-ter-fly oc-to-pus po-ta-to cu-cum-ber croc-o-dile pump-kin rock-et foot-ball sand-wich".split(
    " ",
  ),
  "cat-er-pil-lar hel-i-cop-ter al-li-ga-tor wa-ter-mel-on tel-e-vi-sion su-per-mar-ket cal-cu-la-tor es-ca-la-tor hip-po-pot-a-mus re-frig-er-a-tor in-vis-i-ble un-for-get-ta-ble i-mag-i-na-tion ad-ven-ture as-tro-naut".split(
    " ",
  ),
];

function syllables(level: Level, random: Random): MadeQuestion {
  const beats = pick(BEATS[level], random).split("-");
  const word = beats.join("");
  const near = [1, 2, 3, 4, 5, 6].filter((n) => Math.abs(n - beats.length) <= 2);
  return choice(
    `Clap the beats in “${word}”. How many are there?`,
    String(beats.length),
    near.map((claps) => [
      claps,
      claps < beats.length
        ? "You need more claps than that. Say the word like a robot."
        : "That is too many claps. Each beat needs its own vowel sound.",
    ]),
    random,
    {
      hint: "Put your hand under your chin and say the word. Count each time your chin drops.",
      ...taught({
        ...SYLLABLES,
        steps: [
          { say: "Say the word like a robot.", expr: beats.join(" – ") },
          { say: "Count the beats.", value: beats.length },
        ],
        visual: {
          kind: "pictogram",
          params: { categories: [word], counts: [beats.length], symbol: "👏", title: "Claps" },
        },
      }),
    },
  );
}

export const phonicsStrand: Strand = {
  strand: "Phonics and early reading",
  standard: "Early years goals and national curriculum: word reading",
  topics: [
    {
      id: "first-sounds",
      title: "First sounds",
      year: 0,
      emoji: "👂",
      intro:
        "Words are made of little sounds. When you can hear them, you can read and write them.",
      skills: [
        {
          id: "phonics-first-sound",
          label: "Hear the first sound",
          year: 0,
          emoji: "🐱",
          standardCode: "Reception phonics · Phase 2",
          make: firstSound,
        },
        {
          id: "phonics-blending",
          label: "Blend sounds to read",
          year: 0,
          emoji: "🧩",
          standardCode: "Reception phonics · Phase 2",
          needs: ["phonics-first-sound"],
          make: blendSounds,
        },
        {
          id: "phonics-rhymes",
          label: "Find the rhyme",
          year: 0,
          emoji: "🎵",
          make: rhymes,
        },
      ],
    },
    {
      id: "letter-teams",
      title: "Letter teams",
      year: 1,
      emoji: "🤝",
      intro:
        "Some sounds need more than one letter. Meet the teams and you can read many more words.",
      skills: [
        {
          id: "phonics-consonant-teams",
          label: "sh, ch, th, ng and ck",
          year: 0,
          emoji: "🐑",
          standardCode: "Reception phonics · Phase 3",
          needs: ["phonics-blending"],
          make: consonantTeams,
        },
        {
          id: "phonics-vowel-teams",
          label: "Vowel teams",
          year: 1,
          emoji: "🌧️",
          standardCode: "Year 1 phonics · Phase 5",
          needs: ["phonics-consonant-teams"],
          make: vowelTeams,
        },
        {
          id: "phonics-magic-e",
          label: "Magic e",
          year: 1,
          emoji: "🪄",
          standardCode: "Year 1 phonics · Phase 5",
          needs: ["phonics-vowel-teams"],
          make: magicE,
        },
      ],
    },
    {
      id: "whole-words",
      title: "Whole words",
      year: 1,
      emoji: "👀",
      intro: "Some words you clap, and some you learn by heart. Both help you to read smoothly.",
      skills: [
        {
          id: "phonics-tricky-words",
          label: "Tricky words",
          year: 1,
          emoji: "🦊",
          standardCode: "Year 1 common exception words",
          needs: ["phonics-blending"],
          make: trickyWords,
        },
        {
          id: "phonics-syllables",
          label: "Clap the beats",
          year: 1,
          emoji: "👏",
          make: syllables,
        },
      ],
    },
  ],
};
