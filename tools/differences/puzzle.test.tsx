/*
 * Draws a small place of two switches, then checks that a fair puzzle has no faults and that each
 * way of spoiling it yields exactly the one fault expected. The scenery is drawn once and shared,
 * while every case gets a puzzle of its own.
 */
import { beforeAll, expect, test } from 'vitest';
import { either } from '#art/differences';
import { drawParts } from './draw-parts.ts';
import { faultsOf, type Puzzle } from './puzzle.ts';
import { Scenery } from './scenery.ts';

const Spot = ({ x, colour }: { x: number; colour: string }) => (
  <rect x={x} y="200" width="40" height="40" fill={colour} />
);

let scenery: Scenery;

beforeAll(async () => {
  const pieces = [
    <rect width="696" height="436" fill="#ffffff" />,
    either(
      'cat',
      <Spot x={100} colour="#dd2222" />,
      <Spot x={100} colour="#2222dd" />,
      <Spot x={100} colour="#de2424" />,
    ),
    either('dog', <Spot x={300} colour="#dd2222" />, null),
  ];
  scenery = await Scenery.load(await drawParts({ pieces }));
});

/**
 * Built anew for each case, as the mistakes change it in place. Each region is just 80 wide, the
 * least a finger needs, and leaves 20 around its spot of 40.
 */
const fair = (): Puzzle => ({
  up: {},
  down: { cat: 1, dog: 1 },
  regions: [
    { name: 'cat', x: 80, y: 180, width: 80, height: 80 },
    { name: 'dog', x: 280, y: 180, width: 80, height: 80 },
  ],
});

/**
 * The third look of the cat is almost the colour of its first. Width 70 is below 80 but still
 * covers the spot, 80 + 210 = 290 runs into the dog at 280, and without its region the dog leaves
 * 40 × 40 = 1600 stray pixels.
 */
const mistakes: [fault: string, make: (puzzle: Puzzle) => void][] = [
  ['cat is hardly seen', ({ down }) => Object.assign(down, { cat: 2 })],
  ['cat is hardly tapped', ({ regions }) => Object.assign(regions[0]!, { width: 70 })],
  ['cat overlaps dog', ({ regions }) => Object.assign(regions[0]!, { width: 210 })],
  ['1600 pixels differ beside them', ({ regions }) => regions.pop()],
];

test('a pair of pictures is fair until something is wrong with it', () => {
  expect(faultsOf(fair(), scenery, new Set())).toEqual([]);
  for (const [fault, make] of mistakes) {
    const puzzle = fair();
    make(puzzle);
    expect(faultsOf(puzzle, scenery, new Set())).toEqual([fault]);
  }
});
