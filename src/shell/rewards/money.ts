/** Points as they are read: thousands stand apart. */
export const stars = (points: number) => `${points.toLocaleString()}⭐`;

/** Pounds without needless pence: £5, £0.50. */
export const pounds = (amount: number) =>
  `£${Number.isInteger(amount) ? amount : amount.toFixed(2)}`;
