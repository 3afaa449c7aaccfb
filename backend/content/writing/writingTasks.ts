/** One thing that a prompt asks for, and the ways in which a piece may show it. */
type TaskPart = readonly [what: string, ways: string];

export interface WritingTask {
  /** What the prompt asks for, as the child reads it beside a tick. */
  name: string;
  parts: readonly TaskPart[];
  /** Words that the prompt forbids. */
  without?: string;
  /** The piece begins with these words. */
  start?: string;
  /** A piece of this length has room for detail. */
  words: number;
}

const REASON =
  "~because/becos/becoz/becuz/bcos/coz/cause/cos/since/reason/therefore | ~that's_why | ~so_that";

/** By the prompt's own text. */
export const WRITING_TASKS = new Map<string, WritingTask>([
  [
    "Write about your favourite animal and why you like it.",
    { name: "Says why", parts: [["a reason that begins with “because”", REASON]], words: 40 },
  ],
  [
    "Describe a perfect day out.",
    {
      name: "Takes the reader through the day",
      parts: [
        [
          "when things happen, such as “first” or “after lunch”",
          "first/then/next/after/later/before/finally/morning/afternoon/evening/lunch/when | at_last",
        ],
        [
          "how it feels",
          "~feel/felt/love/fun/happy/excited/laugh/laughed/smile/smiled/enjoy/best/favourite/favorite/tired/warm/delicious/yummy/wonderful/amazing",
        ],
      ],
      words: 40,
    },
  ],
  [
    "Write a short story that starts: 'One morning I woke up and…'",
    {
      name: "Begins with the given words and goes on",
      start: "One morning I woke up and",
      parts: [
        [
          "what happens next, with a word such as “then” or “suddenly”",
          "then/next/suddenly/after/when/but/so/until/later/finally",
        ],
      ],
      words: 40,
    },
  ],
  [
    "Describe your bedroom to someone who has never seen it.",
    {
      name: "Shows where things are",
      parts: [
        [
          "where things stand, such as “next to the window”",
          "next_to | beside/under/above/behind/near/between/corner/opposite/left/right/middle/underneath/below/over | on/by/against/in the/my wall/window/door/bed/floor/shelf/ceiling | in_front",
        ],
        [
          "what things look like",
          "red/blue/green/yellow/pink/purple/orange/black/white/brown/grey/gray/gold/silver/big/small/tiny/huge/round/soft/wooden/striped/stripy/old/new/shiny/fluffy/bright/messy/tidy",
        ],
      ],
      words: 40,
    },
  ],
  [
    "Write a story about discovering a hidden door.",
    {
      name: "Finds the door and goes beyond it",
      parts: [
        ["the door", "~door/doorway/trapdoor/hatch/gate"],
        [
          "what is behind it",
          "~behind/inside/through/opened/open/beyond/stepped/entered/room/tunnel/stairs/passage/led",
        ],
      ],
      words: 80,
    },
  ],
  [
    "Persuade someone to visit your favourite place.",
    {
      name: "Speaks to the reader and gives reasons",
      parts: [
        ["“you”, to speak to the reader", "~you/your/youll/yourself/youre/u/ur"],
        ["a reason", `${REASON} | ~imagine/best/must/should/guarantee`],
      ],
      words: 80,
    },
  ],
  [
    "Describe a storm using all five senses.",
    {
      name: "Uses all five senses",
      parts: [
        [
          "what you see",
          "~see/saw/seen/look/looked/watch/watched/black/dark/grey/gray/bright/flash/lightning/white/purple/shadow/glow/lit",
        ],
        [
          "what you hear",
          "~hear/heard/sound/loud/thunder/roar/howl/boom/crash/bang/rumble/whistle/rattle/crack/noise/scream/drum/growl",
        ],
        ["what you smell", "~smell/smelt/smelled/scent/stink/stench/whiff/nose"],
        ["what you taste", "~taste/tasted/tongue/salt/salty/bitter/sour/lips/mouth/metallic"],
        [
          "what you feel on your skin",
          "~feel/felt/cold/wet/icy/sting/stung/skin/soaked/touch/shiver/freezing/face/cheeks/damp/numb",
        ],
      ],
      words: 80,
    },
  ],
  [
    "Write a diary entry as an explorer who just found something amazing.",
    {
      name: "Sounds like an explorer's diary",
      parts: [
        ["“I”, since a diary speaks for you", "~i/my/we/ive/im"],
        [
          "what you found",
          "~found/find/discovered/discovery/saw/uncovered/spotted/stumbled/unearthed | ~came_across",
        ],
        [
          "how you felt",
          "~feel/felt/excited/amazed/heart/scared/thrilled/proud/believe/nervous/happy/shaking/trembling/gasped/hands/dream/dreaming/breath/tears",
        ],
      ],
      words: 80,
    },
  ],
  [
    "Write an opening paragraph that hooks the reader with tension.",
    {
      name: "Builds tension",
      parts: [
        [
          "a hint that something is wrong",
          "~dark/darkness/silence/silent/shadow/alone/footsteps/creak/creaked/suddenly/locked/watching/watched/late/gone/missing/nobody/empty/blood/knife/warning/hidden/stranger/scratching/whisper/scream/wrong/never/trapped",
        ],
        [
          "what the body does: heart, breath, hands",
          "~heart/breath/breathe/breathing/hands/fingers/shiver/shivered/sweat/froze/frozen/trembling/trembled/shaking/skin/spine/throat/pulse/stomach",
        ],
      ],
      words: 70,
    },
  ],
  [
    "Argue for or against: homework should be banned.",
    {
      name: "Argues with reasons and answers the other side",
      parts: [
        [
          "what you think",
          "~think/believe/opinion/agree/disagree/convinced/view/argue/against/must/clearly | ~should/shouldnt not/be/keep/stay/never/have",
        ],
        [
          "a reason",
          `${REASON} | ~means/leads/result/proves/so/help/let/allow/need/difference/otherwise/if`,
        ],
        [
          "what the other side says, and your answer",
          "~however/although/though/others/critics/opponents/admittedly | ~some_people/some_say/some_might/some_may/some_will/some_argue/some_think/some_believe | ~other_hand/side",
        ],
      ],
      words: 100,
    },
  ],
  [
    "Describe a character's mood without naming the emotion — show it.",
    {
      name: "Shows the mood through what the character does",
      parts: [
        [
          "what the character does, such as a slammed door, a sigh or shaking hands",
          "~kicked/slammed/stamped/threw/thrown/tore/torn/ripped/smashed/stared/whispered/smiled/grinned/skipped/danced/hummed/sang/whistled/sighed/paced/hid/curled/pushed/dragged/hugged/bounced/jumped/hands/hand/fists/fist/shoulders/eyes/jaw/lips/lip/feet/foot/head/breath/tears/tear/face/fingers/voice/chin/knuckles/mouth/cheeks/arms/knees/heart",
        ],
      ],
      without:
        "~happy/sad/angry/scared/afraid/frightened/excited/nervous/worried/jealous/furious/lonely/joyful/miserable/anxious/depressed/cross/upset/proud/ashamed/embarrassed/bored/terrified/happiness/sadness/anger/fear/joy",
      words: 70,
    },
  ],
  [
    "Write a short scene that ends with a twist.",
    {
      name: "Has a turn that changes everything",
      parts: [
        [
          "the turn, with words such as “until”, “only then” or “but it was not”",
          "~until/suddenly/realised/realized/actually/instead/except/unless/turned/nobody/empty/vanished/gone/ghost/mirror/dream/dead | ~who/what/where are/is/was | ~only_then | ~all_along | ~but/yet/then it/he/she/i/they/there/the/nobody/no/his/her",
        ],
      ],
      words: 80,
    },
  ],
]);
