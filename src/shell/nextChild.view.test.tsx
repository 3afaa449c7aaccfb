import { expect, test } from "vitest";
import { serveApi, show, unmountAll } from "../../tests/view.tsx";
import { fetchArcadeFit } from "../arcade/feed/skillLanes.ts";
import { getCatalog, getToday } from "../core/cachedReads.ts";
import { startSession } from "../core/session.ts";
import { readAhead } from "../core/useApiData.ts";
import { visitRules } from "../lessons/conceptMap/rememberedRules.ts";
import { useRank } from "./rewards/useRank.ts";

const signIn = (id: string) => startSession({ token: id, kid: { id, name: id } });

function Rank() {
  return <p>{useRank()?.rank}</p>;
}

/** What the page remembers of a child, by how it is read. */
const READERS: Record<string, () => unknown> = {
  today: getToday,
  "the curriculum": getCatalog,
  "what games can ask": () => fetchArcadeFit("quick", [{ id: "adding" }]),
  "what is asked ahead": () => readAhead(["/kid/goals"]),
  "the rules of the map": () => visitRules(undefined, () => {}),
  "the rank": () => show(<Rank />),
};

test.each(Object.entries(READERS))(
  "%s is asked for anew when the next child has signed in",
  async (_, read) => {
    const sent = serveApi({
      "GET /kid/today": {},
      "GET /catalog": { subjects: [] },
      "POST /kid/arcade-fit": { fit: {} },
      "GET /kid/rank": { rank: "Spark", rankIndex: 1 },
    });
    const settle = () => new Promise((done) => setTimeout(done, 30));
    const asked: number[] = [];
    for (const child of ["Amber", "Milo"]) {
      signIn(child);
      await read();
      await settle();
      unmountAll();
      asked.push(sent.length);
    }
    expect(asked[0]).toBeGreaterThan(0);
    expect(asked[1]).toBe(2 * asked[0]!);
  },
);
