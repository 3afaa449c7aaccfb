import { PERIODIC_TABLE } from "../../core/facts/elements.ts";
import type { SpaceTask } from "../frame/tasks.ts";
import { shellsOf } from "./atoms.ts";
import { countStates } from "./states.ts";

interface TableState {
  /** The number of the element that is chosen. */
  chosen: number;
  celsius: number;
}

/** Asks for one of a few elements; the hint speaks of the one that was chosen instead. */
const choose =
  (symbols: readonly string[], hint: (number: number) => string) =>
  ({ chosen }: TableState): true | string => {
    const { name, symbol } = PERIODIC_TABLE[chosen - 1] as (typeof PERIODIC_TABLE)[number];
    return symbols.includes(symbol) || `You have chosen ${name.toLowerCase()}. ${hint(chosen)}`;
  };

const tellShells = (number: number) => `Its shells hold ${shellsOf(number).join(", ")}.`;

export const TASKS: readonly SpaceTask<TableState>[] = [
  {
    prompt: "Gold was called aurum in Latin, and so its symbol is Au. Choose it in the table.",
    check: choose(["Au"], () => "Gold is a metal: look in the middle, far down."),
  },
  {
    prompt:
      "Choose the atom that has 2 electrons in its first shell, 8 in its second and 1 in its third.",
    check: choose(["Na"], tellShells),
  },
  {
    prompt: "Colour by state. One metal is liquid in a room of 20 °C. Choose it.",
    check: choose(["Hg"], () => "Only two elements are liquid at 20 °C, and one is no metal."),
  },
  {
    prompt: "Colour by state, and make it so cold that a single element is still a gas.",
    check({ celsius }) {
      const { gas } = countStates(celsius);
      if (gas === 0) return "Too cold: none is left.";
      return gas === 1 || `${gas} are still gases.`;
    },
  },
  {
    prompt: "Colour by shells. Which is the lightest atom with four shells? Choose it.",
    check: choose(["K"], tellShells),
  },
  {
    prompt:
      "Sodium gives its outer electron to an atom of its own row that lacks just one to have eight outside. Choose that atom.",
    check: choose(["Cl"], tellShells),
  },
  {
    prompt: "Heat the table until all metals but one have melted. Choose the one that holds out.",
    check: choose(["W"], () => "Go slowly near 3400 °C. Carbon holds out too, but is no metal."),
  },
  {
    prompt:
      "In 1871 Mendeleev left a place free below silicon, and told what would be found for it. What was it? Choose it.",
    check: choose(["Ge"], () => "Things in one column are alike, and silicon's is the 14th."),
  },
  {
    prompt: "One atom of the fifth row has only four shells. Choose it.",
    check: choose(["Pd"], tellShells),
  },
  {
    prompt:
      "In the fourth row 4s fills up first, with 2 electrons. Later on two atoms keep only one there. Choose one of them.",
    check: choose(["Cr", "Cu"], () => "Look for 4s¹ behind scandium."),
  },
];
