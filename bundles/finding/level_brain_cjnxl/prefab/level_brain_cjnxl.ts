/** An inn with six guests, each of whom waits for somebody; and a passer-by who can be anybody. */
import { G } from '#core';
import { Animation, Label, Node, Particles, type Point, ref, register, Skeleton } from '#engine';
import { type Beat, ListSlot, levelBase, NodeDragComNew, type SpokenLine, touch } from '#kit';
import { lines } from '../lines.ts';
import { baseLooks, changes, enough, type Look, misfits, passers, visitors } from '../pairs.ts';

/** Along the carpet: where they set out, face the door, have passed it, and are gone. */
const START = -345;
const DOOR = 0;
const PAST = 40;
const GONE = 634;
/** For somebody whom nobody waits for: all the way, and until the answer comes out of the door. */
const WAY_SECONDS = 5;
const DOOR_SECONDS = 1.4;

type Visitor = (typeof visitors)[number];
type Pairing = NonNullable<Visitor['answers'][Look]>;

export class Plorq_Level37 extends levelBase {
  node_fault_bg!: Node;
  startMoveBtn = ref(Node);
  doorOpenNode = ref(Node);
  doorCloseNode = ref(Node);
  /** Tells who is waited for, too. */
  sign = ref(Node);

  headscarfNode = ref(NodeDragComNew);
  floorNode = ref(NodeDragComNew);
  spearNode = ref(NodeDragComNew);
  whipNode = ref(NodeDragComNew);

  /** One head for each guest, by name. */
  layOut = ref(Node);
  foundCount = ref(Label);

  /** With the passer-by on it. */
  carpet = ref(Node);
  /** On the node of the passer-by. */
  downRoleAnim = ref(Animation);
  sk_lady!: Skeleton;
  sk_gent!: Skeleton;
  downRoleRect = ref(Node);
  /** With the sign for another one. */
  plate = ref(Node);
  lookName = ref(Label);

  doorAnimRoot = ref(Animation);
  /** Has a figure for each guest, by name. */
  doorRoleRoot = ref(Node);
  doorRoleRect = ref(Node);

  lineSk = ref(Animation);
  pinkNode = ref(Node);
  flowEffect = ref(Particles);

  beFindRoleMap: Record<string, true> = {};
  doorRoleIndex = 0;
  downRoleIndex = 0;
  private look: Look = baseLooks[0]!;
  private isLady = true;
  /** About the last thing that did not suit. */
  private complaint: SpokenLine | null = null;

  // ---- the start

  override initOne(): void {
    for (const thing of this.things) thing.init();
    for (const place of [this.downRoleRect, this.plate]) place.on('touchend', () => this.changeDownRole());
    for (const knocker of [this.doorRoleRect, this.sign]) knocker.on('touchend', () => this.knock());
    this.startMoveBtn.on('touchend', () => this.downRoleMove());
  }

  override init(): void {
    const map = this.initMap(this.node_fault_bg);
    map.banMove(true);
    map.banScale(true);
    this.hideTalk();
    this.playBGM();
    this.wear(baseLooks[0]!);
    this.refreshDoorRole();
    this.refreshHead();
    this.aside(beat => beat.say(this.visitor.greets));
  }

  private get things(): NodeDragComNew[] {
    return [this.headscarfNode, this.floorNode, this.spearNode, this.whipNode];
  }

  override errClick(point: Point): void {
    this.showMiss(point);
  }

  // ---- the guests

  private get visitor(): Visitor {
    return visitors[this.doorRoleIndex]!;
  }

  private figure(name: string): Skeleton {
    return this.doorRoleRoot.child(`sk_${name}`)!.getComponent(Skeleton)!;
  }

  private get doorRoleSk(): Skeleton {
    return this.figure(this.visitor.name);
  }

  refreshDoorRole(): void {
    for (const guest of this.doorRoleRoot.children) guest.active = guest === this.doorRoleSk.node;
    this.doorRoleSk.play(this.visitor.pose);
  }

