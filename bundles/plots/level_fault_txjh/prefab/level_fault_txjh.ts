/** A hundred yuan have melted away, and the whole class was there. */
import { Node, ref, register } from '#engine';
import { type Beat, PlotLevel, type PlotScene, takePhoto } from '#kit';
import { lines } from '../lines.ts';

export class Plorq_Level68 extends PlotLevel {
  override levelCfg: Record<number, PlotScene> = {
    1: {
      plot: '毕业十年，老同学回教室聚会。',
      drag: ['nansheng', 'xiaocha', 'xiaomei', 'pangmei'],
      doubtfulPointMsg: ['班费不见了，只剩一根小木棍。', '照片褪了色：大家手里拿的是什么？'],
      innocent: {
        nansheng: '大雷一来，就热闹了。',
        xiaocha: '小茶的包真好看。',
        xiaomei: '当年管钱的是小美，她最着急。',
        pangmei: '阿圆捂着嘴，在偷笑？',
        board: '人都回家了，班费呢？',
        sunshine: '太阳真大，和那年夏天一样热。',
      },
      line: lines.maidongxi,
    },
    2: {
      plot: '当年是小美管班费，她回家翻旧箱子。',
      drag: ['xiaomei'],
      doubtfulPointMsg: [
        '100元全花了！买了什么，被粉色的东西糊住了。',
        '那一天，气温40度！',
        '旧校服上也有粉色，闻着甜甜的。',
        '班费一丢，小帅就跑了？去问问他！',
      ],
      innocent: {
        xiaomei: '小美自己也想不起来了。',
        trunk: '箱子里，只有小熊和旧课本。',
      },
    },
    3: {
      plot: '小美在街上找到了小帅，他在卖冰棍。',
      drag: ['xiaoshuai', 'xiaomei'],
      doubtfulPointMsg: [
        '十年老店？班费一丢，他就开店了！',
        '他是赛跑冠军。那天他跑去哪儿了？',
        '冰棍天天送给小茶？她也有份！',
      ],
      innocent: {
        xiaomei: '小美一定要问清楚。',
        xiaoshuai: '小帅有点心虚，冰棍倒很新鲜。',
        ices: '一根两块，十年没涨价！',
      },
      line: lines.duibuqi,
    },
    4: {
      plot: '小美去找小茶，小茶正在试衣服。',
      drag: ['xiaomei', 'xiaocha'],
      doubtfulPointMsg: [
        '吃冰棍大赛冠军，就是小茶！',
        '减肥十年？海报后面藏着冰棍！',
        '全班50根，6月8日……人人都有份！',
      ],
      innocent: {
        xiaomei: '小美盯着那堆衣服。',
        xiaocha: '小茶伸着手，想挡住什么？',
        mirror: '镜子里的小茶，偷偷咽了下口水。',
      },
      line: lines.yuanliang,
    },
    5: {
      plot: '第二天傍晚，大家又回到教室。',
      drag: ['nansheng', 'xiaomei', 'pangmei'],
      doubtfulPointMsg: [
        '五十个人，一人两块，正好一百！',
        '“同意，快跑！”是班长大雷签的字！',
        '“再来一根”！这根木棍她藏了十年。',
        '照片修好了：人人手里一根冰棍！',
        '小帅和小茶来了，还推着一车冰棍！',
      ],
      innocent: {
        nansheng: '大雷开始冒汗了。',
        xiaomei: '小美好像明白了。',
        pangmei: '阿圆手里举着什么？',
      },
      line: lines.renqile,
    },
  };
  override countCaption = '可疑点:';
  override placeSound = '';

  doubtfulPointLabel = ref(Node);
  bg4_yifu1 = ref(Node);
  bg4_yifu2 = ref(Node);
  flash = ref(Node);
  album = ref(Node);

  override initOne(): void {
    super.initOne();
    this.initClick(this.bg4_yifu1);
  }

  override init(): void {
    super.init();
    this.bg4_yifu1.active = true;
    this.bg4_yifu2.active = false;
  }

  override normalClick(): void {
    if (this.doubtfulPointLabel.active) this.moveClothes();
  }

  /** Under them is the last of the scene's doubtful points. */
  private moveClothes(): void {
    this.bg4_yifu1.active = false;
    this.bg4_yifu2.active = true;
    void this.playEffect('yifu');
  }

  protected override async lastWord(_id: number, beat: Beat): Promise<void> {
    if (this.sceneIndex < 5) return;
    await beat.say(lines.yiqichi);
    void beat.sound('kuaimen');
    void takePhoto(beat, this.flash, this.album);
    this.speak(lines.zailaiyigen);
  }
}
register({ Plorq_Level68 });
