/** Somebody is after the recipe of a soup. The heiress is small, but not stupid. */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, type Drop, PlotLevel, type PlotScene } from '#kit';
import { lines } from '../lines.ts';

export class Plorq_Level92 extends PlotLevel {
  /** The helper takes the friend's place, and is her. */
  private readonly disguised: Drop[] = [{ prop: 'guimi1', on: 'guimi' }];

  override levelCfg: Record<number, PlotScene> = {
    1: {
      plot: '中午，老李说要把祖传秘方交给女儿。',
      drag: ['dad', 'child'],
      doubtfulPointMsg: [
        '报纸上有两个洞，洞里有一双眼睛！',
        '写着“秘方”的铁盒，就这么摆在柜台上？',
        '小美画了星星、树叶和小鱼。画的是什么？',
      ],
      innocent: {
        dad: '老李心里只有他的面。',
        child: '小美笑得真开心。',
        doorway: '门帘后面就是厨房，汤香都飘出来了。',
      },
      line: lines.xiaomei,
    },
    2: {
      plot: '傍晚，一位林阿姨带着礼物来吃面。',
      drag: ['dad', 'child', 'guimi'],
      doubtfulPointMsg: [
        '红鞋子！看报纸的人，穿的也是这双！',
        '她送的小熊，一只眼睛是镜头！',
        '汤她一口没喝，全装进了小瓶子！',
      ],
      innocent: {
        table: '面还冒着热气，林阿姨一口没动？',
        dad: '老李把谁都当好朋友。',
        child: '小美不太高兴。她在看谁？',
        guimi: '林阿姨笑得真甜。她带了什么？',
        cat: '小猫只关心面里的肉。',
      },
      line: lines.haopengy,
    },
    3: {
      plot: '第二天一早，店里来了一个洗碗的帮工。',
      drag: ['dad', 'child', 'guimi1'],
      doubtfulPointMsg: [
        '洗碗还穿红鞋子？帮工就是林阿姨！',
        '肥皂上有钥匙印：她想配一把！',
        '秘方在小美背后！那铁盒里还剩什么？',
      ],
      innocent: {
        dad: '老李说：汤还差一点味道。',
        child: '小美背着手，藏了什么？',
        guimi: '新来的帮工，手脚真快。看看脚！',
        soup: '祖传老汤，闻得到，学不会。',
      },
      drops: this.disguised,
    },
    4: {
      plot: '半夜，有人打着手电溜进了店里。',
      drag: ['child', 'guimi1'],
      doubtfulPointMsg: [
        '铁盒里只有一只乌龟：上当啦！',
        '门帘下面有一双拖鞋：爸爸也没睡！',
        '星星是八角，树叶是香叶：画就是秘方！',
      ],
      innocent: {
        guimi: '她眼里只有钱！',
        child: '小美一点也不怕。她在等谁？',
      },
      drops: this.disguised,
    },
  };

  night = ref(Node);
  feet = ref(Node);
  behindCurtain = ref(Node);
  bowls = ref(Node);
  thief = ref(Skeleton);
  torch = ref(Node);

  protected override async lastWord(_id: number, beat: Beat): Promise<void> {
    if (this.sceneIndex < 4) return;
    await this.lightUp(beat);
    this.speak(lines.xiwan);
    await this.dropBowls(beat);
  }

  private async lightUp(beat: Beat): Promise<void> {
    void beat.sound('kaideng');
    this.torch.active = false;
    this.feet.active = false;
    this.behindCurtain.active = true;
    void beat.play(this.thief, 'daixie', 'kulian');
    await beat.move(this.night, 0.3, { opacity: 0 });
    await beat.wait(0.6);
  }

  private async dropBowls(beat: Beat): Promise<void> {
    const { y } = this.bowls;
    this.bowls.y = y + 700;
    this.bowls.active = true;
    await beat.move(this.bowls, 0.6, { y }, { easing: 'bounceOut' });
    void beat.sound('wan');
  }
}
register({ Plorq_Level92 });
