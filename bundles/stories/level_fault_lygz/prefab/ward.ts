/** The ward, its rules, and the night there. */
import { Node, ref } from '#engine';
import {
  type Beat,
  behindBlack,
  CountdownBar,
  caught,
  closeEyes,
  type Drop,
  follow,
  NotesFound,
  Opening,
  openEyes,
  type Rule,
  type Rules,
  roam,
  SceneLight,
  StagesReached,
  ToldLevel,
} from '#kit';
import { lines } from '../lines.ts';

/** Until somebody comes to look whether the rules are kept. */
const SECONDS_TO_TIDY = 15;

export abstract class Ward extends ToldLevel {
  orders = ref(NotesFound);
  stages = ref(StagesReached);
  timeLeft = ref(CountdownBar);

  doctorDoor = ref(Opening);
  wardLight = ref(SceneLight);
  atDoor = ref(Node);
  bg0_doctorNode1 = ref(Node);
  bg0_guizi_close = ref(Node);
  bg0_guizi_open = ref(Node);
  bg0_guizi_yifu = ref(Node);
  bg0_drag_yifu = ref(Node);
  bg0_matong = ref(Opening);
  private isLidDown = false;

  bg1_guizi_close = ref(Node);
  bg1_drag_dao = ref(Node);
  bg1_shouce_rect = ref(Node);
  bg1_shouce_open = ref(Node);

  protected async spendNight(story: Beat): Promise<void> {
    this.stages.reach(1);
    this.setGoal('查看守则');
    await story.say(lines.me1);
    await this.readRules(story);
    await story.turn(roam({ ward: this.chores, desk: this.atDesk }));
    await this.inspect(story);
    await story.turn(roam({ ward: this.beforeNight, desk: this.atDesk }));
    await this.sleepSoundly(story);
  }

  // ---- the ward

  private async readRules(story: Beat): Promise<void> {
    const early = ['bg0_guizi_close', 'bg0_matong', 'bed'];
    await story.turn(
      follow({
        taps: [
          { on: 'bg0_shouze', ends: 'read' },
          { on: early, says: lines.xiandu },
        ],
      }),
    );
    void story.sound('paper');
    this.enter('desk');
    await story.say(lines.me2);
    this.orders.add();
    this.stages.reach(2);
    this.setGoal('准备入睡');
  }

  private get isTidy(): boolean {
    return this.isLidDown && this.bg0_guizi_yifu.active;
  }

  private readonly choresDone = {
    1: () => this.bg0_guizi_yifu.active,
    2: () => this.isLidDown,
    3: () => this.bg1_shouce_open.active,
  };

  /** The second of the two calls somebody in. */
  private get chores(): Rules {
    const lid: Rule = { on: 'bg0_matong', when: () => !this.isLidDown, does: () => this.shutLid() };
    const clothes: Drop = {
      prop: 'bg0_drag_yifu',
      on: 'bg0_guizi_open',
      says: lines.me4,
      does: () => this.hangUp(),
    };
    return {
      taps: [...this.sheet, ...this.wardrobe, { ...lid, when: () => this.bg0_guizi_yifu.active, ends: 'tidy' }, lid],
      drops: [
        { ...clothes, when: () => this.isLidDown, ends: 'tidy' },
        clothes,
        { prop: 'bg0_drag_yifu', on: 'bg0_guizi_close', says: lines.guizi },
      ],
      done: this.choresDone,
    };
  }

  /** There is nothing left to do beside it once the handbook is open. */
  private readonly sheet: Rule[] = [
    { on: 'bg0_shouze', when: () => !this.bg1_shouce_open.active, does: () => this.enter('desk') },
    { on: 'bg0_shouze', does: () => this.orders.open() },
  ];

  /** It is not opened again once the clothes hang in it. */
  private readonly wardrobe: Rule[] = [
    { on: 'bg0_guizi_close', when: () => !this.bg0_guizi_yifu.active, does: () => this.turnWardrobe(true) },
    { on: 'bg0_guizi_open', does: () => this.turnWardrobe(false) },
  ];

  private turnWardrobe(open: boolean): void {
    void this.playEffect('change');
    this.bg0_guizi_open.active = open;
    this.bg0_guizi_close.active = !open;
  }

