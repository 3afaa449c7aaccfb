import { pressable } from "../../core/access/pressable.ts";
import { COLORS } from "../../core/design/tokens.ts";
import { type LayoutPoint, MARK_SIZES } from "./layout.ts";
import { masteryColor, masteryText, RULE_COLOR } from "./mastery.ts";
import type { ConceptNode } from "./types.ts";

interface ConceptNodeMarkProps {
  node: ConceptNode;
  point: LayoutPoint;
  dim: boolean;
  selected: boolean;
  /** The one node that the Tab key reaches; the arrow keys go on from there. */
  isTabStop: boolean;
  onPick: (id: string) => void;
}

/** What a node is and how the child does there, in words. */
function describeNode({ label, sub, mastery, flags }: ConceptNode): string {
  const lines = [sub ? `${label} — ${sub}` : label, masteryText(mastery)];
  if (flags.textless) {
    lines.push("A step points at this rule — its own lesson hasn't been read yet.");
  }
  if (flags.noRule) lines.push("Opened — this lesson declares no rule yet.");
  return lines.join("\n");
}

export function ConceptNodeMark(props: ConceptNodeMarkProps) {
  const { node, point, dim, selected, isTabStop, onPick } = props;
  const description = describeNode(node);
  const button = {
    ...pressable(() => onPick(node.id), { label: description, stopPropagation: true }),
    // In small letters: inside a drawing the browser knows no other spelling.
    tabindex: isTabStop ? 0 : -1,
    "aria-pressed": selected,
  };
  return (
    <g
      {...button}
      data-node={node.id}
      fillOpacity={dim ? 0.16 : undefined}
      strokeOpacity={dim ? 0.16 : undefined}
      style={{ cursor: "pointer" }}
    >
      <title>{description}</title>
      <Shape node={node} point={point} selected={selected} />
    </g>
  );
}

function Shape({
  node,
  point,
  selected,
}: Pick<ConceptNodeMarkProps, "node" | "point" | "selected">) {
  const { kind, emoji, mastery, flags } = node;
  const { x, y } = point;
  const u = MARK_SIZES[kind];
  const color = masteryColor(mastery);
  const fill = mastery ? color : COLORS.surface;
  if (kind === "rule") {
    const outline = flags.shared ? RULE_COLOR : COLORS.muted;
    return (
      <rect
        x={x - u}
        y={y - u}
        width={2 * u}
        height={2 * u}
        rx={2}
        transform={`rotate(45 ${x} ${y})`}
        fill={fill}
        stroke={selected ? COLORS.text : outline}
        strokeWidth={selected ? 3 : 2}
        strokeDasharray={flags.textless ? "3 2" : undefined}
      />
    );
  }
  const ring = { cx: x, cy: y, fill: "none" };
  return (
    <>
      <circle
        cx={x}
        cy={y}
        r={u}
        fill={fill}
        stroke={selected ? COLORS.text : color}
        strokeWidth={selected ? 3.5 : mastery ? 2 : 1.6}
        strokeDasharray={kind === "skill" && !mastery ? "2 2" : undefined}
      />
      {kind === "subject" && (
        <text x={x} y={y + 9} textAnchor="middle" fontSize={26}>
          {emoji}
        </text>
      )}
      {flags.noRule && (
        <circle {...ring} r={u - 4.5} stroke={COLORS.dim} strokeWidth={1.2} strokeDasharray="2 2" />
      )}
      {flags.declares && <circle {...ring} r={u + 3.5} stroke={RULE_COLOR} strokeWidth={1.4} />}
    </>
  );
}
