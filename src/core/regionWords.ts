import type { RegionId } from "./region.ts";

/**
 * Words and phrases of the content, each beside what children of another region say. The longest
 * phrase wins, so "football cards" can be something else than football. A new one must not fit where
 * the old word means something different: "a lift" is an elevator, "lift" is not.
 */
const US_AND_INDIA = `
  head teacher = principal
  headteacher = principal
  jumper = sweater
  jumpers = sweaters
  bicarbonate of soda = baking soda
  alkali = base
  an alkali = a base
  alkalis = bases
  alkaline = basic
  index = exponent
  an index = an exponent
  indices = exponents
  human development index = human Development Index
  womb = uterus
  sycamore = maple
  put on a plaster = put on a bandage
  the plaster comes = the bandage comes
  makkah = Mecca
  oceania = Australia
  oceania with australia = Australia
  first index = first index
`;

const US = `
  the holidays have gone = the vacation has gone
  had a puncture = had a flat tire
  analyses a sample = analyzes a sample
  your year = your grade
  my year = my grade
  through parliament = through Congress
  lift logic = elevator Logic
  this lift = this elevator
  the lift to let = the elevator to let
  the lifts do = the elevators do
  every lift = every elevator
  the lifts of a building = the elevators of a building
  lift runs = elevator runs
  lifts run = elevators run
  salt on your chips = salt on your fries
  spanners = wrenches
  washing line = clothesline
  for a fortnight = for two weeks
  on the bonnet = on the hood
  a dressing gown = a bathrobe
  a plaster on his = a bandage on his
  a plaster with ducks = a bandage with ducks
  the bins = the trash cans
  tin of peaches = can of peaches
  tins of peaches = cans of peaches
  other people's chips = other people's fries
  on your holiday = on your vacation
  carry your torch through the dark = carry your torch through the dark
  two trolleys = two carts
  left trolley = left cart
  right trolley = right cart
  wall socket = wall outlet
  a wall socket gives 230 = a wall outlet gives 120
  cotton wool = cotton balls
  films = movies
  one film = one movie
  timetable = schedule
  timetables = schedules
  adverts = ads
  telephone box = phone booth
  in hospital = in the hospital
  public transport = public transportation
  power station = power plant
  power stations = power plants
  better marks = better grades
  a new pupil = a new student
  minibeast = bug
  minibeasts = bugs
  revision session = study session
  grid references = latitude and longitude
  full stop = period
  full stops = periods
  inverted commas = quotation marks
  speech marks = quotation marks
  headmaster = principal
  mum = mom
  mums = moms
  mum's flat = mom's apartment
  size of a flat = size of an apartment
  look for flats = look for apartments
  a large flat = a large apartment
  high street = main street
  teatime = dinnertime
  bottle tops = bottle caps
  autumn = fall
  in autumn = in the fall
  in one autumn = in one fall
  football = soccer
  a football = a soccer ball
  a football match = a soccer game
  a football pitch = a soccer field
  a football star = a soccer star
  a football team = a soccer team
  football pitch = soccer field
  football field = soccer field
  full football = full soccer ball
  inside the football = inside the soccer ball
  letter boxes = mailboxes
  dinner lady's = lunch lady's
  gherkins = pickles
  tinned = canned
  rubbed out = erased
  wrong way round = wrong way around
  flat football = flat soccer ball
  at the football = at the soccer games
  football match = soccer game
  footballer = soccer player
  biscuit = cookie
  biscuits = cookies
  sweets = candies
  ice lolly = popsicle
  an ice lolly = a popsicle
  car park = parking lot
  car parks = parking lots
  trainers = sneakers
  a jumper = a sweater
  wellies = rain boots
  trousers = pants
  pyjamas = pajamas
  pavement = sidewalk
  queue = line
  queues = lines
  lorry = truck
  lorries = trucks
  pram = stroller
  cinema = movie theater
  cinema ticket = movie ticket
  cinema tickets = movie tickets
  film night, and you pick the film = movie night, and you pick the movie
  motorway = highway
  petrol = gasoline
  torch = flashlight
  torches = flashlights
  rubbish = trash
  ladybird = ladybug
  ladybirds = ladybugs
  tin of beans = can of beans
  tins of beans = cans of beans
  a tin is a cylinder = a can is a cylinder
  food tin = food can
  food tins = food cans
  three tins = three cans
  a lift = an elevator
  the lift was broken = the elevator was broken
  a tap fills = a faucet fills
  a tap runs = a faucet runs
  a tap dripped = a faucet dripped
  the tap dripped = the faucet dripped
  from a tap = from a faucet
  holidays = vacation
  national holidays = national holidays
  on holiday = on vacation
  a short holiday = a short vacation
  pocket money = allowance
  washing-up = dishes
  hang up the washing = hang up the laundry
  lay the table = set the table
  cling film = plastic wrap
  sun cream = sunscreen
  a full trolley = a full shopping cart
  semi-colon = semicolon
  eggs, milk, bread and jam = eggs, milk, bread, and jam
  a tent, a map and a lamp = a tent, a map, and a lamp
  semi-colons = semicolons
  gran = grandma
  great-gran = great-grandma
  grandad = grandpa
  put litter into the bin = put litter in the trash can
  a lie-in that nobody disturbs = a morning to sleep in
  build a den = build a fort
  we've got a den = we've got a fort
  every answer on the den = every answer on the fort
  with the crisps = with the chips
  postman = mailman
  corner shop = corner Store
  the corner shop = the corner store
  sports hall = gym
  councillor = councilor
  it was a cupboard = it was a closet
  it is not a cupboard = it is not a closet
  back to the cupboard = back to the closet
  last night she rang = last night she called
  i rang her = I called her
  book token = bookstore gift card
  aeroplane = airplane
  an aeroplane = an airplane
  anticlockwise = counterclockwise
  trapezium = trapezoid
  trapezia = trapezoids
  trapeziums = trapezoids
  cuboid = rectangular prism
  cuboids = rectangular prisms
  surd = radical
  surds = radicals
  standard form = scientific notation
  highest common factor = greatest common factor
  HCF = GCF
  pythagoras' theorem = the Pythagorean theorem
  gradient = slope
  gradients = slopes
  simultaneous equations = systems of equations
  factorise = factor
  factorises = factors
  factorised = factored
  factorising = factoring
  nought = zero
  noughts = zeros
  brackets = parentheses
  the bracket = the parentheses
  a bracket = parentheses
  one bracket = one pair of parentheses
  each bracket = each pair of parentheses
  first bracket = first pair of parentheses
  second bracket = second pair of parentheses
  bracket = parenthesis
  pence = cents
  per cent = percent
  co-interior = same-side interior
  right-angled = right
  to the nearest penny = to the nearest cent
  half-way = halfway
  mol/dm³ = mol/L
  dm³ = L
  relative formula mass = formula mass
  relative atomic mass = atomic mass
  gullet = esophagus
  relay neurone = interneuron
  woodlouse = pill bug
  woodlice = pill bugs
  pond skater = water strider
  pond skaters = water striders
  sweetcorn = corn
  wholemeal = whole wheat
  wellington boots = rain boots
  railway line = railroad track
  railway = railroad
  railways = railroads
  parcel = package
  parcels = packages
  any pupil = any student
  pupils = students
  queuing = lining up
  the trolley = the cart
  skipping rope = jump rope
  skipping ropes = jump ropes
  paddling pool = wading pool
  sandpit = sandbox
  run-off = runoff
  hairdryer = hair dryer
  cookery = cooking
  hot cooker = hot stove
  measuring jug = measuring cup
  a jug = a pitcher
  one big jug = one big pitcher
  the jug = the pitcher
  at playtime = at recess
  my nan = my grandma
  becomes dearer = becomes more expensive
  other kit = other equipment
  the same kit = the same equipment
  a film = a movie
  the film = the movie
  marks in a test = points on a test
  test marks = test scores
  north-east = northeast
  north-west = northwest
  south-east = southeast
  south-west = southwest
  first world war = World War I
  the first world war = World War I
  second world war = World War II
  the second world war = World War II
  oceania lies in the south-east. australia is its largest country = Australia lies in the southeast, between two oceans
`;

