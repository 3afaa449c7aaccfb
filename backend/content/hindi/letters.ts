import { pick, shuffled } from "../../../src/core/random.ts";
import {
  type Bank,
  type Extras,
  pairUp,
  type Rule,
  sentenceParts,
  some,
  sortInto,
} from "../english/forms.ts";
import { choice, type Mistake, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";

const FIRST_LETTER: Rule = {
  ruleId: "hindi-first-letter",
  rule: "शब्द की पहली ध्वनि उसका पहला अक्षर बताती है।",
  concept: "हम जो पहले बोलते हैं, उसे पहले लिखते हैं।",
};

const MATRA: Rule = {
  ruleId: "hindi-matra",
  rule: "मात्रा स्वर का वह रूप है, जो व्यंजन के साथ लगता है।",
  concept: "मात्रा बदलते ही शब्द की आवाज़ और उसका अर्थ बदल जाता है।",
};

const SPELLING: Rule = {
  ruleId: "hindi-spelling",
  rule: "शब्द को धीरे-धीरे बोलो और हर मात्रा और हर आधे अक्षर को सुनकर लिखो।",
  concept: "हिंदी में शब्द लगभग वैसे ही लिखे जाते हैं, जैसे वे बोले जाते हैं।",
};

/** A picture, its word, its first letter, and two letters that look or sound like it. */
const PICTURES: readonly (readonly [
  picture: string,
  word: string,
  letter: string,
  near: string,
])[] = [
  ["🐘", "हाथी", "ह", "घ ड"],
  ["🍎", "सेब", "स", "श र"],
  ["🐟", "मछली", "म", "भ न"],
  ["🏠", "घर", "घ", "ध ग"],
  ["🐒", "बंदर", "ब", "व भ"],
  ["🦁", "शेर", "श", "ष र"],
  ["🌹", "गुलाब", "ग", "घ म"],
  ["🐫", "ऊँट", "ऊ", "उ अ"],
  ["🐐", "बकरी", "ब", "व क"],
  ["🐢", "कछुआ", "क", "ख फ"],
  ["🍌", "केला", "क", "ख फ"],
  ["📖", "किताब", "क", "ख ग"],
  ["🌳", "पेड़", "प", "फ ष"],
  ["👃", "नाक", "न", "त म"],
  ["🍅", "टमाटर", "ट", "ठ ड"],
  ["🦜", "तोता", "त", "न थ"],
  ["🦚", "मोर", "म", "भ न"],
  ["🥁", "ढोल", "ढ", "द ठ"],
  ["🐻", "भालू", "भ", "म ब"],
  ["🐰", "खरगोश", "ख", "क ग"],
  ["🥕", "गाजर", "ग", "क घ"],
  ["🌙", "चाँद", "च", "ज छ"],
  ["🚪", "दरवाज़ा", "द", "ध ड"],
  ["🍇", "अंगूर", "अ", "आ उ"],
];

const SOUND_PAIRS: Record<string, readonly string[]> = {
  क: ["कमल", "कबूतर", "कलम", "कान"],
  ख: ["खरगोश", "खीर", "खिलौना", "खेत"],
  ग: ["गाजर", "गाय", "गमला", "गेंद"],
  घ: ["घर", "घड़ी", "घोड़ा", "घास"],
  ब: ["बकरी", "बस", "बतख", "बादल"],
  भ: ["भालू", "भेड़", "भाई", "भवन"],
  द: ["दवा", "दाल", "दीपक", "दरवाज़ा"],
  ध: ["धागा", "धनुष", "धूप", "धरती"],
};

/** The first letter with the signs that hang on it: cut apart, they could not be drawn. */
function firstSyllable(word: string): string {
  return /^.[\u0900-\u0903\u093c\u093e-\u094c]*/u.exec(word)?.[0] ?? word;
}

function firstLetterTeach(word: string, letter: string) {
  return taught({
    ...FIRST_LETTER,
    steps: [
      { say: `“${word}” को धीरे-धीरे बोलो।` },
      { say: "पहली ध्वनि का अक्षर ढूँढो।", value: letter },
    ],
    visual: sentenceParts(word, [[firstSyllable(word), `पहला अक्षर: ${letter}`]], 0),
  });
}

function firstLetters(level: Level, random: Random): MadeQuestion {
  if (level === 2) {
    const bins = pick(["क ख", "ग घ", "ब भ", "द ध"], random).split(" ");
    const items = bins.flatMap((bin) =>
      some(SOUND_PAIRS[bin] ?? [], 3, random).map((item): [string, string] => [item, bin]),
    );
    return sortInto("हर शब्द किस अक्षर से शुरू होता है?", bins, items, random, {
      hint: `“${bins[0]}” और “${bins[1]}” को बोलो। किसमें ज़्यादा हवा निकलती है?`,
      ...firstLetterTeach(...(items[0] as [string, string])),
    });
  }
  const [picture, word, letter, near] = pick(PICTURES, random);
  return choice(
    level === 0
      ? `${picture} “${word}” किस अक्षर से शुरू होता है?`
      : `${picture} इस चित्र का नाम बोलो। नाम किस अक्षर से शुरू होता है?`,
    letter,
    near
      .split(" ")
      .map((other): Mistake => [other, `यह “${other}” है। “${word}” को फिर से धीरे-धीरे बोलो।`]),
    random,
    {
      hint: "शब्द को धीरे-धीरे बोलो। मुँह से सबसे पहले कौन-सी ध्वनि निकली?",
      ...firstLetterTeach(word, letter),
    },
  );
}

/** A picture, its word, and the word with another vowel sign. */
const VOWEL_SIGNS: Bank<readonly [picture: string, word: string, slips: string, sign: string]> = [
  [
    ["👃", "नाक", "नक नीक", "आ"],
    ["👂", "कान", "कन कौन", "आ"],
    ["📖", "किताब", "कीताब केताब", "इ"],
    ["🦌", "हिरन", "हीरन हेरन", "इ"],
    ["💧", "पानी", "पानि पाने", "ई"],
    ["🐘", "हाथी", "हाथि हाथे", "ई"],
    ["🐟", "मछली", "मछलि मछले", "ई"],
    ["⭐", "तारा", "तीरा तेरा", "आ"],
    ["🌧️", "बारिश", "बारीश बारेश", "इ"],
    ["🔑", "चाबी", "चाबि चाबे", "ई"],
    ["🎩", "टोपी", "टोपि टोपे", "ई"],
    ["🌾", "धान", "धन धीन", "आ"],
  ],
  [
    ["🌹", "गुलाब", "गूलाब गिलाब", "उ"],
    ["🐓", "मुर्गा", "मूर्गा मिर्गा", "उ"],
    ["🌞", "सूरज", "सुरज सोरज", "ऊ"],
    ["🥔", "आलू", "आलु आलो", "ऊ"],
    ["🍎", "सेब", "सैब सीब", "ए"],
    ["🦁", "शेर", "शैर शीर", "ए"],
    ["💰", "पैसा", "पेसा पीसा", "ऐ"],
    ["🐂", "बैल", "बेल बील", "ऐ"],
  ],
  [
    ["🦚", "मोर", "मौर मूर", "ओ"],
    ["🦜", "तोता", "तौता तूता", "ओ"],
    ["🥁", "ढोल", "ढौल ढूल", "ओ"],
    ["🐴", "घोड़ा", "घौड़ा घूड़ा", "ओ"],
    ["🌱", "पौधा", "पोधा पूधा", "औ"],
    ["⛵", "नौका", "नोका नूका", "औ"],
    ["🧸", "खिलौना", "खिलोना खिलूना", "औ"],
    ["🦶", "पैर", "पेर पीर", "ऐ"],
  ],
];

/** Words with a single vowel sign. */
const ONE_SIGN: Record<string, readonly string[]> = {
  आ: ["दाल", "घास", "बाल"],
  इ: ["दिन", "सिर", "हिरन"],
  ई: ["तीर", "खीर", "बीज"],
  उ: ["पुल", "सुख", "गुड़"],
  ऊ: ["फूल", "दूध", "सूरज"],
  ए: ["खेत", "शेर", "पेड़"],
  ऐ: ["बैल", "पैर", "मैल"],
  ओ: ["मोर", "ढोल", "चोर"],
  औ: ["कौन", "मौसम", "दौड़"],
};

function vowelSigns(level: Level, random: Random): MadeQuestion {
  const [picture, word, slips, sign] = pick(VOWEL_SIGNS[level], random);
  const extras: Extras = {
    hint: "चित्र का नाम ज़ोर से बोलो। स्वर छोटा है या लंबा?",
    ...taught({
      ...MATRA,
      steps: [
        { say: "शब्द को खींचकर बोलो और स्वर को सुनो।", expr: word },
        { say: `इसमें “${sign}” की मात्रा है।`, value: word },
      ],
    }),
  };
  if (level > 0 && random() < 0.35) {
    const signs = some(Object.keys(ONE_SIGN), 4, random);
    return pairUp(
      "शब्द को उसकी मात्रा से मिलाओ।",
      signs.map((own): [string, string] => [pick(ONE_SIGN[own] ?? [], random), `${own} की मात्रा`]),
      random,
      { ...extras, hint: "शब्द को खींचकर बोलो। पहले अक्षर के साथ कौन-सा स्वर सुनाई देता है?" },
    );
  }
  return choice(
    `${picture} इस चित्र का सही नाम चुनो।`,
    word,
    slips
      .split(" ")
      .map((slip): Mistake => [slip, `“${slip}” में मात्रा बदल गई है। यहाँ “${sign}” की मात्रा चाहिए।`]),
    random,
    extras,
  );
}

/** A word, how it is often written, and what to remember. */
const HARD_WORDS: Bank<readonly [word: string, slips: string, tip: string]> = [
  [
    ["दूध", "दुध दूद", "“द” पर बड़े ऊ की मात्रा है, और अंत में “ध” है।"],
    ["मिठाई", "मीठाई मिठाइ", "शुरू में छोटी इ और अंत में बड़ी ई है।"],
    ["बीमार", "बिमार बीमर", "“ब” पर बड़ी ई और “म” पर आ की मात्रा है।"],
    ["साधु", "साधू सादु", "अंत में “ध” है, और उस पर छोटे उ की मात्रा।"],
    ["बिल्ली", "बिली बील्ली", "“ब” पर छोटी इ की मात्रा और बीच में आधा “ल” है।"],
    ["स्कूल", "इस्कूल सकूल", "शब्द आधे “स” से शुरू होता है।"],
    ["पुस्तक", "पूस्तक पुसतक", "“प” पर छोटा उ और बीच में आधा “स” है।"],
    ["गुरु", "गुरू गूरु", "दोनों जगह छोटे उ की मात्रा है।"],
    ["चिड़िया", "चीड़िया चिड़ीया", "दोनों जगह छोटी इ की मात्रा है।"],
    ["सूरज", "सुरज सुरुज", "“स” पर बड़े ऊ की मात्रा है, और “र” पर कोई मात्रा नहीं।"],
  ],
  [
    ["परीक्षा", "परिक्षा परीकशा", "“र” पर बड़ी ई की मात्रा है, और अंत में “क्षा” है।"],
    ["कृपया", "कृप्या क्रपया", "“क” पर ऋ की मात्रा है, और “प” पूरा है, आधा नहीं।"],
    ["श्रीमती", "श्रीमति शिरीमती", "शुरू में “श्री” और अंत में बड़ी ई की मात्रा है।"],
    ["पत्नी", "पत्नि पतनी", "आधा “त” और अंत में बड़ी ई है।"],
    ["शांति", "शांती सांति", "शुरू में “श” और अंत में छोटी इ की मात्रा है।"],
    ["रुपया", "रूपया रुपिया", "“र” पर छोटे उ की मात्रा है, और “प” पर कोई मात्रा नहीं।"],
    ["अतिथि", "अतिथी अथिति", "पहले “ति” और फिर “थि” है, दोनों छोटी इ के साथ।"],
    ["क्योंकि", "क्योंकी क्योकि", "“यो” पर बिंदी है और अंत में छोटी इ।"],
    ["विद्यार्थी", "विधार्थी विद्यार्थि", "यह “विद्या” से बना है, इसलिए “द्य” लिखो। अंत में बड़ी ई है।"],
    ["सूर्य", "सुर्य सूरय", "“स” पर बड़े ऊ की मात्रा है, और आधा “र” “य” के ऊपर आता है।"],
  ],
  [
    ["आशीर्वाद", "आर्शीवाद आशिर्वाद", "“श” पर बड़ी ई की मात्रा है, और आधा “र” “वा” के ऊपर आता है।"],
    ["उज्ज्वल", "उज्वल उज्जवल", "इसमें दो आधे “ज” हैं।"],
    ["स्वास्थ्य", "स्वास्थ सवास्थ्य", "शुरू में आधा “स” है, और अंत में “य” मत भूलो।"],
    ["चिह्न", "चिन्ह चिहन", "पहले आधा “ह”, फिर “न”।"],
    ["कवयित्री", "कवियत्री कवित्री", "“कव”, फिर “यि”, फिर “त्री”।"],
    ["संन्यासी", "सन्यासी संयासी", "बिंदी भी है और आधा “न” भी।"],
    ["ऋतु", "रितु ऋतू", "शब्द “ऋ” से शुरू होता है और अंत में छोटा उ है।"],
    ["दवाइयाँ", "दवाईयाँ दवायियाँ", "बहुवचन में बड़ी ई छोटी हो जाती है।"],
    ["प्रदर्शनी", "प्रदर्शिनी प्रदरशनी", "आधा “र” “श” के ऊपर आता है, और “श” पर कोई मात्रा नहीं है।"],
    ["ज्योत्स्ना", "ज्योत्सना ज्योतस्ना", "“त” और “स” दोनों आधे हैं।"],
  ],
];

function spelling(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(HARD_WORDS[level], random);
  const [word, slips, tip] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: "हर शब्द को धीरे-धीरे बोलो। छोटी और बड़ी मात्रा पर ध्यान दो।",
    ...taught({
      ...SPELLING,
      steps: [{ say: "शब्द को टुकड़ों में बोलो।" }, { say: tip, value: word }],
    }),
  };
  if (random() < 0.7) {
    return choice(
      "कौन-सा शब्द सही लिखा है?",
      word,
      slips.split(" ").map((slip) => [slip, tip]),
      random,
      extras,
    );
  }
  const wrongRows = rows.slice(1, 3);
  return choice(
    "कौन-सा शब्द गलत लिखा है?",
    slips.split(" ")[0] as string,
    wrongRows.map(([right]) => [right, `“${right}” सही लिखा है।`]),
    random,
    extras,
  );
}

