import { expect, test } from "vitest";
import { serveApi } from "../../../tests/view.tsx";
import { startSession } from "../../core/session.ts";
import { changeA11y, showStoredA11y } from "./profile.ts";

test("each child has the settings that they made on the device, and nobody a sibling's", () => {
  serveApi({ "PUT /kid/sen-profile": {} });
  const signIn = (id: string) => {
    startSession({ token: id, kid: { id } });
    showStoredA11y();
    return document.documentElement.className;
  };
  // As an older version left it.
  localStorage.setItem("a11y", '{"big":true}');
  expect(signIn("amber")).toBe("big");
  expect(signIn("milo")).toBe("");
  changeA11y({ contrast: true });
  expect([signIn("amber"), signIn("milo")]).toEqual(["big", "contrast"]);
});
