import { useRef, useState } from "react";
import { About } from "../../core/access/Unseen.tsx";
import { apiRequest } from "../../core/api.ts";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import { LoadState } from "../../core/design/LoadState.tsx";
import { MessageLine } from "../../core/design/MessageLine.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, INK, RADII, softGround } from "../../core/design/tokens.ts";
import { useApiData } from "../../core/useApiData.ts";
import { GOLD_BUTTON, SHELF } from "./rewardStyles.ts";
import type { CustomTreat } from "./types.ts";
import { type Act, useActions } from "./useActions.ts";

/** Treats of the real world, set up by a grown-up. */
export function Treats({ back }: { back: () => void }) {
  const [reads, setReads] = useState(0);
  const { data, error } = useApiData<CustomTreat[]>("/kid/rewards-custom", [reads]);
  // The shop stays open while its list is read again.
  const shown = useRef<CustomTreat[] | null>(null);
  shown.current = data ?? shown.current;
  const treats = shown.current;
  const reload = async () => setReads((count) => count + 1);
  const { act, message, clearMessage } = useActions(reload);

  return (
    <ScreenFrame title="🎁 Parent treats" theme="rewards" back={back}>
      <MessageLine message={message} onRead={clearMessage} />
      {treats ? (
        <>
          <p style={{ margin: "4px 4px 16px", fontSize: 15, lineHeight: 1.5, color: INK.muted }}>
            Real-world treats your grown-up set up — save your points and redeem!
          </p>
          {treats.length === 0 && <NoTreats />}
          <ul style={SHELF}>
            {treats.map((treat, i) => (
              <TreatCard key={treat.id} treat={treat} ground={softGround(i)} act={act} />
            ))}
          </ul>
        </>
      ) : (
        <LoadState error={error} onRetry={reload} />
      )}
    </ScreenFrame>
  );
}

function NoTreats() {
  return (
    <div style={{ ...CARD, padding: "30px 20px", textAlign: "center", lineHeight: 1.5 }}>
      <div aria-hidden="true" style={{ fontSize: 46, lineHeight: 1.3 }}>
        🧁
      </div>
      No treats yet — ask a parent to add some in their app.
    </div>
  );
}

interface TreatCardProps {
  treat: CustomTreat;
  ground: string;
  act: Act;
}

function TreatCard({ treat, ground, act }: TreatCardProps) {
  const { id, emoji, name, cost } = treat;
  const redeem = async () => {
    const path = `/kid/redeem-custom/${encodeURIComponent(id)}`;
    const { redeemed } = await apiRequest<{ redeemed: string }>("POST", path);
    return `You redeemed "${redeemed}"! Ask your grown-up 🎁`;
  };
  return (
    <li
      style={{
        display: "flex",
        flexDirection: "column",
        alignItems: "center",
        gap: 10,
        padding: "20px 12px 12px",
        borderRadius: RADII.xl,
        background: ground,
        textAlign: "center",
      }}
    >
      <span aria-hidden="true" style={{ fontSize: 58, lineHeight: 1.1 }}>
        {emoji}
      </span>
      <span style={{ flex: 1, fontSize: 15.5, fontWeight: 750, lineHeight: 1.3 }}>{name}</span>
      <ActionButton act={() => act(redeem)} style={{ ...GOLD_BUTTON, width: "100%" }}>
        {cost.toLocaleString()} pts
        <About>{name}</About>
      </ActionButton>
    </li>
  );
}
