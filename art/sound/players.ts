/** Who can play: sampled instruments, and some noises, by their numbers in General MIDI; a few from another bank. */
const instruments = {
  celesta: { program: 8 },
  musicBox: { program: 10 },
  vibraphone: { program: 11 },
  marimba: { program: 12 },
  xylophone: { program: 13 },
  dulcimer: { program: 15 },
  accordion: { program: 21 },
  guitar: { program: 24 },
  steelGuitar: { program: 25 },
  doubleBass: { program: 32 },
  bassGuitar: { program: 33 },
  lowStrings: { program: 43 },
  tremolo: { program: 44 },
  pizzicato: { program: 45 },
  harp: { program: 46 },
  strings: { program: 48 },
  slowStrings: { program: 49 },
  trumpet: { program: 56 },
  tuba: { program: 58 },
  brass: { program: 61 },
  clarinet: { program: 71 },
  flute: { program: 73 },
  panFlute: { program: 75 },
  whistle: { program: 78 },
  warmPad: { program: 89 },
  banjo: { program: 105 },
  shamisen: { program: 106 },
  koto: { program: 107 },
  kalimba: { program: 108 },
  fiddle: { program: 110 },
  shawm: { program: 111 },
  taiko: { program: 116 },
  sea: { program: 122 },
  birdsong: { program: 123 },
  telephone: { program: 124 },
  applause: { program: 126 },
  /** They have only the pitches from 59 to 62. */
  templeBlocks: { program: 115, bank: 1 },
};

/** Each is a key of a drum set. */
const drums = {
  kick: { set: 0, key: 36 },
  clap: { set: 0, key: 39 },
  hiHat: { set: 0, key: 42 },
  crash: { set: 0, key: 49 },
  tambourine: { set: 0, key: 54 },
  splash: { set: 0, key: 55 },
  cowbell: { set: 0, key: 56 },
  lowBongo: { set: 0, key: 61 },
  maracas: { set: 0, key: 70 },
  claves: { set: 0, key: 75 },
  highBlock: { set: 0, key: 76 },
  lowBlock: { set: 0, key: 77 },
  triangle: { set: 0, key: 81 },
  shaker: { set: 0, key: 82 },
  softKick: { set: 40, key: 36 },
  brush: { set: 40, key: 38 },
  bassDrum: { set: 48, key: 36 },
  snare: { set: 48, key: 38 },
  castanets: { set: 48, key: 39 },
};

export const players = { ...instruments, ...drums };

export type Instrument = keyof typeof instruments;
export type Drum = keyof typeof drums;
