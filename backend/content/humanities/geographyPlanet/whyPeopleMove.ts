import type { Explained } from "../reasons.ts";

export const WHY_PEOPLE_MOVE: readonly Explained[] = [
  {
    why: "people in many countries move from villages to cities",
    wrong:
      "more/better/many job/jobs/wages/schools/hospitals village/villages/countryside | village/villages/countryside full/lots/plenty/more/better job/jobs/work/money/schools | @no job/jobs/work/money/school/schools/hospital/hospitals city/cities/town/towns | city/cities/towns @no job/jobs/work/money/school/schools/hospital/hospitals | city/cities/there worse | city/cities have/has bad job/jobs/school/schools",
    verdict:
      "I think work is the most important reason, because without a wage a family cannot pay for anything else the city offers.",
    reasons: [
      {
        label: "jobs and wages",
        ways: "job/jobs/work/wage/wages/money/earn/pay/paid/salary/employment + city/cities/town/towns/there/more/better/find/get/good/need/look/looking/higher/family/want | @no job/jobs/work/money village/villages/countryside/there/home | without job/jobs/work | village/villages/countryside @no job/jobs/work/money",
        says: "There are more jobs in cities, so people hope to earn a better wage there.",
      },
      {
        label: "schools and hospitals",
        ways: "school/schools/hospital/hospitals/doctor/doctors/university/education/college/teachers + better/more/good/city/cities/town/towns/near/nearer/closer/no/far/need/there/their/children/start | village/villages/countryside @no school/schools/hospital/hospitals/doctor/doctors",
        says: "Cities have more schools and hospitals, which makes them attractive to families.",
      },
      {
        label: "hard life in the countryside",
        ways: "farm/farms/farmer/farmers/farming/harvest/harvests/crop/crops/land/field/fields/soil + hard/bad/fail/failed/fails/machines/tractors/die/died/dry/poor/drought/tired/flooded/@no | drought/famine | machines/tractors + work/workers/jobs",
        says: "Machines do much of the work on farms now, so fewer people find work in the villages.",
      },
      {
        label: "an easier life in town",
        ways: "electricity/internet/wifi/cinema/cinemas/shops/entertainment | running_water | clean_water | more fun/do/exciting/choice/freedom/transport | life/live/living + easier/better/exciting/fun/comfortable/modern",
        says: "Cities have clean water, electricity and more to do, so life seems easier there.",
      },
    ],
  },
  {
    why: "people leave their country as refugees",
    wrong: "holiday | war cheap | join war | country/home/there safe/peaceful | ~no_war",
    verdict:
      "I think war is the most important reason, because people give up everything else before they give up their lives.",
    reasons: [
      {
        label: "war",
        ways: "war/wars/fighting/bomb/bombs/bombed/soldiers/guns/army/violence/shooting/attack/attacked/rebels/gangs + country/home/there/house/houses/city/town/family/people/kill/killed/hurt/die/danger/dangerous/scared/flee/destroyed/run/safe/escape/live/lives/life/are/is | war/wars/fighting/bomb/bombs/bombed/soldiers/guns/army/violence/shooting/attack/attacked/rebels/gangs + because_of | @no safe | danger/dangerous/afraid/scared life/lives/home/there/country/stay/killed/die/dying | killed/tortured/murdered | soldiers/army/gangs/rebels/bombs + came/come/village/burned/burnt/took/taken/streets/hurt/hit/fighting | run/escape/flee/running violence/war/fighting/gangs/bombs | people/house/they/family + shot/bombed/shelled/killed/rocket/rockets/missiles | war on",
        says: "There is war in their country, so they have to flee to save their lives.",
      },
      {
        label: "persecution",
        ways: "religion/religions/believe/believed/belief/beliefs/opinion/opinions/think/say/race/gay/skin/god/politics + prison/jail/arrest/arrested/kill/killed/hurt/punish/punished/treated/hated/allowed/free/attacked/different/tortured/bullied/@no | government/police/ruler/rulers/king/dictator/president + arrest/arrested/prison/jail/kill/killed/hurt/punish/treated/hates/hunting/lock/threatened/cruel/bad/against | persecution/persecuted | put/thrown/locked prison/jail | religion/religions/believe/beliefs/opinions/wrote/said/colour/group + badly/threatened/hate/against/pray/locked/danger/trouble/unfairly/mean",
        says: "Some people are persecuted for their religion or opinions, and as a result they are not safe at home.",
      },
      {
        label: "hunger or a disaster",
        ways: "@no food/water/eat/rain/harvest | drought/famine/hunger/hungry/starve/starving/earthquake/flood/floods/flooded/hurricane/volcano/disaster/tsunami | @no feed/grow/grown/grows/crops",
        says: "A drought or a flood has destroyed everything, so they have to look for food and shelter elsewhere.",
      },
    ],
  },
];
