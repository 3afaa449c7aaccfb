import { useRef, useState } from "react";
import { Dialog } from "../../core/access/Dialog.tsx";
import { useHere } from "../../core/access/useHere.ts";
import { CARD, PAPER, touchPrimaryButton } from "../../core/design/tokens.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { postDone } from "../../core/progress.ts";
import { HoneRun, type HoneTally } from "../run/HoneRun.tsx";
import type { HoneTarget } from "../run/honeSource.ts";
import {
  markHoned,
  nextChapter,
  readHoned,
  recordForSkill,
  type SubskillRecord,
  sagaOf,
} from "../sagas.ts";
import { gearOf } from "./gear.ts";
import { HoneCeremony } from "./HoneCeremony.tsx";
import type { HoneAward, HoneCompletion } from "./honeAward.ts";
import { writeHoneStreak } from "./honeStreak.ts";

const LONGEST_SECONDS = 3600;

interface ForgeRunViewProps {
  target: HoneTarget;
  records: readonly SubskillRecord[];
  levels: number;
  year?: number;
  /** Marks and streak have changed. */
  onHoned: () => void;
  onExit: () => void;
}

/** One skill is honed: run after run, each a chapter further, with a ceremony after each. */
export function ForgeRunView(props: ForgeRunViewProps) {
  const { target, records, levels, year, onHoned, onExit } = props;
  const begin = () => {
    const start = recordForSkill(target.id, records);
    return { record: nextChapter(start, sagaOf(start, records), readHoned()), at: Date.now() };
  };
  const [run, setRun] = useState(begin);
  const [isDead, setDead] = useState(false);
  const [tally, setTally] = useState<HoneTally | null>(null);
  const [award, setAward] = useState<HoneAward>({});
  const [isWaiting, setWaiting] = useState(false);
  const isHere = useHere();
  const current = useRef(run);
  current.current = run;

  const master = (done: HoneTally) => {
    const { record, at } = run;
    if (record) markHoned(record.id);
    onHoned();
    if (isHere()) {
      celebrate({ big: true });
      setTally(done);
    }
    const seconds = Math.min(LONGEST_SECONDS, Math.round((Date.now() - at) / 1000));
    const { id: skillId, subject } = target;
    const completion: HoneCompletion = {
      skillId,
      correct: done.correct,
      subject: subject || "maths",
      seconds,
    };
    const tell = (reply: HoneAward | null) => {
      if (reply) {
        writeHoneStreak(reply.streak ?? 0);
        onHoned();
      }
      if (!isHere() || current.current !== run) return;
      setWaiting(!reply);
      setAward(reply ?? {});
    };
    postDone("/kid/hone-complete", completion, tell).then(tell, () => {});
  };

  const again = () => {
    setTally(null);
    setAward({});
    setWaiting(false);
    setRun(begin());
  };

  const { record } = run;
  return (
    <>
      <HoneRun
        key={run.at}
        record={record}
        target={target}
        levels={levels}
        year={year}
        gear={gearOf(record)}
        onLeave={onExit}
        onMastered={master}
        onDead={() => setDead(true)}
      />
      {isDead && (
        <Dialog label="This power isn't forge-ready yet" onClose={onExit} style={BARE}>
          <div style={{ ...CARD, background: PAPER.paper, textAlign: "center" }}>
            <div style={{ fontSize: 44 }}>🛠️</div>
            <h2 style={{ margin: "6px 0", fontSize: 20 }}>This power isn't forge-ready yet</h2>
            <p style={{ margin: "0 0 16px" }}>
              It needs multiple-choice questions. Pick another power to hone!
            </p>
            <button type="button" onClick={onExit} style={touchPrimaryButton()}>
              Choose another →
            </button>
          </div>
        </Dialog>
      )}
      {tally && (
        <HoneCeremony
          record={record}
          saga={sagaOf(record, records)}
          done={{ ...tally, ...award }}
          isWaiting={isWaiting}
          onAgain={again}
          onExit={onExit}
        />
      )}
    </>
  );
}

const BARE = { padding: 0, background: "none", border: 0, boxShadow: "none", maxWidth: 380 };
