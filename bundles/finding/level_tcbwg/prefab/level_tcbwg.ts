/**
 * A girl comes for what was taken from her family. The thief uses it all in his household, and has an excuse for each
 * piece. Where one has gone home, her seal is left.
 */
import { Animation, cloneNode, Node, ref, register, type Skeleton, tween } from '#engine';
import { type Beat, type Drop, findAll, type Rule, ShakeCompoent, type SpokenLine, ToldLevel, work } from '#kit';
import { lines, treasures } from '../lines.ts';

const CROWN = 7;
const BOOK = 10;

const BUMPS = 3;

export class level_tcbwg extends ToldLevel {
  sk_boss!: Skeleton;
  sk_girl!: Skeleton;
  house = ref(ShakeCompoent);
  /** What he wears on his head, and what grows there. */
  onHead = ref(Node);
  bump = ref(Node);

  chuiziNode = ref(Node);
  diban = ref(Node);
  paibianNode = ref(Node);
  qiangbiNode = ref(Node);
  yiguiNode = ref(Node);
  xieguiNode = ref(Node);

  seal = ref(Node);
  museum = ref(Node);

  private readonly treasures = findAll(treasures, (id, place) => this.onFind(id, place));
  private bumps = 0;

  override missSounds = false;
  override taps: Rule[] = [
    { on: 'fengguanNode', takes: CROWN },
    { on: 'yuzhanNode', takes: 1 },
    { on: 'huapingNode', takes: 3 },
    { on: 'wanNode', takes: 4 },
    { on: 'zhongNode', takes: 5 },
    { on: 'ciqiNode', takes: 12 },
    { on: 'paibianNode', takes: 8 },
    { on: 'bihuaNode', takes: 2, when: () => !this.qiangbiNode.active },
    { on: 'zhubaoNode', takes: 9 },
    { on: 'yiguiNode', once: true, does: doors => this.open(doors) },
    { on: 'guzhuangNode', takes: 11, when: () => !this.yiguiNode.active },
    { on: 'xieguiNode', once: true, does: doors => this.open(doors) },
    { on: 'hutouxieNode', takes: 6, when: () => !this.xieguiNode.active },
    { on: 'gushuNode', once: true, does: book => this.burst(book) },
  ];
  override swipes: Rule[] = [
    { on: 'qiangbiNode', when: () => !this.paibianNode.active, once: true, does: paper => this.tearOff(paper) },
  ];
  override drops: Drop[] = [
    { prop: 'chuiziNode', on: 'bossTou', does: (head, beat) => this.hitBoss(head, beat) },
    { prop: 'chuiziNode', on: 'diban', does: (floor, beat) => this.smash(floor, beat) },
    { prop: 'chuiziNode', on: 'zhongNode', does: (bell, beat) => this.ring(bell, beat) },
    { prop: 'chuiziNode', on: 'house', when: () => this.diban.active, says: lines.chuizi },
  ];
  override reachesHidden = false;
  override reactions = {
    portrait: lines.huaxiang,
    thing_4: lines.xiaogou,
    fire: lines.lubi,
    diban: lines.dizhuan,
    qiangbiNode: lines.qiaobian,
    chuiziNode: lines.chuizi,
    sk_boss: lines.wode,
    sk_girl: lines.nvhai,
  };

  protected override async tell(story: Beat): Promise<void> {
    this.bump.scale = 0;
    this.sk_boss.follow('head', this.onHead);
    this.beat(async beat => {
      await beat.say(lines.huan);
      await beat.say(lines.shenme);
    });
    await story.turn(this.treasures);
    // After his last excuse she has the last word.
    this.ending(async end => {
      await this.treasures.hearOut(end);
      this.hideTalk();
      void end.sound('guzhang');
      await this.fadeIn(end, 0.6, 'museum');
      await end.wait(0.5);
      await end.say(lines.nahuilai);
      this.gameWin(1.5);
    });
  }

  private onFind(id: number, place: Node): void {
    this.stamp(place);
    if (id === CROWN) this.sk_boss.play(this.mood('daiji01'));
    this.aside(beat => beat.play(this.sk_girl, 'gaoxing', 'daiji'));
  }

  /** Her family's seal where the thing has been. */
  private stamp(place: Node): void {
    const seal = place.parent!.addChild(cloneNode(this.seal));
    seal.position = place.position;
    seal.active = true;
    tween(seal).set({ scale: 2.4, opacity: 0 }).to(0.22, { scale: 1, opacity: 255 }, { easing: 'quadIn' }).start();
  }

  // ---- the thief

  /** Without the crown he stands there differently. */
  private mood(pose: string): string {
    return this.treasures.isFound(CROWN) ? `${pose}_01` : pose;
  }

  override speak(line: SpokenLine): number {
    return super.speak(line.speaker === 'boss' ? { ...line, pose: this.mood(line.pose ?? 'shuohua') } : line);
  }

  // ---- what opens

  private open(doors: Node): void {
    this.aside(async beat => {
      void beat.sound('guizi');
      await beat.play(doors.getComponent(Animation)!, 'open');
      doors.active = false;
    });
  }

  private burst(book: Node): void {
    this.treasures.foresee(BOOK);
    this.aside(async beat => {
      void beat.sound('bao');
      await beat.play(book.getComponent(Animation)!, 'zhakai');
      book.active = false;
      this.treasures.find(BOOK, book);
    });
  }

  private tearOff(paper: Node): void {
    this.aside(async beat => {
      void beat.sound('si');
      await beat.move(paper, 0.5, { y: paper.y - 260, angle: -24, opacity: 0 }, { easing: 'quadIn' });
      paper.active = false;
    });
  }

  // ---- the mallet

  private async hitBoss(head: Node, beat: Beat): Promise<void> {
    await work(beat, this.chuiziNode, head);
    void beat.sound('da');
    this.bumps = Math.min(BUMPS, this.bumps + 1);
    void beat.move(this.bump, 0.3, { scale: this.bumps / BUMPS }, { easing: 'backOut' });
    await beat.play(this.sk_boss, this.mood('beiza'), this.mood('daiji01'));
    await beat.say(lines.dawo);
  }

  private async ring(bell: Node, beat: Beat): Promise<void> {
    await work(beat, this.chuiziNode, bell);
    void beat.sound('zhong');
    await beat.play(bell.getComponent(Animation)!, 'ring');
  }

  private async smash(floor: Node, beat: Beat): Promise<void> {
    await work(beat, this.chuiziNode, floor, 'chuizi03');
    void beat.sound('za');
    this.house.shaker(2);
    floor.active = false;
    this.showThings('zhubaoNode');
    await beat.play(this.sk_boss, this.mood('beiza'), this.mood('daiji01'));
  }
}
register({ level_tcbwg });
