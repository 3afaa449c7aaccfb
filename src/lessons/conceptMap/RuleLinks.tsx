import { CARD } from "../../core/design/tokens.ts";
import type { MapCounts } from "./types.ts";

/** How many rules the child has met, and how to meet more. */
export function RuleLinks({ meta }: { meta: MapCounts }) {
  const { topics, topicsOpened, topicsWithRule, sharedRules } = meta;
  return (
    <section aria-label="About the rule links" style={{ ...CARD, marginTop: 12, lineHeight: 1.55 }}>
      <b>About the rule links</b>
      {topicsOpened === 0 ? (
        <p style={{ margin: "6px 0 0" }}>
          No topic on this map has been opened yet, so it shows no rules. A rule appears only when a
          lesson <b>declares</b> one — this map never guesses a rule from the wording of a question.
        </p>
      ) : (
        <p style={{ margin: "6px 0 0" }}>
          You've opened <b>{topicsOpened}</b> of these <b>{topics}</b> topics;{" "}
          <b>{topicsWithRule}</b> of those declared a rule
          {topicsWithRule < topicsOpened &&
            ", and the rest are marked with a dashed ring because their lesson doesn't state one yet"}
          .{" "}
          {sharedRules > 0 ? (
            <>
              Currently <b>{sharedRules}</b> {sharedRules === 1 ? "rule is" : "rules are"} shared by
              more than one topic — those are the ideas worth getting really solid.
            </>
          ) : (
            "As you open more topics, rules that turn up in two places will link them together."
          )}
        </p>
      )}
    </section>
  );
}
