/** Locked out, bitten, and cold: she wants to go home, and nobody is there. */
import { Animation, Node, ProgressBar, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  GameUtil,
  giveWay,
  HelpLevel,
  Opening,
  type Rule,
  type SpokenLine,
  useTool,
  walk,
} from '#kit';
import { lines } from '../lines.ts';

const State = { bitten: 0, shivering: 1, cold: 2, coughing: 3 } as const;
type State = (typeof State)[keyof typeof State];

/** What a tap sucks out, and what flows back in a second. */
const SIP = 0.1;
const DRAIN = 0.15;
const HALF = 0.5;
const ALMOST_FULL = 0.99;

const BETWEEN_FIRES = 0.5;
/** Of smoke that no snow puts out. */
const CLEARING_SECONDS = 4;
const doorMsg = [lines.nan1, lines.nan2, lines.nan3];

export class LockedOut extends HelpLevel {
  sk_girl!: Skeleton;
  dressing = ref(Node);

  snake = ref(Node);
  sk_snake!: Skeleton;
  snakeGoal = ref(Node);
  snakeRoot = ref(Animation);

  sk_mouse!: Skeleton;
  mouseHole = ref(Node);
  besideCan = ref(Node);
  keyNode = ref(Node);

  guantou = ref(Node);
  openCan = ref(Node);

  woodFire = ref(Node);
  woodSmoke = ref(Node);
  roofSnow = ref(Animation);
  fireEffect = ref(Node);
  shanziAnim = ref(Node);

  clickGame = ref(Node);
  clickGamePro = ref(ProgressBar);
  poison = ref(Node);

  litWindow = ref(Node);
  doorNode = ref(Opening);

  doorMsgIndex = 0;
  girlState: State = State.bitten;
  snakeIsExpel = false;
  isUseDrug = false;
  isUseMouth = false;
  guantouIsOpen = false;

  override drops: Drop[] = [
    { prop: 'herb', on: 'girlRect', does: () => this.refuseHerb() },
    { prop: 'herb', on: 'mouth', does: (_, beat) => this.chewHerb(beat) },
    { prop: 'mouth', on: 'girlRect', when: () => !this.isUseMouth, does: () => this.useMouth() },
    { prop: 'mouth', on: 'girlRect', says: lines.dsdj },
    { prop: 'mouth', on: 'herb', when: () => this.tray.child('herb')!.active, does: (_, beat) => this.chewHerb(beat) },
    { prop: 'poultice', on: 'girlRect', does: (_, beat) => this.giveDrug(beat) },

    { prop: 'can', on: 'sk_girl', once: true, does: (_, beat) => this.giveCan(beat) },
    { prop: 'opener', on: ['guantou', 'can'], when: () => this.guantouIsOpen, says: lines.meikai },
    {
      prop: 'opener',
      on: ['guantou', 'can'],
      when: () => this.guantou.active,
      does: (_, beat) => this.unseal(beat),
    },
    { prop: 'opener', on: 'can', does: () => this.offerCan() },
    { prop: 'can', on: 'opener', when: () => !this.guantou.active, does: () => this.offerCan() },

    { prop: 'matches', on: 'girlRect', does: () => this.beScolded() },
    { prop: 'matches', on: ['wood', 'sk_snake'], when: () => this.woodFire.active, says: lines.shaozhe },
    { prop: 'matches', on: 'sk_snake', says: lines.huochai },
    { prop: 'matches', on: 'wood', does: () => this.lightPile() },
    { prop: 'matches', on: 'roof', when: () => !this.snakeIsExpel, says: lines.xianganshe },
    { prop: 'matches', on: 'roof', when: () => !this.roofSnow.node.active, says: lines.huaguang },
    { prop: 'matches', on: 'roof', does: (_, beat) => this.meltSnow(beat) },
    { prop: 'matches', on: 'roomRect', does: () => this.burnDown() },

    { prop: 'fan', on: ['wood', 'girlRect'], when: () => this.woodFire.active, does: place => this.fanFire(place) },
    { prop: 'pepper', on: 'wood', when: () => this.woodFire.active, does: (_, beat) => this.smokeOut(beat) },
    { prop: 'pepper', on: 'wood', says: lines.meihuo },

    { prop: 'keyNode', on: 'doorNode', does: () => this.goHome() },
  ];

  override misfits: HelpLevel['misfits'] = {
    herb: lines.cao,
    mouth: lines.zui,
    poultice: lines.yao,
    can: lines.guantou,
    opener: lines.kaiguanqi,
    matches: lines.huochai,
    fan: lines.shanzi,
    pepper: lines.lajiao,
    keyNode: lines.yaoshi,
  };

