import type { Ideas } from "./types.ts";

export const historyIdeas: Ideas = {
  "history-long-ago-and-today": {
    hook: "Your great-great-grandma was once as small as you. Where was her light switch? She had none!",
    told: [
      "Long ago, homes had no electricity. People lit candles or lamps with oil. They cooked on a fire and washed their clothes by hand.",
      "There were hardly any cars. Horses pulled carts through the streets and brought milk and coal to the doors.",
      "Then people invented new things: electric light, cars, washing machines, phones. Each one changed what a day is like.",
    ],
    shows: [
      "🕯️ light | 🔥 to cook on | 🧺 washing",
      "🐎 pulls the cart | 🥛 milk",
      "💡 light | 🚗 cars | 📱 phones",
    ],
    picture: {
      kind: "timeline",
      params: {
        start: 1900,
        end: 2030,
        years: [1905, 1935, 1965, 2005],
        events: ["candles and coal fires", "electric lamps", "washing machines", "smartphones"],
      },
      says: "Follow the line from long ago to today. What came into the homes?",
    },
    ask: [
      "You find an old iron with no cable. How did it get hot?",
      "It was put on a hot stove.",
      "Homes had no electricity, so the heat came from a fire.",
    ],
    mistake: [
      "Children long ago had nothing to play with.",
      "They had marbles, hoops, dolls and skipping ropes. You can still play with all of them.",
    ],
    recap: "No plug, no engine, no screen: then it may be from long ago.",
  },
  "history-famous-people": {
    hook: "Some people lived so long ago that nobody alive has met them. Why do we still say their names?",
    told: [
      "Mary Seacole was a nurse from Jamaica. In 1854 there was a war far away, in the Crimea. She asked to help, and was told no. So she paid for the journey herself, and cared for soldiers near the battlefields.",
      "Amelia Earhart loved to fly. In 1932 she flew across the Atlantic Ocean, all alone, through ice and storms. No woman had done that before.",
      "One helped people who were hurt. One showed what a woman could do. Others found things out, or asked for fairer rules. They all changed something for others.",
    ],
    shows: ["👩‍⚕️ Mary Seacole | ⛵ to the Crimea", "👩‍✈️ Amelia Earhart | ✈️ over the Atlantic"],
    ask: [
      "Louis Braille made letters out of dots that you can feel. Whom did he help?",
      "People who cannot see.",
      "They read with their fingertips. We remember him for that.",
    ],
    mistake: [
      "We remember people because they were rich.",
      "Many were poor. We remember them for what they did.",
    ],
    recap: "Who was it, and what did they change? Then you know why we remember them.",
  },
  "history-great-fire-of-london": {
    hook: "It is the middle of the night, in September 1666. In Pudding Lane, a baker smells smoke.",
    told: [
      "The summer had been long and dry. London was built of wood, and its streets were so narrow that the houses almost touched. That night a fire began in the bakery of Thomas Farriner. A strong wind blew the sparks from roof to roof.",
      "People ran to the river with all they could carry and fled in boats. Samuel Pepys, who wrote it all down in his diary, buried his cheese in the garden to save it!",
      "There were no fire engines. Men threw water from leather buckets and pulled houses down, so that the fire would find nothing more to burn. After four days the wind dropped, and the fire went out. Thousands of houses were gone, and the great St Paul's Cathedral too.",
      "Then London was built again. The new houses were of brick and stone, and many streets were wider. Why do you think that was?",
    ],
    shows: [
      "🏠 wood | 🥖 a bakery | 🔥 a spark | 💨 wind",
      "🚣 in boats | 🧀 in the garden",
      "🔥 fire | 💧 buckets of water",
      "🧱 brick and stone",
    ],
    ask: [
      "Why did people pull down houses that were not on fire?",
      "To make a gap.",
      "Fire cannot jump far. With nothing to burn, it stops.",
    ],
    mistake: [
      "The baker burned down London all by himself.",
      "His fire was small. Dry wood, wind and narrow streets made it great.",
    ],
    recap: "A small fire, dry wood, a strong wind, narrow streets. Afterwards: brick and stone.",
  },
  "history-stone-bronze-iron": {
    hook: "On the Orkney islands a storm once blew the sand off a hill. Under it stood a village, 5,000 years old, with beds and shelves of stone.",
    told: [
      "The village is called Skara Brae, and it is from the Stone Age. People made their tools of stone, bone and wood. At first they hunted and moved about. Later they learned to farm, and stayed in one place.",
      "More than 4,000 years ago people in Britain learned to melt metal. They poured hot bronze into moulds and made axes, knives and jewellery. That was the Bronze Age.",
      "Then came iron. It is harder and easier to find. Iron ploughs cut heavy soil, so more people had food. Tribes built hill forts with high banks. The Iron Age ended when the Romans came, in AD 43.",
    ],
    shows: [
      "🏹 they hunted | 🌾 they farmed",
      "🔥 melted metal | ⚔️ bronze | 💍 jewellery",
      "⚒️ iron is harder | 🌾 more food",
    ],
    ask: [
      "You dig up a mould for pouring an axe. Can it be from the Stone Age?",
      "No, it is later.",
      "Stone is chipped, not poured. Only metal needs a mould.",
    ],
    mistake: [
      "In the Bronze Age everybody threw their stone tools away.",
      "Bronze was precious. Many people went on using stone for a long time.",
    ],
    recap: "Stone is chipped, bronze is poured, iron is hammered. They came in this order.",
  },
  "history-ancient-egypt": {
    hook: "Look at Egypt from above: yellow desert on both sides, and one thin green line. What makes the line?",
    told: [
      "It is the River Nile. In ancient times it flooded every summer. When the water went down, it left dark, rich soil behind. There farmers grew wheat, and flax for their clothes.",
      "The pharaoh ruled over all. Scribes were people who could write. They counted the harvest and wrote on papyrus, a paper made of reeds.",
      "Egyptians believed that a life after death was waiting. So they dried the bodies of important people, wrapped them in linen and laid them in a stone coffin. The greatest pharaohs were buried in pyramids.",
    ],
    shows: [
      "🌊 the Nile floods | 🌾 wheat grows",
      "👑 the pharaoh | ✍️ a scribe | 📜 papyrus",
      "⚰️ a coffin | 🔺 a pyramid",
    ],
    ask: [
      "One summer the Nile hardly flooded. What happened next?",
      "There was too little food.",
      "No flood meant no fresh soil and dry fields.",
    ],
    mistake: [
      "People lived in the pyramids.",
      "A pyramid was a tomb. People lived in houses of mud bricks beside the river.",
    ],
    recap: "No Nile, no fields. No fields, no pharaohs and no pyramids.",
  },
  "history-romans-in-britain": {
    hook: "Look at a map of Britain. Most old roads wind about, but some are as straight as a ruler. Who made those?",
    told: [
      "In AD 43 the Roman emperor Claudius sent an army across the sea. It conquered the south of Britain. Some tribes made peace, and others fought.",
      "Boudica was the queen of a tribe called the Iceni. The Romans took her land and beat her. In AD 60 or 61 she led a great revolt and burned three towns, London among them. In the end the Roman army won.",
      "The Romans stayed for more than 350 years. They built straight roads for their soldiers, and towns with a forum for markets, baths, and floors that were warmed from below. Around AD 410 the army left, but the roads remained.",
    ],
    shows: [
      "🏛️ Rome | ⛵ over the sea | ⚔️ AD 43",
      "👸 Boudica | 🔥 three towns",
      "🛣️ roads | 🏛️ towns | 🛁 baths",
    ],
    picture: {
      kind: "timeline",
      params: {
        start: 0,
        end: 450,
        years: [43, 122, 410],
        events: ["the Romans land", "Hadrian's Wall", "their army leaves"],
      },
      says: "The Romans ruled for more than 350 years. That is longer than there have been trains.",
    },
    ask: [
      "Why did the Romans build their roads so straight?",
      "So that the army could move fast.",
      "The straight way is the shortest.",
    ],
    mistake: [
      "All Romans in Britain came from Rome.",
      "Soldiers came from all over the empire: from Spain, Syria and North Africa too. And many people in Britain took up Roman ways.",
    ],
    recap:
      "They came to rule, and brought roads, towns and baths. You can still walk on their roads.",
  },
  "history-anglo-saxons-and-vikings": {
    hook: "Whitby, Derby, Grimsby. All over the north and the east, places end in -by. It is a word in another language. Whose?",
    told: [
      "When the Romans had left, Angles and Saxons came over the sea from what is now Germany and Denmark. They settled and farmed, and the land got its name from them: England, the land of the Angles.",
      "In 793 men in fast longships landed at Lindisfarne, an island with a rich monastery. They robbed it and killed monks. The Vikings had come. Raids went on for years.",
      "But many Vikings stayed. They farmed, traded and married. Their part of England was called the Danelaw, and there -by meant “farm” or “village”. In 927 the Anglo-Saxon king Athelstan became the first king of all England.",
    ],
    shows: [
      "⛵ over the sea | 🌾 they farmed",
      "⛵ longships | 🔥 Lindisfarne",
      "🏡 they stayed | 👑 Athelstan",
    ],
    picture: {
      kind: "timeline",
      params: {
        start: 400,
        end: 1100,
        years: [450, 793, 1066],
        events: ["Saxons settle", "first Viking raids", "Norman Conquest"],
      },
      says: "First came the Angles and the Saxons. The Vikings came more than 300 years later.",
    },
    ask: [
      "A place is called Selby. Who probably named it?",
      "Vikings.",
      "The ending -by is their word for a farm or a village.",
    ],
    mistake: [
      "Vikings wore helmets with horns.",
      "No such helmet has been found. The horns were invented for the stage, about 150 years ago.",
    ],
    recap:
      "Anglo-Saxons gave England its name. Vikings raided it, then stayed and named their villages.",
  },
  "history-sources": {
    hook: "Two friends quarrel in the playground. You ask both, and you ask a teacher who came later. You get three stories. That is a historian's whole day!",
    told: [
      "Things that tell us about the past are called sources. A primary source was made at the time: a diary, a photo, a coin, a letter from the front.",
      "A secondary source was made later, by people who looked back: a school book, a film, a museum's website. Its makers had compared many primary sources.",
      "Neither kind is always right. The writer of a diary saw only one street. The maker of a poster wanted something from you. So ask: who made it, when, and why?",
    ],
    shows: ["📔 a diary | 📷 a photo | 💌 a letter", "📖 a school book | 🎬 a film"],
    ask: [
      "A woman of ninety tells you about the war in her childhood. She was there. What should you keep in mind?",
      "She may remember some things wrongly.",
      "She saw it herself, but that was long ago. Compare it with what was written at the time.",
    ],
    mistake: [
      "A primary source is always true, because it is old.",
      "People made mistakes and told lies then, too.",
    ],
    recap: "Made then: primary. Made later: secondary. Always ask who, when and why.",
  },
  "history-parts-of-a-castle": {
    hook: "You are in charge of an army, and in front of you stands a castle. How do you get in? Its builders have thought of that already.",
    told: [
      "You could climb. So there is a high curtain wall, with battlements to hide behind. You could dig a tunnel. So there is a moat, and your tunnel fills with water.",
      "You could break down the gate. So there is a gatehouse: a drawbridge that goes up, an iron portcullis that comes down, and holes in the ceiling to throw things through.",
      "And if you get in at last, there is the keep, the strongest tower. The lord, his family and their stores are inside. All you can do now is wait until they are hungry. That is called a siege.",
    ],
    shows: ["🧱 a high wall | 💧 a moat", "🚪 the gatehouse", "🏰 the keep | 🍞 its stores"],
    ask: [
      "Later castles have round towers. What is wrong with corners?",
      "They are easy to break.",
      "Stones slide off a round wall. And nobody can hide behind a corner that is not there.",
    ],
    mistake: [
      "A castle was only for fighting.",
      "It was a home as well, an office and a sign of power: everybody could see who ruled.",
    ],
    recap: "For every way in, there is a part that stops you.",
  },
  "history-norman-conquest": {
    hook: "January 1066. King Edward is dead, and he had no children. By Christmas, England will have had three kings.",
    told: [
      "Harold, the most powerful lord in England, was crowned at once. But Harald Hardrada, king of Norway, wanted the throne as well. And William, Duke of Normandy, said that Edward had promised it to him.",
      "In September the Norwegians landed in the north. Harold marched there and beat them at Stamford Bridge. Three days later, William's ships landed in the south. Harold had to march the whole way back.",
      "On 14 October the armies met near Hastings. The English stood on a hill behind their shields. The Normans seemed to run away, some of the English ran after them, and the wall of shields broke. Harold was killed.",
      "William was crowned on Christmas Day. To keep his new land, he built castles, gave estates to his own men in return for service, and had everything counted in the Domesday Book.",
    ],
    shows: [
      "👑 Harold | ⚔️ Harald Hardrada | 🐎 William",
      "⛵ in the north | ⛵ then in the south",
      "🛡️ English | 🐎 Normans",
      "🏰 castles | 📖 the Domesday Book",
    ],
    ask: [
      "Harold lost at Hastings. Where had he been less than three weeks before?",
      "At the other end of England, in another battle.",
      "He had lost men at Stamford Bridge, and the others were tired.",
    ],
    mistake: [
      "After Hastings, William ruled all of England.",
      "There were revolts for years. He put them down cruelly, above all in the north.",
    ],
    recap: "Three men, one throne, two battles. Winning took a day, and keeping it took years.",
  },
  "history-industrial-revolution": {
    hook: "In 1750 your shirt was spun and woven in somebody's cottage. A hundred years later it came from a building with a thousand people in it. What had happened?",
    told: [
      "First came machines for cloth. The spinning jenny let one worker spin many threads at once. They grew too big for a cottage, so people built mills beside rivers, where the water turned the wheels.",
      "Then came steam. With coal, a steam engine could run a mill anywhere. Britain had much coal and iron, and merchants had money to spend. Some of it had been made from slavery.",
      "Railways carried coal, cotton and people. Goods became cheap, and some people became rich. But towns grew faster than their drains. Families shared one room, and children worked long hours between moving machines.",
      "Slowly, laws changed that. From 1833 hardly any textile mill was allowed to employ children under nine, and inspectors came to look.",
    ],
    shows: [
      "🧵 thread | 🏭 mills | 🌊 water turns the wheels",
      "⛏️ coal | 🔥 fire | 💨 steam",
      "🚂 railways | 🏭 factories | 🧒 long hours",
      "⚖️ new laws",
    ],
    picture: {
      kind: "timeline",
      params: {
        start: 1750,
        end: 1850,
        years: [1764, 1776, 1830],
        events: ["spinning jenny", "Watt's steam engine", "Liverpool–Manchester railway"],
      },
      says: "A lifetime lies between the first of these machines and the railway.",
    },
    ask: [
      "Crowded towns: a cause of the Industrial Revolution, or an effect?",
      "An effect.",
      "People moved there because the mills needed workers.",
    ],
    mistake: [
      "It began when somebody invented the steam engine.",
      "No single thing did it. Coal, money, machines, workers and buyers came together.",
    ],
    recap:
      "Machines, coal, steam, railways. Cheap goods for many, hard lives for those who made them.",
  },
  "history-slavery-and-abolition": {
    hook: "Olaudah Equiano wrote that he was about eleven when he was stolen from his home in Africa. Later he bought his freedom, and told the whole of Britain.",
    told: [
      "For more than 300 years, European ships took African people across the Atlantic. More than 12 million were forced on board. They lay chained and crowded for weeks, and many died on the way.",
      "Those who lived were sold. They had to work on plantations, growing sugar, cotton and tobacco. The law treated them as property. Traders, ports and factories in Britain grew rich from it.",
      "Enslaved people resisted from the beginning: they ran away, kept their languages and songs, and rose up. In Haiti they won their freedom and founded a country in 1804.",
      "In Britain, people who had been enslaved spoke and wrote. Thomas Clarkson collected evidence. Hundreds of thousands signed petitions, and families stopped buying sugar. Parliament ended the trade in 1807, and slavery in most of the empire from 1833.",
    ],
    shows: [
      "",
      "",
      {
        kind: "timeline",
        params: { start: 1750, end: 1850, years: [1804], events: ["Haiti is free"] },
      },
      "✍️ petitions | ⚖️ new laws",
    ],
    ask: [
      "When slavery ended, the government paid out 20 million pounds. Who got the money?",
      "The slave owners.",
      "The people who had been enslaved got nothing.",
    ],
    mistake: [
      "One kind politician ended slavery.",
      "Enslaved people, writers, sailors and families who gave up sugar all had a part in it.",
    ],
    recap: "A terrible trade, resistance from the first day, and an end with many causes.",
  },
  "history-world-wars": {
    hook: "On 28 June 1914 a student shot a prince in Sarajevo. Six weeks later half of Europe was at war. How can two shots do that?",
    told: [
      "They were only the spark. For years the great powers had built up armies and quarrelled over empires. And they had promised to fight for each other. When one went to war, the next had to follow.",
      "The First World War lasted until 1918. Soldiers dug trenches and faced machine guns. On the first day of the Battle of the Somme alone, more than 19,000 British soldiers died.",
      "The peace treaty of Versailles blamed Germany and made it pay. In the 1930s millions had no work. Adolf Hitler promised to make Germany great, blamed the Jews, and took all power in 1933.",
      "In 1939 his army attacked Poland, and the Second World War began. Cities were bombed on all sides. The Nazis murdered six million Jews, and many others: this is called the Holocaust. The war ended in 1945.",
    ],
    shows: [
      {
        kind: "timeline",
        params: {
          start: 1900,
          end: 1950,
          years: [1914, 1939],
          events: ["the First", "the Second"],
        },
      },
    ],
    ask: [
      "Was the shot in Sarajevo the cause of the war?",
      "It was the spark, not the only cause.",
      "Without the armies, the quarrels and the promises, it would have stayed one crime.",
    ],
    mistake: [
      "The two wars had nothing to do with each other.",
      "Anger over how the first one ended helped to bring about the second.",
    ],
    recap: "Look for the spark, and then for what had been building up.",
  },
  "history-explaining-causes": {
    hook: "“Why are you late?” “Bus. Rain. Sister.” Those are three reasons, and your teacher still has no idea what happened.",
    told: [
      "An explanation has links in it. “It rained, so the bus was full and drove past, and that is why I had to walk.” Now everybody can see how one thing led to the next.",
      "In history it is the same. “Britain had coal” is a fact. “Britain had coal close to the surface, so factories had cheap fuel for their steam engines” explains something.",
      "With two reasons, say how they belong together, or which one mattered more. “Without cheap coal, the merchants' money would have had no engines to buy.”",
    ],
    shows: ["🌧️ rain | 🚌 a full bus | 🚶 so I walked", "⛏️ coal | 🏭 cheap fuel"],
    ask: [
      "What is missing? “Women got the vote in 1918. There had been a war.”",
      "The link between the two.",
      "For example: women had done the work of men in the war, so it was harder to say that they could not vote.",
    ],
    mistake: [
      "The more reasons I list, the better my answer.",
      "Two reasons with their links earn more than five without.",
    ],
    recap: "Reason, “so” or “because”, and what it led to. Then weigh them up.",
  },
  "history-cold-war": {
    hook: "In the night of 13 August 1961, soldiers pulled barbed wire through the middle of Berlin. In the morning, families could no longer visit each other.",
    told: [
      "In 1945 the USA and the USSR had won the war together. But they did not trust each other. The USA wanted free elections and free markets. The USSR wanted communist governments on its borders, under its control.",
      "Europe was split. The West joined in NATO, and the East later in the Warsaw Pact. Both sides built nuclear weapons, enough to destroy each other many times.",
      "So they never fought each other directly. They helped opposite sides in other countries' wars, such as Korea and Vietnam. In 1962 the USSR put missiles on Cuba, and for thirteen days the world was close to a nuclear war.",
      "In the 1980s the USSR ran out of money, and its leader Gorbachev allowed changes. In November 1989 people climbed onto the Berlin Wall. Two years later the USSR no longer existed.",
    ],
    shows: ["", "🧱 Europe was split", "", "🧱 the wall | 🔨 it fell"],
    ask: [
      "Each side said that its weapons were only for defence. Why did that not calm the other?",
      "Nobody could be sure of it.",
      "What protects me looks like a threat to you. So you arm as well, and then I need more.",
    ],
    mistake: [
      "It was called cold because nobody died.",
      "Millions died in wars that the two powers kept going in other countries.",
    ],
    recap:
      "Two powers, two ideas, no trust. Fear of each other's weapons kept them apart and kept them arming.",
  },
};
