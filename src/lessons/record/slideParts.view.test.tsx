import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { ExamPaperChips } from "./ExamPaperChips.tsx";
import { MarkSchemeList } from "./MarkSchemeList.tsx";
import { RuleBox } from "./RuleBox.tsx";

const PAPER = {
  board: "",
  qualification: "GCSE",
  commandWord: "Explain",
  marks: 1,
  markScheme: [],
};

test("shows the rule, the kind of exam question and what each mark is for", async () => {
  show(
    <>
      <RuleBox rule="Count on." concept="The order does not matter." />
      <ExamPaperChips paper={PAPER} />
      <MarkSchemeList marks={["Says why.", "Gives a number."]} col="#2563eb" />
    </>,
  );
  await expect.element(page.getByText("Why it works:")).toBeVisible();
  const chips = [...document.querySelectorAll("[title]")].map((chip) => chip.textContent);
  expect(chips).toEqual(["📄 exam question", "GCSE", "“Explain”", "1 mark"]);
  await expect
    .element(page.getByRole("listitem").nth(1))
    .toHaveTextContent("Mark 2: Gives a number.");
});
