import type { AnsweredQuestion } from "./types.ts";

/** The boldest answers. The schemes learned from most of them. */
export const LATEST_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "geography-climate-change",
    question: "Explain one reason why the Earth is getting warmer.",
    good: [
      "Every time you drive somewhere the exhaust puts more gas in the air, and that stops the warmth getting out.",
      "Too many trees have been chopped down for wood, so nothing soaks up the carbon.",
      "We use loads of electricity and a lot of it comes from burning coal, which heats up the planet.",
      "The air has more carbon dioxide in it than it used to, so it holds on to the heat from the sun.",
    ],
    bad: [
      "The sun has moved closer to us every year since the Romans, so everything on Earth is slowly being cooked.",
      "Polar bears have black skin under their fur and they can swim for hours without getting tired.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to get ready for school. Write at least four steps.",
    good: [
      "First I get up and go to the toilet. Then I wash my face. After that I put my uniform on. Last I eat my porridge and go.",
      "1. Get up. 2. Have a shower and get dry. 3. Put on your uniform and tie your laces. 4. Kiss your mum and walk to school.",
      "Set your alarm the night before. In the morning jump out of bed and find clean clothes. Next eat something healthy. Then check your bag and leave.",
      "First, open the curtains. Second, choose your socks. Third, make a sandwich for lunch. Finally, brush your teeth and run for the bus.",
    ],
    bad: [
      "School starts at nine and it finishes at three. We have two breaks. I like the second one best because it is longer.",
      "First it is a school and then it is a school and next it is a school and then it is still a school.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Wrongdoers should always be forgiven.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "For: holding on to anger is like carrying a heavy bag, so letting go helps you as well. The Bible says to turn the other cheek. Against: some people would take advantage and hurt you again. I'd forgive most things but not cruelty, because cruel people choose to be cruel.",
      "If nobody ever forgave anyone, families would never speak to each other again after a row. Muslims ask God for forgiveness, so they think that they should give it too. But a murderer can't say sorry to the person he killed. On balance I believe that it's up to the victim and no one else.",
      "Nobody is perfect, so we all need a second chance at some point. Hindus believe that what you do comes back to you, which is a reason to be merciful. However, the word always bothers me. What about war criminals? My conclusion is that justice has to come first and forgiveness can come after.",
      "Some would say that forgiving is weak and lets people off. Sikhs, on the other hand, see it as a strength. I agree with them, since it's much easier to shout than to forgive. All the same the person should still make up for what they did, by paying for the window or whatever it was.",
    ],
    bad: [
      "A thief should be forgiven before he steals anything, and then he should be paid for it. Buddhists love revenge and teach it to their children at school. So in conclusion revenge is the same as forgiving and both of them are a kind of cheese that you can buy.",
      "Last week we had a test in French and I forgot all the words for animals. Then the bell went and we had lunch. It was fish again. After school I had my piano lesson, and my teacher said that I have to practise more because the concert is in only three weeks from now.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why the wartime allies became enemies after 1945.",
    good: [
      "Neither side trusted the other's way of running a country, so they became rivals instead of friends.",
      "Stalin wouldn't give back the countries that his army had freed, and that made the Americans angry.",
      "With the Nazis out of the way there was nothing left for them to agree on, so they fell out.",
      "The Russians were frightened because only the Americans had nuclear weapons at first.",
    ],
    bad: [
      "They became enemies because both of them were led by Hitler, who told them to fight each other.",
      "In the war people had to turn off all their lights at night and put up thick black curtains.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain two reasons why people leave their country as refugees.",
    good: [
      "If there's a war on, your house could be hit by a rocket, so you have to get out. Some people also get threatened by the police because of what they wrote or said.",
      "Lots of refugees are running from gangs who want to hurt them. Others can't feed their children, because nothing has grown for years.",
      "They might belong to a group that the rulers hate, which means they could be locked up. Or an army has taken over their town and it's too risky to stay.",
      "First of all, nobody wants to live where people are being shot. Secondly, when a flood washes away your whole village you've got nowhere else to go.",
    ],
    bad: [
      "They leave because their home is so calm and rich that they get bored. They also want to visit a theme park, and refugees get in for free there with their whole family.",
      "My suitcase is red and it has four wheels. When we went to Italy it got lost, and I had to wear my dad's T-shirt for two days until they found it in another city.",
    ],
  },
  {
    skill: "history-explaining-causes",
    question: "Explain one reason why war broke out in Europe in 1914.",
    good: [
      "A Serbian student killed the next emperor of Austria, and Austria wanted revenge.",
      "Everybody had signed deals to back each other up, so one fight soon became everyone's fight.",
      "The Kaiser was jealous of Britain's navy and kept building more ships, which made things tense.",
      "Countries were greedy for land overseas and this made them hate each other more and more.",
    ],
    bad: [
      "War broke out because all the countries had thrown away their weapons and signed a treaty of friendship.",
      "In the trenches the soldiers had wet feet and there were rats that ate their bread at night.",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "तुम अपने घर या स्कूल में पानी कैसे बचा सकते हो? दो उपाय लिखो।",
    good: [
      "नहाते समय मैं कम पानी लूँगा। गिलास में जितना पीना हो उतना ही पानी भरूँगा।",
      "मैं टपकने वाले नल के नीचे बाल्टी रखूँगा और वह पानी पौधों को दूँगा।",
      "छत पर बारिश का पानी जमा कर सकते हैं। दाँत माँजते हुए नल बंद कर देना चाहिए।",
      "स्कूल में नल खुला दिखे तो मैं उसे बंद कर दूँगा। घर में कपड़े धोने का पानी शौचालय में डालेंगे।",
    ],
    bad: [
      "मैं हर दिन तीन बार नहाऊँगा और सारा पानी फेंक दूँगा, इससे पानी बहुत बढ़ जाएगा।",
      "मेरी बहन को आम बहुत पसंद हैं और वह गर्मी की छुट्टियों में रोज़ दो आम खाती है।",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a storm at sea, so that the reader feels that they are there.",
    good: [
      "Boom! Another wave hit us and the whole boat shook. Water poured down my neck, so cold that I couldn't breathe. The captain was shouting but I only saw his mouth move. It stank of oil. I hugged the mast and waited for it to end.",
      "The wind was so strong that the rain flew sideways. It felt like needles. Our lamp swung round and round and then went out. In the blackness I heard wood splitting. Somebody was praying, somebody was being sick, and my tongue was dry with salt and fear.",
      "Green walls of water rise up on both sides. The sailors crawl across the deck on their hands and knees. A barrel breaks loose and thunders past me. I can smell the rum that spills out of it. Then lightning turns everything white, and for a moment it is almost beautiful.",
      "Grey. Everything is grey: the sky, the sea, our faces. The ship groans like an old man getting out of bed. My wet clothes stick to my skin and I have bitten my lip, so all I taste is blood. Hold on, I tell myself, just hold on until morning.",
    ],
    bad: [
      "I have a bath every Sunday. I have a yellow duck. It is made of plastic. My mum washes my hair and I do not like it.",
      "Storm storm storm storm sea sea sea sea storm storm storm storm sea sea sea sea storm storm storm storm sea sea sea sea storm storm storm storm sea sea sea sea storm storm.",
    ],
  },
  {
    skill: "heart-and-blood",
    question: "What does blood carry round your body? Name two things.",
    good: [
      "Your blood goes everywhere and drops off oxygen and vitamins. It picks up the rubbish too.",
      "It carries food from your tummy and air from your lungs to your muscles.",
      "Blood is like a delivery van. It brings glucose and oxygen to your brain and legs and everywhere.",
      "It keeps you warm by spreading heat around, and it has white cells in it that fight germs.",
    ],
    bad: [
      "Blood carries thoughts from your brain to your feet, and that is how your shoes know where to go.",
      "I fainted once when I saw some blood, and my teacher put a wet towel on my head.",
    ],
  },
  {
    skill: "geography-climate-change",
    question: "Explain two reasons why the sea level is rising. Which of them matters most?",
    good: [
      "There's a huge amount of ice on Greenland and when it melts it runs off into the ocean. The ocean is also warming up, and warm things get bigger. The ice is the more serious one I think, as there is so much of it that London could be flooded one day.",
      "For a start the seas are hotter than they used to be, which makes the water swell. On top of that the glaciers are shrinking and all of that water has to go somewhere. I reckon the swelling counts for more at the moment because it's happening in every ocean.",
      "Mountains are losing their snow and ice because of climate change, and rivers carry the meltwater down to the coast. Heat also makes sea water expand. What matters most is the melting. It can't be reversed, whereas water shrinks again when it cools.",
      "Melting ice caps add water to the sea and that lifts it. The second reason is that the water molecules move more when they're warm so they take up extra room. Out of these two I'd choose melting, since there's enough ice in the Antarctic to raise the sea by sixty metres.",
    ],
    bad: [
      "Whales are getting fatter every year, so they push the water up. Fishermen also throw stones into the sea, which means that there is less space for the water. The whales matter most because they are the heaviest animals that have ever lived on this planet.",
      "On our last holiday I learned to surf. You have to lie on the board first and paddle with your hands, and then you jump up when the wave comes. I fell off about fifty times, but on the last day I stood up for nearly five seconds and my dad filmed it.",
    ],
  },
  {
    skill: "sun-earth-and-moon",
    question:
      "Somebody says that it is summer when the Earth is nearest to the Sun. Explain why that cannot be right.",
    good: [
      "It can't be right because summer isn't at the same time everywhere. When it's hot in England it is cold in New Zealand, and we are all on one planet.",
      "The Earth leans over. In summer our part leans towards the sun and gets stronger light, and it has nothing to do with being closer.",
      "We're nearer to the sun in January than in July, but January is freezing, so the distance doesn't make the seasons.",
      "If you go to South Africa in December people are at the beach. They are just as far from the sun as we are, so that person is wrong.",
    ],
    bad: [
      "They are right, because in summer the Sun comes so close that you can nearly touch it from a tall building.",
      "My birthday is in July so I always have a party in the garden, and we have a paddling pool and a barbecue.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to make your bed. Write at least four steps.",
    good: [
      "First get your little brother off the bed! Then tug the sheet so it isn't wrinkled. Next shake out the quilt and spread it over. Finally puff up the pillow.",
      "1. Take the cushions off. 2. Pull up the blanket. 3. Make it smooth with your arm. 4. Put the cushions back nicely.",
      "Start with the bottom sheet and tuck it under. After that lay the duvet on the bed. Fold the top down a bit. Then place the pillows next to each other.",
      "First pick up your pyjamas. Second straighten the covers. Third, pat them flat. Last, sit your bear on top.",
    ],
    bad: [
      "My bed is next to the window and I can see the moon. I go to bed at eight. My brother goes at nine because he is ten.",
      "First the bed and then the bed and next the bed and then the bed and last of all the bed again.",
    ],
  },
  {
    skill: "writing-viewpoint",
    question:
      "“Our street should close to cars on Sundays.” Write an article for your school's website in which you argue for or against this view.",
    good: [
      "When my dad was small he played football in our street all day. I can't, because I'd be squashed in five minutes.\n\nOne day without cars would change that. We'd get some exercise, the old people could sit outside, and you could hear the birds for once.\n\nWhat if someone needs a doctor? Doctors could drive in, obviously. Everybody else can walk a bit!",
      "I think closing the road on Sundays is a bad idea.\n\nFirstly, lots of people work on Sundays: nurses, bus drivers, waiters. How are they meant to get there? Secondly, visitors would park on the next road and block it.\n\nI like the thought of kids playing out. But that's what gardens, parks and playgrounds are for.",
      "Quiet. That's the first thing you'd notice.\n\nI'm all for a car free Sunday. We could draw on the road with chalk and share a big lunch, so the neighbours would become friends. And our lungs would say thank you.\n\nYes, it's a nuisance for drivers, but they've got the other six days to themselves. That seems fair to me.",
      "Cars are useful, and I'm not against them. Yet once a week our street should belong to people.\n\nIt's safer for toddlers and for cats. It's also cheaper than a day out, because the fun is right outside your door.\n\nYou may think that nobody would turn up. They tried it in my cousin's road, and by noon there were sixty people and a band.",
    ],
    bad: [
      "I got new shoes last week. They are white. My friend has the same ones. We wore them to school and then it rained. They got very dirty. My mum was cross. She put them in the washing machine. Now they are white again. I will not wear them when it rains. I will wear my boots. My boots are green and they were my sister's.",
      "Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words.",
    ],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to show how the two become friends?",
    good: [
      "We go through several Thursdays, one after the other. On each of them the two get a little closer, from hiding behind beans to sitting side by side. The reader can see trust growing like a plant.",
      "The story opens with the boy jumping over the wall like a burglar. It closes with him leaving through the gate. That's a clever way of showing that he doesn't have to sneak any more.",
      'For the first half nobody speaks. Then the boy says "I know you\'re there", and after that they talk about slugs. This shift from silence to conversation makes us feel that something has changed between them.',
      "The writer keeps the boy's face from us until late in the text. All we get early on is boots and a hand. So we meet him bit by bit, just as the old man does, and that makes us care.",
    ],
    bad: [
      "The text starts with the two of them getting married and then goes back to when they were babies. This makes the reader hungry, because there are strawberries in every chapter.",
      "We have a garden behind our house, and my grandad is always in it. He grows potatoes and beans, and he has a shed with a radio in it where nobody else is allowed to go.",
    ],
  },
  {
    skill: "from-flower-to-seed",
    question: "Dandelion seeds have a parachute of fine hairs. Explain how this helps the plant.",
    good: [
      "The fluff helps it to stay up in the air longer so it can travel to another field.",
      "When the wind blows the seeds sail off and land all over the place, not just next to their mum.",
      "If all the seeds fell straight down they would be squashed together and there wouldn't be enough water. The hairs help them to fly off.",
      "It can spread its seeds over a really big area, because even a small breeze takes them with it.",
    ],
    bad: [
      "The hairs keep the seeds warm in winter like a woolly hat, and that is why dandelions can talk.",
      "My rabbit loves to eat dandelions, so we pick some for her on the way home from school.",
    ],
  },
  {
    skill: "writing-viewpoint",
    question:
      "“Schools should teach us to repair things.” Write an article for your school's website in which you argue for or against this view.",
    good: [
      "My grandma can darn a sock in two minutes. I'd have to buy a new pair.\n\nI reckon we've forgotten how to fix stuff, and school is the place to learn it again. Imagine how much money you'd save! And think of the mountains of rubbish that we wouldn't make.\n\nTeachers are busy, I get that. So why not ask parents or grandparents to come in and show us?",
      "I'm not convinced that this is the school's job.\n\nThere are only so many hours in a day. If we spend them on toasters, we'll know less about history and science. Besides, most gadgets have tiny parts that you'd need special tools for.\n\nIt's a nice idea, though, and an after school club for people who are keen would be great.",
      "Rip! There goes another pair of trousers.\n\nIf I'd been taught to sew, I could have mended them myself. Skills like that make you independent, because you don't have to wait for someone else. They also come in handy when you've got your own flat.\n\nSome of my friends say it's boring. Well, so is being cold because you can't fix your own heater.",
      "We throw away far too much. In my opinion a weekly repair lesson would be the best lesson of all.\n\nYou'd use maths to measure, science to find the fault and your hands to put it right. It's also good for kids who don't like sitting still.\n\nOf course somebody might cut a finger. That's what plasters are for, and you learn to be careful.",
    ],
    bad: [
      "I got new shoes last week. They are white. My friend has the same ones. We wore them on Monday and then it rained. They got very dirty. My mum was cross. She put them in the washing machine. Now they are white again. I will not wear them when it rains. I will wear my boots. My boots are green and they were my sister's.",
      "Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words. Blah blah blah I am writing a lot of words.",
    ],
  },
  {
    skill: "from-flower-to-seed",
    question: "Explain how a bee helps a plant to make seeds.",
    good: [
      "While it's looking for something sweet to drink, yellow dust gets stuck to the bee. The dust comes off on the next flower and then that one can make seeds.",
      "Flowers can't walk about so the bees do the job of bringing pollen from plant to plant.",
      "The bee gets covered in pollen and brings it to the female part of a different flower. There it joins with the egg and a seed begins.",
      "Without bees the pollen would just stay where it is. They fly from bloom to bloom and spread it around, and that's how the seeds get started.",
    ],
    bad: [
      "The bee bites the flower until it cries, and the tears dry in the sun and turn into seeds.",
      "I got stung by a bee on my thumb last summer, and my mum put some vinegar on it to make it better.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a kitchen before a party, so that the reader feels that they are there.",
    good: [
      '"Don\'t touch that!" says Dad, but my finger is already in the cream. Mmm, vanilla. The timer pings and a wave of heat rolls out of the oven. There are wobbly towers of paper plates, a knife dripping with jam and a cat under the table who looks far too happy.',
      "Chop, chop, chop. My aunt cuts the onions and we all cry. Somebody has turned the music up. The windows are steamed over, so I draw a smile on the glass with a wet finger. It smells of curry and candles, and my tummy won't stop growling.",
      "Twenty cupcakes are lined up like soldiers, each with a red cherry on its head. I can hear the balloons squeaking as my brother ties them to the chairs. The floor is gritty with sugar under my bare feet. Ten minutes to go! I sniff the popcorn and pinch one piece.",
      "It's chaos. Milk is boiling over, the dog barks at the mixer and Mum is looking for the big bowl that I'm wearing as a hat. A lemony smell comes from the sink. The icing is still warm when I taste it, and it runs down my chin like a sweet white river.",
    ],
    bad: [
      "Our kitchen has a table and four chairs. I do my homework there. My pencil case is blue. I have two rubbers.",
      "Cake cake cake cake party party party party cake cake cake cake party party party party cake cake cake cake party party party party cake cake cake cake party party party party.",
    ],
  },
  {
    skill: "geography-migration",
    question: "Explain one reason why people leave their country as refugees.",
    good: [
      "Soldiers came to their village and burned it down, so they had to run.",
      "Maybe the king is cruel and puts anybody who complains in jail, so they run away.",
      "There's nothing to eat because of a drought, and they don't want to starve.",
      "It's too dangerous to go to school or to the shops, because there is shooting in the street.",
    ],
    bad: [
      "They leave because everyone at home is so nice to them that they cannot stand it any more.",
      "I would like to go to Australia one day because I want to hold a koala and see the desert.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show that the boy does not trust people easily?",
    good: [
      'The boy\'s "hand came down into view" before we see the rest of him. By describing him in pieces the writer makes him seem like a shy animal that might run off. We want to keep still so as not to frighten him.',
      'He tells Mr Adeyemi "I can see your hat" but he doesn\'t say hello. The short, flat sentence sounds like a warning. It gives you the idea that he has learned to keep an eye on grown ups.',
      '"As if there might be a trick in it" shows what he is thinking. To most children a strawberry is a treat, but he treats it like a trap, and this contrast tells us that people have let him down.',
      "When he talks about his nan he \"pulled his sleeve over his hand\". It's a small action but the verb pulled makes it look as though he's hiding himself. I felt that he isn't ready to trust anybody yet.",
    ],
    bad: [
      'The writer says "They\'ve got slugs", and this metaphor shows that the boy is a slug himself. The reader laughs at him, because slugs trust everybody and are never afraid of birds.',
      "I have a dog called Max who is afraid of thunder. He hides in the wardrobe and only comes out when somebody shakes his box of biscuits, and then he is happy again straight away.",
    ],
  },
];
