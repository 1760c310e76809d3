import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/fang': effect('place'),
  'audio/lamen': effect('doorOpen'),
  'audio/audio_wz_1': effect('magic'),
  'audio/audio_wz_2': effect('coins'),
  'audio/audio_wz_3': effect('star'),
  'audio/audio_wz_4': effect('spring'),
  'audio/audio_wz_5': effect('win'),
  'audio/audio_wz_end': effect('switch'),
  'audio/audio_fs': effect('wind'),
  'audio/audio_km': effect('doorOpen'),
  'audio/audio_zl': effect('footstep', { loop: true }),
} satisfies Record<string, Sound>;
