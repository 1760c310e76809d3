import { effect, type Sound } from '#art/sound/sound';
import { tableVoices } from '#bundles/levelCom/script/table-voices';
import { atDoor, inCorridor, inLift, inStorage, lines } from './lines.ts';

export default {
  ...tableVoices('level_7008', { ...inStorage, ...inCorridor, ...inLift, ...atDoor, ...lines }),
  'audio/audio_dnsp': effect('switch'),
  'audio/audio_ddn': effect('button'),
  'audio/audio_dss': effect('bubble'),
  'audio/audio_qch': effect('cloth'),
  'audio/audio_qdt': effect('smallBell'),
  'audio/audio_qfm': effect('knock'),
  'audio/audio_cwt': effect('place'),
  'audio/audio_kch': effect('cloth'),
  'audio/audio_kdt': effect('doorOpen'),
  'audio/audio_km': effect('doorOpen'),
  'audio/audio_gm': effect('doorClose'),
  'audio/audio_scx': effect('surprise'),
  'audio/audio_www': effect('giggle'),
  'audio/audio_dngz': effect('suspense'),
  'audio/audio_pc': effect('switch'),
  'audio/audio_gj': effect('drop'),
  'audio/audio_trcx': effect('giggle'),
} satisfies Record<string, Sound>;
