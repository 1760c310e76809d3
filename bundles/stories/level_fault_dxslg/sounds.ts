import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { inFlat, lines, onLady, onNightGuest, onStudent } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks({ ...inFlat, ...onStudent, ...onNightGuest, ...onLady }, 'man'),
  'audio/dog': effect('dog'),
  'audio/clean': effect('wipe'),
  'audio/zhengque': effect('correct'),
  'audio/show': effect('page'),
  'audio/knock': effect('knock'),
  'audio/lock': effect('unlock'),
  'audio/open': effect('doorOpen'),
  'audio/close': effect('doorClose'),
  'audio/switch': effect('switch'),
  'audio/knife': effect('whoosh'),
  'audio/niao': effect('bird'),
} satisfies Record<string, Sound>;
