import { effects } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines, replies } from './lines.ts';

export default {
  ...voices(lines),
  ...voices(replies),

  'audio/zhengque': effect('correct'),
  'audio/guizi': effect('doorOpen'),
  'audio/buliao': effect('cloth'),
  'audio/zhangben': effect('page'),
  'audio/gu': effect({
    layers: [
      {
        source: 'throat',
        pitch: [58, 96, 62, 110, 54],
        seconds: 1.5,
        attack: 0.1,
        shape: 'hold',
        vowels: 'uouou',
        tremolo: { hertz: 13, depth: 0.8 },
      },
    ],
  }),
  'audio/shangban': effect('hammer', { stretch: 1.4 }),
  'audio/huoche': effect({
    layers: [
      {
        source: 'saw',
        pitch: [370, 392],
        seconds: 1.1,
        attack: 0.1,
        shape: 'hold',
        filter: { pass: 'low', hertz: 1500 },
      },
      {
        source: 'saw',
        pitch: [466, 494],
        seconds: 1.1,
        attack: 0.1,
        shape: 'hold',
        filter: { pass: 'low', hertz: 1500 },
      },
      // Wheels over the joints of the rails, two by two.
      { source: 'wood', pitch: 130, seconds: 0.16, at: 1.2, repeat: { times: 11, every: 0.56 } },
      { source: 'wood', pitch: 112, seconds: 0.16, at: 1.36, repeat: { times: 11, every: 0.56 } },
    ],
    room: 0.35,
    level: -4,
  }),
  'audio/ku': effect('cry'),
  'audio/wan': effect({ ...effects.wind, level: -30 }, { loop: true }),
  'audio/bgm2': tune({ mood: 'sad', seed: 56, seconds: 40 }),
} satisfies Record<string, Sound>;
