import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { tableVoices } from '#bundles/levelCom/script/table-voices';
import { beggarFirst, girlFirst, lines, remarks, shrugs } from './lines.ts';

export default {
  ...voices(shrugs),
  ...tableVoices('level_fault_tgnt', { ...remarks, ...lines, ...girlFirst, ...beggarFirst }),
  'audio/audio_yd': effect('engine', { loop: true }),
  'audio/audio_xz': effect('horn'),
  'audio/audio_bd': effect('hammer'),
  'audio/audio_lg': effect('spring'),
  'audio/audio_zj': effect('explosion'),
} satisfies Record<string, Sound>;
