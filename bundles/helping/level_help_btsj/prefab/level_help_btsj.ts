/** She would sleep, if it were not for mosquitoes, neighbours, feet and a lamp. */
import { G } from '#core';
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  giveWay,
  HelpLevel,
  type Rule,
  SceneLight,
  ShakeCompoent,
  type SpokenLine,
  type Swipe,
  ToucheDirection,
  useTool,
} from '#kit';
import { lines, neighbours } from '../lines.ts';

/** The light is the last one. */
const BEFORE_LIGHT = 6;
const BETWEEN_SHOUTS = 5;
const SHOUT_SECONDS = 2;
/** Seconds of a flight. */
const UNTIL_CEILING = 0.7;
const LAST_SHOUT = neighbours.length - 1;

export class SleeplessNight extends HelpLevel {
  light = ref(SceneLight);
  lightSwitch = ref(Node);
  vibrationAnim = ref(ShakeCompoent);

  sk_girl!: Skeleton;
  sk_boy!: Skeleton;
  seat = ref(Animation);
  spring = ref(Node);
  jiaoQi = ref(Node);
  upHold = ref(Node);

  legs = ref(Node);
  girlLegRect = ref(Node);
  bittenFeet = ref(Node);
  feet = ref(Node);

  mosquito = ref(Node);
  burning = ref(Node);

  wallTalk = ref(Animation);
  dia_1 = ref(Node);
  spongeWall = ref(Node);
  forwordHold = ref(Node);

  phoneNode = ref(Node);
  pillowNode = ref(Node);
  controlNode = ref(Node);
  labaNode = ref(Node);
  yinxiang = ref(Node);
  fireEffect = ref(Node);
  parachute = ref(Animation);

  hammerAnim = ref(Node);
  batAnim = ref(Node);
  waterAnim = ref(Node);

  isUseWater = false;
  isUseBook = false;

  private neighbours: Beat | null = null;

  override drops: Drop[] = [
    { prop: 'hammer', on: 'girlRect', does: (girl, beat) => this.hit(beat, this.hammerAnim, girl, 'chui') },
    { prop: 'hammer', on: 'forwordWall', does: wall => this.breakWall(wall) },

    { prop: 'matches', on: 'wenxiang', when: () => !this.burning.active, does: (_, beat) => this.burnCoil(beat) },
    { prop: 'matches', on: 'wenxiang', says: lines.dianzhe },
    { prop: 'matches', on: 'smell', when: () => this.jiaoQi.active, does: () => this.explode() },

    { prop: 'racket', on: 'mosquito', when: () => this.mosquito.active, does: (_, beat) => this.missMosquito(beat) },
    { prop: 'racket', on: 'girlRect', does: (girl, beat) => this.hit(beat, this.batAnim, girl, 'paizi') },

    { prop: 'water', on: 'girlUpRect', does: (_, beat) => this.drink(beat) },
    { prop: 'water', on: 'girlDownRect', when: () => this.legs.active, says: lines.xianfang },
    { prop: 'water', on: 'girlDownRect', once: true, does: (_, beat) => this.soothe(beat) },

    { prop: 'dress', on: 'boyRect', when: () => this.jiaoQi.active, says: lines.nanhai },
    { prop: 'dress', on: 'room', says: lines.yifu },
    { prop: 'speaker', on: 'room', does: () => this.blare() },

    { prop: 'phone', on: 'girlRect', once: true, does: () => this.playMusic() },
    { prop: 'sponge', on: 'forwordWall', once: true, does: () => this.lineWall() },

    { prop: 'book', on: 'girlRect', when: () => !this.isUseWater, says: lines.kanbujin },
    { prop: 'book', on: 'girlRect', when: () => !this.isUseBook, does: (_, beat) => this.read(beat) },
    { prop: 'book', on: 'girlRect', says: lines.kanwan },

    { prop: 'controlNode', on: 'girlRect', does: (_, beat) => this.launch(beat) },
  ];

  override misfits: HelpLevel['misfits'] = {
    hammer: lines.chuizi,
    matches: lines.wuxiang,
    racket: lines.qiupai,
    water: lines.tuchuang,
    phone: lines.shouji,
    sponge: lines.haimian,
    book: lines.shu,
    controlNode: lines.yaokong,
  };

