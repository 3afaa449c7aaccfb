import { afterEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { setRegion, updateKid } from "../../core/session.ts";
import { Certificates } from "./Certificates.tsx";

const button = (name: string) => page.getByRole("button", { name });
const name = page.getByLabelText("Child's name");
const preview = page.getByRole("img", { name: /awarded to/ });
const back = () => {};

afterEach(() => vi.restoreAllMocks());

/** Catches the page that would be printed. */
function catchPrint() {
  const sheet = { write: vi.fn(), close: vi.fn() };
  vi.spyOn(window, "open").mockReturnValue({ document: sheet } as unknown as Window);
  return () => new DOMParser().parseFromString(sheet.write.mock.lastCall?.[0], "text/html");
}

test("the child's own certificate is shown, changed and printed as it is shown", async () => {
  updateKid({ name: "Amber" });
  const printed = catchPrint();
  show(<Certificates back={back} />);
  await expect.element(preview).toHaveTextContent("Amber");
  await button("Reading Star").click();
  await button("Purple").click();
  await expect.element(preview).toHaveTextContent("for brilliant reading");
  await button("🖨️ Print / Save certificate").click();
  expect(printed().title).toBe("Reading Star — Amber");
  expect(printed().querySelector("svg")?.outerHTML).toBe(preview.element().outerHTML);
  expect(printed().querySelector("rect")?.getAttribute("stroke")).toBe("#9333ea");
});

test("only what is chosen has an edge of its own", async () => {
  show(<Certificates back={back} />);
  const edge = (choice: string) => getComputedStyle(button(choice).element()).border;
  await button("Reading Star").click();
  await button("Purple").click();
  await vi.waitFor(() => expect(edge("Gold")).toBe(edge("Blue")));
  expect(edge("Certificate of Achievement")).toBe(edge("Super Streak"));
  expect(edge("Reading Star")).not.toBe(edge("Super Streak"));
});

test("a name is only ever text, and no longer than the line", async () => {
  const printed = catchPrint();
  show(<Certificates back={back} />);
  await expect.element(preview).toHaveTextContent("_".repeat(16));
  await button("🖨️ Print / Save certificate").click();
  expect(printed().title).toBe("Certificate of Achievement — certificate");

  const wild = `<img src=x onerror="a"> & Co`;
  await userEvent.type(name, `${wild} and many more`);
  await expect.element(name).toHaveValue(wild);
  await expect.element(preview).toHaveTextContent(wild);
  await button("🖨️ Print / Save certificate").click();
  expect(printed().title).toBe(`Certificate of Achievement — ${wild}`);
  expect([document, printed()].map((place) => place.querySelector("img"))).toEqual([null, null]);
});

test("a blocked window is told; in the United States it is their paper", async () => {
  setRegion("us");
  const opened = vi.spyOn(window, "open").mockReturnValue(null);
  show(<Certificates back={back} />);
  await button("🖨️ Print / Save certificate").click();
  await expect.element(page.getByText(/^Allow pop-ups to print/)).toBeVisible();

  opened.mockRestore();
  const printed = catchPrint();
  await button("🖨️ Print / Save certificate").click();
  expect(printed().querySelector("style")?.textContent).toContain("size: letter landscape");
  expect(page.getByText(/^Allow pop-ups to print/).query()).toBeNull();
});
