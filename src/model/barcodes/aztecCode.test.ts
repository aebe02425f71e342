/*
 * Checks the barcode picture from its bytes up to what a scanner reads. readChunks takes a PNG
 * file apart and verifies its checksums, and scan rebuilds the pixels from it for a decoder. A
 * comparison with a second encoder then covers single cells, which error correction would hide
 * from the scanning test.
 */
import { crc32, inflateSync } from 'node:zlib';
import { AztecCodeReader, BinaryBitmap, HybridBinarizer, RGBLuminanceSource } from '@zxing/library';
import { raw } from 'bwip-js/browser';

import { generateAztecCode } from './aztecCode';
import { encodeBitmap } from './encodeBitmap';

/** The chunks of a PNG file by name. Fails if the file is damaged. */
function readChunks(file: Buffer): Record<string, Buffer> {
  const chunks: Record<string, Buffer> = {};
  // The first 8 bytes are the PNG signature. Each chunk then has a length and a name of 4 bytes
  // each, its data, and a checksum of 4 bytes.
  for (let position = 8; position < file.length;) {
    const dataFrom = position + 8;
    const dataTo = dataFrom + file.readUInt32BE(position);
    // The checksum covers the name and the data, but not the length.
    expect(file.readUInt32BE(dataTo)).toBe(crc32(file.subarray(position + 4, dataTo)));
    chunks[file.toString('latin1', position + 4, dataFrom)] = file.subarray(dataFrom, dataTo);
    position = dataTo + 4;
  }
  return chunks;
}

test('cells are encoded as a valid PNG file', () => {
  const { IHDR, IDAT, IEND } = readChunks(
    Buffer.from(encodeBitmap([1, 0, 0, 0, 1, 1], 3), 'latin1'),
  );
  expect([IHDR?.readUInt32BE(0), IHDR?.readUInt32BE(4)]).toEqual([24, 16]);
  expect(IEND).toHaveLength(0);

  // Inflating fails if the checksum is wrong.
  const rows = inflateSync(IDAT ?? '')
    .toString('hex')
    .match(/.{8}/g);
  // Each row is a filter byte of 0 and one byte per cell, with dark as 00 and light as ff. Cells
  // 1, 0, 0 therefore give `0000ffff`, repeated for the 8 pixel rows of a cell.
  expect(rows).toEqual([...Array(8).fill('0000ffff'), ...Array(8).fill('00ff0000')]);
});

/** The text that a scanner reads from the picture on a white card, with or without a white scratch across it. */
function scan(uri: string, { isScratched }: { isScratched: boolean }): string {
  const { IHDR, IDAT } = readChunks(Buffer.from(uri.replace(/^.*,/, ''), 'base64'));
  const size = IHDR?.readUInt32BE(0) ?? 0;
  const rows = inflateSync(IDAT ?? '');
  const margin = 8;
  const width = size + 2 * margin;
  const pixels = new Uint8ClampedArray(width ** 2).fill(255);
  for (let y = 0; y < size; y++) {
    // Leaves these rows white. In the smallest symbol, 15 cells or 120 pixels wide, that is rows
    // 97 to 101, so the check words have to make up for the loss.
    if (isScratched && y > 0.8 * size && y < 0.85 * size) continue;
    for (let x = 0; x < size; x++) {
      // A row takes 1 + size / 8 bytes, and the extra 1 skips its filter byte.
      const byte = rows[y * (1 + size / 8) + 1 + Math.floor(x / 8)] ?? 0;
      // The leftmost pixel is the highest bit of a byte, and a set bit is white.
      pixels[(y + margin) * width + x + margin] = (byte << (x % 8)) & 0x80 ? 255 : 0;
    }
  }
  const source = new RGBLuminanceSource(pixels, width, width);
  return new AztecCodeReader().decode(new BinaryBitmap(new HybridBinarizer(source))).getText();
}

const FLIGHT = 'QX7K2M BOSYTZQB 0123 122Y012A0001 100';
/**
 * Exactly 60 characters, on which the lengths named in the cases below depend: 10 copies make 600.
 */
const PASS = `M1ONEILLREED/ZOE      E${FLIGHT}`;
const SIGNATURE = '^12CBXZ0mjBk6noYEa+1j/brr3EUhJYFzs6MT4DX9qEkngg=';

test.each([
  ['a letter', 'A'],
  ['a pass', PASS],
  ['a signed pass', PASS + SIGNATURE],
  ['a signed pass for four flights', PASS + FLIGHT.repeat(3) + SIGNATURE],
  ['lower case mixed with other characters', 'Gate b12, seat 4f: "Zoe" (adult) {1.5} #7 a@b~c'],
  ['line breaks and other control characters', 'one\r\ntwo\t3\x1b\x1d\0\x7f'],
  ['letters with accents', 'Zoë Ærø, MÜLLER, ÿ'],
  ['many bytes in a row', 'éàü'.repeat(30)],
  ['long rows of equal bits', '\xff'.repeat(40) + '\0'.repeat(40)],
  ['a text of 600 characters', PASS.repeat(10)],
  ['a text of 1800 characters', PASS.repeat(30)],
])('scanners read %s, even with a scratch across it', (_kind, text) => {
  const uri = generateAztecCode(text);
  expect([false, true].map(isScratched => scan(uri, { isScratched }))).toEqual([text, text]);
});

// The scanner of the test above tolerates wrong cells, but another one may not.
test.each([
  ['azteccodecompact', 5],
  ['azteccodecompact', 85],
  ['azteccode', 90],
  ['azteccode', 600],
])('every cell is the same as from another encoder: %s of %i letters', (bcid, length) => {
  // Repeats more than enough, then cuts to the exact length: 5 gives `BOARD`.
  const text = 'BOARDING PASS '.repeat(length).slice(0, length);
  const [symbol] = raw({ bcid, text });
  if (!symbol || !('pixs' in symbol)) throw new Error('Nothing to compare with');
  // Both sides go through encodeBitmap, so a difference can only come from the cells or the width.
  const expected = btoa(encodeBitmap(symbol.pixs, symbol.pixx));
  expect(generateAztecCode(text).endsWith(`,${expected}`)).toBe(true);
});

// The largest shape has 1664 words of 12 bits. At least 385.72 are reserved for checking, which
// leaves 1278 for the text, too few for these 3600 characters.
test('a text that is too long for a barcode throws', () => {
  expect(() => generateAztecCode(PASS.repeat(60))).toThrow('too long');
});
