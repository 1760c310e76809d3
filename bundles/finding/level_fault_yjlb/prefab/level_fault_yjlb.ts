/** A full tank, and nobody to pay for it: whatever stands about goes to the boss, the car first of all. */
import { Animation, Node, ref, register, Skeleton } from '#engine';
import { type Beat, closingSeconds, type Drop, type Rule, ScratchTool_Level41, sell, ToldLevel } from '#kit';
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

export class Plorq_Level41 extends ToldLevel {
  qiqiangSk = ref(Skeleton);
  daSaoSk = ref(Skeleton);
  xujiangSk = ref(Skeleton);
  waiMaiSk = ref(Skeleton);

  bankCard = ref(Node);
  watch = ref(Node);
  jadeBrocade = ref(Node);
  beiTai = ref(Node);
  rolling = ref(Animation);
  wrenchNode = ref(Node);

  mabuDrag = ref(Node);
  mabuAnim = ref(Animation);

  guaGuaLe = ref(Node);
  paper = ref(Node);
  scratchNode = ref(ScratchTool_Level41);

  private readonly bill = sell(things, { from: 100000, onFind: () => this.refresh() });

  override reachesHidden = false;
  override taps: Rule[] = [
    { on: 'boxClose', does: box => this.openToolbox(box) },
    { on: 'bg2', finds: FAKE_OIL },
    { on: 'bankCard', takes: CARD },
    { on: 'watch', takes: WATCH },
    { on: 'clothes', takes: SUIT, does: () => this.undress() },
    { on: 'jadeBrocade', once: true, says: lines.bieYoujing },
    { on: 'jadeBrocade', takes: PENDANT },
    { on: 'daSaoClothes', takes: MINK, does: () => this.bare() },
    { on: 'cheMen', takes: 8 },
    { on: ['front', 'rear'], takes: 7, whole: 'cheLun' },
    { on: 'yiZi_ZD', takes: 9 },
    { on: 'cheDing', takes: 6 },
    { on: 'guaGuaLeRect', once: true, says: lines.bieGua },
    { on: 'guaGuaLeRect', when: () => !this.bill.isFound(TICKET), does: () => this.openTicket() },
    { on: 'jiayoujiRect', once: true, says: lines.bieJiayouji },
    { on: 'jiayoujiRect', takes: 10 },
    { on: 'ADRect', takes: 11 },
    { on: 'waimaiRect', takes: 14, does: () => this.showThings('waiMaiSk') },
    { on: 'trashNode', once: true, says: lines.bieLaji },
    { on: 'trashNode', takes: 16 },
    { on: 'carAllNode', when: () => this.wrenchNode.active, says: lines.youbanshou },
  ];
  override swipes: Rule[] = [
    {
      on: ['beiTai', 'daSaoRect'],
      when: () => this.beiTai.active,
      does: (_, beat) => this.rollOut(beat),
      finds: SPARE,
    },
  ];
  override drops: Drop[] = [
    { prop: 'wrenchNode', on: 'carAllNode', does: car => this.takeApart(car) },
    { prop: 'mabuDrag', on: 'titleRect', does: (_sign, beat) => this.wipe(beat) },
  ];
  override reactions = {
    beiTai: lines.tuochulai,
    carAllNode: lines.banshou,
    tub: lines.chejia,
    titleRect: lines.hule,
    guaGuaLeRect: lines.guaguole,
    daSaoRect: lines.saozi,
    xujiangRect: lines.chouhua,
    wrenchNode: lines.youbanshou,
    mabuDrag: lines.hule,
  };

  protected override async tell(story: Beat): Promise<void> {
    this.qiqiangSk.follow('heldR', this.bankCard);
    this.qiqiangSk.follow('heldL', this.watch);
    this.daSaoSk.follow('heldL', this.jadeBrocade);
    this.scratchNode.init();
    this.guaGuaLe.on('touchend', ({ startLocation }) => {
      if (!this.isHit(this.paper, startLocation)) this.guaGuaLe.active = false;
    });
    this.beat(async beat => {
      await beat.say(lines.kaitou);
      this.speak(lines.guiju);
    });
    await story.turn(this.bill);
    this.ending(end => (this.bill.isPaid ? this.fillUp(end) : this.reckon(end)));
  }

  protected override figureOf(who: string): Skeleton {
    return { qiqiang: this.qiqiangSk, waimai: this.waiMaiSk }[who] ?? this.xujiangSk;
  }

  // ---- people

  private undress(): void {
    this.qiqiangSk.skin = 'shirt';
    this.showThings('watch');
  }

  /** The spare one is behind her. */
  private bare(): void {
    this.daSaoSk.skin = 'dress';
    this.showThings('beiTai');
  }

  private async rollOut(beat: Beat): Promise<void> {
    this.daSaoSk.play('daiji03', false);
    await beat.play(this.rolling, 'roll');
    this.beiTai.active = false;
  }

  /** They hold what they still have. */
  private refresh(): void {
    const [hasCard, hasWatch, hasPendant] = [CARD, WATCH, PENDANT].map(id => !this.bill.isFound(id));
    if (!this.bill.isFound(SUIT)) this.qiqiangSk.play(hasCard ? 'jingya' : 'jingya01');
    else if (hasWatch) this.qiqiangSk.play(hasCard ? 'doudong' : 'doudong02');
    else this.qiqiangSk.play(hasCard ? 'doudong01' : 'doudong03');
    if (this.bill.isFound(MINK)) this.daSaoSk.play(hasPendant ? 'daiji02' : 'daiji05');
    else this.daSaoSk.play(hasPendant ? 'daiji01' : 'daiji04');
  }

  // ---- the car and the sign

  private openToolbox(box: Node): void {
    box.active = false;
    void this.playEffect('gongjuxiang');
    this.showThings('boxOpen', 'wrenchNode');
  }

  private takeApart(car: Node): void {
    void this.playEffect('cheding');
    car.active = false;
    this.showThings('carDiNode');
    this.reactions.wrenchNode = lines.sanjia;
  }

  private async wipe(beat: Beat): Promise<void> {
    this.mabuDrag.active = false;
    this.mabuAnim.node.active = true;
    void beat.sound('ca');
    await beat.play(this.mabuAnim, 'mabuAnim');
    this.mabuAnim.node.active = false;
    this.showThings('bg2');
    this.reactions.titleRect = lines.renle;
  }

  // ---- the ticket

  private openTicket(): void {
    this.guaGuaLe.active = true;
    this.scratchNode.reset(this.scratchComplete, this);
  }

  scratchComplete(): void {
    this.bill.foresee(TICKET);
    this.beat(async beat => {
      void beat.sound('guaka');
      await beat.wait(0.5);
      this.guaGuaLe.active = false;
      this.xujiangSk.play('animation2');
      this.bill.find(TICKET, this.scratchNode.node);
    });
  }

  // ---- the end

  private async fillUp(end: Beat): Promise<void> {
    void end.sound('jiayou');
    this.speak(lines.wodeche);
    this.gameWin(closingSeconds);
  }

  /** He names more than one mistake, so that the next round does not fail at the other. */
  private async reckon(end: Beat): Promise<void> {
    const made = mistakes.filter(([id]) => this.bill.isFound(id));
    for (const [, why] of made.slice(0, NAMED_MISTAKES)) await end.say(why);
    this.gameLose();
  }
}
register({ Plorq_Level41 });
