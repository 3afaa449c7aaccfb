import { pick, type Random, shuffle } from "../random.ts";

export interface Element {
  name: string;
  symbol: string;
}

/** All of them, by their number: hydrogen is the first. */
export const PERIODIC_TABLE: readonly Element[] = (
  "Hydrogen:H Helium:He Lithium:Li Beryllium:Be Boron:B Carbon:C Nitrogen:N Oxygen:O Fluorine:F Neon:Ne " +
  "Sodium:Na Magnesium:Mg Aluminium:Al Silicon:Si Phosphorus:P Sulfur:S Chlorine:Cl Argon:Ar Potassium:K " +
  "Calcium:Ca Scandium:Sc Titanium:Ti Vanadium:V Chromium:Cr Manganese:Mn Iron:Fe Cobalt:Co Nickel:Ni " +
  "Copper:Cu Zinc:Zn Gallium:Ga Germanium:Ge Arsenic:As Selenium:Se Bromine:Br Krypton:Kr Rubidium:Rb " +
  "Strontium:Sr Yttrium:Y Zirconium:Zr Niobium:Nb Molybdenum:Mo Technetium:Tc Ruthenium:Ru Rhodium:Rh " +
  "Palladium:Pd Silver:Ag Cadmium:Cd Indium:In Tin:Sn Antimony:Sb Tellurium:Te Iodine:I Xenon:Xe Caesium:Cs " +
  "Barium:Ba Lanthanum:La Cerium:Ce Praseodymium:Pr Neodymium:Nd Promethium:Pm Samarium:Sm Europium:Eu " +
  "Gadolinium:Gd Terbium:Tb Dysprosium:Dy Holmium:Ho Erbium:Er Thulium:Tm Ytterbium:Yb Lutetium:Lu Hafnium:Hf " +
  "Tantalum:Ta Tungsten:W Rhenium:Re Osmium:Os Iridium:Ir Platinum:Pt Gold:Au Mercury:Hg Thallium:Tl Lead:Pb " +
  "Bismuth:Bi Polonium:Po Astatine:At Radon:Rn Francium:Fr Radium:Ra Actinium:Ac Thorium:Th Protactinium:Pa " +
  "Uranium:U Neptunium:Np Plutonium:Pu Americium:Am Curium:Cm Berkelium:Bk Californium:Cf Einsteinium:Es " +
  "Fermium:Fm Mendelevium:Md Nobelium:No Lawrencium:Lr Rutherfordium:Rf Dubnium:Db Seaborgium:Sg Bohrium:Bh " +
  "Hassium:Hs Meitnerium:Mt Darmstadtium:Ds Roentgenium:Rg Copernicium:Cn Nihonium:Nh Flerovium:Fl " +
  "Moscovium:Mc Livermorium:Lv Tennessine:Ts Oganesson:Og"
)
  .split(" ")
  .map((pair) => {
    const [name, symbol] = pair.split(":") as [string, string];
    return { name, symbol };
  });

const elements = (symbols: string): readonly Element[] =>
  symbols
    .split(" ")
    .map((symbol) => PERIODIC_TABLE.find((element) => element.symbol === symbol) as Element);

const COMMON_ELEMENTS = elements("H He C N O Na Mg Al S Cl K Ca Fe Cu Zn Ag Au Pb");

const MORE_ELEMENTS = elements("Li Be B F Ne Si P Ar Mn Ni Br I Sn Hg U Co Cr Ba");

export const ALL_ELEMENTS = [...COMMON_ELEMENTS, ...MORE_ELEMENTS];

interface ElementQuestion {
  name: string;
  /** The symbol. */
  answer: string;
  options: string[];
}

/** The elements that are asked for; wrong symbols may come from all of them. */
export function elementPool(tier: number): readonly Element[] {
  if (tier <= 5) return COMMON_ELEMENTS;
  return tier === 6 ? [...COMMON_ELEMENTS, ...MORE_ELEMENTS.slice(0, 9)] : ALL_ELEMENTS;
}

export function elementQuestion(tier: number, random: Random = Math.random): ElementQuestion {
  const element = pick(elementPool(tier), random);
  const others = shuffle(
    ALL_ELEMENTS.filter((other) => other !== element),
    random,
  );
  const options = shuffle([element, ...others.slice(0, 3)], random).map(({ symbol }) => symbol);
  return { name: element.name, answer: element.symbol, options };
}
