/** A witch lends two friends each other's lives until sunset. Who of them is who is told by what they do. */
import { Animation, Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  behindBlack,
  Caption,
  ChoicePanel,
  choose,
  closingSeconds,
  DirectionType,
  PlotLevel,
  type PlotScene,
  type SpokenLine,
  type Swipe,
  ToucheDirection,
} from '#kit';
import { lines } from '../lines.ts';

/** The hint about the first choice. The one about the last choice is the last of all, and stays. */
const SWAP = 10;

export class Plorq_Level80 extends PlotLevel {
  override levelCfg: Record<number, PlotScene> = {
    1: {
      plot: '夜市尽头，大明星苏苏和闺蜜遇见一个巫师。',
      drag: ['guimi', 'nuzhu', 'wushi'],
      tips: { wushi: 1, nuzhu: 2, guimi: 3, 2: 4, 3: 5, 6: 6, 1: 7, 5: 8, 4: 9 },
      line: lines.difang,
      doubtfulPointMsg: {
        1: '水晶球里，两个人换了衣服？',
        2: '闺蜜偷偷穿着大明星的高跟鞋！',
        3: { closeUp: 'ui_show_phone', thought: '原来大明星也羡慕闺蜜！' },
        4: '规矩是：太阳一下山，就换回来。',
        5: '两张许愿牌，写的都是“我想成为你”！',
        6: '不换的，都变成猫？难怪它们戴着帽子！',
      },
      innocent: {
        nuzhu: '苏苏有点怕，又有点好奇。',
        guimi: '闺蜜的眼睛一直没离开苏苏。',
        wushi: '巫师等着她们回答。',
        table: '蜡烛是绿的，桌上还有更怪的。',
      },
    },
    2: {
      plot: '第二天，“大明星”准时去公司上班。',
      drag: ['guimi', 'nuzhu', 'laoban'],
      tips: { laoban: 11, nuzhu: 12, guimi: 13, 11: 14, 8: 15, 10: 16, 12: 17, 9: 18, 7: 19 },
      line: lines.xiao,
      doubtfulPointMsg: {
        7: { closeUp: 'ui_show_baogao', thought: '昨天一等奖，今天全跑调！' },
        8: '她老推眼镜，可鼻子上什么也没有！',
        9: '闺蜜给花盆签名，签的是“苏苏”！',
        10: '五盒饭全吃光了！苏苏平时只吃黄瓜。',
        11: { closeUp: 'ui_show_phone2', thought: '老板想趁她犯傻，签她三十年！' },
        12: '三十年不许吃晚饭？当明星也太难了！',
      },
      innocent: { guimi: '闺蜜今天，站得像个大明星。', laoban: '老板眼里只有钱！' },
    },
    3: {
      plot: '天黑了，专车来接大明星去颁奖礼。',
      drag: ['guimi', 'nuzhu'],
      tips: { nuzhu: 20, guimi: 21, 18: 22, 16: 23, 15: 24, 17: 25, 14: 26, 13: 27 },
      line: lines.baobei,
      doubtfulPointMsg: {
        13: '八点了。太阳早就下山，会怎么样？',
        14: { under: 'glass', thought: '驾驶座上，放着一顶尖帽子！' },
        15: '苏苏一哼歌，小猫都听呆了。一点没跑调！',
        16: '闺蜜又在推眼镜。这回，鼻子上真有！',
        17: '会唱的人，还用抄歌词吗？',
        18: '口袋里藏着鸡腿。这是谁的习惯？',
      },
      innocent: {
        nuzhu: '苏苏哼着歌，等车门打开。',
        guimi: '闺蜜说她才是苏苏。看她的手和口袋！',
        van: '后座黑黑的。司机是谁？',
      },
    },
    // The ride: nobody is missing, and nothing is hidden.
    4: { plot: '', drag: [], doubtfulPointMsg: {} },
  };

  /** Winding it down is as good as a tap on it. */
  override swipes: Swipe[] = [
    { on: 'glass', way: DirectionType.Down, does: pane => void this.turns.present?.tap?.(pane.worldPosition()) },
  ];

