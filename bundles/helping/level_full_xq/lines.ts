import { type SpokenLine, spoken } from '#art/sound/lines';

/** The foreman's, where nobody else is named. */
export const lines = spoken('man', {
  ad_0: { text: '喂？那个项目我承包了', who: 'boy', pose: 'dianhua' },
  wanle: { text: '活都干了才打电话？这桥可不算我修的！', who: 'boy', pose: 'yaotou' },
  ad_15: { text: '欢迎来到棉被游玩，娇贵的小公主', who: 'boy', pose: 'daiji01' },
  wandou: { text: '这桥硌得慌！底下有颗豌豆吧？', speaker: 'girl', who: 'rider' },
  kantuzhi: { text: '别看我，看图纸！一步一步来。', who: 'boy', pose: 'diantou' },
  qiaomian: { text: '桥面还没有呢，全得掉水里！', who: 'boy' },
  bange: { text: '还差一样！沙子、石灰都要有！', who: 'boy' },
  yishazi: { text: '上面都是沙子了！', who: 'boy', pose: 'yaotou' },
  zhenmu: { text: '没有枕木，铁轨躺哪儿？', who: 'boy' },
  hanshenme: { text: '现在没有要焊的地方。', who: 'boy' },
  jiancai: { text: '桥还没修好，急着剪彩？', who: 'boy' },
  caidai: { text: '彩带呢？别剪我头发！', who: 'boy' },
  dianhua: { text: '桥又不会接电话！手机给我！', who: 'boy', pose: 'yaotou' },
  mucao: { text: '沙子、石灰倒进木槽，用铲子拌一拌！', who: 'boy' },
  banhao: { text: '水泥拌好了，木槽下班啦！', who: 'boy', pose: 'diantou' },
  chayiyang: { text: '火车怎么知道能不能过桥？', who: 'boy' },
  zhuangdeng: { text: '信号灯装右边杆子上，火车得看着它开！', who: 'boy' },
  fangqiao: { text: '别给我，放到桥上去！', who: 'boy' },
  buchi: { text: '这个不好吃！有鱼吗？', speaker: 'monster', who: 'eyu', pose: 'yao' },
  aiyo: { text: '我又没拦着你修桥！', speaker: 'monster', who: 'eyu', pose: 'beida' },
  qunzi: { text: '我的公主裙！我要投诉！', speaker: 'girl', who: 'princess' },
  meideng: { text: '灯没亮，火车冲得太快了！', who: 'boy', pose: 'yaotou' },
  luanxiu: { text: '没照图纸修，桥就散架了……', who: 'boy', pose: 'yaotou' },
});

/** Why the bridge fell, by the first step of the plan that was not done in its turn. */
export const mistakes: Readonly<Record<string, SpokenLine>> = spoken('man', {
  phone: { text: '没先打电话，这桥不算我修的！', who: 'boy', pose: 'yaotou' },
  steel: { text: '钢筋没先放，桥里是空的！', who: 'boy', pose: 'yaotou' },
  weld: { text: '没焊牢，火车一压就散！', who: 'boy', pose: 'yaotou' },
  cement: { text: '石灰当水泥，桥比饼干还脆！', who: 'boy', pose: 'yaotou' },
  gravel: { text: '碎石没先铺，铁轨站不稳！', who: 'boy', pose: 'yaotou' },
});
