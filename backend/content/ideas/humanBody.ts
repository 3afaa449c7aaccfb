import type { Ideas } from "./types.ts";

export const humanBodyIdeas: Ideas = {
  "body-parts-and-senses": {
    hook: "Shut your eyes. Somebody holds an orange near you. How do you know?",
    told: [
      "You smell it with your nose! You can touch it with your hands: it is round and bumpy. You can taste it with your tongue.",
      "You see with your eyes and hear with your ears. These are your five senses: see, hear, smell, taste and feel.",
    ],
    shows: ["👃 smell | ✋ touch | 👅 taste", "👀 see | 👂 hear"],
    ask: [
      "How do you know that a bird is singing behind a hedge?",
      "You hear it.",
      "Your ears find out what your eyes cannot see.",
    ],
    mistake: ["You only feel with your hands.", "Your whole skin feels. Tickle your foot!"],
    recap: "Eyes, ears, nose, tongue and skin tell you about the world.",
  },
  "staying-healthy": {
    hook: "Your body mends itself. A graze on your knee is gone in a week. What does it need for that?",
    told: [
      "It needs good food and sleep. Out of food it builds new skin, bones and muscles, and it does most of that at night.",
      "It needs to move. When you run and jump, your heart and muscles grow strong.",
      "And it needs you to keep clean. Soap takes away germs, which are too small to see and can make you ill.",
    ],
    shows: ["🍎 good food | 😴 sleep", "🏃 run and jump", "🧼 soap | 🦠 no germs"],
    ask: [
      "When should you wash your hands?",
      "Before you eat, and after the toilet.",
      "Then germs do not get into your mouth.",
    ],
    mistake: ["Hands that look clean are clean.", "Germs are far too small to see."],
    recap: "Eat well, move, sleep, wash.",
  },
  "food-groups": {
    hook: "You could eat only chips for a week. It would be great, for one day. Then your body would begin to complain. Why?",
    told: [
      "Foods do different jobs. Starchy food, such as bread, rice and potatoes, gives you energy. Protein, as in beans, fish, eggs and meat, helps you to grow.",
      "Fruit and vegetables have vitamins and fibre, which keep you well. So fill a large part of your plate with them.",
      "Your body needs a little fat, but only very little sugar.",
    ],
    shows: [
      "🍞 energy | 🥚 to grow",
      "🍎 fruit | 🥦 vegetables",
      "🧈 a little fat | 🍬 very little sugar",
    ],
    ask: [
      "Rice and beans: which jobs are done?",
      "Energy and growing.",
      "Add some vegetables, and the plate is complete.",
    ],
    mistake: ["Fat is bad for you.", "You need some. Too much is what harms."],
    recap: "Energy, growing, staying well: a bit of each group.",
  },
  "skeleton-and-muscles": {
    hook: "Without your skeleton you would lie on the floor like a wet towel.",
    told: [
      "Bones hold you up. They also protect: your skull looks after your brain, and your ribs after your heart and lungs.",
      "Muscles move the bones. A muscle can only pull, never push. So they work in pairs: one bends your arm, and the other stretches it.",
      "Animals with a backbone are vertebrates. Snails, spiders and worms have none. They are invertebrates.",
    ],
    shows: ["🧠 the skull protects it", "💪 one pulls, then the other", "🐕 a backbone | 🐌 none"],
    picture: {
      kind: "labelled-diagram",
      params: {
        parts: ["muscle that bends", "muscle that straightens", "bone", "joint"],
        xs: [47, 17, 66, 34],
        ys: [62, 60, 20, 20],
        shape: "arm",
      },
      says: "Muscles can only pull. So an arm needs two of them: one to bend it, and one to stretch it.",
    },
    ask: [
      "Put your hand on your upper arm and bend it. What happens?",
      "The muscle gets short and thick.",
      "It pulls your lower arm up.",
    ],
    mistake: [
      "Bones are dead, like stones.",
      "They are alive. They grow with you, and when they break they mend.",
    ],
    recap: "Hold up, protect, move. Muscles pull in pairs.",
  },
  "teeth-and-digestion": {
    hook: "You swallow an apple while you stand on your head. Does it still get to your stomach?",
    told: [
      "Yes! Your gullet squeezes it along. But first your teeth have worked on it: incisors cut, canines tear, molars grind.",
      "In the stomach the food is mixed with acid and turned into a thick soup. In the small intestine it is broken down until it is small enough to pass into your blood.",
      "The large intestine takes the water out of what is left. The rest you know.",
    ],
    shows: ["🦷 cut, tear and grind", "🥣 a thick soup", "💧 water goes back"],
    ask: [
      "A sheep has large, flat back teeth. What does it eat?",
      "Grass.",
      "Tough grass has to be ground for a long time.",
    ],
    mistake: [
      "All food is digested in the stomach.",
      "Most of it is digested and taken into the blood in the small intestine.",
    ],
    recap: "Cut and grind, mix, break down, take in, take out the water.",
  },
  "heart-and-blood": {
    hook: "Make a fist. That is how big your heart is. It has beaten every second of your life, and never had a day off.",
    told: [
      "The heart is a pump with two sides. The right side sends blood to the lungs, where it picks up oxygen. The left side sends it round the body.",
      "Arteries carry blood away from the heart, and veins bring it back. Between them lie the capillaries, as thin as a hair or thinner. There oxygen and food get out to the cells.",
      "When you run, your muscles want more oxygen. So your heart beats faster, and you can feel it as your pulse.",
    ],
    shows: ["💓 a pump with two sides", "", "🏃 run | 💓 it beats faster"],
    ask: [
      "You count 20 beats in 15 seconds. How many are that in a minute?",
      "80",
      "A minute has four times 15 seconds.",
    ],
    mistake: [
      "Blood in the veins is blue.",
      "It is always red, only darker when it has little oxygen. Your skin makes the veins look blue.",
    ],
    recap: "Heart, lungs, heart, body: two loops, without a pause.",
  },
  breathing: {
    hook: "Hold your breath. After a while something in you shouts: breathe! It is not the lack of oxygen that you feel. What is it?",
    told: [
      "It is carbon dioxide. Your cells use oxygen to release energy from food, and make carbon dioxide all the time. It has to get out.",
      "To breathe in, your ribs move up and out, and your diaphragm flattens. There is more room in your chest, so the pressure falls, and air flows in.",
      "In the lungs the air reaches millions of tiny bags, the alveoli. Their walls are so thin that oxygen passes into the blood and carbon dioxide out of it.",
    ],
    shows: ["💨 carbon dioxide goes out", "👃 air goes in"],
    ask: [
      "Why are there millions of little bags, and not one big one?",
      "They have more surface.",
      "Spread out, they would cover the floor of a large flat, and gas passes everywhere.",
    ],
    mistake: [
      "We breathe in oxygen and breathe out carbon dioxide.",
      "We breathe in air and breathe out air, with a little less of one and a little more of the other.",
    ],
    recap: "More room, lower pressure, air flows in. Oxygen in, carbon dioxide out.",
  },
  "heart-as-a-pump": {
    hook: "The wall of the heart's left side is about three times as thick as that of the right side. What is it training for?",
    told: [
      "The right side only has to reach the lungs next door. The left side has to reach your toes.",
      "Each side has an atrium, where blood comes in, and below it a ventricle, which pumps it out. Valves between them are doors that open one way only.",
      "How much the heart pumps in a minute is its cardiac output: the stroke volume, which is the blood of one beat, times the heart rate.",
    ],
    shows: ["❤️ right: to the lungs | 🦶 left: to your toes", "🚪 one way only"],
    ask: [
      "70 cm³ a beat, 60 beats a minute. How much is pumped each minute?",
      "4,200 cm³",
      "70 × 60. That is nearly all your blood.",
    ],
    mistake: [
      "The heart takes its oxygen from the blood that it pumps.",
      "The coronary arteries bring it. When one is blocked, part of the muscle dies: a heart attack.",
    ],
    recap: "In at the top, out at the bottom, and the left side works hardest.",
  },
  "fighting-disease": {
    hook: "In 1928 Alexander Fleming came back from his holidays, and mould had grown on his bacteria. He nearly threw the dish away. Then he saw that round the mould all bacteria were dead.",
    told: [
      "The mould made penicillin, the first antibiotic. Antibiotics kill bacteria. Against viruses, as in a cold or flu, they can do nothing.",
      "Your body defends itself too. Skin and stomach acid keep pathogens out. White blood cells swallow them, or make antibodies that fit one kind exactly.",
      "Some white blood cells remember. The next time they are faster, and you do not even notice. A vaccine lets them practise on something harmless.",
    ],
    shows: ["🍞 mould | 💊 penicillin", "🛡️ skin | 🦠 pathogens", "💉 a vaccine"],
    ask: [
      "Why should you not take antibiotics for a cold?",
      "A virus causes it.",
      "They would not help, and bacteria could become resistant.",
    ],
    mistake: [
      "My body becomes resistant to antibiotics.",
      "It is the bacteria. Those that survive multiply.",
    ],
    recap: "Keep out, swallow, mark, remember. Antibiotics only for bacteria.",
  },
  "nerves-and-hormones": {
    hook: "You touch a hot pan, and your hand is away before it hurts. Who decided that?",
    told: [
      "Not your brain. The signal ran from your skin to your spinal cord and straight back to the muscle. This is a reflex. Nerves are fast, exact and soon over.",
      "Hormones take their time. Glands release them into the blood, and they act on every organ that listens, for minutes or for years.",
      "Both keep the inside of your body steady. After a meal the blood sugar rises. The pancreas releases insulin, and the cells take sugar in. When it falls too low, glucagon gets it out of the liver.",
    ],
    shows: ["🔥 hot | ✋ away | 🧠 then you feel it", "", "🍰 a meal | 🩸 sugar rises"],
    ask: [
      "You run, and you get hot. What does your body do?",
      "It sweats, and more blood flows through the skin.",
      "Both carry heat away. The change is undone.",
    ],
    mistake: ["Insulin raises the blood sugar.", "It lowers it. Glucagon raises it."],
    recap: "Nerves: fast and short. Hormones: slow and long. Both bring you back to the middle.",
  },
};
