import { spoken } from '#art/sound/lines';

export const lines = spoken('oldMan', {
  kaitou: '困死了，就是睡不着……',
  wenzi: '先把那只苍蝇赶走！',
  gu: '再敲，邻居也睡不着了。',
  xiexie: { text: '真暖和，晚安。', pose: 'xiao' },
});
