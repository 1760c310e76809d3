/** Everybody argues about whom to save from a car without a driver. Somebody could just stop it. */
import { Animation, Label, Node, type Point, ProgressBar, type Rect, ref, register } from '#engine';
import { type Beat, ChoicePanel, faults, readOut, ToldLevel, type Turn } from '#kit';
import { beggarFirst, girlFirst, lines, remarks, shrugs } from '../lines.ts';

const SECONDS = 8;
/** So much faster it comes while people argue. */
const HASTE = 10;
const HITS = 4;

const FAR = { x: 237, y: 283, scale: 0.1 };
const NEAR = { x: -140, y: 217, scale: 1 };
/** So near it is when its nose touches the bar. */
const AT_BAR = 0.72;

/** Of its way, after that share of the time: it creeps at first and rushes in at the end. */
const nearness = (time: number): number => (time > 0 ? 100 ** (time - 1) : 0);

const placeOfCar = (near: number) => ({
  x: FAR.x + (NEAR.x - FAR.x) * near,
  y: FAR.y + (NEAR.y - FAR.y) * near,
  scale: FAR.scale + (NEAR.scale - FAR.scale) * near,
});

export class level_fault_tgnt extends ToldLevel {
  crossing = ref(Node);
  node_che = ref(Node);
  node_jdt = ref(Node);
  img_jdt = ref(ProgressBar);
  node_btn = ref(ChoicePanel);
  node_zsd = ref(Node);
  box = ref(Animation);
  looks = ref(Node);
  node_lg = ref(Node);
  node_zh = ref(Node);
  node_sz = ref(Node);
  /** What is written when nobody has stopped the car. */
  tooLate = ref(Node);

  /** Nobody can call her, neither now nor when the car comes. */
  override reactions = { ...shrugs, sk_girl: remarks[1] };

  /** Share of the time until it is here. */
  private time = 0;
  private speed = 1;
  private hits = 0;
  private isBeggarFirst = false;

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines[20]);
    await story.turn(faults('node_fault', remarks));
    this.node_che.active = this.node_jdt.active = this.node_zsd.active = true;
    this.figureOf('man')!.node.active = false;
    // Whoever has looked closely sees the car and the button all the same.
    this.resetMap(this.node_fault_bg);
    this.drive(0);
    this.box.play('calling');
    this.setGoal('来不及了，快想办法！');
    void this.playEffect('audio_yd', 'audio_yd', true);
    this.speak(lines[30]);
    const isStopped = await story.turn(this.chase());
    this.node_jdt.active = false;
    this.stopEffect('', 'audio_yd');
    this.ending(end => (isStopped ? this.letBarDown(end) : this.crash(end)));
  }

  /** Until the button has been hit often enough, or the car is here. */
  private chase(): Turn<boolean, ToldLevel> {
    let done: (isStopped: boolean) => void;
    return {
      begin: (_, whenDone) => {
        done = whenDone;
        void this.node_btn.ask().then(first => this.argue(first));
      },
      tap: point => {
        if (!this.isHit(this.node_zsd, point)) return false;
        this.hit(point);
        if (this.hits === HITS) done(true);
        return true;
      },
      miss: point => this.showMiss(point),
      pass: seconds => {
        this.drive(seconds);
        if (this.time === 1) done(false);
      },
      left: () => [this.node_zsd.worldBox()],
      close: () => this.node_btn.hide(),
    };
  }

  /** What stands on the button is read to the end. */
  protected override keepFree(): Rect[] {
    return [...super.keepFree(), this.box.node.child('rest')!.worldBox()];
  }

  private drive(seconds: number): void {
    this.time = Math.min(1, this.time + (seconds * this.speed) / SECONDS);
    const { time } = this;
    Object.assign(this.node_che, placeOfCar(nearness(time)));
    this.img_jdt.progress = time;
    // The ground trembles under it.
    this.crossing.y = -5 * time * Math.abs(Math.sin(time * SECONDS * 7));
  }

  private argue(first: string): void {
    void this.playEffect('audio_xz');
    this.isBeggarFirst = first === 'btn_jqg';
    this.speed = HASTE;
  }

  private hit(point: Point): void {
    this.hits += 1;
    this.showHit(point);
    const look = Math.floor(this.hits / 2);
    for (const [index, child] of this.looks.children.entries()) child.active = index === look;
    if (this.hits % 2 === 0) void this.playEffect('audio_bd');
  }

  // ---- the ends

  private async letBarDown(end: Beat): Promise<void> {
    this.keepWin();
    void end.sound('audio_lg');
    const rolls = end.move(this.node_che, 1, placeOfCar(Math.max(AT_BAR, nearness(this.time))), { easing: 'backOut' });
    await end.move(this.node_lg, 1, { angle: 90 }, { easing: 'bounceOut' });
    await rolls;
    await end.wait(0.5);
    this.figureOf('girl')!.play('xianqi');
    await end.move(this.crossing, 0.8, { x: 240, y: 170, scale: 1.7 }, { easing: 'expoIn' });
    await end.say(lines[21]);
    this.gameWin(1);
  }

  private async crash(end: Beat): Promise<void> {
    this.node_zh.active = true;
    await end.move(this.node_zh, 0.4, { opacity: 255 });
    void end.sound('audio_zj');
    this.node_sz.active = true;
    await end.move(this.node_sz, 0.4, { scale: 1 }, { easing: 'backOut' });
    await end.wait(1);
    const said = Object.values(this.isBeggarFirst ? beggarFirst : girlFirst);
    const labels = this.tooLate.getComponentsInChildren(Label);
    for (const [index, { clip }] of said.entries()) labels[index]!.text = this.getLevelLang(clip);
    await readOut(end, this.tooLate, said);
    this.gameLose(1);
  }
}
register({ level_fault_tgnt });
