import { useState } from "react";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { errorText } from "../../core/api.ts";
import { type ScavengerHunt, tables, useContent } from "../../core/dataFiles.ts";
import { type Message, MessageBox } from "../../core/design/MessageBox.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { INK } from "../../core/design/tokens.ts";
import { PhotoButton } from "../../core/media/PhotoButton.tsx";
import { ONCE_SENT, postDone } from "../../core/progress.ts";
import type { ActivityEntry } from "../log/activityTypes.ts";
import { ChoiceList } from "../parts/ChoiceList.tsx";
import { FinishButton, TickList } from "../parts/TickList.tsx";

/** Hunts for things out of doors. */
export function ScavengerScreen({ back }: { back: () => void }) {
  const loaded = useContent();
  const [open, setOpen] = useState<ScavengerHunt | null>(null);
  if (open) return <HuntView hunt={open} back={() => setOpen(null)} />;
  return (
    <ScreenFrame title="🌳 Scavenger hunts" theme="activities" back={back}>
      <ChoiceList
        intro="Head outside and find everything on the list! A parent approves your adventure for points."
        whenEmpty={loaded ? "Hunts are being prepared — check back soon!" : "Loading…"}
        choices={tables.scavenger.hunts ?? []}
        subtitle={({ items }) => `${items.length} to find`}
        onChoose={setOpen}
      />
    </ScreenFrame>
  );
}

function HuntView({ hunt, back }: { hunt: ScavengerHunt; back: () => void }) {
  const { emoji, title, items } = hunt;
  const [found, setFound] = useState<ReadonlySet<number>>(new Set());
  const [photo, setPhoto] = useState<string | null>(null);
  const [uploading, setUploading] = useState(false);
  const [message, setMessage] = useState<Message | null>(null);
  const count = `${found.size}/${items.length}`;

  const finish = async () => {
    const entry: ActivityEntry = {
      type: "outdoors",
      title: `Scavenger hunt: ${title} (${count} found)`,
      ...(photo && { photoUrl: photo }),
    };
    try {
      // Out of doors there is often no network.
      const isSent = await postDone("/kid/activity", entry);
      setMessage({
        text: isSent
          ? "Adventure sent to a parent to approve 🌳"
          : `Adventure saved! It goes to a parent ${ONCE_SENT} 🌳`,
      });
    } catch (failure) {
      setMessage({ text: errorText(failure), failed: true });
    }
  };

  return (
    <ScreenFrame
      title={`${emoji} ${title}`}
      theme="activities"
      back={back}
      right={<span style={{ fontSize: 17, fontWeight: 800 }}>{count}</span>}
    >
      <FreshPart label={title}>
        <p style={{ margin: "0 2px 14px", color: INK.muted, fontSize: 14, lineHeight: 1.5 }}>
          Tell a grown-up before you go. Look closely, and leave living things where they are.
        </p>
        <TickList items={items} ticked={found} onChange={setFound} open="🔍" />
        <div style={{ marginBottom: 14 }}>
          <PhotoButton
            value={photo}
            onPick={setPhoto}
            onUploading={setUploading}
            label="📸 Add photo (optional)"
          />
        </div>
        <MessageBox message={message} />
        <FinishButton ready={found.size > 0 && !uploading} act={finish}>
          Finish adventure 🌳
        </FinishButton>
      </FreshPart>
    </ScreenFrame>
  );
}
