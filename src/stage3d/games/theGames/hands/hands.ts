import type { EventId } from "../eventTable.ts";
import type { EventModule } from "../rules/match.ts";
import { aimAndHold } from "./aimed.ts";
import { fence } from "./fencing.ts";
import type { Play, Player } from "./hand.ts";
import { runAndChoose } from "./race.ts";
import { pickAndStrike, walkAndShoot } from "./rally.ts";
import { aimAndFire } from "./shooting.ts";
import { aimAndPot } from "./snooker.ts";
import { throwFar } from "./throwing.ts";

// biome-ignore lint/suspicious/noExplicitAny: each hand knows the sport it plays.
type Hand = (player: Player, sport: any) => Play;

/** Who plays each sport where it is tested, looked at and weighed. */
export const HANDS: Record<EventId, (player: Player, sport: EventModule) => Play> = {
  archery: aimAndHold(1.4) as Hand,
  javelin: throwFar as Hand,
  hurdles: runAndChoose as Hand,
  discus: throwFar as Hand,
  sprint: runAndChoose as Hand,
  swimming: runAndChoose as Hand,
  shooting: aimAndFire as Hand,
  football: aimAndHold(2.4) as Hand,
  basketball: walkAndShoot as Hand,
  tabletennis: pickAndStrike as Hand,
  tennis: pickAndStrike as Hand,
  badminton: pickAndStrike as Hand,
  volleyball: pickAndStrike as Hand,
  cricket: pickAndStrike as Hand,
  fencing: fence as Hand,
  riding: runAndChoose as Hand,
  snooker: aimAndPot as Hand,
};