  refreshHead(): void {
    for (const { name, title } of visitors) {
      const head = this.layOut.child(name)!.getComponent(ListSlot)!;
      if (this.beFindRoleMap[name]) head.show(title);
      else head.clear();
    }
    this.foundCount.text = `已牵线 ${this.pairs}/${visitors.length}`;
  }

  private get pairs(): number {
    return Object.keys(this.beFindRoleMap).length;
  }

  /** The next one who still waits. */
  getNextDoorRoleIndex(): number {
    const others = visitors.map((_, step) => (this.doorRoleIndex + step + 1) % visitors.length);
    return others.find(index => !this.beFindRoleMap[visitors[index]!.name]) ?? this.doorRoleIndex;
  }

  /** The last one does not go in again. */
  private knock(): void {
    if (this.pairs < visitors.length - 1) this.changeDoorRole();
    else this.speak(this.visitor.greets);
  }

  changeDoorRole(): void {
    this.hush();
    this.beat(async beat => {
      this.openDoor(true);
      await beat.play(this.doorAnimRoot, 'inDoorAnim');
      await this.nextDoorRole(beat);
    });
  }

  async nextDoorRole(beat: Beat): Promise<void> {
    this.openDoor(true);
    await beat.wait(0.2);
    this.doorRoleIndex = this.getNextDoorRoleIndex();
    this.refreshDoorRole();
    this.doorRoleRoot.opacity = 255;
    await beat.play(this.doorAnimRoot, 'outDoorAnim');
    this.openDoor(false);
    await beat.play(this.doorAnimRoot, 'CanKao');
    // The player need not wait for the end of it.
    this.aside(greeting => greeting.say(this.visitor.greets));
  }

  private openDoor(isOpen: boolean): void {
    if (isOpen && !this.doorOpenNode.active) void this.playEffect('kaimen');
    this.doorOpenNode.active = isOpen;
    this.doorCloseNode.active = !isOpen;
  }

  // ---- the passer-by

  private get passer(): Skeleton {
    return this.isLady ? this.sk_lady : this.sk_gent;
  }

  private wear(look: Look): void {
    this.look = look;
    this.isLady = look in this.sk_lady.data!.animations;
    for (const figure of [this.sk_lady, this.sk_gent]) figure.node.active = figure === this.passer;
    this.passer.skin = look;
    this.passer.play(look);
    this.lookName.text = passers[look];
  }

  changeDownRole(): void {
    if (this.complaint) this.hush(this.complaint);
    this.beat(beat => this.nextLook(beat));
  }

  private async nextLook(beat: Beat): Promise<void> {
    this.downRoleIndex++;
    this.downRoleAnim.node.x = START;
    this.spearNode.reset();
    this.wear(baseLooks[this.downRoleIndex % baseLooks.length]!);
    void beat.sound('bianshen');
    await beat.play(this.downRoleAnim, 'CanKao');
  }

  dragEndCall(thing: Node): void {
    const isWorn = touch(thing, this.downRoleRect);
    const look = isWorn && changes[thing.name]?.[this.look];
    if (!look) {
      this.showMiss(thing.worldPosition());
      if (isWorn) this.complain(thing.name);
      return;
    }
    this.wear(look);
    void this.playEffect('hecheng');
    this.downRoleAnim.play('CanKao');
    this.showHit(this.downRoleRect.worldPosition());
    if (thing === this.spearNode.node) thing.active = false;
  }

  private complain(thing: string): void {
    const refusals = baseLooks.includes(this.look) ? misfits[thing]! : enough;
    this.complaint = refusals[this.isLady ? 'lady' : 'gent'];
    this.speak(this.complaint);
  }

  // ---- past the door

  downRoleMove(): void {
    this.hush();
    const pairing = this.visitor.answers[this.look];
    this.passer.play(`${this.look}_zou`);
    if (pairing) this.beat(beat => this.meet(pairing, beat));
    else this.erroMove();
  }

