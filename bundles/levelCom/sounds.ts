/** Music for levels that bring none of their own: their rows name it. */
import { type Sound, tune } from '#art/sound/index';

export default {
  'audio/bgm': tune({ mood: 'playful', seed: 12, seconds: 40 }),
  'audio/night': tune({ mood: 'night', seed: 8, seconds: 45 }),
  'audio/spooky': tune({ mood: 'spooky', seed: 13, seconds: 45 }),
  'audio/tense': tune({ mood: 'tense', seed: 21, seconds: 45 }),
} satisfies Record<string, Sound>;