  override taps: Rule[] = [
    { on: 'lightSwitch', when: () => this.isLightLast, does: () => this.fallAsleep() },
    { on: ['lightSwitch', 'lamp'], does: () => this.complain(lines.zenme) },
    { on: 'mosquito', says: lines.wenzi },
    { on: 'wenxiang', when: () => !this.burning.active, says: lines.wuxiang },
    { on: 'wenxiang', says: lines.dianzhe },
    { on: 'girlUpRect', does: () => this.complain(this.phoneNode.active ? lines.zenme : lines.yinyue) },
    { on: 'girlDownRect', when: () => !this.isUseWater, says: lines.yang },
    { on: 'boyRect', when: () => this.jiaoQi.active, does: () => this.smellSocks() },
    { on: 'forwordWall', when: () => !this.spongeWall.active, says: lines.linju },
    { on: 'pillowNode', says: lines.zhentou },
  ];

  override swipes: Swipe[] = [{ on: 'pillowNode', does: (_, beat) => this.pullPillowAway(beat) }];

  override initOne(): void {
    super.initOne();
    for (const swipe of this.node.getComponentsInChildren(ToucheDirection)) swipe.init();
  }

  override init(): void {
    super.init();
    void this.playEffect('wenzi', 'wenzi', true);
    this.neighbours = this.aside(beat => this.shoutInTurn(beat));
    this.speak(lines.kaichang);
    this.showHow('matches', this.node.find('wenxiang')!);
  }

  // ---- how she is

  private get idle(): string {
    if (this.isUseWater) return this.isUseBook ? 'daiji02' : 'fare01';
    return this.legs.active ? 'daiji01' : 'daiji';
  }

  /** Whatever else disturbs her moves, to be seen. */
  private complain(line: SpokenLine): void {
    this.speak(line);
    const disturbance = this.disturbances.find(({ active }) => active);
    if (disturbance) void giveWay(disturbance);
  }

  private get disturbances(): Node[] {
    if (this.isLightLast) return [this.lightSwitch];
    return [this.mosquito, this.legs, this.bittenFeet, this.pillowNode];
  }

  private get isLightLast(): boolean {
    return this.mood.points >= BEFORE_LIGHT;
  }

  private feelBetter(line: SpokenLine): void {
    this.sk_girl.play(this.idle);
    this.addMoodNum(1);
    this.speak(this.isLightLast ? lines.guandeng : line);
  }

  override addMoodNum(points: number): void {
    super.addMoodNum(points);
    void this.playEffect('xiao');
  }

  private async hit(beat: Beat, tool: Node, girl: Node, sound: string): Promise<void> {
    void beat.sound(sound);
    await useTool(beat, tool, girl);
    await beat.say(lines.haoteng);
  }

  // ---- the mosquito

  private async burnCoil(beat: Beat): Promise<void> {
    this.burning.active = true;
    void beat.sound('dian');
    await beat.move(this.mosquito, 0.8, { opacity: 0 });
    this.mosquito.active = false;
    this.stopEffect('wenzi', 'wenzi');
    this.feelBetter(lines.meiwenzi);
  }

  private async missMosquito(beat: Beat): Promise<void> {
    void beat.sound('paizi');
    await useTool(beat, this.batAnim, this.mosquito);
    await beat.say(lines.pubudao);
  }

  // ---- her legs

  touchUpLegCB(): void {
    this.girlLegRect.active = false;
    this.legs.active = false;
    this.bittenFeet.active = true;
    void this.playEffect('muban');
    this.sk_girl.play(this.idle);
    this.speak(lines.yang);
  }

  tapLegs(): void {
    this.speak(lines.tui);
  }

  private async drink(beat: Beat): Promise<void> {
    void beat.sound('heshui');
    await beat.play(this.sk_girl, 'heshui', this.idle);
    await beat.say(lines.weidao);
  }

  private async soothe(beat: Beat): Promise<void> {
    this.isUseWater = true;
    delete this.misfits.water;
    void beat.sound('shui');
    await useTool(beat, this.waterAnim, this.bittenFeet);
    this.bittenFeet.active = false;
    this.feet.active = true;
    this.feelBetter(lines.liangkuai);
  }

  private async read(beat: Beat): Promise<void> {
    this.isUseBook = true;
    this.labaNode.active = true;
    this.sk_girl.play('kanshu');
    await beat.say(lines.gushi);
    this.labaNode.active = false;
    this.feelBetter(lines.kanwan);
  }

  // ---- the neighbours

