import type { Explained } from "../reasons.ts";

export const WHY_CLIMATE: readonly Explained[] = [
  {
    why: "the Earth is getting warmer",
    wrong: "more/plant/planting trees | trees put/make/give carbon/co2/greenhouse",
    verdict:
      "I think burning fossil fuels is the most important reason, because it causes most of the extra carbon dioxide.",
    reasons: [
      {
        label: "burning coal, oil and gas",
        ways: "burn/burning/burned/use/using/drive/driving/fly/flying coal/oil/gas/petrol/fuel/fuels/diesel/fossil/car/cars/planes/rubbish | car/cars/factory/factories/planes/power/lorries/buses/fuel/fuels/coal/we/people/engines + carbon/co2/greenhouse/gas/gases/fumes/smoke/pollution/emissions/exhaust | greenhouse/carbon/co2 + trap/traps/keep/keeps/hold/holds/blanket/more/much/atmosphere",
        says: "We burn coal, oil and gas, which gives off carbon dioxide, so more heat is trapped in the atmosphere.",
      },
      {
        label: "cutting down forests",
        ways: "cut/cutting/chop/chopping/destroy/destroying/burn/burning/clear/clearing/fewer/less/lose/losing/remove/removing/without/kill/killing tree/trees/forest/forests/rainforest/rainforests | deforestation | tree/trees/forest/forests/rainforest cut/chopped/chop/destroyed/burnt/burned/gone/disappearing/removed/killed",
        says: "Forests are cut down, so fewer trees are left to take carbon dioxide out of the air.",
      },
      {
        label: "methane from farming",
        ways: "cow/cows/cattle/rice/farm/farms/animals/meat/landfill + methane/gas/gases/burp/burps/fart/farts | methane + heat/traps/gas/air",
        says: "Cattle and rice fields give off methane, and as a result even more heat is trapped.",
      },
    ],
  },
  {
    why: "the sea level is rising",
    wrong: "colder/freezing/freezes/frozen",
    verdict:
      "I think melting ice on land is the most important reason, because the great ice sheets hold enough water to flood whole coasts.",
    reasons: [
      {
        label: "ice on land is melting",
        ways: "ice/glacier/glaciers/iceberg/icebergs/snow/pole/poles/caps/greenland/antarctica/arctic + melt/melts/melting/melted/thaw/thawing/disappearing/shrinking/shrink | ice/glaciers/snow turn/turns/turning/becomes/into water | meltwater",
        says: "Glaciers and ice sheets on land are melting, so more water flows into the sea.",
      },
      {
        label: "warm water takes up more space",
        ways: "water/sea/ocean/oceans/it + expand/expands/expanding/expansion/swells/swell | warm/warms/warmer/warming/heat/heats/hot/hotter & bigger/space/room/grows/volume/spreads/apart | warm/warms/warmer/warming/heat/heats/hot/hotter & room/stretches/wider/expand/expands | molecules/particles/atoms + move/spread/apart/room/space",
        says: "The oceans are getting warmer, and because warm water expands it needs more room.",
      },
    ],
  },
  {
    why: "climate change hits some poorer countries hardest",
    wrong: "plenty/lots/more/enough money | they/countries rich/richer",
    verdict:
      "I think the lack of money is the most important reason, because with money a country can protect itself even in a dangerous place.",
    reasons: [
      {
        label: "little money for protection",
        ways: "@no money/afford/rich/pay | poor/poverty + rebuild/repair/build/walls/protect/house/houses/warning/damage/money | cost/costs/expensive + repair/build/rebuild/walls/much",
        says: "Poorer countries have less money for sea walls and warning systems, so floods and storms do more harm.",
      },
      {
        label: "many people live from farming",
        ways: "farm/farms/farmer/farmers/farming/crop/crops/harvest/harvests/field/fields/grow/food/animals + die/dies/dry/dries/fail/fails/drought/droughts/lose/destroyed/starve/hungry/eat/live/depend/rely/ruined/ruin/work/most/many/@no",
        says: "Many families live from their own crops, so a drought takes away their food and their income at once.",
      },
      {
        label: "their place on the map",
        ways: "near/by/close/next sea/coast/ocean/river/rivers/equator | low/flat/lowlying + sea/land/coast/ground/island/islands/country/countries/flood/floods/flooded | already/really/so hot/dry | hot/dry + country/countries/place/places/drought | island/islands/delta/bangladesh/desert",
        says: "Many of these countries are already hot or have low-lying coasts, and this means that small changes matter more.",
      },
      {
        label: "weak houses and few hospitals",
        ways: "@no hospital/hospitals/doctor/doctors/medicine/nurses | house/houses/home/homes/buildings/huts + weak/mud/tin/wood/simple/bad/fall/blown/blow/washed/collapse/destroyed/break/flimsy/@no",
        says: "Weak houses are blown away in a storm and hospitals are far off, so more people are hurt.",
      },
    ],
  },
  {
    why: "many cities plant more trees",
    wrong: "trees/they make/makes hotter/dirty/dirtier/worse | trees/they take/use/steal oxygen",
    verdict:
      "I think shade is the most important reason, because heatwaves are dangerous for old people and small children.",
    reasons: [
      {
        label: "shade in heatwaves",
        ways: "shade/shady/shadow | tree/trees/they/it/them/street/streets/city/cities/air/people/summer + cool/cooler/cools/colder | @no hot/heat/hotter",
        says: "Trees give shade, so streets and homes stay cooler in a heatwave.",
      },
      {
        label: "cleaner air",
        ways: "get_rid fumes/smoke/pollution/carbon/co2/dirt | clean/cleans/cleaner/fresh/fresher/better/healthier air | air + clean/cleaner/fresh/fresher/better/healthier/breathe | take/takes/taking/absorb/absorbs/suck/soak/soaks/swallow/remove/trap/catch/eat/use/rid carbon/co2/pollution/fumes/dust/dirt/smoke/gas/gases | breathe_in carbon/co2/pollution/fumes/dust/dirt/smoke/gas/gases | make/makes/give/gives/produce/release/more oxygen | breathe_out oxygen",
        says: "Trees take in carbon dioxide and catch dust, which makes the air cleaner.",
      },
      {
        label: "less flooding",
        ways: "@no flood/floods/flooding/flooded | soak/soaks/drink/drinks/absorb/absorbs/suck/take/hold water/rain/rainwater",
        says: "Roots and soil soak up rainwater, so streets flood less often.",
      },
      {
        label: "nature and people feel better",
        ways: "bird/birds/animals/insects/squirrels/bees/wildlife/nature + home/homes/live/nest/nests/need/place/shelter/habitat/food/more/see | people/us/they/city/cities/street/streets/it/you + happy/happier/calm/calmer/relax/relaxed/pretty/beautiful/nice/nicer/healthier/stress/stressed/green",
        says: "People feel calmer near trees and birds find a home there, so the city is a better place to live.",
      },
    ],
  },
];
