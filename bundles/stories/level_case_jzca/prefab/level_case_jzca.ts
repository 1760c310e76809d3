/**
 * The door stands open, and nobody answers. Whoever has come in listens: he has to be lured away, and then there is no way
 * back. The one who lies under the sheet has his reasons to be quiet, too.
 */
import { Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  ChoicePanel,
  caught,
  choose,
  closingSeconds,
  DirectionType,
  lookCloser,
  Opening,
  type Rule,
  type Rules,
  roam,
  SceneLight,
  type SpokenLine,
  type Swipe,
  ToldLevel,
  type Turn,
  tapOn,
  thumbRests,
  touch,
  walk,
  within,
} from '#kit';
import { found, lines, lost } from '../lines.ts';

/** After the warning, during which she can hide already. */
const HIDE_SECONDS = 3;
/** In one room, once he is behind her. */
const ROAM_SECONDS = 1000;
/** Rooms out of which only the way back leads. */
const deadEnds = ['kitchen', 'bathroom', 'toiletView', 'firstRoom'];

/** The hints that have led her into the second room. */
const hasArrived = { 1: () => true, 2: () => true };

/** What is said of a room when it is seen first. */
const firstSights: Partial<Record<string, SpokenLine>> = {
  hall: lines.chuanqi,
  kitchen: lines.duiman,
  bathroom: lines.shuidi,
  secondRoom: lines.tangzhe,
};

export class Plorq_Level61 extends ToldLevel {
  override reactions = {
    shoes: lines.xiezi,
    steps: lines.jiaoyin,
    tvNode: lines.lishou,
    remoteControl: lines.lishou,
    curtain: lines.lianzi,
    note: lines.beiyong,
    lightSwitch: lines.kaideng,
    hairNode: lines.toufa,
    listener: lines.yingzi,
    foot: lines.jiaozhitou,
    wardrobe: lines.yigui,
    fridgeNote: lines.bingxiang,
  };

  /** Whoever pulls a curtain means the same as with a tap. */
  override swipes: Swipe[] = [DirectionType.Left, DirectionType.Right].map(way => ({
    on: ['curtain', 'hiding'],
    way,
    does: curtain => this.errClick(curtain.worldPosition()),
  }));

  tvNode = ref(Node);
  livingLight = ref(SceneLight);
  hiding = ref(Opening);
  intruder = ref(Skeleton);
  phoneView = ref(ChoicePanel);
  bg3_doorNode = ref(Opening);
  doorLight = ref(SceneLight);
  looseBowl = ref(Node);
  toiletNode = ref(Opening);
  hairNode = ref(Node);
  keyNode = ref(Node);
  kaobeiSk = ref(Skeleton);
  passing = ref(Skeleton);
  listener = ref(Node);
  wayOut = ref(Node);
  huxiView = ref(ChoicePanel);
  badRole = ref(Node);
  behindHer = ref(Node);
  daoNode = ref(Node);
  before = ref(Node);
  afterwards = ref(Node);
  lastLight = ref(SceneLight);

  private isFindKey = false;
  private isDoorOpen = false;
  /** The television is on: he is about to come. */
  private isWaitClickCurtain = false;
  /** He has passed, and is somewhere behind her. */
  private isWaitEnterRoom = false;
  private isUseHuXi = false;
  private readonly seen = new Set<string>();

