/** A boy's diary of one week. What he writes is for his teacher; who puts people and things into the pictures sees the rest. */
import { Node, ref, refs, register, Skeleton } from '#engine';
import {
  assemble,
  type Beat,
  closingSeconds,
  giveWay,
  nodeOf,
  Opening,
  placing,
  ToldLevel,
  ToucheDirection,
  tapOn,
  turnLeaf,
  VerletRender,
} from '#kit';
import { type Day, lines } from '../diary.ts';

/** Whoever has finished a page looks at it before it turns. */
const LOOKS = 2;

export class Plorq_Level72 extends ToldLevel {
  override missSounds = false;
  override misfits = { xia: lines.xianbie, maojin: lines.ganmao, shit: lines.zhan };

  turningPage = ref(VerletRender);
  flash = ref(Node);
  /** The dog, who gets into the photo. */
  chuanyan = ref(Node);
  shells = ref(Node);
  /** What is left of the ice cream in his face. */
  smear = ref(Node);
  inBed = ref(Node);
  dark = ref(Node);
  secen5Door = ref(Opening);
  flicker = ref(Node);
  cloud = ref(Node);
  sk_mom7 = ref(Skeleton);
  /** The cupboard, when it has not held. */
  open = ref(Node);
  burst = refs(Node);

  override initOne(): void {
    super.initOne();
    for (const swipe of this.node.getComponentsInChildren(ToucheDirection)) swipe.init();
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines.fengmian);
    await this.monday(story);
    await this.tuesday(story);
    await this.wednesday(story);
    await this.thursday(story);
    await this.friday(story);
    await this.saturday(story);
    await this.sunday(story);
  }

  /** He reads aloud what he has written, while the player looks. */
  private async turnTo(story: Beat, day: Day, page: string = day): Promise<void> {
    await turnLeaf(this, story, this.turningPage, () => this.enter(page));
    this.setGoal('帮欢欢把日记画完');
    void story.sound(`du_${day}`);
  }

  /** Somebody of the present page. */
  private who(name: string): Skeleton {
    return nodeOf(this.scene, `sk_${name}`).getComponent(Skeleton)!;
  }

  /** Nobody looks good but the dog. */
  private async monday(story: Beat): Promise<void> {
    await this.turnTo(story, 'mon');
    await story.turn(placing([{ piece: 'dad' }, { piece: 'mom' }, { piece: 'boy' }]));
    await story.say(lines.qiezi);
    for (const name of ['dad', 'mom', 'boy']) this.who(name).play('pai');
    this.chuanyan.active = true;
    await story.move(this.chuanyan, 0.25, { y: this.chuanyan.y + 150 }, { easing: 'backOut' });
    void story.sound('kacha');
    this.flash.active = true;
    await story.move(this.flash, 0.6, { opacity: 0 });
    await story.linger(LOOKS);
  }

  private async tuesday(story: Beat): Promise<void> {
    await this.turnTo(story, 'tue');
    await story.turn(
      placing([
        { piece: 'dad' },
        { piece: 'mom' },
        { piece: 'boy' },
        { piece: 'chushi' },
        {
          piece: 'xia',
          on: ['boy', 'table'],
          after: ['boy'],
          early: lines.xianbie,
          does: (_, beat) => this.eatLobster(beat),
        },
      ]),
    );
    await story.say(lines.zhangdan);
    this.who('dad').play('jing');
    await story.linger(LOOKS);
  }

  private async eatLobster(beat: Beat): Promise<void> {
    await this.eat(beat);
    this.shells.active = true;
    await beat.move(this.shells, 0.3, { scale: 1 }, { easing: 'backOut' });
    await beat.say(lines.longxia);
  }

  private async eat(beat: Beat): Promise<void> {
    const boy = this.who('boy');
    boy.play('chi');
    await beat.sound('chi');
    boy.play('daiji');
  }

  /** White ice cream, dipped into chocolate, does not look like ice cream. */
  private async wednesday(story: Beat): Promise<void> {
    await this.turnTo(story, 'wed');
    const boy = 's3_boy_01';
    await story.turn(
      assemble([
        { piece: 'shit', on: 'youqitong', makes: 'shit1' },
        { piece: 'shit1', on: boy, makes: 'maojin', does: (_, beat) => this.eatIceCream(beat) },
        { piece: 'maojin', on: 'hai', makes: 'maojin1', does: (_, beat) => beat.sound('shui') },
        { piece: 'maojin1', on: boy, does: (_, beat) => this.wipe(beat) },
      ]),
    );
    await story.linger(LOOKS);
  }

  private async eatIceCream(beat: Beat): Promise<void> {
    await this.eat(beat);
    this.smear.active = true;
    this.who('dad').play('jing');
    await beat.say(lines.timian);
    await beat.say(lines.bingqilin);
    this.who('dad').play('daiji');
  }

  private async wipe(beat: Beat): Promise<void> {
    await beat.sound('ca');
    this.smear.active = false;
    await beat.play(this.who('boy'), 'hao', 'daiji');
  }

  private async thursday(story: Beat): Promise<void> {
    await this.turnTo(story, 'thu');
    await story.turn(
      assemble([
        { piece: 'pijiu', on: 's4_place', makes: 's4_boy', does: (_, beat) => this.drink(beat) },
        { piece: 's4_boy', on: 'chuang', does: (_, beat) => this.goToBed(beat) },
      ]),
    );
    await story.linger(LOOKS);
  }

  /** To a finger on him: he is carried from the tray, and only once he is tired. */
  answerToBed(): void {
    const asleep = nodeOf(this.node, 'dragHandEndRoot/s4_boy');
    this.speak(asleep.active ? lines.haokun : lines.bukun);
    if (asleep.active) void giveWay(asleep);
  }

  private async drink(beat: Beat): Promise<void> {
    await beat.sound('he');
    this.who('boy').play('kun');
  }

  /** Under the blanket there is light. */
  private async goToBed(beat: Beat): Promise<void> {
    nodeOf(this.scene, 's4_place').active = false;
    this.inBed.active = true;
    await beat.wait(0.8);
    this.dark.active = true;
    void beat.sound('xiezi');
    await beat.move(this.dark, 0.8, { opacity: 255 });
    await beat.say(lines.xieriji);
  }

  private async friday(story: Beat): Promise<void> {
    await this.turnTo(story, 'fri');
    this.setGoal('爸爸要关门，点一下吧');
    await story.turn(tapOn('secen5Door'));
    void story.sound('guanmen');
    await this.secen5Door.shut();
    this.setGoal('锁上门，谁也别来打扰');
    await story.turn(assemble([{ piece: 'p5_suo', on: 'secen5Door', does: (_, beat) => beat.sound('suo') }]));
    nodeOf(this.scene, 'lock').active = true;
    this.flicker.active = true;
    void story.sound('da');
    await story.say(lines.yonggong);
    await turnLeaf(this, story, this.turningPage, () => this.enter('youxi'));
    void story.sound('da');
    this.setGoal('这是在写作业？点爸爸！');
    await story.turn(tapOn('sk_dad'));
    await story.say(lines.youxi);
  }

  private async saturday(story: Beat): Promise<void> {
    await this.turnTo(story, 'sat');
    const dish = (number: 1 | 2 | 3 | 4) => ({
      piece: `cai${number}`,
      on: 'boy',
      after: ['boy'],
      does: (_: Node, beat: Beat) => this.taste(beat, number),
    });
    await story.turn(placing([{ piece: 'dad' }, { piece: 'boy' }, dish(1), dish(2), dish(3), dish(4)]));
  }

  /** The last one comes out of a packet. */
  private async taste(beat: Beat, number: 1 | 2 | 3 | 4): Promise<void> {
    await this.eat(beat);
    this.who('boy').play(number === 4 ? 'hao' : 'nan');
    await beat.say(lines[`cai${number}`]);
  }

  private async sunday(story: Beat): Promise<void> {
    await this.turnTo(story, 'sun', 'luan');
    this.setGoal('窗外有车！让它响一声');
    await story.turn(assemble([{ piece: 'laba', on: 's7_laba', does: (_, beat) => beat.sound('laba') }]));
    this.who('dad').play('jing');
    await story.say(lines.lai);
    await this.tidyUp(story);
    this.setGoal('谁去挡住柜子？');
    await story.turn(
      placing([
        { piece: 'dad', on: 'role_dad_shadow' },
        { piece: 'boy', on: 'role_son_shadow' },
      ]),
    );
    this.keepWin();
    this.ending(end => this.comeHome(end));
  }

  /** In a cloud, as fast as the two can. */
  private async tidyUp(story: Beat): Promise<void> {
    this.cloud.active = true;
    this.cloud.scale = 0;
    void story.sound('shoushi');
    await story.move(this.cloud, 0.4, { scale: 1 }, { easing: 'backOut' });
    this.enter('sun');
    await story.wait(0.7);
    await story.move(this.cloud, 0.3, { scale: 0 });
    this.cloud.active = false;
  }

  private async comeHome(end: Beat): Promise<void> {
    const mother = this.sk_mom7;
    mother.node.parent!.active = true;
    await end.say(lines.huijia);
    await end.say(lines.biekai);
    void end.sound('zhakai');
    mother.play('jing');
    this.open.active = true;
    for (const thing of this.burst) this.flyOut(end, thing);
    this.gameWin(closingSeconds);
  }

  private flyOut(end: Beat, thing: Node): void {
    const { x, y, angle } = thing;
    thing.setPosition(0, 0);
    thing.active = true;
    thing.scale = 0.3;
    void end.move(thing, 0.6, { x, y, scale: 1, angle: angle + 360 }, { easing: 'quadOut' });
  }
}
register({ Plorq_Level72 });
