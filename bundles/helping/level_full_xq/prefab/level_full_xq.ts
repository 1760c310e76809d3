/**
 * A railway bridge is built in ten steps. Whatever fits is built, in any order. Whether the bridge holds shows when the train
 * comes.
 */
import { Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  BuildingLevel,
  closingSeconds,
  type Drop,
  type Piece,
  type Rule,
  type SpokenLine,
  useTool,
} from '#kit';
import { lines, mistakes } from '../lines.ts';
import { beside, seen, steps } from '../steps.ts';

export class BridgeSite extends BuildingLevel {
  /** The plan does not tell of the signal. */
  missing = ref(Node);
  qiao = ref(Node);
  welds = ref(Node);
  joints = ref(Node);
  HuoXing = ref(Node);
  splash = ref(Node);
  limeHeap = ref(Skeleton);
  sandHeap = ref(Node);
  chanziAnim = ref(Node);
  sk_eyu = ref(Skeleton);
  caidai = ref(Skeleton);
  huoche = ref(Skeleton);
  lightsOut = ref(Node);

  private readonly pieces: Piece[] = [
    {
      piece: 'jiancai',
      on: 'commonSize',
      as: 'ribbon',
      when: () => this.did('rails') && this.did('gravel', 'sandOnBridge'),
      early: lines.jiancai,
      sound: 'ad_11',
    },
    { piece: 'shouji', on: 'ren', as: 'phone', when: () => !this.planned.length, sound: '', says: lines.ad_0 },
    { piece: 'shouji', on: 'ren', as: 'phone', sound: '', says: lines.wanle },
    {
      piece: 'jiandao',
      on: 'commonSize',
      as: 'cut',
      after: ['ribbon'],
      early: lines.caidai,
      sound: 'jiandao',
      ends: true,
    },
    { piece: 'deng', on: 'hld', as: 'lamp', sound: 'ad_10' },
    { piece: 'tiegui', on: 'tieGui', as: 'rails', after: ['sleepers'], early: lines.zhenmu, sound: 'ad_9' },
    { piece: 'zhenmu', on: 'zhenMu', as: 'sleepers', when: () => this.hasDeck, early: lines.qiaomian, sound: 'ad_8' },
    {
      piece: 'dianjiqiang',
      on: 'commonSize',
      as: 'weld',
      uses: 2,
      when: () => this.isArmed,
      early: lines.hanshenme,
      sound: 'ad_2',
      does: (_, beat) => this.weld(beat),
    },
    {
      piece: 'suishi',
      on: 'suiShi',
      as: 'gravel',
      when: () => this.hasDeck && !this.did('sandOnBridge'),
      early: () => (this.hasDeck ? lines.yishazi : lines.qiaomian),
      sound: 'ad_7',
    },
    { piece: 'shihui', on: 'commonSizeShazi', as: 'lime', when: () => !this.did('sandOnBridge'), sound: 'ad_4' },
    { piece: 'shihui', on: 'commonSize', as: 'limeOnBridge', after: ['steel'], sound: 'ad_4' },
    {
      piece: 'chanzi',
      on: 'commonSizeShazi',
      as: 'mixed',
      when: () => this.did('lime') && this.did('sand'),
      early: lines.bange,
      makes: 'shuini',
      sound: 'ad_6',
      does: (trough, beat) => this.mix(trough, beat),
    },
    { piece: 'chanzi', on: 'sk_eyu', as: '', uses: Number.POSITIVE_INFINITY, sound: 'ad_5', says: lines.aiyo },
    { piece: 'shazi', on: 'commonSizeShazi', as: 'sand', sound: 'ad_3' },
    { piece: 'shazi', on: 'commonSize', as: 'sandOnBridge', when: () => this.hasDeck, sound: 'ad_3' },
    { piece: 'shuini', on: 'shiTouQiao', as: 'cement', sound: 'ad_16' },
    { piece: 'gangjin', on: 'gangJin', as: 'steel', sound: 'ad_1' },
  ];

  protected override readonly order = steps;
  protected override readonly building = this.byPlan(this.pieces);
  override seen = seen;
  override beside = beside;

