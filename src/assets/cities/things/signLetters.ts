/** The letters that the signs need, each 4 wide and 6 high. Their lines start at the upper left corner. */
const LETTERS: Partial<Record<string, string>> = {
  A: 'm0 6 l2 -6 l2 6 m-3.3 -2 h2.6',
  E: 'm4 0 h-4 v6 h4 m-4 -3 h3',
  G: 'm4 0 h-4 v6 h4 v-3 h-1.6',
  L: 'v6 h4',
  N: 'm0 6 v-6 l4 6 v-6',
  O: 'h4 v6 h-4 Z',
  R: 'm0 6 v-6 h4 v3 h-4 m1.6 0 l2.4 3',
  S: 'm4 0 h-4 v3 h4 v3 h-4',
  T: 'h4 m-2 0 v6',
  V: 'l2 6 l2 -6',
  5: 'm4 0 h-4 v3 h4 v3 h-4',
};

/** Returns a path to be stroked. Each letter takes 5.5 in width. */
export const signLetters = (text: string) =>
  [...text].map((letter, index) => `M${index * 5.5} 0 ${LETTERS[letter] ?? ''}`).join('');
