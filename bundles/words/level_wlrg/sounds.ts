import { effect, type Sound, say } from '#art/sound/sound';
import { wenvoCfg } from '#bundles/levelCom/script/words/grids';

export default {
  ...Object.fromEntries(
    wenvoCfg.hxlcCfg[8]!.answer.map(phrase => [`audio/${phrase}`, say('oldWoman', phrase, { speed: 1.15 })]),
  ),
  'audio/落': effect('wrong'),
} satisfies Record<string, Sound>;
