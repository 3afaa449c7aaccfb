import { type CSSProperties, useState } from "react";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import {
  CARD,
  COLORS,
  ELEVATION,
  GHOST_BUTTON,
  HAIRLINE_STRONG,
  INK,
  INPUT,
  textInk,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { getRegion } from "../../core/region.ts";
import { readKid } from "../../core/session.ts";
import { A4, certificateDate, certificateHtml, LETTER } from "./certificateHtml.ts";
import { CERTIFICATE_AWARDS, CERTIFICATE_SCHEMES } from "./certificateTables.ts";
import { printCertificate } from "./printCertificate.ts";

const LONGEST_NAME = 28;

/** A certificate to print and to hang up. */
export function Certificates({ back }: { back: () => void }) {
  const [name, setName] = useState(() => (readKid()?.name ?? "").slice(0, LONGEST_NAME));
  const [award, setAward] = useState(CERTIFICATE_AWARDS[0]!);
  const [scheme, setScheme] = useState(CERTIFICATE_SCHEMES[0]!);
  const [message, setMessage] = useState("");

  const isUs = getRegion() === "us";
  const certificate = {
    name,
    award,
    scheme,
    date: certificateDate(),
    paper: isUs ? LETTER : A4,
  };
  const print = () => {
    const opened = printCertificate(certificate);
    setMessage(opened ? "" : "Allow pop-ups to print your certificate, then try again.");
  };

  return (
    <ScreenFrame title="🏅 Certificates" theme="trophies" back={back}>
      <div style={{ ...CARD, padding: 16 }}>
        <label style={LABEL}>
          Child's name
          <input
            value={name}
            maxLength={LONGEST_NAME}
            placeholder="Type a name"
            autoComplete="off"
            onInput={(event) => setName(event.currentTarget.value)}
            style={{ ...INPUT, minHeight: 46, marginTop: 6 }}
          />
        </label>
        <fieldset style={GROUP}>
          <legend style={LABEL}>Award</legend>
          <div style={AWARDS}>
            {CERTIFICATE_AWARDS.map((choice) => (
              <button
                key={choice.id}
                type="button"
                aria-pressed={choice === award}
                onClick={() => setAward(choice)}
                style={{
                  ...CHOICE,
                  justifyContent: "flex-start",
                  ...(choice === award && { border: `2px solid ${COLORS.primary}` }),
                }}
              >
                <span aria-hidden="true" style={{ fontSize: 20 }}>
                  {choice.emoji}
                </span>{" "}
                {choice.title}
              </button>
            ))}
          </div>
        </fieldset>
        <fieldset style={GROUP}>
          <legend style={LABEL}>Colour</legend>
          <div
            style={{
              display: "grid",
              gridTemplateColumns: "repeat(auto-fit, minmax(64px, 1fr))",
              gap: 8,
            }}
          >
            {CERTIFICATE_SCHEMES.map((choice) => (
              <button
                key={choice.id}
                type="button"
                aria-pressed={choice === scheme}
                onClick={() => setScheme(choice)}
                style={{
                  ...CHOICE,
                  padding: 2,
                  color: textInk(choice.accent),
                  ...(choice === scheme && {
                    border: `2px solid ${choice.border}`,
                    background: choice.background,
                  }),
                }}
              >
                {choice.name}
              </button>
            ))}
          </div>
        </fieldset>
      </div>

      <div
        style={PREVIEW}
        // Every text in it is escaped.
        dangerouslySetInnerHTML={{ __html: certificateHtml(certificate) }}
      />
      <button
        type="button"
        onClick={print}
        style={{ ...touchPrimaryButton(COLORS.success), width: "100%" }}
      >
        🖨️ Print / Save certificate
      </button>
      <div role="alert">
        {message && <p style={{ ...NOTE, color: INK.danger, fontWeight: 650 }}>{message}</p>}
      </div>
      <p style={NOTE}>Opens a clean print page — choose “Save as PDF” to keep it.</p>
    </ScreenFrame>
  );
}

const PREVIEW: CSSProperties = {
  display: "grid",
  maxWidth: 640,
  margin: "18px auto",
  borderRadius: 14,
  boxShadow: ELEVATION.lg,
};

const LABEL: CSSProperties = { padding: "0 0 6px", fontSize: 13.5, fontWeight: 700 };
const GROUP: CSSProperties = { minWidth: 0, margin: "16px 0 0", padding: 0, border: "none" };

/** Two beside each other, or one where the longest word of a title would not fit. */
const AWARDS: CSSProperties = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(max(140px, 40%), 1fr))",
  gap: 8,
};

const NOTE: CSSProperties = {
  margin: "10px 4px 0",
  fontSize: 14,
  textAlign: "center",
  color: INK.muted,
};

const CHOICE: CSSProperties = {
  ...GHOST_BUTTON,
  minHeight: 46,
  padding: "6px 10px",
  border: `2px solid ${HAIRLINE_STRONG}`,
  fontSize: 13.5,
  lineHeight: 1.25,
  textAlign: "left",
};
