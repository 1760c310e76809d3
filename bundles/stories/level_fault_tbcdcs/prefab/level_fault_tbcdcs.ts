/**
 * With a stomach ache she goes through a house that is not hers, and everything in it frightens her. Whoever meets her is
 * frightened as well: she has a mask on.
 */
import { Animation, Node, ref, register } from '#engine';
import { type Beat, either, follow, Opening, type Rule, SceneLight, search, ToldLevel } from '#kit';
import { atDoor, inCorridor, inToilet, lines } from '../lines.ts';

const OLD_WALL = 1;
const PIT = 3;
const SEAL = 5;
const EYE = 7;
const CRYING = 8;
const LOOK_BACK = 9;

export class Plorq_Level59 extends ToldLevel {
  override reactions = {
    arrow: lines.paizi,
    doors: lines.suomen,
    demolitionBill: lines.mingtian,
    candlestick: lines.lazhu,
    bucket: lines.tong,
    basin: lines.longtou,
  };
  /** She does not go on before she has looked about. */
  override drops = [
    { prop: 'dragPlank', on: 'pitSp', says: lines.xianzhao },
    { prop: 'crowbar', on: 'lockNode', says: lines.xianzhao },
  ];
  override misfits = { dragPlank: lines.yongchu, crowbar: lines.yongchu };

  private readonly first = search(inCorridor);
  dragPlank = ref(Node);
  bridge = ref(Node);

  private readonly second = search(atDoor);
  fengtiao = ref(Node);
  fire = ref(Node);
  door = ref(Opening);
  eyeAnim = ref(Node);
  peeping = ref(Node);
  crowbar = ref(Node);
  crowbarAnim = ref(Animation);
  lockNode = ref(Node);
  lockOpenNode = ref(Node);

  private readonly third = search(inToilet, id => this.onFind(id));
  babyWa = ref(Animation);
  suguanNode = ref(Node);
  light = ref(SceneLight);
  byCandle = ref(Node);
  byLight = ref(Node);
  withMask = ref(Node);
  withoutMask = ref(Node);

  protected override async tell(story: Beat): Promise<void> {
    void this.playEffect('feng', 'feng', true);
    await story.say(lines.duzitong);
    await this.inCorridor(story);
    void story.sound('buyiyang');
    await this.changeScene(story, 'door', {
      caption: lines.buyiyang.text,
      seconds: [0.2, 3.2, 0.3],
      keepsSounds: true,
    });
    await this.atDoor(story);
    await this.changeScene(story, 'toilet', { seconds: [0.5, 1.5, 0.3] });
    await this.inToilet(story);
    this.switchOn();
  }

  override wins(turn: object): boolean {
    return turn === this.third;
  }

  // ---- the corridor

  private async inCorridor(story: Beat): Promise<void> {
    const { found } = this.first;
    const pit = { on: 'pitSp', says: lines.guoqu };
    const taps: Rule[] = [
      { ...pit, when: () => found.has(PIT) },
      { on: 'farCrack', when: () => !found.has(OLD_WALL), does: () => this.first.find(OLD_WALL) },
    ];
    await story.turn(either(follow({ taps }), this.first));
    const cross = (_: Node, beat: Beat) => this.cross(beat);
    await story.turn(follow({ taps: [pit], drops: [{ prop: 'dragPlank', on: 'pitSp', does: cross, ends: 'over' }] }));
  }

  private async cross(beat: Beat): Promise<void> {
    this.dragPlank.active = false;
    this.bridge.active = true;
    void beat.sound('muban');
    await beat.wait(1);
  }

  // ---- the door

  private async atDoor(story: Beat): Promise<void> {
    const taps: Rule[] = [
      { on: 'eyeAnim', does: (_, beat) => this.peep(beat) },
      { on: 'fengtiao', does: (_, beat) => this.burnSeal(beat) },
    ];
    await story.turn(either(follow({ taps }), this.second));
    const breakIn = (_: Node, beat: Beat) => this.breakIn(beat);
    await story.turn(
      follow({
        taps: [{ on: 'lockNode', says: lines.qiaobukai }],
        drops: [{ prop: 'crowbar', on: 'lockNode', does: breakIn, ends: 'open' }],
      }),
    );
  }

  /** The candle comes too near. */
  private async burnSeal(beat: Beat): Promise<void> {
    const { fengtiao, fire } = this;
    await beat.say(lines[5]);
    void beat.sound('huo');
    fire.active = true;
    await beat.wait(0.5);
    await beat.move(fengtiao, 1, { y: fengtiao.y - 420, opacity: 0 }, { easing: 'quadIn' });
    fengtiao.active = false;
    this.second.find(SEAL);
  }

  /** Whoever looks out there screams. */
  private async peep(beat: Beat): Promise<void> {
    this.eyeAnim.active = false;
    this.peeping.active = true;
    await this.door.ajar(0.4);
    await beat.say(lines[7]);
    void beat.sound('ay');
    await beat.wait(0.4);
    void beat.sound('men');
    await this.door.shut();
    this.peeping.active = false;
    this.second.find(EYE);
  }

  private async breakIn(beat: Beat): Promise<void> {
    this.crowbar.active = false;
    this.crowbarAnim.node.active = true;
    void beat.sound('qiao');
    void beat.play(this.crowbarAnim, 'pry');
    await beat.say(lines.renbuzhu);
    this.crowbarAnim.node.active = false;
    this.lockNode.active = false;
    this.lockOpenNode.active = true;
    void beat.sound('muban');
    await beat.move(this.lockOpenNode, 0.5, { y: this.lockOpenNode.y - 260 }, { easing: 'quadIn' });
  }

  // ---- the toilet

  private async inToilet(story: Beat): Promise<void> {
    const { found } = this.third;
    const sign: Rule = {
      on: 'notice',
      when: () => !found.has(LOOK_BACK),
      does: (_, beat) => this.lookBack(beat),
    };
    await story.turn(either(follow({ taps: [sign] }), this.third));
  }

  private onFind(id: number): void {
    if (id !== CRYING) return;
    this.babyWa.node.active = true;
    this.babyWa.play('peepOut');
    void this.playEffect('ku');
  }

  /** The sign says not to. */
  private async lookBack(beat: Beat): Promise<void> {
    const { suguanNode } = this;
    const { y } = suguanNode;
    this.third.foresee(LOOK_BACK);
    suguanNode.active = true;
    void beat.sound('ay');
    await beat.move(suguanNode, 0.15, { y: y + 730 });
    await beat.say(lines[9]);
    await beat.move(suguanNode, 0.25, { y }, { easing: 'quadIn' });
    suguanNode.active = false;
    this.third.find(LOOK_BACK);
  }

  private switchOn(): void {
    this.ending(async end => {
      void end.sound('ta');
      this.byCandle.active = false;
      this.byLight.active = true;
      void this.light.turn('ceiling', 0.15);
      await end.say(lines.gui);
      await end.say(lines.shiwo);
      await end.say(lines.mianmo);
      this.withMask.active = false;
      this.withoutMask.active = true;
      this.speak(lines.nali);
      this.gameWin(2);
    });
  }
}
register({ Plorq_Level59 });
