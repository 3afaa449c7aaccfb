/** What the form for a savings goal lets through; the back-end refuses everything else. */
export const SAVINGS_GOAL_RULES = { longestTitle: 60, highestTarget: 100_000 };

/** Points that one press puts into a goal. */
export const POINTS_A_PRESS = 10;
