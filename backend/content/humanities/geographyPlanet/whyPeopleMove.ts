import type { Explained } from "../reasons.ts";

export const WHY_PEOPLE_MOVE: readonly Explained[] = [
  {
    why: "people in many countries move from villages to cities",
    wrong: [
      "more_jobs/better_jobs/more_work/more_money/better_schools/higher_wages/more_hospitals/lots_of_jobs/plenty_of_work/plenty_of_jobs/good_jobs/better_hospitals in/at/on village/countryside/farm",
      "village/countryside has/have/is/are/full/with full/lots/plenty/more/better/too_many job/work/money/school/hospital/rich/shops/electricity/noisy/crowded",
      "@no job/work/money/school/hospital/people/doctor/electricity in/at city/town",
      "city/town @no job/work/money/school/hospital/people/electricity/pollution/cars/noise",
      "city/town are_closed/is_closed/quieter/quiet/empty/emptier/cleaner/peaceful/greener/calmer",
      "city/town/there has/have/is/are bad/closed/cleaner/quieter/peaceful/cheap/cheaper/less/fresh/greener/grow_food/animals/fields job/school/air/food/houses/land/hospital",
      "farm/farms/farmer/village have/has/had/need/pay/pays more/too_much/plenty/lots/well work/job/money/workers",
      "better/more/good soil/land/space/farmland/fields city/there",
      "city/there/where better/more/good soil/land/space/farmland",
      "cheap/cheaper/clean/cleaner/fresh/fresher/quiet/peace house/houses/air/food/city/rent/to_live",
      "city/cities move/moving/come to_the_village/village/nearer",
    ],
    verdict:
      "I think work is the most important reason, because without a wage a family cannot pay for anything else the city offers.",
    reasons: [
      {
        label: "jobs and wages",
        ways: [
          "job/work/wage/money/earn/pay/paid/salary/employment/factory/office/business + city/town/there/more/better/find/get/good/need/look/high/family/want/well/lots",
          "@no job/work/money village/countryside/there/home/at_home/live/farm",
          "village/countryside/there/they @no job/work/money",
          "more/better/good/well pay/paid/job/work/wage",
          "?job/work/wage/money/earn/pay",
        ],
        says: "There are more jobs in cities, so people hope to earn a better wage there.",
      },
      {
        label: "schools and hospitals",
        ways: [
          "school/hospital/doctor/university/education/college/teacher/clinic/healthcare/medicine + better/more/good/city/town/near/close/need/children/proper/many/study/send/access/go_to/learn/quick",
          "village/countryside @no school/hospital/doctor/teacher/clinic",
          "@no school/hospital/doctor/clinic/teacher village/countryside/near/close/there/home/around/nearby/so",
          "nothing_to_do/no_internet/nothing_much",
          "bored/boring village/there/countryside/in",
          "?school/hospital/doctor/university/education",
        ],
        says: "Cities have more schools and hospitals, which makes them attractive to families.",
      },
      {
        label: "hard life in the countryside",
        ways: [
          "farm/farmer/farming/harvest/crop/land/field/soil/animals + hard/bad/fail/machine/die/dry/poor/drought/flood/@no/ruin/destroy/little/boring/difficult/lose/small",
          "drought/famine/flood + village/crop/farm/food/leave/destroy/harvest/live/grow/land",
          "machine/tractor + work/worker/job/people/replace/do/farm",
          "village/countryside/life hard/poor/boring/difficult/quiet/lonely/tough",
          "?farm/drought/harvest/machine/tractor/crop",
        ],
        says: "Machines do much of the work on farms now, so fewer people find work in the villages.",
      },
      {
        label: "an easier life in town",
        ways: [
          "electricity/internet/wifi/cinema/shop/entertainment/running_water/clean_water/bus/transport/road + city/town/more/want/better/good/need/there/everything",
          "@no electricity/internet/wifi/shop/running_water/clean_water/bus village/countryside/home/there/at",
          "more fun/do/to_do/exciting/choice/freedom/transport/shop/thing/opportunity",
          "life/live/living + easy/better/exciting/fun/comfortable/modern/good/nicer",
          "city/town + exciting/fun/modern/comfortable/opportunity/bright_lights",
          "?electricity/internet/shop/fun/exciting/better/transport/water",
        ],
        says: "Cities have clean water, electricity and more to do, so life seems easier there.",
      },
    ],
  },
  {
    why: "people leave their country as refugees",
    wrong: [
      "holiday/holidays/tourist/tourists/adventure/sightseeing/beach/fun/boring/bored/weather_is/nicer_weather/sunny/sunnier/souvenirs/concert",
      "join/start/want/go/see/miss/like/love/enjoy/fight war/bombs/bomb/fighting/army/battle",
      "war cheap/fun/nice/over/exciting",
      "country/home/there is/was/so/too/very safe/peaceful/rich/quiet/calm",
      "peaceful country/home",
      "~no_war/no_danger/too_safe/too_peaceful",
      "too_much/plenty/lots food/money/peace/water",
      "army/government/soldiers give/gives them/everybody/people/everyone house/money/job/food",
      "country where_they_are_going/where_they_go/they_go_to",
      "because_they want/like/love/need new/to_see/travel/holiday/a_bigger/shopping/other",
    ],
    verdict:
      "I think war is the most important reason, because people give up everything else before they give up their lives.",
    reasons: [
      {
        label: "war",
        ways: [
          "because_of/due_to war/fighting/bomb/violence",
          "war/fighting/bomb/soldier/gun/army/violence/shooting/attack/rebel/gang/missile/shelling + home/there/house/city/town/family/kill/hurt/die/danger/dangerous/scared/flee/destroy/run/safe/escape/life/village/hit/burn/fall/drop/street/come/because_of/child/their_country/the_country/in_their",
          "war_in",
          "a_war",
          "is_war",
          "@no safe/safety/peace",
          "danger/dangerous/afraid/scared/unsafe/threat life/live/home/there/country/stay/kill/die/too/for/where",
          "kill/torture/murder/shoot/shot/bomb/attack/destroy/shell/die they/people/family/child/house/home/be/get/if/would/could/might/by/them/there/to",
          "they/people/house/family/child/home/be/get/would/could/might/will kill/torture/murder/shoot/shot/bomb/die/destroy/attack/shell",
          "run/escape/flee/get_away violence/war/fighting/gang/bomb/danger/soldier/death",
          "find/look/want/need/go/get/be/live/somewhere/to safe/safety/peaceful/safer",
          "?war/bomb/danger/dangerous/safe/fighting/kill",
        ],
        says: "There is war in their country, so they have to flee to save their lives.",
      },
      {
        label: "persecution",
        ways: [
          "treat/hate/attack/hurt/punish/kill/arrest/bully/persecute because_of/for religion/belief/skin/race/opinion/politics/colour/faith/who_they_are",
          "religion/believe/belief/opinion/think/say/race/gay/skin/god/politics/pray/ethnic/who_they_are/faith + prison/jail/arrest/kill/hurt/punish/treat/hate/allow/free/attack/different/torture/bully/@no/persecute/danger/trouble/unfair/wrong/mean/against/locked/badly/threaten/ban/beat",
          "government/police/ruler/king/dictator @no like/allow/let",
          "government/police/ruler/king/dictator/president/leader + arrest/prison/jail/kill/hurt/punish/treat/hate/hunt/lock/threaten/cruel/bad/against/after_them/torture/control/beat",
          "persecution/persecute",
          "put/throw/lock/send/thrown/end_up prison/jail",
          "bad/cruel/mean/evil government/ruler/leader/dictator/police",
          "?prison/arrest/religion/persecute/government/belief",
        ],
        says: "Some people are persecuted for their religion or opinions, and as a result they are not safe at home.",
      },
      {
        label: "hunger or a disaster",
        ways: [
          "because_of/due_to drought/famine/hunger/flood/earthquake",
          "@no water/rain/harvest/feed/grow",
          "@no/nothing_to/enough_to food/eat left/there/enough/because/so/at/for/to/any/and/family/child",
          "nothing_to_eat/enough_food/any_food/no_food",
          "drought/famine/hunger/hungry/starve/earthquake/flood/hurricane/volcano/disaster/tsunami/storm + country/home/there/house/destroy/people/leave/die/food/have/lose/in/kill/ruin/hit/live/so/because/family/crop/wash/be/land/make/after",
          "home/house/village/land/crop/city + flood/earthquake/wash/destroy/drought/ruin",
          "?drought/famine/hunger/hungry/starve/earthquake/flood/hurricane/disaster/food",
        ],
        says: "A drought or a flood has destroyed everything, so they have to look for food and shelter elsewhere.",
      },
    ],
  },
];
