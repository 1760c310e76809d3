/** He is ill, she sells the household, and the dealer has an eye for what is hers. */
import { Animation, Node, ref, register, Skeleton, tween } from '#engine';
import { type Beat, type Drop, NodeDragComNew, PricedLevel, type SpokenLine, type Taking } from '#kit';
import { lines, things } from '../lines.ts';

const ROBE = 1;
const BED = 5;
const BICYCLE = 7;
const PHOTO = 10;
const DEED = 13;
/** Without them a room is nothing but its walls. */
const furnishings = [2, 3, 4, BED, 6, 11, 12];

const FADE_SECONDS = 0.4;

export class jw_level_pjdjlw extends PricedLevel {
  override findItemCfg = things;
  override needMoney = 5000;
  override findRules = { goal: 11, missCosts: true };

  xmq_ani = ref(Skeleton);
  dl_ani = ref(Skeleton);
  /** She stands, or poses on the bicycle. */
  jl_chushi = ref(Skeleton);
  jl_mt = ref(Skeleton);

  sbdz = ref(NodeDragComNew);
  xiangji = ref(NodeDragComNew);
  guimen_kai = ref(Node);
  diqi = ref(Animation);
  flash = ref(Animation);

  /** He, his pillow and his quilt. */
  lying = ref(Node);
  quilt = ref(Node);
  /** Where he lies once the bed is gone. */
  dl_pos = ref(Node);
  caoxi = ref(Node);
  /** What is left when the walls are sold, too. */
  bg2 = ref(Node);

  override takings: Taking[] = [
    { thing: 'sbdz', id: 2 },
    { thing: 'msjp', id: 3 },
    { thing: 'yao', id: 4 },
    { thing: 'chuang', id: BED, does: () => this.layOnMat() },
    { thing: 'diaoshan', id: 6 },
    { thing: 'danche', id: BICYCLE, when: () => this.isPosing, does: () => this.pose(false) },
    { thing: 'danche', at: 'jl_mt', id: BICYCLE, does: () => this.pose(false) },
    { thing: 'siwa', id: 8 },
    { thing: 'xizaoshui', id: 9 },
    { thing: 'jiankong', id: 11 },
    { thing: 'bbzh', id: 12 },
    { thing: 'diqi', id: DEED, does: () => this.sellWalls() },
    { thing: 'jl_chushi', id: ROBE, stays: true, does: () => this.takeOffRobe() },
    { thing: 'guimen', does: () => this.openCabinet() },
  ];

  override drops: Drop[] = [
    { prop: 'xiangji', on: 'jl_chushi', when: () => !this.isPosing, does: (_, beat) => this.takePhoto(beat) },
    { prop: 'xiangji', on: 'jl_mt', when: () => this.isPosing, says: lines.xiache },
    { prop: 'jl_chushi', on: 'danche', when: () => !this.itemIsFindById(BICYCLE), does: () => this.pose(true) },
    { prop: 'sbdz', on: 'dl_ani_box', does: (_, beat) => this.handLoad(beat) },
  ];

  override reactions = {
    danche: lines.poche,
    xiangji: lines.xiangpian,
    jl_chushi: lines.zuozuo,
    dl_ani_box: lines.toulan,
    xmq_ani: lines.kuaina,
    guimen_kai: lines.chongzhu,
    rack: lines.chongzhu,
    stool: lines.chongzhu,
    window: lines.chuanghu,
  };

  override initOne(): void {
    super.initOne();
    for (const drag of [this.sbdz, this.xiangji, this.jl_chushi.getComponent(NodeDragComNew)!]) drag.init();
  }

  override init(): void {
    super.init();
    this.open(lines.kaitou, lines.shouhuo);
  }

  protected override figureOf(who: string): Skeleton {
    return { jl_qp: this.jl_chushi, mt_qp: this.jl_mt, dl_qp: this.dl_ani }[who] ?? this.xmq_ani;
  }

  // ---- she

  private get isPosing(): boolean {
    return this.jl_mt.node.active;
  }

  private pose(isPosing: boolean): void {
    this.jl_mt.node.active = isPosing;
    this.jl_chushi.node.active = !isPosing;
  }

  /** From where she is. */
  override speak(line: SpokenLine): number {
    return super.speak(this.isPosing && line.who === 'jl_qp' ? { ...line, who: 'mt_qp' } : line);
  }

  private takeOffRobe(): void {
    this.jl_chushi.skin = '';
  }

  private openCabinet(): void {
    void this.playEffect('guimen');
    this.guimen_kai.active = true;
    this.xiangji.node.active = true;
  }

  private async takePhoto(beat: Beat): Promise<void> {
    this.xiangji.node.active = false;
    void beat.sound('paizhao');
    void beat.play(this.flash, 'flash');
    await beat.play(this.jl_chushi, 'paizhao', 'idle');
    this.find(PHOTO, this.jl_chushi.node);
  }

  // ---- he

  private async handLoad(beat: Beat): Promise<void> {
    await beat.say(lines.tiaobudong);
    await beat.say(lines.wolai);
  }

  private layOnMat(): void {
    this.caoxi.active = true;
    this.lying.position = this.dl_pos.position;
  }

  // ---- the walls

  /** By this thing, the last but the walls. */
  private isStrippedBy(id: number): boolean {
    return furnishings.includes(id) && furnishings.every(id => this.itemIsFindById(id));
  }

  private isPaidBy(id: number): boolean {
    return this.currMoney <= 0 && this.currMoney + things[id]!.price > 0;
  }

  protected override saidAbout(id: number): SpokenLine[] {
    const says = super.saidAbout(id);
    if (this.findCount >= this.goal) return says;
    return [...says, ...(this.isPaidBy(id) ? [lines.goule] : []), ...(this.isStrippedBy(id) ? [lines.sibi] : [])];
  }

  protected override onArrival(id: number): void {
    if (this.isStrippedBy(id)) this.showDeed();
    super.onArrival(id);
  }

  private showDeed(): void {
    void this.playEffect('diqi');
    this.diqi.node.active = true;
    this.diqi.play('out');
  }

  private sellWalls(): void {
    this.bg2.active = true;
    this.bg2.opacity = 0;
    tween(this.bg2).to(FADE_SECONDS, { opacity: 255 }).start();
  }

  // ---- the end

  protected override isPaid(): boolean {
    return true;
  }

  protected override won(): void {
    this.ending(async beat => {
      if (this.currMoney > 0) await this.payRest(beat);
      await beat.say(lines.shoushu);
      await this.jumpUp(beat);
      await beat.say(lines.haole);
      await beat.say(lines.tuihuo);
      await beat.say(lines.butui);
      super.won();
    });
  }

  /** He has taken a liking to the customers. */
  private async payRest(beat: Beat): Promise<void> {
    this.moneyLbl.playAnim(0, 1);
    await beat.say(lines.woguanle);
  }

  /** At the word "operation" he is as fit as a fiddle. */
  private async jumpUp(beat: Beat): Promise<void> {
    this.quilt.active = false;
    this.dl_ani.play('zhan');
    await beat.move(this.dl_ani.node, 0.3, { x: -140, y: -130 }, { easing: 'backOut' });
  }
}
register({ jw_level_pjdjlw });
