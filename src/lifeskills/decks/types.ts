interface CardBase {
  /** From which school years on the card is meant: "ks1" to "ks4". */
  band: string;
  /** Only there; missing when the card holds everywhere. */
  regions?: string[];
}

/** Something to read. */
export interface InfoCard extends CardBase {
  type: "info";
  title: string;
  body: string;
}

export interface QuestionCard extends CardBase {
  type: "q";
  prompt: string;
  /** The wrong answers. */
  options: string[];
  answer: string;
  why?: string;
}

/** Leads to another step of the card, or ends the scenario. */
export interface ScenarioChoice {
  label: string;
  to?: number;
  outcome?: string;
  good?: boolean;
}

interface ScenarioStep {
  text: string;
  choices: ScenarioChoice[];
}

/** A situation in which the child decides what to do. */
export interface ScenarioCard extends CardBase {
  type: "scenario";
  title: string;
  steps: ScenarioStep[];
}

export type DeckCard = InfoCard | QuestionCard | ScenarioCard;

/** What the view of a card is given, whatever its kind. */
export interface PlayedCard<Card> {
  card: Card;
  nextLabel: string;
  /** Told once, when the card has been answered. */
  onScore: (isRight: boolean) => void;
  onNext: () => void;
}