  /** What can be done in each room; a row that ends with the name of a room leads there. */
  private readonly house: Record<string, Rules> = {
    living: {
      taps: [
        { on: 'zoulangRect', ends: 'hall' },
        { on: 'curtain', when: () => this.isWaitClickCurtain, ends: 'hidden' },
      ],
      drops: [
        { prop: 'remoteControl', on: 'tvNode', when: () => !this.isFindKey, once: true, does: () => this.thinkTwice() },
        {
          prop: 'remoteControl',
          on: 'tvNode',
          when: () => !this.isWaitClickCurtain,
          does: (_, beat) => this.switchOn(beat),
          ends: 'lured',
        },
      ],
    },
    hall: {
      taps: [
        { on: 'phoneNodeRect', does: (_, beat) => this.takePhone(beat) },
        { on: 'woshiRect', ends: 'lockedDoor' },
        { on: 'cesuoRect', ends: 'bathroom' },
        { on: 'chufangRect', ends: 'kitchen' },
        ...this.back('living'),
      ],
    },
    lockedDoor: {
      taps: [
        { on: 'bg3_doorNode', when: () => !this.isFindKey, says: lines.suozhu },
        { on: 'bg3_doorNode', when: () => !this.isDoorOpen, does: (_, beat) => this.unlock(beat) },
        { on: 'bg3_droo1Rect', ends: 'firstRoom' },
        { on: 'bg3_droo2Rect', when: () => !this.isWaitEnterRoom, once: true, says: lines.limian },
        { on: 'bg3_droo2Rect', ends: 'secondRoom' },
        ...this.back('hall'),
      ],
      done: { 1: () => this.isDoorOpen },
    },
    kitchen: {
      taps: [
        { on: 'bg4_newspaper', does: () => lookCloser(this, 'newspaperView') },
        // The cupboard reaches up to the way out.
        ...this.back('hall'),
        { on: 'bg4_guizi', does: (_, beat) => this.openCupboard(beat) },
      ],
    },
    bathroom: {
      taps: [
        { on: 'bg5_sltRect', when: () => !this.isUseHuXi, does: (_, beat) => this.closeTap(beat) },
        { on: 'toiletNode', does: (_, beat) => this.lookIntoToilet(beat) },
        ...this.back('hall'),
      ],
    },
    toiletView: {
      taps: [
        {
          on: 'keyNode',
          when: () => this.isKeySeen && !this.isWaitClickCurtain,
          does: () => this.takeKey(),
          ends: 'key',
        },
        // He is coming: now it only costs time.
        { on: 'keyNode', when: () => this.isKeySeen, does: () => this.takeKey() },
        { on: 'backBtn', does: () => this.enter('bathroom') },
      ],
      drops: [
        {
          prop: 'hairNode',
          on: 'around',
          when: () => !touch(this.hairNode, this.keyNode),
          does: (_, beat) => this.uncoverKey(beat),
        },
      ],
    },
    firstRoom: {
      taps: [{ on: 'badRole', does: () => this.dieBy(found.chuangdi, 'dao') }, ...this.back('lockedDoor')],
    },
    secondRoom: {
      taps: [
        { on: 'shitiRect', when: () => this.isWaitEnterRoom, does: () => this.enter('shitiView') },
        { on: ['shitiRect', 'backBtn'], does: () => this.overtaken(this.isWaitEnterRoom ? found.huitou : found.gebi) },
      ],
      done: hasArrived,
    },
    shitiView: { taps: [{ on: 'daoNode', ends: 'armed' }], done: hasArrived },
  };

  /** Once he is behind her, it leads into his arms. */
  private back(to: string): Rule[] {
    return [
      { on: 'backBtn', when: () => this.isWaitEnterRoom, does: () => this.overtaken(this.missedWay) },
      { on: 'backBtn', ends: to },
    ];
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines.hui);
    await story.turn(tapOn('doorNode'));
    await this.comeIn(story);
    const hasKey = (await this.explore(story, () => roam(this.house, 2))) === 'key';
    if (hasKey) await this.explore(story, () => roam(this.house, 3));

    const inTime = within(HIDE_SECONDS, roam(this.house, 4), () => void this.playEffect('jiaobu'));
    if (!(await this.explore(story, () => inTime))) return this.trapped(found.kandianshi);
    await this.letHimPass(story);
    if (!(await story.turn(within(HIDE_SECONDS, tapOn('hiding'))))) return this.overtaken(found.xiejian);

