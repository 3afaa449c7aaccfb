import { ownKey } from "./ownKey.ts";
import type { NavEntry, ScreenContext } from "./screens.ts";
import { readKid } from "./session.ts";
import { readJson, writeJson, writeText } from "./storage.ts";

/** Each child's own: one who practises must not take away where another one was. */
const resumeKey = () => ownKey("hub_resume");
const RESUME_FOR_MS = 7 * 24 * 3600 * 1000;

/** The screens that can be picked up again, and what the child calls them. */
const RESUME_KINDS: Record<string, string> = {
  practice: "Practice",
  course: "Course",
  readlib: "Reading",
  readaloud: "Read aloud",
  honing: "Power Forge",
  journey: "Learning path",
  exam: "Test",
};

/** Where opening the screen begins nothing: it says itself when there is something to go on with. */
export const BEGUN_INSIDE = ["readlib", "readaloud"];

export interface ResumeRecord extends NavEntry {
  label: string;
  kind: string;
  /** When it was saved, in milliseconds since 1970. */
  ts: number;
  /** Whose it is: older versions had one for all. */
  kid?: string;
}

export function saveResume(
  screen: string,
  ctx?: ScreenContext | null,
  options: { label?: string } = {},
): void {
  if (!Object.hasOwn(RESUME_KINDS, screen)) return;
  const kind = RESUME_KINDS[screen] as string;
  const label =
    options.label ||
    ctx?.skills?.[0]?.label ||
    ctx?.course?.title ||
    ctx?.label ||
    ctx?.subject ||
    kind;
  const record = { screen, ctx: ctx ?? null, label, kind, ts: Date.now(), kid: readKid()?.id };
  writeJson("local", resumeKey(), record);
}

export function loadResume(maxAge = RESUME_FOR_MS): ResumeRecord | null {
  const record = readJson<ResumeRecord>("local", resumeKey());
  if (!record?.screen || Date.now() - (record.ts || 0) > maxAge) return null;
  return record.kid && record.kid !== readKid()?.id ? null : record;
}

/** What was finished, or cannot go on, is not offered again. */
export function forgetResume(screen: string): void {
  if (loadResume()?.screen === screen) writeText("local", resumeKey(), null);
}
