import { spoken } from '#art/sound/lines';
import type { Flaw } from '#kit';

/** Worth ten million together; the seventh is half of it. */
export const flaws: Record<number, Flaw> = {
  1: { price: 947000, remark: '全息3d投影给您最佳航海体验', pose: 'shuohua' },
  2: { price: 158000, remark: '不要怕，这是风刮上来的' },
  3: { price: 5500, remark: '你不喜欢吗，这设计简直酷毙了', pose: 'shuohua' },
  4: { price: 200000, remark: '全新无能源消耗式发动机，保证您航海持久性', pose: 'shuohua' },
  5: { price: 2000000, remark: '这是全新粘连式设计' },
  6: { price: 3000, remark: '这是实时观鱼池', pose: 'shuohua' },
  7: { price: 5000000, remark: '额，被你发现了', pose: 'bengkui' },
  8: { price: 600, remark: '不仅可以供漂浮，还可以抗饿', pose: 'shuohua' },
  9: { price: 7900, remark: '便携式座椅，搬哪坐哪', pose: 'shuohua' },
  10: { price: 270000, remark: '这是全新复古式设计', pose: 'shuohua' },
  11: { price: 950000, remark: '这是小孩子挂着玩的' },
  12: { price: 458000, remark: '这是小孩子的涂鸦艺术' },
};

export const lines = spoken('man', {
  guize: { text: '放大镜照着点！点出12处毛病，白送！', pose: 'xiao' },
  looksFine: { text: '肉眼看着，多气派啊！', pose: 'shuohua' },
  bieSuo: '还剩一处？镜头千万别动，别缩放啊！',
  won: { text: '我认栽！免费送你！', pose: 'bengkui' },
  chen: { text: '您看…还能当潜水艇！', pose: 'liuhan' },
  lost: { text: '哈哈，赚翻咯', pose: 'xiao', seconds: 2.2 },
});
