import { voices } from '#art/sound/remarks';
import { effect, type Sound, say, tune } from '#art/sound/sound';
import { lines } from './lines.ts';
import { titles } from './programme.ts';

export default {
  'audio/bgm': tune({ mood: 'village', seed: 112, seconds: 40 }),
  ...Object.fromEntries(titles.map(({ text }) => [`audio/${text}`, say('oldMan', text)])),
  ...voices(lines),
  'audio/miao': effect('cat'),
} satisfies Record<string, Sound>;
