import type { AnsweredQuestion } from "./types.ts";

/** For an honest measure: no scheme has ever been changed for these, and nobody has looked at their marks one by one. Keep it so. */
export const UNTOUCHED_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "acids-and-alkalis",
    question: "Indigestion",
    good: ["Part of the acid reacts with the alkali and is turned into harmless salt and water."],
    bad: ["The alkali is sour, and this makes the stomach forget the acid."],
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
    skill: "adaptation-and-evolution",
    question: "Explain two ways",
    good: [
      "Blubber and thick fur protect it from the cold, and it can creep up on seals because it's the same colour as the snow.",
    ],
    bad: ["It has thin legs so it can run and a red nose to find its way."],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain two ways in which a polar bear is suited to life in the Arctic.",
    good: [
      "It has thick fur with fat under it so it keeps warm. Its white so the seals can't see it coming on the snow.",
      "Big paws like snow shoes so it doesnt sink in, and a fat layer that keeps the cold out.",
      "If you're white in a white place you can sneak up on your dinner. And its got loads of blubber, which is like wearing a coat all the time, so it doesn't freeze.",
    ],
    bad: [
      "The polar bear has very thin fur so that the heat can get out, and a brown coat so that the seals can see it on the ice.",
      "The polar bear is suited to the Arctic because it has special features that help it to survive there. It has adapted to its habitat very well.",
      "Polar bears live in the Arctic, where the ice is melting because of global warming. That is why they are endangered and people try to protect them.",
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
    skill: "animal-and-plant-cells",
    question: "Compare",
    good: [
      "You can find cytoplasm and a membrane in each of them. What an animal cell lacks is a wall and chloroplasts.",
    ],
    bad: ["The animal cell has a wall and the plant cell has a skin, and both have bones."],
  },
  {
    skill: "animal-and-plant-cells",
    question:
      "Compare a plant cell with an animal cell. Give two things that both have, and two that only the plant cell has.",
    good: [
      "Both have a nucleus and cytoplasm. Only plants have a cell wall and chloroplasts.",
      "they've both got a membrane round the outside and a nucleus that controls it. the plant one has a stiff wall as well and green bits (cloroplasts) for making food",
      "Same: mitochondria, cell membrane. Different: the plant cell has a big vacuole with sap in it and a wall made of cellulose and the animal one hasn't.",
    ],
    bad: [
      "Both of them have a cell wall and chloroplasts, but only the plant cell has a nucleus and a cell membrane.",
      "Plant cells and animal cells are both very small, so you need a microscope. Some parts are found in both cells and some parts are found only in the plant cell.",
      "Plants make their own food with sunlight and animals have to eat, so plants are called producers and animals are called consumers.",
    ],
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
    skill: "brighter-bulbs",
    question: "You want",
    good: ["You could put a second cell in, or you could unscrew the bulb next to it."],
    bad: ["You could lengthen the wires and add a buzzer."],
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
    skill: "changes-that-last",
    question: "Explain why melting chocolate can be undone, but baking a cake cannot.",
    good: [
      "If the chocolate goes cold its hard chocolate again. But a cake has turned into something new and you can't get the eggs and flour back out.",
      "Melting only makes it runny, its still chocolate. Baking makes a new thing.",
      "My mom can put melted choclate in the fridge and it sets. You can put a cake in the fridge for a week and it never goes back to being mixture, because the stuff in it changed in the oven.",
    ],
    bad: [
      "Chocolate melts when it is only a bit warm but a cake needs a hot oven, and things that get that hot can never cool down properly again.",
      "Melting chocolate turns it into a new substance, so that can be undone. Baking a cake only changes its shape, so that cannot.",
      "Chocolate and cake are both sweet, and you need heat for both of them. You melt chocolate in a bowl and you bake a cake in a tin.",
    ],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why a school",
    good: ["With rules everyone knows what's allowed, so there are fewer fights."],
    bad: ["Rules are needed so that somebody can break them."],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why a school needs rules.",
    good: [
      "So nobody gets hurt. If everyone ran in the corridor they would crash into each other.",
      "Without rules the big kids would always push in and it wouldn't be fair on the little ones.",
      "if people could shout out when ever they like you couldnt hear the teacher and you wouldn't learn anything",
    ],
    bad: [
      "A school needs rules so that the teachers have something to put up on the wall next to the door.",
      "In our school you are not allowed to chew gum, and you have to wear a uniform every day.",
      "A school needs rules because rules are important and every school has to have some.",
    ],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why we should",
    good: ["It may turn out that they're right, and then we are glad that we listened."],
    bad: ["Because their ideas are worse than ours and we feel clever."],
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
    skill: "climate-change",
    question:
      "Suggest two things that a school can do to cause less carbon dioxide, and explain one of them.",
    good: [
      "Turn the heating down a bit and put solar panels on the roof. If the heating is lower you burn less gas, and burning gas is what makes the CO2.",
      "1 get kids to walk or cycle 2 switch the lights off at break. With walking there's less cars so less petrol gets burnt",
      "We could have a meat free day in the canteen and the school could swap to LED bulbs. LEDs need way less electricity so the power station doesn't have to burn as much coal or gas.",
    ],
    bad: [
      "The school can open all the windows so that the carbon dioxide gets out of the classrooms, and it can put up a poster about whales.",
      "First, the school can be more environmentally friendly, and second, it can reduce its carbon footprint. This helps because then the school causes less carbon dioxide.",
      "Carbon dioxide is a greenhouse gas. It traps heat in the atmosphere, and this makes the ice melt and the sea level rise, so schools should care about it.",
    ],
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
    skill: "dna-to-protein",
    question: "Describe how a protein is made at a ribosome, starting from the mRNA.",
    good: [
      "The ribosome attaches to the mRNA and reads it three bases at a time. Each codon is matched by a tRNA with the complementary anticodon, which brings one particular amino acid. The amino acids get joined by peptide bonds and this carries on until there's a stop codon, then the chain comes off and folds.",
      "mRNA sits in the ribosome. tRNAs carrying amino acids pair up with the codons (anticodon to codon), so the order of the codons decides the order of the amino acids. Neighbouring amino acids are bonded together, the ribosome shifts along one codon, the empty tRNA leaves, and repeat till a stop codon.",
      "It starts at AUG. A tRNA whose anticodon fits brings its amino acid, then the next tRNA fits onto the next three bases and the two amino acids are linked with a peptide bond. The ribosome moves on three bases and the same thing happens again, so the polypeptide grows one at a time until it gets to a stop codon and is let go.",
    ],
    bad: [
      "RNA polymerase unzips the DNA, free nucleotides pair up with the template strand and a strand of mRNA is formed. It is then spliced and leaves the nucleus through a nuclear pore.",
      "The mRNA is digested at the ribosome and its bases are turned into the protein, so in the end the mRNA itself has become the protein.",
      "The protein is made at the ribosome by translation. This is a very important stage of protein synthesis, because cells need proteins for enzymes, for growth and for repair.",
    ],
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
    skill: "every-way-to-answer",
    question: "Why do you see",
    good: ["The storm makes both at once, but light is the quicker traveller, so it wins."],
    bad: ["Because the lightning switches the thunder on."],
  },
  {
    skill: "every-way-to-answer",
    question: "Why do you see lightning before you hear the thunder?",
    good: [
      "They happen together but the light gets to your eyes nearly straight away and the sound is slow, so it turns up late.",
      "becuase light is way faster than sound",
      "Its like when somebody far away kicks a ball and you hear the thud after. The noise takes its time to get to you but the flash doesn't.",
    ],
    bad: [
      "Because sound travels faster than light, so the thunder has already gone past you before you can hear it.",
      "Because the lightning happens first, and the thunder only starts a few seconds later when the cloud is ready.",
      "Thunder is the sound that lightning makes when it heats up the air very quickly.",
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
    skill: "food-webs",
    question: "Explain why a field",
    good: [
      "A lot of the energy is wasted between the grass and the foxes, for example as body heat.",
    ],
    bad: ["The foxes are afraid of so many rabbits and stay in the wood."],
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
    question:
      "In a wood, hawks eat small birds, and small birds eat caterpillars. Caterpillars eat oak leaves. One year most of the small birds die. Predict what happens to the caterpillars and to the oak leaves, and explain why.",
    good: [
      "There will be loads more caterpillars because hardly any birds are left to eat them. So the oak leaves get munched and there will be less of them.",
      "caterpillars go up, leaves go down. Nothing is eating the caterpillars any more and they all eat leaves",
      "The oaks will look nearly bare by summer. Thats because the caterpillers aren't getting caught by birds, so there's more and more of them and they're all hungry.",
    ],
    bad: [
      "The caterpillars will die out because the small birds are not there to look after them, and so the oak leaves will grow much better.",
      "The number of caterpillars and oak leaves stays exactly the same, because only the hawks need the small birds.",
      "In this food chain the energy passes from the oak leaves to the caterpillars, then to the small birds and then to the hawks. The oak tree is the producer.",
    ],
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
    skill: "from-flower-to-seed",
    question: "Dandelion seeds have a parachute of fine hairs. Explain how this helps the plant.",
    good: [
      "The wind carrys them far away so they don't all grow in one place and take each others light.",
      "So the seed flies off. If it just dropped down under its mum it wouldn't get enough sun or water and it would die.",
      "They float off to new places where there's space to grow.",
    ],
    bad: [
      "The parachute makes the seed drop straight down, so that it lands right next to its parent plant and can stay in its shade.",
      "The fine hairs soak up the sunlight so that the seed can make its own food while it is waiting.",
      "Dandelions are yellow at first, and then they turn into a white ball of seeds with fine hairs like parachutes.",
    ],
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
    question:
      "Explain two reasons why climate change hits some poorer countries hardest. Which of them matters most?",
    good: [
      "Poor countries haven't got the money for sea walls or to build everything up again after a flood. Also lots of people there are farmers, so if the rain doesn't come they have no food and no income. I think money matters most, because with money you could dig wells and buy food from somewhere else.",
      "Many of them are in places that are hot already, so a bit hotter means the crops die. And people live in weak houses, like tin huts by a river, which get washed away in storms. The hot places one is the most important: even a rich farmer cant grow maize when it's 45 degrees and there's no rain.",
      "In Bangladesh most of the land is really low, so when the sea rises or a cyclone comes millions of people get flooded. And the government can't afford enough shelters or doctors, so more people die than would in Holland, which is just as low. That's why I'd say being poor is the main thing. Holland has the same problem with water but it can pay for dykes.",
    ],
    bad: [
      "Climate change hits poorer countries hardest because they have the most cars and factories, and because they are all near the North Pole. The cars matter most, since they make the air in the country hot.",
      "Climate change is caused by greenhouse gases like carbon dioxide and methane. Rich countries have produced most of them since the Industrial Revolution, and this matters most.",
      "Poorer countries are hit hardest for two reasons. First, climate change is worse for them, and second, it is not so bad for richer countries. The first reason matters most.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain two reasons why many cities plant more trees. Which of them matters most?",
    good: [
      "Trees give shade so the streets don't get so hot in summer. Their leaves also catch dirt from the cars so the air is cleaner. The shade matters most I think, because heatwaves kill old people and they're getting worse.",
      "one: the roots and soil soak up rain so the streets don't flood. two: people feel better and go out more when it's green. Flooding is more important because it can wreck hundreds of houses in one night, being a bit happier is nice but it's not an emergency",
      "They plant them because they take in CO2, which helps a little against global warming, and because they cool the city down, as water evaporates from the leaves and concrete just stores the heat. Cooling counts for more. A few thousand trees only take up a tiny bit of what a city puts out, but you notice straight away if your street is five degrees cooler.",
    ],
    bad: [
      "Cities plant more trees because the trees breathe in oxygen and give out carbon dioxide, which people need, and because their leaves make the streets hotter. The carbon dioxide matters most.",
      "In many cities trees are cut down to make room for roads and houses. In the rainforest this happens too, and many animals lose their homes there. The rainforest matters most.",
      "Many cities plant more trees because trees are good for the city and because the city wants to have more of them. The first reason matters most, because it is good to have trees.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain two reasons why the Earth is getting warmer. Which of them matters most?",
    good: [
      "We burn coal, oil and gas, and the CO2 from that traps the heat. Also forests get cut down, so there are less trees to take the CO2 back in. Burning fuel matters most because that's where most of the CO2 comes from.",
      "1. cars and power stations give off carbon dioxide which works like a blanket round the earth. 2. cows and rice fields make methane, which holds heat even better. CO2 is the bigger problem as there's far more of it and it stays up there for hundreds of years.",
      "The main thing is fossil fuels. When you burn them carbon that was underground for millions of years goes into the air, and then the heat can't get out to space so easily. The other thing is that the white ice is melting, and dark sea soaks up more sunshine than ice did, so it warms up even more. But the ice only started melting because of the gases, so the fossil fuels are the one that matters most.",
    ],
    bad: [
      "The Earth is getting warmer because it is moving closer to the Sun every year, and because the hole in the ozone layer lets the heat in. The Sun matters most, because it is the hottest.",
      "Because the Earth is getting warmer, the ice is melting, there are more storms and many animals are losing their homes. The ice matters most, because polar bears need it.",
      "The Earth is getting warmer because of global warming and because of climate change. Climate change matters most, because it affects the whole world.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain two reasons why the sea level is rising. Which of them matters most?",
    good: [
      "The ice on Greenland and Antarctica is melting and the water runs into the sea. Also water gets bigger when it warms up, so the same sea takes up more space. I think the ice matters most in the long run because there's enough of it to raise the sea by many metres.",
      "1 warm water expands 2 glaciers on land melt and flow into the ocean. Melting matters more now, because it's been getting faster and it adds new water, the expanding only stretches what's there.",
      "It's getting hotter because of the CO2 and that does two things. The sea swells up a bit like the liquid in a thermometer, and the ice that's sitting on the land in places like Greenland turns to water and ends up in the sea. I'd choose the swelling as the bigger one over the last fifty years, since the whole ocean is doing it, not just the edges.",
    ],
    bad: [
      "The sea level is rising because more and more ships are in the water, and because it rains into the sea every day. The ships matter most, because they are the heaviest.",
      "When the sea level rises, low islands like the Maldives are flooded and people lose their homes. Cities have to build walls. The islands matter most, because they could disappear.",
      "There are two reasons why the sea level is rising. One of them is natural and the other one is not. The second one matters most, because it makes the sea level rise more than the first.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people in",
    good: ["A factory in the city pays more in a month than a field does in a year."],
    bad: ["They move to the city because the animals there are tamer."],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people in many countries move from villages to cities.",
    good: [
      "There's more work in the city, so they can earn money to send home to their family.",
      "In lots of villages there's no secondary school or hospital. If you want your kids to learn something you have to move to where the schools are.",
      "machines do the farm work now so there arent enough jobs left in the village",
    ],
    bad: [
      "People move from villages to cities because the cities are quieter and there is more land for their cows and goats.",
      "More than half of all the people in the world live in cities now. The biggest cities are Tokyo and Delhi.",
      "People move from villages to cities because they would rather live in a city than in a village.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people leave",
    good: ["They fear for their lives because bombs are falling on their town."],
    bad: ["They leave because it is their neighbours' turn to live there."],
  },
  {
    skill: "geography-migration",
    question: "Explain two reasons why people leave their country as refugees.",
    good: [
      "Some run away from a war because their house could get bombed. Others go because the government puts people in prison for their religion.",
      "1. There's fighting and its not safe for the children. 2. They said something against the president and now the police are after them.",
      "In Syria people had to leave because the cities were being shelled and they were scared of dying. And some people are hunted because they belong to the wrong group, like the Rohingya in Myanmar whose villages got burnt down, so they had no choice.",
    ],
    bad: [
      "People leave as refugees because they want to see other countries on their holidays, and because the weather is nicer there.",
      "Refugees often live in camps with tents. They have to learn a new language, and it is hard for the children to start at a new school.",
      "People leave their country as refugees for two reasons. The first reason is that they have to leave, and the second is that they cannot stay there.",
    ],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute",
    good: ["When it opens, the air pushes against it so strongly that you sink slowly."],
    bad: ["When it opens, it gets rid of the air that would slow you down."],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute helps a person to land safely.",
    good: [
      "It catches lots of air and the air pushes up on it, so you come down slowly.",
      "air resistence slows them down so they dont hit the ground hard",
      "Without it you'd drop like a stone. The big cloth has to shove loads of air out of the way and that holds you back, so you land gently.",
    ],
    bad: [
      "The parachute cuts down the air resistance, so the person can slip through the air smoothly and land safely.",
      "The parachute switches off gravity, so nothing is pulling on the person any more and they are safe.",
      "A parachute is a big piece of thin cloth with strings. The person carries it in a bag on their back and pulls a cord to open it.",
    ],
  },
  {
    skill: "heart-and-blood",
    question: "What does blood carry round your body? Name two things.",
    good: [
      "It takes oxygen and food round to all the parts of your body.",
      "Blood is like a delivery van. It brings oxygen from your lungs to your muscles and it takes the waste away like carbon dioxide.",
      "carries sugar from your dinner and oxigen to where you need it",
    ],
    bad: [
      "Blood carries the pictures from your eyes to your brain and it carries the sounds from your ears.",
      "The heart pumps the blood through tubes that are called arteries and veins. A grown-up has about five litres of it.",
      "Blood does a very important job for your body and you could not live without it. It carries two important things.",
    ],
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
    skill: "heart-as-a-pump",
    question: "Compare the structure of arteries and veins, and explain the differences.",
    good: [
      "Arteries have thick muscly walls with elastic in because the blood comes out of the heart at high pressure. Veins have thinner walls and a wider hole since the pressure is low, and they've got valves to stop the blood going backwards.",
      "Artery: thick wall, narrow lumen, so it can take the high pressure and spring back. Vein: thin wall, wide lumen, valves, as the blood is slow there and could flow back down to your feet.",
      "If an artery was as thin as a vein it'd burst, cos the heart pushes the blood into it really hard. So it has got a thick stretchy wall. By the time it gets to the veins most of the push has gone, so a thin wall is fine but they need little flaps that only open one way so it doesn't run back.",
    ],
    bad: [
      "Veins have thick elastic walls because they carry blood away from the heart at high pressure. Arteries have thin walls and valves because the blood in them comes back slowly.",
      "Arteries have red walls and veins have blue walls. The colours are different so that the blood can find the right way round the body.",
      "Arteries and veins are both blood vessels. They have different structures because they have different functions, and each structure is perfectly suited to its function.",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "आरव कैसा लड़का है? कहानी से एक उदाहरण देकर लिखो।",
    good: [
      "आरव बहुत अच्छा और दयालु लड़का है। उसने रात को जागकर दादाजी का रेडियो ठीक कर दिया।",
      "वो मेहनती है, हार नहीं मानता। किताब पढ़ पढ़कर टूटा तार जोड़ दिया।",
      "आरव को दूसरों का दुख समझ आता है। जब दादाजी ने दादी के गानों की बात बताई तो उसने चुपचाप रेडियो बना दिया ताकी दादाजी खुश हो जाएँ।",
    ],
    bad: [
      "आरव लापरवाह लड़का है, क्योंकि उसने दादाजी का रेडियो तोड़ दिया और फिर उसे कबाड़ी को दे दिया।",
      "दादाजी के कमरे में एक पुराना रेडियो रखा था, जो बरसों से चुप था।",
      "आरव इस कहानी का एक लड़का है और वह जैसा है, वैसा ही कहानी में दिखाया गया है।",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "तुम अपने घर या स्कूल में पानी कैसे बचा सकते हो? दो उपाय लिखो।",
    good: [
      "मैं दाँत साफ़ करते समय नल बंद रखूँगा। और नहाने के लिए शावर की जगह बाल्टी लूँगा।",
      "स्कूल में कोई नल टपकता हो तो टीचर को बता देंगे ताकि ठीक हो जाए। बोतल में जो पानी बच जाता है उसे फेंकने की जगह पौधों में डाल देंगे।",
      "1. बारिश का पानी छत से टंकी में जमा करो 2. सब्ज़ी धोने वाले पानी से पोछा लगा लो, मेरी मम्मी ऐसे ही करती हैं",
    ],
    bad: [
      "हमें पानी बचाना चाहिए, क्योंकि जल ही जीवन है। पानी के बिना कोई भी जीव ज़िंदा नहीं रह सकता।",
      "मैं घर में सारे नल खुले छोड़ दूँगा, ताकि पानी ताज़ा रहे, और रोज़ दो बार पाइप से आँगन धोऊँगा।",
      "राजस्थान में वर्षा बहुत कम होती है। वहाँ बावड़ी में नीचे तक सीढ़ियाँ बनी होती हैं और वहाँ ठंडक रहती है।",
    ],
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
    question: "Explain one reason why Hitler",
    good: ["With six million out of work, many voters wanted a change at any price."],
    bad: ["Because the Germans had forgotten who was king, so they took him."],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why Hitler was able to come to power in 1933.",
    good: [
      "Millions of Germans had lost their jobs after the Wall Street Crash. Hitler promised them work, so they voted for him.",
      "People were scared of the communists, and Hitler said he'd stop them, so rich businessmen gave his party money.",
      "Von Papen and Hindenburg thought they could control him. They made him chancellor because they wanted his votes in parliament behind them, and they reckoned they would be the ones in charge.",
    ],
    bad: [
      "Germany had won the First World War and was very rich, so the people wanted a leader who could spend the money.",
      "In 1933 Hitler became chancellor of Germany. After that he banned the other parties and put his enemies into camps.",
      "Hitler was able to come to power because he was powerful and because nobody else was as powerful as he was at that time.",
    ],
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
    question: "Explain one reason why some women in Britain won the right to vote in 1918.",
    good: [
      "In the war women did the men's jobs, like making shells in the factories. After that it was hard to say that they weren't fit to vote.",
      "The suffragettes had made so much trouble before the war that the goverment was worried it would all start again, so they gave in.",
      "The law had to be changed anyway because lots of soldiers had lost the right to vote by being away from home. As they were rewriting it, it was a good moment to let some women in too, and the suffragists had been asking politely for fifty years.",
    ],
    bad: [
      "Women won the vote in 1918 because they had fought as soldiers in the trenches, and only people who had killed an enemy were allowed to vote.",
      "In 1918 women over 30 who had some property could vote. In 1928 all women over 21 got the same right as men.",
      "Some women won the right to vote because they wanted it and because the time was right for it. It was an important step for equality.",
    ],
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
    skill: "history-explaining-causes",
    question: "Explain one reason why war broke",
    good: [
      "Russia was on Serbia's side and Germany was on Austria's, so a small quarrel became a great war.",
    ],
    bad: ["In 1914 the King of England killed the Archduke, so the Austrians were angry."],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why war broke out in Europe in 1914.",
    good: [
      "All the countries were in alliances, so when Austria and Serbia started fighting their friends got dragged in one after another.",
      "Franz Ferdinand got shot by a Serb, and Austria used that as an excuse to attack Serbia. Then Russia came in to help the Serbs and it got bigger and bigger.",
      "Germany was building loads of battleships and Britain felt threatened, so they both kept on arming. Once everybody's got a huge army ready and doesn't trust next door, it only takes a small thing to set it off.",
    ],
    bad: [
      "War broke out because Germany invaded Poland, and Britain and France had promised to protect the Poles.",
      "The war lasted from 1914 to 1918. The soldiers lived in trenches, and millions of them were killed on the Western Front.",
      "War broke out in 1914 because that was the year in which the countries of Europe started to fight against each other.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain two reasons why Britain was the first country to become industrial.",
    good: [
      "Britain had lots of coal close to the surface, so there was cheap fuel for the steam engines. It also had colonies and trade, which brought in money that people could put into factories.",
      "One reason was farming got better, so less people were needed on the land and they went to work in the new mills. Another was the rivers, canals and ports, because you could move heavy things like coal and cotton cheaply.",
      "Coal and inventors. With coal under your feet it was worth building steam engines, they even needed them to pump out the mines. And people like Arkwright could get a patent and earn money from their machines, so there was a reason to bother inventing stuff.",
    ],
    bad: [
      "Britain had no coal of its own, so it had to become industrial. It also had very few ports, so people stayed at home and built factories.",
      "In the Industrial Revolution many people worked in factories for long hours. Children had to work too, and the towns were dirty and full of smoke.",
      "There were two main reasons why Britain was the first country to become industrial. Both were very important, and without them the Industrial Revolution would have started in another country.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question:
      "Explain two reasons why Hitler was able to come to power in 1933. Which of them matters most?",
    good: [
      "The Depression left six million people without a job, and hungry people will listen to anyone who promises bread and work. Also Hindenburg and von Papen made him chancellor because they thought they could keep him under control. The Depression matters most, because before 1929 hardly anyone voted for the Nazis, and without the votes they wouldn't have needed him.",
      "One reason was the Treaty of Versailles. Germans felt humiliated by it and Hitler said he'd tear it up, so that made him popular. Another was that the other parties kept quarrelling and couldn't agree on a government, so people lost faith in democracy. I'd say unemployment and the weak governments did more than Versailles, as the treaty was from 1919 and he only got big when things fell apart in 1930.",
      "Fear of communism made businessmen and the middle class back him because they thought they'd lose their property. And his propaganda was really good, posters, radio, flying to rallies, so everybody knew his message. But the most important is the fear I think. You can have the best posters in the world and they don't work if people aren't afraid of something.",
    ],
    bad: [
      "Hitler came to power because Germany had won the First World War, and because everybody in Germany had work and was happy. The victory matters most, because it made the people proud.",
      "In 1933 the Reichstag burned down and the Enabling Act was passed. In 1934 Hindenburg died and Hitler called himself Führer. The second event matters most.",
      "There were economic reasons and there were political reasons. Both of them played a big role, and they are connected with each other. The economic reasons matter most, because they were more important than the political ones.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question:
      "Explain two reasons why some women in Britain won the right to vote in 1918. Which of them matters most?",
    good: [
      "Women kept the country going in the war, they made the shells and drove the buses, so people respected them more. Also the suffragettes had got everyone talking about it and the government didn't want windows smashed again afterwards. I think the war matters most because before it they'd campaigned for years and still got nothing.",
      "1. The suffragists and suffragettes campaigned for about fifty years, so by 1918 everyone knew the arguments. 2. The war work proved that women could do jobs that men had said they couldn't. The campaign is more important, because French women worked in the war as well and they didn't get the vote.",
      "One reason was that the voting law had to be changed for the soldiers who'd lost their vote by being abroad, and that gave MPs the chance to add women. Another was that women had worked in munitions factories, which was dangerous, so it seemed mean to say no. For me the second one counts more. The law could of been changed just for the men, but because of what women had done most MPs now wanted to include them.",
    ],
    bad: [
      "Women got the vote because they had fought in the trenches, and because the Queen ordered it. The Queen matters most, since she was a woman herself.",
      "In 1918 women over 30 with some property were allowed to vote. Ten years later it was every woman over 21, so 1928 matters more than 1918.",
      "There were two reasons why some women won the right to vote. The first was very important and the second was important too, but the first one matters most because it had the biggest effect.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain two reasons why the wartime allies became enemies after 1945.",
    good: [
      "They believed in opposite things, the USA in capitalism and the USSR in communism, and each thought the other wanted to take over the world. And once Hitler was beaten they had no common enemy to keep them together.",
      "Stalin put communist governments into Poland and the other countries he'd freed, so the Americans thought he was going to go on and take all of Europe. Also the Americans had the atom bomb and hadn't told him about it properly, which made him suspicious.",
      "Firstly Germany. Stalin wanted to keep it weak because it had invaded Russia twice, but the West wanted it to recover so they could trade, so they quarreled about it. Secondly the Marshall Plan, because Stalin thought America was buying friends with its dollars and he wouldn't let his countries take any.",
    ],
    bad: [
      "The allies became enemies because the USA had fought on Hitler's side in the war, and because the USSR wanted to become a capitalist country and America did not allow it.",
      "The Cold War lasted until about 1990. The Berlin Wall was built in 1961, and in 1962 there was the Cuban missile crisis, which nearly led to a nuclear war.",
      "There were two reasons. The first reason was that they no longer got on with each other after 1945, and the second reason was that they were no longer allies.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question:
      "Explain two reasons why war broke out in Europe in 1914. Which of them matters most?",
    good: [
      "Because of the alliances a small quarrel got huge: Russia helped Serbia, Germany helped Austria, then France was in it too. There was also the arms race, each side kept building ships and guns because it was afraid of the other. I think the alliances matter most, because without them it would have stayed a fight between Austria and Serbia.",
      "The murder of Franz Ferdinand gave Austria a reason to attack Serbia. The second reason is that Germany promised to back Austria whatever it did (the \"blank cheque\"), so Austria didn't have to hold back. The blank cheque was more important. There had been murders before and they didn't end in a world war, but this time Austria felt safe to go ahead.",
      "Nationalism, because the Serbs wanted all the Slavs in one country and that would have broken up Austria's empire, so Austria wanted to crush them. And Germany's war plan, because it said they had to beat France fast before Russia was ready, so as soon as Russia got its army moving the Germans marched into Belgium. The plan is the one that counts most for me, it turned a local war into a European one in about a week.",
    ],
    bad: [
      "War broke out because Hitler invaded Poland and because the Japanese attacked Pearl Harbor. Hitler matters most, since he gave the orders.",
      "The First World War began in the summer of 1914. Many people thought that it would be over by Christmas, but it went on for four years and more than nine million soldiers died.",
      "There were long-term causes and there were short-term causes of the war. Both were necessary for the war to break out. The long-term causes matter most, because they had existed for a longer time.",
    ],
  },
  {
    skill: "literature-comparison",
    question: "Compare how the two writers present the cold.",
    good: [
      'In Text A the cold is an enemy. The surgeon calls it "a sixth man at our table" who "takes the best of the soup", so it\'s personified as a bully that steals from them. In Text B the writer goes into the cold because he wants to. He says it\'s like "somebody had cleaned all my windows", a simile that shows it makes him feel fresh and awake. Both of them use humour, like "like a hen with an egg" and "my legs tell me that I am an idiot", but in A the jokes are there to hide that they are "afraid", and in B it\'s just fun because he can go home and have tea.',
      'The surgeon can\'t escape from the cold and the swimmer can, and that changes everything. The surgeon says the North is "every colour that a bruise can be", which makes the cold sound violent, like it\'s beating them up. The columnist admits that it hurts too ("I hate everyone") but then "the pain goes quiet" and he ends up "smiling". So A is dark and serious and gets sadder, while B starts grumpy and ends happy. One thing they share is that the cold brings people together: the sailors "were kind to one another" and the nine swimmers stand round in towels drinking tea.',
      'Both writers make the cold seem powerful but they feel differently about it. For the man in 1829 it is deadly: "Two of the men have lost toes" is a short plain sentence, and because he says it so flatly it\'s more shocking. For the modern writer it\'s a hobby that does him good. He exaggerates ("my lungs refuse to discuss it") to make us laugh, so we don\'t think he\'s in real danger. A is a diary, so it\'s private and honest and he wants somebody to know "that we were here". B is a column for local people, so he\'s chatty and a bit of a show off about being "the one who is smiling".',
    ],
    bad: [
      "Both writers present the cold in their texts. Text A presents it in one way and Text B presents it in another way. There are some similarities and there are also many differences, and both writers use language techniques to present the cold effectively.",
      "Text A is from the year 1829 and Text B is from this winter. Text A is longer ago, so people had no cars or phones then. Ships were made of wood and surgeons were doctors who did operations.",
      'The surgeon enjoys the cold because it makes the soup taste better and gives him a new friend, "a sixth man at our table". The swimmer in Text B is forced into the lake by a judge, and he is never happy again.',
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“A translation is a new book by a second author.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      'I mostly agree. I compared two versions of the opening of Camus\' L\'Étranger: one translator has "Mother died today" and another has "Maman died today". With "Mother" Meursault sounds cold from the first word, with "Maman" he\'s almost a child. That\'s a different character, and the translator decided it. But "new book" goes too far, since the plot, the order and the ideas are all still Camus. A translator is more like a musician playing somebody else\'s piece: you hear the player, but the tune isn\'t his. So a second author of the sentences, yes, of the book, no.',
      'How far it\'s true depends on what you are translating. With poetry nearly everything has to be made again, because rhyme and rhythm don\'t travel. Heaney\'s Beowulf begins with "So." where others had "Lo!" or "Hark!", and that one word gives it the voice of an Irish farmer telling a story, which is Heaney\'s invention. You could object that he didn\'t invent Grendel or the dragon, and that a good translator tries to be invisible. I still think the statement is right for Beowulf, because what I enjoyed was the sound, and the sound is his.',
      "I'd disagree. When I read A Doll's House I was reading Ibsen, even though every word on the page was chosen by somebody else. Nora still slams the door. What makes the play great, the way the marriage cracks bit by bit, survives in any decent version. It is true that translators interpret: if Torvald calls her \"skylark\" or \"songbird\" it changes how patronising he sounds, so there are always choices. But choices inside limits aren't authorship. If the translator changed the ending, as was done for the German theatre, then I'd call it a new play.",
    ],
    bad: [
      "A translation is when a text is changed from one language into another language. Many famous books have been translated, and the Bible has been translated more often than any other book in the world.",
      "This statement can be seen in different ways. On the one hand you can agree with it, and on the other hand you can disagree with it. I think that there is some truth in it, but it is not the whole truth.",
      "I agree completely, because the translator always writes the book first and the author then copies it into his own language. This is why Shakespeare's plays were first written in German.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“The life of an author has nothing to do with the work.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I only partly agree. Barthes said in \"The Death of the Author\" that the meaning is made by the reader, and it's true that you can be moved by Frankenstein without knowing who wrote it. But Mary Shelley had lost a baby shortly before she wrote it, and when you know that, the scene where Victor runs away from the thing he's brought to life becomes much more painful. So the life isn't the key to the book, but it isn't \"nothing\" either. I'd say read the text first and then let the biography add to it, as long as the words on the page back it up.",
      '"Nothing" is too strong. Plath\'s "Daddy" is the obvious example: her father really did die when she was eight, and the poem plays with that. On the other hand her father wasn\'t a Nazi, so anyone who reads it as a diary gets it wrong, it\'s a speaker she has invented. The New Critics called this the intentional fallacy, and they had a point that a poem must work without footnotes. Overall I disagree with the statement, because life is the raw material, but what counts is what the writer made of it.',
      "To a large extent I agree. We know next to nothing about Shakespeare's life and yet Hamlet has been performed for four hundred years, which it couldn't be if we needed the biography. People do point out that his son was called Hamnet and died, and maybe some of the grief comes from there. But that's a guess, and it doesn't explain why the play makes someone cry who has never heard of Hamnet. What you can show from the text, like the way Hamlet can't stop talking about his father, is stronger evidence. So the life may be interesting but the work stands on its own feet.",
    ],
    bad: [
      "This is a very interesting question which critics have discussed for a long time. Some people agree with the statement and others disagree with it. In my opinion it depends on the text and on the reader, and both sides have good points.",
      "William Shakespeare was born in Stratford-upon-Avon in 1564. He married Anne Hathaway and they had three children. He wrote about 37 plays and he died in 1616.",
      "I will discuss how far the life of an author has to do with the work. First I will look at the arguments for, then at the arguments against, and I will refer to a text and to a critical approach before I reach my conclusion.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“We should not read the books of authors who behaved badly.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I disagree. Heart of Darkness is a good case: Achebe called Conrad a racist, and having read it I think he's right about some passages, where the Africans hardly get to speak. But Achebe could only show us that because he had read it, very closely. If we stop reading such books we also lose the arguments against them. There is a fair point on the other side, that buying a living author's books puts money in his pocket, and I can understand someone who won't. But that's about paying, not about reading. So I'd read them, with the context, and not pretend that the author was a saint.",
      "Who would be left? Ezra Pound made broadcasts for Mussolini, Dickens treated his wife horribly. If we go by Barthes and the \"death of the author\", the text doesn't belong to the person any more, so A Christmas Carol can still teach you kindness even though its writer wasn't kind at home. Still, I wouldn't say that it never matters. With Pound's Cantos the ugly politics are actually in some of the lines, so you can't separate them. My view is that we should judge the book by what's in it, and keep reading, but with our eyes open.",
      "I agree up to a point, but only for authors who are alive and get rich from it. A reader who's been a victim of something similar has every right to say no, and there are plenty of other good books. For dead writers I think a ban is pointless. Larkin's letters were full of nasty remarks and yet \"An Arundel Tomb\" is one of the most tender poems I've studied; knowing about the letters makes me read the line \"What will survive of us is love\" more suspiciously, and that's a richer reading, not a poorer one. So on balance no, we shouldn't stop reading them.",
    ],
    bad: [
      "Many authors have behaved badly and many authors have behaved well. The question of whether we should read their books is controversial, and everyone has to answer it for themselves. There are strong arguments on both sides of this debate.",
      "Charles Dickens was born in Portsmouth in 1812. His father went to prison because of his debts, and Charles had to work in a factory when he was twelve. Later he became very famous.",
      "In this essay I am going to evaluate the statement critically. I will refer to a text that I have studied and use a critical approach to support my points, and at the end I will come to a balanced judgement.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to make the kitchen seem dangerous?",
    good: [
      'The writer uses a metaphor, "a ship in a storm", which makes it sound like everyone could go under at any minute. "Pans crashed" is a short sentence with a loud verb, so it feels like things are being thrown about and you could get hurt.',
      'Chef Duval "roared", which is what a lion does, so the cooks seem like they might get eaten if they slip up. Then he puts the spoon down gently "and that was worse than the roaring". The contrast between loud and quiet makes you nervous because you\'re waiting for him to explode.',
      "\"Steam rolled along the ceiling\" - rolled makes the steam sound heavy, like fog or smoke from a fire, so you can't see whats coming at you. And because the kitchen is compared to a ship in a storm you get the idea that nobody's really in control there except the captain, and one mistake could be a disaster.",
    ],
    bad: [
      "The writer makes the kitchen seem dangerous by using dangerous language. This creates a sense of danger for the reader and makes them want to read on.",
      '"As gently as if it were made of eggshell" shows that the kitchen is a calm and safe place, where everybody is careful and nobody is ever afraid of the chef.',
      "Nadia has to chop onions on her first night and she is given a long apron. Table nine sends back the soup because there is no lemon in it.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to make the mountain seem threatening?",
    good: [
      'The mountain is personified. It has been "clearing its throat" all day, like somebody who\'s about to shout, so you know something worse is coming. Later it "coughed" and ash fell, which is like it\'s ill and is going to be sick over everybody.',
      '"Nobody spoke of the mountain behind them" - the word "behind" makes it sound like a person creeping up on them, and the fact they won\'t mention it shows how scared they are. Then the short sentence "The mountain coughed." comes suddenly and makes you jump, and it\'s as if it\'s alive and could do anything it likes.',
      'The ash falls "softly", which is a gentle word for something deadly, so it\'s creepy. It\'s a list too, "on the hats, on the birdcages, on the black water", and that repeated "on the" makes you feel it\'s covering everything and there\'s no way to get away from it.',
    ],
    bad: [
      "The mountain is a volcano. When a volcano erupts, hot lava and ash come out of it, and people who live nearby have to leave their homes.",
      '"Like a box of spilled jewels" is a simile. It shows that the mountain is threatening because it is full of precious stones that people want to steal.',
      "The writer uses a lot of language techniques, for example adjectives and verbs, to make the mountain seem threatening. This is effective because it makes the mountain seem threatening to the reader.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show that the boy does not trust people easily?",
    good: [
      'The writer says the boots "pointed at the bowl, as a dog points at a bird". The simile makes him sound like an animal that\'s on its guard, so he isn\'t just going to take the food. Then he turns the strawberry over "as if there might be a trick in it". That shows he expects people to be mean to him, even when it\'s a present.',
      'Short sentences: "The boots came over. They stopped." You can feel him freeze because he\'s suspicious. Also "It took one strawberry, only one" - the repetition of "one" shows how careful he is, like he\'s testing it first before he trusts whoever left it.',
      'We only get to see bits of him, "the boots", then "a hand came down into view". By using these instead of his name the writer makes it feel like he is hiding and won\'t show himself to a stranger. And when he mentions his nan he "pulled his sleeve over his hand", which is like covering himself up, so even while he\'s talking he keeps something back.',
    ],
    bad: [
      "The writer uses language very effectively to show that the boy does not trust people easily. The words that are chosen make the reader understand that trust is difficult for him.",
      '"He left a bowl" shows that Mr Adeyemi doesn\'t trust the boy. He is afraid of him, so he hides behind the runner beans and wants to catch him.',
      "The boy comes over the wall every Thursday at about five and goes away again at six. Mr Adeyemi used to be a headmaster for thirty-one years.",
    ],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to interest the reader?",
    good: [
      'It starts "From the hill" with the harbour all lit up and it ends from the same hill, but now there\'s only dark and one string of lights. Because it goes round in a circle you notice how much has been lost in an hour.',
      "The writer zooms in like a camera: first the whole harbour, then four hundred people, then one woman, then the violin inside her coat. That makes you care about one person in a big crowd and you want to know if she'll get on.",
      "We know about the violin before the sailor does, so when he asks \"What's that?\" there's tension, you're waiting for her to get caught. Then the writer holds it up even more with the ash and the silence before he finally steps aside, which is a relief.",
    ],
    bad: [
      "The writer structures the text in an interesting way, with long and short paragraphs, so that the reader is interested from the beginning to the end.",
      "The text begins on the ferry, where the woman is already safe, and then it goes back in time to her childhood, when her mother taught her the violin. This flashback interests the reader.",
      "The woman had burned the violin case on Tuesday to boil water, and the sailor was perhaps nineteen. There were four hundred people on the quay.",
    ],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to show how the two become friends?",
    good: [
      'At the beginning the boy comes "over the wall" to steal and at the end he goes home "by the gate". So it starts like a burglary and finishes like a visit from a friend, and you can see how much has changed.',
      "It goes Thursday by Thursday. First there's a bowl, then a bowl and a chair, then they talk, then there's a second trowel. Each time they get a tiny bit closer, so the friendship grows slowly and you believe it.",
      "To start with we only see boots, then a hand, and then the boy finally speaks. The writer lets us get to know him piece by piece, the same as Mr Adeyemi does, so by the time they're looking at the cabbages together he's turned from a pair of boots into a person.",
    ],
    bad: [
      "The text has a beginning, a middle and an end, and it is written in paragraphs. This structure helps the reader to follow how the two become friends.",
      "At the start the two are good friends, but every Thursday they argue more, and at the end the boy goes home and never comes back. The structure shows how they drift apart.",
      'The simile "as a dog points at a bird" compares the boots to a dog. A simile is when you say that something is like something else.',
    ],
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
    skill: "nerves-and-hormones",
    question: "Explain how the body",
    good: [
      "Insulin from the pancreas tells the liver to turn the extra glucose into glycogen and keep it for later.",
    ],
    bad: ["The pancreas sucks the sugar out of the blood and keeps it until the next meal."],
  },
  {
    skill: "nerves-and-hormones",
    question: "Explain how the body brings its blood sugar back down after a meal.",
    good: [
      "The pancreas notices there's too much sugar and lets out insulin. That makes the liver and muscles take the glucose in and store it as glycogen.",
      "Insulin from the pancreas tells the cells to take glucose out of the blood, the liver turns the spare into glycogen, so the level drops back to normal",
      "You eat, sugar in the blood goes up, the pancreas sends insulin round. Then body cells let the glucose in and the liver keeps some for later as glycogen. So theres less left in the blood.",
    ],
    bad: [
      "The liver releases glucagon, which breaks glycogen down into glucose and sends it into the blood, and this brings the blood sugar back down.",
      "The kidneys filter out all the sugar after every meal and it leaves a healthy body in the urine, so the level is normal again.",
      "The body has to keep its blood sugar constant, just like its temperature and its water. This is called homeostasis, and it is very important for staying healthy.",
    ],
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
    skill: "ph-and-equilibrium",
    question:
      "Ammonia is made at about 450 °C, although a lower temperature would give a higher yield. Explain why.",
    good: [
      "At a low temperature the reaction would be far too slow, even though there'd be more ammonia in the end. 450 is a compromise: you get a smaller yield but you get it quickly, so you make more per day.",
      "The forward reaction is exothermic so cooling shifts the equilibrium towards ammonia, but then hardly any particles have the activation energy and it would take ages. 450 gives a decent rate and an ok yield.",
      "It's no good having 90% if you have to wait weeks for it. Hotter means faster but hotter also means less ammonia at equilibrium, so they pick a temperature in between where the iron catalyst works well and the output per hour is best.",
    ],
    bad: [
      "The forward reaction is endothermic, so the high temperature moves the equilibrium towards the ammonia and gives the highest yield that is possible.",
      "At a lower temperature the iron catalyst would combine with the ammonia and use it all up, so 450 °C is needed to protect the product from the catalyst.",
      "Le Chatelier's principle says that a system in equilibrium opposes any change. In the Haber process the nitrogen comes from the air and the hydrogen from natural gas.",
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
    skill: "photons",
    question: "Explain why there is a threshold frequency in the photoelectric effect.",
    good: [
      "Light arrives in photons and each one has energy hf. One electron absorbs one photon, it can't save up several. To get out of the metal it needs at least the work function, so if hf is less than that nothing comes out however bright the light is. The threshold is where hf = work function.",
      "An electron needs a minimum energy φ to leave the surface. It only gets its energy from a single photon, and that energy depends on the frequency (E = hf), not on the brightness. So below f = φ/h no photon is strong enough to free one.",
      "Think of it as one ticket per electron. The ticket is a photon, worth h times the frequency, and the price of leaving the metal is the work function. You can't pool two photons, so brighter light just gives you more tickets that are all too cheap. Only when the frequency is high enough does one photon cover the price.",
    ],
    bad: [
      "Below the threshold frequency the light wave is not intense enough, so the electrons have to collect energy for longer. If you use brighter light or wait, they will come out in the end.",
      "There is a threshold frequency because the photoelectric effect only happens above a certain frequency of the light. This certain frequency is called the threshold frequency and it is different for different metals.",
      "The electrons hit the metal surface and knock photons out of it. The photons are only released if the electrons arrive often enough per second, and this is the threshold frequency.",
    ],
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
    skill: "reading-between-the-lines",
    question: "How did the owl save the shop? Answer in one or two sentences.",
    good: [
      "It made all the clocks go off at once and the burgler got scared and ran away.",
      "The owl flew at him with its noisy wings and every clock bonged, so he jumped back out of the window.",
      "a robber was climbing in and the owl made such a racket that he ran off and even lost his shoe",
    ],
    bad: [
      "The owl woke up Mr Finch, and then Mr Finch chased the burglar down the lane with his stick.",
      "Mr Finch built the owl out of the parts of broken clocks, and its eyes were two watch faces.",
      "The owl saved the shop because it was a very good owl. After that the shop was safe again and Mr Finch was happy.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "What happens to the beans before they leave the farm? Name three things in order.",
    good: [
      "First they go in heaps under banana leaves for a week. Then they dry in the sun. Then they get put in sacks.",
      "1. piled up and covered with leaves 2. spread out in the sun to dry 3. packed in sacks",
      "They're left in a big pile so they get warm and the taste changes, after that they lie in the sunshine until they are dry and at the end they're packed in bags to go on the ship.",
    ],
    bad: [
      "First the beans are roasted, then their shells are blown away, and then they are ground into a thick brown paste.",
      "First sugar is added, then milk is added, and then it is all poured into moulds and cooled.",
      "The beans grow in pods that are as big as a melon. It takes about forty beans to make one large bar of chocolate.",
    ],
  },
  {
    skill: "reading-proof",
    question: "How do the people of Haven change their minds about the library, and why?",
    good: [
      "At the start nobody goes there except Juno because they've got screens. Then the computers die in the storm and a book from the library shows them how to fix the sun panels. So the next day there is a big queue because they've seen that books can save you.",
      "Before: they didn't bother with it. After: they all line up outside. It changed because when the power went off only an old library book could tell them how to mend the panels.",
      "They didn't care about the library, only one person out of four thousand used it. But the repair guide was on the computer and that was dead, and if Juno hadn't known about the book the air pumps would of stopped at midnight. After that everybody wanted to go in.",
    ],
    bad: [
      "At first everybody in Haven loves the library, but then the sandstorm ruins all the books and they decide that they don't need it any more.",
      "They change their minds because Ferro the robot makes a speech in the square and promises them that reading is fun and that it is warm inside.",
      "There were four thousand people in Haven under a great dome. Juno's mother mended air pumps and her brother grew beans, but Juno dropped things.",
    ],
  },
  {
    skill: "reading-proof",
    question:
      "How does the writer show that the night was hard for Edie? Use at least one quotation and explain what it shows.",
    good: [
      '"her hands shook so badly that the first one went out". This shows she was scared and cold and could hardly even light a match.',
      'It says the can was so heavy that "she had to rest it on every tenth step". There\'s 112 steps so that must of been exhausting for a girl of eleven.',
      'She counted the turns to stay awake: "fifty, two hundred, a thousand". That tells you the night went on and on and she was tired out, but she didn\'t dare to sleep because of her dad.',
    ],
    bad: [
      '"whistling, under a sky as smooth as milk". This quotation shows that the night was hard for Edie, because she was whistling to herself all night long.',
      "The writer shows that the night was hard for Edie by using very good words and lots of description, so that the reader can really feel how hard the night was.",
      '"bowed, as though she were a queen". This shows that Edie was really a queen and that her father had to work for her in the lighthouse.',
    ],
  },
  {
    skill: "reading-proof",
    question:
      "Should the longer break stay? Give your opinion and two reasons from the text. Then answer one argument from the other side.",
    good: [
      "Yes keep it. There were only 11 late starts instead of about 30, and there were less arguments. Mr Lund says we lose a whole week of lessons, but Mrs Osei said they got most of the minutes back because lessons start on time.",
      "I think it should stay because children have time to eat and go to the toilet so they're not late for class, and they've got time to sort out their quarrels. Some parents say it's too cold outside, but you can just put a coat on and run about.",
      "No, I would stop it. Ten minutes a day is over thirty hours a year, thats a whole week of lessons gone. Also they only tried it at one school so it doesn't prove anything. I know there were fewer late starts, but you could fix that by ringing the bell a bit earlier instead.",
    ],
    bad: [
      "At Hollin Park School the pupils' council asked for ten more minutes, and the head teacher agreed to a trial of six weeks. In the summer the school will count again.",
      "There are good reasons for a longer break and there are good reasons against it. Everybody has their own opinion about this, and it is important to listen to both sides.",
      "Mr Lund asked for the longer break because he is tired, and the pupils were against it. In the trial the late starts went up from eleven to thirty.",
    ],
  },
  {
    skill: "reading-proof",
    question: "What does the pebble mean to the speaker? Quote from the poem and explain.",
    good: [
      '"a pebble from beneath our tree" - it comes from their old home, so its a bit of home that she leaves in the river to keep safe.',
      'It means her memories of the house. "What rivers have, they keep" shows she thinks the river still has it even though the house is sold, and that makes her smile.',
      'I think its a secret goodbye. He dropped it "where no one else could see" so it was special just to him, a piece of the place where he grew up.',
    ],
    bad: [
      '"the smallest key you\'ve ever seen". The pebble is a key, and the speaker needs it to get back into the old house.',
      'The pebble means nothing at all to the speaker. "The house is sold" shows that she got a lot of money and can buy a better stone.',
      '"draws its silver blanket tight" is a metaphor, because a river has not got a real blanket. The poem also has rhymes, like "tight" and "night".',
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“A good person does not need a religion.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "Humanists say you can work out what's right by thinking about whether it hurts people, so you don't need a god for it. Against that, Christians believe that we're all sinners and need God's help to be really good, not just when it suits us. I agree with the statement, because I know people with no religion who are kinder than some who go to church each week.",
      "For: a doctor who saves lives is good whatever she believes. Against: for Muslims being good also means praying and doing what Allah wants, so without faith a big part is missing. My conclusion is that it depends what you mean by good. If it's how you treat others then you don't need a religion.",
      "On one hand there are atheists who risk their lives for others, and they don't even expect a reward in heaven, which you could say makes it more good. On the other hand religion has given us things like \"love your neighbour\" from the Bible, and even people who aren't religious grew up with those ideas. So I don't fully agree, I think a person can be good without it but they've probably borrowed quite a lot from it.",
    ],
    bad: [
      "There are good arguments on both sides. Religious people would look at it from their religion, and people who are not religious would not. So my conclusion is that there is no right or wrong answer.",
      "Christianity is the biggest religion in the world, and Islam is the second biggest. Christians read the Bible and Muslims read the Qur'an. In conclusion there are many religions.",
      "To answer this you have to look at the arguments for both sides and refer to a worldview such as humanism. Then you can weigh them up and reach a conclusion that fits your arguments.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“A good person does not need a religion.”\nGive one argument for and one against.",
    good: [
      "For: my neighbour's an atheist and she helps everybody, so you can obviously be good without it. Against: religion gives you rules and people who remind you when you are being selfish.",
      "Yes, because you can just think about how you'd like to be treated yourself. No, because without God nobody could say what is really good, it'd be just opinions.",
      "Being kind because you want to is better than being kind because you're scared of hell, so you dont need it. But lots of people say they only managed to stop drinking or forgive someone because of their faith, so for them it was needed.",
    ],
    bad: [
      "For: a good person is somebody who is good. Against: a religion is something that people believe in.",
      "There are many religions in the world, for example Christianity, Islam, Hinduism and Buddhism. Some people have no religion and they are called atheists.",
      "One argument for it is that it is true, and one argument against it is that it might not be true. It depends on the person.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“It is always wrong to tell a lie.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "The ninth commandment says you mustn't bear false witness, so Jews and Christians would mostly say lying is wrong, and it breaks trust. On the other hand people in the war lied to the Nazis to hide Jewish families and nobody would call them bad. So I don't agree with \"always\". It's nearly always wrong, but not if a life depends on it.",
      "For: Kant said if everyone lied when it suited them no one would believe anything any more. Against: a utilitarian looks at what comes out of it, and a little lie can make someone happy and harm nobody. I'm with the second one, because real life isn't that neat and hurting somebody for a rule seems silly.",
      "In Islam you should be truthful, the Prophet was even called \"the trustworthy\", but there are scholars who allow a lie to make peace between two people who are fighting. So even inside one religion you find both sides. If you lie you usually do it for yourself, thats the reason to say it's wrong. I'd conclude that it is wrong in general, but making peace or saving someone is more important than being strict.",
    ],
    bad: [
      "There are many arguments for this statement and many arguments against it. Religions have their own view of lying. To conclude, both sides are right in their own way.",
      "A lie is something that is not true, and there are small lies and big lies. Sikhs wear a turban, and Buddhists meditate. In conclusion, people are different.",
      "I will argue for both sides and then refer to a worldview. After that I will reach a conclusion, which will be based on the arguments that I have given.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“It is always wrong to tell a lie.”\nGive one argument for and one against.",
    good: [
      "For: if people find out you lied they won't trust you again. Against: sometimes a lie saves somebody, like hiding a person from the Nazis.",
      "Yes it's wrong, cos you're tricking someone into doing what they wouldn't do if they knew. No it isn't always, if my gran asks if I like the jumper she knitted I'm not going to hurt her feelings.",
      "One lie needs another one to cover it up and in the end you are stuck, so better never start. But telling a killer where your friend is would be worse than lying to him.",
    ],
    bad: [
      "For: a lie is when you say something that is not true. Against: the truth is when you say something that is true.",
      "Most people tell a lie at some time in their life. There is a machine called a lie detector that measures your heartbeat.",
      "The argument for this is that it is always wrong, and the argument against it is that it is not always wrong. Both are good arguments.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“People should not eat animals.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: animals feel pain like we do, and Buddhists try not to hurt any living thing. Against: people have always eaten meat and it gives you protein and iron.",
      "Many Hindus don't eat meat because of ahimsa, which means not harming. On the other hand some families live where nothing grows, like the Inuit, and they would starve without it.",
      "You don't need meat to live so killing for it is just for the taste, that's one side. The other side is that in the Bible God says to Noah that he can eat everything that moves, so a Christian could say it's allowed as long as the animal is treated well.",
    ],
    bad: [
      "Some religions have rules about food and others do not. There is one argument for eating animals and there is one argument against it, and both can be understood.",
      "Cows, pigs and chickens are kept on farms. In Britain people eat about 80 kilos of meat a year, and most of it comes from the supermarket.",
      "For: people should not eat animals because it is wrong to eat them. Against: people should eat animals because it is not wrong. A religion would say the same.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Rich people have a duty to give to the poor.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "Muslims believe that they have to give 2.5% of their savings every year, it's called zakat, because everything belongs to God anyway. So they would agree. On the other side someone could say that you earned the money yourself and nobody has the right to tell you what to do with it. I think that there is a duty, because nobody gets rich all on their own, they need workers and roads and schools.",
      "For: Jesus told the rich man to sell what he had and give it to the poor, so for Christians it isn't just a nice extra. Against: if people get money for nothing they might stop trying, and the rich pay more tax already. In the end I'd say yes they've a duty, but it should be things that help people to help themselves, like schools.",
      "Sikhs share with vand chhakna and they have the langar where anyone can eat for free, so they'd say sharing is part of being a good person. But a duty that's forced on you isn't kindness any more, and some people would say giving only counts if you're free to say no. Overall I don't think its a duty. I think they should be asked and not made to, because then they do it with their heart.",
    ],
    bad: [
      "There are arguments for both sides. Religious people have one view of it and other people have a different view. In conclusion, it is a difficult question and everybody must decide for themselves.",
      "Christians go to church on Sundays and Muslims pray five times a day. Some churches are very old and beautiful, and many people visit them.",
      "I will first give the arguments for the statement and then the arguments against it. I will also refer to a religion, and at the end I will reach a conclusion.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Rich people have a duty to give to the poor.”\nGive one argument for and one against.",
    good: [
      "For: they've got way more than they need and somebody else is starving. Against: they worked for it, so it should be up to them.",
      "Yes because a lot of it is luck, like being born into a rich family, so it's only fair to share. No because if you have to give then it isn't really giving, they pay tax already.",
      "You could say that if you can save a child's life for the price of a pizza you'd be wrong not to. But others would say handouts make people rely on them, and it'd be better to give them jobs.",
    ],
    bad: [
      "For: poor people have a duty to give to the rich, because big houses cost a lot. Against: rich people might not want any more money.",
      "One argument for this is that I agree with it, and one argument against this is that some people do not agree with it.",
      "The richest people in the world own companies like Amazon. In many countries the gap between the rich and the poor is getting bigger.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Wrongdoers should always be forgiven.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: Jesus said to forgive seventy times seven, so Christians think you should never stop forgiving. Against: if they know they'll be forgiven they might just do it again.",
      "If you don't forgive you stay angry for ever and it only hurts you, that's why Buddhists try to let go of anger. But some things are so bad, like killing a child, that nobody should ask the parents to forgive it.",
      "People can change and they need a chance to start again, that speaks for it. Against it you could say they've got to be sorry first. In Judaism you're supposed to go to the person you hurt and make it right before you can be forgiven, you can't just get it for free.",
    ],
    bad: [
      "For: wrongdoers have done something wrong. Against: they have done something that was not right. Religions also know the difference between right and wrong.",
      "In Britain people who commit a crime can go to prison. The judge decides how long they have to stay there, and some of them are let out early.",
      "I can see both sides of this statement. One side has an argument for it and the other side has an argument against it, and many religions have something to say about it too.",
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
    skill: "separating-mixtures",
    question: "Sand has fallen into salt. Explain how you can get clean, dry salt back.",
    good: [
      "Put it all in water and stir so the salt disolves. Pour it through filter paper, the sand stays behind. Then leave the water somewhere warm till it dries up and there's salt left.",
      "mix it with water until the salt has gone into it, filter the sand out, boil the water off",
      "The trick is that sand won't dissolve but salt will. So I'd stir it in warm water, catch the sand in a really fine cloth, then put the salty water on the windowsill until all the water has gone into the air.",
    ],
    bad: [
      "Stir it in water. The sand dissolves and the salt gets stuck on the filter paper, so you can scrape the salt off and it is clean.",
      "Hold a strong magnet over it. The salt sticks to the magnet because it is a mineral, and the sand stays on the table.",
      "Sand and salt are a mixture, and mixtures can be separated because they are not joined together. You have to choose the right way to do it and be careful.",
    ],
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
    skill: "sun-earth-and-moon",
    question: "Somebody says",
    good: [
      "Children in New Zealand have their summer holidays at Christmas, and they live on the same planet as we do.",
    ],
    bad: ["In summer the Sun comes a little nearer to the Earth, not the Earth to the Sun."],
  },
  {
    skill: "sun-earth-and-moon",
    question:
      "Somebody says that it is summer when the Earth is nearest to the Sun. Explain why that cannot be right.",
    good: [
      "Because in Australia its winter when we have summer, and we are all on the same Earth so we're the same distance away.",
      "If that was true the whole world would have summer at the same time, but it doesn't. Its because the Earth leans over.",
      "We are actually closest in January and thats when its freezing here! Its really about which half is tipped towards the sun.",
    ],
    bad: [
      "That cannot be right because the Sun moves round the Earth, so it is always just as near.",
      "It can't be right because summer comes when the Sun burns hotter, and in winter the Sun burns less.",
      "The Earth takes one year to go round the Sun, and in a year there are four seasons: spring, summer, autumn and winter.",
    ],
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
    skill: "the-rock-cycle",
    question:
      "Granite has large crystals and basalt has small ones, though both come from molten rock. Explain why.",
    good: [
      "Granite cools slowly deep down so the crystals have ages to grow. Basalt comes out of a volcano and goes hard fast.",
      "slow cooling = big crystals, and basalt cooled quickly on the surface",
      "Lava hits the air or the sea and sets before the crystals get anywhere, thats basalt. But magma thats stuck underground stays hot for thousands of years so in granite they had time to get big.",
    ],
    bad: [
      "Granite cooled quickly at the surface, so its crystals had to grow large, and basalt cooled slowly deep underground, so its crystals stayed small.",
      "Granite had more layers of rock on top of it, and the pressure squashed its small crystals together into large ones.",
      "Granite and basalt are both igneous rocks. Igneous rocks form when molten rock turns solid, and they are very hard.",
    ],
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
    skill: "variables-and-conclusions",
    question: "Plan a fair test to find out which of three paper towels soaks up the most water.",
    good: [
      "Cut a square the same size from each towel. Dip each one in 100 ml of water for 10 seconds, take it out and see how much water is left in the beaker. The one with the least left soaked up the most. Do it three times each and take the average.",
      "weigh each towel dry, put it in water for 20 secs, let it drip for 5, weigh it again. The difference is the water. Same size pieces, same time and same amount of water for all of them, and repeat it to check",
      "I'd spill the same amount of water (say 50ml) on a tray and put one towel on, then squeeze it out into a measuring cylinder and write down how much. Then the same with the other two. The only thing that's different is the brand, the pieces have to be the same size and left on for the same time. I'd do it all again twice in case I messed up.",
    ],
    bad: [
      "I would ask everybody in the class which paper towel they like best and which one is the most expensive, and then draw a bar chart of the answers.",
      "Take a big piece of the first towel, a medium piece of the second and a tiny piece of the third. Put one in juice, one in hot water and one in milk, and look at them.",
      "I would plan a fair test in which everything is fair, and I would make sure that it is reliable and accurate. Then I would write a conclusion about the paper towels.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a beach in winter, so that the reader feels that they are there.",
    good: [
      "The wind slaps my cheeks and throws sand in my eyes. There are no ice creams and no buckets, only a long line of black seaweed that stinks of old fish. The waves crash down like falling walls. My fingers are so cold that they feel like somebody else's. Far away one gull screams.",
      "Nobody is here. The little café has got its shutters down and the sign creaks. Grey sea, grey sky, you can't see where one stops and the other starts. I lick my lips and they taste of salt. Frost crunches on the sand under my wellies like cornflakes.",
      "You pull your hat down but the cold creeps in anyway, down your neck and up your sleeves. The sea growls and drags the pebbles back with a long rattle. A forgoten red spade sticks out of the wet sand like a flag. You can smell salt and rain. It feels like the end of the world, and its all yours.",
    ],
    bad: [
      "My description is about a beach in winter. It has got similes and personification in it, and when you read it you will feel that you are there.",
      "Most people go to the beach in summer because it is warm and they can swim. In winter the hotels are cheaper and many of them are closed.",
      "We went to Spain in the summer holidays. We stayed in a hotel for two weeks and my brother got sunburnt.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a busy market, so that the reader feels that they are there.",
    good: [
      '"Three for a pound! Three for a pound!" The shouting bounces off the walls. I squeeze between big coats and bumping bags. Oranges are piled up like little suns, and the smell of frying onions makes my tummy rumble. Somebody treads on my toe. A slimy fish stares at me from the ice.',
      "Everywhere you look there are legs. You hold on tight to Grandma's hand. It smells of warm bread, then cheese, then wet dog. Coins clink, babies cry, a man sings about his potatoes. The silk scarfs tickle your face as you go past, soft as feathers.",
      "The market is buzzing like a bee hive that somebody kicked. Spices burn in my nose, red and yellow in heaps like tiny volcanos. A chicken squawks, a scooter beeps and everyone is talking at the same time. I bite into a hot samosa and the oil runs down my chin. I never want to go home.",
    ],
    bad: [
      "In this description I describe a busy market. I use my senses and interesting adjectives so that the reader feels that they are really there.",
      "Markets are useful because farmers can sell their food there. In our town the market is on Saturdays from eight until one o'clock.",
      "If you want to describe a busy market, write about the noises and the smells. Do not forget to start your sentences in different ways.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe an empty school, so that the reader feels that they are there.",
    good: [
      "My footsteps go clack, clack, clack down the long corridor and nobody tells me not to run. The coat pegs are bare like little bony fingers. It smells of floor polish and old bananas. In my classroom a chair is still tipped back, as if somebody had just got up, but there is only the clock ticking.",
      "It is so quiet that you can hear the tap dripping in the toilets. Dust is dancing in the sunshine over the empty tables. You push the hall door and it groans. There is a lost glove on the floor, cold and lonely. You want to shout hello but your afraid that somebody will anser.",
      "Silence. No bell, no shouting, no trainers squeaking. The playground lies there like a big grey sea with no boats on it. I press my nose on the cold window and see last weeks paintings curling off the wall. Even the hamster cage is empty. The whole building is holding its breath until Monday.",
    ],
    bad: [
      "I will describe an empty school so that the reader feels that they are there. I will use lots of adjectives and similes and all five senses, and it will be very spooky.",
      "Schools are empty in the holidays, about thirteen weeks a year. Then the cleaners come and the caretaker mends things that are broken.",
      "To describe an empty school you have to think about what you can see, hear and smell there. You should also use good words and check your full stops.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to fly a kite. Write at least four steps.",
    good: [
      "1. Go to a big field on a windy day. 2. Stand with your back to the wind. 3. Hold the kite up and let go. 4. Let the string out bit by bit. 5. Pull it if the kite starts to fall.",
      "First find a place with no trees. Then ask a friend to hold the kite. Next run with the string until the kite goes up. Last of all hold on tight and let out more string.",
      "Wait for some wind. Unroll a bit of string. Throw the kite up in the air and run fast. When its flying stop running and let more string go. Dont fly it near wires!",
    ],
    bad: [
      "Kites are made of paper or cloth and thin sticks. People in China made the first kites a very long time ago.",
      "To fly a kite you have to do all the steps very carefully from the first one to the last one, and then you have done it.",
      "My kite is red and it has a long tail. It was up really high at the beach and I was so happy.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to play hide and seek. Write at least four steps.",
    good: [
      "1. Choose who is it. 2. Close your eyes and count to 20 while the others hide. 3. Shout Ready or not! 4. Look for everybody. 5. The last one you find is the winner.",
      "First pick a seeker. Next run and hide while they count. Then keep really quiet and don't giggle. When they find you, help them look for the others.",
      "If you are it, stand by the wall and shut your eyes. Count to thirty so everybody can hide. Then go and look for your frends. When you have found them all swap over.",
    ],
    bad: [
      "Hide and seek is my favourite game because it is so exciting. I like it more than football and my cousins like it too.",
      "This is how to play hide and seek. Just play it the normal way, everyone knows the rules and it is easy.",
      "Yesterday I was behind the curtain and Sam did not see me, so I won and he was sad.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to wash your hands. Write at least four steps.",
    good: [
      "1. Turn the tap on. 2. Wet your hands. 3. Rub them with soap, do between your fingers too. 4. Rinse the bubbles off. 5. Dry them on a towel.",
      "First put your hands under the tap. Next get some soap and rub it all over. Then wash the soap off. After that dry your hands and turn off the tap.",
      "You need soap and water.\n1 wet your hands\n2 put soap on\n3 scrub them while you sing happy birthday 2 times\n4 rinse them\n5 shake them and dry them",
    ],
    bad: [
      "I always wash my hands before lunch because there are germs on them, and germs can make you poorly.",
      "These are my instructions for how to wash your hands. There are four steps and you have to do them all in the right order.",
      "Yesterday my hands were dirty because I was playing in the mud, and Mum was cross with me.",
    ],
  },
  {
    skill: "writing-letters",
    question: "Write a formal letter to the council, to ask for a safe crossing near your school.",
    good: [
      "Dear Sir or Madam,\nI am writing to ask you for a zebra crossing on Mill Road, next to Oakfield School. Every morning about a hundred children have to cross there and the cars go much too fast. Last month a boy in Year 2 was nearly knocked over. A crossing would keep us safe, and more children could walk to school instead of coming by car. Please could somebody come and have a look at half past eight?\nThank you for reading my letter.\nYours faithfully,\nAmira Khan",
      "Dear Council,\nMy name is Jack Dobson and I am a pupil at St Mary's Primary. I would like to request a safe crossing outside our gate. The road is very busy, and parked vans mean you can't see what is coming. My little sister is only five and she is frightened of it. I understand that it costs money, but it would cost less than an accident. I would be grateful if you could reply.\nYours faithfully,\nJack Dobson",
      "12 Hill Street\n4th May\n\nDear Sir or Madam,\n\nI'm writing on behalf of Class 5 because we would like a crossing with lights in front of our school. We counted the cars on Tuesday and there were 214 in half an hour! The lollipop lady has retired, so now there is nobody to stop the trafic. Old people who go to the post office would be glad of it aswell. We hope very much that you will help us.\n\nYours faithfully,\nPriya Nair",
    ],
    bad: [
      "A formal letter to the council must be polite. It begins with Dear Sir or Madam and it ends with Yours faithfully, and you must not use slang in it.",
      "The council is a group of people who are chosen in an election. They look after the parks, the roads and the rubbish bins in a town.",
      "I would write the council a formal letter and ask them for a safe crossing near my school. I would give them good reasons and then I would finish it properly.",
    ],
  },
  {
    skill: "writing-letters",
    question:
      "Write a formal letter to the manager of a museum, Mr Reed, to thank him for a visit.",
    good: [
      "Dear Mr Reed,\nI am writing to thank you for letting our class visit your museum last Thursday. My favourite part was the Roman kitchen, where we were allowed to grind the corn ourselves. It was much harder than it looked! Your guide, Mrs Bell, answered all our questions, even the silly ones. Since then we have built our own Roman villa out of cardboard. I hope that we can come again next year.\nYours sincerely,\nGrace Obi",
      "Dear Mr Reed,\nThank you very much for our visit on 3rd March. I had never seen a real dinosaur bone before and I didn't know that you could tell from the teeth what it ate. It was kind of you to open early for us, and to find my friend's lost lunch box. I have told my parents about it and we are coming back on Sunday.\nYours sincerely,\nTom Hargreaves",
      "Dear Mr Reed,\n\nOn behalf of Class 5 I would like to thank you for the wonderful day at your museum. We all enjoyed the old toys, and when you wound up the tin monkey everybody laughed. I learnt that children my age used to work in factorys, which made me think. We are writing a book about it now and we will send you a copy.\n\nWith many thanks,\nyours sincerely,\nSana Malik",
    ],
    bad: [
      "Museums are places where old and precious things are kept. People can go there and look at them, but you are not allowed to touch anything.",
      "To thank the manager of a museum you need a formal letter. You have to write his name correctly, and you put Yours sincerely because you know his name.",
      "I would thank Mr Reed in my letter in a formal and polite way. I would say what the visit was like and then I would sign it.",
    ],
  },
  {
    skill: "writing-letters",
    question: "Write a formal letter to your head teacher, Mrs Lane, to ask for a new club.",
    good: [
      "Dear Mrs Lane,\nI am writing to ask if we could have a chess club on Wednesdays after school. Lots of children in Year 5 already play at lunch time, but there are only two boards and it is noisy. Chess helps you to think and to lose without getting cross. Mr Patel has said that he would look after us, and my uncle can give us six old sets for free. I hope that you will say yes.\nYours sincerely,\nDaniel Moss",
      "Dear Mrs Lane,\nPlease may we start a gardening club? There is a patch behind the bike shed where only nettles grow. We could grow beans and strawberries there and sell them at the summer fair to pay for the seeds. It would be good for the children who don't like football, because they have nothing to do at break. Twelve people have signed my list, which I have put in the envelope. Thank you for thinking about it.\nYours sincerely,\nElla Wright",
      "Dear Mrs Lane,\n\nMy name is Omar and I'm in 5B. I would like to suggest a cooking club. Many of us have to make our own tea when our parents are working, and we only know how to make toast. We could use the kitchen on Fridays when lunch is finished. We would clean everything up, I promise. Could I come and talk to you about it one day next week?\n\nYours sincerly,\nOmar Aziz",
    ],
    bad: [
      "Mrs Lane is our head teacher. She is very nice and she has an office next to the hall, and she started at our school three years ago.",
      "In my formal letter I am going to ask Mrs Lane for a new club. It will have an introduction, some paragraphs with reasons and a polite ending.",
      "Clubs are after school and you need a note from your parents. Some clubs cost money and some clubs are free, and they finish at half past four.",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a dog. Use the word “because”.",
    good: [
      "The dog barks because he wants a walk.",
      "My dog is wet because he jumpt in the pond.",
      "I love my dog because he licks my face.",
    ],
    bad: [
      "because dog the because woof",
      "the dog is what my sentence is about and because is my word",
      "i can see a red bus",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a friend. Use the word “because”.",
    good: [
      "I like Ben because he is funny.",
      "My frend Mia is nice because she shares her sweets.",
      "I was happy because my best friend came to play.",
    ],
    bad: [
      "friend because because my friend",
      "a sentence about a friend with the word because",
      "i had pizza for tea",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a lost sock. Use the word “because”.",
    good: [
      "I was sad because my sock was lost.",
      "I have one cold foot because I lost my sock.",
      "Dad can not find his sock because the dog hid it.",
    ],
    bad: [
      "because a lost sock because the",
      "i am going to write about the lost sock and i will use because",
      "my teacher has a blue car",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a monster. Use the word “but”.",
    good: [
      "The monster is big but he is kind.",
      "I saw a monster but it ran away from me!",
      "My monster has ten eyes but it cant see me.",
    ],
    bad: [
      "monster but big but monster the",
      "a sentence with a monster and with the word but",
      "we went to the shop",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a train. Use the word “so”.",
    good: [
      "The train was late so we had to wait.",
      "I love trains so Nan took me on one.",
      "It is a long way to the sea so we went on the trane.",
    ],
    bad: [
      "so train so the so fast",
      "one sentence about a train and it uses the word so",
      "my cat is called fluff",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about your breakfast. Use the word “but”.",
    good: [
      "I like eggs but I had toast for breakfast.",
      "My brekfast was yummy but it was too hot.",
      "I wanted pancakes for breakfast but Mummy said no.",
    ],
    bad: [
      "breakfast but my but",
      "now i write a sentence about my breakfast and i use but",
      "the moon is in the sky",
    ],
  },
];
