import { BOOK_BANDS, BOOKS } from "../content/books/shelf.ts";
import { fields, whole } from "../core/check.ts";
import { notFound } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { countReading } from "../reading/readingTime.ts";

function needBook(id: string | undefined) {
  const book = BOOKS.find((one) => one.id === id);
  if (!book) throw notFound("This book");
  return book;
}

/** The last school year of each band but the oldest. */
const LAST_YEARS = [1, 4, 7];

/** The child's own age first; of two that are as far off, the easier one. */
function bandsFor(year: number) {
  const place = LAST_YEARS.findIndex((last) => year <= last);
  const own = place < 0 ? LAST_YEARS.length : place;
  const distance = (band: number) => (band > own ? 2 * (band - own) : 2 * (own - band) - 1);
  return BOOK_BANDS.map((band, i) => ({ band, away: distance(i) }))
    .sort((a, b) => a.away - b.away)
    .map(({ band }) => band);
}

/** Books to read for pleasure. They stay in their authors' own spelling in every region. */
export const booksRoutes: Route[] = [
  {
    method: "GET",
    path: "/books",
    answer: ({ child }) => ({
      bands: bandsFor(child.yearGroup),
      books: BOOKS.map(({ id, title, author, band, cover, text, licence }) => ({
        id,
        title,
        author,
        band,
        cover,
        hasText: text !== undefined,
        licence,
      })),
    }),
  },
  {
    method: "GET",
    path: "/books/:id",
    answer: ({ params }) => {
      const { text, band, ...detail } = needBook(params.id);
      return { ...detail, hasText: text !== undefined };
    },
  },
  {
    method: "GET",
    path: "/books/:id/text",
    answer: ({ params }) => {
      const { text } = needBook(params.id);
      if (text === undefined) throw notFound("The text of this book");
      return { text };
    },
  },
  {
    method: "POST",
    path: "/books/:id/read",
    answer: ({ child, params, body, doneAt }) => {
      const { title } = needBook(params.id);
      // However long it was open: only so many minutes count.
      const seconds = whole(fields(body), "seconds", 0, Number.MAX_SAFE_INTEGER);
      return countReading(child, title, seconds, doneAt);
    },
  },
];
