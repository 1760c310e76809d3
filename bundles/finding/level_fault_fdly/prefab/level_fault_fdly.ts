/** A garden of showy wealth, by day and by night. Who owns the sun can push it away. */
import { Animation, Node, type Point, ref, register, type Skeleton, type TouchEvent } from '#engine';
import { DirectionType, FindListLevel, findListRules, NodeDragCom_44, ToucheDirection } from '#kit';
import { lines, reactions, things } from '../lines.ts';

const ROBE = 5;
const BELT = 'torso';
const BY_DAY = [3];
const BY_NIGHT = [4, 8, 10];
/** What the glass alone shows. */
const UNDER_GLASS = [11, 12];
const RAIN = 9;
const RAIN_SECONDS = 2.6;
const DUSK_SECONDS = 0.7;

export class Plorq_Level44 extends FindListLevel {
  override findItemCfg = things;
  override findRules = { ...findListRules, miss: { costsTime: false } };
  override speaker = 'aunt' as const;
  override reactions = reactions;

  /** What is there by day alone, and the night with what belongs to it. */
  bg1 = ref(Node);
  bg2 = ref(Node);
  /** The sun, on its rail. */
  changBgRect = ref(ToucheDirection);
  /** A tap on the other hour does it too. */
  rail = ref(Node);

  /** The robe on its pole: rolled up, and open. */
  longPaoRect = ref(ToucheDirection);
  longPao1 = ref(Animation);

  clickGunCllickRect = ref(Node);
  redRain = ref(Node);
  /** Left on the lawn. */
  packets = ref(Node);

  /** The glass with its button, once it is picked up from the lawn. */
  magnifyingGlass = ref(Node);
  magnifyingGlassView = ref(Node);
  magnifyingGlassMask = ref(Node);
  fdjCllickRect = ref(Node);
  backBtn = ref(Node);

  belt = ref(Node);
  oil = ref(Animation);
  title = ref(Animation);

  sk_boss!: Skeleton;

  override initOne(): void {
    super.initOne();
    this.initClick(this.fdjCllickRect);
    this.initClick(this.rail);
    this.fdjCllickRect.on('touchmove', (finger: TouchEvent) => this.pickUpGlass(finger));
    this.backBtn.on('touchend', () => this.closeGlass());
    this.glass.init();
    this.longPaoRect.init();
    this.changBgRect.init(() => !this.isGlassOpen, this);
    this.sk_boss.follow(BELT, this.belt);
  }

  override init(): void {
    super.init();
    this.closeGlass();
    this.longPaoRect.reset();
    this.changBgRect.reset();
    for (const node of [this.longPao1.node, this.redRain, this.packets, this.oil.node, this.title.node])
      node.active = false;
    this.showHour(false);
    this.speak(lines.kaitou);
  }

  // ---- taps

  override checkBoxCollider(node: Node, point: Point): void {
    if (this.isGlassOpen) this.bringGlass(point);
    else if (node === this.rail) this.changBgEnd();
    else if (this.isHit(this.fdjCllickRect, point)) this.openGlass();
    else if (!this.findIdMap[RAIN] && this.isHit(this.clickGunCllickRect, point)) this.makeItRain();
    else super.checkBoxCollider(node, point);
  }

  /** Beside the glass nothing can be found, so nothing there is a mistake. */
  override errClick(point: Point): void {
    if (this.isGlassOpen) this.bringGlass(point);
    else super.errClick(point);
  }

  /** To whoever taps beside it. */
  private bringGlass(point: Point): void {
    this.glass.glideTo(point, this.magnifyingGlassMask);
  }

  /** What the bare eye finds. */
  private askForEyes(): void {
    this.moneyTip('先收起放大镜', this.backBtn);
  }

  protected override canFind(id: number): boolean {
    if (id === ROBE) return this.longPao1.node.active;
    if (BY_DAY.includes(id)) return !this.isNight;
    if (BY_NIGHT.includes(id)) return this.isNight;
    return id !== RAIN && !UNDER_GLASS.includes(id);
  }

