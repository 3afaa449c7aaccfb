import type { SiegeState } from "../../../src/forge/siege/types.ts";

type Siege = Pick<SiegeState, "city" | "flavour" | "place" | "boss" | "villain" | "weakness">;

const WEAKNESSES = {
  maths: "Maths",
  english: "English",
  science: "Science",
  humanities: "Humanities",
};

function siege(text: string): Siege {
  const [city, flavour, place, boss, villain, subject] = text.split(" | ") as string[];
  const label = WEAKNESSES[subject as keyof typeof WEAKNESSES];
  if (!label) throw new Error(`Not a siege: ${text}`);
  const weakness = { subject: subject!, label };
  return { city, flavour, place, boss, villain, weakness } as Siege;
}

/** One for each month of the year: city | what has become of it | place | villain's face | name | fears. */
export const SIEGES = `
Little Thaw | every clock has stopped at ten to four | ice | ⛄ | The Late Mr Icicle | maths
Quillhaven | the letter boxes have been sewn shut | carnival | 🕷️ | Madam Threadneedle | english
Gustminster | the wind took the roofs and won't say where | storm | 🦅 | Lord Draught | science
Puddleford | it rains upwards, mostly on Mondays | meadow | 🐸 | The Duke of Drip | humanities
Bellbury | the bells ring, except when they are asked | ruins | 🦇 | Count Clangour | maths
Longnoon | nobody has been able to go to bed since Tuesday | desert | 🦂 | Doctor Wide-Awake | english
Sandwick Pier | the sea went out and has not written | ocean | 🦀 | Captain Low Tide | science
Tramchester | all trams go round in circles, and so do the drivers | neon | 🐙 | The Roundabout | humanities
Inkerton | somebody has rubbed out the street names | tech | 👻 | Miss Take | english
Lantern Hill | a pumpkin has been elected mayor | haunt | 🎃 | Mayor Hollow | maths
Fogbourne | the fog comes in without knocking | forest | 🐍 | Old Pea Soup | science
Parcel Cross | the post office has swallowed December | city | 🐗 | Sir Return-to-Sender | humanities
`
  .trim()
  .split("\n")
  .map(siege);
