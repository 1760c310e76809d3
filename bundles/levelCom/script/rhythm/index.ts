export { type ChartNote, hitTime, readChart } from './chart.ts';
export { type Judgement, MUSIC_WEN_ZI } from './judgement.ts';
export { FaGuanItem, MusicWenZiItem } from './moments.ts';
export { MusicItem } from './music-item.ts';
export { RhythmLevel } from './rhythm-level.ts';
