import { mkdtemp, readFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { inflateSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { drawSvg } from './draw.ts';

test('what fills a picture fills its last pixels too, however they fall', async () => {
  const file = join(await mkdtemp(join(tmpdir(), 'draw-')), 'plain');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="8" height="13" viewBox="0 0 8 13"><rect width="8" height="13" fill="#fff"/></svg>`;
  for (const scale of [0.225, 1.3, 2]) {
    await drawSvg(svg, scale, file);
    const pixels = inflateSync(await readFile(file));
    expect(pixels.every(value => value === 255)).toBe(true);
  }
});
