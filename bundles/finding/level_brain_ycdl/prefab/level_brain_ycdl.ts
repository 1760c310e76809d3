/** Almost five, and everybody here is somebody else after hours. Whoever gets what is theirs shows it. */
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import {
  type Beat,
  closingSeconds,
  DirectionType,
  type Drop,
  findAll,
  type Rule,
  type SpokenLine,
  type Swipe,
  ToldLevel,
  ToucheRotate,
  work,
} from '#kit';
import { changes } from '../clips.ts';
import { bigShots, lines } from '../lines.ts';

const STREAMER = 1;
const DRIVER = 2;
const INVESTOR = 3;
const ATHLETE = 4;
const ACTOR = 5;

/** The hour hand at five. */
const FIVE = -150;
/** Until the last one has been introduced. */
const ARRIVES_AFTER = 0.9;
/** Where they can be given something. */
const staff = ['ayiRect', 'boyRect1', 'boyRect2', 'shixishengRect', 'grilRect'];
const costumes = ['chushi', 'jingcha', 'zhentan', 'qishou', 'guowang'];

export class Plorq_Level47 extends ToldLevel {
  sk_boss!: Skeleton;
  sk_ayi!: Skeleton;
  sk_shixisheng!: Skeleton;
  sk_boy1!: Skeleton;
  sk_boy2!: Skeleton;
  sk_girl!: Skeleton;

  /** Walks him about. */
  bossAnim = ref(Animation);
  ayiRoot = ref(Node);
  /** Where she sweeps. */
  ayiPlace = ref(Node);
  bianShenAnim = ref(Animation);
  boy2Root = ref(Node);
  /** Where he laces his shoes. */
  boy2Place = ref(Node);
  chairNode3 = ref(Node);

  flySwatter = ref(Node);
  emgDoc = ref(Node);
  clock = ref(ToucheRotate);
  hourHand = ref(Node);
  forSale = ref(Node);
  parking = ref(Node);
  phoneUi = ref(Node);

  cangyin = ref(Node);
  /** Where the fly sits, one place after the other. */
  cangyinClickRoot = ref(Node);
  ptcRoot = ref(Node);

  private readonly bigShots = findAll(bigShots);
  private bossIsDoc = false;
  private isFive = false;
  /** The second clerk, that is. */
  private isReadyToRun = false;
  private boy1IsUsePhone = false;
  private hops = 0;

  private readonly isIntern = (): boolean => !this.bigShots.isFound(ACTOR);

  override reachesHidden = false;
  override taps: Rule[] = [
    { on: 'cangyin', when: () => this.isOnHisHead, does: (_fly, beat) => this.transform(beat), finds: ACTOR },
    { on: 'cangyin', does: (_fly, beat) => this.chaseFly(beat) },
    { on: 'ayiRect', says: lines.myCar },
    { on: 'shixishengRect', when: this.isIntern, says: lines.trained },
    { on: 'shixishengRect', says: lines.dressingUp },
    { on: 'boyRect1', says: lines.praise },
    { on: 'grilRect', says: lines.date },
    { on: 'bossRect', does: () => this.bossRemarks(this.bossIsDoc ? lines.busy : lines.work) },
    { on: 'trashCan1', does: () => this.bossRemarks(lines.dareYou) },
    { on: 'trashCan2', does: () => this.bossRemarks(lines.notMe) },
    { on: 'flySwatter', does: () => this.bossRemarks(lines.forFlies) },
    ...this.runnerSays('sk_boy2', 'stopwatch', 'desk_blue', 'closingTime'),
    { on: 'watermelon', when: () => this.bossIsDoc, says: lines.wantsMelon },
    { on: 'watermelon', does: () => this.bossRemarks(lines.myMelon) },
  ];
  override swipes: Swipe[] = [
    { on: 'trashCan1', does: (bin, beat) => this.topple(bin, beat) },
    { on: 'sk_boy2', way: DirectionType.Down, when: () => !this.isFive, says: lines.almostFive },
    { on: 'sk_boy2', way: DirectionType.Down, once: true, does: (_clerk, beat) => this.pullUp(beat) },
  ];
  override reactions = {
    carKey: lines.colleagues,
    phone: lines.colleagues,
    contract: lines.colleagues,
    shiwu: lines.colleagues,
    emgDoc: lines.urgent,
    budeng: lines.readingLamp,
    window: lines.niceTower,
    loupan: lines.niceTower,
    desk: lines.trained,
    desk_green: lines.praise,
    desk_pink: lines.date,
    plant: lines.backdrop,
  };

