import { spoken } from '#art/sound/lines';

export const lines = spoken('girl', {
  hui: '我回来啦',
  men: { text: '奇怪！门怎么开了', pose: 'jingxia' },
  bm: '爸！妈！',
  ying: '怎么没人应呢',
  suozhu: '门锁住了，去找找钥匙',
  // The first time in a room.
  chuanqi: '嘘……哪里来的喘气声？',
  duiman: '碗都堆到柜门外了，一碰准掉。',
  shuidi: '水龙头没关紧，滴答滴答的。',
  youyan: '床底下……有双眼睛！别碰，快退出去。',
  buzaile: '床底下没人了！可是，这里也没有路了。',
  tangzhe: '地上躺着一个人？',
  louguang: '左边一片漆黑，右边那间漏着光……',
  // To taps on other things.
  xiezi: '爸妈的鞋都在，人在家呀。',
  jiaoyin: '泥脚印，只有进去的，没有出来的。',
  lishou: '电视没开？爸从来不让遥控器离手的。',
  xianting: '先别开电视！听……走廊里有声音。',
  yixiang: '声音一响，他准会过来看。遥控器呢？',
  yaokong: '对准电视……这动静，够把他引过来。',
  yigui: '柜门拉不动……里面好像有人拽着。',
  bingxiang: '妈留的：“听见动静，千万别出声。”',
  lianzi: '这帘子后面，刚好藏一个人。',
  beiyong: '没人敢碰的地方？爸可真会藏。',
  kaideng: '不能开灯！一亮，他就知道我在哪儿。',
  toufa: '咦——谁的头发！要不……拨开看看？',
  yingzi: '门外站着个影子……他在听我的动静。',
  jiaozhitou: '脚趾头……刚才是不是动了一下？',
  xianzhaoyaoshi: '等等！卧室还锁着，引他出来，我往哪儿逃？',
  limian: '里面好像躺着人。他还在隔壁，现在进去就出不来了！',
  // What happens.
  zhaodaole: '找到了，卧室的钥匙！',
  fenji: '听筒里有人在喘气……他在听分机！',
  kuaicang: '脚步声！他过来了，快躲起来！',
  zouguoqu: '他走过去了……趁现在，快溜！',
  biehuitou: '他就在后面，千万不能回头！去卧室！',
  biechusheng: '外面有人！我快憋不住了……',
  lengjing: '呼……冷静。他走了，钻到卧室的床底下去了。',
  // The end.
  zhuadao: { text: '抓到你了！', speaker: 'boss', who: 'thief' },
  touxiang: { text: '我投降！', speaker: 'boss', who: 'caught' },
  haozhun: { text: '好准！爸爸在装死呢！', speaker: 'man', who: 'dad' },
});

/** What he says when he has found her: it tells what gave her away. */
export const found = spoken('boss', {
  xianlu: '喂？我就在电话那头。',
  suidewan: '碗碎了？我来帮你收拾。',
  jianjiao: '叫这么大声，生怕我找不到你？',
  kandianshi: '看电视呢？怎么不躲起来？',
  xiejian: '帘子下面，露出两只鞋。',
  huitou: '又回来了？我就跟在你后面。',
  gebi: '我还在隔壁呢，什么都听得见。',
  chuangdi: '床底下挤，下次先敲门。',
  meilu: '没地方躲了吧？该先找钥匙的。',
  zoucuo: '走错门了吧？漏光的是隔壁那间。',
  fadai: '愣着干吗？手边的东西都不用。',
});

/** Hints where nothing helps any more. */
export const lost = {
  tooEarly: '来得太早，只能重来了。',
  noKey: '没拿钥匙，只能重来了。',
  wrongDoor: '走错门了，只能重来了。',
};
