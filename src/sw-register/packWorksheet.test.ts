import { expect, test } from "vitest";
import { worksheetPage } from "./packWorksheet.ts";

test("a worksheet shows what the pack says as text, and the answers after all questions", () => {
  const items = [
    { id: "a", n: 0, question: "Is 1 < 2?", options: ["<b>Yes</b>", "No"], answer: "<b>Yes</b>" },
    { id: "b", n: 1, question: "1 + 1?", answer: 2, skill: "Sums & more" },
  ];
  const page = worksheetPage({ items, subject: null, year: null });
  expect(page).toContain("<div>2 questions · answers on the last page</div>");
  expect(page).toContain("Is 1 &lt; 2?");
  expect(page).toContain("<li>&lt;b&gt;Yes&lt;/b&gt;</li><li>No</li>");
  expect(page).toContain("Sums &amp; more");
  expect(page.indexOf("Answer key")).toBeGreaterThan(page.indexOf("1 + 1?"));
  expect(worksheetPage({ items, subject: "Maths", year: 5 })).toContain(" · Maths · Year 5 · ");
});
