import type { ReactNode } from "react";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, HAIRLINE, INK, TYPE_SCALE, touchPrimaryButton } from "../../core/design/tokens.ts";
import { safeUrl } from "../../core/text.ts";
import { useApiData } from "../../core/useApiData.ts";
import { OGL_NAME, OutsideLink } from "./OakLessonCard.tsx";
import { OAK_SITE_URL, OGL_DEED_URL } from "./providers.ts";

interface RegisterEntry {
  slug: string;
  title: string;
  subject: string;
  keyStage?: string;
  credit: string;
  oakUrl: string;
}

interface Register {
  lessons?: RegisterEntry[];
  rules?: string[];
}

const OAK_CREDIT_TEMPLATE =
  "A {subject} lesson by Oak National Academy licensed under Open Government Licence (OGL)";
const NON_ENDORSEMENT =
  "Glowbits uses teaching resources made by Oak National Academy under the Open Government Licence. Oak National Academy is not a partner of Glowbits and does not endorse Glowbits.";

const KEY_STAGE_NAMES = new Map([
  ["ks1", "Key Stage 1"],
  ["ks2", "Key Stage 2"],
  ["ks3", "Key Stage 3"],
  ["ks4", "Key Stage 4"],
]);

/** "design-technology" → "Design technology". */
function titleFromId(id: string): string {
  const words = id.replaceAll("-", " ");
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** Where our lesson content comes from; also readable without signing in. */
export function LicencesScreen({ back }: { back?: () => void }) {
  const { loading, data } = useApiData<Register>("/oak/licences");
  const lessons = Array.isArray(data?.lessons) ? data.lessons : [];
  const rules = Array.isArray(data?.rules) ? data.rules : [];
  const leave = back ?? (() => location.assign("/"));
  return (
    <ScreenFrame
      title="📜 Licences & credits"
      subtitle="Where our lesson content comes from"
      theme="practice"
      back={leave}
      maxWidth={760}
    >
      <Section title="Teaching resources from Oak National Academy">
        Some lessons in Glowbits are built from teaching resources made by{" "}
        <OutsideLink href={OAK_SITE_URL}>Oak National Academy</OutsideLink>
        {`, published under the ${OGL_NAME}. Every one of them is credited where it appears, and listed here.`}
      </Section>
      <Section title="The credit we show">
        <em
          translate={false}
          style={{
            display: "block",
            padding: 12,
            marginBottom: 10,
            border: `1px solid ${HAIRLINE}`,
          }}
        >
          {OAK_CREDIT_TEMPLATE}
        </em>
        This exact statement appears next to every Oak lesson and every Oak question we use,
        alongside a link to the original lesson on Oak's own website. It is not optional and it is
        not a setting: the component that draws an Oak lesson takes the credit as a required input
        and shows nothing at all — no title, no text, no question — if the credit is missing or
        incomplete.
      </Section>
      <Section title="The licence">
        {`${OGL_NAME} — `}
        <OutsideLink href={OGL_DEED_URL}>read the licence</OutsideLink>. We only use Oak material
        that is available under this licence with no further restrictions. We check that the other
        way round from how it sounds: a lesson has to <em>prove</em> it is plain OGL with nothing
        added. Anything we cannot read, cannot date, or that carries any extra condition at all is
        left out.
      </Section>
      <Section title="Our relationship with Oak National Academy">{NON_ENDORSEMENT}</Section>
      <Section title={`Oak lessons in use${lessons.length > 0 ? ` (${lessons.length})` : ""}`}>
        {loading && "Checking…"}
        {!loading &&
          lessons.length === 0 &&
          "No Oak National Academy lessons are in use right now, so there is nothing to list. If that changes, every lesson will appear here with its credit and a link to the original."}
        {lessons.map((lesson) => (
          <Entry key={lesson.slug} lesson={lesson} />
        ))}
      </Section>
      {rules.length > 0 && (
        <Section title="How we decide what we may use">
          <ul style={{ margin: 0, paddingLeft: 20 }}>
            {rules.map((rule) => (
              <li key={rule}>{rule}</li>
            ))}
          </ul>
        </Section>
      )}
      <Section title="Free software in the play spaces">
        Python, the database and the engines of the play spaces are the work of others, who let
        everybody use it. <OutsideLink href="/games/licences.html">Read their licences</OutsideLink>
        .
      </Section>
      <div style={{ textAlign: "center" }}>
        <button type="button" onClick={leave} style={touchPrimaryButton()}>
          Back
        </button>
      </div>
    </ScreenFrame>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section style={{ ...CARD, marginBottom: 14, lineHeight: 1.6 }}>
      <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.heading, marginBottom: 8 }}>
        {title}
      </div>
      {children}
    </section>
  );
}

function Entry({ lesson }: { lesson: RegisterEntry }) {
  const stage =
    lesson.keyStage && (KEY_STAGE_NAMES.get(lesson.keyStage) ?? titleFromId(lesson.keyStage));
  const original = safeUrl(lesson.oakUrl);
  return (
    <div style={{ borderTop: `1px solid ${HAIRLINE}`, padding: "10px 0" }}>
      <strong>{lesson.title}</strong>
      <div style={{ fontSize: 13, color: INK.muted }}>
        {[titleFromId(lesson.subject), stage].filter(Boolean).join(" · ")}
      </div>
      <em style={{ fontSize: 13 }}>{lesson.credit}</em>
      {original && (
        <div>
          <OutsideLink href={original}>View the original lesson on Oak →</OutsideLink>
        </div>
      )}
    </div>
  );
}
