/** What lies about in the room, and where it belongs. Places are those of the drawing. */
import type { PropName } from '#art';

type Place = readonly [x: number, y: number, size: number];

export interface Stray {
  art: PropName;
  lies: Place;
  /** The node on which it has to be let go. */
  home: string;
  /** How it is seen there; what is not seen any more has none. */
  tidy?: Place;
}

const wardrobe = 'node_yg2_box';
const bin = 'node_ljt';
const toys = 'node_toy_box';
const shelf = 'node_book_box';
const mat = 'node_xz_box';

export const mess = {
  node_yf_1: { art: 't-shirt', lies: [296, 476, 82], home: wardrobe, tidy: [66, 226, 66] },
  node_yf_2: { art: 'jeans', lies: [252, 822, 84], home: wardrobe, tidy: [104, 230, 70] },
  node_yf_3: { art: 'shorts', lies: [694, 556, 62], home: wardrobe, tidy: [140, 224, 58] },
  node_yf_4: { art: 'running-shirt', lies: [404, 560, 74], home: wardrobe, tidy: [172, 226, 62] },

  node_lj_1: { art: 'banana', lies: [236, 500, 54], home: bin },
  node_lj_2: { art: 'candy', lies: [452, 456, 50], home: bin },
  node_lj_3: { art: 'rolled-up-newspaper', lies: [566, 866, 62], home: bin },
  node_lj_4: { art: 'beverage-box', lies: [704, 634, 50], home: bin },
  node_lj_5: { art: 'popcorn', lies: [474, 858, 64], home: bin },
  node_lj_6: { art: 'egg', lies: [414, 676, 44], home: bin },
  node_lj_7: { art: 'takeout-box', lies: [196, 880, 62], home: bin },
  node_lj_8: { art: 'lollipop', lies: [626, 880, 50], home: bin },
  node_lj_9: { art: 'battery', lies: [356, 640, 44], home: bin },

  node_tw_1: { art: 'nesting-dolls', lies: [312, 868, 92], home: toys, tidy: [44, 790, 70] },
  node_tw_2: { art: 'nesting-dolls', lies: [402, 788, 80], home: toys, tidy: [82, 784, 62] },
  node_tw_3: { art: 'nesting-dolls', lies: [86, 728, 64], home: toys, tidy: [118, 790, 54] },
  node_tw_4: { art: 'nesting-dolls', lies: [222, 440, 56], home: toys, tidy: [62, 806, 46] },
  node_tw_5: { art: 'nesting-dolls', lies: [466, 512, 44], home: toys, tidy: [102, 808, 38] },

  node_book_1: { art: 'blue-book', lies: [520, 520, 62], home: shelf, tidy: [606, 39, 46] },
  node_book_2: { art: 'green-book', lies: [300, 396, 58], home: shelf, tidy: [646, 39, 46] },
  node_book_3: { art: 'orange-book', lies: [160, 730, 62], home: shelf, tidy: [686, 39, 46] },

  node_xz_1: { art: 'running-shoe', lies: [404, 880, 72], home: mat, tidy: [594, 366, 54] },
  node_xz_2: { art: 'running-shoe', lies: [60, 470, 72], home: mat, tidy: [640, 366, 54] },

  node_san1: { art: 'closed-umbrella', lies: [560, 640, 92], home: 'node_san2_box', tidy: [694, 380, 76] },
  node_fs1: { art: 'electric-fan', lies: [392, 396, 96], home: 'node_zz_box', tidy: [706, 446, 92] },
} satisfies Record<string, Stray>;

export type StrayName = keyof typeof mess;

/** `node_yf_1` is `node_yf1` when it is in its place. */
export const tidied = (name: string) =>
  name === 'node_san1' ? 'node_san2' : name === 'node_fs1' ? 'node_fs2' : name.replace(/_(\d)$/, '$1');

/** Where the child can sit with his telephone. */
export const spots = [
  [225, 800],
  [470, 760],
  [500, 470],
  [120, 560],
  [330, 860],
] as const;