  /** It is a long way: who has heard the answer can tap, and need not wait for the end. */
  private erroMove(): void {
    this.beat(async beat => {
      void beat.move(this.downRoleAnim.node, WAY_SECONDS, { x: GONE });
      await beat.wait(DOOR_SECONDS);
      const { refuses, regrets } = this.visitor;
      const answer = this.speak(regrets?.[this.look] ?? refuses);
      await beat.linger(Math.max(answer, WAY_SECONDS - DOOR_SECONDS));
      beat.cancel();
      this.hush();
      this.changeDownRole();
    });
  }

  private async meet(pairing: Pairing, beat: Beat): Promise<void> {
    const { node } = this.downRoleAnim;
    const { isRomantic } = pairing;
    // The last two have found each other, whoever stays to see it.
    if (this.pairs === visitors.length - 1) this.keepWin();
    // In place of the music.
    if (G.audio.getMusic()) void beat.wait(0.3).then(() => beat.sound(isRomantic ? 'meixing' : 'bianzhuang'));
    await beat.move(node, 1.2, { x: DOOR });
    this.passer.timeScale = 0.3;
    this.doorRoleSk.play(pairing.pose);
    if (!pairing.first) this.fallInLove(pairing);
    await beat.move(node, isRomantic ? 1.1 : 2.2, { x: PAST });
    this.passer.timeScale = 1;
    this.beFindRoleMap[this.visitor.name] = true;
    this.refreshHead();
    await Promise.all([this.answer(pairing, beat), beat.move(node, isRomantic ? 5.1 : 1.8, { x: GONE })]);
    void beat.sound('zhaochu');
    await this.part(pairing, beat);
    if (!this.checkWin()) await this.nextDoorRole(beat);
  }

  private fallInLove({ isRomantic }: Pairing): void {
    this.lineSk.node.active = true;
    this.lineSk.play('animation');
    this.pinkNode.opacity = 255;
    if (!isRomantic) return;
    this.flowEffect.node.active = true;
    this.flowEffect.restart();
  }

  private async answer(pairing: Pairing, beat: Beat): Promise<void> {
    const { says, first } = pairing;
    if (says) await beat.say(says);
    if (!first) return;
    await beat.play(this.doorRoleSk, first, 'daiji02');
    this.fallInLove(pairing);
    await beat.wait(1);
  }

  /** The guest goes where the thread leads. */
  private async part({ isRomantic }: Pairing, beat: Beat): Promise<void> {
    const { node } = this.doorRoleSk;
    const blink = isRomantic ? 0.075 : 0.1;
    void this.nextLook(beat);
    void beat.move(this.pinkNode, 0.5, { opacity: 0 });
    for (let count = 0; count < 3; count++) {
      await beat.move(node, blink, { opacity: 0 });
      await beat.move(node, blink, { opacity: 255 });
    }
    await beat.move(this.doorRoleRoot, 0.5, { opacity: 0 });
    await beat.wait(isRomantic ? 1 : 0.5);
    this.flowEffect.node.active = false;
  }

  // ---- the end

  checkWin(): boolean {
    const isWon = this.pairs === visitors.length;
    if (!isWon) return false;
    this.ending(beat => this.celebrate(beat));
    return true;
  }

  /** All of them come out once more. */
  private async celebrate(beat: Beat): Promise<void> {
    this.openDoor(true);
    for (const thing of [this.carpet, this.startMoveBtn]) thing.active = false;
    for (const { name, answers } of visitors) {
      const guest = this.figure(name);
      guest.node.active = true;
      guest.node.position = this.doorRoleRoot.toLocal(this.node.find(`party/${name}`)!.worldPosition());
      guest.play(Object.values(answers).at(-1)!.pose);
    }
    this.doorRoleRoot.opacity = 255;
    this.pinkNode.opacity = 255;
    this.flowEffect.node.active = true;
    this.flowEffect.restart();
    await beat.play(this.doorAnimRoot, 'outDoorAnim');
    await beat.say(lines.ganbei);
    this.gameWin();
  }
}
register({ Plorq_Level37 });
