import { effects } from '#art/sound/effects';
import { effect, type Sound, say, tune } from '#art/sound/sound';
import { farewell, greeting, presentHint, secrets } from './lines.ts';

/** He takes his time. */
const father = (text: string) => say('man', text, { speed: 0.92, pitch: 0.96 });

export default {
  'audio/zhangda': father(greeting.text),
  ...Object.fromEntries(Object.entries(secrets).map(([id, { reply }]) => [`audio/${id}`, father(reply)])),
  'audio/liwu': father(presentHint),
  'audio/dushu': say('man', farewell.text, { speed: 0.8, pitch: 0.94 }),

  'audio/zhengque': effect('correct'),
  'audio/guizi': effect('doorOpen'),
  'audio/kujiao': effect('cloth'),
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
