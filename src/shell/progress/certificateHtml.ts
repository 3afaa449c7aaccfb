import { escapeHtml } from "../../core/text.ts";
import type { CertificateAward, CertificateScheme } from "./certificateTables.ts";

interface Paper {
  /** As style sheets call it. */
  name: string;
  /** How high a certificate 640 wide is when it fills the sheet inside its margins. */
  height: number;
}

export const A4: Paper = { name: "A4", height: 435 };
export const LETTER: Paper = { name: "letter", height: 480 };

export interface Certificate {
  /** The child's name; it may be empty. */
  name: string;
  award: CertificateAward;
  scheme: CertificateScheme;
  date: string;
  paper: Paper;
}

/** Today, as it stands on a certificate. */
export function certificateDate(now = new Date()): string {
  if (Number.isNaN(now.getTime())) return "";
  return now.toLocaleDateString("en-GB", { day: "numeric", month: "long", year: "numeric" });
}

const WIDTH = 640;
const MIDDLE = WIDTH / 2;
const INK = "#1f2937";
const GREY = "#6b7280";

/** About how wide a bold serif text is, in parts of its size; letters of other scripts count as wide. */
function widthOf(text: string): number {
  let width = 0;
  for (const letter of text) {
    if (/[ijlftrI.,'’ -]/.test(letter)) width += 0.42;
    else if (/[a-z0-9_]/.test(letter)) width += 0.6;
    else if (/[A-LN-VX-Z]/.test(letter)) width += 0.8;
    else width += 1.1;
  }
  return width;
}

interface TextStyle {
  x?: number;
  size: number;
  color?: string;
  /** Further attributes. */
  more?: string;
}

function line(text: string, y: number, { x = MIDDLE, size, color = INK, more = "" }: TextStyle) {
  return `<text x="${x}" y="${y}" font-size="${size}" fill="${color}" ${more}>${escapeHtml(text)}</text>`;
}

/** A frame of two lines, as a double border is drawn. */
function frame({ border, background }: CertificateScheme, height: number): string {
  return [1.7, 8.3]
    .map((inset, i) => {
      const box = `x="${inset}" y="${inset}" width="${WIDTH - 2 * inset}" height="${height - 2 * inset}"`;
      return `<rect ${box} rx="${14 - inset}" fill="${i === 0 ? background : "none"}" stroke="${border}" stroke-width="3.3"/>`;
    })
    .join("");
}

/** Rays of light from behind the award. */
function rays({ border }: CertificateScheme, y: number, height: number): string {
  const wedges = Array.from({ length: 18 }, (_, i) => {
    return `<path d="M0 0 L700 -61 L700 61Z" transform="rotate(${i * 20})"/>`;
  });
  return `<svg x="10" y="10" width="${WIDTH - 20}" height="${height - 20}"><g transform="translate(${MIDDLE - 10} ${y - 10})" fill="${border}" opacity="0.07">${wedges.join("")}</g></svg>`;
}

const CORNER =
  "M2 62C2 30 8 14 20 20C30 26 22 38 14 32M62 2C30 2 14 8 20 20C26 30 38 22 32 14M2 74V62M74 2H62";

function corners({ border }: CertificateScheme, height: number): string {
  const places = [
    "translate(20 20)",
    `translate(${WIDTH - 20} 20) scale(-1 1)`,
    `translate(20 ${height - 20}) scale(1 -1)`,
    `translate(${WIDTH - 20} ${height - 20}) scale(-1 -1)`,
  ];
  const drawn = places.map((place) => `<path d="${CORNER}" transform="${place}"/>`);
  return `<g fill="none" stroke="${border}" stroke-width="1.6" stroke-linecap="round">${drawn.join("")}</g>`;
}

/** Two branches of laurel that hold the award. */
function laurel({ border }: CertificateScheme, y: number): string {
  const leaves = Array.from({ length: 8 }, (_, i) => {
    const angle = 100 + i * 15;
    const size = 1 - i * 0.05;
    return [-38, 38]
      .map((tilt) => {
        const turn = `rotate(${angle}) translate(44 0) rotate(${90 + tilt}) scale(${size})`;
        return `<path d="M0 0Q7 -5.5 16 0Q7 5.5 0 0Z" transform="${turn}"/>`;
      })
      .join("");
  }).join("");
  const stem = `<path d="M-7.6 43.3A44 44 0 0 1 -36 -25.3" fill="none" stroke="${border}" stroke-width="1.4"/>`;
  const branch = stem + leaves;
  return `<g transform="translate(${MIDDLE} ${y})" fill="${border}">${branch}<g transform="scale(-1 1)">${branch}</g></g>`;
}

/** A seal with ribbons. */
function seal({ border, accent, background }: CertificateScheme, y: number): string {
  const edge = Array.from({ length: 40 }, (_, i) => {
    const angle = (i * Math.PI) / 20;
    const radius = i % 2 === 0 ? 36 : 32;
    return `${(radius * Math.cos(angle)).toFixed(1)},${(radius * Math.sin(angle)).toFixed(1)}`;
  }).join(" ");
  return `<g transform="translate(${MIDDLE} ${y})">
<path d="M-22 20L-30 62L-17 54L-8 66L0 26L8 66L17 54L30 62L22 20Z" fill="${accent}"/>
<polygon points="${edge}" fill="${border}"/>
<circle r="27" fill="${background}" stroke="${accent}" stroke-width="1.5"/>
${line("★", 14, { x: 0, size: 40, color: accent })}</g>`;
}

/** A certificate as a picture of its own: it looks the same on a phone and on paper. */
export function certificateHtml({ name, award, scheme, date, paper }: Certificate): string {
  const { height } = paper;
  const { border, accent } = scheme;
  // What a higher sheet has to spare goes above and below the name.
  const spare = (height - A4.height) / 3;
  const bold = 'font-weight="700"';
  const shown = name.trim() || "_".repeat(16);
  const nameSize = Math.min(34, 500 / widthOf(shown));
  const half = Math.max(120, (widthOf(shown) * nameSize) / 2);
  const foot = height - 64;
  const rule = (x: number) =>
    `<path d="M${x - 74} ${foot}H${x + 74}" stroke="${GREY}" stroke-width="1"/>`;
  const script = `font-family="'Segoe Script', 'Snell Roundhand', 'Dancing Script', cursive"`;
  const words = `${award.title}, awarded to ${name.trim() || "…"} ${award.line}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${height}" role="img" aria-label="${escapeHtml(words)}" font-family="Georgia, 'Times New Roman', serif" text-anchor="middle">
${frame(scheme, height)}${rays(scheme, 144 + spare, height)}${corners(scheme, height)}
${line("GLOWBITS LEARNING", 52, { size: 13, color: accent, more: `${bold} letter-spacing="3"` })}
${line(award.title, 88, { size: 30, color: accent, more: bold })}
${laurel(scheme, 144 + spare)}
${line(award.emoji, 160 + spare, { size: 46 })}
${line("This certificate is proudly awarded to", 213 + spare, { size: 14, color: GREY })}
${line(shown, 252 + spare, { size: nameSize, more: `${bold} translate="no"` })}
<path d="M${MIDDLE - half} ${262 + spare}H${MIDDLE + half}" stroke="${border}" stroke-width="2"/>
${line(award.line, 289 + spare, { size: 16, more: 'font-style="italic"' })}
${line("Glowbits", foot - 9, { x: 128, size: 20, more: script })}${rule(128)}
${line("Awarded by", foot + 18, { x: 128, size: 12.5, color: GREY })}
${seal(scheme, foot - 18)}
${line(date, foot - 9, { x: WIDTH - 128, size: 16 })}${rule(WIDTH - 128)}
${line("Date", foot + 18, { x: WIDTH - 128, size: 12.5, color: GREY })}
</svg>`;
}
