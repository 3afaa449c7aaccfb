/** Switches of the page's address that leave something out, to measure what it costs: `?perf=noPeople,noMarket`. */
const PERF_SWITCHES = [
  /** The town of a large screen on a phone, and that of a phone on a large screen. */
  ...(["full", "mobile"] as const),
  ...(["noPeople", "noVehicles", "noTrees3d", "noStreetProps", "noProps", "noMarket"] as const),
  ...(["noShadows", "noPeopleShadows", "noAnim"] as const),
] as const;
export type PerfSwitch = (typeof PERF_SWITCHES)[number];

export function switchesOf(query: string): ReadonlySet<PerfSwitch> {
  const wanted = new URLSearchParams(query).get("perf")?.split(",") ?? [];
  return new Set(PERF_SWITCHES.filter((name) => wanted.includes(name)));
}
