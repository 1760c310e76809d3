import { type Saying, spoken } from '#art/sound/lines';
import type { Guest } from './art/people.ts';

const voices = {
  libai: 'man',
  diaochan: 'woman',
  dasheng: 'youth',
  xiaoqiao: 'girl',
  gaoqiqiang: 'man',
  caiwenji: 'woman',
} satisfies Record<Guest, Saying['speaker']>;

/** Whoever walks past has many figures, but one bubble. */
const she = (text: string): Saying => ({ speaker: 'woman', who: 'luren', text });
const he = (text: string): Saying => ({ speaker: 'youth', who: 'luren', text });

const by = (who: Guest, text: string, pose = 'shuohua'): Saying => ({ speaker: voices[who], who, text, pose });

export const lines = spoken('man', {
  // At the door: whom they would like to see.
  hejiu: by('libai', '喝酒喝酒！有美人，我才写得出诗'),
  kanshenmekan: by('diaochan', '看什么看？我只看穿铠甲、拿兵器的'),
  tiaochulai: by('dasheng', '俺老孙跳出来了！师父披上袈裟没有？'),
  jiangjiang: by('xiaoqiao', '锵锵！丞相今晚请我看戏'),
  maiyuma: by('gaoqiqiang', '买鱼吗？小声点，我老婆短头发，脾气大'),
  caiwenji: by('caiwenji', '丞相说了，要接我回家'),

  // To those who are not it.
  bushi_libai: by('libai', '慢走不送，我等的是长发姑娘'),
  bushi_diaochan: by('diaochan', '两手空空？下一位！'),
  bushi_dasheng: by('dasheng', '不是师父！师父是个小伙子，披黄绸的'),
  bushi_xiaoqiao: by('xiaoqiao', '丞相有大胡子，你没有'),
  bushi_gaoqiqiang: by('gaoqiqiang', '吓我一跳，还好不是我老婆'),
  bushi_caiwenji: by('caiwenji', '你不是丞相，我再等等'),

  /** To those who are almost it. */
  xiniang: by('libai', '新娘子？那我只讨杯喜酒喝'),
  liangceng: by('dasheng', '师父，披两层袈裟，不热吗？'),

  // To the right ones.
  zunzhong: by('libai', '姑娘先请，我尊重你', 'daiji02'),
  qingpingyue: by('libai', '云想衣裳花想容！', 'daiji03'),
  shuai: by('diaochan', '将军，你好帅！', 'daiji03'),
  diaochan: by('diaochan', '奉先，你可算来了！', 'daiji02'),
  fansile: by('dasheng', '师父别念了，烦死了！', 'daiji01'),
  aiqing: by('dasheng', '爱情来了，金箍都松了！', 'daiji03'),
  sheidonga: by('xiaoqiao', '谁懂啊，他真的来了！', 'daiji02'),
  cuole: by('gaoqiqiang', '老婆，我错了！', 'daiji01'),

  huijia: by('caiwenji', '丞相，我们回家！', 'daiji02'),

  // To what does not suit them.
  jiaren: she('我早就嫁给卖鱼的了！'),
  daihua: she('长发妹妹戴花，才叫好看'),
  taichen: she('太沉了！叫个小伙子来拿'),
  huangchou: she('黄绸？小伙子披才威风'),
  zhengmei: she('这一身正美，别再加了'),
  gaitou: he('盖头？我又不是新娘子！'),
  nanren: he('大男人，戴什么花！'),
  dongzui: he('本相只动嘴，不动刀枪'),
  guanfu: he('本相这身官服，不换！'),
  gouhao: he('这一身正好，别再加了'),

  /** All together. */
  ganbei: { speaker: 'host', who: 'dajia', text: '有缘千里来相会，干杯！' },
});
