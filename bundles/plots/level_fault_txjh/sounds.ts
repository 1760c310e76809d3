import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/quan': effect('correct'),
  'audio/yifu': effect('cloth'),
  'audio/kuaimen': effect('camera'),
} satisfies Record<string, Sound>;
