import { pick, shuffled } from "../../../src/core/random.ts";
import {
  type Bank,
  chain,
  clickWords,
  type Extras,
  eitherOr,
  filled,
  fillGaps,
  fillTable,
  inOrder,
  pairUp,
  type Rule,
  sortInto,
} from "../english/forms.ts";
import { choice, type Mistake, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Strand } from "../types.ts";

const GENDER: Rule = {
  ruleId: "hindi-gender",
  rule: "संज्ञा के जिस रूप से पुरुष या स्त्री जाति का पता चले, वह लिंग कहलाता है।",
  concept: "हिंदी में हर संज्ञा का लिंग होता है, और क्रिया और विशेषण उसी के अनुसार बदलते हैं।",
};

const NUMBER: Rule = {
  ruleId: "hindi-number",
  rule: "शब्द के जिस रूप से एक या अनेक का पता चले, वह वचन कहलाता है।",
  concept: "शब्द का अंत देखो: वही बताता है कि बहुवचन कैसे बनेगा।",
};

const SENTENCE: Rule = {
  ruleId: "hindi-sentence-order",
  rule: "हिंदी के वाक्य में पहले कर्ता, फिर कर्म और अंत में क्रिया आती है।",
  concept: "क्रिया अंत में आती है, इसलिए पूरी बात वाक्य के अंत में खुलती है।",
};

const TENSE: Rule = {
  ruleId: "hindi-tense",
  rule: "क्रिया के जिस रूप से काम के समय का पता चले, वह काल कहलाता है।",
  concept: "वर्तमान यानी अभी, भूत यानी बीता हुआ और भविष्यत् यानी आने वाला समय।",
};

const CASES: Rule = {
  ruleId: "hindi-postpositions",
  rule: "ने, को, से, का, में और पर जैसे चिह्न संज्ञा का संबंध बाकी वाक्य से बताते हैं।",
  concept: "चिह्न बदलते ही यह बदल जाता है कि काम किसने किया और किसके साथ हुआ।",
};

const PAIRS: Bank<readonly [he: string, she: string]> = [
  [
    ["लड़का", "लड़की"],
    ["बेटा", "बेटी"],
    ["दादा", "दादी"],
    ["घोड़ा", "घोड़ी"],
    ["बकरा", "बकरी"],
    ["मुर्गा", "मुर्गी"],
    ["चाचा", "चाची"],
    ["नाना", "नानी"],
    ["मामा", "मामी"],
    ["राजा", "रानी"],
    ["पिता", "माता"],
    ["काका", "काकी"],
  ],
  [
    ["शेर", "शेरनी"],
    ["मोर", "मोरनी"],
    ["ऊँट", "ऊँटनी"],
    ["हाथी", "हथिनी"],
    ["धोबी", "धोबिन"],
    ["माली", "मालिन"],
    ["नाग", "नागिन"],
    ["सेठ", "सेठानी"],
    ["नौकर", "नौकरानी"],
    ["चूहा", "चुहिया"],
    ["पंडित", "पंडिताइन"],
    ["ठाकुर", "ठकुराइन"],
  ],
  [
    ["अध्यापक", "अध्यापिका"],
    ["गायक", "गायिका"],
    ["बालक", "बालिका"],
    ["कवि", "कवयित्री"],
    ["विद्वान", "विदुषी"],
    ["वर", "वधू"],
    ["सम्राट", "सम्राज्ञी"],
    ["अभिनेता", "अभिनेत्री"],
    ["श्रीमान", "श्रीमती"],
    ["साधु", "साध्वी"],
    ["ससुर", "सास"],
    ["लेखक", "लेखिका"],
  ],
];

/** Things by the gender of their names. */
const THINGS = {
  मेरा: ["घर", "बस्ता", "पंखा", "कपड़ा", "जूता", "हाथ", "गाँव", "कमरा", "सपना", "चश्मा"],
  मेरी: ["किताब", "कुर्सी", "घड़ी", "गेंद", "आँख", "रोटी", "चाबी", "मेज़", "नाव", "कहानी"],
} as const;

