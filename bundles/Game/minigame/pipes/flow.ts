import { Dir, outlets } from './ends.ts';

/** What the ends belong to. Water that comes in at one end leaves through all the others. */
const plainPipe: readonly Dir[] = [Dir.CenterRightTop, Dir.CenterRightBottom];
const boilers: readonly (readonly Dir[])[] = [
  [Dir.CenterLeftTop, Dir.CenterLeftLeft, Dir.CenterLeftRight],
  [Dir.CenterCenterTop, Dir.CenterCenterLeft, Dir.CenterCenterRight],
];

/** In a bath. */
export type Water = 'hot' | 'cold' | 'none';

/** Follows the water from the source: a boiler heats it, once and for all. */
export function watersOf(joins: readonly (readonly [Dir, Dir])[]): Water[] {
  const reached = new Map<Dir, Water>();
  const run = (end: Dir, water: Water) => {
    if (reached.has(end)) return;
    reached.set(end, water);
    const join = joins.find(ends => ends.includes(end));
    for (const other of join ?? []) run(other, water);
    const boiler = boilers.find(ends => ends.includes(end));
    for (const other of boiler ?? []) run(other, 'hot');
    if (plainPipe.includes(end)) for (const other of plainPipe) run(other, water);
  };
  run(Dir.Top, 'cold');
  return outlets.map(outlet => reached.get(outlet) ?? 'none');
}
