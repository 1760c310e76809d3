import { mkdtemp, readFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { inflateSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { drawSvg } from './draw.ts';

test('what fills a picture fills its last pixels too, however they fall', async () => {
  const file = join(await mkdtemp(join(tmpdir(), 'draw-')), 'plain');
  for (const [width, height, scale] of [
    [8, 13, 0.225],
    [8, 13, 1.3],
    [8, 13, 2],
    [12, 16, 1.25],
    [120, 96, 0.225],
  ] as const) {
    const frame = `width="${width}" height="${height}"`;
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${frame} viewBox="0 0 ${width} ${height}"><rect ${frame} fill="#fff"/></svg>`;
    await drawSvg(svg, scale, file);
    const pixels = inflateSync(await readFile(file));
    expect([width, scale, pixels.every(value => value === 255)]).toEqual([width, scale, true]);
  }
});
