import { toBits } from './reedSolomon';

type Mode = 'upper' | 'lower' | 'mixed' | 'punctuation' | 'digit';

interface Alphabet {
  /** The bits of each character that the mode contains. */
  characters: ReadonlyMap<string, string>;
  /** The bits that change to another mode until the next change. */
  latches: readonly [Mode, string][];
  /** The bits that change to another mode for one character. */
  shifts: readonly [Mode, string][];
}

const ALPHABETS: Record<Mode, Alphabet> = {
  upper: {
    characters: assignCodes(' ABCDEFGHIJKLMNOPQRSTUVWXYZ', 5),
    latches: [
      ['lower', '11100'],
      ['mixed', '11101'],
      ['digit', '11110'],
    ],
    shifts: [['punctuation', '00000']],
  },
  lower: {
    characters: assignCodes(' abcdefghijklmnopqrstuvwxyz', 5),
    latches: [
      ['mixed', '11101'],
      ['digit', '11110'],
    ],
    shifts: [
      ['punctuation', '00000'],
      ['upper', '11100'],
    ],
  },
  mixed: {
    characters: assignCodes(
      ' \x01\x02\x03\x04\x05\x06\x07\b\t\n\v\f\r\x1b\x1c\x1d\x1e\x1f@\\^_`|~\x7f',
      5,
    ),
    latches: [
      ['lower', '11100'],
      ['upper', '11101'],
      ['punctuation', '11110'],
    ],
    shifts: [['punctuation', '00000']],
  },
  punctuation: {
    // Four pairs of characters have a code of their own. They are so rare in boarding passes that we write them as two
    // characters.
    characters: assignCodes(['\r', '\r\n', '. ', ', ', ': ', ...'!"#$%&\'()*+,-./:;<=>?[]{}'], 5),
    latches: [['upper', '11111']],
    shifts: [],
  },
  digit: {
    characters: assignCodes(' 0123456789,.', 4),
    latches: [['upper', '1110']],
    shifts: [
      ['punctuation', '0000'],
      ['upper', '1111'],
    ],
  },
};

/** The codes begin with 1, because 0 is a command in every mode. */
function assignCodes(characters: Iterable<string>, width: number) {
  return new Map(Array.from(characters, (it, index) => [it, toBits(index + 1, width)]));
}

/** The shortest encoding of the text so far, for each mode in which it can end. */
type ShortestEncodings = Map<Mode, string>;

/** Characters that are written as bytes, because no mode contains them or because changing modes would take more bits. */
interface ByteRun {
  before: string;
  bytes: string;
}

const BYTE_SHIFT = '11111';

/** Encodes a text with as few bits as possible. With fewer bits, the cells of the symbol are larger. */
export function encodeText(text: string): string {
  let encodings: ShortestEncodings = new Map();
  let runs = new Map<Mode, ByteRun>();
  keepShortest(encodings, 'upper', '');
  for (const character of toSingleBytes(text)) {
    runs = extendRuns(runs, encodings, character);
    encodings = extendEncodings(encodings, character);
    for (const [mode, run] of runs) keepShortest(encodings, mode, encodeRun(run));
  }
  return [...encodings.values()].reduce((best, bits) => (bits.length < best.length ? bits : best));
}

/** Scanners read bytes as Latin-1. A text with other letters, which no boarding pass should have, is written in UTF-8. */
function toSingleBytes(text: string): string {
  const isLatin = /^[\0-\xff]*$/.test(text);
  return isLatin ? text : String.fromCharCode(...new TextEncoder().encode(text));
}

function extendEncodings(encodings: ShortestEncodings, character: string): ShortestEncodings {
  const longer: ShortestEncodings = new Map();
  for (const [mode, bits] of encodings) {
    for (const [alphabet, shift] of [[mode, ''] as const, ...ALPHABETS[mode].shifts]) {
      const written = ALPHABETS[alphabet].characters.get(character);
      if (written) keepShortest(longer, mode, bits + shift + written);
    }
  }
  return longer;
}

/**
 * Stores the encoding if it is the shortest that ends in this mode. Then does the same for all modes to which this one can
 * change.
 */
function keepShortest(encodings: ShortestEncodings, mode: Mode, bits: string) {
  const best = encodings.get(mode);
  if (best !== undefined && best.length <= bits.length) return;
  encodings.set(mode, bits);
  for (const [next, latch] of ALPHABETS[mode].latches) keepShortest(encodings, next, bits + latch);
}

function extendRuns(
  runs: ReadonlyMap<Mode, ByteRun>,
  encodings: ShortestEncodings,
  character: string,
) {
  const byte = toBits(character.charCodeAt(0), 8);
  const longer = new Map<Mode, ByteRun>();
  for (const [mode, bits] of encodings) {
    if (mode === 'punctuation' || mode === 'digit') continue; // These modes have no command for bytes.
    const before = bits + BYTE_SHIFT;
    const run = runs.get(mode);
    const isWorthContinuing = run && run.before.length + run.bytes.length <= before.length;
    longer.set(
      mode,
      isWorthContinuing ? { ...run, bytes: run.bytes + byte } : { before, bytes: byte },
    );
  }
  return longer;
}

function encodeRun({ before, bytes }: ByteRun): string {
  const count = bytes.length / 8;
  const length = count < 32 ? toBits(count, 5) : toBits(0, 5) + toBits(count - 31, 11);
  return before + length + bytes;
}
