import { apiRequest } from "../../core/api.ts";
import { clearOnChildChange } from "../../core/session.ts";
import { readJson, writeJson } from "../../core/storage.ts";
import type { MacroskillLesson } from "../types.ts";
import { absorbLesson, asRuleWeb, mergeRuleWeb } from "./ruleWeb.ts";
import type { RuleWeb } from "./types.ts";

/** Without a child's id nothing is stored: the next child without one would find it. */
function keyOf(kidId: string | undefined): string | null {
  return kidId ? `mm_rules_v1:${kidId}` : null;
}

function readRuleWeb(key: string | null): RuleWeb {
  return asRuleWeb(key && readJson("session", key));
}

function writeRuleWeb(key: string | null, web: RuleWeb): void {
  if (key) writeJson("session", key, asRuleWeb(web));
}

/** The rules of the child who uses this page. */
let held: { key: string | null; web: RuleWeb } | null = null;
clearOnChildChange(() => {
  held = null;
});

interface RuleVisit {
  /** What the device knows already. */
  web: RuleWeb;
  /** Keeps what a lesson declares, here and on the back-end. */
  remember: (lesson: MacroskillLesson) => Promise<boolean>;
}

/**
 * Opens the child's rules for one visit to the map, and shows them anew whenever they grow. The
 * back-end's copy is written whole, so never before it was read and joined with the device's: a
 * device that knows little would wipe out the rest.
 */
export function visitRules(kidId: string | undefined, show: (web: RuleWeb) => void): RuleVisit {
  const key = keyOf(kidId);
  if (held?.key !== key) held = null;
  held ??= { key, web: readRuleWeb(key) };
  const own = held;
  const isSameChild = () => held === own;

  const grow = (web: RuleWeb) => {
    own.web = web;
    writeRuleWeb(key, web);
    show(web);
  };
  /** Whether the back-end's copy is now part of the device's. */
  const read = async (): Promise<boolean> => {
    try {
      const stored = await apiRequest<Partial<RuleWeb> | null>("GET", "/kid/rule-web");
      if (!isSameChild()) return false;
      grow(mergeRuleWeb(own.web, stored));
      // A newer release of the app stored it in a form that this one would spoil.
      return (stored?.v ?? 1) === 1;
    } catch {
      return false;
    }
  };
  const write = async (): Promise<void> => {
    if (isSameChild()) await apiRequest("PUT", "/kid/rule-web", own.web).catch(() => {});
  };

  // One after the other, so that an older copy never arrives last.
  let isRead = read();
  return {
    web: own.web,
    remember(lesson) {
      if (!isSameChild()) return isRead;
      grow(absorbLesson(own.web, lesson));
      isRead = isRead.then(async () => {
        // Another tab may have written since.
        const now = isSameChild() && (await read());
        if (now) await write();
        return now;
      });
      return isRead;
    },
  };
}
