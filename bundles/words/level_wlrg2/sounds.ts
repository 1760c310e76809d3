import { effect, type Sound } from '#art/sound/sound';

export default {
  'audio/s_0': effect('correct'),
  'audio/落': effect('wrong'),
} satisfies Record<string, Sound>;
