/**
 * A phone is assembled after a plan: first its front, then its back. It wakes up when a pineapple moves in, or blows up if
 * something was left out. The lock is the last step.
 */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, BuildingLevel, type Drop, type Fitting, type Rule, ToucheDirection } from '#kit';
import { lines } from '../lines.ts';
import { fittings, steps, toBoot } from '../steps.ts';

const CAMERAS = 4;

export class PineapplePhone extends BuildingLevel {
  phone = ref(Node);
  bgNode2 = ref(Node);
  btn_tj = ref(Node);
  screen2 = ref(ToucheDirection);
  screen3 = ref(Node);
  screen5 = ref(Node);
  plug = ref(Node);
  card = ref(Node);
  dianchiSke = ref(Skeleton);
  suoSke = ref(Skeleton);

  private readonly work: Record<string, (place: Node, beat: Beat) => Promise<void>> = {
    sim: (_, beat) => this.slideCardIn(beat),
    cable: (_, beat) => this.charge(beat),
    boot: (_, beat) => this.boot(beat),
    film: (_, beat) => beat.hear('lingsheng'),
  };

  private readonly pieces: Fitting[] = [
    ...fittings.map(fitting => ({ ...fitting, on: 'phone', does: this.work[fitting.as!] })),
    { piece: 'pm', on: 'phone', as: 'display', after: ['battery', 'otherBattery'], early: lines.battery },
    { piece: 'mouse', on: 'boluo', as: 'mouth', sound: 'chi', does: (_, beat) => this.giveMouth(beat) },
    { piece: 'hzsxt', on: 'bgNode2', as: 'rearCameras', uses: CAMERAS, when: () => this.cameras === CAMERAS - 1 },
    { piece: 'hzsxt', on: 'bgNode2', as: 'rearCamera', uses: CAMERAS },
    { piece: 'suo', on: 'bgNode2', as: 'lock', sound: 'suo', ends: true },
  ];

  /** The phone lies on one of its sides: nothing can be fitted into the other. */
  override reachesHidden = false;
  protected override readonly order = steps;
  protected override readonly building = this.byPlan(this.pieces);
  override beside = ['mouth', 'rearCamera'];
  override remarks = lines;
  override seen = {
    cdmk: ['charger'],
    tingtong: ['earpiece'],
    zhuban: ['board'],
    qzsxt: ['frontCamera'],
    dianchi: ['battery'],
    dianchi2: ['otherBattery'],
    huatong: ['microphone'],
    zdzz: ['vibrator'],
    mada: ['motor'],
    fcz: ['dustCover'],
    pm: ['display'],
    charging: ['cable'],
    screen1: ['boot'],
    mo: ['film'],
    screen2: ['film'],
    suo: ['lock'],
  };

  override drops: Drop[] = [
    ...['hzsxt', 'suo'].flatMap(prop => [
      { prop, on: 'phone', when: () => this.did('film'), says: lines.fanmian },
      { prop, on: 'phone', says: lines.beimian },
    ]),
    { prop: 'mouse', on: 'phone', says: lines.quezui },
    ...this.pieces.flatMap(({ piece }) => [
      { prop: piece, on: 'bgNode2', says: lines.zhengmian },
      { prop: piece, on: 'sk_aunt', says: lines.gannima },
    ]),
  ];
  override taps: Rule[] = [{ on: 'sk_aunt', says: lines.kuaidian }];
  /** What stands on the shelves. */
  override reactions = {
    telephone: lines.dianhua,
    radio: lines.shouyinji,
    toolbox: lines.gongju,
    joystick: lines.youxiji,
  };

  protected override async tell(story: Beat): Promise<void> {
    this.screen2.init(() => this.did('film'), this);
    this.aside(beat => beat.say(lines.kaitou));
    await story.turn(this.building);
    this.ending(end => this.judge(end));
  }

  // ---- building

  protected override tapProp(prop: Node): void {
    if (prop.name === 'boluo') this.speak(this.did('mouth') ? lines.huihua : lines.mouth);
  }

  private get cameras(): number {
    return this.building.deeds.filter(deed => deed.startsWith('rearCamera')).length;
  }

  protected override show(): void {
    super.show();
    this.btn_tj.active = this.did('film') && this.phone.active;
    for (let camera = 1; camera <= this.cameras; camera++) this.appear(this.bgNode2.child(`hzsxt${camera}`)!);
  }

  /** She likes whatever is fitted. */
  override reveal(): void {
    super.reveal();
    this.aside(beat => beat.play(this.figureOf('aunt')!, 'daiji02', 'daiji01'));
  }

  private async slideCardIn(beat: Beat): Promise<void> {
    const { x } = this.card;
    this.card.active = true;
    await beat.move(this.card, 0.5, { x: x - 90 }, { easing: 'backIn' });
    this.card.active = false;
    this.card.x = x;
  }

  private async charge(beat: Beat): Promise<void> {
    this.plug.active = true;
    await beat.wait(1.5);
    this.plug.active = false;
  }

  private async giveMouth(beat: Beat): Promise<void> {
    await beat.play(this.figureOf('boluo')!, 'yao01', 'youzui');
    await beat.say(lines.huihua);
  }

  /** The pineapple looks out of the screen; whether it can stay depends on what is behind it. */
  private async boot(beat: Beat): Promise<void> {
    void beat.sound('kaiji');
    this.appear(this.screen3);
    await beat.say(lines.nihao);
    if (this.followed < toBoot) return this.ending(end => this.blowUp(end));
    await beat.move(this.screen3, 0.3, { opacity: 0 });
    this.speak(lines.liangle);
  }

  /** The screen was swiped. */
  moveCallBack(): void {
    this.beat(async beat => {
      void beat.sound('zhedie');
      this.btn_tj.active = false;
      await beat.move(this.phone, 0.2, { scaleX: 0 });
      this.phone.active = false;
      this.bgNode2.active = true;
      this.bgNode2.scaleX = 0;
      await beat.move(this.bgNode2, 0.2, { scaleX: 1 });
      await beat.say(lines.zuihou);
    });
  }

  // ---- ends

  /** It was locked. */
  private async judge(end: Beat): Promise<void> {
    if (this.planned.length < this.order.length) return this.getAngry(end, lines.quejian);
    if (!this.isAsPlanned) return this.blowUp(end);
    await end.say(lines.daoyan);
    this.gameWin(1.5);
  }

  /** The customer gets the phone as it is: half of it is missing. */
  btnTjClick(): void {
    this.ending(async end => {
      this.btn_tj.active = false;
      this.suoSke.node.active = true;
      await end.moment(this.suoSke, 'na', 's');
      await end.move(this.phone, 0.6, { x: this.phone.x + 640 }, { easing: 'quadIn' });
      await this.getAngry(end, lines.kongde);
    });
  }

  private async blowUp(end: Beat): Promise<void> {
    this.dianchiSke.node.active = true;
    void end.sound('baozha');
    this.figureOf('aunt')!.skin = 'baozha';
    await end.play(this.dianchiSke, 'animation');
    await end.move(this.screen5, 0.3, { opacity: 255 });
    await end.say(lines.toufa);
    const cause = (['otherBattery', 'motor'] as const).find(deed => this.did(deed));
    await this.getAngry(end, cause ? lines[cause] : lines.duanlu);
  }

  private async getAngry(end: Beat, line: typeof lines.kongde): Promise<void> {
    this.pointOutMistake(end);
    await end.say(line);
    this.figureOf('aunt')!.play('fahuo');
    this.gameLose(1);
  }
}
register({ PineapplePhone });
