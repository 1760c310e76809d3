/** Almost five, and everybody here is somebody else after hours. Whoever gets what is theirs shows it. */
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  flights,
  NodeDragComNew,
  type SpokenLine,
  type Taking,
  TakingLevel,
  ToucheDirection47,
  ToucheDirectionExtension,
  ToucheRotate,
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
/** Where they can be given something. */
const staff = ['ayiRect', 'boyRect1', 'boyRect2', 'shixishengRect', 'grilRect'];
const costumes = ['chushi', 'jingcha', 'zhentan', 'qishou', 'guowang'];

export class Plorq_Level47 extends TakingLevel {
  override findItemCfg = bigShots;
  override findRules = { goal: 5, missCosts: true };
  override flight = flights.popUp;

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

  bossRect = ref(Node);
  ayiRect = ref(Node);
  shixishengRect = ref(Node);
  boyRect1 = ref(Node);
  boyRect2 = ref(ToucheDirection47);

  carKey = ref(NodeDragComNew);
  flySwatter = ref(NodeDragComNew);
  contract = ref(NodeDragComNew);
  phone = ref(NodeDragComNew);
  emgDoc = ref(NodeDragComNew);
  watermelon = ref(NodeDragComNew);
  stopwatch = ref(NodeDragComNew);

  trashCan1 = ref(ToucheDirectionExtension);
  trashCan2 = ref(Node);
  clock = ref(ToucheRotate);
  hourHand = ref(Node);
  forSale = ref(Node);
  parking = ref(Node);
  phoneUi = ref(Node);

  cangyin = ref(Node);
  /** Where the fly sits, one place after the other. */
  cangyinClickRoot = ref(Node);
  ptcRoot = ref(Node);

  bossIsDoc = false;
  isFive = false;
  /** The second clerk, that is. */
  isReadyToRun = false;
  boy1IsUsePhone = false;
  cangyinClickIndex = 0;

  override takings: Taking[] = [
    { thing: 'cangyin', stays: true, does: () => this.chaseFly() },
    { thing: 'ayiRect', stays: true, does: () => this.answer([lines.myCar]) },
    {
      thing: 'shixishengRect',
      stays: true,
      when: () => !this.isKnown(ACTOR),
      does: () => this.answer([lines.trained]),
    },
    { thing: 'shixishengRect', stays: true, does: () => this.answer([lines.dressingUp]) },
    { thing: 'boyRect1', stays: true, does: () => this.answer([lines.praise]) },
    { thing: 'grilRect', stays: true, does: () => this.answer([lines.date]) },
    { thing: 'bossRect', stays: true, does: () => this.bossRemarks(this.bossIsDoc ? lines.busy : lines.work) },
    { thing: 'stopwatch', stays: true, does: () => this.clickBoy2Rect() },
    { thing: 'desk_blue', stays: true, when: () => !this.isKnown(ATHLETE), does: () => this.clickBoy2Rect() },
    { thing: 'watermelon', stays: true, when: () => this.bossIsDoc, does: () => this.answer([lines.wantsMelon]) },
    { thing: 'watermelon', stays: true, does: () => this.bossRemarks(lines.myMelon) },
  ];

  override reactions = {
    carKey: lines.colleagues,
    phone: lines.colleagues,
    contract: lines.colleagues,
    shiwu: lines.colleagues,
    emgDoc: lines.urgent,
    budeng: lines.readingLamp,
    loupan: lines.niceTower,
    paperwork: lines.trained,
    desk_green: lines.praise,
    desk_pink: lines.date,
    plant: lines.backdrop,
  };

