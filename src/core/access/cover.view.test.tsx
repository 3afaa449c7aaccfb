import { type ReactNode, useState } from "react";
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { serveApi, show } from "../../../tests/view.tsx";
import { Dialog } from "./Dialog.tsx";
import { PageFrame } from "./PageFrame.tsx";

const TABS = 60;
const atFoot = (zIndex: number, bottom: number) =>
  ({ position: "fixed", right: 0, bottom, left: 0, height: TABS, zIndex }) as const;

function App({ layer }: { layer: (close: () => void) => ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  const [isLate, setLate] = useState(false);
  return (
    <>
      <style>{`:root { --zq-tabs: ${TABS}px; }`}</style>
      <main>
        <button type="button" onClick={() => setOpen(true)}>
          Open
        </button>
      </main>
      <nav style={atFoot(90, 0)}>
        <button type="button">Tabs</button>
      </nav>
      {isLate && (
        <div role="status" style={atFoot(900, TABS)}>
          <button type="button">Notice</button>
        </div>
      )}
      {isOpen && layer(() => setOpen(false))}
      {isOpen && <i ref={() => void setTimeout(setLate, 50, true)} />}
    </>
  );
}

const game = (zIndex: number) => (close: () => void) => (
  <Dialog label="Game" onClose={close} backdrop={{ zIndex }}>
    <button type="button">Play</button>
  </Dialog>
);

test.each([
  ["a dialog", game(1000), []],
  ["a game, above which a notice comes up", game(150), ["Notice"]],
  [
    "a page in a frame, below which the tabs stay free",
    (close: () => void) => (
      <PageFrame address="/lab" title="Lab" back="← Back" missing="None" close={close} />
    ),
    ["Tabs"],
  ],
])("%s: nothing that is hidden can be reached", async (_, layer, free) => {
  serveApi({ "HEAD /lab": {} });
  show(<App layer={layer} />);
  const open = page.getByRole("button", { name: "Open" });
  await expect.element(open).toBeVisible();
  open.element().closest("div")!.id = "root";
  await open.click();
  const buttons = () => [...document.querySelectorAll("#root button")];
  await expect.poll(() => buttons().length).toBe(3);
  const reached = () =>
    buttons()
      .filter((button) => !button.closest("[inert]"))
      .map(({ textContent }) => textContent);
  await expect.poll(reached).toEqual(free);
  await expect.poll(() => document.activeElement?.closest("[role=dialog]")).toBeTruthy();

  await userEvent.keyboard("{Escape}");
  await expect.element(open).toHaveFocus();
  expect(reached()).toHaveLength(3);
});
