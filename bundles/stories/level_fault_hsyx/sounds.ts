import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound, say } from '#art/sound/sound';
import { inRoom, lines, onBoyfriend, onFriend } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks({ ...inRoom, ...onFriend, ...onBoyfriend }, 'girl'),
  /** The telephone does the crackling itself. */
  'audio/gf2': say('phone', '救我！救，我', { speed: 0.8 }),
  'audio/boy9': say('youth', '浪太大了！抓紧我！', { speed: 1.25, pitch: 1.1 }),
  'audio/me3': say('girl', '啊，救命啊！', { speed: 1.2, pitch: 1.2 }),
  'audio/wave': effect('sea'),
  'audio/storm': effect('thunder'),
  'audio/rain': effect('rain', { loop: true }),
  'audio/camera': effect('camera'),
  'audio/show': effect('pop'),
  'audio/ring': effect('phoneRing'),
  'audio/electric': effect('steam', { pitch: 1.6 }),
  'audio/water': effect('splash'),
  'audio/v2': effect('suspense'),
  'audio/v3': effect('shock'),
  'audio/v4': effect('suspense'),
  'audio/zhengque': effect('correct'),
} satisfies Record<string, Sound>;
