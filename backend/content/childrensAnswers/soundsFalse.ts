import type { AnsweredQuestion } from "./types.ts";

/** True answers that hold the words of false ones: “The Sun isn't hotter in summer”, “Foxes are bigger, but …”. */
export const SOUNDS_FALSE_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "food-webs",
    question: "In a wood",
    good: [
      "The caterpillars get eaten less, so there are more of them, and they make the leaves go down because they eat them.",
      "More caterpillars will survive without the birds and they will make the number of leaves decrease.",
      "Fewer birds means fewer caterpillars get eaten, so there are more caterpillars and fewer leaves.",
      "Normally birds keep the caterpillars down. Without the birds there are more caterpillars, and the leaves get eaten.",
    ],
    bad: [],
  },
  {
    skill: "food-webs",
    question: "Explain why a field",
    good: [
      "More energy is lost at each step, because the rabbits use it to move, so there is less for the foxes.",
      "Foxes are bigger and need more energy, but most of the energy is lost before it gets to them.",
    ],
    bad: [],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain two ways",
    good: [
      "It has thick fur to keep it warm in the cold water, and white fur so that seals can't see it.",
      "It has black skin under white fur. The skin soaks up the sun and the fur hides it in the snow.",
      "Its big feet stop it from sinking into the snow, and its thick coat means it never gets cold.",
    ],
    bad: [],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain how a cactus",
    good: [
      "It doesn't need much water because it stores water in its stem, and its spines stop animals from eating it.",
      "Big leaves would lose lots of water, so it has spines, and it keeps water in its stem.",
      "It has no wide leaves like other plants, so it loses less water, and it has long roots.",
    ],
    bad: [],
  },
  {
    skill: "photosynthesis",
    question: "Explain why",
    good: [
      "Plants make their own food, so they are at the start of the food chain, and animals eat them. Animals also breathe the oxygen that plants make.",
      "Animals breathe out carbon dioxide and plants need carbon dioxide to make oxygen and food. Animals eat the plants.",
      "Plants make oxygen and animals need it because they breathe oxygen, and they eat the plants too.",
      "Animals can't make their own food like plants do, so they eat plants, and they need the oxygen too.",
    ],
    bad: [],
  },
  {
    skill: "separating-mixtures",
    question: "Sand has fallen",
    good: [
      "Dissolve the salt in water. Filter out the sand from the salt water. The salt is left in the water, so boil the water until it is gone.",
      "Sand doesn't dissolve but salt does, so add water and filter it. The sand is too big to get through the filter. Then evaporate the water.",
    ],
    bad: [],
  },
  {
    skill: "changes-that-last",
    question: "A bicycle",
    good: [
      "It rusted because water and air got to the iron. Keep it out of the rain.",
      "If you leave it outside in the rain the iron rusts. Dry the metal and put it in a shed.",
      "The rain has made it rust, because iron reacts with water. Put oil on it to keep the water off.",
      "It got wet and the iron reacted with the air. You should not leave it in the rain, put it in a shed.",
    ],
    bad: [],
  },
  {
    skill: "acids-and-alkalis",
    question: "Indigestion",
    good: [
      "The stomach is more acidic than it should be, and the alkali neutralises some of the acid, so there is less of it.",
      "The acid is very strong and burns, so the alkali neutralises it and the pain stops.",
      "Too much acid makes your stomach hurt. The alkali takes some of the acid away by neutralising it.",
    ],
    bad: [],
  },
  {
    skill: "brighter-bulbs",
    question: "You want",
    good: [
      "You could take a bulb out or add another battery.",
      "Add another cell or take bulbs out so that it has more power.",
      "More bulbs make it dimmer, so take some out. You can also put in another battery.",
      "Take the old battery out and put in a stronger one, and use fewer bulbs.",
    ],
    bad: [],
  },
  {
    skill: "energy-and-power",
    question: "A swing",
    good: [
      "At the top it has potential energy, and from the top it gets faster, so it has kinetic energy at the bottom. It loses more energy each time as heat because of friction.",
      "It has potential energy at the top and kinetic energy at the bottom. Air resistance takes more and more energy away as heat. Energy is never lost, it only changes.",
      "It is slowest at the top, where it has the most gravitational energy. It is fastest at the bottom, where it has the most kinetic energy. In the end all of it has become heat.",
    ],
    bad: [],
  },
  {
    skill: "photons",
    question: "Explain why there is",
    good: [
      "One photon gives its energy to one electron. A brighter light gives more photons but not more energy each. The energy depends on the frequency and not on the brightness, so it has to be above the work function.",
      "A photon must have enough energy for the electron to escape the metal, and its energy depends on the frequency. It is one photon for one electron.",
      "Electrons can't save up energy from several photons. One photon must have enough energy to reach the work function, and that depends on its frequency, not on how bright the light is.",
    ],
    bad: [],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Somebody says",
    good: [
      "In summer we are actually further away from the Sun than in winter. It is the tilt that makes it warm.",
      "The Earth stays about the same distance from the Sun all year, and Australia has winter when we have summer.",
      "The Sun isn't hotter in summer and the Earth isn't closer. It's because the Earth is tilted.",
      "When the north is tilted away from the Sun it's winter there and summer in the south, so it isn't the distance.",
    ],
    bad: [],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Explain why we have",
    good: [
      "The Earth spins round, so the Sun goes down when our side turns away from it.",
      "It looks as if the Sun goes round us, but really the Earth spins, and when we face away from the Sun it's night.",
    ],
    bad: [],
  },
  {
    skill: "climate-change",
    question: "Explain how burning",
    good: [
      "Burning fossil fuels heats up the Earth because carbon dioxide is released. It lets the sunlight in but traps the heat that tries to get out.",
      "It releases carbon dioxide, which stops the sun's heat from escaping into space.",
      "Heat would normally escape into space, but the carbon dioxide from the fuel keeps it in.",
    ],
    bad: [],
  },
  {
    skill: "climate-change",
    question: "Suggest two things",
    good: [
      "They could turn off the lights because power stations use coal, and walk to school instead of using cars, because they release carbon dioxide.",
      "Cars use petrol and that makes carbon dioxide, so children could cycle. They could also put solar panels on the roof.",
      "Don't leave the lights on, and don't burn rubbish but recycle it. That way less carbon dioxide is made.",
    ],
    bad: [],
  },
  {
    skill: "lives-of-stars",
    question: "Explain what red-shift",
    good: [
      "The light turns red when galaxies move away from us, because the waves are stretched. So the universe is expanding.",
      "If galaxies came towards us their light would be blue. It's red because they move away, so the universe is getting bigger.",
    ],
    bad: [],
  },
  {
    skill: "variables-and-conclusions",
    question: "Plan a fair test",
    good: [
      "Buy three different towels and test one at a time with the same amount of water. Measure how much water is left and repeat it.",
      "Don't use different amounts of water. Give each towel 20 ml, wait a minute and measure what's left. Do it three times.",
    ],
    bad: [],
  },
  {
    skill: "heart-and-blood",
    question: "Explain why your heart",
    good: [
      "The blood gets moved around your body faster so that your muscles get more oxygen.",
      "Your muscles need more oxygen, and the blood has to take the carbon dioxide away from the muscles.",
      "You get hot and tired because your muscles work hard. They need more oxygen, so the heart pumps faster.",
    ],
    bad: [],
  },
  {
    skill: "heart-and-blood",
    question: "Describe what blood",
    good: [
      "Blood carries the oxygen you breathe in, and it carries food. It is pumped by the heart.",
      "It carries oxygen to your skin, bones and muscles and it carries sugar too.",
      "The heart pumps the blood round. The blood carries oxygen from the lungs and food from your stomach.",
    ],
    bad: [],
  },
  {
    skill: "breathing",
    question: "Explain how the alveoli",
    good: [
      "There is hardly any distance between the air and the blood because the walls are thin. Blood is pumped past them all the time, so oxygen gets in quickly.",
      "If the walls were thick the oxygen couldn't get through, but they are very thin, and there are millions of them.",
    ],
    bad: [],
  },
  {
    skill: "fighting-disease",
    question: "Explain how a vaccine",
    good: [
      "It is injected under your skin and has dead germs in it. Your white blood cells learn from the weak germ how to make antibodies, and they remember it.",
      "It doesn't kill the germs itself. It has weak germs in it, so your body learns to make antibodies and can fight the real ones later.",
    ],
    bad: [],
  },
  {
    skill: "nerves-and-hormones",
    question: "Explain how the body",
    good: [
      "After a meal the food is digested in the stomach and sugar goes into the blood. The pancreas makes insulin and releases it into the blood. Then the liver stores the sugar.",
      "The pancreas makes insulin, not glucagon, and the cells take in the glucose.",
      "The liver can turn glycogen into sugar when there's too little. After a meal it's the other way round: the pancreas makes insulin and the liver stores the sugar.",
    ],
    bad: [],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why war broke",
    good: [
      "Britain wanted to stop Germany and was an ally of France, so it joined the war to help.",
      "Nobody wanted to have a weaker army than their neighbours, so they all built more and more weapons.",
    ],
    bad: [],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Britain",
    good: [
      "Britain bought cotton from America and sold cloth to its colonies, so the mills made a lot of money.",
      "Other countries had no coal near the surface, but Britain had lots, so it could run steam engines cheaply.",
    ],
    bad: [],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why some women",
    good: [
      "People used to think that women should stay at home, but in the war they worked in factories and showed what they could do.",
      "Many politicians were against votes for women, but the suffragettes protested until they gave in.",
      "Women had refused to give up: they marched and went to prison, so the government had to listen.",
    ],
    bad: [],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Hitler",
    good: [
      "The Treaty of Versailles made Germany pay a lot of money, and people were angry about it.",
      "He was against the communists and many rich people were afraid of them, so they supported him.",
      "He blamed people like the Jews for everything and many believed him.",
      "People hoped that he would bring unemployment to an end, because millions had no work.",
      "Before the crash people had jobs, but afterwards six million were unemployed, so they voted for him.",
      "The government was not strong enough to solve the problems, so people wanted a powerful leader.",
    ],
    bad: [],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why the wartime",
    good: [
      "They thought that communist ideas would spread to their countries, so they didn't trust Stalin.",
      "Russia was angry because America dropped the atomic bomb without telling Stalin about it.",
      "The Americans gave money to countries in Europe with the Marshall Plan, and Stalin thought that it was against him.",
      "They had been friends against Hitler, but without him they had no reason to work together.",
    ],
    bad: [],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the sea",
    good: [
      "Warm water takes up more room than cold water, so the sea gets higher.",
      "The ice that used to be frozen on land is melting and it flows into the sea.",
    ],
    bad: [],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why climate",
    good: [
      "Rich countries have more money for sea walls, but poor countries can't pay for them, so they get flooded.",
      "They make the least carbon dioxide, but they have no money to protect themselves from floods.",
    ],
    bad: [],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why many cities",
    good: [
      "Trees keep the streets from getting so hot, because they give shade.",
      "Roads and houses make the city hot in summer, and trees give shade and cool the air.",
    ],
    bad: [],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people in",
    good: [
      "In the village there is fresh air but no work, so people move to the city to find jobs.",
      "There are no good schools in the villages, so parents move to the city for their children.",
      "Life in the village is quiet and the air is clean, but there are no jobs, so people go to the city to earn money.",
    ],
    bad: [],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people leave",
    good: [
      "They want to live in a peaceful country because there is a war at home.",
      "They don't go for a holiday, they go because there is a war and their house was bombed.",
    ],
    bad: [],
  },
  {
    skill: "from-flower-to-seed",
    question: "Explain how a bee",
    good: [
      "The bee eats some of the pollen, but a lot of it sticks to its legs and gets to other flowers.",
    ],
    bad: [],
  },
  {
    skill: "from-flower-to-seed",
    question: "Dandelion",
    good: [
      "Heavy seeds fall next to their parent, but these are light, so the wind takes them to new places.",
    ],
    bad: [],
  },
  {
    skill: "animal-and-plant-cells",
    question: "Compare",
    good: [
      "An animal cell has a nucleus and a membrane, and so does a plant cell. But an animal cell has no wall and no chloroplasts.",
    ],
    bad: [],
  },
  {
    skill: "allele-frequencies",
    question: "An antibiotic",
    good: [
      "The bacteria don't become resistant because they want to. A few have a mutation, and they survive when the others are killed and pass it on.",
    ],
    bad: [],
  },
  {
    skill: "changes-that-last",
    question: "Explain why melting",
    good: [
      "Chocolate doesn't become a new material when it melts, so it can set again. A cake is a new material and you can't undo it.",
    ],
    bad: [],
  },
  {
    skill: "ph-and-equilibrium",
    question: "Ammonia",
    good: [
      "A high temperature makes the reaction fast but gives less ammonia, and a low temperature gives more ammonia but is too slow. So it's a compromise.",
    ],
    bad: [],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute",
    good: [
      "Gravity pulls you down quickly, but the parachute catches air and that slows you down.",
      "Without a parachute you would fall faster and faster. The air resistance makes you fall slowly.",
    ],
    bad: [],
  },
  {
    skill: "the-rock-cycle",
    question: "Granite",
    good: [
      "Granite didn't cool quickly like basalt. It was deep underground and cooled slowly, so the crystals are bigger.",
      "Basalt cooled much faster than granite, which had a long time to grow its crystals under the ground.",
    ],
    bad: [],
  },
  {
    skill: "heart-as-a-pump",
    question: "Compare",
    good: [
      "Veins don't have thick walls like arteries, because the pressure in them is low. Arteries don't need valves but veins do.",
      "Unlike veins, arteries have thick walls and no valves, since the blood in them is under high pressure.",
    ],
    bad: [],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the Earth",
    good: [
      "There are fewer trees to take in the carbon dioxide that our cars and factories make, so it traps more heat.",
    ],
    bad: [],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why a school",
    good: ["Some children think rules are unfair, but without them people would get hurt."],
    bad: [],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why we should",
    good: [
      "We are not always right, so we can learn something from people who see it differently.",
    ],
    bad: [],
  },
];
