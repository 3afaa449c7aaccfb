import type { Explained } from "../reasons.ts";

export const WHY_IN_HISTORY: readonly Explained[] = [
  {
    why: "war broke out in Europe in 1914",
    wrong:
      "hitler/nazis/poland | alliances made/kept peace | no_country/nobody allies/alliances/army | archduke/ferdinand never",
    verdict:
      "I think the alliances were the most important reason, because without them the war would have stayed a small one.",
    reasons: [
      {
        label: "alliances between the great powers",
        ways: "formed/made/joined/had alliance/alliances | alliance/ally/allies/allied/pact/entente + help/join/joined/protect/defend/support/drag/drew/draw/drawn/pull/bring/brought/promise/side/sides/country/countries/fight/everyone/two/world | alliance/ally/allies/allied/pact/entente + because_of | promise/promised/agree/agreed/deal/deals/swore/treaty/treaties + help/protect/fight/defend/support/back/join | promise/promised/agree/agreed/deal/deals/swore/treaty/treaties + each_other | russia/germany/france/britain help/helped/support/supported/join/joined/protect/pull/pulled/drag/dragged | everyone/everybody/others/country/countries drag/dragged/pull/pulled/drew/drawn | alliance/alliances/ally/allies/friends + drew/drag/dragged/war/fight/fighting/attack & country/countries/everyone/all/others/world/one | alliance/alliances/ally/allies/friends + each_other & country/countries/everyone/all/others/world/one",
        says: "The great powers had formed alliances, so a quarrel between Austria-Hungary and Serbia drew in one country after another.",
      },
      {
        label: "an arms race",
        ways: "army/armies/navy/navies/weapon/weapons/ship/ships/battleship/battleships/gun/guns + big/bigger/huge/more/build/building/built/make/making/made/race/strong/stronger/better/best/competed/compete/lots | militarism/dreadnought | arms_race",
        says: "Countries had built up huge armies and navies, which made war seem possible and even easy to win.",
      },
      {
        label: "the murder in Sarajevo",
        ways: "archduke/ferdinand/heir/prince/franz was/were/got/get/been/being killed/shot/murdered/assassinated | killed/killing/kill/shot/shooting/shoot/murder/murdered/murdering/assassinated archduke/ferdinand/heir/prince | archduke/ferdinand/heir/prince death/dead/died | assassination/assassinated/sarajevo/princip | killed/shot/murdered emperor/archdukes/wife/heir",
        says: "Franz Ferdinand was murdered in Sarajevo, and as a result Austria-Hungary declared war on Serbia.",
      },
      {
        label: "rivalry for colonies",
        ways: "colony/colonies/empire/empires/land/africa/overseas + want/wanted/greedy/wanting/fight/fought/argue/argued/compete/competed/rival/rivals/rivalry/jealous/more/bigger/grab/race/over",
        says: "The great powers competed for colonies, so they distrusted each other long before the war.",
      },
      {
        label: "nationalism in the Balkans",
        ways: "nationalism/nationalist/nationalists/balkans | serb/serbs/serbia/slavs free/own/independent/independence/break/join",
        says: "Many Serbs wanted to be free from Austria-Hungary, which led to violence in the Balkans.",
      },
      {
        label: "plans for a quick war",
        ways: "schlieffen/mobilise/mobilised | germany/germans + belgium/paris/plan/planned | plan/plans/planned + quick/quickly/attack/invade/war/france/trains",
        says: "Germany had planned to beat France quickly through Belgium, so Britain was drawn in as well.",
      },
    ],
  },
  {
    why: "Britain was the first country to become industrial",
    wrong: "romans/roman | no/little/hardly/without coal/iron",
    verdict:
      "I think coal was the most important reason, because machines could not have run without it.",
    reasons: [
      {
        label: "coal and iron",
        ways: "coal/iron/fuel + lots/many/plenty/much/full/cheap/power/run/ran/burn/ground/mine/mines/dig/dug/near/easy/use/used/close/surface/full",
        says: "Britain had a lot of coal close to the surface, so factories had cheap fuel for their steam engines.",
      },
      {
        label: "money to invest",
        ways: "money/rich/wealth/wealthy/profit/profits/cash/banks/capital + invest/invested/build/spend/spent/spare/machines/factory/factories/trade/trading/slaves/slavery/buy/pay/put/lend/lent/start | merchants/traders money/rich/profit/profits/invested/paid",
        says: "Merchants had made profits from trade, some of it from slavery, and this meant that they could invest in factories.",
      },
      {
        label: "inventions",
        ways: "invented/invent/inventor/inventors/invention/inventions/engineers/clever + machine/machines/engine/engines/steam/spinning/new/things/better/many/lots/british/people | watt/arkwright/hargreaves/stephenson | spinning_jenny | new/better machine/machines | inventors watt/machine/machines/factory/factories | engines + factory/factories/mines/trains/work/faster | steam_engine + factory/factories/mines/trains/work/faster",
        says: "Inventors built new machines for spinning, which made thread much faster to produce.",
      },
      {
        label: "transport by water and rail",
        ways: "canal/canals/railway/railways/river/rivers/port/ports/train/trains/ship/ships + carry/carried/move/moved/transport/bring/take/goods/coal/cheap/cheaply/easy/easier/quick/quickly/factory/factories/deliver/send/sell/everywhere/linked/built/things",
        says: "Canals linked the mines to the towns, so heavy goods could be moved cheaply.",
      },
      {
        label: "trade with an empire",
        ways: "empire/colony/colonies/india/overseas/abroad + cotton/sell/sold/buy/bought/trade/traded/goods/materials/send/sent/sugar/cheap | cotton + from/mills | trade/traded/sell/sold/selling world/abroad/overseas/countries",
        says: "The empire sent cotton and bought cloth, so the mills had plenty to do.",
      },
      {
        label: "better farming and more workers",
        ways: "farm/farms/farmers/farming/food/crops + better/improved/new/more/fewer/less | people/workers/families moved/came/went/free/spare town/towns/city/cities/factory/factories | population + grew/growing/grow/bigger/rose/more",
        says: "Farming had improved, so fewer people were needed on the land and more could work in factories.",
      },
    ],
  },
  {
    why: "some women in Britain won the right to vote in 1918",
    wrong: "women refuse/refused | victoria",
    regions: ["uk"],
    verdict:
      "I think the campaigns were the most important reason, because without them nobody would have had to answer the question.",
    reasons: [
      {
        label: "campaigns by suffragists and suffragettes",
        ways: "suffragette/suffragettes/suffragist/suffragists/pankhurst/davison/women/they + protest/protested/protests/campaign/campaigned/march/marched/marches/prison/jail/chained/windows/petition/petitions/demanded/ignore/speeches/famous/attention/smashed/arrested/horse/hunger | protest/protested/protests/campaign/campaigned/campaigns/petitions/demonstrated | hunger_strike | fought/fight vote/votes/rights/years/equal | suffragette/suffragettes/suffragist/suffragists/pankhurst + trouble/violence/meetings/news/years/scared/worry/persuaded/wrote/written/windows/brave/died/refused/broke/bombs/fought",
        says: "Suffragists and suffragettes had campaigned for decades, so politicians could no longer ignore the question.",
      },
      {
        label: "women's work in the war",
        ways: "women/they/she + work/worked/working/job/jobs/factory/factories/munitions/farms/nurses/ambulances/buses/bombs/shells | men + away/fighting/gone/front & women/they/job/jobs/work | work/working/worked/jobs munitions/factory/factories/farms/buses/hospitals | mens jobs/work | women + farming/made/built/drove/drive",
        says: "In the war women worked in munitions factories and on farms, and as a result more people accepted them as equal citizens.",
      },
      {
        label: "new rules for men's votes",
        ways: "law/laws/rule/rules/system/reform + change/changed/new/soldiers | soldiers + vote/votes/law",
        says: "The voting law had to be changed for returning soldiers, so it was a good moment to include women as well.",
      },
    ],
  },
  {
    why: "Hitler was able to come to power in 1933",
    wrong: "unemployment low/fell/ended/small",
    verdict:
      "I think unemployment was the most important reason, because before the crash very few people had voted for him.",
    reasons: [
      {
        label: "unemployment after the crash of 1929",
        ways: "@no work/job/jobs/money/wage/wages | unemployment/unemployed/depression/crash/jobless/inflation/starving/hungry/poverty/poor | promise/promised/give/offer/offered/create jobs/work/bread",
        says: "After the crash of 1929 millions were unemployed, so many voters turned to a party that promised work.",
      },
      {
        label: "anger about the Treaty of Versailles",
        ways: "versailles/treaty + hate/hated/hating/furious/paying/paid/shame/revenge/lost/stupid/mean/sad/cross/angry/anger/unfair/harsh/undo/tear/rip/end/pay/army/humiliated/blame/blamed/upset/strict/rid/reverse/ignore/break/cancel/revenge/cruel/cost/debt/debts/bad/against/unhappy/@no | reparations",
        says: "Many Germans hated the Treaty of Versailles, and that is why Hitler's promise to undo it was popular.",
      },
      {
        label: "weak governments",
        ways: "government/governments/weimar/chancellor/president/leader/leaders/coalition/parties/politicians/democracy + weak/change/changed/changing/collapsed/useless/mess/fell/arguing/argued/fix/solve/hopeless/fail/failed/bad/@no | want/wanted/need/needed strong/powerful leader/man/government | hindenburg/papen made/chose/appointed/let/thought",
        says: "Governments were weak and changed often, so President Hindenburg was persuaded to make Hitler chancellor.",
      },
      {
        label: "propaganda and violence",
        ways: "propaganda/posters/rally/rallies/speech/speeches/speaker/brownshirts/stormtroopers | blame/blamed jews/others | beat/threatened/scared voters/opponents/people",
        says: "Nazi propaganda gave simple and false answers to every problem, which made many voters look for someone to blame.",
      },
      {
        label: "fear of communism",
        ways: "communist/communists/communism + fear/scared/afraid/against/stop/worried/hate/hated/fight/revolution/threat/protect/blamed | rich/business/businessmen/industrialists + pay/paid/money/supported/fund/funded/back/backed/help/helped",
        says: "Rich people were afraid of a communist revolution, so they paid for Hitler's campaigns.",
      },
    ],
  },
  {
    why: "the wartime allies became enemies after 1945",
    wrong:
      "both communist/capitalist | america/usa/americans communist | russia/ussr/russians capitalist",
    verdict:
      "I think the opposite beliefs were the most important reason, because they made each side expect the worst of the other.",
    reasons: [
      {
        label: "opposite beliefs",
        ways: "america/usa/us/american/americans/west/britain capitalist/capitalism/democracy/democratic | different/opposite/other/same belief/beliefs/ideas/system/systems/ways/views/government/governments/politics/ideology/ideologies/things | communism/communist + capitalism/capitalist/democracy | ~trust/trusted + way/ways/ideas/beliefs/system | each wanted/believed | thought/believed different/opposite",
        says: "The USSR was communist and the USA was capitalist, so each side saw the other as a threat to its way of life.",
      },
      {
        label: "Soviet control of Eastern Europe",
        ways: "stalin/soviet/soviets/russia/russians/ussr control/controlled/took/take/taking/kept/keep/stay/stayed/occupied/spread/expand/put/set/refused/grab/grabbed/ruled/rule | satellite | iron_curtain | communism/communist + spread/spreading | stalin/soviet/russia/russians/ussr @no free/leave/give/back/let | stalin/soviet/russia/russians + army/troops & countries/poland/hungary/europe/east | poland/hungary/eastern + control/controlled/took/communist/kept",
        says: "Stalin kept control of Eastern Europe, which made the West fear that communism would spread.",
      },
      {
        label: "the atomic bomb",
        ways: "atom/atomic/nuclear/bomb/bombs + secret/tell/told/dropped/used/scare/scared/only/had/have/threat/fear/worried/hiroshima/first/build/built/made/race/want/wanted/got/hid",
        says: "The USA had kept its atomic bomb secret, and this meant that Stalin trusted his ally even less.",
      },
      {
        label: "no common enemy any more",
        ways: "hitler/germany/germans/nazis/enemy + beat/beaten/defeat/defeated/dead/gone/over/lost/common/only/shared/same/finished | nothing common | war + over/ended/finished/won | hitler/nazis/germany/germans + way/left/threat/against/need/needed/fighting/fight",
        says: "They had only been united against Hitler, so after his defeat their old quarrels came back.",
      },
      {
        label: "quarrels about Germany",
        ways: "@no agree/agreed germany/berlin | quarrel/quarrelled/argued/disagreed about/over/on germany/berlin | germany/berlin + split/divide/divided/argue/argued/disagree/disagreed/fell/half/weak/strong/rebuild/different/control/part/parts/share/blockade/want/wanted",
        says: "They could not agree about Germany, so each side built up its own part of it.",
      },
      {
        label: "American money for Europe",
        ways: "marshall/truman | america/usa/us/americans give/gave/lent/sent/offered/paid money/aid/help/loans",
        says: "The USA gave money to countries that stayed out of the Soviet camp, which Stalin saw as an attack.",
      },
    ],
  },
];
