import { FAIRGROUND_PALETTE as C } from "../palettes.ts";
import { Emoji, Flight, Gradient, ground, Scenery, Turn, Twinkle } from "./scenery.tsx";

/** The cars of the big wheel, in the order of its spokes. */
const FAIR_CAR_COLORS = [
  "#ef4444",
  "#3b82f6",
  "#22c55e",
  "#eab308",
  "#ec4899",
  "#14b8a6",
  "#f97316",
  "#8b5cf6",
] as const;

const BUNTING_COLORS = ["#ef4444", "#facc15", "#38bdf8", "#4ade80", "#f472b6"] as const;

const BUNTING_FLAGS = [
  [20, 21],
  [58, 27],
  [96, 31],
  [134, 33],
  [172, 32],
  [210, 28],
  [248, 22],
  [286, 27],
  [324, 33],
  [362, 36],
  [400, 33],
  [438, 27],
  [470, 20],
] as const;

const FAIR_LIGHTS = [
  [222, 182],
  [244, 192],
  [268, 199],
  [292, 202],
  [316, 200],
  [340, 193],
  [360, 180],
] as const;

const PAINTS = (
  <>
    <Gradient
      id="fairground-sky"
      stops={[
        [0, C.skyTop],
        [0.6, C.skyMid],
        [1, C.skyBot],
      ]}
    />
    <Gradient
      id="fairground-glow"
      run="outwards"
      stops={[
        [0, C.light, 0.45],
        [1, C.light, 0],
      ]}
    />
    <Gradient
      id="fairground-shade"
      run="across"
      stops={[
        [0, "#3b0764", 0],
        [1, "#3b0764", 0.35],
      ]}
    />
  </>
);

function BigWheel() {
  const spokes = FAIR_CAR_COLORS.map((colour, n) => {
    const angle = (n * Math.PI) / 4;
    return { colour, x: 66 * Math.cos(angle), y: 66 * Math.sin(angle) };
  });
  return (
    <g>
      <circle cx="140" cy="195" r="92" fill="url(#fairground-glow)" opacity=".6" />
      <path
        d="M104 290L140 195L176 290M116 258H164"
        fill="none"
        stroke="#78350f"
        strokeWidth="6"
        strokeLinejoin="round"
      />
      <Turn at={[140, 195]} seconds={36}>
        <circle r="66" fill="none" stroke={C.wheel} strokeWidth="4" />
        <circle r="48" fill="none" stroke="#f59e0b" strokeWidth="2" opacity=".6" />
        <path
          d={spokes.map(({ x, y }) => `M0 0L${x} ${y}`).join("")}
          stroke="#f59e0b"
          strokeWidth="3"
        />
        {spokes.map(({ colour, x, y }) => (
          <circle
            key={colour}
            cx={x}
            cy={y}
            r="8"
            fill={colour}
            stroke="#7c2d12"
            strokeWidth="1.5"
          />
        ))}
        <path
          d={spokes.map(({ x, y }) => `M${x * 0.73} ${y * 0.73}h0`).join("")}
          stroke="#fef9c3"
          strokeWidth="4"
          strokeLinecap="round"
        />
      </Turn>
      <circle cx="140" cy="195" r="7" fill={C.light} stroke="#b45309" strokeWidth="2" />
    </g>
  );
}

function Tent() {
  return (
    <g>
      <path d="M368 168V150" stroke="#7c2d12" strokeWidth="3" />
      <path d="M368 150L386 156L368 162Z" fill="#facc15" />
      {[0, 1, 2, 3, 4].map((stripe) => {
        const left = 306 + 25 * stripe;
        return (
          <path
            key={stripe}
            d={`M368 168Q${left + (368 - left) * 0.35} 226 ${left} 292H${left + 25}Q${left + 25 + (343 - left) * 0.35} 226 368 168Z`}
            fill={stripe % 2 === 0 ? C.tentA : C.tentB}
          />
        );
      })}
      <path d="M368 168Q348 226 306 292H431Q389 226 368 168Z" fill="url(#fairground-shade)" />
      <path d="M356 292L368 254L380 292Z" fill="#7f1d1d" />
      <path d="M363 292L368 266L373 292Z" fill="#fde68a" />
    </g>
  );
}

