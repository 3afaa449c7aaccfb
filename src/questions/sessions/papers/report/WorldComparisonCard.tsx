import type { CSSProperties, ReactNode } from "react";
import {
  COLORS,
  HAIRLINE,
  INK,
  primaryButton,
  TYPE_SCALE,
} from "../../../../core/design/tokens.ts";
import type { Practise, WorldStanding, WorldSystem } from "../types.ts";
import { placesText, shortened } from "../words.ts";
import { QUIET, ROW, SHEET, TEXT, TITLE } from "./reportStyles.ts";

const RECOMMENDED = 5;
const AHEAD = 4;
const STRENGTHS = 3;
const LONGEST = 70;

const PART: CSSProperties = { ...TYPE_SCALE.heading, margin: "20px 0 8px", fontSize: 15.5 };

const topics = (count: number) => `${count} ${count === 1 ? "topic" : "topics"}`;

interface ObjectiveProps {
  objective: string;
  skills?: string[];
  practise: Practise;
  action: string;
  /** Where it is taught. */
  children: ReactNode;
}

/** Something to learn, with the way to it. */
function Objective({ objective, skills = [], practise, action, children }: ObjectiveProps) {
  const label = objective.slice(0, 40);
  return (
    <div style={{ ...ROW, padding: "10px 0", borderTop: `1px solid ${HAIRLINE}` }}>
      <div style={{ minWidth: 0 }}>
        <div style={{ ...TEXT, fontWeight: 700 }}>{shortened(objective, LONGEST)}</div>
        <div style={QUIET}>{children}</div>
      </div>
      {skills.length > 0 && (
        <button
          type="button"
          onClick={() => practise(skills.map((id) => ({ id, label })))}
          style={{ ...primaryButton(COLORS.teal), minHeight: 44, flexShrink: 0 }}
        >
          {action} →
        </button>
      )}
    </div>
  );
}

function SystemRow({ name, verdict, expectedNow, met = 0, taughtLaterThere }: WorldSystem) {
  return (
    <div style={{ ...ROW, ...TEXT, padding: "8px 0", borderTop: `1px solid ${HAIRLINE}` }}>
      <strong>{name}</strong>
      <span style={{ color: verdict === "growth" ? INK.muted : INK.success, textAlign: "right" }}>
        {expectedNow ? `${met}/${expectedNow} of what they expect by now` : "nothing due there yet"}
        {!!taughtLaterThere && ` · ahead on ${taughtLaterThere}`}
      </span>
    </div>
  );
}

/** What children of the same age learn in other school systems, and where this child is ahead. */
export function WorldComparisonCard(props: { global: WorldStanding; practise: Practise }) {
  const { global, practise } = props;
  const { standing, ahead = [], cumulative } = global;
  const { recommendations = [], spread, strengths = [], systems = [] } = standing;
  const researched = recommendations.filter(({ taughtAtThisAgeIn = [] }) => taughtAtThisAgeIn[0]);
  const unresearched = recommendations.length - researched.length;
  const unasked = standing.unknownObjectives ?? 0;
  const soFar = cumulative && cumulative.sittings > 1 ? cumulative.standing : null;
  return (
    <section aria-label="What you could learn next" style={SHEET}>
      <div role="heading" aria-level={2} style={TITLE}>
        🌍 What you could learn next
      </div>
      <p style={QUIET}>
        Topics children your age are taught in other school systems. Researched curricula only — a
        country that isn’t shown just hasn’t been researched for these topics yet.
      </p>
      {!!spread && spread.systemsCompared > 0 && (
        <p style={{ ...TEXT, margin: "12px 0" }}>
          Across {spread.systemsCompared} school{" "}
          {spread.systemsCompared === 1 ? "system" : "systems"}:{" "}
          <strong style={{ color: INK.success }}>level with {spread.levelWith}</strong> ·{" "}
          <strong style={{ color: INK.teal }}>ahead of {spread.aheadOf}</strong> ·{" "}
          <span style={{ color: INK.muted }}>
            {spread.teachSomethingEarlier} teach something earlier
          </span>
        </p>
      )}
      {researched
        .slice(0, RECOMMENDED)
        .map(({ key, objective, skills, taughtAtThisAgeIn = [] }) => (
          <Objective
            key={key}
            objective={objective}
            skills={skills}
            practise={practise}
            action="Learn it"
          >
            Children in {placesText(taughtAtThisAgeIn)} meet this at your age
          </Objective>
        ))}
      {ahead.length > 0 && (
        <>
          <h3 style={PART}>🚀 A year ahead, if you fancy it</h3>
          {ahead.slice(0, AHEAD).map(({ objective, skills, taughtEarlierIn = [] }) => (
            <Objective
              key={objective}
              objective={objective}
              skills={skills}
              practise={practise}
              action="Try it"
            >
              {taughtEarlierIn.map(({ name, stage }) => `${name} (${stage})`).join(" · ")}
            </Objective>
          ))}
        </>
      )}
      {strengths.length > 0 && (
        <>
          <h3 style={PART}>⭐ Already ahead</h3>
          {strengths.slice(0, STRENGTHS).map(({ key, objective, aheadOf = [] }) => (
            <p key={key} style={{ ...TEXT, margin: "0 0 6px" }}>
              {shortened(objective, 60)}
              <span style={{ color: INK.dim }}> — not until {placesText(aheadOf)}</span>
            </p>
          ))}
        </>
      )}
      {unresearched > 0 && (
        <p style={{ ...QUIET, marginTop: 12 }}>
          {unresearched} more {unresearched === 1 ? "topic" : "topics"} to firm up that we have not
          yet researched abroad.
        </p>
      )}
      {systems.length > 0 && (
        <>
          <h3 style={PART}>How this compares, system by system</h3>
          {systems.map((system) => (
            <SystemRow key={system.system} {...system} />
          ))}
        </>
      )}
      {unasked > 0 && (
        <p style={{ ...QUIET, marginTop: 12 }}>
          {topics(unasked)} in this year’s panel weren’t asked this time, so they aren’t counted
          either way.
        </p>
      )}
      {soFar && (
        <p style={{ ...QUIET, marginTop: 12 }}>
          Across your {cumulative?.sittings} check-ins so far:{" "}
          <strong>{soFar.assessedObjectives}</strong> of {soFar.panelObjectives} topics measured ·{" "}
          <span style={{ color: INK.teal }}>{soFar.secureObjectives} secure</span> ·{" "}
          {soFar.weakObjectives} to grow — each check-in asks different questions, so the picture
          fills in as you go.
        </p>
      )}
    </section>
  );
}
