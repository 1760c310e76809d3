import { spoken } from '#art/sound/lines';
import { spokenPairs, wenvoCfg } from '#kit';

export const row = wenvoCfg.lxccCfg[4]!;

/** The bird knows the first halves, and grandfather why the rest is wrong. */
export const words = spokenPairs(row, (_, said) =>
  said === 'why' ? { speaker: 'oldMan', pose: 'yaotou' } : { speaker: 'child', who: 'bird', pitch: 1.2 },
);

export const lines = spoken('oldMan', {
  kaitou: '我家八哥只会说前半句，快教教它！',
  sifang: { text: '爷爷藏私房钱……', speaker: 'child', who: 'bird', pitch: 1.2 },
  xiedian: { text: '在鞋垫底下！', speaker: 'child', who: 'bird', pitch: 1.2 },
  wan: { text: '后半句……谁教它的？', pose: 'wulian', stays: true },
});
