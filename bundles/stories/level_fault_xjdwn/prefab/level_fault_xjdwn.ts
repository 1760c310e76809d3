/** She weeps on the sofa and sees nothing but love in what her friend finds. Four clues that agree can move her. */
import { Animation, Node, ref, register, Skeleton } from '#engine';
import { type Beat, closingSeconds, Opening, SceneLight, search, ToldLevel, typeOut } from '#kit';
import { clues, lines, result1, result2 } from '../lines.ts';
import { Persuading } from './persuading.ts';

/** Then he calls. */
const ALL_BUT_DINNER = 11;
const DINNER = 12;
/** So many clues that say the same persuade her. */
const ENOUGH = 4;

const howMany = (chosen: readonly number[], of: readonly number[]) => chosen.filter(id => of.includes(id)).length;

export class Plorq_Level77 extends ToldLevel {
  override missSounds = false;
  override reactions = {
    flowers: lines.hua,
    hat: lines.maozi,
    lamp: lines.deng,
    photo: lines.zhaopian,
    sk_girl: lines.yaotou,
    window: lines.chuang,
  };

  light = ref(SceneLight);
  kitchenDoor = ref(Opening);
  wife = ref(Skeleton);
  husband = ref(Skeleton);
  /** In the hand of his shadow. */
  phial = ref(Node);
  private readonly inRoom = search(clues, () => this.onFind());
  private readonly persuading = new Persuading(chosen => this.listen(chosen));

  diningLight = ref(SceneLight);
  turntable = ref(Animation);
  doctored = ref(Node);
  pure = ref(Node);
  diner = ref(Skeleton);
  host = ref(Skeleton);

  boat = ref(Node);
  endRoel3 = ref(Node);
  endResultLab3 = ref(Node);

  override initOne(): void {
    super.initOne();
    this.wife.followAll();
  }

  protected override async tell(story: Beat): Promise<void> {
    this.speak(lines.ku);
    await story.turn(this.inRoom);
    await story.say(lines.shuo);
    const chosen = await story.turn(this.persuading);
    const end = this.checkAnswer(chosen);
    if (end === 1) this.leaveHim();
    else if (end === 2) this.stayForDinner();
    else this.goToSea(chosen.length < ENOUGH);
  }

  private checkAnswer(chosen: readonly number[]): 1 | 2 | 3 {
    if (howMany(chosen, result1) >= ENOUGH) return 1;
    return howMany(chosen, result2) >= ENOUGH ? 2 : 3;
  }

  // ---- the search

  private onFind(): void {
    if (this.inRoom.found.size === ALL_BUT_DINNER) this.beat(beat => this.callToDinner(beat));
  }

  /** The lamp goes out, and the door opens a hand's width. His shadow does something else than he says. */
  private async callToDinner(beat: Beat): Promise<void> {
    await this.inRoom.hearOut(beat);
    this.husband.node.active = true;
    void beat.sound('kaimen');
    void this.light.turn('door');
    await this.kitchenDoor.ajar();
    await beat.say(lines.zhuguang);
    this.talkAbout(this.phial);
    await beat.say(lines.yingzi);
    this.inRoom.find(DINNER);
  }

  // ---- the talk

  override tapProp(clue: Node): void {
    this.persuading.add(clue);
  }

  /** Her face tells where the clues lead. As soon as one contradicts the others, she weeps again. */
  private listen(chosen: readonly number[]): void {
    const [against, hopes] = [howMany(chosen, result1), howMany(chosen, result2)];
    this.wife.play(against && !hopes ? 'jianding' : hopes && !against ? 'xiwang' : 'daiji');
  }

  // ---- the ends

  private leaveHim(): void {
    this.keepWin();
    this.ending(async end => {
      await end.say(lines.cuowu);
      await this.changeScene(end, 'morning', { caption: '第二天早上' });
      await end.say(lines.lihun);
      this.speak(lines.tuipiao);
      this.gameWin(closingSeconds);
    });
  }

  /** He has poured something into the glass before her. She has read the book. */
  private stayForDinner(): void {
    this.keepWin();
    this.ending(async end => {
      await end.say(lines.gai);
      await end.say(lines.chifan);
      await this.changeScene(end, 'dinner');
      this.host.play('kan');
      await end.say(lines.liuxing);
      void end.sound('zhuan');
      await end.play(this.turntable, 'turn');
      await this.drink(end);
      this.host.play('shui');
      await end.say(lines.xiao);
      void end.sound('jingdi');
      await this.diningLight.turn('siren');
      this.gameWin(3);
    });
  }

  private async drink(end: Beat): Promise<void> {
    for (const glass of [this.doctored, this.pure]) glass.active = false;
    this.diner.play('jubei');
    await end.say(lines.ganbei);
    this.diner.play('daiji');
    await end.say(lines.kun);
  }

  private goToSea(isUndecided: boolean): void {
    this.ending(async end => {
      await end.say(isUndecided ? lines.buquan : lines.luan);
      await this.changeScene(end, 'sea', { caption: '一周年，海底星空' });
      void end.sound('luoshui');
      void end.sound('long');
      void end.move(this.boat, 9, { x: this.boat.x + 420 });
      void end.move(this.endRoel3, 9, { y: this.endRoel3.y - 640 }, { easing: 'sineOut' });
      await end.linger(3.9);
      void end.sound('baodao');
      await typeOut(end, this.endResultLab3, lines.baodao.text, 0.14);
      this.gameLose(1);
    });
  }
}
register({ Plorq_Level77 });
