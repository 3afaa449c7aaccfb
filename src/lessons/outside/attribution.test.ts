import { expect, test } from "vitest";
import { attributionProblem } from "./attribution.ts";
import { OAK_DOMAIN, OGL_DEED_URL } from "./providers.ts";

const credit = (subject = "") =>
  `A${subject} lesson by Oak National Academy licensed under Open Government Licence (OGL)`;
const good = {
  credit: credit(" Maths"),
  licenceUrl: OGL_DEED_URL,
  sourceUrl: `https://www.${OAK_DOMAIN}/teachers/lessons/a`,
};

test.each([
  [{}, null],
  [{ credit: credit() }, null],
  [{ credit: credit(` ${"a".repeat(40)}`) }, null],
  [{ sourceUrl: `https://${OAK_DOMAIN}:443/x` }, null],
  [{ credit: credit(` ${"a".repeat(41)}`) }, "form"],
  [{ credit: credit(" Year 5") }, "form"],
  [{ credit: `${credit()}.` }, "form"],
  [{ credit: ` ${credit()}` }, "form"],
  [{ credit: `${credit()}\n` }, "form"],
  [{ credit: null }, "form"],
  [{ credit: credit(" Powered by Oak") }, "relationship"],
  [{ licenceUrl: OGL_DEED_URL.slice(0, -1) }, "licence"],
  [{ sourceUrl: `http://${OAK_DOMAIN}/x` }, "source"],
  [{ sourceUrl: `https://me@${OAK_DOMAIN}/x` }, "source"],
  [{ sourceUrl: `https://not${OAK_DOMAIN}/x` }, "source"],
  [{ sourceUrl: " " }, "source"],
])("an attribution with %j: %s", (change, problem) => {
  const found = attributionProblem({ ...good, ...change });
  if (problem === null) expect(found).toBeNull();
  else expect(found).toContain(problem);
});

test("no attribution at all is a problem too", () => {
  expect(attributionProblem(null)).toBe("no attribution block");
});
