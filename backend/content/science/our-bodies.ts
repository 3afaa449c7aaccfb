import type { Strand } from "../types.ts";
import { defenceAndControlTopic } from "./bodies/defence-and-control.ts";
import { foodBonesTeethTopic } from "./bodies/food-bones-teeth.ts";
import { heartAndLungsTopic } from "./bodies/heart-and-lungs.ts";
import { myBodyTopic } from "./bodies/my-body.ts";

export const ourBodiesStrand: Strand = {
  strand: "Our bodies and health",
  topics: [myBodyTopic, foodBonesTeethTopic, heartAndLungsTopic, defenceAndControlTopic],
};
