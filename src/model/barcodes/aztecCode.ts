import { drawSymbol, type SymbolShape } from './drawSymbol';
import { encodeBitmap } from './encodeBitmap';
import { encodeText } from './encodeText';
import { addCheckWords, toBits, type WordSize } from './reedSolomon';

/**
 * The sizes of an Aztec code, beginning with the smallest. Full symbols with fewer than four layers are left out, because compact
 * ones of the same width hold more.
 */
const SHAPES: readonly SymbolShape[] = [
  ...[1, 2, 3, 4].map(layers => ({ isCompact: true, layers })),
  ...Array.from({ length: 29 }, (_, index) => ({ isCompact: false, layers: index + 4 })),
];

/** The Aztec code that is scanned at the gate, as a `data:` address that every image component can show. */
export function generateAztecCode(barcode: string): string {
  const { cells, width } = drawSmallestSymbol(encodeText(barcode));
  return `data:image/png;base64,${btoa(encodeBitmap(cells, width))}`;
}

function drawSmallestSymbol(text: string) {
  for (const shape of SHAPES) {
    const { bitCount, wordSize } = getCapacity(shape);
    const wordCount = Math.floor(bitCount / wordSize);
    const words = divideIntoWords(text, wordSize);
    const textWordCount = words.length / wordSize;
    if (textWordCount + getMinCheckWords(wordCount) <= wordCount) {
      const data = addCheckWords(words, wordSize, wordCount).padStart(bitCount, '0');
      return drawSymbol(shape, encodeModeMessage(shape, textWordCount), data);
    }
  }
  throw new Error('The text is too long for a barcode');
}

function getCapacity({ isCompact, layers }: SymbolShape): { bitCount: number; wordSize: WordSize } {
  const bitCount = layers * ((isCompact ? 88 : 112) + 16 * layers);
  const wordSize = layers <= 2 ? 6 : layers <= 8 ? 8 : layers <= 22 ? 10 : 12;
  return { bitCount, wordSize };
}

/** The recommended minimum of check words. More of them fill the space that the text leaves. */
const getMinCheckWords = (wordCount: number) => 0.23 * wordCount + 3;

/**
 * Divides the bits of a text into words. The bits of a word must not all be equal, because a stain looks like that. If all bits
 * but the last would be equal, an opposite bit is inserted as the last one.
 */
function divideIntoWords(text: string, wordSize: WordSize): string {
  let words = '';
  for (let position = 0; position < text.length;) {
    const start = text.slice(position, position + wordSize - 1).padEnd(wordSize - 1, '1');
    position += wordSize - 1;
    if (!start.includes('1')) words += `${start}1`;
    else if (!start.includes('0')) words += `${start}0`;
    else words += start + (text[position++] ?? '1');
  }
  return words;
}

/** The number of layers and of words, which a scanner has to read before the data. */
function encodeModeMessage({ isCompact, layers }: SymbolShape, textWordCount: number): string {
  return isCompact
    ? addCheckWords(toBits(layers - 1, 2) + toBits(textWordCount - 1, 6), 4, 7)
    : addCheckWords(toBits(layers - 1, 5) + toBits(textWordCount - 1, 11), 4, 10);
}
