import type { Ideas } from "./types.ts";

export const livingThingsIdeas: Ideas = {
  "animals-and-their-babies": {
    hook: "A duck sits on some eggs. Tap, tap, tap! Who is coming out?",
    told: [
      "Ducklings! A duck has ducklings. A dog has puppies. A cat has kittens. A cow has a calf.",
      "Some babies come out of an egg. Birds do, and frogs and snakes. Other babies grow in mum's tummy, like you did.",
      "Some babies look like their mum, only small. Some look very different. A tadpole has no legs yet. One day it will be a frog.",
    ],
    shows: [
      "🦆 duck | 🐥 duckling | 🐕 dog | 🐶 puppy",
      "🥚 an egg | 🐣 a chick",
      "🐈 looks like its mum | 🐸 not at first",
    ],
    ask: ["Who is the mum of a lamb?", "A sheep.", "Sheep have lambs, and lambs grow into sheep."],
    mistake: [
      "A caterpillar is a baby worm.",
      "It is a baby butterfly or moth! It will grow wings.",
    ],
    recap: "Every baby grows up to be like its mum and dad.",
  },
  "groups-of-animals": {
    hook: "A dolphin swims in the sea like a fish. But it is no fish. How can you tell?",
    told: [
      "Look at its body. Fish breathe under water. A dolphin has to come up for air, and it feeds its baby with milk. So it is a mammal, like a dog and like you.",
      "Birds have feathers. Reptiles, such as snakes and tortoises, have dry, scaly skin. Amphibians, such as frogs, have damp skin and begin their life in water.",
    ],
    shows: ["🐟 under water | 🐬 comes up for air", "🐦 feathers | 🐍 scales | 🐸 damp skin"],
    picture: {
      kind: "text-parts",
      params: {
        text: "🐶 dog, 🐦 robin, 🐟 tuna, 🐍 snake, 🐸 frog",
        spans: ["🐶 dog", "🐦 robin", "🐟 tuna", "🐍 snake", "🐸 frog"],
        roles: ["mammal", "bird", "fish", "reptile", "amphibian"],
      },
      says: "Five groups, and one animal out of each.",
    },
    ask: ["A penguin cannot fly. Is it a bird?", "Yes.", "It has feathers. Only birds have them."],
    mistake: [
      "A bat is a bird, because it flies.",
      "A bat has fur and drinks milk as a baby. It is a mammal.",
    ],
    recap: "Feathers: bird. Milk: mammal. Look at the body, not at the place.",
  },
  "animal-and-plant-habitats": {
    hook: "Lift up a stone. Woodlice! Why do they live under there, and not in the sun?",
    told: [
      "A woodlouse dries out easily. Under a stone it is dark and damp, and there are old leaves to eat. That is all it needs.",
      "The place where an animal or a plant lives is its habitat. It gives food, water, air and shelter.",
      "A squirrel finds nuts and holes in a wood. A crab finds pools and rocks on the seashore. In each other's home both would be lost.",
    ],
    shows: [
      "🍂 old leaves | 🐛 dark and damp",
      "🍎 food | 💧 water | 🏠 shelter",
      "🐿️ a wood | 🦀 the seashore",
    ],
    picture: {
      kind: "text-parts",
      params: {
        text: "🐿️ wood, 🦀 seashore, 🐫 desert",
        spans: ["🐿️ wood", "🦀 seashore", "🐫 desert"],
        roles: ["squirrel", "crab", "camel"],
      },
      says: "Three habitats, and who is at home there. Each finds food, water, air and shelter.",
    },
    ask: [
      "Why can a camel live in the desert?",
      "It can go without water for days.",
      "Its body fits the place where it lives.",
    ],
    mistake: [
      "A habitat is only for animals.",
      "Plants have habitats too. Seaweed would die in a wood.",
    ],
    recap: "A habitat is a home with everything in it.",
  },
  "parts-of-a-plant": {
    hook: "You eat roots, stems, leaves and flowers. Don't believe it? Look at your plate!",
    told: [
      "A carrot is a root. Roots grow in the ground. They hold the plant and drink water.",
      "The stem stands up and carries the water to the leaves. Asparagus is a stem that you can eat.",
      "Leaves catch the light and make food for the plant. Flowers make seeds, and out of seeds come new plants.",
    ],
    shows: [
      "🥕 a root",
      "🥬 the stem | 💧 water goes up",
      "🍃 leaves | 🌼 flowers | 🌱 a new plant",
    ],
    ask: [
      "What part of a plant is a pea?",
      "A seed.",
      "Put it in the ground, and a pea plant grows.",
    ],
    mistake: [
      "Plants eat soil.",
      "They take water from it, but they make their own food, in their leaves.",
    ],
    recap: "Roots drink, the stem carries, leaves cook, flowers make seeds.",
  },
  "what-plants-need": {
    hook: "Put one bean on the window sill and one in a cupboard. Water both. After two weeks, one is green, and the other one is long, thin and pale. Why?",
    told: [
      "The bean in the cupboard stretches out to look for light. Plants use light to make their food. Without it they starve.",
      "They also need water, air and warmth, and room for their roots. When plants stand too close, they take these things from each other.",
    ],
    shows: ["☀️ light | 🌱 food", "💧 water | 💨 air | 🌡️ warmth"],
    picture: {
      kind: "labelled-diagram",
      params: {
        parts: ["light", "air", "water", "warmth"],
        xs: [78, 24, 42, 88],
        ys: [52, 38, 10, 14],
        shape: "plant",
      },
      says: "Light, air, water and warmth. Take one of them away, and the plant will not do well.",
    },
    ask: [
      "Why do gardeners pull out weeds?",
      "Weeds take water, light and room.",
      "Then less is left for the other plants.",
    ],
    mistake: [
      "The more water, the better.",
      "Roots need air as well. In a pot full of water they rot.",
    ],
    recap: "Light, water, air, warmth and room.",
  },
  "from-flower-to-seed": {
    hook: "A bee crawls out of a flower, and she is yellow all over. She has no idea what she has just done.",
    told: [
      "The yellow dust is pollen. It comes from the anthers of the flower. The bee carries some of it to the next flower, where it sticks to the stigma.",
      "From there the pollen grows down to the ovary, and seeds begin to form. Some plants do without bees: the wind carries their pollen.",
      "Now the seeds must get away, or they would grow up in their parent's shade. Some have parachutes, some float, some cling to fur. And some are eaten with their berry and dropped somewhere else.",
    ],
    shows: [
      "🌼 pollen | 🐝 carries it | 🌸 the next flower",
      "💨 wind does it, too",
      "🌬️ it flies | 🐕 it clings | 🍓 it is eaten",
    ],
    ask: [
      "Why is a cherry sweet?",
      "So that animals eat it.",
      "They carry the seeds away and drop them.",
    ],
    mistake: [
      "Pollen is a kind of seed.",
      "Pollen only helps to make seeds. Nothing grows out of it by itself in the ground.",
    ],
    recap: "Pollen to the stigma, seeds in the ovary, and off they go.",
  },
  "food-chains": {
    hook: "What does a hawk have to do with grass? It never eats any.",
    told: [
      "A rabbit eats grass, and a hawk eats the rabbit. So the energy in the grass ends up in the hawk. That is a food chain.",
      "At the beginning stands a producer, a living thing that makes its own food from sunlight. Nearly always it is a plant. All the others are consumers: they have to eat.",
      "An animal that hunts is a predator. What it catches is its prey. A thrush can be both: it eats snails, and a hawk eats the thrush.",
    ],
    shows: [
      "🌱 grass | 🐇 rabbit | 🦅 hawk",
      "☀️ light | 🌱 producer | 🐇 consumer",
      "🦅 predator | 🐇 prey",
    ],
    picture: {
      kind: "food-chain",
      params: { items: ["grass", "rabbit", "hawk"] },
      caption: "Each arrow means “is eaten by”.",
      says: "Follow the energy from the grass to the hawk.",
    },
    ask: [
      "What do the arrows in a food chain mean?",
      "“Is eaten by”.",
      "They show which way the food, and its energy, goes.",
    ],
    mistake: [
      "The arrow points to what is eaten.",
      "It points to the one who eats: grass → rabbit → hawk.",
    ],
    recap: "Sun, plant, plant-eater, hunter. The arrow follows the food.",
  },
  "sorting-keys": {
    hook: "Think of an animal. I ask ten yes-or-no questions, and I know which it is. How?",
    told: [
      "A good question cuts what is left in two. “Has it got legs?” If not, all spiders, beetles and birds are out at once.",
      "A key is such a game on paper. You look at your animal, answer, and follow the path to the next question, until only one name is left.",
    ],
    shows: ["🕷️ legs | 🐌 no legs"],
    ask: [
      "“Is it nice?” Why is that a bad question for a key?",
      "People give different answers.",
      "Ask for something that everybody can see.",
    ],
    mistake: [
      "You can begin a key anywhere.",
      "Start at the top, or you will answer questions that are not about your animal.",
    ],
    recap: "Look, yes or no, go on, until one name is left.",
  },
  "food-webs": {
    hook: "In Yellowstone there were no wolves for seventy years. Then people brought some back, and soon there were fewer deer and more young trees. Did the wolves plant them?",
    told: [
      "They hunted the deer that ate the young trees. In nature, most animals eat several things and are eaten by several others. Many food chains together make a food web.",
      "Pull at one thread, and others move. When one kind dies out, those that ate it go hungry, and what it used to eat can spread.",
      "Why are there always fewer foxes than rabbits? A rabbit uses up most of its energy to move and keep warm. Only a little is left in its body for the fox.",
    ],
    shows: ["🐺 wolves | 🦌 deer | 🌳 young trees", "", "🦊 1 fox | 🐇🐇🐇🐇 many rabbits"],
    picture: {
      kind: "food-chain",
      params: { items: ["young tree", "deer", "wolf"] },
      caption: "Each arrow means “is eaten by”.",
      says: "One chain out of the web. Take the wolf away, and there are more deer and fewer young trees.",
    },
    ask: [
      "A disease kills most of the rabbits. What happens to the grass, and to the foxes?",
      "More grass, fewer foxes.",
      "Nobody crops the grass, and the foxes find less to eat.",
    ],
    mistake: [
      "Only the animals next to the one that is lost will notice.",
      "The change runs on through the web, step by step.",
    ],
    recap: "Everything hangs together. At every step, energy is lost.",
  },
  "life-cycles-of-animals": {
    hook: "A caterpillar wraps itself up, and inside almost its whole body dissolves. Two weeks later something with wings climbs out.",
    told: [
      "A change of the whole shape is called metamorphosis. A butterfly goes from egg to caterpillar to pupa to adult. A frog begins as a tadpole with gills and a tail.",
      "Others are born as small adults. A kitten, a baby snake and a young spider just grow.",
      "In the end, adults have young of their own, and it all starts again. That is why we call it a cycle.",
    ],
    shows: [
      "🥚 egg | 🐛 caterpillar | 🦋 butterfly",
      "🐱 a kitten just grows",
      "🐸 adult | 🥚 eggs again",
    ],
    picture: {
      kind: "cycle",
      params: { stages: ["egg", "caterpillar", "pupa", "butterfly"] },
      says: "Start at the egg, and follow the arrows until you are back.",
    },
    ask: [
      "Why may it be good for a caterpillar not to eat what butterflies eat?",
      "They do not take food from each other.",
      "One eats leaves, the other sips nectar.",
    ],
    mistake: ["The pupa is asleep.", "It does not move, but inside a new body is being built."],
    recap: "Some grow, some change their shape. All of them go round.",
  },
  "adaptation-and-evolution": {
    hook: "Giraffes have long necks. Did a giraffe once stretch and stretch, until its neck was long?",
    told: [
      "No. You can stretch all your life, and your children will not be born longer for it. Only what is in you from birth is passed on.",
      "But the young are never quite the same. Long ago, some were born with necks that were a little longer. They reached more leaves, lived longer and had more young, who had long necks too.",
      "That happened again and again, for many thousands of generations. A helpful feature becomes common, and living things come to fit their habitat. This is evolution.",
    ],
    shows: ["🦒 stretching does not help", "🌳 high leaves | 🦒 a longer neck"],
    ask: [
      "A dog loses an ear in a fight. Will her puppies have one ear?",
      "No, two.",
      "The lost ear happened during her life. It is not passed on.",
    ],
    mistake: [
      "Animals change because they want to.",
      "Nobody decides. Those who fit better have more young, that is all.",
    ],
    recap: "Small differences, more young for those that fit, and a lot of time.",
  },
  "animal-and-plant-cells": {
    hook: "In 1665 Robert Hooke looked at cork through a microscope. He saw rows of little empty rooms, like those of monks. So he called them cells.",
    told: [
      "Everything that lives is made of cells. Each has a membrane that lets things in and out, and is filled with cytoplasm, where the work is done. The nucleus holds the instructions. Mitochondria release the energy from food.",
      "Plant cells have three more things. A stiff cell wall, since there are no bones to hold a plant up. Chloroplasts, which make food with light. And a large vacuole full of sap, which keeps the cell firm.",
      "Many cells are specialised: their shape suits their job. A nerve cell is long, like a cable. A root hair cell has a long finger to take in water.",
    ],
    shows: ["🧱 everything that lives is built of cells", "🌱 a wall, a green part and sap"],
    picture: {
      kind: "cell-diagram",
      params: {
        plant: true,
        parts: ["cell wall", "membrane", "nucleus", "cytoplasm"],
        xs: [100, 88, 50, 70],
        ys: [94, 72, 50, 30],
      },
      says: "A plant cell. The stiff wall is outside. An animal cell ends at its membrane.",
    },
    ask: [
      "Onion cells have no chloroplasts. Why not?",
      "An onion grows in the dark.",
      "Without light they would have nothing to do.",
    ],
    mistake: [
      "Plant cells have a wall in place of a membrane.",
      "They have both. The membrane lies just inside the wall.",
    ],
    recap: "Nucleus, membrane, cytoplasm for all. Wall, chloroplasts and vacuole for plants.",
  },
  photosynthesis: {
    hook: "Around 1640 a man planted a small willow in a tub with 90 kg of soil. After five years the tree weighed 74 kg more. The soil had hardly lost anything. So what is a tree made of?",
    told: [
      "Mostly of air and water! Leaves take in carbon dioxide through tiny holes. Roots send up water. In the chloroplasts, the energy of light joins the two to make glucose, a sugar. Oxygen is left over.",
      "Carbon dioxide + water → glucose + oxygen. The plant burns some of the glucose for energy, stores some as starch, and builds its body out of the rest.",
      "More light, more carbon dioxide or more warmth makes it faster, up to a point. What there is too little of holds up all the rest.",
    ],
    shows: ["💨 air | 💧 water | ☀️ light | 🍃 sugar"],
    ask: [
      "In a greenhouse at noon the plants have all the light they can use. How could they still grow faster?",
      "With more carbon dioxide.",
      "Or with more warmth, if it is cold. Another lamp would change nothing.",
    ],
    mistake: [
      "Plants breathe in carbon dioxide and we breathe in oxygen, so they never need oxygen.",
      "Plants also use oxygen to release energy from food, day and night.",
    ],
    recap: "Air and water in, sugar and oxygen out, and light does the work.",
  },
  "punnett-squares": {
    hook: "Two black mice have four young, and one of them is brown. Where did the brown come from?",
    told: [
      "For each feature a mouse has two instructions, one from each parent. They are called alleles. B says black, b says brown.",
      "One B is enough to make the mouse black: B is dominant. b is recessive, and shows only when there is no B. So a Bb mouse is black, but carries brown inside.",
      "Each parent hands on one allele, by chance. Write one parent's alleles along the top of a square and the other's down the side. The boxes show what can happen: Bb and Bb give BB, Bb, Bb and bb.",
    ],
    shows: ["⬛ B: black | 🟫 b: brown"],
    ask: [
      "Bb × Bb: what is the chance of a brown mouse?",
      "1 in 4.",
      "Only one box in four says bb.",
    ],
    mistake: [
      "1 in 4 means that of four young exactly one is brown.",
      "It is a chance, new for each of them. There may be none, or three.",
    ],
    recap: "Two alleles each, one is passed on, four boxes, all equally likely.",
  },
  "dna-to-protein": {
    hook: "The DNA of one of your cells is about two metres long and written in four letters. How does a row of letters become a hair, or an eye?",
    told: [
      "The letters are the bases A, T, C and G. Across the two strands, A always pairs with T, and C with G. So one strand tells you the other.",
      "The DNA stays in the nucleus. A gene is copied into a short-lived messenger, mRNA, in which U stands in place of T. This is transcription.",
      "At a ribosome the message is read three bases at a time. Each triplet, a codon, calls for one amino acid. Joined in a row they fold up into a protein. This is translation.",
    ],
    shows: ["🧬 A with T, C with G"],
    ask: [
      "A DNA has 30% adenine. How much guanine has it?",
      "20%",
      "30% is thymine too. The remaining 40% are shared by guanine and cytosine.",
    ],
    mistake: [
      "A change of one base always spoils the protein.",
      "Several codons call for the same amino acid, so some changes are silent.",
    ],
    recap: "DNA → mRNA → protein. Three bases, one amino acid.",
  },
  "allele-frequencies": {
    hook: "One baby in 2,500 has a certain recessive disease. How many people carry it without knowing? Far more than you would think: one in 25.",
    told: [
      "Call the frequency of the dominant allele p, and of the recessive one q. Together they are everything: p + q = 1.",
      "If people pair at random, the chance of getting q twice is q × q. The chance of one of each is p × q in one order and q × p in the other, so 2pq.",
      "So start with those you can see. Those with the recessive trait are q². Take the root for q, then find p, then 2pq.",
    ],
    shows: ["👥👥👥👥👥👥👥👥👥 p | 👥 q"],
    ask: [
      "1% of a population show a recessive trait. What is q?",
      "0.1",
      "q² = 0.01, and its root is 0.1.",
    ],
    mistake: [
      "1% show the trait, so q is 0.01.",
      "To show it you need the allele twice. 0.01 is q².",
    ],
    recap: "See q², take the root, find p, then the carriers: 2pq.",
  },
};
