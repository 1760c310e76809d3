/** A stranger in a winter coat offers her a job. It is summer, and mother is not surprised. */
import { Node, ref, register, Skeleton, tween } from '#engine';
import { type Beat, PlotLevel, type PlotScene, placing, type SpokenLine, ToucheDirection } from '#kit';
import { lines } from '../lines.ts';

/** The hint about them. */
const FLOWERS = 4;

export class Plorq_Level88 extends PlotLevel {
  override levelCfg: Record<number, PlotScene> = {
    1: {
      plot: '毕业那天，一个陌生人来找妹妹。',
      drag: ['jiejie', 'meimei', 'nanzhu'],
      tips: { jiejie: 1, nanzhu: 2, meimei: 3, 4: 5, 3: 6, 2: 7, 1: 8 },
      line: lines.wm2_0,
      doubtfulPointMsg: {
        1: '三十八度的天，他穿着羽绒服！',
        2: '箱子里跑出来一串三个脚趾的脚印！',
        3: '他的饭盒包着花布……我家也有一块！',
        4: { closeUp: 'ui_show_biyezheng', thought: '妹妹会说企鹅话。谁会要她呢？' },
      },
      innocent: { jiejie: '姐姐觉得这个人很可疑。', meimei: '妹妹脸红了。', sign: '今天热得要命。' },
    },
    2: {
      plot: '当天晚上，全家帮妹妹收拾行李。',
      drag: ['jiejie', 'mom', 'meimei'],
      tips: { jiejie: 9, mom: 10, meimei: 11, 5: 12, 7: 13, 6: 14, 8: 15, 9: 16 },
      doubtfulPointMsg: {
        5: '地球仪的最下面，贴着创可贴？',
        6: { closeUp: 'ui_show_offer', thought: '工作地点，刚好洒上了汤？！' },
        7: '秋裤两条，一大一小。去的不是一个人吗？',
        8: '妈妈对着冰箱吹冷风，还掐着秒表！',
        9: { closeUp: 'ui_show_phone', thought: '妈妈和那个人，早就认识？！' },
      },
      innocent: {
        jiejie: '姐姐越想越不对劲。',
        meimei: '妹妹只想着新工作。',
        night: '窗外三十八度，厨房里像冬天。',
      },
    },
    3: {
      plot: '姐妹俩不放心，去公司看了看。',
      drag: ['meimei', 'jiejie', 'nanzhu1'],
      tips: { jiejie: 17, meimei: 18, nanzhu: 19, 10: 20, 11: 20, 13: 21, 12: 22, 14: 23 },
      drops: [{ prop: 'nanzhu1', on: 'nanzhu' }],
      doubtfulPointMsg: {
        10: { with: 11, thought: '同一扇门，两块牌子：到底卖鱼还是上班？' },
        11: { with: 10, thought: '同一扇门，两块牌子：到底卖鱼还是上班？' },
        12: { closeUp: 'ui_show_zhitiao', thought: '神秘阿姨？这字有点眼熟……' },
        13: { closeUp: 'ui_show_phone2', thought: '天没亮就打了二十三个电话！谁这么急？' },
        14: { closeUp: 'ui_show_Tv', thought: '公司是真的！可大厨是谁？' },
      },
      innocent: {
        meimei: '妹妹在找她的办公桌。',
        jiejie: '姐姐连鱼都要查一查。',
        nanzhu: '他擦着汗：这里还不够冷。',
        door: '门把手上结了一层霜。',
        noodles: '面条冻住了，筷子拔不出来。',
      },
    },
    4: {
      plot: '出发那天傍晚，妈妈没来送行。',
      drag: ['meimei', 'jiejie', 'nanzhu2'],
      tips: { jiejie: 24, meimei: 25, nanzhu: 26, 15: 27, 18: 28, 17: 29, 19: 30, 16: 31 },
      drops: [{ prop: 'nanzhu2', on: 'nanzhu' }],
      doubtfulPointMsg: {
        15: { says: lines.wm1_0, thought: '妈妈天没亮就拎着锅出门了。' },
        16: '面粉桶里，长出了一排卷发筒？',
        17: { says: lines.man1 },
        18: { says: lines.wm2_1 },
        19: '船员名单上，大厨只画了一只饺子！',
      },
      innocent: {
        meimei: '妹妹一直朝岸上挥手。',
        nanzhu: '他在数人头，好像多了一个。',
        hull: '南风号，一直往南开，开到没有南边。',
      },
    },
  };
  override placeSound = 'place';
  override pointSound = 'right';

  /** She, in the first picture. */
  graduate = ref(Skeleton);
  clickBaogao = ref(ToucheDirection);
  zhiTiao_01 = ref(Node);

  override initOne(): void {
    super.initOne();
    this.clickBaogao.init();
  }

  /** His flowers look like a proposal until he speaks. */
  protected override async open(line: SpokenLine, story: Beat): Promise<void> {
    this.targetLabel.say('他突然跪了下来！这束花，该给谁？');
    const flowers = [
      { piece: 'xianhua', on: 'meimei' },
      { piece: 'xianhua', on: 'jiejie', when: () => false, early: lines.bushou },
      { piece: 'xianhua', on: 'nanzhu', when: () => false, early: lines.ziji },
    ];
    await story.turn(placing(flowers, { sound: this.placeSound }));
    this.removeTip(FLOWERS);
    this.targetLabel.hide();
    this.graduate.play('baohua');
    this.aside(async beat => {
      await beat.say(line);
      this.graduate.play('lengzhu');
      await beat.say(lines.man0);
    });
  }

  /** The letter is pulled out of its slot. */
  baogaoMoveDir(): void {
    this.clickBaogao.node.active = false;
    tween(this.zhiTiao_01)
      .to(0.25, { y: this.zhiTiao_01.y - 96 }, { easing: 'backOut' })
      .start();
  }

  /** Whoever only taps it hears how it comes out. */
  tapLetter(): void {
    if (this.scene.find('nanzhu/figure')!.active) this.speak(lines.xin);
  }

  protected override async lastWord(_id: number, beat: Beat): Promise<void> {
    if (this.sceneIndex === 2) {
      await beat.say(lines.wm3_0);
      await beat.say(lines.wm3_1);
    }
    if (this.sceneIndex === 4) await this.arrive(beat);
  }

  private async arrive(beat: Beat): Promise<void> {
    await beat.say(lines.man2);
    await beat.hear('close');
    await this.changeScene(beat, '5', { caption: '三个月后，南极' });
    await beat.wait(0.6);
    await beat.say(lines.wm2_2);
    await beat.say(lines.man3);
    await beat.say(lines.mama);
  }
}
register({ Plorq_Level88 });