  override drops: Drop[] = [
    { prop: 'carKey', on: 'ayiRect', does: (_, beat) => this.fetchCar(beat) },
    this.kept('carKey', 'bossRect', lines.lighter),
    this.kept('phone', 'bossRect', lines.noPhones),
    { prop: 'phone', on: 'boyRect1', does: (_, beat) => this.call(beat) },
    { prop: 'phone', on: 'grilRect', says: lines.noFilter },
    this.kept('contract', 'bossRect', lines.wrongRing),
    {
      prop: 'contract',
      on: 'boyRect1',
      when: () => this.boy1IsUsePhone,
      does: (_, beat) => this.buyTower(beat),
      finds: INVESTOR,
    },
    { prop: 'contract', on: 'boyRect1', says: lines.oneCall },
    { prop: 'emgDoc', on: 'bossRect', does: (_, beat) => this.giveWork(beat) },
    {
      prop: 'watermelon',
      on: 'grilRect',
      when: () => this.bossIsDoc,
      does: (_, beat) => this.goLive(beat),
      finds: STREAMER,
    },
    { ...this.kept('watermelon', staff, lines.myMelon), when: () => !this.bossIsDoc },
    { prop: 'flySwatter', on: 'cangyin', when: () => !this.isOnHisHead, does: (_, beat) => this.chaseFly(beat) },
    { prop: 'flySwatter', on: 'bossRect', does: (boss, beat) => this.swatBoss(boss, beat) },
    { prop: 'flySwatter', on: 'shixishengRect', when: this.isIntern, does: (who, beat) => this.swatIntern(who, beat) },
    {
      prop: 'stopwatch',
      on: 'bossRect',
      when: () => this.isReadyToRun,
      does: (_, beat) => this.race(beat),
      finds: ATHLETE,
    },
    { prop: 'stopwatch', on: 'bossRect', does: (_, beat) => this.bossSays(lines.nobodyRuns, beat) },

    // Whoever it does not belong to knows something about it.
    { prop: 'carKey', on: 'boyRect1', says: lines.busTicket },
    { prop: 'carKey', on: 'grilRect', says: lines.scooter },
    { prop: 'carKey', on: 'boyRect2', says: lines.jogging },
    { prop: 'carKey', on: 'shixishengRect', says: lines.parkedThere },
    { prop: 'phone', on: staff, says: lines.colleagues },
    { prop: 'contract', on: staff, says: lines.colleagues },
    { prop: 'emgDoc', on: staff, says: lines.urgent },
    { prop: 'watermelon', on: staff, says: lines.wantsMelon },
    { prop: 'stopwatch', on: staff, when: () => this.isReadyToRun, says: lines.whoWatchesClocks },
    ...this.runnerSays(...staff).map(row => ({ ...row, prop: 'stopwatch' })),
  ];

  protected override async tell(story: Beat): Promise<void> {
    this.clock.init(() => !this.isFive, this);
    await story.turn(this.bigShots);
    this.ending(async end => {
      await end.wait(ARRIVES_AFTER);
      await this.meet(end);
    });
  }

  /** He stays as he shows himself now. */
  private unmask(person: Skeleton): void {
    person.skin = 'dalao';
  }

  /** Bubbles are where their people are by now. */
  override speak(line: SpokenLine): number {
    const { speaker, who = speaker } = line;
    const bubble = this.node.find('talkNode')!.child(who);
    const person = this.figureOf(who)?.node.worldBox();
    if (bubble && person) bubble.position = bubble.parent!.toLocal({ x: person.centerX, y: person.top });
    return super.speak(line);
  }

