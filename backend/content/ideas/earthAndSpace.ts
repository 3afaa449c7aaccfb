import type { Ideas } from "./types.ts";

export const earthAndSpaceIdeas: Ideas = {
  "weather-and-clothes": {
    hook: "Look out of the window. What do you see? What will you put on?",
    told: [
      "Is it raining? Then you need a raincoat and wellies. They keep you dry.",
      "Is it snowing? Then you need a scarf and mittens. They keep you warm.",
      "Is the sun hot? Then you need a hat and sun cream. They look after your skin.",
    ],
    shows: [
      "🌧️ rain | 🧥 a coat | ☂️ an umbrella",
      "❄️ snow | 🧣 a scarf | 🧤 mittens",
      "☀️ sun | 👒 a hat | 🧴 sun cream",
    ],
    ask: ["Grey clouds are coming. What do you take with you?", "A raincoat.", "Soon it may rain."],
    mistake: ["A scarf makes heat.", "You make the heat! The scarf keeps it with you."],
    recap: "First look out, then get dressed.",
  },
  "four-seasons": {
    hook: "The tree outside was full of leaves. Now it is bare. Is it dead?",
    told: [
      "No, it is winter. The tree is resting. In spring it will have new leaves, and lambs will be born.",
      "Summer comes next. The days are long and warm. In autumn the leaves turn red and brown, and fall.",
      "Then it is winter again: short days, and sometimes snow. The seasons go round and round.",
    ],
    shows: ["⛄ winter | 🌱 spring | 🐑 lambs", "☀️ summer | 🍂 autumn"],
    picture: {
      kind: "cycle",
      params: { stages: ["spring 🌱", "summer ☀️", "autumn 🍂", "winter ⛄"] },
      says: "Spring, summer, autumn, winter. Then it is spring again!",
    },
    ask: [
      "It is still light when you go to bed. Which season is it?",
      "Summer.",
      "Summer days are the longest.",
    ],
    mistake: ["It only rains in winter.", "It can rain in every season."],
    recap: "Spring, summer, autumn, winter, and spring again.",
  },
  "rocks-soils-and-fossils": {
    hook: "Mary Anning was twelve when she and her brother dug a monster with huge eyes out of a cliff. It was 200 million years old.",
    told: [
      "It was a fossil. Long ago the animal died and sank into the mud. Its soft parts rotted. More and more mud covered its bones and, very slowly, turned to stone, and so did they.",
      "Rocks differ. Granite has sparkling crystals and is very hard. Chalk is soft and leaves a mark. Slate splits into flat layers. You can test them: scratch them, drip water on them, look through a lens.",
      "Soil is made of tiny bits of rock, rotted leaves, air and water.",
    ],
    shows: [
      "🐚 it dies | 🌊 mud covers it | 🦕 a fossil",
      "⛰️ granite is hard | ✏️ chalk leaves a mark",
      "⛰️ rock | 🍂 leaves | 💧 water",
    ],
    picture: {
      kind: "text-parts",
      params: {
        text: "granite, chalk, slate",
        spans: ["granite", "chalk", "slate"],
        roles: ["hard, with crystals", "soft", "in flat layers"],
      },
      says: "Three rocks, and how you can tell them apart.",
    },
    ask: [
      "Why do we find many fossils of shells, but hardly any of jellyfish?",
      "Jellyfish have no hard parts.",
      "They rot before they can turn to stone.",
    ],
    mistake: ["A fossil is an old bone.", "Mostly it is stone that has taken the bone's place."],
    recap: "Scratch, drip, look: rocks show what they are. Fossils show who was there.",
  },
  "sun-earth-and-moon": {
    hook: "You are sitting still. Really? The ground under you is racing round at hundreds of miles an hour!",
    told: [
      "The Earth turns like a top, once in 24 hours. When our side faces the Sun, it is day. When it faces away, it is night.",
      "At the same time the Earth travels round the Sun. Once round takes a year, about 365 days.",
      "The Moon goes round the Earth in about a month. We see only the part that the Sun lights up, so it seems to change its shape.",
    ],
    shows: ["☀️ day | 🌍 turns | 🌙 night", "🌍 once round the Sun: a year", "🌒 | 🌓 | 🌕 | 🌘"],
    ask: ["Where is the Sun at night?", "On the other side of the Earth.", "There it is day now."],
    mistake: [
      "The Sun moves over the sky and goes round us.",
      "It only looks like that. It is we who turn.",
    ],
    recap: "A turn is a day, round the Sun is a year, the Moon takes a month.",
  },
  "the-planets": {
    hook: "On Venus a day is longer than a year. On Neptune you would never have a birthday: one year there lasts 165 of ours.",
    told: [
      "Eight planets go round the Sun. Next to it are four small ones of rock: Mercury, Venus, Earth and Mars.",
      "Then come four giants: Jupiter, Saturn, Uranus and Neptune. You could not stand on them, since they have no solid ground.",
      "My Very Excited Monkey Just Spotted Unusual Noodles: the first letters are those of the planets, from the Sun outwards.",
    ],
    shows: ["", "🪐 Saturn", "🐵 an excited monkey | 🍜 with noodles"],
    ask: [
      "Why does Neptune need so long for one round?",
      "Its way is longer, and it moves more slowly.",
      "Far out, the Sun pulls less.",
    ],
    mistake: [
      "Stars and planets are the same.",
      "Stars shine by themselves. Planets only reflect the light of their star.",
    ],
    recap: "Four small rocky ones, four giants, and the Sun holds them all.",
  },
  "the-rock-cycle": {
    hook: "On top of Mount Everest there are shells of sea animals in the rock. How did they climb up there?",
    told: [
      "That rock was once the bottom of a sea. Sand, mud and shells sank down in layers and were pressed together: sedimentary rock. Slow movements of the crust lifted it up.",
      "Deep down, heat and pressure change a rock without melting it. Limestone turns into marble. This is metamorphic rock. If it melts and cools again, it becomes igneous rock, such as granite or basalt.",
      "At the surface wind, rain and ice break every rock into bits, and rivers carry them to the sea. It starts again.",
    ],
    shows: [
      "🐚 shells and sand | ⛰️ rock",
      "🔥 heat and pressure | 🌋 it melts",
      "🌧️ rain | 🏞️ rivers | 🌊 the sea",
    ],
    ask: [
      "Granite has large crystals and basalt has tiny ones. Which cooled more slowly?",
      "Granite.",
      "Deep underground it had time to grow crystals.",
    ],
    mistake: [
      "Rocks last for ever.",
      "They are changed and worn away, only far too slowly for us to see.",
    ],
    recap: "Melted, layered or squeezed, and each can become the others.",
  },
  "climate-change": {
    hook: "Sit in a car on a sunny winter day. Outside it is freezing, and you take off your coat. Something similar happens to the Earth.",
    told: [
      "Sunlight passes through the air and warms the ground. The ground gives off heat. Greenhouse gases, such as carbon dioxide, absorb part of it and send some back down.",
      "Carbon goes round. Plants take it out of the air. Animals and plants give it back when they breathe, rot or burn. For a long time this was nearly in balance.",
      "Coal, oil and gas hold carbon that was buried for millions of years. We burn them in a few centuries. So it builds up in the air, and the Earth gets warmer.",
    ],
    shows: [
      "☀️ warms | 🌍 gives off heat",
      "🌳 takes carbon in | 🐄 breathes it out",
      "🔥 coal, oil, gas | 🌡️ warmer",
    ],
    ask: [
      "Burning wood gives off carbon dioxide too. Why is it less of a problem if new trees are planted?",
      "The new trees take it in again.",
      "The carbon goes round, and none is added from below the ground.",
    ],
    mistake: [
      "The hole in the ozone layer makes it warm.",
      "That is another problem: it lets more ultraviolet light in. The warmth is held by greenhouse gases.",
    ],
    recap: "More greenhouse gases, more heat held back.",
  },
  "lives-of-stars": {
    hook: "You look at a star and see it as it was a thousand years ago. Perhaps it is no longer there.",
    told: [
      "Light travels 300,000 km each second, and still it takes over eight minutes from the Sun, and years from other stars. A light year is a distance: how far light gets in a year.",
      "A star forms when gravity pulls a cloud of gas together. It gets so hot inside that hydrogen joins to helium. That releases the energy that makes it shine.",
      "When the hydrogen runs out, the star swells. One like the Sun becomes a red giant, and then a small white dwarf. A very massive one explodes as a supernova, and leaves a neutron star or a black hole.",
    ],
    shows: ["☀️ 8 minutes | ⭐ years", "💨 gas | ⭐ a star", "🔴 a red giant | ⚪ a white dwarf"],
    ask: ["How far does light travel in 10 s?", "3 million km", "300,000 × 10."],
    mistake: [
      "A light year is a time.",
      "It is the distance that light covers in a year: nearly ten million million kilometres.",
    ],
    recap: "Mass decides a star's life. Light tells us about it, late.",
  },
};
