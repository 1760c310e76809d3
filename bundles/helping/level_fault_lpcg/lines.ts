import { spoken } from '#art/sound/lines';

/** Ah Qiang, Fatty, the bachelor, the bald one, and their wives; on the telephone each couple is "man" and "waifu". */
export const lines = spoken('boy', {
  manA_1: { text: '完了，我婆娘来查岗了', who: 'roleA', pose: 'haipa_shuohua' },
  manA_2: { text: '老婆，我加班累了在睡觉呀', who: 'man', pose: 'tang_shuohua' },
  manA_3: { text: '睡觉怎么不在家里睡？快滚回来！', speaker: 'woman', who: 'waifu' },
  manA_4: { text: '老婆发火了，兄弟们我先溜了', who: 'roleA', pose: 'tang_shuohua' },
  tangna: { text: '我说在睡觉……躺哪儿？要软的！', who: 'roleA', pose: 'haipa_shuohua' },

  manB_1: { text: '完了，我家婆娘也来查岗了', speaker: 'boss', who: 'roleB', pose: 'dianhua01_shuohua' },
  manB_2: { text: '老婆，我在加班啊', speaker: 'boss', who: 'man', pose: 'dianhua01_shuohua' },
  manB_3: { text: '电脑都蓝屏了还加什么班，赶紧给我滚回来！', speaker: 'aunt', who: 'waifu' },
  manB_4: { text: '兄弟们我先走一步了嗷', speaker: 'boss', who: 'roleB', pose: 'raotou' },
  diannao: { text: '我说在加班……背后得有台电脑！', speaker: 'boss', who: 'roleB', pose: 'dianhua01_shuohua' },
  huanle: { text: '换台了！再按一下！', speaker: 'boss', who: 'roleB', pose: 'dianhua01_shuohua' },

  manD_1: { text: '你老婆也来电话了？', speaker: 'man', who: 'roleD' },
  manC_1: { text: '我没老婆，轻松自在', speaker: 'youth', who: 'roleC' },
  manC_2: { text: '看来你老婆电话来了', speaker: 'youth', who: 'roleC' },
  jiejing: { text: '我说在开车……背后得有街景！', speaker: 'man', who: 'roleD' },
  chuangbian: { text: '街景有了！把我挪到窗边！', speaker: 'man', who: 'roleD' },
  fangxiangpan: { text: '还缺个方向盘！要圆的！', speaker: 'man', who: 'roleD' },
  luosi: { text: '风扇拧着螺丝呢，拽不动！', speaker: 'youth', who: 'roleC' },
  manD_2: { text: '老公，你到哪了啊', speaker: 'girl', who: 'waifu' },
  manD_3: { text: '在开车呢，马上就到家了', speaker: 'man', who: 'man' },
  manD_31: { text: '老婆你在干嘛，为什么不开摄像头啊？', speaker: 'man', who: 'man' },
  manD_4: { text: '我和老王出门做头发了，你车慢点儿开啊', speaker: 'girl', who: 'waifu' },
  manD_5: { text: '老婆！老婆！', speaker: 'man', who: 'roleD', pose: 'shengqi' },
  manD_6: { text: '这事不能忍，我……我刀呢？', speaker: 'man', who: 'roleD', pose: 'shengqi' },

  danshen: { text: '别看我，我单身！', speaker: 'youth', who: 'roleC' },
  wm_2: { text: '人都走了，是先生你买单吗？', speaker: 'girl', who: 'fuwuyuan' },
  laideji: { text: '现在找个老婆来查岗，还来得及吗？', speaker: 'youth', who: 'roleC', pose: 'jingya' },
  zhuazhu: { text: '好啊，原来你在这儿唱歌！', speaker: 'woman', who: 'waifu', pose: 'shengqi' },
});
