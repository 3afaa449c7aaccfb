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
      "The number of caterpillars goes up and the number of leaves goes down, because there are no birds to eat the caterpillars.",
      "At first there are lots more caterpillars as nothing eats them. Then the leaves are eaten, and the tree has fewer leaves.",
    ],
    bad: [],
  },
  {
    skill: "food-webs",
    question: "Explain why a field",
    good: [
      "More energy is lost at each step, because the rabbits use it to move, so there is less for the foxes.",
      "Foxes are bigger and need more energy, but most of the energy is lost before it gets to them.",
      "The rabbits get energy from the grass but lose a lot of it by running, so foxes get less energy and there can only be a few.",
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
      "Fur and fat stop heat from getting out, so it stays warm, and it is white so it can hide.",
      "It has small ears so it keeps warm, not big ears like a fox in the desert, and it has thick fur.",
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
      "It hasn't got leaves, only spikes, so it doesn't lose much water and camels leave it alone. Also the stem is full of water.",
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
      "Plants take in carbon dioxide and give out oxygen. Animals breathe that oxygen, and they eat the plants.",
      "We can't do photosynthesis, so we need plants to make food and oxygen for us.",
    ],
    bad: [],
  },
  {
    skill: "separating-mixtures",
    question: "Sand has fallen",
    good: [
      "Dissolve the salt in water. Filter out the sand from the salt water. The salt is left in the water, so boil the water until it is gone.",
      "Sand doesn't dissolve but salt does, so add water and filter it. The sand is too big to get through the filter. Then evaporate the water.",
      "Put it in warm water. The salt dissolves but the sand doesn't, so you can filter the sand out. Heat the salty water until the water has evaporated and the salt stays in the dish.",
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
      "It rusted because it was wet all the time. Keep the bike dry, and wipe the rain off after you ride it.",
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
      "The tablet makes the stomach less acidic, because the alkali neutralises the acid and makes the pH higher.",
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
      "Fewer bulbs and more batteries.",
      "If there are two bulbs take one out. Or use thick wires and not long thin ones.",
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
      "When it goes up it gains gravitational energy and when it comes down it gains kinetic energy. Some of the energy goes to the air as heat, so it gets lower and lower and stops.",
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
      "It doesn't matter how many photons there are. Each electron gets one photon, and if the frequency is too low its energy is smaller than the work function.",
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
      "We are a bit closer to the Sun in winter, so it can't be the distance. It's the tilt that makes the seasons.",
    ],
    bad: [],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Explain why we have",
    good: [
      "The Earth spins round, so the Sun goes down when our side turns away from it.",
      "It looks as if the Sun goes round us, but really the Earth spins, and when we face away from the Sun it's night.",
      "The Sun doesn't move, we do. The Earth turns round, and the side that faces the Sun has day.",
      "The Earth goes round the Sun in a year but it spins round itself in a day, and that gives us day and night.",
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
      "Burning fuel uses oxygen and makes carbon dioxide. The carbon dioxide traps heat, so less heat gets out into space.",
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
      "They should plant trees, which take in carbon dioxide, and not cut any down. And they could use less electricity by turning off lights.",
    ],
    bad: [],
  },
  {
    skill: "lives-of-stars",
    question: "Explain what red-shift",
    good: [
      "The light turns red when galaxies move away from us, because the waves are stretched. So the universe is expanding.",
      "If galaxies came towards us their light would be blue. It's red because they move away, so the universe is getting bigger.",
      "Light from galaxies looks red because they are moving away and the waves get longer, not shorter. So the universe is not staying the same, it is expanding.",
    ],
    bad: [],
  },
  {
    skill: "variables-and-conclusions",
    question: "Plan a fair test",
    good: [
      "Buy three different towels and test one at a time with the same amount of water. Measure how much water is left and repeat it.",
      "Don't use different amounts of water. Give each towel 20 ml, wait a minute and measure what's left. Do it three times.",
      "Get three towels of the same size and dip them in the same amount of water. Weigh them wet and see which is the heaviest. Repeat the test.",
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
      "Your muscles get less oxygen than they need when you run, so the heart beats faster to send them more blood.",
    ],
    bad: [],
  },
  {
    skill: "heart-and-blood",
    question: "What does blood carry",
    good: [
      "Blood carries the oxygen you breathe in, and it carries food. It is pumped by the heart.",
      "It carries oxygen to your skin, bones and muscles and it carries sugar too.",
      "The heart pumps the blood round. The blood carries oxygen from the lungs and food from your stomach.",
      "Blood doesn't only carry oxygen, it also carries sugar and other food to your muscles and bones.",
    ],
    bad: [],
  },
  {
    skill: "breathing",
    question: "Explain how the alveoli",
    good: [
      "There is hardly any distance between the air and the blood because the walls are thin. Blood is pumped past them all the time, so oxygen gets in quickly.",
      "If the walls were thick the oxygen couldn't get through, but they are very thin, and there are millions of them.",
      "They have lots of blood vessels around them and no thick wall in the way, so gas exchange is quick.",
    ],
    bad: [],
  },
  {
    skill: "fighting-disease",
    question: "Explain how a vaccine",
    good: [
      "It is injected under your skin and has dead germs in it. Your white blood cells learn from the weak germ how to make antibodies, and they remember it.",
      "It doesn't kill the germs itself. It has weak germs in it, so your body learns to make antibodies and can fight the real ones later.",
      "A vaccine has a bit of dead virus in it that can't make you ill. Your body makes antibodies, and if you get the real living virus later it kills it fast.",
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
      "When you eat, sugar goes from your stomach into your blood. The pancreas notices and makes insulin, which puts the sugar into the cells and the liver.",
    ],
    bad: [],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why war broke",
    good: [
      "Britain wanted to stop Germany and was an ally of France, so it joined the war to help.",
      "Nobody wanted to have a weaker army than their neighbours, so they all built more and more weapons.",
      "Austria wanted to punish Serbia because a Serb killed the Archduke, and Germany promised to help Austria.",
    ],
    bad: [],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Britain",
    good: [
      "Britain bought cotton from America and sold cloth to its colonies, so the mills made a lot of money.",
      "Other countries had no coal near the surface, but Britain had lots, so it could run steam engines cheaply.",
      "Britain had lots of coal and iron, so people could build machines and run them with steam.",
      "The merchants had made money from trade with America and India, so they could pay for factories.",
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
      "The men were away fighting in the trenches, so women did their jobs, and afterwards people respected them more.",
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
      "Germany had lost the war and the Treaty of Versailles took away its land and its army, so people were angry.",
      "People were scared of communists, and Hitler said that he would fight them.",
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
      "The Americans were capitalists and the Russians were communists, so each side was afraid of the other.",
      "Stalin would not give Poland its freedom, so America stopped trusting him.",
    ],
    bad: [],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the sea",
    good: [
      "Warm water takes up more room than cold water, so the sea gets higher.",
      "The ice that used to be frozen on land is melting and it flows into the sea.",
      "When ice melts on land the water runs into the sea, so there is more water in it.",
    ],
    bad: [],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why climate",
    good: [
      "Rich countries have more money for sea walls, but poor countries can't pay for them, so they get flooded.",
      "They make the least carbon dioxide, but they have no money to protect themselves from floods.",
      "They have less money than rich countries, so they can't build strong houses or sea walls.",
    ],
    bad: [],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why many cities",
    good: [
      "Trees keep the streets from getting so hot, because they give shade.",
      "Roads and houses make the city hot in summer, and trees give shade and cool the air.",
      "Trees take in carbon dioxide and make oxygen, so the air is better to breathe.",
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
      "There are more jobs in the city than in the village, and the pay is better too.",
    ],
    bad: [],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people leave",
    good: [
      "They want to live in a peaceful country because there is a war at home.",
      "They don't go for a holiday, they go because there is a war and their house was bombed.",
      "Their country is not safe, because soldiers are fighting there and people get killed.",
    ],
    bad: [],
  },
  {
    skill: "from-flower-to-seed",
    question: "Explain how a bee",
    good: [
      "The bee eats some of the pollen, but a lot of it sticks to its legs and gets to other flowers.",
      "The bee doesn't want to help, it only wants to eat, but pollen sticks to its fur and gets to the next flower.",
    ],
    bad: [],
  },
  {
    skill: "from-flower-to-seed",
    question: "Dandelion",
    good: [
      "Heavy seeds fall next to their parent, but these are light, so the wind takes them to new places.",
      "It doesn't just fall under the plant, the wind carries it off, so insects and birds can't eat them all in one place.",
      "The parachute keeps it up in the air for a long time so that it can go far away and find more space.",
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
      "Bacteria with a mutation are resistant, so the antibiotic can't kill them, but it kills the others. The resistant ones multiply and pass the allele on, so the whole population becomes resistant.",
    ],
    bad: [],
  },
  {
    skill: "changes-that-last",
    question: "Explain why melting",
    good: [
      "Chocolate doesn't become a new material when it melts, so it can set again. A cake is a new material and you can't undo it.",
      "When you melt chocolate it only changes from a solid to a liquid. When you bake a cake the ingredients become a new substance, so you can't get the eggs back.",
    ],
    bad: [],
  },
  {
    skill: "ph-and-equilibrium",
    question: "Ammonia",
    good: [
      "A high temperature makes the reaction fast but gives less ammonia, and a low temperature gives more ammonia but is too slow. So it's a compromise.",
      "At a low temperature you would get more, but it would not be fast enough. At a high temperature it's fast but the yield is low. So they choose something in between.",
    ],
    bad: [],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute",
    good: [
      "Gravity pulls you down quickly, but the parachute catches air and that slows you down.",
      "Without a parachute you would fall faster and faster. The air resistance makes you fall slowly.",
      "Gravity is still pulling the person down, but the air resistance gets bigger when the parachute opens, so they go slower.",
    ],
    bad: [],
  },
  {
    skill: "the-rock-cycle",
    question: "Granite",
    good: [
      "Granite didn't cool quickly like basalt. It was deep underground and cooled slowly, so the crystals are bigger.",
      "Basalt cooled much faster than granite, which had a long time to grow its crystals under the ground.",
      "Basalt comes from lava that cools at the surface very quickly, while granite cools deep in the ground where it is hot, so it takes a long time.",
    ],
    bad: [],
  },
  {
    skill: "heart-as-a-pump",
    question: "Compare",
    good: [
      "Veins don't have thick walls like arteries, because the pressure in them is low. Arteries don't need valves but veins do.",
      "Unlike veins, arteries have thick walls and no valves, since the blood in them is under high pressure.",
      "Arteries are thicker than veins because the pressure is higher. Veins are thinner and have valves because the pressure is lower.",
      "The walls of veins are not as strong and thick as the walls of arteries, as the blood has lost its pressure. They have valves to stop it going back.",
    ],
    bad: [],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the Earth",
    good: [
      "There are fewer trees to take in the carbon dioxide that our cars and factories make, so it traps more heat.",
      "Cutting down trees makes it warmer, because trees take in carbon dioxide and now there are fewer of them.",
    ],
    bad: [],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why a school",
    good: [
      "Some children think rules are unfair, but without them people would get hurt.",
      "Rules stop children from doing what they want all the time, so nobody gets hurt or bullied.",
    ],
    bad: [],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why we should",
    good: [
      "We are not always right, so we can learn something from people who see it differently.",
      "Other people are not always wrong, and you could learn something from them.",
    ],
    bad: [],
  },
  {
    skill: "dna-to-protein",
    question: "Describe how",
    good: [
      "The mRNA has left the nucleus and joins a ribosome. tRNA carries amino acids there, and its anticodon fits the codon. Then a peptide bond links the amino acid to the chain, and the tRNA goes away.",
    ],
    bad: [],
  },
  {
    skill: "reading-between-the-lines",
    question:
      "How does Kit change his mind in the story? Say what he thinks first and what he thinks at the end.",
    good: [
      "At first he thinks people aren't things to show. At the end he would love to have her instead of his tooth.",
    ],
    bad: [],
  },
  {
    skill: "reading-between-the-lines",
    question: "What happens to the beans before they leave the farm? Name three things in order.",
    good: [
      "Before they go to the factory they are left in heaps, dried in the sun and put into sacks.",
      "They lie under leaves for a week, then they lie in the sun to dry and then they go into sacks for the factory.",
    ],
    bad: [],
  },
  {
    skill: "reading-proof",
    question: "How do the people of Haven change their minds about the library, and why?",
    good: [
      "At first nobody went there, but at the end nobody thinks it's useless any more, because a book saved them.",
      "At first everyone goes past the library, and then they all want to read because the book saved them from losing their air.",
    ],
    bad: [],
  },
  {
    skill: "reading-proof",
    question: "What does the pebble mean to the speaker? Quote from the poem and explain.",
    good: [
      "She has never forgotten her old house. “What rivers have, they keep” means that the pebble is still there.",
    ],
    bad: [],
  },
  {
    skill: "reading-proof",
    question:
      "Should the longer break stay? Give your opinion and two reasons from the text. Then answer one argument from the other side.",
    good: [
      "It should stay because there were fewer quarrels and fewer late starts. You might think that there would be more late children, but there were only eleven. Mr Lund wants the lessons back, but they saved most of that time.",
      "Yes, because they are late less often and argue less. It's not always warm outside, but you can wear a coat.",
    ],
    bad: [],
  },
  {
    skill: "literature-language-analysis",
    question:
      "A student said: “Mr Adeyemi is a wise man.” How does the writer use language to show this?",
    good: [
      "Other people would have shouted, but he “left a bowl”. This shows that he is kind and understands the boy.",
    ],
    bad: [],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show that the boy does not trust people easily?",
    good: [
      "He trusts people very slowly. The simile “as a dog points at a bird” makes him look tense.",
    ],
    bad: [],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show that nobody notices Nadia at first?",
    good: [
      "Everyone looks at the chef and “nobody had looked at her once”. The word “once” shows how lonely she is.",
    ],
    bad: [],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to make the mountain seem threatening?",
    good: [
      "The mountain looks harmless, but “it had been clearing its throat”, which is like a warning from a giant.",
    ],
    bad: [],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show what the violin means to the woman?",
    good: [
      "She says “It's nothing”, but it means everything to her, and that's why she hides it.",
      "She would rather burn the case “to boil water” than sell the violin. This shows that it is precious.",
    ],
    bad: [],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to make the ending satisfying?",
    good: [
      "First we are afraid that she will be sent home, but in the end she is part of the team.",
    ],
    bad: [],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to interest the reader?",
    good: [
      "The most important thing, the violin, is hidden until the middle, so we want to know what she has under her coat.",
      "It begins like a party with coloured lights and it ends in the dark, which makes us feel sad for the people.",
    ],
    bad: [],
  },
  {
    skill: "literature-comparison",
    question: "Compare how the two writers present their views of the railway.",
    good: [
      "The man in text A hates the railway because it will be “a very great hurry to arrive nowhere”, whereas the girl isn't happy that the station closed: “Nobody shouted”.",
    ],
    bad: [],
  },
  {
    skill: "literature-comparison",
    question: "Compare how the two writers present the cold.",
    good: [
      "The surgeon wants it to stop because people are “afraid”. The swimmer thinks that it's funny and says “I am an idiot” while he does it again and again.",
    ],
    bad: [],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Rich people have a duty to give to the poor.”\nGive one argument for and one against.",
    good: [
      "For: the poor haven't got enough to eat. Against: the rich pay taxes already and the poor get money from them.",
    ],
    bad: [],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“Wrongdoers should always be forgiven.”\nGive one argument for and one against.",
    good: [
      "For: hate makes you ill, so it's best to let it go. Against: the victims are still upset and a thief would just steal again.",
      "If you never forgive, you stay angry for ever. But a person who isn't sorry should be punished first.",
    ],
    bad: [],
  },
  {
    skill: "hindi-reading-clues",
    question: "तुम अपने घर या स्कूल में पानी कैसे बचा सकते हो? दो उपाय लिखो।",
    good: ["मैं नल खुला नहीं छोड़ूँगा और बाल्टी से नहाऊँगा।"],
    bad: [],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a busy market, so that the reader feels that they are there.",
    good: [
      "There is a shop on the corner that smells of warm bread. People push past me with heavy bags, and a man shouts “Three for a pound!” A pigeon hops between my feet.",
    ],
    bad: [],
  },
  {
    skill: "writing-descriptions",
    question: "Describe an empty school, so that the reader feels that they are there.",
    good: [
      "This is a school without voices. Only the clock ticks. The floor smells of soap, and the cold creeps up from the tiles.",
    ],
    bad: [],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a kitchen before a party, so that the reader feels that they are there.",
    good: [
      "The oven hums and the whole room smells of chocolate. Mum's hands are white with flour. Balloons squeak as my brother ties them to the chairs.",
    ],
    bad: [],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a storm at sea, so that the reader feels that they are there.",
    good: [
      "The wind howls like a wolf. Black waves lift the boat up and throw it down again. Salt burns in my eyes and my hands are numb on the wet rope.",
    ],
    bad: [],
  },
];

