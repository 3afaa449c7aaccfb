import { DESERT_PALETTE as C } from "../palettes.ts";
import { Drift, Flight, Gradient, ground, Scenery, Turn, Twinkle } from "./scenery.tsx";

const PAINTS = (
  <>
    <Gradient
      id="desert-sky"
      stops={[
        [0, C.skyTop],
        [1, C.skyBot],
      ]}
    />
    <Gradient
      id="desert-pool"
      run="outwards"
      stops={[
        [0, C.pool],
        [1, C.poolDeep],
      ]}
    />
    <Gradient
      id="desert-far"
      stops={[
        [0, "#fbb540"],
        [1, C.duneFar],
      ]}
    />
    <Gradient
      id="desert-mid"
      stops={[
        [0, "#eb9322"],
        [1, C.duneMid],
      ]}
    />
    <Gradient
      id="desert-near"
      stops={[
        [0, "#cf6a14"],
        [1, C.duneNear],
      ]}
    />
  </>
);

/** Pyramids in the haze, and travellers on the ridge. */
function FarAway() {
  return (
    <g>
      <path d="M196 168L238 112L280 168ZM264 168L292 130L320 168Z" fill="#f3b95f" />
      <path d="M238 112L280 168H250ZM292 130L320 168H300Z" fill="#d99435" opacity=".7" />
    </g>
  );
}

const CAMEL =
  "M-9 8V0Q-10 -4 -6 -5Q-3 -10 0 -5Q3 -10 5 -4Q8 -4 8 -9L9 -12H13V-10H11Q11 -1 6 0V8H4.500V1H-6V8Z";

function Caravan() {
  return (
    <g fill="#7c2d12" opacity=".75">
      {[0, 22, 43].map((x) => (
        <path key={x} d={CAMEL} transform={`translate(${84 + x} ${181 - x * 0.05}) scale(.95)`} />
      ))}
    </g>
  );
}

function Cactus({ x, y, s = 1 }: { x: number; y: number; s?: number }) {
  return (
    <g transform={`translate(${x} ${y}) scale(${s})`} fill="none" strokeLinecap="round">
      <ellipse cx="8" cy="1" rx="16" ry="3" fill="#78350f" opacity=".3" />
      <path
        d="M0 0V-34M0 -20Q-10 -20 -10 -30M0 -14Q10 -14 10 -26"
        stroke={C.cactus}
        strokeWidth="7"
      />
      <path
        d="M-1.500 -3V-33M-11 -26v-3M9 -20v-5"
        stroke="#4ade80"
        strokeWidth="1.5"
        opacity=".8"
      />
      <path d="M0 -38h0" stroke="#f472b6" strokeWidth="5" />
    </g>
  );
}

function Oasis() {
  return (
    <g transform="translate(150 286)">
      <ellipse rx="60" ry="16" fill="#65a30d" opacity=".7" />
      <ellipse rx="52" ry="13" fill="url(#desert-pool)" stroke="#7dd3fc" strokeWidth="2" />
      <g fill="none" strokeLinecap="round">
        <path d="M44 -2Q42 -20 52 -34" stroke={C.trunk} strokeWidth="5" />
        <path
          d="M52 -34Q38 -46 26 -32M52 -34Q44 -50 32 -48M52 -34Q64 -48 76 -40M52 -34Q68 -38 74 -26"
          stroke={C.palm}
          strokeWidth="5"
        />
        <path
          d="M-46 4q-2 -10 -7 -13M-44 4q0 -10 3 -15M-38 7q1 -8 6 -12"
          stroke={C.palm}
          strokeWidth="2.5"
        />
      </g>
    </g>
  );
}

export function DesertBackdrop() {
  return (
    <Scenery paints={PAINTS}>
      <rect width="480" height="200" fill="url(#desert-sky)" />
      <circle cx="392" cy="58" r="62" fill="#fef9c3" opacity=".45" />
      <g transform="translate(392 58)">
        <path
          d={[0, 45, 90, 135, 180, 225, 270, 315]
            .map((angle) => [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)])
            .map(([x, y]) => `M${x! * 32} ${y! * 32}L${x! * 42} ${y! * 42}`)
            .join("")}
          stroke="#fde047"
          strokeWidth="4"
          strokeLinecap="round"
          opacity=".85"
        />
        <circle r="26" fill="#fde047" />
        <circle r="20" fill="#fef9c3" />
      </g>
      <FarAway />
      <Drift by={[-64, 5]} seconds={7} begin={-1.75}>
        <path
          d="M-10 150Q70 140 150 150T310 150T470 150T590 148V162H-10Z"
          fill="#fff"
          opacity=".16"
        />
      </Drift>
      <path
        d="M0 176Q60 132 150 158Q230 182 310 156Q400 130 480 168V320H0Z"
        fill="url(#desert-far)"
      />
      <path
        d="M310 156Q400 130 480 168V190Q400 158 350 176Q326 176 310 156Z"
        fill="#fde68a"
        opacity=".3"
      />
      <path
        d="M0 200Q60 178 130 186Q220 196 280 222Q380 172 480 206V320H0Z"
        fill="url(#desert-mid)"
      />
      <path
        d="M280 222Q380 172 480 206V224Q400 196 340 232Q304 240 280 222Z"
        fill="#fde68a"
        opacity=".2"
      />
      <Caravan />
      <path
        d="M0 262Q90 226 190 254Q260 272 330 248Q410 226 480 244V320H0Z"
        fill="url(#desert-near)"
      />
      <path
        d="M40 196Q130 178 214 196"
        fill="none"
        stroke="#fde68a"
        strokeWidth="2.5"
        strokeLinecap="round"
        opacity=".5"
      />
      <path
        d="M250 262Q340 238 432 236M30 262Q90 240 150 250"
        fill="none"
        stroke="#fde68a"
        strokeWidth="2.5"
        strokeLinecap="round"
        opacity=".35"
      />
      <Cactus x={64} y={250} />
      <Cactus x={402} y={240} s={0.7} />
      <Cactus x={330} y={282} s={1.15} />
      <Flight from={[-30, 268]} to={[520, 268]} bow={12} seconds={16}>
        <Turn at={[0, 0]} seconds={2.6}>
          <g fill="none" stroke="#a16207" strokeWidth="2" opacity=".85">
            <circle r="11" fill="#fde68a" fillOpacity=".5" />
            <circle r="6" />
            <path d="M-11 0H11M0 -11V11M-8 -8L8 8M-8 8L8 -8" />
          </g>
        </Turn>
      </Flight>
      <path d={ground(294, 284, 292, 288)} fill={C.sand} />
      <path d="M0 306Q90 294 190 304T380 302T480 299V320H0Z" fill="#f59e0b" opacity=".45" />
      <path
        d="M220 308h0M430 304h0M60 312h0"
        stroke={C.trunk}
        strokeWidth="5"
        strokeLinecap="round"
        opacity=".45"
      />
      <Oasis />
      <Twinkle from={0.7} to={0.25} seconds={5}>
        <path
          d="M118 281h34M160 285h16M128 289h20"
          stroke="#e0f2fe"
          strokeWidth="2.5"
          strokeLinecap="round"
        />
      </Twinkle>
    </Scenery>
  );
}
