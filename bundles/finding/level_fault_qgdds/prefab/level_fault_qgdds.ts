/** An old house, a very low rent, and somebody who keeps knocking. Half of what is odd stands behind the door. */
import { Animation, Label, Node, ref, register, type Skeleton } from '#engine';
import { type Beat, closingSeconds, findAll, type Rule, ToldLevel, touched } from '#kit';
import { knocks, lines, oddThings, sights } from '../lines.ts';

const BABY = 1;
const DOLL = 4;

const KNOCK_EVERY = 5;
const BABY_IN_SIGHT = -65;
/** Hardly to be seen. */
const FAINT = 36;

export class Plorq_Level28 extends ToldLevel {
  knockDoorEffect = ref(Node);
  leftDoor = ref(Node);
  /** The one with the peephole. */
  rightDoor = ref(Animation);
  openDoor = ref(Node);
  /** What is seen through the peephole. */
  catEye = ref(Node);
  catAnim = ref(Animation);
  /** Its first child circles it. */
  catEyeBaby = ref(Node);
  eyeWords = ref(Label);

  maskLight = ref(Node);
  /** Shown as they are on the first, and once the door is open, on the second. */
  cowRoot = ref(Node);
  horseRoot = ref(Node);
  writing = ref(Node);

  sk_youth!: Skeleton;

  private readonly odd = findAll(oddThings, id => id === DOLL && void this.playEffect('xiaopengyou'));
  private looks = 0;
  private knocking!: Beat;

  private readonly isShut = (): boolean => !this.openDoor.active;
  private readonly canLook = (): boolean => this.looks < sights.length;

  override taps: Rule[] = [
    { on: 'leftDoor', when: this.canLook, says: lines.zuomen },
    { on: 'rightDoor', when: this.canLook, does: (_door, beat) => this.lookOut(beat) },
    { on: ['leftDoor', 'rightDoor'], when: this.isShut, does: (_door, beat) => this.openUp(beat) },
  ];
  override swipes: Rule[] = [{ on: 'fuNode', does: (sign, beat) => this.tearOff(sign, beat) }];
  /** What is not odd, though one may well ask. */
  override reactions = {
    fuNode: lines.fu,
    lease: lines.zujin,
    plaque: lines.jiwu,
    package: lines.xiangzi,
    doormat: lines.dian,
    shoeCabinet: lines.xiegui,
    sk_youth: lines.zuke,
  };

  protected override async tell(story: Beat): Promise<void> {
    void this.playEffect('yu', undefined, true);
    this.speak(lines.kaitou);
    this.startKnocking();
    await story.turn(this.odd);
    this.ending(async end => {
      // The cold light goes: they are only neighbours.
      void end.move(this.maskLight, 1, { opacity: 0 });
      this.sk_youth.play('huanhu');
      await end.wait(0.6);
      this.gameWin(closingSeconds);
    });
  }

  // ---- somebody knocks, until he looks who it is

  private startKnocking(): void {
    let hasAsked = false;
    this.knocking = this.aside(async beat => {
      for (;;) {
        await beat.wait(KNOCK_EVERY);
        void this.knock(beat);
        if (hasAsked || this.isTalking) continue;
        hasAsked = true;
        this.speak(knocks[this.looks]!);
      }
    });
  }

  private async knock(beat: Beat): Promise<void> {
    const { knockDoorEffect: word } = this;
    const half = this.lengthOf('dong') / 2;
    void beat.sound('dong');
    void beat.play(this.rightDoor, 'knock');
    Object.assign(word, { active: true, scale: 0 });
    await beat.move(word, half, { scale: 1 }, { easing: 'backOut' });
    await beat.wait(half);
    word.active = false;
  }

  private stopKnocking(): void {
    this.knocking.cancel();
    this.knockDoorEffect.active = false;
  }

  // ---- what stands outside

  private async lookOut(beat: Beat): Promise<void> {
    this.stopKnocking();
    const look = this.looks++;
    this.eyeWords.text = sights[look]!;
    this.catEye.active = true;
    if (look === 0) void beat.sound('maoyan');
    if (look === 1) await this.showCat(beat);
    if (look === 2) await this.showBaby(beat);
    await beat.turn(touched(this.catEye));
    if (look === 2) await this.catchBaby(beat);
    this.catEye.active = false;
    this.startKnocking();
  }

  private async showCat(beat: Beat): Promise<void> {
    this.catAnim.node.active = true;
    void beat.sound('mao');
    await beat.play(this.catAnim, 'catAnim');
  }

  private async showBaby(beat: Beat): Promise<void> {
    this.catAnim.node.active = false;
    this.catEyeBaby.active = true;
    void beat.sound('tianxian');
    await beat.move(this.catEyeBaby, 0.15, { y: BABY_IN_SIGHT });
  }

  private async catchBaby(beat: Beat): Promise<void> {
    const mark = this.catEyeBaby.children[0]!;
    mark.active = true;
    this.odd.find(BABY, mark);
    await beat.wait(1);
  }

  /** The landlord is there, and has not come alone. */
  private async openUp(beat: Beat): Promise<void> {
    this.stopKnocking();
    this.leftDoor.active = false;
    this.showThings('openDoor');
    this.speak(lines.yanwang);
    void beat.move(this.writing, 1, { opacity: 255 });
    await this.fadeIn(beat, 1, 'yanwang', 'face', 'coffin', 'maskLight');
    for (const { children } of [this.cowRoot, this.horseRoot]) {
      for (const [index, look] of children.entries()) look.active = index === 1;
    }
  }

  private async tearOff(sign: Node, beat: Beat): Promise<void> {
    Object.assign(this.writing, { active: true, opacity: this.isShut() ? FAINT : 255 });
    await beat.move(sign, 0.5, { opacity: 0, y: sign.y - 60 });
    sign.active = false;
  }
}
register({ Plorq_Level28 });
