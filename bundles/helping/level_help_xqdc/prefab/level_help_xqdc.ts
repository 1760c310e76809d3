/**
 * The master of the house is home in a minute, and nothing may tell him that there was a game of cards. He looks for traces in
 * an order of his own, and speaks of the first. Where the guest is he never asks.
 */
import { Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  bounce,
  CountdownBar,
  closingSeconds,
  type Drop,
  Opening,
  type Rule,
  type SpokenLine,
  ToldLevel,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';
import { litter } from '../litter.ts';

const SECONDS = 61;
const LAST_SECONDS = 10;

/** In the order in which they name a skin. */
const clothes = ['yf', 'wz', 'xz'] as const;
type Garment = (typeof clothes)[number];
type Dressed = 'dc' | 'lvbu';

interface Trace {
  isLeft: () => boolean;
  /** What he says when he finds it, and she as long as it is there. */
  found: SpokenLine;
  worry: SpokenLine;
  /** Where that could be anything: what he means. */
  meant?: { thing: () => Node; says: SpokenLine };
}

export class SecretGuest extends ToldLevel {
  timeLeft = ref(CountdownBar);
  curtains = ref(Opening);
  pinfeng = ref(Opening);
  yifu_2 = ref(Node);
  guest = ref(Node);
  sk_peeper = ref(Skeleton);
  badDownHead = ref(Node);
  badQuilt = ref(Node);
  madeQuilt = ref(Node);
  badWet = ref(Node);
  footprints = ref(Node);
  eyeRoot = ref(Node);
  toiletSk = ref(Skeleton);
  maojinAnim = ref(Node);
  wallLuHead = ref(Node);
  wallMaHead = ref(Node);
  neighbour = ref(Node);
  tijiao = ref(Node);

  override reachesHidden = false;
  override missSounds = false;

  private readonly worn: Record<Dressed, Set<Garment>> = { dc: new Set(), lvbu: new Set() };
  private isGuestGone = false;
  private isEyeMaskAway = false;
  private cards: 'lying' | 'inBowl' | 'inBin' | 'flushed' = 'lying';

  private readonly traces: Trace[] = [
    {
      isLeft: () => !this.checkTrashIsOK(),
      found: lines.luan,
      worry: lines.laji,
      meant: { thing: () => this.litterLeft[0]!, says: lines.meireng },
    },
    {
      isLeft: () => this.badQuilt.active,
      found: lines.luan,
      worry: lines.beizi,
      meant: { thing: () => this.badQuilt, says: lines.meidie },
    },
    { isLeft: () => !this.wears('dc', 'yf'), found: lines.yf, worry: lines.qipao },
    { isLeft: () => !this.wears('dc', 'wz'), found: lines.yf, worry: lines.wazi },
    { isLeft: () => !this.isEyeMaskAway, found: lines.yanzhao, worry: lines.yanzhaoNe },
    { isLeft: () => this.cards === 'inBin', found: lines.puke, worry: lines.fan },
    { isLeft: () => this.cards !== 'flushed', found: lines.puke, worry: lines.pukeNe },
    {
      isLeft: () => this.badWet.active,
      found: lines.luan,
      worry: lines.shuiji,
      meant: { thing: () => this.badWet, says: lines.naicha },
    },
    { isLeft: () => this.footprints.active, found: lines.jiaoyin, worry: lines.jiaoyinNe },
  ];

  override drops: Drop[] = [
    { prop: 'yifu_2', on: 'sk_dc', does: () => this.putOn('dc', 'yf', 'yifu_2') },
    { prop: 'sock', on: 'sk_dc', does: () => this.putOn('dc', 'wz', 'sock') },
    { prop: 'yifu', on: ['sk_lvbu', 'badDownHead'], does: () => this.putOn('lvbu', 'yf', 'yifu') },
    { prop: 'xie', on: ['sk_lvbu', 'badDownHead'], does: () => this.putOn('lvbu', 'xz', 'xie') },
    { prop: 'eye', on: 'pillow', does: () => this.putEyeMaskAway() },
    {
      prop: 'guest',
      on: 'windowRect',
      when: () => this.isOpen && this.wears('lvbu', 'yf', 'xz'),
      does: (_, beat) => this.leave(beat),
    },
    { prop: 'guest', on: 'windowRect', when: () => this.isOpen, does: (_, beat) => this.beSeen(beat) },
    { prop: 'guest', on: 'badDownRect', does: () => this.hide(true) },
    { prop: 'guest', on: 'windowRect', says: lines.lazhe },
    { prop: 'poke', on: 'toiletSk', does: () => this.throwIntoBowl() },
    { prop: 'poke', on: 'trashNode', does: () => this.throwIntoBin() },
    { prop: 'ma', on: 'wallHead', does: () => this.callItDeer() },
    { prop: 'maojin', on: 'footprints', does: (_, beat) => this.wipe(this.footprints, beat) },
    { prop: 'maojin', on: 'badWet', does: (_, beat) => this.wipe(this.badWet, beat) },
    ...litter.map(prop => ({ prop, on: 'trashNode', does: () => this.put(prop) })),
  ];

  override misfits = {
    yifu: lines.tade,
    xie: lines.tade,
    yifu_2: lines.wode,
    sock: lines.wode,
    maojin: lines.caca,
    ma: lines.fenbuqing,
    eye: lines.yanzhaoNe,
    poke: lines.pukeNe,
    ...Object.fromEntries(litter.map(thing => [thing, lines.laji])),
  };

  override reactions = { wallHead: lines.fenbuqing };

  override taps: Rule[] = [
    { on: 'badDownHead', does: () => this.hide(false) },
    { on: 'toiletSk', when: () => this.cards === 'inBowl', does: () => this.flush() },
    { on: 'badQuilt', when: () => this.guest.active, says: lines.zuozhe },
    { on: 'badQuilt', does: () => this.makeBed() },
    { on: 'sk_dc', does: () => this.worry() },
    { on: 'windowRect', does: () => this.pullCurtains() },
    { on: 'pinfeng', does: () => this.openScreen() },
  ];

  override init(): void {
    super.init();
    this.timeLeft.run(SECONDS, () => this.dzShow());
    this.timeLeft.onSecond = left => left < LAST_SECONDS && void this.playEffect('daojishi');
    this.speak(lines.kaitou);
  }

  // ---- people

  private wears(who: Dressed, ...all: Garment[]): boolean {
    return all.every(garment => this.worn[who].has(garment));
  }

  private putOn(who: Dressed, garment: Garment, thing: string): void {
    this.put(thing);
    this.worn[who].add(garment);
    const skin = clothes.filter(each => this.wears(who, each)).join('');
    this.figureOf(who)!.skin = skin;
    if (who === 'lvbu') this.sk_peeper.skin = skin;
  }

  /** It has come where it belongs, and is not seen any more. */
  private put(thing: string): void {
    this.node.find(thing)!.active = false;
  }

  private worry(): void {
    this.speak(this.traces.find(({ isLeft }) => isLeft())?.worry ?? lines.haole);
  }

  private hide(isUnderBed: boolean): void {
    this.guest.active = !isUnderBed;
    this.badDownHead.active = isUnderBed;
  }

  private async leave(beat: Beat): Promise<void> {
    this.guest.active = false;
    this.isGuestGone = true;
    void beat.sound('pao');
    await beat.say(lines.gaoci);
  }

  private async beSeen(beat: Beat): Promise<void> {
    const { y } = this.neighbour;
    this.neighbour.active = true;
    await beat.move(this.neighbour, 0.25, { y: y + 130 }, { easing: 'backOut' });
    await beat.say(lines.chouliumang);
    await beat.move(this.neighbour, 0.2, { y });
    this.neighbour.active = false;
  }

  /** He hangs on the finger. */
  lift(): void {
    this.figureOf('lvbu')!.play('ti');
  }

  override dragPropEnd(prop: Node): void {
    void this.playEffect('dianji');
    super.dragPropEnd(prop);
    if (prop === this.guest) this.figureOf('lvbu')!.play('daiji');
  }

  /** He asks when he is back on the bed, in the next moment. */
  protected override refuse(prop: Node): void {
    super.refuse(prop);
    if (prop === this.guest) this.scheduleOnce(() => this.speak(lines.zenmeban), 0);
  }

  protected override tapProp(prop: Node): void {
    if (prop === this.guest) this.speak(lines.zenmeban);
    else super.tapProp(prop);
  }

  // ---- things

  private get isOpen(): boolean {
    return this.curtains.share > 0;
  }

  private pullCurtains(): void {
    void this.playEffect('chuanglian');
    void (this.isOpen ? this.curtains.shut() : this.curtains.open());
  }

  private openScreen(): void {
    if (this.pinfeng.share > 0) return;
    void this.playEffect('pingfeng');
    void this.pinfeng.open();
    this.yifu_2.active = true;
  }

  private putEyeMaskAway(): void {
    this.isEyeMaskAway = true;
    this.put('eye');
    this.eyeRoot.active = true;
  }

  private throwIntoBowl(): void {
    this.put('poke');
    this.cards = 'inBowl';
    this.toiletSk.play('daiji02');
  }

  /** He looks there as well. */
  private throwIntoBin(): void {
    this.put('poke');
    this.cards = 'inBin';
    this.speak(lines.fan);
  }

  /** There is no time to stand and watch. */
  private flush(): void {
    this.cards = 'flushed';
    void this.playEffect('shui');
    this.aside(beat => beat.play(this.toiletSk, 'doudong01', 'daiji01'));
  }

  private makeBed(): void {
    this.badQuilt.active = false;
    this.madeQuilt.active = true;
    void this.playEffect('chuanglian');
  }

  private async wipe(spot: Node, beat: Beat): Promise<void> {
    await useTool(beat, this.maojinAnim, spot);
    await beat.move(spot, 0.5, { opacity: 0 });
    spot.active = false;
  }

  /** It makes no difference to anybody but the horse. */
  private callItDeer(): void {
    this.put('ma');
    void this.playEffect('majiao');
    this.wallLuHead.active = false;
    this.wallMaHead.active = true;
    this.speak(lines.zhilu);
  }

  private get litterLeft(): Node[] {
    return litter.map(name => this.node.find(name)!).filter(({ active }) => active);
  }

  private checkTrashIsOK(): boolean {
    return this.litterLeft.length === 0;
  }

  // ---- he comes home

  /** When the time is up, or when she has him called in. */
  dzShow(): void {
    this.timeLeft.stop();
    this.tijiao.active = false;
    this.ending(end => this.inspect(end));
  }

  private async inspect(end: Beat): Promise<void> {
    const master = this.figureOf('dz')!;
    master.node.active = true;
    void end.sound('men');
    await end.move(master.node, 0.5, { x: 250 });
    const trace = this.traces.find(({ isLeft }) => isLeft());
    if (!trace) this.keepWin();
    master.play('zhan');
    this.figureOf('dc')!.play(trace ? 'daiji' : 'de');
    await end.say(trace?.found ?? lines.guai);
    if (trace?.meant) {
      bounce(trace.meant.thing());
      await end.say(trace.meant.says);
    }
    if (trace) return this.gameLose();
    if (!this.isGuestGone) {
      await end.say(this.guest.active ? { ...lines.ati, who: 'lvbu', pose: 'shuohua' } : lines.ati);
      this.speak(lines.lu);
    }
    this.gameWin(closingSeconds);
  }
}
register({ SecretGuest });
