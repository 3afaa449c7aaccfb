import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick, randInt, shuffled } from "../../../../src/core/random.ts";
import { choice, numberChoice, typed } from "../../make.ts";
import type { Random, Topic } from "../../types.ts";
import {
  byLevel,
  chooseAll,
  explained,
  type Form,
  facts,
  type Idea,
  trueOrFalse,
  withRule,
} from "../makers/forms.ts";
import { plain, tidy, typedNumber } from "../makers/formulas.ts";
import { forTeacher, mentions, writeAbout } from "../makers/written.ts";

/* ---- Punnett squares ---- */

interface Trait {
  letter: string;
  /** The animal or plant, in the plural. */
  who: string;
  dominant: string;
  recessive: string;
}

const traits: readonly Trait[] = [
  { letter: "B", who: "mice", dominant: "black", recessive: "brown" },
  { letter: "P", who: "pea plants", dominant: "purple", recessive: "white" },
  { letter: "T", who: "pea plants", dominant: "tall", recessive: "short" },
  { letter: "H", who: "cats", dominant: "short-haired", recessive: "long-haired" },
  { letter: "G", who: "rabbits", dominant: "grey", recessive: "white" },
];

const squareIdea: Idea = {
  hint: "Each parent passes on one of its two letters. A capital letter always shows.",
  rule: "A Punnett square pairs each allele of one parent with each allele of the other.",
  ruleId: "punnett-square",
  concept:
    "Sperm and egg cells carry one allele each, and chance decides which two meet. So the four boxes are equally likely.",
  exam: {
    archetype: "Complete a genetic diagram and give a probability.",
    trap: "The boxes are chances for each child, not a list of four children.",
    check: "Does each box have one letter from each parent?",
    marks: 3,
    commandWord: "Determine",
    earns: ["alleles of both parents", "offspring genotypes", "the probability"],
  },
};

/** The genotype with the capital letter first. */
function pair(one: string, other: string): string {
  return [one, other].sort().join("");
}

function looks(genotype: string, { dominant, recessive }: Trait): string {
  return /[A-Z]/.test(genotype) ? dominant : recessive;
}

function cross(trait: Trait, random: Random, kindsOfCross: readonly ("both" | "test" | "half")[]) {
  const [big, small] = [trait.letter, trait.letter.toLowerCase()];
  const parents = {
    both: [big + small, big + small],
    test: [big + small, small + small],
    half: [big + big, big + small],
  };
  const [mother, father] = parents[pick(kindsOfCross, random)] as [string, string];
  const boxes = [...mother].flatMap((one) => [...father].map((other) => pair(one, other)));
  const recessive = boxes.filter((box) => looks(box, trait) === trait.recessive).length;
  return { mother, father, boxes, recessive };
}

function squareText({ letter, who, dominant, recessive }: Trait): string {
  return `In ${who}, ${letter} stands for ${dominant} and ${letter.toLowerCase()} for ${recessive}. ${capitalise(dominant)} is dominant.`;
}

/** Which colours stand in the boxes; the genotypes are given. */
const fillSquare: Form = (random) => {
  const trait = pick(traits, random);
  const { mother, father, boxes } = cross(trait, random, ["both", "test"]);
  const seen = boxes.map((box) => looks(box, trait));
  const cell = (i: number) => ({ blank: true, val: seen[i] });
  return {
    type: "table-fill",
    question: `${squareText(trait)} Fill in how each of the offspring looks: ${trait.dominant} or ${trait.recessive}.`,
    payload: {
      table: {
        headers: ["", father[0], father[1]],
        rows: [
          [{ v: mother[0] }, cell(0), cell(1)],
          [{ v: mother[1] }, cell(2), cell(3)],
        ],
      },
    },
    answer: seen.join("|"),
    ...explained(
      squareIdea,
      [
        `The boxes hold ${boxes.join(", ")}.`,
        `With at least one ${trait.letter} it looks ${trait.dominant}; only ${trait.letter.toLowerCase().repeat(2)} looks ${trait.recessive}.`,
      ],
      { visual: chanceVisual(seen, trait) },
    ),
  };
};

