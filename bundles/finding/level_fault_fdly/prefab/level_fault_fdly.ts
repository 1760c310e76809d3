/** A garden of showy wealth, by day and by night. Who owns the sun can push it away. */
import { Animation, Node, type Point, ref, register, type Skeleton, type TouchEvent } from '#engine';
import { type Beat, DirectionType, FindAll, NodeDragCom_44, type Rule, type Swipe, ToldLevel } from '#kit';
import { lines, reactions, things } from '../lines.ts';

const BY_DAY = [3];
const BY_NIGHT = [4, 8, 10];
/** What the glass alone shows. */
const UNDER_GLASS = [11, 12];
const RAIN = 9;
/** Until the player can go on, and from there until it is over. */
const CLOUDBURST_SECONDS = 1;
const DRIZZLE_SECONDS = 1.6;
const DUSK_SECONDS = 0.7;

/** Whoever comes too early loses no time. */
class Wealth extends FindAll {
  override miss(point: Point): boolean {
    const isEarly = this.answer(point);
    if (isEarly) this.level.showMiss(point);
    return isEarly;
  }
}

export class Plorq_Level44 extends ToldLevel {
  /** What is there by day alone, and the night with what belongs to it. */
  bg1 = ref(Node);
  bg2 = ref(Node);
  /** The sun, on its rail. */
  changBgRect = ref(Animation);

  /** The robe on its pole: rolled up, and open. */
  longPaoRect = ref(Node);
  longPao1 = ref(Animation);

  redRain = ref(Node);
  /** Left on the lawn. */
  packets = ref(Node);

  /** The glass with its button, once it is picked up from the lawn. */
  magnifyingGlass = ref(Node);
  magnifyingGlassView = ref(NodeDragCom_44);
  magnifyingGlassMask = ref(Node);
  fdjCllickRect = ref(Node);
  backBtn = ref(Node);

  belt = ref(Node);
  oil = ref(Animation);
  title = ref(Animation);

  sk_boss!: Skeleton;

  private readonly wealth = new Wealth(things, id => this.onFind(id));

  override taps: Rule[] = [
    // The sun itself wants to be pushed; a tap on the other hour does it too.
    { on: 'changBgRect' },
    { on: ['rail_1', 'rail_2', 'rail_3'], does: (_rail, beat) => this.changeHour(beat) },
    { on: 'longPaoRect', says: lines.zhankai },
    { on: 'clickParentRoot/9', does: (_gun, beat) => this.makeItRain(beat), finds: RAIN },
  ];
  override swipes: Swipe[] = [
    ...([DirectionType.Right, DirectionType.Left] as const).map(way => ({
      on: 'changBgRect',
      way,
      when: () => !this.isGlassOpen && this.isNight === (way === DirectionType.Left),
      does: (_sun: Node, beat: Beat) => this.changeHour(beat),
    })),
    { on: 'longPaoRect', way: DirectionType.Down, does: robe => this.unroll(robe) },
  ];
  override reactions = reactions;

  override initOne(): void {
    super.initOne();
    this.initClick(this.fdjCllickRect);
    this.fdjCllickRect.on('touchmove', (finger: TouchEvent) => this.pickUpGlass(finger));
    this.backBtn.on('touchend', () => this.closeGlass());
    this.magnifyingGlassView.init();
    this.sk_boss.follow('torso', this.belt);
  }

  protected override async tell(story: Beat): Promise<void> {
    this.speak(lines.kaitou);
    await story.turn(this.wealth);
    this.ending(async end => {
      await end.wait(2);
      this.closeGlass();
      this.oil.node.active = true;
      void end.sound('penyou');
      await end.play(this.oil, 'start');
      this.title.node.active = true;
      void end.play(this.title, 'start');
      await end.say(lines.chuyou);
      this.gameWin(0.3);
    });
  }

  // ---- day and night

  private get isNight(): boolean {
    return this.bg2.active;
  }

  private async changeHour(beat: Beat): Promise<void> {
    const { bg1, bg2, changBgRect } = this;
    const night = !this.isNight;
    bg1.active = bg2.active = true;
    bg2.opacity = night ? 0 : 255;
    void beat.sound('bolang');
    void beat.play(changBgRect, night ? 'toNight' : 'toDay');
    await beat.move(bg2, DUSK_SECONDS, { opacity: night ? 255 : 0 });
    bg1.active = !night;
    bg2.active = night;
    // What was found is marked while it is there.
    for (const id of [...BY_DAY, ...BY_NIGHT]) {
      this.spot(id).active = BY_NIGHT.includes(id) === night || !this.wealth.isFound(id);
    }
  }

  private spot(id: number): Node {
    return this.scene.find(`clickParentRoot/${id}`)!;
  }

  // ---- robe and red packets

  private unroll(robe: Node): void {
    void this.playEffect('doukai');
    robe.active = false;
    this.longPao1.node.active = true;
    this.longPao1.play('open');
  }

  private async makeItRain(beat: Beat): Promise<void> {
    this.redRain.active = true;
    void beat.sound('hongbao');
    this.everybody('xiao');
    await beat.wait(CLOUDBURST_SECONDS);
    this.everybody('daiji');
    this.aside(drizzle => this.letUp(drizzle));
  }

  private async letUp(drizzle: Beat): Promise<void> {
    await drizzle.wait(DRIZZLE_SECONDS);
    this.redRain.active = false;
    this.packets.active = true;
  }

  private everybody(does: string): void {
    for (const name of ['boss', 'aunt', 'man']) this.figureOf(name)!.play(does);
  }

  // ---- the magnifying glass

  private get isGlassOpen(): boolean {
    return this.magnifyingGlass.active;
  }

  private openGlass(): void {
    this.magnifyingGlass.active = true;
    this.fdjCllickRect.active = false;
    this.magnifyingGlassView.reset();
    void this.playEffect('fangdajing');
  }

  /** Whoever drags the glass off the lawn looks through it at once. */
  private pickUpGlass(finger: TouchEvent): void {
    finger.stop();
    this.openGlass();
    this.magnifyingGlassView.takeOver(finger, this.magnifyingGlassMask);
  }

  private closeGlass(): void {
    this.magnifyingGlass.active = false;
    this.fdjCllickRect.active = true;
  }

  /** A tap on the glass that lies on the lawn. */
  override normalClick(): void {
    this.openGlass();
  }

  /** Beside the glass nothing can be found, so nothing there is a mistake: it comes to whoever taps there. */
  override errClick(point: Point): void {
    if (this.isGlassOpen) this.magnifyingGlassView.glideTo(point, this.magnifyingGlassMask);
    else super.errClick(point);
  }

  /** A tap on the glass in hand. */
  magnifyingGlassMaskClick(_node: Node, { location }: TouchEvent): void {
    if (!this.magnifyingGlassMask.worldBox().contains(location)) return;
    const there = Object.keys(things)
      .map(Number)
      .filter(id => this.isHit(this.spot(id), location));
    const odd = there.find(id => UNDER_GLASS.includes(id));
    if (odd && !this.wealth.isFound(odd)) return this.wealth.find(odd);
    void this.playEffect('dianji');
    if (odd || this.react(location)) return;
    // What the bare eye finds.
    if (there.length) this.moneyTip('先收起放大镜', this.backBtn);
    else this.miss(location);
  }

  private onFind(id: number): void {
    if (!UNDER_GLASS.includes(id) || !UNDER_GLASS.every(id => this.wealth.isFound(id))) return;
    this.aside(async beat => {
      await beat.wait(1.5);
      this.closeGlass();
    });
  }
}
register({ Plorq_Level44 });
