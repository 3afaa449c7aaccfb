import type { Ideas } from "./types.ts";

export const materialsIdeas: Ideas = {
  "floating-and-sinking": {
    hook: "Splash! A little stone sinks. A big log floats. How can that be?",
    told: [
      "Some things stay on top of the water. We say: they float. A leaf floats, and a rubber duck too.",
      "Some things go down. We say: they sink. A key sinks, and a spoon too.",
      "Big or small does not matter. The log is big, but light for its size. The stone is small, but heavy for its size.",
    ],
    shows: ["🍃 floats | 🦆 floats", "🔑 sinks | 🥄 sinks"],
    ask: [
      "An empty bottle has its lid on. Does it float?",
      "Yes!",
      "It is full of air, and air is very light.",
    ],
    mistake: [
      "Big things sink and small things float.",
      "A ship is big and floats. A pin is small and sinks.",
    ],
    recap: "Guess first. Then try it out.",
  },
  "what-things-are-made-of": {
    hook: "Imagine a teapot of chocolate. What would happen?",
    told: [
      "It would melt! So it matters what a thing is made of. That is its material.",
      "Wood, metal, glass, plastic, fabric and paper are materials. A window is a thing, and glass is its material.",
      "One thing can have many materials. Your pencil is made of wood, and the part that writes is something else.",
    ],
    shows: [
      "🍫 a teapot that melts",
      "🚪 wood | 🔑 metal | 👕 fabric | 📄 paper",
      "✏️ wood, and something else",
    ],
    ask: ["A spoon: what can it be made of?", "Metal, wood or plastic.", "It is still a spoon."],
    mistake: [
      "A glass is always made of glass.",
      "Some are made of plastic. They bounce when they fall!",
    ],
    recap: "What is it? A thing. What is it made of? A material.",
  },
  "choosing-materials": {
    hook: "Somebody knitted an umbrella out of wool. It looks lovely. Then it rains.",
    told: [
      "Wool is soft and warm, but it lets water through. An umbrella has to be waterproof. Soft, warm and waterproof are properties: they say what a material is like.",
      "Before you choose a material, ask what the thing has to do. A window must let light in. Gloves must bend. A hammer must be hard.",
    ],
    shows: ["🧶 soft and warm | ☂️ waterproof", "🧤 bend | 🔨 hard"],
    picture: {
      kind: "text-parts",
      params: {
        text: "wool, rubber, glass, steel",
        spans: ["wool", "rubber", "glass", "steel"],
        roles: ["soft and warm", "bendy", "see-through", "hard"],
      },
      says: "What would you take for a window? And what for a hammer?",
    },
    ask: [
      "Why are saucepans made of metal, but their handles often of plastic?",
      "Metal gets hot quickly. Plastic does not.",
      "The food should get hot, but not your hand.",
    ],
    mistake: [
      "The strongest material is the best.",
      "Would you like trousers of steel? Best means: right for this job.",
    ],
    recap: "First the job, then the properties, then the material.",
  },
  "solids-liquids-and-gases": {
    hook: "An ice cube, a puddle and the air over a wet road. It is all the same stuff!",
    told: [
      "Everything is made of tiny particles. In a solid they hold on to each other and only tremble. So ice keeps its shape.",
      "In a liquid they slide past each other. Water runs and takes the shape of its cup. In a gas they fly about freely and fill all the room there is.",
      "Heat makes particles move faster. Ice melts to water, and water evaporates to a gas. Take the heat away, and it all goes back: it condenses, and it freezes.",
    ],
    shows: ["🧊 a solid", "💧 a liquid | 💨 a gas", "🧊 ice | 💧 water | 💨 vapour"],
    ask: [
      "You can pour sand. Is it a liquid?",
      "No.",
      "Every grain keeps its shape. It is many small solids.",
    ],
    mistake: [
      "Water has to boil before it turns into a gas.",
      "A puddle dries up without boiling. It only takes longer.",
    ],
    recap: "Solids hold, liquids slide, gases fly.",
  },
  "changes-that-last": {
    hook: "You can melt chocolate and let it set again. Now try to unbake a cake.",
    told: [
      "When chocolate melts, it is still chocolate. Nothing new has been made. Freezing, melting, folding and mixing can be undone.",
      "When a cake bakes, the egg and the flour turn into something new. When wood burns, it turns into ash and gases. You cannot get the egg or the wood back.",
      "Look out for signs of something new: a new smell, a new colour, bubbles, or light and heat.",
    ],
    shows: [
      "🍫 it is still chocolate",
      "🥚 an egg | 🎂 a cake | 🔥 ash",
      "👃 a smell | 🎨 a colour | 🔥 heat",
    ],
    ask: [
      "You stir sugar into tea, and it disappears. Is it gone for ever?",
      "No, it is dissolved.",
      "Let the water dry up, and the sugar stays behind.",
    ],
    mistake: [
      "Everything that needs heat lasts for ever.",
      "Melting needs heat, and can be undone. Ask if something new was made.",
    ],
    recap: "Something new? Then there is mostly no way back.",
  },
  "acids-and-alkalis": {
    hook: "Red cabbage is purple. Add vinegar, and its juice turns red. Add soap, and it turns green. What does it know?",
    told: [
      "It can tell acids from alkalis. Such a colour-changer is called an indicator. Lemon juice and vinegar are acids. Soap and oven cleaner are alkalis.",
      "How strong they are is measured on the pH scale. 7 is neutral, like pure water. Below 7 it is acidic, and the lower, the stronger. Above 7 it is alkaline.",
      "Put an acid and an alkali together in the right amounts, and they cancel each other out. They make a salt and water. This is neutralisation.",
    ],
    shows: ["🍋 acid | 🧼 alkali", "🍋 2 | 💧 7 | 🧼 9", "🍋 acid | 🧼 alkali | 🧂 salt and water"],
    picture: {
      kind: "number-line",
      params: {
        min: 0,
        max: 14,
        step: 1,
        marks: [
          { at: 2, label: "lemon" },
          { at: 7, label: "water" },
          { at: 10, label: "soap" },
        ],
      },
      says: "This is the pH scale. Pure water stands in the middle, acids to its left and alkalis to its right.",
    },
    ask: [
      "Your stomach burns, since there is too much acid. What could a tablet have in it?",
      "Something alkaline.",
      "It neutralises some of the acid.",
    ],
    mistake: [
      "Acids are dangerous and alkalis are harmless.",
      "A strong alkali burns your skin as badly as a strong acid.",
    ],
    recap: "Below 7 acid, at 7 neutral, above 7 alkali. Together: salt and water.",
  },
  "elements-and-compounds": {
    hook: "Sodium explodes in water. Chlorine is a poisonous gas. Put them together, and you sprinkle them on your chips.",
    told: [
      "Sodium and chlorine are elements: each has only one kind of atom. There are about 118 of them, and everything is built out of these.",
      "When different atoms join up, they make a compound. Its properties are new. Sodium and chlorine make salt, and hydrogen and oxygen make water.",
      "In a mixture nothing has joined. Air is a mixture of gases, and sea water of water and salts. You can separate them without a reaction.",
    ],
    shows: ["", "🧂 sodium and chlorine | 💧 hydrogen and oxygen", "🌊 water and salts"],
    picture: {
      kind: "text-parts",
      params: {
        text: "sodium + chlorine → salt",
        spans: ["sodium", "chlorine", "salt"],
        roles: ["element", "element", "compound"],
      },
      says: "Two dangerous elements join up, and you can eat what they make.",
    },
    ask: [
      "Iron filings and sulfur lie in a bowl. A magnet pulls the iron out. Was it a compound?",
      "No, a mixture.",
      "Once heated, they join to iron sulfide, and the magnet finds nothing.",
    ],
    mistake: [
      "A compound is like its elements, only mixed.",
      "Water puts out fires, though hydrogen burns and oxygen feeds the flames.",
    ],
    recap: "One kind of atom: element. Joined: compound. Side by side: mixture.",
  },
  "inside-the-atom": {
    hook: "In 1909 scientists shot tiny particles at a sheet of gold. Nearly all went straight through. A few came right back. Rutherford said: as if you had fired a shell at tissue paper!",
    told: [
      "So an atom is nearly empty. In its middle sits a tiny, heavy nucleus, made of protons, which are positive, and neutrons, which have no charge. Far out, the light, negative electrons move in shells.",
      "The number of protons, the atomic number, says which element it is. Protons and neutrons together are the mass number. So the neutrons are mass number − atomic number.",
      "The first shell holds 2 electrons and the next ones 8. Atoms whose outer shell is full hardly react. The others give, take or share electrons to get there.",
    ],
    shows: ["🏟️ the shells | 🐜 the nucleus"],
    ask: [
      "Sodium has 11 electrons. How are they arranged?",
      "2, 8, 1",
      "The one on the outside is easily lost, so sodium reacts fast.",
    ],
    mistake: [
      "Different atoms of an element have different numbers of protons.",
      "Protons decide the element. Only the neutrons may differ: these are isotopes.",
    ],
    recap: "Protons name it, neutrons weigh, electrons react.",
  },
  "balancing-equations": {
    hook: "A log weighs two kilos and leaves a handful of ash. Where is the rest?",
    told: [
      "In the air. No atom has gone. In a reaction atoms only change partners, so there are as many of each kind afterwards as before.",
      "H₂ + O₂ → H₂O cannot be right: two oxygen atoms go in, and one comes out. You may not change the formulas, or it would be another substance. But you may take more of each.",
      "Two waters use both oxygens, and need four hydrogens: 2H₂ + O₂ → 2H₂O. Count again: 4 and 2 on each side.",
    ],
    shows: ["🕯️ it has not gone: it is in the air"],
    ask: [
      "__ Mg + O₂ → 2MgO. What belongs in the gap?",
      "2",
      "On the right there are two magnesium atoms.",
    ],
    mistake: [
      "To balance oxygen, write H₂O₂ in place of H₂O.",
      "That is hydrogen peroxide, which bleaches hair. Change only the numbers in front.",
    ],
    recap: "Count, put numbers in front, count again.",
  },
  "counting-in-moles": {
    hook: "A bank does not count coins one by one. It weighs them. Chemists do the same with atoms.",
    told: [
      "Atoms are far too small to count. So chemists use a fixed number of particles, 6.02 × 10²³, and call it a mole.",
      "A mole of a substance weighs as many grams as its relative formula mass says. Add up the atoms: H₂O has 1 + 1 + 16 = 18, so a mole of water is 18 g.",
      "From there it is like coins. Number of moles = mass ÷ mass of one mole.",
    ],
    shows: ["", "💧 a mole is 18 g", "💰 weigh them, and you know how many"],
    ask: ["How many moles are 36 g of water?", "2", "36 ÷ 18 = 2."],
    mistake: [
      "A mole of iron weighs as much as a mole of water.",
      "It has as many particles, but iron's are heavier.",
    ],
    recap: "A mole is a number. Its weight depends on what you count.",
  },
  "concentration-and-titration": {
    hook: "Two glasses of water, one spoon of syrup each. One tastes of nothing. Why?",
    told: [
      "It has more water. Concentration says how much is dissolved in how much: moles in each dm³, which is the same as a litre.",
      "So moles = concentration × volume. Watch the unit: 25 cm³ are 0.025 dm³.",
      "In a titration you add an acid of known concentration to an alkali, drop by drop, until the indicator changes. Now you know the moles of acid. The equation tells you the moles of alkali, and from them its concentration.",
    ],
    shows: ["🍹 strong | 💧🍹 more water", "", "💧 drop by drop | 🎨 a new colour"],
    ask: [
      "How many moles are in 100 cm³ of a solution with 0.5 mol/dm³?",
      "0.05",
      "100 cm³ = 0.1 dm³, and 0.5 × 0.1 = 0.05.",
    ],
    mistake: [
      "Put 25 cm³ straight into the formula.",
      "Divide by 1,000 first. Otherwise you have a thousand times too much.",
    ],
    recap: "Into dm³, then multiply. The equation leads from one substance to the other.",
  },
  "ph-and-equilibrium": {
    hook: "An acid of pH 1 is not twice as strong as one of pH 2. It has ten times as many hydrogen ions. Why such an odd scale?",
    told: [
      "The concentration of H⁺ runs from more than 1 to less than 0.00000000000001. Nobody likes to write that. pH counts the powers of ten: pH = −log₁₀[H⁺].",
      "Many reactions run both ways. When both are equally fast, nothing seems to happen any more. That is a dynamic equilibrium. Kc tells how far it lies to the right: products over reactants, each to the power of its number in the equation.",
      "Disturb it, and it gives way. Add a reactant, and more product is made. Heat it, and the direction that takes in heat gains. This is Le Chatelier's principle.",
    ],
    shows: ["🍋 pH 2 | 💧 pH 7 | 🧼 pH 9"],
    ask: ["[H⁺] = 0.001 mol/dm³. What is the pH?", "3", "0.001 is 10⁻³, and minus −3 is 3."],
    mistake: [
      "A catalyst gives you more product.",
      "It speeds up both directions. You only get there sooner.",
    ],
    recap: "pH counts tens. An equilibrium moves to undo what you did, in part.",
  },
};