/** Feminine forms that follow a rule which does not fit the word. */
function genderSlips(he: string, she: string): string[] {
  const stem = he.replace(/[\u093e-\u094c]$/u, "");
  return [he.replace(/ा$/u, "े"), `${stem}ी`, `${stem}िन`, `${he}नी`, `${stem}िया`].filter(
    (form) => form !== he && form !== she,
  );
}

function gender(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(PAIRS[level], random);
  const [he, she] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: "शब्द को वाक्य में बोलो: वह आता है, या वह आती है?",
    ...taught({
      ...GENDER,
      steps: [
        { say: "पुल्लिंग शब्द को देखो।", expr: he },
        { say: "उसका स्त्रीलिंग रूप बोलो।", value: she },
      ],
      visual: chain([he, she]),
    }),
  };
  const form = random();
  if (form < 0.35) {
    return choice(
      `“${he}” का स्त्रीलिंग रूप क्या है?`,
      she,
      [
        ...genderSlips(he, she).map(
          (slip): Mistake => [slip, `“${he}” का स्त्रीलिंग रूप “${slip}” नहीं है।`],
        ),
        [he, `“${he}” तो पुल्लिंग शब्द है।`],
      ],
      random,
      extras,
    );
  }
  if (form < 0.6) {
    return pairUp(
      "पुल्लिंग शब्द को उसके स्त्रीलिंग रूप से मिलाओ।",
      rows.slice(0, 4).map(([left, right]) => [left, right]),
      random,
      extras,
    );
  }
  const right = pick(["मेरा", "मेरी"] as const, random);
  const thing = pick(THINGS[right], random);
  const isHe = right === "मेरा";
  return eitherOr(
    `यह ___ ${thing} है।\nखाली जगह में क्या आएगा?`,
    ["मेरा", "मेरी"],
    right,
    `“${thing}” ${isHe ? "पुल्लिंग" : "स्त्रीलिंग"} है: ${thing} ${isHe ? "अच्छा" : "अच्छी"} है।`,
    {
      hint: `“${thing}” के साथ क्या कहते हैं: अच्छा या अच्छी?`,
      ...taught({
        ...GENDER,
        steps: [
          { say: "शब्द के साथ “अच्छा” और “अच्छी” दोनों बोलकर देखो।" },
          { say: "जो सही लगे, वही लिंग है।", value: isHe ? "पुल्लिंग" : "स्त्रीलिंग" },
        ],
        visual: chain([right, thing]),
      }),
    },
  );
}

/** How a plural is made; `slip` is how children often write it, `oblique` the form before में or पर. */
const PLURALS = {
  e: {
    why: "पुल्लिंग शब्द के अंत का “आ” बहुवचन में “ए” हो जाता है।",
    many: (_one: string, stem: string) => `${stem}े`,
    slip: (_one: string, stem: string) => `${stem}ें`,
    oblique: (_one: string, stem: string) => `${stem}ों`,
  },
  en: {
    why: "स्त्रीलिंग शब्द के अंत में मात्रा न हो, तो “एँ” की मात्रा जुड़ती है।",
    many: (one: string) => `${one}ें`,
    slip: (one: string) => `${one}े`,
    oblique: (one: string) => `${one}ों`,
  },
  iyan: {
    why: "अंत की बड़ी “ई” छोटी हो जाती है और “याँ” जुड़ता है।",
    many: (_one: string, stem: string) => `${stem}ियाँ`,
    slip: (_one: string, stem: string) => `${stem}ीयाँ`,
    oblique: (_one: string, stem: string) => `${stem}ियों`,
  },
  yan: {
    why: "अंत के “या” पर चंद्रबिंदु लगता है।",
    many: (one: string) => `${one}ँ`,
    slip: (one: string) => `${one}एँ`,
    oblique: (_one: string, stem: string) => `${stem}ों`,
  },
  aen: {
    why: "शब्द के अंत में “एँ” जुड़ता है।",
    many: (one: string) => `${one}एँ`,
    slip: (_one: string, stem: string) => `${stem}े`,
    oblique: (one: string) => `${one}ओं`,
  },
  same: {
    why: "यह पुल्लिंग शब्द बहुवचन में नहीं बदलता: एक घर, दो घर।",
    many: (one: string) => one,
    slip: (one: string) => `${one}ें`,
    oblique: (one: string) => `${one}ों`,
  },
} as const;

