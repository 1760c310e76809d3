/** He says it with feeling. They say it with evidence. */
import { spoken } from '#art/sound/lines';

const bf = { speaker: 'youth' } as const;

/** Heard from the television, and thought by whoever looks at it. */
export const report = '新闻在通缉骗婚男，长得和阿凯一模一样！';

export const lines = spoken('woman', {
  shengri: { speaker: 'man', who: 'boy_1', text: '祝两个宝贝，生日快乐！' },
  feixingyuan: { speaker: 'girl', who: 'boy_2', text: '他是飞行员，又帅又温柔！' },
  zhenxin: { ...bf, who: 'boy_3', pose: 'zhenxin', text: '叔叔阿姨，我对她是真心的！' },
  huanren: { who: 'boy_4', text: '明天你别去，换我去！' },
  xinwen: { speaker: 'host', who: 'boy_5', text: report },

  yidui: { who: 'white', pose: 'liangchu', text: '戒指？我也有一对！' },
  taijin: { ...bf, who: 'bf', pose: 'kaozhu', text: '这……这对有点紧啊！' },
});
