/**
 * Two friends take a photo on their last day at school, and go down to look for a shuttlecock. Only one of them comes back,
 * and nobody has ever heard of the other.
 */
import { Animation, Node, ref, register } from '#engine';
import { type Beat, ChoicePanel, caught, choose, SceneLight, search, ToldLevel, takePhoto, tapOn, typeOut } from '#kit';
import { CGdesc, forgotten, inCorridor, inRoom, lines } from '../lines.ts';

const SECONDS_A_LETTER = 0.13;
const LAMP = 6;
const WRITING = 8;

export class Plorq_Level78 extends ToldLevel {
  /** Nothing costs time here. */
  override missSounds = false;
  override reactions = { farEnd: lines.jintou, bed: lines.chuangpu, blackboard: lines.heiban };

  CGNode = ref(Node);

  camera = ref(Node);
  /** Zhang, before the camera and on its screen. */
  inFront = ref(Node);
  onScreen = ref(Node);
  shot = ref(Node);
  white = ref(Node);

  yumaoqiu = ref(Animation);

  light = ref(SceneLight);
  bulb = ref(Node);
  men_open = ref(Node);
  ui_show_jt = ref(Node);
  scene_yumaoqiu_2 = ref(Animation);

  scene_yingzi_3 = ref(Node);
  btnNode = ref(ChoicePanel);

  /** Whoever has come back. */
  zhang = ref(Node);
  pan = ref(Node);
  ringing = ref(Animation);
  sceneEndRole = ref(Node);

  protected override async tell(story: Beat): Promise<void> {
    await this.remember(story, CGdesc);
    void story.sound('guzhang');
    await this.changeScene(story, 'campus', { keepsSounds: true });
    await this.posePhoto(story);
    await this.playBadminton(story);
    await story.turn(search(inCorridor, id => this.onFind(id)));
    await story.say(lines.yaoshi);
    await story.say(lines.zijiqu);
    if (!(await this.walkOn(story))) {
      await story.say(lines.shouze);
      return caught(this, { by: 'youth', line: lines.liuzaizhe, sound: 'bite' });
    }
    await story.turn(search(inRoom, id => this.onFind(id)));
    await story.say(lines.youwenti);
    await this.goBack(story, (await story.turn(choose(this.btnNode))) === 'btn_shangLou');
  }

  private async remember(beat: Beat, text: string): Promise<void> {
    void this.playEffect('dazi', 'dazi', true);
    await typeOut(beat, this.CGNode, text, SECONDS_A_LETTER);
    this.stopEffect('', 'dazi');
  }

  // ---- the last day

  private async posePhoto(story: Beat): Promise<void> {
    this.CGNode.active = false;
    await story.say(lines.biye);
    this.inFront.active = true;
    for (const who of ['boy', 'youth']) this.figureOf(who)!.play('hezhao');
    void story.move(this.inFront, 0.5, { opacity: 255 });
    void story.move(this.onScreen, 0.5, { opacity: 255 });
    await story.move(this.camera, 0.5, { y: 0 }, { easing: 'backOut' });
    await story.turn(tapOn('paizhao'));
    void story.sound('paizhao');
    await takePhoto(story, this.white, this.shot);
    await story.linger(1);
    await story.move(this.camera, 0.3, { y: -1000 }, { easing: 'quadIn' });
  }

  private async playBadminton(story: Beat): Promise<void> {
    await this.changeScene(story, 'court');
    await story.say(lines.daqiu);
    for (const who of ['boy', 'youth']) this.figureOf(who)!.play('daqiu');
    void story.sound('yumaoqiu');
    this.yumaoqiu.node.active = true;
    await story.play(this.yumaoqiu, 'yumaoqiu');
    for (const who of ['boy', 'youth']) this.figureOf(who)!.play('daiji');
    await story.say(lines.dixia);
    await story.say(lines.jian);
    await story.say(lines.yiqi);
    await this.changeScene(story, 'corridor');
    void this.playEffect('deng', 'deng', true);
  }

  // ---- below

  private onFind(id: number): void {
    if (id === WRITING) this.scene_yingzi_3.active = true;
    if (id !== LAMP) return;
    void this.playEffect('guandeng');
    this.switchLamp(false);
  }

  private switchLamp(isOn: boolean): void {
    this.bulb.active = isOn;
    void this.light.turn(isOn ? 'ward' : 'phone', 0.2);
  }

  /** However far he goes, it is the same corridor. False when he picks up what nobody should. */
  private async walkOn(story: Beat): Promise<boolean> {
    for (const line of [lines.haochang, lines.meidong, lines.shenme]) {
      await this.followArrow(story);
      await this.changeScene(story, 'corridor', { seconds: [0.2, 0.8, 0.5] });
      // He has switched it off himself.
      if (line === lines.meidong) this.switchLamp(true);
      await story.say(line);
    }
    await this.openDoor(story);
    if ((await this.followArrow(story)) === 'scene_yumaoqiu_2') return false;
    void story.move(this.scene, 1.6, { scale: 4 }, { easing: 'quadIn' });
    await story.say(lines.kuai);
    await this.changeScene(story, 'room', { seconds: [0, 0.6, 1] });
    return true;
  }

  private async followArrow(story: Beat): Promise<string> {
    this.ui_show_jt.active = true;
    const way = await story.turn({ ...tapOn('scene_yumaoqiu_2', 'ui_show_jt'), hint: 3 });
    this.ui_show_jt.active = false;
    void story.sound('jiaobu');
    return way;
  }

  private async openDoor(story: Beat): Promise<void> {
    void story.sound('kaimen');
    this.men_open.active = true;
    this.scene_yumaoqiu_2.node.active = true;
    await story.play(this.scene_yumaoqiu_2, 'yumaoqiu01');
  }

  // ---- the day after

  /** One of them is back. */
  private async goBack(story: Beat, isZhang: boolean): Promise<void> {
    this.keepWin();
    (isZhang ? this.zhang : this.pan).active = true;
    await this.changeScene(story, 'classroom');
    void story.sound('paizhuo');
    await story.say(isZhang ? lines.laoshi : lines.bujian);
    await story.say(isZhang ? lines.panbowen : lines.zhangdeshuai);
    this.ringing.play('beckon');
    await story.turn({ ...tapOn('sceneEndPhone'), hint: 6 });
    this.ending(async end => {
      this.sceneEndRole.active = true;
      void end.sound('xiaoshi');
      await end.move(this.sceneEndRole.find(isZhang ? 'pan' : 'zhang')!, 1.5, { opacity: 0 });
      await this.remember(end, forgotten);
      this.gameWin(0);
    });
  }
}
register({ Plorq_Level78 });
