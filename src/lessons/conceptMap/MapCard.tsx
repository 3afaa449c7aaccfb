import { type CSSProperties, useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { CARD } from "../../core/design/tokens.ts";
import { ConceptMapView } from "./ConceptMapView.tsx";
import { layoutConceptMap, type MapView } from "./layout.ts";
import { MapTool } from "./MapTool.tsx";
import { startingZoom, zoomIn, zoomOut } from "./mapMove.ts";
import type { ConceptGraph } from "./types.ts";

interface MapCardProps {
  graph: ConceptGraph;
  selected: string | null;
  showSkillLabels: boolean;
  onToggleSkills: () => void;
  onPick: (id: string) => void;
  onClear: () => void;
  onList: () => void;
}

/** The map with the buttons that move it. */
export function MapCard(props: MapCardProps) {
  const { graph, selected, showSkillLabels, onToggleSkills, onPick, onClear, onList } = props;
  const layout = useMemo(() => layoutConceptMap(graph), [graph]);
  const place = useRef<HTMLDivElement>(null);
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const [moved, setMoved] = useState<MapView | null>(null);
  const view = moved ?? {
    zoom: startingZoom(layout, Math.min(room.width, room.height)),
    centre: null,
  };

  useLayoutEffect(() => {
    const { current: box } = place;
    if (!box) return undefined;
    const measure = () => {
      const [width, height] = [box.clientWidth, box.clientHeight];
      // The observer reports the first size once more, and the map would be drawn twice.
      setRoom((now) => (now.width === width && now.height === height ? now : { width, height }));
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(box);
    return () => observer.disconnect();
  }, []);

  const point = layout.pos.get(selected ?? "") ?? null;
  useEffect(() => {
    if (point && view.zoom > 1.05) setMoved({ ...view, centre: point });
    // Only a new choice moves the map: the child may drag it away from the node afterwards.
  }, [selected]);

  const zoomTo = (zoom: number) => setMoved({ zoom, centre: view.centre ?? point });
  return (
    <div style={{ ...CARD, padding: 10 }}>
      <div style={{ display: "flex", flexWrap: "wrap", alignItems: "center", gap: 8 }}>
        <MapTool name="Zoom in" onClick={() => zoomTo(zoomIn(view.zoom))}>
          +
        </MapTool>
        <MapTool name="Zoom out" onClick={() => zoomTo(zoomOut(view.zoom))}>
          −
        </MapTool>
        <MapTool
          name="Fit the whole map"
          onClick={() => {
            setMoved({ zoom: 1, centre: null });
            onClear();
          }}
        >
          Fit
        </MapTool>
        <MapTool onClick={onToggleSkills}>
          {showSkillLabels ? "Hide skill names" : "Show skill names"}
        </MapTool>
        <MapTool onClick={onList}>📋 Show as a list</MapTool>
      </div>
      <div ref={place} style={ROOM}>
        {room.width > 0 && (
          <ConceptMapView
            graph={graph}
            layout={layout}
            selected={selected}
            view={view}
            room={room}
            showSkillLabels={showSkillLabels}
            onPick={onPick}
            onBackdrop={onClear}
            onMove={setMoved}
          />
        )}
      </div>
    </div>
  );
}

/** Clips without becoming a box that scrolls: the browser would scroll it to a node in focus. */
const ROOM: CSSProperties = {
  height: "min(72vh, 700px, 115vw)",
  marginTop: 10,
  contain: "paint",
};
