import type { AnsweredQuestion } from "./types.ts";

/** By people who had seen no scheme: all false ones sound right, and the good ones are as bold as children are. */
export const MORE_STRANGERS_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "from-flower-to-seed",
    question: "Dandelion seeds have a parachute of fine hairs. Explain how this helps the plant.",
    good: [
      "The wind can blow the seeds a long way off. Then the baby plants dont have to fight with the big one for light and water.",
      "It makes them float so they land in lots of diffrent places, and there is room for new dandelions to grow.",
      "its like the kids moving out of the house, the breeze takes them to there own bit of garden where nobody is hogging the sun",
    ],
    bad: [
      "The hairs catch the pollen that comes on the wind, and then the plant can use it to make new seeds.",
      "The parachute is soft and fluffy so the seed inside dosent get hurt when it hits the ground, and a seed that isnt broken can grow.",
      "They keep the seeds close to the mother plant so she can give them water and look after them till they are big.",
    ],
  },
  {
    skill: "food-webs",
    question:
      "In a wood, hawks eat small birds, and small birds eat caterpillars. Caterpillars eat oak leaves. One year most of the small birds die. Predict what happens to the caterpillars and to the oak leaves, and explain why.",
    good: [
      "There will be more caterpillars because hardly any birds are left to eat them. More caterpillars means more leaves get eaten, so the oak has less.",
      "The oak ends up with loads of holes and bare twigs. Thats because nobody is picking the caterpillars off any more, so theres a huge crowd of them and they all want lunch.",
      "caterpillars go up, oak leaves go down. The birds normaly keep the caterpillars low and now they dont, so the leaves get munched",
    ],
    bad: [
      "The caterpillars will die out as well because they depend on the birds for there food. The oak leaves stay the same, plants arent really part of a food chain.",
      "The hawks will go hungry because small birds are what they eat. They might have to fly to an other wood and look for some there, or they wont have chicks that year.",
      "When one thing in a food web changes everything else will change too, because they are all linked together and need each other to survive.",
    ],
  },
  {
    skill: "adaptation-and-evolution",
    question: "Explain two ways in which a polar bear is suited to life in the Arctic.",
    good: [
      "It has thick fur and a layer of fat that keep the heat in. Also its white, so seals dont see it coming over the snow.",
      "Its paws are really wide so it doesnt sink in, and there is lots of blubber under the skin to stop it getting cold.",
      "The cold cant get through that massive fluffy coat its wearing. And because its the same colour as everything round there it can sneak up on its dinner.",
    ],
    bad: [
      "Its fur is thin so the warm sun can get to the skin, and it has tiny feet which means it can run fast on the snow.",
      "Polar bears live in the Arctic and penguins live in the Antarctic, so they never meet. There are less of them now because the ice is melting.",
      "Over a long time it has adapted to where it lives. It has got everything it needs in its habitat and this is how it survives there.",
    ],
  },
  {
    skill: "animal-and-plant-cells",
    question:
      "Compare a plant cell with an animal cell. Give two things that both have, and two that only the plant cell has.",
    good: [
      "Both have a nucleus and a cell membrane. Only the plant one has a cell wall and chloroplasts.",
      "A plant cell has got a stiff wall round it and little green bits that make food, a animal cell hasnt. What they share is the control centre (nucleus) and the jelly it floats in.",
      "same: cytoplasm, mitochondria\njust plant: big vacuole in the middle, chloroplasts",
    ],
    bad: [
      "Both of them have a cell wall and chloroplasts. The nucleus and the membrane are only in the plant cell.",
      "Plants and animals both need water and they both grow. Only the plant has roots and only the plant has leaves, animals have legs instead.",
      "The animal cell has a wall to protect it and a big vacuole to keep its food in, but plant cells dont need them because plants dont move about.",
    ],
  },
  {
    skill: "dna-to-protein",
    question: "Describe how a protein is made at a ribosome, starting from the mRNA.",
    good: [
      "The ribosome attaches to the mRNA at the start codon. A tRNA with the matching anticodon brings its amino acid, then the next one comes and the two amino acids are joined by a peptide bond. The ribosome moves on codon by codon until a stop codon, and the chain is let go.",
      "mRNA gets read three bases at a time. Each triplet pairs with a tRNA that has the complementary anticodon and carries one particular amino acid. Peptide bonds form between neighbouring amino acids, the empty tRNA leaves, and this repeats till a stop codon.",
      "Think of a workbench sliding along the message. Every three letters call for one delivery van (a tRNA whose own three letters fit), the van drops off its amino acid, and the bench clips it on to the ones already there with a peptide bond. When the letters say stop, the finished chain comes off.",
    ],
    bad: [
      "The DNA unzips and RNA polymerase joins free nucleotides up along one of the strands. After that the introns are spliced out, so only exons are left, and the mRNA goes out of the nucleus through a pore in the envelope. Now it is ready for the cell to use.",
      "tRNA is made out of the mRNA by the ribosome. It turns each amino acid into bases, and the bases are held together by hydrogen bonds in a long chain, which is the protein. The process stops when all of the mRNA has been used up and there is none left in the cytoplasm.",
      "First the mRNA folds up inside the ribosome and its bases change into amino acids. Then tRNA carries the finished protein back to the nucleus, where the anticodons check it against the DNA and cut off any parts that don't match. What's left over is the working protein.",
    ],
  },
  {
    skill: "separating-mixtures",
    question: "Sand has fallen into salt. Explain how you can get clean, dry salt back.",
    good: [
      "Put it in warm water and stir so the salt dissolves. Pour it through filter paper, the sand stays behind. Then let the water evaporate and you have salt.",
      "Make it into salty soup with hot water and tip that through a coffee filter so the gritty bits get stuck. Leave the soup on a sunny window sill till its all dried up, the white stuff left is yours.",
      "First add water. Salt disolves but sand doesnt, so you can filter the sand out. Heat the salt water untill the water is gone.",
    ],
    bad: [
      "Shake it in a sieve. The salt stays on top because the grains of salt are bigger than sand and the sand falls through the holes. Then rub the salt with a clean towel.",
      "You hold a magnet over it and the sand jumps up, because sand is made of tiny bits of rock. The salt stays in the bowl and its allready dry.",
      "Sand and salt is a mixture, and you can always separate a mixture because the things in it are not joined together. You just have to pick the right way to do it.",
    ],
  },
  {
    skill: "changes-that-last",
    question: "Explain why melting chocolate can be undone, but baking a cake cannot.",
    good: [
      "When chocolate cools it goes hard again and it is still chocolate. A cake has turned into something new in the oven so you cant get the eggs and flour back.",
      "Melting is only a change from solid to liquid and it can go back. Baking makes new stuff, thats why its for ever.",
      "Put runny chocolate in the fridge and youve got your bar again. But nobody can un-egg a cake, the mix has become a diffrent thing.",
    ],
    bad: [
      "Melting makes a new material, so you can always swap it back. In the oven the cake only goes from a liquid to a solid, so it has to stay like that.",
      "Because if you melt chocolate it can be undone and if you bake a cake it cannot be undone, so they are not the same.",
      "A cake is much bigger than a bit of chocolate and it has to be in the oven for longer. Things that took a long time cant be undone.",
    ],
  },
  {
    skill: "ph-and-equilibrium",
    question:
      "Ammonia is made at about 450 °C, although a lower temperature would give a higher yield. Explain why.",
    good: [
      "The forward reaction is exothermic so cold would favour ammonia, but at low temperature the rate is so slow that hardly any is made per hour. 450 is a compromise between yield and rate.",
      "At lower temperatures very few molecules have the activation energy, so equilibrium takes far too long to reach. 450 °C gives a smaller yield but you get it quickly, and that means more ammonia per day.",
      "You'd rather have a small slice every minute than a whole cake next year. Keep it cool and the balance sits nicely on the ammonia side, but the gases barely react, so they turn up the heat and put up with less each time round.",
    ],
    bad: [
      "The forward reaction is endothermic, so heating it pushes the equilibrium to the right and more ammonia forms. The yield is at its highest at 450 °C, and if it got any hotter the iron would melt.",
      "Heating the gases keeps the pressure up, and high pressure favours the side with fewer moles. That's why the equilibrium moves over towards ammonia when you go to 450, which you wouldn't get with cold gas.",
      "Ammonia is made from nitrogen out of the air and hydrogen out of natural gas. The pressure is about 200 atmospheres, and most of the product goes into fertilisers, so a lot of it is needed every year.",
    ],
  },
  {
    skill: "gravity-and-friction",
    question: "Explain how a parachute helps a person to land safely.",
    good: [
      "The big parachute catches lots of air and this pushes up, so they come down slowly.",
      "Air resistance slows them down so they dont hit the ground to hard.",
      "its like the air is holding on to a giant umbrella, you sort of float down and your legs dont get smashed",
    ],
    bad: [
      "It switches the gravity off a bit, so the person weighs less and that is safer.",
      "The air resistance pulls them down to the ground so they get there quicker.",
      "when you jump out of a plane you need a parachute because it helps you to land safely, without it you woudnt land safely",
    ],
  },
  {
    skill: "photons",
    question: "Explain why there is a threshold frequency in the photoelectric effect.",
    good: [
      "Light comes in photons with energy hf, and one electron absorbs one photon. To leave the metal it needs at least the work function. If hf is smaller than that no electron gets out, however bright the light is. So the lowest frequency is f = φ/h.",
      "Each electron can only take in a single photon, it can't save up several. The energy of a photon depends on frequency only. Below a certain frequency it's less than the minimum needed to escape from the surface, so nothing is emitted and more intensity just means more photons that are all too weak.",
      "It's like a turnstile with no credit. Every electron gets just one packet of light, and only the frequency decides how much the packet is worth. If it's worth less than the exit fee of the metal the electron stays in, and sending a million more cheap packets doesn't change that.",
    ],
    bad: [
      "Light is a wave, and a wave with a low frequency takes longer to heat up the electrons. Below the threshold the energy builds up slowly, so they are still emitted but only after a delay. Using a brighter lamp makes the delay shorter and brings the threshold frequency down.",
      "At the threshold frequency the light and the electrons vibrate at the same rate. This is resonance, so they absorb the most energy there and get thrown out of the metal. If the frequency is any higher or lower than this they're out of step, and the current falls to zero again.",
      "All photons carry the same energy, so what counts is how many of them arrive per second. A higher frequency means more photons per second, and together they can knock an electron out. Under the threshold frequency there are simply too few of them hitting it at once.",
    ],
  },
  {
    skill: "sun-earth-and-moon",
    question: "Explain why we have day and night.",
    good: [
      "The Earth spins round once every 24 hours. When our side faces the Sun its day and when it is turned away its night.",
      "Because the Earth turns. The sun can only light up one half at a time.",
      "We are all riding on a giant ball that never stops twirling, so sometimes you get the big lamp in your face and then your in the dark at the back.",
    ],
    bad: [
      "The Earth goes round the Sun once a day. When we are near to it we have day and when we are far off its night.",
      "In the evening the Moon comes in front of the Sun and blocks the light, then it moves away.",
      "We need the day so we can see to work and play, and the night is there because people and most animals have to sleep.",
    ],
  },
  {
    skill: "climate-change",
    question: "Explain how burning fossil fuels makes the Earth warmer.",
    good: [
      "It gives off carbon dioxide, and this gas traps heat in the atmosphere that would of gone out to space.",
      "burning them puts more CO2 in the air. So more of the heat coming off the ground gets absorbed and sent back down instead of escaping",
      "All the stuff coming out of exhausts and chimneys has CO2 in it, and thats like putting an extra duvet round the planet.",
    ],
    bad: [
      "The smoke from them makes a hole in the ozone layer, so more sunshine gets in through the hole and heats up the ground.",
      "Burning uses up the carbon dioxide in the atmosphere. We need that gas up there to keep the heat of the Sun out.",
      "Coal, oil and gas are fossil fuels, they were made from dead plants and animals over millions of years and one day they will run out",
    ],
  },
  {
    skill: "lives-of-stars",
    question: "Explain what red-shift is and what it tells us about the universe.",
    good: [
      "Red-shift is when light from far away galaxies has a longer wavelength than it should. It shows the galaxies are moving away from us. The further ones have more of it, so the universe is expanding.",
      "The lines in the spectrum of a galaxy are moved towards the red end because its moving away. Nearly all galaxies show this so space must be getting bigger, which fits with the big bang.",
      "You know how a siren sounds lower when its driving off? Light does the same, the waves get stretched and look redder. We see that in nearly every galaxy, so everything is rushing apart like dots on a balloon someones blowing up.",
    ],
    bad: [
      "Red-shift is when a star gets old and starts to cool down, so it shifts from white to red. It tells us the age of the stars, and that the universe will run out of hydrogen at some point and go dark.",
      "It's when the wavelength of the light gets shorter because the galaxies are coming towards us. What it tells us about the universe is that it is shrinking, and one day all the galaxies are going to crash into each other.",
      "On its way to us the light has to go through lots of dust, and the dust takes the blue out of it so only red is left. That tells us space isnt really empty, theres dust between all the galaxies.",
    ],
  },
  {
    skill: "heart-and-blood",
    question: "Explain why your heart beats faster when you run.",
    good: [
      "Your muscles need more oxygen when you run, so the heart has to pump the blood round quicker.",
      "To get more food and air to your legs. The blood brings it and it has to go faster.",
      "your legs are shouting for more air and sugar to burn so the pump has to hurry up with the next delivery",
    ],
    bad: [
      "Your heart gets shaken up and down when you run, and every time it bumps on your ribs it does a beat.",
      "Because the heart makes the oxygen for your lungs and it sends it up to them in the blood.",
      "If you run it beats faster than when you sit still. You can feel it on your wrist and count it.",
    ],
  },
  {
    skill: "breathing",
    question: "Explain how the alveoli are suited to gas exchange.",
    good: [
      "There are millions of them so the surface is huge. The walls are only one cell thick and they have loads of blood capilaries round them.",
      "Thin walls so oxygen hasnt got far to go. They're moist so the gas dissolves. And a good blood supply takes the oxygen away.",
      "If you flattened them all out theyd cover about half a tennis court, so theres a lot of room for air to get across. The skin of each bubble is thinner than paper, and blood is always rushing past on the other side to pick the oxygen up.",
    ],
    bad: [
      "They have thick, strong walls so that the air cant leak out into your chest. They are also very smooth and there are just two of them, one in each lung, so the gases dont get mixed up.",
      "The alveoli are joined on to the bronchioles, those are joined to the bronchi and then you get to the trachea. That is the way the air goes out when you breathe.",
      "They are suited because gas exchange happens there. Carbon dioxide goes into the blood and oxygen comes out of it, and then you breathe the oxygen out.",
    ],
  },
  {
    skill: "fighting-disease",
    question: "Explain how a vaccine protects a person from a disease.",
    good: [
      "A vaccine has a dead or weak form of the pathogen in it. The white blood cells make antibodies against it and memory cells stay behind, so if the real one gets in the antibodies are made much faster and you don't get ill.",
      "It shows the immune system the antigens without giving you the disease. Lymphocytes learn to make the right antibody, and next time they remember it and make lots quickly.",
      "Its like giving the guards a wanted poster. They practise on a harmless copy of the germ, work out which weapon fits, and some of them keep the poster for years. When the real one turns up it gets jumped on before it can do any damage.",
    ],
    bad: [
      "The vaccine is full of antibiotics and these stay in your blood for years. As soon as any virus gets in they kill it, so the white blood cells have nothing to do and can rest.",
      "It puts a layer round your cells and the pathogen can't get through. The antigens go round looking for a cell to live in, they don't find one and so they get passed out of the body in the urine.",
      "Edward Jenner noticed that milkmaids who had caught cowpox never got smallpox. He tried it out on a boy, and nowadays children have vaccines for measles and other things. Smallpox doesn't exist any more anywhere in the world.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question:
      "How does Kit change his mind in the story? Say what he thinks first and what he thinks at the end.",
    good: [
      "First he thinks a grandma is not right for Show and Tell because shes a person. At the end he thinks she is better than his tooth.",
      "At first he said she isnt a thing. Then he wants to swap his sharks tooth to get a grandma like that.",
      "He starts off thinking its silly to bring your gran in and after the bus story hes jealous and wishes he had one to.",
    ],
    bad: [
      "First Kit thinks his sharks tooth is boring and he dosent want to show it, and at the end he thinks its the best thing in the class.",
      "First he didnt want to go on her bus so he walked in the rain, and at the end he brought her a birthday cake.",
      "He changes his mind because he thinks one thing at the start and then he thinks something diffrent at the end of the story.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "Give two ways in which an octopus can protect itself from an enemy.",
    good: [
      "It can change colour so it looks like a rock, and it can squirt ink.",
      "1 squirts out dark ink\n2 shoots away backwards",
      "It plays hide and seek by dressing up as seaweed. If that goes wrong it makes a big black mess in the water and zooms off.",
    ],
    bad: [
      "It can squirt blue blood at the enemy and it can make its bones go hard.",
      "it opens jars and it plays with bottles",
      "It has got three hearts, so if a enemy hurts one of them it dosent matter because there is still two left to pump.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question:
      "The poet writes about the wind as if it were a person. Copy a few words that show this, and say what the wind does in them.",
    good: [
      "“stole our socks and sheets away”. The wind takes the washing like a thief.",
      "It says it “gave a sigh”. That means the wind is tired and breathes out like we do.",
      "“waved a sock at you and me” its being cheeky and saying hello with our own sock!",
    ],
    bad: [
      "“So now we peg the washing tight”. The people are hanging up the clothes again.",
      "The poem has rhymes like day and away, and thats why the wind sounds like a person.",
      "He writes about it as if it were a person and he uses a few words that show this.",
    ],
  },
  {
    skill: "reading-proof",
    question:
      "How does the writer show that the night was hard for Edie? Use at least one quotation and explain what it shows.",
    good: [
      "The writer says “the handle bit into her fingers”. This shows the can was so heavy it hurt her, but she had to keep carrying it.",
      "It says “her hands shook so badly that the first one went out”. She was scared and on her own, so even lighting a match was hard.",
      "“She counted the turns to stay awake: fifty, two hundred, a thousand.” You can tell shes nearly dropping off but she wont let herself, and a thousand is ages.",
    ],
    bad: [
      "“It is not a toy” shows that her father is cross with her, because she keeps playing with the lamp when she should be in bed.",
      "The writer uses “a sky as smooth as milk”. This shows that Edie was thirsty, she had nothing to drink in the lighthouse and she was thinking about milk.",
      "The writer shows it by using good words and a quotation. This makes the reader feel it and picture it in there head and want to read on.",
    ],
  },
  {
    skill: "reading-proof",
    question: "What does the pebble mean to the speaker? Quote from the poem and explain.",
    good: [
      "The pebble is a memory of her old home. It says “from beneath our tree” so it comes from the place she loved, and the river keeps it safe for her.",
      "It means a piece of the house stays there even after they move away. “I smile. What rivers have, they keep” shows the speaker is happy because its still there after all those years.",
      "She didnt only wave goodbye, she left a bit of herself behind. She dropped it “where no one else could see” so its like a secret between her and the river.",
    ],
    bad: [
      "“A marble with a twist of green” shows that the pebble is green and shiny. It means the speaker could sell it for a lot of money when she is old, so shes sad that the river took it.",
      "The speaker stands on a bridge. Then the years go past, the bridge gets rusty and somebody buys the house. At the end she is old and she leans over and looks down.",
      "The quotation tells us what it means to the speaker. The poet has used lots of good words, this makes the reader understand what she means and want to read on.",
    ],
  },
  {
    skill: "reading-proof",
    question:
      "Should the longer break stay? Give your opinion and two reasons from the text. Then answer one argument from the other side.",
    good: [
      "Yes it should stay. Late starts went down from thirty to eleven a week, and there were less quarrels. Mr Lund says they lose thirty hours a year, but they get most of it back because lessons start on time.",
      "I dont think it should. Ten minutes a day is more than thirty hours a year, thats a whole week of lessons gone. And children might just stand about in the cold. People say there were fewer late starts, but it was only one school so that doesnt prove it.",
      "Keep it! You can finish your snack and go to the loo without running in late, and theres time to make up with your mate if you fell out. I know some mums and dads think we will freeze. Well, thats what coats are for.",
    ],
    bad: [
      "Mrs Osei is the head teacher of Hollin Park School and Mr Lund is the one who teaches Year 6. The pupils' council asked her for ten more minutes and she agreed to a trial of six weeks. In the summer they are going to count again.",
      "Before the trial eleven lessons started late every week, and when break was longer it was thirty. The pupils had more quarrels than before. Mr Lund was pleased because he got a extra week of lessons out of it, and the parents liked the cold.",
      "There are reasons for it and reasons against it in the text. Some people agree and some people dont, and everybody has a right to there own opinion. You have to listen to both sides before you can say who is right.",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a friend. Use the word “because”.",
    good: [
      "I like my frend Mia because she is funny.",
      "Because Ali was sad I gave my friend a hug.",
      "Sam is the best becaus he lets me go first on the slide and he is my friend.",
    ],
    bad: [
      "because my friend and me on the big slide at the park",
      "my friend is because the friend is because my",
      "one sentence about a friend the word because",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a monster. Use the word “but”.",
    good: [
      "The monster is big but he is scared of mice.",
      "I saw a monster but it was only my dad.",
      "He rors a lot but the monster just wants a cuddle.",
    ],
    bad: [
      "but the green monster with a lot of big teeth",
      "monster but scary but big but monster but",
      "the monster it but in a cave the but and the",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a lost sock. Use the word “because”.",
    good: [
      "I can not find my sock because the dog has it.",
      "My foot is cold because I lost my sock.",
      "I have to hop to school because my uther sock ran away.",
    ],
    bad: [
      "a lost sock because a blue sock because a sock",
      "my sock and because my other sock and the wosh",
      "the because is lost in my sock and bed the mum",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a train. Use the word “so”.",
    good: [
      "The train was late so we had a snak.",
      "It was a long train so I cownted the trucks.",
      "We ran and ran so the train did not go without us.",
    ],
    bad: [
      "so the train and the man with a flag and the",
      "train so train so choo choo so fast so",
      "the so of the train in to the so stashun",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a dog. Use the word “because”.",
    good: [
      "My dog is wet because he went in the pond.",
      "I love my dog Rex because he licks my face.",
      "The cat is up the tree because our dog is a bit of a meany.",
    ],
    bad: [
      "the dog because with his ball and the dog",
      "because a brown dog and a black dog and a big dog",
      "dog becaus bone becaus woof becaus dog",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about your breakfast. Use the word “but”.",
    good: [
      "For brekfast I wanted cake but Dad gave me porige.",
      "My egg was yummy but it ran down my chin.",
      "I like toast but I do not eat the crust.",
    ],
    bad: [
      "but my breakfast with milk and jam and the egg",
      "write breakfast and write but about your breakfast",
      "toast but egg but milk but my brekfast but",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to wash your hands. Write at least four steps.",
    good: [
      "1. Turn on the tap.\n2. Wet your hands and get some soap.\n3. Rub them all over for 20 seconds.\n4. Rinse of the soap.\n5. Dry them on a towel.",
      "First put your hands under warm water. Next squirt soap on them. Then rub your palms, the backs and in between your fingers. After that wash the bubbles away. Last of all dry them.",
      "Get your hands wet. Make them all slippy with a blob of soap and pretend there is two crabs fighting. Sing happy birthday two times. Let the tap take the foam away. Grab a towel and then you can have your tea.",
    ],
    bad: [
      "I had very dirty hands on Saturday because me and my cousin made a mud cake in the garden. My nan saw the towel and she was not happy at all. It was white before and then it was brown.",
      "Germs are bad for you. They are so small that you cant see them but they can make you sick. There are germs on taps and on doors and even on your pencil. Soap is good because germs dont like it.",
      "To wash your hands there are four steps. You do the first step and then the next step. Then there is an other step and then you do the last step. Now you know how to do it.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to get ready for school. Write at least four steps.",
    good: [
      "1) Get up when the alarm rings.\n2) Put on your uniform.\n3) Eat your brekfast and brush your teeth.\n4) Pack your bag and dont forget your lunch.",
      "First wake up and get washed. Then get dressed. After that have something to eat. Finally put on your coat and shoes and go out the door.",
      "Climb out of your nice warm bed even if you dont want to. Swap your pjamas for your school stuff. Fill your tummy. Get the fluff of your teeth. Find your other shoe, its under the sofa.",
    ],
    bad: [
      "My school starts at ten to nine and it finishes at quarter past three. The uniform is a blue jumper and grey trousers. My teacher is called Miss Shah and she has a bag with cats on.",
      "On Monday we was late for school because the car didnt start. Mummy was cross and my brother was crying. The lady in the office had to write our names in the late book.",
      "You have to do all the things that you need to do. Do them one after the other and in the right order, and when you have done them all you are ready.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to make your bed. Write at least four steps.",
    good: [
      "First take your teddies off. Next pull the sheet flat. Then shake the quilt and spread it over the bed. Last put the pillow on top.",
      "1. Open the curtains so you can see.\n2. Smooth the bottom sheet.\n3. Pull the duvet up to the top.\n4. Puff up your pillow and put it back.\n5. Hide your pyjamas under it.",
      "Kick out the cat. Grab two corners of the cover and flap it like a big wing. Let it float down and get rid of the lumps. Bash the pillow till its fat and sit Teddy in the middle.",
    ],
    bad: [
      "My bed has got a ladder and my brother sleeps under me. There is rockets on my quilt and the pillow is squashy. I have nine teddies and one of them is as big as me.",
      "Beds are made out of wood or metal. A man makes them in a factory and the mattress has springs in it. Then they go to the shop on a lorry and people buy them.",
      "Mum says I have to do it every morning because a tidy room is a nice room. I forget it a lot and then I dont get my pocket money. My sister never forgets.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a kitchen before a party, so that the reader feels that they are there.",
    good: [
      "The oven hums and the whole room smells of warm chocolate. Balloons squeak when you push past them. There is flour on the floor like snow, and Mum is singing while she sticks in the last candle.",
      "Bowls are piled up as high as a tower. Sticky icing drips down the cupboard. The fridge door bangs and someone shouts “Dont touch the sausages!” My tummy rumbles because I can smell hot pizza.",
      "Nobody can find the scissors. Elbows everywhere! The jelly wobbles like its nervous, the kettle is screaming, and there is one crisp on the table that keeps looking at me. It tastes of salt and trouble.",
    ],
    bad: [
      "For a party you need a cake, crisps, juice and some paper plates. You should send the invitations two weeks before. Ask if anybody cant eat nuts. Write a list so you dont forget something.",
      "A kitchen is a room where people cook there food. Most houses have one and it is often downstairs. In the olden days they had servants to do the cooking, but only if they were rich.",
      "I am going to describe a kitchen before a party. It is a kitchen and it is before the party. You can see it and hear it and smell it, and you feel like you are really there in the kitchen.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a forest at night, so that the reader feels that they are there.",
    good: [
      "The trees stand like black giants and their branches scratch each other. An owl hoots. Wet leaves squelch under my boots, and the cold air smells of mud and mushrooms.",
      "It is so dark I cant see my own hand. Something snaps behind me. My heart thumps. The moon peeps through the leaves and makes silver puddles on the path, and a cobweb sticks to my face.",
      "Shhh. The forest is pretending to be asleep. Two yellow dots open, look at you and shut again. The moss is like a wet sponge, and somewhere theres a tiny crunch crunch that stops when you stop.",
    ],
    bad: [
      "Forests are very important because trees make oxygen. People cut them down to get paper and tables. We should plant new ones and not drop litter, then our planet will be a better place.",
      "My cousin went camping with the Cubs and he forgot his sleeping bag, so he had to share. They had beans three times. I am allowed to go when I am nine and Dad says he will come to.",
      "A animal that sleeps in the day is called nocturnal. Hedgehogs are nocturnal and so are badgers. Squirrels are not. If you want to see a badger you have to stay up late and keep still.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a storm at sea, so that the reader feels that they are there.",
    good: [
      "Huge grey waves crash over the deck and the boat rolls like a toy in the bath. The wind howls in my ears. My lips taste of salt and my fingers are freezing on the rope.",
      "Crack! Lightning splits the black sky. The mast groans. Cold water slaps me in the face, buckets roll about and everyone is yelling but you cant hear a word.",
      "The sea has got up on its back legs and its hungry. Up we go and my tummy stays down there, then down we go and it comes up to say hello. All I can smell is fish and wet rope.",
    ],
    bad: [
      "When warm air goes up and cold air comes in you get a storm. There is a man on the radio who tells the ships about it. Then they have to stay in the harbour and wait.",
      "We went to the seaside in August and stayed in a caravan. It was sunny every day so we made a castle and I had a ice cream. On the last day my brother lost his spade.",
      "To make the reader feel that they are there you have to use your senses and good adjectives. You can put in a simile to. Then they will want to read on and you get a good mark.",
    ],
  },
  {
    skill: "writing-letters",
    question: "Write a formal letter to an author you like, Ms Bird, to invite her to your school.",
    good: [
      "Dear Ms Bird,\nI am a pupil in Year 5 at Oak Lane School. We have all read your books and we would like to invite you to visit us on Friday 14 March. You could read to us and answer our questions. Please let us know if you are able to come.\nYours sincerely,\nAmir Khan",
      "Dear Ms Bird,\nI am writing to ask if you would come to our school. Our class loves your stories and we are learning to write our own, so your advise would help us very much. We could meet you at the station and there will be lunch. We hope to hear from you soon.\nYours sincerely,\nLily Marsh",
      "Dear Ms Bird,\nI read your last book under my blanket with a torch, and I was tired for a week. My classmates are the same. Would you be so kind as to visit our school one afternoon in May? We have a squashy chair for you and about ninety questions. We would be very grateful.\nYours sincerely,\nTom Ellis",
    ],
    bad: [
      "Last week we had a visiter at our school and it was Ms Bird. She sat in the hall and read to us from her new book, and then some people asked her questions. I wanted to ask one but the bell went. She had green glasses and a very big bag. After that we had maths and it was fractions again.",
      "A formal letter is a letter to somebody you dont know very well. You have to put your address at the top and the date under it. You mustnt use slang and you should check your spelling. If you write to a friend it is not formal, so then you can put kisses and draw a picture on it.",
      "Her best book is the one about the lighthouse. Its about a girl who finds a map in a bottle and a parrot that can count. I liked the part where they get stuck in the cave but the end was a bit sad. I would give it four stars out of five, and its good for people who are eight or nine.",
    ],
  },
  {
    skill: "writing-letters",
    question: "Write a formal letter to a toy shop, to complain about a broken robot.",
    good: [
      "Dear Sir or Madam,\nI am writing to complain about a robot that I bought in your shop on 3 May. When I took it out of the box its left arm was broken and it would not switch on. I would like a new one or my money back, please. I have put in the receipt.\nYours faithfully,\nJoe Patel",
      "Dear Manager,\nLast Saturday my mother bought me a Robo Max for £25. It walked for five minutes and then it stopped, and new batteries did not help. This was very disapointing as it was my birthday present. Could you please repair it or send us another?\nYours faithfully,\nEmma Boyd",
      "Dear Sir or Madam,\nThe robot that you sold me is supposed to dance. Mine lies on its back and smells of burnt toast. I had saved my pocket money since Christmas, so I am rather upset. Please would you swap it for one that can stand up? I can bring it in on Saturday.\nYours faithfully,\nNoah Bell",
    ],
    bad: [
      "My robot is called Zip and he is the best toy I have ever had. He has red eyes that light up and he can say eleven words. When you clap he turns round. At night he stands next to my bed and looks after me. My little sister wants one too but she is only three so she isnt allowed.",
      "If somebody sells you a toy that doesnt work then you are allowed to complain about it. Some people shout at the lady in the shop but thats rude and it isnt her fault. My dad complained about a kettle once and it took him six weeks. In the end he got a voucher and bought a toaster.",
      "Robots are machines that do jobs for people. There are robots in factories that build cars, and there is even one on Mars. They dont get tired and you dont have to pay them. One day they might do our homework and drive the bus, but they cant laugh or have feelings like we do.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question:
      "A student said: “Mr Adeyemi is a wise man.” How does the writer use language to show this?",
    good: [
      "The writer says he “knew the size of a silence when he met one”. This metaphor makes silence into something you can measure, so it shows he understands from experience that the boy is hurting. “He did not try to fill it” is a short sentence and it shows he's wise enough not to ask questions.",
      "“He could have put up a wire. He could have told the committee”. The repetition of “could have” shows the harsh things he decides against. Then “he left a bowl” is simple and gentle, so we see he thinks about what the boy needs and not about punishing him.",
      "What's clever is how little he does. Other people would of shouted, he just leaves out “a bowl and a chair”. Those plain little nouns are like food for a shy cat, kind but not pushy. And when the boy says “Before.” and dries up, he gets a “second trowel” instead of a question, which tells you the old man gets it.",
    ],
    bad: [
      "The words “as a dog points at a bird” show that Mr Adeyemi is wise because he has trained a dog. It finds the birds for him that eat his strawberries. You need to know a lot about dogs to teach them this, and he has had thirty-one years to learn it, so the dog does what he says.",
      "A boy keeps climbing over the wall and taking the strawberries. Then there's a bowl for him and later on there's a chair too. The boy talks about slugs and about his nan's eggshells. They look at the cabbages for a while, and when it's getting dark the boy goes home.",
      "The writer uses a wide range of language techniques to show this. They create a vivid picture in the reader's mind, and every word has been chosen carefully to have an effect. This is very effective because it makes us agree with the student, and it makes us want to read on.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show that nobody notices Nadia at first?",
    good: [
      "“Eleven people answered as one” and then “The twelfth was Nadia” in a short sentence. This separates her from the group, so it seems she doesn't count as part of the team. Also “nobody had looked at her once” is blunt, and the word “once” makes her seem invisible.",
      "The writer uses the metaphor “a whole mountain range” for the onions. This exaggerates how much work she has done, and straight after it says “nobody had looked at her once”, so the contrast makes it feel really unfair that no one sees her.",
      "She's basically furniture. The apron “reached down to her shoes”, so it swallows her up and you can hardly tell there's a person in there. Later the chef looks at the onion, the apron and only “at last, the girl inside it”. She comes third in the list, after a vegetable.",
    ],
    bad: [
      "Nadia doesn't notice anybody at first because she is too busy with her own life. “Weeping like a bride” tells us that she has just got married and she misses her husband. That's why she never looks up at the others, and they think she's rude.",
      "The waiter comes in and says that table nine has sent back the soup. The chef tastes it twice but he's got a cold, so he can't say what's wrong. Then somebody says lemon. The soup gets better, the bowl comes back empty and they all carry on cooking.",
      "“A ship in a storm” tells us that the hotel is by the sea and the weather is terrible that night. Because of the wind and rain there are hardly any guests. So the restaurant is nearly empty, and there isn't anyone who could have seen Nadia.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to make the mountain seem threatening?",
    good: [
      "“All day it had been clearing its throat” is personification. It makes the mountain like a person who is about to speak, so we know something worse is coming. Later on “The mountain coughed” is a very short sentence, which makes it sudden and shows it's starting.",
      "The writer makes the mountain sound alive. “Coughed” is a human verb, but here it brings out ash, and “four hundred people stopped talking at once” shows how scared they are. The “trembling ground” suggests that even the earth is afraid of it.",
      "It's like sitting in front of a teacher who hasn't started shouting yet. “Clearing its throat” is such a small noise and that's what is creepy, you wait for the roar. Then the ash comes down “softly”, which sounds pretty like snow, but it's landing on people who can't get away.",
    ],
    bad: [
      "“Like a box of spilled jewels” shows it's threatening because there are jewels inside the mountain. People want to dig them out, and mining is dangerous as the tunnel can fall in on you. The “red lamps” are there to warn the miners.",
      "“They waited as cattle wait” tells us that the farmers keep their cows up on the mountain. Cows are heavy, and if they get a fright they could all run down the hill. This would be threatening for anyone who is standing in the queue at the bottom.",
      "The writer uses powerful verbs and adjectives, and these make the mountain seem threatening. The reader feels tense and wants to find out what happens next. If the writer had used different words then it wouldn't have seemed as threatening as it does now.",
    ],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to show how the two become friends?",
    good: [
      "At the start we only see the boots, then a hand, and then the boy talks. The writer reveals him bit by bit, in the same way as the old man gets to know him.",
      "The text begins with the boots coming “over the wall” and ends with them going “by the gate”. This mirrors the start but shows a change, because now he's a guest and not a thief.",
      "It's built like a staircase. One Thursday a bowl, the next time again, then a chair, then they're sat together with trowels. Every step is tiny, so you believe it when they finally get on.",
    ],
    bad: [
      "There are some short paragraphs and some longer ones. This gives the text a good structure and helps it to flow, so the reader can follow it from the beginning to the middle and the end.",
      "They're good friends at the beginning and eat strawberries together, but then they fall out about the slugs. The writer puts the argument last so that we remember it when the boy leaves.",
      "“Black, unlaced, one size too large” are adjectives. They suggest that the boy is poor and nobody at home buys him things that fit. This makes the reader feel sorry for him.",
    ],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to interest the reader?",
    good: [
      "It begins with the view “From the hill” and ends there again. The first time it is pretty like jewels and the last time there is “no harbour to be seen”, so the contrast shocks the reader.",
      "The writer starts wide with the harbour, then zooms in on the crowd, one woman and at last the violin. We wonder why she's hiding it, and it nearly gets her caught when it hums.",
      "It's like a film that keeps holding something back. We hear about the mountain early on but it only clears its throat, so you sit there waiting for the bang. Then everything hangs on whether one lad with a list will let her past.",
    ],
    bad: [
      "It isn't told in the right order. First the ferry sinks, and then there's a flashback to the day when the woman bought her violin. This explains to the reader why she was late for the boat.",
      "“As cattle wait” is a simile and it makes the people sound helpless. The writer also puts in a lot of colours, for example red, green, white and grey, so we can imagine what the place looks like.",
      "Every paragraph has got its own topic and they are all linked together. That way the text flows well, and the reader stays interested from the first sentence until they get to the last one.",
    ],
  },
  {
    skill: "literature-comparison",
    question: "Compare how the two writers present the cold.",
    good: [
      "Both writers treat the cold like something alive, but the surgeon is afraid of it and the columnist enjoys it. In A it's “a sixth man at our table” who takes “the best of the soup”, so this personification makes it a thief you can't get rid of. In B the swimmer jokes that his legs “tell me that I am an idiot”, which is funny because he chose to be there. A ends with “we were afraid”, but B ends up “smiling”.",
      "For the surgeon cold means injury. “Every colour that a bruise can be” is a metaphor which makes the whole landscape look hurt. In contrast B says it feels “as if somebody had cleaned all my windows”, a simile for a clear head. The tone is different too, A is serious and plain like a last message, while B is light and makes fun of itself. What they share is that the cold brings people together.",
      "One of them is stuck with it and the other can go home for breakfast, and you hear that in every line. The doctor has it sitting down to dinner with him, “a sixth man”, and his mates laugh about lost toes in a way that scares him. The swimmer's pain only lasts half a minute and he tells it as a gag, “my lungs refuse to discuss it”. So in the first the cold takes bits off you, and in the second it gives you something back.",
    ],
    bad: [
      "Both writers present the cold in a very effective way. Text A uses language techniques to do this and Text B uses language techniques as well. In Text A the reader can imagine it, and in Text B the reader can imagine it too. However there are also differences, because they are two different texts and each writer has got his own opinion about it. Overall I think both of them are successful, as they make you want to read on.",
      "The writer of Text A likes the cold. He went to the North for a holiday because he had always wanted to see the snow, so he is happy on the ship and he laughs a lot with the other men. The writer of Text B can't stand it from start to finish. He only gets in the lake because a doctor told him to, and then he's ill on Mondays and can't go to work. So A is positive about it and B is negative.",
      "In the first text there is a ship and in the second one there is a lake. The surgeon has some ink and his instruments with him, and the other person has towels. On the ship they have soup and at the lake they have tea. We don't find out how many people are on the ship, but in Text B there are nine, for example teachers, plumbers and a judge who has retired. Text B is also a bit longer than Text A.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“The life of an author has nothing to do with the work.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I only partly agree. Barthes argued in “The Death of the Author” that meaning is made by the reader, and it's true that Wuthering Heights is powerful even if you know nothing about Emily Brontë. But with Plath's “Daddy” it's hard to ignore her father's early death, and knowing about it sharpens the lines on loss. The danger is reading the poem as a diary, because the speaker is still an invention. So the life can add to a reading but it shouldn't decide it.",
      "To a large extent, yes. The New Critics called it the intentional fallacy to look for the meaning in what the author wanted. Hamlet proves their point, we know very little about Shakespeare and have four hundred years of good readings. On the other hand a postcolonial critic would say that who is writing shapes what gets said: Achebe answers Conrad in Things Fall Apart, and it matters that he does so as a Nigerian. I'd conclude that gossip isn't needed but context is.",
      "Nobody asks the baker about his childhood before eating the bread, and I can cry over Owen's “Dulce et Decorum Est” without seeing his CV. Still, when you find out he was in those trenches himself, the gas stops being a poet's idea and starts to smell. It would be silly to throw that away. It'd be just as silly to think the poem is only a letter from the front, since he rewrote it again and again. So, nothing to do with it? No. Not everything either.",
    ],
    bad: [
      "Shakespeare was born in Stratford in 1564, and his father made gloves. He married Anne Hathaway when he was eighteen and they had three children. After that he moved to London, where he became an actor and owned a part of the Globe. He got quite rich, bought a big house back at home and left his wife the second best bed in his will. Nobody is really sure what he died of, but it was in April 1616 and he's buried in the church there.",
      "This is a very interesting statement and there are many different views on it. Some critics would agree with it, while others would disagree. In the text that I have studied there are parts which support the statement and also parts that go against it. It depends on how you look at it, as every reader will have their own personal response. In conclusion I agree to a certain extent, because there are good points on both sides of the argument.",
      "Barthes wrote “The Death of the Author” to show that a book only gets famous when the person who wrote it has died. Publishers wait for this, because then the price goes up and the family has to share the money with them. That is why the life has nothing to do with the work and only the death has. If an author wants to be read while he's alive he has to use a false name, so that people will think he's dead already.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“We should not read the books of authors who behaved badly.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I disagree for the most part. T. S. Eliot wrote some antisemitic lines, but The Waste Land changed what a poem could do, and refusing to read it would leave a hole in the history of poetry. It's better to read him with the prejudice in view, as postcolonial critics do with Conrad. There's a fair point on the other side, since buying a living author's book gives them money and a platform. So I'd separate paying for a book from reading it.",
      "The statement assumes that being read is a reward for good behaviour. If we take Barthes seriously, the text doesn't belong to its author once it's published, so the crime isn't in the sentences. However sometimes the behaviour does get into the work. Dickens was cruel to his wife, and silly, helpless Dora in David Copperfield reads differently once you know that. For me that's a reason to read more critically but not to stop.",
      "If we only let saints on the shelf it'd be a very empty shelf. Ezra Pound made radio broadcasts for the fascists, and “In a Station of the Metro” is still the best thing I've seen anyone do with a crowd on a platform. I don't have to invite him round for tea. But I do get why someone whose family suffered under those people would rather leave him shut, and no teacher should force them. So nobody must and everybody may.",
    ],
    bad: [
      "Reading is important because it makes your vocabulary bigger and it relaxes you. Young people read a lot less than they used to, as they're always on their phones. Schools should have a library which is open at lunchtime, and parents ought to read to their children every night. If more people did this there would be less bad behaviour in the classroom, and we would all be able to concentrate for longer than a few minutes.",
      "Macbeth behaves very badly. He kills the king in his sleep and then has his best friend murdered, and later on even Macduff's children have to die. Lady Macbeth is no better, because she gave him the idea and called him a coward when he didn't want to. In the end they both get what they deserve, she goes mad and he has his head cut off. This shows that people who behave badly are always punished for it.",
      "The statement is about authors who behaved badly and about whether we should read their books or not. I have studied a text by an author and I have also looked at a critical approach. When you refer to both of them you can see how far you agree with it and how far you don't. I agree with it as far as it goes, but I wouldn't go any further than that, since it's important to refer to the text.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“A translation is a new book by a second author.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I agree to some extent. Every translator has to choose: Emily Wilson calls Odysseus “a complicated man” in the first line of the Odyssey, where older versions sound much grander, and that changes how we judge him from the start. In that sense she's a second author. But the plot, the characters and the images are still Homer's, and she is bound by them in a way that no novelist is. I'd call it a new performance of the same work.",
      "Largely yes, if you look at poetry. Sound and meaning are tied together, so someone who translates Baudelaire and keeps the rhyme has to alter the sense, and if they keep the sense they lose the music. The claim is weaker for plain prose. I've compared two English versions of Camus's The Outsider, and though the famous first sentence differs (“Mother” or “Maman”), Meursault is the same cold man in both.",
      "When my gran sings a Polish song with English words it's still her mother's song, only in a different coat. It's like that with Kafka. One translator has Gregor wake up as an “insect” and another one as “vermin”, and that matters, you pity the first and want to sweep up the second. So somebody else has certainly had a hand in it. But it was Kafka who put him on that bed, and no coat changes that.",
    ],
    bad: [
      "Translating is when a text gets changed from one language into another. You can do it with a dictionary or with an app, and nowadays the apps are getting really good. The Bible has been translated into more languages than any other book, and Agatha Christie is quite high on the list too. Translators don't earn a lot of money, and they have to know both of the languages very well before they can start.",
      "A translation needs a second author because the first one died before the book was finished. This is called the death of the author. The translator reads what is already there and then has to think up an ending with some new characters in it, and that's the reason why there are two names on the cover. If the first author is still alive he can finish it himself, and then it's called the original.",
      "There are arguments for this view and there are arguments against it. A traditional critic might say one thing about it and a modern critic might say another. In my opinion both are valid, because literature is subjective and there's no right or wrong. The text I've studied shows this very clearly in many places, and above all in the important scenes. To conclude, it is true in some ways although in others it isn't.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why some women in Britain won the right to vote in 1918.",
    good: [
      "Women did men's jobs in the war, like making shells. This made it hard for politicians to say they couldn't be trusted with a vote.",
      "The suffragettes had made it a big issue before 1914, and the government didn't want the violence to start again after the war.",
      "Who had kept the buses and the factories going while the men were away? After that you'd look pretty silly telling them they were too feeble to put a cross on a bit of paper.",
    ],
    bad: [
      "The suffragettes had refused to do any work in the war, and so the government gave them the vote as a punishment for the men who had helped them.",
      "In 1918 women had to be over 30 to vote, and they needed some property or a husband who had it. The younger ones had to wait until 1928.",
      "Some women won the right to vote in 1918 because before that they didn't have the right to vote, and this was the year when they won it.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question:
      "Explain two reasons why some women in Britain won the right to vote in 1918. Which of them matters most?",
    good: [
      "One reason is the war, because women worked in munitions factories and on farms and this changed how people saw them. Another is the long campaign by suffragists like Millicent Fawcett, who had already persuaded many MPs. I think the war mattered most, since the campaign had gone on for fifty years without winning.",
      "The voting law had to be changed anyway, as soldiers abroad had lost their right to vote, so it was an easy moment to put women in. The suffragettes also frightened the government, nobody wanted more bombs and hunger strikes. Their campaign matters most: without it no one would of thought of women when they changed the law.",
      "First there's all the nagging, fifty years of petitions, marches and smashed windows, so it could never be forgotten. Then the lads went off to France and the girls were driving ambulances and filling shells, and the old joke about the weaker sex wasn't funny any more. I'd go for the second one, it won over people who couldn't stand the window smashers.",
    ],
    bad: [
      "Women won it because they wanted it, and also because it was the right time. Both of these reasons are important, but one of them matters more than the other. The one that matters most is the main reason, as it had the biggest effect, and if it hadn't been there the result in 1918 would have been a different one.",
      "One reason is that Queen Victoria was a woman, and she signed the law because she thought other women should vote as well. Another is that the suffragettes had become the biggest party in Parliament by 1918, so they could win every debate. The Queen matters most, because in those days nobody was allowed to say no to her.",
      "In the election of December 1918 Countess Markievicz was the first woman who got elected, but she never took her seat. Nancy Astor did in 1919. It took another ten years until women could vote at 21 in the same way as men. The first woman to be Prime Minister was Margaret Thatcher, and for me she matters most.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why the wartime allies became enemies after 1945.",
    good: [
      "The USSR was communist and the USA was capitalist. Once they had beaten Hitler there was nothing to hold them together, and each was scared that the other wanted to spread its system.",
      "Stalin kept his army in Eastern Europe and set up communist governments. The Americans saw this as a threat and so they started to work against him.",
      "It's like two kids who only teamed up because of a bully. Bully's gone, and they remember they never trusted each other, specially as one's got a giant new bomb he kept quiet about.",
    ],
    bad: [
      "Germany and Japan had been allies in the war, but after they lost it they each said it was the other one's fault. They stopped trading and didn't speak to each other any more.",
      "Russia and America had fought against each other in the war and the Russians won. So the Americans were angry with them, and they wanted to have Alaska back.",
      "The Cold War went on until about 1991. It was called cold because the two sides never fought each other directly, but there were wars in Korea and Vietnam.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question:
      "Explain two reasons why the wartime allies became enemies after 1945. Which of them matters most?",
    good: [
      "One reason was ideology. The Soviet Union was communist and the USA believed in private business, so each saw the other as a danger. Another was Eastern Europe, where Stalin didn't allow free elections as he had promised at Yalta. Ideology matters most, as it's why they didn't believe a word the other side said.",
      "The Americans had the atom bomb and didn't share it, so Stalin felt threatened and built his own. They also quarrelled about Germany, Stalin wanted to keep it weak and the West wanted it to recover. For me Germany was more important, because that's where their armies stood face to face.",
      "They never liked each other, they only hated Hitler more. With him dead the glue was gone. Then Stalin sat down in Poland and Hungary and wouldn't get up again, and to the West that looked like the next man who couldn't get enough. The glue is the main thing, since friends would have sorted out Poland somehow.",
    ],
    bad: [
      "The first reason is that Stalin and Hitler had made a new pact in 1946, and the Americans felt betrayed by it. The second is that Britain had left the war early, so Russia had to pay for the bomb damage in London. The pact matters most, because after this nobody could trust the Germans.",
      "In 1961 the Berlin Wall was built and it split up a lot of families. One year later there was the Cuban Missile Crisis, and after that the two sides raced each other to the Moon. The Moon matters most, because it was on television all over the world and the Americans were the first to get there.",
      "They became enemies because they had stopped being friends, and also because things had changed after 1945. Both of these reasons are important and they are linked. The change matters most, since if everything had stayed the way it was in the war, then the allies would still have been allies.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the sea level is rising.",
    good: [
      "Glaciers on land are melting because it's warmer, and the water runs into the sea.",
      "Water expands when it heats up, so the oceans take up more room.",
      "All that ice sitting on top of Greenland is dripping off, it's like someone keeps chucking ice cubes in a full bath.",
    ],
    bad: [
      "The Moon pulls at the water, and because of this it comes up the beach twice a day.",
      "There are more and more big ships, and they push the water up when they float in it.",
      "Low islands like the Maldives could be flooded, and then people will lose their homes.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why climate change hits some poorer countries hardest.",
    good: [
      "Many people there are farmers, so if there's a drought they lose their food and their income at once.",
      "They haven't got the money for sea walls or strong houses, which means a storm does a lot more damage.",
      "If your roof is a sheet of tin and you've no insurance, one bad night and you're back to nothing. In Holland they just close a giant gate.",
    ],
    bad: [
      "Poorer countries have the most cars and factories, so the gases stay in the air above them and heat them up more than us.",
      "It hits them hardest because they are poorer, and the countries that aren't poor don't get hit as hard by it.",
      "The climate is changing because we burn coal and oil. We should all fly less, eat less meat and turn the heating down a bit.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why many cities plant more trees.",
    good: [
      "Trees give shade, so the streets don't get as hot in summer.",
      "The leaves catch dust and take in carbon dioxide, which makes the air better for people.",
      "When it chucks it down the roots drink up a lot of it, so the high street doesn't turn into a paddling pool.",
    ],
    bad: [
      "Trees breathe in oxygen and make carbon dioxide out of it, and people in cities need that to live.",
      "In the rainforest millions of them get cut down every year so that farmers can keep cattle.",
      "Because there weren't enough trees before, and so they're planting more of them now.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the Earth is getting warmer.",
    good: [
      "We burn coal, oil and gas. That puts carbon dioxide in the air, and it stops heat from escaping into space.",
      "Cows and rice fields give off methane, which is a greenhouse gas and traps heat.",
      "Forests used to suck up a lot of our CO2 and we've chopped them down, so the blanket round us keeps getting thicker.",
    ],
    bad: [
      "The Earth moves a bit closer to the Sun every year, so the sunlight that gets here is stronger than it was.",
      "The last ten years were the warmest that were ever measured, and there's less ice in the Arctic now.",
      "All the plastic in the sea lies on top like a lid and keeps the water warm, and then the water heats the air.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people leave their country as refugees.",
    good: [
      "There's a war in their country and their homes get bombed, so it isnt safe to stay.",
      "Some people are put in prison for their religion, so they run away before it happens to them.",
      "If men with guns come down your street at night you grab your kids and go, you dont stop to pack.",
    ],
    bad: [
      "They leave their country because they are refugees, and a refugee is a person who has left their country.",
      "Refugees often live in big camps with tents, and they have to wait a long time for there papers.",
      "They did something wrong in the new country, so the police there send them back to where they were born.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain two reasons why people leave their country as refugees.",
    good: [
      "One reason is war, because people are scared they will be killed. Another is that the government might arrest them for what they say, so they have to get out.",
      "Some are chased out because they belong to a diffrent religion or tribe. Others leave when soldiers burn down their village and there is nowhere left to live.",
      "Nobody gives up there own bed for fun. You go because bombs are falling on the school, or because your dad wrote something about the president and now theres a black car outside the house every day.",
    ],
    bad: [
      "Their school sends them to another country to learn something, and when they know it they come back. The other reason is that they like travelling and want to see famous places.",
      "When refugees get to a new country they have to learn the language and find a flat. Some people are kind and help them but others arent, and the children miss there old friends.",
      "One reason is that there is a problem in their country. An other reason is that there is a second problem, and because of these two they decide to leave and go somewhere else.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Rich people have a duty to give to the poor.”\nGive one argument for and one against.",
    good: [
      "For: they have more than they need, and a small part of it could save someone's life. Against: they earned it themselves, so it's up to them what they do with it.",
      "Yes, because a lot of rich people got rich through the work of others. But if you have to give it isn't kindness any more, it's just a tax.",
      "If you've got six coats and the man next to you is freezing, hand one over. Then again some folk would just wait for the next coat and never try to get one themselves.",
    ],
    bad: [
      "Some people think that the rich have a duty to give to the poor, and they've got good arguments. Other people think that they haven't got a duty, and their arguments are good as well.",
      "For: poor people should clean the houses of the rich, because rich people are very busy. Against: the rich could buy a robot which does the cleaning.",
      "A few people own about half of all the money in the world. There's a list of them every year in a magazine, and most of them are men from America.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Rich people have a duty to give to the poor.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "Muslims pay zakat, which is 2.5% of their savings, because they believe that wealth is lent to them by Allah. So for them it's a duty. Others say that people have worked hard for their money and should be free to spend it. I think there is a duty, as nobody chooses to be born poor.",
      "Jesus told a rich man to sell what he had and give it to the poor, so many Christians feel they must help. Against this you could say that handouts make people depend on them. On balance I'd say it's good to give but it shouldn't be forced, because then it doesn't come from the heart.",
      "My nan's a Sikh, and at her gurdwara anybody can walk in and get a hot lunch, no questions, that's how it should be. My uncle says he got up at five every day for his shop and owes nobody a penny, and I can see that too. But he didn't build the road to his shop. So yes, he owes something.",
    ],
    bad: [
      "There are different views on this. Religious people may agree with it because of their religion, and they follow what it says. Other people may disagree because they don't follow it. In conclusion there are strong arguments on both sides, and everybody has to make up their own mind about it.",
      "In Christianity the poor have a duty to give to the rich, because Jesus said that rich people are the first in heaven. On the other side the poor haven't got much, so they can't give a lot. My conclusion is that they should pay a little bit every month, as big houses are expensive to heat.",
      "Christians go to church on Sundays, and Muslims go to the mosque on Fridays. Christians have the Bible and Muslims have the Qur'an. Both religions believe in one God, and both of them have festivals like Easter and Eid. At a festival there's a lot of food, and the whole family comes together.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“People should not eat animals.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: Buddhists try not to harm any living thing, and animals feel pain when they are killed. Against: in Genesis God lets people rule over the animals, so many Christians think it's fine to eat them.",
      "Many Hindus are vegetarian because of ahimsa, which means not hurting others. But meat has got protein and iron, and in some places hardly anything else grows, so people there need it.",
      "A pig is as clever as our dog and nobody would put him in a sandwich. On the other hand my friend's family share a lamb at Eid and give a third of it to poor neighbours, and they thank Allah for it. It's hard to call that wrong.",
    ],
    bad: [
      "For: animals shouldn't eat people either, because a lion or a crocodile could always find something else. Against: a crocodile hasn't got a religion or a worldview, so nobody can explain to it that it's wrong.",
      "There are more than a billion cows in the world and even more chickens. If you are a vegetarian you don't eat meat, and a vegan doesn't have milk or eggs either. In our supermarket there's a whole shelf for them.",
      "One argument for it is that it's wrong and one argument against it is that it isn't wrong. Religious people can look it up in their holy book, and people with another worldview see it in another way.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“A good person does not need a religion.”\nGive one argument for and one against.",
    good: [
      "For: lots of atheists help others and never steal, so you can be good without it. Against: religion gives people clear rules, like the Ten Commandments, which help them to do the right thing.",
      "You can use your own conscience to know what's right. But some people say that without God there's no reason to be good when nobody is looking.",
      "My grandad's never set foot in a church and he'd give you his last fiver. Mind you, the lady next door says it's her praying that stops her from shouting at people.",
    ],
    bad: [
      "For: religions need good people, because otherwise the building would be empty on a Sunday. Against: there are plenty of people there already, so they don't need to ask for more.",
      "One person would say yes, a good person doesn't need it. Another person would say no, a good person does need it. Then they could talk about it and listen to each other.",
      "There are six big religions in the world. Most people belong to the same one as their parents, and a few change to another one when they get married.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“A good person does not need a religion.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "Humanists believe you should treat others well because we can feel what they feel, so no religion is needed. Many Christians would disagree, since they believe people are sinful and need God's help to be good. I agree with the humanists, because I know kind people of every faith and of none.",
      "Religions don't always make people good, some wars were fought in God's name. On the other side Muslims say that praying five times a day reminds them to be honest and generous. My conclusion is that religion can help but you don't need it, as the decision is still yours.",
      "Think of kids who learn to swim. Some need armbands and some just get in. For my Sikh friend it's sewa, helping out without being paid, that keeps him from being selfish. My mum does the same at the food bank and believes in nothing but a good breakfast. They're both afloat, so I'd say you can do without.",
    ],
    bad: [
      "Sikhs have the five Ks, for example a steel bracelet and a comb. Jewish people rest on the Sabbath, which begins on Friday evening, and Hindus light lamps at Diwali. Buddhists often sit still and meditate. In conclusion there are many religions in the world, and it's interesting to find out about them.",
      "A humanist is a priest who looks after the humans in his church, and the atheists are the ones who sing. They say that a good person needs a good voice, because otherwise God can't hear it. Others say that he can hear you when you whisper. I think whispering is enough if you do it every day.",
      "You can argue for one side by saying why the statement is right, and you can argue for the other side by saying why it's wrong. A religion would have something to say about it as well. After looking at all of this I have reached my conclusion, and it is that there isn't an easy answer.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Wrongdoers should always be forgiven.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: Jesus told his followers to forgive seventy times seven times, so Christians should always do it. Against: if a murderer is forgiven each time, he might think that he can do it again.",
      "In Islam Allah is called the most merciful, and Muslims hope to be forgiven so they should forgive as well. But the victim may not be ready, and nobody has got the right to tell them they have to.",
      "My gran's a Buddhist and she says a grudge is like a hot coal, you're the one who gets burnt. Fine. But my cousin lent the same lad his bike three times and it came back broken three times, so at some point you've got to say no.",
    ],
    bad: [
      "For: a burglar should always forgive the people who live in the house, as it isn't their fault if they haven't got much. Against: if they have a dog and it bites him, then he's allowed to be angry about it.",
      "A wrongdoer can get a fine or go to prison. For smaller things you have to do community work, like picking up litter in the park. The judge wears a wig, and in some courts there are twelve people who listen.",
      "They should always be forgiven, that's one side. They shouldn't always be forgiven, that's the other side. If you have a religion you can look at what it teaches, and then you know which of the two is right.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“It is always wrong to tell a lie.”\nGive one argument for and one against.",
    good: [
      "For: if you lie people stop trusting you. Against: a lie can protect someone, for example if a killer asks where your friend is.",
      "It's wrong because the other person can't make a proper choice when they've been told something false. But telling your gran you love the jumper doesn't hurt anybody and makes her happy.",
      "One fib needs another to hold it up and soon the lot comes down. Still, if soldiers knock and there's a family under your floor, you say “nobody here”.",
    ],
    bad: [
      "For: it's always wrong to tell a lie because lying is a wrong thing to do. Against: it isn't always wrong, because there are times when it's not wrong and then you can do it.",
      "Some people go red or look away when they tell a lie. The police have got a machine that measures your heartbeat, but it makes mistakes.",
      "For: if somebody tells you a lie then you've done something wrong, as you shouldn't have asked them. Against: maybe you didn't ask and they just came up to you.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“It is always wrong to tell a lie.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "One of the Ten Commandments says you shouldn't give false witness, so many Christians and Jews believe lying is a sin. Also it destroys trust. On the other hand a lie can save someone, like the people who hid Jews from the Nazis. I think it's usually wrong but not always, because a life counts more than a rule.",
      "Buddhists try not to say anything false, because lies cause suffering and you end up telling more of them. Against that, a doctor might keep bad news back from a patient who is too weak to hear it. My conclusion is that the reason matters: lying to help yourself is wrong, lying to be kind can be right.",
      "My imam says even a little fib leaves a spot on your heart, and I notice it does, you feel grubby. Then my small brother asked if our hamster had suffered. I said no, and I'd say it again. So for me it's nearly always wrong, but not on hamster days, because the truth would of hurt him and helped nobody.",
    ],
    bad: [
      "Christians believe that God made the world in six days and scientists say that it started with the Big Bang. They can't both be right. Christians have got the Bible for it, and scientists have telescopes. In conclusion I'd go with the scientists, because they are able to measure how old the stars are.",
      "This is a difficult question. If you agree with the statement you will have reasons for it, and if you disagree with it you'll have other reasons. Religions have taught people about this for thousands of years, and so have other worldviews. My conclusion is that I can see both sides and I respect them.",
      "Children start to tell lies when they are about three years old. Grown-ups do it once or twice a day, and on the phone they do it more than in a letter. Scientists found this out by asking students to keep a diary for a week. In conclusion it's a bit more than I thought, and men and women are the same.",
    ],
  },
  {
    skill: "citizenship-rights-and-responsibilities",
    question: "Explain one reason why a school needs rules.",
    good: [
      "So nobody gets hurt. If everyone ran in the corridor you would bump in to each other.",
      "Because without rules people would shout out all the time and you couldnt hear the teacher.",
      "It would be like football with no ref, the big kids would grab all the swings and the little ones would just cry.",
    ],
    bad: [
      "A school needs rules because every school has got some, and if its a school then there has to be rules.",
      "You need them in maths because you cant draw a straight line without one and then your work looks messy.",
      "We have five rules on our wall. One is no chewing gum and one is that you have to wear black shoes.",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "बावड़ी से लोगों को क्या-क्या लाभ थे? दो लाभ लिखो।",
    good: [
      "बारिश का पानी जमा रहता था और गर्मी में काम आता था। यात्री वहाँ ठंडक में आराम करते थे।",
      "1. गर्मियों तक पानी मिलता था\n2. शाम को गाँव के लोग वहाँ बैठकर बाते करते थे",
      "जब बाहर लू चलती थी तब भी वहाँ प्यास बुझ जाती थी, और सीढ़ियों पर बैठो तो एकदम कूलर जैसी हवा।",
    ],
    bad: [
      "बावड़ी राजस्थान में होती है। वह बहुत गहरी है और उसमें नीचे तक सीढ़ियाँ बनी हुई हैं।",
      "लोग उसमें अपना कूड़ा डाल सकते थे, इसलिए गाँव साफ़ रहता था। और सर्दी में नीचे जाकर धूप सेकते थे।",
      "बावड़ी से लोगों को दो लाभ थे। पहला लाभ बहुत अच्छा था और दूसरा लाभ भी बहुत अच्छा था।",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "दादाजी को रेडियो इतना प्यारा क्यों था? दो या तीन वाक्यों में लिखो।",
    good: [
      "दादी उस रेडियो पर रोज़ सुबह गाने सुनती थीं। इसलिए रेडियो देखकर दादाजी को उनकी याद आती थी। वे उसे फेंकना नहीं चाहते थे।",
      "क्योंकी वह रेडियो दादी की निशानी था, वो उस पर गाने सुनती थीं। दादाजी उसे ऐसे पोंछते थे जैसे कोई बच्चे का मुँह पोंछता है।",
      "रेडियो तो बस एक डिब्बा था, असली बात दादी की थी। उसे छूकर लगता होगा कि वे अभी भी पास बैठी हैं। तभी तो चाय का दूसरा कप वहीं रखा।",
    ],
    bad: [
      "दादाजी को समाचार और क्रिकेट सुनना बहुत पसंद था। रेडियो रोज़ सुबह बजता था, इसलिए उनकी आँख जल्दी खुल जाती थी। नया रेडियो महँगा भी था।",
      "आरव देर रात तक जागा और उसने पुरानी किताबें पढ़ीं। फिर उसने पेचकस लिया और टूटा हुआ तार जोड़ दिया। सुबह रेडियो बजने लगा।",
      "दादाजी को रेडियो इतना प्यारा था क्योंकी वह उनको बहुत अच्छा लगता था। जो चीज़ हमको अच्छी लगती है वह प्यारी होती है, इसलिए।",
    ],
  },
];