const IN = `
  your year = your class
  my year = my class
  numbers to 10,000,000 = lakhs and crores
  pancakes for breakfast = parathas or dosas for breakfast
  mile = kilometre
  miles = kilometres
  pence = paise
  hundred thousands = lakhs
  in the millions = in the ten lakhs
  read numbers up to ten million = read numbers up to one crore
  the commas cut the number into groups of three = the commas cut the number into lakhs, thousands and the rest
  four million, three hundred and five thousand = forty-three lakh, five thousand
  the groups are 2 million, 714 thousand = the groups are 27 lakh, 14 thousand
  in 714 the 7 stands for 700, and this group counts thousands = the 7 stands in the lakhs, so it is 7 lakh
  groups of three: millions, thousands, the rest = groups: crores, lakhs, thousands, the rest
  gullet = food pipe
  wellies = gumboots
  wellington boots = gumboots
  trainers = sports shoes
  wesak = Buddha Purnima
  vaisakhi = Baisakhi
  the river ganges = the Ganga
  oceania lies in the south-east. australia is its largest country = Australia lies in the south-east, between two oceans
`;

/** Names that stories and sums give to children. Each keeps its initial: pictures write only that. */
const INDIAN_NAMES = `
  Ben = Bharat, Bella = Bhavna, Chen = Chetan, Chloe = Charu, Dara = Divya, Ella = Esha,
  Finn = Farhan, Grace = Gauri, Isla = Isha, Kwame = Kabir, Leo = Lokesh, Mei = Meera,
  Noah = Nikhil, Poppy = Pooja, Sofia = Sara, Tom = Tarun, Violet = Vidya, Wes = Wasim
`;

export interface Words {
  /** In lower case: the first letter follows the text. */
  phrases: ReadonlyMap<string, string>;
  names: ReadonlyMap<string, string>;
}

function pairs(table: string, between: string): Map<string, string> {
  const rows = table.split(between).map((row) => row.trim());
  return new Map(rows.filter(Boolean).map((row) => row.split(" = ") as [string, string]));
}

export const REGION_WORDS = new Map<RegionId, Words>([
  ["us", { phrases: pairs(US_AND_INDIA + US, "\n"), names: new Map() }],
  ["in", { phrases: pairs(US_AND_INDIA + IN, "\n"), names: pairs(INDIAN_NAMES, ",") }],
]);
