import type { TermFrame } from "../nameTerm.ts";
import { termTable } from "./termTable.ts";

export const GENRES = termTable(`
  0 a fable | a short story, often with animals, that teaches a lesson | It says something true about people without naming them.
    A vain crow lost her cheese to a clever fox.
    The slow tortoise beat the sleepy hare.
    The ant worked all summer. The cricket sang.
    The mouse freed the lion who once spared her.
  0 a detective story | a story in which a crime is solved step by step | It lets the reader hunt for clues as well.
    The muddy footprint did not fit the butler.
    “One of you is lying,” said Inspector Rao.
    Every guest had a reason to rob Lord Bly.
    The safe was empty, but the lock was whole.
  0 science fiction | a story built on science or machines that do not exist yet | It asks what we would do if we could.
    The shuttle docked on Titan two hours late.
    Our robot had begun to dream.
    In 2400, school trips went to Saturn.
    She printed a new heart before breakfast.
  0 a ghost story | a story in which the dead do not rest | It lets the reader feel fear in a safe place.
    The chair rocked, but nobody sat in it.
    He died here in 1802, and he was still cross.
    A cold hand closed the door. No one was there.
    The dead girl's song came from the attic.
  1 a myth | an ancient story of gods that explains the world | It gives a reason for what people could not explain.
    Thunder is the sound of Thor's hammer.
    She opened the jar, and every evil flew out.
    The goddess wept, and so winter came.
    The Sun god let his son drive the chariot.
  1 historical fiction | an invented story that is set in a real past | It lets the reader live in another time.
    London, 1666: Tom smelled smoke in the lane.
    The Roman guard hid the boy under his cloak.
    In the trench, Alfie wrote to his sister.
    The plague had reached our village by May.
  2 a dystopia [science fiction] | a story of a society that has gone badly wrong | It warns of where we could be going.
    Books were burned on Tuesdays, by law.
    Each child got a number, never a name.
    The Leader's voice woke everyone at five.
    Smiling without a permit cost a week's water.
  2 a parody [ghost story, detective story, science fiction] | a story that copies a style to make fun of it | It shows which tricks a style always uses.
    Sherlock Bones sniffed the clue, then ate it.
    The vampire hated blood, so he ordered soup.
    The space captain had forgotten to fill up.
    The ghost said “Boo”, then “Sorry”.
`);

export const GENRES_FRAME: TermFrame = {
  kind: "kind of story",
  concept:
    "A kind of story is a promise: readers know what to hope for, and writers can surprise them.",
  trap: "Judging by one word, such as “ship” or “king”.",
  check: "What would you expect on the next page?",
};

export const CHARACTER_TOOLS = termTable(`
  0 speech | what a character says, and how | It lets people give themselves away.
    “Hurry up, you fools!” she snapped.
    “I … I did not mean to,” he stammered.
    “Sit,” said Gran, “and not a word.”
    “Mine is bigger, of course,” said Rex.
  0 appearance | what a character looks like | It hints at a life before the story.
    His coat was patched, but his shoes shone.
    She had ink on every finger.
    A scar ran from his ear to his chin.
    Her hair was tied so tight that it shone.
  0 an action | what a character does | It proves what words only claim.
    He gave his last biscuit to the dog.
    She slipped the change into her own pocket.
    He checked the lock three times.
    She tore up the letter without reading it.
  0 a thought | what goes on in a character's head | It shows what nobody else in the story knows.
    What if they laugh? Better to stay quiet.
    He wondered whether she had ever liked him.
    Just one more day, she told herself.
    If only I were taller, he thought.
  1 a reaction of others | how other people behave towards a character | It shows a person in a mirror.
    The room fell silent when he came in.
    Children ran to meet her at the gate.
    Even the dog hid when Mr Pike came home.
    Nobody saved her a seat.
  1 a setting | the room and the things that a character lives with | It speaks when the owner is out.
    Her desk was bare but for one sharp pencil.
    His kitchen smelled of cats and old soup.
    On the wall hung forty clocks, all wrong.
    Dust lay on every book but one.
  2 direct telling | the narrator saying outright what somebody is like | It is quick, but it leaves the reader nothing to find.
    She was a proud and lonely woman.
    Mr Lane was kind, but he was a coward.
    Of the two, Ida was the clever one.
    He was mean, and that was that.
  2 a telling name | a name that hints at what somebody is like | It tells the reader at once what to expect.
    Our landlord was called Mr Grabb.
    The name of our teacher was Miss Honey.
    The judge was a man named Stone.
    The runner was called Tom Swift.
`);

export const CHARACTERS_FRAME: TermFrame = {
  kind: "way to show a character",
  concept: "Readers believe what they find out for themselves more than what they are told.",
  trap: "Writing only what somebody is like, and not how the writer shows it.",
  check: "Have you quoted the words that show it?",
};

