import { pick } from "../../../src/core/random.ts";
import type { Level, MadeQuestion, Random } from "../types.ts";
import { termOf } from "../ways.ts";
import { type Lesson, writtenAnswer } from "./facts.ts";

interface Dispute {
  claim: string;
  agree: string;
  disagree: string;
  belief: string;
  verdict: string;
  /** Well-known arguments for the claim and against it, as statements: see `findWay`. */
  supports: string;
  opposes: string;
  /** Ways of saying what nobody holds: such a sentence earns nothing. */
  wrong: string;
}

const DISPUTES: readonly Dispute[] = [
  {
    claim: "It is always wrong to tell a lie.",
    agree:
      "Some people agree, because a lie destroys trust and nobody can plan a life on false words.",
    disagree: "However, others disagree, because a lie can protect somebody who is in danger.",
    belief: "Many Christians and Jews point to the commandment not to bear false witness.",
    verdict: "Overall, I think that lying is wrong in daily life, but saving a life matters more.",
    supports: termOf([
      "~@no/break/destroy/damage + trust",
      "~cant/cannot/couldnt/nobody/never/wont/stop believe",
      "find out + hurt/worse/upset/angry",
      "lie/once/start/one more/another/ten/big",
      "lie lead/need/grow/turn",
      "false_witness/false_testimony/right_speech/trustworthy",
      "bible/commandment/god/quran/torah/buddha/religion/jesus/islam/christian forbid/against/not/never/without lie/deceive",
      "truth/honest/honesty + highest/important/best/paradise/heaven/better/duty/free",
      "lie + sin/suffer/harm/hurt",
      "deserve/right/need/cant/decide/decision/choice + truth/know",
    ]),
    opposes: termOf([
      "save/protect + life/people/someone/friend/person/them/jew/feelings/family/lives",
      "hide + jew/family/nazi/soldier/people/friend/refugee",
      "murderer/killer/nazi/robber/soldier + friend/where/ask",
      "white/kind/harmless/small lie",
      "~not/without/dont/spare/avoid/nobody/noone/stop hurt/upset",
      "hurt/spare someones/peoples/their/her/his/your feelings",
      "ask/say/like/love/tell/pretend + jumper/present/drawing/haircut/dress/cooking/hat/picture/cake",
      "surprise_party/santa/father_christmas/tooth_fairy",
      "doctor/nurse + lie/truth/patient",
      "truth/lie + dying/patient",
      "utilitarian",
      "more happy/happiness",
      "happier",
      "kinder/kind than truth",
      "danger/dangerous",
    ]),
    wrong: termOf([
      "go_to prison truth",
      "good for teeth",
      "must/have_to/should lie more/every/always/church",
      "told followers/people lie",
      "punish you truth",
      "lie make/makes trust",
      "truth never helped",
      "everybody/all tell lies morning",
      "lying on_a/on_friday good",
    ]),
  },
  {
    claim: "Rich people have a duty to give to the poor.",
    agree: "Some people agree, because wealth often depends on luck and on the work of others.",
    disagree:
      "However, others say that giving should be a free choice, because a forced gift is not generous.",
    belief: "For Muslims zakat is one of the Five Pillars, so giving is a duty.",
    verdict:
      "Overall, I think there is a duty, because a little from the rich can change a poor person's life.",
    supports: termOf([
      "more than/money_than + need/spend/use",
      "~nobody/dont/doesnt/noone need five/all/that/another/yacht/car/mansion/so_much/much",
      "too_much/spare/extra money",
      "little/bit/pound + feed/change/help/save",
      "feed/help/save + family/child/life/hungry",
      "lucky/luck/born/inherit/inheritance",
      "rich/money without/thanks/off/from/because other/worker/us/help",
      "owe/pay/put/give back",
      "fair/equal/unfair/selfish/greedy + share/money/have/give/some/keep",
      "~not/isnt fair",
      "others/some/people hungry/starve",
      "~no/without/cant_afford breakfast/food/home/shoes/heating/eat/clothes",
      "zakat/tithe/langar/dana/tzedakah/sadaqah/needle/camel/samaritan",
      "sell/give everything/all/had/have",
      "jesus/bible/christian + poor/sell/share/charity",
      "love/treat neighbour",
      "god/allah + belong/lend/give + money/wealth/everything",
    ]),
    opposes: termOf([
      "work/earn/graft + hard/money/own/penny/wage",
      "~not/cant/shouldnt take money/away/it",
      "own/their money + choose/choice/do/decide/want/up_to/keep/their_own/belong",
      "it is/theirs/his/hers own/theirs",
      "choice/choose/free/force/heart/must + give/generous/kind/gift/kindness",
      "~not/isnt/no kindness/generous/generosity/gift",
      "government/state/tax/council/charities + job/help/should/look_after/pay/already/duty",
      "~stop/not/lazy/wont + work/job/try/effort/themselves",
      "depend/rely on/people",
      "waste/drugs/alcohol",
      "teach/show/school/training + fish/job/work/better/themselves/them",
    ]),
    wrong: termOf([
      "poor give/pay rich/them",
      "duty of_the_poor/of_poor",
      "rich take/taking from",
      "rich not have_enough",
      "poor too/far rich",
      "get_into heaven",
    ]),
  },
  {
    claim: "People should not eat animals.",
    agree:
      "Some people agree, because animals can feel pain and most of us could live without meat.",
    disagree:
      "However, others disagree, because people have always eaten meat and some have little else.",
    belief: "Many Hindus and Buddhists avoid meat because of ahimsa, the wish to do no harm.",
    verdict:
      "Overall, I think that people should eat less meat, because both arguments have some truth.",
    supports: termOf([
      "feel/suffer/have pain/feelings/fear/like_us",
      "cruel/cruelty/suffer",
      "wrong/mean/unkind/unfair/murder/hate kill",
      "methane/climate/environment/planet/greenhouse/rainforest/forest/water + cow/meat/farm/bad/cut/save/produce/graze/use",
      "protein/live/eat/healthy + bean/vegetable/plant/without_meat/instead/nuts/lentil/tofu",
      "ahimsa/dont_kill/not_kill/non_violence/nonviolence/reincarnation/reborn",
      "~not/no/dont/avoid/never/without/doesnt harm/hurt/kill/squash",
      "cow/animal holy/sacred",
      "clever/friendly/loving + dog/pig/pet/cow",
      "dog/pet/cat/hamster + pig/cow/eat/lamb",
      "animal/they have right",
      "factory_farm/cage/conditions/slaughter",
      "~nobody/noone ask pig/cow/them/lamb/chicken",
      "want/right to live",
    ]),
    opposes: termOf([
      "meat/it/fish/food/need/have/contain/give/get protein/iron/vitamin/nutrient/b12/strong/energy/healthy",
      "people/human/we/ancestor/caveman/cavemen/always always/natural/evolve/stone_age/thousands/ages/teeth/hunt + eat/hunt/meat",
      "natural/nature",
      "god/genesis/bible/he give/put/make/let/allow + animal/rule/eat/food/dominion/meat",
      "~nothing_else/nothing/little else/eat/tea/grow/graze",
      "~cant/cannot/doesnt/wont/dont/nothing grow/farm crop/vegetable/much/wheat/there/else/plant",
      "vegetable/plant/crop cant/dont/wont/doesnt grow",
      "~taste/delicious/yummy/love/enjoy + meat/good/burger/bacon/nice/steak/lamb/chicken",
      "farmer/job/farm + lose/work/gone/money/living/depend/close",
      "happy/good/lovely/nice life",
      "share/eid/sacrifice/festival + meat/poor/family",
      "treat/kill/kept well/kindly/humane/quick/painless",
      "tradition/culture/roast",
    ]),
    wrong: termOf([
      "animals/they like/want eaten/killed",
      "~no/not feel pain",
      "doesnt_hurt/not_hurt them/animals",
      "good_to hurt",
      "hindu/muslim/jews/buddhists must/have_to eat",
      "christian not allowed",
      "people get/might eaten",
    ]),
  },
  {
    claim: "A good person does not need a religion.",
    agree: "Some people agree, because kindness and reason are enough to tell right from wrong.",
    disagree:
      "However, others disagree, because faith gives them strength to do what is right when it is hard.",
    belief:
      "Humanists say that we can be good without religion, while many religious people see God as the source of goodness.",
    verdict:
      "Overall, I think that people can be good in both ways, because what counts is what they do.",
    supports: termOf([
      "~without/not/never/no/doesnt/dont/didnt/isnt/hasnt + church/god/pray/believe/religion/religious/mosque + kind/honest/help/nice/generous/lend/give/charity/love/save/good_deeds/look_after",
      "atheist/humanist/agnostic/non_religious/non_believer give/help/kind/charity/look_after/reason/work_out/think/care/love/save/live/moral/know",
      "reason/conscience/empathy/brain/heart/feelings/parents/upbringing/brought_up/common_sense/golden_rule + right/wrong/good/know/other/think/kind/treat/tell/hurt",
      "doctor/nurse/friend/neighbour/people/everyone + help/save/kind + whatever/no_matter/any/all",
      "religious/believer/priest/vicar/church people/person/some/also + bad/war/kill/steal/hurt/cruel/wrong/selfish/horrible",
      "know/tell/understand right wrong",
      "treat/love/help/care/think_about/think_of + others/neighbour",
      "born/born_with good/kind",
    ]),
    opposes: termOf([
      "religion/god/bible/commandment/church/quran/jesus/prayer/praying/belief/allah/spirit/it rule/guide/teach/help/remind/show/give/make/strength/support/tell/encourage/inspire/keep + good/right/wrong/kind/behave/people/them/him/you/way/reason/strength/love/charity/better",
      "rule/guidance/strength/comfort/hope + religion/god/when/hard/people/need/to/give",
      "something/someone bigger/higher/hold_on/believe_in",
      "pray/prayer/fast keep/help/stop/remind/away/calm",
      "change/turn + life/around + god/jesus/faith",
      "seva/zakat/langar + help/duty/other/give/without/means",
      "have_to/must/duty give/help + charity/poor/other/people",
      "make_up/make/own own/rules rules",
      "jesus/prophet/guru/buddha/saint + copy/follow/example/model/like",
      "afraid/punish/heaven/hell/judge + god/good/behave/bad",
      "without/no god + rules/everyone/no_reason/anything/wrong",
    ]),
    wrong: termOf([
      "tell/say/taught people/you/us steal/kill/hate/lie",
      "no_religious person",
      "commandments you_must kill/lie",
      "humanist/atheist pray/church/god_wants/god_will",
      "atheists believe_that_god",
      "christian/christians no_god",
      "not allowed religion",
      "bad person does_need",
      "good/bad person because he_is",
    ]),
  },
  {
    claim: "Wrongdoers should always be forgiven.",
    agree: "Some people agree, because forgiving ends hatred and lets both sides begin again.",
    disagree:
      "However, others disagree, because victims need justice and must not be pushed to forgive.",
    belief: "In the Bible Jesus tells his followers to forgive again and again.",
    verdict:
      "Overall, I think that forgiveness is good but must be free, because only the victim can give it.",
    supports: termOf([
      "everyone/everybody/we/people/all/anyone/nobody make/do/is/perfect mistake/wrong/perfect",
      "second/another/new/fresh/last chance/start/go",
      "move_on/let_go/heal/feel_better/inner_peace/begin_again/start_again",
      "~stop/end/less/no/without/get_rid/not anger/angry/hate/hatred/revenge/fight/bitter/bitterness/feud/war/violence/bloodbath",
      "grudge/anger/hate/bitterness/hatred/revenge + hurt/carry/tire/heavy/brick/coal/burn/poison/eat/hold/worse/never/destroy",
      "jesus/god/allah/prophet/bible/quran/christian/christianity/islam/buddha/muslim/jesus_said forgive/forgiveness/merciful/mercy",
      "seventy/prodigal/turn_the_other_cheek/other_cheek/tutu/mandela",
      "people/they/he/person/wrongdoer/criminal can/could/might/may/will change/better/improve/regret",
      "peace/friend + forgive/again/make/bring",
    ]),
    opposes: termOf([
      "~do/hurt/steal/commit/kill/happen it/someone/crime/again again/more",
      "~not/never/wont/dont/doesnt learn/stop/change/mean/realise",
      "victim/family/justice + suffer/hurt/deserve/need/punish/owe/expect/murder/first/unfair/fair/feel/decide/important/lose",
      "lord_prayer/forgive_us",
      "make_up/pay_for/pay_back/put_right/repair + do/damage/it/what",
      "weak/soft/easy/strength + forgive/people_off/off",
      "~not/isnt/wouldnt/un fair/right/unfair + on/to/victim/for",
      "murder/murderer/killer/rape/abuse/terrorist/terrible/serious/some/worst + not/cant/never/too/so/couldnt/hard/impossible/shouldnt + forgive/bad",
      "~not/isnt/arent/never/dont/doesnt/wasnt sorry/regret/apologise/apologize/remorse",
      "punish/prison/jail/consequence/justice + protect/safe/learn/lesson/deserve/everyone/must/still/send/need",
      "get_away/let_off/away_with",
      "~not/doesnt matter",
      "~force/order/make/push/owe/expect/tell + forgive/victim/anyone",
      "hurt/rob/kill/attack/hit my/your/someones/nan/brother/family/sister/mum",
    ]),
    wrong: termOf([
      "forgiving only/is/a crime",
      "forgave nobody/anybody",
      "never_forgave",
      "hate best/good",
      "thief/steals prize",
      "forgive their_victims/victims",
      "victim say_sorry/should_say",
      "victims have/has upset",
      "reward next/wrongdoer",
      "jesus punish/never",
      "revenge is/same",
      "love/loves revenge",
      "before he_steals",
    ]),
  },
];

