import { crc32, deflateSync } from 'node:zlib';

function chunk(name: string, content: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name), content]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(content.length, 0);
  frame.writeUInt32BE(crc32(named), 4);
  return Buffer.concat([frame.subarray(0, 4), named, frame.subarray(4)]);
}

/** A picture in black and white: a row of the list is a row of dots, and true is black. */
export function png(dots: boolean[][]): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(dots[0]?.length ?? 0, 0);
  header.writeUInt32BE(dots.length, 4);
  header.set([8, 0, 0, 0, 0], 8); // a byte a dot, in grey
  const rows = dots.map((row) => Buffer.from([0, ...row.map((black) => (black ? 0 : 255))]));
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
