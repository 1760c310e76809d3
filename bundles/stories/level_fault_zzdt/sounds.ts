import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, news, onLady, onRider, onTraveller } from './lines.ts';

export default {
  ...voices({ ...lines, ...news }),
  ...remarks({ ...onRider, ...onTraveller, ...onLady }, 'youth'),
  'audio/keyboard': effect('keyboard', { loop: true }),
  'audio/zhengque': effect('correct'),
  'audio/fang': effect('card'),
  'audio/kaihe': effect('pop'),
  'audio/tishi': effect('phoneRing'),
  'audio/fanu': effect('fall'),
} satisfies Record<string, Sound>;
