import { WINTER_PALETTE as C } from "../palettes.ts";
import { Drift, Flight, Gradient, ground, Rise, Scenery, Twinkle } from "./scenery.tsx";

/** Where it falls, how big it is and how many seconds it takes. */
const WINTER_SNOWFLAKES = [
  [36, 3, 8],
  [96, 2, 11],
  [158, 3, 9],
  [224, 2, 12],
  [286, 3, 10],
  [348, 2, 13],
  [412, 3, 9],
  [462, 2, 11],
] as const;

/** Fine snow, twice one above the other: when it has fallen by one stage, it looks as before. */
const FAR_SNOW = [0, 320]
  .flatMap((top) =>
    Array.from(
      { length: 26 },
      (_, i) => `M${(i * 137 + 20) % 480} ${top + ((i * 83 + 12) % 320)}h0`,
    ),
  )
  .join("");

const PINES = [
  [64, 0.9],
  [104, 1.15],
  [386, 1.05],
  [434, 0.8],
] as const;

const PAINTS = (
  <>
    <Gradient
      id="winter-sky"
      stops={[
        [0, C.skyTop],
        [0.6, C.skyMid],
        [1, C.skyBot],
      ]}
    />
    <Gradient
      id="winter-aurora"
      run="across"
      stops={[
        [0, "#34d399"],
        [0.5, C.ice],
        [1, "#a78bfa"],
      ]}
    />
    <Gradient
      id="winter-peak"
      stops={[
        [0, "#7c8db0"],
        [1, "#a9bbd9"],
      ]}
    />
    <Gradient
      id="winter-mist"
      stops={[
        [0, "#dbeafe", 0],
        [1, "#dbeafe", 0.8],
      ]}
    />
  </>
);

function Peaks() {
  return (
    <g>
      <path
        d="M-10 240L70 120L128 200L196 100L268 226L330 128L400 210L456 150L500 240V292H-10Z"
        fill={C.peakFar}
        opacity=".7"
      />
      <path
        d="M70 120L52 147L62 143L70 151L78 144L88 145ZM196 100L179 125L189 122L197 131L205 122L211 126ZM330 128L316 150L325 147L332 154L339 148L348 149ZM456 150L443 170L452 167L458 173L470 173Z"
        fill={C.snow}
        opacity=".9"
      />
      <path
        d="M-10 292L90 182L200 292ZM140 292L255 158L380 292ZM320 292L412 192L500 292Z"
        fill="url(#winter-peak)"
      />
      <path
        d="M90 182L200 292H118L100 236ZM255 158L380 292H284L262 220ZM412 192L500 292H436L420 240Z"
        fill="#475569"
        opacity=".4"
      />
      <path
        d="M90 182L62 213L76 208L86 219L96 209L106 217L119 211ZM255 158L226 192L241 187L252 200L263 188L274 197L286 191ZM412 192L388 218L400 214L410 224L419 215L435 218Z"
        fill={C.snow}
        opacity=".95"
      />
      <rect y="200" width="480" height="92" fill="url(#winter-mist)" />
    </g>
  );
}

function SnowyPine({ x, s = 1 }: { x: number; s?: number }) {
  return (
    <g transform={`translate(${x} 292) scale(${s})`}>
      <rect x="-3" y="-8" width="6" height="9" fill="#78350f" />
      <path
        d="M0 -30L-22 -4H22ZM0 -46L-18 -20H18ZM0 -62L-13 -40H13Z"
        fill={C.pine}
        strokeLinejoin="round"
      />
      <path d="M0 -62L13 -40H7L18 -20H10L22 -4H4Z" fill="#052e16" opacity=".45" />
      <path d="M0 -62L-8 -48Q-4 -51 0 -47Q4 -51 8 -48Z" fill={C.snow} opacity=".95" />
      <path
        d="M-14 -25Q-7 -31 0 -26Q7 -31 14 -25L10 -30H-10ZM-17 -10Q-8 -16 0 -11Q8 -16 17 -10L12 -16H-12Z"
        fill={C.snow}
        opacity=".85"
      />
    </g>
  );
}

/** Somebody is at home, and has built a snowman. */
function Cabin() {
  return (
    <g transform="translate(172 288)">
      <rect x="-24" y="-24" width="48" height="26" fill="#7c4a2a" />
      <path d="M-24 -17H24M-24 -10H24M-24 -3H24" stroke="#5b3319" strokeWidth="1.5" />
      <rect x="10" y="-50" width="7" height="16" fill="#64748b" />
      <path d="M-30 -22L0 -46L30 -22Z" fill={C.snow} />
      <path d="M-30 -22L0 -40L30 -22L24 -22L0 -35L-24 -22Z" fill="#bfdbfe" />
      <path d="M-17 -17h11v9h-11z" fill="#fde047" />
      <path d="M-11.500 -17v9M-17 -12.500h11" stroke="#7c4a2a" strokeWidth="1.5" />
      <path d="M4 2v-17h11v17z" fill="#b91c1c" />
    </g>
  );
}

export function WinterBackdrop() {
  return (
    <Scenery paints={PAINTS}>
      <rect width="480" height="292" fill="url(#winter-sky)" />
      <path
        d="M24 24h0M118 16h0M164 70h0M236 20h0M300 84h0M356 30h0M402 92h0M440 22h0M466 74h0M30 96h0"
        stroke="#fff"
        strokeWidth="2"
        strokeLinecap="round"
        opacity=".7"
      />
      <path
        d="M71.8 36.1A16 16 0 1 1 55.5 58.8A14 14 0 0 0 71.8 36.1Z"
        fill="#f8fafc"
        opacity=".9"
      />
      <Drift by={[-24, 5]} seconds={14}>
        <Twinkle from={0.28} to={0.6} seconds={9}>
          <path
            d="M-20 40Q50 14 120 34T270 34T400 30T520 24V54Q440 76 360 56T220 62T90 58T-20 66Z"
            fill="url(#winter-aurora)"
          />
        </Twinkle>
      </Drift>
      <Peaks />
      <Cabin />
      <path d={ground(290, 278, 288, 284)} fill={C.snow} />
      <path d="M0 302Q70 294 150 301T320 300T480 298V320H0Z" fill={C.snowShade} opacity=".7" />
      <ellipse cx="248" cy="306" rx="58" ry="8" fill="#93c5fd" opacity=".85" />
      <path
        d="M212 305Q248 301 284 306M226 309h18"
        fill="none"
        stroke="#f0f9ff"
        strokeWidth="2"
        strokeLinecap="round"
        opacity=".9"
      />
      {PINES.map(([x, s]) => (
        <SnowyPine key={x} x={x} s={s} />
      ))}
      {[0, 1].map((puff) => (
        <Rise key={puff} by={[10, -34]} opacity={0.5} fadesIn seconds={6} begin={3 * puff}>
          <circle cx="186" cy="234" r={4 + puff} fill="#f1f5f9" />
        </Rise>
      ))}
      <Flight from={[0, -320]} to={[0, 0]} seconds={26}>
        <path d={FAR_SNOW} stroke="#fff" strokeWidth="2.4" strokeLinecap="round" opacity=".55" />
      </Flight>
      {WINTER_SNOWFLAKES.map(([x, r, seconds], i) => (
        <Rise key={x} by={[12, 310]} opacity={0.9} seconds={seconds} begin={-1.7 * i}>
          <circle cx={x} cy="-10" r={r} fill="#fff" />
        </Rise>
      ))}
    </Scenery>
  );
}
