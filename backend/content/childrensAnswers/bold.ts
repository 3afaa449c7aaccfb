import type { AnsweredQuestion } from "./types.ts";

/** Children who say everything in pictures of their own. Hardly a scheme knows their words. */
export const BOLD_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "adaptation-and-evolution",
    question: "Explain how a cactus is suited to the desert.",
    good: [
      "The spikes keep thirsty animals away and its swollen stem is like a water tank.",
      "Cacti have roots that go out a long way to catch the rain and a waxy coat that stops them drying out.",
    ],
    bad: [
      "A cactus drinks sand at night and its pink leaves call the camels to come and water it.",
    ],
  },
  {
    skill: "allele-frequencies",
    question:
      "An antibiotic is used for years in a hospital. Explain how the allele for resistance becomes more common in the bacteria there.",
    good: [
      "A few of the germs happened to have a gene that protected them. Everything else was wiped out by the medicine, so those few had the place to themselves and their descendants all carry the gene.",
      "There was variation to begin with. Each time the drug is used the bacteria that can stand it are the ones left over, and they double every twenty minutes and pass that allele on to the next generation.",
    ],
    bad: [
      "The doctors put the allele into the bacteria with a needle because they wanted to see what would happen, and then the bacteria taught each other how to use it at night in the hospital.",
    ],
  },
  {
    skill: "changes-that-last",
    question:
      "A bicycle stands in the rain all winter and goes rusty. Explain why, and say one way to prevent it.",
    good: [
      "Oxygen and damp got to the steel. Next winter wrap it in a plastic bag.",
      "It is made of iron and iron reacts with wet air. He should have kept it in the hall.",
    ],
    bad: [
      "It went rusty because nobody rode it and it was sad, so you should talk to it every day.",
    ],
  },
  {
    skill: "climate-change",
    question:
      "Suggest two things that a school can do to cause less carbon dioxide, and explain one of them.",
    good: [
      "Have a walking bus so that parents don't need to drive. Also fix the draughty windows, because then the boiler doesn't have to burn so much gas.",
      "Swap the old bulbs for LEDs and unplug things at night. LEDs need less power so the power station burns less.",
    ],
    bad: [
      "The school can paint the playground green and shout at the clouds, because carbon dioxide is afraid of loud noises and green paint.",
    ],
  },
  {
    skill: "energy-and-power",
    question:
      "A swing is pushed once and then left alone. Describe how its energy changes until it stops.",
    good: [
      "When it's high up it has stored gravitational energy, going down it speeds up so that becomes movement. Rubbing at the top of the chains and pushing through air turn a little bit into heat each time.",
      "The swing trades height for speed and speed for height. It gets lower and lower as air resistance takes some of the energy out and warms up the surroundings, till in the end it hangs still.",
    ],
    bad: [
      "The swing eats the push and grows heavier, so after a while it is too tired to move. Its energy goes into the child's shoes and stays there until the next day, when it is let out again.",
    ],
  },
  {
    skill: "food-webs",
    question: "Explain why a field of grass can feed many rabbits but only a few foxes.",
    good: [
      "The rabbits burn up nearly all of what they eat by hopping around, so a fox has to catch loads of them to get enough.",
      "Each animal only keeps a small part of the energy in its body. By the time you get to foxes there is hardly any to go round.",
    ],
    bad: [
      "Foxes do not need to eat because they get their energy from the moon, so there are only a few of them in a field.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why climate change hits some poorer countries hardest.",
    good: [
      "A rich country can build a big dam, but a poor one can't, so people there get flooded.",
      "If your only field dries up you've got nothing, and there's no shop you can afford.",
    ],
    bad: ["The weather does not like them because they have never sent it a birthday card."],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why many cities plant more trees.",
    good: [
      "It can be boiling in town in July and under a tree it's much nicer to walk.",
      "They swallow up traffic fumes so that people can breathe more easily.",
    ],
    bad: ["Trees are very good at driving buses, so the cities do not need so many drivers."],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute helps a person to land safely.",
    good: [
      "It's like a big umbrella full of air that holds you back so you float down.",
      "The air gets trapped under the cloth and pushes the other way to gravity, so you don't smash into the ground.",
    ],
    bad: [
      "A parachute has a small engine in it that pulls the person down to the ground before it gets dark.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Britain was the first country to become industrial.",
    good: [
      "Rich merchants had spare cash from selling things abroad and they spent it on machines.",
      "You could dig coal out of the ground nearly everywhere, and that kept the engines running.",
    ],
    bad: ["The king pressed a big button in London and all the factories came up out of the sea."],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why some women in Britain won the right to vote in 1918.",
    good: [
      "Women had kept the factories going while the men fought, and after that it looked silly to say no.",
      "Emily Davison and others risked their lives for it, so the papers wrote about nothing else.",
    ],
    bad: [
      "The women found the vote under a stone and nobody knew who had lost it, so they kept it.",
    ],
  },
  {
    skill: "photosynthesis",
    question: "Explain why nearly all animals depend on photosynthesis.",
    good: [
      "We can't make food out of sunlight but plants can, and everything we eat comes from a plant in the end.",
      "If plants stopped doing it the air would run out of oxygen and there would be nothing to eat either.",
    ],
    bad: [
      "Animals depend on it because it makes the wind blow and without wind nobody could fly a kite.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "How did the owl save the shop? Answer in one or two sentences.",
    good: [
      "It woke up all the clocks and the racket sent the thief running.",
      "The burglar got such a shock when the owl came at him that he fell back out of the window and lost a shoe.",
    ],
    bad: ["The owl opened the door for the burglar and showed him where the money was."],
  },
  {
    skill: "reading-between-the-lines",
    question: "What happens to the beans before they leave the farm? Name three things in order.",
    good: [
      "After the pods are split open the beans are heaped up for a week. Next they lie in the sun till they're dry, and finally they go into bags.",
      "1. They sit under banana leaves. 2. They get dried outside. 3. They are put in sacks to be sent away.",
    ],
    bad: [
      "First they are painted blue, then they are taken to school, and at the end they go to bed.",
    ],
  },
  {
    skill: "reading-proof",
    question:
      "How does the writer show that the night was hard for Edie? Use at least one quotation and explain what it shows.",
    good: [
      'You can see that she was worn out from "She counted the turns to stay awake". Nobody counts to a thousand for fun, she was fighting sleep.',
      'The writer says "Please" to show how desperate she was. Two matches had gone out already and she was talking to the third one because she was so frightened.',
    ],
    bad: [
      'The writer says "The flame caught", which shows that Edie likes cooking and wants to be a chef in a big hotel.',
    ],
  },
  {
    skill: "reading-proof",
    question: "In which ways was Mary treated unfairly? Give two, and say why it was unfair.",
    good: [
      "Clever men used what she found and never said thank you or gave her name. And because she was a girl she wasn't let into their club. It isn't fair to judge someone by that.",
      "People said that one of her skeletons was a trick even though it was real. They also kept her out of the society just for being female, although she knew the most about fossils.",
    ],
    bad: [
      "Mary was treated unfairly because her dog ate her lunch, and because the cliffs were too high and nobody built a lift for her and her brother.",
    ],
  },
  {
    skill: "separating-mixtures",
    question: "Sand has fallen into salt. Explain how you can get clean, dry salt back.",
    good: [
      "Tip the lot into a jug of warm water and give it a stir. Strain it through a tea towel. Leave the liquid in a saucer until all the water has gone.",
      "Salt disappears in water and sand just sinks. So pour off the salty water carefully and boil it until only white crystals are left.",
    ],
    bad: [
      "Pick out the sand with a magnet because sand is made of iron, then wash the salt with soap to make it clean and dry.",
    ],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Explain why we have day and night.",
    good: [
      "Half of the globe is lit up by the sun at any time. As the globe turns, we go into the bright half and out again.",
      "The earth is like a spinning ball next to a lamp, and when we are on the far side from the lamp it's dark.",
    ],
    bad: [
      "At night the Sun goes to sleep behind the hills and somebody wakes it up again in the morning.",
    ],
  },
  {
    skill: "the-rock-cycle",
    question:
      "Granite has large crystals and basalt has small ones, though both come from molten rock. Explain why.",
    good: [
      "Lava that pours out into cold air or sea sets in no time, which gives basalt hardly any chance to make crystals. Granite sat deep down staying warm for thousands of years.",
      "Crystals need time to grow. The granite had lots because it was cooling underground, and the basalt had very little.",
    ],
    bad: [
      "Granite is older than basalt and old rocks always get bigger crystals from eating small stones in the soil.",
    ],
  },
  {
    skill: "variables-and-conclusions",
    question: "Plan a fair test to find out which of three paper towels soaks up the most water.",
    good: [
      "I'd cut a ten centimetre square from every roll. I'd lay each one in 20 ml of water and count to thirty. Then I would squeeze it over a measuring jug and write down the amount. I'd do it all again to make sure.",
      "Weigh a sheet of paper, hold it under water for a minute, let it drip and weigh it again. Use sheets of the same size and the same water each time. Whichever has gained the most weight is the best at soaking.",
    ],
    bad: [
      "Ask your mum which paper is the prettiest and put a flower on it. Do it on a Sunday with your eyes shut, and then throw all three papers out of the window to see which one the birds like.",
    ],
  },
];
