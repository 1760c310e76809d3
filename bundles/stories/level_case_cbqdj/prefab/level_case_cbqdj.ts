/**
 * A boy who weighs nothing wants to go to school. Nobody at home sees him but his mother, who is long dead, and the dog;
 * they bring him back to where he lies and is waited for.
 */
import { Animation, Node, ref, register, Skeleton } from '#engine';
import { type Beat, caught, closeEyes, fillTo, follow, openEyes } from '#kit';
import { lines } from '../lines.ts';
import { LivingRoom } from './living-room.ts';

const LEAVES = 2;

export class Plorq_Level62 extends LivingRoom {
  override reactions = { clock: lines.didi };

  magicSk = ref(Animation);
  bg1_biantiao = ref(Node);
  private hasTriedDoor = false;

  bg3_boy_0000_s1 = ref(Node);
  bg3_boy_0000_s2 = ref(Node);
  bg3_boy_0001_linK = ref(Node);
  bg3_biantiao = ref(Node);
  toYard = ref(Node);
  private readonly seenOnHim = new Set<string>();

  tree = ref(Animation);
  bucket = ref(Animation);
  leaves = ref(Node);
  grave = ref(Node);
  wetGrave = ref(Node);
  bg4_flowers = ref(Node);
  dog = ref(Skeleton);
  inMouth = ref(Node);

  bitten = ref(Skeleton);
  biter = ref(Skeleton);

  protected override async tell(story: Beat): Promise<void> {
    this.setGoal('出门上学');
    void story.sound('didi');
    await story.say(lines.me1);
    await story.say(lines.me2);
    await this.tryDoor(story);
    await this.go(story, 'room', 0.43, '调查房间');
    await this.searchRoom(story);
    await this.go(story, 'mirror');
    await this.lookAtHimself(story);
    await this.go(story, 'yard', 1, '离开院子');
    await this.bringFlowers(story);
    this.comeHome();
  }

  private async go(story: Beat, scene: string, progress = 0, goal = ''): Promise<void> {
    void story.sound('walk');
    await this.changeScene(story, scene, { seconds: [0, 1, 0.3], keepsSounds: true });
    if (progress) fillTo(progress, this.levelProgress);
    if (goal) this.setGoal(goal);
  }

  // ---- the front door

  private async tryDoor(story: Beat): Promise<void> {
    await this.go(story, 'hallway', 0.14);
    await story.turn(
      follow({
        taps: [
          { on: 'bg1_biantiao', when: () => !this.hasTriedDoor, says: lines.zhitiao },
          { on: 'bg1_biantiao', ends: 'note' },
          { on: 'bg1_door', does: (_, beat) => this.pushDoor(beat) },
        ],
      }),
    );
    this.bg1_biantiao.active = false;
    await this.read(story, 'firstNote');
    this.orders.add();
    await story.say(lines.me4);
    await story.say(lines.me5);
  }

  private async pushDoor(beat: Beat): Promise<void> {
    this.hasTriedDoor = true;
    this.magicSk.node.active = true;
    void beat.sound('magic');
    void beat.play(this.magicSk, 'magic');
    await beat.say(lines.me3);
  }

  // ---- the mirror

  private async lookAtHimself(story: Beat): Promise<void> {
    const see = (change: () => void) => (place: Node) => {
      change();
      this.seenOnHim.add(place.name);
      if (this.seenOnHim.size < 3) return;
      this.bg3_biantiao.active = true;
      this.toYard.active = true;
    };
    await story.turn(
      follow({
        taps: [
          { on: 'bg3_biantiao', does: (_, beat) => this.takeThirdNote(beat) },
          { on: 'toYard', says: lines.me14, ends: 'on' },
          { on: 'bg3_xcsbRect', says: lines.me11, does: see(() => this.patchSleeve()) },
          { on: 'bg3_bzRect', says: lines.me12, does: see(() => this.takeOffScarf()) },
          { on: 'bg3_ylsbRect', says: lines.me13, does: see(() => {}) },
        ],
        done: { 1: () => this.toYard.active },
      }),
    );
  }

  private patchSleeve(): void {
    this.bg3_boy_0000_s1.active = false;
    this.bg3_boy_0000_s2.active = true;
  }