  btnNode = ref(ChoicePanel);
  btnNode1 = ref(ChoicePanel);
  blackAnimNode = ref(Node);
  clickBag = ref(ToucheDirection);
  bag = ref(Node);
  openedBag = ref(Node);
  notAgree = ref(Node);
  shou_yao = ref(Node);
  jingtou = ref(Animation);
  houShiJing_01 = ref(Node);
  driver = ref(Skeleton);
  endDesc = ref(Caption);

  override initOne(): void {
    super.initOne();
    this.clickBag.init();
  }

  protected override async tell(story: Beat): Promise<void> {
    await this.play(story);
    await story.say(lines.jueding);
    const answer = await story.turn(choose(this.btnNode));
    if (answer === 'btn_bu') return this.ending(end => this.becomeCats(end));
    this.removeTip(SWAP);
    await this.swapLives(story);
    await this.turnOver(story);
    await this.play(story);
    await this.turnOver(story);
    await this.play(story);
    const singer = await story.turn(choose(this.btnNode1));
    this.ending(end => this.takeAlong(end, singer === 'btn_nuzhu'));
  }

  // ---- in the pictures

  protected override async open(line: SpokenLine, story: Beat): Promise<void> {
    if (line !== lines.baobei) return super.open(line, story);
    await story.say(line);
    await story.say(lines.xiangxin);
  }

  /** Each speaks out of the other one now, and misses her own habits. */
  private async swapLives(story: Beat): Promise<void> {
    void story.sound('bianmao');
    for (const friend of ['guimi', 'nuzhu']) {
      const { centerX: x, centerY: y } = this.scene.find(friend)!.worldBox();
      this.showHit({ x, y });
    }
    await story.say(lines.yanjing);
    await story.say(lines.lanjiao);
  }

  /** Whoever only taps the bag hears how it opens. */
  tapBag(): void {
    this.speak(lines.bao);
  }

  /** The phone in it is seen at once. */
  baoMoveDir(): void {
    this.clickBag.node.active = false;
    this.bag.active = false;
    this.openedBag.active = true;
    this.turns.present?.tap?.(this.bag.worldPosition());
  }

  /** A contract lies between the boss and the star as soon as both are there. */
  override reveal(place: Node): void {
    super.reveal(place);
    const isThere = (name: string) => !!this.scene.find(name)?.child('figure')?.active;
    if (this.sceneIndex === 2) this.shou_yao.active = isThere('nuzhu') && isThere('laoban');
  }

  // ---- the ends

  private async becomeCats(end: Beat): Promise<void> {
    await end.say(lines.zhe);
    void end.sound('bianmao');
    const change = () => {
      for (const friend of ['guimi', 'nuzhu']) this.scene.find(friend)!.active = false;
      this.notAgree.active = true;
    };
    await behindBlack(end, this.blackAnimNode, change, { seconds: [0.5, 0.5, 0.5] });
    await end.say(lines.a);
    this.gameLose(1);
  }

  /** Whoever sits there, the driver is the same. */
  private async takeAlong(end: Beat, isStar: boolean): Promise<void> {
    if (isStar) this.keepWin();
    const [chosen, other] = isStar ? ['star', 'friend'] : ['friend', 'star'];
    for (const scene of ['4', '5']) {
      const picture = this.node.find(`bgRoot/${scene}`)!;
      picture.find(chosen!)!.active = true;
      picture.find(other!)!.active = false;
    }
    await this.turnOver(end);
    await end.play(this.jingtou, 'jingtou');
    this.houShiJing_01.active = true;
    this.driver.skin = '';
    await end.say(lines.kong);
    await end.say(lines.zheci);
    await this.turnOver(end);
    await end.say(lines.xinwen);
    await (isStar ? this.singWell(end) : this.singBadly(end));
  }

  private async singWell(end: Beat): Promise<void> {
    void end.sound('zhangsheng');
    await end.say(lines.songgeini);
    await end.say(lines.jitui);
    this.endDesc.say('后来，她们谁也没有再想换。');
    this.gameWin(closingSeconds);
  }

  private async singBadly(end: Beat): Promise<void> {
    await end.say(lines.paodiao);
    void end.sound('boli');
    await end.say(lines.riluo);
    this.gameLose(1);
  }
}
register({ Plorq_Level80 });
