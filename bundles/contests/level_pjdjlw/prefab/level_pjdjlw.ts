/** He is ill, she sells the household, and the dealer has an eye for what is hers. */
import { Animation, Node, ref, register, Skeleton } from '#engine';
import { type Beat, type Drop, NumScrollEffect, type Rule, type SpokenLine, sell, ToldLevel } from '#kit';
import { lines, things } from '../lines.ts';

const ROBE = 1;
const BED = 5;
const BICYCLE = 7;
const PHOTO = 10;
const DEED = 13;
/** Without them a room is nothing but its walls. */
const furnishings = [2, 3, 4, BED, 6, 11, 12];

const FADE_SECONDS = 0.4;

export class jw_level_pjdjlw extends ToldLevel {
  xmq_ani = ref(Skeleton);
  dl_ani = ref(Skeleton);
  /** She stands, or poses on the bicycle. */
  jl_chushi = ref(Skeleton);
  jl_mt = ref(Skeleton);

  xiangji = ref(Node);
  diqi = ref(Animation);
  flash = ref(Animation);
  moneyLbl = ref(NumScrollEffect);

  /** He, his pillow and his quilt. */
  lying = ref(Node);
  quilt = ref(Node);
  /** Where he lies once the bed is gone. */
  dl_pos = ref(Node);

  private readonly debt = sell(things, {
    from: 5000,
    goal: 11,
    severalAtOnce: true,
    opening: [lines.kaitou, lines.shouhuo],
    before: async () => this.showDeed(),
    after: (_, beat) => this.sumUp(beat),
  });
  private readonly told = new Set<SpokenLine>();

  override reachesHidden = false;
  override taps: Rule[] = [
    { on: 'sbdz', takes: 2 },
    { on: 'msjp', takes: 3 },
    { on: 'yao', takes: 4 },
    { on: 'chuang', takes: BED, does: () => this.layOnMat() },
    { on: 'diaoshan', takes: 6 },
    { on: 'danche', takes: BICYCLE, when: () => this.isPosing, does: () => this.pose(false) },
    { on: 'jl_mt', takes: BICYCLE, whole: 'danche', does: () => this.pose(false) },
    { on: 'siwa', takes: 8 },
    { on: 'xizaoshui', takes: 9 },
    { on: 'jiankong', takes: 11 },
    { on: 'bbzh', takes: 12 },
    // What is left when the walls are sold, too.
    { on: 'diqi', takes: DEED, does: () => void this.aside(beat => this.fadeIn(beat, FADE_SECONDS, 'bg2')) },
    { on: 'jl_chushi', does: () => this.takeOffRobe(), finds: ROBE },
    { on: 'guimen', does: cabinet => this.openCabinet(cabinet) },
  ];
  override drops: Drop[] = [
    { prop: 'xiangji', on: 'jl_chushi', does: (_, beat) => this.takePhoto(beat), finds: PHOTO },
    { prop: 'xiangji', on: 'jl_mt', says: lines.xiache },
    { prop: 'jl_chushi', on: 'danche', does: () => this.pose(true) },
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

  protected override async tell(story: Beat): Promise<void> {
    await story.turn(this.debt);
    this.ending(async end => {
      if (!this.debt.isFound(DEED)) await this.sellWalls(end);
      if (this.debt.amount > 0) await this.payRest(end);
      await end.say(lines.shoushu);
      this.jumpUp(end);
      this.speak(lines.haole);
      this.gameWin(2.2);
    });
  }

  /** Whatever comes in for it, he gets well. */
  override wins(): boolean {
    return true;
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

  private openCabinet(cabinet: Node): void {
    cabinet.active = false;
    void this.playEffect('guimen');
    this.showThings('guimen_kai', 'xiangji');
  }

  private async takePhoto(beat: Beat): Promise<void> {
    this.xiangji.active = false;
    void beat.sound('paizhao');
    void beat.play(this.flash, 'flash');
    await beat.play(this.jl_chushi, 'paizhao', 'idle');
  }

  // ---- he

  private async handLoad(beat: Beat): Promise<void> {
    await beat.say(lines.tiaobudong);
    await beat.say(lines.wolai);
  }

  private layOnMat(): void {
    this.showThings('caoxi');
    this.lying.position = this.dl_pos.position;
  }

  // ---- what it comes to

  /** Nothing is left but the walls. */
  private get isStripped(): boolean {
    return furnishings.every(id => this.debt.isFound(id)) && !this.debt.isFound(DEED);
  }

  private showDeed(): void {
    if (!this.isStripped || this.diqi.node.active) return;
    void this.playEffect('diqi');
    this.diqi.node.active = true;
    this.diqi.play('out');
  }

  private async sumUp(beat: Beat): Promise<void> {
    if (this.debt.isComplete) return;
    if (this.debt.isPaid) await this.tellOnce(lines.goule, beat);
    if (this.isStripped) await this.tellOnce(lines.sibi, beat);
  }

  private async tellOnce(line: SpokenLine, beat: Beat): Promise<void> {
    if (this.told.has(line)) return;
    this.told.add(line);
    await beat.say(line);
  }

  // ---- the end

  /** The house goes last, also when enough has been sold without it. */
  private async sellWalls(end: Beat): Promise<void> {
    this.diqi.node.active = false;
    void this.fadeIn(end, FADE_SECONDS, 'bg2');
    await end.say(lines.sibi);
  }

  /** He has taken a liking to the customers. */
  private async payRest(end: Beat): Promise<void> {
    this.moneyLbl.playAnim(0, 1);
    await end.say(lines.woguanle);
  }

  /** At the word "operation" he is as fit as a fiddle. */
  private jumpUp(end: Beat): void {
    this.quilt.active = false;
    this.dl_ani.play('zhan');
    void end.move(this.dl_ani.node, 0.3, { x: -140, y: -130 }, { easing: 'backOut' });
  }
}
register({ jw_level_pjdjlw });
