import { effects } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, say } from '#art/sound/sound';
import { customer, lines, reactions } from './lines.ts';

export default {
  ...voices(lines),
  ...voices(reactions),
  'audio/kehu': say('phone', customer),

  'audio/click': effect('tap'),
  'audio/show': effect('correct'),
  'audio/roll': effect('page'),
  'audio/fanye': effect('whoosh'),
  'audio/xiaban': effect('applause'),
  'audio/xing': effect('surprise'),
  'audio/jianpan': effect({ ...effects.keyboard, level: -26 }, { loop: true }),
} satisfies Record<string, Sound>;
