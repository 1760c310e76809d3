import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { aloneSaved, childSaved, inGorge, lines, nobodySaved, wifeSaved } from './lines.ts';

export default {
  ...voices({ ...lines, ...wifeSaved, ...childSaved, ...aloneSaved, ...nobodySaved }),
  ...remarks(inGorge, 'man'),
  'audio/zhengque': effect('correct'),
  'audio/show': effect('page'),
  'audio/engine': effect('engine', { loop: true }),
  'audio/drift': effect('brakes'),
  'audio/river': effect('sea', { loop: true }),
  'audio/lalian': effect('cloth'),
  'audio/crack': effect('hit'),
  'audio/jingdi': effect('siren'),
} satisfies Record<string, Sound>;
