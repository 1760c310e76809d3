import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/xiao': effect('giggle'),
  'audio/fang': effect('place'),
  'audio/luoshui': effect('splash'),
  'audio/kuaimen': effect('camera'),
  'audio/zhengque': effect('correct'),
} satisfies Record<string, Sound>;
