import { getRegion, gradeName } from "../../core/region.ts";
import type { MockPack } from "./types.ts";

/** "Year 5–Year 6"; nothing for what is no pair of years. */
function yearRangeLabel(years: number[] | undefined): string | null {
  if (!Array.isArray(years) || years.length !== 2) return null;
  const [first, last] = years.map((year) => gradeName(getRegion(), year));
  return first === last ? (first as string) : `${first}–${last}`;
}

/** Papers under their headings, in the order of the list. */
export function groupPacks(packs: MockPack[]): [group: string, packs: MockPack[]][] {
  const groups = new Map<string, MockPack[]>();
  for (const pack of packs) {
    const group = groups.get(pack.group);
    if (group) group.push(pack);
    else groups.set(pack.group, [pack]);
  }
  return [...groups];
}

export function packTitle({ label, tier, board }: MockPack): string {
  return [label, tier, board].filter(Boolean).join(" · ");
}

/** How long a paper is and who it is for. */
export function packDetails(pack: MockPack): string {
  const { sublabel, questions, marks, durationMin, calc, years } = pack;
  const size = [`${questions} questions`, `${marks} marks`, `${durationMin} min`];
  return [sublabel, ...size, calc && "calc", yearRangeLabel(years)].filter(Boolean).join(" · ");
}

/** What a wrong answer costs, for example "−¼ per wrong answer". */
export function penalty({ wrong }: NonNullable<MockPack["negative"]>): string {
  const marks = Math.abs(wrong);
  return `−${marks === 0.25 ? "¼" : marks} per wrong answer`;
}
