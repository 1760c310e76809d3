import { voices } from '#art/sound/remarks';
import { effect, type Sound, say } from '#art/sound/sound';
import { struck } from '#bundles/levelCom/art/rhythm-song';
import { lines } from './lines.ts';
import { calls, drums, tuneAlone } from './songs.ts';

export default {
  ...voices(lines),
  'audio/bgm': calls,
  'audio/bgm2': tuneAlone,
  ...Object.fromEntries(drums.map((notes, index) => [`audio/gu${index + 1}`, struck(notes)])),
  /** The hall, after each call of the dancer. */
  'audio/hei': say('girl', '嘿！', { speed: 1.3, pitch: 1.1 }),
  'audio/huanhu': effect('applause', { stretch: 0.5 }),
} satisfies Record<string, Sound>;