const DISPUTE_LESSON: Lesson = {
  hint: "Imagine two fair-minded people who disagree. What would each say first?",
  method: "Write one argument for each side before you decide.",
  rule: "Both sides first, then your own view with a reason.",
  ruleId: "both-sides-then-your-view",
  concept:
    "You understand a question when you can put the other side's case so well that they would agree with your words.",
  visual: {
    kind: "cycle",
    params: { linear: true, stages: ["For", "Against", "Teaching", "Your view"] },
  },
  exam: {
    archetype: "Evaluate this statement",
    trap: "Giving only your own opinion.",
    check: "Is there an argument for each side, a teaching and a conclusion with a reason?",
    marks: 12,
    commandWord: "Evaluate",
    earns: ["arguments for both sides", "teachings that support them", "a reasoned conclusion"],
  },
};

/* Words that show how an answer argues: see `findWay`. */
const OTHER_SIDE = termOf([
  "~however/but/although/though/whereas/against/disagree/still/yet/while/unless/then_again/mind_you/except/even_if/only",
  "~other/one hand/side/people/view",
  "~others/another/would/might say/argue/think/reply",
]);
const BELIEF =
  "~christian/christianity/catholic/bible/jesus/gospel/genesis/samaritan/pope/vicar/priest/archbishop/muslim/islam/islamic/allah/quran/prophet/mosque/imam/eid/zakat/jew/jewish/torah/judaism/rabbi/kosher/halal/commandment/hindu/hinduism/gita/bhagavad/vedas/ahimsa/karma/gandhi/buddhist/buddhism/buddha/sikh/sikhism/gurdwara/langar/guru/nanak/jain/jainism/mahavira/parsi/zoroastrian/zoroastrianism/zarathustra/zoroaster/humanist/humanism/atheist/utilitarian/libertarian/kant/mandela/quaker/vegan/god/prayer/holy_book/church";
