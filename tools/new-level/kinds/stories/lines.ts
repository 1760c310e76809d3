import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

export const lines = spoken('girl', {
  daole: '总算有地方过夜了。',
  huanying: { text: '欢迎，今晚只有你一位客人。', speaker: 'oldMan' },
  zoule: '我想起来了，我车上有茶。',
  buguai: { text: '别走啊，茶还热着呢。', speaker: 'oldMan', pose: 'xiao' },
});

export const inHut: Clues = {
  1: { name: '别人的鞋', remark: '不是说只有我一个人吗？' },
  2: { name: '热茶', remark: '刚泡的，请用。', speaker: 'oldMan' },
};
