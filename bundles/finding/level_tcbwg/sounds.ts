import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, treasures } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(treasures, 'boss'),
  'audio/zhengque': effect('correct'),
  'audio/guizi': effect('doorOpen'),
  'audio/si': effect({
    layers: [
      {
        source: 'noise',
        seconds: 0.7,
        attack: 0.3,
        shape: 'swell',
        filter: { pass: 'band', hertz: [900, 3800], q: 0.9 },
      },
      {
        source: 'noise',
        seconds: 0.05,
        filter: { pass: 'high', hertz: 2500 },
        repeat: { times: 9, every: 0.07, uneven: 0.5 },
      },
    ],
  }),
  'audio/da': effect('hit'),
  'audio/za': effect('explosion'),
  'audio/zhong': effect('bell'),
  'audio/bao': effect('page'),
  'audio/guzhang': effect('applause'),
} satisfies Record<string, Sound>;
