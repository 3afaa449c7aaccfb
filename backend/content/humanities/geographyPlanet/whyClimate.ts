import type { Explained } from "../reasons.ts";

export const WHY_CLIMATE: readonly Explained[] = [
  {
    why: "the Earth is getting warmer",
    wrong: [
      "more_trees/planting_trees/too_many_trees",
      "trees put/make/give/release/burn/breathe_out carbon/co2/greenhouse/heat/coal/methane",
      "methane/carbon/co2 cool/cold/freeze air/earth/down/planet",
      "sun is/gets/burn closer/bigger/hotter/coal",
      "earth/we/planet move/moving/falling closer/to_the_sun/sun",
      "ozone/hole",
      "heaters/radiators/volcanoes",
    ],
    verdict:
      "I think burning fossil fuels is the most important reason, because it causes most of the extra carbon dioxide.",
    reasons: [
      {
        label: "burning coal, oil and gas",
        ways: [
          "gas/co2/dioxide heat in & out",
          "burn/use/drive/fly/run coal/oil/gas/petrol/fuel/diesel/fossil/car/plane/rubbish/wood/lorry",
          "car/factory/plane/power_station/lorry/bus/fuel/coal/we/people/engine/ship/human/flight/boiler + carbon/co2/greenhouse/gas/fume/smoke/pollution/emission/exhaust/pollute",
          "keep/trap/hold/lock/stop heat/warmth in/inside/escape/out",
          "like_a/thick/big duvet/blanket/greenhouse/coat/quilt",
          "greenhouse/carbon/co2/gas/pollution + trap/keep/hold/blanket/escape/stop/store",
          "more/too_much/lots/extra/much/increase carbon/co2/greenhouse air/atmosphere/sky/heat/in/because/from/and/so",
          "greenhouse_effect",
          "?fossil/fuel/carbon/co2/greenhouse/factory/car/coal/oil",
        ],
        says: "We burn coal, oil and gas, which gives off carbon dioxide, so more heat is trapped in the atmosphere.",
      },
      {
        label: "cutting down forests",
        ways: [
          "cut/chop/destroy/burn/clear/@no/remove/kill/log tree/forest/rainforest/wood/jungle/amazon",
          "deforestation",
          "tree/forest/rainforest/jungle & cut_down/chopped_down/burnt_down/being_cut/destroyed/cleared",
          "tree/forest/rainforest/jungle cut/chop/destroy/burn/gone/disappear/remove/kill/vanish/clear/fell",
          "?deforestation/forest/tree/jungle/chop",
        ],
        says: "Forests are cut down, so fewer trees are left to take carbon dioxide out of the air.",
      },
      {
        label: "methane from farming",
        ways: [
          "cow/cattle/rice/farm/animal/meat/landfill/sheep/livestock/dump + methane/gas/burp/fart",
          "methane + heat/trap/gas/air/from/strong/warm/greenhouse",
          "?methane/cow",
        ],
        says: "Cattle and rice fields give off methane, and as a result even more heat is trapped.",
      },
    ],
  },
  {
    why: "the sea level is rising",
    wrong: [
      "ice/icebergs/glaciers/water/sea/poles is_freezing/are_freezing/are_growing/turns_into_ice/getting_colder",
      "makes_it_colder/sea_colder/is_colder",
      "cold_water take/expand/bigger",
      "more/too_many/big/extra/lots rain/fish/ships/boats/people/salt/whales",
      "moon/taps/toilet",
      "land/beach is_sinking/sinks",
      "so_it_shrinks/so_the_sea_shrinks",
    ],
    verdict:
      "I think melting ice on land is the most important reason, because the great ice sheets hold enough water to flood whole coasts.",
    reasons: [
      {
        label: "ice on land is melting",
        ways: [
          "ice/glacier/snow & is_melting/are_melting/has_melted/melts/meltwater",
          "ice/glacier/iceberg/snow/pole/caps/greenland/antarctica/arctic + melt/thaw/disappear/shrink/defrost",
          "greenland/antarctica/arctic/pole/glacier/mountain lose ice/snow",
          "ice/glacier/snow turn/become/change/run/flow water/into/sea",
          "meltwater",
          "?ice/glacier/melt/antarctica/greenland",
        ],
        says: "Glaciers and ice sheets on land are melting, so more water flows into the sea.",
      },
      {
        label: "warm water takes up more space",
        ways: [
          "warm/heat/temperature water/sea/ocean/it/they expand/expansion/swell/big/space/room/grow/more_room/stretch/wide",
          "heat/warmth make water/sea/ocean expand/swell/big",
          "water/sea/ocean expand/expansion/swell",
          "water/sea/ocean/it/they warm/heat/up expand/big/space/room/grow/volume/spread/swell/stretch/more",
          "expand/swell/big/space/room/grow when/as/because/if/with warm/heat/it",
          "molecule/particle/atom + move/spread/apart/room/space",
          "thermal_expansion",
          "?expand/swell/space/room",
        ],
        says: "The oceans are getting warmer, and because warm water expands it needs more room.",
      },
    ],
  },
  {
    why: "climate change hits some poorer countries hardest",
    wrong: [
      "poor/poorer country/countries very_rich/are_rich/have_lots/have_more/have_plenty/are_cold/have_better/have_strong/have_stronger/have_good",
      "they have/are plenty/more_money/lots_of_money/lots_of_hospitals/the_best/cold/colder",
      "poorer/poor_countries make/burn/use/drive/have more/most/less carbon/cars/factories/pollution",
      "climate/weather/storm/sun wants/want/likes/hates/aims/angry",
      "poorer/farmers/they lazy/careless/happy/like/enjoy",
    ],
    verdict:
      "I think the lack of money is the most important reason, because with money a country can protect itself even in a dangerous place.",
    reasons: [
      {
        label: "little money for protection",
        ways: [
          "too_little money/of_it",
          "need/cost money & poor/little/they",
          "@no money/afford/rich/pay/funds/able/resources",
          "poor/poverty rebuild/repair/build/protect/damage/cant/cannot/couldnt/prepare/recover",
          "cost/expensive repair/build/rebuild/wall/much/too/protect",
          "cant/cannot/couldnt/unable/struggle build/rebuild/repair/protect/pay/buy/recover/prepare",
          "rich/richer country/one/places can/afford/have/build/protect",
          "?money/afford/cost/rebuild/repair/protect/defence/flood_wall/sea_wall",
        ],
        says: "Poorer countries have less money for sea walls and warning systems, so floods and storms do more harm.",
      },
      {
        label: "many people live from farming",
        ways: [
          "farm/farmer/crop/harvest/field/cattle/cow + die/dry/fail/drought/lose/destroy/starve/live_from/live_off/depend/rely/ruin/most/many/@no/wash/grow_their/wither/income",
          "grow own/their food/crop",
          "drought/dry/rain/heat/flood food/crop/starve/hunger/famine/harvest",
          "?farm/crop/harvest/drought/starve",
        ],
        says: "Many families live from their own crops, so a drought takes away their food and their income at once.",
      },
      {
        label: "their place on the map",
        ways: [
          "near/by/next/along/beside sea/coast/ocean/river/equator",
          "low/flat/lowlying/close_to + sea/land/coast/ground/island/country/flood",
          "already/really/very/so hot/dry country/there/place/already",
          "hot/dry/desert + country/place/drought/part/africa/live/area",
          "island/delta/bangladesh/desert/coast/africa/equator + flood/sea/water/storm/hot/drought/under/drown/lie/live/more/sink",
          "more/lots/worse flood/storm/drought/hurricane/cyclone/typhoon there/in_those/in_poor/than",
          "?flood/coast/island/storm/hurricane/hot/dry",
        ],
        says: "Many of these countries are already hot or have low-lying coasts, and this means that small changes matter more.",
      },
      {
        label: "weak houses and few hospitals",
        ways: [
          "@no hospital/doctor/medicine/nurse/ambulance/warning/help",
          "house/home/building/hut weak/mud/tin/wood/simple/fall/blow/wash/collapse/destroy/break/flimsy/arent_strong/not_strong/easily/cheap",
          "weak/mud/tin/wood/simple/bad/flimsy/cheap house/home/building/hut",
          "?house/hospital/hut/doctor/medicine",
        ],
        says: "Weak houses are blown away in a storm and hospitals are far off, so more people are hurt.",
      },
    ],
  },
  {
    why: "many cities plant more trees",
    wrong: [
      "trees/they make/keep/heat city/air/streets/them/street hot/dirty/worse",
      "trees/they take/use/steal/suck/eat/remove oxygen",
      "trees make/give/release/breathe_out carbon/co2/dioxide/smoke/pollution",
      "for_wood/for_paper/for_furniture/for_the_fires/for_firewood",
      "tree eat/drink people/birds/cars",
    ],
    verdict:
      "I think shade is the most important reason, because heatwaves are dangerous for old people and small children.",
    reasons: [
      {
        label: "shade in heatwaves",
        ways: [
          "tree/they/leaf/branch + shade/shadow/cool",
          "shade/shady/shadow + cool/sun/heat/hot/summer/people/give/sit/protect/street/burn/under/rest",
          "street/city/air/people/summer/temperature/it/town/place/us + cool/colder/cooler",
          "@no hot/heat/boiling",
          "block/keep sun/heat",
          "under_a_tree nice/nicer/cool",
          "?shade/cool/shadow",
        ],
        says: "Trees give shade, so streets and homes stay cooler in a heatwave.",
      },
      {
        label: "cleaner air",
        ways: [
          "get_rid/clean/filter/clear/catch/trap fume/smoke/pollution/dirt/air/dust",
          "clean/fresh/better/healthy/good/purer/purify air",
          "air + clean/fresh/better/healthy/breathe/quality/pure",
          "take/absorb/remove/trap/catch/eat/use/breathe_in/store/filter/reduce/lower/less pollution/fume/dust/dirt/smoke/gas",
          "make/give/release/more/breathe_out/provide/let/put/need/get oxygen",
          "?air/oxygen/pollution/breathe/clean",
        ],
        says: "Leaves catch dust and fumes, which makes the air cleaner.",
      },
      {
        label: "less carbon dioxide",
        ways: [
          "take/absorb/remove/trap/eat/use/breathe_in/store/reduce/lower/less/get_rid/clean carbon/co2/greenhouse",
          "slow/stop/fight/help/less/against global_warming/climate",
          "?carbon/co2/climate/global",
        ],
        says: "Trees take in carbon dioxide, so a little less heat is trapped in the atmosphere.",
      },
      {
        label: "less flooding",
        ways: ["@no flood", "soak/drink/take/hold/catch water/rain/rainwater", "?flood/rain/root"],
        says: "Roots and soil soak up rainwater, so streets flood less often.",
      },
      {
        label: "nature and people feel better",
        ways: [
          "bird/animal/insect/squirrel/bee/wildlife/nature/creature + home/live/nest/place/shelter/habitat/somewhere",
          "~people/us/city/street/place/look/feel/everyone/town/they_make + happy/calm/relax/pretty/beautiful/nice/nicer/healthy/less_stressed/green/lovely/attractive/stress",
          "?bird/animal/wildlife/happy/nature/beautiful/calm/nice",
        ],
        says: "People feel calmer near trees and birds find a home there, so the city is a better place to live.",
      },
    ],
  },
];
