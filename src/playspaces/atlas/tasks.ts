import type { SpaceTask } from "../frame/tasks.ts";
import { distance, halfWay } from "./earth.ts";
import { LANDS, type Place } from "./lands.ts";

/** The one or two places that are marked on the map. */
type Marked = readonly Place[];

const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/^the\s+/, "")
    .replace(/[^a-z]/g, "");

/** Whether the answer names the country; a wrong one is told from no country at all. */
function isCountry(answer: string, wanted: string, hint: string): true | string {
  const written = plain(answer);
  if (written === plain(wanted)) return true;
  return LANDS.some(({ name }) => plain(name) === written)
    ? hint
    : "Write the name of a country, as the map has it.";
}

/** Whether the two marks are on these two capitals. */
function joins(marked: Marked, ...capitals: string[]): true | string {
  const missing = capitals.filter((capital) => !marked.some(({ name }) => name === capital));
  if (missing.length === 0) return true;
  return `Not yet: ${missing.join(" and ")} ${missing.length === 1 ? "is" : "are"} not marked.`;
}

const isOnLine = ({ at }: Place, latitude: number, off: number) =>
  Math.abs(at[1] - latitude) <= off;

export const TASKS: readonly SpaceTask<Marked>[] = [
  {
    prompt: "Find the country that looks like a boot, and press it.",
    check(marked) {
      const last = marked.at(-1);
      if (!last) return "Press a country to read it.";
      return (
        last.land?.name === "Italy" ||
        `You have marked: ${last.name}. Look round the Mediterranean Sea.`
      );
    },
  },
  {
    prompt: "How far is it from London to Cairo? Mark both capitals, and read the distance.",
    check: (marked) => joins(marked, "London", "Cairo"),
  },
  {
    prompt:
      "Mark the place where all counting begins: 0° north and 0° east, to within 3 degrees. What is there?",
    check(marked) {
      const last = marked.at(-1);
      if (!last) return "Press the map to read a place.";
      return (
        Math.hypot(...last.at) <= 3 || "The dashed red line is the equator. Read the degrees below."
      );
    },
  },
  {
    prompt: "Which country lies at 47° north and 105° east?",
    asks: "Country",
    check: (_, answer = "") =>
      isCountry(
        answer,
        "Mongolia",
        "Press places, and read their degrees: north first, then east.",
      ),
  },
  {
    prompt:
      "Planes fly the shortest way. Mark London and Tokyo. Over which country does the line run longest?",
    asks: "Country",
    check(marked, answer = "") {
      const isMarked = joins(marked, "London", "Tokyo");
      return isMarked === true ? isCountry(answer, "Russia", "Follow the red line.") : isMarked;
    },
  },
  {
    prompt: "Mark two places on the equator that are 10,000 km apart, to within 200 km.",
    check(marked) {
      const [from, to] = marked;
      if (!from || !to) return "Mark two places.";
      if (!isOnLine(from, 0, 3) || !isOnLine(to, 0, 3)) return "They are not both on the equator.";
      const far = distance(from.at, to.at);
      return (
        Math.abs(far - 10_000) <= 200 ||
        `They are ${Math.round(far).toLocaleString("en")} km apart.`
      );
    },
  },
  {
    prompt:
      "Mercator's map draws Greenland as large as Africa. Read the areas: how many times does Greenland fit into Brazil?",
    asks: "Times, to one decimal place",
    check: (_, answer = "") =>
      Math.abs(Number(answer.replace(",", ".")) - 3.9) < 0.06 ||
      "Divide the area of Brazil by that of Greenland.",
  },
  {
    prompt:
      "Dig a tunnel from Wellington straight through the middle of the Earth. In which country do you come out?",
    asks: "Country",
    check: (_, answer = "") =>
      isCountry(answer, "Spain", "South becomes north, and east becomes west: 180° further round."),
  },
  {
    prompt:
      "Two places lie between 50° and 65° north, and yet the shortest way between them leads past the North Pole. Mark them.",
    check(marked) {
      const [from, to] = marked;
      if (!from || !to) return "Mark two places.";
      if (![from, to].every((place) => isOnLine(place, 57.5, 7.5)))
        return "They are not both between 50° and 65° north.";
      const [, top] = halfWay(from.at, to.at);
      return top >= 85 || `Your way turns back at ${top.toFixed(0)}° north.`;
    },
  },
];
