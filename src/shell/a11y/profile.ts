import { apiRequest } from "../../core/api.ts";
import { ownKey } from "../../core/ownKey.ts";
import { isSignedIn } from "../../core/session.ts";
import { readJson, writeJson } from "../../core/storage.ts";
import { A11Y_STYLESHEET, OVERLAY_COLOURS } from "./stylesheet.ts";

/** The child's reading and access settings; a missing field is off. */
export interface A11yProfile {
  lexend?: boolean;
  dys?: boolean;
  big?: boolean;
  contrast?: boolean;
  motion?: boolean;
  focus?: boolean;
  ruler?: boolean;
  audioFirst?: boolean;
  /** "" or a key of the overlay colours. */
  overlay?: string;
}

/** What this device showed last, whoever's it is: pages have it before anybody is known. */
const PROFILE_KEY = "a11y";
/** What the signed-in child has set here. */
const OWN_KEY = "a11y_own";

/** Root class → the setting that turns it on. The shell pages set the same ones before first paint. */
const ROOT_CLASSES = {
  dys: "dys",
  lexend: "lexend",
  big: "big",
  contrast: "contrast",
  focus: "focus",
  "reduce-motion": "motion",
} as const;

function storedProfile(): A11yProfile {
  const stored = readJson<A11yProfile>("local", PROFILE_KEY);
  return stored && typeof stored === "object" ? stored : {};
}

/** A sibling's settings are not the child's; those of older versions belong to who was here first. */
function ownProfile(): A11yProfile {
  const key = ownKey(OWN_KEY);
  return readJson<A11yProfile>("local", key) ?? (key === OWN_KEY ? storedProfile() : {});
}

let current: A11yProfile = {};
const watchers = new Set<() => void>();

export function currentProfile(): A11yProfile {
  return current;
}

/** Tells a view when the profile changes; returns the function that ends it. */
export function watchProfile(changed: () => void): () => void {
  watchers.add(changed);
  return () => void watchers.delete(changed);
}

function addToHead(id: string, make: () => HTMLElement): void {
  if (document.getElementById(id)) return;
  const element = make();
  element.id = id;
  document.head.append(element);
}

function moveRuler(event: PointerEvent): void {
  const ruler = document.getElementById("zq-ruler");
  if (ruler) ruler.style.top = `${event.clientY}px`;
}

function showRuler(on: boolean): void {
  const ruler = document.getElementById("zq-ruler");
  if (!on) {
    ruler?.remove();
    document.removeEventListener("pointermove", moveRuler);
    return;
  }
  if (!ruler) {
    const band = document.createElement("div");
    band.id = "zq-ruler";
    band.style.top = "50%";
    document.body.append(band);
  }
  // The same listener is only ever added once.
  document.addEventListener("pointermove", moveRuler);
}

/** Puts settings in force and stores them; with `sync` the back-end keeps them too. */
function applyA11yProfile(profile: A11yProfile, sync: boolean): void {
  current = profile;
  writeJson("local", PROFILE_KEY, profile);
  if (isSignedIn()) writeJson("local", ownKey(OWN_KEY), profile);
  if (sync) apiRequest("PUT", "/kid/sen-profile", profile).catch(() => {});

  const { classList } = document.documentElement;
  for (const [name, field] of Object.entries(ROOT_CLASSES)) {
    classList.toggle(name, profile[field as keyof A11yProfile] === true);
  }
  for (const overlay of Object.keys(OVERLAY_COLOURS)) {
    classList.toggle(`tint-${overlay}`, profile.overlay === overlay);
  }
  if (profile.lexend) {
    addToHead("a11y-lexend", () =>
      Object.assign(document.createElement("link"), { rel: "stylesheet", href: "/lexend.css" }),
    );
  }
  showRuler(profile.ruler === true);
  for (const changed of watchers) changed();
}

/** Changes some settings. Another tab may have changed others since this one has read them. */
export const changeA11y = (fields: A11yProfile) =>
  applyA11yProfile({ ...ownProfile(), ...fields }, true);

/** Puts the device's settings in force, or the signed-in child's. Gives them. */
export function showStoredA11y(): A11yProfile {
  addToHead("a11y-style", () =>
    Object.assign(document.createElement("style"), { textContent: A11Y_STYLESHEET }),
  );
  const profile = isSignedIn() ? ownProfile() : storedProfile();
  applyA11yProfile(profile, false);
  return profile;
}

/** Puts the child's settings in force, then the back-end's over them. */
export function startA11y(): void {
  const atStart = showStoredA11y();
  apiRequest<A11yProfile>("GET", "/kid/sen-profile").then(
    (reply) => {
      // What the child has changed meanwhile is newer than this reply.
      if (current !== atStart) return;
      if (reply && typeof reply === "object" && Object.keys(reply).length > 0) {
        applyA11yProfile({ ...atStart, ...reply }, false);
      }
    },
    () => {},
  );
}
