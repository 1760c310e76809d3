/** What Huanhuan writes for his teacher, and what the others say about it. The pictures tell how it really was. */
import { spoken } from '#art/sound/lines';

export interface Entry {
  day: string;
  weather: 'sun' | 'cloud-with-rain' | 'sun-behind-cloud';
  text: readonly [string, string?];
}

export const entries = {
  mon: { day: '星期一', weather: 'sun', text: ['今天我们家拍全家福。', '每个人都笑得特别好看。'] },
  tue: { day: '星期二', weather: 'sun', text: ['爸爸请客吃大龙虾。', '我只尝了一小口。'] },
  wed: { day: '星期三', weather: 'sun', text: ['今天去海边玩。', '我文明地吃了一个冰淇淋。'] },
  thu: { day: '星期四', weather: 'cloud-with-rain', text: ['睡觉前我喝了一杯牛奶。', '然后马上就睡着了。'] },
  fri: { day: '星期五', weather: 'sun-behind-cloud', text: ['爸爸关上门，陪我写作业。', '我们一直写到九点。'] },
  sat: { day: '星期六', weather: 'sun', text: ['妈妈出差了。爸爸做了四个菜。', '每一个都很好吃。'] },
  sun: { day: '星期日', weather: 'sun', text: ['妈妈今天回家。', '家里和她走的时候一模一样。'] },
} satisfies Record<string, Entry>;

export type Day = keyof typeof entries;

const readAloud = Object.fromEntries(
  Object.entries(entries).map(([day, { text }]) => [`du_${day}`, { text: text.join(''), who: 'nobody' }]),
) as Record<`du_${Day}`, { text: string; who: string }>;

export const lines = {
  ...spoken('child', {
    ...readAloud,
    fengmian: '这是我的日记，老师要检查的！',
    bukun: '我还不困！睡觉前要先喝牛奶。',
    haokun: '好困呀……抱我上床。',
    longxia: '嗝……就尝了一小口。',
    zhan: '白的？我要巧克力味的！',
    bingqilin: '是巧克力味的！真的！',
    xieriji: '嘘……我在写：“马上就睡着了。”',
    cai1: '第一个菜，很有嚼劲。',
    cai2: '第二个菜，不用嚼。',
    cai3: '第三个菜，会弹起来。',
    cai4: '第四个菜是泡面！爸爸万岁！',
    lai: '妈妈的车！快快快！',
    biekai: '妈妈，今天别开柜子……',
  }),
  ...spoken('man', {
    qiezi: '看镜头！三、二、一，茄子！',
    zhangdan: { text: '四百块……这叫一小口？', who: 'dad', pose: 'jing' },
    xianbie: { text: '客人没坐好，龙虾可不能上！', who: 'chushi', speaker: 'boss' },
    youxi: { text: '嘘！这个可别写进日记！', who: 'dad', pose: 'xu' },
  }),
  ...spoken('woman', {
    timian: { text: '欢欢！那是什么？快吐出来！', who: 'mom', pose: 'jing' },
    ganmao: { text: '干毛巾擦不掉，去蘸点儿海水。', who: 'mom' },
    yonggong: { text: '真用功！别打扰他们。', who: 'mom' },
    huijia: { text: '哇，家里真干净！', who: 'mom', pose: 'xiao' },
  }),
};