const CONCLUSION = termOf([
  "~overall/conclusion/conclude/balance/therefore/so/opinion/verdict",
  "~i/id/im/ill/ive/my agree/disagree/think/say/side/view/opinion/conclusion/answer/stop/keep/feel/forgive/always/on/with/come",
  "~in_the_end/all_in_all",
]);
/** Whoever argues sets one thing against another. */
const CONTRAST = termOf([
  "~however/although/though/whereas/against/disagree/still/yet/unless/then_again/mind_you/even_if/but",
  "~other/one hand/side",
  "~others/would/might say/argue/think/reply",
]);

export function bothSides(level: Level, random: Random): MadeQuestion {
  const { claim, agree, disagree, belief, verdict, supports, opposes, wrong } = pick(
    DISPUTES,
    random,
  );
  const asks = [
    "Give one argument for and one against.",
    "Give one argument for and one against, and refer to a religion or worldview.",
    "Give arguments for both sides, refer to a religion or worldview, and reach a conclusion.",
  ];
  const points = [
    {
      label: "Gives a reason",
      says: "Support an argument with a reason: use “because” or “so”.",
      detect: { kind: "thought", terms: [supports, opposes], min: 6, says: CONTRAST },
    },
    {
      label: "Puts the other side as well",
      says: "Put the other side too. Begin with “However” or “On the other hand”.",
      detect: { kind: "meaning", terms: [OTHER_SIDE], isForm: true },
    },
    {
      label: "Refers to a religion or worldview",
      says: "Name a religion or worldview and say what it teaches about this.",
      detect: { kind: "meaning", terms: [BELIEF], isForm: true },
    },
    {
      label: "Reaches a conclusion",
      says: "End with your own view: “Overall, I think … because …”",
      detect: { kind: "meaning", terms: [CONCLUSION], isForm: true },
    },
  ].slice(0, 2 + level);
  const model = [agree, disagree, belief, verdict].slice(0, 2 + level).join(" ");
  return writtenAnswer(
    {
      question: `“${claim}”\n${asks[level]}`,
      points,
      model,
      minWords: [20, 30, 45][level] as number,
      maxWords: [120, 160, 250][level] as number,
      wrong,
    },
    "Be fair to both sides. There is more than one good answer.",
    DISPUTE_LESSON,
  );
}
