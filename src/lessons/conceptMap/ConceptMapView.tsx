import {
  type CSSProperties,
  type KeyboardEvent,
  type MouseEvent,
  memo,
  useMemo,
  useState,
} from "react";
import { COLORS } from "../../core/design/tokens.ts";
import { ConceptNodeMark } from "./ConceptNodeMark.tsx";
import { type PlacedLabel, placeLabels } from "./labels.ts";
import {
  type ConceptLayout,
  conceptViewBox,
  conceptWindow,
  edgePath,
  type MapView,
  neighbourhoodOf,
  nodeNear,
  nodeTowards,
} from "./layout.ts";
import { gripOf, placeAt, sideOf } from "./mapMove.ts";
import { RULE_COLOR } from "./mastery.ts";
import { NodeLabel } from "./NodeLabel.tsx";
import type { ConceptGraph, EdgeKind } from "./types.ts";
import { useMapMove } from "./useMapMove.ts";

interface ConceptMapViewProps {
  graph: ConceptGraph;
  layout: ConceptLayout;
  selected: string | null;
  view: MapView;
  /** For the map on the screen, in pixels. */
  room: { width: number; height: number };
  showSkillLabels: boolean;
  onPick: (id: string) => void;
  onBackdrop: () => void;
  onMove: (view: MapView) => void;
}

/** Half of what a small finger needs. */
const REACH = 22;

/** The drawn map: dragged, pinched, pressed, and walked over with the arrow keys. */
export function ConceptMapView(props: ConceptMapViewProps) {
  const { graph, layout, selected, view, room, showSkillLabels } = props;
  const { onPick, onBackdrop, onMove } = props;
  const side = Math.min(room.width, room.height);
  const window = conceptWindow(layout, view);
  const scale = side / window.w;
  const { picture, handlers } = useMapMove(layout, side, { view, window }, onMove);

  const [visited, setVisited] = useState<string | null>(null);
  const isHere = visited !== null && graph.byId.has(visited);
  const tabStop = (isHere ? visited : selected) ?? graph.nodes[0]?.id ?? null;

  const bright = useMemo(() => neighbourhoodOf(graph, selected), [graph, selected]);
  const labels = useMemo(() => {
    const [x, y] = [window.x + window.w / 2, window.y + window.w / 2];
    const [halfWidth, halfHeight] = [room.width / 2 / scale, room.height / 2 / scale];
    return placeLabels(graph, layout, {
      frame: {
        left: x - halfWidth,
        right: x + halfWidth,
        top: y - halfHeight,
        bottom: y + halfHeight,
      },
      scale,
      showSkills: showSkillLabels,
      bright,
      selected,
    });
  }, [graph, layout, window.x, window.y, scale, room, showSkillLabels, bright, selected]);

  const press = (event: MouseEvent) => {
    const box = event.currentTarget.getBoundingClientRect();
    const touchSide = sideOf(box);
    const at = placeAt(window, touchSide, gripOf([{ x: event.clientX, y: event.clientY }], box));
    const near = nodeNear(layout, at, (REACH * window.w) / touchSide);
    if (near) onPick(near);
    else onBackdrop();
  };

  const walk = (event: KeyboardEvent) => {
    if (event.key === "Escape") onBackdrop();
    const here = (event.target as Element).closest("[data-node]")?.getAttribute("data-node");
    const next = here && nodeTowards(graph, layout, here, event.key);
    if (!here || !event.key.startsWith("Arrow")) return;
    event.preventDefault();
    const point = next && layout.pos.get(next);
    if (!point) return;
    setVisited(next);
    const mark = picture.current?.querySelector<SVGGElement>(`[data-node="${CSS.escape(next)}"]`);
    mark?.focus({ preventScroll: true });
    const edge = 0.4 * window.w;
    const [dx, dy] = [point.x - window.x - window.w / 2, point.y - window.y - window.w / 2];
    if (Math.max(Math.abs(dx), Math.abs(dy)) > edge) {
      onMove({ ...view, centre: { x: point.x, y: point.y } });
    }
  };

  return (
    <div {...handlers} style={{ height: "100%", touchAction: "none", userSelect: "none" }}>
      <div ref={picture} style={{ position: "relative", height: "100%" }}>
        <svg
          viewBox={conceptViewBox(layout, view)}
          role="group"
          aria-label="Concept map: strands, topics, skills and the rules that join them, coloured by your mastery"
          onClick={press}
          onKeyDown={walk}
          style={{ display: "block", width: "100%", height: "100%", overflow: "visible" }}
        >
          <Drawing
            graph={graph}
            layout={layout}
            selected={selected}
            bright={bright}
            tabStop={tabStop}
            onPick={onPick}
          />
        </svg>
        <Names graph={graph} labels={labels} />
      </div>
    </div>
  );
}

