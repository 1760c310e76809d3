/** Somebody across the street waves every evening. He means well; somebody nearer does not. */
import { spoken } from '#art/sound/lines';

const caretaker = { speaker: 'boss', who: 'wuye' } as const;

export const lines = spoken('girl', {
  chuchai: '出差三天，终于到家了！咦，哪里怪怪的？',
  mao: { pose: 'haipa', text: '床下有声音？一定是楼下的猫。' },

  nihao: { pose: 'huishou', text: '你好呀，对面的邻居！' },
  nima: { pose: 'shengqi', text: '看什么看，讨厌鬼！' },
  wuye: '怪人。明天找物业问问。',

  dingzhe: '师傅，对面有人老盯着我家！',
  re: { ...caretaker, text: '泡面要趁热吃，在谁家都一样！' },
  yan: { ...caretaker, text: '黑眼圈？昨晚的地板太硬了。' },
  hua: { ...caretaker, text: '你家的花我浇过……啊，我猜的！' },
  he: { ...caretaker, text: '和你的拖鞋一样？巧了，巧了。' },
  yaoshi: { ...caretaker, text: '钥匙？备用的，备用的。' },
  duimian: { ...caretaker, text: '对面那人就爱瞎比划，别理他！' },
  kan: { ...caretaker, text: '看什么望远镜？早点回家睡觉。' },

  xiaban: '下班了！对面那个人还在吗？',
  gm: '干嘛呢？他今天还在比划！',
  chuang: '床……',
  xia: '下……',
  you: '有……',
  ren: '人？！',

  paobudiao: { ...caretaker, pose: 'pashang', text: '你跑不掉了！' },
  mimi: { ...caretaker, text: '他想说的是：床下有人。' },
  jingcha: { speaker: 'man', who: 'police', text: '跑不掉的是你！警察！' },
  qinaide: { pose: 'huishou', text: '亲爱的邻居，谢谢你一直没放弃！' },
  jiu: '救了我的，是那天挥的一下手。',
});

export const atHome = {
  0: '我走了三天，这碗面怎么还冒热气？',
  1: '好大的拖鞋！我一个人住呀。',
  2: '花盆是湿的。谁替我浇了水？',
  3: '对面楼那人在朝我挥手？望远镜里看得清！',
  4: '睡觉、指地、摊手、站成“人”字：猜谜语？',
  5: '他按好了110，急得直冒汗。是在替我着急？',
};

export const withCaretaker = {
  0: { says: lines.re },
  1: { says: lines.yan },
  2: { says: lines.hua },
  3: { closeUp: 'ui_show_phone', says: lines.he },
  4: { says: lines.yaoshi },
};

/** Whoever suspects them loses no time. */
export const others = {
  sk_wuye: '他笑得好奇怪……脸色也不对。',
  sk_girl: '我只是来问问的。',
  counter: '柜台没什么，看看上面摆着什么。',
  lift: '先别上楼，这儿还有话没问清。',
};

export const saved = ['物业躲在住户床下三天，当场落网', '报警的，是对面打手势的邻居'];
export const lost = ['独居女孩失去联系，床下有一双大拖鞋', '邻居：她要是跟我打个招呼就好了'];
