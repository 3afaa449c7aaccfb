import { pick } from "../../../../src/core/random.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { termOf } from "../../ways.ts";
import { point } from "../forms.ts";
import { nameTerm, type TermFrame } from "../nameTerm.ts";
import { examWriting } from "./examWriting.ts";
import { READINGS } from "./readings.ts";

const READINGS_FRAME: TermFrame = {
  kind: "critical reading",
  concept:
    "No reading sees everything. Each asks its own question, and a good essay lets several of them meet.",
  trap: "Listing theories instead of using one to see something new in the text.",
  check: "Could you have made this point without the theory? Then sharpen it.",
};

/**
 * Statements about literature that are there to be argued with, with a good answer to each, thoughts that go into the
 * matter, and what nobody holds who has understood it.
 */
const CRITICAL_CLAIMS: readonly (readonly [
  claim: string,
  model: string,
  thoughts: readonly string[],
  wrong: string,
])[] = [
  [
    "“A poem means whatever its reader wants it to mean.”",
    "At first sight this claim is attractive, because every reader brings a different life to the page. A Marxist critic, for example, notices the servants whom others overlook. However, a text also sets limits: it gives evidence, and not every reading can be supported by it. The claim is therefore only partly true. What matters is whether an interpretation makes us see more of the text than we saw before, and whether it can be defended with the words on the page.",
    [
      "~reader/you/we/i/everyone/people + bring/see/hear/find own/different/experience/memory/life/something/new",
      "~limit/fence/evidence/prove/support/anything/everything/nothing/wrong + mean/reading/word/text/poem/interpretation/reader/it",
      "~word/text/page/poem push/pushes back/resist/limits/control",
      "~reader complete/finish/make/create poem/meaning",
      "~poem/text/word/line not/isnt/cant/cannot about/mean/empty/blank",
      "~poet/author/writer + intend/mean/meant/want/control/decide/dead/say",
      "~context/history/interpretation/ambiguity/ambiguous",
      "~mean/read different/something/whatever/anything/else",
    ],
    termOf([
      "only the_author/the_poet know/knows",
      "nobody understand old",
      "all_opinions_are_equal",
    ]),
  ],
  [
    "“We should not read the books of authors who behaved badly.”",
    "There is some sense in this claim. Whoever buys a new book gives money to its author, and I would not reward a living writer for cruelty. However, a book is not the same as the person who wrote it. Dickens treated his wife badly, and still “Oliver Twist” made thousands of readers care about poor children. If we threw such books away, we would lose what they teach us. I therefore disagree: we should read them, and know who wrote them.",
    [
      "~author/person/man/writer/living/life/he/crime + work/book/poem/novel/text/writing/page/sentence & separate/same/different/belong/still/good/judge/not",
      "~separate/divorce/split author/work/art/artist/paying",
      "~buy/pay/money/royalties/reward + living/author/him/her/them/alive/book",
      "~refuse/stop/ban/hide/burn/throw/lose/miss/leave/shut/give_up/remove + book/read/reading/poem/him/hole/shelf/literature/shakespeare/story/novel/writing",
      "~read/reading/read_him/read_them + critical/context/still/anyway/different/careful/open_eyes/force/judge/reason/prejudice/know",
      "~saint/perfect/angel/nobody & shelf/book/read/empty/author/library",
      "~still/yet good/great/best/brilliant/beautiful/important book/poem/novel/thing/work/story",
      "~learn/teach/taught + from/us/readers & book/author/mistake",
    ],
    termOf([
      "we/you cant/cannot go_on/trip",
      "should_be_less/vocabulary/on_their_phones",
      "bread_and_water",
      "always punished",
    ]),
  ],
  [
    "“The life of an author has nothing to do with the work.”",
    "The claim is half true. The New Critics looked only at the words on the page, and a good poem must be able to stand without a biography. However, Wilfred Owen had been a soldier, and knowing this makes his anger in “Dulce et Decorum Est” harder to ignore. The life does not tell us what the poem means, but it can explain where it comes from. “Nothing” is therefore too strong a word: the life is one useful piece of evidence among others.",
    [
      "~know/knew/knowing/find_out/found_out/learn/ignore/forget/without/realise + life/biography/author/he/she/him/her/war/soldier/illness/seeing/cv/father/childhood/death/trench/background/who & read/poem/book/work/novel/text/understand/explain/mean/different/line/word/anger/story/scene/hits",
      "~life/biography/author/background/context/experience/illness/who + important/shape/explain/help/add/matter/change/influence/affect/understand/useful/enough/decide/inspire/come_from/reflect",
      "~poem/work/text/book/novel/meaning/reader + stand/alone/itself/diary/letter/without/belong/reader/own_right",
      "~intentional_fallacy/death_of_the_author/new_critics",
    ],
    termOf(["book only/gets famous/died/dead", "publishers/price", "false_name"]),
  ],
  [
    "“Great literature is always about conflict.”",
    "I agree to a large extent. In “Macbeth” there are battles, but the greatest conflict is inside one man, between his ambition and his conscience. Without it there would be no play. However, the word “always” goes too far. Wordsworth's “Daffodils” is a poem about joy and memory, and nobody fights in it. Conflict drives most plots, but great poems can live without one.",
    [
      "~conflict/fight/battle/feud/struggle/ambition/argument/tension/duel/clash/rivalry/quarrel + between/inside/against/drive/without/take_out/heart/about/need & macbeth/hamlet/romeo/play/novel/poem/character/plot/story/book/eyre/text/literature/families",
      "~no/without/hardly/not/nobody/never/find conflict/fight/fights/battle/quarrel/raise",
      "~poem/sonnet/ode/haiku/daffodils/text/book + peace/joy/love/beauty/nature/memory/calm/quiet/happiness/celebrate",
      "~always/every too/wrong/far/strong/not",
    ],
    termOf(["soldiers_on_opposite", "invented conflict", "world_war began", "sold"]),
  ],
  [
    "“Popular books cannot be great literature.”",
    "I disagree with this claim. Dickens was the most popular writer of his time, and today “Great Expectations” is still studied in schools. It is true that many bestsellers are forgotten after a year, because they only repeat what readers already like. However, that is a fault of those books and not of their sales. A Marxist critic would also ask who decides what is great. Popularity proves nothing either way.",
    [
      "~popular/popularity/bestseller/famous/sold/sell/sales/million/crowd/chart/queue/read_by + great/greatness/study/taught/studied/quality/good/bad/classic/literature/prove/proof/forgotten/still/clever/deep/university/depth/mean",
      "~great/greatness/classic/study/taught/studied/literature/quality + popular/bestseller/everyone/million/sold/sales/crowd/love",
      "~dickens/shakespeare/austen/orwell + popular/sold/crowd/queue/love/million/bestseller/everyone/laugh",
      "~test/survive/last time/years/century/centuries",
    ],
    termOf(["most_popular_book is/of", "if_they_were then", "favourite_is"]),
  ],
  [
    "“A translation is a new book by a second author.”",
    "This claim is partly true. A translator has to choose every word, and two translations of Homer's “Odyssey” can sound as if they came from different centuries. Jokes and rhymes have to be invented again. However, the story, the characters and the ideas are still Homer's, and no translator is free to change the ending. I would therefore call a translator a musician who plays another person's song, and not a second author.",
    [
      "~translator/translation/translate/version/they/somebody/one choose/choice/change/decide/alter/rewrite/invent/interpret/create/recreate/lose/keep/pick/sound",
      "~same/still/original + plot/character/story/idea/author/homer/book/work/kafka/man/image/theirs/his/wizard/song",
      "~word/rhyme/joke/sense/sound/music/rhythm/tone + lose/change/different/new/keep/invent/funnier/sacrifice",
      "~like a/playing/singing musician/pianist/cover/performance/actor/coat/photo/copy/bridge",
      "~copy/copying & more/invent/same",
    ],
    termOf([
      "google/dictionary/apps/app",
      "first one/author died/is_dead",
      "two/three words for",
      "last test",
    ]),
  ],
];

