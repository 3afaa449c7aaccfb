import type { RegionId } from "./region.ts";
import { type Phrases, pairs } from "./regionWords.ts";

/**
 * What questions and lessons say otherwise in another region, beyond `regionWords.ts`: words that mean
 * something else in the rest of the app ("index" is an exponent in maths), and whole sentences.
 */
const US_AND_INDIA = `
  index = exponent
  an index = an exponent
  indices = exponents
  human development index = human Development Index
  womb = uterus
  sycamore = maple
  the plaster comes = the bandage comes
  makkah = Mecca
  oceania = Australia
  oceania with australia = Australia
  first index = first index
  in a wood, hawks = in a forest, hawks
  the soil of a wood = the soil of a forest
  my nan = my grandma
  an exclamation starts = an exclamation often starts
`;

const US = `
  the holidays have gone = the vacation has gone
  had a puncture = had a flat tire
  analyses a sample = analyzes a sample
  the bins = the trash cans
  wall socket = wall outlet
  a wall socket gives 230 = a wall outlet gives 120
  one film = one movie
  telephone box = phone booth
  better marks = better grades
  a new pupil = a new student
  grid references = latitude and longitude
  mum's flat = mom's apartment
  size of a flat = size of an apartment
  look for flats = look for apartments
  a large flat = a large apartment
  in one autumn = in one fall
  full football = full soccer ball
  inside the football = inside the soccer ball
  dinner lady's = lunch lady's
  flat football = flat soccer ball
  film night, and you pick the film = movie night, and you pick the movie
  a tin is a cylinder = a can is a cylinder
  three tins = three cans
  the lift was broken = the elevator was broken
  a tap fills = a faucet fills
  a tap runs = a faucet runs
  a tap dripped = a faucet dripped
  the tap dripped = the faucet dripped
  from a tap = from a faucet
  a full trolley = a full shopping cart
  eggs, milk, bread and jam = eggs, milk, bread, and jam
  a tent, a map and a lamp = a tent, a map, and a lamp
  put litter into the bin = put litter in the trash can
  a lie-in that nobody disturbs = a morning to sleep in
  build a den = build a fort
  book token = bookstore gift card
  standard form = scientific notation
  pythagoras' theorem = the Pythagorean theorem
  brackets = parentheses
  the bracket = the parentheses
  a bracket = parentheses
  one bracket = one pair of parentheses
  each bracket = each pair of parentheses
  first bracket = first pair of parentheses
  second bracket = second pair of parentheses
  bracket = parenthesis
  co-interior = same-side interior
  to the nearest penny = to the nearest cent
  relative formula mass = formula mass
  relative atomic mass = atomic mass
  gullet = esophagus
  relay neurone = interneuron
  any pupil = any student
  queuing = lining up
  the trolley = the cart
  run-off = runoff
  hot cooker = hot stove
  look for flats = look for apartments
  measuring jug = measuring cup
  a jug = a pitcher
  one big jug = one big pitcher
  the jug = the pitcher
  becomes dearer = becomes more expensive
  see overleaf = see other side
  tatty = shabby
  mx + c, m is = mx + b, m is
  c is where the line = b is where the line
  only c is left = only b is left
  sine rule = law of sines
  cosine rule = law of cosines
  sine and cosine rules = laws of sines and cosines
  stationary point = critical point
  stationary points = critical points
  where is its turning point = where is its vertex
  its turning point lies = its vertex lies
  x at its turning point = x at its vertex
  so the turning point = so the vertex
  that is the turning point = that is the vertex
  the turning point between = the vertex between
  turning point of y = vertex of y
  alternate angle = alternate interior angle
  alternate angles = alternate interior angles
  an enlargement = a dilation
  collect like terms = combine like terms
  collecting like terms = combining like terms
  like terms collected = like terms combined
  in a closed wardrobe = in a closed closet
  one in a cupboard = one in a closet
  the bean in the cupboard = the bean in the closet
  the one in the cupboard = the one in the closet
  missing in a cupboard = missing in a closet
  a cupboard for the torah = a cabinet for the Torah
  kept in a cupboard = kept in a cabinet
  water in the bath = water in the bathtub
  has toothache = has a toothache
  hungry any more = hungry anymore
  see it any more = see it anymore
  believes you any more = believes you anymore
  happen any more = happen anymore
  split any more = split anymore
  enemy any more = enemy anymore
  round the tin holds = around the can holds
  in her cot = in her crib
  pupils' council = student council
  a toffee = a piece of toffee
  to tick one thing = to check one thing
  a lake. it is four degrees = a lake. It is forty degrees
  greaseproof paper = wax paper
  round the year = around the year
  round the edge = around the edge
  round a point they = around a point they
  round every circle = around every circle
  all the way round is = all the way around is
  flu jab = flu shot
  our washing = our laundry
  wet washing = wet laundry
  washing on the line = laundry on the line
  morning break = morning recess
  for the toilet = for the bathroom
  after the toilet = after using the bathroom
  eat chips = eat fries
  only chips for a week = only fries for a week
  netball match = basketball game
  in a dark cupboard = in a dark closet
  bag of boiled sweets = bag of hard candy
  jar of sweets = jar of candy
  tray of sweets = tray of candy
  sweets before bed = candy before bed
  ate sweets = ate candy
  have in sweets = have in candy
  a game, sweets, = a game, candy,
  holding a sweet = holding a candy
  in the wrong axis = across the wrong axis
  other kit = other equipment
  the same kit = the same equipment
  marks in a test = points on a test
  test marks = test scores
  oceania lies in the south-east. australia is its largest country = Australia lies in the southeast. It lies between two oceans
  in the swimming team = on the swim team
  the swimming team = the swim team
  turned round = turned around
  swept round = swept around
  the scales must balance = the scale must balance
  the scales are level = the scale is level
  the scales stay level = the scale stays level
  the scales tip = the scale tips
  the scales only say = the scale only says
  use the scales = use the scale
  story of the scales = story of the scale
  <scales> = scale
  the rest cycle = the rest ride bikes
  what percentage cycle = what percentage ride bikes
  scatter graph = scatter plot
  scatter graphs = scatter plots
  half a unit out = half a unit off
  the goodness of the food passes = the nutrients in the food pass
  the goodness of the food = the nutrients in the food
  letting the goodness = letting the nutrients
  racing car = race car
  racing cars = race cars
  a bit ill = a little sick
  reaches further = reaches farther
  forwards = forward
`;

