/** In thousands of square kilometres, inland waters included, and where the capital lies: north and east. */
type Row = readonly [country: string, area: number, latitude: number, longitude: number];

// biome-ignore format: a table reads best with one row a line
const ROWS: readonly Row[] = [
  ["France", 644, 48.86, 2.35], ["Spain", 506, 40.42, -3.7], ["Italy", 301, 41.9, 12.5],
  ["Germany", 358, 52.52, 13.4], ["Greece", 132, 37.98, 23.73], ["Norway", 385, 59.91, 10.75],
  ["Portugal", 92.2, 38.72, -9.14], ["Ireland", 70.3, 53.35, -6.26], ["Netherlands", 41.9, 52.37, 4.9],
  ["United Kingdom", 244, 51.51, -0.13], ["Sweden", 450, 59.33, 18.07], ["Finland", 338, 60.17, 24.94],
  ["Denmark", 43.1, 55.68, 12.57], ["Poland", 313, 52.23, 21.01], ["Belgium", 30.7, 50.85, 4.35],
  ["Switzerland", 41.3, 46.95, 7.45], ["Austria", 83.9, 48.21, 16.37], ["Iceland", 103, 64.15, -21.94],
  ["Croatia", 56.6, 45.81, 15.98], ["Hungary", 93, 47.5, 19.04], ["Czech Republic", 78.9, 50.08, 14.44],
  ["Romania", 238, 44.43, 26.1], ["Ukraine", 604, 50.45, 30.52], ["Bulgaria", 111, 42.7, 23.32],
  ["Serbia", 77.5, 44.79, 20.45], ["Belarus", 208, 53.9, 27.57], ["Lithuania", 65.3, 54.69, 25.28],
  ["Latvia", 64.6, 56.95, 24.11], ["Estonia", 45.3, 59.44, 24.75], ["Slovakia", 49, 48.15, 17.11],
  ["Slovenia", 20.3, 46.06, 14.51], ["Albania", 28.7, 41.33, 19.82], ["Cyprus", 9.25, 35.17, 33.36],
  ["Luxembourg", 2.59, 49.61, 6.13], ["Moldova", 33.8, 47.01, 28.86], ["Bosnia and Herzegovina", 51.2, 43.86, 18.41],
  ["Montenegro", 13.8, 42.44, 19.26], ["North Macedonia", 25.7, 42, 21.43], ["Japan", 378, 35.68, 139.69],
  ["India", 3290, 28.61, 77.21], ["China", 9600, 39.9, 116.4], ["South Korea", 100, 37.57, 126.98],
  ["Thailand", 513, 13.75, 100.5], ["Vietnam", 331, 21.03, 105.85], ["Indonesia", 1900, -6.2, 106.82],
  ["Pakistan", 882, 33.69, 73.05], ["Saudi Arabia", 2150, 24.71, 46.68], ["Iraq", 438, 33.31, 44.37],
  ["Israel", 22.1, 31.78, 35.22], ["Mongolia", 1560, 47.92, 106.92], ["Iran", 1650, 35.69, 51.39],
  ["Afghanistan", 653, 34.53, 69.17], ["Myanmar", 677, 19.75, 96.1], ["North Korea", 121, 39.03, 125.75],
  ["Bangladesh", 148, 23.81, 90.41], ["Sri Lanka", 65.6, 6.89, 79.92], ["Nepal", 147, 27.72, 85.32],
  ["Bhutan", 38.4, 27.47, 89.64], ["Cambodia", 181, 11.56, 104.92], ["Laos", 237, 17.97, 102.6],
  ["Malaysia", 331, 3.14, 101.69], ["Philippines", 300, 14.6, 120.98], ["Taiwan", 36.2, 25.04, 121.56],
  ["Jordan", 89.3, 31.95, 35.93], ["Lebanon", 10.5, 33.89, 35.5], ["Syria", 185, 33.51, 36.29],
  ["Yemen", 528, 15.35, 44.21], ["Oman", 310, 23.59, 58.41], ["United Arab Emirates", 83.6, 24.45, 54.38],
  ["Qatar", 11.6, 25.29, 51.53], ["Kuwait", 17.8, 29.38, 47.99], ["Uzbekistan", 447, 41.3, 69.24],
  ["Turkmenistan", 488, 37.95, 58.38], ["Kyrgyzstan", 200, 42.87, 74.59], ["Tajikistan", 143, 38.56, 68.77],
  ["Brunei", 5.77, 4.89, 114.94], ["Timor-Leste", 14.9, -8.56, 125.57], ["Egypt", 1000, 30.04, 31.24],
  ["Kenya", 580, -1.29, 36.82], ["South Africa", 1220, -25.75, 28.19], ["Nigeria", 924, 9.06, 7.49],
  ["Morocco", 447, 34.02, -6.83], ["Ghana", 239, 5.56, -0.2], ["Ethiopia", 1100, 9.01, 38.75],
  ["Algeria", 2380, 36.75, 3.06], ["Libya", 1760, 32.89, 13.19], ["Sudan", 1860, 15.5, 32.56],
  ["South Sudan", 644, 4.85, 31.58], ["Madagascar", 587, -18.88, 47.51], ["Tanzania", 947, -6.17, 35.74],
  ["Angola", 1250, -8.84, 13.23], ["Mozambique", 799, -25.97, 32.57], ["Zambia", 753, -15.39, 28.32],
  ["Zimbabwe", 391, -17.83, 31.05], ["Uganda", 242, 0.35, 32.58], ["Cameroon", 475, 3.85, 11.5],
  ["Namibia", 825, -22.56, 17.07], ["Botswana", 582, -24.65, 25.91], ["Senegal", 197, 14.72, -17.47],
  ["Mali", 1240, 12.64, -8], ["Chad", 1280, 12.13, 15.06], ["Niger", 1270, 13.51, 2.11],
  ["Tunisia", 164, 36.81, 10.18], ["Somalia", 638, 2.05, 45.32], ["Rwanda", 26.3, -1.94, 30.06],
  ["Ivory Coast", 322, 6.83, -5.29], ["Mauritania", 1030, 18.08, -15.98], ["Liberia", 111, 6.3, -10.8],
  ["Sierra Leone", 71.7, 8.48, -13.23], ["Guinea", 246, 9.54, -13.68],
  ["Democratic Republic of the Congo", 2340, -4.32, 15.31], ["Republic of the Congo", 342, -4.27, 15.27],
  ["Eritrea", 118, 15.32, 38.93], ["Gabon", 268, 0.39, 9.45], ["Eswatini", 17.4, -26.32, 31.14],
  ["Lesotho", 30.4, -29.31, 27.48], ["Benin", 115, 6.5, 2.61], ["Burkina Faso", 274, 12.37, -1.52],
  ["Burundi", 27.8, -3.43, 29.92], ["Central African Republic", 623, 4.37, 18.56], ["Djibouti", 23.2, 11.59, 43.15],
  ["Equatorial Guinea", 28.1, 3.75, 8.78], ["Gambia", 11.3, 13.45, -16.58], ["Guinea-Bissau", 36.1, 11.86, -15.6],
  ["Malawi", 118, -13.96, 33.79], ["Togo", 56.8, 6.13, 1.22], ["Canada", 9980, 45.42, -75.7],
  ["Mexico", 1960, 19.43, -99.13], ["United States", 9830, 38.9, -77.04], ["Cuba", 110, 23.11, -82.37],
  ["Jamaica", 11, 18, -76.79], ["Haiti", 27.8, 18.54, -72.34], ["Dominican Republic", 48.7, 18.49, -69.93],
  ["Panama", 75.4, 8.98, -79.52], ["Costa Rica", 51.1, 9.93, -84.08], ["Nicaragua", 130, 12.13, -86.25],
  ["Honduras", 112, 14.07, -87.19], ["Guatemala", 109, 14.63, -90.51], ["El Salvador", 21, 13.69, -89.22],
  ["Belize", 23, 17.25, -88.77], ["Bahamas", 13.9, 25.05, -77.35], ["Greenland", 2170, 64.18, -51.72],
  ["Trinidad and Tobago", 5.13, 10.65, -61.51], ["Brazil", 8520, -15.79, -47.88], ["Argentina", 2780, -34.6, -58.38],
  ["Peru", 1290, -12.05, -77.04], ["Chile", 756, -33.45, -70.67], ["Colombia", 1140, 4.71, -74.07],
  ["Venezuela", 912, 10.48, -66.9], ["Bolivia", 1100, -19.04, -65.26], ["Ecuador", 256, -0.18, -78.47],
  ["Paraguay", 407, -25.28, -57.64], ["Uruguay", 176, -34.9, -56.19], ["Guyana", 215, 6.8, -58.16],
  ["Suriname", 164, 5.85, -55.2], ["Australia", 7690, -35.28, 149.13], ["New Zealand", 268, -41.29, 174.78],
  ["Fiji", 18.3, -18.14, 178.44], ["Papua New Guinea", 463, -9.44, 147.18], ["Vanuatu", 12.2, -17.73, 168.32],
  ["Solomon Islands", 28.9, -9.43, 159.96], ["Russia", 17100, 55.76, 37.62], ["Turkey", 784, 39.93, 32.86],
  ["Georgia", 69.7, 41.72, 44.78], ["Armenia", 29.7, 40.18, 44.51], ["Azerbaijan", 86.6, 40.41, 49.87],
  ["Kazakhstan", 2720, 51.13, 71.43],
];

interface CountrySize {
  /** In square kilometres, to three figures. */
  area: number;
  /** East first, as maps have it. */
  capitalAt: readonly [longitude: number, latitude: number];
}

export const COUNTRY_SIZES: ReadonlyMap<string, CountrySize> = new Map(
  ROWS.map(([country, area, latitude, longitude]) => [
    country,
    { area: area * 1000, capitalAt: [longitude, latitude] },
  ]),
);
