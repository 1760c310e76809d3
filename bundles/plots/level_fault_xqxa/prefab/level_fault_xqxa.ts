/** She expects a child, or says so. Of four cushions that belong together, one is missing. */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, PlotLevel, type PlotScene, SceneLight, type SpokenLine } from '#kit';
import { lines } from '../lines.ts';

export class Plorq_Level95 extends PlotLevel {
  override levelCfg: Record<number, PlotScene> = {
    1: {
      plot: '周末聚餐，弟媳说她怀孕了。',
      drag: ['大嫂', '弟媳'],
      doubtfulPointMsg: ['“相亲相”……“爱”去哪儿了？', '小猫追着白羽毛玩。家里又没养鸡！'],
      innocent: {
        大嫂: '大嫂端着全家的碗，乐呵呵的。',
        弟媳: '弟媳两手捧着肚子，一刻也不敢松。',
        plums: '弟媳的酸梅，满满一罐。',
      },
      line: lines.dh1_1,
    },
    2: {
      plot: '晚上，小两口回到家，关紧了门。',
      drag: ['弟媳', '弟弟'],
      doubtfulPointMsg: [
        '肚子……挂在衣架上？！',
        '“大肚计划”：三月小，六月中，九月大！',
        '大嫂炖的孕妇汤，弟弟喝了个精光！',
      ],
      innocent: {
        弟媳: '不用洗碗，弟媳浑身轻松。',
        弟弟: '弟弟的肚子，倒是真的。',
        plums: '酸梅少了小半罐。她真爱吃这个？',
      },
      line: lines.dh2_1,
    },
    3: {
      plot: '大嫂不放心，陪弟媳去医院检查。',
      drag: ['弟媳', '大嫂'],
      doubtfulPointMsg: [
        '产科在那边，她进的是牙科！',
        'B超单是蜡笔画的，宝宝还戴墨镜！',
        '一路走，一路掉羽毛！',
        '大嫂包里有针线，还有羽毛：她也起疑了？',
      ],
      innocent: {
        弟媳: '弟媳的肚子有点方……看看地上！',
        大嫂: '大嫂看得好认真。她在看什么？',
      },
      line: lines.dh3_1,
    },
    4: {
      plot: '又到聚餐，小侄子想抱抱宝宝。',
      drag: ['弟媳', '大嫂', '小孩'],
      doubtfulPointMsg: [
        '线头在他手里，再拉就开了！',
        '纸条是大嫂写的：她早就知道了！',
        '酸梅全吃光了！肚子是假的，嘴馋是真的？',
      ],
      innocent: {
        弟媳: '弟媳不敢动。谁拉着她？',
        大嫂: '大嫂在等，等谁先开口。',
        小孩: '他只是想看看宝宝。看他的手！',
      },
      line: lines.dh4_1,
    },
  };
  override placeSound = 'place';
  override pointSound = 'right';

  faker = ref(Skeleton);
  child = ref(Skeleton);
  light = ref(SceneLight);
  thread = ref(Node);
  love = ref(Node);
  gap = ref(Node);
  feathers = ref(Node);

  /** Nobody looks about before it is said. */
  protected override open(line: SpokenLine, beat: Beat): Promise<void> {
    return beat.say(line);
  }

  protected override changeScene(story: Beat, name: string): Promise<void> {
    return super.changeScene(story, name, { seconds: [0, 0, 0.3] });
  }

  protected override async lastWord(_id: number, beat: Beat): Promise<void> {
    if (this.sceneIndex < 4) return;
    await Promise.all([beat.say(lines.zhaodao), this.burst(beat)]);
    this.speak(lines.zhende);
  }

  /** The fourth cushion comes home. */
  private async burst(beat: Beat): Promise<void> {
    const { faker, feathers, love, gap } = this;
    void beat.sound('kaixian');
    this.thread.active = false;
    faker.skin = '';
    void beat.play(faker, 'baokai', 'fangsong');
    this.child.play('huanhu');
    love.active = true;
    feathers.active = true;
    feathers.scale = 0.2;
    void beat.move(feathers, 0.5, { scale: 1.2 }, { easing: 'quadOut' });
    void this.light.turn('ceiling');
    await beat.move(love, 0.45, { y: love.y + 190, scale: 1.5, angle: 200 }, { easing: 'quadOut' });
    void beat.move(feathers, 3, { y: feathers.y - 260, opacity: 0 });
    await beat.move(love, 0.5, { ...gap.position, scale: 1.12, angle: 360 }, { easing: 'quadIn' });
    void beat.sound('guiwei');
  }
}
register({ Plorq_Level95 });
