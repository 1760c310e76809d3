import { spoken } from '#art/sound/lines';
import { type Clues, remarkedBy } from '#kit';

/** Is typed on the notice in the beginning. */
export const CGdesc = '我市发生一起凶案\n歹徒仍在逃\n各位市民需高度警惕';

/** What the police know. */
export const wantedFor = [
  '徐某，男，花白头发，留着胡子',
  '眼角有疤，戴一条金项链',
  '凶器是钝器，可能会乔装打扮',
  '发现可疑的人，别惊动，先放行',
  '人一走，马上打110！',
];

/** `youth` checks tickets; `man`, `boss` and `aunt` want to get on the train. */
export const lines = spoken('youth', {
  man1_1: { text: '老哥快检票哈，我这着急送外卖呢', speaker: 'man', pose: 'zhaoji' },
  man1_7: { text: '好嘞，送外卖去咯', speaker: 'man', pose: 'kaixin' },
  man1_8: { text: '凭啥不让俺过', speaker: 'man', pose: 'shengqi' },
  man2_1: { text: '我没藏东西，你快点检票', speaker: 'boss', pose: 'xinxu' },
  man2_2: { text: '一罐喷漆而已', speaker: 'boss', pose: 'xinxu' },
  man2_7: { text: '出趟门不容易啊', speaker: 'boss', pose: 'kaixin' },
  man2_8: { text: '还讲不讲道理啊？', speaker: 'boss', pose: 'shengqi' },
  wm1: { text: '小哥哥快放我过去吧', speaker: 'aunt', pose: 'sajiao' },
  wm7: { text: '谢谢小哥哥', speaker: 'aunt', pose: 'sajiao' },
  // Not in the voice of before.
  wm8: { text: '不让过也得过！', speaker: 'man', who: 'aunt', pose: 'shengqi' },
  // The end of the shift.
  xiaban: '终于可以下班了',
  go1: '您好，歹徒刚通过我们站台',
  go2: { text: '谢谢你提供的信息，我们势必拿下', speaker: 'phone' },
  // To taps on other things.
  xianbie: '现在打电话，会惊动他的',
  tongji: '通报上写着呢，我得对一对',
  zhong: '离下班还有一会儿',
  piao: '票是真的，人呢？',
  qishou: '送个外卖，急出一头汗？',
  maohan: '大晚上的，他冒什么汗？',
  toufa: '头发又厚又亮，像假的一样',
});

/** Each ending is read out. */
export const news = spoken('narrator', {
  v1: '检票员拦错了人，队伍乱成一团，歹徒趁乱逃走了',
  v2: '歹徒坐上火车，至今仍在逃',
  v2b: '要是有人打过电话就好了',
  v3: '歹徒发现被认出，掀翻检票口逃走了',
  v4: '歹徒在下一站落网，假发掉了一地',
  v4b: '多亏了一位检票员的电话',
});

export const onRider: Clues = remarkedBy('man', {
  1: {
    name: '外卖头盔',
    remark: '我是送外卖的，怎么了？',
    clip: 'man1_2',
    pose: 'shuohua',
    thought: '歹徒就是伪装成了外卖员',
  },
  2: { name: '下巴伤口', remark: '刮胡子的时候弄伤的', clip: 'man1_3', pose: 'mohu', thought: '刮胡子是为了掩饰吗？' },
  3: { name: '同款项链', remark: '这是烂大街的地摊货', clip: 'man1_4', pose: 'shuohua', thought: '歹徒也戴着这种……' },
  4: { name: '歹徒同姓', remark: '瞅我名字干啥', clip: 'man1_5', pose: 'shengqi', thought: '和歹徒同姓！' },
  5: {
    name: '烟灰缸',
    remark: '客户点的同城送',
    clip: 'man1_6',
    pose: 'zhaoji',
    thought: '报道里说凶器是钝器！',
    opens: 'open',
  },
});

export const onTraveller: Clues = remarkedBy('boss', {
  6: { name: '红色喷漆', thought: '红色是沾上去的吗？' },
  7: { name: '一模一样', remark: '那时，我还很瘦……', clip: 'man2_3', pose: 'xinxu', thought: '和歹徒好像！' },
  8: { name: '相似发型', remark: '我这是少白头', clip: 'man2_4', pose: 'shuohua', thought: '真的只是少白头？' },
  9: { name: '眼睛伤疤', remark: '被树枝刮伤的', clip: 'man2_5', pose: 'xinxu', thought: '会有这么凑巧的事？' },
  10: { name: '留着胡子', remark: '我一直不修边幅', clip: 'man2_6', pose: 'shuohua', thought: '听起来像狡辩一样？' },
});

export const onLady: Clues = remarkedBy('aunt', {
  11: {
    name: '男士剃刀',
    remark: '脱毛用的。你看，我的皮肤很光滑吧',
    clip: 'wm2',
    pose: 'sajiao',
    thought: '也不见你把腋毛剃干净啊？',
  },
  12: { name: '大墨镜', remark: '阳光太刺眼了', clip: 'wm3', pose: 'zhedang', thought: '室内可以摘掉的吧！' },
  13: { name: '白色发丝', remark: '天呐，我有白头发了！', clip: 'wm4', pose: 'jingxia', thought: '确定不是歹徒的？？' },
  14: { name: '受伤的手', remark: '做菜切到手了', clip: 'wm5', pose: 'shuohua', thought: '切的面积有点大啊？' },
  15: {
    name: '项链白印',
    remark: '听说有歹徒，我都不敢戴金项链了',
    clip: 'wm6',
    pose: 'jingxia',
    thought: '有种贼喊捉贼的味道',
  },
});