function chanceVisual(seen: readonly string[], { dominant, recessive }: Trait) {
  return {
    kind: "pictogram",
    params: {
      categories: [dominant, recessive],
      counts: [dominant, recessive].map((look) => seen.filter((one) => one === look).length),
      unit: "of 4 boxes",
      title: "What the four boxes show",
    },
  };
}

const whichLook: Form = (random) => {
  const trait = pick(traits, random);
  const small = trait.letter.toLowerCase();
  const genotype = pick([trait.letter.repeat(2), trait.letter + small, small.repeat(2)], random);
  const answer = looks(genotype, trait);
  const other = answer === trait.dominant ? trait.recessive : trait.dominant;
  return choice(
    `${squareText(trait)} What do ${trait.who} with the alleles ${genotype} look like?`,
    answer,
    [
      [
        other,
        answer === trait.dominant
          ? `One ${trait.letter} is enough to make it ${answer}.`
          : `There is no ${trait.letter} in ${genotype}, so the recessive look shows.`,
      ],
      ["a mix of both", "A dominant allele hides the recessive one completely here."],
      ["it depends on the mother", "The two alleles decide, whichever parent they came from."],
    ],
    random,
    explained(
      squareIdea,
      [
        `${genotype} gives ${answer}: ${answer === trait.dominant ? "the dominant allele shows" : "there is no dominant allele"}.`,
      ],
      {
        visual: {
          kind: "part-whole",
          params: {
            whole: 2,
            parts: [1, 1],
            labels: [`${genotype[0]} from one parent`, `${genotype[1]} from the other`],
          },
        },
      },
    ),
  );
};

const whichGenotype: Form = (random) => {
  const trait = pick(traits, random);
  const [big, small] = [trait.letter, trait.letter.toLowerCase()];
  const questions = [
    {
      ask: "is heterozygous",
      answer: big + small,
      why: "Heterozygous means two different alleles.",
    },
    {
      ask: "is homozygous recessive",
      answer: small + small,
      why: "Homozygous means two equal alleles, and recessive ones are written small.",
    },
    {
      ask: "is homozygous dominant",
      answer: big + big,
      why: "Homozygous means two equal alleles, and dominant ones are written as capitals.",
    },
    {
      ask: `do offspring have when both parents pass on ${small}`,
      answer: small + small,
      why: `One ${small} from each parent makes ${small + small}.`,
    },
  ];
  const { ask, answer, why } = pick(questions, random);
  const says: Record<string, string> = {
    [big + big]: `${big + big} is two equal dominant alleles.`,
    [big + small]: `${big + small} is two different alleles.`,
    [small + small]: `${small + small} is two equal recessive alleles.`,
    [big]: "A body cell has two alleles of each gene. Only sperm and egg cells have one.",
  };
  return choice(
    `${squareText(trait)} Which genotype ${ask}?`,
    answer,
    Object.entries(says).filter(([one]) => one !== answer),
    random,
    explained({ ...squareIdea, hint: "“Homo” means the same, “hetero” means different." }, [why], {
      visual: { kind: "part-whole", params: { whole: 2, parts: [1, 1], labels: [...answer] } },
    }),
  );
};

const chance: Form = (random) => {
  const trait = pick(traits, random);
  const { mother, father, boxes, recessive } = cross(trait, random, ["both", "test", "half"]);
  const small = trait.letter.toLowerCase();
  const percent = recessive * 25;
  return numberChoice(
    `${squareText(trait)} The parents are ${mother} and ${father}. What is the chance that one of their offspring is ${trait.recessive}?`,
    percent,
    [
      [
        100 - percent,
        `That is the chance of ${trait.dominant}. Look for the boxes with ${small + small}.`,
      ],
      [
        50,
        percent === 25
          ? `Half of the boxes are ${trait.letter + small}, but those look ${trait.dominant}.`
          : `Count only the boxes with ${small + small}.`,
      ],
      [25, `Draw the square and count the boxes with ${small + small}.`],
      [75, `Draw the square and count the boxes with ${small + small}.`],
      [0, `Both parents can pass on ${small}.`],
    ]
      .filter(([wrong]) => wrong !== percent)
      .slice(0, 3) as [number, string][],
    random,
    {
      ...explained(
        squareIdea,
        [
          `The boxes hold ${boxes.join(", ")}.`,
          {
            say: `${recessive} of 4 boxes ${recessive === 1 ? "is" : "are"} ${small + small}.`,
            value: `${recessive} in 4`,
            why: `That is the same as ${percent}%.`,
          },
        ],
        {
          visual: chanceVisual(
            boxes.map((box) => looks(box, trait)),
            trait,
          ),
        },
      ),
      step: 25,
      show: (value) => `${value / 25} in 4`,
    },
  );
};

