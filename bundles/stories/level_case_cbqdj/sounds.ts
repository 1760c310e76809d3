import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/didi': effect('count'),
  'audio/walk': effect('footstep'),
  'audio/paper': effect('page'),
  'audio/show': effect('page'),
  'audio/magic': effect('magic'),
  'audio/gift': effect('tap'),
  'audio/money': effect('coins'),
  'audio/light': effect('switch'),
  'audio/scream': effect('shock'),
  'audio/leaf': effect('cloth'),
  'audio/water': effect('water'),
  'audio/flower': effect('surprise'),
  'audio/dog': effect('dog'),
  'audio/bite': effect('hit'),
} satisfies Record<string, Sound>;
