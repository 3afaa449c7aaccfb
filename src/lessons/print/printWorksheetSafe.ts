import type { printWorksheet } from "./printWorksheet.ts";

/** Prints a worksheet; the printer is fetched when it is first needed. */
export async function printWorksheetSafe(...args: Parameters<typeof printWorksheet>) {
  let printer: typeof import("./printWorksheet.ts");
  try {
    printer = await import("./printWorksheet.ts");
  } catch {
    alert("Couldn't load the worksheet printer — check your connection and try again.");
    return;
  }
  await printer.printWorksheet(...args);
}
