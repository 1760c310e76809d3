/** Grandma plays cards against the cat who owns the tea house. Its stake is a fish for each slip of hers. */
import { Label, Node, ref, refs, register, type Skeleton, stopTweens, tween } from '#engine';
import { type Beat, type Judgement, type MusicItem, RhythmLevel } from '#kit';
import { cfg, GU_DIAN_TYPE } from '../chart.ts';
import { calls, lines } from '../lines.ts';

const ANIMATION_NAME = { DAI: 'daiji', PAI: 'pai', NA: 'na1', ZHUO: 'zhuo', FANG: 'fang', FANG2: 'fang2' } as const;

/** Between the phrases, in seconds: the band answers, and taps do nothing. */
const rests = [
  [0, 3.8],
  [6.6, 8.3],
  [11, 12.6],
  [15.1, 16.9],
  [19.45, 21.2],
  [23.7, 25.4],
  [27.9, 29.7],
  [32.2, 34],
] as const;

/** From the call of three beats to the phrase that it leads to. */
const CALL_AHEAD = 1.06;

const callTimes = Object.values(calls).map(line => {
  const phrase = Number(line.clip.slice(3));
  return { line, at: cfg.find(({ duan }) => duan === phrase)!.time - CALL_AHEAD };
});

export class Plorq_Level76 extends RhythmLevel {
  protected override pokerCfg = cfg;
  protected override readonly countIn = [
    [0.3, '3'],
    [0.8, '2'],
    [1.3, '1'],
    [1.8, 'GO!'],
    [2.3, ''],
  ] as const;

  /** How good the last tap was. */
  wenZiLvLb = ref(Label);
  /** All that stands on the table and jumps when she slaps it. */
  things = ref(Node);
  sk_landlord!: Skeleton;
  over = ref(Node);
  /** Won, and lost. */
  result = refs(Node);
  /** Praise for one, two and three fish that are left. */
  resultNode = refs(Node);

  curAnimation: string = ANIMATION_NAME.DAI;
  private called = 0;

  override init(): void {
    super.init();
    this.over.active = false;
  }

  protected override async introduce(beat: Beat): Promise<void> {
    await beat.say(lines.pianyi);
    await beat.say(lines.shou);
  }

  protected override startStage(): void {
    this.called = 0;
    this.wenZiLvLb.text = '';
    super.startStage();
  }

  protected override keepTime(): void {
    const { time } = this;
    const rest = rests.findIndex(([from, to]) => time >= from && time <= to);
    this.isClick = rest < 0;
    if (rest > 0) {
      this.rest();
      this.wenZiLvLb.text = '';
    }
    const call = callTimes[this.called];
    if (!call || time < call.at) return;
    this.called += 1;
    this.speak(call.line);
  }

  // ---- what grandma does

  setSpineAnimation(name: string, loop = false): void {
    if (name === ANIMATION_NAME.DAI && this.curAnimation === name) return;
    this.curAnimation = name;
    this.spine.play(name, loop);
  }

  protected override rest(): void {
    this.setSpineAnimation(ANIMATION_NAME.DAI, true);
  }

  private act(kind: number): void {
    const { PAI, NA, ZHUO, FANG, FANG2 } = ANIMATION_NAME;
    const put = this.curAnimation === NA ? FANG : FANG2;
    this.setSpineAnimation([PAI, NA, ZHUO, put][kind - 1]!);
    if (kind === GU_DIAN_TYPE.PAI) this.shakeTable();
    if (kind === GU_DIAN_TYPE.ZHUO)
      this.sk_landlord.play('jing', false).on('complete', () => this.sk_landlord.play('daiji'));
  }

  private shakeTable(): void {
    stopTweens(this.things);
    this.things.y = 0;
    tween(this.things).to(0.07, { y: 16 }, { easing: 'quadOut' }).to(0.1, { y: 0 }, { easing: 'quadIn' }).start();
  }

  /** In the second stage she does what the player wants, whether it helps or not. */
  protected override tap(kind?: number): void {
    this.wenZiLvLb.text = '';
    super.tap(kind);
    if (kind) this.act(kind);
  }

  protected override onHit({ type }: MusicItem, { words }: Judgement): void {
    if (this.nanDu === 'NAN_DU_1' || this.isZiDong) this.act(type);
    this.wenZiLvLb.text = words;
  }

  protected override onMiss(): void {
    this.wenZiLvLb.text = 'MISS';
    void this.playEffect('mao');
    this.sk_landlord.play('tou', false).on('complete', () => this.sk_landlord.play('daiji'));
  }

  // ---- the result

  protected override succeed(): void {
    this.spine.play('xiao');
    this.sk_landlord.play('ku');
    this.showResult(0);
    for (const [index, praise] of this.resultNode.entries()) praise.active = index === this.xinCount - 1;
  }

  protected override fail(): void {
    this.sk_landlord.play('xiao');
    this.fadeOut(() => {
      this.spine.play('ku');
      this.showResult(1);
    });
  }

  private showResult(which: number): void {
    for (const [index, result] of this.result.entries()) result.active = index === which;
    this.over.active = true;
  }

  onClickAgain(): void {
    this.over.active = false;
    if (this.checkOver()) this.gameWin();
    else this.gameLose();
  }
}
register({ Plorq_Level76 });
