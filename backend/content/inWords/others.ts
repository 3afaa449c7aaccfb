/** For skills whose own questions need a map, a chart or an essay; see `allInWords`. */
export const OTHERS_IN_WORDS = `
numerical-magic-squares
  Every row makes 15. A row has 8 and 1. What is missing? | 6 | 9 | 7 | 5
  Every row makes 15. A row has 4 and 9. What is missing? | 2 | 13 | 5 | 6
  Every row makes 18. A row has 3 and 10. What is missing? | 5 | 13 | 7 | 8
  Every row makes 27. A row has 12 and 9. What is missing? | 6 | 21 | 5 | 8
  The middle of a 3 by 3 magic square is 5. What is each total? | 15 | 5 | 25 | 10
  Each total is 21. What is in the middle? | 7 | 21 | 3 | 10
  A diagonal has 2, 5 and ☐, and the total is 15. What is ☐? | 8 | 7 | 10 | 3
  What is the same in a magic square? | every total | every number | every corner | nothing
sorting-keys
  Which question splits a robin from a frog? | Can it fly? | Is it alive? | Does it eat? | Can it see?
  Which question splits a spider from an ant? | Does it spin silk? | Is it small? | Is it alive? | Can it walk?
  “Is it furry?” – no. “Is it scaly?” – yes. What can it be? | a fish | a cat | a robin | a worm
  “Does it have a backbone?” – no. What can it be? | a snail | a dog | a trout | a frog
  How may a question in a key be answered? | with yes or no | with a number | with a drawing | with a name
  In a key, why is “Is it big?” a bad question? | People disagree | It is too long | It is rude | It is too easy
  “Can it fly?” – yes. “Does it have six legs?” – yes. What is it? | a bee | a bat | a duck | a spider
  “Are its leaves like needles?” – yes. What can it be? | a pine | an oak | a rose | a daisy
food-webs
  Grass → rabbit → fox. What does the fox eat? | the rabbit | the grass | the sun | nothing
  What do the arrows of a food web show? | where energy goes | who is bigger | who runs away | who is older
  All the foxes die. What happens to the rabbits at first? | There are more | There are fewer | They turn green | Nothing
  What stands at the start of nearly every food web? | a plant | a lion | a mushroom | a fish
  Who eats both plants and animals? | an omnivore | a herbivore | a carnivore | a producer
  Why are there fewer foxes than rabbits? | Energy is lost | They are slower | They are shy | They sleep a lot
  The grass dries up. Who is hungry first? | the rabbit | the fox | the eagle | the sun
  What is an animal called that is hunted? | prey | predator | producer | parasite
brighter-bulbs
  You add a second battery. What does the bulb do? | It gets brighter | It gets dimmer | It goes out | Nothing
  You add a second bulb in the same loop. What do they do? | They get dimmer | They get brighter | They flash | Nothing
  The loop has a gap. What does the bulb do? | It is off | It is bright | It is dim | It flashes
  What does a switch do? | opens or closes the loop | makes electricity | cools the wire | stores light
  Too many batteries on one small bulb: what can happen? | It burns out | It turns blue | It gets colder | It grows
  Which unit do batteries have? | volts | metres | grams | litres
  Which material lets the current through? | copper | wood | plastic | rubber
  A motor gets a stronger battery. What does it do? | It turns faster | It turns slower | It stops | It melts
rocks-soils-and-fossils
  What is a fossil? | the trace of an old living thing | a shiny metal | a kind of soil | a new plant
  Which soil holds the most water? | clay | sand | gravel | pebbles
  Which soil lets water through the fastest? | sand | clay | peat | mud
  Where are fossils mostly found? | in layered rock | in lava | in ice cubes | in trees
  Which rock floats on water? | pumice | granite | marble | slate
  What is soil made of, besides tiny bits of rock? | dead plants and animals | only salt | metal | plastic
  Which rock splits into flat sheets for roofs? | slate | chalk | granite | pumice
  Which rock can write on a board? | chalk | granite | marble | slate
reading-results
  Trolleys roll 40 cm, 55 cm and 70 cm. Which went furthest? | 70 cm | 55 cm | 40 cm | all the same
  Ice melted in 9 min on wood and 3 min on metal. Where was it faster? | on metal | on wood | the same | nowhere
  Plant A grew 2 cm, B 6 cm, C 4 cm. Which grew most? | B | A | C | none of them
  More sun, taller plants. What do the results say? | Sun helps them grow | Sun harms them | Sun does nothing | Plants make sun
  The readings are 12, 13, 12 and 40. Which looks wrong? | 40 | 12 | 13 | none of them
  Cups lose 10°, 4° and 7°. Which cup keeps tea warmest? | the one with 4° | the one with 10° | the one with 7° | all the same
  A bar chart shows 5 beetles and 8 worms. How many more worms? | 3 | 13 | 8 | 5
  What should you do with a result that looks wrong? | measure again | hide it | change it | guess
history-great-fire-of-london
  Where did the Great Fire of London start? | in a bakery | in a church | in a school | on a ship
  In which year was the Great Fire of London? | 1666 | 1966 | 1066 | 1766
  What were most houses made of? | wood | steel | glass | ice
  Who wrote about the fire in his diary? | Samuel Pepys | Robin Hood | Guy Fawkes | Henry VIII
  What blew the fire from house to house? | the wind | a dragon | a train | the rain
  How did people try to put it out? | with buckets of water | with fire engines | with planes | with foam
  Why did they pull houses down? | to make a gap | to get the wood | to see better | for fun
  What were the new houses made of? | brick and stone | wood and straw | mud | paper
history-parts-of-a-castle
  What is the water round a castle called? | the moat | the keep | the well | the bailey
  What is the strongest tower of a castle called? | the keep | the moat | the gate | the ditch
  What can be pulled up to keep enemies out? | the drawbridge | the moat | the keep | the well
  What is the iron gate that drops down called? | the portcullis | the dungeon | the turret | the bailey
  Where did archers shoot from? | arrow slits | the well | the kitchen | the moat
  What is the courtyard of a castle called? | the bailey | the motte | the keep | the moat
  On what did the first Norman keeps stand? | a mound of earth | a ship | a bridge | a church
  Where were prisoners kept? | in the dungeon | in the hall | in the chapel | in the stable
history-explaining-causes
  Which word shows a cause? | because | however | meanwhile | finally
  What is a trigger? | the last spark | the oldest cause | the result | a date
  What did the murder of Franz Ferdinand set off? | the First World War | the Cold War | the Crusades | the Blitz
  Unemployment helped Hitler. Why? | He promised work | He was rich | He gave bread to all | He closed factories
  Coal helped Britain to become industrial. Why? | Engines need fuel | It is black | It is heavy | It is old
  What is a long-term cause? | one that built up for years | one that came last | one that is false | one with a long name
  “The law changed, so women could vote.” What is the result? | Women could vote | The law changed | “so” | nothing
  What must you add after you name a cause? | what it led to | its spelling | another date | a picture
geography-united-kingdom
  What is the capital of England? | London | Cardiff | Edinburgh | Belfast
  What is the capital of Scotland? | Edinburgh | London | Cardiff | Belfast
  What is the capital of Wales? | Cardiff | London | Edinburgh | Belfast
  What is the capital of Northern Ireland? | Belfast | Cardiff | London | Edinburgh
  How many nations are in the United Kingdom? | 4 | 3 | 2 | 5
  Which of these is in the United Kingdom? | Wales | France | Spain | Italy
  Which nation lies furthest north? | Scotland | England | Wales | France
  Which nation lies on another island than the others? | Northern Ireland | Wales | England | Scotland
geography-compass-points
  What is the opposite of north? | south | east | west | up
  What is the opposite of east? | west | north | south | left
  Where does the Sun rise? | in the east | in the west | in the north | at the sea
  You face north and turn right. Where do you look? | east | west | south | north
  You face south and turn round. Where do you look? | north | east | west | south
  What lies between north and east? | north-east | south-east | north-west | south-west
  On most maps, which way is up? | north | south | east | west
  Which tool finds north? | a compass | a ruler | a clock | a scale
geography-grid-references
  Which number of a grid reference comes first? | the one along the bottom | the one up the side | the larger one | the smaller one
  You are in square 23 45 and go one square east. Where are you? | 24 45 | 23 46 | 22 45 | 23 44
  You are in square 10 30 and go one square north. Where are you? | 10 31 | 11 30 | 10 29 | 9 30
  How many figures name one square? | four | two | six | ten
  How many figures name a point inside a square? | six | four | two | eight
  Which square is left of 56 12? | 55 12 | 57 12 | 56 11 | 56 13
  Which square is below 40 71? | 40 70 | 40 72 | 39 71 | 41 71
  “Along the corridor, then …” | up the stairs | out of the door | down the hall | round the corner
geography-volcanoes
  What is melted rock inside the Earth called? | magma | lava | ash | steam
  What is melted rock called once it flows out? | lava | magma | clay | mud
  What is the hole at the top of a volcano called? | the crater | the root | the mouth | the peak
  Why do people live near volcanoes? | The soil is good | It is quiet | It is always safe | It is cold
  A volcano that will not erupt again is … | extinct | active | asleep | new
  What often lies under a volcano? | a magma chamber | a lake of ice | a cave of salt | a river
  Which of these is a volcano? | Mount Etna | Mount Everest | the Sahara | the Amazon
  What falls like grey snow after an eruption? | ash | hail | sand | leaves
geography-water-cycle
  What is it called when water turns into vapour? | evaporation | condensation | precipitation | collection
  What is it called when vapour turns into drops? | condensation | evaporation | precipitation | melting
  Rain, snow and hail are all … | precipitation | evaporation | condensation | vapour
  What drives the water cycle? | the Sun | the Moon | the wind | the fish
  What are clouds made of? | tiny drops of water | cotton | smoke | salt
  Where does most rain end up at last? | in the sea | in space | in trees | in taps
  Why is rain not salty? | The salt stays in the sea | Clouds eat it | It is too cold | Fish drink it
  Warm air rises over a hill and cools. What may follow? | rain | a drought | a tide | an earthquake
geography-climate-graphs
  What do the bars of a climate graph show? | rain | temperature | wind | people
  What does the line of a climate graph show? | temperature | rain | height | time of day
  Hot all year and rain every month: which climate? | tropical rainforest | desert | polar | Mediterranean
  Hot all year and hardly any rain: which climate? | desert | rainforest | polar | oceanic
  July is 24° and January is 4°. What is the range? | 20° | 28° | 14° | 24°
  Dry, hot summers and mild, wet winters: which climate? | Mediterranean | desert | polar | rainforest
  It is warmest in January. Where is the place? | south of the Equator | north of the Equator | at the North Pole | in Europe
  Rain of 10 mm, 20 mm and 30 mm: how much in all? | 60 mm | 20 mm | 30 mm | 6,000 mm
religion-arguing-both-sides
  Which words bring in the other side? | On the other hand | In the same way | For example | To sum up
  What should come at the end of the answer? | a conclusion | a new topic | a question | a list
  “Lying can save a life.” Is this for or against “Never lie”? | against | for | neither | both
  What does “refer to a religion” ask for? | a teaching and its religion | a date | a prayer | a picture
  “A good person does not need a religion.” Who may agree? | a humanist | a bishop | an imam | a rabbi
  What makes an argument strong? | a reason | a loud voice | many words | an insult
  Which is an argument, and not only an opinion? | It is wrong because it hurts people | It is just wrong | I hate it | Everybody knows it
  What should a conclusion do? | weigh both sides | repeat the question | add a joke | tell a new story
hindi-postpositions
  राम ___ सेब खाया। सही कारक चिह्न क्या है? | ने | को | से | में
  किताब मेज़ ___ है। सही कारक चिह्न क्या है? | पर | ने | को | का
  मछली पानी ___ रहती है। सही कारक चिह्न क्या है? | में | पर | ने | को
  यह सीता ___ घर है। सही कारक चिह्न क्या है? | का | की | के | ने
  पेड़ ___ पत्ता गिरा। सही कारक चिह्न क्या है? | से | को | ने | में
  माँ ने बच्चे ___ सुलाया। सही कारक चिह्न क्या है? | को | का | में | ने
  यह मोहन ___ किताब है। सही कारक चिह्न क्या है? | की | का | के | ने
  मैं चाकू ___ फल काटता हूँ। सही कारक चिह्न क्या है? | से | में | पर | को
hindi-reading-facts
  “मीनू के पास लाल गेंद है।” गेंद कैसी है? | लाल | नीली | हरी | पीली
  “रवि सुबह दौड़ता है।” रवि कब दौड़ता है? | सुबह | शाम को | रात को | दोपहर में
  “नानी ने खीर बनाई।” खीर किसने बनाई? | नानी ने | माँ ने | दादी ने | रवि ने
  “बिल्ली छत पर बैठी है।” बिल्ली कहाँ है? | छत पर | पेड़ पर | घर में | सड़क पर
  “तालाब में चार बतखें थीं।” कितनी बतखें थीं? | चार | दो | पाँच | तीन
  “राजू बस से स्कूल जाता है।” वह कैसे जाता है? | बस से | पैदल | साइकिल से | रेल से
  “मोर बारिश में नाचा।” कौन नाचा? | मोर | तोता | बंदर | भालू
  “दुकान रविवार को बंद रहती है।” दुकान कब बंद रहती है? | रविवार को | सोमवार को | रोज़ | कभी नहीं
hindi-reading-clues
  “अमन ने छाता खोला।” मौसम कैसा था? | बारिश का | धूप का | कोहरे का | बर्फ़ का
  “सीमा बार-बार घड़ी देख रही थी।” वह कैसी थी? | बेचैन | खुश | सोई हुई | भूखी
  “दादाजी ने चश्मा ढूँढ़ा और अख़बार उठाया।” वे क्या करने वाले थे? | पढ़ने | सोने | खाने | नहाने
  “मोहन माँ के पीछे छिप गया।” वह कैसा था? | शर्मीला | गुस्सैल | बहादुर | घमंडी
  “थाली खाली थी और कुत्ता मुँह चाट रहा था।” खाना किसने खाया? | कुत्ते ने | माँ ने | बिल्ली ने | रवि ने
  “उसके हाथ काँप रहे थे।” उसे क्या हो रहा था? | घबराहट | नींद | भूख | हँसी
  “सबने ताली बजाई।” गाना कैसा था? | अच्छा | बुरा | डरावना | अधूरा
  “रीना की आँखें लाल और गीली थीं।” उसने क्या किया था? | वह रोई थी | वह हँसी थी | वह दौड़ी थी | वह सोई थी
`;