/** Thoughts that nobody has listed count beside an answer to the question "How far do you agree?" */
const VERDICT = termOf([
  "~agree/disagree/extent/exception/halfway/nonsense/rubbish/snobbery",
  "~goes/going/too too_far/strong",
  "~claim/statement/rule/it is/isnt/seems/convincing/true/false/wrong/right",
  "~almost/mostly/half/wholly right/true/wrong",
  "~whos_wrong/whos_right/where_would_it/with_the_statement/with_this/how_it_should",
  "~not_quite/not_always/not_entirely/not_really/not_only/yes_and_no/yes_but/mostly_yes/largely_yes/up_to_a/much_is_true/is_true/thats_just/to_a_point",
  "~id_say/id_call/id_rather/id_argue/id_admit/id_conclude/id_separate/i_would/i_think/i_dont_think/i_dont_have/i_cant/for_me/in_my_view/my_answer/so_for_me/tells_you_nothing/proves_nothing",
]);

export function criticalReadings(level: Level, random: Random): MadeQuestion {
  if (level < 2 || random() < 0.6) return nameTerm(READINGS, READINGS_FRAME, level, random);
  const [claim, model, thoughts, wrong] = pick(CRITICAL_CLAIMS, random);
  return examWriting(
    null,
    {
      question: `${claim} How far do you agree? Refer to a text you have studied or to a critical approach.`,
      model,
      guidance: "State your view, test it against an example, and come to a judgement.",
      minWords: 60,
      maxWords: 400,
      rows: 14,
      wrong,
      criteria: [
        point(
          "judgement",
          "A clear judgement",
          "Say how far you agree, and do not only list both sides.",
          { kind: "thought", terms: [...thoughts], min: 8, says: VERDICT, isNeeded: true },
        ),
        point(
          "other-side",
          "Both sides of the question",
          "Find the strongest point against your own view.",
          {
            kind: "meaning",
            terms: [
              termOf([
                "~however/nevertheless/although/though/yet/whereas/while/but/still/admittedly/despite/sure/okay/just/then_again/mind_you/than/not/only/at_least",
                "~could/might/may/would argue/say",
                "~true/course",
                "other_hand",
                "some/others people/critics/say/argue",
              ]),
            ],
            isForm: true,
          },
        ),
        point(
          "approach",
          "A text or a critical approach",
          "Name a text, an author or a way of reading, and use it.",
          { kind: "named", isNeeded: true },
        ),
        point(
          "argument",
          "A line of argument",
          "Let each sentence follow from the one before.",
          {
            kind: "human",
            why: "The quality of an argument needs a reader who can follow it.",
          },
          2,
        ),
      ],
    },
    {
      ruleId: "critical-argument",
      rule: "Test a claim: say what supports it, what speaks against it, and how far you agree.",
      concept: "A judgement is worth reading when it has met the best argument against it.",
    },
    "Think of one text that proves the claim and of one that does not.",
  );
}
