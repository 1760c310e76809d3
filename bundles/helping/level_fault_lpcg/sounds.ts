import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/open': tune({ mood: 'playful', seed: 58, seconds: 4 }),
  'audio/ring': effect('phoneRing'),
  'audio/window': effect('cloth'),
  'audio/screwdriver': effect('saw', { pitch: 1.4, stretch: 0.6 }),
  'audio/huantai': effect('switch'),
  'audio/tang': effect('fall'),
  'audio/run': effect('footstep', { stretch: 0.6 }),
  'audio/puzzle': effect('surprise'),
  'audio/men': effect('doorOpen'),
} satisfies Record<string, Sound>;
