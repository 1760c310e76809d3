/**
 * He wakes up in a ward with rules, keeps them, and flees through a duct from somebody who only wants to give him his
 * telephone. The door was never locked: it has to be pulled.
 */
import { Animation, Node, type Point, ref, register, Skeleton } from '#engine';
import { type Beat, caught, follow, type Rule, SceneLight, ScratchTool_Level66, type SpokenLine, tapOn } from '#kit';
import { lines } from '../lines.ts';
import { Ward } from './ward.ts';

export class Plorq_Level66 extends Ward {
  override reachesHidden = false;
  /** What the sign asks for is explained by the rules. */
  override taps: Rule[] = [{ on: 'quietSign', does: () => this.orders.open() }];
  override reactions = {
    doctorDoor: lines.men,
    doorSign: lines.men,
    phone: lines.shouji,
    window: lines.chuang,
    bg0_blood: lines.me5,
    bed: lines.buneng,
    bg0_drag_yifu: lines.guaqi,
    bg1_shouce_rect: lines.guan,
    bg3_canche: lines.canche,
  };
  override misfits: Record<string, SpokenLine> = {
    bg0_drag_yifu: lines.guaqi,
    bg1_drag_dao: lines.guan,
    bg3_zhanglang: lines.xiaoqiang,
  };

  bg2_scratchNode = ref(ScratchTool_Level66);
  bg2_chuizi = ref(Node);
  private isScratchComplete = false;

  bg3_hefan = ref(Node);
  bg3_fanhe = ref(Node);
  bg3_zhanglang = ref(Node);
  bg3_canche_zhanglang = ref(Node);
  bg3_doctorNode = ref(Node);
  bg3_chushi = ref(Node);
  bg3_role = ref(Node);
  bg3_chufengkou = ref(Node);
  ventOpen = ref(Node);

  ductLight = ref(SceneLight);
  bg4_head_sk = ref(Skeleton);
  chaser = ref(Node);
  grille = ref(Node);
  bentGrille = ref(Node);
  bg4_qiaogun_anim = ref(Animation);
  bg4_chuizi_anim = ref(Animation);
  selectPorpUI = ref(Node);
  cuodaoBtn = ref(Node);
  chuiziBtn = ref(Node);

  protected override async tell(story: Beat): Promise<void> {
    await this.spendNight(story);
    await this.goToBreakfast(story);
    await this.haveBreakfast(story);
    if (await this.flee(story)) this.meetOutside();
  }

  // ---- on the way to breakfast

  private async goToBreakfast(story: Beat): Promise<void> {
    const { bg2_scratchNode: pane } = this;
    this.stages.reach(3);
    this.setGoal('前往食堂');
    pane.init();
    pane.isAllowScratch = true;
    pane.reset(() => this.seeWhoKnocks(), this);
    pane.node.on('touchstart', () => void this.playEffect('wipe'));
    await story.say(lines.me8);
    void story.sound('knock');
    const on = 'bg2_zoulangRect';
    const isFoggy = () => !this.isScratchComplete;
    await story.turn(
      follow({
        taps: [
          { on: 'bg2_lajiotong', once: true, says: lines.me9, does: () => this.readOrder() },
          { on: 'bg2_chuizi', says: lines.me10, does: () => this.takeHammer() },
          { on: 'pane', when: () => this.isScratchComplete, says: lines.him2 },
          { on, when: isFoggy, once: true, says: lines.qiaobo },
          { on, when: isFoggy, does: () => caught(this, { by: 'roommate', line: lines.him1, sound: 'claw' }) },
          { on, when: () => this.bg2_chuizi.active, once: true, says: lines.wangle },
          { on, ends: 'on' },
        ],
        done: { 1: () => this.isScratchComplete, 2: () => !this.bg2_chuizi.active },
      }),
    );
  }

  private seeWhoKnocks(): void {
    this.isScratchComplete = true;
    this.bg2_scratchNode.node.active = false;
    this.speak(lines.him2);
  }

  private readOrder(): void {
    void this.playEffect('paper');
    this.orders.addUpTo(3);
    this.orders.open();
  }

  /** Whoever drags the hammer out of its box takes it as well. */
  override dragInVain(point: Point): void {
    if (this.isHit(this.bg2_chuizi, point)) this.errClick(point);
    else super.dragInVain(point);
  }

  /** It waits in the duct. */
  private takeHammer(): void {
    void this.playEffect('change');
    this.bg2_chuizi.active = false;
    this.chuiziBtn.active = true;
  }

  // ---- breakfast

