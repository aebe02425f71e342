export const DECIMAL_NUMBERS = 2;

const HALF_A_CENT = 0.005;

/** Ignores rounding errors: 0.1 + 0.2 is not exactly 0.3. */
export function isSameAmount(first: number, second: number): boolean {
  return Math.abs(first - second) < HALF_A_CENT;
}

/** 1 for a charge, -1 for a credit, 0 for less than half a cent. */
export function signOfAmount(amount: number): number {
  return isSameAmount(amount, 0) ? 0 : Math.sign(amount);
}

/** Removes the rounding errors of sums. The airline accepts no fractions of a cent. */
export const roundToCents = (amount: number): number => Number(amount.toFixed(DECIMAL_NUMBERS));
