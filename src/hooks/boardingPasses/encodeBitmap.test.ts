import { crc32, inflateSync } from 'node:zlib';

import { encodeBitmap } from './encodeBitmap';

/** The chunks of a PNG file by name; fails for a damaged one. */
function readChunks(file: Buffer): Record<string, Buffer> {
  const chunks: Record<string, Buffer> = {};
  for (let position = 8; position < file.length;) {
    const dataFrom = position + 8;
    const dataTo = dataFrom + file.readUInt32BE(position);
    expect(file.readUInt32BE(dataTo)).toBe(crc32(file.subarray(position + 4, dataTo)));
    chunks[file.toString('latin1', position + 4, dataFrom)] = file.subarray(dataFrom, dataTo);
    position = dataTo + 4;
  }
  return chunks;
}

test('cells become a picture that any decoder accepts', () => {
  const { IHDR, IDAT, IEND } = readChunks(
    Buffer.from(encodeBitmap([1, 0, 0, 0, 1, 1], 3), 'latin1'),
  );
  expect([IHDR?.readUInt32BE(0), IHDR?.readUInt32BE(4)]).toEqual([24, 16]);
  expect(IEND).toHaveLength(0);

  // Inflating fails when the checksum is wrong.
  const rows = inflateSync(IDAT ?? '')
    .toString('hex')
    .match(/.{8}/g);
  expect(rows).toEqual([...Array(8).fill('0000ffff'), ...Array(8).fill('00ff0000')]);
});
