/** What each animal is made of. Lengths are in the people's own units, in which a grown-up is about 1,250 high. */
export interface Animal {
  /** Size of the face; people have 0.75. */
  head: number;
  /** From the hip joint to the shoulder joint, and half the thickness at both. */
  trunk: readonly [length: number, hips: number, chest: number];
  /** From the floor to these joints. */
  legs: number;
  /** Half the thickness of a leg. */
  limb: number;
  /**
   * The lean is the neck at rest, from which a pose's `neck` counts its degrees forward, so a new
   * lean shifts the head in each motion. The length matters when the nose goes to the floor: with
   * a short neck the chest has to sink further.
   */
  neck: readonly [length: number, lean: number, thick: number];
  /**
   * The type does not tie this to the colour `hoof` of the coat. In the table the pig, goat, cow
   * and horse have both, and the animals with paws have neither.
   */
  feet: 'paw' | 'hoof';
  tail: Tail;
  coat: Coat;
  face: Face;
}

/**
 * The pictures in tail.tsx take only the kind, the length and the thickness. The angles stay out
 * of them, since each piece is drawn pointing up from its own joint and can then be turned there.
 */
interface Tail {
  /**
   * Picks the drawing from `kinds` in tail.tsx. That record is typed by this union, so a new kind
   * does not compile until it has a drawing there.
   */
  kind: 'brush' | 'curl' | 'tuft' | 'whip' | 'stub';
  /**
   * Shared out evenly among the pieces. The curl ignores it, and the brush and the tuft reach
   * beyond it: the last piece of a brush is two pieces long, and the tuft adds its hair after the
   * last piece.
   */
  length: number;
  thick: number;
  lean: number;
  /** Bend at the first joint, and how much more at the last one. */
  bend: readonly [first: number, more: number];
}

/**
 * Some optional colours are needed by certain tails: a whip reads `light`, or `dark` if there are
 * stripes, and a brush reads `dark`. They are read with `!`, so the compiler does not notice one
 * that is missing and the piece gets no fill of its own.
 */
export interface Coat {
  /**
   * Also stands in for `dark` when the hair of the face is coloured and the coat has no `dark`.
   */
  colour: string;
  /** Belly, muzzle and paws. */
  light?: string;
  /** Mane, stripes and the end of the tail. */
  dark?: string;
  /** On the flank, in shares of it: x from the hips, y down. */
  patches?: readonly (readonly [x: number, y: number, radius: number])[];
  /**
   * Given together with `patches` and `eyePatch` in the table, for the dog and the cow, but the
   * types do not demand it.
   */
  patch?: string;
  nose: string;
  /**
   * Has a second effect: a brush tail is dark from end to end if this is set, as the horse's is,
   * and otherwise only in its last two pieces, as the wolf's is.
   */
  hoof?: string;
  /**
   * Also turns the end of a whip tail from `light` to `dark`, as on the cat. The crocodile's stub
   * keeps the colour of its coat in spite of its stripes.
   */
  stripes?: boolean;
}

/** In the space of the avatars' heads. */
export interface Face {
  /**
   * Not in the units of the body. Everything on the head is drawn in one space, in a box from -420
   * to 420 across and from -500 to 400 down, and `head` gives the size of the face.
   */
  skull: readonly [width: number, height: number];
  muzzle: readonly [width: number, height: number, drop: number];
  /** `jaws` are a long snout with teeth, seen from the side. */
  nose: 'button' | 'small' | 'snout' | 'nostrils' | 'jaws';
  /**
   * Without them there are no layers for ears at all, as for the crocodile.
   */
  ears?: Ears;
  /**
   * The third number may be left out; in the table only the pig, with 1.16, and the crocodile,
   * with 0.8, give it.
   */
  eyes: readonly [size: number, lift: number, apart?: number];
  horns?: 'short' | 'long';
  /**
   * Brings two layers, not one: the hair on the head and the mane on the neck.
   */
  forelock?: boolean;
  beard?: boolean;
  eyePatch?: boolean;
  whiskers?: boolean;
  /** White around the eyes and the muzzle. */
  mask?: boolean;
}

