import type { TownContext } from "../context.ts";
import { type QuestState, TASK_COLOURS } from "./questState.ts";

export interface PanelButton {
  label: string;
  text: () => string;
  press: () => void;
}

const GOLD = "color: #ffd060; font-weight: 700";
const INK = "color: #f4f7fb; background: #0f1a2be0; font: 500 14px/1.4 Lexend, sans-serif";
const BUTTON =
  "min-width: 44px; min-height: 44px; padding: 6px 12px; cursor: pointer; color: #ffd060; background: #0f1a2be0; border: 1px solid #2a4468; border-radius: 12px; font: 700 13px Lexend, sans-serif; pointer-events: auto";
/** On a phone what to do folds away; elsewhere it has a corner, and the buttons have another. */
const STYLES = {
  small: {
    panel: `${INK}; order: -2; box-sizing: border-box; flex: 0 1 auto; min-width: 0; max-width: 420px; padding: 0 12px; border-radius: 14px; pointer-events: auto`,
    title: "min-height: 44px; padding: 4px 0; box-sizing: border-box; cursor: pointer",
    bar: "display: flex; flex-wrap: wrap; gap: 6px; padding: 6px 0 10px",
  },
  large: {
    panel: `${INK}; position: absolute; top: 12px; left: 12px; z-index: 1; box-sizing: border-box; width: min(300px, 42%); padding: 10px 14px; border-radius: 14px`,
    title:
      "margin: 0 0 4px; font-size: 12px !important; letter-spacing: 0.05em; text-transform: uppercase; color: #b9c9dd",
    bar: "position: absolute; top: 12px; right: 12px; z-index: 1; display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 6px; max-width: 60%; pointer-events: none",
  },
};

/**
 * What is to do, and the town's own buttons. On a phone only the next task is seen until somebody opens the
 * rest: three of them would cover the town. Gives what shows it as it stands now.
 */
export function addPanel(town: TownContext, quest: QuestState, buttons: PanelButton[]) {
  const { host, notes } = town;
  const isSmall = town.hasPad || host.clientWidth < 600;
  const styles = STYLES[isSmall ? "small" : "large"];
  const panel = document.createElement(isSmall ? "details" : "section");
  const title = document.createElement(isSmall ? "summary" : "h2");
  const list = document.createElement("ul");
  panel.setAttribute("aria-label", "Your quest");
  panel.style.cssText = styles.panel;
  title.style.cssText = styles.title;
  list.style.cssText = "margin: 0; padding: 0; list-style: none";
  panel.append(title, list);
  (isSmall ? notes : host).append(panel);
  // Who presses here does not turn the town's camera, nor keep the keys from it.
  for (const type of ["touchstart", "touchmove"])
    panel.addEventListener(type, (event) => event.stopPropagation(), { passive: true });

  const { bar, tellButtons } = makeBar(buttons, () => refresh());
  bar.style.cssText = styles.bar;
  (isSmall ? panel : host).append(bar);
  town.ends.push(() => {
    panel.remove();
    bar.remove();
  });
  // In a hall the screen's words need the room.
  town.frames.always.push(() => {
    const isHidden = town.isInside || !!town.interior.world;
    if (panel.hidden !== isHidden) panel.hidden = isHidden;
  });

  function refresh() {
    const tell = isSmall ? tellNext : tellAll;
    tell(town, quest, title, list);
    tellButtons();
  }
  refresh();
  return refresh;
}

function makeBar(buttons: PanelButton[], refresh: () => void) {
  const bar = document.createElement("div");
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
  const tellButtons = () => {
    for (const [i, { text }] of buttons.entries()) made[i]!.textContent = text();
  };
  return { bar, tellButtons };
}

interface Row {
  style?: string;
  mark?: string;
  colour?: string;
  tag?: string;
}

function row(text: string, { style = "", mark, colour = "", tag = "li" }: Row = {}): HTMLElement {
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
}

const headingOf = ({ friend, quest }: QuestState) => `${friend.who.name} · ${quest.title}`;

const taskRows = ({ tasks }: QuestState) =>
  tasks.map(({ text, done }, i) =>
    done
      ? row(text, {
          mark: "✓",
          colour: "#5dff8a",
          style: "opacity: 0.65; text-decoration: line-through",
        })
      : row(text, { mark: "○", colour: TASK_COLOURS[i] }),
  );

/** Hero City has no Study Hall to do them in. */
function sheetRows({ subject, homework }: TownContext) {
  const count = subject === "hero" ? 0 : homework.length;
  const text = `📝 ${count} worksheet${count > 1 ? "s" : ""} waiting in the Study Hall`;
  return count > 0 ? [row(text, { style: GOLD })] : [];
}

function tellAll(town: TownContext, quest: QuestState, title: HTMLElement, list: HTMLElement) {
  title.replaceChildren(headingOf(quest));
  const end = quest.questDone ? [row("Quest complete!", { style: GOLD })] : [];
  list.replaceChildren(...taskRows(quest), ...end, ...sheetRows(town));
}

function tellNext(town: TownContext, quest: QuestState, title: HTMLElement, list: HTMLElement) {
  const { tasks, questDone } = quest;
  const open = tasks.findIndex(({ done }) => !done);
  const rows = [...taskRows(quest), ...sheetRows(town)];
  if (open < 0) {
    const end = row("Quest complete!", { style: GOLD, tag: "span" });
    title.replaceChildren(questDone ? end : headingOf(quest));
    list.replaceChildren(...rows);
    return;
  }
  const next = { mark: "○", colour: TASK_COLOURS[open], tag: "span" };
  title.replaceChildren(row(tasks[open]!.text, next));
  const heading = row(headingOf(quest), { style: "font-size: 12px; color: #b9c9dd" });
  list.replaceChildren(heading, ...rows.filter((_, i) => i !== open));
}