export const PLOT = termTable(`
  0 exposition | the part that shows who, where and when | It gives the reader a floor to stand on.
    We meet Ana, her village and its dry well.
    First we learn who lives in the lighthouse.
    It opens with an ordinary day at the mill.
    Chapter 1 shows the family at breakfast.
  0 a conflict | the struggle that drives a story | Without it there is no reason to read on.
    Two brothers want the same throne.
    He must choose: his friend or the truth.
    She wants to sing, and her father forbids it.
    The village needs water that the mine uses up.
  0 a climax [conflict] | the moment of the greatest tension | Everything before it leads here.
    At last hero and dragon stand face to face.
    Ten seconds are left, and she cuts a wire.
    In court, he finally shouts out the truth.
    The rivals fight on the roof in the storm.
  0 a resolution | the part in which the loose ends are tied up | It lets the reader breathe again.
    The thief is caught, and the ring comes home.
    They make peace and rebuild the mill.
    The lost son is back, and the table is full.
    With the war over, the farm is planted again.
  1 a flashback | a scene from an earlier time | It shows why somebody has become what they are.
    In prison, she remembers her wedding day.
    The smell takes him back to the war.
    A photo leads us to a summer long ago.
    Then we see him at six, in a dark cupboard.
  1 a cliffhanger | an ending that stops at the most exciting moment | It makes the reader turn the page.
    The rope snaps. End of chapter.
    The door opens, and the episode stops.
    “It was you!” she cries. To be continued.
    He turns the last card over … and we wait.
  1 foreshadowing | an early hint of what is to come | It makes the end feel as if it had to come.
    On page 1 a crow sits on the bride's chair.
    “Never swim there,” says Gran on day one.
    He jokes that the old bridge won't last.
    Early on we see a loose stair, and forget it.
  2 a plot twist [climax, resolution] | a sudden turn that changes what we believed | It sends the reader back to look for the clues.
    The kind nurse turns out to be the spy.
    The voice on the phone was his own.
    The ghost, we learn, is the narrator.
    The poor cousin owned the house all along.
  2 a subplot [conflict] | a smaller story beside the main one | It mirrors the main story, or gives us a rest from it.
    While the king fights, his cook falls in love.
    Beside the murder, two maids plan a bakery.
    Between battles, we follow a lost dog.
    As the trial goes on, the clerk learns to swim.
  2 a circular ending [resolution] | an ending that returns to the beginning | It shows what has changed, and what has not.
    The last line repeats the first.
    He is back on the bench where it all began.
    The book starts and ends with the same bell.
`);

export const PLOT_FRAME: TermFrame = {
  kind: "part of a plot",
  concept: "A plot is more than what happens. It is the order in which we find out.",
  trap: "Retelling the story when the question asks how it is built.",
  check: "Have you said why it stands here, and not earlier or later?",
};

export const VERSE_FORMS = termTable(`
  0 a haiku | a poem of three lines with 5, 7 and 5 syllables | It holds one moment still.
    Three lines, 17 syllables, one frog
    Rain taps on the roof. / A cat looks up from her sleep, / then goes back to dreams.
    A moment by a pond, in 5, 7 and 5 syllables
    A Japanese poem that fits on a stamp
  0 a limerick | a funny poem of five lines that rhymes AABBA | Its bouncing beat leads up to a joke.
    There was an old man with a beard …
    There was a young lady of Kent …
    Five silly lines about a man from Peru
    Five lines, rhymed AABBA, with a joke at the end
  0 a sonnet | a poem of 14 lines, often about love | It builds up a thought and turns it round.
    14 lines that compare a friend to summer
    14 lines that end with a rhyming couplet
    Eight lines ask, and six lines answer.
    Shakespeare wrote 154 of them, mostly on love.
  0 an acrostic | a poem whose first letters spell a word | It hides its subject in plain sight.
    Its lines begin with C, A and T.
    Read down the first letters: HOPE.
    Each line starts with a letter of MOTHER.
    A poem on winter that spells ICE at its edge
  1 a ballad | a song-like poem that tells a story in short verses | It was made to be sung and remembered.
    Short verses that tell how a ship went down
    A sung tale of two lovers and a murder
    Four-line verses about Robin Hood's last fight
  1 an ode | a poem that praises something | It makes the reader look at a thing with wonder.
    A poem that praises a nightingale
    Lines that admire an old pair of socks
    A solemn song of praise to the west wind
  2 an elegy | a poem that mourns somebody who has died | It gives grief a shape.
    A poem that mourns a drowned friend
    Lines written at the grave of a soldier
    Verses in memory of a dead king
  2 an epic [ballad] | a very long poem about the deeds of heroes | It tells a people where it comes from.
    The Ramayana, in 24,000 verses
    Homer's long poem on the voyage of Odysseus
    Thousands of lines on a hero who kills monsters
  2 a villanelle | a poem of 19 lines in which two lines keep coming back | The returning lines sound like a thought that won't go away.
    19 lines in which two lines keep returning
    Its first line comes back as lines 6, 12 and 18.
    Two lines take turns to end each verse of three.
`);

export const VERSE_FRAME: TermFrame = {
  kind: "form of poem",
  concept:
    "A form is a set of rules that a poet chooses. Where the poet breaks them, look closely.",
  trap: "Naming the form and not saying what it is good for.",
  check: "Count the lines, and listen for what comes back.",
};
