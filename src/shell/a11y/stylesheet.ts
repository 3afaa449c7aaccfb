import { alpha } from "../../core/design/colour.ts";
import { COLORS, INK } from "../../core/design/tokens.ts";

/** The colour overlays that ease visual stress. */
export const OVERLAY_COLOURS = {
  cream: "#fbf3df",
  blue: "#e7f0fb",
  rose: "#fbecef",
  green: "#e9f6ec",
};

const PRESSABLE = `button, [role="button"]`;
/** Things in a drawing have their place by their transform: nothing here may take that from them. */
const BUTTONS = `button, [role="button"]:where(:not(svg *))`;

/**
 * The edges of cards, buttons and fields are see-through, or `COLORS.border`. White ones lie on strong
 * colours.
 */
const FAINT_EDGE = `.contrast :is([style*="solid rgba("], [style*="dashed rgba("],
  [style*="border-color: rgba("], [style*="solid rgb(239, 228, 210)"]
  ):not([style*="rgba(255"], [style*=") rgb("])`;

/** Cards with one edge in a colour of its own, which stays: the top, or the left one. */
const FAINT_BELOW = `.contrast [style*="border-color: rgb("][style*=") rgba("]`;
const FAINT_BESIDE = `.contrast [style*="border-color: rgba("][style*=") rgb("]`;

/** What the child chose: fonts, sizes, contrast, calm. It wins over the screens' own styles. */
const ACCESS = `
.dys * { font-family: "Comic Sans MS", "Trebuchet MS", Verdana, sans-serif !important;
  letter-spacing: .035em; word-spacing: .08em; line-height: 1.7 !important; }
.lexend * { font-family: Lexend, "Atkinson Hyperlegible", system-ui, sans-serif !important;
  letter-spacing: .01em; word-spacing: .06em; line-height: 1.65 !important; }
html.big { font-size: 118% !important; }
/* The screens' sizes are in pixels, so the whole page grows; texts without a size grow only once. */
html.big body { zoom: 1.18; font-size: 84.75%; }
html.contrast { filter: contrast(1.22) saturate(1.05); }
${FAINT_EDGE}, .contrast .zq-qcard { border-color: ${COLORS.muted} !important; }
${FAINT_BELOW} { border-inline-color: ${COLORS.muted} !important;
  border-bottom-color: ${COLORS.muted} !important; }
${FAINT_BESIDE} { border-block-color: ${COLORS.muted} !important;
  border-right-color: ${COLORS.muted} !important; }
.contrast .zq-map { stroke: ${COLORS.text}; }
.reduce-motion *, .reduce-motion *::before, .reduce-motion *::after,
.focus *, .focus *::before, .focus *::after { animation-duration: .001ms !important;
  animation-delay: 0s !important; animation-iteration-count: 1 !important; transition-duration: .001ms !important;
  scroll-behavior: auto !important; }
${Object.entries(OVERLAY_COLOURS)
  .map(
    ([id, colour]) =>
      `.tint-${id} body, .tint-${id} .zq-ground { background: ${colour} !important; }`,
  )
  .join("\n")}
.focus body, .focus .zq-ground { background: #f7f7f5 !important; }
#zq-ruler { position: fixed; left: 0; right: 0; height: 38px; transform: translateY(-50%);
  background: rgba(40,80,160,.10); border: solid rgba(40,80,160,.35); border-width: 1px 0;
  pointer-events: none; z-index: 9998; }
`;

const RESPONSIVE = `
* { -webkit-tap-highlight-color: transparent; }
html, body, #root { max-width: 100%; overflow-x: clip; }
img, svg, video, iframe, table { max-width: 100%; }
/* A last word never stands alone on its line. */
p { text-wrap: pretty; }
/* Header and tabs stand above and below the screen; the tabs are at their highest for young children. */
#zq-main .zq-ground { min-height: calc(100dvh - 144px) !important; }
@media (pointer: coarse) {
  ${PRESSABLE}, a[onclick], input, select, textarea { min-height: 44px; }
  input[type="checkbox"], input[type="radio"] { min-height: 0; }
}
@media (max-width: 640px) {
  .zq-page { padding: 16px 12px 56px !important; }
  .zq-header-inner { padding: 10px 12px !important; }
  h1 { font-size: 26px !important; }
  h2 { font-size: 22px !important; }
  .zq-banner-title { font-size: 18.5px !important; }
  .zq-banner-title, .zq-banner-blurb { white-space: normal !important; }
}
@media (max-width: 500px) { .zq-hide-sm { display: none !important; } }
@media (max-width: 400px) { .zq-header-inner { padding: 8px 10px !important; } }
`;

