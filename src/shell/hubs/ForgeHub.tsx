import type { KidRecord } from "../../core/session.ts";
import type { Go } from "../navigation.ts";
import { AreaHub } from "./AreaHub.tsx";
import { ageBand } from "./ageBands.ts";

export function ForgeHub({ go, kid }: { go: Go; kid: KidRecord | null }) {
  return <AreaHub area="forge" go={go} tap={ageBand(kid?.yearGroup).tap} />;
}