type PluralKind = keyof typeof PLURALS;

const NOUNS: Bank<readonly [kind: PluralKind, nouns: string]> = [
  [
    ["e", "लड़का घोड़ा कपड़ा केला तारा पंखा कमरा जूता"],
    ["en", "किताब मेज़ आँख बस रात गेंद बहन दीवार"],
  ],
  [
    ["iyan", "लड़की नदी रोटी मछली कुर्सी चाबी तितली घड़ी"],
    ["yan", "चिड़िया गुड़िया डिबिया बुढ़िया"],
    ["en", "सड़क पतंग तस्वीर दुकान"],
  ],
  [
    ["aen", "माता कविता कथा शाखा भाषा माला वस्तु ऋतु"],
    ["same", "घर फूल पेड़ पहाड़ पत्थर बादल"],
    ["iyan", "कहानी खिड़की लकड़ी सब्ज़ी"],
  ],
];

/** Keyboards write the dot below and the moon dot in different ways, and all of them are right. */
const HARD_TO_TYPE = /[\u0901\u093c\u0958-\u095f]/;

function number(level: Level, random: Random): MadeQuestion {
  const groups = shuffled(NOUNS[level], random).map(([kind, nouns]) => {
    const one = pick(nouns.split(" "), random);
    const stem = one.replace(/[\u093e-\u094c]$/u, "");
    const { many, slip, oblique, why } = PLURALS[kind];
    return { one, many: many(one, stem), slip: slip(one, stem), oblique: oblique(one, stem), why };
  });
  const { one, many, slip, oblique, why } = groups[0] as (typeof groups)[number];
  const extras: Extras = {
    hint: "ज़ोर से बोलो: एक …, दो …। शब्द के अंत को सुनो।",
    ...taught({
      ...NUMBER,
      steps: [
        { say: "शब्द का अंत देखो।", expr: one },
        { say: why, value: many },
      ],
      visual: chain([one, many]),
    }),
  };
  const isTypable = groups.every((group) => !HARD_TO_TYPE.test(group.many));
  if (!isTypable || random() < 0.5) {
    return choice(
      `एक ${one}, दो …?`,
      many,
      [
        [slip, why],
        [oblique, `“${oblique}” तब आता है, जब आगे “में” या “पर” जैसा चिह्न हो।`],
        [one, `“${one}” तो एक ही है। दो हों, तो क्या कहेंगे?`],
      ],
      random,
      extras,
    );
  }
  return fillTable(
    "बहुवचन लिखकर तालिका पूरी करो।",
    ["एकवचन", "बहुवचन"],
    groups.map((group) => [group.one, `*${group.many}`]),
    extras,
  );
}

const KINDS = {
  n: {
    name: "संज्ञा",
    rule: "किसी व्यक्ति, प्राणी, स्थान, वस्तु या भाव के नाम को संज्ञा कहते हैं।",
    ask: "कौन-सा शब्द किसी का नाम है?",
  },
  o: {
    name: "सर्वनाम",
    rule: "जो शब्द संज्ञा की जगह आता है, उसे सर्वनाम कहते हैं।",
    ask: "कौन-सा शब्द किसी के नाम की जगह आया है?",
  },
  a: {
    name: "विशेषण",
    rule: "जो शब्द संज्ञा या सर्वनाम की विशेषता बताता है, उसे विशेषण कहते हैं।",
    ask: "कौन-सा शब्द बताता है कि कोई कैसा है या कितने हैं?",
  },
  v: {
    name: "क्रिया",
    rule: "जिस शब्द से किसी काम के करने या होने का पता चले, उसे क्रिया कहते हैं।",
    ask: "कौन-सा शब्द काम बताता है?",
  },
} as const;

