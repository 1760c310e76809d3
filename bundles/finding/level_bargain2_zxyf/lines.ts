import { spoken } from '#art/sound/lines';
import type { Flaw } from '#kit';

/** Worth a million together. */
export const flaws: Record<number, Flaw> = {
  1: { price: 260000, remark: '这炕能吃能睡，多贴心' },
  2: { price: 8000, remark: '为了让你端正睡姿', pose: 'shuohua' },
  3: { price: 9000, remark: '照亮头顶，脑袋灵光' },
  4: { price: 210000, remark: '设计太传统会失去高级感', pose: 'shuohua' },
  5: { price: 3000, remark: '这不担心你胃口不好' },
  6: { price: 10000, remark: '方便你蹲坑时洗手' },
  7: { price: 32000, remark: '我考虑到了室内下雨的情况' },
  8: { price: 12000, remark: '这是高级生态灯', pose: 'shuohua' },
  9: { price: 72000, remark: '方便你找楼上串门' },
  10: { price: 200000, remark: '这是垂直下落式电梯设计', pose: 'shuohua' },
  11: { price: 8000, remark: '这样更有隐私感' },
  12: { price: 16000, remark: '你可以当暖气使' },
  13: { price: 160000, remark: '看书时能提神' },
};

export const lines = spoken('boss', {
  kaitou: '咱这装修，品味高级，真材实料，收个100W很正常吧',
  guize: { text: '放大镜照着点！点出13处毛病，白送！', pose: 'xiao' },
  looksFine: { text: '肉眼看着，多高级啊！', pose: 'shuohua' },
  zhaopai: '招牌？沾了点灰，别看了…',
  ganjing: '外面干净着呢，擦它干嘛？',
  zhentou: '还剩一处？枕头软着呢，别碰！',
  cesuo: '还剩一处？厕所有什么好看的！',
  menpai: '还剩一处？招牌脏点怎么了！',
  fangding: '还剩一处？头顶上可没什么！',
  won: { text: '我认栽！免费送你！', pose: 'bengkui' },
  qiang: '您看…全景落地窗！',
  lost: { text: '哈哈，赚翻咯', pose: 'xiao', seconds: 2.2 },
});
