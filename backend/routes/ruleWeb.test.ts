import { expect, test } from "vitest";
import { startTestApi } from "../testClient.ts";

test("each child's rules come back as they were sent; anything else is refused", async () => {
  const api = await startTestApi();
  const [amber, milo] = [await api.signIn("Amber"), await api.signIn("Milo")];
  expect(await amber.get("/kid/rule-web")).toEqual({});
  const web = { v: 1, macros: { adding: { seen: true } }, rules: {}, deps: {} };
  await amber.put("/kid/rule-web", web);

  const tooLong = { ...web, rules: { r: { rule: "x".repeat(1_000_000) } } };
  for (const body of [[], { macros: {} }, tooLong]) {
    await expect(amber.put("/kid/rule-web", body)).rejects.toMatchObject({ status: 400 });
  }
  expect(await amber.get("/kid/rule-web")).toEqual(web);
  expect(await milo.get("/kid/rule-web")).toEqual({});
});