  override taps: Rule[] = [
    { on: 'girlRect', does: () => this.speak(this.complaint) },
    { on: 'sk_snake', when: () => this.guantou.active, does: () => this.hiss(lines.xianzhe) },
    { on: 'sk_snake', does: () => this.hiss() },
    { on: 'doorNode', does: (_, beat) => this.knock(beat) },
    { on: 'roof', when: () => this.snakeIsExpel && !this.isUseDrug, says: lines.fama },
    { on: 'roof', when: () => this.roofSnow.node.active, says: lines.jixue },
    { on: 'litWindow', says: lines.yingzi },
    { on: 'mouseHole', says: lines.dong },
    { on: 'wood', when: () => !this.woodFire.active, says: lines.chai },
  ];

  override init(): void {
    super.init();
    this.sk_girl.follow('footR', this.dressing);
    void this.playEffect('feng', 'feng', true);
    this.speak(lines.kaichang);
  }

  // ---- how she is

  private get complaint(): SpokenLine {
    const { bitten, cold, coughing } = State;
    const said: Partial<Record<State, SpokenLine>> = {
      [bitten]: lines.jjw,
      [cold]: lines.xhj,
      [coughing]: lines.kesou,
    };
    return said[this.girlState] ?? lines.xiaren;
  }

  private become(state: State): void {
    const poses = {
      [State.bitten]: 'kuqi',
      [State.shivering]: 'fadou01',
      [State.cold]: 'fadou02',
      [State.coughing]: 'ke01',
    };
    this.girlState = state;
    this.sk_girl.play(poses[state]);
  }

  // ---- medicine

  private refuseHerb(): void {
    this.speak(lines.bgy);
    void giveWay(this.tray.child('mouth')!);
  }

  /** Herbs help when somebody has chewed them. */
  private async chewHerb(beat: Beat): Promise<void> {
    void beat.sound('jiao');
    await this.exchange(beat, 'herb', 'poultice', this.tray.child('mouth')!);
  }

  private async giveDrug(beat: Beat): Promise<void> {
    this.isUseDrug = true;
    delete this.misfits.poultice;
    this.dressing.active = true;
    if (this.snakeIsExpel) return beat.say(lines.xiexie);
    this.become(State.shivering);
    this.addMoodNum(5);
    await beat.say(lines.xiexie);
    await beat.say(lines.haipa);
  }

  private useMouth(): void {
    this.isUseMouth = true;
    if (this.girlState === State.bitten) {
      this.clickGame.active = true;
      this.speak(lines.xidu);
    } else {
      this.speak(lines.dsdj);
      this.addMoodNum(1);
    }
  }

  /** Where does it go, once it is sucked out? */
  suck(): void {
    const before = this.clickGamePro.progress;
    this.clickGamePro.progress = Math.min(1, before + SIP);
    void this.playEffect('dianji');
    if (this.clickGamePro.progress > ALMOST_FULL) this.bePoisoned();
    else if (before < HALF && this.clickGamePro.progress >= HALF) this.speak(lines.biexi);
  }

  override update(seconds: number): void {
    super.update(seconds);
    const { progress } = this.clickGamePro;
    if (this.clickGame.active && progress < ALMOST_FULL) {
      this.clickGamePro.progress = Math.max(0, progress - DRAIN * seconds);
    }
  }

  private bePoisoned(): void {
    this.ending(async beat => {
      this.clickGame.active = false;
      this.become(State.shivering);
      this.poison.active = true;
      void beat.move(this.poison, 2, { opacity: 150 });
      await beat.say(lines.du);
      this.gameLose();
    });
  }

  // ---- the can, and who likes fish

  /** She wants to hold it first. */
  private offerCan(): void {
    this.speak(lines.guantou);
    void giveWay(this.tray.child('can')!);
  }

  private async giveCan(beat: Beat): Promise<void> {
    this.guantou.active = true;
    delete this.misfits.can;
    await beat.say(lines.dbk);
    this.addMoodNum(1);
    if (!this.snakeIsExpel) this.hiss(lines.xianzhe);
  }

  private async unseal(beat: Beat): Promise<void> {
    this.guantouIsOpen = true;
    delete this.misfits.opener;
    this.openCan.active = true;
    void beat.sound('kaiguan');
    if (this.snakeIsExpel) await this.mouseMove(beat);
    else this.callSnakes();
  }

  private callSnakes(): void {
    this.ending(async beat => {
      this.snakeRoot.node.active = true;
      void beat.sound('sq');
      this.sk_girl.play('fadou01');
      await beat.play(this.snakeRoot, 'snakeAnim');
      for (const snake of this.snakeRoot.node.getComponentsInChildren(Skeleton)) snake.play('daiji');
      await beat.wait(1);
      this.gameLose();
    });
  }

