/**
 * A detective looks for a wife, and her husband for the detective. Somebody was here before, and has written on the wall how
 * to get away.
 */
import { Animation, Node, type Point, ref, register, Skeleton } from '#engine';
import { nearest } from '#game/input/nearest';
import {
  type Beat,
  ChoicePanel,
  caught,
  choose,
  type Drop,
  follow,
  hearNoise,
  lookCloser,
  nodeOf,
  Opening,
  readOut,
  type SpokenLine,
  search,
  ToldLevel,
  walk,
} from '#kit';
import { caughtBy, clues, lines } from '../lines.ts';

const CHAINSAW = 7;
const ALL_BUT_THE_SHADOW = 11;
const SHADOW = 12;

export class Plorq_Level94 extends ToldLevel {
  override missSounds = false;
  override reactions = {
    guizi: lines.guizi,
    chuanglian: lines.chuanglian,
    shafa: lines.shafa,
    desk: lines.desk,
    frontDoor: lines.men,
    clock: lines.zhong,
    lion: lines.shishi,
    pane: lines.chuang,
  };
  override drops: Drop[] = [{ prop: 'juzi', on: 'suo', does: (_, beat) => this.sawOpen(beat) }];
  override misfits = { juzi: lines.zhebuneng, sk_guimi: lines.daita };

  zhuru = ref(Node);
  liefeng = ref(Node);

  juzi1 = ref(Node);
  juzi = ref(Node);
  juziSpine = ref(Animation);
  suo = ref(Node);
  guizi = ref(Animation);
  yingzi = ref(Node);

  menSpine = ref(Animation);
  frontDoor = ref(Opening);
  atDoor = ref(Node);
  /** Of whoever knocks, below the door. */
  feet = ref(Node);
  heels = ref(Node);
  dongdong = ref(Node);
  dadada = ref(Node);
  scream = ref(Node);
  btnNode = ref(ChoicePanel);
  guimi = ref(Skeleton);

  chuanglian = ref(Opening);
  slats = ref(Node);
  seeker = ref(Skeleton);
  good = ref(Node);
  normal = ref(Node);
  leapt = ref(Node);

  private readonly hunt = search(clues, id => this.onFind(id));
  private isHelpGuimi = false;
  private isClickChuanglian = false;

  protected override async tell(story: Beat): Promise<void> {
    if ((await story.turn(this.lookAround())) === 'met') return this.caughtWith(caughtBy.monster0);
    await this.changeScene(story, 'living', { seconds: [0.2, 0.6, 0.5] });
    void story.sound('walk');
    await story.say(lines.me0);
    await story.turn(this.hunt);

    if (await this.opens(story, this.feet, lines.menfeng)) return this.meetHim(story);
    await story.say(lines.weixian);
    await hearNoise(story, this.dadada, 'footstep');
    this.isHelpGuimi = await this.opens(story, this.heels, lines.gaogenxie);
    await (this.isHelpGuimi ? this.letFriendIn(story) : this.leaveFriend(story));
    await this.hide(story);
  }

  // ---- outside

  private lookAround() {
    const isGone = () => !this.zhuru.active;
    return follow({
      taps: [
        { on: 'tongji', when: isGone, says: lines.jishou },
        { on: 'tongji', does: () => this.readNotice() },
        { on: 'zhuru', once: true, says: lines.kaojin },
        { on: 'zhuru', ends: 'met' },
        { on: 'liefeng', ends: 'in' },
        { on: 'men', says: lines.suomen },
      ],
      done: { 1: isGone },
    });
  }

  /** Whoever looks up again stands there alone. */
  private readNotice(): void {
    this.speak(lines.jishou);
    lookCloser(this, 'ui_show_tongji', () => {
      this.zhuru.active = false;
      this.liefeng.active = true;
      this.aside(async after => {
        await after.say(lines.bujianle);
        await after.say(lines.liefeng);
      });
    });
  }

  // ---- the search

  private onFind(id: number): void {
    if (id === CHAINSAW) {
      this.juzi1.active = false;
      this.juzi.active = true;
    }
    if (id === SHADOW) this.aside(beat => beat.move(this.yingzi, 0.3, { x: this.yingzi.x + 66, opacity: 0 }));
    if (this.hunt.found.size === ALL_BUT_THE_SHADOW) this.yingzi.active = true;
  }

  private async sawOpen(beat: Beat): Promise<void> {
    const { juzi, juziSpine, suo } = this;
    juzi.active = false;
    nodeOf(this.scene, `clickParentRoot/${CHAINSAW}`).active = false;
    juziSpine.node.active = true;
    void beat.sound('lock');
    await beat.play(juziSpine, 'saw');
    juziSpine.node.active = false;
    suo.active = false;
    this.reactions.guizi = lines.guikai;
    await beat.play(this.guizi, 'open');
  }

  // ---- the door

  private async opens(story: Beat, feet: Node, hunch: SpokenLine): Promise<boolean> {
    feet.active = true;
    this.reactions.frontDoor = hunch;
    await hearNoise(story, this.dongdong, 'knock');
    await story.say(hunch);
    const answer = await story.turn(choose(this.btnNode));
    feet.active = false;
    return answer === 'btn_open';
  }

