import type { Go } from "../navigation.ts";

export function NavBar(_props: { screen: string; go: Go; yearGroup?: number }) {
  return null;
}