  private async shoutInTurn(beat: Beat): Promise<void> {
    for (let turn = 0; ; turn = (turn + 1) % LAST_SHOUT) {
      this.shout(turn);
      await beat.wait(SHOUT_SECONDS);
      this.wallTalk.node.active = false;
      await beat.wait(BETWEEN_SHOUTS - SHOUT_SECONDS);
    }
  }

  private shout(turn: number): void {
    this.wallTalk.node.active = true;
    for (const [i, words] of this.dia_1.children.entries()) words.active = i === turn;
    this.wallTalk.play('shout');
    void this.playEffect(`linju${turn}`, 'linju');
  }

  private silenceNeighbours(): void {
    this.neighbours!.cancel();
    this.stopEffect('linju', 'linju');
    this.wallTalk.node.active = false;
  }

  private lineWall(): void {
    this.silenceNeighbours();
    this.spongeWall.active = true;
    void this.playEffect('muban');
    this.feelBetter(lines.anjing);
  }

  private breakWall(wall: Node): void {
    this.silenceNeighbours();
    this.ending(async beat => {
      void beat.sound('chui');
      await useTool(beat, this.hammerAnim, wall);
      void beat.sound('qiang');
      this.vibrationAnim.shaker(2);
      this.forwordHold.active = true;
      this.shout(LAST_SHOUT);
      this.sk_girl.play('wuer');
      await beat.wait(SHOUT_SECONDS);
      this.gameLose();
    });
  }

  // ---- the boy

  /** What gets rid of him lies under the pillow. */
  smellSocks(): void {
    if (!this.jiaoQi.active) return;
    this.speak(lines.jiaochou);
    void giveWay(this.controlNode.active ? this.controlNode : this.pillowNode);
  }

  /** Bare feet would be worse still. */
  pullSocks(): void {
    if (!this.jiaoQi.active) return;
    this.speak(lines.wazi);
    void giveWay(this.pillowNode);
  }

  private async pullPillowAway(beat: Beat): Promise<void> {
    this.controlNode.active = true;
    void beat.sound('po');
    await beat.move(this.pillowNode, 0.5, { x: 500, angle: -50 }, { easing: 'quadIn' });
    this.pillowNode.active = false;
    this.speak(lines.yaokong);
  }

  /** Now she knows what the red button is for. */
  private async launch(beat: Beat): Promise<void> {
    this.controlNode.active = false;
    void beat.sound('tan');
    void beat.sound('qifei');
    this.jiaoQi.active = false;
    this.sk_boy.play('tanshe');
    this.spring.active = true;
    void beat.play(this.seat, 'tanshe');
    await beat.wait(UNTIL_CEILING);
    this.upHold.active = true;
    this.vibrationAnim.shaker(2);
    await beat.sound('qiang');
    this.sk_boy.node.active = false;
    this.feelBetter(lines.qingjing);
  }

  private explode(): void {
    this.ending(async beat => {
      void beat.sound('huo');
      this.fireEffect.active = true;
      this.jiaoQi.active = false;
      this.sk_boy.play('tanshe');
      this.vibrationAnim.shaker(3);
      await beat.wait(1.5);
      this.gameLose();
    });
  }

  // ---- music

  /** The level's own music waits for the end. */
  private playMusic(): void {
    const notes = this.phoneNode.child('notes')!;
    this.phoneNode.active = true;
    notes.active = true;
    G.audio.stopMusic();
    this.feelBetter(lines.haoting);
    this.aside(async beat => {
      await beat.sound('makabaka');
      notes.active = false;
      if (!this.yinxiang.active) this.playBGM();
    });
  }

  private blare(): void {
    this.ending(async beat => {
      this.yinxiang.active = true;
      G.audio.stopMusic();
      this.stopEffect('makabaka');
      this.sk_girl.play('wuer');
      this.vibrationAnim.shaker(2);
      await beat.sound('airuhuo');
      await beat.say(lines.qingyinyue);
      this.gameLose();
    });
  }

  // ---- the light

  private fallAsleep(): void {
    this.keepWin();
    this.ending(async beat => {
      void beat.sound('deng');
      this.addMoodNum(1);
      this.sk_girl.play('shuizhao');
      void this.light.turn('moon');
      this.showTalkMsg('girl', 'Zzzzz', 1);
      void beat.sound('hanhan');
      await beat.wait(1);
      this.parachute.node.active = true;
      await beat.play(this.parachute, 'fall');
      this.gameWin(1);
    });
  }
}
register({ SleeplessNight });
