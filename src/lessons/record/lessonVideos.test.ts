import { expect, test } from "vitest";
import { lessonVideos } from "./lessonVideos.ts";

test("lists the videos that are safe to open, and how each is watched", () => {
  const videos = [
    { id: "inside", url: "https://a.test/1", embedUrl: "https://a.test/embed/1" },
    { id: "outside", url: "https://a.test/2", embedUrl: "https://a.test/embed/2", linkOut: true },
    { id: "no player", url: "https://a.test/3" },
    { id: "unsafe player", url: "https://a.test/4", embedUrl: "javascript:alert(1)" },
    { id: "unsafe page", url: "data:text/html,hi", embedUrl: "https://a.test/embed/5" },
    { id: "unsafe", url: "javascript:alert(1)", linkOut: true },
    { id: "no address" },
  ];
  expect(lessonVideos({ videos }).map(({ id, linkOut }) => [id, linkOut])).toEqual([
    ["inside", false],
    ["outside", true],
    ["no player", true],
    ["unsafe player", true],
    ["unsafe page", false],
  ]);
  expect(JSON.stringify(lessonVideos({ videos }))).not.toMatch(/javascript|data:/);
  expect(lessonVideos({})).toEqual([]);
});
