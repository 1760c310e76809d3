/** Everybody wants something, and nobody wants to pay. */
import { spoken } from '#art/sound/lines';

const kid = { speaker: 'child', who: 'kid' } as const;
const youth = { speaker: 'youth', who: 'youth' } as const;
const mum = { speaker: 'woman', who: 'mum' } as const;

export const lines = spoken('boss', {
  dianfei: { text: '这个月电费没多少了，都给我省着点用啊', who: 'dad', seconds: 3.4 },
  xinjing: { text: '心静自然凉', who: 'dad', seconds: 2.6 },
  dianbingtan: { text: '谁把我电冰毯剪了？', who: 'dad', seconds: 1.5, pose: 'shengqi' },
  wulixue: { text: '谁说物理学不存在了', who: 'dad', seconds: 1.5, pose: 'motou03' },
  fama: { text: '头顶麻酥酥的……来，给我搓两下！', who: 'dad' },
  haojia: { text: '好好的家，别乱砸！', who: 'dad' },
  duizhe: { text: '电钻别对着人！', who: 'dad' },
  xian: { text: '那根红线？是我的电冰毯，别管它！', who: 'dad' },
  xigua: { text: '省下的电费，买西瓜！', who: 'dad', pose: 'huanhu' },
  kangua: { text: '电费花光了……西瓜，看看就好！', who: 'dad', pose: 'huanhu' },
  heideng: { text: '钱花光了……得动脑子啊！', who: 'dad', seconds: 1.5 },

  meidian: { text: '咋没电了', seconds: 1.5, ...kid },
  heihei: { text: '唉嘿嘿嘿', seconds: 1.5, pose: 'gaoxing', ...kid },
  liaotian: { text: '同一句话，他跟三个姐姐说过……', ...kid },
  chongdian: { text: '充电线给我！插座上要四十块呢', ...kid },

  e: { text: '好饿啊', seconds: 1.5, ...youth },
  sheng: { text: '生的怎么吃', seconds: 1.5, ...youth },
  wendu: { text: '这温度也不够啊', seconds: 1.5, ...youth },
  taiyang: { text: '我可没耗电，这是太阳能电脑', seconds: 2.5, ...youth },
  fahsi: { text: '宝贝，我发誓，我只爱你一个人', seconds: 2.9, pose: 'fashi', ...youth },
  baole: { text: '吃饱啦，打嗝了！', pose: 'manzu', ...youth },
  paomian: { text: '泡面！快端给我！', ...youth },
  jianguo: { text: '哪儿发烫，锅就放哪儿！', ...youth },
  shuikai: { text: '水开啦！快倒进面里！', ...youth },
  meishao: { text: '水还是凉的，点一下水壶才烧！', ...youth },

  re: { text: '好热啊', seconds: 1.5, ...mum },
  dian: { text: '我们在省一种很新的电', seconds: 3.8, pose: 'deyi', ...mum },
  liangqiang: { text: '这面墙冰冰的，隔壁空调开得真足！', ...mum },
  lengqi: { text: '有冷气！可吹不到我这儿……', ...mum },
  liangkuai: { text: '真凉快！真贵！', ...mum },
  kongtiao: { text: '空调开一次，五十块呢！', ...mum },
  jiandao: { text: '看看哪根线最费电！', ...mum },
  guanzi: { text: '管子？接到有冷气的地方！', ...mum },
  meigui: { text: '别给他玫瑰，他又要乱发誓了！', ...mum },

  maren: { text: '谁砸了我家的墙？！赔钱！', speaker: 'aunt', who: 'neighbour', seconds: 4 },
});
