interface StateCapital {
  name: string;
  capital: string;
}

type Row = readonly [name: string, capital: string];

const statesOf = (rows: readonly Row[]) =>
  rows.map(([name, capital]): StateCapital => ({ name, capital }));

// biome-ignore format: a table reads best with few lines
export const US_STATES = statesOf([
  ["Connecticut", "Hartford"], ["Delaware", "Dover"], ["Maine", "Augusta"],
  ["Maryland", "Annapolis"], ["Massachusetts", "Boston"], ["New Hampshire", "Concord"],
  ["New Jersey", "Trenton"], ["New York", "Albany"], ["Pennsylvania", "Harrisburg"],
  ["Rhode Island", "Providence"], ["Vermont", "Montpelier"],
  ["Illinois", "Springfield"], ["Indiana", "Indianapolis"], ["Iowa", "Des Moines"],
  ["Kansas", "Topeka"], ["Michigan", "Lansing"], ["Minnesota", "Saint Paul"],
  ["Missouri", "Jefferson City"], ["Nebraska", "Lincoln"], ["North Dakota", "Bismarck"],
  ["Ohio", "Columbus"], ["South Dakota", "Pierre"], ["Wisconsin", "Madison"],
  ["Alabama", "Montgomery"], ["Arkansas", "Little Rock"], ["Florida", "Tallahassee"],
  ["Georgia", "Atlanta"], ["Kentucky", "Frankfort"], ["Louisiana", "Baton Rouge"],
  ["Mississippi", "Jackson"], ["North Carolina", "Raleigh"], ["Oklahoma", "Oklahoma City"],
  ["South Carolina", "Columbia"], ["Tennessee", "Nashville"], ["Texas", "Austin"],
  ["Virginia", "Richmond"], ["West Virginia", "Charleston"],
  ["Alaska", "Juneau"], ["Arizona", "Phoenix"], ["California", "Sacramento"],
  ["Colorado", "Denver"], ["Hawaii", "Honolulu"], ["Idaho", "Boise"],
  ["Montana", "Helena"], ["Nevada", "Carson City"], ["New Mexico", "Santa Fe"],
  ["Oregon", "Salem"], ["Utah", "Salt Lake City"], ["Washington", "Olympia"],
  ["Wyoming", "Cheyenne"],
]);

// biome-ignore format: a table reads best with few lines
export const INDIAN_STATES = statesOf([
  ["Uttar Pradesh", "Lucknow"], ["Haryana", "Chandigarh"], ["Himachal Pradesh", "Shimla"],
  ["Punjab", "Chandigarh"], ["Uttarakhand", "Dehradun"], ["Tamil Nadu", "Chennai"],
  ["Karnataka", "Bengaluru"], ["Telangana", "Hyderabad"], ["Andhra Pradesh", "Amaravati"],
  ["Kerala", "Thiruvananthapuram"], ["West Bengal", "Kolkata"], ["Odisha", "Bhubaneswar"],
  ["Jharkhand", "Ranchi"], ["Bihar", "Patna"], ["Maharashtra", "Mumbai"],
  ["Gujarat", "Gandhinagar"], ["Rajasthan", "Jaipur"], ["Goa", "Panaji"],
  ["Assam", "Dispur"], ["Meghalaya", "Shillong"], ["Manipur", "Imphal"],
  ["Mizoram", "Aizawl"], ["Nagaland", "Kohima"], ["Sikkim", "Gangtok"],
  ["Tripura", "Agartala"], ["Arunachal Pradesh", "Itanagar"], ["Madhya Pradesh", "Bhopal"],
  ["Chhattisgarh", "Raipur"],
]);

export interface StateSet {
  title: string;
  /** Whose flag stands beside the title. */
  country: string;
  blurb: string;
  pool: readonly StateCapital[];
}

/** Each for the region whose id its own begins with. */
export const STATE_SETS = new Map<string, StateSet>([
  [
    "us-states",
    {
      title: "US states",
      country: "United States",
      blurb: "Name the state capital",
      pool: US_STATES,
    },
  ],
  [
    "in-states",
    {
      title: "Indian states",
      country: "India",
      blurb: "Name the state capital",
      pool: INDIAN_STATES,
    },
  ],
]);
