/** What the voice says around a lesson's own texts. */
export interface NarrationLines {
  learn(title: string): string;
  exN(n: number): string;
  here: string;
  ans(answer: string): string;
  miss(text: string): string;
  turn(text: string): string;
}

/** The text with a full stop, unless it has an end of its own: it is also shown as a caption. */
function ended(text: string, stop = "."): string {
  return /[.!?…।:;,]["'”’)]*$/.test(text) ? text : text + stop;
}

/** Texts said one after the other; those that are missing are left out. */
export function sayAll(...texts: (string | null | undefined)[]): string {
  return texts.flatMap((text) => (text ? ended(text) : [])).join(" ");
}

interface Phrasebook {
  full: NarrationLines;
  /** Short sentences, for a child whom wordy texts give trouble. */
  simple: NarrationLines;
}

const ENGLISH: Phrasebook = {
  full: {
    learn: (title) => `Let's learn. ${ended(title)} Watch how to solve it, step by step.`,
    exN: (n) => `Example ${n}. `,
    here: "Here is the question. ",
    ans: (answer) => `So the answer is ${ended(answer)}`,
    miss: (text) => `A common mistake to watch out for. ${text}`,
    turn: (text) => `Now it's your turn — have a go! ${text}`,
  },
  simple: {
    learn: (title) => `${ended(title)} Watch each step.`,
    exN: (n) => `Example ${n}. `,
    here: "The question. ",
    ans: (answer) => `The answer is ${ended(answer)}`,
    miss: (text) => `Watch out. ${text}`,
    turn: (text) => `Your turn. ${text}`,
  },
};

const HINGLISH: Phrasebook = {
  full: {
    learn: (title) =>
      `Aao seekhein. ${ended(title)} Dekho ise step-by-step kaise solve karte hain.`,
    exN: (n) => `Udaharan ${n}. `,
    here: "Yeh raha sawaal. ",
    ans: (answer) => `Toh uttar hai ${ended(answer)}`,
    miss: (text) => `Ek aam galti se bacho. ${text}`,
    turn: (text) => `Ab tumhari baari — koshish karo! ${text}`,
  },
  simple: {
    learn: (title) => `${ended(title)} Har step dekho.`,
    exN: (n) => `Udaharan ${n}. `,
    here: "Sawaal. ",
    ans: (answer) => `Uttar hai ${ended(answer)}`,
    miss: (text) => `Dhyan do. ${text}`,
    turn: (text) => `Tumhari baari. ${text}`,
  },
};

const HINDI: Phrasebook = {
  full: {
    learn: (title) => `आओ सीखें। ${ended(title, "।")} देखो इसे कदम-दर-कदम कैसे हल करते हैं।`,
    exN: (n) => `उदाहरण ${n}। `,
    here: "यह रहा सवाल। ",
    ans: (answer) => `तो उत्तर है ${ended(answer, "।")}`,
    miss: (text) => `एक आम गलती से बचो। ${text}`,
    turn: (text) => `अब तुम्हारी बारी — कोशिश करो! ${text}`,
  },
  simple: {
    learn: (title) => `${ended(title, "।")} हर कदम देखो।`,
    exN: (n) => `उदाहरण ${n}। `,
    here: "सवाल। ",
    ans: (answer) => `उत्तर है ${ended(answer, "।")}`,
    miss: (text) => `ध्यान दो। ${text}`,
    turn: (text) => `तुम्हारी बारी। ${text}`,
  },
};

const NARRATION_LINES = new Map([
  ["en", ENGLISH],
  ["hinglish", HINGLISH],
  ["hi", HINDI],
]);

/** The phrases of a language; one that has none is narrated in English. */
export function narrationLines(lang: string, simple: boolean): NarrationLines {
  const phrasebook = NARRATION_LINES.get(lang) ?? ENGLISH;
  return simple ? phrasebook.simple : phrasebook.full;
}
