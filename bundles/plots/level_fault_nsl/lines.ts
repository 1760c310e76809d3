/** A couple flees down the valley. What saves them are a smelly sock and a red scarf. */
import { spoken } from '#art/sound/lines';
import type { DoubtTable } from '#kit';

const husband = { speaker: 'youth', who: 'zhangfu' } as const;

export const lines = spoken('woman', {
  ad_0: '那片黄泥，刚才还没有呢！',
  ad_1: { ...husband, text: '树全往一边倒，山在动！' },
  ad_2: '连小猪都知道往高处跑！',
  ad_3: { ...husband, text: '路牌让绕行，导航让直走……' },
  ad_4: { ...husband, text: '路面裂开了！老婆，坐稳！' },

  ad_5: { pose: 'jiao', text: '老公，醒醒！后窗破了，泥水灌进来了！' },
  fumian: { pose: 'jiao', text: '快找东西堵住！手套箱里有什么？' },
  ad_6: { ...husband, pose: 'deyi', text: '我的臭袜子，终于派上用场了！' },
  chou: { text: '这是几天没洗了……快去堵窗户！' },

  ad_7: '手机没有信号，一格都没有。',
  ad_8: { ...husband, text: '发动机进水，打不着了。' },
  daohang: { ...husband, text: '导航还在说：前方一路畅通……' },
  ad_9: '刚才那座桥……没了！',
  ad_15: { ...husband, text: '外面全是水，车门千万不能开！' },

  ad_10: '听，直升机！它又飞过去了……',
  ad_11: { ...husband, text: '车身糊满了泥，天上看不见我们！' },
  liangnan: { pose: 'jiao', text: '开门会被冲走，干等没人看见。想想别的！' },
  duan: '围巾太短，伸出去也看不见。',
  weijin: '这条红围巾，老远就能看见！',
  feijin: '好主意！等直升机飞近，就伸出窗外！',
  guang: { ...husband, text: '光秃秃一根管子，谁看得见？' },

  ad_13: { speaker: 'man', who: 'jiuyuan', text: '看，那里有面小红旗！放绳梯！' },
  ad_14: { pose: 'xiao', text: '红围巾立大功！臭袜子嘛……也算一功。' },
});

export const onRoad: DoubtTable = {
  1: { says: lines.ad_0 },
  2: { says: lines.ad_1 },
  3: { says: lines.ad_2 },
  4: { says: lines.ad_3 },
  5: { says: lines.ad_4 },
};

export const inCar: DoubtTable = {
  6: { says: lines.ad_7 },
  7: { says: lines.ad_8 },
  8: { says: lines.ad_9 },
  9: { says: lines.ad_15 },
};

export const onBackSeat: DoubtTable = { 10: { says: lines.ad_10 }, 11: { says: lines.ad_11 } };

export const cards = {
  intro: '连下三天暴雨，山上的泥石流冲下来了！小美和老公跳上车就跑，他们能平安下山吗？',
  doorOpened: '车门一开，泥水全灌了进来。水里开门，等于请洪水上车。要让天上看见你们！',
  waited: '两人抱在一起等呀等。直升机飞过三圈，泥水里的车像块石头，谁也没看见。要是有面红旗，该多好！',
};
