import type { Ideas } from "./types.ts";

export const placesIdeas: Ideas = {
  "geography-united-kingdom": {
    hook: "Some people say: I am Scottish. Others say: I am British. Can you be both?",
    told: [
      "Yes! Four nations live together in one country. They are England, Scotland, Wales and Northern Ireland. The country is called the United Kingdom.",
      "Each nation has its own capital city. England has London. Scotland has Edinburgh. Wales has Cardiff. Northern Ireland has Belfast.",
    ],
    shows: ["", "🏙️ London | 🏰 Edinburgh | 🐉 Cardiff | 🚢 Belfast"],
    ask: [
      "Which nation is across the sea from the other three?",
      "Northern Ireland.",
      "It shares an island with another country, Ireland.",
    ],
    mistake: [
      "England is the same as the United Kingdom.",
      "England is one of four. The other three are not England.",
    ],
    recap: "Four nations, four capitals, one kingdom.",
  },
  "geography-compass-points": {
    hook: "“It is on my left,” says Ali. “No, on my right!” says Eve. They stand face to face, and both of them are right!",
    told: [
      "Left and right turn round with you. So people who travel use four words that never move: north, east, south and west.",
      "On most maps north is at the top. Go round like a clock: north, east, south, west. Never Eat Slimy Worms!",
      "Between two of them lies a mixed one. Half way from south to east is south-east.",
    ],
    shows: ["🧭 north, east, south, west"],
    ask: [
      "You walk north. Now you turn right round. Where do you walk?",
      "South.",
      "South is the opposite of north.",
    ],
    mistake: [
      "North is always in front of me.",
      "North stays in its place when you turn. A compass needle shows you where.",
    ],
    recap: "North, east, south, west: once round, like a clock.",
  },
  "geography-continents-and-oceans": {
    hook: "From a rocket, the Earth looks mostly blue. Why?",
    told: [
      "Because most of it is water. The water lies in five oceans: the Pacific, the Atlantic, the Indian, the Southern and the Arctic Ocean. The Pacific is the largest.",
      "The land lies in seven great pieces, the continents: Africa, Antarctica, Asia, Europe, North America, South America, and Oceania with Australia.",
      "Most continents have many countries on them. France is a country, and it lies in Europe.",
    ],
    shows: ["🌊 water | 🏜️ land", "🐘 Africa | 🐧 Antarctica | 🐼 Asia | 🦘 Oceania"],
    ask: [
      "Is Africa a country?",
      "No, a continent.",
      "It has more than fifty countries, such as Kenya and Egypt.",
    ],
    mistake: [
      "The Arctic and Antarctica are the same.",
      "The Arctic is an icy ocean at the top. Antarctica is icy land at the bottom.",
    ],
    recap: "Seven continents, five oceans, and many countries on the land.",
  },
  "geography-capital-cities": {
    hook: "What is the capital of Australia? Most people say Sydney. Most people are wrong!",
    told: [
      "A capital is the city where a country's government works. Often it is the largest city, like London or Paris. But not always.",
      "In Australia, Sydney and Melbourne both wanted to be the capital. Neither would give way. So people built a new city between them: Canberra.",
      "A silly picture helps you to remember. A MAD RIDer gallops through Spain: Madrid!",
    ],
    shows: ["🏛️ the government works there", "🦘 Canberra", "😡 mad | 🏇 rider: Madrid"],
    ask: [
      "New York is the largest city of the USA. Is it the capital?",
      "No, that is Washington, D.C.",
      "The government works there.",
    ],
    mistake: [
      "The capital is the most famous city.",
      "Ask where the government is. In Turkey it is Ankara, not Istanbul.",
    ],
    recap: "Capital means government, not size.",
  },
  "geography-grid-references": {
    hook: "You have hurt your foot on a wide, empty moor, and you phone for help. “Where are you?” “Near a tree.” That won't do.",
    told: [
      "Maps have a grid of numbered lines. The lines that go up the page have their numbers at the bottom. The lines that go across have theirs at the side.",
      "A square is named after its bottom left corner. First read along the bottom, then up the side: along the corridor, then up the stairs.",
      "For an exact point, imagine each square cut into ten strips each way, and add a digit to each number. 44 34 is a whole square. 445 347 is a single spot in it.",
    ],
    shows: ["", "🚶 along | ⬆️ then up"],
    ask: [
      "A church stands right in the middle of square 20 15. What is its six-figure reference?",
      "205 155",
      "The middle is five tenths along and five tenths up.",
    ],
    mistake: [
      "Reading the side first.",
      "You go into a house before you climb its stairs. So along comes first, then up.",
    ],
    recap: "Along the corridor, then up the stairs.",
  },
  "geography-time-zones": {
    hook: "You phone your cousin in Australia after school. She is cross. You have woken her up!",
    told: [
      "The Earth turns, and the Sun shines on one half only. While it is day here, it is night on the other side.",
      "The Earth turns towards the east, so places in the east see the Sun first. Their clocks are ahead of ours. Clocks in the west are behind.",
      "It takes 24 hours for one whole turn. So the world is divided into about 24 strips, the time zones, and from one to the next it is mostly one hour.",
    ],
    shows: ["☀️ day here | 🌙 night there", "🌅 first in the east", "🌍 24 hours, 24 strips"],
    ask: [
      "It is noon in London. In New York it is 5 hours earlier. What are people doing there?",
      "Getting up: it is 7 o'clock.",
      "New York lies in the west, so the Sun gets there later.",
    ],
    mistake: [
      "It is the same time everywhere, only darker.",
      "If it were, some children would have lunch at midnight.",
    ],
    recap: "East is ahead: add. West is behind: take away.",
  },
  "geography-map-scales": {
    hook: "A map with everything in its real size would be as large as the country. Where would you unfold it?",
    told: [
      "So a map makes everything smaller, and all by the same amount. The scale tells you how much.",
      "1 : 50,000 means that 1 cm on the map is 50,000 cm in reality. That is hard to imagine, so change it: 100 cm are a metre, and 1,000 m are a kilometre. 50,000 cm = 500 m = half a kilometre.",
      "Now measure with a ruler. 6 cm on this map are 6 × 0.5 km = 3 km.",
    ],
    shows: [
      "🏙️ the city | 🗺️ smaller, all of it",
      "🗺️ 1 cm | 🚶 half a kilometre",
      "🗺️ 6 cm | 🚶 3 km",
    ],
    ask: [
      "Which shows more detail, 1 : 10,000 or 1 : 100,000?",
      "1 : 10,000",
      "There everything is drawn ten times as long, so it has room for more.",
    ],
    mistake: [
      "1 : 50,000 means that 1 cm is 50 km.",
      "Both numbers have the same unit. 50,000 cm are only half a kilometre.",
    ],
    recap: "First turn the scale into “1 cm is …”. Then multiply.",
  },
  "geography-volcanoes": {
    hook: "In 1943 a farmer in Mexico heard a rumble in his field. The ground opened, and hot stones flew out. A year later a mountain stood there!",
    told: [
      "Deep under our feet it is so hot that rock melts. Melted rock under the ground is called magma. It collects in a magma chamber.",
      "Magma is lighter than the solid rock around it, so it pushes up. It rises through a pipe, the main vent, and comes out at the crater. Now it is called lava.",
      "Lava flows down, cools and turns into new rock. With every eruption the volcano grows.",
    ],
    shows: ["🔥 magma", "🌋 lava", "🌋 it grows"],
    ask: [
      "Volcanoes are dangerous. Why do people live near them?",
      "The soil is very good.",
      "Old lava and ash crumble into soil full of what plants need.",
    ],
    mistake: [
      "Lava and magma are two kinds of rock.",
      "It is the same melted rock. Below ground: magma. Outside: lava.",
    ],
    recap: "Chamber, vent, crater, lava: follow the magma up.",
  },
  "geography-water-cycle": {
    hook: "The rain on your coat may once have been in a dinosaur. How did it get from there to you?",
    told: [
      "The Sun warms the sea. Some water turns into vapour, a gas that you cannot see, and rises. That is evaporation.",
      "High up it is cold. The vapour turns back into tiny drops, and we see a cloud. That is condensation. When the drops are heavy, they fall as rain or snow: precipitation.",
      "On the ground the water runs downhill into streams and rivers. That is run-off. Rivers take it back to the sea, and it starts again.",
    ],
    shows: [
      "☀️ warms | 🌊 the sea | 💨 vapour",
      "☁️ a cloud | 🌧️ rain | ❄️ snow",
      "🏞️ rivers | 🌊 back to the sea",
    ],
    ask: [
      "Why does it rain so much on hills near the sea?",
      "The hills push the damp air up.",
      "Higher up it is colder, so the vapour condenses and falls.",
    ],
    mistake: ["Rain is new water from the sky.", "No water is new. It only goes round."],
    recap: "Up as vapour, into a cloud, down as rain, back to the sea.",
  },
  "geography-rivers": {
    hook: "You can step over it with one foot. Two hundred kilometres on, ships sail on it. It is the same river. What happened on the way?",
    told: [
      "A river begins at its source, often a spring in the hills. It is small but steep and fast there. Fast water carries stones, and the stones scrape a deep, narrow valley.",
      "Other streams flow into it: its tributaries. Now there is more water and flatter land. The river swings from side to side in bends, called meanders.",
      "At the end it is wide and slow. Slow water cannot carry much, so it drops its mud. At its mouth it meets the sea, and sometimes its mud builds new land there, a delta.",
    ],
    shows: ["⛰️ its source | 💨 steep and fast", "🐍 in bends", "🌊 wide and slow"],
    ask: [
      "On the outside of a bend the water is faster. What happens to the bank there?",
      "It is worn away.",
      "And on the slow inside, sand is dropped. So the bend grows.",
    ],
    mistake: [
      "A river is fastest where it is widest.",
      "In the hills it looks wild, but the large, smooth river below often flows just as fast. There is less to rub against.",
    ],
    recap: "Source, tributary, meander, mouth. Fast water takes, slow water drops.",
  },
  "geography-coasts": {
    hook: "A tower of rock stands alone in the sea. Nobody built it. A long time ago you could have walked there.",
    told: [
      "Waves attack a cliff in several ways. They press air into its cracks until it splits. They throw stones at it. And the stones knock each other round and small.",
      "The rock gives way where it is weakest. In a headland, a crack becomes a cave. When the cave breaks through to the other side, it is an arch.",
      "One day the roof falls, and a pillar is left alone: a stack. The waves go on, and in the end only a stump is left.",
      "What the sea takes in one place it leaves in another. Waves that hit the beach at an angle carry sand along the coast. That is called longshore drift.",
    ],
    shows: ["🌊 waves | ⛰️ a cliff", "", "", "🏖️ sand"],
    ask: [
      "A village builds walls across its beach to keep its sand. Who may be angry?",
      "The next village along.",
      "Its sand used to come from there.",
    ],
    mistake: [
      "The sea only destroys.",
      "It also builds: beaches and spits are made of what it has carried.",
    ],
    recap: "Crack, cave, arch, stack, stump.",
  },
  "geography-climate-change": {
    hook: "Bubbles of air that are 800,000 years old lie frozen in the ice of Antarctica. Scientists have measured them. In all that time there was never as much carbon dioxide in the air as today.",
    told: [
      "The Sun warms the ground, and the ground gives off heat. Some gases in the air, such as carbon dioxide, hold part of it back. Without them the Earth would be frozen. With too many it grows too warm.",
      "Since people burn coal, oil and gas, and cut down forests, there are more and more of them. Ice melts, seas rise, and heat, droughts and heavy rain become more common.",
      "There are two answers. Mitigation slows the change down: wind power, trains, new forests. Adaptation helps people to live with it: sea walls, shade, crops that need less water.",
    ],
    shows: [
      "☀️ warms | 🌍 gives off heat",
      "🔥 coal, oil, gas | 🧊 ice melts | 🌊 seas rise",
      "🚆 trains | 🌳 forests | 🧱 sea walls",
    ],
    ask: [
      "A city plants trees along its streets. Which of the two is it?",
      "Both.",
      "Trees take in carbon dioxide, and their shade cools people.",
    ],
    mistake: [
      "It snowed in April, so it is not getting warmer.",
      "That is weather: one day in one place. Climate is the pattern of many years.",
    ],
    recap: "Mitigation fights the cause. Adaptation prepares for what comes.",
  },
  "geography-migration": {
    hook: "Imagine that you may take one bag. You will not come back for years. What would have to happen before you went?",
    told: [
      "Something makes people leave: no work, a war, a flood, laws against their beliefs. These are push factors. They lie in the old home.",
      "And something draws them to a new place: jobs, schools, safety, an aunt who lives there already. These are pull factors.",
      "Most people weigh up several reasons. A refugee can hardly choose. A refugee has to flee from war or persecution, and has a right to protection.",
    ],
    shows: ["💼 no work | 🌊 a flood", "🏫 schools | 💼 jobs | 👵 an aunt"],
    ask: [
      "“My brother found me a job there.” Push or pull?",
      "Pull.",
      "It is about the new place.",
    ],
    mistake: [
      "Most people who move go to another country.",
      "Many more move inside their own, above all from villages to cities.",
    ],
    recap: "Push lies behind you, pull lies ahead.",
  },
  "geography-development": {
    hook: "Ten people sit in a café. A billionaire walks in. Now everybody there is a millionaire, on average. Is anybody's coffee cheaper?",
    told: [
      "How well do people live in a country? You might look at the average income. But an average hides how unequal a country is, and work that nobody pays for is left out.",
      "So look at more: how many babies live to their first birthday, how many adults can read, how long people live.",
      "Some measures join several. The Human Development Index counts income, schooling and length of life together.",
    ],
    shows: ["💰 income", "👶 babies who live | 📖 people who read | 👵 long lives"],
    ask: [
      "As a country develops, what usually happens to the birth rate?",
      "It falls.",
      "More children survive, and more women can go to school and choose.",
    ],
    mistake: [
      "A country is either rich or poor.",
      "Most people in the world live somewhere in between, and countries change.",
    ],
    recap: "One number is one window. Look through several.",
  },
};
