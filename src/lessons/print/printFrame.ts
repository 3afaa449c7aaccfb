import { tellDocument } from "../../core/ownWords.ts";

/** The frame needs a moment to lay its sheets out. */
const PRINT_AFTER_MS = 60;
/** Some browsers never say that they have printed. */
const REMOVE_AFTER_MS = 60_000;

const BLOCKED =
  "Your browser did not let this page print. Allow printing and pop-ups for it and try again.";

function printAndRemove(frame: HTMLIFrameElement, prepare: (sheets: Document) => void): void {
  const sheets = frame.contentWindow;
  // Before printing starts: some browsers have printed when print() returns.
  sheets?.addEventListener("afterprint", () => frame.remove(), { once: true });
  setTimeout(() => frame.remove(), REMOVE_AFTER_MS);
  try {
    if (!sheets) throw new Error("The frame has no window");
    tellDocument(sheets.document);
    prepare(sheets.document);
    sheets.focus();
    sheets.print();
  } catch {
    frame.remove();
    alert(BLOCKED);
  }
}

/** Prints a document of its own beside the page, which stays as it is. */
export function printInFrame(source: string, prepare: (sheets: Document) => void): void {
  const frame = document.createElement("iframe");
  frame.title = "print";
  frame.setAttribute("aria-hidden", "true");
  frame.style.cssText =
    "position:fixed;right:0;bottom:0;width:0;height:0;border:0;opacity:0;pointer-events:none";
  frame.srcdoc = source;
  const print = () => setTimeout(printAndRemove, PRINT_AFTER_MS, frame, prepare);
  frame.addEventListener("load", print, { once: true });
  document.body.append(frame);
}
