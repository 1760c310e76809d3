/** Heard in every part of the game. */
import { jasmine } from '#art/sound/melodies';
import { effect, type Sound, tune } from '#art/sound/sound';

/** Finds that follow each other quickly climb this scale; the sound of the find itself comes first. */
const scale = [880, 987.8, 1108.7, 1318.5, 1480, 1760];
const note = (pitch: number): Sound =>
  effect({ layers: [{ source: 'bell', pitch, seconds: 0.8, at: 0.27, loudness: 0.7 }], room: 0.3, level: -3 });

/** A clock that takes three steps at once. */
const lostTime: Sound = effect({
  layers: [1500, 1150, 860].map((pitch, step) => ({ source: 'wood', pitch, seconds: 0.08, at: 0.12 + step * 0.09 })),
  room: 0.2,
  level: -2,
});

export default {
  'Audio/bgm': tune({ mood: 'village', melody: jasmine }),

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
  'Audio/lostTime': lostTime,
  'Audio/gain': effect('magic'),
  'Audio/getGain': effect('coins'),
  right_tap: effect('correct', { pitch: 1.2 }),
  error_tap: effect('wrong', { pitch: 0.8 }),
  end_lvl: effect('win'),
  'Audio/收和发牌': effect('card'),
  'Audio/盲盒开启': effect('unlock'),
  ...Object.fromEntries(scale.map((pitch, index) => [`Audio/note${index + 1}`, note(pitch)])),
  'Audio/page': effect('page'),
  'Audio/water': effect('water'),
  'Audio/notch': effect('switch', { pitch: 1.4 }),
  'Audio/splash': effect('splash'),
  'Audio/steps': effect('footstep'),
  'Audio/thud': effect('hit'),
  'Audio/whoosh': effect('whoosh'),
  'Audio/bark': effect('dog'),
  'Audio/meow': effect('cat'),
} satisfies Record<string, Sound>;
