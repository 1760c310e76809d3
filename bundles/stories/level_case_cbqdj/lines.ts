import { spoken } from '#art/sound/lines';

/** `boy` feels so light today. */
export const lines = spoken('boy', {
  me1: '感觉身体好奇怪，轻飘飘的',
  me2: '总之先去上学吧',
  // The front door.
  me3: '门...怎么打不开？',
  me4: '这是什么...看起来好可怕',
  me5: '我先回房想想办法吧',
  zhitiao: '门上贴着纸条！先试试门吧',
  didi: '钟里怎么有滴滴的声音？',
  // The room.
  me6: '我...一直都有去上课啊',
  me7: '我的照片怎么摆在这里？',
  me8: '这并不能让爸妈开心...',
  me9: '我已经1年多没见过爸爸了，但我知道他爱我',
  me10: '到底哪句话是真的',
  shouji: '他们在直播？看看手机里在说什么',
  bierao: '纸条上写着，别打扰他们……',
  jingzi: '镜子里……怎么没有我？',
  deng: '灯泡一闪一闪的',
  biekai: '妈妈写了别开灯……还是听她的？',
  parents1: { text: '你怎么这么烦人', speaker: 'boss', who: 'stepdad', pose: 'zhi' },
  parents2: { text: '求求好心人帮我们找找儿子', speaker: 'woman', who: 'stepmum' },
  parents3: { text: '这下可真是发财了', speaker: 'boss', who: 'stepdad', pose: 'facai' },
  parents4: { text: '救...救命啊！', speaker: 'boss', who: 'stepdad', pose: 'xia' },
  parents5: { text: '就好好地待在这吧', speaker: 'boss', who: 'stepdad' },
  parents6: { text: '就这样离开吗？', speaker: 'woman', who: 'stepmum' },
  ghost: { text: '你快走，这里有我...', speaker: 'ghost', who: 'mum' },
  // The mirror.
  me11: '这不能叫班上同学看到',
  me12: '爸爸说他是不小心的',
  me13: '我的手怎么是透明的？',
  me14: '我还是赶紧离开吧',
  // The yard.
  me15: '狗狗挡在门前面',
  me16: '有一种很熟悉又很陌生的感觉',
  buren: '旺财，是我呀！……它好像闻不出我了',
  buxiang: '旺财没认出我……要是带着它熟悉的味道就好了',
  hua: '好香！妈妈最喜欢的花，旺财也认得',
  me17: '冲着我叫，是我身后有什么吗？',
  // Behind him, and afterwards.
  parents7: { text: '就永远地留在这里吧！', speaker: 'boss', who: 'stepdad', pose: 'weixie' },
  kuzi: { text: '啊！！我的裤子！', speaker: 'boss', who: 'stepdad', pose: 'tong' },
  xingle: { text: '醒了！小宇，爸爸来接你回家了', speaker: 'man', who: 'dad' },
});

/** In the order in which they are found. */
export const orders = [
  '爸妈：别打扰我们。门打不开就回房间，想离开走房门',
  '妈妈：别开灯，别走房门！镜子才是出口',
  '妈妈：井水加两片落叶，花就会开，狗狗认得花香',
];
