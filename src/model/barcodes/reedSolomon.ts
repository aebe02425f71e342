/** The polynomial that defines the Galois field, by the size of a word in bits. */
const POLYNOMIALS = { 4: 0x13, 6: 0x43, 8: 0x12d, 10: 0x409, 12: 0x1069 };

export type WordSize = keyof typeof POLYNOMIALS;

/** Adds check words until there are `wordCount` words. A scanner can repair one damaged word for every two check words. */
export function addCheckWords(bits: string, wordSize: WordSize, wordCount: number): string {
  const words = bits.match(RegExp(`.{${wordSize}}`, 'g')) ?? [];
  const { powersOfTwo, multiply } = createGaloisField(wordSize);
  const roots = powersOfTwo.slice(1, wordCount - words.length + 1);

  // Polynomials are lists of coefficients, beginning with the highest power. The first one of the divisor is always 1, and left
  // out.
  const [, ...divisor] = roots.reduce<number[]>(
    (product, root) =>
      [...product, 0].map((it, index) => it ^ multiply(root, product[index - 1] ?? 0)),
    [1],
  );

  // The remainder of the long division of the words by the divisor.
  const checks = words.reduce<number[]>(
    ([first = 0, ...rest], word) => {
      const factor = first ^ parseInt(word, 2);
      return divisor.map((it, index) => multiply(it, factor) ^ (rest[index] ?? 0));
    },
    roots.map(() => 0),
  );
  return bits + checks.map(check => toBits(check, wordSize)).join('');
}

function createGaloisField(wordSize: WordSize) {
  const highest = 2 ** wordSize - 1;
  const powersOfTwo: number[] = [];
  for (let power = 1; powersOfTwo.length < highest; power *= 2) {
    if (power > highest) power ^= POLYNOMIALS[wordSize];
    powersOfTwo.push(power);
  }
  const logarithms = new Map(powersOfTwo.map((power, exponent) => [power, exponent]));

  function multiply(a: number, b: number): number {
    const [logA, logB] = [logarithms.get(a), logarithms.get(b)];
    if (logA === undefined || logB === undefined) return 0;
    return powersOfTwo[(logA + logB) % highest] ?? 0;
  }

  return { powersOfTwo, multiply };
}

export const toBits = (value: number, width: number) => value.toString(2).padStart(width, '0');
