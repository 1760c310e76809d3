/** Somebody asks very politely to be let in. She is on all screens, and each time one storey nearer. */
import { Node, ref, register } from '#engine';
import {
  type Beat,
  ChoicePanel,
  CountdownBar,
  caught,
  choose,
  closingSeconds,
  faults,
  follow,
  type levelDrag,
  MoveCode,
  Opening,
  type Swipe,
  ToldLevel,
  toastScreen,
  within,
} from '#kit';
import { lines, type Visit, visits } from '../lines.ts';

/** Rows of hints: the rooms have the first four. */
const HINT = { plug: 5, question: 6, monitor: 7 };
const LAST_CHANCE = 5;
/** A finger that went less far has not pulled. */
const PULLED = 20;
const GIGGLES = [3, 17];

export class level_7008 extends ToldLevel {
  override reactions = { node_jk_1: lines[32], plug: lines[55] };
  /** A plug is pulled as well as touched. */
  override swipes: Swipe[] = [{ on: ['plug', 'node_ct_box'], does: plug => this.errClick(plug.worldPosition()) }];

  hub = ref(Node);
  node_btn = ref(ChoicePanel);
  time = ref(CountdownBar);
  onAllScreens = ref(Node);
  curtains = ref(Opening);
  liftLeft = ref(Node);
  liftRight = ref(Node);
  door = ref(Opening);
  node_ww3 = ref(Node);
  node_ww5 = ref(Node);

  private found = 0;
  /** Asks for something that can be moved. */
  private cue: Beat | null = null;

  /** What lies behind each of the things that can be moved. */
  private readonly opens: Record<string, () => void> = {
    node_ww_box: () => {
      void this.playEffect('audio_cwt');
      this.showThings('node_ww2', 'fault_1');
    },
    node_ch_box: () => {
      void this.playEffect('audio_kch');
      void this.curtains.open();
      this.lookOut();
    },
    node_dt_box: () => this.openLift(),
    node_men_box: () => {
      void this.playEffect('audio_km');
      void this.door.open();
      this.showThings('fault_23');
    },
  };

  override init(): void {
    super.init();
    for (const name of Object.keys(this.opens)) this.initItemDrag(this.node.find(name)!);
  }

  protected override async tell(story: Beat): Promise<void> {
    // Before he looks at any monitor, nothing is told of the rooms.
    this.setLevelStep(HINT.monitor);
    await story.say(lines[30]);
    for (const [index, visit] of visits.entries()) {
      await this.watch(story, visit, index + 1);
      await this.lookRound(story, visit, index + 1);
      if (visit.asks) {
        await story.say(visit.asks.question);
        const question = this.getLevelLang(visit.asks.question.clip);
        const answer = await story.turn(choose(this.node_btn, { question, hint: HINT.question }));
        if (answer === 'btn_ky') return caught(this, { by: 'near', line: visit.asks.yes, sound: 'audio_trcx' });
        await story.say(visit.asks.no);
      }
      await this.changeScene(story, 'hub');
      await story.say(visit.returns);
    }
    await this.takeLastChance(story);
  }

  // ---- at the monitors

  private async watch(story: Beat, { monitor }: Visit, number: number): Promise<void> {
    const name = `node_jk_${number}`;
    const screen = this.scene.find(name)!;
    void story.sound('audio_dnsp');
    this.showThings(`node_sb_${number}`);
    await story.wait(0.6);
    this.scene.find(`node_sb_${number}`)!.active = false;
    screen.active = true;
    await story.say(monitor);
    await story.turn(follow({ taps: [{ on: name, ends: name }], hint: HINT.monitor }));
    void this.playEffect('audio_ddn');
    // The first one stays on, and has nothing more to show.
    if (number > 1) screen.active = false;
    else screen.child('cue')!.active = false;
  }

