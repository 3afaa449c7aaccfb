/*
 * Collects the lessons for reasoning puzzles in a single record: word and letter puzzles, shape
 * puzzles, and number puzzles. The first part of a key tells the family, and the chapters of a
 * family stand together. Since none of the keys looks like an integer, JavaScript lists them in
 * the order written, so moving an entry changes what a caller sees when it loops over the record.
 * Within a chapter, a method is shown on a small puzzle, used again in the worked examples, and
 * then defended against typical wrong turns. The puzzles are plain strings, shapes included, and
 * no code here solves or checks them.
 */
import type { Chapter } from "../types.ts";

/**
 * The prefixes are verbal-, non-verbal- and numerical-. Group by the start of the key, because
 * "non-verbal-" also contains "verbal-". Single characters carry the puzzles: ● is KX, ▲ is MX and
 * ○ is KZ, so K is circle, M triangle, X filled and Z empty, which makes △ MZ. Swapping a filled
 * sign for an empty one changes the answer. Codes must agree letter by letter: with STONE as
 * 52714, 17245 gives NOTES. Misconceptions refer back as well: the 24 stickers with 6 more give 18
 * ÷ 2 = 9 and 15, against the tempting 12 and 18, which add up to 30.
 */
export const REASONING: Record<string, Chapter> = {
  "verbal-words-inside-words": {
    title: "Take words apart",
    overview: [
      "Some puzzles are not about what words mean, but about the letters they are made of. You join words, finish them, or find one hiding where nobody looks.",
      "You need no special talent for it, only a method and a pencil.",
    ],
    sections: [
      {
        heading: "Two words in one",
        body: [
          "A compound word is made of two whole words: rain and bow make rainbow. Say both parts aloud without a gap. If no letter is lost and you know the result, you have found it.",
          "When one word has to go with two others, test it on both. “Fire” goes with “work” and with “place”.",
        ],
      },
      {
        heading: "One letter for two words",
        body: [
          "In clu ( ? ) ird one letter ends the first word and begins the second. Start with the word that leaves you less choice. After “clu” there can be a b or an e: club, clue. Now test the other side: “bird” is a word, “eird” is not. So it is b.",
        ],
      },
      {
        heading: "The same rule again",
        body: [
          "In (plane, plan) (spine, spin) (cute, ?) something happens to each first word. Put it into words: the last letter goes. Then do it to the new word, and you get “cut”.",
          "Other rules take away the first letter, swap two letters or change a vowel. Test your rule on the second pair before you use it.",
        ],
      },
      {
        heading: "Hidden words",
        body: [
          "A word of four letters can hide across the gap between two others. At each gap there are only three places to look: three letters from the left and one from the right, two and two, or one and three.",
          "For “that ape” this gives hata, atap and tape. There it is: tape.",
        ],
      },
    ],
    examples: [
      {
        problem: "Which letter ends the first word and begins the second? win ( ? ) reen",
        working: ["“reen” needs a letter in front: green.", "Test it on the other side: wing."],
        answer: "g",
      },
      {
        problem: "A word of four letters is hidden between two words: “She needs hope.”",
        working: [
          "She needs: shen, hene, enee. No word.",
          "needs hope: edsh, dsho, shop. There it is.",
        ],
        answer: "shop, hidden in “needs hope”",
      },
    ],
    keyIdeas: [
      "Begin where there is the least choice.",
      "Both sides of a gap have to be real words.",
      "Say the rule in words, then test it before you use it.",
      "At each gap a hidden word has only three places to hide.",
    ],
    misconceptions: [
      {
        error: "Taking the first letter that fits one word",
        whyTempting: "You have found a word and feel finished.",
        howToCatch: "Read both words aloud before you write the letter down.",
      },
      {
        error: "Finding a hidden word that lies inside one word only",
        whyTempting: "“Need” in “needs” jumps out at you.",
        howToCatch: "The hidden word has to bridge a gap, so it needs letters from both sides.",
      },
    ],
  },

  "verbal-word-meanings": {
    title: "Neighbours, opposites and double lives",
    overview: [
      "No trick replaces knowing many words. But even when you know them all, these puzzles set traps: an opposite stands among the words that mean the same, or a word fits only one of two meanings.",
      "This chapter shows how to walk round the traps. The words themselves come from reading.",
    ],
    sections: [
      {
        heading: "Put it into a sentence",
        body: [
          "Which word is closest to “rapid”: slow, quick, river or strong? Make a sentence with it: “The horse was rapid.” Try each option in its place. Only “quick” keeps the meaning.",
          "For an opposite, look for the word that turns the sentence round: “slow”.",
        ],
      },
      {
        heading: "Name the group",
        body: [
          "Oak, ash, rose, beech, tulip: three belong together. Give the group a name that is as exact as possible. “Plants” fits all five and does not help. “Trees” fits three, so rose and tulip go.",
        ],
      },
      {
        heading: "One word, two meanings",
        body: [
          "A bat flies at night, and a bat hits a ball. When you need one word for two meanings, list words for the first and test them on the second.",
          "Words can also change their job. “Light” can be a lamp, the opposite of heavy, or what you do to a candle.",
        ],
      },
      {
        heading: "If you do not know a word",
        body: [
          "Look for a part that you know: in “invisible” there is “visible”, and “in” often means not. Ask whether it sounds friendly or unfriendly. Then cross out what cannot be right, and choose from the rest.",
        ],
      },
    ],
    examples: [
      {
        problem: "Which word is opposite to “generous”: kind, mean, rich, general?",
        working: [
          "A generous person likes to give.",
          "“Kind” is a neighbour, not an opposite. “General” only looks alike.",
          "Somebody who never gives is mean.",
        ],
        answer: "mean",
      },
      {
        problem: "One word for both: a flat piece of wood, and to get on a ship.",
        working: ["A flat piece of wood: plank, board, shelf.", "You board a ship."],
        answer: "board",
      },
    ],
    keyIdeas: [
      "Test every option in a sentence.",
      "Underline “closest” or “opposite” in the question.",
      "Choose the most exact name for a group.",
      "One word for two meanings has to fit both.",
    ],
    misconceptions: [
      {
        error: "Choosing a word with the same meaning when the opposite is wanted",
        whyTempting: "It is the first connection that you notice.",
        howToCatch: "Read the question again after you have chosen, not only before.",
      },
      {
        error: "Choosing a word that looks alike, such as “general” for “generous”",
        whyTempting: "The same letters seem to belong together.",
        howToCatch: "Say the meaning of both in your own words.",
      },
    ],
  },

  "verbal-codes-and-sequences": {
    title: "Crack the code",
    overview: [
      "Write the alphabet on the edge of your paper, before you do anything else. It takes ten seconds, and it saves you from counting on your fingers for the rest of the test.",
      "With it, every code in this chapter is a matter of steps forwards and backwards.",
    ],
    sections: [
      {
        heading: "Letters that march",
        body: [
          "CX, DW, EV: what comes next? Take one place at a time. The first letters are C, D, E: one step forwards. The second letters are X, W, V: one step back. So it is FU.",
          "After Z the alphabet begins again with A, like the hours on a clock.",
        ],
      },
      {
        heading: "Letters that move",
        body: [
          "CAT is written DBU. Compare letter by letter: C to D, A to B, T to U. Every letter moves one step forwards. To write DOG, do the same: EPH.",
          "To read a secret word, go the other way. Here it is one step back.",
        ],
      },
      {
        heading: "Numbers for letters",
        body: [
          "If STONE is 52714, write each digit under its letter: S is 5, T is 2, O is 7, N is 1, E is 4. Then 17245 is easy to read: NOTES.",
          "When you do not know which number belongs to which word, look for letters that stand twice, or for a word that begins and ends with the same one.",
        ],
      },
    ],
    examples: [
      {
        problem: "Which letters come next? AZ, CY, EX, GW",
        working: [
          "First letters: A, C, E, G. Two steps forwards, so I.",
          "Second letters: Z, Y, X, W. One step back, so V.",
        ],
        answer: "IV",
      },
      {
        problem: "FISH is written HKUJ. Which word is written DKTF?",
        working: [
          "F to H, I to K, S to U, H to J: two steps forwards.",
          "To read it, go two steps back.",
          "D to B, K to I, T to R, F to D.",
        ],
        answer: "BIRD",
      },
    ],
    keyIdeas: [
      "Write down the alphabet first.",
      "Look at one place at a time.",
      "To read a code, make the moves backwards.",
      "The same sign always stands for the same letter.",
    ],
    misconceptions: [
      {
        error: "Counting the letter you start from as step one",
        whyTempting: "Your finger is already on it.",
        howToCatch: "From A to B is one step. Count the jumps, not the letters.",
      },
      {
        error: "Moving forwards to read a word that is written in code",
        whyTempting: "The example moved forwards.",
        howToCatch: "Write an arrow over the example, and turn it round when you read.",
      },
    ],
  },

  "verbal-links-and-logic": {
    title: "What follows from what?",
    overview: [
      "In these puzzles everything you need is in the text. You must not guess, and you must not use anything you happen to know about cats or about people called Ben.",
      "Small drawings do most of the thinking: a line, a table, a circle.",
    ],
    sections: [
      {
        heading: "Say the link",
        body: [
          "Bee is to hive as bird is to … Say how the first two belong together, in a full sentence: a bee lives in a hive. Use the very same sentence for the next pair: a bird lives in a nest.",
          "If two options fit, your sentence is not exact enough yet.",
        ],
      },
      {
        heading: "Draw a line",
        body: [
          "Tom is older than Ana. Ana is older than Raj. Lea is older than Tom. Draw a line and put the oldest on the left: Tom, Ana. Raj comes after Ana, Lea before Tom. Now you can read off every answer: Lea, Tom, Ana, Raj.",
        ],
      },
      {
        heading: "Draw a table",
        body: [
          "Three children have three pets. Make a row for each child and a column for each pet. A cross means no, a tick means yes. A tick fills the rest of its row and column with crosses, and then the next tick often shows by itself.",
        ],
      },
      {
        heading: "Must it be true, or could it be?",
        body: [
          "Everyone in the chess club is in Year 6. Sam is in Year 6. Is Sam in the chess club? He could be, but he need not: others are in Year 6 as well.",
          "Mia is in Year 5. She cannot be in the club, since then she would be in Year 6. That one must be true.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "Ana, Ben and Cal have a cat, a dog and a fish. Ana does not have the cat. Ben has the dog. Who has the cat?",
        working: [
          "Ben has the dog, so nobody else has it.",
          "Ana has neither the cat nor the dog, so she has the fish.",
          "Only the cat is left for Cal.",
        ],
        answer: "Cal",
      },
      {
        problem: "Glove is to hand as sock is to … (shoe, foot, wool, leg)",
        working: ["You wear a glove on your hand.", "You wear a sock on your foot."],
        answer: "foot",
      },
    ],
    keyIdeas: [
      "Turn the link into a sentence, and use it word for word.",
      "Order: draw a line. Who has what: draw a table.",
      "“All A are B” does not mean that all B are A.",
      "Only use what the text says.",
    ],
    misconceptions: [
      {
        error: "Choosing “shoe” for the sock, because the two belong together",
        whyTempting: "They do belong together, only not in the same way.",
        howToCatch: "Put your answer into the sentence: “You wear a sock on your shoe.”",
      },
      {
        error: "Turning a rule round",
        whyTempting: "“All dogs are animals” sounds like “dogs and animals are the same”.",
        howToCatch: "Look for one example that breaks it. A cat is enough.",
      },
    ],
  },

  "non-verbal-series-and-sets": {
    title: "What changes, what stays?",
    overview: [
      "A row of shapes looks confusing as long as you look at all of it. Look at one thing at a time, and the rule shows itself.",
      "There are not many things that can change. Learn the list by heart, and go through it each time.",
    ],
    sections: [
      {
        heading: "The list",
        body: [
          "Shape, size, shading, number, direction, place. These are the six things to check. In most puzzles only one or two of them change.",
        ],
      },
      {
        heading: "Series",
        body: [
          "▲ ▶ ▼ What comes next? The shape stays, the size stays, only the direction changes: a quarter turn clockwise each time. So the next one points to the left: ◀",
          "With several changes, follow one to the end before you begin with the next. △ ▲▲ △△△ : the number grows by one, and the shading goes on and off. So four filled triangles follow: ▲▲▲▲",
        ],
      },
      {
        heading: "The odd one out",
        body: [
          "▲ ■ ◆ ● Three of them share something that the last one does not have: corners. Say what the others share in one sentence. If you cannot, you are only guessing.",
          "It need not be what you notice first. A shape may be larger than all others and still belong to them, if size plays no part.",
        ],
      },
    ],
    examples: [
      {
        problem: "○ ●● ○○○ ●●●● What comes next?",
        working: [
          "Number: 1, 2, 3, 4, so 5 follows.",
          "Shading: empty, filled, empty, filled, so empty follows.",
        ],
        answer: "○○○○○",
      },
      {
        problem: "↑ ↗ → ↘ What comes next?",
        working: ["The arrow turns clockwise.", "Each time it is half of a quarter turn."],
        answer: "↓",
      },
    ],
    keyIdeas: [
      "Shape, size, shading, number, direction, place.",
      "One thing at a time, from the first picture to the last.",
      "Cross out options as soon as they break one rule.",
      "The odd one out breaks a rule that all others keep.",
    ],
    misconceptions: [
      {
        error: "Finding one rule and stopping there",
        whyTempting: "The first rule already rules out some options.",
        howToCatch: "If two options are left, there is another rule.",
      },
      {
        error: "Comparing only the last two pictures",
        whyTempting: "They are beside the gap.",
        howToCatch: "Test your rule from the very beginning.",
      },
    ],
  },

  "non-verbal-grids-and-codes": {
    title: "Two rules in every box",
    overview: [
      "A grid with a gap seems harder than a row. In truth it is easier: you get two rules, one from the left and one from above, and they check each other.",
      "Codes for shapes work in just the same way.",
    ],
    sections: [
      {
        heading: "The same change again",
        body: [
          "○ becomes ●●. What does △ become? List what has happened: there are two now, and they are filled. Do both to the triangle: ▲▲.",
          "Whatever has not changed must not change in your answer either. The circle stayed a circle, so the triangle stays a triangle.",
        ],
      },
      {
        heading: "Grids",
        body: [
          "First row: ○ △ □. Second row: ● ▲ and a gap. Look down the columns: each has one kind of shape, and the last has squares. Look along the rows: the second row is filled. So ■ is missing.",
        ],
      },
      {
        heading: "Codes",
        body: [
          "● is KX, ▲ is MX, ○ is KZ. What is △? Look for two shapes that share a letter. Both circles have K, so K means circle, and M means triangle. Both filled shapes have X, so X means filled, and Z means empty. △ is MZ.",
        ],
      },
    ],
    examples: [
      {
        problem: "■ is RT, □ is RV, ◆ is ST. What is the code for ◇?",
        working: [
          "Both squares have R, and the diamond has S.",
          "Both filled shapes have T, so empty is V.",
        ],
        answer: "SV",
      },
      {
        problem: "First row: ● ●● ●●●. Second row: ▲ ▲▲ and a gap. What is missing?",
        working: ["The row tells the shape: triangles.", "The column tells the number: three."],
        answer: "▲▲▲",
      },
    ],
    keyIdeas: [
      "Make a list of all changes, then do every one of them.",
      "Rows give one rule, columns give the other.",
      "For a code, find two shapes that share a letter, and ask what else they share.",
    ],
    misconceptions: [
      {
        error: "Believing that the first letter always stands for the shape",
        whyTempting: "In the last puzzle it did.",
        howToCatch: "Check it with two shapes that have the same first letter.",
      },
      {
        error: "Using the rule for the row and forgetting the column",
        whyTempting: "You read along rows.",
        howToCatch: "Put a finger on your answer and read the column, too.",
      },
    ],
  },

  "non-verbal-turns-and-mirrors": {
    title: "Turned, or flipped over?",
    overview: [
      "Put your left glove on the table and turn it round as long as you like: it never becomes a right glove. But in the mirror it does.",
      "That is the whole secret of this chapter. A turn keeps the shape as it is, a mirror swaps its sides.",
    ],
    sections: [
      {
        heading: "Turning",
        body: [
          "Do not turn the whole picture in your head. Choose one part that stands out, such as a tip or a dot, and see where it goes. A quarter turn clockwise takes up to right, right to down, down to left.",
          "You may turn the paper instead of your head. Nobody forbids it.",
        ],
      },
      {
        heading: "Mirrors",
        body: [
          "What is close to the mirror stays close to it, on the other side. If the mirror stands upright, left and right are swapped, and up and down stay. ↗ becomes ↖.",
        ],
      },
      {
        heading: "Telling them apart",
        body: [
          "Take the letter b. Half a turn makes it a q. A mirror beside it makes it a d. No turning will ever make b into d.",
          "So when one of five shapes has been flipped, bring each of them upright in your head. Four will look the same way, and the flipped one looks the other way.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "An arrow points to the right. It makes a quarter turn anticlockwise. Where does it point?",
        working: [
          "Anticlockwise is against the hands of a clock.",
          "From 3 o'clock back to 12 o'clock.",
        ],
        answer: "up",
      },
      {
        problem: "What does p look like in a mirror that stands beside it?",
        working: [
          "Up and down stay: the tail still hangs down.",
          "Left and right are swapped: the round part is on the left now.",
        ],
        answer: "q",
      },
    ],
    keyIdeas: [
      "Follow one part, not the whole picture.",
      "A turn never flips.",
      "In a mirror, near stays near.",
    ],
    misconceptions: [
      {
        error: "Sliding a shape across instead of mirroring it",
        whyTempting: "The copy looks so tidy.",
        howToCatch: "Does the part beside the mirror have its image beside the mirror, too?",
      },
      {
        error: "Mixing up clockwise and anticlockwise",
        whyTempting: "Both are a quarter turn.",
        howToCatch: "Draw a small clock on the edge, with an arrow from 12 to 3.",
      },
    ],
  },

  "non-verbal-paper-and-cubes": {
    title: "See what is hidden",
    overview: [
      "Under every cube that is high up there is another one. Behind every hole in folded paper there is a second one. You cannot see them, but you can be quite sure of them.",
      "Try it once with real paper and real bricks. After that your head can do it alone.",
    ],
    sections: [
      {
        heading: "Counting cubes",
        body: [
          "Count column by column. Write on top of each column how high it is, and add the numbers. Or count layer by layer, from the ground up: both ways have to give the same.",
        ],
      },
      {
        heading: "Filling up a block",
        body: [
          "How many more cubes make a full block of 4 × 3 × 2? Work out the whole block, count what is there, and take it away. That is safer than counting gaps.",
        ],
      },
      {
        heading: "Fold and punch",
        body: [
          "One fold makes two layers, two folds make four. So one punch gives two or four holes.",
          "Open the paper one fold at a time, the last fold first. Each time you open it, every hole gets a mirror image on the other side of the fold, just as far away from it.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "A stack has 7 cubes on the ground, 4 on top of them and 1 on top of those. How many more fill a block of 3 × 3 × 3?",
        working: ["The block: 3 × 3 × 3 = 27", "The stack: 7 + 4 + 1 = 12", "27 − 12 = 15"],
        answer: "15 cubes",
      },
      {
        problem:
          "A sheet is folded in half, and in half again. Then it is punched 3 times through all layers. How many holes are there?",
        working: ["Two folds make four layers.", "3 × 4 = 12"],
        answer: "12 holes",
      },
    ],
    keyIdeas: [
      "Every cube needs one below it.",
      "Missing cubes = whole block − those that are there.",
      "Open the last fold first, and mirror the holes in the fold line.",
    ],
    misconceptions: [
      {
        error: "Counting the faces that you see instead of the cubes",
        whyTempting: "A cube at the corner shows three of them.",
        howToCatch: "Count only the tops. Each column has exactly one.",
      },
      {
        error: "Drawing the second hole just beside the first",
        whyTempting: "They were punched together.",
        howToCatch: "The fold lies half-way between them.",
      },
    ],
  },

  "numerical-patterns": {
    title: "What happens between the numbers",
    overview: [
      "A row of numbers keeps its secret in the gaps. Write down what happens from one number to the next, and most puzzles are half solved.",
    ],
    sections: [
      {
        heading: "Write down the jumps",
        body: [
          "3, 4, 6, 9, 13: the jumps are 1, 2, 3, 4. The next one is 5, so 18 follows.",
          "If the numbers grow faster and faster, test multiplying. 2, 6, 18, 54 is times 3 each time.",
        ],
      },
      {
        heading: "Two sequences in one",
        body: [
          "2, 50, 4, 45, 6, 40: the numbers jump up and down. Then two sequences are taking turns. Read every second number: 2, 4, 6 goes up by two, and 50, 45, 40 down by five. Underline one of them, so that you stay on track.",
        ],
      },
      {
        heading: "The number in the middle",
        body: [
          "3 [15] 5 and 4 [28] 7: how is the middle made from the outside? Try adding first, then taking away, then multiplying. 3 × 5 is 15 and 4 × 7 is 28, so it is multiplying.",
          "A rule is only right if it works in every row. Sometimes there are two steps, such as adding and then doubling.",
        ],
      },
    ],
    examples: [
      {
        problem: "Which number comes next? 100, 95, 85, 70, ?",
        working: ["The jumps are 5, 10, 15 downwards.", "The next is 20.", "70 − 20 = 50"],
        answer: "50",
      },
      {
        problem: "Find the missing number. 2 [14] 5, 3 [14] 4, 6 [?] 1",
        working: [
          "Multiplying gives 10 and 12, so that is not it.",
          "Adding gives 7 and 7, and 14 is twice as much.",
          "6 + 1 = 7, and 7 × 2 = 14",
        ],
        answer: "14",
      },
    ],
    keyIdeas: [
      "Write the jumps between the numbers.",
      "Up and down in turn means two sequences.",
      "Test a rule everywhere before you trust it.",
    ],
    misconceptions: [
      {
        error: "Taking the first jump for the rule",
        whyTempting: "From 2 to 4 could be plus 2.",
        howToCatch: "It could also be times 2. Only the third number tells.",
      },
    ],
  },

  "numerical-missing-numbers": {
    title: "The gap knows its number",
    overview: [
      "Where something is missing, everything round it tells you what it was. You only have to read the equals sign in the right way: it does not mean “now comes the answer”, but “both sides are worth the same”.",
    ],
    sections: [
      {
        heading: "Balanced sums",
        body: [
          "7 × 6 = 50 − ? Work out the side that is complete: it is 42. So the other side has to be 42 as well. What do you take from 50 to get there? 8.",
        ],
      },
      {
        heading: "Letters with a value",
        body: [
          "A = 4, B = 6, C = 10, D = 24. What is A × B, as a letter? Write the numbers in place of the letters: 4 × 6 is 24, and that is D.",
          "The last step is easily forgotten. Read whether a number or a letter is wanted.",
        ],
      },
      {
        heading: "Magic squares",
        body: [
          "Every row, every column and both diagonals have the same total. Find a line that is complete, and you know the total. Then look for lines with only one gap. Each number that you fill in makes the next line easier.",
        ],
      },
    ],
    examples: [
      {
        problem: "Which number is missing? 36 ÷ 4 = 3 × ?",
        working: ["36 ÷ 4 = 9", "3 × 3 = 9"],
        answer: "3",
      },
      {
        problem:
          "The first row of a magic square is 2, 7, 6. The second is 9, 5 and a gap. What is in the gap?",
        working: ["The total: 2 + 7 + 6 = 15", "9 + 5 = 14", "15 − 14 = 1"],
        answer: "1",
      },
    ],
    keyIdeas: [
      "Both sides of = are worth the same.",
      "Start with the side, or the line, that has no gap.",
      "At the end, put your number in and check.",
    ],
    misconceptions: [
      {
        error: "Writing 42 into the gap of 7 × 6 = 50 − ?",
        whyTempting: "After an equals sign you usually write the answer.",
        howToCatch: "Read the whole line with your number in it: 50 − 42 is only 8.",
      },
    ],
  },

  "numerical-thinking-in-steps": {
    title: "Long puzzles, small steps",
    overview: [
      "A puzzle of four sentences is four small puzzles. The art is to start in the right place, and often that is the end.",
    ],
    sections: [
      {
        heading: "Backwards through the story",
        body: [
          "I think of a number, multiply it by 5, take away 4 and get 31. Go back, the last step first, and do the opposite each time: add 4, which makes 35, then divide by 5. It was 7.",
        ],
      },
      {
        heading: "How many ways?",
        body: [
          "With 3 shirts and 4 hats, each shirt goes with each of the 4 hats. That makes 3 × 4 = 12 outfits. With 2 scarves on top there are twice as many.",
          "If you are not sure, begin a tidy list: shirt 1 with hat 1, 2, 3, 4. You will soon see what to multiply.",
        ],
      },
      {
        heading: "Totals and differences",
        body: [
          "Ana and Ben have 24 stickers together, and Ana has 6 more. Put the 6 aside: now both have the same. 18 shared by two is 9. Ben has 9, and Ana 9 + 6 = 15.",
          "If one has three times as many, draw boxes: one for the first, three for the other. Four boxes hold everything.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "A menu has 3 starters, 5 main dishes and 2 desserts. How many different meals of three courses are there?",
        working: ["Each choice goes with each of the others.", "3 × 5 × 2 = 30"],
        answer: "30 meals",
      },
      {
        problem: "Lea is three times as old as Max. Together they are 32. How old is Lea?",
        working: ["Max is one box, Lea is three: 1 + 3 = 4", "32 ÷ 4 = 8", "8 × 3 = 24"],
        answer: "24",
      },
    ],
    keyIdeas: [
      "To go back, do the opposite of each step, the last one first.",
      "Choices are multiplied.",
      "Put the difference aside, share the rest.",
    ],
    misconceptions: [
      {
        error: "24 stickers and 6 more: 12 and 18",
        whyTempting: "Half of 24 is 12, and 6 more is 18.",
        howToCatch: "Add them up. 12 and 18 are 30, not 24.",
      },
      {
        error: "Adding the choices",
        whyTempting: "Totals are usually added.",
        howToCatch: "Begin the list. After the first shirt you already have four outfits.",
      },
    ],
  },
};