  private takeOffScarf(): void {
    this.bg3_boy_0001_linK.active = false;
  }

  private async takeThirdNote(beat: Beat): Promise<void> {
    this.bg3_biantiao.active = false;
    await this.read(beat, 'thirdNote');
    this.orders.addUpTo(3);
  }

  // ---- the yard

  private get isWatered(): boolean {
    return this.wetGrave.active;
  }

  private get fallen(): Node[] {
    return this.leaves.children.filter(({ active }) => active);
  }

  private async bringFlowers(story: Beat): Promise<void> {
    const hasFlowers = () => this.inMouth.active;
    await story.turn(
      follow({
        taps: [
          { on: ['bg4_dog', 'bg4_door'], when: hasFlowers, ends: 'bark' },
          { on: 'bg4_dog', once: true, says: lines.buren },
          { on: 'bg4_dog', does: () => caught(this, { line: lines.buxiang, sound: 'bite' }) },
          { on: 'bg4_door', says: lines.me15 },
          { on: 'bg4_three', when: () => this.fallen.length < LEAVES, does: (_, beat) => this.shakeTree(beat) },
          { on: 'bg4_jing', when: () => !this.isWatered, does: (_, beat) => this.water(beat) },
          { on: 'bg4_fengmu', says: lines.me16 },
        ],
        drops: [{ prop: 'bg4_flowers', on: 'bg4_dog', says: lines.hua, does: () => this.giveFlowers() }],
        done: { 1: () => hasFlowers() || this.bg4_flowers.active, 2: hasFlowers },
      }),
    );
  }

  private async shakeTree(beat: Beat): Promise<void> {
    void beat.sound('leaf');
    const leaf = this.leaves.children[this.fallen.length]!;
    const { x, y } = leaf;
    leaf.active = true;
    leaf.setPosition(x - 60, y + 330);
    void beat.play(this.tree, 'rustle');
    await beat.move(leaf, 0.8, { x, y, angle: leaf.angle + 200 }, { easing: 'sineInOut' });
    await this.checkShowFlower(beat);
  }

  private async water(beat: Beat): Promise<void> {
    this.bucket.node.active = true;
    void beat.sound('water');
    await beat.play(this.bucket, 'pour');
    this.bucket.node.active = false;
    this.grave.active = false;
    this.wetGrave.active = true;
    await this.checkShowFlower(beat);
  }

  /** Water and leaves are all they need. */
  private async checkShowFlower(beat: Beat): Promise<void> {
    if (!this.isWatered || this.fallen.length < LEAVES) return;
    await beat.move(this.leaves, 0.5, { opacity: 0, y: this.leaves.y - 20 });
    void beat.sound('flower');
    this.bg4_flowers.active = true;
    this.bg4_flowers.scale = 0;
    await beat.move(this.bg4_flowers, 0.5, { scale: 1 }, { easing: 'backOut' });
  }

  private giveFlowers(): void {
    this.bg4_flowers.active = false;
    this.inMouth.active = true;
    this.dog.follow('muzzle', this.inMouth);
    this.dog.play('yao');
  }

  // ---- who stands behind him, and who waits

  private comeHome(): void {
    this.keepWin();
    this.ending(async end => {
      this.dog.play('jiao');
      void end.sound('dog');
      await end.wait(1);
      await end.say(lines.me17);
      await closeEyes(this, end);
      this.enter('porch');
      await openEyes(this, end);
      await end.say(lines.parents7);
      await this.bite(end);
      void end.sound('didi');
      await this.changeScene(end, 'hospital', { seconds: [0.3, 0.3, 0.4], keepsSounds: true });
      this.speak(lines.xingle);
      this.gameWin(3);
    });
  }

  private async bite(end: Beat): Promise<void> {
    const { node } = this.biter;
    node.active = true;
    void end.sound('dog');
    await end.move(node, 0.4, { x: node.x - 330 }, { easing: 'quadIn' });
    void end.sound('bite');
    this.biter.play('yaozhu');
    this.bitten.play('tong');
    await end.say(lines.kuzi);
  }
}
register({ Plorq_Level62 });
