import type { Explained } from "../reasons.ts";

export const WHY_IN_HISTORY: readonly Explained[] = [
  {
    why: "war broke out in Europe in 1914",
    wrong: [
      "hitler/nazi/nazis/poland/jews/pearl_harbour/atom/atomic/napoleon/communism/communist",
      "after_the_second/second_world",
      "versailles/jews",
      "alliance/ally make/keep/bring/create peace/calm/quiet/safe",
      "@no alliance/ally/army/weapon",
      "archduke_declared/archduke_started/archduke_invaded/archduke_attacked/ferdinand_declared/ferdinand_started/ferdinand_invaded/ferdinand_attacked",
      "archduke_shot/archduke_killed/ferdinand_shot/ferdinand_killed/archduke_murdered the/a/king/serbia/someone/president",
      "germany_attacked/germany_invaded austria",
      "belgium_attacked/belgium_invaded/serbia_invaded/france_invaded/britain_invaded/russia_invaded",
      "britain germany/german ally/allies/friend/friends/alliance",
    ],
    verdict:
      "I think the alliances were the most important reason, because without them the war would have stayed a small one.",
    reasons: [
      {
        label: "alliances between the great powers",
        ways: [
          "alliance/ally/allied/pact/entente/treaty/treaties + help/join/protect/defend/support/back/pull/drag/draw/suck/bring/side/fight/everyone/everybody/commit/involved/each_other/chain/spread/had_to/obliged",
          "promise/agree/sworn/swore/deal/sign/blank_cheque + help/protect/fight/defend/support/back/join/stick_up/austria/serbia",
          "blank_cheque",
          "country/countries/power/powers/nation/nations/others/everyone/everybody/russia/germany/france/britain join_in/joined_in/pull/drag/draw/suck/got_involved/dragged/forced_to",
          "friend/friends/team/teams/gang/group/groups/camp/camps/side/sides + help/join/protect/defend/each_other & country/countries/war/europe/power/powers",
          "two side/sides/team/teams/group/groups/camp/camps",
          "domino/dominoes",
          "chain_reaction",
          "?alliance/ally/allied/entente/pact",
        ],
        says: "The great powers had formed alliances, so a quarrel between Austria-Hungary and Serbia drew in one country after another.",
      },
      {
        label: "an arms race",
        ways: [
          "army/navy/weapon/ship/battleship/warship/gun/bomb/dreadnought/military/soldiers/tanks + build/big/more/race/strong/compete/lots/grow/good/better/best/most/make/copy/outdo/collect/ready/show_off/keep_up",
          "arms_race",
          "militarism",
          "?arms/weapon/navy/battleship/warship/dreadnought",
        ],
        says: "Countries had built up huge armies and navies, which made war seem possible and even easy to win.",
      },
      {
        label: "the murder in Sarajevo",
        ways: [
          "archduke/ferdinand/heir/prince/franz/franz_ferdinand was/get/been/being/were kill/shoot/shot/murder/assassinate",
          "kill/killing/shoot/shooting/murder/assassinate/assassination/death/shot archduke/ferdinand/heir/prince/emperor/franz",
          "archduke/ferdinand/heir/prince death/dead/die/murder/assassination",
          "assassination/murder/princip/shooting + sarajevo/austria/serb/serbia/archduke/black_hand",
          "serb/serbia/serbian/princip/black_hand kill/shoot/shot/murder/assassinate",
          "austria blame/attack/invade/punish/declare serbia",
          "?sarajevo/princip/assassinate/archduke/ferdinand",
        ],
        says: "Franz Ferdinand was murdered in Sarajevo, and as a result Austria-Hungary declared war on Serbia.",
      },
      {
        label: "rivalry for colonies",
        ways: [
          "colony/empire/land/africa/overseas/territory/power/market + want/greedy/fight/argue/compete/rival/rivalry/jealous/more/big/grab/race/over/steal/biggest/conquer/expand",
          "?colony/empire/rival",
        ],
        says: "The great powers competed for colonies, so they distrusted each other long before the war.",
      },
      {
        label: "nationalism in the Balkans",
        ways: [
          "nationalism/nationalist + country/people/proud/serb/balkan/want/strong/fight/independence/led/cause/make/war/own",
          "serb/serbia/slav/balkan/bosnia/bosnian + free/own/independent/independence/break/leave/join/hate/rule/unite",
          "people/country/countries proud/pride country/nation/war/strong/better",
          "?nationalism/balkan",
        ],
        says: "Many Serbs wanted to be free from Austria-Hungary, which led to violence in the Balkans.",
      },
      {
        label: "plans for a quick war",
        ways: [
          "schlieffen/mobilise/mobilisation + plan/war/france/russia/germany/army/quick/train/stop",
          "germany/german/army belgium/paris/plan/march",
          "through/invade/attack/into belgium",
          "plan quick/attack/invade/ready/timetable/train",
          "?schlieffen/belgium/mobilise",
        ],
        says: "Germany had planned to beat France quickly through Belgium, so Britain was drawn in as well.",
      },
    ],
  },
  {
    why: "Britain was the first country to become industrial",
    wrong: [
      "roman/romans/computer/robot/electricity/internet/oil/car/cars/viking/tudor/plastic/aeroplane",
      "no_coal/no_iron/no_factories/no_money/no_machines/ran_out_of_coal/forbidden/banned",
      "coal/iron from/in/sent india/africa/america/abroad/france/germany",
      "war won/destroyed factory",
      "the_queen/the_king",
      "japan/china/germany/america invent/first",
      "farm/farmer/farmers hate/refuse machine/work",
    ],
    verdict:
      "I think coal was the most important reason, because machines could not have run without it.",
    reasons: [
      {
        label: "coal and iron",
        ways: [
          "coal/iron/fuel + lots/plenty/much/cheap/power/run/burn/ground/mine/dig/near/easy/surface/under/supply/rich/steam/engine/drive/good/heat/most",
          "use/have/with/find coal/iron",
          "?coal/iron",
        ],
        says: "Britain had a lot of coal close to the surface, so factories had cheap fuel for their steam engines.",
      },
      {
        label: "money to invest",
        ways: [
          "money/rich/wealth/wealthy/profit/cash/bank/capital/fortune + invest/build/spend/spare/machine/factory/trade/trading/slave/slavery/buy/pay/put/lend/start/mill/mine/new/merchant/trader/set_up/colony/empire/sugar/inventor",
          "merchant/trader/slave/slavery/landowner rich/profit/invest/pay/build/fund/fortune",
          "?money/invest/profit/rich/bank",
        ],
        says: "Merchants had made profits from trade, some of it from slavery, and this meant that they could invest in factories.",
      },
      {
        label: "inventions",
        ways: [
          "invent/inventor/invention/engineer/scientist + machine/engine/steam/spinning/new/thing/better/many/lots/british/people/first/mill/fast/clever/cloth/cotton/here",
          "watt/arkwright/hargreaves/stephenson/newcomen/spinning_jenny + invent/build/make/machine/engine/steam/factory/spin/improve",
          "new/better/clever/first machine/engine/technology/factory",
          "machine/engine/steam/steam_engine + fast/quick/work/power/cloth/cotton/instead/replace/hand/horse/pump/people/drive",
          "?invent/steam/machine/engine",
        ],
        says: "Inventors built new machines for spinning, which made thread much faster to produce.",
      },
      {
        label: "transport by water and rail",
        ways: [
          "canal/railway/river/port/harbour/train/ship/road/boat + carry/move/transport/take/good/coal/cheap/easy/quick/send/sell/everywhere/link/trade/thing/heavy/material/connect/product/lots/many/water_wheel",
          "?canal/railway/port/river/ship",
        ],
        says: "Canals linked the mines to the towns, so heavy goods could be moved cheaply.",
      },
      {
        label: "trade with an empire",
        ways: [
          "empire/colony/india/overseas/abroad/world/america/countries + cotton/sell/buy/trade/good/material/send/sugar/cheap/raw/supply/market/customer/get/take/ship/export/import",
          "cotton from/mill/ship/sell/cheap/came",
          "?empire/colony/trade/cotton/overseas",
        ],
        says: "The empire sent cotton and bought cloth, so the mills had plenty to do.",
      },
      {
        label: "better farming and more workers",
        ways: [
          "farm/farmer/farming/food/crop + better/good/improve/new/more/few/fewer/less/feed/enough/produce",
          "people/worker/family/farmer/villager free/spare/available/plenty/enough/go/come/could_go town/city/factory/work/mill",
          "population grow/big/rise/more/increase/bigger",
          "more/lots/many/plenty/enough people/worker to_work/for_factories/available/buy/need/work/town/factory",
          "?farm/farming/population/worker",
        ],
        says: "Farming had improved, so fewer people were needed on the land and more could work in factories.",
      },
    ],
  },
  {
    why: "some women in Britain won the right to vote in 1918",
    wrong: [
      "women/they/suffragettes refuse/hate/stop/didnt to_work/work/vote/voting/want",
      "@no women/they want vote",
      "hate/hated/against/dislike vote/voting",
      "women stay/stayed at_home/home",
      "women king/kings/prime_minister/soldiers/trenches/fought/fight trench/trenches/front/germans/soldiers",
      "victoria/hitler/thatcher/nazis",
      "queen/king give/gave/order/told/decided/say/let/want vote/women/them/everyone/it",
      "more_women than",
      "men die/dead/gone so_only/so_no",
      "women rich/pay/paid/buy/bought vote/votes",
    ],
    regions: ["uk"],
    verdict:
      "I think the campaigns were the most important reason, because without them nobody would have had to answer the question.",
    reasons: [
      {
        label: "campaigns by suffragists and suffragettes",
        ways: [
          "suffragette/suffragist/pankhurst/davison/fawcett/women/woman/they/she + protest/campaign/march/prison/jail/chain/window/petition/demand/speech/attention/smash/arrest/horse/hunger/starve/demonstrate/demonstration/strike/break/law_breaking/newspaper/banner/risk/newspapers/trouble/violent/violence/persuade/convince/refuse_to_eat/shout/bomb/letters/railings",
          "protest/campaign/petition/demonstration/hunger_strike/march + vote/parliament/government/year/people/politician/listen/attention/prison/women",
          "fight/stand/stood/ask/speak/argue/marching/march vote/right/year/equal/equality/up/decades",
          "suffragette/suffragist + news/year/scare/worry/write/brave/die/refuse/fight/known/famous/pressure/force/government/make/vote/death/embarrass/attention",
          "?suffragette/suffragist/pankhurst/davison/protest/campaign",
        ],
        says: "Suffragists and suffragettes had campaigned for decades, so politicians could no longer ignore the question.",
      },
      {
        label: "women's work in the war",
        ways: [
          "women/woman/they/she/girls + work/job/factory/munition/farm/nurse/ambulance/bus/shell/war_effort/weapon/ammunition/train/tram/run/drive/replace/engineer & war/men/man/fight/soldier/factory/munition/job/away/front",
          "women/woman/they/she take/do/did/fill/step job/jobs/work/place/place_of/in/over man/men/war/soldier/mens",
          "work/job munition/factory/farm/bus/hospital",
          "drive/fill/make/build/run bus/shell/bomb/ambulance/tram/weapon/train",
          "war show/prove/prove_that women/they can/could/as/work/equal/good/strong",
          "women/they show/prove/help/keep war/could/equal/capable/country/as_good/as_well/strong/important/responsible",
          "keep/keeping/kept/run/ran country going/running/alive",
          "mens job/work/place",
          "?war/work/job/factory/munition",
        ],
        says: "In the war women worked in munitions factories and on farms, and as a result more people accepted them as equal citizens.",
      },
      {
        label: "new rules for men's votes",
        ways: [
          "law/rule/system/reform + change/new/soldier/men/man/already/update",
          "soldier/men + vote/law/register & soldier/law/home/back/abroad/change",
          "?soldier/reform/law",
        ],
        says: "The voting law had to be changed for returning soldiers, so it was a good moment to include women as well.",
      },
    ],
  },
  {
    why: "Hitler was able to come to power in 1933",
    wrong: [
      "unemployment/unemployed low/fell/end/small/none/disappear",
      "everyone/everybody/germany/german/people/they was_rich/were_rich/is_rich/had_jobs/had_work/was_happy/were_happy/had_lots/had_plenty/had_enough",
      "treaty/versailles give/gave/make/made/let germany/them/hitler/german land/money/rich/strong/army/happy/bigger/power/king",
      "love/loved/like/liked/happy/pleased versailles/treaty/communism/jews",
      "germany/german/hitler/he win/won/winning first_world/war/world_war/battle",
      "invade/invaded/bomb/bombed/concentration/tank/tanks/king/kaiser_made/inherit/inherited/churchill/stalin/atomic",
      "kill/killed/shot hindenburg/president/chancellor/king",
      "hitler/he was/is/be communist/democratic/kind/peaceful/king/prince/american/russian/queen",
    ],
    verdict:
      "I think unemployment was the most important reason, because before the crash very few people had voted for him.",
    reasons: [
      {
        label: "unemployment after the crash of 1929",
        ways: [
          "@no work/job/money/wage/bread/food/savings/home",
          "unemployment/unemployed/jobless/starving/starve/hungry/hunger/poverty/poor/depression/inflation/skint/broke + high/million/people/german/everyone/vote/many/so/make/rise/bad/promise/because/lots/desperate/was/were/crash/in/after/with/want/angry/and/got",
          "depression/crash/wall_street/economy/slump + job/unemployed/unemployment/poor/bad/hit/many/collapse/lose/ruin/terrible/money/hungry/worthless/desperate/million",
          "promise/give/offer/create/bring/find/said job/work/bread/food",
          "money/mark/savings worthless/nothing/useless/lose",
          "?unemployment/unemployed/depression/crash/job/poor",
        ],
        says: "After the crash of 1929 millions were unemployed, so many voters turned to a party that promised work.",
      },
      {
        label: "anger about the Treaty of Versailles",
        ways: [
          "versailles/treaty + hate/furious/pay/shame/revenge/stupid/mean/sad/cross/angry/anger/unfair/harsh/undo/tear/rip/end/army/humiliate/blame/upset/strict/rid/reverse/ignore/break/cancel/cruel/debt/bad/unhappy/@no/punish/resent/scrap/land/bitter/cheat/took_away/guilt/reparation/embarrass/loathe/weak/destroy/small/reject",
          "reparation/fine/fines/debt pay/money/huge/germany/cost/hate/unfair",
          "german/people/they/germany humiliate/shame/blame/cheat/punish/angry/bitter/embarrassed war/treaty/lose/losing/first/world",
          "make/get/bring/build germany great/strong/proud/powerful/back/again",
          "?versailles/treaty/reparation",
        ],
        says: "Many Germans hated the Treaty of Versailles, and that is why Hitler's promise to undo it was popular.",
      },
      {
        label: "weak governments",
        ways: [
          "government/weimar/chancellor/president/leader/coalition/party/politician/democracy/hindenburg/parliament/they + weak/change/collapse/useless/mess/fall/argue/fix/solve/hopeless/fail/bad/@no/sort/quarrel/unstable/divided/break/keep_changing/rubbish/decide/agree/fed_up/sick_of/fall_apart",
          "want/need/look_for/wish/look strong/powerful/tough/firm leader/man/government/someone/person/ruler",
          "hindenburg/papen/president/politician/conservatives make/choose/appoint/let/think/give/ask/name him/hitler/control/chancellor",
          "?government/weimar/hindenburg/chancellor/leader",
        ],
        says: "Governments were weak and changed often, so President Hindenburg was persuaded to make Hitler chancellor.",
      },
      {
        label: "propaganda and violence",
        ways: [
          "propaganda/poster/rally/speech/speaker/radio/film/flag/slogan + make/people/persuade/good/convince/vote/believe/everywhere/powerful/crowd/use/great/simple/lots/nazi/hitler/blame/lie/exciting/love/listen/win/trick/big",
          "blame jew/others/communist/someone/minority",
          "brownshirt/stormtrooper/sa/nazi/thug beat/threaten/scare/attack/bully/fight/frighten/intimidate/stop",
          "beat/threaten/scare/attack/bully/frighten/intimidate voter/opponent/people/enemy/other/party",
          "?propaganda/speech/poster/rally/brownshirt",
        ],
        says: "Nazi propaganda gave simple and false answers to every problem, which made many voters look for someone to blame.",
      },
      {
        label: "fear of communism",
        ways: [
          "communist/communism/revolution + fear/scared/worry/hate/fight/threat/protect/blame/fear_of/save/take_over/keep_out/against/stop/panic/worse/reichstag",
          "rich/business/businessman/industrialist/factory_owner/company/banker + pay/support/fund/back/help/give",
          "?communist/communism",
        ],
        says: "Rich people were afraid of a communist revolution, so they paid for Hitler's campaigns.",
      },
    ],
  },
  {
    why: "the wartime allies became enemies after 1945",
    wrong: [
      "both/all/they communist/capitalist",
      "america/usa/us/americans/britain was_communist/were_communist/is_communist/became_communist",
      "russia/ussr/russians/soviets/stalin was_capitalist/were_capitalist/is_capitalist/was_democratic/were_democratic",
      "hitler_told/hitler_led/hitler_ordered/led_by_hitler/hitler_won/hitler_came/hitler_was_still/nazis_won",
      "stalin/russia/americans/ussr gave/give america/usa/stalin/russia/poland/them bomb/atomic/freedom/money/present",
      "germany/hitler/nazis won/win",
      "russia/stalin/soviet/ussr drop/dropped/invent/first bomb/atom/atomic",
      "japan/germany dropped/drop",
      "america/american/britain invade/invaded/attack/attacked/bomb/bombed/took_over russia/moscow/ussr/soviet/poland/london",
      "kaiser/napoleon/archduke/ferdinand",
    ],
    verdict:
      "I think the opposite beliefs were the most important reason, because they made each side expect the worst of the other.",
    reasons: [
      {
        label: "opposite beliefs",
        ways: [
          "america/usa/us/american/west/britain/one/uk + capitalist/capitalism/democracy/democratic/free",
          "different/opposite/other/same/own belief/idea/system/way/view/government/politics/ideology/thing/rules/economy",
          "communism/communist/soviet/russia/ussr + capitalism/capitalist/democracy/hate/against/scared/afraid/fear/disagree/opposite",
          "@no trust/agree way/idea/belief/system/communism/capitalism/each_other",
          "each/both/other_side/they want/believe/think rule/world/own/different/opposite/best/spread/right/share",
          "think/believe/believed different/opposite",
          "?communism/communist/capitalism/capitalist/democracy/trust/belief",
        ],
        says: "The USSR was communist and the USA was capitalist, so each side saw the other as a threat to its way of life.",
      },
      {
        label: "Soviet control of Eastern Europe",
        ways: [
          "stalin/soviet/russia/russian/ussr control/take/keep/stay/occupy/spread/expand/put/set/refuse/grab/rule/force/make/want/break/hold/turn/swallow/dominate/leave_his_army country/countries/europe/east/eastern/poland/hungary/land/communism/communist/power/promise/government/troop/army/control/over/buffer",
          "iron_curtain",
          "satellite",
          "communism spread/spreading/over/through/across",
          "free_elections/own_people/puppet",
          "own government/people/party/men in_charge/poland/hungary",
          "stop/spread/contain/afraid/fear/scared/worry communism/communist",
          "stalin/soviet/russia/russian/ussr @no free/leave/give/back/let/election",
          "stalin/soviet/russia/russian/ussr + army/troop & country/countries/poland/hungary/europe/east",
          "poland/hungary/eastern/east + control/take/communist/keep/occupy/soviet/russia/satellite",
          "?eastern/poland/iron_curtain/spread/control",
        ],
        says: "Stalin kept control of Eastern Europe, which made the West fear that communism would spread.",
      },
      {
        label: "the atomic bomb",
        ways: [
          "~atom/atomic/nuclear + tell/share/have/had",
          "atom/atomic/nuclear/bomb + secret/tell/drop/use/scare/only/threat/fear/worry/hiroshima/first/build/race/want/hide/powerful/catch_up/trust",
          "arms_race",
          "?atom/atomic/nuclear/bomb",
        ],
        says: "The USA had kept its atomic bomb secret, and this meant that Stalin trusted his ally even less.",
      },
      {
        label: "no common enemy any more",
        ways: [
          "hitler/germany/german/nazi + beat/beaten/defeat/dead/gone/common/only/same/finish/united/unite/against/destroy/lose/need/no_longer/surrender/out_of_the_way/out",
          "same/common/shared/only enemy",
          "nothing common/in_common/shared",
          "nothing/little left agree/together/friends",
          "war over/end/finish/won & need/together/common/reason/enemy/friend",
          "only friend/friends/ally/allies/united/together/joined because/to/against/while/until/during/for",
          "?hitler/enemy/common/defeat",
        ],
        says: "They had only been united against Hitler, so after his defeat their old quarrels came back.",
      },
      {
        label: "quarrels about Germany",
        ways: [
          "@no agree germany/berlin",
          "quarrel/argue/disagree/fight/row about/over/on/what germany/berlin",
          "germany/berlin + disagree/argue/blockade/want/punish/weak/rebuild/what_to_do/different_ideas/own_part",
          "split/divide/half germany/berlin into/in/between",
          "?berlin/germany",
        ],
        says: "They could not agree about Germany, so each side built up its own part of it.",
      },
      {
        label: "American money for Europe",
        ways: [
          "marshall/truman + plan/money/help/doctrine/give/europe/aid/stop/communism",
          "america/usa/us/american give/lend/lent/send/offer/pay/pour money/aid/help/loan/dollar/billion",
          "?marshall/truman/aid/dollar",
        ],
        says: "The USA gave money to countries that stayed out of the Soviet camp, which Stalin saw as an attack.",
      },
    ],
  },
];