  private hide(thing: string): void {
    this.placeOf(thing)!.active = false;
  }

  // ---- the boss

  /** What he says beside the play. */
  private remark: Beat | null = null;

  private stopBoss(pose: string): void {
    this.remark?.cancel();
    this.bossAnim.speed = 0;
    this.sk_boss.play(pose);
  }

  private letBossGo(): void {
    this.sk_boss.play(this.bossIsDoc ? 'kanwenjian' : 'daiji');
    this.bossAnim.speed = 1;
  }

  private async bossSays(line: SpokenLine, beat: Beat): Promise<void> {
    this.stopBoss(line.pose ?? 'shuohua');
    await beat.say(line);
    this.letBossGo();
  }

  /** To a mere tap; nobody has to wait until he is through. */
  private bossRemarks(line: SpokenLine): void {
    this.remark = this.aside(beat => this.bossSays(line, beat));
  }

  /** He looks at it for as long as he talks; then it lies where it was. */
  private kept(prop: string, on: string | string[], line: SpokenLine): Drop {
    const keep = async (beat: Beat) => {
      const thing = this.placeOf(prop)!;
      thing.active = false;
      await this.bossSays(line, beat);
      thing.active = true;
    };
    return { prop, on, does: (_, beat) => keep(beat) };
  }

  private async giveWork(beat: Beat): Promise<void> {
    this.hide('emgDoc');
    this.bossIsDoc = true;
    await this.bossSays(lines.overtime, beat);
    this.internRests();
  }

  // ---- the cleaner

  private async topple(bin: Node, beat: Beat): Promise<void> {
    bin.active = false;
    this.showThings('trashCan2');
    void beat.sound('daoxia');
    await this.bossSays(lines.stench, beat);
    await this.sendCleaner(beat, this.ayiPlace.x);
  }

  private async sendCleaner(beat: Beat, x: number): Promise<void> {
    this.sk_ayi.node.scaleX = x < this.ayiRoot.x ? -1 : 1;
    this.sk_ayi.play('yidong');
    await beat.move(this.ayiRoot, 0.8, { x });
    this.sk_ayi.node.scaleX = 1;
    this.sk_ayi.play('saodi');
  }

  private async fetchCar(beat: Beat): Promise<void> {
    this.bigShots.foresee(DRIVER);
    this.hide('carKey');
    this.unmask(this.sk_ayi);
    await beat.say(lines.parkingFee);
    this.stopBoss('wuyu');
    this.bigShots.find(DRIVER, this.ayiRoot);
    void beat.sound('laba');
    await this.sendCleaner(beat, this.ayiPlace.x + 400);
    await beat.wait(0.7);
    this.letBossGo();
  }

  // ---- the clerk who praises

  private async call(beat: Beat): Promise<void> {
    this.hide('phone');
    this.sk_boy1.play('dadianhua');
    await beat.say(lines.badLine);
    this.boy1IsUsePhone = true;
  }

  private async buyTower(beat: Beat): Promise<void> {
    this.hide('contract');
    this.unmask(this.sk_boy1);
    await beat.say(lines.building);
    this.forSale.active = false;
    this.parking.active = true;
  }

  // ---- the clerk who wants to go home

  hourHandRotateEnd(): void {
    if (this.isFive) return;
    this.isFive = true;
    this.hourHand.angle = FIVE;
    this.beat(beat => this.bossSays(lines.untilTen, beat));
  }

  private runnerSays(...on: string[]): Rule[] {
    const isHere = () => !this.bigShots.isFound(ATHLETE);
    return [
      { on, when: () => isHere() && this.isReadyToRun, says: lines.ready },
      { on, when: () => isHere() && this.isFive, says: lines.pullMe },
      { on, when: isHere, says: lines.almostFive },
    ];
  }

  private async pullUp(beat: Beat): Promise<void> {
    const { boy2Root: boy2, chairNode3: chair } = this;
    this.hush();
    this.isReadyToRun = true;
    this.sk_boy2.play('xiedai');
    boy2.siblingIndex = -1;
    void beat.move(chair, 0.4, { x: chair.x + 60 });
    await beat.move(boy2, 0.4, this.boy2Place.position, { easing: 'backOut' });
  }

