import type { QuestionResponse } from "../../src/questions/types.ts";
import { badRequest } from "./http.ts";

type Fields = Record<string, unknown>;

/** The body as a record of fields. */
export function fields(body: unknown): Fields {
  if (typeof body !== "object" || body === null || Array.isArray(body)) {
    throw badRequest("The request must be a record of fields");
  }
  return body as Fields;
}

/** A text that is not blank, trimmed. */
export function text(from: Fields, name: string, most = 1000): string {
  const value = from[name];
  if (typeof value !== "string" || value.trim() === "") throw badRequest(`"${name}" is missing`);
  if (value.length > most) throw badRequest(`"${name}" is too long`);
  return value.trim();
}

/** A text, or null when the field is missing, null or blank. */
export function optionalText(from: Fields, name: string, most = 1000): string | null {
  const value = from[name];
  if (value === undefined || value === null || value === "") return null;
  return text(from, name, most);
}

export function whole(from: Fields, name: string, least: number, most: number): number {
  const value = from[name];
  if (typeof value !== "number" || !Number.isInteger(value)) {
    throw badRequest(`"${name}" must be a whole number`);
  }
  if (value < least || value > most) {
    throw badRequest(`"${name}" must be from ${least} to ${most}`);
  }
  return value;
}

export function flag(from: Fields, name: string): boolean {
  const value = from[name];
  if (typeof value !== "boolean") throw badRequest(`"${name}" must be true or false`);
  return value;
}

export function oneOf<T extends string>(from: Fields, name: string, allowed: readonly T[]): T {
  const value = from[name];
  if (!allowed.includes(value as T)) {
    throw badRequest(`"${name}" must be one of: ${allowed.join(", ")}`);
  }
  return value as T;
}

export function list(from: Fields, name: string, most: number): unknown[] {
  const value = from[name];
  if (!Array.isArray(value)) throw badRequest(`"${name}" must be a list`);
  if (value.length > most) throw badRequest(`"${name}" is too long`);
  return value;
}

export function texts(from: Fields, name: string, most: number): string[] {
  const entries = list(from, name, most);
  if (entries.every((entry) => typeof entry === "string")) return entries;
  throw badRequest(`"${name}" must be a list of texts`);
}

/** Room for a long essay. */
const LONGEST_ANSWER = 20_000;

function isPlain(value: unknown): boolean {
  return typeof value === "string" || typeof value === "number";
}

/** A child's answer to a question of any type; null when none was given. */
export function response(from: Fields, name = "response"): QuestionResponse {
  const value = from[name];
  if (value === undefined) throw badRequest(`"${name}" is missing`);
  if (value === null || isPlain(value)) {
    if (String(value).length > LONGEST_ANSWER) throw badRequest(`"${name}" is too long`);
    return value as QuestionResponse;
  }
  const parts = typeof value === "object" ? Object.values(value) : [value];
  // Without this one, no text can be made of a record, and whoever marks the answer tries.
  if (typeof value === "object" && Object.hasOwn(value, "toString")) {
    throw badRequest(`"${name}" is no answer to a question`);
  }
  const isPoint = (part: unknown) => Array.isArray(part) && part.every(isPlain);
  if (!parts.every((part) => isPlain(part) || isPoint(part))) {
    throw badRequest(`"${name}" is no answer to a question`);
  }
  if (JSON.stringify(value).length > LONGEST_ANSWER) throw badRequest(`"${name}" is too long`);
  return value as QuestionResponse;
}
