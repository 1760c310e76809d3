/** A yacht that looks splendid, as long as one stands close to it. */
import { Node, ref, register, Shader } from '#engine';
import { BargainLevel, type Beat, circle } from '#kit';
import { flaws, lines } from '../lines.ts';

const SCRAWL = 12;
/** No glass shows it: one has to step back. */
const SEEN_FROM_AFAR = 7;

/** How large the yacht is beside its picture in the advertisement. */
const MODEL = 0.4;
const STEP_SECONDS = 1.1;

export class Plorq_Level46 extends BargainLevel {
  override findItemCfg = flaws;
  override lines = lines;
  override speaker = 'man' as const;
  override needMoney = 10000000;
  override lowestPrice = 500;
  override lastWords = { [SEEN_FROM_AFAR]: lines.bieSuo };

  /** The yacht and all that is on it. */
  bg1 = ref(Node);
  /** Where it is. */
  bg2 = ref(Node);
  find7 = ref(Node);
  RadialBlur = ref(Shader);
  creeper = ref(Node);
  creeperMask = ref(Node);
  boat = ref(Node);

  override init(): void {
    super.init();
    this.cell = this;
    this.scaleTouchCb = this.scaleTouch;
    this.bg2.scale = 1 / MODEL;
  }

  // ---- the scrawl

  protected override excuse(id: number): number {
    if (id === SCRAWL) {
      this.beat(async beat => {
        await this.scare(beat);
        super.excuse(id);
      });
      return 0;
    }
    return super.excuse(id);
  }

  /** Whoever has bought it comes out of the water. */
  private async scare(beat: Beat): Promise<void> {
    void beat.sound('tianxian');
    for (const node of [this.creeper, this.creeperMask]) node.active = true;
    this.creeper.y = -900;
    await beat.move(this.creeper, 0.15, { y: -100 });
    await beat.wait(2);
    for (const node of [this.creeper, this.creeperMask]) node.active = false;
  }

  // ---- a step back

  private get canStepBack(): boolean {
    return this.isLast(SEEN_FROM_AFAR) && !this.bg2.active && this.sbulimeBtn.active && !this.isInputClosed;
  }

  /** Two fingers on the picture. */
  scaleTouch(): void {
    if (this.canStepBack) this.beat(beat => this.stepBack(beat));
  }

  /** The level screen's zoom does as well. */
  override playMapScaleAnim(big: boolean): void {
    if (this.canStepBack) this.scaleTouch();
    else super.playMapScaleAnim(big);
  }

  private async stepBack(beat: Beat): Promise<void> {
    const { bg1, bg2, RadialBlur } = this;
    this.magnifyingGlassView.active = false;
    this.resetMap(this.node_fault_bg);
    bg2.active = true;
    RadialBlur.enabled = true;
    void beat.sound('suofang');
    void beat.move(bg1, STEP_SECONDS, { scale: MODEL }, { easing: 'sineInOut' });
    await beat.move(
      bg2,
      STEP_SECONDS,
      { scale: 1 },
      { easing: 'sineInOut', onUpdate: way => RadialBlur.set('Strength', 0.99 * Math.sin(way * Math.PI)) },
    );
    RadialBlur.enabled = false;
    await beat.move(bg1, 0.3, { opacity: 0 });
    bg1.active = false;
    circle(this.find7);
    this.find(SEEN_FROM_AFAR, this.find7);
  }

  // ---- the end

  protected override async giveIn(beat: Beat): Promise<void> {
    await super.giveIn(beat);
    void beat.sound('chenMo');
    await beat.move(this.boat, 1.6, { y: this.boat.y - 190, angle: 14 }, { easing: 'sineIn' });
    this.speak(lines.chen);
  }
}
register({ Plorq_Level46 });