type Kind = keyof typeof KINDS;

/** Every word with its kind; x stands for the small words in between. */
const TAGGED: Bank<string> = [
  [
    "राम/n ने/x मीठा/a आम/n खाया/v ।",
    "सीता/n ने/x लाल/a फूल/n तोड़ा/v ।",
    "बच्चे/n ने/x सुंदर/a चित्र/n बनाया/v ।",
    "मोटा/a हाथी/n नदी/n में/x नहाया/v ।",
    "माँ/n ने/x गरम/a रोटी/n बनाई/v ।",
    "छोटी/a चिड़िया/n पेड़/n पर/x बैठी/v ।",
    "मोहन/n ने/x नई/a किताब/n पढ़ी/v ।",
    "काला/a घोड़ा/n मैदान/n में/x दौड़ा/v ।",
    "किसान/n ने/x हरा/a खेत/n देखा/v ।",
    "मीना/n ने/x ठंडा/a पानी/n पिया/v ।",
  ],
  [
    "मैंने/o बड़ा/a महल/n देखा/v ।",
    "उसने/o पुराना/a घर/n बेचा/v ।",
    "हमने/o मीठे/a गीत/n सुने/v ।",
    "तुमने/o अच्छी/a कहानी/n लिखी/v ।",
    "उन्होंने/o ऊँचा/a पेड़/n काटा/v ।",
    "वह/o गहरी/a नदी/n में/x तैरा/v ।",
    "मैंने/o उसे/o सफ़ेद/a फूल/n दिया/v ।",
    "आपने/o स्वादिष्ट/a भोजन/n बनाया/v ।",
    "वे/o सुंदर/a बाग/n में/x घूमे/v ।",
    "मैंने/o दादाजी/n को/x लंबी/a चिट्ठी/n लिखी/v ।",
  ],
  [
    "ईमानदारी/n ने/x उसे/o सच्ची/a खुशी/n दी/v ।",
    "बचपन/n में/x मैंने/o मधुर/a गीत/n सीखे/v ।",
    "तीन/a बालक/n घने/a वन/n में/x रुके/v ।",
    "वीरता/n ने/x उन्हें/o नया/a सम्मान/n दिलाया/v ।",
    "उसने/o कड़ी/a मेहनत/n से/x सफलता/n पाई/v ।",
    "गंगा/n के/x ठंडे/a जल/n ने/x मुझे/o ताज़गी/n दी/v ।",
    "चार/a यात्री/n घने/a कोहरे/n में/x भटके/v ।",
    "किसी/o ने/x मीठी/a आवाज़/n में/x गाया/v ।",
    "मित्रता/n ने/x हमें/o कठिन/a समय/n में/x बचाया/v ।",
    "बुढ़ापे/n में/x उन्होंने/o पाँच/a भाषाएँ/n सीखीं/v ।",
  ],
];

