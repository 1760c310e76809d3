/** The places of the game, each with a palette and materials of its own. */
import type { PlaceStyle } from './surfaces.ts';

/**
 * Room looks a place up by its key, then spreads `wall` into Wall and `floor` into Floor, so a
 * change here reaches both without touching them. `satisfies` checks each entry against PlaceStyle
 * yet keeps the exact keys, which PlaceName needs. Colours must start with '#': at night Room
 * mixes just such strings with blue and passes the others through, which is how words like
 * 'planks' survive. A dado's `height` is a share of the wall down to the floor: in a default room
 * that is Math.round(920 * 0.62) = 570, so the kitchen's 0.52 gives 296.
 */
export const places = {
  bedroom: {
    wall: { colour: '#f8dcc0', motif: 'diamonds', motifColour: '#e9b98a' },
    floor: { kind: 'planks', colour: '#c78a58' },
    skirting: '#fff4e2',
  },
  'kids-room': {
    wall: {
      colour: '#bfe3f5',
      motif: 'stars',
      motifColour: '#ffffff',
      dado: { kind: 'boards', colour: '#fdfdf8', height: 0.3 },
    },
    floor: { kind: 'planks', colour: '#e3b77e' },
    skirting: '#ffffff',
  },
  'girl-room': {
    wall: { colour: '#f9d3dc', motif: 'flowers', motifColour: '#ee9fb4' },
    floor: { kind: 'planks', colour: '#dcae86' },
    skirting: '#fffaf6',
  },
  'living-room': {
    wall: { colour: '#f3e3b5', motif: 'stripes', motifColour: '#e9cf90' },
    floor: { kind: 'planks', colour: '#a9683f' },
    skirting: '#fff7df',
  },
  'old-house': {
    wall: {
      colour: '#d9c48c',
      motif: 'damask',
      motifColour: '#bfa266',
      dado: { kind: 'panels', colour: '#8b5a3a', height: 0.34 },
    },
    floor: { kind: 'planks', colour: '#7a4b31' },
    skirting: '#6d432b',
  },
  kitchen: {
    wall: { colour: '#fbeecb', dado: { kind: 'tiles', colour: '#a5d8c6', height: 0.52 } },
    floor: { kind: 'checker', colour: '#f2e4cd', other: '#dba577' },
    skirting: '#f9fbf4',
  },
  bathroom: {
    wall: {
      colour: '#d9f0f4',
      motif: 'tiles',
      motifColour: '#ffffff',
      dado: { kind: 'tiles', colour: '#74c2d4', height: 0.4 },
    },
    floor: { kind: 'tiles', colour: '#a7d3dd' },
    skirting: '#f4fdff',
  },
  /** Public, and not quite clean. */
  lavatory: {
    wall: {
      colour: '#e6eee9',
      motif: 'tiles',
      motifColour: '#f8fbf9',
      dado: { kind: 'tiles', colour: '#8fc3b4', height: 0.46 },
    },
    floor: { kind: 'checker', colour: '#d3ddda', other: '#a9bdb8' },
    skirting: '#6f9f93',
  },
  /** Behind the front door of a flat. */
  entrance: {
    wall: {
      colour: '#f2dfbd',
      motif: 'stripes',
      motifColour: '#ebd3a8',
      dado: { kind: 'panels', colour: '#c99a6a', height: 0.3 },
    },
    floor: { kind: 'tiles', colour: '#d9c2a0' },
    skirting: '#9c6b42',
  },
  ward: {
    wall: { colour: '#f1f6f1', dado: { kind: 'paint', colour: '#aedbc9', height: 0.42 } },
    floor: { kind: 'smooth', colour: '#cfdcd8' },
    skirting: '#7fb7a4',
  },
  office: {
    wall: { colour: '#e3e9ef', motif: 'plain', dado: { kind: 'panels', colour: '#b4c3d2', height: 0.3 } },
    floor: { kind: 'carpet', colour: '#6f86a3', other: '#7d94b0' },
    skirting: '#8da0b5',
  },
  classroom: {
    wall: { colour: '#fbf6e3', dado: { kind: 'paint', colour: '#8ec79a', height: 0.4 } },
    floor: { kind: 'concrete', colour: '#cdbfa6' },
    skirting: '#5f9c73',
  },
  corridor: {
    wall: { colour: '#f4ecdd', dado: { kind: 'paint', colour: '#9ab7d6', height: 0.44 } },
    floor: { kind: 'tiles', colour: '#d8cdbb' },
    skirting: '#6f8fb4',
  },
  dormitory: {
    wall: { colour: '#f5efe2', dado: { kind: 'paint', colour: '#f0c796', height: 0.36 } },
    floor: { kind: 'tiles', colour: '#dccab0' },
    skirting: '#c8935c',
  },
  hotel: {
    wall: {
      colour: '#a9474d',
      motif: 'damask',
      motifColour: '#bd5e5e',
      dado: { kind: 'panels', colour: '#7b4630', height: 0.34 },
    },
    floor: { kind: 'carpet', colour: '#8e2f3d', other: '#d8a24a' },
    skirting: '#5f3424',
  },
  restaurant: {
    wall: { colour: '#cf8058', motif: 'bricks', motifColour: '#e6a27a' },
    floor: { kind: 'planks', colour: '#8a5a3c' },
    skirting: '#5e3b28',
  },
  shop: {
    wall: {
      colour: '#fff3dc',
      motif: 'stripes',
      motifColour: '#ffe0ae',
      dado: { kind: 'paint', colour: '#ff9f5a', height: 0.16 },
    },
    floor: { kind: 'tiles', colour: '#ece5d8' },
    skirting: '#e27b35',
  },
  station: {
    wall: {
      colour: '#dfe7ea',
      motif: 'tiles',
      motifColour: '#f6fafb',
      dado: { kind: 'paint', colour: '#4f8fc0', height: 0.14 },
    },
    floor: { kind: 'checker', colour: '#d6d9da', other: '#c2c8cb' },
    skirting: '#39688f',
  },
  police: {
    wall: { colour: '#cfd9e6', dado: { kind: 'paint', colour: '#56749c', height: 0.4 } },
    floor: { kind: 'concrete', colour: '#9aa5b3' },
    skirting: '#3b5376',
  },
  cellar: {
    wall: { colour: '#8d8a8f', motif: 'bricks', motifColour: '#a09da2' },
    floor: { kind: 'concrete', colour: '#77736f' },
    skirting: '#5d5a5c',
  },
  /** Cheap, and looks it. */
  'rented-flat': {
    wall: {
      colour: '#e9dfb9',
      motif: 'dots',
      motifColour: '#d9cc9c',
      dado: { kind: 'paint', colour: '#8fb79a', height: 0.34 },
    },
    floor: { kind: 'tiles', colour: '#d0b48c' },
    skirting: '#6f8f78',
  },
  manor: {
    wall: {
      colour: '#f3e2bd',
      motif: 'damask',
      motifColour: '#e6c98a',
      dado: { kind: 'panels', colour: '#fbf3e2', height: 0.32 },
    },
    floor: { kind: 'checker', colour: '#f6ecdc', other: '#d9b88a' },
    skirting: '#f2bd4e',
  },
  'building-site': {
    wall: { colour: '#cfc9be', motif: 'bricks', motifColour: '#ddd8ce' },
    floor: { kind: 'concrete', colour: '#b7afa2' },
    skirting: '#a39b8e',
  },
  'concert-hall': {
    wall: {
      colour: '#5a4a86',
      motif: 'stars',
      motifColour: '#6f5ea0',
      dado: { kind: 'boards', colour: '#47396e', height: 0.24 },
    },
    floor: { kind: 'planks', colour: '#c07f4c' },
    skirting: '#f2bd4e',
  },
  haunted: {
    wall: {
      colour: '#7a8a8c',
      motif: 'damask',
      motifColour: '#6b7b7f',
      dado: { kind: 'panels', colour: '#5a4a52', height: 0.34 },
    },
    floor: { kind: 'planks', colour: '#6d5a58' },
    skirting: '#463a44',
  },
  nursery: {
    wall: {
      colour: '#cdeee0',
      motif: 'stars',
      motifColour: '#ffffff',
      dado: { kind: 'boards', colour: '#fff3d6', height: 0.3 },
    },
    floor: { kind: 'carpet', colour: '#f4c6a6', other: '#fbdcc4' },
    skirting: '#ffffff',
  },
  gallery: {
    wall: { colour: '#f7f1e6', motif: 'plain', dado: { kind: 'paint', colour: '#e9dcc4', height: 0.1 } },
    floor: { kind: 'smooth', colour: '#c99a68' },
    skirting: '#fffaf0',
  },
} satisfies Record<string, PlaceStyle>;

/**
 * The union of the keys above, so a new entry becomes a valid name at once, and renaming one makes
 * typed callers fail to compile. It depends on `satisfies`: were `places` annotated as
 * Record<string, PlaceStyle>, this would widen to string and any misspelt name would pass the type
 * check. Room tells a name from a style of one's own by testing for a string, so names have to
 * remain strings.
 */
export type PlaceName = keyof typeof places;
