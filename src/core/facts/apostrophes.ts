import { pick, type Random, shuffle } from "../random.ts";
import { type RuleBand, spellingRuleBand } from "./spellingRules.ts";

interface ApostropheGap {
  before: string;
  correct: string;
  after: string;
  wrong: readonly [string, string, string];
  why: string;
}

/**
 * Whether one owns or several, each sentence tells: "the dogs' tail" is only wrong where there is one
 * dog.
 */
// biome-ignore format: a table reads best with one row a line
export const APOSTROPHE_BANDS: Readonly<Record<RuleBand, readonly ApostropheGap[]>> = {
  1: [
    { before: "I", correct: "can't", after: "reach the top shelf.", wrong: ["cant", "ca'nt", "can,t"], why: "cannot → can't: the apostrophe replaces “no”." },
    { before: "We", correct: "don't", after: "like the rain.", wrong: ["dont", "do'nt", "don,t"], why: "do not → don't: the apostrophe replaces the o." },
    { before: "The shop", correct: "isn't", after: "open yet.", wrong: ["isnt", "is'nt", "isn,t"], why: "is not → isn't: the apostrophe replaces the o." },
    { before: "She", correct: "didn't", after: "hear the bell.", wrong: ["didnt", "did'nt", "didn,t"], why: "did not → didn't: the apostrophe replaces the o." },
    { before: "It", correct: "wasn't", after: "my turn.", wrong: ["wasnt", "was'nt", "wasn,t"], why: "was not → wasn't: the apostrophe replaces the o." },
    { before: "We", correct: "haven't", after: "had lunch yet.", wrong: ["havent", "have'nt", "haven,t"], why: "have not → haven't: the apostrophe replaces the o." },
    { before: "Dogs", correct: "aren't", after: "allowed in here.", wrong: ["arent", "are'nt", "aren,t"], why: "are not → aren't: the apostrophe replaces the o." },
    { before: "I", correct: "won't", after: "be late.", wrong: ["wont", "wo'nt", "won,t"], why: "will not → won't: an odd one, so learn it by heart." },
  ],
  3: [
    { before: "Today", correct: "I'm", after: "the class helper.", wrong: ["Im", "I,m", "Im'"], why: "I am → I'm: the apostrophe replaces the a." },
    { before: "I think", correct: "they're", after: "at the park.", wrong: ["their", "there", "theyre"], why: "they are → they're: the apostrophe replaces the a." },
    { before: "Tell me when", correct: "you're", after: "ready to go.", wrong: ["your", "youre", "your'e"], why: "you are → you're: the apostrophe replaces the a." },
    { before: "Hooray,", correct: "we're", after: "going to the beach!", wrong: ["were", "wer'e", "we,re"], why: "we are → we're: the apostrophe replaces the a." },
    { before: "We found", correct: "a bird's", after: "nest in the hedge.", wrong: ["a birds", "a birds'", "a bird,s"], why: "One bird: the apostrophe goes before the s." },
    { before: "The", correct: "dog's", after: "tail wags when it is happy.", wrong: ["dogs", "dogs'", "dog,s"], why: "One dog: the apostrophe goes before the s." },
    { before: "Is this", correct: "somebody's", after: "lost glove?", wrong: ["somebodys", "somebodys'", "somebody,s"], why: "Belonging to somebody: add an apostrophe and s." },
    { before: "My", correct: "grandma's", after: "glasses are on her head.", wrong: ["grandmas", "grandmas'", "grandma,s"], why: "One grandma: the apostrophe goes before the s." },
  ],
  6: [
    { before: "My three", correct: "cousins'", after: "house is by the sea.", wrong: ["cousin's", "cousins", "cousins's"], why: "Three cousins: the apostrophe goes after the s." },
    { before: "The two", correct: "sisters'", after: "bedroom was tidy.", wrong: ["sister's", "sisters", "sisters's"], why: "Two sisters: the apostrophe goes after the s." },
    { before: "All four", correct: "runners'", after: "coach was cheering.", wrong: ["runner's", "runners", "runners's"], why: "Four runners: the apostrophe goes after the s." },
    { before: "Both", correct: "babies'", after: "pram had a puncture.", wrong: ["baby's", "babies", "babie's"], why: "Two babies: the apostrophe goes after the s." },
    { before: "The", correct: "children's", after: "playground is closed.", wrong: ["childrens", "childrens'", "childs'"], why: "Children is plural without an s: add an apostrophe and s." },
    { before: "The", correct: "men's", after: "race starts at noon.", wrong: ["mens", "mens'", "mens's"], why: "Men is plural without an s: add an apostrophe and s." },
    { before: "The cat licked", correct: "its", after: "paw.", wrong: ["it's", "its'", "it,s"], why: "Belonging to it: its has no apostrophe, just like his." },
    { before: "The robot has lost", correct: "its", after: "left arm.", wrong: ["it's", "its'", "it,s"], why: "Belonging to it: its has no apostrophe, just like his." },
    { before: "Take a coat because", correct: "it's", after: "going to snow.", wrong: ["its", "its'", "it,s"], why: "it is → it's: the apostrophe replaces the i." },
  ],
};

const apostropheBand = spellingRuleBand;

interface ApostropheQuestion extends ApostropheGap {
  opts: string[];
}

export function apostropheQuestion(tier: number, random: Random = Math.random): ApostropheQuestion {
  const band = APOSTROPHE_BANDS[apostropheBand(tier)];
  const item = pick(band, random);
  return { ...item, opts: shuffle([item.correct, ...item.wrong], random) };
}
