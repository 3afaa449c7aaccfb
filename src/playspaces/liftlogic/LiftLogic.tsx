import { useRef, useState } from "react";
import { Sketch } from "../../core/canvas/Sketch.tsx";
import { useFrames } from "../../core/canvas/useFrames.ts";
import { COLORS, INK, TYPE_SCALE } from "../../core/design/tokens.ts";
import { CodeBox } from "../frame/CodeBox.tsx";
import { Bench, Choice, Panel, Press, Readings, Row } from "../frame/parts.tsx";
import { TaskPanel } from "../frame/TaskPanel.tsx";
import { useKept } from "../frame/useKept.ts";
import { averageWait, live, longestWait, openBuilding } from "./building.ts";
import { PLACE_NAMES, parseLifts, type Rules, TEST_NAMES } from "./language.ts";
import { paintBuilding } from "./paintBuilding.ts";
import { PLANS, type PlanName } from "./plans.ts";
import { TASKS } from "./tasks.ts";

/** People get in, and never out again: the first thing to mend. */
const START = `# Of all lines, the first
# that can be done is done.
go to nearest call
`;

const LIFTS =
  /(?<note>#.*)|\b(?<word>if|and|or|not|go to|wait|is)\b|\b(?<number>\d+)\b|\b(?<name>nearest|free|oldest|busiest|next|call|wish|stop|up|down|top|bottom|full|empty|called|going|inside|waiting at|waiting|floor|lift)\b/gi;

const SPEEDS = [
  [0, "Pause"],
  [1, "Normal"],
  [6, "Fast"],
] as const;

const BUILDINGS = Object.entries(PLANS).map(([id, { name }]) => [id as PlanName, name] as const);

function readRules(program: string): Rules {
  const parsed = parseLifts(program);
  return "rules" in parsed ? parsed.rules : [];
}

/** The lifts of a building, which do what the child's program says. */
export function LiftLogic() {
  const [program, setProgram] = useKept("liftlogic program", START);
  const [plan, setPlan] = useState<PlanName>("house");
  const [speed, setSpeed] = useState(1);
  const [rules, setRules] = useState(() => readRules(program));
  const [mistake, setMistake] = useState<{ error: string; line: number } | null>(null);
  const building = useRef(openBuilding(PLANS[plan]));
  const [, showReadings] = useState(0);

  const isWide = innerWidth > 900;
  const size = { width: isWide ? 640 : 400, height: isWide ? 440 : 400 };

  useFrames(speed > 0, (seconds) => {
    live(building.current, rules, seconds * speed);
    // The numbers change once a second; the picture draws itself.
    showReadings(Math.floor(building.current.time));
  });
  const startAgain = (name: PlanName) => {
    setPlan(name);
    building.current = openBuilding(PLANS[name]);
    showReadings(-1);
  };
  const apply = () => {
    const parsed = parseLifts(program);
    if ("error" in parsed) return setMistake(parsed);
    setMistake(null);
    setRules(parsed.rules);
    startAgain(plan);
  };
  const { carried, queues, lifts } = building.current;
  const waiting = queues.reduce((sum, queue) => sum + queue.length, 0);
  return (
    <Bench
      side={420}
      stage={
        <Panel>
          <Sketch
            {...size}
            label={`${PLANS[plan].name}: ${waiting} people wait, ${lifts.length === 1 ? "1 lift runs" : `${lifts.length} lifts run`}`}
            isMoving={speed > 0}
            draw={(pen) => paintBuilding(pen, building.current, size)}
          />
          <Choice label="Speed" options={SPEEDS} value={speed} set={setSpeed} />
          <Choice label="Building" options={BUILDINGS} value={plan} set={startAgain} />
          <div style={{ display: "flex", flexWrap: "wrap", gap: "4px 18px", fontSize: 14.5 }}>
            {[
              ["Arrived", carried],
              ["Waiting", waiting],
              ["Average wait", `${averageWait(building.current).toFixed(1)} s`],
              ["Longest wait", `${Math.ceil(longestWait(building.current))} s`],
            ].map(([name, value]) => (
              <span key={name} style={{ ...TYPE_SCALE.num, color: INK.muted }}>
                {name} <strong style={{ color: COLORS.text }}>{value}</strong>
              </span>
            ))}
          </div>
        </Panel>
      }
    >
      <Panel title="Program of every lift">
        <CodeBox
          label="Program"
          value={program}
          set={setProgram}
          run={apply}
          language={LIFTS}
          badLine={mistake?.line}
          lines={6}
        />
        <Row>
          <Press isMain onClick={apply}>
            Apply
          </Press>
          <span role="status" style={{ flex: 1, fontSize: 14.5, color: INK.danger }}>
            {mistake && `Line ${mistake.line}: ${mistake.error}`}
          </span>
        </Row>
      </Panel>
      <TaskPanel tasks={TASKS} state={rules} />
      <Words />
    </Bench>
  );
}

/** All that can be said to a lift. A call is where people wait; a wish is where those inside want to go. */
function Words() {
  return (
    <Panel title="What a lift understands">
      <Readings
        rows={[
          ["A call", "people wait there"],
          ["A wish", "people inside want to go there"],
          ["A stop", "a call or a wish"],
        ]}
      />
      <p style={TEXT}>
        <strong>go to</strong> {PLACE_NAMES.join(" · ")} · 3
      </p>
      <p style={TEXT}>
        <strong>if</strong> {TEST_NAMES.join(" · ")} · not full · waiting at 0 &gt; 3 · inside &lt;
        2 · floor is 5 · lift is 1, <strong>go to</strong> …
      </p>
    </Panel>
  );
}

const TEXT = { margin: 0, fontSize: 14, lineHeight: 1.6 } as const;