  override drops: Drop[] = [
    { prop: 'carKey', on: 'ayiRect', does: () => this.fetchCar() },
    { prop: 'carKey', on: 'bossRect', does: () => this.keep(this.carKey, lines.lighter) },
    { prop: 'phone', on: 'bossRect', does: () => this.keep(this.phone, lines.noPhones) },
    { prop: 'phone', on: 'boyRect1', does: () => this.call() },
    { prop: 'phone', on: 'grilRect', does: () => this.answer([lines.noFilter]) },
    { prop: 'contract', on: 'bossRect', does: () => this.keep(this.contract, lines.wrongRing) },
    { prop: 'contract', on: 'boyRect1', when: () => this.boy1IsUsePhone, does: () => this.buyTower() },
    { prop: 'contract', on: 'boyRect1', does: () => this.answer([lines.oneCall]) },
    { prop: 'emgDoc', on: 'bossRect', does: () => this.giveWork() },
    { prop: 'watermelon', on: 'grilRect', when: () => this.bossIsDoc, does: () => this.goLive() },
    {
      prop: 'watermelon',
      on: staff,
      when: () => !this.bossIsDoc,
      does: () => this.keep(this.watermelon, lines.myMelon),
    },
    { prop: 'flySwatter', on: 'cangyin', when: () => !this.isOnHisHead, does: () => this.chaseFly() },
    { prop: 'flySwatter', on: 'bossRect', does: place => this.swatBoss(place) },
    {
      prop: 'flySwatter',
      on: 'shixishengRect',
      when: () => !this.isKnown(ACTOR),
      does: place => this.swatIntern(place),
    },
    { prop: 'stopwatch', on: 'bossRect', when: () => this.isReadyToRun, does: () => this.race() },
    { prop: 'stopwatch', on: 'bossRect', does: () => this.bossAnswers(lines.nobodyRuns) },

    // Whoever it does not belong to knows something about it.
    { prop: 'carKey', on: 'boyRect1', does: () => this.answer([lines.busTicket]) },
    { prop: 'carKey', on: 'grilRect', does: () => this.answer([lines.scooter]) },
    { prop: 'carKey', on: 'boyRect2', does: () => this.answer([lines.jogging]) },
    { prop: 'carKey', on: 'shixishengRect', does: () => this.answer([lines.parkedThere]) },
    { prop: 'phone', on: staff, does: () => this.answer([lines.colleagues]) },
    { prop: 'contract', on: staff, does: () => this.answer([lines.colleagues]) },
    { prop: 'emgDoc', on: staff, does: () => this.answer([lines.urgent]) },
    { prop: 'watermelon', on: staff, does: () => this.answer([lines.wantsMelon]) },
    { prop: 'stopwatch', on: staff, when: () => this.isReadyToRun, does: () => this.answer([lines.whoWatchesClocks]) },
    { prop: 'stopwatch', on: staff, does: () => this.clickBoy2Rect() },
  ];

  // ---- the start

  override initOne(): void {
    super.initOne();
    const { carKey, flySwatter, contract, phone, emgDoc, watermelon, stopwatch } = this;
    for (const thing of [carKey, flySwatter, contract, phone, emgDoc, watermelon, stopwatch]) thing.init();
    this.trashCan1.init();
    this.boyRect2.init();
    this.clock.init(() => !this.isFive, this);
  }

  override init(): void {
    super.init();
    this.playBGM();
  }

