import { spoken } from '#art/sound/lines';

export const lines = spoken('child', {
  kaitou: '妈妈快回来了！先套垃圾袋，再扔垃圾……',
  yigui: '先把衣柜拉开！',
  yizi: '椅子还没放到书桌前呢！',
  daizi: '完了，忘了先套垃圾袋！这下套不上了……',
  xianguan: '等等！平板还在响，先关掉它！',
  youxi: '糟糕！课本底下，平板还在响！',
  fankai: '课本还合着呢！翻开，装也得装像点！',
  re: '写作业好热呀，风扇呢？',
  haole: '都收拾好啦！就等妈妈进门了！',

  // Of what is let go where it does not belong.
  yifu: '衣服都塞进衣柜里！',
  laji: '垃圾要丢进垃圾桶！',
  taowa: '套娃住在床脚的筐子里！',
  shu: '书要回书架上站好！',
  xiezi: '鞋子摆到门边的垫子上！',
  yusan: '雨伞插进书桌旁的篮子里！',
  fengshan: '风扇放书桌上，写作业才凉快！',
  taodai: '垃圾袋要套在垃圾桶上！',
  keben: '课本要摆在书桌上！',
  baiyizi: '椅子要摆到书桌前！',
  zuohao: '我该坐到书桌前的椅子上！',

  audio_talk_1: { speaker: 'woman', who: 'role', pose: 'Anger', text: '什么声音？你又在玩游戏！' },
  audio_talk_2: { speaker: 'woman', who: 'role', pose: 'Anger', text: '课本都没打开，作业是飞过来写的吗？' },
  audio_talk_3: { speaker: 'woman', who: 'role', pose: 'Anger', text: '最小的那个套娃，差点把我滑倒！' },
  audio_talk_4: { speaker: 'woman', who: 'role', pose: 'Anger', text: '垃圾扔一地，你是在养蟑螂吗？' },
  audio_talk_5: { speaker: 'woman', who: 'role', pose: 'Anger', text: '衣服满地跑，它们自己长腿了？' },
  audio_talk_6: { speaker: 'woman', who: 'role', pose: 'Anger', text: '被子团成这样，是要孵小鸡吗？' },
  audio_talk_7: { speaker: 'woman', who: 'role', pose: 'Anger', text: '鞋子东一只西一只，它们吵架了？' },
  audio_talk_8: { speaker: 'woman', who: 'role', pose: 'Anger', text: '书是用来看的，不是用来踩的！' },
  audio_talk_9: { speaker: 'woman', who: 'role', pose: 'Anger', text: '书桌前怎么没人？作业自己写自己？' },
  audio_talk_10: { speaker: 'woman', who: 'role', pose: 'Anger', text: '差一点就收拾好了！你再看看少了什么？' },
  audio_talk_11: { speaker: 'woman', who: 'role', pose: 'idle', text: '这么干净？走，妈妈带你吃好吃的！' },
});

/** What the mother says of the first thing that is not right. */
export type Talk = Extract<keyof typeof lines, `audio_talk_${string}`>;
