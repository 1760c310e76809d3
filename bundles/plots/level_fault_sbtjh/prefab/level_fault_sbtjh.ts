/** Two sisters, one suitor: he cannot tell them apart, and that is his mistake. */
import { Node, ref, register, Skeleton, tween } from '#engine';
import { type Beat, type Drop, PlotLevel, type PlotScene } from '#kit';
import { lines, report } from '../lines.ts';

/** The fifth point of the last scene. */
const NEWS = 4;

export class Plorq_Level74 extends PlotLevel {
  /** The parents come together, whoever of them is met first. */
  private readonly parents: Drop = { prop: 'dad', on: ['dad', 'mom'], does: () => this.bothParents() };

  override levelCfg: Record<number, PlotScene> = {
    1: {
      plot: '双胞胎过生日，爸妈端来了蛋糕。',
      drag: ['dad', 'black', 'white'],
      doubtfulPointMsg: ['小墨用左手拿奶茶：全家只有她是左撇子。', '气球挡住了校名：小墨学的是什么？'],
      innocent: {
        dad: '爸爸拍手，拍得最卖力。',
        mom: '妈妈只想让大家快吃蛋糕。',
        white: '小雪用右手拿奶茶，和大家一样。',
        black: '小墨笑得真甜……看看她的手！',
        gifts: '双胞胎的礼物，怎么一大一小？',
      },
      line: lines.shengri,
      drops: [this.parents],
    },
    2: {
      plot: '小雪网恋了，全家都来围观。',
      drag: ['dad', 'black', 'white'],
      doubtfulPointMsg: [
        '飞行员的照片上，还印着“样图”！',
        '才认识三天，就打听存款？',
        '花是“送给小丽”的。小丽是谁？',
        '小墨边听边记。她在记什么呢？',
      ],
      innocent: {
        dad: '爸爸没看懂，先摸摸胡子。',
        mom: '妈妈觉得他长得真精神！',
        white: '小雪眼里，只有飞行员了。',
        black: '小墨板着脸。看看她手里！',
        prizes: '拳套和奖牌都是小墨的。她学的是什么？',
      },
      line: lines.feixingyuan,
      drops: [this.parents],
    },
    3: {
      plot: '男友阿凯上门，来见小雪的爸妈。',
      drag: ['dad', 'black', 'bf', 'white'],
      doubtfulPointMsg: [
        '礼盒破了个角，里面装的是砖头！',
        '西装上挂着牌子：租一天，30元。',
        '五部手机，贴着五个女孩的名字！',
        '嘴上说真心，手却摸向保险柜！',
      ],
      innocent: {
        dad: '爸爸在算，婚礼要摆几桌。',
        mom: '妈妈越看越喜欢！',
        white: '小雪满脸都是幸福。',
        black: '小墨一句话也不说。她在看谁？',
        bf: '嘴真甜！看看他身上和手上。',
      },
      line: lines.zhenxin,
      drops: [this.parents],
    },
    4: {
      plot: '半夜，姐妹俩关上门商量。',
      drag: ['dad', 'black', 'white'],
      doubtfulPointMsg: ['“双胞胎计划”：明晚，黑白对调！', '小墨的抽屉里，什么东西银光闪闪？'],
      innocent: {
        dad: '爸爸只是饿了，顺便听一听。',
        black: '小墨早就想好了。',
        white: '小雪一晚上没睡着。',
      },
      line: lines.huanren,
    },
    5: {
      plot: '第二天晚上，阿凯向“小雪”求婚。',
      drag: ['white', 'bf'],
      doubtfulPointMsg: [
        '她用左手拿奶茶！这不是小雪，是小墨！',
        '这枚戒指，是易拉罐的拉环！',
        '求婚还带合同？存款房子全归他！',
        '报纸后面那两双眼睛……是爸妈！',
        report,
        '卖冰淇淋的车，怎么顶着警灯？',
      ],
      innocent: {
        white: '“小雪”今天真镇定……看看她的手！',
        bf: '他跪得真标准，像练过很多次！',
        rose: '这枝花，好像是路边花坛里的。',
      },
    },
  };
  override countCaption = '可疑点:';

  suitor = ref(Skeleton);
  proposal = ref(Node);
  cuffs = ref(Node);

  private bothParents(): void {
    const [dad, mom] = ['dad', 'mom'].map(name => this.scene.child(name)!);
    this.reveal(dad!);
    this.reveal(mom!);
    // He makes room for her and the cake.
    if (this.sceneIndex === 1)
      tween(dad!)
        .to(0.5, { x: dad!.x + 26 }, { easing: 'sineInOut' })
        .start();
  }

  protected override onDoubt(id: number): void {
    if (this.sceneIndex === 5 && id === NEWS) this.speak(lines.xinwen);
  }

  protected override async lastWord(id: number, beat: Beat): Promise<void> {
    if (this.sceneIndex < 5) return;
    if (id === NEWS) await beat.linger(this.secondsToHear);
    await this.arrest(beat);
    this.speak(lines.taijin);
  }

  /** She has brought a pair as well. */
  private async arrest(beat: Beat): Promise<void> {
    this.cuffs.active = true;
    this.cuffs.scale = 0.3;
    void beat.sound('jingdi');
    void beat.move(this.cuffs, 0.4, { scale: 1 }, { easing: 'backOut' });
    await beat.say(lines.yidui);
    this.proposal.active = false;
    this.suitor.play('kaozhu');
    const { x, y } = this.cuffs.parent!.toLocal(this.suitor.node.worldPosition());
    await beat.move(this.cuffs, 0.3, { x, y: y + 150, scale: 0.5 }, { easing: 'quadIn' });
    void beat.sound('shoukao');
  }
}
register({ Plorq_Level74 });
