import { type ReactNode, useEffect, useRef, useState } from "react";
import type { ActivityTypes } from "../../activities/log/activityTypes.ts";
import { apiRequest } from "../../core/api.ts";
import { type CatalogReply, forgetCached, getCatalog, TODAY_PATH } from "../../core/cachedReads.ts";
import { cardGrid } from "../../core/design/cardGrid.ts";
import { EmojiCard } from "../../core/design/EmojiCard.tsx";
import { PillToggle } from "../../core/design/PillToggle.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { bannerPalette, themeFor } from "../../core/design/themes.ts";
import { CARD, INK, RADII, TYPE_SCALE } from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { getRegion, yearName } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import { type KidRecord, updateKid } from "../../core/session.ts";
import { useApiData } from "../../core/useApiData.ts";
import { useBusy } from "../../core/useBusy.ts";
import { ACTIVITY_CATALOG, type ActivityTile, MOCK_EXAMS } from "./activityCatalog.ts";
import { parentTiles, skillsForKeywords, skillsUpToYear, tilesForYear } from "./chooseTiles.ts";

const YEARS = Array.from({ length: 13 }, (_, year) => year);

interface ActivitiesProps {
  go: Go;
  back: () => void;
  kid: KidRecord | null;
}

/** Everything a child can do besides the tabs, what suits their school year first. */
export function Activities({ go, back, kid }: ActivitiesProps) {
  const [year, chooseYear] = useChosenYear(kid?.yearGroup ?? null);
  const [picking, setPicking] = useState(year === null);
  const [subjects, setSubjects] = useState<CatalogReply["subjects"]>([]);
  const { data: types } = useApiData<ActivityTypes>("/activity-types");

  useEffect(() => {
    getCatalog().then(
      (catalogue) => setSubjects(catalogue.subjects ?? []),
      () => {},
    );
  }, []);

  const open = ({ screen, args, kw = [], subj }: ActivityTile) => {
    if (screen) {
      go(screen, args);
      return;
    }
    const skills = skillsUpToYear(skillsForKeywords(kw, subj, subjects), year ?? 0);
    if (skills.length > 0) go("practice", { subject: subj, skills });
    else alert("Loading skills — try again in a moment.");
  };

  return (
    <ScreenFrame
      title="🎯 Activities"
      subtitle="Do good, earn ⭐"
      theme="activities"
      back={back}
      right={year !== null && <YearButton year={year} onClick={() => setPicking(!picking)} />}
    >
      {picking || year === null ? (
        <YearPicker
          year={year}
          onPick={(picked) => {
            setPicking(false);
            chooseYear(picked);
          }}
        />
      ) : (
        <Tiles year={year} types={types ?? {}} open={open} />
      )}
    </ScreenFrame>
  );
}

/** The year that the child chose holds for this visit even when it could not be stored. */
function useChosenYear(stored: number | null): [number | null, (year: number) => void] {
  const [year, setYear] = useState(stored);
  const wanted = useRef(stored);
  const [, run] = useBusy();

  const choose = (picked: number) => {
    setYear(picked);
    wanted.current = picked;
    run(async () => {
      // A year that is picked while another is being stored is stored after it.
      let sent: number | null = null;
      while (sent !== wanted.current) {
        sent = wanted.current;
        try {
          await apiRequest("POST", "/kid/year-group", { yearGroup: sent });
          updateKid({ yearGroup: sent as number });
          forgetCached(TODAY_PATH);
        } catch {
          // The next visit starts with the year that is stored.
        }
      }
    });
  };
  return [year, choose];
}

function YearButton({ year, onClick }: { year: number; onClick: () => void }) {
  const { ink, scrim } = bannerPalette(themeFor("activities"));
  return (
    <button
      type="button"
      onClick={onClick}
      style={{
        minHeight: 44,
        padding: "0 12px",
        border: "none",
        borderRadius: RADII.md,
        background: scrim,
        color: ink,
        fontSize: 14,
        fontWeight: 750,
        cursor: "pointer",
      }}
    >
      {`🎒 ${yearName(year)} ▾`}
    </button>
  );
}

interface YearPickerProps {
  year: number | null;
  onPick: (year: number) => void;
}

function YearPicker({ year, onPick }: YearPickerProps) {
  return (
    <div style={CARD}>
      <Heading>What school year are you in?</Heading>
      <div style={{ display: "flex", flexWrap: "wrap", gap: 8 }}>
        {YEARS.filter((each) => yearName(each) !== yearName(each + 1)).map((each) => (
          <PillToggle key={each} on={each === year} onClick={() => onPick(each)}>
            {yearName(each)}
          </PillToggle>
        ))}
      </div>
      <p style={{ margin: "14px 0 0", color: INK.muted, fontSize: 14, lineHeight: 1.5 }}>
        We'll show the activities that suit your year first. You can change this any time.
      </p>
    </div>
  );
}

interface TilesProps {
  year: number;
  types: ActivityTypes;
  open: (tile: ActivityTile) => void;
}

function Tiles({ year, types, open }: TilesProps) {
  const switchedOn = ACTIVITY_CATALOG.filter(({ id }) => featureOn(id));
  const { best, more } = tilesForYear(switchedOn, parentTiles(types), year);

  const grid = (tiles: ActivityTile[]) => (
    <div style={cardGrid(150)}>
      {tiles.map((tile) => (
        <EmojiCard
          key={tile.id}
          emoji={tile.e}
          title={tile.t}
          subtitle={(tile.id === "mocks" && MOCK_EXAMS.get(getRegion())) || tile.d}
          onClick={() => open(tile)}
        />
      ))}
    </div>
  );

  return (
    <>
      {best.length > 0 && (
        <section style={{ marginBottom: 26 }}>
          <Heading>{`✨ Best for ${yearName(year)}`}</Heading>
          {grid(best)}
        </section>
      )}
      {more.length > 0 && <Heading>More to explore</Heading>}
      {more.map(({ group, tiles }) => (
        <section key={group} style={{ marginBottom: 20 }}>
          <Heading small>{group}</Heading>
          {grid(tiles)}
        </section>
      ))}
    </>
  );
}

/** A heading that keeps its size on phones, where those of the pages are large. */
function Heading({ small, children }: { small?: boolean; children: ReactNode }) {
  return (
    <div
      role="heading"
      aria-level={small ? 3 : 2}
      style={
        small
          ? { ...TYPE_SCALE.eyebrow, fontSize: 12, margin: "0 2px 9px", color: INK.muted }
          : { ...TYPE_SCALE.heading, margin: "0 2px 12px" }
      }
    >
      {children}
    </div>
  );
}