/** The same for the exam questions of the writing studio: `skill` is the question's id. */
export const SOUNDS_FALSE_EXAM_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "toms-boots",
    question: "What is the weather like? How do you know?",
    good: [
      "It's raining. Gran gives him an umbrella so that he stays dry.",
      "Rainy. He couldn't jump in puddles if it was dry.",
    ],
    bad: [],
  },
  {
    skill: "minas-boat",
    question: "How does Mina feel at the end? Explain how you know.",
    good: ["She isn't happy, her boat is at the bottom of the pond."],
    bad: [],
  },
  {
    skill: "hedgehog-holes",
    question:
      "Why is it a good idea to make a small hole in a garden fence? Give two reasons or facts from the text.",
    good: ["Fences keep hedgehogs out, and they have to walk far to find beetles."],
    bad: [],
  },
  {
    skill: "wind-and-sun",
    question: "Why did the sun win? What can we learn from the story?",
    good: [
      "When the sun made him hot he took his coat off. The strongest one doesn't always win, it's better to be gentle.",
    ],
    bad: [],
  },
  {
    skill: "shackleton",
    question: "What kind of leader was Shackleton? Give an example from the text to prove it.",
    good: ["He wasn't selfish at all, he gave his mittens to somebody else."],
    bad: [],
  },
  {
    skill: "spice-market",
    question:
      "How does the writer use language to show that the market is overwhelming? Quote from the text, name what the writer does and explain its effect.",
    good: [
      "The simile “like a wave” shows that it's the opposite of calm. She feels that she will be knocked over.",
      "The verb “clanged” is so loud that you wish it was quiet for a moment.",
    ],
    bad: [],
  },
  {
    skill: "the-ring",
    question:
      "“The narrator cannot be trusted.” How far do you agree? Support your view with evidence from the text.",
    good: ["I agree because he says “Do not ask Clara”. Maybe Clara was in the room and saw him."],
    bad: [],
  },
];
