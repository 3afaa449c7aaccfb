/** For skills whose own questions need a text to read; see `allInWords`. */
export const ENGLISH_IN_WORDS = `
phonics-magic-e
  Put an e at the end of “cap”. What do you get? | cape | cup | cop | keep
  Put an e at the end of “kit”. What do you get? | kite | cat | kettle | kick
  Put an e at the end of “hop”. What do you get? | hope | hoop | hip | hat
  Put an e at the end of “cub”. What do you get? | cube | cab | club | cob
  Which word has a magic e? | cake | cat | red | frog
  Which word has a magic e? | bike | big | bed | bus
  Take the e off “pine”. What is left? | pin | pen | pan | pie
  What does the magic e itself say? | nothing | “ee” | “eh” | “uh”
grammar-standard-english
  We ___ late. Which word fits in Standard English? | were | was | is | be
  I ___ it yesterday. Which word fits? | did | done | do | doing
  She has ___ home. Which word fits? | gone | went | go | goed
  He ___ her last night. Which word fits? | saw | seen | see | sawed
  Give me ___ books. Which word fits? | those | them | that | they
  They did it by ___. Which word fits? | themselves | theirselves | themself | theyselves
  I could ___ helped. Which word fits? | have | of | off | has
  She sings ___. Which word fits? | well | good | goodly | best
reading-find-it
  “Tom has a red hat.” What does Tom have? | a hat | a cat | a bag | a bed
  “The dog sat on the mat.” Where did it sit? | on the mat | on the cat | in the sun | in a box
  “Ann fed six ducks.” How many ducks? | six | two | ten | one
  “Gran made a cake.” Who made it? | Gran | Mum | Ann | Ben
  “The frog is in the pond.” Where is the frog? | in the pond | on a log | in bed | up a tree
  “It was a wet day.” What was the day like? | wet | hot | dry | dark
  “Sam lost his left sock.” What did he lose? | a sock | a shoe | a hat | a glove
  “The cat ran up the tree.” Who ran? | the cat | the dog | the man | the hen
reading-what-happened-when
  “He woke up. Then he ate.” What came first? | He woke up | He ate | He slept | He ran
  “She ran, and then she fell.” What came last? | She fell | She ran | She sat | She slept
  “Before lunch we played.” What came first? | playing | lunch | sleeping | school
  “After the rain, the sun came out.” What came first? | the rain | the sun | the wind | the snow
  “First mix, then bake.” What comes last? | bake | mix | eat | wash
  “She shut the door when the cat was in.” What came first? | The cat came in | She shut the door | The cat ran out | She slept
  “At last he found his key.” When did he find it? | at the end | at the start | never | first of all
  “Dig a hole, put in the seed, water it.” What comes second? | put in the seed | dig a hole | water it | pick it
reading-first-clues
  “Tim put up his umbrella.” What was the weather like? | rainy | sunny | foggy | hot
  “Ela yawned and shut her eyes.” How did she feel? | tired | angry | hungry | brave
  “Max hid behind his dad.” How did he feel? | shy | proud | bored | cross
  “Her tummy rumbled.” What did she need? | food | sleep | a coat | a book
  “They lit the candles and sang.” What was it? | a birthday | bedtime | a race | a test
  “He wagged his tail and barked.” Who is he? | a dog | a boy | a duck | a fish
  “She put on mittens and a scarf.” What was it like outside? | cold | hot | wet | dark
  “He stamped his foot.” How did he feel? | angry | happy | sleepy | shy
reading-facts
  “An octopus has three hearts.” How many hearts? | three | eight | one | two
  “The bridge was built in 1890 and painted in 1950.” When was it built? | 1890 | 1950 | 1980 | 1905
  “Owls hunt at night.” When do they hunt? | at night | at noon | all day | in spring
  “Only the male sings.” Which bird sings? | the male | the female | both | neither
  “It weighs as much as two cars.” What does that tell you? | its weight | its length | its age | its speed
  “Camels store fat in their humps.” What is in a hump? | fat | water | sand | air
  “The shop opens at 9, but on Sundays at 11.” When on Sunday? | at 11 | at 9 | at 10 | never
  “Most bats eat insects. Some eat fruit.” What do most eat? | insects | fruit | fish | leaves
reading-word-meanings
  “The path was so narrow that we walked in a line.” Narrow means … | not wide | not long | dark | steep
  “He was famished and ate three bowls.” Famished means … | very hungry | very tired | famous | late
  “She whispered so that nobody heard.” Whispered means … | spoke softly | shouted | sang | wrote
  “The ancient oak was 800 years old.” Ancient means … | very old | very tall | green | dead
  “They fled from the fire.” Fled means … | ran away | put out | looked at | lit
  “The glass is fragile, so take care.” Fragile means … | easy to break | very cheap | heavy | dirty
  “He was reluctant: he came slowly, looking back.” Reluctant means … | not willing | in a hurry | happy | lost
  “The water was shallow. It reached our knees.” Shallow means … | not deep | not cold | not clean | not warm
reading-between-the-lines
  “Ben checked the clock for the tenth time.” How did he feel? | impatient | sleepy | proud | calm
  “Nobody sat next to Ida.” How might she feel? | lonely | hungry | lucky | angry with the bus
  “He tucked the letter away when she came in.” Why? | It was a secret | It was heavy | It was torn | It was hers
  “Her hands shook as she went on stage.” How did she feel? | nervous | bored | cold-hearted | sleepy
  “The plate was empty, and the dog licked its lips.” Who ate the pie? | the dog | the cook | the cat | nobody
  “Dad looked at the bill and sat down.” What was it like? | very high | very low | torn | missing
  “Mia smiled, but her eyes were red.” What had she done? | cried | slept | laughed | sung
  “The phone rang. No one moved.” What does that suggest? | They were afraid | They were out | It was broken | They were deaf
reading-exact-words
  “She strode into the room.” How did she walk? | with long, sure steps | on tiptoe | slowly and sadly | backwards
  “He muttered a reply.” How did he speak? | low and unclear | loud and clear | in rhyme | very politely
  “The crowd dispersed.” What did it do? | It broke up | It grew | It sang | It waited
  “An abrupt answer” is … | short and sudden | long and kind | wrong | clever
  “She glared at him.” How did she look? | angrily | kindly | sleepily | secretly
  “The ruins were desolate.” What were they like? | empty and sad | full of people | brand new | brightly lit
  “He conceded that she was right.” What did he do? | He admitted it | He denied it | He forgot it | He sang it
  “The vase was priceless.” What was it worth? | more than money can say | nothing | very little | exactly 10
reading-summaries
  What does a summary leave out? | the details | the main idea | the title | the truth
  “Bees carry pollen, make honey and warn each other.” What is it about? | what bees do | honey | pollen | danger
  “It rained, the tent broke, the food got wet.” Sum it up. | The trip went wrong | It was sunny | They ate well | They bought a tent
  “Ada fell, got up, fell again and won.” What is the main idea? | Don't give up | Don't run | Falling hurts | Winning is easy
  How long should a summary be? | much shorter than the text | as long as the text | longer than the text | one word
  “Lions live in groups. So do wolves and elephants.” Sum it up. | Some animals live in groups | Lions are strong | Wolves howl | Elephants are big
  Which sentence often tells the main idea? | the first of a paragraph | the shortest | any with a number | the one in brackets
  “The mill closed, the shops shut, people left.” What is it about? | a dying town | a new mill | a holiday | a shop
reading-proof
  He is greedy. Which words prove it? | “He took all six cakes” | “He wore a red hat” | “He had a sister” | “He was ten”
  She is brave. Which words prove it? | “She went in alone” | “She was tall” | “She liked tea” | “She had a map”
  The house is old. Which words prove it? | “built in 1702” | “a blue door” | “three rooms” | “near the sea”
  It is winter. Which words prove it? | “ice on the pond” | “a green bench” | “a long road” | “two dogs”
  He is lying. Which words prove it? | “He would not look at her” | “He was early” | “He ate soup” | “He sat down”
  They are poor. Which words prove it? | “one coat for two” | “a sunny morning” | “a quiet street” | “a good joke”
  What should stand before and after words from the text? | quotation marks | brackets | nothing | stars
  How long is a good quotation? | a few words | a whole page | one letter | three paragraphs
literature-language-analysis
  “The wind screamed.” Which method is it? | personification | simile | list | rhyme
  “Her voice was like warm honey.” What does it suggest? | It was soft and sweet | It was loud | It was false | It was sad
  “The fog swallowed the town.” What does it suggest? | It was thick and dark | It was thin | It was pretty | It was warm
  “Cold, cold, cold.” Which method is it? | repetition | simile | metaphor | question
  “He crawled to work.” Why “crawled”? | He did not want to go | He was early | He was small | He was happy
  “Eyes like two black stones.” What do they seem? | hard and cold | kind | wet | bright
  What must follow after you name a method? | its effect | its spelling | another method | the page
  “A mountain of paper.” What does the writer do? | exaggerates | asks | compares with “like” | rhymes
literature-structure
  A story starts in the middle of a chase. Why? | to grip the reader | to save paper | to explain the past | to calm us
  The writer moves from the city to one window. What is that? | zooming in | a flashback | a summary | a rhyme
  The last line repeats the first. What is that? | a circular structure | a cliffhanger | a list | a subplot
  “Ten years earlier …” What begins here? | a flashback | an ending | a speech | a list
  A one-line paragraph stands alone. What does it do? | It stands out | It hides | It slows the plot | It rhymes
  The writer hides the killer's name to the end. What does that build? | tension | rhyme | humour | calm
  What does a question about structure ask for? | the order and why | single words | spelling | the author's life
  “Meanwhile, at the harbour …” What changes? | the place | the narrator | the tense | nothing
literature-comparison
  Which word shows a difference? | whereas | similarly | also | both
  Which word shows a likeness? | similarly | however | unlike | although
  Text A loves the sea, Text B fears it. What differs? | the view | the topic | the length | the weather
  Both texts are about war. What do they share? | the topic | the view | the ending | the author
  What should a comparison do with two texts? | weave them together | tell one, then the other | use only the first | retell both
  “On the other hand” brings in … | a contrast | an example | a result | a name
  One writer is angry, the other amused. What differs? | the tone | the genre | the subject | the spelling
  What must you quote from when you compare? | both texts | only Text A | only Text B | neither
verbal-word-rules
  snail → nail, stone → tone, clock → ? | lock | cloc | look | click
  draw → ward, smart → trams, star → ? | rats | tars | arts | stars
  hat → that, in → tin, old → ? | told | cold | olds | bold
  cat → cats, dog → dogs, pen → ? | pens | pan | open | pent
  pin → pine, cub → cube, hop → ? | hope | hops | shop | hoop
  plate → late, flame → lame, price → ? | rice | pric | pride | ice
  now → won, pot → top, net → ? | ten | nest | tent | not
  bread → bead, black → back, friend → ? | fiend | fried | rend | find
`;