/**
 * Describes one ear. Both sides show the same picture, each on a bone of its own.
 */
export interface Ears {
  kind: 'hanging' | 'point' | 'leaf' | 'fold';
  size: readonly [width: number, length: number];
  at: readonly [x: number, y: number];
  lean: number;
}

/**
 * `satisfies` checks each entry against `Animal` but keeps the names as they are, which a plain
 * annotation as a Record would widen to string. It also means that an entry's own type lacks the
 * optional fields it leaves out, so code that asks for `horns` or `patches` of just some animal
 * should take it as an `Animal`.
 */
export const animals = {
  dog: {
    head: 0.66,
    trunk: [190, 70, 82],
    legs: 180,
    limb: 27,
    neck: [78, 34, 56],
    feet: 'paw',
    tail: { kind: 'whip', length: 140, thick: 18, lean: -66, bend: [11, 6] },
    coat: {
      colour: '#e9b272',
      light: '#fff0d8',
      dark: '#9c5f3c',
      patches: [[0.25, -0.5, 0.62]],
      patch: '#b9764a',
      nose: '#3b2624',
    },
    face: {
      skull: [320, 300],
      muzzle: [190, 132, 92],
      nose: 'button',
      ears: { kind: 'hanging', size: [104, 190], at: [126, -92], lean: 22 },
      eyes: [0.86, 0],
      eyePatch: true,
    },
  },
  cat: {
    head: 0.6,
    trunk: [180, 56, 60],
    legs: 142,
    limb: 20,
    neck: [58, 34, 44],
    feet: 'paw',
    tail: { kind: 'whip', length: 240, thick: 15, lean: -74, bend: [34, -52] },
    coat: { colour: '#f5a94e', light: '#fff0dc', dark: '#d97f2f', stripes: true, nose: '#e8776f' },
    face: {
      skull: [350, 280],
      muzzle: [150, 92, 88],
      nose: 'small',
      ears: { kind: 'point', size: [116, 128], at: [104, -96], lean: 20 },
      eyes: [0.98, -4],
      whiskers: true,
    },
  },
  pig: {
    head: 0.72,
    trunk: [210, 108, 108],
    legs: 166,
    limb: 33,
    neck: [66, 52, 80],
    feet: 'hoof',
    tail: { kind: 'curl', length: 60, thick: 10, lean: -60, bend: [0, 0] },
    coat: { colour: '#f7b9b0', light: '#fbd0c6', dark: '#e58f8c', nose: '#ee8b8b', hoof: '#a8635f' },
    face: {
      skull: [350, 310],
      muzzle: [150, 104, 52],
      nose: 'snout',
      ears: { kind: 'fold', size: [112, 124], at: [116, -112], lean: 30 },
      eyes: [0.8, 20, 1.16],
    },
  },
  goat: {
    head: 0.66,
    trunk: [230, 80, 84],
    legs: 216,
    limb: 22,
    neck: [120, 30, 50],
    feet: 'hoof',
    tail: { kind: 'stub', length: 64, thick: 17, lean: -50, bend: [9, 0] },
    coat: { colour: '#f3ece0', light: '#fffaf2', dark: '#c9b8a2', nose: '#8a6a60', hoof: '#5c4a44' },
    face: {
      skull: [270, 350],
      muzzle: [156, 128, 110],
      nose: 'nostrils',
      ears: { kind: 'leaf', size: [70, 150], at: [112, -84], lean: 96 },
      eyes: [0.84, 26],
      horns: 'long',
      beard: true,
    },
  },
  cow: {
    head: 0.78,
    trunk: [320, 122, 126],
    legs: 244,
    limb: 35,
    neck: [120, 44, 92],
    feet: 'hoof',
    tail: { kind: 'tuft', length: 230, thick: 11, lean: -142, bend: [-16, 14] },
    coat: {
      colour: '#fbf5ec',
      light: '#f6b9ac',
      dark: '#4c4248',
      patches: [
        [0.12, -0.35, 0.62],
        [0.72, 0.2, 0.46],
      ],
      patch: '#4c4248',
      nose: '#d98579',
      hoof: '#4c4248',
    },
    face: {
      skull: [290, 350],
      muzzle: [236, 136, 112],
      nose: 'nostrils',
      ears: { kind: 'leaf', size: [82, 140], at: [122, -92], lean: 92 },
      eyes: [0.86, 26],
      horns: 'short',
      eyePatch: true,
    },
  },
  horse: {
    head: 0.84,
    trunk: [350, 108, 116],
    legs: 344,
    limb: 31,
    neck: [250, 32, 74],
    feet: 'hoof',
    tail: { kind: 'brush', length: 270, thick: 30, lean: -118, bend: [-22, 18] },
    coat: { colour: '#c98550', light: '#e7b58a', dark: '#6b3d2a', nose: '#7a4a3a', hoof: '#4b3530' },
    face: {
      skull: [250, 400],
      muzzle: [186, 140, 136],
      nose: 'nostrils',
      ears: { kind: 'point', size: [66, 124], at: [72, -164], lean: 10 },
      eyes: [0.84, 40],
      forelock: true,
    },
  },
  wolf: {
    head: 0.7,
    trunk: [240, 74, 100],
    legs: 222,
    limb: 27,
    neck: [104, 46, 78],
    feet: 'paw',
    tail: { kind: 'brush', length: 210, thick: 34, lean: -116, bend: [-14, 28] },
    coat: { colour: '#8f98a8', light: '#eef0f0', dark: '#5d6577', nose: '#2f2c36' },
    face: {
      skull: [340, 300],
      muzzle: [168, 140, 100],
      nose: 'button',
      ears: { kind: 'point', size: [104, 132], at: [106, -108], lean: 16 },
      eyes: [0.84, 0],
      mask: true,
    },
  },
  mouse: {
    head: 0.5,
    trunk: [110, 54, 50],
    legs: 84,
    limb: 13,
    neck: [40, 44, 40],
    feet: 'paw',
    tail: { kind: 'whip', length: 190, thick: 7, lean: -96, bend: [18, -30] },
    coat: { colour: '#a9a3ad', light: '#f3e3e0', dark: '#8a8490', nose: '#e8776f' },
    face: {
      skull: [300, 270],
      muzzle: [130, 96, 84],
      nose: 'small',
      ears: { kind: 'leaf', size: [150, 150], at: [108, -92], lean: 32 },
      eyes: [0.86, -4],
      whiskers: true,
    },
  },
  monkey: {
    head: 0.7,
    trunk: [150, 54, 60],
    legs: 150,
    limb: 20,
    neck: [50, 30, 44],
    feet: 'paw',
    tail: { kind: 'whip', length: 260, thick: 13, lean: -70, bend: [30, -40] },
    coat: { colour: '#a56f47', light: '#f6d3ab', dark: '#7d5032', nose: '#7d5032' },
    face: {
      skull: [310, 290],
      muzzle: [196, 124, 82],
      nose: 'small',
      ears: { kind: 'leaf', size: [104, 110], at: [136, -14], lean: 84 },
      eyes: [0.88, 0],
      mask: true,
    },
  },
  crocodile: {
    head: 0.72,
    trunk: [360, 78, 80],
    legs: 112,
    limb: 26,
    neck: [96, 74, 66],
    feet: 'paw',
    tail: { kind: 'stub', length: 360, thick: 60, lean: -100, bend: [6, 10] },
    coat: { colour: '#6fae5c', light: '#e4e6a6', dark: '#4b8245', stripes: true, nose: '#3f6b3b' },
    face: { skull: [230, 170], muzzle: [330, 84, 22], nose: 'jaws', eyes: [0.62, 74, 0.8] },
  },
} satisfies Record<string, Animal>;

/**
 * Follows the keys of the table, so a new animal is in it without a change here.
 */
export type AnimalName = keyof typeof animals;
