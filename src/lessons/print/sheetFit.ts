import type { Paper } from "./paper.ts";

/** Letters that are smaller than this are hard to read for a child. */
const SMALLEST = 0.85;

/** The blocks that begin a new page. None is split, and what is higher than a page has one to itself. */
function pageStarts(heights: number[], page: number): number[] {
  const starts: number[] = [];
  let left = 0;
  heights.forEach((height, i) => {
    if (i === 0 || height > left) {
      starts.push(i);
      left = page;
    }
    left -= height;
  });
  return starts;
}

interface SheetFit {
  zoom: number;
  /** The block that goes on to the last page, to keep the last one company; null for none. */
  moved: number | null;
}

/** A block alone on the last page is drawn up by smaller letters, or another one goes along. */
export function sheetFit(heights: number[], page: number): SheetFit {
  const last = heights.length - 1;
  const starts = pageStarts(heights, page);
  if (last === 0 || starts.at(-1) !== last) return { zoom: 1, moved: null };
  for (const zoom of [0.95, 0.9, SMALLEST]) {
    if (pageStarts(heights, page / zoom).length < starts.length) return { zoom, moved: null };
  }
  const isRoom = heights[last - 1]! + heights[last]! <= page;
  // The page that it leaves must not be left with a single block either.
  const isFromMany = last - 1 - starts.at(-2)! >= 2;
  return { zoom: 1, moved: isRoom && isFromMany ? last - 1 : null };
}

const BLOCKS = ".pp-item, .pp-ms, .pp-thin";

/** Fits the sheets of a document that is laid out in a frame of any size. */
export function fitSheets(sheets: Document, { room }: Paper): void {
  for (const sheet of sheets.querySelectorAll<HTMLElement>(".pp-sheet")) {
    const blocks = [...sheet.querySelectorAll<HTMLElement>(BLOCKS)];
    if (blocks.length < 2) continue;
    // As wide as on paper, without the edges of the preview.
    sheet.style.cssText = `width:${room.w}px;max-width:none;padding:0`;
    const { top, bottom } = sheet.getBoundingClientRect();
    const tops = blocks.map((block) => block.getBoundingClientRect().top);
    sheet.style.cssText = "";
    // The head belongs to the first block, and the foot to the last one.
    const ends = [...tops.slice(1), bottom];
    const heights = ends.map((end, i) => end - (i === 0 ? top : tops[i]!));
    if (sheet.querySelector(".pp-passage")) {
      // A text stays beside its question. Only what is longer than a page goes on on the next one.
      blocks.forEach((block, i) => {
        if (heights[i]! <= room.h) block.style.breakInside = "avoid";
      });
      continue;
    }
    const { zoom, moved } = sheetFit(heights, room.h);
    if (zoom < 1) sheet.style.setProperty("zoom", String(zoom));
    if (moved !== null) blocks[moved]!.style.breakBefore = "page";
  }
}
