import type { TownContext } from "../context.ts";
import type { QuestTaskState } from "./tasks.ts";

export interface PanelButton {
  label: string;
  text: () => string;
  press: () => void;
}

/** As it stands now: the panel reads it anew. */
export interface PanelText {
  heading: string;
  tasks: readonly QuestTaskState[];
  isDone: boolean;
}

/** A task and the light over its building have one colour. */
export const TASK_COLOURS = ["#ffd060", "#ff8fa3", "#7fd7ff"] as const;

const INK = "color: #f4f7fb; background: #0f1a2be0; font: 500 14px/1.4 Lexend, sans-serif";
const BUTTON =
  "min-width: 44px; min-height: 44px; padding: 6px 12px; cursor: pointer; color: #ffd060; background: #0f1a2be0; border: 1px solid #2a4468; border-radius: 12px; font: 700 13px Lexend, sans-serif; pointer-events: auto";

/**
 * What is to do, and the town's own buttons. On a phone only the next task is seen until somebody opens the
 * rest: three of them would cover the town.
 */
export function addPanel(town: TownContext, quest: PanelText, buttons: PanelButton[]): () => void {
  const { host, notes, homework } = town;
  const isSmall = town.hasPad || host.clientWidth < 600;
  const { heading, tasks } = quest;
  const panel = document.createElement(isSmall ? "details" : "section");
  const title = document.createElement(isSmall ? "summary" : "h2");
  const bar = document.createElement("div");
  panel.setAttribute("aria-label", "Your quest");
  panel.style.cssText = isSmall
    ? `${INK}; order: -2; box-sizing: border-box; flex: 0 1 auto; min-width: 0; max-width: 420px; padding: 0 12px; border-radius: 14px; pointer-events: auto`
    : `${INK}; position: absolute; top: 12px; left: 12px; z-index: 1; box-sizing: border-box; width: min(300px, 42%); padding: 10px 14px; border-radius: 14px`;
  title.style.cssText = isSmall
    ? "min-height: 44px; padding: 4px 0; box-sizing: border-box; cursor: pointer"
    : "margin: 0 0 4px; font-size: 12px !important; letter-spacing: 0.05em; text-transform: uppercase; color: #b9c9dd";
  bar.style.cssText = isSmall
    ? "display: flex; flex-wrap: wrap; gap: 6px; padding: 6px 0 10px"
    : "position: absolute; top: 12px; right: 12px; z-index: 1; display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 6px; max-width: 60%; pointer-events: none";
  const list = document.createElement("ul");
  list.style.cssText = "margin: 0; padding: 0; list-style: none";
  panel.append(title, list);
  if (isSmall) notes.append(panel);
  else host.append(panel);
  (isSmall ? panel : host).append(bar);
  // Who presses here does not turn the town's camera, nor keep the keys from it.
  for (const type of ["touchstart", "touchmove"])
    panel.addEventListener(type, (event) => event.stopPropagation(), { passive: true });

  const made = buttons.map(({ label, press }) => {
    const button = document.createElement("button");
    button.type = "button";
    button.style.cssText = BUTTON;
    button.setAttribute("aria-label", label);
    button.onclick = () => {
      press();
      refresh();
      // Space would press it again in place of going in at a door.
      button.blur();
    };
    bar.append(button);
    return button;
  });
  town.ends.push(() => {
    panel.remove();
    bar.remove();
  });

  const row = (text: string, style: string, mark = "", colour = "", tag = "li") => {
    const item = document.createElement(tag);
    item.style.cssText = `margin: 4px 0; ${style}`;
    if (mark) {
      const sign = document.createElement("b");
      sign.textContent = `${mark} `;
      sign.style.cssText = `font-size: 18px; font-weight: 900; color: ${colour}`;
      item.append(sign);
    }
    item.append(text);
    return item;
  };

  function refresh() {
    const open = tasks.findIndex(({ done }) => !done);
    const rows = tasks.map(({ text, done }, i) =>
      row(
        text,
        done ? "opacity: 0.65; text-decoration: line-through" : "",
        done ? "✓" : "○",
        done ? "#5dff8a" : TASK_COLOURS[i]!,
      ),
    );
    const gold = "color: #ffd060; font-weight: 700";
    if (quest.isDone && !isSmall) rows.push(row("Quest complete!", gold));
    // Hero City has no Study Hall to do them in.
    const sheets = town.subject === "hero" ? 0 : homework.length;
    if (sheets > 0)
      rows.push(
        row(`📝 ${sheets} worksheet${sheets > 1 ? "s" : ""} waiting in the Study Hall`, gold),
      );
    const isOver = isSmall && quest.isDone;
    title.replaceChildren(isOver ? row("Quest complete!", gold, "", "", "span") : heading);
    if (isSmall && open >= 0) {
      const { text } = tasks[open]!;
      title.replaceChildren(row(text, "", "○", TASK_COLOURS[open], "span"));
      const small = row(heading, "font-size: 12px; color: #b9c9dd");
      list.replaceChildren(small, ...rows.filter((_, i) => i !== open));
    } else list.replaceChildren(...rows);
    buttons.forEach(({ text }, i) => {
      made[i]!.textContent = text();
    });
  }
  refresh();
  // In a hall the screen's words need the room.
  town.frames.always.push(() => {
    const isHidden = town.isInside || !!town.interior.world;
    if (panel.hidden !== isHidden) panel.hidden = isHidden;
  });
  return refresh;
}
