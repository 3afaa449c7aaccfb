import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { refuse, serveApi, show } from "../../../tests/view.tsx";
import { loadFeatures } from "../../core/features.ts";
import { endSession } from "../../core/session.ts";
import { SubjectBrowser } from "./SubjectBrowser.tsx";

const button = (name: string | RegExp) => page.getByRole("button", { name });

const add = { id: "add", label: "Adding", year: 5, emoji: "➕", standardCode: "Year 5 · 5C1" };
const surds = { id: "surds", label: "Surds", year: 5, tier: "higher" };
const roots = { id: "roots", label: "Roots", year: 0 };
const subjects = [
  { subject: "maths", strands: [{ strand: "Number", standard: "The plan", skills: [add, surds] }] },
  { subject: "11plus", strands: [{ strand: "Verbal", skills: [roots] }] },
];
const REPLIES = {
  "GET /catalog": { region: "uk", subjects },
  "GET /kid/skill-levels": { add: 2 },
  "GET /kid/today": {},
};

afterEach(async () => {
  vi.restoreAllMocks();
  // The catalogue is kept for the page, and the switches too.
  endSession();
  serveApi({ "GET /config": {} });
  await loadFeatures();
});

const toMaths = async () => {
  await button(/^Key Stage 2/).click();
  await button(/^Year 5/).click();
  await button(/^Maths/).click();
};

test("a child finds a subject, practises a topic or all of it, and tests it", async () => {
  serveApi(REPLIES);
  const go = vi.fn();
  show(<SubjectBrowser kid={null} go={go} />);
  await button(/^Key Stage 2/).click();
  await expect.element(button(/^Year 4/)).toHaveTextContent("0 subjects");
  await button(/^Year 5/).click();
  await expect.element(button(/^Maths/)).toHaveTextContent("2 topics");
  await button(/^Maths/).click();
  await expect.element(page.getByText("📋 The plan")).toBeVisible();
  await expect.element(button(/^Strong — practising.*Adding 5C1$/)).toBeVisible();
  await button("Foundation").click();
  expect(button(/Surds/).query()).toBeNull();
  const edgeOf = (name: RegExp) => getComputedStyle(button(name).element()).borderColor;
  await expect.poll(() => edgeOf(/^All$/)).toBe(edgeOf(/^Higher$/));

  await button(/^Practice all/).click();
  await button(/Adding/).click();
  await button(/^Take a test/).click();
  const place = { subject: "maths", strand: "Number" };
  expect(go.mock.calls).toEqual([
    [
      "practice",
      {
        subject: "maths",
        skills: [
          { ...add, ...place },
          { ...surds, ...place },
        ],
      },
    ],
    ["practice", { subject: "maths", skills: [{ ...add, ...place }] }],
    ["exam", { subject: "maths", year: 5 }],
  ]);
  await button("Year 5").click();
  await expect.element(page.getByRole("heading", { name: "Choose a subject" })).toBeVisible();
});

test("the entrance exam shows its topics of every year at once", async () => {
  serveApi(REPLIES);
  const go = vi.fn();
  show(<SubjectBrowser kid={null} go={go} />);
  await button(/^11 Plus/).click();
  await expect.element(button(/Roots Rec$/)).toBeVisible();
  await button(/^Diagnostic/).click();
  expect(go).toHaveBeenCalledWith("diag", { subject: "11plus", year: undefined });
});

test("a failed catalogue can be asked for again, and nobody is led to what is closed", async () => {
  let online = false;
  serveApi({
    ...REPLIES,
    "GET /catalog": () => (online ? REPLIES["GET /catalog"] : refuse(503, "No catalogue today")),
    "GET /config": { features: { exam: false } },
  });
  await loadFeatures();
  show(<SubjectBrowser kid={null} go={() => {}} />);
  await expect.element(page.getByText("No catalogue today")).toBeVisible();
  online = true;
  await button("Try again").click();
  await toMaths();
  await expect.element(button(/^Practice all/)).toBeVisible();
  expect(button(/^Take a test/).query()).toBeNull();
});

test("a worksheet prints from a window of its own, and what fails is said", async () => {
  const items = [{ question: "1 + 1?", answer: "2" }];
  let reply: unknown = { label: "Adding", items };
  serveApi({ ...REPLIES, "GET /worksheet?skillId=add&n=10": () => reply });
  const said = vi.spyOn(window, "alert").mockImplementation(() => {});
  const frame = document.body.appendChild(document.createElement("iframe"));
  const sheet = frame.contentWindow as Window;
  const print = vi.spyOn(sheet, "print").mockImplementation(() => {});
  const close = vi.spyOn(sheet, "close").mockImplementation(() => {});
  const open = vi.spyOn(window, "open").mockReturnValue(sheet);
  show(<SubjectBrowser kid={null} go={() => {}} />);
  await toMaths();

  await button(/^Printable worksheet/).click();
  await vi.waitFor(() => expect(print).toHaveBeenCalledOnce());
  expect(sheet.document.body.textContent).toMatch(/1 \+ 1\?[\s\S]*Answer key: 1\. 2/);
  expect(said).not.toHaveBeenCalled();

  reply = refuse(422, "This topic needs its pictures");
  await button(/^Printable worksheet/).click();
  await vi.waitFor(() => expect(said).toHaveBeenCalledWith("This topic needs its pictures"));
  expect(close).toHaveBeenCalledOnce();

  open.mockReturnValue(null);
  await button(/^Printable worksheet/).click();
  await vi.waitFor(() => expect(said).toHaveBeenLastCalledWith(expect.stringMatching(/pop-ups/)));
  frame.remove();
});
