/** Music for levels that bring none of their own. */
import { type Sound, tune } from '#art/sound/index';

export default {
  'audio/bgm': tune({ mood: 'playful', seed: 12, seconds: 40 }),
} satisfies Record<string, Sound>;
