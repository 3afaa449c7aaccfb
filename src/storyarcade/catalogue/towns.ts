import type { WorldEntry } from "./types.ts";

/** What all subject towns have in common. */
const SUBJECT_TOWN = {
  controls:
    "arrows or W A S D walk, SHIFT runs, E or SPACE goes in, M shows the town, ESC comes out",
  answers:
    "stand on a lettered pad in the floor of a hall; the Study Hall has worksheets, and a clock for those who like clocks",
  pressure: "none — the town stays open",
  cast: "a teacher in every hall, neighbours, and somebody who walks with you",
  world: "a village, a city or another planet",
  town: true,
  built: true,
} as const;

/** What stands in their streets. */
// biome-ignore format: a table reads best with one row a line
const STREETS: [id: string, title: string, story: string][] = [
  ["town-science", "Science Town", "In the street a heart is beating, larger than you are, and nobody turns round any more. Next door stands a volcano. The neighbours have stopped asking."],
  ["town-geography", "Geography Town", "You can walk round the whole world here in eight steps. Mind the rain: it goes from the sea to the hill and back, all day, on a stand of its own."],
  ["town-history", "History Town", "They have laid out time along the pavement, and people still arrive late. One step to the left and you are in another century."],
  ["town-english", "Literature Town", "The largest book in town lies in the street, and somebody has left it open. People lower their voices when they walk past, in case it is at a good bit."],
  ["town-maths", "Maths Town", "Everything in this town adds up, and the neighbours check. On one corner stands a machine that counts with nothing but on and off. It has never asked for more."],
  ["town-computing", "Computing Town", "The lamps on the corner are counting. It takes a while to see it, because they only know two numbers. Here lunch is at 1100, which is twelve."],
  ["town-citizenship", "Citizenship Town", "A ballot box stands in the street, and it is taller than the mayor. Here they vote on everything. On Tuesday it was whether to have Wednesday."],
  ["town-business", "Business Town", "Everybody here sells something, and is out of something else. Two lines cross on a stand in the street. Where they meet is the price, and people come to look at it."],
  ["town-pe", "Sport Town", "People in this town run for the bus even when it is standing still. On the corner a heart beats a hundred and twenty times a minute. It is only watching."],
  ["town-elevenplus", "Eleven-Plus Town", "A wheel in the street turns letters into other letters, and the neighbours write their shopping lists with it. After a day here you see patterns in the wallpaper."],
  ["town-arts", "Arts Town", "On one corner the light comes apart into its colours, and on the next you can look at a sound. Nobody here has finished painting the house. It is not ready, they say."],
  ["town-society", "Society Town", "There is a brain on a plinth, and the whole town has an opinion about it. People here ask why before they ask how much. It takes longer to buy bread."],
  ["town-languages", "Languages Town", "Everybody here says hello, and no two say it alike. Crossing the square takes half the morning. Nobody has ever been late more politely."],
];

export const TOWN_WORLDS: WorldEntry[] = [
  ...STREETS.map(([id, title, story]) => ({ ...SUBJECT_TOWN, id, title, story })),
  {
    id: "town-hero",
    title: "Hero City",
    story:
      "This city has twenty heroes' powers to give away, and a villain every week. At HQ you choose your power, and nobody minds if you first try them all. It lives in a dojo of its own, where it grows, rung by rung, in games made for it. In the workshops you put together what heroes carry: lenses, maps, a rope that is longer than it looks. Then go to the Landing Zone. Somebody has taken something, somebody is lying, and every clue has a question in front of it. The shield over the city belongs to all the heroes together. Each case that you solve holds it up a little, and on Sunday everybody looks at the sky.",
    controls:
      "arrows or W A S D walk, SHIFT runs, E or SPACE goes in, M shows the city, ESC comes out",
    answers: "lettered pads in the floor, and the games of the dojos",
    pressure: "a villain, who has until Sunday",
    cast: "Captain Vale, twenty masters, a villain a week",
    world: "a city under a shield",
    town: true,
    built: true,
  },
];
