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
    question: "Describe what blood does for your body. Give two things that it carries.",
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
];
