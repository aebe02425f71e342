/** In pixels. Phones blur what they enlarge, and at this size a cell is a byte in each row. */
const CELL_SIZE = 8;

const ONE_BIT_GREY = [1, 0, 0, 0, 0];

/** Writes a PNG file, a character a byte, of square cells that are black (1) or white (0), row by row. */
export function encodeBitmap(cells: readonly number[], width: number): string {
  const height = cells.length / width;
  const rows = Array.from({ length: height }, (_, row) => {
    const bytes = cells.slice(row * width, (row + 1) * width).map(cell => (cell ? 0x00 : 0xff));
    return Array.from({ length: CELL_SIZE }, () => [0, ...bytes]).flat();
  });
  const size = [...toBytes(width * CELL_SIZE), ...toBytes(height * CELL_SIZE)];
  return [
    '\x89PNG\r\n\x1a\n',
    writeChunk('IHDR', [...size, ...ONE_BIT_GREY]),
    writeChunk('IDAT', wrapUncompressed(rows)),
    writeChunk('IEND', []),
  ].join('');
}

function writeChunk(name: string, data: readonly number[]): string {
  const bytes = [...Array.from(name, letter => letter.charCodeAt(0)), ...data];
  return toText([...toBytes(data.length), ...bytes, ...toBytes(getCrc32(bytes))]);
}

/** As zlib wants it, a block for each row of cells: uncompressed blocks end at 64 kB. */
function wrapUncompressed(rows: readonly number[][]): number[] {
  const blocks = rows.flatMap((row, index) => {
    const isLast = index === rows.length - 1 ? 1 : 0;
    const length = [row.length & 0xff, row.length >> 8];
    return [isLast, ...length, ...length.map(byte => byte ^ 0xff), ...row];
  });
  return [0x78, 0x01, ...blocks, ...toBytes(getAdler32(rows.flat()))];
}

function getAdler32(bytes: readonly number[]): number {
  let sum = 1;
  let sumOfSums = 0;
  for (const byte of bytes) {
    sum = (sum + byte) % 65521;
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

function getCrc32(bytes: readonly number[]): number {
  const crc = bytes.reduce(
    (remainder, byte) => (remainder >>> 8) ^ (CRC_TABLE[(remainder ^ byte) & 0xff] ?? 0),
    0xffffffff,
  );
  return ~crc;
}

/** Four bytes, the highest first. */
const toBytes = (number: number) => [24, 16, 8, 0].map(shift => (number >>> shift) & 0xff);

const toText = (bytes: readonly number[]) => bytes.map(byte => String.fromCharCode(byte)).join('');
