import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { CARD, INK, TYPE_SCALE } from "../../../core/design/tokens.ts";
import { INTRO } from "../parts.tsx";

/** What the curriculum of England asks for, and where a child practises it here. */
const CURRICULUM_MAP: { ks: string; points: { aim: string; here: string }[] }[] = [
  {
    ks: "KS1",
    points: [
      {
        aim: "Understand what algorithms are; create and debug simple programs",
        here: "Path puzzles · Debug it",
      },
      {
        aim: "Use logical reasoning to predict the behaviour of simple programs",
        here: "Path puzzles · Decision maze",
      },
      {
        aim: "Use technology purposefully to create, organise and store content",
        here: "Code Lab",
      },
    ],
  },
  {
    ks: "KS2",
    points: [
      {
        aim: "Design, write and debug programs that accomplish specific goals",
        here: "Loop puzzles · Debug it · Code Lab",
      },
      {
        aim: "Use sequence, selection and repetition in programs; work with variables",
        here: "Loop puzzles · Decision maze (selection)",
      },
      {
        aim: "Use logical reasoning to detect and correct errors in algorithms",
        here: "Debug it",
      },
    ],
  },
  {
    ks: "KS3",
    points: [
      {
        aim: "Use two or more programming languages to solve problems; use selection and iteration",
        here: "Concepts course · Decision maze",
      },
      {
        aim: "Understand simple Boolean logic and how it is used in programming",
        here: "Coding quiz · Decision maze",
      },
      {
        aim: "Understand how data of various types can be represented (e.g. binary)",
        here: "Coding quiz",
      },
    ],
  },
];

export function ComputingMap({ back }: { back: () => void }) {
  return (
    <ScreenFrame title="🗺️ Computing map" theme="code" back={back}>
      <FreshPart label="Activity">
        <p style={INTRO}>
          How our coding activities cover the England Computing National Curriculum, key stage by
          key stage.
        </p>
        {CURRICULUM_MAP.map(({ ks, points }) => (
          <section key={ks}>
            <h2 style={{ ...TYPE_SCALE.heading, color: INK.teal, textTransform: "uppercase" }}>
              {ks}
            </h2>
            {points.map(({ aim, here }) => (
              <div key={aim} style={{ ...CARD, padding: 14, marginBottom: 8, lineHeight: 1.45 }}>
                {aim}
                <div
                  style={{ marginTop: 4, fontWeight: 700, color: INK.primary }}
                >{`✓ ${here}`}</div>
              </div>
            ))}
          </section>
        ))}
      </FreshPart>
    </ScreenFrame>
  );
}