const expected: Form = (random) => {
  const trait = pick(traits, random);
  const { mother, father, boxes, recessive } = cross(trait, random, ["both", "test"]);
  const total = 4 * randInt(3, 25, random);
  const answer = (total * recessive) / 4;
  return typedNumber(
    `${squareText(trait)} Parents with ${mother} and ${father} have ${total} offspring in all. About how many of them do you expect to be ${trait.recessive}?`,
    answer,
    "",
    {
      ...explained(
        squareIdea,
        [
          `The boxes hold ${boxes.join(", ")}.`,
          {
            say: `${recessive} of 4 boxes look ${trait.recessive}, so take that share of ${total}.`,
            expr: `${total} × ${recessive} ÷ 4`,
            value: answer,
            why: "Real numbers differ a little, because each meeting of two cells is chance.",
          },
        ],
        {
          visual: chanceVisual(
            boxes.map((box) => looks(box, trait)),
            trait,
          ),
        },
      ),
      feedback: { [total - answer]: `That is the number that look ${trait.dominant}.` },
    },
  );
};

/* ---- DNA and proteins ---- */

const codeIdea: Idea = {
  hint: "In DNA, A pairs with T and C with G. In RNA, U stands in for T.",
  rule: "DNA is copied into mRNA, and every three bases of mRNA call for one amino acid.",
  ruleId: "three-bases-one-amino-acid",
  concept:
    "Four bases taken three at a time make 64 codons, more than enough for 20 amino acids. Two at a time would make only 16.",
  visual: {
    kind: "cycle",
    params: {
      linear: true,
      stages: ["DNA", "mRNA", "ribosome", "protein"],
      title: "From gene to protein",
    },
  },
};

const pairIdea = withRule(codeIdea, {
  rule: "In DNA, A pairs with T, and C with G. In mRNA, U takes the place of T.",
  ruleId: "base-pairs",
  concept: "Only these pairs fit together, so one strand tells you the other.",
});

const rnaPartner: Record<string, string> = { A: "U", T: "A", C: "G", G: "C" };
const dnaPartner: Record<string, string> = { A: "T", T: "A", C: "G", G: "C" };

function strand(length: number, random: Random): string {
  const bases = shuffled([..."ATCG"], random);
  return [...bases, ...Array.from({ length: length - 4 }, () => pick([..."ATCG"], random))].join(
    "",
  );
}

function paired(dna: string, partners: Record<string, string>): string {
  return [...dna].map((base) => partners[base]).join("");
}

const copyStrand: Form = (random) => {
  const toRna = random() < 0.6;
  const dna = strand(6, random);
  const rna = paired(dna, rnaPartner);
  const other = paired(dna, dnaPartner);
  const answer = toRna ? rna : other;
  return typed(
    toRna
      ? `A template strand of DNA reads ${dna}. Write the bases of the mRNA that is copied from it.`
      : `One strand of DNA reads ${dna}. Write the bases of the other strand, in the same order.`,
    answer,
    {
      ...explained(pairIdea, [
        {
          say: toRna
            ? "Pair each base, and write U where DNA would have T."
            : "Pair each base: A with T, C with G.",
          expr: dna,
          value: answer,
          why: "Only these pairs fit together and are held by hydrogen bonds.",
        },
      ]),
      feedback: toRna
        ? {
            [other]: "The pairs are right for DNA. RNA has U in place of T.",
            [dna]: "You copied the strand. Write the partner of each base.",
          }
        : {
            [rna]: "U belongs to RNA. In DNA, the partner of A is T.",
            [dna]: "You copied the strand. Write the partner of each base.",
          },
    },
  );
};