function wordKinds(level: Level, random: Random): MadeQuestion {
  const line = pick(TAGGED[level], random);
  const words = line.split(" ").map((token) => {
    const [word, kind] = token.split("/") as [string, string | undefined];
    return { word, kind };
  });
  const present = (Object.keys(KINDS) as Kind[]).filter((kind) => line.includes(`/${kind}`));
  const sought = pick(present, random);
  const { name, rule, ask } = KINDS[sought];
  const sentence = words
    .map(({ word }) => word)
    .join(" ")
    .replace(" ।", "।");
  const right = words.filter(({ kind }) => kind === sought).map(({ word }) => word);
  const extras: Extras = {
    hint: ask,
    ...taught({
      ruleId: `hindi-kind-${{ n: "noun", o: "pronoun", a: "adjective", v: "verb" }[sought]}`,
      rule,
      concept: "शब्द का भेद वाक्य में उसके काम से पता चलता है।",
      steps: [
        { say: ask, expr: sentence },
        { say: `यही ${name} है।`, value: right.join(", ") },
      ],
      visual: {
        kind: "text-parts",
        params: { text: sentence, spans: right, roles: right.map(() => name) },
      },
    }),
  };
  if (random() < 0.5) {
    return clickWords(
      right.length === 1 ? `${name} शब्द चुनो।` : `सभी ${name} शब्द चुनो।`,
      words
        .map(({ word, kind }) => (kind === sought ? `*${word}` : word))
        .join(" ")
        .replace(" ।", "।"),
      extras,
    );
  }
  const target = right[0] as string;
  return choice(
    `${sentence}\nइस वाक्य में “${target}” क्या है?`,
    name,
    (Object.keys(KINDS) as Kind[])
      .filter((kind) => kind !== sought)
      .map((kind) => [KINDS[kind].name, KINDS[kind].rule]),
    random,
    extras,
  );
}

/** Sentences that have one natural order once their start is known; " / " keeps words together. */
const TO_ORDER: Bank<string> = [
  [
    "मेरा नाम रवि है।",
    "गाय घास खाती है।",
    "हम स्कूल जाते हैं।",
    "माँ खाना बनाती है।",
    "पेड़ पर चिड़िया बैठी है।",
    "मुझे आम पसंद है।",
    "बच्चे खेल रहे हैं।",
    "सूरज पूरब में निकलता है।",
    "मेरे पास गेंद है।",
    "दादी कहानी सुनाती हैं।",
    "किसान बीज बोता है।",
    "मछली पानी में रहती है।",
  ],
  [
    "मेरी बहन चित्र बना रही है।",
    "हमारे गाँव में नदी बहती है।",
    "बिल्ली मेज़ के नीचे सो रही है।",
    "डाकिया मेरी चिट्ठी लाया है।",
    "पिताजी ने नई कहानी सुनाई।",
    "राजू के पास लाल साइकिल है।",
    "मुझे तैरना अच्छा लगता है।",
    "तुम्हारा भाई कहाँ रहता है?",
    "मेरे दादाजी बहुत अच्छा गाते हैं।",
    "बारिश में मोर नाच रहा था।",
    "उसकी पतंग पेड़ में अटक गई।",
    "बच्चों ने सारा बाग साफ़ किया।",
  ],
  [
    "अगर बारिश हुई, / तो हम / घर में / खेलेंगे।",
    "जब / घंटी बजी, / तब बच्चे / बाहर दौड़े।",
    "वह / बीमार था, / इसलिए स्कूल / नहीं आया।",
    "मैंने उसे / बुलाया, / लेकिन उसने / नहीं सुना।",
    "जो लड़का / गा रहा है, / वह मेरा / भाई है।",
    "जहाँ फूल / होते हैं, / वहाँ तितलियाँ / आती हैं।",
    "दादाजी कहते हैं / कि / पेड़ हमारे / मित्र हैं।",
    "हमें पानी / बचाना चाहिए, / क्योंकि वह / अनमोल है।",
    "हालाँकि वह / थका था, / फिर भी वह / चलता रहा।",
    "बादल गरजे / और / तेज़ बारिश / होने लगी।",
    "जैसे ही / रेल रुकी, / वैसे ही यात्री / उतरने लगे।",
    "या तो / तुम आओ, / या मैं / आता हूँ।",
  ],
];

function sentences(level: Level, random: Random): MadeQuestion {
  const line = pick(TO_ORDER[level], random);
  const parts = line.split(line.includes(" / ") ? " / " : " ");
  const [first] = parts as [string];
  const last = parts.at(-1) as string;
  return inOrder(
    `सही क्रम में रखकर वाक्य बनाओ। वाक्य “${first}” से शुरू होता है।`,
    parts,
    random,
    {
      hint: "जिसके साथ वाक्य का अंतिम चिह्न (। या ?) है, वह अंत में आएगा।",
      ...taught({
        ...SENTENCE,
        steps: [
          { say: "पहले शब्द से शुरू करो।", value: first },
          { say: "क्रिया को अंत में रखो।", value: last },
          { say: "पूरा वाक्य ज़ोर से पढ़ो।", value: parts.join(" ") },
        ],
        visual: chain(["कर्ता", "कर्म", "क्रिया"]),
      }),
    },
    ["पहले", "अंत में"],
  );
}

