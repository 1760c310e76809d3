/** What is dealt in each of the two stages, and the signs that it makes. */
import { lines, partIds, signs } from './poem.ts';

/** A part of signs: how many tiles show it, and their picture. */
export interface Radical {
  id: string;
  quantity: number;
  name: string;
}

/** A sign of the text. `id` holds the ways to make it, as in "02;05", each a list of parts, as in "01,02". */
export interface Sign {
  id: string;
  name: string;
  des: string;
}

export interface Stage {
  /** Groups of the board's places, the lowest first. */
  layer: number[];
  /** How many tiles lie on each of the two stacks. */
  exLayer: [number, number];
  surname: Radical[];
  word: Sign[];
}

const marks: Record<string, { id: string; tile: string; name: string }> = {
  '，': { id: '125', tile: 'bp_20', name: 'bp_20' },
  '。': { id: '126', tile: 'bp_126', name: 'bp_19' },
  '？': { id: '027', tile: 'bp_027', name: 'bp_027' },
};

const withoutStroke = (part: string) => part.replace('′', '');
const idOf = (part: string) => partIds[withoutStroke(part)]![part.endsWith('′') ? 1 : 0]!;

/** The way as it is written first, then with each part replaced by what looks like it. */
function waysToMake(parts: string[]): string[] {
  let ways: string[][] = [[]];
  for (const part of parts) {
    const own = idOf(part);
    const ids = [own, ...partIds[withoutStroke(part)]!.filter(id => id !== own)];
    ways = ways.flatMap(way => ids.map(id => [...way, id]));
  }
  const sets = ways.map(way => [...way].sort().join());
  return ways.filter((_, index) => sets.indexOf(sets[index]!) === index).map(way => way.join());
}

function signOf(des: string): Sign {
  const mark = marks[des];
  if (mark) return { id: mark.id, name: mark.name, des };
  const [picture, parts] = signs[des]!;
  return { id: waysToMake(parts.split(' ')).join(';'), name: `pic_${picture}`, des };
}

/** Exactly the tiles that the signs take, each made in the first way. */
function radicalsOf(word: Sign[]): Radical[] {
  const ids = word.flatMap(({ id }) => id.split(';')[0]!.split(','));
  const tileOf = (id: string) => Object.values(marks).find(mark => mark.id === id)?.tile ?? `bp_${id}`;
  return [...new Set(ids)].map(id => ({ id, quantity: ids.filter(other => other === id).length, name: tileOf(id) }));
}

const poemSigns = [...lines.join('')].map(signOf);

export const layerCfg: Stage[] = [
  {
    layer: [0, 1],
    exLayer: [0, 0],
    surname: [
      { id: '11', quantity: 1, name: 'bp_11' },
      { id: '12', quantity: 1, name: 'bp_12' },
      { id: '13', quantity: 1, name: 'bp_13' },
      { id: '14', quantity: 1, name: 'bp_14' },
      { id: '15', quantity: 1, name: 'bp_15' },
      { id: '16', quantity: 1, name: 'bp_16' },
      { id: '17', quantity: 1, name: 'bp_17' },
      { id: '18', quantity: 2, name: 'bp_18' },
    ],
    word: [
      { id: '14,13', name: 'pic_1', des: '床' },
      { id: '11,12', name: 'pic_2', des: '前' },
      { id: '17,18', name: 'pic_3', des: '明' },
      { id: '18', name: 'pic_4', des: '月' },
      { id: '15,16', name: 'pic_5', des: '光' },
    ],
  },
  {
    layer: [0, 4, 3, 6, 12, 13, 5, 7, 8, 1, 2],
    exLayer: [8, 8],
    surname: radicalsOf(poemSigns),
    word: poemSigns,
  },
];
