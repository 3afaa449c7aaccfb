import type { CSSProperties } from "react";
import { CARD, RADII } from "../../core/design/tokens.ts";
import { readCosmetics } from "../cosmetics.ts";
import { BIOMES } from "../run/biomes.ts";
import type { Place } from "../run/Landscape.tsx";
import { PlaceBand } from "../run/PlaceBand.tsx";
import type { SiegeState } from "./types.ts";

interface Phase {
  emoji: string;
  line: string;
  /** The beat of the story in whose light the city lies. */
  beat: number;
}

const SIEGE: Phase = {
  emoji: "⚔️",
  line: "The siege is on. Every true answer pushes the Fade back.",
  beat: 2,
};
const SIEGE_PHASES = new Map<string, Phase>([
  [
    "reveal",
    {
      emoji: "🌑",
      line: "The city darkens. The villain shows itself — rally the heroes!",
      beat: 2,
    },
  ],
  ["siege", SIEGE],
  [
    "climax",
    {
      emoji: "🌩️",
      line: "The final days — the villain's last stand. Hit hard!",
      beat: 3,
    },
  ],
  ["last-stand", { emoji: "🕯️", line: "Last day. Every strike counts.", beat: 3 }],
  [
    "liberated",
    {
      emoji: "🎉",
      line: "THE CITY IS FREE! Colour floods the streets. See you next month, hero.",
      beat: 4,
    },
  ],
]);

function barColour(pct: number): string {
  if (pct > 66) return "#16a34a";
  return pct > 33 ? "#ea7a15" : "#e11d48";
}

/** Where the city lies, with its villain: there it is fought for, too. */
export function cityPlace({ place, boss, city }: SiegeState): Place {
  const biome = BIOMES[place] ?? BIOMES.city;
  return { biome: { ...biome, boss }, accent: "#f97316", seed: city.length * 31 };
}

/** The city as it lies there today, and how much of it is free. */
export function CityCard({ siege }: { siege: SiegeState }) {
  const { city, flavour, boss, villain, weakness, pct, damage, hp, daysLeft } = siege;
  const { emoji, line, beat } = SIEGE_PHASES.get(siege.phase) ?? SIEGE;
  const place = cityPlace(siege);
  return (
    <section style={{ ...CARD, ...DARK }}>
      <PlaceBand
        place={place}
        moment={{ beat, way: pct / 100, strikes: 0 }}
        hero={readCosmetics().skin ?? place.biome.hero}
        style={{ height: "clamp(160px, 26vw, 240px)", borderRadius: 0 }}
      />
      <div style={{ padding: "14px 16px 16px" }}>
        <div style={{ fontSize: 14, fontVariantCaps: "all-small-caps", letterSpacing: "0.06em" }}>
          This month's siege · day {siege.day}
        </div>
        <div style={VILLAIN}>
          <div style={{ fontSize: 42, lineHeight: 1.15 }}>{boss}</div>
          {villain}
        </div>
        <h2 style={{ margin: "2px 0 0", fontSize: 22, lineHeight: 1.25 }}>
          {city} <span style={{ fontSize: 16.5, fontWeight: 500 }}>({flavour})</span>
        </h2>
        <p style={{ clear: "right", margin: 0, paddingTop: 10, lineHeight: 1.45 }}>
          {emoji} {line}
        </p>
        <p style={{ margin: "8px 0 12px", lineHeight: 1.45 }}>
          Fears only: <b style={{ color: "#86efac" }}>{weakness.label}</b> — battles with{" "}
          {weakness.label} skills hit <b>2×</b> harder!
        </p>
        <div style={BAR}>
          <div
            style={{
              width: `${pct}%`,
              height: "100%",
              borderRadius: RADII.pill,
              background: `linear-gradient(90deg, ${barColour(pct)}, #ffd76b)`,
              transition: "width 1s ease",
            }}
          />
        </div>
        <div style={{ display: "flex", flexWrap: "wrap", gap: "2px 12px", fontSize: 13.5 }}>
          <span>
            {pct}% freed · {damage.toLocaleString()} / {hp.toLocaleString()} damage by your region
          </span>
          <span style={{ marginLeft: "auto" }}>
            {daysLeft} {daysLeft === 1 ? "day" : "days"} left
          </span>
        </div>
      </div>
    </section>
  );
}

const DARK: CSSProperties = {
  padding: 0,
  overflow: "hidden",
  background: "linear-gradient(180deg, #2b2547, #1b1a33)",
  color: "#f5f1ff",
  overflowWrap: "anywhere",
};

const BAR: CSSProperties = {
  height: 16,
  marginBottom: 6,
  overflow: "hidden",
  borderRadius: RADII.pill,
  background: "rgba(255, 255, 255, 0.16)",
};

/** The city's name flows around it. */
const VILLAIN: CSSProperties = {
  float: "right",
  maxWidth: "36%",
  margin: "0 0 4px 12px",
  textAlign: "center",
  fontSize: 13.5,
  lineHeight: 1.25,
};
