import { getRegion } from "../core/region.ts";
import { ownWords } from "../core/useOwnWords.ts";
import type { Story } from "./story.ts";

/** The books are written in British English, which Indian schools read, too. */
export async function inOwnWords(story: Story): Promise<Story> {
  if (getRegion() !== "us") return story;
  const tell = await ownWords();
  const told = <Leaf extends { picture: unknown }>({ picture, ...texts }: Leaf) =>
    ({ ...tell(texts), picture }) as Leaf;
  const { title, truth } = tell({ title: story.title, truth: story.truth });
  return {
    ...story,
    title,
    truth,
    chapters: story.chapters.map(told),
    lastPage: told(story.lastPage),
    fallen: story.fallen.map(told),
  };
}
