import { spoken } from '#art/sound/lines';

export const lines = spoken('oldMan', {
  kaitou: { text: '戏单让风吹散了！快帮我拼回去，好开戏！', who: 'master' },
  laohu: { text: '还有一出！老虎来啦！', speaker: 'child', pose: 'jingxia' },
  mao: { text: '什么老虎？我家猫！', who: 'master', pose: 'wulian', stays: true },
});
