import type { Explained } from "../reasons.ts";

export const WHY_PEOPLE_MOVE: readonly Explained[] = [
  {
    why: "people in many countries move from villages to cities",
    wrong: [
      "more_jobs/better_jobs/more_work/better_schools/higher_wages/more_hospitals/lots_of_jobs/plenty_of_work/plenty_of_jobs in_the_village/in_villages/in_the_villages/in_the_countryside/on_farms",
      "village has/have/are lots/more/better/too_many job/work/schools/hospital/noisy",
      "no_jobs/no_schools/no_hospitals/no_work/no_shops/no_houses in_cities/in_the_city/in_towns/in_the_cities",
      "city have/has no/bad/fewer job/schools/hospital/work",
      "city are_closed/is_closed/quieter/empty/cleaner/peaceful",
      "city fresh_air/cleaner_air/cheaper/more_land/more_space",
      "farm/village have/has more/too_much/plenty work/job",
      "soil_is_better/more_space/fresh_air/peace_and_quiet",
    ],
    verdict:
      "I think work is the most important reason, because without a wage a family cannot pay for anything else the city offers.",
    reasons: [
      {
        label: "jobs and wages",
        ways: [
          "job/wage/money/earn/salary/employment/office + city/town/there/more/better/find/get/good/look/high/want/lots",
          "find/look_for/get/more/better/lots_of/for work",
          "work/paid city/town/better/badly",
          "@no job/work/money village/countryside/there/home/at_home/live/farm",
          "village/countryside/there/they @no job/work/money",
          "more/better/good/well pay/job/work/wage",
          "?job/work/wage/money/earn/pay",
        ],
        says: "There are more jobs in cities, so people hope to earn a better wage there.",
      },
      {
        label: "schools and hospitals",
        ways: [
          "school/hospital/doctor/university/education/college/teacher/clinic/healthcare/medicine + better/more/good/city/town/near/children/proper/study/send/access/go_to/quick",
          "village/countryside @no school/hospital/doctor/teacher/clinic",
          "@no school/hospital/doctor/clinic/teacher village/countryside/near/there/home/around/nearby/so",
          "nothing_to_do/no_internet/nothing_much",
          "bored village/there/countryside/in",
          "?school/hospital/doctor/university/education",
        ],
        says: "Cities have more schools and hospitals, which makes them attractive to families.",
      },
      {
        label: "hard life in the countryside",
        ways: [
          "farm/farmer/harvest/crop/land/field/soil/animals + hard/bad/badly/fail/machine/die/dry/poor/drought/flood/ruin/destroy/difficult/lose/small",
          "farm/land/field @no enough/feed/work/money/grow/live",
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
          "electricity/internet/wifi/cinema/shop/entertainment/running_water/clean_water/bus/transport/road + city/town/there/everything",
          "@no electricity/internet/wifi/shop/running_water/clean_water/bus village/countryside/home/there/at",
          "more fun/do/to_do/exciting/choice/freedom/transport/shop/thing/opportunity",
          "life/live + easy/better/exciting/fun/comfortable/modern/good/nicer",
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
      "holiday/tourist/adventure/sightseeing/beaches/bored/boring/nicer_weather/famous",
      "want/love/enjoy/miss to_join/join/the_noise/see/war war/bombs/fighting/noise",
      "country/home is/was safe/peaceful/too_safe/so_safe",
      "leave_a_peaceful/too_safe/no_war",
      "too_much/plenty food/money/peace",
      "army/government/soldiers gives_everybody/gives_them/give_them house/money/job/food",
      "where_they_are_going",
    ],
    verdict:
      "I think war is the most important reason, because people give up everything else before they give up their lives.",
    reasons: [
      {
        label: "war",
        ways: [
          "because_of/due_to war/fighting/bomb/violence",
          "war/fighting/bomb/soldier/gun/army/violence/shooting/attack/rebel/gang/missile/shelling + home/house/city/town/family/kill/danger/dangerous/scared/flee/destroy/run/safe/life/village/burn/street/come/because_of/child/their_country/the_country/in_their/hurt_them",
          "war_in",
          "a_war",
          "is_war",
          "@no safe/safety/peace",
          "danger/dangerous/afraid/unsafe/threat life/live/home/there/country/stay/kill/die/too/for/where",
          "kill/torture/murder/shoot/bomb/attack/destroy they/people/family/child/house/home/them",
          "they/people/house/family/child/home/town/be/get/could kill/torture/murder/shoot/bomb/destroy/attack/shell",
          "run/escape/get_away violence/war/fighting/gang/bomb/danger/soldier/death",
          "find/look/want/need/go/get/be/live/somewhere/to safe/safety/peaceful/safer",
          "?war/bomb/danger/dangerous/safe/fighting/kill",
        ],
        says: "There is war in their country, so they have to flee to save their lives.",
      },
      {
        label: "persecution",
        ways: [
          "treat/hate/attack/hurt/punish/kill/arrest/bully/persecute because_of/for religion/belief/skin/race/opinion/politics/colour/faith/who_they_are",
          "religion/believe/belief/opinion/say/race/gay/skin/god/politics/pray/ethnic/who_they_are/faith + prison/jail/arrest/kill/hurt/punish/treat/hate/attack/torture/bully/persecute/danger/trouble/unfair/badly/threaten/ban/beat/not_allowed/arent_allowed/cant_follow/freely",
          "government/police/ruler/king/dictator @no like/allow/let",
          "government/police/ruler/king/dictator/president/leader + arrest/prison/jail/kill/hurt/punish/treat/hate/hunt/lock/threaten/cruel/bad/against/after_them/torture/control/beat",
          "persecution/persecute",
          "put/throw/lock/send/end_up prison/jail",
          "bad/cruel/mean/evil government/ruler/leader/dictator/police",
          "?prison/arrest/religion/persecute/government/belief",
        ],
        says: "Some people are persecuted for their religion or opinions, and as a result they are not safe at home.",
      },
      {
        label: "hunger or a disaster",
        ways: [
          "earthquake/flood/hurricane/volcano/storm/drought nothing/everything/village/town/left",
          "because_of/due_to drought/famine/hunger/flood/earthquake",
          "@no rain/harvest/crops",
          "rain @no come/fall",
          "no_water/not_enough_water/nothing_grow/nothing_would_grow",
          "@no/nothing_to/enough_to food/eat left/there/enough/because/so/at/for/to/any/and/family/child",
          "nothing_to_eat/enough_food/any_food/no_food",
          "drought/famine/hunger/hungry/earthquake/flood/hurricane/volcano/disaster/tsunami/storm + country/home/house/destroy/leave/die/lose/kill/ruin/family/crop/wash/land/cant/had_to",
          "home/house/village/land/crop/city + flood/earthquake/wash/destroy/drought/ruin",
          "?drought/famine/hunger/hungry/earthquake/flood/hurricane/disaster/food",
        ],
        says: "A drought or a flood has destroyed everything, so they have to look for food and shelter elsewhere.",
      },
    ],
  },
];
