import { historyIdeas } from "./history.ts";
import type { Idea, Ideas } from "./types.ts";

export const unitedStates: Ideas = {
  "geography-american-land": {
    hook: "You stand on a beach in Oregon and look at the ocean. Your cousin stands on a beach in Virginia and looks at one, too. Is it the same ocean?",
    told: [
      "No. Yours is the Pacific, in the west. Hers is the Atlantic, in the east. Between you lies the whole country.",
      "Fly from you to her, and you pass the high Rocky Mountains, then plains as flat as a table, then the great Mississippi River, and at last the old, round Appalachian Mountains.",
    ],
    shows: [
      "🌊 Pacific | 🏔️ in between | 🌊 Atlantic",
      "🏔️ Rockies | 🌾 plains | 🏞️ Mississippi | ⛰️ Appalachians",
    ],
    ask: [
      "You fly from the Pacific to the Atlantic. In which direction?",
      "East.",
      "The Pacific lies in the west, so you fly toward the sunrise.",
    ],
    mistake: [
      "The Mississippi is in the West.",
      "It runs through the middle of the country, from north to south.",
    ],
    recap: "Pacific, Rockies, plains, Mississippi, Appalachians, Atlantic.",
  },
  "geography-american-states": {
    hook: "New York is the biggest city of its state. So is it the capital, too?",
    told: [
      "It is not! The capital of New York State is Albany, a much smaller city up the river.",
      "A capital is where the government works. Many states chose a town near the middle, so that nobody had to travel too far.",
    ],
    shows: ["🏙️ New York City | 🏛️ Albany"],
    ask: [
      "Chicago is the largest city in Illinois. Must it be the capital?",
      "No.",
      "The capital is Springfield. It lies closer to the middle.",
    ],
    mistake: ["The largest city is the capital.", "The capital is where the government works."],
    recap: "50 states, 50 capitals, and often not the largest city.",
  },
  "history-famous-americans": {
    hook: "A statue stands in the park. Somebody must have done something for that! But what?",
    told: [
      "Some people were brave, such as Harriet Tubman, who went back again and again to lead others out of slavery.",
      "Some tried something that nobody had done, such as the Wright brothers with their airplane. And some asked for fairer rules, such as Rosa Parks.",
    ],
    shows: ["🕯️ Harriet Tubman", "✈️ the Wright brothers | 🚌 Rosa Parks"],
    ask: [
      "Why do we remember Neil Armstrong?",
      "He was the first to walk on the Moon.",
      "Nobody had ever done that before.",
    ],
    mistake: [
      "Only presidents are remembered.",
      "Riders, writers, pilots and farm workers are, too.",
    ],
    recap: "We remember people for what they changed.",
  },
  "history-first-peoples-and-colonies": {
    hook: "In 1620 a ship with about a hundred hungry, frozen people lands at Plymouth. Who can help them? The people who have always lived there.",
    told: [
      "Hundreds of nations lived on this land, with their own languages, homes and laws. The Wampanoag showed the newcomers how to plant corn.",
      "More ships came. The settlers built colonies and took more and more land. They also brought illnesses that killed many of the first people, and later enslaved people from Africa.",
    ],
    shows: ["🌽 the Wampanoag showed them", "⛵ more ships"],
    ask: [
      "Who lived here before the first ships came?",
      "Native Americans.",
      "They had been here for many thousands of years.",
    ],
    mistake: ["The land was empty.", "Millions of people lived on it."],
    recap: "First the nations that had always lived here, then the colonies.",
  },
  "history-american-revolution": {
    hook: "One night in 1773 some men climb onto three ships in Boston and throw 342 boxes of tea into the water. What a waste! What made them so angry?",
    told: [
      "It was not the taste. The king's Parliament in London put taxes on tea and paper, and nobody in the colonies had a vote there.",
      "Anger became a war, and in the middle of it, in July 1776, the colonies declared themselves free. Five years later the British army gave up.",
    ],
    shows: ["🍵 a tax on tea | 🗳️ and no vote", "📜 July 1776"],
    ask: [
      "What does “no taxation without representation” ask for?",
      "A say in the laws.",
      "Whoever pays a tax wants to vote on it.",
    ],
    mistake: [
      "The country was free from July 4, 1776.",
      "On that day it said so. The war went on for years.",
    ],
    recap: "No say, no taxes: so thirteen colonies became a country.",
  },
  "history-american-civil-war": {
    hook: "Two brothers from one family in Kentucky put on uniforms. One is blue, the other gray. What can tear a family apart like that?",
    told: [
      "It was slavery. In the South about four million people were owned by others and made to work without pay. In the North more and more people said that it had to end.",
      "When Lincoln was elected, eleven states left. The war took four years and more than 600,000 lives. At its end slavery was forbidden everywhere.",
    ],
    ask: [
      "What did the Thirteenth Amendment do?",
      "It ended slavery.",
      "It became part of the Constitution in 1865.",
    ],
    mistake: ["After the war everybody was equal.", "Unfair laws came back, and stayed for long."],
    recap: "Slavery split the country, and ended with the war.",
  },
  "history-civil-rights-movement": {
    hook: "For 381 days thousands of people in Montgomery walk to work. In the rain, too. The buses drive past them, almost empty. Why don't they get on?",
    told: [
      "Black riders had to give up their seats to white ones. When Rosa Parks refused, she was arrested. So the others stayed off the buses until the rule was gone.",
      "People sat down at lunch counters, marched and went to court. In 1964 and 1965 new laws forbade keeping people apart and keeping them from voting.",
    ],
    shows: ["🚌 Rosa Parks stayed in her seat", "⚖️ new laws"],
    ask: [
      "Why did the boycott hurt the bus company?",
      "It lost its riders and their money.",
      "Most of its riders were Black.",
    ],
    mistake: [
      "One great speech changed everything.",
      "Thousands of people worked for it over many years.",
    ],
    recap: "Many people, together and without violence, changed the law.",
  },
  "citizenship-american-holidays": {
    hook: "No school on Monday! Everybody is happy. But whom do we have to thank for it?",
    told: [
      "Each of these days keeps a memory. On July 4 it is the birth of the country, on Juneteenth the end of slavery.",
      "Some honor people: those who served, those who died, those who work. And on Thanksgiving families share a meal and say what they are thankful for.",
    ],
    shows: ["🎆 July 4", "🦃 Thanksgiving"],
    ask: [
      "Which day honors everybody who has served in the armed forces?",
      "Veterans Day.",
      "Memorial Day is for those who died.",
    ],
    mistake: [
      "Memorial Day and Veterans Day are the same.",
      "One is for those who died, the other for all who served.",
    ],
    recap: "Behind each day off there is a story.",
  },
  "citizenship-congress-and-laws": {
    hook: "You want a law: every school must have a garden. You write a letter to Washington. Can the president simply say yes?",
    told: [
      "No. Congress makes the laws, and it has two halves. The House of Representatives and the Senate must both agree, on exactly the same words.",
      "Then the president signs, or says no: that is a veto. And if the law goes against the Constitution, the Supreme Court can strike it down.",
    ],
    shows: ["🏛️ the House | 🏛️ the Senate", "✍️ signed | ✋ a veto"],
    ask: [
      "The House says yes and the Senate says no. Is it a law?",
      "No.",
      "Both halves of Congress have to agree.",
    ],
    mistake: [
      "The president makes the laws.",
      "Congress makes them. The president signs or vetoes.",
    ],
    recap: "Congress makes, the president carries out, the courts judge.",
  },
  "citizenship-american-elections": {
    hook: "Your class votes on a trip. Zoo: 12 votes. Museum: 10. Pool: 8. The zoo wins, and 18 of you did not want it. Is that fair?",
    told: [
      "In most states, a seat in Congress is won in the same way. Whoever has the most votes gets it, even with less than half of them.",
      "It is quick and clear, and every area knows who speaks for it. But the other votes win nothing there. So some countries share out the seats by votes instead.",
    ],
    shows: ["🗳️ most votes | 🪑 the seat"],
    ask: [
      "Three people run. They get 45, 30 and 25 votes. Who wins the seat?",
      "The one with 45.",
      "In most states the most votes are enough. It need not be more than half.",
    ],
    mistake: [
      "You always need more than half.",
      "In most states you need only more than each of the others.",
    ],
    recap: "The most votes win the seat.",
  },
  "inches-to-miles": {
    hook: "Your bed is 6 long and 3 wide. Six what? Six inches would fit a mouse, and six miles would fit a whole town.",
    told: [
      "An inch is about as wide as a bottle cap. Twelve of them make a foot, and three feet make a yard: about one big step.",
      "A mile is 5,280 feet. You walk it in about twenty minutes.",
    ],
    shows: ["🔘 1 inch | 👣 1 foot | 🚶 1 yard", "🛣️ 1 mile: 20 minutes"],
    ask: ["How many inches are 2 feet?", "24", "Each foot is 12 inches, and 2 × 12 = 24."],
    mistake: ["A foot is 10 inches.", "It is 12."],
    recap: "12 inches are a foot, 3 feet are a yard.",
  },
  "ounces-to-tons": {
    hook: "A letter weighs about 1. A cat weighs about 10. A car weighs about 2. How can a car weigh less than a cat?",
    told: [
      "It doesn't. The letter weighs 1 ounce, the cat 10 pounds and the car 2 tons.",
      "16 ounces make a pound, and 2,000 pounds make a ton.",
    ],
    shows: ["✉️ 1 ounce | 🐈 10 pounds | 🚗 2 tons"],
    ask: ["Which is heavier: 20 ounces or 1 pound?", "20 ounces.", "A pound is only 16 ounces."],
    mistake: ["The larger number is heavier.", "Look at the unit first."],
    recap: "16 ounces are a pound, 2,000 pounds are a ton.",
  },
  "cups-to-gallons": {
    hook: "Sixteen friends want a cup of lemonade each. Must you carry sixteen bottles home?",
    told: [
      "One big jug is enough: a gallon. It holds 4 quarts, and each quart fills 4 cups.",
      "Between a cup and a quart there is the pint. It is 2 cups.",
    ],
    shows: ["☕☕☕☕ 4 cups | 🥛 1 quart", "☕☕ 2 cups: a pint"],
    ask: ["How many cups are in a quart?", "4", "A quart is 2 pints, and each pint is 2 cups."],
    mistake: ["A quart is a quarter of a cup.", "It is a quarter of a gallon."],
    recap: "2 cups are a pint, 4 cups a quart, 4 quarts a gallon.",
  },
};

