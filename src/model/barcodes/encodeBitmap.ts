/**
 * In pixels. Smaller cells would be blurred when a phone enlarges the picture. At this size, a row of a cell is exactly one byte.
 */
const CELL_SIZE = 8;

const ONE_BIT_GREY = '\x01\0\0\0\0';

/** Encodes square cells that are black (1) or white (0), row by row, as a PNG file. Each character of the result is a byte. */
export function encodeBitmap(cells: readonly number[], width: number): string {
  const height = cells.length / width;
  const rows = Array.from({ length: height }, (_, row) => {
    const pixels = cells.slice(row * width, (row + 1) * width).map(cell => (cell ? '\0' : '\xff'));
    return `\0${pixels.join('')}`.repeat(CELL_SIZE);
  });
  const size = toBytes(width * CELL_SIZE) + toBytes(height * CELL_SIZE);
  return [
    '\x89PNG\r\n\x1a\n',
    encodeChunk('IHDR', size + ONE_BIT_GREY),
    encodeChunk('IDAT', wrapUncompressed(rows)),
    encodeChunk('IEND', ''),
  ].join('');
}

function encodeChunk(name: string, data: string): string {
  return toBytes(data.length) + name + data + toBytes(getCrc32(name + data));
}

/**
 * Wraps rows in the zlib format without compressing them. Each row of cells is a block of its own, because a block holds at most
 * 64 kB.
 */
function wrapUncompressed(rows: readonly string[]): string {
  const blocks = rows.map((row, index) => {
    const isLast = index === rows.length - 1 ? 1 : 0;
    const length = [row.length & 0xff, row.length >> 8];
    return String.fromCharCode(isLast, ...length, ...length.map(byte => byte ^ 0xff)) + row;
  });
  return `\x78\x01${blocks.join('')}${toBytes(getAdler32(rows.join('')))}`;
}

function getAdler32(bytes: string): number {
  let sum = 1;
  let sumOfSums = 0;
  for (let index = 0; index < bytes.length; index++) {
    sum = (sum + bytes.charCodeAt(index)) % 65521;
    sumOfSums = (sumOfSums + sum) % 65521;
  }
  return sumOfSums * 0x10000 + sum;
}

const CRC_TABLE = Array.from({ length: 256 }, (_, byte) => {
  let remainder = byte;
  for (let bit = 0; bit < 8; bit++) {
    remainder = (remainder >>> 1) ^ (remainder & 1 ? 0xedb88320 : 0);
  }
  return remainder;
});

function getCrc32(bytes: string): number {
  let remainder = ~0;
  for (let index = 0; index < bytes.length; index++) {
    const place = (remainder ^ bytes.charCodeAt(index)) & 0xff;
    remainder = (remainder >>> 8) ^ (CRC_TABLE[place] ?? 0);
  }
  return ~remainder;
}

/** Four bytes, the highest first. */
const toBytes = (number: number) =>
  String.fromCharCode(...[24, 16, 8, 0].map(shift => (number >>> shift) & 0xff));
