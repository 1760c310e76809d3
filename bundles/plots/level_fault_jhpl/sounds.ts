import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, trustedHer, trustedHim, wentAlong } from './lines.ts';

export default {
  ...voices({ ...lines, ...wentAlong, ...trustedHim, ...trustedHer }),
  'audio/audio_zpnq': effect('suspense'),
  'audio/audio_pz': effect('camera'),
  'audio/audio_xjgz': effect('button'),
  'audio/audio_tq': effect('giggle'),
  'audio/audio_xz': effect('place'),
} satisfies Record<string, Sound>;