  /** It pays with what it has found in the snow. */
  private async mouseMove(beat: Beat): Promise<void> {
    if (!this.snakeIsExpel || !this.guantouIsOpen) return;
    const { node } = this.sk_mouse;
    GameUtil.nodeToNodePos(node, this.mouseHole);
    node.active = true;
    void beat.sound('laoshu');
    if (this.woodSmoke.active) return this.waitForAir(beat);
    await walk(beat, this.sk_mouse, this.besideCan, { does: 'yidong01', pace: 3 });
    this.keyNode.active = true;
    void beat.sound('yaoshi');
    await beat.play(this.sk_mouse, 'daiji', 'zhan');
    this.guantou.active = false;
    await walk(beat, this.sk_mouse, this.mouseHole, { does: 'yidong01', pace: 3 });
    node.active = false;
    this.speak(lines.yaoshi);
  }

  private async waitForAir(beat: Beat): Promise<void> {
    await beat.say(lines.yansan);
    this.sk_mouse.node.active = false;
    if (this.roofSnow.node.active) return void this.speak(lines.jixue);
    this.speak(lines.meixue);
    await beat.move(this.woodSmoke, CLEARING_SECONDS, { opacity: 0 });
    this.woodSmoke.active = false;
    this.woodSmoke.opacity = 255;
    this.become(State.cold);
    await this.mouseMove(beat);
  }

  // ---- fire

  private beScolded(): void {
    this.ending(async beat => {
      await beat.say(lines.wanhuo);
      this.gameLose();
    });
  }

  private lightPile(): void {
    this.woodFire.active = true;
    delete this.misfits.matches;
    void this.playEffect('huo');
  }

  /** Whoever coughs has no time to bite. */
  private async smokeOut(beat: Beat): Promise<void> {
    this.woodSmoke.active = true;
    delete this.misfits.pepper;
    this.become(State.coughing);
    this.addMoodNum(-2);
    this.speak(lines.kesou);
    await beat.wait(0.5);
    this.sk_snake.play('yidong02');
    const { x, y } = this.snakeGoal;
    await beat.move(this.snake, 1, { x, y }, { easing: 'quadIn' });
    this.snake.active = false;
    this.snakeIsExpel = true;
    this.addMoodNum(5);
    if (!this.isUseDrug) this.speak(lines.fama);
  }

  private fanFire(place: Node): void {
    this.ending(async beat => {
      void beat.sound('shan');
      await useTool(beat, this.shanziAnim, place);
      await this.playFireEffect(beat);
    });
  }

  private burnDown(): void {
    this.ending(beat => this.playFireEffect(beat));
  }

  private async playFireEffect(beat: Beat): Promise<void> {
    this.sk_girl.play('fadou01');
    for (const fire of this.fireEffect.children) {
      fire.active = true;
      void beat.sound('huo');
      await beat.wait(BETWEEN_FIRES);
    }
    await beat.wait(BETWEEN_FIRES);
    this.gameLose();
  }

  private async meltSnow(beat: Beat): Promise<void> {
    void beat.sound('hua');
    await beat.play(this.roofSnow, 'ronghua');
    this.roofSnow.node.active = false;
    this.woodFire.active = false;
    this.woodSmoke.active = false;
    if (!this.isUseDrug) return this.faint();
    this.become(State.cold);
    await beat.say(lines.xhj);
    await this.mouseMove(beat);
  }

  private faint(): void {
    this.ending(async beat => {
      await beat.say(lines.meishangyao);
      await beat.say(lines.si);
      this.gameLose();
    });
  }

  // ---- neighbours

  private hiss(line?: SpokenLine): void {
    void this.playEffect('she');
    void giveWay(this.sk_snake.node, { x: 1, y: 0 });
    if (line) this.speak(line);
  }

  private async knock(beat: Beat): Promise<void> {
    const turn = this.doorMsgIndex++ % doorMsg.length;
    await beat.say(doorMsg[turn]!);
    if (turn < doorMsg.length - 1 || !this.litWindow.active) return;
    this.litWindow.active = false;
    void beat.sound('deng');
  }

  private goHome(): void {
    this.keepWin();
    this.ending(async beat => {
      this.keyNode.active = false;
      this.clickGame.active = false;
      this.addMoodNum(this.mood.target - this.mood.points);
      this.sk_girl.play('huanhu');
      await beat.say(lines.huijia);
      this.litWindow.active = true;
      void beat.sound('men');
      await this.doorNode.open();
      await beat.say(lines.meiren);
      this.gameWin(1);
    });
  }
}
register({ LockedOut });
