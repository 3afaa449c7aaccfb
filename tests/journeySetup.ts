import { buildApp } from "../scripts/build.ts";

/** Every journey runs in the app as it is built now. */
export async function setup(): Promise<void> {
  await buildApp();
}
