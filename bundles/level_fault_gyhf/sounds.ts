import { effect, type Sound, say } from '#art/sound/sound';
import { toastMsg } from './lines.ts';

const groom = (text: string) => say('youth', text, { speed: 1.15 });

export default {
  'audio/kaitou': groom('老婆，我回来啦！咦，新房怎么怪怪的？'),
  ...Object.fromEntries(Object.entries(toastMsg).map(([id, text]) => [`audio/${id}`, groom(text)])),
  'audio/toast': effect('correct'),
  'audio/dianji': effect('tap'),
  'audio/fan': effect('card'),
  'audio/shiqu': effect('pop'),
  'audio/naodongfang': effect('applause'),
} satisfies Record<string, Sound>;
