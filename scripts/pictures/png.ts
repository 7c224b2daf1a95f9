import { crc32, deflateSync } from 'node:zlib';

/** The 256 colours that tell most of a flat drawing: the frequent ones first, then ever closer shades. */
function choosePalette(counts: Map<number, number>) {
  const colors = [...counts].sort((a, b) => b[1] - a[1]).map(([color]) => color);
  const chosen = new Set<number>();
  for (const apart of [2000, 500, 100, 0]) {
    for (const color of colors) {
      if (chosen.size === 256) return [...chosen];
      if ([...chosen].every((other) => distance(color, other) > apart)) chosen.add(color);
    }
  }
  return [...chosen];
}

const channels = (color: number) => [color >>> 24, (color >>> 16) & 255, (color >>> 8) & 255, color & 255];

function distance(one: number, other: number) {
  const a = channels(one);
  const b = channels(other);
  return a.reduce((sum, value, i) => sum + (value - (b[i] ?? 0)) ** 2, 0);
}

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const out = Buffer.alloc(body.length + 8);
  out.writeUInt32BE(data.length);
  body.copy(out, 4);
  out.writeUInt32BE(crc32(body), body.length + 4);
  return out;
}

/** A PNG with a palette, a third of the size of one with full colours. */
export function encodePng(pixels: Buffer, width: number, height: number) {
  const counts = new Map<number, number>();
  for (let i = 0; i < pixels.length; i += 4) {
    const color = pixels.readUInt32BE(i);
    counts.set(color, (counts.get(color) ?? 0) + 1);
  }
  // Clear colours first: the list of their alphas ends with the last one that is not opaque.
  const palette = choosePalette(counts).sort((a, b) => (a & 255) - (b & 255));
  const nearest = new Map<number, number>();
  for (const color of counts.keys()) {
    const away = palette.map((other) => distance(color, other));
    nearest.set(color, away.indexOf(Math.min(...away)));
  }

  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      rows[y * (width + 1) + x + 1] = nearest.get(pixels.readUInt32BE((y * width + x) * 4)) ?? 0;
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8);
  const clear = palette.filter((color) => (color & 255) < 255);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    // Says which blue is meant: the theme's, also on a screen that could show a stronger one.
    chunk('sRGB', Buffer.alloc(1)),
    chunk('PLTE', Buffer.from(palette.flatMap((color) => channels(color).slice(0, 3)))),
    ...(clear.length ? [chunk('tRNS', Buffer.from(clear.map((color) => color & 255)))] : []),
    chunk('IDAT', deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
