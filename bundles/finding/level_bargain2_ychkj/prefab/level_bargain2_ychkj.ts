/** Seats for a concert, right before the stage. */
import { Node, type Point, ref, register } from '#engine';
import { BargainLevel, type Beat } from '#kit';
import { flaws, lines } from '../lines.ts';

/** They are in every corner of the picture. */
const WALLS = 1;
const PHONE = 5;
/** Read aloud until the player has seen enough. */
const MESSAGE = 'ad_6';

/** The goose, the donkey and everybody in the seats. */
const DANCERS = ['thing_10', 'thing_4', 'thing_7'];

export class Level_bargain2_ychjgGame extends BargainLevel {
  override findItemCfg = flaws;
  override lines = lines;
  override speaker = 'host' as const;
  override needMoney = 2000000;
  override lastWords = { [WALLS]: lines.siBi };
  override reactions = { chick: lines.xiaoJi };

  /** The walls as they are. */
  narmalBgNode = ref(Node);
  /** What the phone shows, from near. */
  ui_show_phone = ref(Node);
  /** What the goose sings. */
  honk = ref(Node);

  override initOne(): void {
    super.initOne();
    this.ui_show_phone.on('touchend', () => this.putPhoneAway());
  }

  override init(): void {
    super.init();
    this.floorPrice.text = `${this.needMoney}`;
  }

  protected override onFind(id: number): void {
    super.onFind(id);
    if (id !== WALLS) return;
    this.narmalBgNode.active = true;
    this.narmalBgNode.opacity = 0;
    this.aside(beat => beat.move(this.narmalBgNode, 0.5, { opacity: 255 }));
  }

  /** With the walls as they are, everybody sees the chick. */
  override errClick(point: Point): void {
    if (!this.narmalBgNode.active || !this.react(point)) super.errClick(point);
  }

  // ---- the phone

  protected override excuse(id: number): number {
    if (id !== PHONE) return super.excuse(id);
    this.hush();
    this.ui_show_phone.active = true;
    void this.playEffect(MESSAGE);
    // A second tap is still meant for the scene.
    this.beat(beat => beat.wait(0.8));
    return 0;
  }

  private putPhoneAway(): void {
    this.ui_show_phone.active = false;
    this.stopEffect(MESSAGE);
    super.excuse(PHONE);
  }

  // ---- the end

  /** The show begins. */
  protected override async giveIn(beat: Beat): Promise<void> {
    await super.giveIn(beat);
    this.magnifyingGlassView.active = false;
    this.normalBgClickRoot.active = false;
    this.honk.active = true;
    void beat.sound('eJiao');
    for (let hop = 0; hop < 4; hop++) await this.hop(beat);
    this.speak(lines.anke);
  }

  private async hop(beat: Beat): Promise<void> {
    const dancers = DANCERS.map(name => this.node_fault_bg.find(name)!);
    const move = (by: number, easing: 'quadOut' | 'quadIn') =>
      Promise.all(dancers.map(node => beat.move(node, 0.2, { y: node.y + by }, { easing })));
    await move(34, 'quadOut');
    await move(-34, 'quadIn');
  }
}
register({ Level_bargain2_ychjgGame });
