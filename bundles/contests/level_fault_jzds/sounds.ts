import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { struck } from '#bundles/levelCom/art/rhythm-song';
import { calls, lines } from './lines.ts';
import { cardSong, drums } from './song.ts';

export default {
  ...voices(lines),
  ...voices(calls),
  'audio/bgm': cardSong,
  ...Object.fromEntries(drums.map((notes, index) => [`audio/gu${index + 1}`, struck(notes)])),
  'audio/mao': effect('cat'),
} satisfies Record<string, Sound>;
