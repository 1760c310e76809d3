import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { about, jieju, kaitou, toastMsg } from './lines.ts';

export default {
  ...voices({ kaitou, jieju, ...about }),
  ...voices(toastMsg),
  'audio/toast': effect('correct'),
  'audio/dianji': effect('tap'),
  'audio/fan': effect('card'),
  'audio/shiqu': effect('pop'),
  'audio/naodongfang': effect('applause'),
} satisfies Record<string, Sound>;
