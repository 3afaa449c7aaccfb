import { INK } from "../../../core/design/tokens.ts";
import { Icon } from "../../../core/facts/Icon.tsx";
import { ORGANS, type Organ } from "../../../core/facts/organs.ts";
import { type Random, shuffle } from "../../../core/random.ts";
import type { Asking, PictureProps, Question, QuestionDrill, Setting } from "../types.ts";

type Deck = readonly Organ[];

interface OrganAsked extends Question, Pick<Organ, "organ" | "icon"> {}

const ROUNDS = 10;

function organPool(tier: number): Deck {
  return ORGANS.filter(({ hard }) => tier >= 4 || !hard);
}

/** All organs that are asked at this tier, and as often again as it takes, never one twice running. */
export function organDeck({ tier, random }: Pick<Setting, "tier" | "random">): Deck {
  const deck: Organ[] = [];
  while (deck.length < ROUNDS) {
    const [first, ...rest] = shuffle(organPool(tier), random);
    deck.push(...(first === deck.at(-1) ? [...rest, first!] : [first!, ...rest]));
  }
  return deck.slice(0, ROUNDS);
}

function jobsFor(organ: Organ, tier: number, random: Random): string[] {
  const others = organPool(tier).filter((other) => other !== organ);
  const wrong = shuffle(others, random).slice(0, 3);
  return shuffle([organ, ...wrong], random).map(({ job }) => job);
}

function organAsked({ tier, round, game, random }: Asking<Deck>): OrganAsked {
  const asked = game[round]!;
  return {
    organ: asked.organ,
    icon: asked.icon,
    answer: {
      by: "choosing",
      right: asked.job,
      from: jobsFor(asked, tier, random),
      columns: 1,
      align: "left",
      fontSize: 16,
      optionLook: "markedOnly",
    },
  };
}

function BodyPart({ question: { organ, icon } }: PictureProps<OrganAsked>) {
  return (
    <div style={{ marginBottom: 14, fontSize: 15, color: INK.muted }}>
      what is its job?
      <div style={{ fontSize: 52, lineHeight: 1.3 }}>
        <Icon e={icon} />
      </div>
      <strong style={{ fontSize: 24, color: INK.primary }}>{organ}</strong>
    </div>
  );
}

export const bodySystems: QuestionDrill<OrganAsked, Deck> = {
  length: { rounds: ROUNDS, base: 7 },
  delay: 900,
  tones: { wrong: [200, 130] },
  ruleSentence: "What does each body part do? {rounds} rounds — get {target} right to level up!",
  scoreStyle: "small",
  deal: organDeck,
  ask: organAsked,
  Above: BodyPart,
};