  private async takeLastChance(story: Beat): Promise<void> {
    void story.sound('audio_dngz');
    this.onAllScreens.opacity = 0;
    this.onAllScreens.active = true;
    await story.move(this.onAllScreens, 1, { opacity: 255 });
    this.figureOf('man')!.play('jingxia');
    await story.say(lines[54]);
    this.speak(lines[51]);
    this.showThings('node_ct_box');
    this.time.run(LAST_CHANCE, () => {});
    const pull = follow({ taps: [{ on: 'node_ct_box', ends: 'pulled' }], hint: HINT.plug });
    const isPulled = await story.turn(within(LAST_CHANCE, pull));
    this.time.node.active = false;
    if (isPulled) this.ending(end => this.switchOff(end));
    else caught(this, { by: 'near', line: lines[52], sound: 'audio_trcx' });
  }

  // ---- in the rooms

  private async lookRound(story: Beat, { room, enters, wrong, cue }: Visit, hint: number): Promise<void> {
    await this.changeScene(story, room);
    if (enters) await story.say(enters);
    this.found = 0;
    this.cue = this.aside(async beat => {
      for (;;) {
        void beat.sound(cue);
        await beat.wait(5.1);
      }
    });
    await story.turn(faults('node_fault', wrong, { hint, onFind: id => this.goOn(room, id) }));
    this.cue.cancel();
    if (room === 'threshold') await this.fallShut(story);
  }

  /** The last ones come while nobody looks. */
  private goOn(room: string, id: number): void {
    this.found += 1;
    if (GIGGLES.includes(id)) void this.playEffect('audio_www');
    if (room === 'storage' && this.found === 4) this.come('node_wws', 'fault_5', 'fault_6');
    if (room === 'corridor') this.scene.find('lids')!.active = false;
    if (room === 'corridor' && this.found === 5) this.lookOut();
    if (room === 'threshold' && this.found === 5) this.come('node_nhs', 'fault_24');
  }

  /** Whoever asks to be let in stands before a door that is shut. */
  private async fallShut(story: Beat): Promise<void> {
    void story.sound('audio_gm');
    await this.door.shut();
  }

  private come(...names: string[]): void {
    void this.playEffect('audio_scx');
    this.showThings(...names);
  }

  /** She is there as soon as all else is found, for whoever has drawn the curtains. */
  private lookOut(): void {
    const isDrawn = !this.node.find('node_ch_box')!.active;
    if (isDrawn && this.found === 5) this.come('node_wm2', 'fault_12');
  }

  private openLift(): void {
    this.beat(async beat => {
      void beat.sound('audio_kdt');
      const seconds = this.lengthOf('audio_kdt');
      void beat.move(this.liftLeft, seconds, { x: -240 });
      await beat.move(this.liftRight, seconds, { x: 240 });
      this.showThings('fault_16', 'fault_17', 'fault_18');
    });
  }

  // ---- things that can be moved

  override dragMove(name: string): number {
    return name === 'node_ww_box' ? MoveCode.right : MoveCode.held;
  }

  override dragResetPos(drag: levelDrag): boolean {
    const { node } = drag;
    if (node.name !== 'node_men_box' && drag.getMoveDir(2) <= PULLED) {
      toastScreen()?.showMoneyTip('往旁边拉拉看', node.worldPosition());
      return true;
    }
    node.active = false;
    this.cue?.cancel();
    this.opens[node.name]!();
    return true;
  }

  // ---- the end

  private async switchOff(end: Beat): Promise<void> {
    this.keepWin();
    void end.sound('audio_pc');
    this.scene.find('plug')!.active = this.scene.find('node_ct_box')!.active = false;
    this.showThings('node_ct');
    void end.sound('audio_gj');
    for (const screen of [this.onAllScreens, this.scene.find('node_jk_1')!]) screen.active = false;
    this.figureOf('man')!.play('fangxin');
    await end.say(lines[53]);
    await end.move(this.hub, 1, { x: 387, y: -634, scale: 2.2 }, { easing: 'sineInOut' });
    await end.wait(0.6);
    this.node_ww3.active = true;
    void end.sound('audio_dnsp');
    await end.wait(1.6);
    this.node_ww3.active = false;
    await end.wait(0.6);
    void end.sound('audio_trcx');
    this.node_ww5.active = true;
    this.gameWin(closingSeconds);
  }
}
register({ level_7008 });
