/** Heard in every part of the game. */
import { effect, type Sound, tune } from '#art/sound/sound';

export default {
  'Audio/bgm': tune({ mood: 'village', seed: 7, seconds: 60 }),

  'Audio/defaultClick': effect('tap'),
  'Audio/levelClick': effect('button'),
  'Audio/correctClick': effect('correct'),
  'Audio/errorClick': effect('wrong'),
  'Audio/lockLevel': effect('switch', { pitch: 0.7 }),
  'Audio/win': effect('win'),
  'Audio/lost': effect('lose'),
  'Audio/twice': effect('star'),
  'Audio/pop': effect('pop'),
  'Audio/time': effect('alarm'),
  'Audio/gain': effect('magic'),
  'Audio/getGain': effect('coins'),
  'Audio/收和发牌': effect('card'),
  'Audio/盲盒开启': effect('unlock'),
} satisfies Record<string, Sound>;
