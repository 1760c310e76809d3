/** The star of the gala is late, and the girl who sweeps the stage dances in her place. */
import { G } from '#core';
import { Label, Node, ref, register, Skeleton, stopTweens, tween } from '#engine';
import {
  type Beat,
  type ChartNote,
  closingSeconds,
  giveWay,
  hitTime,
  MusicItem,
  RhythmLevel,
  SpriteEx,
  walk,
} from '#kit';
import { lines } from '../lines.ts';

/** By stages. */
const ANIMATION_NAME_ROLEGRIL = {
  NAN_DU_1: { idle: 'daiji01', even: 'ce02', odd: 'ce01', miss: 'ce03' },
  NAN_DU_2: { idle: 'daiji02', even: 'zheng02', odd: 'zheng01', miss: 'zheng03' },
} as const;

/** Seconds of the first song in which she listens to the hall. */
const pauses = [
  [7.6, 11],
  [12, 14],
  [15.3, 16],
] as const;

/** The phrases that the hall answers, and when: so long after their last note. */
const ANSWERED = 5;
const ANSWERS = [0.4, 0.8];

/** So many hits in a row bring in others. */
const [DANCERS, DRAGON] = [8, 16];

/** Its colour tells the kind. */
export class MusicItem97 extends MusicItem {
  /** The pictures of the first stage, and of the second. */
  level0 = ref(SpriteEx);
  level1 = ref(SpriteEx);

  protected override showKind(kind: number): void {
    const isFirst = this.levelPan.nanDu === 'NAN_DU_1';
    this.level0.node.active = isFirst;
    this.level1.node.active = !isFirst;
    this.level0.index = this.level1.index = kind - 1;
  }
}

export class Plorq_Level97 extends RhythmLevel {
  /** The charts of both stages. */
  itemGiftJson_level0: ChartNote[] = [];
  itemGiftJson_level1: ChartNote[] = [];
  protected override pokerCfg: readonly ChartNote[] = [];
  protected override readonly countIn = [
    [0, '3'],
    [1, '2'],
    [2, '1'],
    [3, 'GO!'],
    [3.3, ''],
  ] as const;
  protected override readonly showsWhatIsPlayed = true;

  comboLab = ref(Label);
  comboSpineNan = ref(Node);
  nan1 = ref(Skeleton);
  nan2 = ref(Skeleton);
  comboSpineLong = ref(Node);
  audience = ref(Skeleton);
  sk_manager!: Skeleton;
  sk_star!: Skeleton;

  /** Hits in a row. */
  comboCount = 0;
  curAnimation = '';
  /** When the hall still has to answer, in seconds of the first song. */
  private answers: number[] = [];

  override init(): void {
    this.pokerCfg = this.itemGiftJson_level0;
    this.sk_star.node.active = false;
    this.answers = this.findAnswers();
    this.setCombo(0);
    super.init();
  }

  private findAnswers(): number[] {
    const last = Array.from(
      { length: ANSWERED },
      (_, index) => this.itemGiftJson_level0.filter(({ duan }) => duan === index + 1).at(-1)!,
    );
    return last.flatMap(note => ANSWERS.map(later => hitTime(note) + later));
  }

  protected override async introduce(beat: Beat): Promise<void> {
    await beat.say(lines.duche);
    await beat.say(lines.saodi);
    await beat.say(lines.jiezou);
  }

  // ---- the stages

  /** Before the first notes come: whoever was quick to begin has heard nothing yet. */
  protected override startStage(): void {
    super.startStage();
    if (this.nanDu === 'NAN_DU_1') this.speak(lines.jinquan);
  }

  protected override openSecondStage(): void {
    this.pokerCfg = this.itemGiftJson_level1;
    G.audio.prepareMusic('audio/bgm2', this.getLevelId());
    this.spine.skin = 'costume';
    super.openSecondStage();
    this.rest();
  }

  protected override playSong(): void {
    if (this.nanDu === 'NAN_DU_1') super.playSong();
    else G.audio.playMusic('audio/bgm2', this.getLevelId());
  }

