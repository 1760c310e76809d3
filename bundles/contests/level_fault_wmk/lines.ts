import { spoken } from '#art/sound/lines';

export const lines = spoken('girl', {
  duche: { text: '主角堵在路上了！谁会跳舞？', speaker: 'boss', who: 'manager' },
  saodi: { text: '我……我只会扫地。', who: 'sweeper' },
  jiezou: { text: '那就给我扫出节奏来！', speaker: 'boss', who: 'manager' },
  jinquan: { text: '鼓点三个三个来，进圈就扫！', speaker: 'boss', who: 'manager' },
  zhuanye: { text: '扫地的都这么专业？快换戏服！', speaker: 'boss', who: 'manager', pose: 'kua' },
  laiwan: { text: '我来啦！该我上场！', speaker: 'woman', who: 'star' },
  saoba: { text: '来得正好！扫把给你。', who: 'sweeper', pose: 'gei' },
});