  private async haveBreakfast(story: Beat): Promise<void> {
    void story.sound('walk');
    await this.changeScene(story, 'canteen', { keepsSounds: true });
    this.stages.reach(4);
    this.setGoal('吃一顿饭');
    this.orders.addUpTo(4);
    await story.turn(
      follow({
        taps: [
          { on: 'bg3_hefan', does: () => this.openBox() },
          { on: 'bg3_fanhe', once: true, does: (_, beat) => this.findCockroach(beat) },
          ...this.forbidden('bg3_doctorNode', lines.ding),
          ...this.forbidden('bg3_chufengkou', lines.gao),
          ...this.forbidden('bg3_chushi', lines.chushi),
        ],
        drops: [
          {
            prop: 'bg3_zhanglang',
            on: ['bg3_canche', 'bg3_chushi'],
            does: (_, beat) => this.frightenCook(beat),
            ends: 'loud',
          },
        ],
        done: { 1: () => this.bg3_zhanglang.active },
      }),
    );
    await story.turn(tapOn('ventOpen', 'bg3_role'));
  }

  /** Somebody warns him, once. */
  private forbidden(on: string, warning: SpokenLine): Rule[] {
    return [
      { on, once: true, says: warning },
      { on, does: () => this.seize(lines.doctor1) },
    ];
  }

  private openBox(): void {
    void this.playEffect('change');
    this.bg3_hefan.active = false;
    this.bg3_fanhe.active = true;
  }

  private async findCockroach(beat: Beat): Promise<void> {
    this.resetMap(this.node_fault_bg);
    this.bg3_zhanglang.active = true;
    await beat.say(lines.me12);
    void beat.sound('help');
    await this.blink(beat, () => {
      this.bg3_doctorNode.active = true;
    });
  }

  private async frightenCook(beat: Beat): Promise<void> {
    this.resetMap(this.node_fault_bg);
    this.bg3_zhanglang.active = false;
    this.bg3_canche_zhanglang.active = true;
    await beat.say(lines.jian);
    await beat.say(lines.doctor3);
    await this.blink(beat, () => {
      for (const gone of [this.bg3_chushi, this.bg3_doctorNode, this.bg3_chufengkou]) gone.active = false;
      this.bg3_role.active = true;
      this.ventOpen.active = true;
    });
    await beat.say(lines.him3);
  }

  // ---- the duct

  /** False when he is caught. */
  private async flee(story: Beat): Promise<boolean> {
    void story.sound('climb');
    await this.changeScene(story, 'duct', { keepsSounds: true });
    this.stages.reach(5);
    this.setGoal('逃出生天');
    void story.sound('scream2');
    await this.comeNearer(story);
    await story.say(lines.me13);
    if ((await this.chooseTool(story)) === 'chuiziBtn') {
      await this.strike(story);
      return this.seize(lines.xianqiao);
    }
    await this.bend(story);
    if (!this.chuiziBtn.active) return this.seize(lines.meichuizi);
    await this.comeNearer(story);
    await this.chooseTool(story);
    this.keepWin();
    await this.strike(story);
    await this.breakOut(story);
    return true;
  }

  private chooseTool(story: Beat): Promise<string> {
    this.selectPorpUI.active = true;
    return story.turn(tapOn('cuodaoBtn', 'chuiziBtn'));
  }

  private comeNearer(beat: Beat): Promise<void> {
    return beat.move(this.chaser, 0.8, { x: this.chaser.x + 110 }, { easing: 'sineOut' });
  }

  private seize(line: SpokenLine): false {
    caught(this, { by: 'staff', line, sound: 'claw' });
    return false;
  }

  private async use(beat: Beat, tool: Animation, clip: string, sound: string): Promise<void> {
    this.selectPorpUI.active = false;
    tool.node.active = true;
    void beat.sound(sound);
    await beat.play(tool, clip);
    tool.node.active = false;
  }

  private strike(beat: Beat): Promise<void> {
    return this.use(beat, this.bg4_chuizi_anim, 'strike', 'hit');
  }

  private async bend(beat: Beat): Promise<void> {
    await this.use(beat, this.bg4_qiaogun_anim, 'pry', 'nail');
    this.cuodaoBtn.active = false;
    this.grille.active = false;
    this.bentGrille.active = true;
  }

  private async breakOut(beat: Beat): Promise<void> {
    void beat.sound('scream3');
    // Daylight, but through no window: there are no panes in it.
    void this.ductLight.turn('ceiling', 0.8);
    const { bentGrille } = this;
    await beat.move(
      bentGrille,
      0.6,
      { x: bentGrille.x + 260, y: bentGrille.y - 900, angle: -80 },
      { easing: 'quadIn' },
    );
    await beat.say(lines.me14);
  }

  // ---- outside

  private meetOutside(): void {
    this.ending(async end => {
      this.bg4_head_sk.play('pa');
      await end.move(this.bg4_head_sk.node, 1.4, { x: this.bg4_head_sk.node.x + 420 });
      await this.changeScene(end, 'outside');
      void end.sound('niao');
      await end.say(lines.me15);
      await end.say(lines.shoujila);
      await end.say(lines.tui);
      this.speak(lines.la);
      this.gameWin(2);
    });
  }
}
register({ Plorq_Level66 });
