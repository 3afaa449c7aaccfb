import type { VisualSpec } from "../../../src/questions/types.ts";

/** Things with their names, such as "📎 1 g | 🚗 1,000 kg", or any picture; "" for none. */
export type Shown = string | VisualSpec;

const THING = /^([^\p{L}\d(“]+)(.*)$/u;

/** The picture of what a part of a lesson names. */
export function drawn(shown: Shown | undefined): VisualSpec | undefined {
  if (typeof shown !== "string") return shown;
  if (!shown) return undefined;
  const things = shown.split(" | ").map((thing) => THING.exec(thing) ?? []);
  const spans = things.map(([, picture = ""]) => picture.trim());
  const roles = things.map(([, , name = ""]) => name);
  return { kind: "text-parts", params: { text: spans.join(" "), spans, roles } };
}
