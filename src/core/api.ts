import { tellPointsChange } from "./pointsChange.ts";
import { readText } from "./storage.ts";

declare global {
  var __API_URL__: string | undefined;
  var __ZQ_NATIVE__: string | undefined;
}

const LOOPBACK_HOSTS = ["localhost", "127.0.0.1", "::1", "[::1]"];

function findApiBase(): string {
  if (globalThis.__API_URL__) return globalThis.__API_URL__;
  const host = globalThis.location?.hostname;
  return host && !LOOPBACK_HOSTS.includes(host) ? "/api" : "http://localhost:3001/api";
}

/** The back-end's address, without a slash at its end; fixed for the life of the page. */
export const API_BASE = findApiBase();

/** Session-storage key of the signed-in child's bearer token. */
export const TOKEN_KEY = "hub_token";
/** Session-storage key of the signed-in child's record. */
export const KID_KEY = "hub_kid";

/** What a refused request fails with; a request without any reply fails with another error. */
export class ApiError extends Error {
  readonly status: number;

  constructor(message: string, status: number) {
    super(message);
    this.name = "ApiError";
    this.status = status;
  }
}

export type Method = "GET" | "POST" | "PUT" | "DELETE";

/** What a reply says; an empty record for one that is no JSON. */
function parse(text: string) {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** The only road to the back-end: JSON in and out, the session's token along. */
export async function apiRequest<T = Record<string, unknown>>(
  method: Method,
  path: string,
  body?: unknown,
  extraHeaders?: Record<string, string>,
): Promise<T> {
  const token = readText("session", TOKEN_KEY);
  const reply = await fetch(API_BASE + path, {
    method,
    headers: {
      "Content-Type": "application/json",
      ...(token ? { Authorization: `Bearer ${token}` } : {}),
      ...extraHeaders,
    },
    ...(body ? { body: JSON.stringify(body) } : {}),
  });
  // Fails when the connection breaks off: half a reply must not pass for an empty one.
  const data = parse(await reply.text());
  if (!reply.ok) throw new ApiError(data.error || `HTTP ${reply.status}`, reply.status);
  if (method !== "GET" && data.awarded > 0) tellPointsChange();
  return data as T;
}

/** The words for a child when something they did has failed. */
export function errorText(error: unknown, otherwise = "Something went wrong"): string {
  // What the browser says of a lost connection ("Failed to fetch") helps no child.
  if (error instanceof TypeError)
    return "We can't reach Glowbits. Check your connection and try again.";
  return (error instanceof Error && error.message) || otherwise;
}
