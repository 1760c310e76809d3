/** A flat that somebody has renovated with taste. */
import { Animation, Node, type Point, ref, register } from '#engine';
import { BargainLevel, type Beat, NodeDragComNew, ShakeCompoent } from '#kit';
import { flaws, lines } from '../lines.ts';

/** What is behind the door. */
const BATHROOM = [4, 6];
/** Hangs over it. */
const SIGN = 5;
/** They hung on the walls, and come to rest at these heights. */
const FALLING = { thing_9: -60, thing_8: -70, thing_11: -90, thing_12: -70, thing_3: -110, thing_5: -70 };

export class Plorq_Level45 extends BargainLevel {
  override findItemCfg = flaws;
  override lines = lines;
  override speaker = 'boss' as const;
  override needMoney = 1000000;
  override lastWords = {
    2: lines.zhentou,
    4: lines.cesuo,
    [SIGN]: lines.menpai,
    6: lines.cesuo,
    9: lines.fangding,
  };

  /** Over the sign, for whoever looks through the glass. */
  signboard = ref(Node);
  /** The sign, for the bare eye. */
  cleanSign = ref(Node);
  mabuAnim = ref(Animation);
  dragMabuNode = ref(NodeDragComNew);
  /** The bathroom's door. */
  Q1_toilet = ref(Animation);
  outside = ref(Node);
  dust = ref(Animation);

  override initOne(): void {
    super.initOne();
    this.dragMabuNode.init(() => true, this);
  }

  // ---- the sign

  protected override canFind(id: number): boolean {
    return id !== SIGN || !this.signboard.active;
  }

  protected override findUnderGlass(point: Point): boolean {
    if (super.findUnderGlass(point)) return true;
    const isDirt = this.isHit(this.signboard, point);
    if (isDirt) this.speak(lines.zhaopai);
    return isDirt;
  }

  /** The cloth was let go. */
  dragMabuEnd(cloth: Node): void {
    const isUnderGlass = this.magnifyingGlassMask.worldBox().contains(cloth.worldPosition());
    if (isUnderGlass && cloth.worldBox().intersects(this.signboard.worldBox())) this.clean(cloth);
    else if (cloth.worldBox().intersects(this.cleanSign.worldBox())) this.speak(lines.ganjing);
  }

  private clean(cloth: Node): void {
    this.dragMabuNode.isTrigger = true;
    cloth.active = false;
    this.beat(async beat => {
      void beat.sound('clean');
      await beat.play(this.mabuAnim, 'mabuAnim');
      this.signboard.active = false;
    });
  }

  // ---- the rest

  protected override onFind(id: number): void {
    super.onFind(id);
    if (![...BATHROOM, SIGN].includes(id) || !this.Q1_toilet.node.active) return;
    this.aside(async beat => {
      void beat.sound('menDao');
      await beat.play(this.Q1_toilet, 'fall');
      this.Q1_toilet.node.active = false;
    });
  }

  /** The walls were no better than the rest. */
  protected override async giveIn(beat: Beat): Promise<void> {
    await super.giveIn(beat);
    void beat.sound('qiangDao');
    this.getComponent(ShakeCompoent)!.shakeEffect(this.node_fault_bg, 0.5, 2);
    this.dust.node.active = true;
    void beat.play(this.dust, 'rise');
    await beat.wait(0.3);
    this.pullDownWalls(beat);
    await beat.wait(1.2);
    this.speak(lines.qiang);
  }

  private pullDownWalls(beat: Beat): void {
    this.magnifyingGlassView.active = false;
    this.normalBgClickRoot.active = false;
    this.outside.active = true;
    for (const [name, y] of Object.entries(FALLING)) {
      const thing = this.node_fault_bg.find(name)!;
      void beat.move(thing, 0.8, { y, angle: 8 }, { easing: 'bounceOut' });
    }
  }
}
register({ Plorq_Level45 });
