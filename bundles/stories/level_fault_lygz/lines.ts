import { spoken } from '#art/sound/lines';

/** `me` has woken up in a strange ward. */
export const lines = spoken('youth', {
  // The ward.
  me1: '我是被关起来了吗？',
  me2: '这是什么？看起来好可怕...',
  me3: '这是？提示吗？',
  me4: '可这是谁的衣服呢？',
  me5: '上铺睡的又是谁呢？',
  men: '推不开……从外面锁上了！',
  shouji: '我的手机！……没信号，先放这儿吧',
  chuang: '窗户上有栏杆，出不去',
  guan: '手册锁着呢，得找个东西撬开',
  buneng: '现在还不能睡，待会儿有人查房',
  xiandu: '墙上贴着东西，先看看写了什么',
  guizi: '柜子还关着呢',
  guaqi: '这衣服得挂起来才行',
  doctor2: { text: '表现不错，把药吃了吧', speaker: 'boss', who: 'staff', pose: 'geiyao' },
  doctor1: { text: '为什么不遵守病人守则？', speaker: 'boss', who: 'staff' },
  me6: '感觉好困啊...',
  yao: '药还在肚子里……睡着了会怎样？手册里写了吗？',
  shui: '还是睡觉吧',
  chenshui: '我沉沉地睡去了',
  me7: '还是睡觉吧……这下肚子里没有药了',
  me8: '早上了，该去食堂吃饭了',
  // On the way to breakfast.
  me9: '吃饭也有这么多规矩...',
  me10: '拿在手里好了',
  qiaobo: '等等，有人在敲玻璃！雾蒙蒙的，看不清是谁',
  him1: { text: '不要走啊', speaker: 'man', who: 'roommate' },
  him2: { text: '我是你上铺！食堂见，我躲在餐车后面', speaker: 'man', who: 'roommate', pose: 'huishou' },
  wangle: '是不是忘了拿什么？万一要砸东西呢……',
  // Breakfast.
  me12: '怎么还有小强？',
  xiaoqiang: '小强！这儿谁最怕虫子来着？',
  ding: '他在盯着我……还是别惹他',
  gao: '通风口！可是太高了，还有人盯着',
  chushi: { text: '嘘——我最怕虫子了，你可别吵！', speaker: 'aunt', who: 'cook' },
  canche: '餐车后面好像有动静……',
  jian: { text: '啊——！小强！！', speaker: 'aunt', who: 'cook', pose: 'jianjiao' },
  doctor3: { text: '你真的好吵啊', speaker: 'boss', who: 'staff', pose: 'zhua' },
  him3: { text: '快，踩着我走！记住，先撬后敲！', speaker: 'man', who: 'roommate', pose: 'dunshuo' },
  // In the duct.
  me13: { text: '我靠，追上来了！', who: 'me', pose: 'jinzhang' },
  meichuizi: '栏杆撬弯了，可没有锤子，敲不开……',
  xianqiao: '没撬开就敲，只会把他引过来……',
  me14: { text: '刚才真是好险', who: 'me', pose: 'jinzhang' },
  me15: { text: '终于可以离开了！', who: 'me', pose: 'gaoxing' },
  // Outside.
  shoujila: { text: '您的手机忘拿啦！门又没锁！', speaker: 'boss', who: 'unmasked' },
  tui: { text: '我推了半天！', who: 'me', pose: 'jingya' },
  la: { text: '门要往里拉！', speaker: 'boss', who: 'unmasked' },
});

/** In the order in which they are found; each leads on. */
export const orders = [
  '查房以前：衣服挂进柜子，马桶盖放下',
  '药要当面吃下。\n不想睡过去，就再去一趟厕所',
  '有人敲玻璃，先擦干净，看清是谁再走',
  '食堂里要安静。\n谁吵，工作人员就先带走谁',
];
