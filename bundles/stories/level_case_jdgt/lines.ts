import { spoken } from '#art/sound/lines';

const wife = { speaker: 'woman', who: 'wife' } as const;
const mum = { speaker: 'aunt', who: 'mum' } as const;
const butler = { speaker: 'boss', who: 'butler' } as const;
const guard = { speaker: 'man', who: 'guard' } as const;

/** `me` is on holiday, with everybody he loves. */
export const lines = spoken('youth', {
  shijian: '终于有时间，和爸妈还有老婆一起出来旅游了',
  // What he thinks of the messages.
  ai: '这是什么意思',
  yisi: '这到底是什么意思啊',
  wan: '还有完没完啊',
  // The door.
  shei: '谁啊',
  xianbie: '先看看是谁吧，信息里说别急着开门',
  dafa: '信息里说别给他开门，隔着门打发他走吧',
  jidian: '现在都过九点了……信息里说九点以前才能看',
  ni: { ...butler, text: '轮到你了' },
  wancan: { ...butler, text: '你好，这是酒店为你定制的晚餐', pose: 'qing' },
  gaizi: '盘子上盖着什么？',
  e: '我不饿，你回去吧',
  // The mother's room.
  erzi: { ...mum, text: '儿子，你快来' },
  zhuzhu: { ...mum, text: '儿子，帮我给猪猪喂下东西' },
  zhu: '它在流眼泪……信息里说别碰它',
  zuowei: '爸爸的座位？爸爸呢？',
  biewei: '信息里说别喂猪，先喂饱她……',
  zhushi: { ...mum, text: '我可没说要吃猪食', pose: 'qi' },
  haizai: '她还盯着我呢，得先让她走开',
  zou: { ...mum, text: '我让你走了吗', pose: 'qi' },
  chi: '妈，你都饿一天了，先自己吃吧',
  cesuo: { ...mum, text: '我去上个厕所', pose: 'duzi' },
  ba: '我爸去哪了',
  zhao: { ...mum, text: '我带你去找他' },
  wei: '喂，管家吗',
  // The butler.
  nihao: { ...butler, text: '你好，管家' },
  he: { ...butler, text: '把这个喝了，你会没事的', pose: 'qing' },
  guaiwei: '这水怎么有股怪味？旁边还有个小瓶子',
  daodi: { ...butler, text: '你还真信了' },
  laogong: { ...wife, text: '老公，我洗完澡了，你快来' },
  // The wife.
  re: { ...wife, text: '老公，我好热' },
  kongtiao: { ...wife, text: '陪我看看电视' },
  yifu: { ...wife, text: '你动我衣服干嘛', pose: 'qi' },
  yaogai: '直接开空调会冻着她吧？信息里说先盖毯子',
  tushou: '徒手可砸不开，得有工具',
  tanzi: '都说热了，怎么还要盖毯子？',
  dianxian: '这根电线，要用剪刀才剪得断',
  chuangdi: '床底下有双眼睛在发光……',
  xiankan: '她正看着我呢，得让她看点别的',
  xianjian: '电视还响着，外面听不见的',
  peiqian: { ...wife, text: '老公你干嘛，要赔钱的', pose: 'qi' },
  feng: { ...wife, text: '老公你疯啦', pose: 'jingya' },
  zhongyu: { ...wife, text: '终于等到你了' },
  // Help.
  baoan: { ...guard, text: '你好，保安' },
  jiancha: { ...guard, text: '你们房间怎么声音这么大' },
  jiancha_01: { ...guard, text: '请打开房间配合检查' },
  shi: '那……屋里的是谁？',
  haowan: { speaker: 'woman', who: 'wolfWife', text: '真好玩！明天再来玩呀～' },
  xu: { ...guard, text: '别回头，跟我走', pose: 'xu' },
});

/** In the order in which they come. The last one is from somebody else. */
export const messages = [
  '保安室：管家九点以后要吃\n“夜宵”！先把钟拨到九点前，\n再看猫眼。别给他开门！',
  '保安室：她不是你妈！\n别碰猪，别喂猪。给她水果，\n等她走开，快打电话！',
  '保安室：先盖毯子，再开空调。\n趁她看电视，剪断电线，砸窗！\n我们听见就来。',
  '老婆：飞机晚点了，\n我和爸妈明早才到。\n你一个人早点睡哦。',
];