const codons = {
  AUG: "Met",
  GCU: "Ala",
  GCC: "Ala",
  UUU: "Phe",
  UUA: "Leu",
  GGU: "Gly",
  GGA: "Gly",
  AAA: "Lys",
  GAU: "Asp",
  CGU: "Arg",
} as const;
type Codon = keyof typeof codons;

const codonTable = {
  title: "Some codons of mRNA",
  text: Object.entries(codons)
    .map(([codon, acid]) => `${codon} ${acid}`)
    .join(" · "),
};

const translate: Form = (random) => {
  const read = shuffled(Object.keys(codons).slice(1) as Codon[], random).slice(0, 3);
  const answer = ["AUG" as const, ...read].map((codon) => codons[codon]);
  const options = [
    [answer, ""],
    [[...answer].reverse(), "mRNA is read from left to right."],
    [
      [answer[0], answer[2], answer[1], answer[3]],
      "Take the codons in their order, three bases at a time.",
    ],
    [[answer[0], answer[1], answer[2]], "There are four codons, so there are four amino acids."],
  ] as [string[], string][];
  const texts = options.map(([acids, says]) => [acids.join("–"), says] as const);
  return choice(
    `Which chain of amino acids does this mRNA code for? AUG${read.join("")}`,
    answer.join("–"),
    texts.slice(1),
    random,
    explained(
      codeIdea,
      [
        `Split it into threes: AUG ${read.join(" ")}.`,
        ...(["AUG", ...read] as Codon[]).map((codon) => ({
          say: "Look up the codon.",
          expr: codon,
          value: codons[codon],
        })),
      ],
      { hint: "Split the bases into groups of three and look each one up.", passage: codonTable },
    ),
  );
};

const baseShare: Form = (random) => {
  const [given, partner, otherOne, otherTwo] = pick(
    [
      ["adenine", "thymine", "cytosine", "guanine"],
      ["cytosine", "guanine", "adenine", "thymine"],
      ["guanine", "cytosine", "thymine", "adenine"],
    ],
    random,
  ) as [string, string, string, string];
  const share = randInt(11, 39, random);
  const isPartner = random() < 0.3;
  const answer = isPartner ? share : 50 - share;
  return typedNumber(
    `In the DNA of a cell, ${share}% of the bases are ${given}. What percentage is ${isPartner ? partner : otherOne}?`,
    answer,
    "%",
    {
      ...explained(
        pairIdea,
        [
          `${capitalise(given)} pairs with ${partner}, so there is ${share}% of each.`,
          ...(isPartner
            ? []
            : [
                {
                  say: `The rest is shared equally by ${otherOne} and ${otherTwo}.`,
                  expr: `(100 − 2 × ${share}) ÷ 2`,
                  value: answer,
                  valueText: `${answer}%`,
                },
              ]),
        ],
        {
          hint: "Each base has a partner, and partners come in equal numbers.",
          visual: {
            kind: "part-whole",
            params: {
              whole: 100,
              parts: [share, share, 50 - share, 50 - share],
              labels: [given, partner, otherOne, otherTwo],
              unit: "%",
            },
          },
        },
      ),
      feedback: isPartner
        ? {
            [50 - share]:
              `${capitalise(partner)} is the partner of ${given}, so their numbers are equal.`,
          }
        : {
            [share]: `That is the share of ${partner}, the partner of ${given}.`,
            [100 - 2 * share]: `That is ${otherOne} and ${otherTwo} together.`,
            [100 - share]: "That is everything but this one base.",
          },
    },
  );
};

