import type { CatalogReply, CatalogSkill } from "../../core/cachedReads.ts";

interface MathSkill extends CatalogSkill {
  strand: string;
}

interface MathCourse {
  id: string;
  name: string;
  emoji: string;
  color: string;
  sub: string;
  /** Areas of maths whose skills it takes, and the first and the last school year of them. */
  areas: string[];
  years: [first: number, last: number];
}

const EVER = Number.POSITIVE_INFINITY;

// biome-ignore format: a table reads best with one row a line
const ROWS: [id: string, name: string, emoji: string, color: string, sub: string, areas: string, first: number, last: number][] = [
  ["alg1", "Algebra 1", "🔢", "#2563eb", "Expressions, linear equations & inequalities, functions, systems", "ALGEBRA", -EVER, 10],
  ["geom", "Geometry", "📐", "#0891b2", "Angles, triangles, congruence, Pythagoras, circles, transformations", "GEOMETRY TRIGONOMETRY", 7, 11],
  ["alg2", "Algebra 2", "📈", "#7c3aed", "Quadratics, polynomials, exponentials, logarithms, sequences", "ALGEBRA", 11, EVER],
  ["precalc", "Precalculus & Calculus", "♾️", "#db2777", "Advanced functions, trig identities, vectors, calculus", "ALGEBRA TRIGONOMETRY CALCULUS", 12, EVER],
  ["stats", "Statistics & Probability", "📊", "#16a34a", "Data, distributions, probability, inference", "STATISTICS PROBABILITY", 8, EVER],
];

const US_MATH_COURSES: MathCourse[] = ROWS.map(
  ([id, name, emoji, color, sub, areas, first, last]) => ({
    id,
    name,
    emoji,
    color,
    sub,
    areas: areas.split(" "),
    years: [first, last],
  }),
);

/** Skills of a strand that is named after no area ("Advanced maths"). All others there are calculus. */
const AREA_OF_ADVANCED = new Map([
  ["logarithms", "ALGEBRA"],
  ["binomial-expansion", "ALGEBRA"],
  ["trigonometric-identities", "TRIGONOMETRY"],
  ["radians", "TRIGONOMETRY"],
  ["binomial-distribution", "STATISTICS"],
  ["normal-distribution", "STATISTICS"],
]);

/** The areas of maths that a skill belongs to: "Statistics and probability" is two of them. */
function areasOf({ id, strand }: MathSkill): string[] {
  const words = strand.toUpperCase().split(/\W+/);
  return words.includes("ADVANCED") ? [AREA_OF_ADVANCED.get(id) ?? "CALCULUS"] : words;
}

/** The courses that the catalogue has skills for. */
export function mathCourses({ subjects }: CatalogReply): (MathCourse & { skills: MathSkill[] })[] {
  const strands = subjects.find(({ subject }) => subject === "maths")?.strands ?? [];
  const all = strands.flatMap(({ strand, skills }) =>
    skills.map((skill) => ({ ...skill, strand })),
  );
  return US_MATH_COURSES.map((course) => {
    const { areas, years } = course;
    const skills = all.filter((skill) => {
      const year = Number(skill.year);
      const isInTime = year >= years[0] && year <= years[1];
      return isInTime && areasOf(skill).some((area) => areas.includes(area));
    });
    return { ...course, skills };
  }).filter(({ skills }) => skills.length > 0);
}
