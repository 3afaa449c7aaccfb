import { LabPicker } from "../frame/LabPicker.tsx";
import { LabView } from "../frame/LabView.tsx";
import { Stepper } from "../frame/Stepper.tsx";
import type { AnyLab, LabPickerRow } from "../frame/types.ts";
import { arrayBuilder } from "./arrayBuilder.tsx";
import { baseTen } from "./baseTen.tsx";
import { fractionBar } from "./fractionBar.tsx";
import { lineGrapher } from "./lineGrapher.tsx";
import { MathsShell } from "./MathsShell.tsx";
import { numberLine } from "./numberLine.tsx";

const TOOLS: [tool: AnyLab, emoji: string, title: string, subtitle: string][] = [
  [numberLine, "📏", "Number line", "Place & jump"],
  [fractionBar, "🍫", "Fraction bar", "Shade the parts"],
  [baseTen, "🔢", "Base-ten blocks", "Build numbers"],
  [arrayBuilder, "▦", "Array builder", "See times tables"],
  [lineGrapher, "📈", "Line grapher", "Drag m & c to fit"],
];

const VISUAL_MATHS_TOOLS = TOOLS.map(
  ([tool, emoji, title, subtitle]): LabPickerRow => ({
    id: tool.id,
    emoji,
    title,
    subtitle,
    view: ({ back }) => <LabView lab={tool} back={back} Shell={MathsShell} Stepper={Stepper} />,
  }),
);

/** Five models of school maths to work with. */
export function VisualMathsLab({ back }: { back: () => void }) {
  return (
    <LabPicker
      title="🧮 Visual Maths Lab"
      line="Pick a tool. Move the model to solve the problem — see how the maths works!"
      rows={VISUAL_MATHS_TOOLS}
      back={back}
    />
  );
}