const mutation: Form = (random) => {
  const cases = [
    {
      from: "GCU",
      to: "GCC",
      effect: "The protein does not change",
      why: "GCU and GCC both call for Ala: the code has several codons for one amino acid.",
    },
    {
      from: "GGU",
      to: "GGA",
      effect: "The protein does not change",
      why: "GGU and GGA both call for Gly.",
    },
    {
      from: "UUU",
      to: "UUA",
      effect: "One amino acid is different",
      why: "UUU calls for Phe and UUA for Leu.",
    },
    {
      from: "GAU",
      to: "GGU",
      effect: "One amino acid is different",
      why: "GAU calls for Asp and GGU for Gly.",
    },
    {
      from: "GCU",
      to: "GCCU",
      effect: "Most amino acids after it are different",
      why: "An extra base shifts all later groups of three. This is a frameshift.",
    },
    {
      from: "AAA",
      to: "AA",
      effect: "Most amino acids after it are different",
      why: "A missing base shifts all later groups of three. This is a frameshift.",
    },
  ];
  const { from, to, effect, why } = pick(cases, random);
  const effects: Record<string, string> = {
    "The protein does not change":
      "It would not change only if both codons stood for the same amino acid.",
    "One amino acid is different":
      "Look both codons up, and check that the groups of three after it stay the same.",
    "Most amino acids after it are different":
      "That happens when a base is added or lost. Here a base is replaced.",
    "The cell stops making proteins of any kind":
      "A change in one gene affects the protein of that gene.",
  };
  return choice(
    `In the middle of a gene's mRNA, the codon ${from} has become ${to}. What is the effect?`,
    effect,
    Object.entries(effects).filter(([one]) => one !== effect),
    random,
    explained(codeIdea, [why], {
      hint: "First count: was a base added or lost? If not, look both codons up.",
      passage: codonTable,
    }),
  );
};

/* ---- Allele frequencies ---- */

const poolIdea: Idea = {
  hint: "Start from the recessive ones: they are the only ones whose genotype you can see. Their share is q².",
  rule: "p + q = 1 and p² + 2pq + q² = 1.",
  ruleId: "hardy-weinberg",
  concept:
    "If mating is random, each of the two alleles of an individual is p with chance p and q with chance q, independently. Multiply the chances.",
  visual: {
    kind: "part-whole",
    params: { whole: 1, parts: [0.64, 0.32, 0.04], labels: ["p²", "2pq", "q²"] },
    caption: "For p = 0.8 and q = 0.2.",
  },
  exam: {
    archetype: "Work out how many carriers there are from the number with a recessive condition.",
    trap: "The share of affected people is q², not q. Take the square root first.",
    check: "Do p², 2pq and q² add up to 1?",
    marks: 3,
    commandWord: "Calculate",
    earns: ["q from the square root", "p = 1 − q", "2pq"],
  },
};

const frequency: Form = (random) => {
  const q = randInt(1, 9, random) / 10;
  const answer = tidy(1 - q);
  return typedNumber(
    `A gene has two alleles in a population. The frequency of the recessive allele is ${q}. What is the frequency of the dominant allele?`,
    answer,
    "",
    {
      ...explained(
        poolIdea,
        [{ say: "The two frequencies add up to 1.", expr: `1 − ${q}`, value: answer }],
        {
          hint: "Every allele is one or the other.",
        },
      ),
      feedback: {
        [plain(tidy(q * q))]: "That is q², the share of homozygous recessive individuals.",
      },
    },
  );
};

