/** So many answers are a game of a hero's training, for who plays it and for the back-end that pays it. */
export const HERO_ANSWERS = 10;
/** So many of them have to be right to clear a rung. */
export const HERO_CLEARED = 8;
