import { useRef, useState } from "react";
import { apiRequest } from "../../core/api.ts";
import { alpha } from "../../core/design/colour.ts";
import { Section } from "../../core/design/Section.tsx";
import { COLORS, GHOST_BUTTON, INK, RADII } from "../../core/design/tokens.ts";
import { useApiData } from "../../core/useApiData.ts";
import type { InterestsReply } from "./types.ts";

const INTEREST_EMOJI = new Map([
  ["football", "⚽"],
  ["space", "🚀"],
  ["animals", "🐾"],
  ["gaming", "🎮"],
  ["music", "🎵"],
  ["dinosaurs", "🦕"],
  ["art", "🎨"],
  ["nature", "🌳"],
  ["cars", "🏎️"],
  ["cooking", "🍳"],
]);
const MOST = 5;

/** What the child loves, so that questions can be about it. */
export function InterestsPicker() {
  const { data } = useApiData<InterestsReply>("/kid/interests");
  const [picked, setPicked] = useState<string[] | null>(null);
  const sent = useRef<Promise<unknown>>(Promise.resolve());
  if (!data) return null;
  const chosen = picked ?? data.interests;

  const toggle = (interest: string) => {
    const interests = chosen.includes(interest)
      ? chosen.filter((other) => other !== interest)
      : [...chosen, interest].slice(0, MOST);
    setPicked(interests);
    // One after the other: of two quick taps, the last must also be the last to arrive.
    sent.current = sent.current
      .then(() => apiRequest("PUT", "/kid/interests", { interests }))
      .catch(() => {});
  };

  return (
    <Section title="What do you love?" note="· we'll theme your questions">
      <div style={{ display: "flex", flexWrap: "wrap", gap: 8 }}>
        {data.options.map((interest) => {
          const isChosen = chosen.includes(interest);
          return (
            <button
              key={interest}
              type="button"
              aria-pressed={isChosen}
              onClick={() => toggle(interest)}
              style={{
                ...GHOST_BUTTON,
                padding: "0 14px",
                borderRadius: RADII.pill,
                ...(isChosen && {
                  border: `2px solid ${COLORS.primary}`,
                  background: alpha(COLORS.primary, 0.12),
                  color: INK.primary,
                }),
              }}
            >
              {INTEREST_EMOJI.get(interest) ?? "⭐"} {interest}
            </button>
          );
        })}
      </div>
      <p role="status" style={{ margin: "8px 2px 0", fontSize: 13.5, color: INK.muted }}>
        {chosen.length >= MOST && "That's five! Tap one to make room for another."}
      </p>
    </Section>
  );
}
