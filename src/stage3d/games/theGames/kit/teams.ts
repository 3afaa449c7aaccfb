import { P } from "../../../../core/design/toyPalette.ts";

/** Shirts: the child's, those of seven rivals, and the official's at last. */
export const TEAMS: readonly string[] = [
  P.coral,
  P.teal,
  P.straw,
  P.lilac,
  P.blue,
  P.mint,
  P.orange,
  P.rose,
  P.navy,
];