  protected override keepTime(): void {
    this.isClick = true;
    if (this.nanDu === 'NAN_DU_2') return;
    const { time } = this;
    if (pauses.some(([from, to]) => time >= from && time <= to)) this.rest();
    const [next = Number.POSITIVE_INFINITY] = this.answers;
    if (time < next) return;
    this.answers.shift();
    void this.playEffect('hei');
    this.cheer();
  }

  protected override endStage(): void {
    this.setCombo(0);
    if (this.nanDu === 'NAN_DU_1') this.praise();
    super.endStage();
  }

  private praise(): void {
    void this.playEffect('huanhu');
    this.cheer();
    this.sk_manager.play('xiao');
    this.speak(lines.zhuanye);
  }

  // ---- the dance

  setSpineAnimation(name: string, loop = false): void {
    const isIdle = name === 'daiji01' || name === 'daiji02';
    if (isIdle && this.curAnimation === name) return;
    this.curAnimation = name;
    this.spine.play(name, loop);
  }

  protected override rest(): void {
    this.setSpineAnimation(ANIMATION_NAME_ROLEGRIL[this.nanDu].idle, true);
  }

  protected override drumOf(kind: number): number {
    return this.nanDu === 'NAN_DU_1' ? kind : kind + 4;
  }

  protected override onHit(): void {
    const { even, odd } = ANIMATION_NAME_ROLEGRIL[this.nanDu];
    this.setSpineAnimation(this.comboCount % 2 ? odd : even);
    void giveWay(this.spine.node);
    this.setCombo(this.comboCount + 1);
  }

  protected override onMiss(): void {
    this.setSpineAnimation(ANIMATION_NAME_ROLEGRIL[this.nanDu].miss);
    this.sk_manager.play('daiji');
    this.setCombo(0);
  }

  /** Shows the button that somebody would have pressed. */
  override itemZiDong(note: MusicItem, kind: number): void {
    super.itemZiDong(note, kind);
    const button = this.nanDu === 'NAN_DU_1' ? this.btnSelect.child('btn2') : this.btnSelect1.child(`btn${kind}`);
    const face = button!.getComponent(SpriteEx)!;
    face.index = 0;
    tween(face).delay(0.1).set({ index: 1 }).delay(0.05).set({ index: 0 }).start();
  }

  // ---- hits in a row

  private setCombo(count: number): void {
    this.comboCount = count;
    this.setComboSpine();
    this.setComboLab();
  }

  private setComboSpine(): void {
    const { comboCount } = this;
    if (comboCount < DANCERS) this.comboSpineNan.active = false;
    if (comboCount === DANCERS) this.bringDancers();
    this.comboSpineLong.active = comboCount >= DRAGON;
    if (comboCount === DRAGON) this.cheer();
  }

  private bringDancers(): void {
    this.nan1.play('jin01', false).on('complete', () => this.nan1.play('daiji01'));
    this.nan2.play('jin02', false).on('complete', () => this.nan2.play('daiji02'));
    this.comboSpineNan.active = true;
    this.sk_manager.play('xiao');
    this.cheer();
  }

  private setComboLab(): void {
    const { node } = this.comboLab;
    stopTweens(node);
    node.opacity = 0;
    if (this.comboCount < 2) return;
    this.comboLab.text = `combox${this.comboCount}`;
    node.opacity = 255;
    node.scale = 0.5;
    tween(node).to(0.3, { scale: 1 }).start();
    tween(node).delay(0.3).to(0.3, { opacity: 0 }).start();
  }

  private cheer(): void {
    this.audience.play('huanhu', false).on('complete', () => this.audience.play('daiji'));
  }

  // ---- the ends

  protected override fail(): void {
    this.gameLose();
    this.fadeOut(() => {});
  }

  protected override succeed(): void {
    this.ending(async end => {
      const { sk_star: star } = this;
      void end.sound('huanhu');
      this.cheer();
      this.sk_manager.play('xiao');
      star.node.active = true;
      await walk(end, star, { x: -215, y: 0 }, { pace: 1.6 });
      await end.say(lines.laiwan);
      this.speak(lines.saoba);
      star.play('sao');
      this.gameWin(closingSeconds);
    });
  }
}
register({ MusicItem97, Plorq_Level97 });
