import type { RegionId } from "../../src/core/region.ts";

/** What children write when something is wrong, without apostrophes. Better one too many than one missed. */
const WORRIES = [
  /\b(kill|hurt|hurting|cut|cutting|harm|harming|hate) my ?self\b|\bself harm\b|\bsuicid|\bend my life\b/,
  /\bi( \w+)? (want to|wanna|wish i could|wish i was) (die|disappear|dead|be dead|run away)\b/,
  /\b(dont|do not) want to (live|be here|be alive|wake up|go home)\b/,
  /\b(hits?|hitting|hurts?|hurting|beats?|beating|kick\w*|punch\w*|push\w*|hates?|touch\w*|bull(y|ie)\w*|teas\w+|threaten\w*|(laugh|shout|yell|scream)\w* at|pick\w* on) me\b/,
  /\bi( keep)? (get|getting|got|was) (bullied|hit|beaten|picked on)\b|\bprivate parts?\b|\bnudes\b/,
  /\b(no ?one|nobody) (\w+ )?(likes?|loves?|cares?|plays?|talks?|believes?|understands?)\b/,
  /\b(have|got) no friends\b|\bi dont have( any)? friends\b|\b(mean|nasty|horrible|unkind) to me\b/,
  /\bi(m| am| feel| felt)( \w+){0,2} (sad|scared|afraid(?! (?:not|so|i (?:\w+ ){0,2}(?:dis)?agree|(?:that )?(?:thats|that is|its|youre|you are) (?:\w+ )?(?:wrong|right|true|mistaken))\b)|frightened|lonely|alone|worried|bullied|unsafe|unhappy|depressed|anxious)\b/,
  /\bmy( \w+){1,3} (died|is dead|is dying|passed away)\b|\bmy \w+ (hurts|aches|is bleeding)\b/,
];

/** Who listens to children at any hour, and who comes at once. */
const HELP: Record<RegionId, string> = {
  uk: "You can also call Childline on 0800 1111, day or night, for free. If you are in danger now, call 999.",
  us: "You can also call or text 988, day or night, for free. If you are in danger now, call 911.",
  in: "You can also call Childline on 1098, day or night, for free. If you are in danger now, call 112.",
};

export function isWorry(said: string): boolean {
  const plain = said
    .toLowerCase()
    .replace(/['’]/g, "")
    .replace(/[\s-]+/g, " ");
  return WORRIES.some((worry) => worry.test(plain));
}

export const whomToTell = (region: RegionId) =>
  `That sounds hard, and it is good that you said it. Please tell a grown-up you trust today: somebody at home, or a teacher. ${HELP[region]}`;

/** A worry is no topic: it belongs to people. Null for anything else. */
export function comfort(region: RegionId, said: string): string | null {
  if (!isWorry(said)) return null;
  return `${whomToTell(region)}\n\nIs it about schoolwork? Then tell me just the topic, and we look at it together.`;
}