  private isKnown(id: number): boolean {
    return !!this.findIdMap[id];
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

  private bossAnswers(line: SpokenLine): void {
    this.beat(beat => this.bossSays(line, beat));
  }

  /** To a mere tap; nobody has to wait until he is through. */
  private bossRemarks(line: SpokenLine): void {
    this.remark = this.aside(beat => this.bossSays(line, beat));
  }

  /** He looks at it for as long as he talks; then it lies where it was. */
  private keep(thing: NodeDragComNew, line: SpokenLine): void {
    this.hide(thing);
    this.beat(async beat => {
      await this.bossSays(line, beat);
      thing.reset();
    });
  }

  private hide(thing: NodeDragComNew): void {
    thing.node.active = false;
  }

  private giveWork(): void {
    this.hide(this.emgDoc);
    this.beat(async beat => {
      this.bossIsDoc = true;
      await this.bossSays(lines.overtime, beat);
      this.internRests();
    });
  }

  // ---- the cleaner

  /** He had better not asked. */
  tapTrashCan(): void {
    this.bossRemarks(lines.dareYou);
  }

  trashCanTouch(): void {
    this.trashCan1.node.active = false;
    this.trashCan2.active = true;
    this.beat(async beat => {
      void beat.sound('daoxia');
      await this.bossSays(lines.stench, beat);
      await this.sendCleaner(beat, this.ayiPlace.x);
    });
  }

  private async sendCleaner(beat: Beat, x: number): Promise<void> {
    this.sk_ayi.node.scaleX = x < this.ayiRoot.x ? -1 : 1;
    this.sk_ayi.play('yidong');
    await beat.move(this.ayiRoot, 0.8, { x });
    this.sk_ayi.node.scaleX = 1;
    this.sk_ayi.play('saodi');
  }

  private fetchCar(): void {
    this.hide(this.carKey);
    this.beat(async beat => {
      this.unmask(this.sk_ayi);
      await beat.say(lines.parkingFee);
      this.stopBoss('wuyu');
      this.find(DRIVER, this.ayiRect);
      void beat.sound('laba');
      await this.sendCleaner(beat, this.ayiPlace.x + 400);
      await beat.wait(0.7);
      this.letBossGo();
    });
  }

  // ---- the clerk who praises

  private call(): void {
    this.hide(this.phone);
    this.beat(async beat => {
      this.sk_boy1.play('dadianhua');
      await beat.say(lines.badLine);
      this.boy1IsUsePhone = true;
    });
  }

  private buyTower(): void {
    this.hide(this.contract);
    this.beat(async beat => {
      this.unmask(this.sk_boy1);
      await beat.say(lines.building);
      this.forSale.active = false;
      this.parking.active = true;
      this.find(INVESTOR, this.boyRect1);
    });
  }

  // ---- the clerk who wants to go home

  hourHandRotateEnd(): void {
    if (this.isFive) return;
    this.isFive = true;
    this.hourHand.angle = FIVE;
    this.bossAnswers(lines.untilTen);
  }

  touchBoy2Rect(): void {
    const { boy2Root: boy2 } = this;
    if (!this.isFive) this.answer([lines.almostFive]);
    if (!this.isFive || this.isReadyToRun) return;
    this.hush();
    this.isReadyToRun = true;
    this.sk_boy2.play('xiedai');
    this.beat(async beat => {
      boy2.siblingIndex = -1;
      void beat.move(this.chairNode3, 0.4, { x: this.chairNode3.x + 60 });
      await beat.move(boy2, 0.4, this.boy2Place.position, { easing: 'backOut' });
    });
  }

  clickBoy2Rect(): void {
    if (this.isReadyToRun) this.answer([lines.ready]);
    else this.answer([this.isFive ? lines.pullMe : lines.almostFive]);
  }

  private race(): void {
    this.hide(this.stopwatch);
    const { boy2Root: boy2, sk_boy2 } = this;
    this.beat(async beat => {
      this.unmask(sk_boy2);
      sk_boy2.node.scaleX = -1;
      sk_boy2.play('paochuqu');
      void beat.sound('paobu');
      void beat.wait(0.3).then(() => this.stopBoss('xuanzhuan'));
      await beat.move(boy2, 1.2, { x: boy2.x - 800 }, { easing: 'sineIn' });
      boy2.active = false;
      await this.bossSays(lines.sprint, beat);
      this.find(ATHLETE, this.bossRect);
    });
  }

  // ---- the clerk with the lamp

  private goLive(): void {
    this.hide(this.watermelon);
    this.beat(async beat => {
      this.unmask(this.sk_girl);
      this.phoneUi.active = true;
      await beat.say(lines.live);
      this.find(STREAMER, this.phoneUi);
      this.phoneUi.active = false;
    });
  }

  // ---- the intern and his fly

  /** For as long as somebody holds his work he breathes. */
  dargEmgDocStart(): void {
    if (!this.isKnown(ACTOR)) this.sk_shixisheng.play('daiji01');
  }

  override use(tool: Node): void {
    if (tool === this.emgDoc.node) this.internRests();
    super.use(tool);
  }

  private internRests(): void {
    if (!this.isKnown(ACTOR)) this.sk_shixisheng.play(this.bossIsDoc ? 'daiji01' : 'daiji');
  }

  private get isOnHisHead(): boolean {
    return this.cangyinClickIndex === this.cangyinClickRoot.children.length - 1;
  }

  private chaseFly(): void {
    if (this.isOnHisHead) return this.transform();
    const place = this.cangyinClickRoot.children[++this.cangyinClickIndex]!;
    this.beat(async beat => {
      void beat.sound('cangying');
      this.sk_shixisheng.play('cangying');
      void beat.move(this.cangyin, 1, { x: place.x }, { easing: 'sineInOut' });
      await beat.move(this.cangyin, 1, { y: place.y }, { easing: 'backInOut' });
      this.internRests();
    });
  }

  private transform(): void {
    this.cangyin.active = false;
    this.hush();
    this.bianShenAnim.node.siblingIndex = -1;
    this.ptcRoot.active = true;
    this.beat(async beat => {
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
      this.find(ACTOR, this.shixishengRect);
    });
  }

  // ---- the swatter

  private swatBoss(place: Node): void {
    this.stopBoss('shuohua');
    this.work(this.flySwatter.node, place, async beat => {
      void beat.sound('dacangying');
      this.stopBoss('touyun');
      await beat.wait(1.5);
      this.letBossGo();
    });
  }

  private swatIntern(place: Node): void {
    this.work(this.flySwatter.node, place, async beat => {
      void beat.sound('dacangying');
      this.sk_shixisheng.play('kuqi');
      await beat.wait(1.5);
      if (this.isOnHisHead) await beat.say(lines.shooIt);
      this.internRests();
    });
  }

  // ---- the end

  /** When the last one has been introduced. */
  protected override onArrival(): void {
    if (!this.isComplete()) return;
    this.cancelBeats();
    this.ending(beat => this.meet(beat));
  }

  /** All of them at once are too much for him. */
  private async meet(beat: Beat): Promise<void> {
    this.gather();
    this.stopBoss('zhenjing');
    await beat.say(lines.allOfYou);
    await beat.say(lines.bought);
    this.sk_boss.play('saodi');
    await beat.say(lines.sweeping);
    this.gameWin(1.5);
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
