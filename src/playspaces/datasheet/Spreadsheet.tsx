import { type KeyboardEvent, useLayoutEffect, useRef, useState } from "react";
import { INK, INPUT, TYPE_SCALE } from "../../core/design/tokens.ts";
import { Bench, Choice, Panel, Press, Row } from "../frame/parts.tsx";
import { TaskPanel } from "../frame/TaskPanel.tsx";
import { useWork } from "../frame/useWork.ts";
import { ChartPanel } from "./ChartPanel.tsx";
import { type CellPlace, type Cells, COLUMNS, nameOf, ROWS, write } from "./cells.ts";
import { FunctionList } from "./FunctionList.tsx";
import { Grid } from "./Grid.tsx";
import { isSheets, SHEET_NAMES, type Sheet, type SheetName, type Sheets, START } from "./sheets.ts";
import { cellsNamedIn, copyDown, pointAt, sortTable } from "./table.ts";
import { TASKS } from "./tasks.ts";
import { SheetFault, shown } from "./values.ts";
import { workOut } from "./workOut.ts";

const TABS = Object.entries(SHEET_NAMES) as [SheetName, string][];

const STEPS = new Map([
  ["ArrowUp", [0, -1]],
  ["ArrowDown", [0, 1]],
  ["Enter", [0, 1]],
  ["ArrowLeft", [-1, 0]],
  ["ArrowRight", [1, 0]],
]);

const HOME: CellPlace = { column: 0, row: 0 };

/** A sheet that works things out, sorts and draws. */
export function Spreadsheet() {
  const [sheets, setSheets] = useWork<Sheets>("datasheet sheets", START, isSheets);
  const [before, setBefore] = useState<readonly Sheets[]>([]);
  const [open, setOpen] = useState<SheetName>("fair");
  const [at, setAt] = useState(HOME);
  const [draft, setDraft] = useState<string | null>(null);
  const input = useRef<HTMLInputElement>(null);

  const { cells, chart } = sheets[open];
  const value = workOut(cells);
  const name = nameOf(at);
  const text = draft ?? cells[name] ?? "";
  const found = value(name);

  // What is typed into the next cell takes the place of what is there. After the picture is drawn it
  // would be too late: a quick child's "=" would be marked too, and gone with the next letter.
  useLayoutEffect(() => {
    if (document.activeElement === input.current) input.current?.select();
  }, [name]);

  const change = (next: Partial<Sheet>) => {
    setBefore([...before.slice(-40), sheets]);
    setSheets({ ...sheets, [open]: { ...sheets[open], ...next } });
  };
  const changeCells = (next: Cells) => change({ cells: next });
  const enter = () => {
    if (draft !== null && draft !== (cells[name] ?? ""))
      changeCells(write(cells, { [name]: draft.trim() }));
    setDraft(null);
  };
  const goTo = (place: CellPlace) => {
    enter();
    setAt(place);
  };
  const step = (columns: number, rows: number) =>
    goTo({
      column: Math.min(COLUMNS.length - 1, Math.max(0, at.column + columns)),
      row: Math.min(ROWS - 1, Math.max(0, at.row + rows)),
    });
  const press = (place: CellPlace) => {
    const pointed = draft && pointAt(draft, nameOf(place));
    if (pointed) setDraft(pointed);
    else goTo(place);
    input.current?.focus();
  };
  const onKey = (event: KeyboardEvent) => {
    if (event.key === "Escape") return setDraft(null);
    const way = STEPS.get(event.key);
    // Within a text that is being written, left and right move between its letters.
    if (!way || event.shiftKey || (draft !== null && way[0])) return;
    event.preventDefault();
    step(...(way as [number, number]));
  };
  const undo = () => {
    const last = before.at(-1);
    if (!last) return;
    setSheets(last);
    setBefore(before.slice(0, -1));
  };
  const turnTo = (sheet: SheetName) => {
    setOpen(sheet);
    setAt(HOME);
  };
  return (
    <Bench
      side={350}
      stage={
        <Panel style={{ padding: 8, gap: 8 }}>
          <Choice label="Sheets" options={TABS} value={open} set={turnTo} />
          <div style={{ display: "flex", alignItems: "center", gap: 6 }}>
            <span style={{ width: 32, fontWeight: 800, textAlign: "center" }}>{name}</span>
            <input
              ref={input}
              aria-label={`Cell ${name}`}
              value={text}
              maxLength={300}
              autoCapitalize="off"
              autoComplete="off"
              spellcheck={false}
              enterKeyHint="next"
              onInput={(event) => setDraft(event.currentTarget.value.replace(/[“”„]/g, '"'))}
              onKeyDown={onKey}
              onBlur={enter}
              style={{ ...INPUT, flex: 1, minWidth: 0, height: 44, fontSize: 16 }}
            />
            <Press isMain onClick={() => step(0, 1)}>
              Enter
            </Press>
          </div>
          <p role="status" style={RESULT}>
            {found instanceof SheetFault ? (
              <span style={{ color: INK.danger }}>{found.message}</span>
            ) : (
              `${name} ${cells[name]?.startsWith("=") ? "gives" : "holds"} ${shown(found) || "nothing"}`
            )}
          </p>
          <Grid value={value} at={at} draft={draft} named={cellsNamedIn(text)} press={press} />
          <SheetTools
            cells={cells}
            at={at}
            setCells={changeCells}
            undo={before.length > 0 ? undo : null}
            startAgain={() => change(START[open])}
          />
        </Panel>
      }
    >
      <TaskPanel tasks={TASKS} state={sheets} />
      <ChartPanel
        chart={chart}
        setChart={(next) => change({ chart: next })}
        cells={cells}
        value={value}
      />
      <FunctionList />
    </Bench>
  );
}

interface SheetToolsProps {
  cells: Cells;
  /** The chosen cell. */
  at: CellPlace;
  setCells: (cells: Cells) => void;
  /** Null where there is nothing to take back. */
  undo: (() => void) | null;
  startAgain: () => void;
}

function SheetTools({ cells, at, setCells, undo, startAgain }: SheetToolsProps) {
  return (
    <Row style={{ gap: 6 }}>
      <Press
        onClick={() => setCells(copyDown(cells, at))}
        disabled={!cells[nameOf(at)]}
        style={TIGHT}
      >
        ↓ Copy down
      </Press>
      <Press onClick={() => setCells(sortTable(cells, at, false))} label="Sort up" style={TIGHT}>
        Sort ↑
      </Press>
      <Press onClick={() => setCells(sortTable(cells, at, true))} label="Sort down" style={TIGHT}>
        Sort ↓
      </Press>
      <Press onClick={() => undo?.()} disabled={!undo} style={TIGHT}>
        ↩ Undo
      </Press>
      <Press onClick={startAgain} style={TIGHT}>
        Start again
      </Press>
    </Row>
  );
}

const RESULT = {
  ...TYPE_SCALE.num,
  margin: "0 4px",
  fontSize: 14,
  color: INK.muted,
  overflowWrap: "anywhere",
} as const;

const TIGHT = { padding: "8px 12px" };
