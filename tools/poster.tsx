/** Draws the picture in the README anew, from levels as they are now: `npm run poster`. */
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { picture, toSvg } from '#art';
import { openReadyGame } from './play-page.ts';
import { explain } from './usage.ts';

explain(import.meta.filename);

const FILE = 'docs/levels.webp';

/** One of each kind, and the second at which it is funniest. */
const moments: [level: string, second: number][] = [
  ['level_fault_qgdds', 2],
  ['level_help_bmnxxx', 2],
  ['level_fault_jzds', 2],
  ['level_fault_jcr', 2],
  ['level_fault_drds', 6],
];

const phone = { width: 300, height: 610, bezel: 9, corner: 24 };
const GAP = 26;
/** Every other phone stands so much lower. */
const STEP = 28;

async function takePhotos(): Promise<string[]> {
  const { page, faults, close } = await openReadyGame({ ...phone, sharpness: 1.5 });
  const photos: string[] = [];
  for (const [level, second] of moments) {
    await page.evaluate(([id, time]) => window.driver!.open(id).then(() => window.driver!.run(time)), [
      level,
      second,
    ] as const);
    photos.push(`data:image/png;base64,${(await page.screenshot()).toString('base64')}`);
  }
  await close();
  if (faults.length) throw new Error(faults.join('\n'));
  return photos;
}

function Phone({ photo, at: [x, y] }: { photo: string; at: [x: number, y: number] }) {
  const { width, height, bezel, corner } = phone;
  const body = { x: -bezel, y: -bezel, width: width + 2 * bezel, height: height + 2 * bezel, rx: corner + bezel };
  return (
    <g transform={`translate(${x} ${y})`}>
      <defs>
        <clipPath id="glass">
          <rect width={width} height={height} rx={corner} />
        </clipPath>
      </defs>
      <rect {...body} fill="#3b2f4a" />
      <image href={photo} width={width} height={height} clip-path="url(#glass)" />
    </g>
  );
}

const photos = await takePhotos();
const { width, height, bezel } = phone;
const strip = picture(
  photos.length * (width + 2 * bezel + GAP) - GAP,
  height + 2 * bezel + STEP,
  <g>
    {photos.map((photo, i) => (
      <Phone photo={photo} at={[bezel + i * (width + 2 * bezel + GAP), bezel + (i % 2) * STEP]} />
    ))}
  </g>,
);
await sharp(new Resvg(toSvg(strip)).render().asPng())
  .webp({ quality: 84 })
  .toFile(FILE);
console.log(FILE);
process.exit();
