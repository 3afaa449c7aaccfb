interface LevelPipsProps {
  n: number;
  max?: number;
  color: string;
}

export const LevelPips = ({ n, max = 6, color }: LevelPipsProps) => (
  <span aria-hidden="true" style={{ display: "inline-flex", gap: 3, verticalAlign: "middle" }}>
    {Array.from({ length: max }, (_, i) => (
      <span
        key={i}
        style={{
          width: 9,
          height: 9,
          borderRadius: 3,
          background: i < n ? color : "rgba(148,163,199,.3)",
          // In high contrast the empty ones would be white on white.
          boxShadow: "inset 0 0 0 1px rgba(55,48,42,.3)",
        }}
      />
    ))}
  </span>
);

/** How far a group is honed. */
export const HoneLevel = ({ level, colour }: { level: number; colour: string }) => (
  <span style={{ whiteSpace: "nowrap" }}>
    <LevelPips n={level} color={colour} /> Lv {level}/6
  </span>
);
