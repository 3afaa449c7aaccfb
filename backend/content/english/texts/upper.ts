import { termOf } from "../../ways.ts";
import { point } from "../forms.ts";
import type { ReadingText } from "./types.ts";

/** Texts for the last years of primary school. */
export const UPPER_TEXTS: readonly ReadingText[] = [
  {
    title: "The Lamp",
    text: `The storm had been growling round Gull Rock since noon, and now it was hurling itself against the lighthouse as if it meant to knock it down. Edie pressed her hands to the cold stone. She could feel the tower hum.

Her father should have been back two hours ago. He had rowed to the mainland for lamp oil, whistling, under a sky as smooth as milk. Nobody was whistling now.

At four o'clock the daylight began to fail. Edie looked at the great lamp, and then at the stairs: one hundred and twelve of them, and the last can of oil at the bottom. She was eleven. She had never been allowed to light the lamp alone. “It is not a toy,” her father always said. “It is a promise.”

She climbed down. She climbed up. The can was so heavy that she had to rest it on every tenth step, and the handle bit into her fingers. When at last she struck a match, her hands shook so badly that the first one went out. So did the second.

“Please,” she told the third.

The flame caught. Light poured out over the black water, swept round, and poured out again. Edie did not take her eyes off the sea. She counted the turns to stay awake: fifty, two hundred, a thousand.

Some time before dawn, between one sweep and the next, she saw it. A small boat. A small man, pulling hard on the oars, steering straight for the light.

He did not say anything when he stumbled through the door. He looked at the lamp, and at the empty can, and at her blistered hands. Then he took off his wet cap and bowed, as though she were a queen.`,
    truths: [
      "Edie's father had gone to fetch oil.",
      "The last can of oil stood at the bottom of the stairs.",
      "Edie needed three matches.",
      "Edie had never lit the lamp alone before.",
      "Her father came back before dawn.",
    ],
    errors: [
      ["Edie's father had gone out to fish.", "He had rowed to the mainland for lamp oil."],
      ["The weather was bad when he left.", "The sky was “as smooth as milk”."],
      ["Edie lit the lamp with her first match.", "The first two matches went out."],
      ["Edie slept until her father came.", "She counted the turns of the light to stay awake."],
      ["Her father shouted at her.", "He did not say anything. He bowed."],
    ],
    events: [
      "Her father rowed to the mainland.",
      "The storm began.",
      "Edie carried the oil up the stairs.",
      "Two matches went out.",
      "The lamp was lit.",
      "Her father bowed.",
    ],
    words: [
      [
        "hurling",
        "throwing with great force",
        "moving slowly round in a circle",
        "making a low sound",
      ],
      ["fail", "grow weaker", "get a bad mark", "make a mistake"],
      ["caught", "began to burn", "was grabbed", "became ill"],
      ["stumbled", "almost fell as he walked", "ran as quickly as he could", "knocked politely"],
      [
        "blistered",
        "sore and swollen from rubbing",
        "covered in black oil from the lamp",
        "strong and steady",
      ],
    ],
    clues: [
      {
        ask: "Why does the writer say “Nobody was whistling now”?",
        answer: "to show that the happy mood has turned to worry",
        wrong: [
          [
            "to show that Edie cannot whistle",
            "It is not about who can whistle, but about how everyone feels.",
          ],
          ["to show that the wind has dropped", "The storm is at its worst."],
          [
            "to show that her father had been angry when he left",
            "Her father left in a good mood.",
          ],
        ],
        evidence: "Nobody was whistling now",
      },
      {
        ask: "What does “It is a promise” tell us about the lamp?",
        answer: "Sailors rely on it to be lit every night.",
        wrong: [
          ["Edie will be given it one day.", "The promise is made to people at sea."],
          ["Nobody may ever touch it.", "Somebody has to light it every evening."],
          [
            "It is worth more money than the whole lighthouse.",
            "The text does not speak of its price.",
          ],
        ],
        evidence: "It is a promise",
      },
      {
        ask: "How do we know that Edie is frightened when she lights the lamp?",
        answer: "She can hardly hold the match.",
        wrong: [
          ["She shouts for help.", "She only says one quiet word."],
          ["She runs away from the lamp.", "She stays there all night."],
          ["She drops the can of oil on the stairs.", "She carries it all the way up."],
        ],
        evidence: "her hands shook so badly",
      },
      {
        ask: "Why does her father bow at the end?",
        answer: "He is full of respect for what she did.",
        wrong: [
          ["He has hurt his back.", "Read what he looks at just before he bows."],
          ["He is making fun of her for lighting a lamp.", "He has just been saved by her light."],
          ["He has met a queen.", "“As though” means that he treats her like a queen."],
        ],
        evidence: "as though she were a queen",
      },
    ],
    summary: {
      best: "A girl does an adult's job alone in a storm, and her courage brings her father home.",
      others: [
        [
          "A girl carries a can of oil up one hundred and twelve steps and has to rest on every tenth one.",
          "That is one detail, not the whole story.",
        ],
        [
          "A father is cross because his daughter has played with a lamp.",
          "That does not happen. How does he treat her at the end?",
        ],
        [
          "Storms at sea are dangerous for small boats.",
          "That is true, but it leaves out Edie and what she did.",
        ],
      ],
    },
    tasks: [
      {
        question:
          "How does the writer show that the night was hard for Edie? Use at least one quotation and explain what it shows.",
        model:
          "The writer says that “the handle bit into her fingers”. This shows that the can was heavy and that it hurt her, but she did not give up.",
        guidance: "Make your point, prove it with words from the text, and explain them.",
        minWords: 15,
        maxWords: 80,
        criteria: [
          point(
            "quotation",
            "A short quotation in inverted commas",
            "Copy a few words that show this, and put them in inverted commas.",
            {
              kind: "quoted",
              of: "heavy/rest/handle/finger/shake/second/third/please/awake/count/blister/climb/cold/alone/hundred/thousand/fifty/eyes/never/ago/dawn",
              isNeeded: true,
            },
          ),
          point(
            "hardship",
            "What was hard for her",
            "Say what was difficult: her body, her fear or the long night.",
            {
              kind: "thought",
              isNeeded: true,
            },
          ),
          point(
            "explanation",
            "An explanation of the quotation",
            "After the quotation, go on with “This shows that …”.",
            {
              kind: "meaning",
              terms: [
                "show/suggest/mean/because/tell/imply/so/like/must/know/can/which/when/only/even/though",
              ],
              isForm: true,
            },
          ),
        ],
        wrong: "night was easy | nothing to_do | sky/milk drink | toy she/not play",
      },
      {
        question:
          "What kind of person is Edie? Choose two words for her and give a reason for each from the text.",
        model:
          "Edie is brave, because she lights the lamp in a terrible storm. She is also determined: when two matches go out, she tries a third.",
        minWords: 15,
        maxWords: 90,
        criteria: [
          point(
            "qualities",
            "Two fitting words for Edie",
            "Think of what she does although it is hard. Which words describe a person like that?",
            {
              kind: "meaning",
              terms: [
                "~brave",
                termOf([
                  "~determined/tough/strong_willed/gritty/unstoppable/fighter/stubborn",
                  "~not/doesnt/never/didnt/wont/dont give/stop_trying/quit",
                ]),
                "~strong",
                "~hardworking/hard_working/tireless/dedicated/disciplined",
                "~patient",
                "~responsible/sensible/reliable/mature/trustworthy/careful/clever/thoughtful/helpful/dutiful/independent/grown_up/dependable/resourceful",
                "~love/care/loyal/good_daughter/kind/worry/faithful/devoted",
              ],
            },
            2,
          ),
          point(
            "proof",
            "Something she does in the text for each word",
            "Add what Edie does in the story that proves each word.",
            {
              kind: "meaning",
              terms: [
                "?~match/third/first_two/try_again/keep_trying/go_out/quit",
                "?~stairs/steps/climb/carry/can/oil/heavy/handle/finger/blister",
                "?~lamp/light/lit/flame",
                "?~awake/count/all_night/whole_night/watch/sleep/eyes/wait/night",
                "?~storm/alone/own/eleven/by_herself/shake/hand",
                "?~father/find/home/way_back/safe",
              ],
              min: 2,
            },
            2,
          ),
        ],
        wrong:
          "she/edie lazy/coward/rich/queen/princess/cheerful/whistle | father/dad carried_the/had_to_carry/light/lit oil/can/lamp | ran_away | left lamp dark",
      },
    ],
  },
  {
    title: "Ten More Minutes",
    text: `Ask any pupil whether morning break should be longer, and you already know the answer. But are the pupils right?

At Hollin Park School, the pupils' council asked for ten more minutes a day. The head teacher, Mrs Osei, agreed to a trial of six weeks and counted what happened.

The results surprised her. Before the trial, teachers had written down about thirty late starts to lessons every week, because children were still eating, queuing for the toilet or finishing an argument. During the trial there were eleven. “We gave away fifty minutes a week,” says Mrs Osei, “and we got most of them back.” Pupils also reported fewer quarrels, perhaps because there was more time to sort them out.

Not everybody is convinced. Mr Lund, who teaches Year 6, points out that ten minutes a day add up to more than thirty hours a year. “That is a whole week of lessons,” he says. “I would rather have the week.” Some parents worry that children will simply spend longer standing in the cold. And one school is not enough to prove anything.

Still, the pupils have won for now. The longer break stays until the summer, when the school will count again. “If it works, we keep it,” says Mrs Osei. “If it does not, we will say so. That is what a fair test is for.”`,
    truths: [
      "The trial lasted six weeks.",
      "There were eleven late starts a week during the trial.",
      "Mr Lund teaches Year 6.",
      "The pupils' council asked for the change.",
      "The school will count again in the summer.",
    ],
    errors: [
      ["The trial lasted a whole year.", "It lasted six weeks."],
      [
        "There were more late starts during the trial.",
        "They fell from about thirty to eleven a week.",
      ],
      ["Mr Lund asked for the longer break.", "He would rather keep the lessons."],
      ["The break was made an hour longer.", "It was made ten minutes longer."],
      [
        "The new break will stay for ever.",
        "It stays until the summer. Then the school counts again.",
      ],
    ],
    events: [
      "The council asked for a longer break.",
      "Mrs Osei agreed to a trial.",
      "The number of late starts fell.",
      "The school kept the longer break for now.",
    ],
    words: [
      [
        "trial",
        "a test to see whether something works",
        "a case that is heard by a judge in court",
        "a difficult time",
      ],
      [
        "reported",
        "said that they had noticed",
        "wrote a story for a newspaper",
        "told the police",
      ],
      ["convinced", "sure that it is right", "found guilty by a judge", "interested"],
      ["quarrels", "angry arguments", "long queues", "lost coats"],
      [
        "council",
        "a group chosen to speak for others",
        "good advice from someone who is older",
        "a playground game",
      ],
    ],
    clues: [
      {
        ask: "What does Mrs Osei mean by “we got most of them back”?",
        answer: "Lessons started on time, so less time was lost.",
        wrong: [
          ["The pupils gave back some of their break.", "The break stayed ten minutes longer."],
          [
            "The school day was made longer to win back the time.",
            "The text says nothing about a longer day.",
          ],
          ["The pupils came back to school.", "“Them” stands for the minutes."],
        ],
        evidence: "we got most of them back",
      },
      {
        ask: "Why does the writer say that one school is not enough?",
        answer: "Other schools might get different results.",
        wrong: [
          ["The school is too small for its pupils.", "It is about proof, not about size."],
          ["Mrs Osei counted wrongly.", "The writer does not doubt her numbers."],
          ["Pupils learn more when they go to two schools.", "Read on: “to prove anything”."],
        ],
        evidence: "one school is not enough to prove anything",
      },
      {
        ask: "What is Mrs Osei like?",
        answer: "fair: she looks at facts before she decides",
        wrong: [
          [
            "strict: she never changes her mind",
            "She agreed to a trial, and she may change her mind again.",
          ],
          ["careless: she does not count anything", "She counted before and during the trial."],
          ["shy: she lets the teachers decide", "She speaks for the school and decides herself."],
        ],
        evidence: "That is what a fair test is for",
      },
    ],
    summary: {
      best: "A school tested a longer break, with good results so far, but not everyone agrees.",
      others: [
        [
          "Children at one school argue less than they did before, perhaps because they have more time.",
          "That is only one of the results.",
        ],
        [
          "All schools should have a longer break from now on.",
          "The writer does not say that. One school is not enough to prove it.",
        ],
        ["Mr Lund would like to have more lessons.", "That is only one person's view."],
      ],
    },
    tasks: [
      {
        question:
          "Should the longer break stay? Give your opinion and two reasons from the text. Then answer one argument from the other side.",
        model:
          "I think that the longer break should stay. Lessons start on time more often, and there are fewer quarrels. Some people say that lesson time is lost. However, most of that time is won back.",
        guidance: "You may argue for or against. What counts is how well you use the text.",
        minWords: 30,
        maxWords: 120,
        criteria: [
          point(
            "opinion",
            "Your opinion, clearly said",
            "Begin with what you think: should it stay or not?",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "~think/opinion/view/should/shouldnt/keep/agree/disagree/yes/no/stay/better/favour/against/say/definitely/scrap/would/id/give_us/let_us/more_please",
                  "~im with/for/on",
                ]),
              ],
              isForm: true,
            },
          ),
          point(
            "reasons",
            "Two reasons from the text",
            "Look for results of the trial, or for the worries of Mr Lund and the parents.",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "~fewer/less/not/stop/reduce/cut/down/eleven/instead + late/lateness",
                  "~on_time/punctual",
                  "~less/fewer/drop late",
                ]),
                termOf([
                  "~fewer/less/stop/sort/time/reduce/not/without/solve/no/end/after + quarrel/argument/fight/fall_out/squabble/bicker",
                  "~happier",
                ]),
                termOf([
                  "~whole/a week + school/lesson/year/teaching",
                  "~lesson/learn/hours/week/maths/teaching/time/minutes + lose/miss/away/waste/less/cost/back/gain/extra/lot/add_up",
                  "~thirty/30 hours",
                ]),
                "~cold/freeze/weather/rain/coat/outside/lips/shiver",
                termOf([
                  "~time/longer/need/can/get/finish/ready + eat/toilet/loo/sandwich/banana/learn/snack/rest/fresh_air/play/relax/run_around",
                  "~eat_their/toilet/loo/concentrate/fresh_air",
                ]),
                termOf([
                  "~prove/proof/fair/show/enough + one/only/anything/much/six",
                  "~only/just/single/tried/test + one/six/single school/weeks",
                ]),
              ],
            },
            2,
          ),
          point(
            "other-side",
            "An answer to the other side",
            "Use a word such as “however” and answer what others say.",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "~however/although/though/but/whereas/while/yet/even/still",
                  "~some/others/people/parents/lund say/think/worry/argue",
                ]),
              ],
              isForm: true,
            },
          ),
        ],
        wrong:
          "more late/quarrel/argument/fight | before eleven/11 | longer/during thirty/30 | lund wants_it | always warm",
      },
    ],
  },
  {
    title: "What the River Keeps",
    text: `The river keeps the things we lose:
a button, half a pair of shoes,
a marble with a twist of green,
the smallest key you've ever seen.

It does not ask us what they're worth.
It tucks them into beds of earth
and draws its silver blanket tight
and hums to them all day, all night.

The day we left the old house, I
stood on the bridge to say goodbye
and dropped, where no one else could see,
a pebble from beneath our tree.

The years have run. The house is sold.
The bridge has rusted. I am old.
But when I lean and look down deep,
I smile. What rivers have, they keep.`,
    truths: [
      "The marble has some green in it.",
      "The speaker dropped a pebble from a bridge.",
      "The pebble came from beneath a tree.",
      "The speaker is old now.",
      "Somebody else owns the house now.",
    ],
    errors: [
      [
        "The speaker lost the pebble by accident.",
        "The speaker dropped it on purpose, to say goodbye.",
      ],
      ["The family still lives in the old house.", "“The house is sold.”"],
      [
        "Everyone watched the speaker drop the pebble.",
        "It was dropped “where no one else could see”.",
      ],
      ["The river has dried up.", "The speaker can still look down into it."],
      ["The river asks what things are worth.", "“It does not ask us what they're worth.”"],
    ],
    words: [
      ["tucks", "puts to bed snugly", "eats up very hungrily", "hides in shame"],
      ["draws", "pulls", "makes a picture of", "ends with equal points"],
      ["run", "passed quickly", "raced on foot", "dried up"],
      ["beneath", "under", "beside", "between"],
      ["twist", "a curl of colour", "a surprise in a story", "a kind of dance"],
    ],
    clues: [
      {
        ask: "What kind of person is the river like in the second verse?",
        answer: "a parent who puts a child to bed",
        wrong: [
          [
            "a thief who hides what he stole",
            "The river is gentle here. Look at “tucks” and “hums”.",
          ],
          ["a shopkeeper who sets a price", "“It does not ask us what they're worth.”"],
          ["a teacher who asks questions", "The river asks nothing."],
        ],
        evidence: "draws its silver blanket tight",
      },
      {
        ask: "Why does the speaker drop the pebble?",
        answer: "to leave a small piece of home behind",
        wrong: [
          [
            "to see how deep the water under the bridge is",
            "Read what the speaker wants to say on the bridge.",
          ],
          ["to throw away some rubbish", "The pebble comes from “our tree”, so it matters."],
          ["to make a friend laugh", "Nobody else can see it."],
        ],
        evidence: "a pebble from beneath our tree",
      },
      {
        ask: "How does the speaker feel in the last verse?",
        answer: "comforted: something has lasted",
        wrong: [
          ["angry: the house is gone", "Look at what the speaker does in the last line."],
          ["bored: nothing ever changes", "Almost everything has changed."],
          ["afraid: the bridge may break", "The speaker leans on it without fear."],
        ],
        evidence: "I smile. What rivers have, they keep",
      },
    ],
    summary: {
      best: "Houses and people change, but a memory can be kept safe.",
      others: [
        ["Never drop things into a river.", "The poem is glad about the pebble in the river."],
        [
          "Rivers are full of lost buttons, marbles, shoes and tiny keys.",
          "That is where the poem begins, not what it is about.",
        ],
        ["It is sad to grow old.", "The speaker is old and smiles."],
      ],
    },
    tasks: [
      {
        question: "What does the pebble mean to the speaker? Quote from the poem and explain.",
        model:
          "The pebble stands for the home that the speaker had to leave. It is “from beneath our tree”, so it is a piece of the garden and a memory that nobody can sell.",
        minWords: 15,
        maxWords: 90,
        criteria: [
          point(
            "quotation",
            "A short quotation from the poem",
            "Copy a few words that have to do with the pebble.",
            {
              kind: "quoted",
              of: "pebble/beneath/tree/old_house/goodbye/keep/smile/drop/sold/no_one_else/years/old",
              isNeeded: true,
            },
          ),
          point(
            "meaning",
            "What the pebble stands for",
            "Think of where the pebble came from and of what the speaker had to leave.",
            {
              kind: "thought",
              min: 2,
              isNeeded: true,
            },
          ),
          point(
            "depth",
            "A thought of your own about it",
            "Say why it matters that the river keeps the pebble.",
            {
              kind: "human",
              why: "Any sound thought about loss, time or comfort earns this mark.",
            },
          ),
        ],
        wrong: termOf([
          "nothing to speaker/him/her/them",
          "forgotten/forgot",
          "~not_care",
          "worth/lot_of money",
          "want/wants to sell",
          "lose/lost by_accident",
          "angry",
          "play with",
          "made_of",
        ]),
      },
    ],
  },
  {
    title: "The Last Library in Haven",
    text: `There were four thousand people in Haven, under the great dome, and only one of them still went to the library.

Juno went because it was warm, and because nobody there asked what she was good for. Everybody else in Haven was good for something. Her mother mended air pumps. Her brother grew beans. Juno dropped things.

“You are my best visitor,” said Ferro, the robot who looked after the books.

“I'm your only visitor.”

“Then it was a close race,” said Ferro, and its one good eye glowed.

On the day of the great sandstorm, every screen in Haven went black. The sand had buried the sun panels. People gathered in the square in their coats, and for the first time in her life Juno heard grown-ups whisper. The pumps would run until midnight. The repair guide was on the computer, and the computer was dead.

Juno pushed through the crowd. Her heart was banging. “There's a book,” she said. Nobody heard. She climbed onto a bench, knocked over a water can, and shouted, “THERE'S A BOOK!”

It was on the bottom shelf, under a leak, and its cover had gone soft: Sun Panels and How to Mend Them. Her mother read it aloud by the light of one small torch while forty people passed tools from hand to hand.

At ten minutes to midnight the pumps sighed, and the lights came on.

The next morning Juno found Ferro standing at the library door, looking out. There was a queue. It went all the way round the square.

“Oh dear,” said Ferro happily. “Now it is a real race.”`,
    truths: [
      "Juno's mother mended air pumps.",
      "Ferro had only one good eye.",
      "Sand had buried the sun panels.",
      "The book was on the bottom shelf.",
      "The lights came on before midnight.",
    ],
    errors: [
      ["Many people used the library before the storm.", "Juno was the only visitor."],
      ["Ferro mended the panels.", "Forty people did it together, with the book."],
      ["The book was as good as new.", "It stood under a leak, and its cover had gone soft."],
      ["Juno's brother mended the pumps.", "Her brother grew beans."],
      ["The storm broke the dome.", "The sand buried the sun panels."],
    ],
    events: [
      "Every screen went black.",
      "People gathered in the square.",
      "Juno shouted from a bench.",
      "Her mother read the book aloud.",
      "The lights came on.",
      "A queue stood outside the library.",
    ],
    words: [
      ["dome", "a round roof", "a deep cave", "a tall tower"],
      ["mended", "repaired", "cleaned", "sold"],
      ["gathered", "came together", "picked fruit", "fell asleep"],
      ["banging", "beating hard", "exploding", "closing loudly"],
      ["queue", "a line of people waiting", "a sign that tells you to start", "a puddle"],
    ],
    clues: [
      {
        ask: "How did Juno feel about herself at the beginning?",
        answer: "She felt useless.",
        wrong: [
          [
            "She felt proud.",
            "Compare what the text says about her with what it says about her family.",
          ],
          ["She felt clever.", "The text only tells us what she does badly."],
          ["She felt angry with her brother.", "Nothing shows that she was cross with him."],
        ],
        evidence: "Juno dropped things",
      },
      {
        ask: "Why did it worry Juno to hear grown-ups whisper?",
        answer: "It showed that they were afraid.",
        wrong: [
          [
            "It showed that they were planning a party.",
            "They stand in their coats, and the pumps will stop.",
          ],
          ["It showed that they were angry with her.", "They had not even noticed her yet."],
          [
            "It showed that they had lost their voices.",
            "They could speak. Why did they not want to be heard?",
          ],
        ],
        evidence: "for the first time in her life Juno heard grown-ups whisper",
      },
      {
        ask: "What does the queue at the end show?",
        answer: "People now see what books are worth.",
        wrong: [
          ["People want to complain about the leak.", "Ferro is happy, so it must be good news."],
          [
            "People are waiting for somebody to bring them water.",
            "They stand at the library door.",
          ],
          ["People want to buy the robot.", "Nothing in the text says so."],
        ],
        evidence: "There was a queue",
      },
    ],
    summary: {
      best: "A girl who thinks she is useless saves her town because she knows its forgotten library.",
      others: [
        ["A robot waits for visitors in an empty library.", "That is only how the story begins."],
        ["A sandstorm makes every screen go black.", "That is the problem. What solves it?"],
        [
          "A clumsy girl gets into trouble because she drops things and knocks over a water can in the square.",
          "She does drop things, but nobody punishes her for it.",
        ],
      ],
    },
    tasks: [
      {
        question: "How do the people of Haven change their minds about the library, and why?",
        model:
          "At first nobody visits the library except Juno. Then a book from it helps them to mend the sun panels and saves their lives. At the end there is a long queue, because they have learned that books are useful.",
        minWords: 20,
        maxWords: 100,
        criteria: [
          point(
            "change",
            "Before, turning point and after",
            "Tell how it was at first, what happened, and how it is at the end.",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "~nobody/noone/only/just/hardly + library/go/visit/use/care/juno/interest/book",
                  "~library/book/it/they useless/boring/pointless/empty/forgotten/no_use/old_fashioned/ignore/waste/silly/deserted",
                  "~not/didnt/dont/never/couldnt care/go/need/want/interest/bother/visit/like/use",
                  "~last thing/place care/want/go/think",
                  "?~nobody/only/empty/boring/useless/ignore/first/before/never/not/laugh/old/junk/used_to/begin",
                ]),
                termOf([
                  "~book/guide/library/it fix/save/help/show/tell/teach/explain/useful",
                  "~fix/save/help/learn + book/guide/library",
                  "~book could/can/did & power/screen/computer/electricity",
                  "?~book/guide/save/fix/help/storm/screen/computer/power/light",
                ]),
                termOf([
                  "~queue/line/crowd",
                  "~town/people/everyone/everybody outside/at/round door/library/square",
                  "~everyone/everybody/all/lots/people/town/whole/they want/come/visit/use/love/need/queue/like",
                  "~popular/busy/full/packed",
                  "~realise/learn/understand/see need/useful/important/worth/helpful/right",
                  "?~queue/want/go/love/end/now/everyone/like/after/next",
                ]),
              ],
            },
            3,
          ),
          point(
            "reason",
            "A reason for the change",
            "Use “because” and say what they have learned.",
            {
              kind: "meaning",
              terms: [
                "~because/so/since/as/useful/learn/realise/see/understand/why/therefore/after/once/until/then/when",
              ],
              isForm: true,
            },
          ),
        ],
        wrong: termOf([
          "first/start everybody/everyone love/go_to/went_to/like",
          "everybody/everyone/they used_to_go/used_to_love",
          "end nobody/noone/stop go/visit/read/want/like",
          "book broke",
          "stop going",
          "always love/loved/went/go library/it/there",
          "~dont/didnt/stopped/not/nobody go/went/going/goes/visit anymore/any_more/afterwards",
          "cross/angry with",
        ]),
      },
    ],
  },
  {
    title: "Mary Anning, Fossil Hunter",
    text: `Mary Anning was born in 1799 in Lyme Regis, a small town on the south coast of England. Her family was poor. To earn a little money, her father sold “curiosities” to summer visitors: strange, coiled stones that he dug out of the cliffs. He taught Mary and her brother Joseph where to look.

Winter was the best season, because storms tore away the rock and uncovered new treasures. It was also the most dangerous. The cliffs could collapse without warning, and one landslide killed Mary's dog, Tray, only steps away from her.

In 1811 Joseph found a huge skull with a long snout. Mary, who was only twelve, searched for months until she found the rest of the body. People thought that it was a crocodile. In fact it was an ichthyosaur, a reptile that had swum in the sea long before there were people. In 1823 Mary made an even more astonishing find: the first complete skeleton of a plesiosaur. A famous expert in Paris suspected that it was a fake. He later had to admit that he was wrong.

Some wealthy gentlemen bought Mary's fossils, wrote about them, and often forgot to mention her name. As a woman, she could not join the Geological Society of London. Yet scientists travelled from far away to ask for her advice.

Today some of her finds are among the treasures of the Natural History Museum. She had almost no schooling, but she taught the experts how to read the rocks.`,
    truths: [
      "Mary was born in 1799.",
      "Winter was the best season for finding fossils.",
      "Joseph found the skull of the ichthyosaur.",
      "An expert in Paris thought that the plesiosaur was a fake.",
      "Mary had very little schooling.",
    ],
    errors: [
      ["Mary came from a rich family.", "Her family was poor."],
      ["Mary found the skull in 1811.", "Joseph found the skull. Mary found the rest of the body."],
      ["The first big skeleton was a crocodile.", "People thought so, but it was an ichthyosaur."],
      ["Mary became a member of the Geological Society.", "As a woman, she could not join."],
      ["Summer was the best season for finding fossils.", "In winter, storms tore away the rock."],
    ],
    events: [
      "Mary learned where to look for fossils.",
      "Joseph found a huge skull.",
      "Mary found the rest of the body.",
      "Mary found a whole plesiosaur.",
      "An expert admitted that he was wrong.",
    ],
    words: [
      ["coiled", "wound round and round", "very cold and smooth", "broken in half"],
      ["collapse", "suddenly fall down", "slowly grow", "change colour"],
      ["astonishing", "very surprising", "very old", "very expensive"],
      ["suspected", "thought, without being sure", "knew for certain from the start", "hoped"],
      ["wealthy", "rich", "healthy", "clever"],
    ],
    clues: [
      {
        ask: "What shows that Mary did not give up easily?",
        answer: "She looked for the body for a very long time.",
        wrong: [
          [
            "She sold stones and shells to the summer visitors.",
            "That shows that the family needed money.",
          ],
          ["She had a dog.", "That does not show how hard she worked."],
          ["She was born by the sea.", "Nobody chooses where they are born."],
        ],
        evidence: "searched for months until she found the rest of the body",
      },
      {
        ask: "Why does the writer tell us about the dog?",
        answer: "to show how dangerous Mary's work was",
        wrong: [
          [
            "to show that Mary liked animals more than people",
            "She may have, but look at the sentence before.",
          ],
          ["to show that dogs find fossils", "The text does not say that Tray found any."],
          ["to make the text funny", "There is nothing funny about a landslide."],
        ],
        evidence: "only steps away from her",
      },
      {
        ask: "What did scientists really think of Mary's knowledge?",
        answer: "They respected it.",
        wrong: [
          ["They laughed at it.", "Would you travel far to ask someone you laugh at?"],
          ["They knew nothing about it.", "They came to see her."],
          [
            "They thought that she made things up.",
            "One expert did for a while, and then admitted his mistake.",
          ],
        ],
        evidence: "scientists travelled from far away to ask for her advice",
      },
    ],
    summary: {
      best: "A poor girl became a great fossil hunter, although few people gave her the praise she had earned.",
      others: [
        [
          "Fossils can be found in the cliffs near Lyme Regis.",
          "True, but the text is about a person.",
        ],
        ["A landslide killed a dog called Tray.", "That is one sad detail."],
        [
          "Mary Anning became rich and famous because the Geological Society of London made her a member.",
          "She was not allowed to join it.",
        ],
      ],
    },
    tasks: [
      {
        question: "In which ways was Mary treated unfairly? Give two, and say why it was unfair.",
        model:
          "Rich men wrote about her fossils but did not mention her name. She was not allowed to join the Geological Society because she was a woman. That was unfair, because she knew more than many of them.",
        minWords: 20,
        maxWords: 90,
        criteria: [
          point(
            "ways",
            "Two ways in which she was treated unfairly",
            "Read the part about the wealthy gentlemen again.",
            {
              kind: "meaning",
              terms: [
                termOf([
                  "~not/didnt/never/forget/without/leave/left_out + name/credit/mention/praise/thank",
                  "~not/didnt/never/forget/without say/admit/write/tell + hers/who/mary/her_name/by_her",
                  "~men/gentlemen/they/people take/steal/write/pretend/claim/show_off/get credit/about/her/it/own/with/name/all",
                  "~credit",
                  "~sign/put own/their/it/name",
                  "~door/club shut/closed",
                  "~not/never/without/nobody take/pay/treat seriously/enough/her_properly",
                  "~ignore her/mary",
                  "~her_name/her_work/ideas + out/missing/off/steal",
                  "~forget/not/didnt/never say/mention/tell/write/name/credit/thank she/her/name/mary",
                ]),
                termOf([
                  "~not/no/couldnt/cant/wasnt/werent/didnt/dont/wouldnt/never/only/banned/refuse/without + join/society/member/club/allowed_in/allowed_into/let_in/chair",
                  "~no women/girls",
                  "~not/couldnt/cant women/girls allow/join/in/let",
                  "~keep/shut/leave out club/society",
                  "~men only/club",
                  "~only men",
                  "~society/club only/just men/for",
                  "~not let her/in",
                ]),
                termOf([
                  "~fake/cheat",
                  "~not/didnt/nobody/wouldnt believe + her/it/skeleton",
                  "~suspect/accuse/doubt/suspicious/blame",
                ]),
              ],
            },
            2,
          ),
          point("why", "Why it was unfair", "Say what she had done or what she knew.", {
            kind: "meaning",
            terms: [
              "?~she/work/know/find/discover/dig/deserve/clever/better/real/expert/right/first/same/risk/do/good/woman/girl/female/proof/own/mean/help/need/unfair",
            ],
          }),
        ],
        wrong: termOf([
          "treated_fairly",
          "always wrote/mention",
          "only let women",
          "mary never wrote/write",
          "dog",
          "gentlemen couldnt/cant join",
        ]),
      },
    ],
  },
];
