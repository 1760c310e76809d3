/** Three undead look for her under her own wardrobe; and in the bathroom, where she needs to go, there are three more. */
import { Animation, Node, ref, refs, register, Skeleton } from '#engine';
import { type Beat, ChoicePanel, choose, type Drop, follow, HelpLevel, Opening, offer, type Rule, useTool } from '#kit';
import { lines } from '../lines.ts';

type Room = 'bedroom' | 'bathroom';

const inTray: Record<Room, string[]> = {
  bedroom: ['garlic', 'chicken', 'peas', 'meat'],
  bathroom: ['paint', 'paper', 'plate', 'crown', 'hammer'],
};

/** When nobody looks any more, only one thing is missing. */
const BEFORE_PAPER = 8;
/** From one of the undead to the next. */
const APART = 0.3;
const HOP_SECONDS = 0.7;

interface Place {
  x: number;
  y: number;
  scale: number;
}

export class HideAndSeek extends HelpLevel {
  // ---- the bedroom
  zombies = refs(Skeleton);
  onWardrobe = ref(Skeleton);
  door = ref(Opening);
  beyondDoor = ref(Node);
  fromStairs = ref(Node);
  landing = ref(Node);
  socks = ref(Node);
  smell = ref(Node);
  hungGarlic = ref(Node);
  plantedPeas = ref(Node);
  jianjiaojiAnim = ref(Node);
  rouAnim = ref(Node);
  whatNow = ref(ChoicePanel);

  jiangshiOutRoom = false;
  isCloseDoor = false;
  private places: Place[] = [];

  // ---- the bathroom
  guest = ref(Skeleton);
  sk_lady = ref(Skeleton);
  sk_peeper = ref(Skeleton);
  sk_neighbour = ref(Skeleton);
  curtains = ref(Opening);
  behindCurtains = ref(Node);
  blackPanes = ref(Node);
  steelPlate = ref(Animation);
  zhi = ref(Node);
  breach = ref(Node);
  hammerAnim = ref(Node);

  override missSounds = false;

  override drops: Drop[] = [
    { prop: 'garlic', on: 'atDoor', when: () => this.areIn, once: true, does: (_, beat) => this.hangGarlic(beat) },
    { prop: 'garlic', on: 'girlRect', does: () => this.giveAway(beat => beat.say(lines.o)) },
    { prop: 'chicken', on: 'girlRect', does: () => this.giveAway(beat => this.startle(beat)) },
    { prop: 'peas', on: 'atDoor', when: () => this.areIn, once: true, does: (_, beat) => this.plantPeas(beat) },
    {
      prop: 'meat',
      on: 'atDoor',
      when: () => this.areIn,
      once: true,
      does: (place, beat) => this.throwMeat(place, beat),
    },
    { prop: 'socks', on: 'atDoor', when: () => this.areIn, does: () => this.throwSocks() },

    { prop: 'paint', on: 'guestRect', when: () => this.isWatched, once: true, says: lines.xinqing },
    { prop: 'paint', on: 'window', when: () => this.isWatched, says: lines.buxian },
    { prop: 'paint', on: 'window', once: true, does: (_, beat) => this.paintWindow(beat) },
    { prop: 'paper', on: 'window', once: true, does: (place, beat) => this.paste(place, beat) },
    {
      prop: 'paper',
      on: 'wall',
      when: () => this.isWallOpen,
      once: true,
      does: (place, beat) => this.paste(place, beat),
    },
    { prop: 'paper', on: ['guestRect', 'toilet'], when: () => this.isAlone, says: lines.heiqi },
    { prop: 'paper', on: ['guestRect', 'toilet'], says: lines.bugan },
    { prop: 'plate', on: 'wall', once: true, does: (_, beat) => this.closeWall(beat) },
    { prop: 'crown', on: 'toilet', once: true, does: (_, beat) => this.adorn(beat) },
    { prop: 'hammer', on: 'toilet', when: () => this.sk_lady.node.active, does: toilet => this.enrageLady(toilet) },
    { prop: 'hammer', on: 'wall', when: () => this.isWallOpen, does: wall => this.breakWall(wall) },
    { prop: 'hammer', on: 'window', once: true, does: (window, beat) => this.frightenPeeper(window, beat) },
  ];

  override misfits: HelpLevel['misfits'] = {
    garlic: lines.dasuan,
    peas: lines.wandou,
    chicken: lines.jijiao,
    meat: lines.rou,
    paint: lines.heiqi,
    paper: lines.zhitaibao,
    plate: lines.gangban,
    crown: lines.huangguan,
    hammer: lines.chuizi,
  };

