/** The way of the dog: ten pieces of ground, each as long as the next, and what lies on them. Places are counted along. */

export const PIECE = 1300;

export interface Piece {
  /** Middles of the spikes in the ground. */
  spikes?: number[];
  belt?: [middle: number, width: number];
  /** Things to look at, by the names of their pictures. */
  sights?: [name: string, place: number][];
}

/**
 * Between two spikes there is room to stand, and less of it the further the dog comes. Where two lie side by side, only a
 * long jump helps; the place to land can still be seen.
 */
export const pieces: Piece[] = [
  {
    spikes: [980],
    sights: [
      ['bush', 300],
      ['flowers', 620],
    ],
  },
  {
    spikes: [153, 675, 1139],
    sights: [
      ['tree', 420],
      ['flowers', 900],
    ],
  },
  {
    spikes: [355, 989],
    sights: [
      ['bush', 160],
      ['mushrooms', 770],
    ],
  },
  {
    spikes: [198, 368, 996],
    sights: [
      ['tree', 640],
      ['flowers', 860],
    ],
  },
  {
    spikes: [241, 681, 1199],
    sights: [
      ['bush', 460],
      ['mushrooms', 930],
    ],
  },
  {
    spikes: [332, 502, 990],
    sights: [
      ['flowers', 160],
      ['tree', 740],
    ],
  },
  {
    spikes: [221, 678, 1207],
    sights: [
      ['mushrooms', 450],
      ['bush', 1010],
    ],
  },
  {
    spikes: [325, 495, 894],
    sights: [
      ['tree', 130],
      ['flowers', 1110],
    ],
  },
  {
    spikes: [121, 585, 1124],
    sights: [
      ['bush', 350],
      ['mushrooms', 900],
    ],
  },
  {
    spikes: [300],
    belt: [640, 420],
    sights: [
      ['flowers', 160],
      ['tree', 1160],
    ],
  },
];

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

/** Where spikes rise out of a plate now and then. Beside each there is room to stand safely. */
export const rising = [2232, 4290, 7285, 9790];

export const statue = 760;
export const milestone = 6846;
export const goal = 12360;