  private async openDoor(beat: Beat): Promise<void> {
    void beat.sound('kaimen');
    await this.frontDoor.open();
  }

  private async meetHim(beat: Beat): Promise<void> {
    this.atDoor.active = true;
    await this.openDoor(beat);
    await beat.wait(0.5);
    this.caughtWith(caughtBy.monster1);
  }

  private async letFriendIn(story: Beat): Promise<void> {
    const { guimi } = this;
    await this.openDoor(story);
    guimi.node.active = true;
    await story.say(lines.girl0);
    await this.frontDoor.shut();
    void story.sound('scream');
    await story.play(guimi, 'jingxia', 'zuo');
    await story.say(lines.girl1);
    await story.say(lines.daita);
  }

  private async leaveFriend(story: Beat): Promise<void> {
    await hearNoise(story, this.scream, 'scream');
    await story.say(lines.waimian);
    await story.say(lines.canghao);
  }

  // ---- hiding places

  private async hide(story: Beat): Promise<void> {
    this.setGoal((this.isHelpGuimi ? lines.daita : lines.canghao).text);
    this.reactions.frontDoor = lines.zhuangmen;
    this.menSpine.play('beaten');
    void this.playEffect('hitDoor', 'hitDoor', true);
    const place = await story.turn(
      follow({
        taps: [
          { on: 'chuanglian', when: () => !this.isClickChuanglian, does: (_, beat) => this.openCurtain(beat) },
          { on: 'chuanghu', when: () => this.isClickChuanglian, ends: 'window' },
          { on: 'guizi', ends: 'wardrobe' },
          { on: ['shafa', 'desk'], ends: 'narrow' },
        ],
        drops: [
          this.takeFriend('guizi', { ends: 'wardrobe' }),
          this.takeFriend('chuanglian', { says: lines.tiaochuang }),
          this.takeFriend('shafa', { says: lines.taizhai }),
          this.takeFriend('desk', { says: lines.taizhai }),
        ],
        done: { 1: () => this.isClickChuanglian },
      }),
    );
    this.stopEffect('', 'hitDoor');
    if (place === 'window') return this.leap();
    if (place === 'narrow') await this.crawlUnder(story);
    else await this.slipIntoWardrobe(story);
    await this.letHimSeek(story);
    if (place === 'narrow') this.caughtWith(caughtBy.monster1);
    else if (this.isClickChuanglian) this.escape();
    else this.caughtWith(caughtBy.monster2);
  }

  /** She is so tall that she touches several places at once: the nearest one is meant. */
  private takeFriend(on: string, then: Omit<Drop, 'prop' | 'on'>): Drop {
    const { node } = this.guimi;
    const isMeant = () => {
      const places = ['guizi', 'chuanglian', 'shafa', 'desk'].map(name => nodeOf(this.scene, name));
      const { centerX: x, centerY: y } = node.worldBox();
      return nearest(places, { x, y })?.name === on;
    };
    return { prop: node.name, on, when: isMeant, ...then };
  }

  /** Whoever pulls at the curtain means the same as with a tap on it. */
  override dragInVain(point: Point): void {
    const isShutCurtain = !this.isClickChuanglian && this.frontAt(point) === this.chuanglian.node;
    if (isShutCurtain) this.errClick(point);
    else super.dragInVain(point);
  }

  private async openCurtain(beat: Beat): Promise<void> {
    this.isClickChuanglian = true;
    void beat.sound('curtain');
    await this.chuanglian.open();
    this.reactions.chuanglian = lines.taigao;
    await beat.say(lines.taigao);
  }

  /** Under the sofa or the table. */
  private async crawlUnder(story: Beat): Promise<void> {
    this.guimi.node.active = false;
    await story.say(lines.taizhai);
  }

  private async slipIntoWardrobe(story: Beat): Promise<void> {
    if (this.isClickChuanglian) this.keepWin();
    void story.sound('walk');
    await this.changeScene(story, 'living', { seconds: [0, 0.6, 0.5], keepsSounds: true });
    this.guimi.node.active = false;
    // She looks out of it.
    nodeOf(this.scene, 'wardrobe').active = false;
    this.slats.active = true;
  }

  /** He looks at the window first. */
  private async letHimSeek(story: Beat): Promise<void> {
    const { menSpine, seeker } = this;
    menSpine.stop();
    await this.openDoor(story);
    seeker.node.active = true;
    void story.sound('walk');
    await walk(story, seeker, { x: 220, y: 0 });
    await story.play(seeker, 'zhao', 'daiji');
  }

  // ---- the ends

  private caughtWith(line: SpokenLine): void {
    caught(this, { by: 'monster', line, sound: 'hite' });
  }

  private leap(): void {
    this.ending(async end => {
      void end.sound('glass');
      await readOut(end, this.leapt);
      this.gameLose();
    });
  }

  private escape(): void {
    this.ending(async end => {
      await end.say(lines.monster3);
      void end.sound('walk');
      await walk(end, this.seeker, { x: -260, y: 0 }, { pace: 1.6 });
      this.seeker.node.active = false;
      await end.say(lines.taoguo);
      await readOut(end, this.isHelpGuimi ? this.good : this.normal, 1.2);
      this.gameWin();
    });
  }
}
register({ Plorq_Level94 });
