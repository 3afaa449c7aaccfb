import { Fragment, useState } from "react";
import { COLORS, GHOST_BUTTON, INK, primaryButton } from "../../core/design/tokens.ts";
import { awardPoints } from "../../core/progress.ts";
import { buttonsOf, isStepper, made, newRun, type Run, steppedValue } from "./settings.ts";
import {
  type AnyLab,
  type ButtonsControl,
  LAB_AWARDS,
  type LabButton,
  type SimProps,
} from "./types.ts";

/** Plays a lab from its record. */
export function LabView({ lab, back, Shell, Stepper }: SimProps & { lab: AnyLab }) {
  const [run, setRun] = useState(() => newRun(lab, null));
  const { s, checked } = run;
  const isRight = lab.isRight(s);
  const change = (next: (s: Run["s"]) => Run["s"], anyTime = false) =>
    setRun((now) => (now.checked && !anyTime ? now : { ...now, s: next(now.s) }));
  const onCheck = () => {
    if (checked) return;
    setRun({ s, checked: true });
    const [reason, topic] = LAB_AWARDS[lab.award ?? "science"];
    if (isRight) awardPoints(2, reason, topic);
  };
  return (
    <Shell
      title={lab.title}
      prompt={lab.prompt(s)}
      status={lab.status(s, checked)}
      correct={checked && isRight}
      checked={checked}
      onCheck={onCheck}
      onNew={() => setRun((now) => newRun(lab, now))}
      back={back}
      {...(lab.subject ? { subject: lab.subject } : {})}
    >
      <div style={{ marginBottom: 10 }}>{lab.picture(s, { checked, press: change })}</div>
      {lab.controls.map((control, i) => {
        if (!isStepper(control))
          return <Buttons key={i} control={control} run={run} change={change} />;
        if (control.shown?.(s) === false) return null;
        const { moveTo, ...value } = steppedValue(control, s);
        const set = (to: number) => change((now) => moveTo(now, to));
        return <Stepper key={i} {...value} set={set} checked={checked} />;
      })}
      {lab.note && <Note text={lab.note} />}
    </Shell>
  );
}

interface ButtonsProps {
  control: ButtonsControl<Run["s"]>;
  run: Run;
  change: (next: (s: Run["s"]) => Run["s"], anyTime?: boolean) => void;
}

function Buttons({ control, run: { s, checked }, change }: ButtonsProps) {
  const lookOf = ({ chosen, colour }: LabButton<Run["s"]>) => ({
    ...(chosen?.(s) ? primaryButton() : GHOST_BUTTON),
    ...(colour ? { border: `3px solid ${made(colour, s)}` } : {}),
  });
  return (
    <div style={{ display: "flex", gap: 8, margin: "6px 0" }}>
      {buttonsOf(control, s).map((button, i) => {
        const isLocked = checked && !button.anyTime;
        const says = button.says && made(button.says, s);
        return (
          <button
            key={i}
            type="button"
            disabled={isLocked}
            aria-label={says}
            title={button.tip ?? says}
            aria-pressed={button.chosen?.(s)}
            onClick={() => change((now) => button.press(now, Math.random), button.anyTime)}
            style={{ ...lookOf(button), ...BUTTON, ...(isLocked ? { opacity: 0.6 } : {}) }}
          >
            {made(button.label, s)}
          </button>
        );
      })}
    </div>
  );
}

const BUTTON = {
  flex: "1 1 0",
  minWidth: 0,
  minHeight: 46,
  padding: "8px 6px",
  whiteSpace: "pre-line",
  lineHeight: 1.25,
} as const;

/** What a lab teaches, with its **bold** words. */
function Note({ text }: { text: string }) {
  return (
    <p
      style={{
        margin: "10px 0 0",
        textAlign: "center",
        fontSize: 13,
        lineHeight: 1.5,
        color: INK.muted,
      }}
    >
      {text.split("**").map((part, i) => (
        <Fragment key={i}>
          {i % 2 === 1 ? <strong style={{ color: COLORS.text }}>{part}</strong> : part}
        </Fragment>
      ))}
    </p>
  );
}
