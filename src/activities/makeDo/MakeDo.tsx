import { useMemo, useState } from "react";
import { cardGrid } from "../../core/design/cardGrid.ts";
import { EmojiCard } from "../../core/design/EmojiCard.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { INK, softGround } from "../../core/design/tokens.ts";
import { ProjectView } from "./ProjectView.tsx";
import { MAKE_DO_PROJECTS, type MakeDoProject } from "./projects.ts";
import { sectionsOf } from "./sections.ts";

/** A book of things to make, each proved with a photo. */
export function MakeDo({ back }: { back: () => void }) {
  const sections = useMemo(() => sectionsOf(MAKE_DO_PROJECTS), []);
  const [project, setProject] = useState<MakeDoProject | null>(null);
  const [isOpen, setOpen] = useState(false);
  /** Photos that were not sent yet, by the title of what they show. */
  const [photos, setPhotos] = useState<ReadonlyMap<string, string>>(new Map());

  if (project && isOpen) {
    const { title } = project;
    const keep = (photo: string) => setPhotos((before) => new Map(before).set(title, photo));
    const forget = (sent: string) =>
      // Another one may have been taken while this one was on its way.
      setPhotos((before) => (before.get(title) === sent ? new Map(before).set(title, "") : before));
    return (
      <ProjectView
        key={title}
        project={project}
        photo={photos.get(title) ?? ""}
        onPhoto={keep}
        onSent={forget}
        back={() => setOpen(false)}
      />
    );
  }
  return (
    <ScreenFrame title="🎨 Make & Do" theme="labs" back={back}>
      <p style={{ margin: "0 2px 4px", color: INK.muted, fontSize: 15, lineHeight: 1.5 }}>
        Pick something to make, follow the steps, then snap a photo for points!
      </p>
      {sections.map(([category, projects], row) => (
        <section key={category} aria-label={category}>
          <div role="heading" aria-level={2} style={HEADING}>
            {category}
          </div>
          <div style={cardGrid(160)}>
            {projects.map((one, i) => (
              <EmojiCard
                key={one.title}
                emoji={one.emoji}
                title={one.title}
                subtitle={`${one.steps.length} steps`}
                ground={softGround(row + i)}
                wasHere={one === project}
                onClick={() => {
                  setProject(one);
                  setOpen(true);
                }}
              />
            ))}
          </div>
        </section>
      ))}
    </ScreenFrame>
  );
}

const HEADING = {
  margin: "22px 2px 8px",
  color: INK.muted,
  fontSize: 13,
  fontWeight: 800,
  letterSpacing: "0.08em",
  textTransform: "uppercase",
} as const;