/** The start of a sentence, then its verb now, in the past and in the future. */
const ACTIONS: readonly (readonly [start: string, now: string, past: string, future: string])[] = [
  ["राम पत्र", "लिख रहा है", "लिख रहा था", "लिखेगा"],
  ["सीता गीत", "गा रही है", "गा रही थी", "गाएगी"],
  ["बच्चे मैदान में", "खेल रहे हैं", "खेल रहे थे", "खेलेंगे"],
  ["माँ खाना", "बना रही है", "बना रही थी", "बनाएगी"],
  ["किसान खेत", "जोत रहा है", "जोत रहा था", "जोतेगा"],
  ["यात्री दिल्ली", "जा रहे हैं", "जा रहे थे", "जाएँगे"],
  ["चिड़िया आकाश में", "उड़ रही है", "उड़ रही थी", "उड़ेगी"],
  ["माली पौधों को पानी", "दे रहा है", "दे रहा था", "देगा"],
  ["मीना चित्र", "बना रही है", "बना रही थी", "बनाएगी"],
  ["लड़के पतंग", "उड़ा रहे हैं", "उड़ा रहे थे", "उड़ाएँगे"],
  ["डाकिया चिट्ठियाँ", "बाँट रहा है", "बाँट रहा था", "बाँटेगा"],
  ["नानी कहानी", "सुना रही हैं", "सुना रही थीं", "सुनाएँगी"],
];

const TENSES = [
  { name: "वर्तमान काल", when: "इस समय", is: "काम अभी हो रहा है।" },
  { name: "भूतकाल", when: "पिछले साल इसी समय", is: "काम बीते समय में हो रहा था।" },
  { name: "भविष्यत् काल", when: "अगले सप्ताह", is: "काम आने वाले समय में होगा।" },
] as const;

/** The form for somebody else: a boy for a girl, a girl for a boy or for many. */
function wrongAgreement(verb: string): string {
  const isHers = /ीं?$/u.test(verb);
  return verb.replace(/(रह|थ|ग)(?:ा|े|ीं?)(?= |$)/gu, isHers ? "$1ा" : "$1ी");
}

function tense(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(ACTIONS, random);
  const row = rows[0] as (typeof rows)[number];
  const [start, ...verbs] = row;
  const at = level === 2 ? pick([1, 2] as const, random) : pick([0, 1, 2] as const, random);
  const { name, when, is } = TENSES[at];
  const verb = verbs[at] as string;
  const extras: Extras = {
    hint: "क्रिया के अंत को देखो: है, था या गा?",
    ...taught({
      ...TENSE,
      steps: [
        { say: "वाक्य में क्रिया ढूँढो।", value: verb },
        { say: is, value: name },
      ],
      visual: chain(["भूतकाल", "वर्तमान", "भविष्यत्"]),
      exam: {
        archetype: "वाक्य का काल पहचानो",
        trap: "“कल” देखकर काल चुन लेना। “कल” बीता हुआ भी हो सकता है और आने वाला भी।",
        check: "क्रिया के अंत में है, था या गा देखो।",
        marks: 1,
        commandWord: "पहचानो",
        earns: ["काल का सही नाम"],
      },
    }),
  };
  if (level === 0) {
    return choice(
      `${start} ${verb}।\nयह वाक्य किस काल का है?`,
      name,
      TENSES.filter((other) => other.name !== name).map((other) => [
        other.name,
        `${other.name} में ${other.is}`,
      ]),
      random,
      extras,
    );
  }
  if (level === 1 && random() < 0.6) {
    return choice(
      `${when} ${start} ___।\nखाली जगह में ${name} की क्रिया चुनो।`,
      verb,
      verbs
        .filter((other) => other !== verb)
        .map((other) => [other, `“${when}” के साथ ${name} चाहिए।`]),
      random,
      extras,
    );
  }
  if (level === 1) {
    return sortInto(
      "हर वाक्य किस काल का है?",
      TENSES.map((own) => own.name),
      TENSES.map((own, i): [string, string] => {
        const [who, ...forms] = rows[i] as (typeof rows)[number];
        return [`${who} ${forms[i]}।`, own.name];
      }),
      random,
      extras,
    );
  }
  const other = at === 1 ? 2 : 1;
  return choice(
    `${start} ${verbs[0]}।\nइस वाक्य को ${name} में बदलो।`,
    `${start} ${verb}।`,
    [
      [`${start} ${verbs[other]}।`, `यह ${TENSES[other].name} है। हमें ${name} चाहिए।`],
      [`${start} ${wrongAgreement(verb)}।`, "काल सही है, पर क्रिया कर्ता के लिंग और वचन से मेल नहीं खाती।"],
    ],
    random,
    {
      ...extras,
      hint: "काम करने वाला कौन है? क्रिया का अंत उसी के अनुसार बदलेगा।",
    },
  );
}

