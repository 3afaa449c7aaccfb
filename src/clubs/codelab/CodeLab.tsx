import { useRef, useState } from "react";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { COLORS, GHOST_BUTTON, INPUT, touchPrimaryButton } from "../../core/design/tokens.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { reportAttempt, type StudyAttempt } from "../../core/progress.ts";
import { finishGame } from "../finishGame.ts";
import { Chip, ChipRow } from "./Chips.tsx";
import { CodeEditor } from "./CodeEditor.tsx";
import {
  type ChallengeVerdict,
  CODE_CHALLENGES,
  type CodeChallenge,
  checkChallenge,
} from "./challenges.ts";
import { DrawingPane } from "./DrawingPane.tsx";
import { CODE_EXAMPLES } from "./examples.ts";
import { KeyPad } from "./KeyPad.tsx";
import { Task, Verdict, Warning } from "./messages.tsx";
import { OutputPane } from "./OutputPane.tsx";
import { PANE_SIZE, type Painter } from "./painter.ts";
import { LONGEST_NAME, loadSavedPrograms, saveProgram } from "./savedPrograms.ts";
import { useProgram } from "./useProgram.ts";

const START = { x: PANE_SIZE / 2, y: PANE_SIZE / 2 };

function reportChallenge({ id, title }: CodeChallenge, correct: boolean): void {
  const attempt: StudyAttempt = {
    source: "hub",
    subject: "computing",
    topic: "code-lab",
    subtopic: `code-lab:${id}`,
    difficulty: "medium",
    correct,
    questionFormat: "code",
    questionText: title,
  };
  reportAttempt(attempt);
}

const READY_MADE = [
  ...CODE_EXAMPLES.map(({ code }) => code),
  ...CODE_CHALLENGES.map((c) => c.starter),
];

