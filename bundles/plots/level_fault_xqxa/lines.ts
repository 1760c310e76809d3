/** What is said in a family that loves each other, and washes up in turn. */
import { spoken } from '#art/sound/lines';

const younger = { speaker: 'girl', who: '弟媳' } as const;

export const lines = spoken('aunt', {
  dh1_1: { who: '大嫂', pose: 'xiwan', text: '你怀着宝宝呢，快坐好！碗我来洗！' },
  dh2_1: { speaker: 'youth', who: '弟弟', text: '老婆，你怀孕，我胖了十斤！' },
  dh3_1: { ...younger, pose: 'bian', text: '医生说，宝宝特别……软！' },
  dh4_1: { speaker: 'child', who: '小孩', text: '婶婶，宝宝长线头啦！' },

  zhaodao: { who: '大嫂', pose: 'xiao', text: '哎呀，“爱”在你肚子里呀！' },
  zhende: { ...younger, pose: 'exin', text: '呕……宝宝好像是真的！' },
});
