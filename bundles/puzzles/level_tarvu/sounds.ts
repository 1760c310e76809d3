import { effect, type Sound, tune } from '#art/sound/sound';

export default {
  'audio/bgm': tune({ mood: 'night', seed: 76, seconds: 48 }),
  'audio/ch': effect('place'),
  'audio/xipai': effect('card'),
  'audio/zhengque': effect('correct'),
  'audio/hang': effect('star'),
  'audio/tishi': effect('hint'),
} satisfies Record<string, Sound>;
