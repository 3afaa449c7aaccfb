import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { CARD, COLORS } from "../../core/design/tokens.ts";

const MUTED = "rgb(122, 106, 82)";
const OWN = "rgb(13, 148, 136)";

test("high contrast strengthens the edges of a card, but for the one in a colour of its own", () => {
  const own = `3px solid ${COLORS.teal}`;
  show(
    <div className="contrast">
      <div style={CARD}>plain</div>
      <div style={{ ...CARD, borderTop: own }}>top</div>
      <div style={{ ...CARD, borderLeft: own }}>left</div>
    </div>,
  );
  const edges = ["plain", "top", "left"].map((text) => {
    const style = getComputedStyle(page.getByText(text).element());
    return [
      style.borderTopColor,
      style.borderRightColor,
      style.borderBottomColor,
      style.borderLeftColor,
    ];
  });
  expect(edges).toEqual([
    [MUTED, MUTED, MUTED, MUTED],
    [OWN, MUTED, MUTED, MUTED],
    [MUTED, MUTED, MUTED, OWN],
  ]);
});

test("with less motion, what can be pressed in a drawing stays in its place", () => {
  document.documentElement.classList.add("reduce-motion");
  show(
    <svg viewBox="0 0 100 100" width={100} height={100}>
      <g role="button" aria-label="Here" transform="translate(50 50)">
        <rect width={10} height={10} />
      </g>
    </svg>,
  );
  const drawing = document.querySelector("svg")!.getBoundingClientRect();
  const thing = page.getByRole("button").element().getBoundingClientRect();
  expect([thing.left - drawing.left, thing.top - drawing.top]).toEqual([50, 50]);
});

test("what the keyboard reaches does not stay behind the tabs", () => {
  show(
    <>
      <style>{":root { --zq-tabs: 62px; }"}</style>
      <div style={{ height: innerHeight - 50 }} />
      <button type="button">Next</button>
      <div style={{ height: innerHeight }} />
    </>,
  );
  const next = page.getByRole("button").element() as HTMLElement;
  next.focus();
  expect(next.getBoundingClientRect().bottom).toBeLessThan(innerHeight - 62);
});

test("the page stays where it is when a button of the header gets the focus", () => {
  show(
    <>
      <header className="zq-header-inner" style={{ position: "sticky", top: 0 }}>
        <button type="button">Search</button>
      </header>
      <div style={{ height: 3 * innerHeight }} />
    </>,
  );
  window.scrollTo(0, 300);
  (page.getByRole("button").element() as HTMLElement).focus();
  expect(scrollY).toBe(300);
});

test("nor does it stay behind a button that is pinned to the bottom", () => {
  show(
    <main id="zq-main">
      <div style={{ height: innerHeight - 60 }} />
      <p>
        <button type="button">Hint</button>
      </p>
      <div style={{ height: 300 }} />
      <div className="zq-pinned" style={{ position: "sticky", bottom: 0, height: 78 }} />
    </main>,
  );
  const hint = page.getByRole("button").element() as HTMLElement;
  hint.focus();
  expect(hint.getBoundingClientRect().bottom).toBeLessThanOrEqual(innerHeight - 78);
});
