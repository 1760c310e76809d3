/**
 * A girl comes for what was taken from her family. The thief uses it all in his household, and has an excuse for each
 * piece. Where one has gone home, her seal is left.
 */
import { Animation, cloneNode, Node, ref, register, type Skeleton, tween } from '#engine';
import {
  type Beat,
  type Drop,
  NodeDragComNew,
  ShakeCompoent,
  type SpokenLine,
  type Taking,
  TakingLevel,
  ToucheDirectionExtension,
} from '#kit';
import { lines, treasures } from '../lines.ts';

const CROWN = 7;
const BOOK = 10;

const BUMPS = 3;

export class level_tcbwg extends TakingLevel {
  override findItemCfg = treasures;
  override findRules = { goal: 12, scrollsFrom: 4 };

  sk_boss!: Skeleton;
  sk_girl!: Skeleton;
  house = ref(ShakeCompoent);
  /** What he wears on his head, and what grows there. */
  onHead = ref(Node);
  bump = ref(Node);

  chuiziNode = ref(Node);
  diban = ref(Node);
  zhubaoNode = ref(Node);

  zhongNode = ref(Animation);
  gushuNode = ref(Animation);
  paibianNode = ref(Node);
  qiangbiNode = ref(Node);
  yiguiNode = ref(Animation);
  xieguiNode = ref(Animation);

  seal = ref(Node);
  museum = ref(Node);

  private readonly opened = new Set<Animation>();
  private bumps = 0;

  override takings: Taking[] = [
    { thing: 'fengguanNode', id: CROWN },
    { thing: 'yuzhanNode', id: 1 },
    { thing: 'huapingNode', id: 3 },
    { thing: 'wanNode', id: 4 },
    { thing: 'zhongNode', id: 5 },
    { thing: 'ciqiNode', id: 12 },
    { thing: 'paibianNode', id: 8 },
    { thing: 'bihuaNode', id: 2, when: () => !this.qiangbiNode.active },
    { thing: 'zhubaoNode', id: 9 },
    this.door('yiguiNode'),
    { thing: 'guzhuangNode', id: 11, when: () => !this.yiguiNode.node.active },
    this.door('xieguiNode'),
    { thing: 'hutouxieNode', id: 6, when: () => !this.xieguiNode.node.active },
    { thing: 'gushuNode', stays: true, when: () => !this.opened.has(this.gushuNode), does: () => this.burst() },
  ];

  override drops: Drop[] = [
    { prop: 'chuiziNode', on: 'bossTou', does: head => this.hitBoss(head) },
    { prop: 'chuiziNode', on: 'diban', when: () => this.diban.active, does: () => this.smash() },
    { prop: 'chuiziNode', on: 'zhongNode', when: () => this.zhongNode.node.active, does: () => this.ring() },
    { prop: 'chuiziNode', on: 'house', when: () => this.diban.active, does: () => void this.speak(lines.chuizi) },
  ];

  override reactions = {
    portrait: lines.huaxiang,
    thing_4: lines.xiaogou,
    fire: lines.lubi,
    diban: lines.dizhuan,
    qiangbiNode: lines.qiaobian,
    sk_boss: lines.wode,
    sk_girl: lines.nvhai,
  };

  // ---- the start

  override initOne(): void {
    super.initOne();
    this.chuiziNode.getComponent(NodeDragComNew)!.init();
    this.qiangbiNode.getComponent(ToucheDirectionExtension)!.init(() => !this.paibianNode.active, this);
    // It listens to touches, also to those that mean the statue before it.
    this.initClick(this.qiangbiNode);
  }

  override init(): void {
    super.init();
    this.bump.scale = 0;
    this.sk_boss.follow('head', this.onHead);
    this.beat(async beat => {
      await beat.say(lines.huan);
      await beat.say(lines.shenme);
    });
  }

  // ---- the thief

