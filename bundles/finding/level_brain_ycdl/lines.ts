import type { Clues, SpokenLine } from '#kit';

const said = (speaker: SpokenLine['speaker'], who: string) => (clip: string, text: string, pose?: string) => ({
  speaker,
  who,
  clip,
  text,
  pose,
});
const boss = said('boss', 'boss');
const cleaner = said('aunt', 'ayi');
const intern = said('youth', 'shixisheng');
const flatterer = said('oldMan', 'boy1');
const runner = said('man', 'boy2');
const streamer = said('girl', 'girl');

export const lines = {
  parkingFee: cleaner('1', '到点了，我的玛莎拉蒂该交停车费了'),
  date: streamer('2', '谁也别想阻止我下班约会'),
  /** Nobody in the room hears it, but everybody else does. */
  live: { ...streamer('3', '家人们，今天带你们吃老板的瓜！'), who: 'zhibo' },
  badLine: flatterer('4', '喂，你那边信号不太好', 'dadianhua'),
  praise: flatterer('5', '老板管理有方，英明神武'),
  building: flatterer('6', '小刘啊，那栋楼买下来做我的私人停车场', 'dalao'),
  almostFive: runner('7', '快点到五点，我立刻跑路'),
  trained: intern('8', '老板给我安排这么多事\n一定是想锻炼我'),
  overtime: boss('9', '今晚谁加加班，把文件做完'),
  sprint: boss('10', '你小子百米冲刺7.88，不去比赛可惜你了'),
  myMelon: boss('11', '这个西瓜是我自己留着吃的，你们别动啊'),
  noPhones: boss('12', '上班不准玩手机，谁玩罚款1000'),
  lighter: boss('13', '啥打火机做成玛莎拉蒂的样子，给我撑撑场面也好'),
  wrongRing: boss('14', '二环房子的合同？我明明看的是八环的房子', 'nahetong'),
  stench: boss('15', '好臭的垃圾桶，扫地阿姨乐捐500'),
  untilTen: boss('16', '今晚大家加班到10点，明天午饭公司出了'),

  // What helps, or is only true.
  work: boss('ganhuo', '看我干什么？看文件！'),
  busy: boss('mangzhe', '别吵，没看见我在看文件吗'),
  nobodyRuns: boss('qiabiao', '掐表？谁在跑？'),
  oneCall: flatterer('dadianhua', '买楼？我得先打个电话'),
  niceTower: flatterer('loupan', '窗外那栋楼，我看了好几天'),
  noFilter: streamer('meiyan', '没有美颜的手机？我不要！'),
  readingLamp: streamer('budeng', '这个灯？我、我看书用的！'),
  backdrop: streamer('huapen', '那盆花？直播背…不，防辐射的！'),
  wantsMelon: streamer('xiangchi', '瓜给我！家人们都等着看呢'),
  scooter: streamer('diandong', '跑车？我骑小电驴来的'),
  busTicket: flatterer('gongjiao', '我坐公交来的，哪有跑车'),
  jogging: runner('paobushangban', '我天天跑步上班，不开车'),
  parkedThere: intern('baojie', '这车天天停在保洁间门口'),
  urgent: intern('jijian', '急件！得让老板亲自看'),
  shooIt: intern('bieda', '别打了！用手赶一赶就行'),
  dareYou: boss('shuigan', '谁敢碰倒我的垃圾桶？'),
  notMe: boss('bushiwo', '反正不是我扫！'),
  forFlies: boss('pai', '这是打苍蝇的，别打我！'),
  whoWatchesClocks: runner('dingzhebiao', '得找个天天盯着表的人来掐', 'xiedai'),
  colleagues: intern('shiwu', '这些都是同事丢的，没人敢认'),
  dressingUp: intern('bianshen', '变个装而已，基本操作', 'bianshen'),
  myCar: cleaner('saodi', '扫完这块地，我还得去取车'),
  pullMe: runner('laren', '五点了！快把我从椅子上拽下来', 'shuohua'),
  ready: runner('xiedai', '鞋带系好了，谁来给我掐表？', 'xiedai'),

  allOfYou: boss('quanshi', '你们……全是大佬？！', 'zhenjing'),
  sweeping: boss('taijiao', '各位大佬，我来扫地！', 'saodi'),
} satisfies Record<string, SpokenLine>;

export const bigShots: Clues = {
  1: { name: '万粉大佬', byHand: true },
  2: { name: '豪车大佬', byHand: true },
  3: { name: '金融大佬', byHand: true },
  4: { name: '运动大佬', byHand: true },
  5: { name: '变装大佬', byHand: true },
};
