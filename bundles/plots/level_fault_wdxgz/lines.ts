/** A proposal, a secret, and a cook. */
import { spoken } from '#art/sound/lines';

const sister = { speaker: 'girl', who: 'meimei' } as const;
const captain = { speaker: 'man', who: 'nanzhu' } as const;
const mother = { speaker: 'aunt', who: 'mom' } as const;

export const lines = spoken('woman', {
  wm2_0: { ...sister, pose: 'wenta', text: '又送花，又下跪……你要求婚？' },
  bushou: { who: 'jiejie', pose: 'jujue', text: '别给我！我对可疑的人过敏。' },
  ziji: { ...captain, pose: 'qiuzhi', text: '我跪了半天，不是给自己送花！' },
  man0: { ...captain, pose: 'qiuzhi', text: '不！我请你……跟我去上班！' },

  wm3_0: { ...mother, text: '闺女，放心去，妈支持你！' },
  wm3_1: { ...mother, pose: 'xinxu', text: '妈……妈最近也挺忙的！' },

  xin: { ...captain, text: '那封信？往下一拉就出来了。' },

  wm1_0: { who: 'jiejie', text: '妈妈的电话，怎么打不通？' },
  man1: { ...captain, text: '咦，厨房里怎么有饺子味？' },
  wm2_1: { ...sister, text: '这条花围裙，我天天见！' },
  man2: { ...captain, text: '人到齐了，开船！' },

  wm2_2: { ...sister, pose: 'chijing', text: '妈？！你怎么在这儿？' },
  man3: { ...captain, pose: 'jieshao', text: '介绍一下，我们的新大厨！' },
  mama: { ...mother, pose: 'deyi', text: '只许你有新工作呀？' },
});
