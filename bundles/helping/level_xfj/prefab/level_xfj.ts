/** A plane is built in the hangar and the cockpit, and flown. Whatever fits is built; whether it flies shows on the runway. */
import { Animation, Node, type Rect, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  BuildingLevel,
  closingSeconds,
  type Drop,
  type Fitting,
  type Rule,
  ToucheDirection,
  thumbRests,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';
import { fittings, steps } from '../steps.ts';

/** Without one of these it burns, whatever else is wrong. */
const vital = ['tank', 'blackBox', 'oil'] as const;

const inCockpit = ['glass', 'pedals', 'stick', 'throttle', 'console'];
const cockpitPieces = ['boli', 'taban', 'czg', 'youmen', 'kjt'];

export class HomemadePlane extends BuildingLevel {
  paint = ref(Node);
  HuoXing = ref(Node);
  jiantou = ref(Node);
  jiyouAnim = ref(Node);
  penqiAnim = ref(Animation);
  zuocang = ref(Skeleton);
  throttle = ref(ToucheDirection);
  feijiSke = ref(Skeleton);
  QiHuo = ref(Node);
  plan3 = ref(Node);

  /** What is done at the plane beside fitting the piece. */
  private readonly work: Record<string, (plane: Node, beat: Beat) => Promise<void>> = {
    frameWeld: (_, beat) => this.weld(beat),
    topWeld: (_, beat) => this.weld(beat),
    oil: (plane, beat) => useTool(beat, this.jiyouAnim, plane),
    paint: (_, beat) => this.spray(beat),
  };

  private readonly pieces: Fitting[] = [
    ...fittings.map(fitting => ({ ...fitting, on: 'feijiSize', does: this.work[fitting.as!] })),
    {
      piece: 'aqm',
      on: 'kongjie',
      as: 'helmet',
      sound: 'anquanmao',
      says: lines.maozi,
      does: () => this.putOnHelmet(),
    },
    { piece: 'boli', on: 'glass', as: 'glass', sound: 'boli' },
    { piece: 'taban', on: 'pedals', as: 'pedals', sound: 'bujian' },
    { piece: 'czg', on: 'stick', as: 'stick', sound: 'bujian' },
    { piece: 'youmen', on: 'throttle', as: 'throttle', sound: 'bujian' },
    { piece: 'kjt', on: 'zuocangSize', as: 'console', sound: 'mianban', does: (_, beat) => this.switchOn(beat) },
  ];

  protected override readonly order = steps;
  protected override readonly building = this.byPlan(this.pieces);
  override beside = ['helmet'];
  override remarks = { ...lines, noRoom: lines.fengle };
  override seen = {
    ribs: ['frame'],
    welds: ['frameWeld'],
    tank: ['tank'],
    base: ['base'],
    wing: ['wings'],
    farWing: ['wings'],
    wheels: ['wheels'],
    blackBox: ['blackBox'],
    top: ['top'],
    seam: ['topWeld'],
    engine: ['engine'],
    propeller: ['engine'],
    door: ['door'],
    glass: ['glass'],
    pedals: ['pedals'],
    stick: ['stick'],
    throttle: ['throttle'],
    zuocang: ['console'],
  };

  override drops: Drop[] = [
    ...this.pieces.map(({ piece }) => ({ prop: piece, on: 'kongjie', says: lines.chengwuyuan })),
    ...cockpitPieces.map(prop => ({ prop, on: 'feijiSize', says: lines.zuocang })),
    { prop: 'aqm', on: 'feijiSize', says: lines.meimaozi },
  ];
  override reactions = { sk_woman: lines.anquandai, bird: lines.gezi, toolbox: lines.gongjuxiang };
  override taps: Rule[] = [
    { on: 'kongjie', when: () => !this.did('helmet'), says: lines.meimaozi },
    { on: 'feijiSize', when: () => this.did('paint'), does: (_, beat) => this.changeScene(beat, 'bgNode2') },
  ];

  protected override async tell(story: Beat): Promise<void> {
    this.throttle.init(() => this.did('throttle'), this);
    this.aside(beat => beat.say(lines.huanying));
    await story.turn(this.building);
    this.ending(end => this.launch(end));
  }

  // ---- building

  private get isInCockpit(): boolean {
    return this.scene.name === 'bgNode2';
  }

  protected override refuse(piece: Node): void {
    void this.playEffect('w_0');
    super.refuse(piece);
    if (this.isInCockpit && !cockpitPieces.includes(piece.name)) this.speak(lines.waimian);
  }

  override reveal(): void {
    super.reveal();
    if (inCockpit.every(deed => this.did(deed))) this.speak(lines.tuiyoumen);
  }

  private putOnHelmet(): void {
    for (const figure of this.node.getComponentsInChildren(Skeleton))
      if (figure.node.name === 'sk_woman') figure.skin = 'anquanmao';
  }

  private async weld(beat: Beat): Promise<void> {
    this.HuoXing.active = true;
    await beat.wait(1);
    this.HuoXing.active = false;
  }

  private async spray(beat: Beat): Promise<void> {
    this.penqiAnim.node.active = true;
    this.appear(this.paint, 1.6);
    await beat.play(this.penqiAnim, 'Ani_penqi');
    this.penqiAnim.node.active = false;
    // In the cockpit it is too late for that.
    if (this.did('helmet')) this.speak(lines.jinqu);
    else {
      await beat.say(lines.meimaozi);
      // Whoever only cuts her short does not get in.
      await thumbRests(this.node);
    }
    this.jiantou.active = true;
  }

  private async switchOn(beat: Beat): Promise<void> {
    await beat.play(this.zuocang, 'animation');
  }

  // ---- flying

  /** The throttle was pushed. */
  checkGame(): void {
    this.building.finish('push');
  }

  /** In the cockpit somebody asks for it. */
  protected override keepFree(): Rect[] {
    const { node } = this.throttle;
    return [...super.keepFree(), ...(node.isActive ? [node.worldBox()] : [])];
  }

  protected override get isSound(): boolean {
    return super.isSound && this.did('helmet');
  }

  private async launch(end: Beat): Promise<void> {
    await end.move(this.throttle.node, 0.3, { y: this.throttle.node.y + 70 }, { easing: 'backOut' });
    await this.changeScene(end, 'bgNode3');
    this.speak(lines.qifei);
    void end.sound('fei');
    const missing = vital.find(deed => !this.did(deed));
    if (missing) await this.burn(end, missing);
    else if (!this.isSound) await this.fallApart(end);
    else await this.fly(end);
  }

  private async fly(end: Beat): Promise<void> {
    await end.play(this.feijiSke, 'aaa', 'fei');
    void end.move(this.figureOf('woman')!.node, 2, { x: 90 });
    this.speak(lines.feile);
    this.gameWin(closingSeconds);
  }

  private async burn(end: Beat, missing: (typeof vital)[number]): Promise<void> {
    await end.moment(this.feijiSke, 'aaa', 's');
    void end.sound('huo');
    this.feijiSke.follow('engine', this.QiHuo);
    this.QiHuo.active = true;
    await end.wait(this.feijiSke.durationOf('aaa') - this.feijiSke.momentOf('aaa', 's'));
    this.feijiSke.play('fei');
    await end.say(lines.xinghao);
    await end.say(lines[missing]);
    this.gameLose(1.5);
  }

  private async fallApart(end: Beat): Promise<void> {
    void end.sound('lan');
    await end.play(this.feijiSke, 'lan');
    await end.say(lines.xinghao);
    if (!this.isAsPlanned) {
      this.appear(this.plan3);
      this.pointOutMistake(end);
    }
    await end.say(this.isAsPlanned ? lines.luosi : lines.luanzhuang);
    this.gameLose(1.5);
  }
}
register({ HomemadePlane });
