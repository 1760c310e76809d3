import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

/** He drives and looks at his telephone; his wife sits beside him. */
export const lines = spoken('man', {
  wm1: { text: '开车就别玩手机了', speaker: 'woman', pose: 'quan' },
  m1: { text: '我老司机了，老婆你就放心吧', pose: 'fangxin' },
  wm2: { text: '快打方向盘！', speaker: 'woman', pose: 'xia' },
  jingdi: { text: '救援车还在路上，可树枝要断了！', pose: 'jingxia' },
  // To taps on other things.
  lalian: '包还拉着拉链呢，划开看看',
  hulan: '护栏都撞断了……',
});

export const inGorge: Clues = {
  1: { name: '摇摇欲坠', remark: '我自己的状况也很危险', speaker: 'man', clip: 'm2' },
  2: { name: '开车分心', remark: '唉，我就不该开车玩手机', speaker: 'man', clip: 'm3', pose: 'shuohua' },
  3: {
    name: '体检报告',
    remark: '我们好不容易有了孩子',
    speaker: 'man',
    clip: 'm4',
    pose: 'shuohua',
    closeUp: 'ui_show_baogao',
  },
  4: { name: '触手可及', remark: '伸手就可以够到老婆……', speaker: 'man', clip: 'm5', pose: 'shuohua' },
  5: { name: '老婆', remark: '老公，快救我！', speaker: 'woman', clip: 'wm3', pose: 'shuohua' },
  6: { name: '脆弱树枝', remark: '看上去很快就会断掉', speaker: 'man', clip: 'm6' },
  7: { name: '腹部受伤', remark: '我肚子，好疼……！', speaker: 'woman', clip: 'wm4', pose: 'shuohua' },
  8: { name: '湍急水流', remark: '她随时可能被冲走！', speaker: 'man', clip: 'm7' },
  9: { name: '孝顺孩子', remark: '我还要活下去照顾奶奶和弟弟', speaker: 'child', clip: 'girl1', pose: 'shuohua' },
  10: { name: '满分试卷', remark: '将来她一定能成为栋梁之材', speaker: 'man', clip: 'm8', pose: 'shuohua' },
  11: { name: '猪草篓子', remark: '真是一个顾家懂事的好孩子', speaker: 'man', clip: 'm9', pose: 'shuohua' },
  12: {
    name: '腿脚残疾',
    remark: '她腿脚不便，不去帮她生还几率会很低！',
    speaker: 'man',
    clip: 'm10',
  },
};

/** What becomes of it, and what people write about it who were not there. */
export const wifeSaved = spoken('narrator', {
  end1: '当你救下老婆时，小孩已经被激流冲走',
  people1: { text: '小孩本走得好好的，撞了人难道不负责的吗？', speaker: 'aunt' },
  people2: { text: '多么懂事的孩子啊，他的良心被狗吃了吗？', speaker: 'oldMan' },
  people3: { text: '如果先下去救小孩再顺路回来救老婆，不就全救下了吗？', speaker: 'youth' },
});
export const childSaved = spoken('narrator', {
  end2: '当你救下小孩时，老婆体力不支滑入水中',
  people4: { text: '连自己的老婆都不救，还是人吗？', speaker: 'aunt' },
  people5: { text: '这可是一尸两命啊！', speaker: 'oldWoman' },
  people6: { text: '又不是自己的孩子，救上来有用吗？', speaker: 'youth' },
});
export const aloneSaved = spoken('narrator', {
  end3: '你捡回了一条命，仅仅是你的这一条……',
  people7: { text: '只顾自己的安全，实在是人渣！', speaker: 'aunt' },
  people8: { text: '居然能对妇女小孩的安危熟视无睹！', speaker: 'oldWoman' },
  people9: { text: '别吵啦，别吵啦，人都是自私的', speaker: 'youth' },
});
export const nobodySaved = spoken('narrator', { end4: '你的优柔寡断，葬送了所有人的性命' });
