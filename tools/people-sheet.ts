/**
 * Draws figures in their poses, to look at them: `npx tsx tools/people-sheet.ts FILE.png [LOOKS] [MOTIONS] [HEIGHT]`.
 * LOOKS and MOTIONS are names joined by commas, all when left out. A motion may be followed by moments, as in
 * `walk@0@0.25@0.5`, and joined with others, as in `hips+angry`.
 */
import { writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { type LookName, looks, type MotionName, motions, person, type SkeletonSource } from '#art/people/index';
import { toSvg } from '#art/svg';
import { Pose } from '#engine/skeleton/pose';
import { rigOf } from '#engine/skeleton/rig';

const [file = 'people.png', lookList = '', motionList = '', heightText = '300'] = process.argv.slice(2);
const height = Number(heightText);
const names = (list: string, all: object) => (list ? list.split(',') : Object.keys(all));

const inner = (svg: string, serial: number) => svg.replace(/(\bid="|url\(#|href="#)/g, start => `${start}s${serial}_`);
let serial = 0;

/** The figure as SVG, standing at 0, 0. */
function draw({ data, pictures }: SkeletonSource, animation: string, time: number): string {
  const rig = rigOf(data);
  const pose = new Pose(rig);
  pose.set(rig.animation(animation)!, time);
  return data.slots
    .map((slot, index) => {
      const shown = slot.pictures[pose.pictures[index]!];
      if (!shown) return '';
      const { a, b, c, d, tx, ty } = pose.transform(rig.bone(slot.bone));
      const { x, y, angle = 0, width, height } = shown;
      const picture = inner(toSvg(pictures[shown.frame]!), serial++);
      return `<g transform="matrix(${a} ${-b} ${-c} ${d} ${tx} ${-ty}) translate(${x} ${-y}) rotate(${-angle}) translate(${-width / 2} ${-height / 2})">${picture}</g>`;
    })
    .join('');
}

const cells: string[][] = names(lookList, looks).map(look =>
  names(motionList, lookList ? motions : { idle: 0 }).flatMap(entry => {
    const [motion = '', ...moments] = entry.split('@');
    const source = person({ look: look as LookName, height, animations: { it: motion.split('+') as MotionName[] } });
    const { seconds } = source.data.animations.it!;
    return (moments.length ? moments.map(Number) : [seconds * 0.5]).map(time => {
      const label = `<text y="26" font-size="15" text-anchor="middle" fill="#5b3a29">${look} ${entry.split('@')[0]} ${time.toFixed(2)}</text>`;
      return draw(source, 'it', time) + label;
    });
  }),
);

const perRow = Math.max(1, Math.floor(2400 / (height * 0.8)));
const all = cells.flat();
const [cellWidth, cellHeight] = [height * 0.8, height * 1.3];
const rows = Math.ceil(all.length / perRow);
const [width, total] = [Math.min(perRow, all.length) * cellWidth, rows * cellHeight];
const body = all.map((cell, i) => {
  const [x, y] = [((i % perRow) + 0.5) * cellWidth, Math.floor(i / perRow) * cellHeight + cellHeight - 36];
  return `<g transform="translate(${x} ${y})">${cell}</g>`;
});
const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${total}"><rect width="100%" height="100%" fill="#f3dfc0"/>${body.join('')}</svg>`;
writeFileSync(file, new Resvg(svg).render().asPng());
