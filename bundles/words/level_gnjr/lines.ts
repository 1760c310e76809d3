/** Who comes to wish a happy new year, in the order of the pairs. */
import type { Speaker } from '#art/sound/cast';
import { spoken } from '#art/sound/lines';
import { spokenPairs, wenvoCfg } from '#kit';

export const row = wenvoCfg.lxxcCfg[0]!;

interface Guest {
  figure: 'stout' | 'woman' | 'man';
  skin: string;
  voice: Speaker;
}

export const guests: Guest[] = [
  { figure: 'stout', skin: 'bofu', voice: 'boss' },
  { figure: 'woman', skin: 'gugu', voice: 'aunt' },
  { figure: 'man', skin: 'jiujiu', voice: 'youth' },
  { figure: 'woman', skin: 'yima', voice: 'woman' },
  { figure: 'stout', skin: 'nainai', voice: 'oldWoman' },
  { figure: 'man', skin: 'waigong', voice: 'oldMan' },
  { figure: 'stout', skin: 'shenshen', voice: 'aunt' },
  { figure: 'woman', skin: 'saozi', voice: 'woman' },
  { figure: 'man', skin: 'biaoge', voice: 'boy' },
  { figure: 'woman', skin: 'tangjie', voice: 'girl' },
];

export const words = spokenPairs(row, (index, said) => ({
  speaker: guests[index]!.voice,
  who: 'guest',
  pose: said === 'over' ? 'gaoxing' : 'yaotou',
}));

export const lines = spoken('child', {
  kaitou: { text: '叫对了才有红包！这些亲戚，都叫啥？', pose: 'naotou' },
  bainian: { text: '小叔公，我的红包呢？', speaker: 'oldMan', who: 'elder', pose: 'jugong' },
  liusui: { text: '我？我才六岁！', pose: 'jingxia', stays: true },
});