  override taps: Rule[] = [
    { on: 'girlRect', says: lines.bang },
    { on: 'sk_jiangshi', when: () => this.areIn, says: lines.wenwen },
    { on: 'jiangshi1', when: () => this.areIn, says: lines.fu },
    { on: 'jiangshi3', when: () => this.areIn, says: lines.fu },
    { on: 'door', when: () => this.areIn, says: lines.dazhe },
    { on: 'door', when: () => !this.isCloseDoor, does: () => this.closeDoor() },
    { on: 'wardrobe', says: lines.guizi },
    { on: 'bedroomWindow', says: lines.qilou },

    { on: 'guestRect', when: () => this.mood.points === BEFORE_PAPER, says: lines.youzhi },
    { on: 'guestRect', says: lines.bang },
    { on: 'sk_lady', says: lines.shoushi },
    { on: 'curtains', when: () => this.sk_lady.node.active, says: lines.lianzili },
    { on: 'window', when: () => this.isWatched, says: lines.danxiao },
    { on: 'wall', when: () => this.isWallOpen, says: lines.qiangbao },
  ];

  override init(): void {
    super.init();
    this.onWardrobe.skin = 'xiezi';
    this.places = this.zombies.map(({ node: { x, y, scale } }) => ({ x, y, scale }));
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.sound('jiao');
    this.speak(lines.bang);
    await story.turn(
      follow({
        drops: [
          { prop: 'chicken', on: 'atDoor', does: (place, beat) => this.throwChicken(place, beat), ends: 'chased out' },
        ],
      }),
    );
    if ((await story.turn(choose(this.whatNow))) === 'hide') return this.stay();
    if (!this.isCloseDoor) return this.runIntoThem();
    await this.escape(story);
    await story.turn(
      follow({
        drops: ['guestRect', 'toilet'].map(on => ({
          prop: 'paper',
          on,
          when: () => this.mood.points === BEFORE_PAPER,
          ends: 'nobody looks',
        })),
      }),
    );
    this.goAtLast();
  }

  protected override enter(room: Room): void {
    super.enter(room);
    offer(this.tray, inTray[room]);
    this.mood.node.active = room === 'bathroom';
  }

  // ---- how they come and go

  private get areIn(): boolean {
    return !this.jiangshiOutRoom;
  }

  private async leave(beat: Beat): Promise<void> {
    void beat.sound('s');
    const { x, y } = this.beyondDoor;
    await this.oneByOne(beat, 'shan01', () => ({ x, y, scale: 0.6, opacity: 0 }));
  }

  private async comeBack(beat: Beat): Promise<void> {
    void beat.sound('s');
    await this.oneByOne(beat, 'shan02', i => ({ ...this.places[i]!, opacity: 255 }));
    for (const zombie of this.zombies) zombie.play('man');
  }

  private async oneByOne(beat: Beat, hop: string, way: (i: number) => Partial<Node>): Promise<void> {
    for (const [i, zombie] of this.zombies.entries()) {
      zombie.play(hop);
      void beat.move(zombie.node, HOP_SECONDS, way(i), { easing: 'sineInOut' });
      await beat.wait(APART);
    }
    await beat.wait(HOP_SECONDS - APART);
  }

  // ---- at the door

  private async hangGarlic(beat: Beat): Promise<void> {
    this.hungGarlic.active = true;
    delete this.misfits.garlic;
    await beat.say(lines.pinzhong);
  }

  private async plantPeas(beat: Beat): Promise<void> {
    this.plantedPeas.active = true;
    void beat.sound('zhong');
    await beat.sound('sangshi');
    await beat.say(lines.youxi);
    await beat.move(this.plantedPeas, 0.8, { opacity: 0 });
  }

  private async throwMeat(place: Node, beat: Beat): Promise<void> {
    void beat.sound('diu');
    await useTool(beat, this.rouAnim, place);
    await this.leave(beat);
    await beat.wait(0.6);
    await this.comeBack(beat);
    await beat.say(lines.huilail);
  }

  private async throwChicken(place: Node, beat: Beat): Promise<void> {
    void beat.sound('diu');
    await useTool(beat, this.jianjiaojiAnim, place);
    void beat.sound('jianjiaoji');
    await beat.wait(0.5);
    await this.leave(beat);
    this.jiangshiOutRoom = true;
    this.speak(lines.menkai);
  }

  private closeDoor(): void {
    this.isCloseDoor = true;
    void this.playEffect('men');
    void this.door.shut();
    this.fromStairs.active = false;
    this.speak(lines.paoba);
  }

  // ---- her socks

  takeOffSocks(): void {
    this.wearSocks(false);
  }

  dropSocks(socks: Node): void {
    this.dragPropEnd(socks);
    if (socks.active) this.wearSocks(true);
  }

  protected override tapProp(prop: Node): void {
    if (prop === this.socks) this.speak(lines.santian);
  }

  private wearSocks(isOn: boolean): void {
    this.onWardrobe.skin = isOn ? 'xiezi' : '';
    this.smell.active = isOn;
  }

  private throwSocks(): void {
    this.socks.active = false;
    for (const zombie of this.zombies) zombie.play('kuai');
    this.speak(lines.zhenxiang);
  }

  // ---- how she comes down

  private async fall(beat: Beat): Promise<void> {
    this.smell.active = false;
    void beat.play(this.onWardrobe, 'diaoxia', 'zuodi');
    void beat.sound('diaoluo');
    await beat.move(this.onWardrobe.node, 0.6, this.landing.position, { easing: 'quadIn' });
    await beat.wait(0.5);
  }

