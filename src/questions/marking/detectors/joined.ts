import { textOf } from "../../../core/fields.ts";
import { withKindred } from "../kindredWords.ts";
import type { AnswerAnalysis, DetectFields, DetectorVerdict } from "../types.ts";
import { met, missed } from "../verdicts.ts";
import { type Word, wordsOf } from "../ways.ts";

const wordSet = (words: string) => new Set(words.split(" "));

const BEFORE_NOUNS = wordSet("a an the my your our their");
/** At the start of a sentence these join it to nothing. */
const NEVER_FIRST = wordSet("and but so");
const LINKS = wordSet("and but so because when");
const DOERS = wordSet("i he she it we they you who mine");
const BEINGS = wordSet("is are was were am");
const HELPERS = wordSet("can could will would must should");
const NO_VERBS = new Set([
  ...BEFORE_NOUNS,
  ...LINKS,
  ...DOERS,
  ...wordSet(
    "in on at of to for with from up not no big small old new red this that his her me him them",
  ),
]);

/** What people, animals and things do in the first sentences that children write. */
const VERBS = withKindred(
  wordsOf(
    "is its im hes shes theyre theres are was were am be have has had got can cant could will wont would must do does did dont didnt go come get like love " +
      "hate want need eat drink see look hear feel smell taste say tell ask play run walk jump swim fly sit stand sleep wake " +
      "give take make put find lose keep hide help live know think wish hope laugh smile cry sing dance shout bark bite lick " +
      "chase catch throw kick hit break fall grow rain snow blow shine read write draw paint cook bake burn wash wear open " +
      "close stop start wait watch win share hug kiss steal scare roar breathe burp snore pull push ride drive leave miss " +
      "forget remember work fix let turn feed buy tickle wag knock nick stay try show call bring hold sail splash let",
  ).map(({ stem }) => stem),
);

function isVerb(word: Word, before: Word | undefined): boolean {
  if (before && BEFORE_NOUNS.has(before.text)) return false;
  if (VERBS.has(word.stem)) return true;
  if (NO_VERBS.has(word.text)) return false;
  if (before && DOERS.has(before.text)) return true;
  return (
    /..ed$/.test(word.text) || (!!before && !NO_VERBS.has(before.text) && /..s$/.test(word.text))
  );
}

/** Words that nobody puts side by side: "the it", "he but", "and is it". */
function isClash(word: Word, next: Word | undefined, third: Word | undefined): boolean {
  const { text } = word;
  if (!next) return BEFORE_NOUNS.has(text) || LINKS.has(text);
  if (BEFORE_NOUNS.has(text)) {
    return [BEFORE_NOUNS, LINKS, DOERS, BEINGS].some((words) => words.has(next.text));
  }
  if (LINKS.has(next.text) && (HELPERS.has(text) || /^(?:i|he|she|we|they)$/.test(text)))
    return true;
  return LINKS.has(text) && BEINGS.has(next.text) && (!third || DOERS.has(third.text));
}

/** A word such as "because" joins two ideas in a sentence, and not only a row of words. */
export function joined(detect: DetectFields, { said }: AnswerAnalysis): DetectorVerdict {
  const link = textOf(detect.link);
  const at = said.findIndex(({ text }) => text === link);
  if (at < 0) return missed(`the word “${link}” is missing`);
  if (at === 0 && NEVER_FIRST.has(link)) return missed(`“${link}” joins nothing yet`);
  const verbs = said.filter((word, i) => isVerb(word, said[i - 1])).length;
  const joinsThings = link === "and" || link === "but" || said[at + 1]?.text === "of";
  const isSentence =
    verbs >= (joinsThings ? 1 : 2) &&
    !said.some((word, i) => isClash(word, said[i + 1], said[i + 2]));
  return isSentence ? met(link) : missed("the words make no sentence yet");
}
