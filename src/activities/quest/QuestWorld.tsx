import { useEffect, useState } from "react";
import { apiRequest } from "../../core/api.ts";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { useGameSkills } from "../served/useGameSkills.ts";
import { LandCard } from "./LandCard.tsx";
import { QuestStage } from "./QuestStage.tsx";
import { addClears, clearOldStages, knownClears } from "./questClears.ts";
import { landSkills, type QuestLand, type QuestProgress, questLandsForYear } from "./questLands.ts";

interface Place {
  land: QuestLand;
  index: number;
}

interface QuestWorldProps {
  back: () => void;
  year?: number;
}

/** A map of lands; each is a path of stages that open one after another. */
export function QuestWorld({ back, year }: QuestWorldProps) {
  const { skills, error, retry } = useGameSkills(year);
  const [cleared, setCleared] = useState(knownClears);
  const [place, setPlace] = useState<Place | null>(null);
  const [isPlaying, setIsPlaying] = useState(false);

  useEffect(() => {
    let current = true;
    apiRequest<QuestProgress>("GET", "/kid/quest").then(
      (reply) => current && setCleared(addClears(reply.cleared ?? {})),
      () => {},
    );
    clearOldStages();
    return () => {
      current = false;
    };
  }, []);

  if (isPlaying && place) {
    const { land, index } = place;
    const leave = () => {
      setCleared(knownClears());
      setIsPlaying(false);
    };
    return (
      <QuestStage
        zone={land}
        idx={index}
        skills={landSkills(land, skills ?? [], year)}
        onDone={leave}
      />
    );
  }
  const lands = questLandsForYear(year).filter(
    (land) => landSkills(land, skills ?? [], year).length > 0,
  );
  return (
    <ScreenFrame title="🗺️ Quest World" theme="quest" back={back}>
      <p style={{ margin: "0 2px 4px", lineHeight: 1.5 }}>
        Adventure through each world! Answer questions to clear a stage, earn ⭐ and coins, and
        unlock the next. 🚀
      </p>
      {!skills && <LoadState error={error} onRetry={retry} waiting="Loading the map…" />}
      {lands.map((land) => (
        <LandCard
          key={land.id}
          land={land}
          cleared={cleared}
          lastStage={place?.land === land ? place.index : null}
          onOpen={(index) => {
            setPlace({ land, index });
            setIsPlaying(true);
          }}
        />
      ))}
    </ScreenFrame>
  );
}
