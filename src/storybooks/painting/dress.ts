import { CAST, type CastMember } from "../../toyworld/cast/cast.ts";
import type { Look } from "../../toyworld/cast/figure.ts";

/** A figure of the cast in other colours and clothes, under an id of its own. */
export function dress(who: string, id: string, clothes: Partial<Look>): CastMember {
  const member = CAST.find((one) => one.id === who)!;
  return { ...member, id, pal: { ...member.pal, ...clothes, id } };
}
