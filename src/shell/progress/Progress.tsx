import type { CSSProperties } from "react";
import { InTurn } from "../../core/design/InTurn.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { Section } from "../../core/design/Section.tsx";
import { CARD, INK } from "../../core/design/tokens.ts";
import { readKid } from "../../core/session.ts";
import { useApiData } from "../../core/useApiData.ts";
import type { WalletReply } from "../rewards/types.ts";
import { Companion } from "./Companion.tsx";
import { SkillTree } from "./SkillTree.tsx";
import { SubjectLevels } from "./SubjectLevels.tsx";
import type { EarnedBadge, SkillTreeEntry, WorkingLevels } from "./types.ts";

/** How far the child has come: levels, badges, and every skill they have practised. */
export function Progress({ back }: { back: () => void }) {
  const wallet = useApiData<WalletReply>("/kid/wallet");
  const levels = useApiData<WorkingLevels>("/kid/working-levels");
  const badges = useApiData<EarnedBadge[]>("/kid/certificates");
  const tree = useApiData<SkillTreeEntry[]>("/kid/skill-tree");
  const subjects = levels.data?.subjects ?? [];
  return (
    <ScreenFrame title="🏅 My progress" theme="progress" back={back}>
      <Companion points={wallet.data?.points ?? readKid()?.points} />
      {subjects.length > 0 && (
        <Section title="Your working level" note="· updates with every question">
          <div style={SUBJECTS}>
            {subjects.map(({ subject, strands }) => (
              <SubjectLevels key={subject} subject={subject} strands={strands} />
            ))}
          </div>
        </Section>
      )}
      <Section title="Badges & certificates">
        {badges.loading ? <Waiting /> : <Badges badges={badges.data ?? []} />}
      </Section>
      <Section title="Skill tree">
        {tree.loading ? (
          <Waiting />
        ) : tree.data?.length ? (
          <SkillTree entries={tree.data} />
        ) : (
          <p style={EMPTY}>Practise some skills and your mastery tree will grow here.</p>
        )}
      </Section>
    </ScreenFrame>
  );
}

/** In columns, because the cards are of very different heights. */
const SUBJECTS: CSSProperties = { columns: "280px 2", columnGap: 12, marginBottom: -12 };

const EMPTY: CSSProperties = {
  ...CARD,
  margin: 0,
  padding: 16,
  fontSize: 14.5,
  lineHeight: 1.5,
  color: INK.muted,
};

function Waiting() {
  return (
    <p role="status" style={EMPTY}>
      Loading…
    </p>
  );
}

function Badges({ badges }: { badges: EarnedBadge[] }) {
  if (badges.length === 0) {
    return (
      <p style={EMPTY}>
        Earn badges by mastering skills, scoring 80%+ on tests, and keeping streaks!
      </p>
    );
  }
  return (
    <ul style={BADGES}>
      <InTurn step={12}>
        {badges.map(({ emoji, title }, i) => (
          <li key={`${title} ${i}`} style={BADGE}>
            <span aria-hidden="true" style={{ fontSize: 34, lineHeight: 1.25 }}>
              {emoji}
            </span>
            {title}
          </li>
        ))}
      </InTurn>
    </ul>
  );
}

const BADGES: CSSProperties = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(96px, 1fr))",
  gap: 10,
  margin: 0,
  padding: 0,
  listStyle: "none",
};

const BADGE: CSSProperties = {
  ...CARD,
  display: "flex",
  flexDirection: "column",
  alignItems: "center",
  gap: 4,
  // The longest words of the skills just fit on a phone.
  padding: "12px 3px",
  fontSize: 12.5,
  fontWeight: 650,
  lineHeight: 1.3,
  textAlign: "center",
  overflowWrap: "anywhere",
};
