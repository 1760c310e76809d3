/** A reason for every day off, and an excuse against each. */
import { spoken } from '#art/sound/lines';
import { type PricedThing, pricedThing, spoiler } from '#kit';

const boss = { speaker: 'boss', who: 'boss' } as const;
const cross = { ...boss, pose: 'nao' } as const;
const amused = { ...boss, pose: 'xiao' } as const;
const beaten = { ...boss, pose: 'qiurao' } as const;
const she = { speaker: 'girl', who: 'women' } as const;
const angry = { ...she, pose: 'shengqi' } as const;

export const lines = spoken('boss', {
  m_0: { ...boss, text: '这月业绩不达标，甭想着放假' },
  m_2: { ...boss, text: '哈哈，我当哥哥了', pose: 'saihua' },
  m_3: { ...boss, text: '挣的钱还不够我买联排别墅' },
  m_4: { ...boss, text: '这不就剪个头么' },
  m_5: { ...cross, text: '我还有备用电源，能撑几天' },
  m_6: { ...cross, text: '好呀，以后报告全部手写' },
  m_7: { ...beaten, text: '别打别打！我给你放假' },
  m_8: { ...beaten, text: '别打别打' },
  m_9: { ...amused, text: '恭喜中大奖，哈哈哈哈' },
  m_10: { ...cross, text: '手气真好，下回别手气好了' },
  m_11: { ...boss, text: '你今年已经过了6回生日了' },
  m_12: { ...boss, text: '我给你放产假成了吧' },
  m_13: { ...boss, text: '谁给你的勇气？' },
  wm_1: { ...angry, text: '我打娘胎起就在公司上班了，这还不给假？' },
  wm_2: { ...angry, text: '我要放假！' },
  wm_3: { ...angry, text: '苗予禾！' },
  wm_4: { ...angry, text: '公司我买下了！给我放假！' },

  // Whoever asks him gets one more reason.
  kehu: { ...boss, text: '放假？客户答应了吗？' },
  nianqing: { ...boss, text: '年轻人，放什么假！' },
  wodou: { ...amused, text: '我都没休过假，哪像你' },

  // What she thinks of when she is asked again.
  chayige: { ...she, text: '这转盘总差一格！得夹住它' },
  wanle: { ...she, text: '完了，转盘转到加班！重来吧…', pose: 'daiji' },
  guizi: { ...she, text: '柜子里好像有个大夹子' },
  kouke: { ...she, text: '好渴，能喝下一整桶水！' },
  haibao: { ...she, text: '谁把我的冠军海报盖住了？' },
  shouji: { ...she, text: '老板的手机，一直在闪' },
  bangzi: { ...she, text: '真想给老板来一棒子…' },
  jianpan: { ...she, text: '没了键盘，就不用写报告了' },
  qiandai: { ...she, text: '这袋钱，够不够买下公司？' },
  banben: { ...she, text: '第99版了，老板还说再改改' },
  xingli: { ...she, text: '行李都收拾好了，就差假期！' },

  // To tools in the wrong place.
  jianguo: { ...she, text: '别剪！上次剪头都没批假' },
  jianfa: { ...beaten, text: '别剪！我就剩这一圈了！' },
  shuitong: { ...she, text: '别砸水桶，我正渴着呢' },
  beifen: { ...she, text: '砸了也没用，他还有第98版' },
  gongshang: { ...she, text: '打我？算工伤吗？' },
  yeji: { ...boss, text: '我不渴，我只渴望业绩！' },
  jiazhu: { ...angry, text: '夹紧了！这回看你往哪儿转！' },

  // The end.
  laoban: { ...boss, text: '老板，我也想请假…', pose: 'qiuni' },
  budabiao: { ...she, text: '业绩不达标，甭想！', pose: 'deyi' },
  jiaban: { ...amused, text: '凑不够？今晚接着加班！' },
  yinian: { ...she, text: '唉，夹住转盘能休一年呢…', pose: 'daiji' },
});

/** Worth so many days. */
export const things: Record<number, PricedThing> = {
  1: pricedThing('喜当哥', 62, lines.m_2),
  2: pricedThing('销售冠军', 3, lines.m_3),
  3: pricedThing('病假申请', 1, lines.m_4),
  4: pricedThing('关掉电闸', 2, lines.m_5),
  5: pricedThing('剪断键盘', 5, lines.m_6),
  6: pricedThing('打老板', 30, lines.m_7),
  7: spoiler('加班1周', -7, lines.wanle, lines.m_9),
  8: pricedThing('休假1年', 365, lines.m_10),
  9: pricedThing('生日蛋糕', 1, lines.m_11),
  10: pricedThing('工龄', 30, lines.wm_1),
  11: pricedThing('孕妇？', 186, lines.m_12),
  12: pricedThing('勇气', 14, lines.wm_2, lines.m_13, lines.wm_3),
  13: pricedThing('买下公司', 300, lines.wm_4),
};

export const message = '妈给你生了个弟弟！';