  override misfits: Record<string, SpokenLine> = {
    shouji: lines.dianhua,
    shihui: lines.mucao,
    shazi: lines.mucao,
    chanzi: lines.mucao,
    deng: lines.zhuangdeng,
  };

  /** Whatever else is held out to somebody has an answer. What spoils the bridge is not sent there. */
  override drops: Drop[] = this.pieces.flatMap(({ piece }) => [
    { prop: piece, on: 'sk_eyu', says: lines.buchi },
    { prop: piece, on: 'ren', says: this.misfits[piece] ?? lines.fangqiao },
  ]);

  override taps: Rule[] = [
    { on: 'hld', when: () => !this.did('lamp'), says: lines.zhuangdeng },
    { on: 'commonSizeShazi', when: () => this.did('mixed'), says: lines.banhao },
  ];

  override reactions = {
    sk_eyu: lines.buchi,
    sk_boy: lines.kantuzhi,
    commonSize: lines.kantuzhi,
    commonSizeShazi: lines.mucao,
    missing: lines.chayiyang,
  };

  protected override async tell(story: Beat): Promise<void> {
    await story.turn(this.building);
    this.ending(end => this.openBridge(end));
  }

  // ---- what was done

  private get hasDeck(): boolean {
    return this.did('cement', 'limeOnBridge');
  }

  /** There is steel that holds by nothing yet, and can be reached. */
  private get isArmed(): boolean {
    const latest = this.building.deeds.filter(deed => /steel|rails|weld|cement|limeOnBridge/.test(deed)).at(-1);
    return latest === 'steel' || latest === 'rails';
  }

  protected override get isSound(): boolean {
    return super.isSound && this.did('lamp');
  }

  // ---- what is seen of it

  protected override show(): void {
    super.show();
    const { deeds } = this.building;
    this.missing.active = !this.did('lamp');
    this.welds.active = deeds.indexOf('weld') > deeds.indexOf('steel') && this.did('steel');
    this.joints.active = deeds.lastIndexOf('weld') > deeds.indexOf('rails') && this.did('rails');
    this.limeHeap.node.active = this.did('lime') && !this.did('mixed');
    this.sandHeap.active = this.did('sand') && !this.did('mixed');
  }

  // ---- work

  private async weld(beat: Beat): Promise<void> {
    this.HuoXing.active = true;
    await beat.wait(1.5);
    this.HuoXing.active = false;
  }

  private async mix(trough: Node, beat: Beat): Promise<void> {
    this.limeHeap.node.active = this.sandHeap.active = true;
    this.limeHeap.play('huang01');
    await useTool(beat, this.chanziAnim, trough);
    this.limeHeap.play('daiji');
    this.show();
  }

  // ---- the train comes

  private async openBridge(end: Beat): Promise<void> {
    await end.play(this.caidai, 'jian');
    this.huoche.node.active = true;
    this.lightsOut.active = true;
    void end.sound('ad_13');
    if (this.isSound) await this.cross(end);
    else await this.collapse(end);
  }

  private async cross(end: Beat): Promise<void> {
    await end.play(this.huoche, 'you');
    await end.say(lines.ad_15);
    this.figureOf('boy')!.play('daiji01');
    this.speak(lines.wandou);
    this.gameWin(closingSeconds);
  }

  private get mistake(): SpokenLine {
    const missed = steps[this.followed]?.deed;
    return (missed && mistakes[missed]) || lines.luanxiu;
  }

  private async collapse(end: Beat): Promise<void> {
    await end.moment(this.huoche, 'diao', 's');
    void end.sound('ad_14');
    this.sk_eyu.play('jing', false);
    await end.move(this.qiao, 0.5, { y: this.qiao.y - 300, opacity: 0 }, { easing: 'quadIn' });
    this.splash.active = true;
    await end.say(lines.qunzi);
    if (!this.isAsPlanned) this.pointOutMistake(end);
    await end.say(this.isAsPlanned ? lines.meideng : this.mistake);
    this.gameLose(1.5);
  }
}
register({ BridgeSite });
