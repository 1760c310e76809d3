import { effects } from '#art/sound/effects';
import { effect, type Sound, say } from '#art/sound/sound';
import { customer, type Speech, speeches, voices } from './lines.ts';

const spoken = Object.entries<Speech>(speeches).map(
  ([clip, { who, text, speed }]) => [`audio/${clip}`, say(voices[who], text, { speed })] as const,
);

export default {
  ...Object.fromEntries(spoken),
  'audio/kehu': say('phone', customer),

  'audio/click': effect('tap'),
  'audio/show': effect('correct'),
  'audio/roll': effect('page'),
  'audio/fanye': effect('whoosh'),
  'audio/xiaban': effect('applause'),
  'audio/xing': effect('surprise'),
  'audio/jianpan': effect({ ...effects.keyboard, level: -26 }, { loop: true }),
} satisfies Record<string, Sound>;
