import { INK } from "../../core/design/tokens.ts";
import { withMinus } from "../../core/numbers.ts";
import { Panel, Readings } from "../frame/parts.tsx";
import { type Body, placeAt, speedAt } from "./orbits.ts";

interface PlanetPanelProps {
  planet: Body;
  story?: string;
  day: number;
  today: number;
  /** Whether distances are true: then slices of its path are drawn. */
  isTrue: boolean;
}

/** What there is to tell of a planet, and how it is moving now. */
export function PlanetPanel({ planet, story, day, today, isTrue }: PlanetPanelProps) {
  const { away } = placeAt(planet, day);
  const rounds = (day - today) / 365.25 / planet.year;
  return (
    <Panel title={planet.name} style={{ gap: 6 }}>
      <p style={{ margin: 0, fontSize: 15, lineHeight: 1.45 }}>{story}</p>
      {isTrue && (
        <p style={{ margin: 0, fontSize: 14, lineHeight: 1.45, color: INK.muted }}>
          The slices are twelfths of its year, and equally large: near the Sun it has to hurry.
        </p>
      )}
      <Readings
        rows={[
          ["From the Sun, now", `${(away * 149.6).toFixed(1)} million km`],
          ["Speed, now", `${speedAt(planet, away).toFixed(1)} km/s`],
          ["Sunlight gets there in", travelTime(away)],
          ["Rounds since today", withMinus(Math.round(rounds * 10) / 10)],
        ]}
      />
    </Panel>
  );
}

/** How long light is on its way: 499 seconds from the Sun to the Earth. */
function travelTime(away: number): string {
  const minutes = (away * 499) / 60;
  return minutes < 90 ? `${Math.round(minutes)} minutes` : `${(minutes / 60).toFixed(1)} hours`;
}