  /** What she is thrown up there makes a noise, or makes her make one. */
  private giveAway(suffer: (beat: Beat) => Promise<void>): void {
    this.ending(async beat => {
      await suffer(beat);
      await beat.wait(0.6);
      await this.fall(beat);
      await beat.wait(0.6);
      this.gameLose();
    });
  }

  private async startle(beat: Beat): Promise<void> {
    this.onWardrobe.play('jianjiaoji01');
    await beat.sound('jianjiaoji');
  }

  private async escape(beat: Beat): Promise<void> {
    await this.fall(beat);
    await this.changeScene(beat, 'bathroom');
    this.guest.skin = this.onWardrobe.skin;
    await beat.sound('jiao');
    this.speak(lines.bang);
  }

  private runIntoThem(): void {
    this.ending(async beat => {
      await this.comeBack(beat);
      await this.fall(beat);
      await beat.wait(0.6);
      this.gameLose();
    });
  }

  private stay(): void {
    this.ending(async beat => {
      if (this.isCloseDoor) {
        await beat.sound('zhuang');
        void this.door.open(0.15);
        this.fromStairs.active = true;
      }
      await this.comeBack(beat);
      await beat.say(lines.huilail);
      this.gameLose();
    });
  }

  // ---- the window

  private get isWatched(): boolean {
    return this.sk_peeper.node.active;
  }

  private async frightenPeeper(window: Node, beat: Beat): Promise<void> {
    void beat.sound('da');
    await useTool(beat, this.hammerAnim, window);
    void beat.play(this.sk_peeper, 'daiji02', 'xiaoshi');
    await beat.wait(1);
    await beat.move(this.sk_peeper.node, 0.8, { y: this.sk_peeper.node.y - 260 }, { easing: 'quadIn' });
    this.sk_peeper.node.active = false;
    this.feelSafer(2);
  }

  private async paintWindow(beat: Beat): Promise<void> {
    void beat.sound('shua');
    this.blackPanes.active = true;
    await beat.move(this.blackPanes, 0.4, { opacity: 255 });
    this.feelSafer(1);
  }

  private async paste(place: Node, beat: Beat): Promise<void> {
    void beat.sound('shua');
    void useTool(beat, this.zhi, place);
    await beat.wait(1);
    await beat.sound('si');
    await beat.say(lines.zhitaibao);
  }

  // ---- the wall

  private get isWallOpen(): boolean {
    return !this.steelPlate.node.active;
  }

  private async closeWall(beat: Beat): Promise<void> {
    void beat.sound('tie');
    this.steelPlate.node.active = true;
    await beat.play(this.steelPlate, 'tie');
    this.sk_neighbour.node.active = false;
    this.feelSafer(2);
  }

  private breakWall(wall: Node): void {
    this.ending(async beat => {
      void beat.sound('chui');
      await useTool(beat, this.hammerAnim, wall);
      void beat.sound('jiao');
      this.guest.play('jingxia');
      this.sk_neighbour.play('daiji02');
      await beat.move(this.breach, 0.5, { scale: 1.7 }, { easing: 'backOut' });
      this.gameLose(2.5);
    });
  }

  // ---- who lives in the plumbing

  private async adorn(beat: Beat): Promise<void> {
    this.sk_lady.skin = 'pretty';
    this.sk_lady.play('daiji02');
    await beat.say(lines.zhenhaokan);
    this.sk_lady.play('daiji03');
    await beat.move(this.sk_lady.node, 0.9, { y: this.sk_lady.node.y - 280 }, { easing: 'quadIn' });
    this.sk_lady.node.active = false;
    void beat.sound('chongshui');
    this.feelSafer(3);
  }

  private enrageLady(toilet: Node): void {
    this.ending(async beat => {
      void beat.sound('qiang');
      await useTool(beat, this.hammerAnim, toilet);
      void beat.sound('jiao');
      this.guest.play('jingxia');
      void beat.move(this.sk_lady.node, 0.5, { scale: 1.5 }, { easing: 'backOut' });
      await beat.play(this.sk_lady, 'chongchulai');
      this.gameLose();
    });
  }

  // ---- how safe she feels

  private get isAlone(): boolean {
    return !this.isWatched && !this.isWallOpen && !this.sk_lady.node.active;
  }

  private feelSafer(points: number): void {
    this.addMoodNum(points);
    void this.playEffect('xiao');
    if (this.mood.points === BEFORE_PAPER) this.speak(lines.youzhi);
  }

  private goAtLast(): void {
    this.keepWin();
    this.ending(async beat => {
      this.addMoodNum(2);
      this.guest.play('daiji01');
      this.guest.node.moveTo(this.behindCurtains);
      await beat.move(this.guest.node, 0.9, { x: 0, y: 0 });
      this.guest.play('gaoxing');
      void beat.sound('lianzi');
      await this.curtains.shut();
      void beat.sound('chongshui');
      await beat.say(lines.xiexie);
      this.gameWin(2);
    });
  }
}
register({ HideAndSeek });