/** What is told another way in the United States than elsewhere. */
export const AMERICAN_VERSIONS = new Map<string, Partial<Idea>>([
  [
    "writing-letters",
    {
      hook: "You want the city to mend the swings. “Hi! Your swings are trash lol.” How long will they take to answer?",
      told: [
        "Somebody who does not know you judges you by your letter. So greet them properly, and say at once why you are writing.",
        "Then come the details: what, where, since when. Say what you would like to happen, and end politely.",
        "If you know the name, write Dear Ms. Khan. If not, write Dear Sir or Madam. Both letters end with Sincerely and your name.",
      ],
      ask: [
        "“Dear Mayor Bell” … How does it end?",
        "Sincerely",
        "It is polite, and it suits somebody you have never met.",
      ],
    },
  ],
  [
    "geography-grid-references",
    {
      hook: "A ship is sinking in the middle of the ocean. “Where are you?” “There is water all around us.” That won't do.",
      told: [
        "Lines run around the globe. Lines of latitude run across, like the rungs of a ladder. They count from the Equator, which is 0°, up to the poles, which are 90°.",
        "Lines of longitude run from pole to pole. They count east and west from a line through London.",
        "Say the latitude first, then the longitude. New Orleans is at 30° N, 90° W: 30 degrees north of the Equator, and 90 degrees west of London.",
      ],
      shows: ["🌍 across: latitude", "🌍 from pole to pole: longitude"],
      ask: [
        "A place is at 0° latitude. What do you know about it?",
        "It lies on the Equator.",
        "Latitude counts from there, to the north and to the south.",
      ],
      mistake: [
        "Longitude tells how far north a place is.",
        "That is latitude. Think of a ladder: you climb its rungs.",
      ],
      recap: "Latitude: north or south. Longitude: east or west.",
    },
  ],
  [
    "history-industrial-revolution",
    {
      hook: "In 1780 your shirt was spun and woven at home. A hundred years later it came from a building with a thousand people in it. What had happened?",
      told: [
        "First came machines for cloth, from England. In 1790 a mill in Rhode Island spun cotton with the power of a river. Soon there were whole towns of mills.",
        "The cotton came from the South, where enslaved people were made to grow it. The cotton gin took out its seeds so fast that planters wanted more fields, and more people to work in them.",
        "Canals, steamboats and railroads carried goods and people across the country. Things became cheap, and some people became rich. But families shared one room, and children worked long hours between moving machines.",
        "Workers formed unions and went on strike. Slowly, laws changed things. Since 1938 a law for the whole country has kept young children out of factories.",
      ],
      shows: [
        "🌊 a river | 🏭 a mill | 🧵 cotton",
        "",
        "🚢 steamboats | 🚂 railroads | 🏭 factories",
        "⚖️ new laws",
      ],
      picture: {
        kind: "timeline",
        params: {
          start: 1780,
          end: 1950,
          years: [1790, 1869, 1938],
          events: ["first cotton mill", "railroad from coast to coast", "law on children's work"],
        },
        says: "The law to protect children came almost 150 years after the first mill.",
      },
    },
  ],
  [
    "history-world-wars",
    {
      told: [
        "They were only the spark. For years the great powers had built up armies and quarreled over empires. And they had promised to fight for each other. When one went to war, the next had to follow.",
        "The United States stayed out at first. In 1917 it joined, after German submarines had sunk its ships. A year later the war was over. More than 100,000 Americans had died.",
        "The peace treaty of Versailles blamed Germany and made it pay. In the 1930s millions had no work. Adolf Hitler promised to make Germany great, blamed the Jews, and took all power in 1933.",
        "In 1939 his army attacked Poland, and the Second World War began. In 1941 Japan attacked Pearl Harbor, and the United States joined in. The Nazis murdered six million Jews, and many others: this is called the Holocaust. The war ended in 1945.",
      ],
      shows: historyIdeas["history-world-wars"]?.shows,
    },
  ],
]);
