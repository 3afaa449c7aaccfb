/** Kinds of help rather than names: the grown-up who donates chooses who does it. */
export const CHARITIES = [
  "Books for every child",
  "Trees for tomorrow",
  "A home for stray pets",
  "Clean water for schools",
  "Warm meals in winter",
  "Toys for children in hospital",
  "Clean beaches, happy seals",
];
