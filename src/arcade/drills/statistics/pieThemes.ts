interface PieTheme {
  title: string;
  /** The colour is all that links a slice to its name. */
  cats: readonly (readonly [name: string, colour: string])[];
}

export const PIE_THEMES: readonly PieTheme[] = [
  {
    title: "Favourite fruit",
    cats: [
      ["Apple", "#ef4444"],
      ["Banana", "#f59e0b"],
      ["Grape", "#7c3aed"],
      ["Pear", "#16a34a"],
      ["Orange", "#ea580c"],
      ["Plum", "#db2777"],
    ],
  },
  {
    title: "Favourite pet",
    cats: [
      ["Dog", "#2563eb"],
      ["Cat", "#f59e0b"],
      ["Fish", "#0ea5e9"],
      ["Rabbit", "#16a34a"],
      ["Bird", "#db2777"],
      ["Hamster", "#7c3aed"],
    ],
  },
  {
    title: "Way to get to school",
    cats: [
      ["Walk", "#16a34a"],
      ["Car", "#2563eb"],
      ["Bus", "#f59e0b"],
      ["Bike", "#ea580c"],
      ["Train", "#7c3aed"],
      ["Scooter", "#0ea5e9"],
    ],
  },
  {
    title: "Favourite sport",
    cats: [
      ["Football", "#16a34a"],
      ["Tennis", "#f59e0b"],
      ["Swimming", "#0ea5e9"],
      ["Cricket", "#ef4444"],
      ["Basketball", "#db2777"],
      ["Rugby", "#7c3aed"],
    ],
  },
  {
    title: "Favourite colour",
    cats: [
      ["Red", "#ef4444"],
      ["Blue", "#2563eb"],
      ["Green", "#16a34a"],
      ["Yellow", "#f59e0b"],
      ["Purple", "#7c3aed"],
      ["Pink", "#db2777"],
    ],
  },
];
