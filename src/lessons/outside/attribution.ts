import { OAK_DOMAIN, OGL_DEED_URL } from "./providers.ts";

/** The credit that the licence requires wherever an outside lesson or question is shown. */
export interface OakAttribution {
  credit?: string;
  licenceUrl?: string;
  sourceUrl?: string;
}

const CREDIT =
  /^A(?: [A-Za-z][A-Za-z &-]{0,39})? lesson by Oak National Academy licensed under Open Government Licence \(OGL\)$/;

/** Words that would claim more than a licence gives. */
const RELATIONSHIP_PHRASES = [
  "in partnership with",
  "partnership with",
  "partnered with",
  "in collaboration with",
  "collaboration with",
  "in association with",
  "together with",
  "endorsed by",
  "endorses",
  "official partner",
  "approved by oak",
  "accredited by",
  "certified by",
  "sponsored by",
  "powered by oak",
  "on behalf of oak",
  "affiliated with",
];

function isOnOaksSite(address: unknown): boolean {
  if (typeof address !== "string") return false;
  try {
    const { protocol, username, password, hostname } = new URL(address.trim());
    if (protocol !== "https:" || username || password) return false;
    if (hostname === OAK_DOMAIN) return true;
    const before = hostname.endsWith(`.${OAK_DOMAIN}`)
      ? hostname.slice(0, -OAK_DOMAIN.length - 1)
      : "";
    return before !== "" && before.split(".").every((label) => /^[a-z0-9-]+$/.test(label));
  } catch {
    return false;
  }
}

/** Why an attribution is not good enough to show the content, or null when it is. */
export function attributionProblem(attribution: unknown): string | null {
  if (typeof attribution !== "object" || attribution === null) return "no attribution block";
  const { credit, licenceUrl, sourceUrl } = attribution as OakAttribution;
  const text = String(credit ?? "");
  if (!CREDIT.test(text) || text.endsWith("\n")) {
    return "the credit statement is missing or not in the required form";
  }
  const said = text.toLowerCase().replace(/\s+/g, " ");
  if (RELATIONSHIP_PHRASES.some((phrase) => said.includes(phrase))) {
    return "the credit implies a relationship with Oak that is not permitted";
  }
  if (licenceUrl !== OGL_DEED_URL) {
    return "the licence link is missing or is not the OGL v3.0 deed";
  }
  if (!isOnOaksSite(sourceUrl)) {
    return "the source link is missing or is not on Oak's own website";
  }
  return null;
}

export function attributionOk(attribution: unknown): attribution is Required<OakAttribution> {
  return attributionProblem(attribution) === null;
}
