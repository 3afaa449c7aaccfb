import { pick, type Random, shuffled } from "../random.ts";

export const FOOD_GROUPS = [
  { id: "carbs", label: "Carbohydrates", e: "🍞", col: "#e8a33d" },
  { id: "protein", label: "Protein", e: "🍗", col: "#d96a6a" },
  { id: "dairy", label: "Dairy", e: "🥛", col: "#6a9ad9" },
  { id: "fruitveg", label: "Fruit & Veg", e: "🥦", col: "#5cb85c" },
  { id: "fats", label: "Fats & Sugars", e: "🍩", col: "#b07ad9" },
] as const;

type FoodGroup = (typeof FOOD_GROUPS)[number]["id"];

interface Food {
  e: string;
  n: string;
  g: FoodGroup;
  /** Harder to place. */
  hard: boolean;
}

type Row = readonly [easy: string, hard?: string];

const BY_GROUP: Readonly<Record<FoodGroup, Row>> = {
  carbs: ["🍞 bread, 🍚 rice, 🍝 pasta, 🥔 potato, 🥣 cereal", "🧇 waffle, 🫓 flatbread"],
  protein: ["🍗 chicken, 🥚 egg, 🐟 fish, 🥩 beef", "🫘 beans, 🥜 nuts, 🍤 prawns"],
  dairy: ["🥛 milk, 🧀 cheese, 🍦 yoghurt, 🧈 butter"],
  fruitveg: [
    "🍎 apple, 🥕 carrot, 🍌 banana, 🥦 broccoli, 🍊 orange, 🍅 tomato",
    "🌽 sweetcorn, 🥗 salad leaves",
  ],
  fats: [
    "🍫 chocolate, 🍩 doughnut, 🍬 sweets, 🍟 chips",
    "🥑 avocado, 🫒 olive oil, 🧁 cupcake icing",
  ],
};

export const PLATE_FOODS: readonly Food[] = FOOD_GROUPS.flatMap(({ id }) =>
  BY_GROUP[id].flatMap((foods = "", i) =>
    foods.split(", ").map((food) => {
      const gap = food.indexOf(" ");
      return { e: food.slice(0, gap), n: food.slice(gap + 1), g: id, hard: i === 1 };
    }),
  ),
);

/** Teachers put these into one group or another: a child could be right and be told otherwise. */
const DEBATED = ["avocado", "butter", "chips", "waffle"];

const ASKED = PLATE_FOODS.filter(({ n }) => !DEBATED.includes(n));

export type HealthyPlateTask =
  | { type: "sort"; food: Food; answer: FoodGroup }
  /** Four foods of four groups; the fifth group is the answer. */
  | { type: "missing"; plate: readonly Food[]; answer: FoodGroup };

export function healthyPlateTask(tier: number, random: Random = Math.random): HealthyPlateTask {
  const missingChance = tier <= 3 ? 0 : tier <= 5 ? 0.25 : 0.4;
  if (random() < missingChance) {
    const [missing, ...present] = shuffled(FOOD_GROUPS, random);
    const plate = present.map(({ id }) =>
      pick(
        ASKED.filter(({ g }) => g === id),
        random,
      ),
    );
    return { type: "missing", plate: shuffled(plate, random), answer: missing!.id };
  }
  const isHard = tier >= 5 && random() < 0.5;
  const pool = ASKED.filter(({ hard }) => (isHard ? hard : tier >= 3 || !hard));
  const food = pick(pool, random);
  return { type: "sort", food, answer: food.g };
}
