/** What the word levels are made of: the rows stand in files of their own. */
import { hxlcCfg } from './grid-rows.ts';
import { lxccCfg, lxxcCfg } from './pair-rows.ts';

export interface Grid {
  /** The texts of the cells, row by row from the top left, joined by "-". One can hold several Latin letters. */
  sort: string;
  answer: string[];
  /** Rows and columns; one number for a square. */
  size: number | [rows: number, columns: number];
  /** Whether a right answer is heard. */
  sound: 0 | 1;
  /** The answers must be found in their order. */
  answerOrder?: boolean;
}

export class wenvoCfg {
  static lxccCfg = lxccCfg;
  static lxxcCfg = lxxcCfg;

  static hxlcCfg = hxlcCfg;

  /** Of the cells, and of their frames. */
  static colorData = [
    '#f4d684',
    '#eabfb9',
    '#c7ce86',
    '#adceb6',
    '#b6d1a1',
    '#e3c0d4',
    '#f2b8c9',
    '#e3b080',
    '#cdd3d6',
  ];
  static colorData1 = [
    '#deb74a',
    '#c98b83',
    '#a2a962',
    '#7bac8a',
    '#8faf78',
    '#bd8bac',
    '#cd839b',
    '#ac6864',
    '#8094a2',
  ];
}

export const sizeOf = ({ size }: Grid): [rows: number, columns: number] =>
  typeof size === 'number' ? [size, size] : size;
