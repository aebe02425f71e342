import { G, Path } from 'react-native-svg';

/** The letters stand on y = 72, and the tallest ones reach up to y = 6. Half the width of the stroke is added at each end. */
export const LETTERING_HEIGHT = 78;

const STROKE = 12;
const RING = 'M0 50 a22 22 0 1 0 44 0 a22 22 0 1 0 -44 0';

/** The space that a letter needs at each side: a straight side needs the most, an open one the least. */
const sideSpacing = { stem: 10.5, round: 9, open: 5 };

interface Letter {
  line: string;
  width: number;
  left: keyof typeof sideSpacing;
  right: keyof typeof sideSpacing;
}

/** Our own letters, made of circles and lines. */
const letters: Record<string, Letter> = {
  a: { line: `${RING} M44 28 V72`, width: 44, left: 'round', right: 'stem' },
  b: { line: `${RING} M0 6 V72`, width: 44, left: 'stem', right: 'round' },
  d: { line: `${RING} M44 6 V72`, width: 44, left: 'round', right: 'stem' },
  e: { line: 'M0 50 H44 A22 22 0 1 0 37 66', width: 44, left: 'round', right: 'round' },
  i: { line: 'M0 28 V72 M0 8 V8.1', width: 0, left: 'stem', right: 'stem' },
  k: { line: 'M0 6 V72 M28 28 L0 53 M11 43 L30 72', width: 30, left: 'stem', right: 'open' },
  l: { line: 'M0 6 V72', width: 0, left: 'stem', right: 'stem' },
  m: {
    line: 'M0 72 V28 M0 47 A17 19 0 0 1 34 47 V72 M34 47 A17 19 0 0 1 68 47 V72',
    width: 68,
    left: 'stem',
    right: 'stem',
  },
  n: { line: 'M0 72 V28 M0 49 A20 21 0 0 1 40 49 V72', width: 40, left: 'stem', right: 'stem' },
  o: { line: RING, width: 44, left: 'round', right: 'round' },
  r: { line: 'M0 28 V72 M0 50 A22 22 0 0 1 19 28', width: 19, left: 'stem', right: 'open' },
  t: { line: 'M10 10 V58 A14 14 0 0 0 24 72 M0 28 H24', width: 24, left: 'open', right: 'open' },
  v: { line: 'M0 28 L19 72 L38 28', width: 38, left: 'open', right: 'open' },
  w: { line: 'M0 28 L15 72 L30 32 L45 72 L60 28', width: 60, left: 'open', right: 'open' },
  z: { line: 'M0 28 H32 L0 72 H32', width: 32, left: 'open', right: 'open' },
};

export function Lettering({ text, color }: { text: string; color: string }) {
  return (
    <G fill="none" stroke={color} strokeWidth={STROKE} strokeLinecap="round" strokeLinejoin="round">
      {layOutLetters(text).map(({ x, line }) => (
        <Path key={x} transform={`translate(${x}, 0)`} d={line} />
      ))}
    </G>
  );
}

export function getLetteringWidth(text: string): number {
  const last = layOutLetters(text).at(-1);
  return last ? last.x + last.width + STROKE / 2 : 0;
}

function layOutLetters(text: string) {
  let end = STROKE / 2;
  let before: Letter | undefined;
  return [...text].flatMap(character => {
    const letter = letters[character];
    if (!letter) return [];
    const x = before ? end + sideSpacing[before.right] + sideSpacing[letter.left] : end;
    end = x + letter.width;
    before = letter;
    return { x, ...letter };
  });
}
