/** His parents look for him in front of a camera, and do not see him. */
import { Node, ProgressBar, ref, Skeleton } from '#engine';
import {
  type Beat,
  CountdownBar,
  caught,
  FlyCoinCom,
  fillTo,
  follow,
  giveWay,
  levelScreen,
  lookCloser,
  NotesFound,
  NumScrollEffect,
  QuickClickCom,
  SceneLight,
  type SpokenLine,
  ToldLevel,
} from '#kit';
import { lines } from '../lines.ts';

/** From when she appears until nobody gets out any more. */
const SECONDS_TO_FLEE = 20;
const EARNED_BEFORE = 22;
const EARNED = 100000;

export abstract class LivingRoom extends ToldLevel {
  override reachesHidden = false;

  orders = ref(NotesFound);
  levelProgress = ref(ProgressBar);
  timeLeft = ref(CountdownBar);

  roomLight = ref(SceneLight);
  stepdad = ref(Skeleton);
  stepmum = ref(Skeleton);
  bg2_nvGui = ref(Node);
  bg2_zhituan = ref(Node);
  btn_Leave = ref(Node);

  bg2_phone_ui_gift = ref(QuickClickCom);
  bg2_phone_ui_gift_open = ref(Node);
  bg2_phone_ui_money = ref(NumScrollEffect);
  bg2_phone_ui_flyCoin = ref(FlyCoinCom);
  private isFlyCoin = false;

  protected async searchRoom(story: Beat): Promise<void> {
    this.bg2_phone_ui_gift.init();
    this.bg2_phone_ui_money.init();
    this.bg2_phone_ui_money.playAnim(EARNED_BEFORE, 0);
    const isHaunted = () => this.bg2_nvGui.active;
    const hasRead = () => this.orders.known > 1;
    await story.turn(
      follow({
        taps: [
          { on: 'bg2_idCard', does: (_, beat) => this.study(beat, 'bg2_idCardUI', lines.me6) },
          { on: 'bg2_photoNode', says: lines.me7 },
          { on: 'bg2_jiangzhuang', says: lines.me8 },
          { on: 'bg2_panjueshu', does: (_, beat) => this.study(beat, 'bg2_panjueshu_UI', lines.me9) },
          { on: 'bg2_phone', does: (_, beat) => this.watchStream(beat) },
          { on: 'bg2_zhituan', does: (_, beat) => this.unfold(beat) },
          { on: 'bg2_nvGui', says: lines.ghost },
          { on: 'bg2_jingzi', when: isHaunted, ends: 'out' },
          { on: 'bg2_jingzi', says: lines.jingzi },
          { on: 'bg2_ligth', when: () => !isHaunted(), says: lines.deng },
          { on: 'bg2_ligth', once: true, when: () => !hasRead(), says: lines.deng },
          { on: 'bg2_ligth', once: true, when: hasRead, says: lines.biekai },
          { on: 'bg2_ligth', does: () => this.waitClickZhitiaoCB() },
          { on: 'bg2_parents', once: true, says: lines.bierao },
          { on: 'bg2_parents', does: () => caught(this, { by: 'stepdad', line: lines.parents1, sound: 'scream' }) },
        ],
        done: { 1: isHaunted },
      }),
    );
    this.timeLeft.stop();
    this.timeLeft.node.active = false;
  }

  /** Until it is put away. */
  protected read(beat: Beat, closeUp: string): Promise<void> {
    return beat.turn(new Promise<void>(resolve => lookCloser(this, closeUp, resolve)));
  }

  /** Time stands still meanwhile: nobody hurries through what has to be understood. He says afterwards what he thinks of it. */
  private async study(beat: Beat, closeUp: string, remark: SpokenLine): Promise<void> {
    levelScreen().pauseTime();
    await this.read(beat, closeUp);
    levelScreen().recoverTime();
    this.speak(remark);
  }

  // ---- the stream

  private async watchStream(beat: Beat): Promise<void> {
    this.speak(lines.parents2);
    await this.read(beat, 'bg2_phone_ui');
    if (this.isFlyCoin) await this.appear(beat);
  }

  /** One tap does not open it, but it counts. */
  nudgeGift(gift: Node): void {
    void giveWay(gift);
  }

  /** The gift was tapped open. */
  QuickClickGiftCB(): void {
    if (this.isFlyCoin) return;
    this.isFlyCoin = true;
    this.bg2_phone_ui_gift.node.active = false;
    this.bg2_phone_ui_gift_open.active = true;
    void this.playEffect('money');
    this.bg2_phone_ui_flyCoin.playFlyCoinAnim(80, 10, 0.5);
    this.bg2_phone_ui_money.playAnim(EARNED, 1);
  }

  private async appear(beat: Beat): Promise<void> {
    this.stepmum.play('facai');
    await beat.say(lines.parents3);
    for (const light of ['phone', 'lamp', 'phone', 'lamp', 'phone'] as const) {
      void beat.sound('light');
      void this.roomLight.turn(light, 0.08);
      await beat.wait(light === 'lamp' ? 0.5 : 0.16);
    }
    this.bg2_nvGui.active = true;
    void beat.sound('scream');
    this.stepdad.play('xia');
    this.stepmum.play('xia');
    this.setGoal('逃离房间');
    fillTo(0.7, this.levelProgress);
    await beat.say(lines.parents4);
    if (this.orders.known < 2) this.bg2_zhituan.active = true;
    this.timeLeft.run(SECONDS_TO_FLEE, () => this.waitClickZhitiaoCB());
  }

  // ---- who is to be believed

  private async unfold(beat: Beat): Promise<void> {
    this.bg2_zhituan.active = false;
    await this.read(beat, 'secondNote');
    this.orders.add();
    this.btn_Leave.active = true;
    this.speak(lines.me10);
  }

  click_btn_Leave(): void {
    caught(this, { by: 'stepmum', line: lines.parents6, sound: 'scream' });
  }

  /** Nobody gets out any more. */
  private waitClickZhitiaoCB(): void {
    for (const name of ['bg2_phone_ui', 'secondNote']) this.node.find(name)!.active = false;
    caught(this, { by: 'stepdad', line: lines.parents5, sound: 'scream' });
  }
}
