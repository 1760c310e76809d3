/** Down the valley, before the mud. Neither leaving the car nor waiting in it helps: somebody has to see them. */
import { Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  ChoicePanel,
  CountdownBar,
  choose,
  closingSeconds,
  type Drop,
  doubt,
  either,
  follow,
  ToldLevel,
  ToucheDirection,
  tapOn,
  typeOut,
} from '#kit';
import { cards, inCar, lines, onBackSeat, onRoad } from '../lines.ts';

const SECONDS_TO_ESCAPE = 60;
const WATER_RISES = 300;
const TYPING_SECONDS = 0.2;

export class level_fault_nsl extends ToldLevel {
  CGNode = ref(Node);
  startDesc = ref(Node);
  stuck = ref(Node);
  car = ref(Node);
  driver = ref(Skeleton);
  chouti = ref(Node);
  ctClickSize = ref(ToucheDirection);
  waziClickSize = ref(Node);
  wazi02 = ref(Node);
  NiShiLiu = ref(Node);
  shui = ref(Node);
  jt = ref(Node);
  jiaobu = ref(Node);
  pipe01 = ref(Node);
  pipe02 = ref(Node);
  selectUI = ref(ChoicePanel);
  timeLeft = ref(CountdownBar);

  override missSounds = false;

  /** The flag can be made as soon as somebody thinks of it. */
  override drops: Drop[] = [
    { prop: 'jiaobu', on: 'pipe01', when: () => this.pipe01.active, does: () => this.tieFlag() },
    { prop: 'pipe01', on: 'jiaobu', does: () => this.tieFlag() },
    { prop: 'jiaobu', on: 'window', says: lines.duan },
    { prop: 'pipe01', on: 'window', says: lines.guang },
  ];
  override misfits = { jiaobu: lines.weijin, pipe01: lines.guang, pipe02: lines.feijin, waziClickSize: lines.chou };

  override reactions = { navigation: lines.daohang };

  /** Rain is all that is heard. */
  override initOne(): void {
    super.initOne();
    this.ctClickSize.init();
  }

  protected override async tell(story: Beat): Promise<void> {
    await this.showCard(story, cards.intro);
    this.CGNode.active = false;
    void this.playEffect('yu', 'yu', true);
    await story.turn(this.look(onRoad));
    await this.driveOn(story);
    await this.plugWindow(story);
    await story.turn(this.look(inCar));
    this.jt.active = true;
    await story.turn(tapOn('jt'));
    await this.changeScene(story, '3', { keepsSounds: true });
    await story.turn(this.look(onBackSeat));
    await this.decide(story);
  }

  private look(points: typeof onRoad) {
    return doubt(points, { sound: 'right' });
  }

  private async showCard(beat: Beat, text: string): Promise<void> {
    this.CGNode.active = true;
    void this.playEffect('keyboard', 'keyboard', true);
    await typeOut(beat, this.startDesc, text, TYPING_SECONDS);
    this.stopEffect('keyboard', 'keyboard');
  }

  private async driveOn(story: Beat): Promise<void> {
    void story.sound('qidong');
    await story.move(this.car, 2, { x: this.car.x + 800 }, { easing: 'quadIn' });
    void story.sound('hong');
    await this.changeScene(story, '2', { caption: '轰隆——！', keepsSounds: true });
  }

  // ---- the first escape

  private async plugWindow(story: Beat): Promise<void> {
    await story.say(lines.ad_5);
    this.driver.play('zuozhe');
    await story.say(lines.fumian);
    const rising = this.aside(beat => beat.move(this.shui, SECONDS_TO_ESCAPE, { y: this.shui.y + WATER_RISES }));
    this.timeLeft.run(SECONDS_TO_ESCAPE, () => this.gameLose());
    await story.turn(
      follow({
        drops: [{ prop: 'waziClickSize', on: 'hole', ends: 'plugged' }],
        done: { 1: () => this.chouti.active },
      }),
    );
    this.timeLeft.stop();
    rising.cancel();
    for (const gone of [this.timeLeft.node, this.waziClickSize, this.NiShiLiu]) gone.active = false;
    this.wazi02.active = true;
    void story.sound('du');
    void story.move(this.shui, 1, { y: this.shui.y - WATER_RISES });
    await story.say(lines.ad_6);
  }

  moveChouti(): void {
    this.ctClickSize.node.active = false;
    this.chouti.active = true;
    void this.playEffect('chouti');
    this.speak(lines.chou);
  }

  // ---- the second one

  private tieFlag(): void {
    this.jiaobu.active = this.pipe01.active = false;
    this.pipe02.active = true;
    void this.playEffect('du');
  }

  private async decide(story: Beat): Promise<void> {
    await story.say(lines.liangnan);
    this.timeLeft.run(SECONDS_TO_ESCAPE, () => this.lose(cards.waited));
    const way = await story.turn(
      either(
        choose(this.selectUI),
        follow({
          drops: [{ prop: 'pipe02', on: 'window', ends: 'flag' }],
          done: { 1: () => this.pipe02.active },
        }),
      ),
    );
    this.timeLeft.stop();
    this.timeLeft.node.active = false;
    if (way === 'flag') this.ending(end => this.beSeen(end));
    else this.lose(way === 'btn_1' ? cards.doorOpened : cards.waited);
  }

  private lose(text: string): void {
    this.ending(async end => {
      this.stuck.active = true;
      await this.showCard(end, text);
      this.gameLose();
    });
  }

  private async beSeen(end: Beat): Promise<void> {
    this.keepWin();
    this.pipe02.active = false;
    this.scene.find('flagOut')!.active = true;
    await end.say(lines.ad_13);
    await this.changeScene(end, '4');
    await end.say(lines.ad_14);
    this.gameWin(closingSeconds);
  }
}
register({ level_fault_nsl });
