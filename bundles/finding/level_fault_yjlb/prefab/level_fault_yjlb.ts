/** A full tank, and nobody to pay for it: whatever stands about goes to the boss, the car first of all. */
import { Animation, Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  NodeDragComNew,
  PricedLevel,
  pricedRules,
  ScratchTool_Level41,
  type Taking,
  ToucheDirectionExtension,
} from '#kit';
import { lines, mistakes, things } from '../lines.ts';

const CARD = 1;
const SUIT = 2;
const SPARE = 3;
const PENDANT = 4;
const MINK = 5;
const TICKET = 12;
const FAKE_OIL = 13;
const WATCH = 15;

const NAMED_MISTAKES = 2;

export class Plorq_Level41 extends PricedLevel {
  override findItemCfg = things;
  override needMoney = 100000;
  override findRules = { ...pricedRules, missCosts: true };

  qiqiangSk = ref(Skeleton);
  daSaoSk = ref(Skeleton);
  xujiangSk = ref(Skeleton);
  waiMaiSk = ref(Skeleton);

  bankCard = ref(Node);
  watch = ref(Node);
  jadeBrocade = ref(Node);
  /** Behind her, once her mink is gone. */
  beiTai = ref(ToucheDirectionExtension);
  rolling = ref(Animation);

  boxOpen = ref(Node);
  wrenchNode = ref(Node);
  carAllNode = ref(Node);
  carDiNode = ref(Node);

  /** What the sign says once it is clean. */
  bg2 = ref(Node);
  mabuDrag = ref(Node);
  mabuAnim = ref(Animation);

  guaGuaLe = ref(Node);
  paper = ref(Node);
  scratchNode = ref(ScratchTool_Level41);

  override takings: Taking[] = [
    { thing: 'boxClose', does: () => this.openToolbox() },
    { thing: 'bg2', id: FAKE_OIL, stays: true },
    { thing: 'bankCard', id: CARD },
    { thing: 'watch', id: WATCH },
    { thing: 'clothes', id: SUIT, does: () => this.undress() },
    { thing: 'jadeBrocade', id: PENDANT },
    { thing: 'daSaoClothes', id: MINK, does: () => this.bare() },
    { thing: 'cheMen', id: 8 },
    { thing: 'cheLun', at: 'front', id: 7 },
    { thing: 'cheLun', at: 'rear', id: 7 },
    { thing: 'yiZi_ZD', id: 9 },
    { thing: 'cheDing', id: 6 },
    {
      thing: 'guaGuaLeRect',
      stays: true,
      when: () => !this.itemIsFindById(TICKET),
      warning: lines.bieGua,
      does: () => this.openTicket(),
    },
    { thing: 'jiayoujiRect', id: 10 },
    { thing: 'ADRect', id: 11 },
    { thing: 'waimaiRect', id: 14, does: () => this.callRider() },
    { thing: 'trashNode', id: 16 },
    {
      thing: 'carAllNode',
      stays: true,
      when: () => this.wrenchNode.active,
      does: () => void this.speak(lines.youbanshou),
    },
  ];

  override drops: Drop[] = [
    { prop: 'wrenchNode', on: 'carAllNode', when: () => this.carAllNode.active, does: () => this.takeApart() },
    { prop: 'mabuDrag', on: 'titleRect', does: () => this.wipe() },
  ];

  override reactions = {
    carAllNode: lines.banshou,
    tub: lines.chejia,
    titleRect: lines.hule,
    xujiangRect: lines.chouhua,
    wrenchNode: lines.youbanshou,
    mabuDrag: lines.hule,
  };

  // ---- the start

  override initOne(): void {
    super.initOne();
    for (const tool of [this.wrenchNode, this.mabuDrag]) tool.getComponent(NodeDragComNew)!.init();
    this.beiTai.init();
    this.scratchNode.init();
    this.guaGuaLe.on('touchend', ({ startLocation }) => {
      if (!this.isHit(this.paper, startLocation)) this.guaGuaLe.active = false;
    });
  }

