import { spoken } from '#art/sound/lines';

/** Kept one by one, the first five in any order. */
export const riding = [
  '红衣女人下不了车，帮她剪断红绳',
  '乞丐不收真钱，给他纸钱，他就走',
  '有老人站着，就把你的座位让给他',
  '乘务员来搭话，往下低头，别看她',
  '窗外有人偷看，马上拉上窗帘',
  '不要碰任何一位乘客，别打扰他们',
  '到站别急着下车，先躲到座位底下',
];

export const DONE = '【已完成】';

export const lines = spoken('youth', {
  kaishi: { text: '刚才车上还没有人……他们从哪儿来的？', who: 'nan' },
  hongsheng: { text: '她手上有根红绳……要有把剪刀就好了', who: 'nan' },
  jiandao: { text: '这把剪刀，剪根红绳正合适！', who: 'nan' },
  zhiqian: { text: '纸钱？活人可不收这个……', who: 'nan' },
  taitou: { text: '别看她！快把我的头往下按！', who: 'nan' },
  daozhan: { text: '到站了！守则第七条……快躲起来！', who: 'nan' },
  gzgt_老人出场咳嗽: { text: '咳咳……谢谢你，小伙子', speaker: 'oldMan', who: 'lao', pose: 'zuo' },
  gzgt_售货员出场说话: { text: '先生，请抬起头，看着我', speaker: 'woman', who: 'cwy' },

  // Whoever breaks a rule hears which.
  darao: { text: '守则第六条……别打扰我们', speaker: 'ghost' },
  xiache: { text: '急着下车？你忘了带上我', speaker: 'youth' },
  cai: { text: '你踩了我一整天……现在换我踩你！', speaker: 'youth' },

  baoyuan: { text: '我是你的影子！你踩了我一天！', who: 'ying' },
  daoqian: { text: '对不起……一起回家吧！', who: 'nan', pose: 'daoqian' },
});
