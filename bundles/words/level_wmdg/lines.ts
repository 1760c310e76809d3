import { spoken } from '#art/sound/lines';
import { spokenPairs, wenvoCfg } from '#kit';

export const row = wenvoCfg.lxccCfg[6]!;

/** The neighbour talks as she always does, and the guest takes notes. */
export const words = spokenPairs(row, (_, said) =>
  said === 'over'
    ? { speaker: 'robot', who: 'alien', pitch: 1.3, pose: 'gaoxing' }
    : { speaker: 'aunt', pose: said === 'why' ? 'yaotou' : 'shuohua' },
);

export const lines = spoken('robot', {
  kaitou: { text: '中文我全会了！就差一个词：意思！', who: 'alien', pitch: 1.3 },
  zhen: { text: '你可真有意思！', speaker: 'aunt' },
  yan: { text: '翻译机，没意思了……', who: 'alien', pitch: 1.1, pose: 'yun', stays: true },
});
