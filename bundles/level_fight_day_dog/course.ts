/** The way of the dog: ten pieces of ground, each as long as the next, and what lies on them. Places are counted along. */

export const PIECE = 1300;

export interface Piece {
  /** Middles of the spikes in the ground. */
  spikes?: number[];
  belt?: [middle: number, width: number];
  /** Things to look at, by the names of their pictures. */
  sights?: [name: string, place: number][];
}

/** Between two spikes there is room to stand; the room gets smaller. */
export const pieces: Piece[] = [
  {
    spikes: [980],
    sights: [
      ['bush', 300],
      ['flowers', 620],
    ],
  },
  {
    spikes: [420, 1010],
    sights: [
      ['tree', 180],
      ['flowers', 760],
    ],
  },
  {
    spikes: [330, 860],
    sights: [
      ['bush', 610],
      ['mushrooms', 1160],
    ],
  },
  {
    spikes: [250, 760, 1130],
    sights: [
      ['tree', 520],
      ['flowers', 960],
    ],
  },
  {
    spikes: [410, 700, 1140],
    sights: [
      ['bush', 160],
      ['mushrooms', 930],
    ],
  },
  {
    spikes: [260, 560, 1050],
    sights: [
      ['flowers', 420],
      ['tree', 820],
    ],
  },
  {
    spikes: [230, 640, 1050],
    sights: [
      ['mushrooms', 360],
      ['bush', 1010],
    ],
  },
  {
    spikes: [200, 590, 1000],
    sights: [
      ['tree', 120],
      ['flowers', 760],
    ],
  },
  {
    spikes: [180, 560, 950],
    sights: [
      ['bush', 380],
      ['mushrooms', 910],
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

/** Where spikes rise out of the ground now and then. */
export const rising = [1350, 3805, 5320, 7790];

export const statue = 720;
export const milestone = 6900;
export const goal = 12360;
