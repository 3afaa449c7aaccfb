import type { AnsweredQuestion } from "./types.ts";

/** Of the same kind, for the questions that the strangers did not answer. The schemes learned from them. */
export const OWN_VOICES_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "reading-between-the-lines",
    question:
      "How does Kit change his mind in the story? Say what he thinks first and what he thinks at the end.",
    good: [
      "At first Kit doesn't think that a person belongs in Show and Tell. Later he wants a grandma more than his shark's tooth.",
      "He starts off thinking that Tamsin has broken the rules, but after he's listened to her gran he is so impressed that he'd give up his tooth for one.",
      "It goes from what's she doing here to where can I get one of those!",
      "First Kit says that a grandma is not a thing. Then he wants to have a grandma too.",
      "At first he thinks it isn't allowed to bring a person. In the end he would swap his tooth for her.",
    ],
    bad: [
      "Kit thinks first that the examiner yawned and at the end he thinks that Grandma Joy didn't pass.",
      "First Kit thinks about it and at the end he has thought about it and changed his mind.",
      "Grandma Joy drove a bus. A man got off, and the next day he got on again and gave her a cake.",
      "Kit changes his mind about the shark because the shark has lost a tooth.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question: "Give two ways in which an octopus can protect itself from an enemy.",
    good: [
      "It changes colour to hide and it squirts ink at its enemies.",
      "One way is to look like a bumpy rock. Another way is to get through a gap which is too small for a big fish.",
      "Now you see me, now you don't! It goes rock-coloured, and if that fails it leaves a black cloud behind and whoosh, it's gone.",
      "It can change its colour and it can go through small gaps.",
      "It shoots out ink. It also swims backwards very fast.",
    ],
    bad: [
      "It can pump blood to its gills and pick up oxygen.",
      "It protects itself with its shell and it has sharp teeth for biting sharks.",
      "By doing two things that protect it from an enemy so that the enemy can't hurt it.",
      "It has blue blood and it visits the tank next door.",
    ],
  },
  {
    skill: "reading-between-the-lines",
    question:
      "The poet writes about the wind as if it were a person. Copy a few words that show this, and say what the wind does in them.",
    good: [
      "“stole our socks and sheets” because stealing is something a thief does.",
      "“It wore Dad's shirt” - the wind puts on the shirt and goes for a walk in it.",
      "“It's only waiting” Sneaky! It's pretending to be good, but it is planning to do it all again.",
      "“It wore Dad's shirt” because only people wear shirts.",
      "“waved a sock at you and me” The wind is waving like somebody who says hello.",
    ],
    bad: [
      "“So now we peg the washing tight” They use more pegs so that it doesn't fly away.",
      "“But look!” This shows that somebody is looking at something.",
      "The wind blows the washing away and the family has to run after it through the town.",
      "“through the town” They are running through the town.",
    ],
  },
  {
    skill: "reading-proof",
    question:
      "How does the writer show that the night was hard for Edie? Use at least one quotation and explain what it shows.",
    good: [
      "The quotation “The can was so heavy that she had to rest it on every tenth step” shows that she was weak and tired but she carried on.",
      "She had to count “to stay awake”, so we know that she was exhausted and it was a very long night.",
      "“Please,” she told the third. Who talks to a match? Somebody who's at the end of her tether, that's who.",
      "“The can was so heavy” shows that it was hard work for her.",
      "The writer uses the words “her hands shook so badly”, which shows that she was nervous because she had never done it alone.",
    ],
    bad: [
      "“Light poured out over the black water” shows that the night was hard because the water was black and dirty.",
      "It was hard for her because her father shouted at her and “bowed” means that he hit her.",
      "The writer uses a lot of description to show that it was hard, such as “Edie”, and this makes us feel it.",
      "“a queen” shows that she was very rich and had servants.",
    ],
  },
  {
    skill: "reading-proof",
    question: "What does the pebble mean to the speaker? Quote from the poem and explain.",
    good: [
      "The pebble reminds the speaker of the house where they used to live. “The day we left the old house” tells us that it was a sad goodbye.",
      "It stands for a happy childhood. Even though “The house is sold”, the river looks after the pebble, so nobody can take the memory away.",
      "He chucked in a bit of home and the river's been babysitting it ever since. “I smile” - he's checking up on it!",
      "It reminds the speaker of home. “a pebble from beneath our tree” shows this.",
      "The pebble is a memory of the old house, and the river keeps it safe: “What rivers have, they keep”.",
    ],
    bad: [
      "The pebble means that the speaker has lost a shoe, because the river keeps “half a pair of shoes”.",
      "It means nothing special, he just wanted to hear the splash when he was “on the bridge”.",
      "The poem is about a river. Rivers flow into the sea and there are stones on the bottom, and “silver blanket” is the water.",
      "The pebble is a key to the house, “the smallest key you've ever seen”.",
    ],
  },
  {
    skill: "reading-proof",
    question:
      "Should the longer break stay? Give your opinion and two reasons from the text. Then answer one argument from the other side.",
    good: [
      "I believe it should stay. There were fewer quarrels, and pupils came to lessons on time. Mr Lund thinks that they lose too much learning, but they will learn better when they've had a rest.",
      "In my view the longer break isn't a good idea, because it takes away thirty hours of lessons a year. Also it was only tried at one school. It's true that there was less fighting, but teachers could deal with that in another way.",
      "Leave it alone, it works! You get to finish your sandwich AND your argument before maths. Yes, a week of lessons is gone on paper, but if everybody turns up late you never had that week anyway.",
      "I think it should stay because there were fewer quarrels and fewer late starts. Some people say it is too cold, but you can wear a coat.",
      "In my opinion it should not stay, because a week of lessons is lost and one school doesn't prove anything. However, there were fewer arguments.",
    ],
    bad: [
      "The break should stay because the head teacher said so. Some people say something else. However I don't listen to them.",
      "I think it should not stay because there were more quarrels when they had more time, and the lessons started later than before. But others are happy with that.",
      "Breaks are good for you because you can breathe. A good breakfast is also important. At our school we have two breaks.",
      "It should stay because the sun shines longer then, but the moon does not.",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a friend. Use the word “because”.",
    good: [
      "I play with Mia because she lives next door.",
      "Tom is my friend becos he makes me laugh because he is silly.",
      "My friend has a plaster on his nose because he walked into a door.",
      "My friend is sad because her cat is ill.",
      "I hugged Ben because it was his birthday.",
    ],
    bad: [
      "friend my because she",
      "because friends are is the",
      "a friend because one sentence",
      "because my friend is because",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a monster. Use the word “but”.",
    good: [
      "The monster has big teeth but he eats jelly.",
      "There is a monster in my cupbord but he is asleep.",
      "Monsters roar at grown ups but they tickle me.",
      "The monster is green but I am not scared.",
      "I drew a monster but it looks like a potato.",
    ],
    bad: [
      "monster but but but",
      "the monster he but the bed",
      "but it monster scary my",
      "monster but the run a",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a lost sock. Use the word “because”.",
    good: [
      "I am sad because I lost my sock.",
      "We looked under the bed because a sock was lost.",
      "The washing machine is full because it gobbles socks.",
      "I can not go out because my sock is lost.",
      "Mum is cross because I lose all my socks.",
    ],
    bad: [
      "sock because a lost the",
      "because sock because foot",
      "the lost because sock is",
      "lost sock because of the a",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about your breakfast. Use the word “but”.",
    good: [
      "I eat porridge but I do not like milk.",
      "My toast was burnt but I ate it.",
      "The cereal went snap but the spoon went splat.",
      "I had an egg but it was cold.",
      "I wanted pancakes but there was no milk.",
    ],
    bad: [
      "breakfast egg but the",
      "but I the toast my",
      "eat but breakfast but",
      "but my egg the breakfast",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to wash your hands. Write at least four steps.",
    good: [
      "First put your hands under warm water. Next rub soap all over them. Then wash the soap off. Finally dry your hands.",
      "1. Turn on the tap. 2. Use soap and make bubbles. 3. Wash between your fingers. 4. Rinse them. 5. Turn off the tap.",
      "Get them nice and soggy. Squirt. Scrub like you've been digging up worms. Rinse till the water runs clear. Towel!",
      "First wet your hands. Then use soap. Next rub them together. Finally dry them with a towel.",
      "1. Turn on the water. 2. Put soap on your hands. 3. Rub the soap everywhere. 4. Wash it off. 5. Dry your hands.",
    ],
    bad: [
      "You should wash your hands before you eat. Dirty hands are bad. My sister never does it. She gets told off.",
      "First you have hands. Second they are dirty. Third they are clean. Fourth you have clean hands.",
      "Soap is made of oil. It comes in bars. You can buy liquid soap too. It smells nice.",
      "I wash my hands at school. There is a sink. The soap is pink. It smells of roses.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to get ready for school. Write at least four steps.",
    good: [
      "First you get up. Then you get dressed. After that you have breakfast. Last you put on your coat and shoes.",
      "1. Wash your face. 2. Eat a piece of toast. 3. Put your reading book in your bag. 4. Comb your hair.",
      "Open one eye. Open the other one. Find two socks, they don't need to match. Gulp some juice and run!",
      "First wake up. Then eat your breakfast. Next brush your teeth. Last pack your bag.",
      "1. Get dressed. 2. Have breakfast. 3. Brush your hair. 4. Put your coat on. 5. Say goodbye.",
    ],
    bad: [
      "I go to school by car. It takes ten minutes. My friend comes with us. We listen to music.",
      "School is where you learn. You have to be there at nine. If you are late you get a mark. I was late once.",
      "To get ready for school you get ready. Then you are ready. After that it is school. School is fun.",
      "School is big. There are ten classes. I am in class three. We have a hamster.",
    ],
  },
  {
    skill: "writing-instructions",
    question: "Write instructions: how to make your bed. Write at least four steps.",
    good: [
      "First pull the sheet straight. Then shake the duvet. Next put the pillow at the top. Finally put your toys back.",
      "1. Get out of bed. 2. Fluff the pillow. 3. Pull the cover over it. 4. Make it smooth.",
      "Find the cat and move it. Flatten the lumpy bits. Line the duvet up with the edges. Stick Bear on top like a king.",
      "First pick up your pillow. Then pull up the blanket. Next make it flat. Last put the pillow back.",
      "1. Take off the blanket. 2. Smooth the sheet. 3. Put the blanket back. 4. Shake your pillow.",
    ],
    bad: [
      "My bed is next to the window. It is soft. I read in it. I have a lamp.",
      "First it is a bed. Then it is a messy bed. Then it is a bed again. It is a good bed.",
      "I jumped on my bed and it broke. Dad fixed it with a hammer. I had to sleep on the sofa. It was fun.",
      "My sister has a bunk bed. She sleeps at the top. She fell out once. It hurt.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a kitchen before a party, so that the reader feels that they are there.",
    good: [
      "The kitchen is full of steam. Something is bubbling on the stove and it smells of garlic. Bright plates are stacked on the table, and my fingers are sticky from the icing.",
      "Mum hums while she spreads cream on the cake. Crumbs crunch under my feet. The fridge is so full that the door won't shut.",
      "Bang! There goes another saucepan lid. My mouth is watering from the sausage smell. Everybody's elbows are in everybody's way and the dog is waiting underneath for an accident.",
      "I can smell pizza and hot chocolate. The radio is loud and everybody is running about. There are colourful plates on the table. It is warm.",
      "The table is full of sandwiches and sweets. Mum is singing. The cake looks like a castle and it smells of strawberries. My hands are sticky.",
    ],
    bad: [
      "A party needs a cake, some music and some games. You should send invitations to your friends.",
      "We cooked in the kitchen and then people came and it was a party and then they went home.",
      "The kitchen makes you feel that you are there because it is described well with many details.",
      "You cook in a kitchen. A party is fun. People bring presents and there is music.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a forest at night, so that the reader feels that they are there.",
    good: [
      "The forest is dark and silent. A branch cracks. I smell damp moss, and the cold air makes me shiver.",
      "Owls hoot in the tall black trees. My torch makes a small yellow circle on the path. The bark feels rough when I hold on to a trunk.",
      "The moon has gone behind a cloud as if it doesn't want to watch. Leaves crunch. Not mine. I stand there with mud oozing into my shoes and my heart going like a drum.",
      "It is very dark in the forest. The leaves rustle in the wind. I can smell the wet earth and I feel cold.",
      "The moon is shining through the trees and an owl is calling. Something crunches behind me. I run.",
    ],
    bad: [
      "Many animals live in forests, like deer and badgers. Some of them are awake at night.",
      "Dad told me not to go to the forest at night because I could get lost. So I stayed at home.",
      "I would use metaphors and similes to make the forest at night feel real for the reader.",
      "There are many forests in our country. Some are big. You can go for a walk there.",
    ],
  },
  {
    skill: "writing-descriptions",
    question: "Describe a storm at sea, so that the reader feels that they are there.",
    good: [
      "Grey waves smash against the ship. The wind screams in the ropes. I can taste salt, and my clothes are wet and cold.",
      "Lightning lights up the sky like a camera flash. Thunder booms so loud that my ears hurt. Icy water runs down my neck.",
      "Up, up, up we go, and then my stomach stays there while the boat drops. Everything that isn't tied down is dancing across the deck. My fingers have forgotten how to be warm.",
      "The waves are huge and the wind is very loud. The rain is cold on my face. I taste salt. The ship rocks from side to side.",
      "Black clouds cover the sky. Thunder rumbles and lightning flashes. The sailors shout, but nobody can hear them over the roaring waves.",
    ],
    bad: [
      "Storms at sea happen when the air is warm. They can be dangerous, so there are weather reports.",
      "The sea was stormy and I was on holiday. We went to the cinema and saw a film about dogs.",
      "It was a very good storm with lots of storm in it and the sea was there too.",
      "Sailors work on ships. They are away from home for a long time. They like fish.",
    ],
  },
  {
    skill: "writing-letters",
    question: "Write a formal letter to an author you like, Ms Bird, to invite her to your school.",
    good: [
      "Dear Ms Bird,\nI am writing to ask if you would like to come to our school. We love your stories about the fox. Please let us know when you have time.\nYours sincerely,\nEmma Hill",
      "Dear Ms Bird,\nYear 5 at Hope School would be delighted to welcome you on World Book Day. We have made a display about your books and we would like to hear how you became a writer.\nYours sincerely,\nRavi Shah",
      "Dear Ms Bird,\nThere is an empty chair in our library with your name on it. Really, I painted it myself. Would you come and sit in it one day and tell us how the dragon got its hiccups?\nYours sincerely,\nFlo Reid",
      "Dear Ms Bird,\nI am writing to invite you to our school. We are reading your book about the owl and we like it very much. We would be happy if you could come.\nYours sincerely,\nAnna Bell",
      "Dear Ms Bird,\nWould you like to visit Class 5? We have many questions about your stories. You could come in May or June.\nYours sincerely,\nPaul King",
    ],
    bad: [
      "Ms Bird wrote a book about a fox. The fox is called Rufus and he steals a hat. I liked it when he fell into the river.",
      "I want to be an author when I am older. You need lots of ideas and a computer.",
      "Dear diary, I got a letter today. It was from my aunt.",
      "I like books about animals. My favourite is about a dog who can fly.",
    ],
  },
  {
    skill: "writing-letters",
    question: "Write a formal letter to a toy shop, to complain about a broken robot.",
    good: [
      "Dear Sir or Madam,\nI am writing to complain about the robot that I got for my birthday. It does not walk and its lights do not work. Please send me a new one.\nYours faithfully,\nAmir Khan",
      "Dear Sir or Madam,\nTwo weeks ago my aunt bought a Robo Dog in your shop. When I switched it on there was a loud bang and now it only goes round in circles. I would be grateful if you could repair it.\nYours faithfully,\nGrace Lee",
      "Dear Sir or Madam,\nYour advert promised a robot that tidies bedrooms. Mine fell over a sock and has not got up since. I enclose the receipt and one of its legs. Could I have my money back, please?\nYours faithfully,\nMax Dunn",
      "Dear Sir or Madam,\nI want to complain about a robot. I bought it in your shop last week and it does not work. Please give me my money back.\nYours faithfully,\nTim Rose",
      "Dear Sir or Madam,\nI am writing because the robot which you sold me is broken. Its head fell off on the first day. Could you send me another one, please?\nYours faithfully,\nNina Shah",
    ],
    bad: [
      "My favourite toy shop is in the high street. They sell dolls, cars and puzzles. It is next to the bank.",
      "Robots can be dangerous if they get wet. You should always read the instructions first.",
      "We bought a robot and it was great. It can sing and dance and my brother loves it.",
      "Toy robots need batteries. You can buy batteries in a supermarket.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question:
      "A student said: “Mr Adeyemi is a wise man.” How does the writer use language to show this?",
    good: [
      "The writer shows that he is wise with the metaphor “the size of a silence”. It suggests that he understands when people need time, because he has worked with children for years.",
      "Instead of punishing the boy he “left a bowl”. This simple sentence shows that he deals with the problem in a kind way, and it makes the reader respect him.",
      "He pretends the boots are the boy's idea and just adds “a bowl and a chair”. It's like feeding a nervous bird: no sudden moves. Anyone can shout, but that takes brains.",
      "The writer uses the metaphor “the size of a silence”. This shows that he understands the boy without words.",
      "He “left a bowl” instead of shouting at the boy. This makes the reader think that he is clever and kind.",
    ],
    bad: [
      "Mr Adeyemi is wise because he is a headmaster, and the verb “washed” shows that he is clean.",
      "The writer uses the word “wise” to show that he is wise, and wise people know a lot of things.",
      "He is not very wise, as he lets the boy steal his strawberries and then he goes home “by the gate”.",
      "“strawberries” shows that he is wise because strawberries are healthy.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to show that nobody notices Nadia at first?",
    good: [
      "The writer says that “nobody had looked at her once”. This makes the reader feel sorry for her, because she has been working hard for hours.",
      "The simile “weeping like a bride” is ironic, since a bride is the centre of attention and Nadia is crying in a corner. It shows how lonely she is.",
      "She gets “an apron that reached down to her shoes, and an onion”, so that's her, wrapped up and parked. Even the onion sounds more important, it comes at the end.",
      "The writer says that “nobody had looked at her once”. This shows that she is lonely.",
      "The metaphor “a whole mountain range” shows that she has a lot of work, and nobody helps her.",
    ],
    bad: [
      "Nadia is noticed by everyone because she shouts “Two soup!” and this makes her popular.",
      "“Table nine” shows that she is number nine and not number one, so people like her.",
      "The writer uses language techniques to make it clear that no one notices Nadia at first, and later they do.",
      "“Where is my sole?” means that the chef is looking for Nadia.",
    ],
  },
  {
    skill: "literature-language-analysis",
    question: "How does the writer use language to make the mountain seem threatening?",
    good: [
      "The personification “The mountain coughed” makes it seem like a sick giant that could explode at any time.",
      "“Nobody spoke of the mountain behind them” suggests that they are too frightened to mention it. The word “behind” makes it feel like something that is creeping up on them.",
      "First it's “clearing its throat”, then it coughs. You know what comes next, don't you? It's going to roar, and by then it'll be too late for the ones without a ticket.",
      "The writer uses personification, “The mountain coughed”. This makes it seem alive and dangerous.",
      "The phrase “trembling ground” makes the reader feel scared, because the volcano could erupt.",
    ],
    bad: [
      "The mountain is threatening because it is “a fine grey” colour and people like bright colours more.",
      "“The harbour looked like a box of spilled jewels” shows that the mountain wants to steal the jewels.",
      "The writer makes the mountain threatening by describing it, which is a good way to make it threatening.",
      "“red lamps, green lamps” makes the mountain look like a traffic light.",
    ],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to show how the two become friends?",
    good: [
      "At the start they don't speak at all. In the middle they look at the cabbages together, and at the end the boy goes home by the gate, which shows that he is allowed to be there.",
      "The writer repeats Thursday, and each time something is added, like a chair. This shows that their friendship takes time.",
      "The text opens with a wall and closes with a gate. Everything in between is the old man slowly turning one into the other.",
      "At the beginning the boy comes over the wall. At the end he uses the gate. This shows that he is welcome.",
      "The writer starts with the boots and then shows the hand and the boy. This shows that they get closer step by step.",
    ],
    bad: [
      "It begins with the boy's grandmother giving him eggshells and ends with Mr Adeyemi calling the police.",
      "The structure shows that they become friends because first they are not friends and then they are friends.",
      "Slugs eat cabbages and you can stop them with eggshells or salt. Many gardeners have this problem.",
      "First they are brothers and at the end they are cousins who live in London.",
    ],
  },
  {
    skill: "literature-structure",
    question: "How does the writer structure this text to interest the reader?",
    good: [
      "The text starts with a beautiful view of the harbour and ends with darkness. This contrast shocks the reader and shows that the volcano has destroyed the town.",
      "The focus moves from four hundred people to one woman, so we get to know her, and then we are worried when the sailor stops her.",
      "Bookends! Same hill, same harbour, but the second time somebody has switched the lights off. And in between you're stuck in that queue with her, sweating.",
      "The text begins on the hill and ends on the hill. This makes the reader see how much has changed.",
      "First the writer describes the harbour, then the crowd and then the woman. This makes us interested in her.",
    ],
    bad: [
      "The story begins in the middle of the sea with a shipwreck and goes back to the day when the violin was built.",
      "The writer uses an interesting opening, an interesting middle and an interesting ending to interest us.",
      "Violins are made of wood and have four strings. You need a lot of practice to play one well.",
      "At the beginning the ferry sinks and at the end a plane comes to rescue them.",
    ],
  },
  {
    skill: "literature-comparison",
    question: "Compare how the two writers present the cold.",
    good: [
      "In Text A the cold is an enemy that hurts the men: “Two of the men have lost toes”. In Text B the swimmer enjoys it, because afterwards “the hills come closer”. Text A sounds afraid, but Text B sounds cheerful.",
      "Both writers use humour, but it is darker in Text A, where the surgeon warms his ink “like a hen with an egg”. The swimmer's jokes are about himself, “I am an idiot”, since he could stay in bed if he wanted to. One writer has no choice and the other one does.",
      "In A the cold moves in and eats your dinner, “It sits down before we do”. In B you pop round to visit it on a Sunday and then go home, “sensible people are asleep”. Prison versus hobby, basically.",
      "In Text A the cold is dangerous, because “two of the men have lost toes”. In Text B the cold makes the swimmer happy: “I am the one who is smiling”.",
      "Both writers say that the cold hurts. However, the surgeon is afraid of it, “we were afraid”, and the swimmer likes it, because the tea “tastes better” afterwards.",
    ],
    bad: [
      "In both texts people are warm, because the surgeon has soup and the swimmer has “tea”, so they don't mind the cold at all.",
      "The two writers present the cold in two different texts. One is older and one is newer, and they both have a view of the cold.",
      "The surgeon should have worn two pairs of socks, and the swimmer should wear a wetsuit, because cold water is bad for you.",
      "Text A is long and Text B is short, and both are about water which is cold in winter.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“The life of an author has nothing to do with the work.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I disagree. George Orwell fought against fascism and saw how people were lied to, and this helps me to understand “Animal Farm”. On the other hand, a reader who knows nothing about him can still enjoy the story of the pigs. The life matters, but it isn't everything.",
      "According to Barthes the author is dead, so only the reader counts. I find this useful when critics use gossip about Ted Hughes to explain every line he wrote. Still, “Wilfred Owen” without the war would be hard to imagine. I would say that the life can open a door, but you have to walk through the poem yourself.",
      "My teacher told us about Mary Shelley's sad life before we started “Frankenstein”, and after that all I could see was dead babies. It spoiled the monster for me. So I'm with the statement, at least for the first time you read something.",
      "I disagree, because Anne Frank's life is very important for her diary. But for a fantasy book like “The Hobbit” it does not matter so much.",
      "I partly agree. You can enjoy “Romeo and Juliet” without knowing anything about Shakespeare. However, it helps to know that Owen was a soldier when you read his poems about war.",
    ],
    bad: [
      "The life of J. K. Rowling was hard because she had no money, and then she had a lot of money and bought a house in Scotland.",
      "Some authors' lives have something to do with their work and others' lives don't. It depends on the life and on the work.",
      "A biography is a book about somebody's life, and an autobiography is one that you write yourself.",
      "An author writes books and a life is long, so I think that they are different.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“We should not read the books of authors who behaved badly.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "I don't agree, because a good book can still teach us something. Roald Dahl said bad things about Jews, but “The BFG” is about friendship. We should talk about what he said instead of hiding the book.",
      "If the author is alive, buying the book supports him, and so I can understand people who refuse. But nobody earns anything when I read “Oliver Twist” in the library, although Dickens was horrible to his wife. A feminist critic might even learn from how he writes about women. So it depends on the case.",
      "Where would it end? Byron, out. Wagner's operas, out. Half the shelf in my nan's living room, out. I read “Lolita” extracts in class and it made me more careful around charming men, not less.",
      "I disagree. Dickens was unkind to his wife, but “Oliver Twist” is still a good book which tells us about poor children.",
      "I agree with this partly, because buying a book gives the author money. But if the author is dead, like Roald Dahl, it does not help him, and “Matilda” is a great story.",
    ],
    bad: [
      "Authors who behaved badly should say sorry to their readers and give them a new book for free.",
      "Everyone has their own opinion on whether we should read these books. I think both opinions are good.",
      "If you behave badly at our school you can't go on the trip to the theatre to see “Macbeth”.",
      "Bad authors should learn to write better and then we would read more of their books.",
    ],
  },
  {
    skill: "literature-critical-readings",
    question:
      "“A translation is a new book by a second author.” How far do you agree? Refer to a text you have studied or to a critical approach.",
    good: [
      "To some extent this is true, because the translator chooses the words. I read “The Diary of Anne Frank” in English, so the sentences weren't really hers. But the thoughts and feelings were, and that is the most important part.",
      "In poetry it's almost right. When Edward FitzGerald turned the “Rubaiyat” into English he made up whole verses. In a novel such as “Crime and Punishment”, though, the murder, the guilt and the ending all belong to Dostoevsky, so calling the translator an author is going too far.",
      "My aunt is from Poland and she says that “Harry Potter” is funnier in Polish. Funnier how? It's the same wizard! So somebody over there is doing more than copying, but he didn't invent the owl.",
      "I partly agree, because the translator has to choose the words. But the story of “Heidi” was written by Johanna Spyri and not by the translator.",
      "I don't agree. When you read “Asterix” in English the jokes are different, but the characters and the pictures are the same.",
    ],
    bad: [
      "A translation is a new book because it smells new, and the old book is old.",
      "English has more words than French, and Google can translate more than a hundred languages.",
      "I agree that a translation is by a second author, because the author is second and the translation is new.",
      "Translations are difficult and you need a good dictionary and a lot of time.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Rich people have a duty to give to the poor.”\nGive one argument for and one against.",
    good: [
      "For: everyone should have food and a home, and rich people can afford to help. Against: people should be free to do what they like with their own money.",
      "Some would say yes, since many rich people got their money from their parents and not from work. But others would say that they already pay more tax.",
      "If you saw a kid drowning you'd jump in, and you wouldn't ask whose job it is. But it's hard on someone who's saved for thirty years to be told to hand it over.",
      "For: rich people have more than they need. Against: they worked hard for their money.",
      "Some people agree because poor people need food. Others disagree because everyone can decide what to do with their own money.",
    ],
    bad: [
      "For: rich people have big houses and swimming pools. Against: they also have big gardens.",
      "They have a duty because it's their duty, but it is not their duty because they don't have to do it.",
      "The poor should work for the rich for free, because the Queen said so. Against: there is no queen.",
      "Rich people have a duty because it is a duty and not because they are rich.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Rich people have a duty to give to the poor.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "Christians believe in loving your neighbour, so they think rich people should share. Others argue that it should be your own choice, otherwise it isn't really a gift. I think it is a duty, because being poor is often just bad luck.",
      "In Islam zakat is one of the Five Pillars and it reminds Muslims that everything belongs to God. However, an economist might say that building a factory helps more people than giving money away. In conclusion, I agree that they have a duty, but there are different ways of doing it.",
      "Jesus had a go at rich people, that thing with the camel and the needle. Ouch. My dad would say he never got a penny from anyone and he's not a charity. I reckon there's a line: until you're warm and fed it's yours, after that you can spare some.",
      "Muslims believe that they should give zakat to the poor. Other people think that you can keep what you have earned. I think rich people should give something because it is fair.",
      "On the one hand, Jesus told people to help the poor. On the other hand, some poor people might stop working if they get money. In conclusion, I agree, because nobody should be hungry.",
    ],
    bad: [
      "In Buddhism people are monks and in Christianity they are nuns. In conclusion rich people should be monks.",
      "There are good arguments for it and good arguments against it, and religions can help. I think that it is a good question.",
      "The poor have to give zakat to the rich five times a day. I think that this is right, but some say no.",
      "Many religions have rich churches. Churches are made of stone. I think that stone is good.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“People should not eat animals.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: Hindus believe in not hurting living things, and animals feel pain. Against: people need the protein in meat to be healthy.",
      "Christians might say that God gave people animals for food. But vegans think that it's wrong to treat a living creature like a thing.",
      "If reincarnation is true, like Buddhists think, that chicken nugget could've been your great-grandad. On the other hand the lions aren't feeling guilty, so why should we?",
      "For: animals can feel pain. Against: meat is healthy. Hindus do not eat beef because cows are holy.",
      "Buddhists say that we should not kill living things. But other people say that humans have always eaten meat.",
    ],
    bad: [
      "Muslims eat pork on Fridays, and Christians don't eat bread. So people should eat fish.",
      "People should eat animals if they want to eat animals, but not if they don't want to. Sikhs can decide.",
      "In a zoo you can see elephants and monkeys. Some Hindus like elephants because of Ganesh.",
      "Christians eat animals at Christmas and decorate a tree.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“A good person does not need a religion.”\nGive one argument for and one against.",
    good: [
      "For: people who are not religious can still be kind to others. Against: religion teaches people to be honest and to help the poor.",
      "You can learn what is right from your parents and from school. But for many people it is their faith which makes them want to help strangers.",
      "Nobody at the food bank asks who you pray to. Then again, it's the church that's paying for the beans.",
      "For: you can be kind without believing in God. Against: religions teach people how to be good.",
      "Some people help others although they have no religion. However, many people get strength from their faith.",
    ],
    bad: [
      "For: good people have good lives. Against: religious people have religious lives.",
      "For: you need a religion to get a passport. Against: you can't have two passports.",
      "There are many different religions in the world and each one has its own buildings, clothes and food.",
      "A good person is nice and a religion is old.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“A good person does not need a religion.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "Humanists think that you can be good without God, because we all know how it feels to be hurt. Christians might disagree, as the Bible tells them to love their enemies, and that's hard to do alone. I agree with the humanists, because I know many kind people who never go to church.",
      "Some people need rules like the Ten Commandments to stop them from doing wrong. On the other hand, countries with few religious people, such as Sweden, have very little crime. So in my opinion religion can help, but you don't need it.",
      "My Sikh neighbour gets up at five to cook for people he's never met, and he says it's his guru who gets him out of bed. I'd like to think that I'd do it without a guru. But I don't, do I? I'm asleep. So maybe religion is an alarm clock for good people.",
      "Humanists are good people and they do not believe in God. But Christians follow the Ten Commandments, and these tell them what is right. I think that you do not need a religion.",
      "Many atheists give money to charity. On the other side, Muslims pray five times a day and this reminds them to be good. Overall I agree with the statement.",
    ],
    bad: [
      "Christians have churches and Jews have synagogues. Both are buildings. In conclusion a good person needs a building.",
      "Humanists pray to humans, and therefore they don't need a religion. Hindus don't like good people.",
      "Some religious people are good and some good people are religious. That's my conclusion about both sides.",
      "I think that good people go to church on Sunday because it is Sunday. That is my conclusion.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“Wrongdoers should always be forgiven.”\nGive one argument for and one against, and refer to a religion or worldview.",
    good: [
      "For: Christians say the Lord's Prayer, which says “forgive us our sins as we forgive others”. Against: if people are always forgiven, they might do it again.",
      "Muslims call Allah the Most Merciful, so they try to be merciful too. On the other hand the victim may not be ready to forgive, and nobody should force them.",
      "Jesus said to turn the other cheek. Fine, but you've only got two, and what then?",
      "For: everybody makes mistakes, and Jesus said that we should forgive. Against: a murderer should be punished.",
      "Christians believe that God forgives us, so we should forgive others. However, some people do bad things again and again.",
    ],
    bad: [
      "Jews have to forgive on Saturdays because the police are closed. But on Sundays they don't.",
      "Wrongdoers should be forgiven by religious people and not by people who aren't religious, because they are religious.",
      "Some wrongdoers steal cars and others rob banks. Buddhists shave their heads.",
      "Wrongdoers do wrong things. In Islam people do not eat pork.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question: "“It is always wrong to tell a lie.”\nGive one argument for and one against.",
    good: [
      "For: lies hurt people and they won't trust you any more. Against: a white lie can make somebody feel better.",
      "If you never lie, people know that they can rely on you. However, sometimes the truth would put somebody in danger.",
      "My brother said that he hadn't eaten my Easter egg and now I don't even believe him when he says it's raining. But tell my mum her new haircut looks like a mop? I value my life.",
      "For: people will not trust you. Against: a small lie can stop somebody from being sad.",
      "Lying is wrong because it hurts people. But sometimes you have to lie to protect a friend.",
    ],
    bad: [
      "For: lies are longer than the truth. Against: the truth is shorter than a lie.",
      "It's always wrong because it's never right. But it's not always wrong because it's sometimes right.",
      "There is a game called Two Truths and a Lie and you can play it at parties with your friends.",
      "It is wrong because it is wrong, and it is right because it is right.",
    ],
  },
  {
    skill: "religion-arguing-both-sides",
    question:
      "“It is always wrong to tell a lie.”\nGive arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
    good: [
      "The Ten Commandments say that you must not lie about your neighbour. People who agree say that society needs trust. But others think it is fine to lie in order to protect somebody. I think lying is usually wrong, but not always.",
      "Hindus believe that truth is part of dharma, so a lie harms the person who tells it. On the other hand, a utilitarian looks at the result, and a lie that saves ten people is a good thing. Overall I agree more with the utilitarian.",
      "Quakers wouldn't even swear an oath in court, as it'd mean that the rest of the time they might be fibbing. I love that. But when my hamster died, Dad said that it had gone to live on a farm, and I'm glad I had one more happy week. So no, not always.",
      "The Bible says that you should not lie. But if you lie to save someone's life it is a good thing. I think that it is not always wrong.",
      "Muslims believe that you should always tell the truth, because Allah knows everything. Other people say that white lies are okay. In my opinion it depends on the reason.",
    ],
    bad: [
      "God tells lies in the Bible and that is why Christians don't read it. In conclusion lying is a sin for books.",
      "All religions have rules, and lying is one of the things that they talk about. I conclude that it is wrong or right.",
      "A lie detector is a machine. I would like to try one. I think it would be fun.",
      "Lies have short legs. I think that legs are important in every religion.",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "बावड़ी से लोगों को क्या-क्या लाभ थे? दो लाभ लिखो।",
    good: [
      "बावड़ी में वर्षा का पानी जमा रहता था। गर्मी में लोग वहाँ बैठकर आराम करते थे।",
      "पहला लाभ यह था कि सूखे में भी पानी मिल जाता था। दूसरा, गाँव के लोग वहाँ मिलते थे और बातें करते थे।",
      "थके हुए मुसाफ़िर को वहाँ ठंडी हवा भी मिलती थी और एक घूँट पानी भी।",
      "लोगों को पानी मिलता था। लोग वहाँ आराम करते थे।",
      "वहाँ गर्मियों में ठंडक रहती थी और लोग बातें करते थे।",
    ],
    bad: [
      "बावड़ी में आजकल कूड़ा है और लोग नल से पानी लेते हैं।",
      "बावड़ी से लोगों को दो लाभ थे और दोनों लाभ अच्छे थे।",
      "बावड़ी एक कुआँ है जो राजस्थान में है और जिसमें नीचे तक सीढ़ियाँ हैं।",
      "बावड़ी पुरानी थी और बहुत सुंदर थी।",
    ],
  },
  {
    skill: "hindi-reading-clues",
    question: "दादाजी को रेडियो इतना प्यारा क्यों था? दो या तीन वाक्यों में लिखो।",
    good: [
      "दादी उस रेडियो पर गाने सुनती थीं। दादाजी को उससे दादी की याद आती थी।",
      "रेडियो दादी की निशानी थी, इसलिए वे उसे रोज़ पोंछते थे।",
      "दादी तो चली गईं, पर उनकी सुबह वाली आदत उस डिब्बे में बची थी।",
      "क्योंकि दादी उस पर गाने सुनती थीं और दादाजी उन्हें याद करते थे।",
      "वह दादी का रेडियो था। उसे देखकर दादी याद आती थीं।",
    ],
    bad: [
      "रेडियो बहुत सुंदर था और उसमें से बहुत अच्छी आवाज़ आती थी।",
      "दादाजी को रेडियो प्यारा था क्योंकि कबाड़ी ने उसे दस रुपये में दिया था।",
      "रेडियो एक मशीन है जिससे हम गाने और समाचार सुन सकते हैं।",
      "क्योंकि रेडियो बड़ा था और उसका रंग लाल था।",
    ],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a train. Use the word “so”.",
    good: ["The train is fast so hold on tight.", "We missed the train so Dad was cross."],
    bad: ["so train the so fast"],
  },
  {
    skill: "writing-sentences",
    question: "Write one sentence about a dog. Use the word “because”.",
    good: ["The dog is muddy because he rolled in a puddle.", "I love dogs because they are soft."],
    bad: ["a dog because a dog"],
  },
  {
    skill: "writing-viewpoint",
    question:
      "“Our town needs more trees.” Write an article for your school's website in which you argue for or against this view.",
    good: [
      "Trees are the lungs of our town!\n\nI think that we should plant at least a hundred trees next year. They give us shade in summer, and birds can build their nests in them. In Bath Street there isn't a single tree, and last July it was so hot that my grandmother could not go out.\n\nOf course trees need water and somebody has to sweep up the leaves. But that's a small price to pay. Let's start digging!",
      "More trees? I'm not so sure.\n\nOur streets are narrow, and roots break up the pavement. My uncle uses a wheelchair and he gets stuck on the bumps all the time.\n\nSome people say that trees clean the air. That's true, but a few trees can't make up for two thousand cars. Why don't we get rid of some traffic first? Then we can talk about oaks.",
      "Picture this: it's August, you're waiting for the bus and your flip flops are melting. No shade. No breeze. Just concrete.\n\nA tree costs about as much as a bench and it works all day for free. It cools the air, it hides ugly car parks and it's somewhere for blackbirds to sing.\n\n“But the leaves block the drains!” moans our neighbour. Then buy a rake, Mr Todd.",
    ],
    bad: [
      "Our town needs more trees. I agree that our town needs more trees because there should be more trees in our town.\n\nOur town is a town and it needs trees. Trees are good for a town that needs trees.\n\nIn conclusion our town needs more trees and more trees are needed.",
      "Last summer we went camping and I slept in a tent with my cousin. We ate beans.\n\nIn the night it rained and our sleeping bags got wet, so we had to sleep in the car. My uncle snored.\n\nThe next day we drove home and I watched television.",
      "Trees have roots, a trunk, branches and leaves. The leaves are green. In autumn they turn brown and fall off.\n\nThere are many kinds of trees, such as oaks and beeches. Some grow very tall.\n\nPaper is made from trees. Tables and chairs are made of wood.",
    ],
  },
  {
    skill: "writing-viewpoint",
    question:
      "“Homework should be shorter.” Write an article for your school's website in which you argue for or against this view.",
    good: [
      "I believe that homework should be shorter.\n\nFirst of all, children need time to play and to see their friends. Last week I sat at my desk until nine o'clock, and I was too tired to think the next day.\n\nSome parents say that homework helps you to learn. However, ten good minutes are better than a long, boring hour.",
      "Here's a question for all teachers: would you like to go home after work and work some more?\n\nThought not. We do six hours a day already. My little brother cries over his spellings, and Mum ends up doing them.\n\nYes, practice matters, nobody learns the piano without it. Still, pianists take breaks too. Twenty minutes, tops.",
      "I disagree with this view. We forget things quickly, and homework makes us remember them.\n\nIn Year 5 we had none for a term and my times tables went out of the window. It took weeks to get them back.\n\nPeople complain that there isn't enough time for sport. But how long do they spend on their phones? Let's be honest!",
    ],
    bad: [
      "Homework is work that you do at home. You get it from your teacher and you do it at home.\n\nAt our school we get homework on Mondays and Thursdays. On Mondays it is maths.\n\nI keep my homework in a blue folder. My friend has a red one.",
      "Homework should be shorter because it should not be longer. Longer homework is not shorter.\n\nIf homework was shorter it would be shorter and that is why it should be shorter.\n\nThat is my view about shorter homework.",
    ],
  },
];

/** The same for the writing studio's exam questions: `skill` is the question's id. */
export const OWN_VOICES_EXAM_ANSWERS: readonly AnsweredQuestion[] = [
  {
    skill: "two-beans",
    question: "What did the bean in the cupboard need? What happened to it without this?",
    good: [
      "It needed sunlight. It went thin and yellow.",
      "The bean didnt get any light so it was weak",
      "It was too gloomy in there. It looked like a piece of old string.",
      "It needed light. It was thin and yellow.",
      "The bean needed the sun. Without the sun it did not grow strong.",
    ],
    bad: [
      "It needed more water and then it was green and strong.",
      "It needed a friend because it was lonely in the cupboard.",
      "One bean was in the cupboard and one was on the sill.",
      "It needed Ana because she is nice.",
    ],
  },
  {
    skill: "hedgehog-holes",
    question:
      "Why is it a good idea to make a small hole in a garden fence? Give two reasons or facts from the text.",
    good: [
      "Hedgehogs can get into the garden to find food and they can't climb fences.",
      "So they can walk from one garden to another and eat enough beetles.",
      "It's like giving them a front door! They need to go miles for a good feed.",
      "So that hedgehogs can go through. They need to find food.",
      "The hedgehogs cannot climb over the fence. With a hole they can look for beetles in other gardens.",
    ],
    bad: [
      "It is a good idea because it lets the cold air in and hedgehogs like the cold.",
      "You can put a pipe through the hole and water your flowers.",
      "Hedgehogs go for walks at night and that is a fact from the text.",
      "So that the wind can go through the fence and it does not fall over.",
    ],
  },
  {
    skill: "night-train",
    question:
      "How does the writer make the train seem alive? Use a quotation from the text and explain it.",
    good: [
      "It says it “blinked its one yellow eye”. Trains don't have eyes but animals do.",
      "“crawled out of the station” makes it sound like a tired old dog.",
      "“coughed twice” - poor thing, it wants to stay in bed with a hot drink.",
      "The writer says “it panted”. Dogs pant when they are tired.",
      "“woke with a groan” makes the train sound like a person who wakes up in the morning.",
    ],
    bad: [
      "“the old night train” tells you that the train goes at night.",
      "The train is alive because it has a driver and “the sea” is alive too.",
      "“when the sea came into sight” shows that the passengers can see the sea.",
      "“one yellow” shows that the train is painted yellow.",
    ],
  },
  {
    skill: "shackleton",
    question: "What kind of leader was Shackleton? Give an example from the text to prove it.",
    good: [
      "He was a brave leader. He crossed a dangerous sea to get help for his men.",
      "Shackleton was unselfish because he gave away his own mittens when it was freezing.",
      "He cared about people and not stuff. Gold in the snow, banjo in the boat!",
      "He was a kind leader. He gave his mittens to another man.",
      "He was a good leader because all of his men came home.",
    ],
    bad: [
      "He was a rich leader because he had gold coins.",
      "He was a bad leader because all of his men died in the ice.",
      "Shackleton was the leader, so the others had to do what he said.",
      "He was a leader of a ship and ships have a captain.",
    ],
  },
  {
    skill: "grandads-van",
    question:
      "How do Leon's feelings about his grandfather change? Support your answer with a quotation.",
    good: [
      "In the beginning Leon is ashamed of the van, so he “slid down in his seat”. In the end he is proud and says “That's my grandad”.",
      "At first he doesn't want his friends to see Grandad's silly van, but when it rescues them from the rain he is “the first to step forward”.",
      "Morning Leon: “Drop me at the corner”. Afternoon Leon: front seat, chin up, under the duck. Funny what a bit of rain can do for your grandad's image.",
      "At first Leon is embarrassed. At the end he is proud. He says “That's my grandad”.",
      "Leon doesn't want his friends to see the van, so he says “Drop me at the corner”. Later he is happy to see his grandad.",
    ],
    bad: [
      "Leon is happy at first because he likes the duck, and then he is cross because “Room for eight!” is not enough.",
      "Leon's feelings change from one feeling to another feeling when “it was pouring”.",
      "The van belongs to a shop which sells ducks and drakes. A drake is a male duck, “DUCKS & DRAKES”.",
      "Leon is hungry at first and at the end he is full, “Room for eight”.",
    ],
  },
  {
    skill: "time-in-jars",
    question:
      "How does the poet present memory in this poem? Refer closely to the language, and say what the poem suggests about the grandmother.",
    good: [
      "The poet uses the metaphor “kept time in jars” to show that memories can be saved like food. The grandmother has probably died, because there was a “spring she did not plant”.",
      "Memory comes back through taste in this poem. When the jar is opened, “everything that summer was came back to me”, and the image of the sigh makes me think that the grandmother is gone and the speaker misses her.",
      "It's weird how one bite can do it. “June in the plums” – the poet squashes a whole month into a bit of fruit, that's a metaphor for how remembering works. And then you notice that nobody's planting any more, and there's a lump in your throat.",
      "The poet uses a metaphor, “kept time in jars”. This shows that memories can be kept. The grandmother is dead.",
      "The taste of the jam brings the memories back, “everything that summer was came back to me”. This imagery also suggests that the grandmother has died.",
    ],
    bad: [
      "The poem shows that memory is bad, because “the frost in leeks” makes them taste horrible, and the grandmother is a bad cook.",
      "The poet presents memory with a metaphor, “time in jars”, and this suggests that the grandmother has a good memory for recipes.",
      "Leeks and plums are healthy, and you should eat five portions of fruit and vegetables every day.",
      "The poem is about jam, “on toast”, and the grandmother likes it for breakfast.",
    ],
  },
  {
    skill: "last-library",
    question:
      "How does the speaker persuade the listeners to save the library? Write about two methods, with a quotation and the effect of each.",
    good: [
      "The speaker uses a rhetorical question, “Can we afford to be without one?”, which makes the listeners think about what they would lose. The rule of three, “It is warm. It is free. It is ours.”, makes them feel that it is their library.",
      "The anecdote about the father who “learned to read at the age of forty” touches the listeners, because it shows that a library can change a life. The direct address “your daughter” makes them feel responsible.",
      "“Friends” – straight away you're on the same team. Then the short sentences hit you one after the other, “It is warm. It is free. It is ours.”, and by the last one you're reaching for a pen.",
      "The speaker uses a rhetorical question, “Can we afford to be without one?”. This makes people think. The speaker also uses repetition to make them remember the message.",
      "The speaker tells a story about her father who “learned to read at the age of forty”. This makes the listeners feel emotional. She also uses the word “your” to speak to them directly.",
    ],
    bad: [
      "The speaker says “the council will lock it”, which is a simile, and it makes the listeners want to go home.",
      "The speaker persuades the listeners by persuading them with persuasive techniques, for example “Friends”.",
      "The library is warm and free, and it has books about doctors. A doctor has to study for many years.",
      "The speaker uses “Friday” because it is the best day of the week and everybody is happy.",
    ],
  },
];
