import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { talkVoices } from '#bundles/levelCom/script/duel/talk-voices';
import { lines } from './lines.ts';
import { talk } from './talk.ts';

export default {
  ...talkVoices('level_full_drds2', talk),
  ...voices(lines),
  'audio/audio_cc': effect('doorbell'),
  'audio/audio_atk': effect('pop'),
  'audio/audio_die': effect('eat'),
  'audio/auido_hh': effect('whoosh'),
  'audio/audio_sj': effect('cloth'),
  'audio/auido_k': effect('cry'),
  'audio/auido_xx': effect('giggle'),
  'audio/yanhua': effect('explosion', { pitch: 2, stretch: 0.5 }),
} satisfies Record<string, Sound>;
