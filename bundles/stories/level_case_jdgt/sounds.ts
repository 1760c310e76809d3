import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/xinxi': effect('hint'),
  'audio/show': effect('page'),
  'audio/qiaomen': effect('knock'),
  'audio/menling': effect('doorbell'),
  'audio/men': effect('doorOpen'),
  'audio/canju': effect('glassClink'),
  'audio/bite': effect('monster'),
  'audio/duzi': effect('eat'),
  'audio/shui': effect('water'),
  'audio/heshui': effect('drink'),
  'audio/xin': effect('heartbeat'),
  'audio/chouti': effect('whoosh'),
  'audio/dianshi': effect('switch'),
  'audio/jiandao': effect('shock'),
  'audio/sui': effect('glassBreak'),
} satisfies Record<string, Sound>;
