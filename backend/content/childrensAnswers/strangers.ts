import type { AnsweredQuestion } from "./types.ts";

/** By somebody who had not read the schemes: a plain answer, a full one and a bold one; then one that is turned round, one beside the point and one that says nothing. */
export const STRANGERS_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "every-way-to-answer",
    question: "Why do you see lightning before you hear the thunder?",
    good: [
      "Light travels faster than sound so you see the flash first.",
      "Because the sound is much slower. The light gets to you nearly straight away and the bang comes after",
      "The flash zooms to your eyes but the rumble is a slow coach so it turns up late.",
    ],
    bad: [
      "Because sound travels faster than light, so the thunder has to wait for the lightning to finish.",
      "The lightning comes out of the cloud first and the thunder only starts a few seconds later.",
      "Your eyes are further forward than your ears so they get it first",
    ],
  },
  {
    skill: "from-flower-to-seed",
    question: "Explain how a bee helps a plant to make seeds.",
    good: [
      "The bee gets pollen on its fur from one flower and takes it to another flower, then seeds can grow.",
      "it carrys the pollen to the next plant so the flower gets pollinated and makes seeds",
      "When it stops for a drink it gets all dusty, and the dust rubs off in the next flower and thats what the flower needs to start a seed.",
    ],
    bad: [
      "The bee takes the nectar back to the hive and turns it into seeds.",
      "Bees carry the seeds from one flower to another flower so that new plants can grow.",
      "It makes honey and the plant uses the honey for food so it is strong enough to make seeds",
    ],
  },
  {
    skill: "food-webs",
    question: "Explain why a field of grass can feed many rabbits but only a few foxes.",
    good: [
      "Rabbits use up most of the energy from the grass by moving and keeping warm. So only a bit gets passed on to the foxes.",
      "Energy is lost at every step in the food chain so theres much less left for the foxes at the top.",
      "One fox has to eat loads of rabbits to stay alive, and every rabbit has already burnt off most of its grass by hopping about, so there isn't enough dinner for many foxes.",
    ],
    bad: [
      "The energy gets more and more as you go up the food chain, so foxes have lots of it and you only need a few.",
      "Rabbits are herbivores and foxes are carnivores. The grass is called the producer.",
      "Because the rabbits eat the foxes food, so there isnt enough left for the foxes.",
    ],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain how a cactus is suited to the desert.",
    good: [
      "It stores water in its thick stem for when it dosen't rain. It has spines and not leaves so it loses less water, and long roots to find water.",
      "The spikes stop animals eating it to get the water. The stem is fat to keep water in and the roots spread out wide so they can catch the rain quickly.",
      "It's like a big water bottle with prickles. It fills up when it rains and drinks from its own tummy for months, the prickles keep thirsty animals off and there's no flat leaves for the sun to dry out.",
    ],
    bad: [
      "A cactus likes hot places, so it can live in the desert because it does not need any water at all.",
      "It has big flat leaves to make shade and a thin skin so the water can get out and keep it cool.",
      "The cactus is suited to the desert because it is adapted to live there, and its adaptations help it to survive in the desert.",
    ],
  },
  {
    skill: "photosynthesis",
    question: "Explain why nearly all animals depend on photosynthesis.",
    good: [
      "Plants make food by photosynthesis and animals eat the plants, or they eat other animals that did.",
      "because it makes the oxygen that animals need to breath and also the food at the start of the food chain",
      "Even a lion is really living off grass, because the zebra ate it first and the grass was only there because it made its own food out of sunlight.",
    ],
    bad: [
      "Animals need it to get energy from the sun through their skin, otherwise they would be too cold to move.",
      "Photosynthesis takes in oxygen and gives out carbon dioxide, and animals need that to breathe.",
      "It needs sunlight, water and carbon dioxide and it happens in the chloroplasts, which are green.",
    ],
  },
  {
    skill: "allele-frequencies",
    question:
      "An antibiotic is used for years in a hospital. Explain how the allele for resistance becomes more common in the bacteria there.",
    good: [
      "A few bacteria already have the resistance allele from a random mutation. The antibiotic kills the ones without it, so the resistant ones survive, reproduce and pass the allele on, and its frequency rises each generation.",
      "The antibiotic acts as a selection pressure. Non-resistant bacteria die, the resistant ones have less competition and divide, so their offspring get the allele too. After many generations a bigger proportion carry it.",
      "By chance one or two bugs can shrug the drug off. Everything else gets wiped out, so the next lot all come from those lucky few and inherit the same gene. Keep doing that for years and there are hardly any ordinary ones left.",
    ],
    bad: [
      "The bacteria get used to the antibiotic over the years. Because they need to survive they change their own alleles to become immune to it.",
      "The antibiotic mutates the cells of the patients, so they become resistant to it, and then the immune system can no longer kill the bacteria.",
      "Antibiotics only work on bacteria and not on viruses, so doctors shouldn't prescribe them for colds. MRSA is an example of a problem in hospitals.",
    ],
  },
  {
    skill: "changes-that-last",
    question:
      "A bicycle stands in the rain all winter and goes rusty. Explain why, and say one way to prevent it.",
    good: [
      "The iron goes rusty because of the water and the air. You could paint it.",
      "Rain and air get to the metal and turn it into rust, so put it in a shed.",
      "The wet sort of eats the metel and it goes orange and crumbly. Rub oil on the chain so the wet can't touch it.",
    ],
    bad: [
      "It went rusty because winter is cold and the metal froze. To prevent it you can buy a new bike in spring.",
      "Because it stood there all winter it went rusty, and you can prevent it by not letting it go rusty.",
      "The rust was under the paint all the time and it just came out. You have to ride it more so it falls off.",
    ],
  },
  {
    skill: "acids-and-alkalis",
    question:
      "Indigestion tablets hold a weak alkali. Explain how they help when there is too much acid in the stomach.",
    good: [
      "The alkali neutralises some of the acid so your stomach stops hurting.",
      "They cancel out the extra acid and make salt and water, so there isnt too much of it any more.",
      "It fights the acid and they knock each other out, so the burny feeling goes away.",
    ],
    bad: [
      "The weak alkali makes the acid stronger so that it can digest your food faster.",
      "An alkali has a pH above 7 and it turns the indicator blue or purple, but acid turns it red.",
      "The acid has neutralised your stomach and the tablet gives back the acid that you have lost.",
    ],
  },
  {
    skill: "brighter-bulbs",
    question: "You want to make a bulb in a circuit brighter. Explain two ways to do it.",
    good: [
      "Add another battery because it pushes more electricity round. Or take out one of the other bulbs so it dosent have to share.",
      "You could use a battery with more volts, or use shorter wires so there is less resistance.",
      "Give it more oomph with an extra cell, and if theres two lamps in the line get rid of one so the other gets it all.",
    ],
    bad: [
      "Put more bulbs in so they help each other, and use longer wires so there is more room for the electricity.",
      "You can turn the battery round the other way, and put the bulb on the plus side so it gets the electricity first.",
      "Have two switches so twice as much electricity gets let in, and thicker plastic on the wires so it cant leak out",
    ],
  },
  {
    skill: "energy-and-power",
    question:
      "A swing is pushed once and then left alone. Describe how its energy changes until it stops.",
    good: [
      "At the top it has gravitational potential energy. On the way down this turns into kinetic energy and then back again. Each time some is lost as heat because of air resistance, until there is none left and it stops.",
      "The kinetic energy is biggest at the bottom and the GPE is biggest at the highest point, it keeps swapping between the two. Friction slowly transfers energy to the surroundings so the swings get smaller.",
      "It trades height for speed and speed for height over and over, but every time the air and the squeaky hinge steal a bit and get slightly warmer, so in the end theres nothing left to trade.",
    ],
    bad: [
      "The swing uses up its gravity as it goes, and when the gravity has run out it can't move any more so it stops.",
      "At the bottom it has the most potential energy and at the top it has the most kinetic energy, then all of the energy is destroyed.",
      "The force of the push stays inside the swing and gets weaker and weaker. When the force has gone it hangs still. Forces are measured in newtons.",
    ],
  },
  {
    skill: "sun-earth-and-moon",
    question:
      "Somebody says that it is summer when the Earth is nearest to the Sun. Explain why that cannot be right.",
    good: [
      "When its summer here it is winter in Australia. If it was about being near the Sun everyone would have summer at the same time.",
      "The Earth is actually closest to the Sun in January and thats when we have winter, so it must be something else, its the tilt.",
      "My cousin in New Zealand goes to the beach at Christmas when I'm wearing gloves, and we are both on the same planet so we're both just as far from the sun.",
    ],
    bad: [
      "It can't be right because the Sun goes round the Earth, so it is always the same distance away.",
      "No, because in summer the Sun burns hotter and in winter it cools down again, thats why it looks pale.",
      "Because the Earth spins round once in a day and it goes round the Sun once in a year.",
    ],
  },
  {
    skill: "the-rock-cycle",
    question:
      "Granite has large crystals and basalt has small ones, though both come from molten rock. Explain why.",
    good: [
      "Granite cooled slowly underground so the crystals had time to grow. Basalt cooled quickly at the surface.",
      "It depends how fast the rock cools down. The lava that made basalt got cold fast so its crystals stayed tiny, granite took much longer.",
      "Granite was tucked up deep in the ground where it stays hot for ages so it had thousands of years to grow big bits. Basalt got chucked out in the cold air and set before it could.",
    ],
    bad: [
      "Granite cooled down quickly at the surface so it got large crystals, and basalt cooled slowly underground so they are small.",
      "The crystals in granite got squashed by the rocks on top for millions of years untill they joined together into bigger ones.",
      "They are both igneous rocks. Igneous rocks are hard and have crystals in them, and sedimentary rocks have layers.",
    ],
  },
  {
    skill: "climate-change",
    question:
      "Suggest two things that a school can do to cause less carbon dioxide, and explain one of them.",
    good: [
      "Turn the lights off when nobody is in the room. Let people walk or cycle to school. If less people come by car then less petrol gets burnt, so less CO2 comes out.",
      "They could put solar panels on the roof, because then they need less electricity from gas power stations which give off carbon dioxide. They could also turn down the heating.",
      "Wear a jumper instead of cranking up the radiators, and get one bus for everybody instead of 200 mums in 200 cars. One engine smoking is better then 200.",
    ],
    bad: [
      "Pick up the litter in the playground and have a rule about no chewing gum. Litter is bad for the environment because animals can choke on it.",
      "They could open the windows so the carbon dioxide can get out, and have smaller classes so there are less people breathing out.",
      "A school can do two things to cause less carbon dioxide, because carbon dioxide is a greenhouse gas and it traps the heat and melts the ice caps.",
    ],
  },
  {
    skill: "variables-and-conclusions",
    question: "Plan a fair test to find out which of three paper towels soaks up the most water.",
    good: [
      "Cut all three towels to the same size. Put each one in 100 ml of water for 10 seconds, take it out and measure how much water is left. Do it three times each and work out the average.",
      "I would weigh each piece dry, dip it in water for the same time and then weigh it again. The one that has gained the most soaked up the most. The pieces have to be the same size, and I'd repeat it to check.",
      "Pour out 3 puddles, 50 ml each. Plop a same sized square of towel on each one, count to 20 and squeeze it out into a measuring jug. Most water in the jug wins. Then do it all again in case it was a fluke.",
    ],
    bad: [
      "To make it a fair test you have to keep everything fair and be careful. Then you will find out which towel is the best one and you can write a conclusion.",
      "I would hang weights on the three towels until they rip. The one that holds the most newtons is the strongest so that is the one that soaks up the most water.",
      "The thickest towel will soak up the most water because it has got more layers and there are lots of tiny holes for the water to go in.",
    ],
  },
  {
    skill: "heart-and-blood",
    question: "What does blood carry round your body? Name two things.",
    good: [
      "It takes oxygen and sugar from your food to all the parts of your body.",
      "Blood brings oxigen to the muscles and it takes the carbon dioxide away.",
      "Its like a delivery van. It drops off air from your lungs and the goodness from your dinner everywhere, even in your toes.",
    ],
    bad: [
      "Blood carries the heart and the lungs round the body so that they can work.",
      "It keeps you alive because it pumps the heart, and the two things it carries are veins and arteries.",
      "Blood is red and it comes out when you cut yourself. A grown up has about five litres of it.",
    ],
  },
  {
    skill: "heart-as-a-pump",
    question: "Compare the structure of arteries and veins, and explain the differences.",
    good: [
      "Arteries have thick muscular walls because the blood in them is at high pressure. Veins have thinner walls as the pressure is low, and they have valves to stop the blood flowing backwards.",
      "A vein has a wider lumen than an artery so that the slow blood can get through easily, and it has valves because there isn't enough pressure to push it all the way up. The artery has a thick elastic wall which stretches with every beat and dosen't burst.",
      "Arteries get the full blast straight from the heart so they need tough stretchy walls. By the time it gets to the veins the blood is just dribbling along, so thin walls are fine, but they need little one way gates or it would all sink back down to your feet.",
    ],
    bad: [
      "Arteries have thin walls and valves because the blood in them is slow. Veins have thick walls because they carry the blood out of the heart at high pressure.",
      "Arteries are red tubes and veins are blue tubes. They are different colours so that the body knows which way to send the blood.",
      "They are both blood vessels and there structure is suited to their function. Arteries are built to do the job of an artery and veins are built to do the job of a vein, this is why they are different.",
    ],
  },
  {
    skill: "nerves-and-hormones",
    question: "Explain how the body brings its blood sugar back down after a meal.",
    good: [
      "The pancreas notices that the glucose is high and releases insulin. Insulin makes the liver and muscle cells take in glucose and store it as glycogen, so the level falls.",
      "Insulin is secreted into the blood from the pancreas. Because of it cells absorb more glucose, and the liver turns the extra into glycogen.",
      "After you eat, your pancreas sends out a messenger, insulin, that tells the liver and muscles to open up and pack the spare sugar away for later, so theres less of it floating round in the blood.",
    ],
    bad: [
      "The liver detects the sugar and makes glucagon. This turns the glycogen into glucose and that brings the blood sugar back down.",
      "Insulin is an enzyme in the stomach which digests the sugar before it can get into the blood.",
      "The kidneys filter the sugar out of the blood and you get rid of it when you go to the toilet. That is why you're thirsty after a big meal.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Britain was the first country to become industrial.",
    good: [
      "Britain had lots of coal, so it could power steam engines in the factories.",
      "Its farms were producing more food with less workers, which meant that people could go and work in the towns.",
      "Money was sloshing about from trade and the colonies, and rich people stuck it into mills and machines because they hoped to get even richer.",
    ],
    bad: [
      "Because Britain had industry before any of the other countries did, so it was the first one to be industrial.",
      "Britain bought its steam engines from Germany, where they were invented, and this meant that the British did not need coal.",
      "Children had to work long hours in the mills and many of them got hurt by the machines, so laws were made to protect them.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question:
      "Explain two reasons why Britain was the first country to become industrial. Which of them matters most?",
    good: [
      "One reason was coal, because it was cheap and drove the steam engines. Another was the empire, which sent raw cotton to Britain and bought the finished cloth. Coal mattered most, because without power the machines would have been no use however much cotton you had.",
      "Banks and rich merchants had money to lend, so inventors could build their machines. Britain also had rivers, canals and ports and so heavy goods could be moved cheaply. I think the money is more important, as the canals were paid for with it.",
      "Mainly it was down to clever tinkerers like Watt and Arkwright: with there machines one worker could do the job of loads. It helped too that there were plenty of hands going spare, since farms didn't need so many people any more. But every country had spare hands, so it's the machines for me.",
    ],
    bad: [
      "Firstly Britain was industrial because of the industrial revolution. Secondly it had more industry than other countries. The industrial revolution matters most because it made Britain industrial.",
      "People moved into dirty crowded towns and there were diseases like cholera. Also the air was full of smoke. The disease matters most because thousands of people died.",
      "Britain had no coal of its own, so it had to make everything by hand. The other reason is that the colonies sold finished cloth to Britain. The cloth matters most because people need clothes.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain two reasons why some women in Britain won the right to vote in 1918.",
    good: [
      "Women did men's jobs in the war, like making shells, and this showed that they deserved a say. Also the suffragettes and suffragists had campaigned for years, so the government couldn't ignore it.",
      "Politicians were changing the law anyway so that all soldiers could vote, and it was easy to add some women to it. They were also afraid that the suffragettes would start smashing windows again after the war.",
      "It'd look pretty bad to say thanks for keeping the country running, now get back in the kitchen. And before that women had spent decades marching, writing petitions and going to prison, so everyone knew that the question wasn't going away.",
    ],
    bad: [
      "Women refused to do any work in the war until they had been given the vote. Also Emmeline Pankhurst became Prime Minister and changed the law.",
      "In 1918 women over 30 with some property could vote, and in 1928 it was made the same as for men, which was 21.",
      "Some women won the right to vote because they did not have the right to vote before 1918, and then in 1918 they got it.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Hitler was able to come to power in 1933.",
    good: [
      "Lots of Germans lost their jobs in the Depression, so they voted for the Nazis who promised work.",
      "Hindenburg and von Papen made him chancellor because they thought that they could control him.",
      "People were fed up with the Weimar goverment. It kept falling apart and nothing got done, so a bloke who shouted that he'd sort everything out sounded good to them.",
    ],
    bad: [
      "Hitler was able to come to power because he became Chancellor in January 1933 and then he had the power.",
      "Germany had won the First World War and got a lot of land in the Treaty of Versailles, so people wanted Hitler to keep it.",
      "He invaded Poland and this made the Germans afraid of him, so they had to let him be there leader.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question:
      "Explain two reasons why Hitler was able to come to power in 1933. Which of them matters most?",
    good: [
      "The Depression left six million people out of work, so many of them voted for extreme parties. Hitler was also a strong speaker and his rallies and posters got the message everywhere. The Depression was more important, because in 1928 he was already giving the same speeches and hardly anyone voted for him.",
      "Germans hated the Treaty of Versailles and Hitler said he would tear it up, which won him votes. Also the politicians round Hindenburg made him Chancellor because they thought he'd be easy to control. That deal matters most: the Nazis were losing votes by the end of 1932, so without it he might not have got in.",
      "Factory owners were scared stiff of the communists, so they gave Hitler cash for his campaigns. Ordinary people were skint and hungry and he promised them work and bread. I'd go for the hunger, cash buys posters but it doesn't make anybody believe them.",
    ],
    bad: [
      "He started the Second World War and he murdered six million Jews. The war matters most because it affected the whole world.",
      "The communists supported Hitler because they wanted the same things as him. Also the Depression made the Germans richer, so they were happy with the goverment. The communists matter most because there were more of them.",
      "One reason is political and the other one is economic. Both of them helped Hitler to come to power in 1933. The political one matters most because it had a bigger impact.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain two reasons why the wartime allies became enemies after 1945.",
    good: [
      "The USA was capitalist and the USSR was communist, so they didn't trust each others system. Stalin also kept control of Eastern Europe, which made the Americans think he wanted to spread communism.",
      "America had the atom bomb and Stalin felt threatened by it. Then they disagreed about Germany, because he wanted it kept weak and the West wanted it to recover.",
      "They'd only been mates because they both hated Hitler, and once he was gone there was nothing to hold them together. On top of that the Red Army just stayed sat in Poland instead of going home, and the west got nervous.",
    ],
    bad: [
      "The allies became enemies because of the Cold War, and the Cold War was when the wartime allies were enemies.",
      "The USA was communist and wanted to take over Poland, and the USSR gave everybody Marshall Aid so that they would become capitalist.",
      "The Berlin Wall was built in 1961 and it came down in 1989. Families were split up by it and people got shot trying to cross.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why war broke out in Europe in 1914.",
    good: [
      "Countries had made alliances, so when Austria attacked Serbia the others were pulled in as well.",
      "Franz Ferdinand got shot in Sarajevo and Austria blamed Serbia for it, which led them to declare war.",
      "Germany and Britain kept trying to out do each other with bigger battleships, and it made everybody jumpy and ready for a scrap.",
    ],
    bad: [
      "War broke out in 1914 because the countries in Europe started to fight each other and none of them would stop.",
      "Hitler invaded Poland, so Britain and France had to declare war on Germany.",
      "The soldiers had to live in trenches with mud and rats, and millions of them were killed by machine guns.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question:
      "Explain two reasons why war broke out in Europe in 1914. Which of them matters most?",
    good: [
      "The alliances meant that one small war turned into a big one, because Russia helped Serbia and Germany helped Austria. There was also an arms race, so every country had a huge army ready to use. I think the alliances matter most, as without them it would have stayed between Austria and Serbia.",
      "The murder of Franz Ferdinand gave Austria an excuse to attack Serbia. Nationalism was another cause, since many Slavs wanted to be free from the Austrian empire. Nationalism is more important because it's the reason he was shot in the first place.",
      "Germany gave Austria a blank cheque, basically do what you like and we've got your back, so Austria went in hard. And the generals had war plans with train timetables that were nearly impossible to stop once they'd started. The cheque counts for more: no cheque, no war, no trains.",
    ],
    bad: [
      "The first reason is long term and the second one is short term. Both of them led to war in 1914. The long term one matters most because it went on for longer.",
      "Belgium attacked Germany so the Germans had to defend themselves, and Britain wanted to help them against France. Belgium matters most because it started it.",
      "The Treaty of Versailles was too harsh on Germany, and Hitler wanted revenge. The treaty matters most because it made the Germans angry.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain two reasons why the sea level is rising. Which of them matters most?",
    good: [
      "Ice on land like glaciers is melting and the water runs into the sea. The sea is also getting warmer, and warm water takes up more space. The melting matters most, because there is enough ice on Greenland to raise the sea by metres.",
      "When water heats up it expands, so the level goes up. The second reason is that the ice sheets in Antarctica are melting and adding water. I think the expansion matters more because it happens in all the oceans at once and you can't stop it quickly.",
      "Think of a full bath. Tip in a bucket of meltwater from the mountains and it gets higher, thats the glaciers. Then warm the whole bath up and the water swells a bit by itself. The bucket is worse because there are loads more buckets still frozen up there.",
    ],
    bad: [
      "It rains more on the sea than it used to, and the rivers bring new water every day. The rain matters most because it comes down everywhere.",
      "Towns on the coast will be flooded and people on small islands will have to move. The floods matter most because people could die.",
      "The moon is pulling the water up higher every year. Also there are so many ships and so much plastic in the sea that they push the water up. The moon matters most because it makes the tides.",
    ],
  },
  {
    skill: "geography-climate-change",
    question:
      "Explain two reasons why climate change hits some poorer countries hardest. Which of them matters most?",
    good: [
      "Many people there are farmers, so if there is a drought they lose their food and their income. The government also has less money for things like flood walls. Money matters most, because the Netherlands is low as well but it can pay to protect itself.",
      "Lots of poor countries are in places that are already hot, so a bit more heat makes it too dry for crops. Houses are often not built strongly so they get destroyed in storms. I'd say the location matters more, since you can build better houses but you can't move a country.",
      "No insurance, no savings, no spare anything. When a cyclone flattens your house in Mozambique you start again from zero. And there aren't enough doctors when dirty water makes everyone ill after the flood. Having nothing to fall back on is the big one, it makes every other problem last longer.",
    ],
    bad: [
      "Poorer countries make the most carbon dioxide because they have more cars and factories, and the gas stays above the country that made it. The cars matter most because there are so many of them.",
      "One reason is that they are the poorer countries, and the other one is that it hits them hardest. Hitting them hardest matters most.",
      "The ice caps are melting and polar bears are losing their home. Also people should recycle more. The polar bears matter most because they could die out.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain two reasons why many cities plant more trees. Which of them matters most?",
    good: [
      "Trees give shade, so the streets stay cooler in a heatwave. They also soak up rain water with their roots, which helps to stop floods. The shade matters most because heat kills people in cities.",
      "Firstly trees take in carbon dioxide, which helps to slow down global warming. Secondly the leaves catch dirt from the traffic so the air is better for people with asthma. Clean air is more important for a city, because a few trees can't take in all the CO2 but the people who live there notice the air.",
      "Have you ever waited at a bus stop in August with no tree? It's an oven, and a bit of shade sorts that out. Birds and insects get somewhere to live as well, when everything else is concrete. I'd put the cooling first, summers are only getting worse and old people really suffer.",
    ],
    bad: [
      "Trees give out carbon dioxide in the day, which people need to breathe, and they soak up the shade from the buildings. The carbon dioxide matters most because there is not enough of it.",
      "Cities plant more trees because they want to have more trees, and because there were less trees there before. Wanting more trees matters most.",
      "In the Amazon the trees are cut down for cattle and for wood. This is called deforestation. The cattle matter most because they need a lot of land.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain two reasons why the Earth is getting warmer. Which of them matters most?",
    good: [
      "We burn coal, oil and gas and that puts carbon dioxide in the air, which traps heat. Cutting down forests is another reason, because there are fewer trees to take the CO2 in. Burning fuels matters most as it makes far more of the gas.",
      "Cows and rice fields give off methane, which is a strong greenhouse gas. Cars and power stations release CO2 and it stops heat escaping into space. The CO2 is the main one because theres much more of it and it stays there for hundreds of years.",
      "It's like we're putting a thicker and thicker duvet round the planet. Every flight and every gas boiler puffs out a bit more of the stuff that keeps the warmth in, and the jungle that used to suck it up again is getting chopped down for burgers. Engines and boilers are worse because they never stop.",
    ],
    bad: [
      "There is a hole in the ozone layer that lets the heat in, and the Earth is moving closer to the Sun every year. The hole matters most because it's getting bigger.",
      "There are more storms and wildfires than there used to be, and the sea is rising. The fires matter most because they destroy peoples homes.",
      "The Earth is getting warmer because of global warming, and because the temperature is going up. Global warming matters most because it makes the Earth warmer.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people in many countries move from villages to cities.",
    good: [
      "There are more jobs in the city so they can earn more money.",
      "Because in the villages there's often no secondary school, so familys move to give their children a better education.",
      "If the rain doesn't come your crops die and you can't eat, so you pack up and try your luck in town.",
    ],
    bad: [
      "They move because they want to live in a city and they don't want to live in a village any more.",
      "Cities are quieter and have much cleaner air than villages, so it is healthier to live there.",
      "When people move to cities there are not enough houses, so a lot of them have to live in slums.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain two reasons why people in many countries move from villages to cities.",
    good: [
      "People move because there are better paid jobs in the cities. Another reason is that there are hospitals close by, so if you get ill you can be treated.",
      "Machines do a lot of the farm work now, so there isn't enough work in the village. Also many young people go to the city because thats where the universities are.",
      "Your cousin rings up and says he's got a factory job and a flat with a tap that works. You walk an hour for water and your dads field is too small to feed four brothers. So off you go.",
    ],
    bad: [
      "There is more land for farming in the cities, and the houses are cheaper there than they are in the villages.",
      "It is called urbanisation and more than half of the people in the world live in cities now. One of the biggest is Tokyo.",
      "People in cities want peace and quiet and a garden, so they move to the countryside. Old people do it as well when they retire.",
    ],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why we should listen to people who disagree with us.",
    good: [
      "They might know something that you don't, so you could learn from them.",
      "Because if you listen to them they will listen to you, and then you can sort it out without fighting.",
      "I thought my idea for the den was best but Leo said it would fall down and he was right. If I hadnt listened it would of squashed us.",
    ],
    bad: [
      "We should listen to people who disagree with us because they disagree with us and we should listen to them.",
      "Because then they have to do what we say and we get our own way.",
      "You should always listen to your teacher or you will miss what page it is.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "How did the owl save the shop? Answer in one or two sentences.",
    good: [
      "It flew off the shelf and made all the clocks strike, so the burglar got scared and ran away.",
      "The owl made a really loud noise with its wings and the clocks and that frightend the burglar off.",
      "It gave the robber the fright of his life! Everything went bong and cuckoo and he fell back out of the window and lost a shoe.",
    ],
    bad: [
      "The owl woke up Mr Finch and then he chased the burglar away with his stick.",
      "It told the burglar the time so he knew it was late and he went home to bed.",
      "Mr Finch made the owl out of old clocks and he wound it up every evning.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "What happens to the beans before they leave the farm? Name three things in order.",
    good: [
      "They are put in heaps under banana leaves, then they get dried in the sun, then they are put in sacks.",
      "1 left in a pile for a week 2 spread out to dry 3 packed into sacks",
      "First they get all warm under some big leaves, after that they have a sunbathe, and last they go in bags to be sent off.",
    ],
    bad: [
      "They are roasted, then the shells get blown away and then they are ground into a paste.",
      "First you add sugar, next you add milk and last of all you pour it in the moulds.",
      "The beans taste bitter, they come from Ghana and it takes forty of them to make one bar.",
    ],
  },
  {
    skill: "reading-proof",
    question: "How do the people of Haven change their minds about the library, and why?",
    good: [
      "At first nobody goes to the library except Juno because they think it is no use. When the computer is dead a book shows them how to mend the sun panels, so the next day everyone queues up.",
      "They thought they didn't need books because they had screens. Then the screens went black and it was a library book that saved the air pumps, so now they all want to go there.",
      "Before the storm they couldn't care less about it. Then their fancy screens conked out and a mouldy old book off the bottom shelf saved everybodys life, so now they're lining up to get in.",
    ],
    bad: [
      "At the start everybody loved the library because it was warm, but in the end they stopped going because there was a leak and the books went soft.",
      "They change their minds because Juno dropped things and knocked over a water can, so they were cross and sent her back to the library.",
      "The people change their minds because something happens that makes them think diffrently, and by the end they have another opinion than they had at the start.",
    ],
  },
  {
    skill: "reading-proof",
    question:
      "What kind of person is Edie? Choose two words for her and give a reason for each from the text.",
    good: [
      "Brave, because she lit the lamp on her own even though she had never done it before. Determined, because she carried the heavy can up 112 steps.",
      "I think Edie is caring and she is stubborn. She lights the lamp so her dad can find his way home, and when two matches go out she trys again with the third.",
      "She's tough as old boots because the handle was biting into her fingers and she still kept going. She is loyal too, she didnt take her eyes off the sea all night waiting for him.",
    ],
    bad: [
      "Edie is a queen and she is rich, because her father takes his cap off and bows to her.",
      "She is an important character and also a main character, because the writer tells us a lot about her in the text and it makes you want to read on.",
      "Edie is cheerful because she was whistling, and she is good at rowing because she steered the boat straight for the light.",
    ],
  },
  {
    skill: "reading-proof",
    question: "In which ways was Mary treated unfairly? Give two, and say why it was unfair.",
    good: [
      "She couldn't join the Geological Society just because she was a woman, and that has nothing to do with how clever you are. Also men bought her fossils and wrote about them but left out her name, even though she did all the work.",
      "1. Rich men forgot to say that it was her who found the fossils. Thats unfair because they got the credit. 2. She was not allowed in the society as a woman, but she knew more than the men in it.",
      "Posh blokes showed off with stuff she'd nearly got squashed digging up and never said thanks Mary. And the expert in Paris said her skeleton was a fake when it was real, he had no proof so that was just mean.",
    ],
    bad: [
      "A landslide killed her dog Tray and that was unfair because he had not done anything. Also the cliffs could fall on her in winter and that was dangerous.",
      "The Geological Society only let women in so the gentlemen couldn't join, and Mary never wrote the mens names on her fossils.",
      "Mary was treated unfairly in two ways. Both of them were unfair because you should treat everybody fairly and people were not fair to her.",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a dragon. Use the word “when”.",
    good: [
      "The dragon brethes fire when he is cross.",
      "When the dragon woke up he was hungry.",
      "My dragon burps smoke when he has had beans.",
    ],
    bad: [
      "a dragon when the big fire",
      "rite one sentence about a dragon use the word when",
      "dragon when wings cave red",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about the weather today. Use the word “so”.",
    good: [
      "It is raining so I have my wellies on.",
      "It was sunny today so we had are lunch outside.",
      "The wind stole my hat so now my ears are cold.",
    ],
    bad: ["the weather today is so", "so the sun so the rain", "mum can so a button on my coat"],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a birthday party. Use the word “and”.",
    good: [
      "I had a cake and we played games at my party.",
      "At the party we ate jelly and I was sick.",
      "Grandad sat on a baloon and it went bang at my birthday party.",
    ],
    bad: [
      "and a birthday party",
      "the party me and happy the it",
      "use the word and write birthday party",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a bird. Use the word “when”.",
    good: [
      "The bird flys away when the cat comes.",
      "When it is morning a bird sings in my garden.",
      "A seagull nicked my chips when I was not looking.",
    ],
    bad: ["when a bird", "a bird is a when it can", "one sentence about a bird when"],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a robot. Use the word “but”.",
    good: [
      "The robot can dance but he can not swim.",
      "I have a robot but it is brocken.",
      "Robots dont eat tea but mine licks the batterys.",
    ],
    bad: ["but a robot", "the robot he but metal arm it", "sentence about a robot use but"],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about the sea. Use the word “and”.",
    good: [
      "The sea is cold and it has got fish in it.",
      "I went in the sea and a wave nocked me over.",
      "The sea comes and gets my toes and then it runs away.",
    ],
    bad: ["i can sea my mum", "and the blue sea", "the sea and is it big the fish"],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to look after a pet rabbit. Write at least four steps.",
    good: [
      "1. Give your rabbit hay and fresh water every day. 2. Clean out the hutch once a week. 3. Let it run around in the garden. 4. Stroke it gently.",
      "First get a big hutch and put straw in it. Then fill up the water bottle. Next feed it hay and some greens. Last of all brush its fur and check that it is not poorly.",
      "Dont pick him up by the ears! Fill his bowl in the morning. Scoop the poo out before it gets stinky. Give him a tunnel to zoom about in. Shut the door at night so a fox can't have him for supper.",
    ],
    bad: [
      "My rabbit is called Snowy. She is white with one black ear and I got her for my birthday. She ran away once but dad found her.",
      "1. Rabbits have long ears. 2. Rabbits can hop very fast. 3. A baby rabbit is called a kit. 4. Wild rabbits live in burrows.",
      "You need to look after a pet rabbit because if you dont look after it then it is not looked after and that is sad.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to fly a kite. Write at least four steps.",
    good: [
      "1 Go outside on a windy day. 2 Hold the kite up high. 3 Run and let go of it. 4 Let out more string when it goes up.",
      "First find a big field with no trees. Next stand with your back to the wind. Then ask a freind to throw the kite up. After that pull the string to keep it flying.",
      "Wait till the trees are wobbling. Get your brother to hold the kite and you hold the string. Shout now and leg it! If it starts to nose dive give it a tug.",
    ],
    bad: [
      "A kite is made of paper and sticks and it has got a tail. Some kites look like dragons. They come from China.",
      "I went to the park with my dad and my kite got stuck in a tree. Dad had to climb up and he ripped his trousers. It was so funny.",
      "1 the kite flys. 2 the kite is in the sky. 3 the kite is still flying. 4 the kite comes down.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to play hide and seek. Write at least four steps.",
    good: [
      "1. Pick one person to be the seeker. 2. The seeker closes there eyes and counts to 20. 3. Everyone else hides. 4. The seeker looks for them. The last one found wins.",
      "First choose who is it. Then that person must count with their eyes shut. While they count, run and hide. Keep quiet untill they find you.",
      "Stick your face against a wall and no peeping. Count to fifty out loud. Yell coming ready or not! Go and poke behind all the curtains and under the beds till you've got everybody. Then swap over.",
    ],
    bad: [
      "Hide and seek is the best game ever. I always win because I am small, and my sister is rubbish at it. We play it at my nans.",
      "You can play hide and seek inside or outside. It is a very old game and children play it in lots of countrys.",
      "You play hide and seek by playing hide and seek with your friends until you have finished playing it.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe an empty school, so that the reader feels that they are there.",
    good: [
      "The corridors are silent and dark. My footsteps echo on the cold floor. Rows of coat pegs hang empty and you can smell the polish. Somewhere a tap goes drip, drip, drip.",
      "Nobody is here. The chairs sit on the tables with their legs in the air, and dust floats in the sunlight like tiny stars. A door creaks behind you and you jump.",
      "It's so quiet that I can hear the clock thinking. A lost glove is waiting on the radiator for its friend. The hall still pongs of fish fingers but theres no one left to moan about them.",
    ],
    bad: [
      "An empty school is a school with no children in it. It is empty at the weekend and in the holidays because everyone is at home.",
      "The empty school was really good and I felt like I was there. It had lots of nice things in it and it was amazing.",
      "I went back to school because I forgot my jumper. Mum was cross with me. Then we went to the shop and got some milk.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a beach in winter, so that the reader feels that they are there.",
    good: [
      "The wind stings your cheeks and the sand is hard and wet. Grey waves crash on the stones. There is nobody here, only one seagull crying.",
      "Cold salty spray blows in my face. The ice cream hut is shut up with boards and its sign squeaks. My fingers are num and the sea roars like a lion.",
      "The beach has gone to bed. No buckets, no donkeys, just a frozen flip flop and miles of grumpy brown water. You can taste the salt on your scarf and your nose won't stop dripping.",
    ],
    bad: [
      "In winter most people do not go to the beach. They go in August, because then it is the school holidays.",
      "We drove to the beach and it took two hours. I had a cheese sandwich. Then we drove home again and I watched telly.",
      "I would describe a beach in winter with adjectives and similies so that the reader feels that they are there.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a busy market, so that the reader feels that they are there.",
    good: [
      "People push past me with heavy bags. “Three for a pound!” shouts a man. The air smells of fish and hot donuts, and the oranges shine like little suns.",
      "Everywhere you look there are bright colours, red peppers, purple cloth and yellow bananas. Babies cry, coins clink and somebodys elbow bumps your arm. You can taste the spices in the air.",
      "I'm a sardine in a coat. All I can see is bottoms and bags, all I can hear is caulis caulis get your lovely caulis, and then something slimy drips down my neck from the fish stall.",
    ],
    bad: [
      "A market is a place where you can buy things and it is usualy cheaper than a shop. Ours is on a Tuesday.",
      "The market was busy because it was a busy market and lots of markets are busy.",
      "Mum bought some potatoes and I waited for her. Then we got the bus home and I sat upstairs. We had chips for tea.",
    ],
  },
  {
    skill: "writing-letters",
    question: "Write a formal letter to the council, to ask for a safe crossing near your school.",
    good: [
      "Dear Sir or Madam,\nI am writing to ask for a zebra crossing on Mill Road outside our school. Cars go very fast there and last week a boy in Year 2 was nearly hit. With a crossing we could all walk to school safely. Thank you for reading my letter.\nYours faithfully,\nAisha Khan",
      "Dear Councillors,\nPlease could you put traffic lights near Oak Primary School? There are two main reasons. The road is on a bend, so drivers can't see us, and many children have to cross it on there own. I would be very grateful if you came to have a look.\nYours faithfully,\nTom Bell, Year 5",
      "Dear Sir or Madam,\nEvery morning my little sister squeezes my hand so hard it hurts, because the lorries on Station Road do not stop for anyone. We once waited eleven minutes. May I ask you to give us a safe place to cross? Some white stripes and a lamp would be enough. I hope to hear from you soon.\nYours faithfully,\nMaya Jones",
    ],
    bad: [
      "The council is a group of people who are in charge of the town. They look after the bins and the parks and they have meetings.",
      "I will write a letter to the council to ask for a safe crossing near my school, because we have to write a letter to ask for a safe crossing.",
      "On Friday I was walking home with Ben and we saw a cat on the wall. It had a blue collar. Then we crossed the road and got some sweets.",
    ],
  },
  {
    skill: "writing-letters",
    question: "Write a formal letter to your head teacher, Mrs Lane, to ask for a new club.",
    good: [
      "Dear Mrs Lane,\nI am writing to ask if we could have a chess club. Many of us would like to learn it, and it helps you to think carefully. We could meet in the library on Tuesdays at lunch time. Mr Shah said he would be happy to help.\nYours sincerely,\nLeo Grant",
      "Dear Mrs Lane,\nWould you please consider starting a gardening club? Firstly, the beds behind the hall are full of weeds. Secondly, we could grow vegtables for the kitchen. I would be glad to make a list of children who want to join.\nYours sincerely,\nZara Ali, Class 5B",
      "Dear Mrs Lane,\nWhen it rains there is nothing to do at break except get told off. May I suggest a knitting club? My gran has a whole cupboard of wool that needs a home and she would teach us for free. Even the boys in my class want to make hats. Thank you for thinking about it.\nYours sincerely,\nEvie Moss",
    ],
    bad: [
      "Clubs are after school and your mum has to fill in a form. On Mondays it is football and on Thursdays it is choir.",
      "Mrs Lane is our head teacher. She has got short hair and a red car, and she is kind but strict in assembley.",
      "Last year there was a new club and I went to it with Sam. We had biscuits. Then Sam moved away so I stopped going.",
    ],
  },
  {
    skill: "writing-letters",
    question:
      "Write a formal letter to the manager of a museum, Mr Reed, to thank him for a visit.",
    good: [
      "Dear Mr Reed,\nThank you very much for letting our class visit your museum on Monday. I enjoyed the Roman room most because we were allowed to try on the helmets. Your guide answered all of our questions. I hope that we can come again.\nYours sincerely,\nAdam Price",
      "Dear Mr Reed,\nI am writing on behalf of Class 5 to thank you for our visit last week. We learned how mummys were made, and it was kind of you to show us the store room. Please thank your staff as well.\nYours sincerely,\nNina Patel",
      "Dear Mr Reed,\nI did not expect to like a museum, to be honest, but I have not stopped talking about your whale since Thursday. My dad now knows how much its tongue weighs. Thank you for having us, and for finding my lunch box. I would love to bring my family.\nYours sincerely,\nJoe Hart",
    ],
    bad: [
      "Mr Reed should write us a letter to thank us, because we were good at his museum and we did not touch anything.",
      "A museum is a building with old things in it. You are not allowed to run, and it is shut on Mondays.",
      "On the coach I sat next to Jamal and he felt sick. The driver had to stop two times and we were late back for our parents.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show that the boy does not trust people easily?",
    good: [
      "The writer uses a simile, the boots point at the bowl “as a dog points at a bird”, which makes him seem like a wary animal. He also turns the strawberry over and over “as if there might be a trick in it”, so we see that he expects kindness to be a trap.",
      "By only describing the “boots” and a “hand” the writer keeps the boy hidden, which suggests that he won't show himself to people. The short sentence “They stopped.” makes it tense, like he's checking for danger before he takes anything.",
      "It's like he is waiting for the catch. He takes “one strawberry, only one”, and the repeated “one” makes him sound careful, as if being greedy would get him caught. Later he “pulled his sleeve over his hand”, a tiny movement but it tells you he's shutting himself away again.",
    ],
    bad: [
      "Mr Adeyemi “hid behind the runner beans”, and this shows that he does not trust the boy because he thinks that all boys steal.",
      "The writer uses lots of interesting language to show that the boy does not trust people easily. This is effective because it paints a picture in the readers head and makes them want to read on.",
      "The boy comes over the wall on Thursdays and takes strawberries. Then the man gives him a bowl and a chair, they talk about slugs, and in the end he goes home by the gate.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to make the kitchen seem dangerous?",
    good: [
      "The metaphor “a ship in a storm” makes the kitchen seem out of control, as if anybody could get hurt. The verb “crashed” is loud and violent and adds to that feeling.",
      "Chef Duval “roared”, which makes him sound like a wild animal that the staff are afraid of. Short sentences like “Pans crashed.” come at you quickly, like sudden blows, so the reader feels on edge.",
      "When it goes quiet its actually scarier. “Nothing crashed now. A tap dripped.” sounds like a horror film, you're waiting for somebody to explode. And him putting the spoon down “as if it were made of eggshell” tells us that one wrong move would set him off.",
    ],
    bad: [
      "It says that Nadia was “like a bride”, so she was getting married that night and she was too happy to look out for the knives.",
      "Kitchens are dangerous because there are sharp knives, hot pans and wet floors, so you should always wear an apron and tie your hair back.",
      "The words the writer has chosen are very powerful and make it sound dangerous to the reader. If he had used different words then it would not be as dangerous.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show what the violin means to the woman?",
    good: [
      "The simile “as one touches a sleeping child” shows that she loves the violin like her own baby and is scared to lose it. It is “pressed against her ribs”, next to her heart, which suggests that it's part of her.",
      "She touches the string “to be sure that it still breathes”. This personifies the violin, so it seems alive and in need of protecting. She burned the case “to boil water” but not the violin, and the contrast shows that she would give up everything else first.",
      "She's hardly got anything left and this is what she saved, tucked in her coat like a kid you're sneaking past a guard. Her thumb checks it “every few minutes”, which sounds like a worried mum at a cot. And when she says “It's nothing” we know it's the opposite, it's everything.",
    ],
    bad: [
      "She tells the sailor “It's nothing”, so the writer is showing that the violin means nothing to her and she would be happy to leave it behind.",
      "The violin is a stringed instrument that you play with a bow. In the story it makes a low note because the ground is shaking.",
      "The writer uses language to show what the violin means to the woman by picking words that have a meaning, and this gives the reader a deeper understanding of how she feels.",
    ],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to make the ending satisfying?",
    good: [
      "The ending repeats the start: “Pans crashed. Steam rolled.” But now “twelve people answered as one” instead of eleven, so we see that Nadia has become part of the team.",
      "At the beginning Nadia is left out, she is “the twelfth”. The tension builds when the soup is sent back and everything goes quiet, and then she solves it. The last line brings her in with the others, which feels like a reward.",
      "It goes round in a circle. You get the same crashing and shouting as in the first lines, only this time the number has gone up by one, and you grin because you know whose voice the extra one is.",
    ],
    bad: [
      "The structure is satisfying because it has a beginning, a middle and an end, and the writer uses paragraphs and punctuation so that it's easy to read.",
      "The story ends with Nadia being sent home because the soup was bad, so the chef has to cook on his own. This is satisfying because she wasn't good at her job.",
      "The chef has had a cold since Tuesday so he can't taste anything. You lose your sense of taste with a cold because your nose is blocked.",
    ],
  },
  {
    skill: "literature-comparison",
    question: "Compare how the two writers present their views of the railway.",
    good: [
      "Both writers care about the place they live in but they want opposite things. The man in Text A is against the railway. His simile “cut open like loaves” makes the hills seem helpless, and he mocks progress as “a very great hurry to arrive nowhere”. The student in Text B wants the trains back and lists what the family lost, such as the sister's college place, which makes it feel real. “So is a graveyard” turns the idea of peace round. So for A quiet is something to protect, but for B too much of it is like death.",
      "Text A fears what the railway will bring, whereas Text B is angry about what went when it left. They both use rhetorical questions. A asks “what, I ask, shall we do there that is worth the price?” which sounds sarcastic, because he thinks the answer is nothing. B asks “What did we lose?” and then does answer it, with facts like “eleven shops in six years”, so it is harder to argue with. A's tone is grumpy and looks back at the past, but B ends hopefully with a promise, “we will come home again”.",
      "The old man in A would've loved to live in B's village, and that's the funny thing. He moans that smoke will “blacken the linen and the lungs”, the l sounds make it stick, and he's got his nightingale and never wants to go anywhere. B has got all that silence and can't stand it: the last train going “half empty on a wet Sunday” is a sad little picture that makes you feel forgotten about. B is fairer though, admitting “I love the quiet” before saying you should get to choose it. A never gives the other side an inch.",
    ],
    bad: [
      "Text A is in favour of the railway because it will take him to the city in an hour and he has always wished for a faster life. Text B is glad that the station closed, because the student thinks that a village without trains is better.",
      "Both writers present their views of the railway in an effective way. They use a range of techniques to get their point across and to persuade the reader. Overall the texts are similar in some ways but they are also different in other ways.",
      "The first railways were built in Britain in the 1800s and the steam trains ran on coal. Later many lines were closed because more people had cars. Today most trains are electric, which is better for the environment.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“A poem means whatever its reader wants it to mean.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I only partly agree. Reader-response critics like Iser say that a text has gaps which the reader fills in, so two people can honestly read Blake's “The Tyger” as being about God or about revolution. But the words set limits. Nobody could show from the text that it is about gardening. So a poem can mean several things, but only what its words will support and not simply what we want.",
      "Barthes argued in “The Death of the Author” that meaning is made by the reader and not by the writer's intention, and Larkin's “An Arundel Tomb” shows how far this can go, because people quote “What will survive of us is love” at weddings. However, the line before calls that only “almost true”, so a reader who wants romance is ignoring half of the sentence. I therefore mostly disagree: wanting is not the same as reading.",
      "You can't just make it up. I wanted Owen's “Dulce et Decorum Est” to be a bit patriotic, because my great-grandad fought, and the poem wouldn't let me: the man is “guttering, choking, drowning”. What I did bring was my own family, and that made it hit me harder than it hit my friends. So readers do the colouring in, but the lines are already drawn, and I'd say the statement is about a third right.",
    ],
    bad: [
      "In “The Death of the Author” Barthes says that only the author knows what a poem means, and that when he dies the meaning dies with him. That is why nobody can understand old poems any more.",
      "This is a very interesting statement which can be argued either way. Some people would agree with it and other people would disagree. In the text I studied there is evidence for both sides, so in conclusion it depends.",
      "A poem is a piece of writing in lines and stanzas, often with rhyme and rhythm. Poets use similes, metaphors and alliteration to make a poem more interesting for its readers than normal writing.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“Popular books cannot be great literature.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I disagree. Dickens published “Great Expectations” in weekly parts and it sold in huge numbers, yet it is still studied for the way that Pip slowly sees his own snobbery. Popularity proves nothing either way, though: plenty of Victorian bestsellers are forgotten because they only told readers what they already knew. A great book is one that holds up when you read it again, and a popular one can do that.",
      "F. R. Leavis thought that mass culture lowered people's taste, and some bestsellers do follow a formula, so there is something in the statement. But a Marxist critic would ask who decides what counts as “great”; often it was a small educated class guarding the canon. “Hamlet” was played to people who paid a penny to stand. So I think that the claim is mostly snobbery.",
      "My nan and my English teacher both cried at “To Kill a Mockingbird”, and millions have bought it, so who's wrong? It works as a courtroom page-turner and it still makes you squirm about Scout's cosy little town, where a man is found guilty for his colour. Sure, lots of airport thrillers go in the bin after one read. But that's because they're thin, not because they sold.",
    ],
    bad: [
      "I agree, because popular books are popular and great literature is great, so they are two different things. If a book was great literature then people would call it great literature and not a popular book.",
      "Jane Austen's novels were banned by the Victorians, and “Pride and Prejudice” only became great literature because nobody had been allowed to read it. This shows that popular books cannot be great.",
      "Popular books today include fantasy, crime and romance. Many of them are turned into films or series, and a lot of people now listen to them as audiobooks.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“Great literature is always about conflict.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "Mostly I agree, as long as the conflict can be inside one person. In “Hamlet” the sword fight matters less than his struggle with himself over revenge. But “always” goes too far. Keats's “To Autumn” has hardly any struggle in it, it just watches a season ripen and fade, and it is still great. So conflict drives most drama but a poem can live without it.",
      "“Jane Eyre” depends on conflict: Jane against Mrs Reed, against Brocklehurst, and finally against her own love for Rochester. A feminist critic would say that this is how she wins her independence. You could object that the quiet scenes at Moor House are just as moving, but they work as a rest from the struggle. I agree to a large extent, although I'd say conflict is what the novel uses and not what it is about.",
      "Tell that to Wordsworth. A man goes for a walk, sees some daffodils and feels better on the sofa. Nobody fights anyone, and we're still reading it two hundred years later. Then again, put on “Macbeth” without the murders and his guilt and there's no play left. So plays need a row, poems can get by on a mood, and “always” is wrong.",
    ],
    bad: [
      "In “Of Mice and Men” George and Lennie are soldiers on opposite sides in the First World War, and that proves that great literature is always about conflict.",
      "A conflict is a fight or disagreement between people or countries. There have been many conflicts in history, for example the two world wars, and they caused a lot of suffering.",
      "How far great literature is about conflict depends on how far you think it is about conflict. The writer uses many methods to present this to the reader, so overall it is a balanced view.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Rich people have a duty to give to the poor.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: in Islam giving zakat is one of the five pillars, so Muslims who can afford it have to share. Against: people have worked for there money, so it should be their own choice what they do with it.",
      "Christians might agree because Jesus told the rich man to sell what he had and give to the poor. Others would say that giving money makes people depend on it, and it's better to create jobs.",
      "If you've got three cars and the family next door has no dinner you ought to help. Sikhs do it every day with the free kitchen at the gurdwara. But a duty means you're forced, and a present you're forced to give isn't really kind.",
    ],
    bad: [
      "Some religious people agree with this because of their religion. Other people disagree because they have not got a religion or they have a different opinion.",
      "The Bible says that rich people get into heaven first because God likes them more, so it is the duty of the poor to give to them.",
      "Rich people are people who have a lot of money, like footballers and film stars. Poor people do not have much and some of them are homeless.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“People should not eat animals.”\nGive one argument for and one against.",
    good: [
      "For: animals feel pain so it is cruel to kill them. Against: meat has protein and iron in it that people need.",
      "Some people say that farming cows makes a lot of methane, so we should stop eating them. But others would say that humans have always eaten meat and its natural, like it is for a lion.",
      "A pig is as clever as my dog and I'd never eat him. On the other hand, if you live up a mountain where only sheep can graze, what else are you going to have for tea?",
    ],
    bad: [
      "Vegetarians don't eat meat or fish, and vegans don't have eggs or milk either. There are more of them than there used to be.",
      "I agree because people should not eat animals, and I disagree because people should eat animals.",
      "For: people might get eaten by animals if they go too near. Against: animals in a zoo get fed by the keepers so they aren't hungry.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“People should not eat animals.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "Many Hindus and Jains believe in ahimsa, not harming living things, so they would agree with this. Others would say that God gave humans rule over the animals in Genesis, so eating them is allowed. I think that we should eat less meat but not ban it, because some people depend on it.",
      "On one side, factory farms keep animals in awful conditions for cheap food, and we can get protein from beans instead. On the other side, Muslims share meat with the poor at Eid, so it's part of their worship. In my opinion it is the cruelty that's wrong and not the eating, so I disagree.",
      "Buddhists I know skip the sausages because their first rule is don't kill. Fair enough, nobody asked the pig. But then my grandad keeps hens, they have a lovely life, and when one ends up in the pot it's hardly evil. All in all I'm on the pig's side, because most meat doesn't come from grandads like mine.",
    ],
    bad: [
      "There are strong arguments on both sides. Religious people look at what there religion teaches, and other people think for themselves. In conclusion there are arguments for both sides.",
      "Hindus must eat beef because the cow is holy, and Muslims must eat pork at Eid. This shows that all of the religions are the same.",
      "Animals are living things that move, grow and reproduce. Humans are mammals and so are whales and bats. There are about ten thousand kinds of birds.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“A good person does not need a religion.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: humanists say that you can know what is right by using reason and thinking about how others feel. Against: a Christian might say that we need God's commandments, because without them everyone would make up their own rules.",
      "Plenty of atheists give to charity and look after their neighbours, so you can obviously be good without it. However, Muslims believe that praying five times a day keeps them away from doing wrong.",
      "My aunt never sets foot in a church and she'd give you her last fiver. Then again our vicar says he would be a right grump without Jesus to copy, so for him the religion is what makes him kind.",
    ],
    bad: [
      "Some would say yes, because a good person does not need a religion. Some would say no, because a good person does need a religion.",
      "Humanists say that you can only be good if you pray every day, but Christians believe that there is no God and so it doesn't matter what you do.",
      "Religious buildings are places where people go to pray, sing and get married. Some of them are hundreds of years old and very beautiful.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“Wrongdoers should always be forgiven.”\nGive one argument for and one against.",
    good: [
      "For: everyone makes mistakes and deserves another chance. Against: if they are always forgiven they might just do it again.",
      "Forgiving can help the victim to stop being angry and move on. But some crimes like murder are so bad that you can't expect the family to forgive.",
      "Holding a grudge is like carrying a bag of bricks, you're the one who gets tired. Still, if somebody isn't even sorry why should they get let off?",
    ],
    bad: [
      "Wrongdoers are people who have done something wrong. They can go to prison, get a fine or do community service.",
      "They should be forgiven because it is right to forgive them. On the other hand they shouldn't be forgiven because it is wrong to forgive them.",
      "For: wrongdoers should always forgive their victims, because the victims have upset them. Against: the victims should say sorry to them first.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Wrongdoers should always be forgiven.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "Jesus said to forgive “seventy times seven”, so Christians think that you should never stop forgiving. But other people say that justice comes first and criminals have to be punished to protect everyone. I think you can do both: forgive the person but still send them to prison.",
      "Some people are not sorry, and forgiving them tells them that it doesn't matter. On the other side, the Qur'an teaches that Allah is merciful and rewards people who forgive, and it can end a fight between two families. Overall I disagree with the word always, because it should depend on whether they're sorry.",
      "After apartheid Desmond Tutu, an archbishop, got victims and killers into one room and said that there's no future without forgiveness, and it helped to stop a bloodbath. But hand on heart, if someone hurt my little brother I couldn't, and nobody should make me feel bad for it. So forgiving is brilliant when it's given, only you cant order people to do it.",
    ],
    bad: [
      "Both sides have good points. Religion has a lot to say about this and so do people without a religion. To conclude, this is a difficult question.",
      "Buddhists believe in karma, which means that wrongdoers get a reward in their next life, and Jesus punished his enemies from the cross. So wrongdoers are better off then good people.",
      "Prisons in Britain are very full and it costs thousands of pounds a year to keep one person there. Some prisoners learn a trade or study for exams while they are inside.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“It is always wrong to tell a lie.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: the Ten Commandments say that you must not give false witness, so Christians and Jews think lying is wrong. Against: a lie can save a life, for example the people who hid Jews from the Nazis.",
      "If people lied all the time nobody could trust anyone, and Sikhs believe that truthful living is the highest thing of all. On the other side, a utilitarian would say that a lie is fine if it makes more people happy than the truth.",
      "When your gran asks if you like the jumper you say yes, and nobody's been hurt. But my mate is a Muslim and he says the Prophet was known as the trustworthy one, and once you start on little porkies the big ones come easy.",
    ],
    bad: [
      "It is always wrong to tell a lie because lying is always wrong. But it's also not always wrong, because some people think that it isn't.",
      "Jesus told his followers to lie to their neighbours so that they would love them, and humanists believe that God will punish you if you tell the truth.",
      "You can tell if someone is lying because they look away, go red or touch their nose. The police have lie detectors but they don't always work.",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "आरव कैसा लड़का है? कहानी से एक उदाहरण देकर लिखो।",
    good: [
      "आरव बहुत दयालु लड़का है। उसने दादाजी के लिए रात को जागकर रेडियो ठीक किया।",
      "वह मेहनती है क्योंकि उसने किताबे पढ़कर टूटा हुआ तार जोड़ दिया।",
      "उसे दादाजी की बड़ी फ़िक्र है। दादी वाली बात सुनी तो किसी से कुछ कहा नहीं, चुपचाप पेचकस लेकर बैठ गया और सुबह गाना बजने लगा।",
    ],
    bad: [
      "आरव शरारती लड़का है क्योंकि उसने रात को रेडियो का तार तोड़ दिया।",
      "दादाजी बहुत अच्छे हैं। वे रोज़ रेडियो साफ़ करते थे और उन्होने दो कप चाय बनाई।",
      "आरव वैसा ही लड़का है जैसा कहानी में बताया गया है, और कहानी में इसके कई उदाहरण हैं।",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "तुम अपने घर या स्कूल में पानी कैसे बचा सकते हो? दो उपाय लिखो।",
    good: [
      "दाँत साफ़ करते समय मैं नल बंद रखूँगी। सब्ज़ी धोने का पानी मैं पौधों में डाल दूँगी।",
      "हम नहाने के लिए फव्वारे की जगह बाल्टी ले सकते है, और स्कूल में जो नल टपकता है उसे ठीक करवा सकते हैं।",
      "आरओ से जो पानी बेकार बहता है, उसी से हमारे यहाँ पोछा लग जाता है। और बारिश में छत के नीचे ड्रम रख दो, मुफ़्त का पानी मिल जाएगा।",
    ],
    bad: [
      "बावड़ी एक गहरा कुआँ होती है जिसमें सीढ़ियाँ होती हैं। यात्री वहाँ आराम करते थे और लोग शाम को बातें करते थे।",
      "पानी बचाना बहुत ज़रूरी है क्योकि पानी के बिना कोई जी नहीं सकता। इसलिए हम सबको पानी बचाना चाहिए।",
      "नल को हमेशा खुला छोड़ना चाहिए ताकि पानी ख़त्म न हो, और रोज़ दो बाल्टी पानी से सड़क धोनी चाहिए।",
    ],
  },
];

/** The same for the writing studio's exam questions: `skill` is the question's id. */
export const STRANGERS_EXAM_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "toms-boots",
    question: "What is the weather like? How do you know?",
    good: [
      "It is raining because there are drops on the window.",
      "Rainy. Tom wants to jump in the pudels.",
      "its chucking it down, gran has got the umbrella out",
    ],
    bad: [
      "It is sunny because the umbrella is yellow.",
      "Its hot because Tom wants to go for a swim.",
      "I know because I looked out of the window",
    ],
  },
  {
    skill: "minas-boat",
    question: "How does Mina feel at the end? Explain how you know.",
    good: [
      "She is sad because her boat sank and she didn't say a word.",
      "Mina feels really dissapointed. She spent three weeks making it and now she just stares at the bubbles.",
      "Like when you've got a lump in your throat and can't talk. All that work and now its at the bottom of the pond.",
    ],
    bad: [
      "She feels proud because she painted a golden star on the side and put her boat on the pond.",
      "Mina is happy because she likes watching the bubbles come up.",
      "You can tell how she feels from the words that the writer uses at the end of the story.",
    ],
  },
  {
    skill: "wind-and-sun",
    question: "Why did the sun win? What can we learn from the story?",
    good: [
      "The sun made the man hot so he took his coat off. We learn that being gentle works better than being rough.",
      "Because it got warm and he wanted to take it off himself. You get more from people if you are nice to them and dont force them.",
      "The wind just bullied him and he hung on tighter, but the sun got him all sweaty and off came the coat. So dont shout at people, be friendly. Shouting at my brother never works either!",
    ],
    bad: [
      "The sun won because it blew the coat off the man. It teaches us that the strongest one always wins.",
      "The sun won the quarrel because it was the winner, and we can learn a lot from this story.",
      "Because it is bigger than the wind and further away. We learn that you should take a coat when its windy.",
    ],
  },
  {
    skill: "school-pond",
    question: "Give one reason for keeping the pond and one reason against it.",
    good: [
      "For: frogs and dragonflies live in it. Against: a little boy fell in last summer.",
      "You should keep it because its a quiet place to go, but it smells when it is hot.",
      "If they fill it in the frogs will be homeless. But then you'd get a climbing frame instead, and thats more fun than a puddle.",
    ],
    bad: [
      "For: there would be room for a climbing frame. Against: frogs live there.",
      "Ines wants to keep the pond and Mr Hale does not want to keep it.",
      "One reason for it is that Ines is in Year 5. One reason against it is that Mr Hale is the head teacher.",
    ],
  },
  {
    skill: "spice-market",
    question:
      "How does the writer use language to show that the market is overwhelming? Quote from the text, name what the writer does and explain its effect.",
    good: [
      "The writer uses a simile, “The market hit me like a wave”, which makes it sound as if the market knocks her over and she can't stop it.",
      "“Colours shouted from every stall” is personification. It mixes up seeing and hearing, so it feels like everything wants her attention at once.",
      "“Somebody's elbow, somebody's basket, somebody's goat.” The writer keeps repeating somebody's in a list, so its like you're getting bumped from all sides and can't even tell who by.",
    ],
    bad: [
      "The writer uses lots of powerful adjectives and techniques to make the market overwhelming. This creates an image in your mind and makes you want to read on.",
      "At the market there are spices and a parrot and the girl is with her grandmother. Then they buy something and go home.",
      "The word “turmeric” is onomatopoeia because it is the sound that a spice makes, and it shows that the market is very peaceful.",
    ],
  },
  {
    skill: "mill-town",
    question:
      "Explain two ways in which the town suffered when the mill closed, and one way in which it has recovered.",
    good: [
      "People lost their jobs so they had no money, and the baker had to leave. The young people moved away to the city. It got better when artists rented workshops in the old mill.",
      "The cinema closed down and lots of houses were empty because people had gone. Now there is a café and sixty workshops in the mill, so there is work again.",
      "It turned into a ghost town, half the windows were dark and nobody had the money for a cake. These days you have to queue for your bread, so things are looking up.",
    ],
    bad: [
      "The town suffered because the mill was so loud that it woke everybody up, and because the painter took all of the room. It recovered when the young people got the bus to the city.",
      "The mill had been open for ninety years and it had a whistle. The whistle told people when to get up, and it was in 1981.",
      "The town suffered in two ways when the mill closed, and after a long time it recovered in one way and then it was better.",
    ],
  },
  {
    skill: "the-ring",
    question:
      "“The narrator cannot be trusted.” How far do you agree? Support your view with evidence from the text.",
    good: [
      "I agree completely. He says “I was never in the blue room” and straight after that “When I was in the blue room”, so he contradicts himself and must be lying.",
      "The narrator seems unreliable because he denies it before anyone has accused him, “Let me say that first”. He also tells us “Do not ask Clara”, which suggests that she knows the truth. So I agree to a great extent.",
      "Wouldn't trust them with my lunch money. Who says “I had changed my shoes by then” unless they were the one with the muddy feet? You could say they never actually admit to taking the ring so it isn't proved, but the story has more holes than a sieve.",
    ],
    bad: [
      "I agree that Clara can't be trusted, because she was in the blue room and left mud on the carpet, and then she blamed it on the narrator.",
      "The narrator cannot be trusted to a certain extent, and there is evidence in the text which supports this view. However other readers might have a different view.",
      "I disagree. A narrator is the person who tells the story, so he has to be trusted, otherwise we would not know what happened.",
    ],
  },
];
