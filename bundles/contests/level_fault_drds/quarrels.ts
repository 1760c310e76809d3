/** Ten quarrels that somebody lost by day. Who listens well finds the right answer in what was said. */
import type { Speaker } from '#art/sound/cast';

export interface Quarrel {
  enemyMsg: string;
  /** The three retorts. The right one gives him his own words back. */
  msg: readonly [string, string, string];
  rightIndex: 0 | 1 | 2;
  /** What he has to say to a wrong one. */
  erroMsg: string;
  rightMsgSound: string;
  /** So long it takes. */
  rightMsgSoundTime: number;
  /** His figure is "sk_NAME". */
  spineName: string;
  /** His portrait is "image/tx/NAME". */
  handName: string;
  speaker: Speaker;
}

export const questionCfg: Record<number, Quarrel> = {
  1: {
    enemyMsg: '还不结婚？老了谁陪你！',
    msg: ['我养了只乌龟。', '您结婚了，谁陪您？', '要不您给介绍一个？'],
    rightIndex: 1,
    erroMsg: '别急，明天就见我侄子！',
    rightMsgSound: '1',
    rightMsgSoundTime: 1.5,
    spineName: 'role01',
    handName: 'role3',
    speaker: 'aunt',
  },
  2: {
    enemyMsg: '我就插个队，你急什么？',
    msg: ['我不急，你急什么？', '您先请，我习惯了。', '我后面还有人呢……'],
    rightIndex: 0,
    erroMsg: '那我把全家也叫来！',
    rightMsgSound: '2',
    rightMsgSoundTime: 1.6,
    spineName: 'role02',
    handName: 'role2',
    speaker: 'oldMan',
  },
  3: {
    enemyMsg: '公司就是家，别急着走！',
    msg: ['好的，我再加会儿班。', '我的猫还没吃饭……', '公司就是家？那我先睡了。'],
    rightIndex: 2,
    erroMsg: '那把明天的活也干完！',
    rightMsgSound: '3',
    rightMsgSoundTime: 2.1,
    spineName: 'role03',
    handName: 'role4',
    speaker: 'boss',
  },
  4: {
    enemyMsg: '我说话直，你别介意。',
    msg: ['没事，您接着讲。', '我耳朵弯，说话直的进不来。', '我一点都不难过……'],
    rightIndex: 1,
    erroMsg: '好，那我再讲两小时！',
    rightMsgSound: '4',
    rightMsgSoundTime: 2.2,
    spineName: 'role09',
    handName: 'role10',
    speaker: 'youth',
  },
  5: {
    enemyMsg: '都是亲戚，借点钱怎么了？',
    msg: ['都是亲戚，先还钱！', '我只剩五十块了……', '要多少？我去凑。'],
    rightIndex: 0,
    erroMsg: '行，有多少拿多少！',
    rightMsgSound: '5',
    rightMsgSoundTime: 1.45,
    spineName: 'role08',
    handName: 'role9',
    speaker: 'man',
  },
  6: {
    enemyMsg: '他还是个孩子，让让他！',
    msg: ['好吧，糖都给他。', '等他长大再说吧。', '我也还是个孩子！'],
    rightIndex: 2,
    erroMsg: '真懂事！玩具也给他吧。',
    rightMsgSound: '6',
    rightMsgSoundTime: 1.5,
    spineName: 'role06',
    handName: 'role7',
    speaker: 'woman',
  },
  7: {
    enemyMsg: '我在自己家跳舞，关你什么事？',
    msg: ['我在自己家敲鼓，关你什么事？', '那您轻一点……', '要不我戴耳塞吧。'],
    rightIndex: 0,
    erroMsg: '才热身，还有三首呢！',
    rightMsgSound: '7',
    rightMsgSoundTime: 2.45,
    spineName: 'role04',
    handName: 'role5',
    speaker: 'oldWoman',
  },
  8: {
    enemyMsg: '你吃这么多，不怕胖？',
    msg: ['我、我就闻一闻。', '你管这么多，不怕累？', '这碗是帮别人点的。'],
    rightIndex: 1,
    erroMsg: '那我替你吃了吧！',
    rightMsgSound: '8',
    rightMsgSoundTime: 1.9,
    spineName: 'role05',
    handName: 'role6',
    speaker: 'youth',
  },
  9: {
    enemyMsg: '这么便宜，不买就亏了！',
    msg: ['那……来两个吧。', '我回去问问妈妈。', '不买就亏？那你快买！'],
    rightIndex: 2,
    erroMsg: '再送三个，刷卡吧！',
    rightMsgSound: '9',
    rightMsgSoundTime: 1.8,
    spineName: 'role07',
    handName: 'role8',
    speaker: 'host',
  },
  10: {
    enemyMsg: '你看看，别人家的孩子！',
    msg: ['对不起，我太笨了。', '别人家的，不抱您！', '那您当他妈去！'],
    rightIndex: 1,
    erroMsg: '哼，红烧肉没你的份！',
    rightMsgSound: '10',
    rightMsgSoundTime: 1.2,
    spineName: 'role10',
    handName: 'role1',
    speaker: 'woman',
  },
};