    this.isWaitEnterRoom = true;
    this.badRole.active = false;
    await this.goTo(story, 'hall');
    this.speak(lines.biehuitou);
    const flee = () => within(ROAM_SECONDS, roam(this.house, 6));
    if (!(await this.explore(story, flee))) return this.overtaken(found.fadai);
    this.throwKnife();
  }

  /** He tells what has led her back to him. */
  private get missedWay(): SpokenLine {
    if (!this.isFindKey) return found.meilu;
    return deadEnds.includes(this.scene.name) ? found.zoucuo : found.huitou;
  }

  /** The only hint where every way is a wrong one. */
  private get stuck(): string {
    if (!this.isWaitEnterRoom) return this.scene.name === 'secondRoom' ? lost.tooEarly : '';
    if (!this.isFindKey) return lost.noKey;
    return deadEnds.includes(this.scene.name) ? lost.wrongDoor : '';
  }

  private async comeIn(story: Beat): Promise<void> {
    void story.move(this.scene, 2, { scale: 1.5 }, { easing: 'quadIn' });
    await story.say(lines.men);
    await this.goTo(story, 'living');
    await story.say(lines.bm);
    await story.say(lines.ying);
  }

  // ---- from room to room

  /** Until something happens that is more than a way. */
  private async explore(story: Beat, turn: () => Turn<string | null, ToldLevel>): Promise<string | null> {
    for (;;) {
      const word = await story.turn({ ...turn(), nudge: () => this.stuck });
      if (word === null || !(word in this.house)) return word;
      await this.goTo(story, word);
    }
  }

  private async goTo(story: Beat, room: string): Promise<void> {
    this.stopEffect('', 'xi');
    void story.sound('jiaobu');
    await this.changeScene(story, room, { seconds: [0, 0.7, 0.3], keepsSounds: true });
    await thumbRests(this.node);
    const remark = this.remarkOn(room);
    if (remark) this.speak(remark);
  }

  private remarkOn(room: string): SpokenLine | undefined {
    if (room === 'lockedDoor' && !this.isFindKey) return lines.suozhu;
    if (room === 'lockedDoor' && this.isDoorOpen) return lines.louguang;
    if (room === 'firstRoom') return this.isWaitEnterRoom ? lines.buzaile : lines.youyan;
    if (this.seen.has(room)) return;
    this.seen.add(room);
    if (room === 'hall') this.hearHim();
    return firstSights[room];
  }

  /** Only from now on does she know that she is not alone. */
  private hearHim(): void {
    void this.playEffect('xi', 'xi', true);
    Object.assign(this.reactions, { tvNode: lines.yixiang, remoteControl: lines.yaokong });
  }

  private thinkTwice(): void {
    this.speak(this.seen.has('hall') ? lines.xianzhaoyaoshi : lines.xianting);
  }

  private async takePhone(beat: Beat): Promise<void> {
    this.stopEffect('', 'xi');
    await beat.say(lines.fenji);
    if ((await beat.turn(choose(this.phoneView))) === 'phoneNoBtn') return;
    await beat.hear('dianhua');
    this.trapped(found.xianlu);
  }

  private async unlock(beat: Beat): Promise<void> {
    this.isDoorOpen = true;
    void beat.sound('kaimen');
    void this.doorLight.turn('door');
    await this.bg3_doorNode.open();
    this.speak(lines.louguang);
    await thumbRests(this.node);
  }

  private async openCupboard(beat: Beat): Promise<void> {
    const { looseBowl: bowl } = this;
    await beat.move(bowl, 0.5, { y: bowl.y - 330, angle: 200 }, { easing: 'quadIn' });
    void beat.sound('wan');
    bowl.active = false;
    await beat.wait(0.6);
    this.trapped(found.suidewan);
  }

  /** Somebody passes outside. */
  private async closeTap(beat: Beat): Promise<void> {
    const { kaobeiSk, passing } = this;
    void beat.sound('yanzhu');
    await beat.wait(0.4);
    void beat.sound('xia');
    kaobeiSk.node.active = true;
    kaobeiSk.play('kaobei');
    void beat.sound('kaoqiang');
    void walk(beat, passing, { x: 160, y: 0 }, { pace: 0.3 });
    await beat.say(lines.biechusheng);
    if ((await beat.turn(choose(this.huxiView))) === 'huxiNoBtn') return this.scream(beat);
    this.isUseHuXi = true;
    kaobeiSk.play('huxi');
    void walk(beat, passing, { x: 500, y: 0 });
    await beat.say(lines.lengjing);
    for (const gone of [passing.node, this.listener]) gone.active = false;
    kaobeiSk.node.active = false;
  }

  private async scream(beat: Beat): Promise<void> {
    void beat.sound('a');
    await beat.play(this.kaobeiSk, 'jianjiao');
    this.trapped(found.jianjiao);
  }

  private async lookIntoToilet(beat: Beat): Promise<void> {
    void beat.sound('yanzhu');
    await this.toiletNode.open();
    this.enter('toiletView');
    if (this.hairNode.active) this.speak(lines.toufa);
  }

  private async uncoverKey(beat: Beat): Promise<void> {
    const { hairNode: hair } = this;
    await beat.move(hair, 0.3, { opacity: 0 });
    hair.active = false;
  }

  private get isKeySeen(): boolean {
    return !this.hairNode.active;
  }

  private takeKey(): void {
    this.isFindKey = true;
    this.keyNode.active = false;
    void this.playEffect('zhengque');
    this.speak(lines.zhaodaole);
  }

  // ---- he is lured away

  private async switchOn(beat: Beat): Promise<void> {
    this.isWaitClickCurtain = true;
    void beat.sound('dianshi');
    void this.livingLight.turn('phone');
    const [screen] = this.tvNode.children;
    screen!.active = true;
    this.speak(lines.kuaicang);
  }

  private async letHimPass(story: Beat): Promise<void> {
    const { hiding, intruder } = this;
    void story.sound('chuanglian');
    hiding.node.active = true;
    await hiding.ajar(0.6);
    void story.sound('kapian');
    intruder.node.active = true;
    await walk(story, intruder, { x: 560, y: 0 }, { pace: 0.8 });
    intruder.node.active = false;
    this.wayOut.active = true;
    this.speak(lines.zouguoqu);
  }

  // ---- the ends

  private trapped(line: SpokenLine): void {
    void this.playEffect('kapian');
    this.dieBy(line, 'xiongshou');
  }

  private overtaken(line: SpokenLine): void {
    void this.playEffect('wuzui');
    this.dieBy(line, 'zhaodao');
  }

  private dieBy(line: SpokenLine, sound: string): void {
    caught(this, { by: 'thief', line, sound });
  }

  /** It hits nothing but his cap. */
  private throwKnife(): void {
    this.keepWin();
    this.ending(async end => {
      this.behindHer.active = true;
      this.daoNode.active = false;
      await end.say(lines.zhuadao);
      void end.sound('dao');
      this.before.active = false;
      this.afterwards.active = true;
      void this.lastLight.turn('ceiling', 0);
      await this.changeScene(end, 'secondRoom', { caption: '嗖——', seconds: [0, 0.6, 0.3], keepsSounds: true });
      await end.say(lines.touxiang);
      this.speak(lines.haozhun);
      this.gameWin(closingSeconds);
    });
  }
}
register({ Plorq_Level61 });
