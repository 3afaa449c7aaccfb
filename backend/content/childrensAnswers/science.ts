import type { AnsweredQuestion } from "./types.ts";

export const SCIENCE_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "every-way-to-answer",
    question: "Why do you see lightning before you hear the thunder?",
    good: [
      "The light gets to you straight away but the sound takes longer because it is slower.",
      "Because light is much faster than sound so you see the flash first and hear the bang after.",
      "You see the lightning first as light travells really fast. The noise of the thunder comes later because sound goes slow.",
      "Sound moves slower than light does, so the rumble reaches my ears after the flash has reached my eyes.",
    ],
    bad: [
      "You see lightning before you hear the thunder.",
      "lightning thunder light sound fast slow eyes ears",
      "Because sound is faster than light so the thunder gets to you first.",
      "Because lightning is dangerous and you should stay inside when there is a storm.",
    ],
  },
  {
    skill: "from-flower-to-seed",
    question: "Dandelion seeds have a parachute of fine hairs. Explain how this helps the plant.",
    good: [
      "The wind can carry the seed a long way so it grows somewhere with more space.",
      "The hairs make the seed float in the air and it gets blown far away from the parent plant.",
      "It lets the seeds fly off in the breeze. Then the new dandelions dont have to fight with the old one for light and water.",
      "so the seeds can land in new places far away, because the wind picks them up like a little parachute",
    ],
    bad: [
      "Dandelion seeds have a parachute of fine hairs and this helps the plant.",
      "wind, far, seeds, space, light, water, parachute, parent, new, place, blow, carry",
      "The hairs stop the wind from blowing the seeds away, so they stay close to the parent plant.",
      "Dandelions are yellow and you can tell the time by blowing them, my gran showed me.",
    ],
  },
  {
    skill: "from-flower-to-seed",
    question: "Explain how a bee helps a plant to make seeds.",
    good: [
      "The bee gets pollen on its body when it drinks nectar and then it rubs off on the next flower, so the plant can make seeds.",
      "Bees take pollen from one flower to another flower. This is called pollination and after that the seeds start to grow.",
      "When a bee lands on a flower the polen sticks to its hairy legs. It flies to another flower and some of the pollen falls off there and then it can make seeds.",
      "The next flower gets pollen from the first one because the bee carrys it there on its fur, which means the flower gets fertilised.",
    ],
    bad: [
      "A bee helps a plant to make seeds by helping the plant to make the seeds it needs.",
      "bee pollen flower nectar carries another flower seeds pollination fertilise stigma anther petal legs fur",
      "The bee does not carry pollen from one flower to another, it eats the seeds and takes them to the hive.",
      "Bees live in a hive with a queen and they make honey, which I like on my toast in the morning.",
    ],
  },
  {
    skill: "food-webs",
    question:
      "In a wood, hawks eat small birds, and small birds eat caterpillars. Caterpillars eat oak leaves. One year most of the small birds die. Predict what happens to the caterpillars and to the oak leaves, and explain why.",
    good: [
      "There will be more caterpillars as nothing is eating them. So there will be less leaves because more caterpillars are munching them.",
      "The caterpillar number goes up because the small birds arent there to eat them, and then the oak leaves get eaten more so they go down.",
      "The oak leaves will dissapear because there are loads more caterpillars eating them. There are more caterpillars because not many birds are left to eat them.",
      "Caterpillars will increase since they have fewer predators. The leaves will decrease because more caterpillars means more of them get eaten.",
    ],
    bad: [
      "In a wood, hawks eat small birds, and small birds eat caterpillars. Caterpillars eat oak leaves. One year most of the small birds die.",
      "caterpillars more increase oak leaves fewer decrease because small birds eaten predator hawks food chain less up down",
      "The caterpillars will go down because there are fewer small birds, and so the oak leaves will go up and there will be more of them.",
      "Somebody should put up some nesting boxes so that the small birds can come back, and people could feed them in the winter too.",
    ],
  },
  {
    skill: "food-webs",
    question: "Explain why a field of grass can feed many rabbits but only a few foxes.",
    good: [
      "Most of the energy the rabbits get from grass is used up for moving and keeping warm, so there isn't much left for foxes.",
      "At every step of the food chain energy gets lost, so only a little is passed on to the foxes.",
      "because the rabits use most of there energy running about and staying warm and only some of it goes to the fox when it eats them",
      "Only about a tenth of the energy gets to the next level. The foxes are at the top so there is less energy for them and only a few can live there.",
    ],
    bad: [
      "A field of grass can feed many rabbits but it can only feed a few foxes, because it is a field of grass.",
      "energy lost heat movement food chain ten percent passed on less foxes rabbits grass level trophic few many",
      "Energy is gained at every step, so the foxes get more energy than the rabbits and none of it is lost.",
      "Foxes are very clever and they hunt mostly at night, while rabbits live in burrows and have lots of babies in the spring.",
    ],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain two ways in which a polar bear is suited to life in the Arctic.",
    good: [
      "It has thick fur to keep it warm, and white fur so the seals can't see it coming on the snow.",
      "A polar bear has a layer of fat under its skin which keeps the cold out. It also has big paws so it doesn't sink in the snow.",
      "They are white so they are camoflaged when they hunt. They have really thick fur so they dont freeze.",
      "The blubber keeps it warm in the icy water and its wide feet spread its weight out so it can walk on the ice.",
    ],
    bad: [
      "There are two ways in which a polar bear is suited to life in the Arctic, and they help it to live in the Arctic.",
      "thick fur, white, camouflage, blubber, fat, big paws, warm, snow, ice, claws, small ears, seals, hunt, insulation, grip",
      "Its thin fur lets the heat out and its white coat does not hide it in the snow, so seals always see it.",
      "Polar bears are my favourite animal and I saw one on a programme where it was looking after its two little cubs.",
    ],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain how a cactus is suited to the desert.",
    good: [
      "It saves water in its thick stem and the spikes stop animals eating it.",
      "Cactuses have spines instead of leaves so they lose less water. They also have long roots to find water.",
      "It has a fat stem that stores water for when it doesnt rain and its roots spread out wide to soak up lots of rain.",
      "The spines protect it from thirsty animals, and water is kept inside the stem for the dry months.",
    ],
    bad: [
      "A cactus is suited to the desert and this is how it is suited to the desert.",
      "spines, stem, stores water, long roots, waxy skin, less water lost, dry, hot, animals, protect",
      "It has big flat leaves so that it loses lots of water, and it does not store any water in its stem.",
      "The desert is very hot in the day and cold at night, and camels live there with people who travel.",
    ],
  },
  {
    skill: "animal-and-plant-cells",
    question:
      "Compare a plant cell with an animal cell. Give two things that both have, and two that only the plant cell has.",
    good: [
      "Both have a nucleus and cytoplasm. Only the plant cell has a cell wall and chloroplasts.",
      "Plant cells have a cell wall and a vacuole but animal cells dont. They both have a nucleus and a membrane.",
      "They've each got a nucleas and a cell membrane. Chloroplasts and a cell wall are just in the plant one.",
      "The things that are in both are the membrane and mitochondria. An animal cell hasn't got chloroplasts or a big vacuole like the plant has.",
    ],
    bad: [
      "Compare a plant cell with an animal cell. Both have two things and only the plant cell has two.",
      "nucleus cytoplasm membrane cell wall chloroplast vacuole both only plant animal cell mitochondria",
      "Only the plant cell has a nucleus and cytoplasm. Both of them have a cell wall and chloroplasts.",
      "Plants are green and grow in soil but animals can move about and they have to find food to eat.",
    ],
  },
  {
    skill: "photosynthesis",
    question: "Explain why nearly all animals depend on photosynthesis.",
    good: [
      "Plants use photosynthesis to make their food and then animals eat the plants, or eat animals that ate plants.",
      "Photosynthesis makes the oxygen that animals breathe, and it makes the food at the start of every food chain.",
      "without it there would be no plants so the animals that eat plants would starve and then the ones that eat them would too",
      "Animals need oxigen to breath and plants give it out when they photosynthesise. We also eat the plants.",
    ],
    bad: [
      "Nearly all animals depend on photosynthesis because photosynthesis is something that nearly all animals depend on to live.",
      "photosynthesis food chain oxygen plants glucose animals eat energy sunlight producers breathe carbon dioxide water herbivores carnivores",
      "Animals make their own food by photosynthesis in their skin, so they do not need plants or the oxygen from plants at all.",
      "Most animals have a heart and lungs, and many of them sleep at night and look after their young in the spring.",
    ],
  },
  {
    skill: "dna-to-protein",
    question: "Describe how a protein is made at a ribosome, starting from the mRNA.",
    good: [
      "The ribosome attaches to the mRNA and reads it three bases at a time. Each codon matches the anticodon on a tRNA, which brings an amino acid. The amino acids are joined by peptide bonds to make a chain.",
      "tRNA molecules carry amino acids to the ribosome. Their anticodons pair up with the codons on the mRNA, so the amino acids come in the right order. Peptide bonds form between them and the chain grows until there is a stop codon.",
      "First the mRNA goes into the ribosome. Every three bases is a codon and codes for one amino acid. The tRNA with the complimentary anticodon brings the right amino acid and it gets joined onto the last one with a peptide bond, making a polypeptide.",
      "The mRNA is read in triplets by the ribosome as it moves along. For each triplet a transfer RNA with the matching bases turns up carrying its specific amino acid. Amino acids get linked together into a long chain which then folds up into the protein.",
    ],
    bad: [
      "A protein is made at a ribosome, starting from the mRNA. The mRNA starts and then the protein is made at the ribosome, and that is how a protein is made at a ribosome from the mRNA.",
      "ribosome mRNA codon anticodon tRNA amino acid peptide bond polypeptide chain stop codon translation triplet bases start codon complementary base pairing order folds protein nucleus transcription enzyme DNA sequence specific",
      "The mRNA is made from amino acids at the ribosome. The protein is copied into codons and the tRNA takes amino acids away from the chain, so that no peptide bonds are formed and the order does not matter.",
      "Proteins are an important part of a healthy diet. You find them in meat, fish, eggs and beans, and athletes often eat more of them because they help the muscles to grow and to repair after training.",
    ],
  },
  {
    skill: "allele-frequencies",
    question:
      "An antibiotic is used for years in a hospital. Explain how the allele for resistance becomes more common in the bacteria there.",
    good: [
      "Some bacteria already have a mutation that makes them resistant. The antibiotic kills the others but these survive and reproduce, passing the allele on, so after many generations most have it.",
      "The antibiotic is a selection pressure. Bacteria without the resistance allele die and the resistant ones live and multiply, so their offspring get the allele and its frequency goes up.",
      "A random mutation gives a few of the bacteria resistance. When the antibiotic is used only those few survive. They have less competition so they breed quickly and hand down the resistence gene to there offspring.",
      "Over time more of the bacteria carry it, because the resistant ones are the ones that don't get killed. They divide and pass on the allele, while the non resistant ones die out. It started with a chance mutation.",
    ],
    bad: [
      "An antibiotic is used for years in a hospital, and the allele for resistance becomes more common in the bacteria there because the antibiotic is used for years in the hospital.",
      "mutation allele resistance antibiotic selection pressure survive reproduce pass on offspring frequency increases generations natural selection advantage bacteria die competition random variation population evolution gene pool common hospital",
      "The antibiotic makes the bacteria want to become resistant, so each one changes its own genes on purpose. The resistant bacteria die first and the others survive and reproduce, so the allele becomes rarer.",
      "Hospitals should be cleaned every day, and visitors ought to wash their hands when they come in and when they leave. Nurses wear gloves, and the windows should be opened to let in fresh air.",
    ],
  },
  {
    skill: "separating-mixtures",
    question: "Sand has fallen into salt. Explain how you can get clean, dry salt back.",
    good: [
      "Put it in water and stir so the salt disolves. Then pour it through filter paper to catch the sand, and let the water evaporate so the salt is left.",
      "You add water and the salt dissolves but the sand doesn't. You filter it. Then you heat the salty water until the water is gone and there is dry salt.",
      "Mix it with warm water, then sieve out the sand with a coffee filter. Leave the salty water on a sunny windowsill till it dries up and you get the salt back.",
      "To get the salt back at the end you boil off the water. Before that you have to filter the sand out, and before that you dissolve the salt in water.",
    ],
    bad: [
      "Sand has fallen into salt. You can get clean, dry salt back if you get the sand out of the salt so it is clean and dry.",
      "dissolve, water, filter, evaporate, salt, sand, filter paper, heat, crystals, stir, funnel, beaker, solution, dry, residue, filtrate, evaporating basin, boil",
      "The sand dissolves in the water and the salt does not, so you filter out the salt. Do not evaporate anything, because that makes it wet.",
      "You could go to the shop and buy some new salt because it is not very expensive and then you would have clean salt again.",
    ],
  },
  {
    skill: "changes-that-last",
    question:
      "A bicycle stands in the rain all winter and goes rusty. Explain why, and say one way to prevent it.",
    good: [
      "The iron reacts with water and air and turns to rust. You could paint it to stop it.",
      "Rain and oxygen make the steel go rusty. Keep it in a shed so it stays dry.",
      "It went rusty becuase the metal got wet for a long time. You can put oil on the chain to keep the water out.",
      "You could cover it up with a plastic sheet. It rusted because iron rusts when there is water and oxygen on it.",
    ],
    bad: [
      "A bicycle stands in the rain all winter and goes rusty and there is one way to prevent it.",
      "rust iron water oxygen air paint oil dry shed cover metal rain steel",
      "The bike rusted because it was too dry, and you can prevent it by keeping it wet all the time.",
      "I ride my bicycle to school every day and I always wear my helmet and my lights.",
    ],
  },
  {
    skill: "changes-that-last",
    question: "Explain why melting chocolate can be undone, but baking a cake cannot.",
    good: [
      "Melted chocolate goes hard again when it cools down, but the cake has turned into something new and you can't get the eggs and flour back.",
      "When you melt chocolate it's still chocolate so you can set it again. Baking makes a new substance and that can't be changed back.",
      "Because melting is a reversable change and baking is irreversible, you can freeze the chocolate but you cant unbake a cake.",
      "You cant turn a cake back into the mixture because a chemical reaction happened. Chocolate just changes from solid to liquid and it can go solid again if you put it somewhere cold.",
    ],
    bad: [
      "Melting chocolate can be undone, but baking a cake cannot be undone, and this is why melting chocolate can be undone.",
      "reversible irreversible new substance cool solid liquid melt bake chemical change physical change chocolate cake eggs flour",
      "Baking a cake is reversible because you can get the eggs back, but melted chocolate can never go hard again.",
      "Chocolate cake is the best kind of cake and my mum makes it for my birthday with candles on the top.",
    ],
  },
  {
    skill: "acids-and-alkalis",
    question:
      "Indigestion tablets hold a weak alkali. Explain how they help when there is too much acid in the stomach.",
    good: [
      "The alkali neutralises the acid so your tummy stops hurting.",
      "It cancels out some of the acid in your stomach and makes it more neutral.",
      "Alkalis are the oposite of acids so when they mix they neutralize and there is less acid left.",
      "There's less acid afterwards because the tablet reacts with it and makes salt and water.",
    ],
    bad: [
      "Indigestion tablets hold a weak alkali and they help when there is too much acid in the stomach.",
      "alkali neutralise acid stomach neutral pH weak tablet salt water reaction less",
      "The alkali makes the stomach more acidic, so there is more acid than there was before.",
      "You should see a doctor if your stomach hurts a lot, and you should not eat too fast.",
    ],
  },
  {
    skill: "ph-and-equilibrium",
    question:
      "Ammonia is made at about 450 °C, although a lower temperature would give a higher yield. Explain why.",
    good: [
      "At a low temperature the reaction would be too slow, so 450 is a compromise between a good rate and a good yield.",
      "The reaction is exothermic so cold gives more ammonia, but the rate would be much too slow to be useful. They pick a middle temperature as a compromise.",
      "They need it to go fast enough to make money. If it was cooler you would get more ammonia in the end but it would take ages, so 450 is a trade off.",
      "Its a comprimise: a higher temperature speeds up the reaction because particles have more energy and collide more often, even though the equilibrium shifts back and you get a bit less.",
    ],
    bad: [
      "Ammonia is made at about 450 °C, although a lower temperature would give a higher yield, because ammonia is made at about 450 °C and not lower.",
      "rate yield compromise exothermic equilibrium temperature faster slower collisions energy catalyst pressure iron ammonia nitrogen hydrogen Haber Le Chatelier particles activation",
      "A lower temperature would make the reaction much faster, but they do not want it to be fast, so there is no compromise between rate and yield at all.",
      "Ammonia has a strong smell and is used to make fertiliser, which farmers put on their fields to help the crops to grow in the spring.",
    ],
  },
  {
    skill: "brighter-bulbs",
    question: "You want to make a bulb in a circuit brighter. Explain two ways to do it.",
    good: [
      "Put in another battery or use fewer bulbs.",
      "You could add one more cell to the circuit. You could also take out the other bulb.",
      "Use a battery with more volts, or make the wires shorter so the electricity gets through easier.",
      "take one of the bulbs out so the others get more, and put an extra batery in",
    ],
    bad: [
      "You want to make a bulb in a circuit brighter and there are two ways to do it.",
      "battery, more cells, voltage, fewer bulbs, shorter wire, current, circuit, brighter, switch, power, volts, resistance",
      "Take away a battery and add two more bulbs and then the bulb will be much brighter.",
      "A bulb is made of glass and you have to be careful because it gets hot when it is on.",
    ],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute helps a person to land safely.",
    good: [
      "It catches the air and slows them down so they don't hit the ground hard.",
      "Air resistance pushes up on the parachute, so the person falls slower.",
      "The big parachute has lots of air pushing against it which makes you go down slowly and land softly.",
      "You land gently because the air under it pushs up and stops you falling so fast.",
    ],
    bad: [
      "A parachute helps a person to land safely because it is a parachute that helps the person.",
      "air resistance, slow, big surface, drag, gravity, fall, push up, safe, land, parachute, force, speed",
      "The parachute makes less air resistance so the person falls faster and lands more quickly.",
      "My uncle jumped out of an aeroplane once for charity and he said it was really scary but fun.",
    ],
  },
  {
    skill: "energy-and-power",
    question:
      "A swing is pushed once and then left alone. Describe how its energy changes until it stops.",
    good: [
      "At the top it has gravitational potential energy and this turns into kinetic energy as it swings down. Each time it goes less high because some energy goes to the air as heat, until it stops.",
      "The push gives it kinetic energy. When it goes up this changes into potential energy and back again when it comes down. Friction slowly takes the energy away as heat so it stops.",
      "It keeps swapping between movement energy at the bottom and height energy at the top. Air resistance and friction waste some as heat every swing so in the end theres none left.",
      "All the energy ends up in the surroundings as thermal energy because of friction at the chains. Before that it goes from kinetic to gravitational potential and back, over and over.",
    ],
    bad: [
      "A swing is pushed once and then left alone. Its energy changes until it stops, and when it stops the energy has changed, because the swing was pushed once and left alone.",
      "kinetic gravitational potential heat thermal friction air resistance swing top bottom transferred dissipated surroundings stops energy push height speed movement conserved lost wasted store pathway sound work done",
      "The swing has most kinetic energy at the very top and most potential energy at the bottom. Friction gives it extra energy every time, so it swings higher and higher and no energy is lost as heat.",
      "Swings are found in most parks. You should hold on to the chains with both hands, and little children should use the seats with a bar so that they do not fall off and hurt themselves.",
    ],
  },
  {
    skill: "photons",
    question: "Explain why there is a threshold frequency in the photoelectric effect.",
    good: [
      "Light comes in photons and each photon gives its energy to one electron. The energy depends on the frequency. An electron needs a minimum energy, the work function, to escape, so below a certain frequency no photon has enough.",
      "One photon is absorbed by one electron. Photon energy is hf, so if the frequency is too low hf is smaller than the work function and the electron can't leave the metal, no matter how bright the light is.",
      "To get out of the metal an electron has to be given at least the work function. It only gets energy from a single photon, it cant save up from several. Since E = hf the frequency has to be above a certain value for this to happen.",
      "The threshold is where the photon energy equals the work function of the metal. Photons with lower frequency have less energy then that, so electrons stay put. More intensity just means more photons but each one still hasnt got enough and it's one photon per electron.",
    ],
    bad: [
      "There is a threshold frequency in the photoelectric effect. The photoelectric effect has a threshold frequency and this is why there is a threshold frequency in the photoelectric effect, because it is the threshold frequency.",
      "photon electron work function frequency energy hf Planck constant threshold one to one interaction metal surface emitted minimum energy intensity kinetic energy absorbed released quantum light wave particle duality escape brightness wavelength potential",
      "An electron saves up energy from many photons until it can escape, so the frequency does not matter. Photon energy does not depend on frequency, and bright red light always works better than dim ultraviolet light.",
      "Solar panels turn sunlight into electricity and are put on the roofs of houses. They work best when they face south, and they need to be cleaned now and then because dust and leaves make them work less well.",
    ],
  },
  {
    skill: "sun-earth-and-moon",
    question:
      "Somebody says that it is summer when the Earth is nearest to the Sun. Explain why that cannot be right.",
    good: [
      "It is winter in Australia when it's summer here, and both are the same distance from the sun, so it can't be that.",
      "Seasons happen because the Earth is tilted, not because of how near it is to the Sun.",
      "The earth is actually closest to the sun in January and its winter here then so that can't be right.",
      "If that was true then the whole world would have summer at the same time, but when we have summer the south half has winter.",
    ],
    bad: [
      "Somebody says that it is summer when the Earth is nearest to the Sun, but that cannot be right.",
      "tilt axis seasons summer winter January Australia hemisphere distance Sun nearest Earth orbit year hot cold north south",
      "It is right because the Earth is nearer to the Sun in summer, and that makes it hot everywhere at the same time.",
      "In summer I like to go to the beach with my family and we have ice cream, and it stays light for a very long time.",
    ],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Explain why we have day and night.",
    good: [
      "The Earth spins round once a day. When our side faces the sun it's day and when we're turned away it's night.",
      "Because the earth turns, so half of it is in the light and the other half is dark.",
      "its night when we are on the side that isnt facing the sun, because the Earth is always spinning round",
      "The world rotates every 24 hours. The part pointing at the sun gets daylight and the other part gets night time.",
    ],
    bad: [
      "We have day and night because there is a day and then there is a night, and that is why we have day and night.",
      "Earth spins axis rotates 24 hours Sun light dark side facing day night turn away half orbit moon",
      "The Earth does not spin. The Sun goes round the Earth once every day, and that is what gives us day and night.",
      "At night you should go to bed early so that you are not tired at school, and in the day you can play outside.",
    ],
  },
  {
    skill: "the-rock-cycle",
    question:
      "Granite has large crystals and basalt has small ones, though both come from molten rock. Explain why.",
    good: [
      "Granite cooled slowly under the ground so the crystals had time to grow big. Basalt cooled quickly so its crystals are small.",
      "The lava that makes basalt comes out of a volcano and cools fast, so only tiny crystals form. Granite cools down slowly deep underground.",
      "Basalt has little crystals becuase it cooled down really quick on the surface. Granite took much longer to cool so the crystals grew larger.",
      "It depends how fast the rock cooled. The slower it cools the bigger the crystals, and granite was the slow one because it was inside the Earth.",
    ],
    bad: [
      "Granite has large crystals and basalt has small ones, though both come from molten rock, and that is why granite has large crystals.",
      "granite basalt cools slowly quickly large crystals small crystals underground surface magma lava time igneous volcano intrusive extrusive",
      "Granite cooled very quickly at the surface, so its crystals are large. Basalt cooled slowly deep underground, so its crystals are small.",
      "Granite is used for kitchen worktops because it is hard and looks nice, and it comes in lots of colours like pink and grey.",
    ],
  },
  {
    skill: "climate-change",
    question: "Explain how burning fossil fuels makes the Earth warmer.",
    good: [
      "Burning them gives off carbon dioxide, and this gas traps heat in the air so the Earth can't cool down as much.",
      "When coal and oil are burnt they release CO2. It is a greenhouse gas, so it stops heat escaping to space and the planet warms up.",
      "The gas from burning petrol and coal goes up into the atmosfere and acts like a blanket. It keeps the heat in so it gets hotter.",
      "Heat from the Sun can get in but less can get out, because there is more carbon dioxide in the atmosphere from burning fossil fuels.",
    ],
    bad: [
      "Burning fossil fuels makes the Earth warmer because when you burn fossil fuels the Earth gets warmer, and the more you burn the warmer the Earth gets.",
      "carbon dioxide greenhouse gas traps heat atmosphere fossil fuels coal oil gas burning temperature rises global warming blanket infrared radiation escape space",
      "Burning fossil fuels takes carbon dioxide out of the air, so less heat is trapped and more of it escapes. That is what makes the Earth warmer.",
      "Fossil fuels were made from plants and animals that died millions of years ago, and we get them out of the ground with big machines and drills.",
    ],
  },
  {
    skill: "climate-change",
    question:
      "Suggest two things that a school can do to cause less carbon dioxide, and explain one of them.",
    good: [
      "They could turn the lights off when nobody is in the room and get people to walk to school. Walking means fewer cars, so less petrol gets burned.",
      "Put solar panels on the roof and turn the heating down. Solar panels make electricity without burning coal or gas so less CO2 comes out.",
      "Kids could cycle insted of coming by car. They could also plant some trees becuase trees take in carbon dioxide.",
      "If the school switches off computers at night it uses less electricity, and less gas has to be burned to make it. It could also serve less meat at lunch.",
    ],
    bad: [
      "A school can do two things to cause less carbon dioxide, and one of them is that it can cause less carbon dioxide.",
      "solar panels lights off heating down walk cycle bus trees recycle less carbon dioxide less electricity fewer cars insulation",
      "Leave all the lights on at night and come to school by car, because driving takes carbon dioxide out of the air.",
      "The school should have longer breaks and better lunches, because then the children would be happier and would work harder in lessons.",
    ],
  },
  {
    skill: "lives-of-stars",
    question: "Explain what red-shift is and what it tells us about the universe.",
    good: [
      "Light from far galaxies is stretched to longer wavelengths, towards the red end. This shows that they are moving away from us, so the universe is expanding.",
      "Red-shift is when the wavelength of light gets longer because the galaxy is going away from us. Farther galaxies have more of it which tells us the universe is getting bigger.",
      "The universe is expanding. We know because the light from nearly all the galaxys looks redder than it should, as its waves got stretched while they move away.",
      "When something giving out light moves away from you, the light shifts to the red part of the spectrum. Almost every galaxy does this, so they're all moving apart and it all probably began with a Big Bang.",
    ],
    bad: [
      "Red-shift is red-shift and it tells us about the universe, because the universe has red-shift and that tells us what red-shift is about.",
      "red-shift wavelength longer stretched galaxies moving away universe expanding Big Bang light spectrum red end further faster distance Hubble Doppler",
      "Red-shift means that the wavelength gets shorter because galaxies are moving towards us, and so it tells us that the universe is shrinking and not expanding.",
      "The universe is very big and has lots of stars and planets in it, and one day people might travel to Mars and live there in special houses.",
    ],
  },
  {
    skill: "variables-and-conclusions",
    question: "Plan a fair test to find out which of three paper towels soaks up the most water.",
    good: [
      "Cut the three papers to the same size. Put each one in the same amount of water for 10 seconds, then measure how much water is left. Do it three times and see which soaked up most.",
      "Use the same sized piece of each paper and dip them for the same time. Squeeze the water into a measuring cylinder and read how much came out. The one with the most water is the best.",
      "Weigh each paper dry, dunk it in water for a minute, then weigh it again. The paper that got heaviest soaked up the most. Keep the size and the time the same for all of them to be fair. Repeat it to check.",
      "I would pour 50ml of water on a tray and put one sheet on it, then see how many ml are left after. Then I'd do the same with the other two brands. I must keep the amount of water and the size of the sheet the same.",
    ],
    bad: [
      "Plan a fair test to find out which of three paper towels soaks up the most water. This is a fair test to find out which of the three papers soaks up the most.",
      "same size same water same time measure repeat kitchen paper fair test variable change keep control measuring cylinder average independent dependent results table balance conclusion brands soak drip tray",
      "Use a big piece of one paper and a tiny piece of the others. Give each a different amount of water and a different time, and do not measure anything, because you can just guess the winner.",
      "Kitchen paper is very useful when you spill something. We always have some at home next to the sink, and my dad buys it in a pack of six because that is cheaper than buying just one.",
    ],
  },
  {
    skill: "heart-and-blood",
    question: "Explain why your heart beats faster when you run.",
    good: [
      "Your muscles need more oxygen when you run so your heart pumps blood faster to get it there.",
      "Because when you run your legs use up lots of energy, so the heart has to pump the blood round quicker to bring more oxygen.",
      "My muscels are working hard and they need oxygen and food from the blood, so my heart pumps more blood to them.",
      "The heart beats quicker to send more blood round the body, as the muscles want extra oxygen while you are running.",
    ],
    bad: [
      "Your heart beats faster when you run because when you run your heart beats faster than when you do not run.",
      "muscles oxygen blood pump faster energy heart run beats carbon dioxide lungs exercise more work pulse rate",
      "Your muscles need less oxygen when you run, so your heart pumps less blood to them and it can have a rest.",
      "Running is good for you and you should do it every day, and you should wear proper trainers so that your feet do not hurt.",
    ],
  },
  {
    skill: "heart-and-blood",
    question: "What does blood carry round your body? Name two things.",
    good: [
      "It takes oxygen and food to all the parts of your body.",
      "Blood moves things around the body. It brings oxygen to the muscles and takes away waste.",
      "The blood goes round and carrys oxygen and nutrients to where they are needed.",
      "carbon dioxide gets taken to the lungs by the blood and it delivers sugar to your cells",
    ],
    bad: [
      "Blood does things for your body and it carries two things for your body.",
      "oxygen, food, nutrients, waste, carbon dioxide, heat, water, hormones, cells, body, carries, blood",
      "Blood does not carry any oxygen or food, it just stays still inside your skin all day.",
      "If you cut your knee you should wash it and put a plaster on it so it gets better.",
    ],
  },
  {
    skill: "breathing",
    question: "Explain how the alveoli are suited to gas exchange.",
    good: [
      "There are millions of them so they have a huge surface area. Their walls are only one cell thick, so oxygen gets through quickly.",
      "The alveoli have thin walls and lots of blood capillaries round them, which means gases can diffuse fast.",
      "They've got a big surfice area and they are moist so oxygen can dissolve, plus the walls are really thin so it doesnt have far to go.",
      "Oxygen only has a short way to go into the blood because the wall is one cell thick. There is also a good blood supply that takes the oxygen away.",
    ],
    bad: [
      "The alveoli are suited to gas exchange because gas exchange is what the alveoli are suited to, and they exchange gas very well.",
      "large surface area thin walls one cell thick moist good blood supply capillaries diffusion short distance oxygen carbon dioxide alveoli lungs",
      "They have thick walls and a small surface area with hardly any blood near them, so the gases can get through very quickly.",
      "You should never smoke because it is bad for your lungs, and you ought to go outside to get some fresh air every single day.",
    ],
  },
  {
    skill: "heart-as-a-pump",
    question: "Compare the structure of arteries and veins, and explain the differences.",
    good: [
      "Arteries have thick muscular walls because the blood comes from the heart at high pressure. Veins have thinner walls and a wider space inside as the pressure is low, and they have valves to stop blood flowing backwards.",
      "Veins have valves so that the blood doesn't go the wrong way, since the pressure in them is low. Arteries don't need them. Arteries have thick elastic walls that can stretch with every beat under high pressure.",
      "The walls of an artery are thick and stretchy so it wont burst, becuase the heart pumps blood into it really hard. A vein has a thin wall because the blood is at low presure, and it needs valves to keep it going to the heart.",
      "An artery has a narrow hole in the middle and a strong thick wall to cope with high pressure. In a vein the lumen is bigger and the wall is thin, because the blood is moving slowly at low pressure, with valves to stop back flow.",
    ],
    bad: [
      "Compare the structure of arteries and veins, and explain the differences. The structure of arteries is different from the structure of veins, and these are the differences between arteries and veins.",
      "arteries thick walls muscle elastic high pressure narrow lumen veins thin walls valves low pressure wide lumen away from heart towards heart backflow oxygenated deoxygenated blood stretch recoil burst capillaries",
      "Veins have thick muscular walls because their blood is at high pressure. Arteries have thin walls and valves, because the blood in them is at low pressure and could flow backwards to the feet.",
      "You can feel your pulse on your wrist or on your neck. A doctor counts the beats in a minute, and when you have been running it is much faster than when you are sitting down quietly.",
    ],
  },
  {
    skill: "fighting-disease",
    question: "Explain how a vaccine protects a person from a disease.",
    good: [
      "The vaccine has a dead or weak form of the germ in it. Your white blood cells learn to make antibodies against it and remember it. If the real disease comes they make the antibodies fast so you don't get ill.",
      "You get injected with a harmless bit of the virus. The body makes antibodies and memory cells. When the real virus gets in later, the memory cells quickly make lots of antibodies and kill it before you're ill.",
      "It makes your immune system practise. White blood cells make antibodys for the weakened pathogen, then memory cells stay in the blood so next time they react much quicker and the person stays well.",
      "Memory cells stay in your blood after the jab, so if you catch the actual disease the right antibodies are made straight away. They are there because the vaccine contained an inactive pathogen which your white blood cells responded to.",
    ],
    bad: [
      "A vaccine protects a person from a disease because the vaccine is given to a person and then the person is protected from the disease by the vaccine that they were given.",
      "dead weakened inactive pathogen white blood cells antibodies antigen memory cells immune system respond faster immunity vaccine injection disease virus bacteria lymphocytes specific secondary response quickly destroyed protected",
      "The vaccine holds antibiotics that kill the germs already in you. White blood cells do not make antibodies after it, and no memory cells are left, so the body forgets the germ at once.",
      "I had my jabs at school last year and it hurt a little, but the nurse was nice. Afterwards we were allowed to sit in the hall and have a biscuit with our friends until we felt better.",
    ],
  },
  {
    skill: "nerves-and-hormones",
    question: "Explain how the body brings its blood sugar back down after a meal.",
    good: [
      "When blood sugar is too high the pancreas releases insulin. This makes the liver and muscles take in glucose and store it as glycogen, so the level goes down.",
      "The pancreas notices there's too much glucose and lets out insulin into the blood. Then cells take the glucose in and the liver turns it into glycogen.",
      "Insulin is made by the pancreus after you eat. It tells your liver cells to take sugar out of the blood and store it as glycogen.",
      "The sugar gets stored in the liver as glycogen until it's needed. This happens because of a hormone called insulin, which comes from the pancreas when the glucose level has gone up.",
    ],
    bad: [
      "The body brings its blood sugar back down after a meal because after a meal the blood sugar is up and the body brings it back down.",
      "pancreas insulin glucose liver glycogen muscles cells stored hormone blood sugar falls negative feedback homeostasis receptor detects released absorbed level normal",
      "The liver releases insulin, which turns glycogen into glucose and puts it into the blood, so that the pancreas can store more sugar and the level goes up.",
      "After a meal you should not go swimming straight away, and you should brush your teeth because sugar is bad for them and makes holes in them.",
    ],
  },
];
