/** Rules that several skills teach, each in one wording so that they count as the same rule. */

export const SAME_CHANGE = {
  rule: "Find what changes from one step to the next, then make the same change once more.",
  ruleId: "same-change-again",
};

export const SAME_LINK = {
  rule: "Find the link in the first pair, test it, then use the same link again.",
  ruleId: "same-link-again",
};

export const SAME_MEANING = {
  rule: "In a code, the same sign always stands for the same thing.",
  ruleId: "same-sign-same-meaning",
};

export const UNDO = {
  rule: "To go back, do the opposite of each step, the last step first.",
  ruleId: "undo-the-last-step-first",
};

export const WHOLE_MINUS_PART = {
  rule: "Missing part = whole − the parts you know.",
  ruleId: "whole-minus-part",
};

export const MIRROR = {
  rule: "Every point and its mirror image are equally far from the mirror line.",
  ruleId: "equally-far-from-the-mirror",
};

export const TURN_OR_FLIP = {
  rule: "A turn moves every part by the same angle. It never flips the shape.",
  ruleId: "turn-or-flip",
};
