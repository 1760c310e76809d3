/** He wants to be a hero, and takes care that there is somebody to save. */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, PlotLevel, type PlotScene, showHow, takePhoto } from '#kit';
import { lines } from '../lines.ts';

/** From his place on the jetty into the water beside it. */
const OVERBOARD = { x: -290, y: -200 };

export class Plorq_Level65 extends PlotLevel {
  override missSounds = true;
  override levelCfg: Record<number, PlotScene> = {
    1: {
      plot: '周末，阿哲约小满去公园荡秋千。',
      drag: ['boy', 'girl'],
      doubtfulPointMsg: ['秋千是用活结系的，线头在他手里！', '草丛里藏着床垫？他早知道有人会掉下来！'],
      innocent: {
        girl: '小满只想荡得高一点。',
        boy: '他笑什么？手里还拉着线。',
      },
      line: lines.qiuqian,
      sound: 'xiao',
    },
    2: {
      plot: '第二天晚上，两个人一起看电影。',
      drag: ['boy', 'girl'],
      doubtfulPointMsg: [
        '“救美计划”？原来他想当英雄！',
        '他怎么拄上拐杖了？从秋千上掉下来的是他！',
        '小满是游泳冠军，他却只顾着看电视。',
      ],
      innocent: {
        girl: '小满觉得这电影太假了。',
        boy: '阿哲看得可认真了。',
        film: '英雄救美？有人正在学！',
        popcorn: '爆米花还没人动过。',
      },
      line: lines.kandianshi,
    },
    3: {
      plot: '半夜，阿哲一个人溜进了船屋。',
      drag: ['boy'],
      doubtfulPointMsg: [
        '船上有个洞，塞子上又拴着红线！',
        '《三天学会游泳》？原来他自己还不会游！',
        '窗外有人在听！那个蝴蝶结……是小满！',
      ],
      innocent: {
        boy: '这么晚了，他在给谁打电话？',
        lifebuoy: '救生圈？怕是他自己要用。',
      },
      line: lines.fangxin,
    },
    4: {
      plot: '天亮了，他请小满上船看日出。',
      drag: ['boy', 'girl'],
      doubtfulPointMsg: [
        '塞子在他手里：船是他弄沉的！',
        '船刚沉，她就戴好了泳镜：她早知道了！',
        '来救人的，自己套着小鸭游泳圈？',
        '水深才0.8米，站起来就行。',
        '芦苇里有人拍照：英雄照都订好了！',
        '今天的救生员，就是小满！',
      ],
      innocent: {
        boy: '他站在岸上，一步也不动。',
        wader: '小满站得稳稳的，一点也不慌。',
      },
      line: lines.laole,
      drops: [{ prop: 'girl', on: 'chuan0', does: () => this.sink() }],
    },
  };
  override pointSound = 'zhengque';

  swing = ref(Node);
  chuan0 = ref(Node);
  chuan1 = ref(Node);
  goggles = ref(Node);
  hero = ref(Skeleton);
  swimRing = ref(Node);
  cork = ref(Node);
  overboard = ref(Node);
  rescue = ref(Node);
  flash = ref(Node);

  override init(): void {
    super.init();
    this.chuan0.active = true;
    this.chuan1.active = false;
    this.goggles.parent!.getComponent(Skeleton)!.follow('head', this.goggles);
    showHow(this, this.node.find('dragHandEndRoot/girl/girl')!, this.node.find('1/girl')!);
  }

  override reveal(place: Node): void {
    super.reveal(place);
    if (this.sceneIndex === 1 && place.name === 'girl') this.sitOnSwing(place);
  }

  /** It takes her along. */
  private sitOnSwing(place: Node): void {
    const figure = place.child('figure')!;
    this.swing.addChild(figure);
    figure.position = { x: place.x - this.swing.x, y: place.y - this.swing.y };
  }

  private sink(): void {
    this.chuan0.active = false;
    this.chuan1.active = true;
    void this.playEffect('luoshui');
  }

  protected override async lastWord(_id: number, beat: Beat): Promise<void> {
    if (this.sceneIndex < 4) return;
    await this.fallIn(beat);
    await this.beSaved(beat);
  }

  private async fallIn(beat: Beat): Promise<void> {
    const { node } = this.hero;
    this.cork.active = false;
    this.hero.play('luoshui');
    await beat.move(node, 0.3, { x: -110, y: 50 }, { easing: 'quadOut' });
    await beat.move(node, 0.4, OVERBOARD, { easing: 'quadIn' });
    node.active = false;
    this.overboard.active = true;
    void beat.sound('luoshui');
    // It floats; he does not.
    void beat.move(this.swimRing, 2.4, { x: -150, y: -130 }, { easing: 'quadOut' });
    await beat.say(lines.jiuming);
  }

  /** The photographer gets his picture, if not the one that was ordered. */
  private async beSaved(beat: Beat): Promise<void> {
    void beat.sound('kuaimen');
    void takePhoto(beat, this.flash, this.rescue);
    this.speak(lines.jieju);
  }
}
register({ Plorq_Level65 });
