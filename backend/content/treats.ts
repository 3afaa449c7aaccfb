interface Treat {
  id: string;
  emoji: string;
  name: string;
  cost: number;
  /** The school years that it suits. */
  years: [first: number, last: number];
}

/** Treats as a family sets them up: time together rather than things, the smallest first. */
// biome-ignore format: a table reads best with one row a line
const TREATS: Treat[] = [
  { id: "extra-story", emoji: "🌙", name: "One more bedtime story", cost: 40, years: [0, 4] },
  { id: "bubble-bath", emoji: "🛁", name: "A bath with a mountain of bubbles", cost: 50, years: [0, 3] },
  { id: "pick-music", emoji: "🎧", name: "You choose the music in the car", cost: 50, years: [5, 13] },
  { id: "pancakes", emoji: "🥞", name: "Pancakes for breakfast", cost: 80, years: [0, 13] },
  { id: "puddles", emoji: "🌧️", name: "Splash in every puddle", cost: 80, years: [0, 4] },
  { id: "no-washing-up", emoji: "🧽", name: "A day off the washing-up", cost: 100, years: [5, 13] },
  { id: "den", emoji: "⛺", name: "Build a den in the living room", cost: 120, years: [0, 7] },
  { id: "film-night", emoji: "🍿", name: "Film night, and you pick the film", cost: 150, years: [0, 13] },
  { id: "stay-up", emoji: "🦉", name: "Stay up half an hour longer", cost: 180, years: [3, 13] },
  { id: "bake", emoji: "🧁", name: "Bake cupcakes together", cost: 200, years: [0, 13] },
  { id: "lie-in", emoji: "😴", name: "A lie-in that nobody disturbs", cost: 200, years: [8, 13] },
  { id: "playdate", emoji: "🎈", name: "A friend comes to play", cost: 300, years: [0, 6] },
  { id: "pizza", emoji: "🍕", name: "Pizza with your own toppings", cost: 350, years: [0, 13] },
  { id: "sleepover", emoji: "🛌", name: "Sleepover with a friend", cost: 600, years: [3, 13] },
  { id: "bike-ride", emoji: "🚲", name: "Bike ride to somewhere new", cost: 400, years: [3, 13] },
  { id: "town", emoji: "🚌", name: "An afternoon in town with friends", cost: 800, years: [8, 13] },
  { id: "zoo", emoji: "🦒", name: "A day with the animals at the zoo", cost: 1500, years: [0, 8] },
  { id: "climbing", emoji: "🧗", name: "Try a climbing wall", cost: 1500, years: [7, 13] },
];

export const treatsFor = (yearGroup: number): Treat[] =>
  TREATS.filter(({ years: [first, last] }) => yearGroup >= first && yearGroup <= last).sort(
    (a, b) => a.cost - b.cost,
  );
