import { capitalise } from "./facts/capitalise.ts";

/** 32-bit FNV-1a over the text's UTF-16 code units: the same pick for the same text everywhere. */
export function fnv1a(text: string): number {
  let hash = 0x811c9dc5;
  for (let i = 0; i < text.length; i++) {
    hash = Math.imul(hash ^ text.charCodeAt(i), 0x01000193);
  }
  return hash >>> 0;
}

const HTML_ESCAPES: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
};

/** Text made safe for the inside of an HTML or SVG document, attribute values included. */
export function escapeHtml(value: unknown): string {
  return String(value ?? "").replace(/[&<>"']/g, (character) => HTML_ESCAPES[character] as string);
}

/** The address when it is http or https, else null: an address from outside may be a script. */
export function safeUrl(address: unknown, base?: string): string | null {
  if (typeof address !== "string" || address.trim() === "") return null;
  try {
    const url = new URL(address, base ?? globalThis.location?.href);
    return url.protocol === "http:" || url.protocol === "https:" ? url.href : null;
  } catch {
    return null;
  }
}

/** "1 word", "2 words". */
export function counted(count: number, noun: string): string {
  return `${count} ${noun}${count === 1 ? "" : "s"}`;
}

/**
 * Words in the form of those whose place they take: "Mom" for "Mum", "MOM" for "MUM", and in a title
 * "Laundry Day" for "Washing Day".
 */
export function writtenLike(old: string, words: string): string {
  if (old.length > 1 && old === old.toUpperCase()) return words.toUpperCase();
  const oldWords = old.split(" ");
  const last = oldWords.length > 1 ? oldWords.at(-1) : undefined;
  return words
    .split(" ")
    .map((word, i) => (/^\p{Lu}/u.test(oldWords[i] ?? last ?? "") ? capitalise(word) : word))
    .join(" ");
}
