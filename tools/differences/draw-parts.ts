/** Draws a place's parts, each at one pixel for each unit. What has been drawn before is kept. */
import { toSvg } from '#art';
import { type Place, partsOf } from '#art/differences';
import { kept } from '../bundles/cache.ts';
import { tool } from '../bundles/workers.ts';
import type { DrawnPart } from './scenery.ts';

export async function drawParts(place: Place): Promise<DrawnPart[]> {
  const drawing = await tool<typeof import('../bundles/draw.ts')>('tools/bundles/draw.ts');
  const drawn = Object.entries(partsOf(place)).map(async ([name, picture]) => {
    const svg = toSvg(picture);
    const part = await kept('pictures', [drawing.version, svg, 1], async file => {
      return { ...(await drawing.run('drawSvg', svg, 1, file)), file };
    });
    return { ...part, name };
  });
  return Promise.all(drawn);
}
