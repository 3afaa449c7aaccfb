/** How letters begin and end where the child lives. */
interface Customs {
  greetings: readonly (readonly [reader: string, greeting: string, ending: string])[];
  /** Which ending goes with which reader. */
  hint: string;
  /** The end of a formal letter: as it is written, other ways to put it, and what to tell a child. */
  formal: (isNamed: boolean) => { ending: string; ways: string };
  says: string;
}

export const BRITISH_LETTERS: Customs = {
  greetings: [
    ["a manager whose name you do not know", "Dear Sir or Madam,", "Yours faithfully,"],
    ["a doctor whose name you know", "Dear Dr Khan,", "Yours sincerely,"],
    ["your best friend", "Hi Sam,", "See you soon,"],
  ],
  hint: "“Sincerely” goes with a name you know.",
  formal: (isNamed) =>
    isNamed
      ? { ending: "Yours sincerely,", ways: "yours_sincerely" }
      : { ending: "Yours faithfully,", ways: "yours_faithfully" },
  says: "End with “Yours sincerely” after a name, or “Yours faithfully” without one.",
};

export const AMERICAN_LETTERS: Customs = {
  greetings: [
    ["a mayor whom you have never met", "Dear Mayor Bell,", "Sincerely,"],
    ["your grandmother", "Dear Grandma,", "Your loving grandchild,"],
    ["your best friend", "Hi Sam,", "Your friend,"],
  ],
  hint: "“Sincerely” is for people you do not know well.",
  formal: () => ({ ending: "Sincerely,", ways: "sincerely/respectfully/regards | yours_truly" }),
  says: "End with “Sincerely” and your name.",
};
