/**
 * How a room is lit. Rooms are drawn bright; a light says what is left of them: the colour of its darkness, and lights
 * that are added to it. Places are those of a `scene`.
 */
import type { LightShape } from '../controls/light.tsx';

type Point = readonly [x: number, y: number];

export interface LightSpot {
  shape: LightShape;
  /** Its middle. */
  at: Point;
  size: Point;
  colour: string;
}

export interface RoomLight {
  dark: string;
  spots: readonly LightSpot[];
  /** A haze of light in the air. */
  haze?: { at: Point; size: Point; colour: string };
  /** People take this colour, and clues this one, which is a little cooler, or they would fade in the light. */
  people: string;
  clues: string;
  /** On the side of people from which the light comes: to the right and up. */
  edge: { colour: string; from: Point };
  /** Where a unit of somebody's height lands in his shadow: to the right, and towards us. Less than 0 is up the wall. */
  fall: Point;
  /** Fire and candles are never still; sirens shine in turn. */
  moves?: 'flickers' | 'takesTurns';
}

const spot = (shape: LightShape, at: Point, size: Point, colour: string): LightSpot => ({ shape, at, size, colour });

export const lights = {
  /** Sun through the window. */
  morning: {
    dark: '#bcb2da',
    spots: [spot('pool', [372, 300], [1200, 1000], '#403818'), spot('panes', [250, 780], [330, 380], '#4a4420')],
    people: '#fff6ee',
    clues: '#ffffff',
    edge: { colour: '#ffffff', from: [4, 3] },
    fall: [-0.25, 0.34],
  },
  /** Somebody has switched the light on, late at night. */
  ceiling: {
    dark: '#e9e3ee',
    spots: [spot('pool', [375, 60], [1100, 900], '#3c3620'), spot('pool', [375, 840], [900, 360], '#2a2616')],
    people: '#fffaf0',
    clues: '#ffffff',
    edge: { colour: '#ffffff', from: [0, 5] },
    fall: [0.04, 0.14],
  },
  /** One lamp, on a bedside table. */
  lamp: {
    dark: '#5a4a94',
    spots: [spot('pool', [318, 440], [900, 860], '#a08a30'), spot('pool', [330, 690], [920, 460], '#705020')],
    haze: { at: [318, 430], size: [480, 480], colour: '#543c1c' },
    people: '#f0cdb8',
    clues: '#f2d3c0',
    edge: { colour: '#ffedc0', from: [-4, 2] },
    fall: [0.3, 0.42],
  },
  /** A dark room, and a door that is open a hand's width. */
  door: {
    dark: '#414a9c',
    spots: [
      spot('pool', [184, 400], [460, 840], '#76523e'),
      spot('gap', [184, 388], [48, 366], '#ffffff'),
      spot('door', [404, 820], [520, 500], '#c8a84c'),
    ],
    haze: { at: [184, 390], size: [460, 460], colour: '#403217' },
    people: '#9a94d2',
    clues: '#b9b2e6',
    edge: { colour: '#ffe6a8', from: [-5, 2] },
    fall: [0.38, 0.78],
  },
  /** Night without a lamp. */
  moon: {
    dark: '#3a4a94',
    spots: [spot('pool', [372, 250], [820, 760], '#4c5a58'), spot('panes', [270, 800], [340, 400], '#56686a')],
    people: '#a4b0e0',
    clues: '#b4c0ea',
    edge: { colour: '#dbe8ff', from: [3, 3] },
    fall: [-0.12, 0.5],
  },
  /** The same out of doors: what matters there lies in the open. */
  moonlit: {
    dark: '#4a5aa8',
    spots: [spot('pool', [560, 120], [900, 700], '#2f3c48'), spot('pool', [375, 790], [1100, 620], '#5e6c62')],
    people: '#bcc6ee',
    clues: '#d2dafa',
    edge: { colour: '#e6f0ff', from: [4, 3] },
    fall: [-0.34, 0.3],
  },
  /** A winter night, bright with snow. */
  snow: {
    dark: '#92a8ea',
    spots: [spot('pool', [375, 300], [900, 900], '#1c2c34'), spot('pool', [375, 830], [820, 320], '#2a3c3c')],
    people: '#d3ddfa',
    clues: '#d2ddfb',
    edge: { colour: '#ffffff', from: [0, 5] },
    fall: [0.03, 0.16],
  },
  /** A fire in the hearth, and nothing to fear. */
  hearth: {
    dark: '#a5798e',
    spots: [spot('pool', [600, 580], [1100, 1000], '#5a4a1c'), spot('pool', [560, 760], [900, 420], '#4a3410')],
    haze: { at: [600, 580], size: [420, 420], colour: '#402810' },
    people: '#ffe2cc',
    clues: '#fbe0d0',
    edge: { colour: '#ffe0a0', from: [5, 0] },
    fall: [-0.5, 0.24],
    moves: 'flickers',
  },
  /** The moment of a lightning. */
  storm: {
    dark: '#34488a',
    spots: [spot('pool', [372, 250], [760, 680], '#90926e'), spot('panes', [250, 800], [380, 450], '#80987c')],
    haze: { at: [372, 240], size: [560, 560], colour: '#3f454d' },
    people: '#b4c4ee',
    clues: '#b4c6f0',
    edge: { colour: '#f2fbff', from: [-4, 3] },
    fall: [-0.04, 0.76],
  },
  /** Nobody finds the switch: a strip of light under a door on the left is all there is. */
  blind: {
    dark: '#12102a',
    spots: [spot('pool', [150, 740], [420, 220], '#8a6c3c')],
    people: '#3a3560',
    clues: '#4a4470',
    edge: { colour: '#8a7a6c', from: [-4, 0] },
    fall: [0, 0],
  },
  /** Nothing but a telephone in somebody's hands. */
  phone: {
    dark: '#2b3570',
    spots: [spot('pool', [330, 660], [660, 660], '#647c80')],
    haze: { at: [340, 690], size: [260, 260], colour: '#30404d' },
    people: '#b0c2ee',
    clues: '#a9b4e8',
    edge: { colour: '#d8ebff', from: [3, -2] },
    fall: [0.02, -1.3],
  },
  /** Police or ambulance, outside. */
  siren: {
    dark: '#3a2f6e',
    spots: [spot('pool', [200, 420], [800, 1100], '#b02a20'), spot('pool', [600, 460], [800, 1100], '#205090')],
    people: '#b9a0cc',
    clues: '#c9b4dc',
    edge: { colour: '#ff9a9a', from: [-4, 2] },
    fall: [0.5, 0.3],
    moves: 'takesTurns',
  },
  /** A fire on the floor, or a fireplace. */
  fire: {
    dark: '#3f2f66',
    spots: [spot('pool', [250, 780], [1040, 520], '#b07a14'), spot('pool', [250, 520], [940, 840], '#703a10')],
    haze: { at: [250, 790], size: [420, 420], colour: '#543214' },
    people: '#d8a494',
    clues: '#d8c8e8',
    edge: { colour: '#ffd08a', from: [-5, 0] },
    fall: [0.9, 0.1],
    moves: 'flickers',
  },
  candle: {
    dark: '#33285c',
    spots: [spot('pool', [375, 560], [640, 640], '#b8863c'), spot('pool', [375, 720], [620, 300], '#5c3a14')],
    haze: { at: [375, 540], size: [300, 300], colour: '#54381a' },
    people: '#e0b498',
    clues: '#dcc8dc',
    edge: { colour: '#ffd99a', from: [3, 1] },
    fall: [0.2, 0.5],
    moves: 'flickers',
  },
  /** One hard lamp from above: a question is asked. */
  questioning: {
    dark: '#2c3350',
    spots: [spot('cone', [375, 400], [520, 1000], '#a89a74'), spot('pool', [375, 850], [640, 190], '#a89a74')],
    haze: { at: [375, 300], size: [420, 900], colour: '#17150f' },
    people: '#f2dcc4',
    clues: '#c4cbe0',
    edge: { colour: '#fff6dc', from: [0, 5] },
    fall: [0, 0.16],
  },
  /** Cold tubes at the end of a ward or a corridor. */
  ward: {
    dark: '#234a60',
    spots: [spot('pool', [375, 300], [660, 800], '#a0a080'), spot('pool', [385, 760], [700, 420], '#b09c74')],
    people: '#a3c8c4',
    clues: '#d5efe0',
    edge: { colour: '#e9ffe6', from: [5, 3] },
    fall: [0.1, 0.3],
  },
  /** A warm evening with guests; shadows stand on the wall. */
  party: {
    dark: '#552b62',
    spots: [spot('pool', [375, 330], [940, 940], '#aac86d'), spot('pool', [375, 800], [860, 380], '#a9c362')],
    people: '#ffe2cf',
    clues: '#ffe2cf',
    edge: { colour: '#fff6d8', from: [4, 2] },
    fall: [0.1, -1.2],
  },
  /** The last sun, low and red. */
  evening: {
    dark: '#8a5f92',
    spots: [spot('pool', [600, 300], [1100, 900], '#74683a'), spot('panes', [300, 800], [420, 380], '#755c28')],
    people: '#ffd9c0',
    clues: '#ffe6da',
    edge: { colour: '#ffe3a0', from: [5, 2] },
    fall: [-0.7, 0.36],
  },
  /** The same out of doors. */
  sunset: {
    dark: '#cfa9bd',
    spots: [spot('pool', [560, 260], [1300, 900], '#30402a')],
    people: '#ffeadb',
    clues: '#fff2ec',
    edge: { colour: '#ffe3a0', from: [5, 2] },
    fall: [-0.7, 0.2],
  },
} satisfies Record<string, RoomLight>;

export type LightName = keyof typeof lights;

export const lightNamed = (name: LightName): RoomLight => lights[name];