const IN = `
  numbers to 10,000,000 = lakhs and crores
  pancakes for breakfast = parathas or dosas for breakfast
  mile = kilometre
  miles = kilometres
  hundred thousands = lakhs
  in the millions = in the ten lakhs
  read numbers up to ten million = read numbers up to one crore
  the commas cut the number into groups of three = the commas cut the number into lakhs, thousands and the rest
  four million, three hundred and five thousand = forty-three lakh, five thousand
  the groups are 2 million, 714 thousand = the groups are 27 lakh, 14 thousand
  in 714 the 7 stands for 700, and this group counts thousands = the 7 stands in the lakhs, so it is 7 lakh
  groups of three: millions, thousands, the rest = groups: crores, lakhs, thousands, the rest
  gullet = food pipe
  wesak = Buddha Purnima
  vaisakhi = Baisakhi
  the river ganges = the Ganga
  oceania lies in the south-east. australia is its largest country = Australia lies in the south-east. It lies between two oceans
  lard = ghee
  asparagus = bamboo shoot
  a chamber pot under the bed = a telegram with urgent news
  many homes had no toilet indoors = hardly anybody had a telephone
  candles and coal fires = oil lamps and clay stoves
  vole = mouse
  voles = mice
  shrews = frogs
  less fuel is burned for heating = less power is needed for cooling
  a gas boiler = a gas stove
  at the football = at the football ground
`;

/** Names that stories and sums give to children. Each keeps its initial: pictures write only that. */
const NAMES = `
  Ann = Anu, Ben = Bharat, Bella = Bhavna, Chen = Chetan, Chloe = Charu, Dara = Divya, Ella = Esha,
  Finn = Farhan, Grace = Gauri, Isla = Isha, Kwame = Kabir, Leo = Lokesh, Mei = Meera,
  Noah = Nikhil, Poppy = Pooja, Sofia = Sara, Tom = Tarun, Violet = Vidya, Wes = Wasim
`;

export const INDIAN_NAMES = pairs(NAMES, ",");

export const QUESTION_WORDS = new Map<RegionId, Phrases>([
  ["us", pairs(US_AND_INDIA + US)],
  ["in", pairs(US_AND_INDIA + IN)],
]);