  override init(): void {
    super.init();
    this.qiqiangSk.follow('heldR', this.bankCard);
    this.qiqiangSk.follow('heldL', this.watch);
    this.daSaoSk.follow('heldL', this.jadeBrocade);
    this.playBGM();
    this.beat(async beat => {
      await beat.say(lines.kaitou);
      this.speak(lines.guiju);
    });
  }

  protected override figureOf(who: string): Skeleton {
    return { qiqiang: this.qiqiangSk, waimai: this.waiMaiSk }[who] ?? this.xujiangSk;
  }

  // ---- people

  private undress(): void {
    this.qiqiangSk.skin = 'shirt';
    this.watch.active = true;
  }

  private bare(): void {
    this.daSaoSk.skin = 'dress';
    this.beiTai.node.active = true;
  }

  private callRider(): void {
    this.waiMaiSk.node.active = true;
  }

  protected override onFind(id: number): void {
    super.onFind(id);
    this.refreshQiQiangAnim();
    this.refreshDaSaoAnim();
  }

  /** He holds what he still has. */
  private refreshQiQiangAnim(): void {
    const [hasCard, hasWatch] = [!this.itemIsFindById(CARD), !this.itemIsFindById(WATCH)];
    if (!this.itemIsFindById(SUIT)) this.qiqiangSk.play(hasCard ? 'jingya' : 'jingya01');
    else if (hasWatch) this.qiqiangSk.play(hasCard ? 'doudong' : 'doudong02');
    else this.qiqiangSk.play(hasCard ? 'doudong01' : 'doudong03');
  }

  private refreshDaSaoAnim(): void {
    const hasPendant = !this.itemIsFindById(PENDANT);
    if (this.itemIsFindById(MINK)) this.daSaoSk.play(hasPendant ? 'daiji02' : 'daiji05');
    else this.daSaoSk.play(hasPendant ? 'daiji01' : 'daiji04');
  }

  /** He does not come for a tap. */
  coaxSpare(): void {
    this.speak(lines.tuochulai);
  }

  /** The spare one was swiped out from behind her, whichever way. */
  touchDaSao(): void {
    if (this.itemIsFindById(SPARE)) return;
    this.daSaoSk.play('daiji03', false);
    this.beat(async beat => {
      await beat.play(this.rolling, 'roll');
      this.beiTai.node.active = false;
      this.find(SPARE, this.beiTai.node);
    });
  }

  // ---- the car and the sign

  private openToolbox(): void {
    void this.playEffect('gongjuxiang');
    this.boxOpen.active = true;
    this.wrenchNode.active = true;
  }

  private takeApart(): void {
    void this.playEffect('cheding');
    this.carAllNode.active = false;
    this.carDiNode.active = true;
  }

  private wipe(): void {
    this.mabuDrag.active = false;
    this.mabuAnim.node.active = true;
    this.beat(async beat => {
      void beat.sound('ca');
      await beat.play(this.mabuAnim, 'mabuAnim');
      this.mabuAnim.node.active = false;
      this.bg2.active = true;
    });
  }

  // ---- the ticket

  private openTicket(): void {
    this.guaGuaLe.active = true;
    this.scratchNode.reset(this.scratchComplete, this);
  }

  scratchComplete(): void {
    this.beat(async beat => {
      void beat.sound('guaka');
      await beat.wait(0.8);
      this.guaGuaLe.active = false;
      this.xujiangSk.play('animation2');
      this.find(TICKET, this.scratchNode.node);
    });
  }

  // ---- the end

  protected override won(): void {
    this.ending(async beat => {
      void beat.sound('jiayou');
      await beat.say(lines.liangqing);
      await this.missCar(beat);
      super.won();
    });
  }

  private async missCar(beat: Beat): Promise<void> {
    await beat.play(this.qiqiangSk, 'yun', 'doudong03');
    await beat.say(lines.wodeche);
  }

  /** He names more than one mistake, so that the next round does not fail at the other. */
  protected override lost(): void {
    const made = mistakes.filter(([id]) => this.itemIsFindById(id));
    this.ending(async beat => {
      for (const [, why] of made.slice(0, NAMED_MISTAKES)) await beat.say(why);
      super.lost();
    });
  }
}
register({ Plorq_Level41 });
