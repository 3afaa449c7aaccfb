import type { CSSProperties } from "react";
import { About } from "../../core/access/Unseen.tsx";
import { apiRequest } from "../../core/api.ts";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import { tint } from "../../core/design/colour.ts";
import { ProgressBar } from "../../core/design/ProgressBar.tsx";
import { Section } from "../../core/design/Section.tsx";
import { themeFor } from "../../core/design/themes.ts";
import {
  CARD,
  COLORS,
  HAIRLINE,
  INK,
  RADII,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { stars } from "./money.ts";
import { GOLD_BUTTON } from "./rewardStyles.ts";
import type { DailyQuest, QuestChest } from "./types.ts";
import type { Act } from "./useActions.ts";

interface DailyQuestsProps {
  quests: DailyQuest[];
  chest: QuestChest | null;
  act: Act;
}

export function DailyQuests({ quests, chest, act }: DailyQuestsProps) {
  const openChest = async () => {
    const { coins } = await apiRequest<{ coins: number }>("POST", "/kid/quest-chest/claim");
    celebrate();
    return `🎉 The chest had ${coins}🪙!`;
  };
  return (
    <Section title="Today's quests">
      <ul style={{ ...CARD, listStyle: "none", margin: 0, padding: "0 16px" }}>
        {quests.map((quest, i) => (
          <li key={quest.id} style={i > 0 ? { borderTop: `1px solid ${HAIRLINE}` } : {}}>
            <QuestRow quest={quest} act={act} />
          </li>
        ))}
      </ul>
      {chest && (chest.available || chest.claimed) && (
        <div style={{ ...CHEST, ...(chest.available && GLOWING) }}>
          <span aria-hidden="true" style={{ fontSize: 34, lineHeight: 1.1 }}>
            🎁
          </span>
          <span style={{ flex: "1 1 120px" }}>
            <b style={{ fontSize: 15.5 }}>Treasure chest</b>
            <span style={{ display: "block", fontSize: 13.5, lineHeight: 1.4 }}>
              All 3 quests done — open for a surprise (5–25🪙)!
            </span>
          </span>
          {chest.claimed ? (
            <span style={DONE}>Opened ✓</span>
          ) : (
            <ActionButton act={() => act(openChest)} style={GOLD_BUTTON}>
              Open 🎁
            </ActionButton>
          )}
        </div>
      )}
    </Section>
  );
}

function QuestRow({ quest, act }: { quest: DailyQuest; act: Act }) {
  const { id, emoji, label, progress, target, reward, complete, claimed } = quest;
  const claim = async () => {
    const path = `/kid/quests/${encodeURIComponent(id)}/claim`;
    const { msg } = await apiRequest<{ msg?: string }>("POST", path);
    celebrate();
    return msg;
  };
  return (
    <div style={{ display: "flex", alignItems: "center", gap: 12, minHeight: 72 }}>
      <div style={{ flex: 1, minWidth: 0, padding: "10px 0" }}>
        <div style={{ fontSize: 15, fontWeight: 700 }}>
          {emoji} {label}
        </div>
        <div style={{ margin: "2px 0 6px", fontSize: 13.5, color: INK.muted }}>
          {Math.min(progress, target)}/{target} · +{stars(reward)}
        </div>
        <ProgressBar
          label={label}
          part={progress}
          total={target}
          color={complete ? COLORS.success : COLORS.primary}
          height={6}
        />
      </div>
      {claimed ? (
        <span style={DONE}>Claimed ✓</span>
      ) : complete ? (
        <ActionButton act={() => act(claim)} style={touchPrimaryButton(COLORS.success)}>
          Claim
          <About>{label}</About>
        </ActionButton>
      ) : (
        <span style={{ fontSize: 13, color: INK.muted }}>in progress</span>
      )}
    </div>
  );
}

const DONE: CSSProperties = { fontSize: 14, fontWeight: 700, color: INK.success };

const CHEST: CSSProperties = {
  ...CARD,
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  gap: "8px 14px",
  marginTop: 12,
  padding: "12px 16px",
};

const { accent } = themeFor("rewards");
const GLOWING: CSSProperties = {
  border: `2px solid ${accent}`,
  borderRadius: RADII.lg,
  background: `linear-gradient(120deg, ${tint(accent, 0.85)}, ${tint(accent, 0.65)})`,
};