/** What each sign shows. */
const SIGN_JOBS: Record<string, string> = {
  ने: "काम करने वाले को बताता है",
  को: "बताता है कि काम का असर किस पर हुआ",
  से: "साधन या अलग होना बताता है",
  का: "एक पुल्लिंग चीज़ से संबंध बताता है",
  की: "स्त्रीलिंग चीज़ से संबंध बताता है",
  के: "अनेक पुल्लिंग चीज़ों से, या आगे आने वाले चिह्न के साथ, संबंध बताता है",
  में: "अंदर का स्थान बताता है",
  पर: "ऊपर का स्थान बताता है",
  "के लिए": "बताता है कि काम किसके लिए हुआ",
};

const WITH_SIGNS: Bank<readonly [sentence: string, spare: string]> = [
  [
    ["मछली पानी {में} रहती है।", "ने/को"],
    ["किताब मेज़ {पर} रखी है।", "ने/को"],
    ["हम कान {से} सुनते हैं।", "ने/का"],
    ["माँ {ने} खाना बनाया।", "में/पर"],
    ["राम ने भाई {को} बुलाया।", "में/पर"],
    ["यह सीता {की} गुड़िया है।", "का/के"],
    ["यह मोहन {का} घर है।", "की/के"],
    ["ये राजू {के} जूते हैं।", "का/की"],
    ["बच्चे मैदान {में} खेलते हैं।", "ने/का"],
    ["मैंने चाकू {से} फल काटा।", "का/में"],
    ["चिड़िया डाल {पर} बैठी है।", "का/ने"],
    ["पेड़ {से} पत्ता गिरा।", "को/ने"],
  ],
  [
    ["मीरा {ने} कलम {से} पत्र लिखा।", "पर/में"],
    ["दादी {की} कहानी बच्चों {को} पसंद आई।", "का/ने"],
    ["मोहन {के} घर {में} एक कुत्ता है।", "का/ने"],
    ["पिताजी {ने} बाज़ार {से} आम खरीदे।", "का/की"],
    ["नदी {के} किनारे {पर} नाव खड़ी है।", "का/ने"],
    ["गुरुजी {ने} हमें पेड़ों {का} महत्त्व समझाया।", "की/पर"],
    ["हाथी {की} सूँड़ {में} पानी भरा है।", "का/ने"],
    ["बंदर {ने} टोपी पेड़ {पर} टाँग दी।", "का/को"],
    ["राजा {का} महल पहाड़ {पर} था।", "की/ने"],
    ["सीमा {ने} अपने भाई {को} राखी बाँधी।", "का/में"],
  ],
  [
    ["माँ {ने} बच्चों {के लिए} मिठाई बनाई।", "में/का"],
    ["गंगा हिमालय {से} निकलती है और समुद्र {में} मिलती है।", "ने/का"],
    ["किसान {ने} बैलों {से} खेत जोता।", "का/में"],
    ["राजा {के} दरबार {में} कवियों {का} सम्मान हुआ।", "ने/की"],
    ["सैनिकों {ने} देश {के लिए} अपने प्राण दिए।", "में/का"],
    ["फल पेड़ {से} गिरा और घास {पर} लुढ़क गया।", "ने/का"],
    ["मुझे अपने मित्र {की} बात {पर} विश्वास है।", "का/ने"],
    ["अध्यापिका {ने} सीमा {से} एक प्रश्न पूछा।", "में/की"],
    ["दादाजी {की} छड़ी दीवार {के} सहारे खड़ी है।", "का/ने"],
    ["यात्रियों {ने} पेड़ {के} नीचे आराम किया।", "का/में"],
  ],
];