const fromRecessive =
  (wanted: "q" | "carriers" | "number"): Form =>
  (random) => {
    const q = pick([0.1, 0.2, 0.3, 0.4, 0.5, 0.6], random);
    const p = tidy(1 - q);
    const squared = tidy(q * q);
    const carriers = tidy(2 * p * q);
    const total = pick([500, 1000, 2000, 5000], random);
    const root = {
      say: "The recessive share is q², so take its square root.",
      expr: `√${squared}`,
      value: q,
    };
    const steps = [
      root,
      { say: "Find p.", expr: `1 − ${q}`, value: p },
      { say: "Heterozygous individuals are 2pq.", expr: `2 × ${p} × ${q}`, value: carriers },
    ];
    const intro = `In a population in Hardy–Weinberg equilibrium, ${plain(tidy(squared * 100))}% show a recessive trait.`;
    if (wanted === "q") {
      return typedNumber(
        `${intro} What is the frequency of the recessive allele, as a decimal?`,
        q,
        "",
        {
          ...explained(poolIdea, [root]),
          feedback: {
            [plain(squared)]: "That is q². Take the square root.",
            [plain(p)]: "That is p, the dominant allele.",
          },
        },
      );
    }
    if (wanted === "carriers") {
      return typedNumber(
        `${intro} What fraction of the population is heterozygous? Give a decimal.`,
        carriers,
        "",
        {
          ...explained(poolIdea, steps),
          feedback: {
            [plain(tidy(p * q))]: "There are two ways to get one of each, so it is 2pq.",
            [plain(tidy(1 - squared))]: "That is everyone with the dominant look: p² + 2pq.",
          },
        },
      );
    }
    const answer = Math.round(carriers * total);
    return typedNumber(
      `${intro} There are ${plain(total)} individuals. How many do you expect to be heterozygous?`,
      answer,
      "",
      {
        ...explained(poolIdea, [
          ...steps,
          { say: "Take that share of all.", expr: `${carriers} × ${plain(total)}`, value: answer },
        ]),
        feedback: {
          [plain(Math.round((carriers / 2) * total))]:
            "There are two ways to get one of each allele, so it is 2pq.",
          [plain(Math.round(squared * total))]:
            "That is the number that show the trait: q² of all.",
        },
      },
    );
  };

const conditions: Form = (random) => {
  const right = shuffled(
    [
      "The population is large",
      "Mating is random",
      "There are no new mutations",
      "Nobody moves in or out",
      "No genotype survives better than another",
    ],
    random,
  ).slice(0, 3);
  const wrong = shuffled(
    [
      "Both alleles are equally common",
      "All individuals are heterozygous",
      "The population is growing",
      "The trait is useful",
    ],
    random,
  ).slice(0, 2);
  return chooseAll(
    poolIdea,
    "Which of these must hold for allele frequencies to stay the same from one generation to the next?",
    right,
    shuffled([...right, ...wrong], random),
    [
      "Frequencies stay the same when nothing adds, removes or favours an allele.",
      "How common an allele is does not matter: rare ones stay rare.",
    ],
    { hint: "Ask for each one: without it, could one allele become more common?" },
  );
};

