/** The rent is paid with what stands in the room; it gets colder with everything that goes. */
import { Animation, Node, type Point, ref, register, Skeleton, tween } from '#engine';
import { type Beat, type Drop, type Rule, ShakeCompoent, sell, ToldLevel } from '#kit';
import { lines, things } from '../lines.ts';

const CLOTHES = 3;
const SILK_TEA = 4;
const STOCKINGS = 5;
const FLOOR = 10;
const COIN = 13;
const BOWL = 9;

/** He cannot believe these. */
const amazing = [SILK_TEA, BOWL, COIN];

const FROST = 190;

export class Plorq_Level34 extends ToldLevel {
  girlSk = ref(Skeleton);
  boySk = ref(Skeleton);
  pigRect = ref(Node);
  lockSk = ref(Animation);
  hammerNode = ref(Node);
  hammerAnim = ref(Animation);
  vibrationAnim = ref(ShakeCompoent);
  tea = ref(Node);
  siwa = ref(Node);
  frost = ref(Node);
  ice = ref(Node);

  private readonly rent = sell(things, {
    from: 100000,
    onFind: () => this.getColder(),
    before: async (id, beat) => amazing.includes(id) && beat.play(this.boySk, 'zhenjing01', 'daiji'),
  });

  override missSounds = false;
  override reachesHidden = false;
  override taps: Rule[] = [
    { on: 'pigRect', takes: 2 },
    { on: 'toilet', takes: 1, when: () => !this.pigRect.active, does: () => this.show('pengFengSk', 'water') },
    { on: 'upBodyRect', takes: CLOTHES, does: () => this.undress() },
    { on: 'window', takes: 6, does: () => this.show('badWall') },
    { on: 'bed', takes: 7, does: () => this.show('haystackNode') },
    { on: 'straw', does: straw => this.clear(straw) },
    { on: 'sun', takes: 8, whole: 'heater' },
    { on: 'bowl', takes: BOWL },
    { on: 'ligthRect', takes: 11, whole: 'chandelier' },
    { on: 'cleaner', takes: 12 },
    { on: 'coin', takes: COIN },
    // Alone they are worth next to nothing: she says first what they are good for.
    { on: 'siwa', once: true, says: lines.xiangnian },
    { on: 'siwa', takes: STOCKINGS },
    { on: 'tea', when: () => this.rent.isFound(STOCKINGS), says: lines.tangshui },
    { on: 'tea', says: lines.naicha },
  ];
  override drops: Drop[] = [
    { prop: 'tea', on: 'siwa', does: () => this.mixTea(), finds: SILK_TEA },
    { prop: 'siwa', on: 'tea', does: () => this.mixTea(), finds: SILK_TEA },
    { prop: 'hammerNode', on: 'normalFloor', does: (floor, beat) => this.breakFloor(floor, beat), finds: FLOOR },
    { prop: 'hammerNode', on: 'closedBox', says: lines.suo },
    { prop: 'hammerNode', on: 'boyRect', says: lines.zaren },
    { prop: 'hammerNode', on: 'bricks', says: lines.qiang },
    { prop: 'keyNode', on: 'closedBox', does: (box, beat) => this.unlock(box, beat) },
  ];
  override reactions = {
    boyRect: lines.fangdong,
    toilet: lines.zuozhe,
    normalFloor: lines.dizhuan,
    hammerNode: lines.chuizi,
    bricks: lines.qiang,
  };

  protected override async tell(story: Beat): Promise<void> {
    this.beat(async beat => {
      await beat.say(lines.man_0);
      this.speak(lines.xiangnian);
    });
    await story.turn(this.rent);
    const { isPaid } = this.rent;
    this.ending(async end => {
      for (const line of isPaid ? [lines.xiayue] : [lines.haicha, lines.peinaicha]) await end.say(line);
      await this.freeze(end);
      if (isPaid) this.gameWin(0);
      else this.gameLose();
    });
  }

  protected override figureOf(who: string): Skeleton {
    return who === 'girlTalk' ? this.girlSk : this.boySk;
  }

  override errClick(point: Point): void {
    void this.playEffect('click');
    super.errClick(point);
  }

  protected override canLift(prop: Node): boolean {
    return prop !== this.tea || !this.rent.isFound(STOCKINGS);
  }

  private show(name: string, sound = ''): void {
    this.showThings(name);
    void this.playEffect(sound);
  }

  private clear(straw: Node): void {
    straw.active = false;
    this.show('keyNode');
  }

  private mixTea(): void {
    this.tea.active = this.siwa.active = false;
  }

  private async breakFloor(floor: Node, beat: Beat): Promise<void> {
    this.hammerNode.active = false;
    this.hammerAnim.node.active = true;
    void beat.sound('hammer');
    await beat.play(this.hammerAnim, 'hammerAnim');
    this.vibrationAnim.shaker(1.5);
    void beat.sound('break');
    this.hammerAnim.node.active = false;
    this.show('badFloor');
    await beat.move(floor, 0.3, { opacity: 0 });
    floor.active = false;
  }

  private async unlock(box: Node, beat: Beat): Promise<void> {
    this.placeOf('keyNode')!.active = false;
    void beat.sound('open');
    await beat.play(this.lockSk, 'kaisuo');
    box.active = false;
    this.show('openBox');
  }

  // ---- the cold

  private undress(): void {
    this.girlSk.skin = 'thin';
  }

  private getColder(): void {
    const opacity = (FROST * this.rent.found.size) / this.rent.goal;
    tween(this.frost).to(1, { opacity }).start();
    this.girlSk.play(this.idle);
  }

  private get idle(): string {
    const isBarefoot = !this.siwa.active;
    if (this.rent.isFound(CLOTHES)) return isBarefoot ? 'daiji04' : 'daiji03';
    return isBarefoot ? 'daiji02' : 'daiji01';
  }

  private async freeze(beat: Beat): Promise<void> {
    this.girlSk.skin = 'frozen';
    this.girlSk.play('dongzhu');
    void beat.sound('frozen');
    this.ice.active = true;
    this.ice.scale = 0.8;
    await beat.move(this.ice, 0.3, { scale: 1 }, { easing: 'backOut' });
    await beat.wait(0.7);
  }
}
register({ Plorq_Level34 });
