/** The parts of a total, none so small that its text has no room. They add up to 1. */
export function shares(amounts: number[], least: number): number[] {
  const total = amounts.reduce((sum, amount) => sum + amount, 0);
  const raised = amounts.map((amount) => Math.max(least, amount / total));
  const sum = raised.reduce((all, share) => all + share, 0);
  return raised.map((share) => share / sum);
}

/** Where each part begins, from 0. */
export function starts(sizes: number[]): number[] {
  let end = 0;
  return sizes.map((size) => {
    end += size;
    return end - size;
  });
}