function postpositions(level: Level, random: Random): MadeQuestion {
  const [line, spare] = pick(WITH_SIGNS[level], random);
  const signs = line.split(/[{}]/).filter((_, i) => i % 2 === 1);
  return fillGaps("सही कारक चिह्न चुनकर वाक्य पूरा करो।", line, spare.split("/"), random, {
    hint: "पूछो: किसने? किसको? किससे? कहाँ? किसका?",
    ...taught({
      ...CASES,
      steps: signs.map((sign) => ({ say: `“${sign}” ${SIGN_JOBS[sign]}।`, value: sign })),
      visual: {
        kind: "text-parts",
        params: { text: filled(line), spans: signs.map((sign) => ` ${sign} `), roles: signs },
      },
    }),
  });
}

export const hindiGrammarStrand: Strand = {
  strand: "व्याकरण",
  standard: "कक्षा 2 से 8: भाषा के नियम",
  topics: [
    {
      id: "hindi-word-forms",
      title: "शब्दों के रूप",
      year: 3,
      emoji: "🔁",
      regions: ["in"],
      intro: "शब्द अपना रूप बदलते हैं: लड़का, लड़की, लड़के। देखो कि वे कब और कैसे बदलते हैं।",
      skills: [
        {
          id: "hindi-gender",
          label: "लिंग",
          year: 3,
          emoji: "🦁",
          standardCode: "कक्षा 3 · लिंग",
          make: gender,
        },
        {
          id: "hindi-number",
          label: "वचन",
          year: 3,
          emoji: "🍌",
          standardCode: "कक्षा 3 · वचन",
          make: number,
        },
      ],
    },
    {
      id: "hindi-sentences",
      title: "वाक्य की दुनिया",
      year: 5,
      emoji: "🧩",
      regions: ["in"],
      intro: "हर शब्द का अपना काम होता है। सब अपना काम करें, तो वाक्य बोल उठता है।",
      skills: [
        {
          id: "hindi-build-sentences",
          label: "वाक्य बनाओ",
          year: 2,
          emoji: "🧱",
          standardCode: "कक्षा 2 · वाक्य",
          make: sentences,
        },
        {
          id: "hindi-word-kinds",
          label: "संज्ञा, सर्वनाम, विशेषण, क्रिया",
          year: 5,
          emoji: "🏷️",
          standardCode: "कक्षा 5 · शब्द भेद",
          needs: ["hindi-build-sentences"],
          make: wordKinds,
        },
        {
          id: "hindi-tenses",
          label: "काल",
          year: 6,
          emoji: "⏳",
          standardCode: "कक्षा 6 · काल",
          needs: ["hindi-word-kinds"],
          make: tense,
        },
        {
          id: "hindi-postpositions",
          label: "कारक चिह्न",
          year: 8,
          emoji: "🔗",
          standardCode: "कक्षा 8 · कारक",
          needs: ["hindi-word-kinds"],
          make: postpositions,
        },
      ],
    },
  ],
};
