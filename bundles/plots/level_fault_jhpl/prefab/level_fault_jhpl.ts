/** Four friends in the wood, and one of them too many. Who he is can be seen by whoever looks at the ground. */
import { Node, ref, register, type TouchEvent } from '#engine';
import {
  type Beat,
  ChoicePanel,
  choose,
  faults,
  type levelDrag,
  MoveCode,
  readOut,
  type SpokenLine,
  ToldLevel,
} from '#kit';
import { atCamp, byRiver, lines, onHim, trustedHer, trustedHim, wentAlong } from '../lines.ts';

export class level_fault_jhpl extends ToldLevel {
  override penCriterion = 20;

  goAlong = ref(ChoicePanel);
  trust = ref(ChoicePanel);

  node_xj = ref(Node);
  node_xj_sb = ref(Node);
  node_xj_share = ref(Node);

  node_xxj = ref(Node);
  node_xj2 = ref(Node);

  node_xz_box = ref(Node);
  stranger = ref(Node);

  path = ref(Node);
  node_fgj1 = ref(Node);
  node_fgj2 = ref(Node);
  node_over1 = ref(Node);
  node_over2 = ref(Node);
  node_over3 = ref(Node);

  private foundAtCamp = 0;

  override init(): void {
    super.init();
    this.initItemDrag(this.node_xxj);
    this.initItemDrag(this.node_xz_box);
    // The photo stays until somebody in it is found.
    this.node_xj2.on('touchend', ({ target }: TouchEvent) => {
      if (target === this.node_xj2) this.moneyTip('仔细看看，照片里多了谁？', this.node_xj2);
    });
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.linger(2.5);
    void story.sound('audio_zpnq');
    await story.linger(2.5);
    await this.changeScene(story, 'fire', { keepsSounds: true });
    for (const id of [30, 31, 32, 33] as const) await story.say(lines[id]);
    if ((await story.turn(choose(this.goAlong))) === 'btn_wyq') return this.followTheSong();
    await this.takePhoto(story);
    await this.changeScene(story, 'camp');
    await story.say(lines[35]);
    await story.turn(faults('node_fault', atCamp, { more: ['node_fault_6'], onFind: id => this.lookRound(id) }));
    await story.say(lines[37]);
    await this.changeScene(story, 'river');
    await story.say(lines[38]);
    await story.turn(faults('node_fault2', byRiver));
    await this.comeBack(story);
    await story.turn(faults('node_fault3', onHim));
    await story.say(lines[51]);
    const isHim = (await story.turn(choose(this.trust))) === 'btn_xxsy';
    this.ending(end => this.findTheWay(end, isHim));
  }

  // ---- by the fire

  private async takePhoto(story: Beat): Promise<void> {
    await story.say(lines[34]);
    this.node_xj.active = true;
    await story.move(this.node_xj, 1, { y: -8 }, { easing: 'quadOut' });
    await story.linger(1);
    void story.sound('audio_pz');
    this.node_xj_sb.active = true;
    this.node_xj_share.active = false;
    await story.move(this.node_xj_sb, 1, { opacity: 0 });
    await story.linger(1.7);
  }

  // ---- at the camp

  /** One thing leads to the next. */
  private lookRound(id: number): void {
    this.foundAtCamp += 1;
    if (id === 6) this.node_xj2.active = this.node_xxj.active = false;
    if (this.foundAtCamp === 4) this.showThings('node_gb', 'fault_5');
    if (id === 5) {
      this.aside(async beat => {
        await beat.wait(4.5);
        void beat.sound('audio_tq');
        this.showThings('node_fx', 'fault_4');
      });
    }
  }

  override dragMove(name: string): number {
    return name === 'node_xxj' ? MoveCode.none : MoveCode.up;
  }

  override dragResetPos({ node }: levelDrag): boolean {
    if (node === this.node_xxj) {
      void this.playEffect('audio_xjgz');
      this.node_xj2.active = true;
    } else {
      void this.playEffect('audio_xz');
      this.node_xz_box.active = false;
      this.showThings('fault_12');
    }
    return true;
  }

  // ---- by the river

  private async comeBack(story: Beat): Promise<void> {
    this.stranger.opacity = 0;
    this.stranger.active = true;
    await story.move(this.stranger, 0.6, { opacity: 255 });
    this.figureOf('role6')!.play('jiao');
    await story.say(lines[45]);
    await story.say(lines[46]);
  }

  // ---- the ends

  private followTheSong(): void {
    this.ending(async end => {
      await end.say(lines[36]);
      await this.tellTruth(end, this.node_over1, wentAlong);
      this.gameLose(1);
    });
  }

  private async findTheWay(end: Beat, isHim: boolean): Promise<void> {
    if (!isHim) this.keepWin();
    await end.say(lines[isHim ? 52 : 54]);
    await end.say(lines[isHim ? 53 : 55]);
    await this.changeScene(end, 'path');
    this.node_fgj2.active = !isHim;
    await end.wait(1);
    // There it is, at the end of the way.
    await end.move(this.path, 1, { x: -375, y: -300, scale: 2 }, { easing: 'sineInOut' });
    if (isHim) {
      this.node_fgj1.active = true;
      void end.sound('audio_zpnq');
    }
    await end.wait(1.5);
    await this.tellTruth(end, isHim ? this.node_over2 : this.node_over3, isHim ? trustedHim : trustedHer);
    if (isHim) this.gameLose(1);
    else this.gameWin(1);
  }

  private tellTruth(end: Beat, news: Node, said: Record<string, SpokenLine>): Promise<void> {
    return readOut(end, news, Object.values(said));
  }
}
register({ level_fault_jhpl });
