import { tellPointsChange } from "./pointsChange.ts";
import { closeKey, isActing, keyFor } from "./requestKeys.ts";
import { signInAgain } from "./signInAgain.ts";
import { readJson, readText } from "./storage.ts";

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

/** Whether the back-end has judged a failed request: sent again, it would fail again. */
export function wasJudged(error: unknown): boolean {
  const status = (error as { status?: number } | null)?.status ?? 0;
  // 408: it was too slow to arrive whole.
  return status >= 400 && status < 500 && ![401, 403, 408, 429].includes(status);
}

/** What a reply says: an empty one nothing, and one that is no JSON is not the back-end's. */
function parse(text: string) {
  if (text === "") return {};
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return null;
  }
}

async function send(method: Method, path: string, init: RequestInit) {
  const reply = await fetch(API_BASE + path, { method, ...init });
  // Fails when the connection breaks off: half a reply must not pass for an empty one.
  const data = parse(await reply.text());
  // The log-in page of a café's network answers for everybody. A gateway that gave up has a status.
  if (!data && reply.status < 500) throw new TypeError("This is not the back-end's reply");
  if (!reply.ok) throw new ApiError(data?.error || `HTTP ${reply.status}`, reply.status);
  return data;
}

const childId = () => readJson<{ id?: string }>("session", KID_KEY)?.id;

/** Who signs in is nobody yet: their PIN is not to leave a trace, and a wrong one ends no session. */
const SIGN_IN = "/auth/kid/login";

/** Whether what a refused token has sent can go out again, for the same child. */
async function isSignedInAgain(refused: string | null, kid: string | undefined): Promise<boolean> {
  const token = readText("session", TOKEN_KEY);
  // A slow refusal: the child has signed in since.
  if (token && token !== refused) return childId() === kid;
  return signInAgain();
}

/** What open screens ask for while their child signs in again. */
const asked = new Map<string, Promise<unknown>>();

/** The sign-in may stand open all night: whoever asks every minute is answered once. */
function askOnce<T>(what: string, ask: () => Promise<T>): Promise<T> {
  const reply = (asked.get(what) as Promise<T>) ?? ask().finally(() => asked.delete(what));
  asked.set(what, reply);
  return reply;
}

/** The only road to the back-end: JSON in and out, the session's token along. */
export async function apiRequest<T = Record<string, unknown>>(
  method: Method,
  path: string,
  body?: unknown,
  extraHeaders?: Record<string, string>,
): Promise<T> {
  const text = body ? JSON.stringify(body) : undefined;
  const token = readText("session", TOKEN_KEY);
  const hasOwnKey = !!extraHeaders?.["Idempotency-Key"];
  const kid = childId();
  // A child whose session has ended has no token until they have signed in again.
  const isOwn = path !== SIGN_IN && !!(token || kid);
  const key = method === "POST" && isOwn && !hasOwnKey ? keyFor({ kid, path, body: text }) : null;
  const sendAs = (token: string | null) =>
    send(method, path, {
      headers: {
        "Content-Type": "application/json",
        ...(token ? { Authorization: `Bearer ${token}` } : {}),
        ...(key ? { "Idempotency-Key": key } : {}),
        ...extraHeaders,
      },
      ...(text ? { body: text } : {}),
    });

  let wasAnswered = false;
  try {
    const data = await sendAs(token).catch((error) => {
      // What waits on the device under a key of its own goes out again by itself.
      const isWaitedFor = !hasOwnKey || isActing();
      if (!isOwn || !isWaitedFor || (error as ApiError).status !== 401) throw error;
      const askAgain = async () => {
        if (!(await isSignedInAgain(token, kid))) throw error;
        return sendAs(readText("session", TOKEN_KEY));
      };
      return token ? askAgain() : askOnce(`${method} ${path} ${text}`, askAgain);
    });
    wasAnswered = true;
    if (method !== "GET" && data.awarded > 0) tellPointsChange();
    return data as T;
  } catch (error) {
    wasAnswered = wasJudged(error);
    throw error;
  } finally {
    if (key) closeKey(key, wasAnswered);
  }
}

/** The words for a child when something they did has failed. */
export function errorText(error: unknown, otherwise = "Something went wrong"): string {
  // What the browser says of a lost connection ("Failed to fetch") helps no child.
  if (error instanceof TypeError)
    return "We can't reach Glowbits. Check your connection and try again.";
  // What stands between the app and the back-end gives no reason, only a number.
  if (error instanceof ApiError && error.message === `HTTP ${error.status}`) {
    return error.status >= 500
      ? "Glowbits is having a short break. Please try again in a moment."
      : otherwise;
  }
  return (error instanceof Error && error.message) || otherwise;
}