/** A stall with a striped roof, where something warm is sold. */
function Stall() {
  return (
    <g transform="translate(240 292)">
      <path d="M-20 0V-34M20 0V-34" stroke="#78350f" strokeWidth="3" />
      <rect x="-20" y="-32" width="40" height="16" fill="#fde68a" />
      <rect x="-23" y="-16" width="46" height="18" rx="2" fill="#0e7490" />
      <path d="M-17 -10h34M-17 -4h34" stroke="#155e75" strokeWidth="2" />
      <path d="M-28 -32L-22 -46H22L28 -32Z" fill="#f8fafc" />
      <path
        d="M-28 -32L-22 -46H-13L-17 -32ZM-6 -32L-4 -46H4L6 -32ZM17 -32L13 -46H22L28 -32Z"
        fill="#0ea5e9"
      />
      <path d="M-9 -17l-2 -9h8l-2 9zM4 -17l-2 -9h8l-2 9z" fill="#ef4444" />
    </g>
  );
}

export function FairgroundBackdrop() {
  return (
    <Scenery paints={PAINTS}>
      <rect width="480" height="292" fill="url(#fairground-sky)" />
      <path
        d="M52 58h0M140 40h0M300 52h0M452 70h0M388 34h0"
        stroke="#fef9c3"
        strokeWidth="3.2"
        strokeLinecap="round"
        opacity=".8"
      />
      <path
        d="M20 92h0M96 80h0M214 64h0M250 100h0M340 84h0M426 110h0M466 36h0M180 92h0"
        stroke="#fef9c3"
        strokeWidth="1.8"
        strokeLinecap="round"
        opacity=".5"
      />
      <path
        d="M-10 250Q50 226 120 244T260 238T390 240T500 234V292H-10Z"
        fill="#4c1d95"
        opacity=".7"
      />
      <path
        d="M24 262h0M46 256h0M200 258h0M214 250h0M286 256h0M454 254h0M440 262h0M470 262h0"
        stroke={C.light}
        strokeWidth="2.5"
        strokeLinecap="round"
        opacity=".7"
      />
      <path
        d="M-10 16Q116 48 250 22Q370 52 490 14"
        stroke="#f8fafc"
        strokeWidth="2"
        opacity=".8"
        fill="none"
      />
      {BUNTING_FLAGS.map(([x, y], o) => (
        <path key={x} d={`M${x} ${y}h14l-7 13z`} fill={BUNTING_COLORS[o % 5]} />
      ))}
      <BigWheel />
      <Tent />
      <Stall />
      <path d="M212 174V292" stroke="#78350f" strokeWidth="3" strokeLinecap="round" />
      <path
        d="M212 176Q290 230 366 172"
        stroke="#fef3c7"
        strokeWidth="1.5"
        opacity=".7"
        fill="none"
      />
      {/* It comes up from behind the grass. */}
      <Flight from={[40, 306]} to={[74, -40]} seconds={18}>
        <Emoji size={15} opacity={0.5}>
          🎈
        </Emoji>
      </Flight>
      <path d={ground(290, 282, 289, 286)} fill={C.grass} />
      <path d="M0 304Q80 296 170 303T330 302T480 299V320H0Z" fill={C.grassDark} opacity=".8" />
      {[70, 190, 305, 415].map((x) => (
        <path
          key={x}
          d={`M${x} 296l-3 -8M${x + 5} 296v-9M${x + 10} 296l3 -8`}
          stroke="#4ade80"
          strokeWidth="2"
          strokeLinecap="round"
        />
      ))}
      <path
        d="M245 299h0M26 302h0M350 306h0M456 300h0"
        stroke="#fde047"
        strokeWidth="5"
        strokeLinecap="round"
      />
      <path
        d="M120 301h0M280 308h0M392 300h0"
        stroke="#f472b6"
        strokeWidth="5"
        strokeLinecap="round"
      />
      {FAIR_LIGHTS.map(([x, y], o) => (
        <Twinkle key={x} from={1} to={0.25} seconds={1.8 + (o % 3) * 0.7} begin={0.3 * o}>
          <circle cx={x} cy={y} r="3" fill={C.light} />
        </Twinkle>
      ))}
    </Scenery>
  );
}
