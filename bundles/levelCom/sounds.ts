/** Music for levels that bring none of their own. */
import { type Sound, tune } from '#art/sound/index';
import { jasmine } from '#art/sound/melodies';

export default {
  'audio/bgm': tune({ mood: 'playful', seed: 12, seconds: 40 }),
  /** The first levels take it along from the home screen. */
  'audio/theme': tune({ mood: 'cosy', melody: jasmine }),
} satisfies Record<string, Sound>;
