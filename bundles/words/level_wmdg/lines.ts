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
  ji: { text: '十个意思，全记住了！', who: 'alien', pitch: 1.3, pose: 'gaoxing' },
  zhen: { text: '你这小家伙，真有意思！', speaker: 'aunt' },
  nage: { text: '是有趣？还是喜欢我？', who: 'alien', pitch: 1.3, pose: 'naotou' },
  jiushi: { text: '哎呀，就是那个意思嘛！', speaker: 'aunt' },
  yan: { text: '翻译机，没意思了……', who: 'alien', pitch: 1.1, pose: 'yun', stays: true },
});
