import type { BookShelf, ShelvedBook } from "./bookRecords.ts";

export const ALL_BANDS = "all";

interface BookGroup {
  id: string;
  label: string;
  books: ShelvedBook[];
}

/** The books of a band whose title or author holds the words, under the names of their bands. */
export function findBooks({ bands, books }: BookShelf, band: string, search: string): BookGroup[] {
  const words = search.trim().toLowerCase();
  const found = books.filter(
    ({ title, author, band: own }) =>
      (band === ALL_BANDS || own === band) &&
      [title, author].some((text) => String(text).toLowerCase().includes(words)),
  );
  return bands
    .map(({ id, label }) => ({ id, label, books: found.filter((book) => book.band === id) }))
    .filter((group) => group.books.length > 0);
}
