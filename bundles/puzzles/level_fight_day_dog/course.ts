/** The way of the dog, counted from the middle of the screen at the start. */

/** Ten pieces of ground, one after the other. */
export const pieces = { count: 10, length: 1300, start: -400 } as const;

export const tooth = 28;

/**
 * Middles of the spikes in the ground, and how many teeth each has. The first jump cannot reach any. There is less and
 * less room to stand between them. Whoever is thrown back by one mostly comes down between two others: a fall costs a
 * jump or two.
 */
export const spikes: [place: number, teeth: number][] = [
  [680, 6],
  [1193, 4],
  [1656, 6],
  [2620, 4],
  [3080, 6],
  [3631, 9],
  [4584, 4],
  [5283, 12],
  [5889, 9],
  [6450, 4],
  [6909, 6],
  [7857, 4],
  [8293, 6],
  [8777, 4],
  [9212, 6],
  [10188, 6],
  [10917, 12],
  [11463, 9],
];

/** Where spikes rise out of a plate now and then. Before and behind each there is room to wait. */
export const rising = [2208, 4133, 7467, 9791];

/** Carries back to where it begins, and there one can stand. */
export const belt = { place: 12000, width: 400 } as const;

export const statue = 950;
export const milestone = 6200;
export const goal = 12360;

/** Things to look at. */
export const sights = [
  ['herb', -10],
  ['tulip', 220],
  ['deciduous-tree', 1410],
  ['tulip', 1880],
  ['mushroom', 2410],
  ['herb', 2830],
  ['deciduous-tree', 3330],
  ['tulip', 3900],
  ['herb', 4350],
  ['mushroom', 4780],
  ['deciduous-tree', 4960],
  ['tulip', 5600],
  ['deciduous-tree', milestone],
  ['mushroom', 6660],
  ['herb', 7120],
  ['tulip', 7660],
  ['deciduous-tree', 8060],
  ['mushroom', 8550],
  ['tulip', 8980],
  ['deciduous-tree', 9440],
  ['herb', 9600],
  ['tulip', 9970],
  ['deciduous-tree', 10440],
  ['mushroom', 10610],
  ['herb', 11210],
  ['deciduous-tree', 12460],
] as const;

/** What lies in the earth below. */
export const buried = [
  { art: 'worm', x: 900, depth: 150, size: 70 },
  { art: 'bone', x: 1480, depth: 260, size: 110 },
  { art: 'ant', x: 2080, depth: 130, size: 50 },
  { art: 'amphora', x: 2700, depth: 250, size: 130 },
  { art: 'spiral-shell', x: 3500, depth: 170, size: 80 },
  { art: 'bone', x: 4150, depth: 300, size: 90 },
  { art: 'hiking-boot', x: 4800, depth: 200, size: 110 },
  { art: 'worm', x: 5480, depth: 140, size: 70 },
  { art: 'crown', x: 6200, depth: 290, size: 110 },
  { art: 'potato', x: 6800, depth: 150, size: 80 },
  { art: 't-rex', x: 7650, depth: 260, size: 200 },
  { art: 'ant', x: 8300, depth: 140, size: 50 },
  { art: 'old-key', x: 8900, depth: 250, size: 90 },
  { art: 'bone', x: 9600, depth: 170, size: 100 },
  { art: 'gem-stone', x: 10250, depth: 310, size: 90 },
  { art: 'worm', x: 10900, depth: 150, size: 70 },
  { art: 'bone', x: 11500, depth: 240, size: 100 },
  { art: 'bone', x: 11900, depth: 160, size: 80 },
  { art: 'bone', x: 12250, depth: 280, size: 120 },
] as const;

/** Where somebody sleeps under the grass. */
export const burrows = [150, 5140, 9250];

/** The earth below the drawn ground. */
export const deepSoil = '#8a5630';