  /** Without the crown he stands there differently. */
  private mood(pose: string): string {
    return this.findIdMap[CROWN] ? `${pose}_01` : pose;
  }

  override speak(line: SpokenLine): number {
    return super.speak(line.speaker === 'boss' ? { ...line, pose: this.mood(line.pose ?? 'shuohua') } : line);
  }

  // ---- what opens

  private door(thing: 'yiguiNode' | 'xieguiNode'): Taking {
    return { thing, stays: true, when: () => !this.opened.has(this[thing]), does: () => this.open(this[thing]) };
  }

  private open(doors: Animation): void {
    this.opened.add(doors);
    this.aside(async beat => {
      void beat.sound('guizi');
      await beat.play(doors, 'open');
      doors.node.active = false;
    });
  }

  private burst(): void {
    this.opened.add(this.gushuNode);
    this.aside(async beat => {
      void beat.sound('bao');
      await beat.play(this.gushuNode, 'zhakai');
      this.gushuNode.node.active = false;
      this.find(BOOK, this.gushuNode.node);
    });
  }

  /** Torn off, whichever way it is pulled. */
  bihuaMove(): void {
    const { qiangbiNode } = this;
    qiangbiNode.getComponent(ToucheDirectionExtension)!.enabled = false;
    this.aside(async beat => {
      void beat.sound('si');
      await beat.move(qiangbiNode, 0.5, { y: qiangbiNode.y - 260, angle: -24, opacity: 0 }, { easing: 'quadIn' });
      qiangbiNode.active = false;
    });
  }

  // ---- the mallet

  private hitBoss(head: Node): void {
    this.work(this.chuiziNode, head, async beat => {
      void beat.sound('da');
      this.bumps = Math.min(BUMPS, this.bumps + 1);
      void beat.move(this.bump, 0.3, { scale: this.bumps / BUMPS }, { easing: 'backOut' });
      await beat.play(this.sk_boss, this.mood('beiza'), this.mood('daiji01'));
      await beat.say(lines.dawo);
    });
  }

  private ring(): void {
    this.work(this.chuiziNode, this.zhongNode.node, async beat => {
      void beat.sound('zhong');
      await beat.play(this.zhongNode, 'ring');
    });
  }

  private smash(): void {
    const uncover = async (beat: Beat) => {
      void beat.sound('za');
      this.house.shaker(2);
      this.diban.active = false;
      this.zhubaoNode.active = true;
      await beat.play(this.sk_boss, this.mood('beiza'), this.mood('daiji01'));
    };
    this.work(this.chuiziNode, this.diban, uncover, 'chuizi03');
  }

  // ---- finds

  protected override onFind(id: number): void {
    super.onFind(id);
    if (id === CROWN) this.sk_boss.play(this.mood('daiji01'));
    if (this.isComplete()) this.bringHome(id);
    else this.aside(beat => beat.play(this.sk_girl, 'gaoxing', 'daiji'));
  }

  /** Her family's seal where the thing has been. */
  protected override circle(id: number): void {
    const place = this.thing(this.takings.find(taking => taking.id === id)?.thing ?? 'gushuNode');
    const seal = place.parent!.addChild(cloneNode(this.seal));
    seal.position = place.position;
    seal.active = true;
    tween(seal).set({ scale: 2.4, opacity: 0 }).to(0.22, { scale: 1, opacity: 255 }, { easing: 'quadIn' }).start();
  }

  // ---- the end

  /** After his last excuse she has the last word. */
  private bringHome(last: number): void {
    this.ending(async beat => {
      await beat.wait(this.remarkEnds(last));
      this.hideTalk();
      this.museum.active = true;
      this.museum.opacity = 0;
      void beat.sound('guzhang');
      await beat.move(this.museum, 0.6, { opacity: 255 });
      await beat.wait(0.5);
      await beat.say(lines.nahuilai);
      this.gameWin(1.5);
    });
  }
}
register({ level_tcbwg });
