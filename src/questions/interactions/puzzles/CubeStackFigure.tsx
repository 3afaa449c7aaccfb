import { cubePicture, stacksOf } from "./cubeStack.ts";

const PAINT = { front: "#2f5fc4", right: "#5b8def", top: "#bcd2f7" };

/** Stacks of cubes, seen from above at an angle. */
export function CubeStackFigure({ heights }: { heights: unknown }) {
  const stacks = stacksOf(heights);
  const { width, height, faces } = cubePicture(stacks);
  return (
    <svg
      viewBox={`0 0 ${width} ${height}`}
      role="img"
      aria-label={`Stacks of cubes, the farthest row first: ${stacks.map((row) => row.join(", ")).join("; ")}`}
      style={{
        display: "block",
        width: 2 * width,
        minHeight: 60,
        maxWidth: "100%",
        margin: "0 auto",
      }}
    >
      {faces.map(({ side, corners }, i) => (
        <polygon
          key={i}
          points={corners.join(" ")}
          fill={PAINT[side]}
          stroke="#1e3a8a"
          strokeWidth={0.7}
          strokeLinejoin="round"
        />
      ))}
    </svg>
  );
}