interface DrawingProps {
  graph: ConceptGraph;
  layout: ConceptLayout;
  selected: string | null;
  bright: Set<string> | null;
  tabStop: string | null;
  onPick: (id: string) => void;
}

const EDGE_STYLES: Record<EdgeKind, Record<string, string | number>> = {
  tree: { stroke: COLORS.dim, strokeWidth: 1.4 },
  rule: { stroke: RULE_COLOR, strokeWidth: 1.3, strokeDasharray: "5 4" },
  ruledep: { stroke: RULE_COLOR, strokeWidth: 1.6, markerEnd: "url(#concept-arrow)" },
};
/** Of the line alone: hundreds of see-through elements would slow down every drag. */
const EDGE_OPACITY: Record<EdgeKind, [bright: number, dim: number]> = {
  tree: [0.9, 0.12],
  rule: [0.5, 0.08],
  ruledep: [0.85, 0.1],
};
const LAYERS: EdgeKind[] = ["tree", "rule", "ruledep"];

/** All that stays the same wherever the child looks: it is not gone through again for each zoom. */
const Drawing = memo(function Drawing(props: DrawingProps) {
  const { graph, layout, selected, bright, tabStop, onPick } = props;
  const isDim = (...ids: string[]) => !!bright && ids.some((id) => !bright.has(id));
  return (
    <>
      <defs>
        <marker
          id="concept-arrow"
          viewBox="0 0 8 8"
          refX="7"
          refY="4"
          markerWidth="6"
          markerHeight="6"
          orient="auto"
        >
          <path d="M0 0 7 4 0 8z" fill={RULE_COLOR} />
        </marker>
      </defs>
      {layout.radii.slice(1).map((r) => (
        <circle
          key={r}
          cx={layout.cx}
          cy={layout.cy}
          r={r}
          fill="none"
          stroke={COLORS.border}
          strokeOpacity={0.5}
        />
      ))}
      {LAYERS.map((layer) => (
        <g key={layer} fill="none" strokeLinecap="round" {...EDGE_STYLES[layer]}>
          {graph.edges
            .filter(({ kind }) => kind === layer)
            .map((edge) => (
              <path
                key={edge.id}
                d={edgePath(layout, edge) ?? undefined}
                strokeOpacity={EDGE_OPACITY[layer][isDim(edge.from, edge.to) ? 1 : 0]}
              />
            ))}
        </g>
      ))}
      {graph.nodes.map((node) => {
        const point = layout.pos.get(node.id);
        return (
          point && (
            <ConceptNodeMark
              key={node.id}
              node={node}
              point={point}
              dim={isDim(node.id)}
              selected={node.id === selected}
              isTabStop={node.id === tabStop}
              onPick={onPick}
            />
          )
        );
      })}
    </>
  );
});

interface NamesProps {
  graph: ConceptGraph;
  labels: Map<string, PlacedLabel>;
}

/**
 * The names of the nodes, over everything else. In a drawing of its own that is not scaled: in a
 * scaled one each text gets a font of its own, which takes a phone twice as long.
 */
const Names = memo(function Names({ graph, labels }: NamesProps) {
  return (
    <svg aria-hidden="true" style={NAMES}>
      {graph.nodes.map(({ id, kind }) => {
        const label = labels.get(id);
        return label && <NodeLabel key={id} kind={kind} label={label} />;
      })}
    </svg>
  );
});

const NAMES: CSSProperties = {
  position: "absolute",
  inset: 0,
  width: "100%",
  height: "100%",
  overflow: "visible",
  pointerEvents: "none",
};