  // ---- day and night

  private get isNight(): boolean {
    return this.bg2.active;
  }

  changBgEnd(): void {
    const night = !this.isNight;
    this.beat(async beat => {
      this.bg1.active = this.bg2.active = true;
      this.bg2.opacity = night ? 0 : 255;
      void beat.sound('bolang');
      void beat.play(this.changBgRect.getComponent(Animation)!, night ? 'toNight' : 'toDay');
      await beat.move(this.bg2, DUSK_SECONDS, { opacity: night ? 255 : 0 });
      this.showHour(night);
    });
  }

  private showHour(night: boolean): void {
    this.bg1.active = !night;
    this.bg2.active = night;
    this.bg2.opacity = 255;
    this.changBgRect.driction = night ? DirectionType.Left : DirectionType.Right;
    for (const id of [...BY_DAY, ...BY_NIGHT]) {
      const isHere = BY_NIGHT.includes(id) === night;
      this.clickParentRoot.child(`${id}`)!.active = isHere || !this.findIdMap[id];
    }
  }

  // ---- the robe

  touchLongPao(): void {
    void this.playEffect('doukai');
    this.longPaoRect.node.active = false;
    this.longPao1.node.active = true;
    this.longPao1.play('open');
  }

  tapLongPao(): void {
    this.speak(lines.zhankai);
  }

  // ---- red packets

  private makeItRain(): void {
    this.beat(async beat => {
      this.redRain.active = true;
      void beat.sound('hongbao');
      this.everybody('xiao');
      await beat.wait(RAIN_SECONDS);
      this.redRain.active = false;
      this.packets.active = true;
      this.everybody('daiji');
      this.find(RAIN, this.clickGunCllickRect);
    });
  }

  private everybody(does: string): void {
    for (const name of ['boss', 'aunt', 'man']) this.figureOf(name)!.play(does);
  }

  // ---- the magnifying glass

  private get glass(): NodeDragCom_44 {
    return this.magnifyingGlassView.getComponent(NodeDragCom_44)!;
  }

  private get isGlassOpen(): boolean {
    return this.magnifyingGlass.active;
  }

  private openGlass(): void {
    this.magnifyingGlass.active = true;
    this.fdjCllickRect.active = false;
    this.glass.reset();
    void this.playEffect('fangdajing');
  }

  /** Whoever drags the glass off the lawn looks through it at once. */
  private pickUpGlass(finger: TouchEvent): void {
    finger.stop();
    this.openGlass();
    this.glass.takeOver(finger, this.magnifyingGlassMask);
  }

  private closeGlass(): void {
    this.magnifyingGlass.active = false;
    this.fdjCllickRect.active = true;
  }

  /** A tap on the glass. */
  magnifyingGlassMaskClick(_node: Node, { location }: TouchEvent): void {
    if (!this.magnifyingGlassMask.worldBox().contains(location)) return;
    const id = UNDER_GLASS.find(id => this.isHit(this.spot(id), location));
    if (id && !this.findIdMap[id]) return this.find(id, this.spot(id));
    void this.playEffect('dianji');
    if (id || this.react(location)) return;
    if (this.thingsAt(location).length) this.askForEyes();
    else super.errClick(location);
  }

  protected override onFind(id: number): void {
    super.onFind(id);
    if (this.isGlassOpen && UNDER_GLASS.every(id => this.findIdMap[id]))
      this.scheduleOnce(() => this.closeGlass(), 1.5);
  }

  private spot(id: number): Node {
    return this.clickParentRoot.child(`${id}`)!;
  }

  // ---- the end

  protected override allFound(): void {
    this.ending(async beat => {
      await beat.wait(2);
      this.closeGlass();
      this.oil.node.active = true;
      void beat.sound('penyou');
      await beat.play(this.oil, 'start');
      this.title.node.active = true;
      void beat.play(this.title, 'start');
      await beat.say(lines.chuyou);
      this.gameWin(0.3);
    });
  }
}
register({ Plorq_Level44 });