/** Write a program, run it, and see what it draws and prints. */
export function CodeLab({ back }: { back: () => void }) {
  const [code, setCode] = useState(READY_MADE[0] as string);
  const [putAside, setPutAside] = useState<string | null>(null);
  const [challenge, setChallenge] = useState<CodeChallenge | null>(null);
  const [verdict, setVerdict] = useState<ChallengeVerdict | null>(null);
  /** The program that the verdict is about. */
  const [judged, setJudged] = useState("");
  const [solved, setSolved] = useState<ReadonlySet<string>>(new Set());
  const [name, setName] = useState("");
  const [saves, setSaves] = useState(loadSavedPrograms);
  const [isNotSaved, setNotSaved] = useState(false);
  const pane = useRef<HTMLDivElement>(null);
  const painter = useRef<Painter>(null);
  const program = useProgram(painter);

  /** Puts a program in the editor. What the child wrote and did not save can be had back. */
  const open = (next: string) => {
    const isKept = [...READY_MADE, ...Object.values(saves), "", next].includes(code);
    if (!isKept) setPutAside(code);
    else if (next === putAside) setPutAside(null);
    setCode(next);
    program.forgetError();
  };

  const change = (next: string) => {
    setCode(next);
    setNotSaved(false);
  };

  const choose = (chosen: CodeChallenge) => {
    setVerdict(null);
    if (chosen === challenge) return setChallenge(null);
    setChallenge(chosen);
    open(chosen.starter);
  };

  const runAndReport = () => {
    const { result, out, draw } = program.run(code);
    if (!challenge) {
      if (result.ok) finishGame({ once: true, ref: "codelab-run" });
      const { events } = result;
      if (events && (events.keys.size > 0 || events.click)) pane.current?.focus();
      else pane.current?.scrollIntoView({ block: "nearest" });
      return;
    }
    const { pass, why } = checkChallenge(challenge, { res: result, out, draw, start: START });
    setVerdict({ pass, why });
    setJudged(code);
    pane.current?.scrollIntoView({ block: "nearest" });
    reportChallenge(challenge, pass);
    if (!pass) return;
    setSolved(new Set([...solved, challenge.id]));
    celebrate();
    finishGame({ once: true, ref: `codelab-challenge-${challenge.id}` });
  };

  const save = () => {
    const isSaved = saveProgram(name, code);
    setNotSaved(!isSaved);
    if (!isSaved) return;
    setName("");
    setSaves(loadSavedPrograms());
    celebrate();
  };

  const { error, lines } = program;
  return (
    <ScreenFrame title="💻 Code Lab" theme="code" back={back}>
      <p style={{ margin: "0 0 14px", lineHeight: 1.5 }}>
        {"Write a program, press "}
        <strong>Run</strong>
        {", and watch it draw & print. Try an example, then change it!"}
      </p>
      <ChipRow heading="🎯 Challenges">
        {CODE_CHALLENGES.map((row) => (
          <Chip key={row.id} isChosen={row === challenge} onClick={() => choose(row)}>
            {`${solved.has(row.id) ? "✅ " : ""}${row.title}`}
          </Chip>
        ))}
      </ChipRow>
      {challenge && <Task challenge={challenge} />}
      <Verdict verdict={verdict} isNews={code === judged} />
      <ChipRow heading="Examples to play with">
        {CODE_EXAMPLES.map((example) => (
          <Chip
            key={example.name}
            onClick={() => {
              setChallenge(null);
              setVerdict(null);
              open(example.code);
            }}
          >
            {example.name}
          </Chip>
        ))}
      </ChipRow>
      {putAside !== null && (
        <button
          type="button"
          onClick={() => open(putAside)}
          style={{ ...GHOST_BUTTON, minHeight: 44, marginBottom: 10 }}
        >
          ↩ Bring back my program
        </button>
      )}
      <CodeEditor code={code} hasError={error !== null} onChange={change} />
      <ProgramBar name={name} setName={setName} run={runAndReport} save={save} />
      {isNotSaved && (
        <Warning>
          Your program was not saved: this device has no room for it. It is still in the editor.
        </Warning>
      )}
      {error && <Warning>{`⚠️ ${error.msg}${error.line ? ` (line ${error.line})` : ""}`}</Warning>}
      <div style={{ display: "grid", gridTemplateColumns: "1fr 1fr", gap: 10, marginBottom: 16 }}>
        <DrawingPane
          pane={pane}
          painter={painter}
          onKey={program.pressKey}
          onClick={program.click}
        />
        <OutputPane lines={lines} />
      </div>
      <KeyPad keys={program.keys} press={program.pressKey} />
      {Object.keys(saves).length > 0 && (
        <ChipRow heading="📂 My programs">
          {Object.entries(saves).map(([saved, text]) => (
            <Chip key={saved} onClick={() => open(text)}>
              {saved}
            </Chip>
          ))}
        </ChipRow>
      )}
    </ScreenFrame>
  );
}

interface ProgramBarProps {
  /** What the program is saved as. */
  name: string;
  setName: (name: string) => void;
  run: () => void;
  save: () => void;
}

function ProgramBar({ name, setName, run, save }: ProgramBarProps) {
  return (
    <div style={{ display: "flex", gap: 8, margin: "10px 0" }}>
      <button
        type="button"
        onClick={run}
        style={{ ...touchPrimaryButton(COLORS.success), flex: 2, padding: "10px 6px" }}
      >
        ▶ Run
      </button>
      <input
        aria-label="Name of your program"
        placeholder="name…"
        maxLength={LONGEST_NAME}
        value={name}
        onInput={({ currentTarget }) => setName(currentTarget.value)}
        style={{ ...INPUT, flex: 1, minWidth: 0, width: 0 }}
      />
      <button
        type="button"
        onClick={save}
        style={{ ...GHOST_BUTTON, flex: 1, minHeight: 44, padding: "10px 6px" }}
      >
        💾 Save
      </button>
    </div>
  );
}
