import { expect, test, vi } from "vitest";
import { serveApi, show, unmountAll } from "../../tests/view.tsx";
import { fetchArcadeFit } from "../arcade/feed/skillLanes.ts";
import { getCatalog, getToday } from "../core/cachedReads.ts";
import { startSession } from "../core/session.ts";
import { readAhead } from "../core/useApiData.ts";
import { visitRules } from "../lessons/conceptMap/rememberedRules.ts";
import { useRank } from "./rewards/useRank.ts";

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
    for (const child of ["Amber", "Milo"]) {
      startSession({ token: child, kid: { id: child } });
      await read();
      const askers = () => sent.map(({ headers }) => headers.Authorization);
      await vi.waitFor(() => expect(askers()).toContain(`Bearer ${child}`));
      unmountAll();
    }
  },
);
