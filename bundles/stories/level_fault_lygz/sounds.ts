import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/change': effect('place'),
  'audio/door': effect('doorOpen'),
  'audio/walk': effect('footstep'),
  'audio/swallow': effect('drink'),
  'audio/vomit': effect('splash'),
  'audio/paper': effect('page'),
  'audio/qiao': effect('unlock'),
  'audio/knock': effect('knock'),
  'audio/wipe': effect('wipe'),
  'audio/scream2': effect('monster'),
  'audio/scream3': effect('shock'),
  'audio/help': effect('suspense'),
  'audio/climb': effect('cloth'),
  'audio/hit': effect('hammer'),
  'audio/claw': effect('monster'),
  'audio/nail': effect('saw'),
  'audio/niao': effect('bird'),
} satisfies Record<string, Sound>;
