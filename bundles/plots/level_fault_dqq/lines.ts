/** He talks big. In the end she has the last word. */
import { spoken } from '#art/sound/lines';

const boy = { speaker: 'youth' } as const;

export const lines = spoken('youth', {
  qiuqian: { ...boy, who: 'boy_1', pose: 'hanhua', text: '抓紧啦！我数到三！', seconds: 3 },
  kandianshi: { ...boy, who: 'boy_2', pose: 'zhidianshi', text: '看，英雄都是这样的！' },
  fangxin: { ...boy, who: 'boy_3', pose: 'fangxin', text: '放心，船一定会漏！' },
  laole: { ...boy, who: 'boy_4', pose: 'haojiao', text: '别怕！等我们老了，我也天天这样救你！' },

  jiuming: { ...boy, who: 'boy_5', pose: 'luoshui', text: '救命！' },
  jieju: { speaker: 'girl', who: 'girl_5', pose: 'shuohua', text: '等你老了，还是我来救你吧！' },
});
