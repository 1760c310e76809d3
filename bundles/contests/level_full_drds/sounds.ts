import { effect, type Sound } from '#art/sound/sound';
import { talkVoices } from '#bundles/levelCom/script/duel/talk-voices';
import { talk } from './talk.ts';

export default {
  ...talkVoices('level_full_drds', talk),
  /** A gong for everybody who comes on. */
  'audio/audio_cc': effect({
    layers: [
      { source: 'metal', pitch: [150, 190], seconds: 1.1 },
      { source: 'noise', seconds: 0.5, loudness: 0.3, filter: { pass: 'band', hertz: 2400 } },
    ],
    room: 0.4,
  }),
  'audio/audio_atk': effect('hit'),
  'audio/audio_die': effect('fall'),
  'audio/auido_hh': effect('applause', { stretch: 0.5 }),
  'audio/audio_sj': effect('hit', { pitch: 0.8 }),
  'audio/auido_k': effect('cry'),
  'audio/auido_xx': effect('laugh'),
} satisfies Record<string, Sound>;