  private async shutLid(): Promise<void> {
    this.isLidDown = true;
    void this.playEffect('change');
    await this.bg0_matong.shut();
  }

  private hangUp(): void {
    void this.playEffect('change');
    this.bg0_drag_yifu.active = false;
    this.bg0_guizi_yifu.active = true;
  }

  // ---- the rules from near

  private readonly atDesk: Rules = {
    taps: [{ on: 'bg1_guizi_close', does: () => this.openCabinet() }],
    drops: [{ prop: 'bg1_drag_dao', on: 'bg1_shouce_rect', does: (_, beat) => this.pry(beat) }],
    done: this.choresDone,
  };

  private openCabinet(): void {
    void this.playEffect('change');
    this.bg1_guizi_close.active = false;
    this.bg1_drag_dao.active = true;
  }

  private async pry(beat: Beat): Promise<void> {
    this.bg1_drag_dao.active = false;
    void beat.sound('qiao');
    await beat.move(this.bg1_shouce_rect, 0.12, { angle: -5 });
    await beat.move(this.bg1_shouce_rect, 0.12, { angle: 4 });
    this.bg1_shouce_rect.active = false;
    this.bg1_shouce_open.active = true;
    this.orders.add();
    await beat.say(lines.me3);
  }

  /** Whoever has opened what was locked is looked after soon, even if that has been done before. */
  click_btn_Leave(): void {
    this.enter('ward');
    if (this.bg1_shouce_open.active) this.timeLeft.run(SECONDS_TO_TIDY, () => this.lookAfterHim());
  }

  // ---- somebody looks after the rules

  private async comeIn(beat: Beat): Promise<void> {
    this.timeLeft.stop();
    this.timeLeft.node.active = false;
    this.resetMap(this.node_fault_bg);
    void beat.sound('door');
    void this.wardLight.turn('door', 0.4);
    this.atDoor.active = true;
    await this.doctorDoor.open();
    await beat.wait(0.6);
    void beat.sound('walk');
    await this.blink(beat, () => {
      this.atDoor.active = false;
      this.bg0_doctorNode1.active = true;
    });
  }

  /** The light goes out for a moment, and something is different. */
  protected blink(beat: Beat, change: () => void): Promise<void> {
    return behindBlack(beat, this.node.find('blackAnimNode')!, change, { seconds: [0, 0.8, 0.05] });
  }

  private lookAfterHim(): void {
    this.beat(async beat => {
      if (this.isTidy) return this.inspect(beat);
      await this.comeIn(beat);
      caught(this, { by: 'staff', line: lines.doctor1, sound: 'claw' });
    });
  }

  private async inspect(story: Beat): Promise<void> {
    await this.comeIn(story);
    await story.say(lines.doctor2);
    void story.sound('swallow');
    await this.blink(story, () => {
      this.bg0_doctorNode1.active = false;
      void this.doctorDoor.shut();
      void this.wardLight.turn('ward', 0);
    });
    await story.say(lines.me6);
  }

  private get beforeNight(): Rules {
    const isExpected = () => this.timeLeft.node.active;
    return {
      taps: [
        ...this.sheet,
        ...this.wardrobe,
        { on: ['bg0_matong', 'bed'], when: isExpected, says: lines.buneng },
        { on: 'bg0_matong', ends: 'vomit' },
        { on: 'bed', once: true, when: () => this.orders.known < 2, says: lines.yao },
        { on: 'bed', does: (_, beat) => this.fallAsleep(beat) },
      ],
    };
  }

  private async fallAsleep(beat: Beat): Promise<void> {
    await beat.say(lines.shui);
    await closeEyes(this, beat);
    caught(this, { line: lines.chenshui });
  }

  private async sleepSoundly(story: Beat): Promise<void> {
    void this.bg0_matong.open();
    await story.wait(0.4);
    void story.sound('vomit');
    await this.changeScene(story, 'ward', { caption: '（呕吐声）', keepsSounds: true });
    await story.say(lines.me7);
    await closeEyes(this, story);
    this.enter('hall');
    await openEyes(this, story);
  }
}
