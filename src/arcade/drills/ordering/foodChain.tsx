import { Fragment } from "react";
import { INK } from "../../../core/design/tokens.ts";
import { foodChainQuestion } from "../../../core/facts/foodChains.ts";
import { Icon } from "../../../core/facts/Icon.tsx";
import type { OrderStep } from "../../../core/facts/orderingQuestion.ts";
import type { Draw, PictureProps, Question, QuestionDrill } from "../types.ts";
import { ORDER_DRILL, optionOf, orderingOf } from "./orderingOf.ts";

interface ChainAsked extends Question {
  /** Shown when a link of it is asked for. */
  chain?: readonly OrderStep[];
}

function chainAsked({ tier, random }: Draw): ChainAsked {
  const question = foodChainQuestion(tier, random);
  if ("steps" in question) {
    return {
      words: "Build the food chain",
      tip: "plant first 🌱 ➜ then who eats it",
      answer: orderingOf(question, { tone: 540, shows: "arrows" }),
    };
  }
  const { chain, prompt, answer, opts } = question;
  return {
    chain,
    words: prompt,
    tip: "tap one",
    answer: {
      by: "choosing",
      right: answer.label,
      from: opts.map(optionOf),
      optionLook: "edgedWhenWrong",
      Face: Icon,
    },
  };
}

function Chain({ question: { chain } }: PictureProps<ChainAsked>) {
  if (!chain) return null;
  return (
    <div style={{ fontSize: 34 }}>
      {chain.map(({ e, label }, i) => (
        <Fragment key={label}>
          {i > 0 && <span style={{ fontSize: 16, color: INK.muted }}> ➜ </span>}
          <Icon e={e} />
        </Fragment>
      ))}
    </div>
  );
}

export const foodChain: QuestionDrill<ChainAsked> = {
  ...ORDER_DRILL,
  length: { rounds: 8, base: 6 },
  ruleSentence:
    "Build the food chain — tap the plant first, then who eats who. {rounds} rounds — get {target} right to level up!",
  ask: chainAsked,
  Above: Chain,
};