export const genesTopic: Topic = {
  id: "genes-and-inheritance",
  title: "Genes and inheritance",
  year: 10,
  emoji: "🧬",
  intro:
    "Two brown mice can never have a black pup, but two black ones can have a brown one. A few letters explain why, from one family to a whole population.",
  skills: [
    {
      id: "punnett-squares",
      label: "Punnett squares",
      year: 10,
      emoji: "🐭",
      needs: ["animal-and-plant-cells", "adaptation-and-evolution"],
      tier: "both",
      make: byLevel(
        [whichLook, whichGenotype],
        [fillSquare, chance],
        [
          chance,
          expected,
          facts(squareIdea, [
            {
              ask: "Two parents who are both carriers of cystic fibrosis have one child with the condition. What is the chance that their next child has it?",
              answer: "1 in 4",
              wrong: [
                [
                  "0, because they already have one",
                  "Each child is a new draw. The genes do not remember the last one.",
                ],
                [
                  "1 in 2",
                  "Half of the children of two carriers are carriers. A quarter have the condition.",
                ],
                ["1 in 3", "There are four boxes in the square, whatever happened before."],
              ],
              why: "Carriers are Ff. In a cross of Ff and Ff, one box in four is ff, for each child anew.",
              hint: "Draw the square for Ff and Ff.",
              visual: {
                kind: "pictogram",
                params: { categories: ["FF", "Ff", "ff"], counts: [1, 2, 1], unit: "of 4" },
              },
            },
            {
              ask: "A black mouse may be BB or Bb. With which mouse would you cross it to find out?",
              answer: "a brown one, bb",
              wrong: [
                ["a black one, BB", "All pups would be black, whatever the first mouse is."],
                ["its own brother", "You do not know the brother's alleles either."],
                ["any black one", "If the other is BB, all pups are black and you learn nothing."],
              ],
              why: "With bb, the pups show what the black mouse passed on: a single brown pup proves that it is Bb.",
              hint: "Which mouse can pass on nothing but b?",
              visual: {
                kind: "pictogram",
                params: { categories: ["BB × bb", "Bb × bb"], counts: [0, 2], unit: "of 4 brown" },
              },
            },
          ]),
        ],
      ),
    },
    {
      id: "dna-to-protein",
      label: "From DNA to protein",
      year: 12,
      emoji: "🧪",
      needs: ["punnett-squares"],
      make: byLevel(
        [copyStrand, baseShare],
        [translate, baseShare, copyStrand],
        [
          mutation,
          translate,
          trueOrFalse(codeIdea, [
            [
              "A protein of 100 amino acids needs at least 300 bases of mRNA to code for it.",
              true,
              "Each amino acid takes one codon of three bases.",
              "How many bases make one codon?",
            ],
            [
              "Every mutation changes the protein.",
              false,
              "The code is degenerate: several codons can stand for the same amino acid.",
              "How many codons can stand for one amino acid?",
            ],
            [
              "Transcription takes place at the ribosome.",
              false,
              "Transcription copies DNA into mRNA, in the nucleus. Translation takes place at the ribosome.",
              "Where is the DNA, and can it leave that place?",
            ],
            [
              "The codons of humans and of bacteria mean the same amino acids.",
              true,
              "The code is almost universal. That is why bacteria can make human insulin.",
              "Bacteria with a human gene can make human insulin. What does that tell you?",
            ],
            [
              "A tRNA with the anticodon UAC pairs with the codon AUG.",
              true,
              "U pairs with A, A with U, and C with G.",
            ],
          ]),
          writeAbout(codeIdea, [
            {
              ask: "Describe how a protein is made at a ribosome, starting from the mRNA.",
              hint: "Follow one amino acid: who brings it, how is its place found, what holds it there?",
              model:
                "The mRNA attaches to a ribosome. tRNA molecules bring amino acids. The anticodon of each tRNA pairs with a codon of the mRNA. The amino acids are joined by peptide bonds, and the ribosome moves on to the next codon.",
              minWords: 30,
              maxWords: 150,
              criteria: [
                mentions(
                  "trna",
                  "tRNA brings amino acids",
                  "Name the molecule that brings the amino acids.",
                  [
                    "trna carry/take/fetch/has/have/transfer/hold/pick/collect/come/with/attach/drop/add amino/acid/them/it/one/right/correct",
                    "transfer_rna carry/take/fetch/has/have/hold/pick/collect/come/with/attach amino/acid/them/it",
                    "amino/acid carry/take/fetch/attach/come/by/on trna/transfer",
                    "?trna/transfer/van/truck/carry/molecule/arrive",
                  ],
                ),
                mentions(
                  "pairs",
                  "Anticodon and codon pair",
                  "Say how the right amino acid is found.",
                  [
                    "anticodon + codon/match/pair/fit/complementary/bind/base/mrna/join/attach",
                    "codon/triplet/base/three/trna + match/pair/complementary/fit",
                    "?anticodon/complementary/match/pair/codon/fit/code/triplet/letter/three/base/right/correct/order",
                  ],
                ),
                mentions(
                  "bond",
                  "The amino acids are joined",
                  "Say how the amino acids are held together.",
                  [
                    "peptide bond/link/join/form",
                    "amino/acid/them/they join/link/bond/attach/connect/stick/add/chain/build chain/together/last/next/each/up/peptide/polypeptide/growing/to/into/protein",
                    "join/link/bond/connect/stick amino/acid/polypeptide/peptide/chain",
                    "chain of amino",
                    "?peptide/polypeptide/chain/join/link/together/hook/attach/stick/clip/add/string/last/long/bond/next/end",
                  ],
                ),
                forTeacher(
                  "order",
                  "The steps are in a sensible order",
                  "Go through it as it happens: attach, pair, join, move on.",
                  "The order of the steps needs a reader.",
                ),
              ],
              wrong: [
                "mrna made_from/made_of/turns_into amino",
                "mrna carry/take amino",
                "protein copy/turn codon",
                "amino/acid turn/become into rna/dna/codons/mrna",
                "no_peptide",
                "trna take away",
                "ribosome turn/make dna/mrna",
              ],
            },
          ]),
        ],
      ),
    },
    {
      id: "allele-frequencies",
      label: "Allele frequencies in populations",
      year: 13,
      emoji: "📊",
      needs: ["dna-to-protein", "punnett-squares"],
      make: byLevel(
        [frequency, fromRecessive("q")],
        [fromRecessive("carriers"), conditions],
        [
          fromRecessive("number"),
          fromRecessive("carriers"),
          writeAbout(poolIdea, [
            {
              ask: "An antibiotic is used for years in a hospital. Explain how the allele for resistance becomes more common in the bacteria there.",
              hint: "Where does the new allele come from? Who survives? What do the survivors do?",
              model:
                "A random mutation makes a few bacteria resistant. The antibiotic kills the others, so the resistant ones survive and reproduce. They pass on the allele, and its frequency rises over many generations.",
              minWords: 25,
              maxWords: 150,
              criteria: [
                mentions(
                  "mutation",
                  "Some bacteria are resistant by chance",
                  "Say how the first resistant bacteria came about.",
                  [
                    "mutation/mutate/mutant + resist/immune/survive/allele/gene/random/bacteria/chance/some/few/one",
                    "some/few/already/certain/lucky/random + resist/immune/mutation/protected",
                    "one_bacterium/one_of_the/few/some have/has/had/get gene/allele",
                    "carry resist",
                    "bacteria/bacterium carry/have allele",
                    "by/random/chance/luck + resist/immune/allele/mutation/gene",
                    "have/has/had/with/carry resist/resistant/allele/gene",
                    "resist ones/bacteria/allele",
                    "?mutation/mutate/random/resist/immune/already/chance/allele/variation/luck/lucky/happen/gene/few/some/different",
                  ],
                ),
                mentions(
                  "survive",
                  "They survive the antibiotic",
                  "Say what the antibiotic does to the others.",
                  [
                    "resist/allele/mutation/immune/ones/those/mutant/gene/lucky survive/live/left/stay/remain/alive/thrive",
                    "survive/left/remain resist/allele/immune/antibiotic/mutation/ones",
                    "kill/destroy/wipe others/rest/non/normal/weak/without/most/ones/all/those/bacteria",
                    "others/rest/without/normal/non/most/weak/ones/bacteria die/killed/wiped",
                    "~resist/ones/they not/dont/arent/cant kill/die",
                    "?survive/kill/die/left/alive/live/selection/survivor/wipe/weed/rest/over/remain/strong",
                  ],
                ),
                mentions(
                  "pass",
                  "They pass the allele on",
                  "Say how the allele gets to more bacteria.",
                  [
                    "pass/hand/spread allele/gene/resist/mutation",
                    "pass_it_on/pass_on_the/pass_this_on/passed_on",
                    "offspring/baby/young/daughter/children/copy/descendant/generation/next + allele/gene/inherit/same/mutation/pass",
                    "survive/resist/they/these/ones/left/allele reproduce/multiply/breed/divide/replicate/split/increase/copy/double",
                    "reproduce/multiply/breed/divide/replicate + resist/allele/survive/more/it/gene/and/pass/fast",
                    "?reproduce/multiply/breed/divide/inherit/generation/offspring/pass/replicate/double/more/spread/copy/split/children/grow/family/descendant",
                  ],
                ),
              ],
              wrong: [
                "bacteria/they want/try/decide/choose/learn/need become/resist/survive/get/fight/change/mutate",
                "on_purpose",
                "get/become used_to",
                "bacteria/body/them learn/build_up/train resist/immune/immunity/to_fight",
                "antibiotic/medicine/drug change their/the dna/gene",
                "antibiotic/medicine/drug make/cause/give/contain/put bacteria/them/mutation/allele/gene resist/mutate/mutation/allele/strong",
                "resistant_bacteria die/killed first",
                "patient/people/person/doctors/nurses become/get/are resist/immune",
                "antibiotic/medicine/drug make patient/people/person/doctors/nurses resist/immune",
              ],
            },
          ]),
        ],
      ),
    },
  ],
};
