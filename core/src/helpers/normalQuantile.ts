const density = (z: number) => Math.exp((-z * z) / 2) / Math.sqrt(2 * Math.PI);

/** The standard normal distribution up to `z`, by its power series. */
function cumulative(z: number): number {
  let sum = z;
  for (let term = z, divisor = 3; Math.abs(term) > Number.EPSILON; divisor += 2) {
    term *= (z * z) / divisor;
    sum += term;
  }
  return 0.5 + sum * density(z);
}

/** Newton's method, which from the middle never steps past the place it looks for. */
function standardQuantile(probability: number): number {
  let z = 0;
  for (let step = 1; Math.abs(step) > 1e-12; z += step) step = (probability - cumulative(z)) / density(z);
  return z;
}

/** The value below which a normally distributed one stays with this probability, between 0 and 1. */
export const normalQuantile = (probability: number, mean: number, deviation: number) =>
  mean + deviation * standardQuantile(probability);
