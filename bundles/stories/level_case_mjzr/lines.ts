import { spoken } from '#art/sound/lines';
import { type Clues, remarkedBy } from '#kit';

export const lines = spoken('man', {
  fan: { text: '真烦，又是我一个人上夜班', pose: 'haqian' },
  tongbao: '协查通报？两个人，冒充警察……',
  gaoqing: '图像变清楚了！看看他的脸',
  laile: '来了来了！',
  anfa: { text: '附近案发了！我是便衣警察，开门配合一下', speaker: 'youth' },
  peihe: { text: '谢谢配合！我去叫我同事来', speaker: 'youth' },
  bupeihe: { text: '不开？行，我叫我同事来！', speaker: 'youth' },
  qingkuang: { text: '特殊情况！我是他领导，快让我们进去', speaker: 'boss' },
  guanbuzhu: { text: '这扇门关不住风，可关得住你们', pose: 'xunhua' },
  wangjile: { text: '你们是不是忘记了，看看门口的牌子？', pose: 'xunhua' },
  paichusuo: { text: '这里是派出所！', pose: 'xunhua' },
  // To taps on other things.
  yu: '这么大的雨，谁会来？',
  cha: '第三杯茶了。',
  longzi: '今晚还空着呢。',
  yaoshi: '钥匙都在，一把没少。',
  yifu: '我的外套，盖住什么了？',
  che: '车停得可真偏。',
  zhiban: '别看我，看看电脑，有新消息！',
  guai: '这个人浑身不对劲，再看看！',
  san: '外面只有雨。看人，别看雨！',
  mojing: '戴着墨镜，看不清脸。先找别的！',
});

/** On the screen of the computer. */
export const wanted: Clues = {
  1: { name: '纱布' },
  2: { name: '麻绳' },
  3: { name: '雨衣' },
  4: { name: '遮挡的车牌' },
  5: { name: '同伙' },
  6: { name: '眼睛有疤', after: 5, early: lines.mojing },
};

export const first = remarkedBy('youth', {
  7: { name: '昏迷喷雾', remark: '这是新式防身装备', clip: 'zhuangbei', pose: 'jieshi' },
  8: { name: '发丝', remark: '这应该是老婆给我晾衣服，不小心弄上去的', clip: 'laopo', pose: 'xinxu' },
  9: { name: '雨衣', remark: '昨天雨衣忘记带回去了', clip: 'yuyi', pose: 'xinxu' },
  10: { name: '墨镜', remark: '割了双眼皮不能直视强光', clip: 'shuangyanpi', pose: 'jieshi' },
  11: { name: '麻绳', remark: '用来捆住流浪狗的', clip: 'liulanggou', pose: 'xinxu' },
});

export const second = remarkedBy('boss', {
  12: { name: '白色粉末', remark: '没洗干净的洗衣粉吧', clip: 'xiyifen', pose: 'xinxu' },
  13: { name: '纱布', remark: '做了一个近视小手术', clip: 'shoushu', pose: 'shuohua' },
  14: { name: '衣服紧绷', remark: '这衣服洗两次就缩水了', clip: 'suoshui', pose: 'xinxu' },
  15: { name: '腰带', remark: '原有皮带弄丢了，只能拿这顶一顶', clip: 'pidai', pose: 'xinxu' },
  16: { name: '便衣', remark: '他今天便衣执勤', clip: 'bianyi', pose: 'shuohua' },
});
