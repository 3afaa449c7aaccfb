import { useRef } from "react";
import { lazyExtra } from "../../core/lazyExtra.tsx";
import { useOfflineStatus } from "../../sw-register/status.ts";

const OfflinePracticeCard = lazyExtra(
  async () => (await import("../../sw-register/OfflinePracticeCard.tsx")).OfflinePracticeCard,
);

/** Without a network the day's own work can't open, but the questions saved on the device can. */
export function PractiseOffline() {
  const { online, packCount } = useOfflineStatus();
  const offered = useRef(false);
  // It stays when the network is back: the child may be in the middle of a question.
  offered.current ||= !online && packCount > 0;
  return offered.current ? <OfflinePracticeCard /> : null;
}
