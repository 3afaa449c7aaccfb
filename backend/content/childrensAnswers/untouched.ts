import type { AnsweredQuestion } from "./types.ts";

/** For an honest measure: no scheme has ever been changed for these, and nobody has looked at their marks one by one. Keep it so. */
export const UNTOUCHED_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "every-way-to-answer",
    question: "Why do you see",
    good: ["The storm makes both at once, but light is the quicker traveller, so it wins."],
    bad: ["Because the lightning switches the thunder on."],
  },
  {
    skill: "from-flower-to-seed",
    question: "Explain how a bee",
    good: [
      "While it is looking for nectar the bee gets pollen all over itself, and it loses some of it on the next plant.",
    ],
    bad: ["The bee keeps the flower clean so that the seeds don't get dirty."],
  },
  {
    skill: "from-flower-to-seed",
    question: "Dandelion",
    good: [
      "With the parachute the seed can travel on the wind and start a new plant a long way away.",
    ],
    bad: ["The fine hairs hold on to the flower so that the wind can't take the seed."],
  },
  {
    skill: "food-webs",
    question: "In a wood",
    good: [
      "Hardly any birds are left to eat the caterpillars, so their number grows, and the oak has to feed more of them and loses leaves.",
    ],
    bad: ["The caterpillars move away because they miss the birds, so the oak gets more leaves."],
  },
  {
    skill: "food-webs",
    question: "Explain why a field",
    good: [
      "A lot of the energy is wasted between the grass and the foxes, for example as body heat.",
    ],
    bad: ["The foxes are afraid of so many rabbits and stay in the wood."],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain two ways",
    good: [
      "Blubber and thick fur protect it from the cold, and it can creep up on seals because it's the same colour as the snow.",
    ],
    bad: ["It has thin legs so it can run and a red nose to find its way."],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain how a cactus",
    good: [
      "Since it has prickles and not leaves, it hardly dries out, and it fills itself with water after rain.",
    ],
    bad: ["It has wide leaves that catch the sand and turn it into food."],
  },
  {
    skill: "animal-and-plant-cells",
    question: "Compare",
    good: [
      "You can find cytoplasm and a membrane in each of them. What an animal cell lacks is a wall and chloroplasts.",
    ],
    bad: ["The animal cell has a wall and the plant cell has a skin, and both have bones."],
  },
  {
    skill: "photosynthesis",
    question: "Explain why",
    good: [
      "No animal can make food from light, so they all live on what plants have made, and they breathe the oxygen as well.",
    ],
    bad: ["Because it makes the carbon dioxide that animals need for their blood."],
  },
  {
    skill: "dna-to-protein",
    question: "Describe how",
    good: [
      "The mRNA passes through the ribosome. For every codon the tRNA with the right anticodon comes along with an amino acid, and this is bonded to the one before, so that the protein gets longer and longer.",
    ],
    bad: [
      "The ribosome reads the protein and writes it down as mRNA, which is sent to the nucleus and kept there until the cell divides and needs it again.",
    ],
  },
  {
    skill: "allele-frequencies",
    question: "An antibiotic",
    good: [
      "There were always a few bacteria that the drug couldn't kill because of a mutation. As all the others die, these few take over, and they hand the allele on whenever they divide.",
    ],
    bad: [
      "When bacteria meet the antibiotic every day they slowly get used to it, and in the end they even like it and grow better with it than without it.",
    ],
  },
  {
    skill: "separating-mixtures",
    question: "Sand has fallen",
    good: [
      "Water takes the salt away from the sand. Then filter it, and after that let the water dry up in a dish, and there's your salt.",
    ],
    bad: ["Put it in a bucket of water, and take out the salt that swims on the top."],
  },
  {
    skill: "changes-that-last",
    question: "A bicycle",
    good: ["Steel can't stand damp air: it rusts. Next time he should put it under a roof."],
    bad: ["It rusted because it was locked to a rusty fence. You should use a new lock."],
  },
  {
    skill: "changes-that-last",
    question: "Explain why melting",
    good: [
      "It only takes some cold to make the chocolate solid again, but there's no way to get the flour and eggs out of a cake.",
    ],
    bad: ["The cake was hot for longer, so it needs longer to turn back."],
  },
  {
    skill: "acids-and-alkalis",
    question: "Indigestion",
    good: ["Part of the acid reacts with the alkali and is turned into harmless salt and water."],
    bad: ["The alkali is sour, and this makes the stomach forget the acid."],
  },
  {
    skill: "ph-and-equilibrium",
    question: "Ammonia",
    good: [
      "In the cold the reaction hardly moves at all. So they accept a smaller yield and get it in a sensible time, which is a compromise.",
    ],
    bad: ["They need 450 °C so that the ammonia stays a solid and can be packed in bags."],
  },
  {
    skill: "brighter-bulbs",
    question: "You want",
    good: ["You could put a second cell in, or you could unscrew the bulb next to it."],
    bad: ["You could lengthen the wires and add a buzzer."],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute",
    good: ["When it opens, the air pushes against it so strongly that you sink slowly."],
    bad: ["When it opens, it gets rid of the air that would slow you down."],
  },
  {
    skill: "energy-and-power",
    question: "A swing",
    good: [
      "At the turning points the energy is gravitational potential, in the middle it is kinetic, and with each swing the air gets a bit of it as heat.",
    ],
    bad: [
      "At the top the swing is fastest, so it has kinetic energy there, and this is lost when it falls down.",
    ],
  },
  {
    skill: "photons",
    question: "Explain why there is",
    good: [
      "An electron is set free by a single photon or not at all. Photons of a low frequency have less energy than the work function, so with them nothing happens.",
    ],
    bad: [
      "Low frequencies make the electrons go deeper into the metal, and high frequencies have longer waves that can reach in and pull them out one after another.",
    ],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Somebody says",
    good: [
      "Children in New Zealand have their summer holidays at Christmas, and they live on the same planet as we do.",
    ],
    bad: ["In summer the Sun comes a little nearer to the Earth, not the Earth to the Sun."],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Explain why we have",
    good: [
      "As the Earth turns, our side is lit by the Sun for some hours and then it is in the shadow.",
    ],
    bad: ["The Earth is between the Sun and the Moon at night, so the Sun can't get past."],
  },
  {
    skill: "the-rock-cycle",
    question: "Granite",
    good: [
      "Down below, granite stayed hot for ages and its crystals grew and grew. Basalt set in a few days.",
    ],
    bad: ["Granite was quickly cooled by the sea, and that's why its crystals are so large."],
  },
  {
    skill: "climate-change",
    question: "Explain how burning",
    good: [
      "The carbon dioxide that comes out holds back heat which would otherwise leave the Earth.",
    ],
    bad: ["The smoke keeps the cold air out, so only the warm air is left."],
  },
  {
    skill: "climate-change",
    question: "Suggest two things",
    good: [
      "Heating one degree less and switching off the screens at night would help, because both save energy that is made by burning gas.",
    ],
    bad: ["They could buy black paint and sing a song about the climate."],
  },
  {
    skill: "lives-of-stars",
    question: "Explain what red-shift",
    good: [
      "Light that comes from far galaxies has been stretched to longer waves. They must be rushing away from us, so the universe grows.",
    ],
    bad: ["Stars turn red when they come towards us, and that tells us that the universe is full."],
  },
  {
    skill: "variables-and-conclusions",
    question: "Plan a fair test",
    good: [
      "Use equal pieces and 30 ml of water each time, measure what is left after one minute, and do everything three times.",
    ],
    bad: ["Use the first towel for milk and the second for water, and throw the third away."],
  },
  {
    skill: "heart-and-blood",
    question: "Explain why your heart",
    good: [
      "The harder your muscles work the more oxygen they use, and only a faster heart can bring them enough blood.",
    ],
    bad: ["Your heart beats faster because it has to push the air into your legs."],
  },
  {
    skill: "heart-and-blood",
    question: "What does blood carry",
    good: ["It supplies every part of you with oxygen and sugar."],
    bad: ["It carries your bones when you are tired and it carries your lungs."],
  },
  {
    skill: "breathing",
    question: "Explain how the alveoli",
    good: [
      "Oxygen only has to cross a very thin wall, and as there are millions of alveoli a lot of it can cross at once.",
    ],
    bad: ["Their walls are thick and dry, so the gases are safe inside."],
  },
  {
    skill: "heart-as-a-pump",
    question: "Compare",
    good: [
      "Because the heart pumps blood into the arteries with great force, their walls must be strong. In veins the blood flows gently, so thin walls will do, but valves are needed to keep it from running back.",
    ],
    bad: [
      "Veins have stronger walls than arteries, because they have to pull the blood back to the heart, and arteries have valves so that it can't come back.",
    ],
  },
  {
    skill: "fighting-disease",
    question: "Explain how a vaccine",
    good: [
      "A vaccine holds germs that can't do any harm. The body makes antibodies against them all the same, and it remembers how when the dangerous ones come.",
    ],
    bad: ["A vaccine makes the blood taste bad, so that the germs leave the body again."],
  },
  {
    skill: "nerves-and-hormones",
    question: "Explain how the body",
    good: [
      "Insulin from the pancreas tells the liver to turn the extra glucose into glycogen and keep it for later.",
    ],
    bad: ["The pancreas sucks the sugar out of the blood and keeps it until the next meal."],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why war broke",
    good: [
      "Russia was on Serbia's side and Germany was on Austria's, so a small quarrel became a great war.",
    ],
    bad: ["In 1914 the King of England killed the Archduke, so the Austrians were angry."],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Britain",
    good: [
      "There was coal under the ground almost everywhere, which gave the new machines cheap power.",
    ],
    bad: ["Britain had no rivers, so it had to invent trains before the others."],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why some women",
    good: [
      "In the war they had driven trams and made shells, and after that nobody could say that they were too weak to vote.",
    ],
    bad: ["They won it because the men went on strike and would not vote any more."],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Hitler",
    good: ["With six million out of work, many voters wanted a change at any price."],
    bad: ["Because the Germans had forgotten who was king, so they took him."],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why the wartime",
    good: [
      "With the common enemy gone, it showed how little a communist and a capitalist country trusted each other.",
    ],
    bad: ["Because America and Russia were on different sides in the Second World War."],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the Earth",
    good: [
      "Our cars and power stations fill the air with carbon dioxide, and this keeps the warmth in.",
    ],
    bad: ["The Earth gets warmer because its inside is growing and pushing out."],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the sea",
    good: ["Huge amounts of ice in Greenland are turning into water that flows into the ocean."],
    bad: ["The sea is rising because it has less salt in it and is lighter."],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why climate",
    good: ["After a flood a poor family can't simply buy a new house, so it loses everything."],
    bad: ["They are hit hardest because they have the most snow."],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why many cities",
    good: ["Under trees it stays cooler, so old people can go out even on hot days."],
    bad: ["Trees catch the sunlight and make the streets hot, which saves heating."],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people in",
    good: ["A factory in the city pays more in a month than a field does in a year."],
    bad: ["They move to the city because the animals there are tamer."],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people leave",
    good: ["They fear for their lives because bombs are falling on their town."],
    bad: ["They leave because it is their neighbours' turn to live there."],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why a school",
    good: ["With rules everyone knows what's allowed, so there are fewer fights."],
    bad: ["Rules are needed so that somebody can break them."],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why we should",
    good: ["It may turn out that they're right, and then we are glad that we listened."],
    bad: ["Because their ideas are worse than ours and we feel clever."],
  },
];
