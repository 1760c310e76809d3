/**
 * Draws people and animals in their poses, to look at them:
 * `npx tsx tools/people-sheet.tsx FILE.png [LOOKS] [MOTIONS] [HEIGHT]`.
 *
 * LOOKS and MOTIONS are names joined by commas; left out, everybody stands or one does everything. Motions are joined
 * with "+" and may be followed by moments: `walk@0@0.25@0.5,hips+angry`. Animals go by their kinds: `dog,cat sit,walk@0@0.2`.
 */
import { writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import {
  type AnimalMotionName,
  type AnimalName,
  animal,
  animalMotions,
  animals,
  type LookName,
  looks,
  type MotionName,
  motions,
  person,
  picture,
  Still,
  toSvg,
} from '#art';
import type { Element } from '#engine/jsx-runtime';
import { explain } from './usage.ts';

explain(import.meta.filename);

const [file = 'people.png', lookList = '', motionList = '', heightText = '300'] = process.argv.slice(2);
const height = Number(heightText);
const names = (list: string, all: object) => (list ? list.split(',') : Object.keys(all));

/** Long and low ones go by their length. */
const sizeOf = (name: string) => (name === 'crocodile' ? { length: height * 1.9 } : { height });

const figureOf = (name: string, does: string[]) =>
  name in animals
    ? animal({ kind: name as AnimalName, ...sizeOf(name), animations: { it: does as AnimalMotionName[] } })
    : person({ look: name as LookName, height, animations: { it: does as MotionName[] } });

function* cells(): Generator<Element> {
  for (const look of names(lookList, looks)) {
    const known = look in animals ? animalMotions : motions;
    for (const entry of names(motionList, lookList ? known : { idle: 0 })) {
      const [motion = '', ...moments] = entry.split('@');
      const figure = figureOf(look, motion.split('+'));
      const { seconds } = figure.data.animations.it!;
      for (const moment of moments.length ? moments.map(Number) : [seconds * 0.5]) {
        yield (
          <g>
            <Still figure={figure} seconds={moment} />
            <text y="26" font-size="15" text-anchor="middle" fill="#5b3a29">
              {`${look} ${motion} ${moment.toFixed(2)}`}
            </text>
          </g>
        );
      }
    }
  }
}

const all = [...cells()];
const cellWidth = height * (lookList.split(',').some(name => name in animals) ? 2 : 0.8);
const cellHeight = height * 1.3;
const perRow = Math.min(all.length, Math.max(1, Math.floor(2400 / cellWidth)));
const sheet = picture(
  perRow * cellWidth,
  Math.ceil(all.length / perRow) * cellHeight,
  <g>
    <rect width="100%" height="100%" fill="#f3dfc0" />
    {all.map((cell, i) => (
      <g transform={`translate(${((i % perRow) + 0.5) * cellWidth} ${(Math.floor(i / perRow) + 1) * cellHeight - 36})`}>
        {cell}
      </g>
    ))}
  </g>,
);
writeFileSync(file, new Resvg(toSvg(sheet)).render().asPng());
