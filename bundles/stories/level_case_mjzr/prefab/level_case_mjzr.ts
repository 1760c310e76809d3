/** A stormy night, a bulletin on the screen, and two visitors who say that they are the police. */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, ChoicePanel, choose, SceneLight, search, ToldLevel, tapOn, walk } from '#kit';
import { first, lines, second, wanted } from '../lines.ts';

const ALL_BUT_THE_FACE = 5;

/** Of the door, from shut to open. */
const SHUT = 1;
const AJAR = 0.72;
const OPEN = 0.12;

export class Plorq_Level64 extends ToldLevel {
  override reactions = {
    window: lines.yu,
    tea: lines.cha,
    cell: lines.longzi,
    keys: lines.yaoshi,
    coat: lines.yifu,
    van: lines.che,
    outside: lines.san,
    sk_man: lines.zhiban,
    onVideo: lines.guai,
    sk_youth: lines.guai,
    sk_boss: lines.guai,
    partner: lines.guai,
  };

  officeLight = ref(SceneLight);
  man = ref(Skeleton);
  coat = ref(Node);
  atEase = ref(Node);
  inCell = ref(Node);

  onVideo = ref(Skeleton);
  scar = ref(Node);
  flash = ref(Node);
  private readonly onScreen = search(wanted, () => this.sharpen());

  door = ref(Node);
  visitorA = ref(Skeleton);
  visitorB = ref(Skeleton);
  partner = ref(Node);
  letIn = ref(ChoicePanel);

  override initOne(): void {
    super.initOne();
    for (const figure of [this.onVideo, this.visitorA, this.visitorB]) figure.followAll();
  }

  protected override async tell(story: Beat): Promise<void> {
    void this.playEffect('dalei', 'dalei', true);
    await this.lightning(story);
    await story.say(lines.fan);
    await story.turn(tapOn('computer'));
    await this.lookAtScreen(story);
    await story.turn(this.onScreen);

    await this.changeScene(story, 'hall');
    await this.answerDoor(story, this.visitorA.node);
    await story.say(lines.anfa);
    await story.turn(search(first));
    const isLetIn = (await story.turn(choose(this.letIn))) === 'yes';
    await story.say(isLetIn ? lines.peihe : lines.bupeihe);
    await this.moveDoor(story, SHUT);
    this.visitorA.node.active = false;

    this.partner.active = true;
    await this.answerDoor(story, this.visitorB.node);
    await story.say(lines.qingkuang);
    await story.turn(search(second));
    if ((await story.turn(choose(this.letIn))) === 'yes') this.letThemIn();
    else this.shutThemOut();
  }

  private async lightning(beat: Beat): Promise<void> {
    void beat.sound('lei');
    this.officeLight.flash('storm');
    await beat.wait(0.5);
  }

  // ---- the screen

  private async lookAtScreen(story: Beat): Promise<void> {
    void story.sound('deng');
    const { scene } = this;
    await story.move(scene, 0.6, { scale: 2.6, x: -200, y: 260 }, { easing: 'quadIn' });
    this.enter('screen');
    scene.scale = 1;
    scene.setPosition(0, 0);
    await story.say(lines.tongbao);
  }

  /** With all else found, the picture is worked out anew: he has no glasses on. */
  private sharpen(): void {
    if (this.onScreen.found.size !== ALL_BUT_THE_FACE) return;
    this.beat(async beat => {
      await beat.wait(0.6);
      void beat.sound('tu');
      this.flash.opacity = 255;
      this.onVideo.skin = 'sharp';
      this.scar.active = true;
      await beat.move(this.flash, 0.5, { opacity: 0 });
      this.speak(lines.gaoqing);
    });
  }

  // ---- the door

  private async answerDoor(story: Beat, visitor: Node): Promise<void> {
    await story.hear('men');
    await story.say(lines.laile);
    visitor.active = true;
    await this.moveDoor(story, OPEN);
  }

  private async moveDoor(beat: Beat, scaleX: number): Promise<void> {
    void beat.sound(scaleX === SHUT ? 'guanmen' : 'kaimen');
    await beat.move(this.door, 0.45, { scaleX }, { easing: 'sineInOut' });
  }

  // ---- the ends: either way they are where they belong

  private letThemIn(): void {
    this.keepWin();
    this.ending(async end => {
      await this.showStation(end);
      await end.say(lines.guanbuzhu);
      this.tellWhere();
    });
  }

  private shutThemOut(): void {
    this.keepWin();
    this.ending(async end => {
      await this.moveDoor(end, SHUT);
      this.visitorB.node.active = false;
      this.partner.active = false;
      await end.wait(0.5);
      await this.slipIn(end);
      await this.showStation(end);
      await end.say(lines.wangjile);
      this.tellWhere();
    });
  }

  private async slipIn(end: Beat): Promise<void> {
    const { node } = this.visitorA;
    node.active = true;
    await this.moveDoor(end, AJAR);
    await walk(end, this.visitorA, { x: 200, y: 0 }, { does: 'qiao', pace: 0.8 });
    // And the other one after him.
    this.visitorB.node.x += 90;
    this.visitorB.node.active = true;
    await end.wait(0.9);
  }

  /** The same room by light, and the coat no longer hangs over the sign. */
  private async showStation(end: Beat): Promise<void> {
    this.coat.active = false;
    this.inCell.active = true;
    this.man.skin = 'uniform';
    this.man.play('deyi');
    this.man.node.position = this.atEase.position;
    this.officeLight.turn('ceiling');
    await this.changeScene(end, 'office');
    void end.sound('suo');
  }

  private tellWhere(): void {
    this.speak(lines.paichusuo);
    this.gameWin(2);
  }
}
register({ Plorq_Level64 });
