/** What the landlord thinks of it all. */
import { spoken } from '#art/sound/lines';
import { type PricedThing, pricedThing, spoiler } from '#kit';

const boy = { speaker: 'boss', who: 'boyTalk' } as const;
const girl = { speaker: 'girl', who: 'girlTalk' } as const;
const cross = { ...boy, pose: 'shengqi' } as const;
const amazed = { ...boy, pose: 'zhenjing02' } as const;

export const lines = spoken('boss', {
  man_0: { ...cross, text: '房租欠了多少月了？值钱东西交出来！' },
  man_1: { ...boy, text: '这破马桶250才要' },
  man_2: { ...boy, text: '哼哼~今天晚上加个餐', pose: 'xiao' },
  man_3: { ...cross, text: '我觉得一般' },
  man_4: { ...amazed, text: '哇~好酸爽的味道' },
  man_5: { ...cross, text: '这不值钱' },
  man_6: { ...cross, text: '诱惑我没用' },
  man_7: { ...cross, text: '这床都要被睡塌了，不值钱' },
  man_8: { ...amazed, text: '居然是明清时候的' },
  man_9: { ...cross, text: '给你地薅咯' },
  man_10: { ...boy, text: '什么档次跟我用一样的' },
  man_11: { ...amazed, text: '这是...传家宝！' },
  wm_0: { ...girl, text: '亲爱的你不要走' },
  wm_1: { ...girl, text: '好冷噢' },

  // What goes together.
  xiangnian: { ...girl, text: '我还想泡杯丝袜奶茶呢…' },
  naicha: { ...boy, text: '光奶茶？少了点丝滑！' },
  wanSiwa: { ...girl, text: '完了，丝袜奶茶泡不成了！重来吧…' },
  tangshui: { ...boy, text: '丝袜没了，就是杯糖水' },

  // To whoever tries something else.
  zuozhe: { ...girl, text: '猪还坐在上面呢！' },
  suo: { ...cross, text: '别砸锁！钥匙呢？' },
  dizhuan: { ...boy, text: '用手抠？指甲都得断！' },
  qiang: { ...cross, text: '墙皮都掉了，还敲？' },
  chuizi: { ...girl, text: '地上那块砖，一锤就松！' },
  zaren: { ...boy, text: '你…你别乱来啊！', pose: 'zhenjing01' },
  fangdong: { ...boy, text: '看我干嘛？我又不抵债' },

  // The end.
  xiayue: { ...boy, text: '结清了！那下个月的呢？', pose: 'xiao' },
  haicha: { ...cross, text: '还差1481！丝袜你单卖了？' },
  peinaicha: { ...boy, text: '配上奶茶，值1500呢！' },
});

const { wm_0, wm_1, man_5 } = lines;

export const things: Record<number, PricedThing> = {
  1: pricedThing('黄金马桶', 250, lines.man_1),
  2: { ...pricedThing('猪猪', 25000, wm_0, lines.man_2), sound: 'pig' },
  3: pricedThing('衣服', 10000, wm_1, lines.man_6),
  4: pricedThing('丝袜奶茶', 1500, lines.man_4),
  5: spoiler('丝袜', 19, lines.wanSiwa, lines.man_3),
  6: pricedThing('镶金窗户', 2000, wm_1, man_5),
  7: pricedThing('双人床', 2000, lines.man_7),
  8: pricedThing('小太阳', 50, wm_1, man_5),
  9: pricedThing('瓷碗', 50600, lines.man_8),
  10: pricedThing('地砖', 1000, lines.man_9),
  11: pricedThing('水晶吊灯', 6999, lines.man_10),
  12: pricedThing('扫地机器人', 600, man_5),
  13: pricedThing('钢镚儿', 1, lines.man_11),
};
