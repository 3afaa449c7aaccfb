import type { ReactNode } from "react";
import { pressable } from "../../../core/access/pressable.ts";
import { SAYS_ITSELF } from "../../../core/media/audioFirst.ts";
import { speak } from "../../../core/media/speech.ts";

interface SpeakWordProps {
  says: string;
  /** What pressing it does. */
  label: string;
  children?: ReactNode;
}

/** A part of a question that is read aloud when it is pressed. */
export function SpeakWord({ says, label, children }: SpeakWordProps) {
  return (
    // The name replaces what is inside: without the words nobody could listen to the question itself.
    <div
      {...pressable(() => speak(says), { label: `${label}: ${says}` })}
      {...SAYS_ITSELF}
      // Touch screens make it 44 pixels high, and the margins inside would no longer count.
      style={{ display: "flow-root", cursor: "pointer" }}
    >
      {children}
    </div>
  );
}
