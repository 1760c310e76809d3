import { spoken } from '#art/sound/lines';

/** Remarks about what is wrong at the crossing, by its number. The old man has sat there for years. */
export const remarks = spoken('oldMan', {
  1: '她戴着耳机，打雷都听不见。',
  2: '站在马路中间打游戏？快赢了也不行啊。',
  3: '没零钱？没事，扫码也行。',
  4: '这颗是假的。真的我早收起来了。',
  5: '红灯绿灯一起亮，听谁的？',
  6: '一路都是刹车油，谁家的车？',
  7: '寻车启事：红色，没刹车，跑得快。',
  8: '香蕉皮，专门等赶路的人。',
  9: '它说这儿少了一条线，来找我要。',
  10: '井盖让章鱼拿去当帽子了。',
  11: '拦车按钮，敲四下栏杆才落。没人记得它。',
  12: { text: '我的车！我忘拉手刹了！', speaker: 'man' },
});

/** To a tap on what has always been so. */
export const shrugs = spoken('oldMan', {
  sk_oldMan: '我没占道。我来的时候，还没有道呢。',
  node_lg: '栏杆站了十年，就等人叫它躺下。',
});

export const lines = spoken('narrator', {
  20: '这个路口怪怪的，先找出12处不对劲。',
  21: { text: '你们光顾着吵先救谁，怎么没人拦车？', speaker: 'girl', pose: 'xianqi' },
  30: { text: '车冲过去了！快救人啊！', speaker: 'man' },
});

/** How it ends when nobody stops the car, whether they would save the girl or nobody at all. */
export const girlFirst = spoken('narrator', {
  22: '大家还在吵：到底先救谁？',
  23: '女生戴着耳机，一句也没听见',
  24: '车拐了个弯，停在了面馆里',
  25: '路边的按钮，一直亮着',
});
export const beggarFirst = spoken('narrator', {
  26: '大家都喊：先救乞丐！',
  27: '他说：别拉我，先扫码！',
  28: '车拐了个弯，停在了面馆里',
  29: '路边的按钮，一直亮着',
});
