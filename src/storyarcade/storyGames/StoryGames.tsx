import { useEffect, useMemo, useState } from "react";
import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { useBackCloses } from "../../core/backStep.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { Section } from "../../core/design/Section.tsx";
import { CARD, INK } from "../../core/design/tokens.ts";
import { lazyScreen } from "../../core/lazyScreen.tsx";
import { useAway } from "../../core/useAway.ts";
import { bring3D } from "../../stage3d/bringWorld.ts";
import type { LaunchGame } from "../../stage3d/contract.ts";
import { townName } from "../../town/data/townName.ts";
import { ALL_WORLDS, BUILT_WORLDS } from "../catalogue/catalogue.ts";
import { WORLD_RUNNERS } from "../runner/runners.ts";
import type { WorldVisit } from "../runner/startWorld.ts";
import {
  launchedSkills,
  mergeFitMaps,
  pickWorldSkill,
  profileOf,
  worldSkill,
} from "./chooseSkill.ts";
import { SkillPicker, type Wish } from "./SkillPicker.tsx";
import { type Playable, WORLD_SECTIONS } from "./sections.ts";
import { useShelf } from "./useShelf.ts";
import { WorldCard } from "./WorldCard.tsx";

export { askNearestFits } from "./useShelf.ts";

const WorldRunnerScreen = lazyScreen(
  async () => (await import("../runner/WorldRunner.tsx")).WorldRunnerScreen,
);

const NEEDS = [...WORLD_RUNNERS].map(([id, { needs }]) => [id, needs] as const);

interface StoryGamesProps {
  back: () => void;
  year?: number;
  /** The child's skills, those advised first; null while they are looked up. */
  skills: readonly ArcadeSkill[] | null;
}

/** A card that was pressed, or a world that another one has opened. */
type Opened = { n: number } & ({ world: Playable; index: number } | { visit: WorldVisit });

/** The built story worlds, each with a skill of the child's, and the world that is open. */
export function StoryGamesScreen({ back, year, skills }: StoryGamesProps) {
  const { fits, ofSubject } = useShelf(skills);
  const entries = useMemo(
    () =>
      new Map(BUILT_WORLDS.map((entry) => [entry.id, { ...entry, title: townName(entry.title) }])),
    [],
  );
  const [wish, setWish] = useState<Wish>({});
  const isUsable = skills !== null;
  useEffect(() => {
    if (!isUsable) return;
    WorldRunnerScreen.preload();
    bring3D().catch(() => {});
  }, [isUsable]);
  /** `n` tells one visit from the next, also to the same world. */
  const [open, setOpen] = useState<Opened | null>(null);
  /** The world that the child comes back from. */
  const [left, setLeft] = useState("");
  const leave = () => {
    if (open) setLeft(("visit" in open ? open.visit : open.world).entry.id);
    setOpen(null);
  };
  useBackCloses(open && leave);
  const away = useAway(NEEDS, !open);
  const shelf = { skills: skills ?? [], fits, ofSubject, ...wish };

  const choiceFor = ({ entry, runner }: Playable, index: number) =>
    runner.world
      ? { skill: worldSkill(entry, runner), unbanked: false, alternates: [] }
      : pickWorldSkill(shelf, runner, index, entry.subject);
  /** Chosen anew while the world's card is read: which skills it can ask about may be known only then. */
  const visitOf = ({ entry, runner }: Playable, index: number): WorldVisit => {
    const { skill, alternates } = choiceFor({ entry, runner }, index);
    const fit = runner.world ? undefined : fits.get(profileOf(runner));
    return { entry, runner, skill, alternates, fit };
  };

  if (open) {
    const visit = "visit" in open ? open.visit : visitOf(open.world, open.index);
    const launch: LaunchGame = (id, asked) => {
      const entry = entries.get(id);
      const runner = WORLD_RUNNERS.get(id);
      if (!entry || !runner) return;
      const profile = profileOf(runner);
      const lettered = profile === "detailed" ? undefined : fits.get("lettered");
      const chosen = launchedSkills(shelf.skills, asked ?? visit.skill);
      const fit = mergeFitMaps(fits.get(profile), lettered);
      setOpen({ n: open.n + 1, visit: { entry, runner, ...chosen, fit } });
    };
    return (
      <WorldRunnerScreen key={open.n} {...visit} year={year} onExit={leave} onLaunch={launch} />
    );
  }

  const unbuilt = ALL_WORLDS.length - BUILT_WORLDS.length;
  return (
    <ScreenFrame title="🌍 3D Story Games" theme="arcade" back={back} maxWidth={920}>
      <FreshPart label="Story games">
        <p style={{ margin: "0 2px 14px", lineHeight: 1.5 }}>
          You <b>drive</b> these — arrow keys, all the time. The answer is never a button: it is a
          fuel drum on the road, a rune on the beast coming at you, the stone that bears your
          weight. Every question comes from your own learning track — or from the subject you pick
          here.
        </p>
        {!skills && <p role="status">Finding your skills…</p>}
        {shelf.skills.length > 0 && (
          <SkillPicker skills={shelf.skills} wish={wish} choose={setWish} />
        )}
        {WORLD_SECTIONS.map(({ kind, title, blurb, worlds }) => (
          <Section key={kind} title={title} note={`· ${worlds.length}`}>
            <p style={{ margin: "-6px 2px 12px", color: INK.muted, lineHeight: 1.45 }}>{blurb}</p>
            <div style={GRID}>
              {worlds.map((world, index) => {
                const { runner } = world;
                const entry = entries.get(world.entry.id)!;
                return (
                  <WorldCard
                    key={entry.id}
                    entry={entry}
                    runner={runner}
                    fits={fits}
                    choice={choiceFor({ entry, runner }, index)}
                    isWaiting={!skills}
                    isAway={away.has(entry.id)}
                    wasHere={entry.id === left}
                    open={() => setOpen({ n: 0, world: { entry, runner }, index })}
                  />
                );
              })}
            </div>
          </Section>
        ))}
        <p style={{ ...CARD, margin: "24px 0 0", lineHeight: 1.5 }}>
          <b>
            {BUILT_WORLDS.length} of {ALL_WORLDS.length}
          </b>{" "}
          designed worlds are built and playable. The other {unbuilt} are written down — story,
          controls, what the answers are and what the pressure is — and not pretending to be games
          yet. The 2D <b>Story Arcade</b> has 30 playable worlds today.
        </p>
      </FreshPart>
    </ScreenFrame>
  );
}

const GRID = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(min(240px, 100%), 1fr))",
  gap: 12,
} as const;
