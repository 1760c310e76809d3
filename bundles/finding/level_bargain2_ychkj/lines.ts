import { spoken } from '#art/sound/lines';
import type { Flaw } from '#kit';

/** Worth two million together. */
export const flaws: Record<number, Flaw> = {
  1: { price: 520000, remark: '全生态沃土风化外立面，带来清新体验', pose: 'shuohua' },
  2: { price: 16000, remark: '这样更有落日氛围感', pose: 'shuohua' },
  3: { price: 18000, remark: '边吃边看演出，多喜庆呐！', pose: 'shuohua' },
  4: { price: 420000, remark: '既环保又有情调，偶像回头率100%' },
  5: { price: 320000, remark: '这…这是诈骗短信！', pose: 'bengkui' },
  6: { price: 144000, remark: '这是跟国际接轨' },
  7: { price: 64000, remark: '演唱会座无虚席，都是绿色无污染', pose: 'shuohua' },
  8: { price: 24000, remark: '无损录音，给你带来立体音效' },
  9: { price: 16000, remark: '贫穷限制不了对梦想的追逐' },
  10: { price: 400000, remark: '这是我们特约嘉宾' },
  11: { price: 32000, remark: '自然风，不会得空调病' },
  12: { price: 26000, remark: '我家拆迁十周年\n我们办一个演唱会庆祝一下' },
};

export const lines = spoken('host', {
  kaitou: '这是我举办的周年演唱会，大伙都抢着要前排呢',
  guize: { text: '放大镜照着点！点出12处毛病，白送！', pose: 'xiao' },
  looksFine: { text: '肉眼看着，多有排面啊！', pose: 'shuohua' },
  siBi: '还剩一处？四面墙你可别盯着看！',
  xiaoJi: '它没买票，自己混进来的！',
  won: { text: '我认栽，免费送你', pose: 'bengkui' },
  anke: { text: '免费的…才最好听！', pose: 'shuohua' },
  lost: { text: '嘿嘿，这次赚大发了', pose: 'xiao', seconds: 2.2 },
});

/** What the phone reads out. */
export const message = '村委会通知：今晚演唱会，免费入场，板凳自带！';
