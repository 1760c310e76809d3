/**
 * Three passengers look like the man whom the police want, each in another way. Whoever stops the wrong one, or frightens
 * the right one, has lost him; the telephone is for afterwards.
 */
import { Animation, Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  ChoicePanel,
  choose,
  either,
  follow,
  NotesFound,
  type Rule,
  readOut,
  type Search,
  type SpokenLine,
  search,
  ToldLevel,
  tapOn,
  typeOut,
  walk,
  within,
} from '#kit';
import { CGdesc, lines, news, onLady, onRider, onTraveller, wantedFor } from '../lines.ts';

const SECONDS_A_LETTER = 0.16;
/** As long as the train still stands there. */
const SECONDS_TO_CALL = 3;

interface Passenger {
  scene: string;
  /** Who speaks, and the name of the figure. */
  figure: string;
  details: Search;
  hello: SpokenLine;
  thanks: SpokenLine;
  protest: SpokenLine;
  isWanted?: boolean;
}

export class Plorq_Level71 extends ToldLevel {
  override missSounds = false;
  override reactions = {
    dianhuaNode: lines.xianbie,
    poster: lines.tongji,
    clock: lines.zhong,
    ticket: lines.piao,
    sk_man: lines.qishou,
    sk_boss: lines.maohan,
    sk_aunt: lines.toufa,
  };

  private readonly passengers: Passenger[] = [
    {
      scene: 'evening',
      figure: 'sk_man',
      details: search(onRider),
      hello: lines.man1_1,
      thanks: lines.man1_7,
      protest: lines.man1_8,
    },
    {
      scene: 'night',
      figure: 'sk_boss',
      details: search(onTraveller),
      hello: lines.man2_1,
      thanks: lines.man2_7,
      protest: lines.man2_8,
    },
    {
      scene: 'midnight',
      figure: 'sk_aunt',
      details: search(onLady),
      hello: lines.wm1,
      thanks: lines.wm7,
      protest: lines.wm8,
      isWanted: true,
    },
  ];

  CGNode = ref(Node);
  orders = ref(NotesFound);
  btnNode = ref(ChoicePanel);
  penwu = ref(Animation);
  private readonly inPocket: Rule[] = [
    { on: 'clickParentRoot/6', once: true, does: (_, beat) => this.showSprayCan(beat) },
  ];
  wanted = ref(Skeleton);
  wig = ref(Node);
  telephone = ref(Animation);
  phoneUp = ref(Node);

  chaos = ref(Node);
  escape = ref(Node);
  away = ref(Node);
  caught = ref(Node);

  override initOne(): void {
    super.initOne();
    for (const { figure } of this.passengers) this.node.find(figure)!.getComponent(Skeleton)!.followAll();
  }

  protected override async tell(story: Beat): Promise<void> {
    await this.readWarning(story);
    for (const passenger of this.passengers) {
      if (this.scene.name !== passenger.scene) this.enter(passenger.scene);
      const figure = this.placeOf(passenger.figure)!.getComponent(Skeleton)!;
      await this.stepUp(story, figure, passenger.hello);
      await story.turn(either(follow({ taps: this.inPocket }), passenger.details));
      const isLetIn = (await story.turn(choose(this.btnNode))) === 'pass';
      if (isLetIn && passenger === this.passengers.at(-1)) this.keepWin();
      await story.say(isLetIn ? passenger.thanks : passenger.protest);
      if (!isLetIn) return this.turnAway(passenger);
      this.placeOf('shown')!.active = false;
      await story.turn(walk(story, figure, { x: 640, y: 0 }, { pace: 1.6 }));
    }
    await this.endShift(story);
  }

  private async readWarning(story: Beat): Promise<void> {
    void this.playEffect('keyboard', 'keyboard', true);
    await typeOut(story, this.CGNode, CGdesc, SECONDS_A_LETTER);
    this.stopEffect('', 'keyboard');
    this.CGNode.active = false;
    this.orders.add(wantedFor.length);
  }

  // ---- at the gate

  private async stepUp(story: Beat, figure: Skeleton, hello: SpokenLine): Promise<void> {
    figure.node.active = true;
    await walk(story, figure, this.placeOf('atGate')!, { pace: 1.6 });
    void story.sound('fang');
    const shown = this.placeOf('shown')!;
    shown.active = true;
    void story.move(shown, 0.3, { y: 0 }, { easing: 'backOut' });
    await story.say(hello);
  }

  private async showSprayCan(beat: Beat): Promise<void> {
    void beat.play(this.penwu, 'pullOut');
    await beat.say(lines.man2_2);
  }

  // ---- the ends

  private turnAway({ isWanted }: Passenger): void {
    this.ending(async end => {
      if (isWanted) await this.throwOffWig(end);
      await readOut(end, isWanted ? this.escape : this.chaos, [isWanted ? news.v3 : news.v1]);
      this.gameLose(1);
    });
  }

  private async throwOffWig(end: Beat): Promise<void> {
    const lady = this.placeOf('sk_aunt')!;
    this.wanted.node.active = true;
    this.wig.active = true;
    lady.active = false;
    void end.sound('fanu');
    void end.move(this.wig, 1, { x: this.wig.x + 260, y: this.wig.y + 200, angle: -300 }, { easing: 'sineOut' });
    await end.play(this.wanted, 'fanu', 'fanu');
    await end.wait(1);
  }

  /** He is on the train. Whoever has read the notice knows what is left to do. */
  private async endShift(story: Beat): Promise<void> {
    this.telephone.play('call');
    void story.sound('tishi');
    this.speak(lines.xiaban);
    const isCalling = await story.turn(within(SECONDS_TO_CALL, tapOn('dianhuaNode')));
    this.telephone.stop();
    this.ending(async end => {
      if (isCalling) await this.callPolice(end);
      else await readOut(end, this.away, [news.v2, news.v2b]);
      this.gameWin(1.5);
    });
  }

  private async callPolice(end: Beat): Promise<void> {
    this.phoneUp.active = true;
    this.telephone.node.active = false;
    await end.say(lines.go1);
    await end.say(lines.go2);
    await readOut(end, this.caught, [news.v4, news.v4b]);
  }
}
register({ Plorq_Level71 });
