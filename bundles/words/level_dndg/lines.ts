/** Who comes to the stall, in the order of the pairs, and what is said there. */
import type { Speaker } from '#art/sound/cast';
import { spoken } from '#art/sound/lines';
import { spokenPairs, wenvoCfg } from '#kit';

export const row = wenvoCfg.lxccCfg[3]!;

interface Customer {
  figure: 'man' | 'woman' | 'auntie';
  skin: string;
  voice: Speaker;
}

export const customers: Customer[] = [
  { figure: 'man', skin: 'northeast', voice: 'man' },
  { figure: 'auntie', skin: 'sichuan', voice: 'aunt' },
  { figure: 'woman', skin: 'shanghai', voice: 'oldWoman' },
  { figure: 'man', skin: 'beijing', voice: 'oldMan' },
  { figure: 'man', skin: 'northwest', voice: 'boss' },
  { figure: 'woman', skin: 'fujian', voice: 'woman' },
  { figure: 'man', skin: 'guangdong', voice: 'youth' },
  { figure: 'woman', skin: 'shandong', voice: 'girl' },
  { figure: 'auntie', skin: 'wuhan', voice: 'aunt' },
];

export const words = spokenPairs(row, (index, said) => ({
  speaker: customers[index]!.voice,
  who: 'guest',
  pose: { says: 'shuohua', over: 'gaoxing', why: 'yaotou' }[said],
}));

export const lines = spoken('boy', {
  kaitou: { text: '老爸的菜摊归我管啦！可他们要的是啥菜？', who: 'seller', pose: 'naotou' },
  wenwo: { text: '别问我，我只认得红烧肉！', who: 'seller' },
  nage: { text: '哥哥，我要那个！', speaker: 'child', who: 'kid', pose: 'zhi' },
  yun: { text: '这句，全国都难懂…', who: 'seller', pose: 'yun', stays: true },
});
