import { effect, type Sound, say } from '#art/sound/sound';
import { wenvoCfg } from '#bundles/levelCom/script/words/grids';

export default {
  ...Object.fromEntries(
    wenvoCfg.hxlcCfg[9]!.answer.map(line => [`audio/${line}`, say('man', line, { speed: 0.85, pitch: 1.1 })]),
  ),
  'audio/落': effect('wrong'),
} satisfies Record<string, Sound>;
