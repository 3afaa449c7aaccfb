import type { Strand } from "../types.ts";
import { directAndInverse } from "./ratio-and-proportion/direct-and-inverse.ts";
import { proportionEveryDay } from "./ratio-and-proportion/proportion-every-day.ts";
import { ratio } from "./ratio-and-proportion/ratio.ts";

export const ratioAndProportionStrand: Strand = {
  strand: "Ratio and proportion",
  topics: [proportionEveryDay, ratio, directAndInverse],
};