const INTERACTION = `
.zq-skip { position: fixed; top: 8px; left: 8px; z-index: 10000; padding: 12px 18px;
  border-radius: 999px; background: ${COLORS.accent}; color: #fff; font-weight: 700; }
.zq-skip:not(:focus) { width: 1px; height: 1px; padding: 0; overflow: hidden; clip-path: inset(50%); }
${PRESSABLE}, input, select, textarea, a { transition: background .14s, border-color .14s,
  box-shadow .14s, filter .12s, color .12s, transform .05s; }
/* On a touch screen the last place that was tapped counts as hovered: the next question's button there
   would look chosen. */
@media (hover: hover) {
  :is(${PRESSABLE}):not(:disabled, [aria-disabled="true"]):hover { filter: brightness(.97); }
}
:is(${BUTTONS}):not(:disabled, [aria-disabled="true"]):active { transform: translateY(1px); }
svg [role="button"] { transition-property: filter; }
:focus:not(:focus-visible) { outline: none; }
/* Header and tabs lie over the page: what the keyboard reaches must not come to rest behind them. */
html { scroll-padding: 72px 0 calc(var(--zq-tabs, 0px) + 8px); }
/* The header is always in sight: for its own buttons the page would jump up. */
.zq-header-inner * { scroll-margin: -72px 0 72px; }
/* Nor may it come to rest behind a button that is pinned below it. */
#zq-main :has(~ .zq-pinned) * { scroll-margin-bottom: 74px; }
:focus-visible { outline: 2px solid ${COLORS.primary}; outline-offset: 2px; border-radius: 6px; }
/* A screen that has just come up has the focus as a whole: a ring around everything would point at nothing. */
#zq-main:focus-visible { outline: none; }
/* The next thing to do and a banner's way back lie on strong colours, where blue is lost. */
.zq-next-up :focus-visible, button:has(+ div .zq-banner-title):focus-visible { outline-color: #fff; }
input:focus-visible, textarea:focus-visible, select:focus-visible {
  border-color: ${COLORS.primary} !important;
  box-shadow: 0 0 0 3px ${alpha(COLORS.primary, 0.18)} !important; outline: none; }
input:placeholder-shown { text-overflow: ellipsis; }
::placeholder { color: ${INK.dim}; opacity: 1; font-weight: 500; }
.reduce-motion :is(${BUTTONS}, input) { transition: none !important; transform: none !important; }
`;

const QUESTION_CARD = `
@keyframes zq-enter { from { opacity: 0; transform: translateY(7px); } }
@keyframes zq-pop { 0% { transform: scale(.82); } 55% { transform: scale(1.12); } }
@keyframes zq-shake { 20% { transform: translateX(-5px); } 40% { transform: translateX(5px); }
  60% { transform: translateX(-3px); } 80% { transform: translateX(3px); } }
@keyframes zq-sheen { from { background-position: -140% 0; } to { background-position: 240% 0; } }
.zq-qcard { animation: zq-enter .34s cubic-bezier(.22,.61,.36,1); }
.zq-opt { animation: zq-enter .3s cubic-bezier(.22,.61,.36,1) backwards; }
@media (hover: hover) {
  .zq-opt:not(:disabled, [aria-disabled="true"]):hover { transform: translateY(-1px);
    box-shadow: 0 4px 12px rgba(74,52,22,.1); }
}
.zq-opt:not(:disabled, [aria-disabled="true"]):active { transform: scale(.995); }
.zq-pop { animation: zq-pop .38s; }
.zq-shake { animation: zq-shake .4s; }
.zq-strip-energy { background-size: 220% 100% !important; animation: zq-sheen 2.4s linear infinite; }
`;

export const A11Y_STYLESHEET = ACCESS + RESPONSIVE + INTERACTION + QUESTION_CARD;