export const hindiLettersStrand: Strand = {
  strand: "वर्ण और मात्राएँ",
  standard: "कक्षा 1 से 4: पढ़ना और लिखना सीखना",
  topics: [
    {
      id: "hindi-varnamala",
      title: "अक्षर और मात्राएँ",
      year: 1,
      emoji: "🔤",
      regions: ["in"],
      intro: "अक्षर और मात्राएँ मिलकर शब्द बनाते हैं। इन्हें पहचान लो, फिर तुम कुछ भी पढ़ सकते हो।",
      skills: [
        {
          id: "hindi-first-letters",
          label: "पहला अक्षर पहचानो",
          year: 1,
          emoji: "🐘",
          standardCode: "कक्षा 1 · वर्णमाला",
          make: firstLetters,
        },
        {
          id: "hindi-vowel-signs",
          label: "मात्राएँ",
          year: 1,
          emoji: "🦚",
          standardCode: "कक्षा 1 · मात्राएँ",
          needs: ["hindi-first-letters"],
          make: vowelSigns,
        },
        {
          id: "hindi-spelling",
          label: "सही वर्तनी",
          year: 4,
          emoji: "✍️",
          standardCode: "कक्षा 4 · वर्तनी",
          needs: ["hindi-vowel-signs"],
          make: spelling,
        },
      ],
    },
  ],
};
