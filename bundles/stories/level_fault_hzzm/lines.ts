import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

export const lines = spoken('girl', {
  // Outside.
  suomen: '大门上锁进不去',
  jishou: '感觉是非常棘手的差事',
  bujianle: { text: '诶？那个人不见了？', pose: 'jingxia' },
  kaojin: '他不动，也不说话……先看看墙上贴了什么。',
  liefeng: '墙上裂了条缝，光是从里面漏出来的！',
  shishi: '石狮子在笑，我可笑不出来。',
  chuang: '窗户关着，爬不进去。',
  me0: '你好，我是听风侦探社的，家里有人吗？',
  // In the living room.
  guizi: '衣柜上了锁，得找样厉害的工具。',
  guikai: '锁锯开了，里面躲得下两个人。',
  chuanglian: '窗帘拉得严严实实的。',
  shafa: '沙发下面只有一指宽。',
  desk: '桌子底下，连只猫都藏不住。',
  zhong: '凌晨四点，谁家还亮着灯？',
  men: '门外静悄悄的……太静了。',
  zhebuneng: '电锯可不能乱用！',
  // Knocks.
  menfeng: '门缝下面那双脚……又宽又歪。',
  weixian: '总感觉打开会有危险发生',
  gaogenxie: '这回是高跟鞋的声音，跑得很急。',
  girl0: { text: '小美，我们快走……', speaker: 'woman', who: 'guimi', pose: 'shuohua01' },
  girl1: { text: '这里发生了什么，好可怕！', speaker: 'woman', who: 'guimi1', pose: 'zuoshuo' },
  daita: '得赶紧带她找个地方藏起来！',
  waimian: '刚刚外面发生了什么？',
  canghao: '得找个地方藏起来！',
  zhuangmen: '门快被撞开了！',
  taigao: '窗外这么高，跳下去会摔断腿的！',
  tiaochuang: '不行，这么高怎么跳！',
  taizhai: '这里太窄藏不下',
  // In the wardrobe.
  monster3: { text: '看来是跳窗逃走了', speaker: 'monster', who: 'monster' },
  taoguo: '看来是逃过一劫了',
});

/** When he has found her. */
export const caughtBy = spoken('monster', {
  monster0: '通缉令上写着呢：别靠近我。',
  monster1: '感谢你为我清理好了现场',
  monster2: '你果然躲在里面',
});

export const clues: Clues = {
  1: { name: '巨额赔偿', remark: '哪儿来的这么多钱？', closeUp: 'ui_show_tv' },
  2: { name: '墙上的字', remark: '这是谁留下的？' },
  3: { name: '大额保单', remark: '真是一份大额保单', closeUp: 'ui_show_baoxian' },
  4: { name: '闺蜜吐槽', remark: '闺蜜反对这门婚事', closeUp: 'ui_show_phone' },
  5: { name: '破碎婚姻', remark: '她老公……有点儿眼熟', closeUp: 'ui_show_jiehunzhao' },
  6: { name: '用水千吨', remark: '什么家庭，用这么多水' },
  7: { name: '可怕电锯', remark: '这是用来干什么的？' },
  8: { name: '男士内裤', remark: '家里应该只住着女主人才对', behind: 'suo', early: lines.guizi },
  9: { name: '女性衣物', remark: '这是女主人的？' },
  10: { name: '畸形脚印', remark: '好畸形的脚印' },
  11: { name: '半截镣铐', remark: '被锯断了半截' },
  12: { name: '窗外影子', remark: '是谁在那儿！', clip: 'me1', after: 11, early: lines.chuanglian },
};

export const ends = {
  good: ['你逃了出来', '人证物证俱在', '杀人凶手被绳之以法', '恭喜你达成Good End'],
  normal: ['你逃了出来', '但案件缺乏关键人证', '凶手仍逍遥法外', '恭喜你达成Normal End'],
  leapt: ['你从3层高的楼上跳了下去', '你摔断了腿……', '那个怪物也闻声赶到……'],
};
