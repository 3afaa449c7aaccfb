import type { AnsweredQuestion } from "./types.ts";

/** More of the same. The schemes have learned from them since: `untouched.ts` is the honest measure now. */
export const RIGHT_WORDS_UNSEEN: readonly AnsweredQuestion[] = [
  {
    skill: "from-flower-to-seed",
    question: "Explain how a bee helps a plant to make seeds.",
    good: [
      "Pollen sticks to the bee's hairy body, and when it visits the next flower some of it falls off and fertilises that flower.",
      "It carries pollen from one flower to another so that seeds can form.",
      "The bee is looking for nectar but it gets dusty with pollen and takes it to other plants of the same kind.",
    ],
    bad: [
      "The pollen flies away from the bee, so the flower has to close.",
      "The bee puts nectar into the flower and the nectar hardens into seeds.",
      "The bee takes the seeds to another flower and swaps them.",
    ],
  },
  {
    skill: "food-webs",
    question: "Explain why a field of grass can feed many rabbits but only a few foxes.",
    good: [
      "Most of the energy in the grass is used up by the rabbits when they hop about, so not much is left for foxes.",
      "Only about a tenth of the energy reaches the next animal, because the rest is lost as heat.",
      "Rabbits waste a lot of energy keeping warm, so a fox must eat many of them.",
    ],
    bad: [
      "Foxes make more energy than rabbits, so they need less grass.",
      "The rabbits eat the foxes' energy, because there are so many of them.",
      "The field is green, and rabbits can see green better than foxes.",
    ],
  },
  {
    skill: "separating-mixtures",
    question: "Sand has fallen into salt. Explain how you can get clean, dry salt back.",
    good: [
      "Stir it into water. The salt dissolves but the sand doesn't. Pour it through a filter and then boil the water away so that only salt is left.",
      "Add hot water, filter the sand out, and leave the salty water on a sunny windowsill until the water has evaporated.",
      "Put it all in a jug of water and shake it until the salt has dissolved. Catch the sand in a coffee filter. Heat what came through until it's dry.",
    ],
    bad: [
      "Shake the jar until the salt is bored and climbs out, and then dry it with a towel.",
      "The sand dissolves first, so you drink it and keep the salt in your hand.",
      "Clean the sand with soap, clean the salt with soap, and put them both back together.",
    ],
  },
  {
    skill: "changes-that-last",
    question:
      "A bicycle stands in the rain all winter and goes rusty. Explain why, and say one way to prevent it.",
    good: [
      "The steel reacted with oxygen and rainwater. He could have rubbed some oil on it.",
      "Iron rusts when it's wet and there is air. Put it in the garage for the winter.",
      "Water got on the metal and it slowly turned to rust. A coat of paint would keep the water off.",
    ],
    bad: [
      "Rust is a kind of moss that likes bicycles, so you should feed it somewhere else.",
      "It was dry all winter and dry metal rusts. Pour water on it every day.",
      "The rain was too old. Next time use newer rain.",
    ],
  },
  {
    skill: "changes-that-last",
    question: "Explain why melting chocolate can be undone, but baking a cake cannot.",
    good: [
      "When chocolate cools it goes solid again, but in the oven the cake mixture reacts and becomes a new substance.",
      "Melted chocolate is still chocolate. A cake isn't flour and eggs any more and you can't turn it back.",
      "Melting only changes the state, so you can reverse it. Baking makes new materials and that's permanent.",
    ],
    bad: [
      "Chocolate gets eggs in it when it melts, and a cake stays flour.",
      "You can melt a cake back into flour, but chocolate is gone for ever.",
      "Baking is slower than melting, and slow things cannot be undone.",
    ],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute helps a person to land safely.",
    good: [
      "The air pushes against the big canopy and that slows the fall.",
      "It has lots of air resistance, so the person comes down gently.",
      "The parachute traps air, which stops you from hitting the ground too fast.",
    ],
    bad: [
      "The canopy makes the air thinner, so the person drops like a stone and is safe.",
      "Gravity pushes the parachute up and the air pulls the person down faster.",
      "A parachute is safe because people who jump out of planes are safe.",
    ],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Explain why we have day and night.",
    good: [
      "Our planet spins on its axis, so the side facing the sun changes all the time.",
      "The Earth turns round once in 24 hours. When your country is turned away from the Sun it's night there.",
      "It's day on the half of the Earth that faces the Sun, and because the Earth rotates every place gets its turn.",
    ],
    bad: [
      "The Sun switches sides every evening, and the Earth stands still and watches.",
      "Night comes when clouds cover the Sun, and day comes when they go.",
      "The Moon pulls the dark over us because the Earth does not turn.",
    ],
  },
  {
    skill: "the-rock-cycle",
    question:
      "Granite has large crystals and basalt has small ones, though both come from molten rock. Explain why.",
    good: [
      "Basalt cooled quickly on the surface, so there wasn't time for big crystals. Granite cooled slowly deep down.",
      "Granite stays hot underground for a very long time and its crystals keep growing. Lava from a volcano sets fast.",
      "If it cools slowly you get large crystals like in granite, and if it cools quickly they stay small.",
    ],
    bad: [
      "Basalt had more time to cool, so its crystals shrank to a small size.",
      "Granite is bigger than basalt, and big rocks have big crystals.",
      "The crystals of granite are made in cold air very quickly, while basalt waits under the ground.",
    ],
  },
  {
    skill: "climate-change",
    question: "Explain how burning fossil fuels makes the Earth warmer.",
    good: [
      "Carbon dioxide is released, and it stops heat from escaping into space.",
      "When fossil fuels burn they make greenhouse gases. These trap the Sun's heat in the atmosphere.",
      "Coal and oil give off CO2 when we burn them, and the extra CO2 acts like a blanket.",
    ],
    bad: [
      "Burning coal uses up the carbon dioxide, and without it the Earth is warm.",
      "The smoke keeps the Sun's heat away, so it gets warmer.",
      "Fossils were warm animals, and burning them lets the warm animals out.",
    ],
  },
  {
    skill: "heart-and-blood",
    question: "Explain why your heart beats faster when you run.",
    good: [
      "Muscles need extra oxygen when they're working, so the heart pumps blood to them more quickly.",
      "Running uses energy, and the blood has to bring more sugar and oxygen to your legs.",
      "Your heart speeds up so that the blood can deliver oxygen to the muscles faster.",
    ],
    bad: [
      "Your heart beats faster to push the oxygen out of your muscles.",
      "When you run your blood stands still, so the heart has to shake it.",
      "Running makes your heart smaller, and small hearts beat faster than big ones.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "How did the owl save the shop? Answer in one or two sentences.",
    good: [
      "It made all the clocks strike and that scared the burglar away.",
      "The owl flew at the burglar and he ran off down the lane.",
      "With its clattering wings and the noise of the clocks it frightened the thief, so he left.",
    ],
    bad: [
      "The owl locked the door and gave the burglar the key.",
      "The owl wound up the clocks so that they told the right time for the burglar.",
      "The burglar scared the owl, and it flew out of the window with one shoe.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "Give two ways in which an octopus can protect itself from an enemy.",
    good: [
      "It can squirt ink at the enemy, and it can change colour so that it isn't seen.",
      "It hides by looking like a rock, or it squeezes into a small gap.",
      "An octopus makes its skin look like seaweed, and if that doesn't work it shoots away backwards.",
    ],
    bad: [
      "It has a shell that it can close, and it barks.",
      "It drinks its ink, which makes it strong, and it shows its three hearts.",
      "It fights with its bones and it calls the octopus next door.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "What happens to the beans before they leave the farm? Name three things in order.",
    good: [
      "First they are left in heaps under banana leaves, then they are dried in the sun, and last they're put into sacks.",
      "The beans lie in a pile for a week. After that they dry in the sun. In the end they are packed in sacks.",
      "First the pods are opened and the beans taken out, next the beans are piled up, then they're dried.",
    ],
    bad: [
      "First they are dried in the sacks, then the sun packs them, then they are heaps.",
      "First you buy them, then you wrap them in silver paper, and last you give them to a friend.",
      "The beans leave the farm first, and the three things come later.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Britain was the first country to become industrial.",
    good: [
      "Britain was full of coal, which meant that steam engines could run all day.",
      "Traders had earned a fortune overseas and they used it to pay for new mills.",
      "Farmers could grow more with fewer helpers, so lots of people were free to work in factories.",
    ],
    bad: [
      "Coal was forbidden in Britain, so people had to make machines of wood.",
      "Merchants were too poor to buy anything, and that is how factories started.",
      "Because there was a lot of industry there and the industry made it industrial.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why some women in Britain won the right to vote in 1918.",
    good: [
      "Suffragettes went on hunger strike, so newspapers wrote about them and more people took their side.",
      "Women had done dangerous work in munitions factories, so it seemed unfair to leave them out.",
      "They had asked for it for fifty years with petitions and marches, and in the end Parliament had to listen.",
    ],
    bad: [
      "Women stayed at home in the war, so the men wanted to thank them.",
      "The suffragettes hated voting and marched against it, so they won.",
      "They won the right because the right was won by some women in Britain.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Hitler was able to come to power in 1933.",
    good: [
      "After the crash lots of families were starving, so they believed anyone who said it would get better.",
      "People felt cheated by the Treaty of Versailles, and he promised to make Germany strong again.",
      "Businessmen were frightened of the communists, so they gave his party money for posters.",
    ],
    bad: [
      "Hitler promised to pay more money to France, so the Germans were happy.",
      "Everybody in Germany was rich after the crash, so they had time for politics.",
      "Hitler loved the communists and they made him their leader.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why war broke out in Europe in 1914.",
    good: [
      "The countries were in two groups that had to defend each other, so one quarrel pulled all of them in.",
      "Germany kept building warships and Britain felt threatened, so it built even more.",
      "The heir to the Austrian throne was assassinated, and Austria used that as a reason to attack Serbia.",
    ],
    bad: [
      "The countries had thrown their weapons away, so it was easy to begin.",
      "The Archduke declared war on himself in Sarajevo, and everybody helped him.",
      "There were alliances for peace, and that is why nobody fought.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the sea level is rising.",
    good: [
      "Because the planet is warmer the ice caps are melting, and all that water goes into the oceans.",
      "Warm water takes up more space than cold water, so the level goes up.",
      "Huge glaciers are shrinking, which adds water to the sea.",
    ],
    bad: [
      "The glaciers take water out of the sea, so it rises.",
      "Warm water gets smaller, and that lifts the sea.",
      "It rains on the sea, and the rain makes the fish bigger.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why climate change hits some poorer countries hardest.",
    good: [
      "They can't pay for flood walls or warning systems, so more people get hurt in storms.",
      "Families there live off what they grow, so when there's a drought they go hungry.",
      "Their houses are made of mud or tin and get blown away in a hurricane, so people lose everything.",
    ],
    bad: [
      "They grow so much food that the climate gets jealous.",
      "The poor countries have strong sea walls, so the water hits them harder.",
      "Storms are hard, and poorer countries are the hardest countries.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why many cities plant more trees.",
    good: [
      "Leaves give shade, so it doesn't get so hot on the pavement.",
      "Trees soak up rain, which means there are fewer floods in the streets.",
      "They take in carbon dioxide and give out oxygen, so the air is healthier.",
    ],
    bad: [
      "Trees stop the wind from bringing oxygen, so people breathe less.",
      "Trees make floods worse, and cities like water.",
      "The shade is dark, so the cities need more lamps and more trees.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the Earth is getting warmer.",
    good: [
      "Factories and cars burn fuel and send out carbon dioxide, which keeps the warmth in.",
      "Forests are being cut down, so there's less to soak up the carbon dioxide.",
      "Farm animals give off methane, and that gas traps even more heat than carbon dioxide.",
    ],
    bad: [
      "Trees burn coal at night, so the air gets hot.",
      "Methane from cows cools the air down, so the Earth gets warmer.",
      "Cars drive faster now, and the wheels rub the road until the Earth is warm.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people leave their country as refugees.",
    good: [
      "Their town is being bombed, so they take their children somewhere safe.",
      "They could be arrested for what they believe, so they run away to a country where they're free.",
      "An earthquake destroyed their homes and there was no food left, so they had to go.",
    ],
    bad: [
      "They leave a peaceful country because they miss the noise of bombs.",
      "The government gives them prizes for their religion, so they go away.",
      "They have too much food at home, and it makes them hungry for travel.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people in many countries move from villages to cities.",
    good: [
      "Wages are higher in the city, so they can send money back to their parents.",
      "There isn't a hospital near the village, so it's safer for families to live in town.",
      "The crops keep failing because of drought, so farmers have to look for other work.",
    ],
    bad: [
      "The city has fewer jobs than the village, so there is more time there.",
      "Farms have more work than ever, so the farmers leave them.",
      "Hospitals in the cities are closed, and that is good for families.",
    ],
  },
];
