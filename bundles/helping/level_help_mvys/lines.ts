/** Who sits in front of a door, and who behind it. */
import { spoken } from '#art/sound/lines';

const refusing = { pose: 'jujue' } as const;
const behindDoor = { speaker: 'man', who: 'door' } as const;
const mouse = { speaker: 'man', who: 'mouse' } as const;

export const lines = spoken('girl', {
  kaichang: '钥匙丢了，还被蛇咬了……呜呜……',

  // What she says when somebody asks.
  jjw: '好疼哦~救救我~',
  xiaren: '蛇好吓人啊~',
  xhj: '好冷，好想回家~',
  kesou: '快，快灭火',

  // Medicine.
  bgy: '这样不管用~',
  xiexie: '谢谢你~',
  haipa: '蛇好吓人啊~~',
  dsdj: { text: '别动手动脚的！', ...refusing },
  du: '毒给你了呢，你真是个好人',
  xidu: '用嘴吸？那毒不就到你嘴里了？',
  biexi: '别吸了！你的嘴唇都紫了！',
  fama: '蛇是走了，可我的脚越来越麻……',
  meishangyao: '火灭了，可我的脚还没上药呢……',
  si: { text: '我好像不行了~', pose: 'tubaimo' },

  // The can.
  dbk: '人家打不开！',
  xianzhe: '它一直盯着我的罐头……',
  meikai: '已经打开啦，好香！',

  // Fire.
  wanhuo: { text: '这么大人玩火，不害臊吗？！', ...refusing },
  jixue: '屋顶的雪好厚，化了能浇灭一大堆火！',
  xianganshe: '蛇还在呢，先别管屋顶！',
  huaguang: '屋顶的雪已经化光了',
  shaozhe: '柴已经烧起来啦',
  meihuo: '柴堆还没点着呢',
  yansan: { text: '咳咳，烟散了，我再把东西送来！', ...mouse },
  meixue: '雪都化光了，只好等烟自己散了……',

  // The house.
  yingzi: '窗户里有个影子，耳朵好圆啊……',
  dong: '墙洞里有谁在咽口水？',
  chai: '柴都堆好了，就差一把火',
  nan1: { text: '家里没人', ...behindDoor },
  nan2: { text: '真没人', ...behindDoor },
  nan3: { text: '人都睡了', ...behindDoor },
  huijia: '好耶~终于能够回家了',
  meiren: { text: '我说了嘛，家里没人，只有老鼠！', ...behindDoor },

  // Props in the wrong place.
  cao: '这草药，整片敷上去可不行',
  zui: '嘴巴能干什么？嚼东西呀！',
  yao: '药要敷在我脚上！',
  guantou: '罐头？是给我的吗？',
  kaiguanqi: '开罐器，当然是开罐头！',
  huochai: '冷死了，火要点在柴上！',
  shanzi: '大冬天的，扇什么扇！',
  lajiao: '辣椒？烧起来可呛人了！',
  yaoshi: '快，拿钥匙去开门！',
});