  private async race(beat: Beat): Promise<void> {
    const { boy2Root: boy2, sk_boy2 } = this;
    this.hide('stopwatch');
    this.unmask(sk_boy2);
    sk_boy2.node.scaleX = -1;
    sk_boy2.play('paochuqu');
    void beat.sound('paobu');
    void beat.wait(0.3).then(() => this.stopBoss('xuanzhuan'));
    await beat.move(boy2, 1.2, { x: boy2.x - 800 }, { easing: 'sineIn' });
    boy2.active = false;
    await this.bossSays(lines.sprint, beat);
  }

  // ---- the clerk with the lamp

  private async goLive(beat: Beat): Promise<void> {
    this.hide('watermelon');
    this.unmask(this.sk_girl);
    this.phoneUi.active = true;
    await beat.say(lines.live);
    this.phoneUi.active = false;
  }

  // ---- the intern and his fly

  /** For as long as somebody holds his work he breathes. */
  dargEmgDocStart(): void {
    if (this.isIntern()) this.sk_shixisheng.play('daiji01');
  }

  override dragPropEnd(prop: Node): void {
    if (prop === this.emgDoc) this.internRests();
    super.dragPropEnd(prop);
  }

  private internRests(): void {
    if (this.isIntern()) this.sk_shixisheng.play(this.bossIsDoc ? 'daiji01' : 'daiji');
  }

  private get isOnHisHead(): boolean {
    return this.hops === this.cangyinClickRoot.children.length - 1;
  }

  private async chaseFly(beat: Beat): Promise<void> {
    const place = this.cangyinClickRoot.children[++this.hops]!;
    void beat.sound('cangying');
    this.sk_shixisheng.play('cangying');
    void beat.move(this.cangyin, 1, { x: place.x }, { easing: 'sineInOut' });
    await beat.move(this.cangyin, 1, { y: place.y }, { easing: 'backInOut' });
    this.internRests();
  }

  private async transform(beat: Beat): Promise<void> {
    this.cangyin.active = false;
    this.hush();
    this.bianShenAnim.node.siblingIndex = -1;
    this.ptcRoot.active = true;
    void beat.sound('72bian');
    this.sk_shixisheng.play('bianshen');
    const turning = beat.play(this.bianShenAnim, 'bianshenAnim');
    for (const [index, at] of changes.entries()) {
      await beat.wait(at - (changes[index - 1] ?? 0));
      this.sk_shixisheng.skin = costumes[index]!;
      void beat.sound('huanzhuang');
    }
    await turning;
    await beat.wait(0.5);
  }

  // ---- the swatter

  private async swatBoss(boss: Node, beat: Beat): Promise<void> {
    this.stopBoss('shuohua');
    await work(beat, this.flySwatter, boss);
    void beat.sound('dacangying');
    this.stopBoss('touyun');
    await beat.wait(1.5);
    this.letBossGo();
  }

  private async swatIntern(intern: Node, beat: Beat): Promise<void> {
    await work(beat, this.flySwatter, intern);
    void beat.sound('dacangying');
    this.sk_shixisheng.play('kuqi');
    await beat.wait(1.5);
    if (this.isOnHisHead) await beat.say(lines.shooIt);
    this.internRests();
  }

  // ---- the end

  /** All of them at once are too much for him. */
  private async meet(end: Beat): Promise<void> {
    this.gather();
    this.stopBoss('zhenjing');
    await end.say(lines.allOfYou);
    this.speak(lines.sweeping);
    this.gameWin(closingSeconds);
  }

  private gather(): void {
    for (const [person, place] of [
      [this.ayiRoot, this.ayiPlace],
      [this.boy2Root, this.boy2Place],
    ] as const) {
      person.position = place.position;
      person.active = true;
    }
    for (const person of [this.sk_ayi, this.sk_boy1, this.sk_boy2, this.sk_girl]) {
      person.node.scaleX = 1;
      person.play('dalao');
    }
  }
}
register({ Plorq_Level47 });
