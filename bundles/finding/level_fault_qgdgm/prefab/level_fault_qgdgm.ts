/** A flat at night in which twelve things are wrong. Some of them show only after a touch. */
import { Animation, Node, ref, register } from '#engine';
import { type Beat, closingSeconds, findAll, lookAt, type Rule, ToldLevel } from '#kit';
import { lines, oddThings } from '../lines.ts';

const DOLL = 7;
const TEA = 8;
const FALLING = 12;

const CHANGE_SECONDS = 3;
const FULL_CUP = 58;
const SIP = 25;

export class Plorq_Level27 extends ToldLevel {
  /** The picture on the screen. */
  tv1 = ref(Node);
  phoneView = ref(Node);
  phoneViewMask = ref(Node);
  zhuiLouAnim = ref(Animation);
  /** Holds the doll's three poses. */
  wawaRoot = ref(Node);
  /** As high as the tea in the cup. */
  milkTeaMask = ref(Node);

  private readonly odd = findAll(oddThings);

  /** Behind it something falls past the window. */
  private readonly curtain: Rule = { on: 'chuanglianNode', does: curtain => this.draw(curtain) };
  override taps: Rule[] = [
    this.curtain,
    // Whoever taps what falls is right, only late.
    { on: `clickParentRoot/${FALLING}`, when: () => this.zhuiLouAnim.node.active },
    { on: 'phoneRect', does: (_phone, beat) => lookAt(beat, this.phoneView, this.phoneViewMask) },
  ];
  override swipes = [this.curtain];
  override drops = [{ prop: 'yaokongqqi', on: 'tvRect', does: () => this.switchOn() }];
  override misfits = { yaokongqqi: lines.dianshi };
  override reactions = { cat: lines.mao, clock: lines.zhong, painting: lines.hua };

  protected override async tell(story: Beat): Promise<void> {
    void this.playEffect('ye', undefined, true);
    this.speak(lines.kaitou);
    this.aside(beat => this.haunt(beat));
    await story.turn(this.odd);
    // It gets light, and all is well.
    this.ending(async end => {
      // The last thing may have fallen while she read.
      this.phoneView.active = false;
      void end.move(this.scene.find('node_night')!, 1, { opacity: 0 });
      this.figureOf('girl')!.play('huanhu');
      await end.wait(0.6);
      this.gameWin(closingSeconds);
    });
  }

  /** The doll takes one pose after the other, and somebody drinks the tea, until they are caught at it. */
  private async haunt(beat: Beat): Promise<void> {
    const { children: poses } = this.wawaRoot;
    for (let look = 1; ; look++) {
      if (!this.odd.isFound(DOLL)) for (const [index, pose] of poses.entries()) pose.active = index === look % 3;
      await beat.wait(CHANGE_SECONDS);
      if (!this.odd.isFound(TEA)) this.sip(beat);
    }
  }

  /** An empty cup is full again. */
  private sip(beat: Beat): void {
    const { milkTeaMask: tea } = this;
    if (tea.height === 0) tea.height = FULL_CUP;
    void beat.move(tea, 0.5, { height: Math.max(0, tea.height - SIP) });
  }

  /** The player goes on meanwhile. */
  private draw(curtain: Node): void {
    const { node } = this.zhuiLouAnim;
    curtain.active = false;
    node.active = true;
    this.odd.foresee(FALLING);
    this.aside(async beat => {
      await beat.play(this.zhuiLouAnim, 'zhuiLouAnim');
      node.active = false;
      this.odd.find(FALLING);
    });
  }

  private switchOn(): void {
    this.tv1.active = true;
    void this.playEffect('dianshiji');
  }

  // ---- the remote control

  protected override canLift(): boolean {
    return !this.tv1.active;
  }
}
register({ Plorq_Level27 });
