/** What a week of learning reaches, from the bottom up. */
export const TIERS = [
  { icon: "💡", name: "Glimmer", min: 0 },
  { icon: "✨", name: "Spark", min: 100 },
  { icon: "☄️", name: "Comet", min: 250 },
  { icon: "🌟", name: "Star", min: 450 },
  { icon: "🌌", name: "Galaxy", min: 700 },
];

/** Stand-ins for the children of other families. */
export const OTHER_LEARNERS = [
  "Aisha",
  "Ben",
  "Chloe",
  "Dev",
  "Ella",
  "Finn",
  "Grace",
  "Hassan",
  "Isla",
  "Jude",
  "Kofi",
  "Lena",
  "Mateo",
  "Nia",
  "Oscar",
  "Priya",
  "Quinn",
  "Rosa",
  "Sam",
  "Tomasz",
];
