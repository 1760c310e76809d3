/** Somebody has taken the money of the class. Ten years are long enough to ask. */
import { spoken } from '#art/sound/lines';

export const lines = spoken('woman', {
  maidongxi: {
    speaker: 'girl',
    who: 'bg1_xiaocha',
    text: '当年那一百块班费，是谁拿去买东西了？',
    seconds: 4,
  },
  duibuqi: { speaker: 'youth', who: 'bg3_xiaoshuai', text: '对不起，那天我先跑了！' },
  yuanliang: { who: 'bg4_xiaomei', text: '说实话，我就原谅你！' },
  renqile: { speaker: 'aunt', who: 'bg5_pangmei', text: '人齐了！谁拿的班费，自己举手！' },

  yiqichi: { speaker: 'man', who: 'nansheng', text: '班费是全班吃掉的！' },
  zailaiyigen: { speaker: 'aunt', who: 'bg5_pangmei', text: '今天，再来一根！' },
});
