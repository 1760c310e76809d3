/** A child was alone at home, and his room looks like it. When the time is up, and not before, his mother walks through it. */
import { Node, type Point, ProgressBar, random, ref, register, stopTweens } from '#engine';
import {
  type Beat,
  type Drop,
  nodeOf,
  Opening,
  type Rule,
  type SpokenLine,
  ToldLevel,
  ToucheDirectionExtension,
} from '#kit';
import { lines, type Talk } from '../lines.ts';
import { mess, type StrayName, spots, tidied } from '../mess.ts';

/** From the door to the bed, the bin and the desk, and back to the middle. */
const round: Point[] = [
  { x: 113, y: 123 },
  { x: 95, y: 59 },
  { x: -40, y: -49 },
  { x: -47, y: -138 },
  { x: -217, y: -273 },
  { x: -16, y: -362 },
  { x: 238, y: -222 },
  { x: 32, y: 47 },
];
/** There she stops and looks about. */
const LOOKS_ABOUT = 1;
const SECONDS_PER_UNIT = 0.005;

const strays = Object.keys(mess) as StrayName[];

/** What is said of a thing that is let go elsewhere, by its home. */
const reminders: Record<string, SpokenLine> = {
  node_yg2_box: lines.yifu,
  node_ljt: lines.laji,
  node_toy_box: lines.taowa,
  node_book_box: lines.shu,
  node_xz_box: lines.xiezi,
  node_san2_box: lines.yusan,
  node_zz_box: lines.fengshan,
};

export class level_progress_nmll extends ToldLevel {
  override reachesHidden = false;
  override readonly endsWithTime = true;

  node_jd = ref(ProgressBar);
  node_men = ref(Opening);
  node_pb_box = ref(Node);
  node_pb1 = ref(Node);
  node_pb2 = ref(Node);
  node_sb1 = ref(Node);
  node_sb2 = ref(Node);
  node_kb = ref(Node);
  node_kb3 = ref(Node);
  node_kb4 = ref(Node);
  node_yg_box = ref(Node);
  node_yg2_box = ref(Node);
  node_lj = ref(Node);
  node_ljd = ref(Node);
  node_ljd2 = ref(Node);
  node_yz_1 = ref(Node);
  node_yz_2 = ref(Node);
  node_role_6 = ref(Node);
  node_bz1 = ref(Node);
  node_bz2 = ref(Node);
  node_bz3 = ref(Node);
  node_bz4 = ref(Node);
  node_hb1 = ref(Node);
  node_hb2 = ref(Node);

  /** He knows that he has nothing left to do but wait. */
  private isReady = false;

  override drops: Drop[] = [
    {
      prop: 'node_ljd',
      on: 'node_ljt',
      when: () => !this.node_lj.active,
      does: () => this.swap('node_ljd', 'node_ljd2'),
    },
    { prop: 'node_ljd', on: 'node_ljt', says: lines.daizi },
    { prop: 'node_kb', on: 'node_zz_box', when: () => this.node_pb1.active, once: true, says: lines.xianguan },
    { prop: 'node_kb', on: 'node_zz_box', does: () => this.layBookDown() },
    { prop: 'node_yz_1', on: 'node_zz_box', does: () => this.swap('node_yz_1', 'node_yz_2') },
    ...strays.map(prop => ({ prop, on: mess[prop].home, does: () => this.tidy(prop) })),
    ...strays
      .filter(prop => mess[prop].home === 'node_yg2_box')
      .map(prop => ({ prop, on: 'node_yg_box', says: lines.yigui })),
    ...spots.flatMap((_, from) => this.waysOfChild(`node_role_${from + 1}`)),
  ];

  override misfits = {
    ...Object.fromEntries(strays.map(name => [name, reminders[mess[name].home]!])),
    ...Object.fromEntries(spots.map((_, index) => [`node_role_${index + 1}`, lines.zuohao])),
    node_ljd: lines.taodai,
    node_kb: lines.keben,
    node_yz_1: lines.baiyizi,
  };

  override taps: Rule[] = [
    { on: 'node_kb3', does: () => this.openBook() },
    { on: 'node_pb_box', does: () => this.switchOff() },
    { on: 'node_sb1', does: () => this.openBag() },
    { on: 'node_role_6', does: () => this.missSomething() },
  ];

  /** In the order in which she looks. */
  private readonly faults: [Talk, isLeft: () => boolean][] = [
    ['audio_talk_1', () => this.node_pb1.active],
    ['audio_talk_2', () => !this.node_kb4.active],
    ['audio_talk_3', () => this.lies('node_tw_5')],
    ['audio_talk_4', () => this.lies('node_lj_')],
    ['audio_talk_6', () => this.node_bz1.active || this.node_bz3.active],
    ['audio_talk_5', () => this.lies('node_yf_')],
    ['audio_talk_7', () => this.lies('node_xz_')],
    ['audio_talk_8', () => this.lies('node_book_')],
    ['audio_talk_9', () => !this.node_role_6.active],
    [
      'audio_talk_10',
      () => this.lies('node_san1') || this.lies('node_fs1') || this.node_ljd.active || this.node_hb1.active,
    ],
  ];

  override initOne(): void {
    super.initOne();
    for (const swipe of this.node.getComponentsInChildren(ToucheDirectionExtension)) swipe.init();
  }

  override init(): void {
    super.init();
    this.thing(`node_role_${1 + Math.floor(random() * spots.length)}`).active = true;
    this.speak(lines.kaitou);
    this.aside(beat => this.playGame(beat));
  }

  /** The tablet does not stop by itself. */
  private async playGame(beat: Beat): Promise<void> {
    void beat.sound('audio_wz_1');
    await beat.wait(7);
    while (this.node_pb1.active) {
      await beat.sound(`audio_wz_${2 + Math.floor(random() * 4)}`);
      await beat.wait(2);
    }
  }

  override timeUpDate(seconds: number): void {
    this.node_jd.progress = Math.max(0, Math.min(1, seconds / this.getLevelGameConfig().time!));
    if (this.isReady || this.fault) return;
    this.keepWin();
    // Most of the dolls she never looks for.
    if (this.lies('node_tw_')) return;
    this.isReady = true;
    this.speak(lines.haole);
  }

  // ---- tidying up

  private thing(name: string): Node {
    return nodeOf(this.node, name);
  }

  /** Whether any of these is not in its place yet. */
  private lies(names: string): boolean {
    return strays.some(name => name.startsWith(names) && this.thing(name).active);
  }

  private swap(before: string, after: string): void {
    this.thing(before).active = false;
    this.thing(after).active = true;
  }

  private tidy(name: StrayName): void {
    void this.playEffect(name === 'node_fs1' ? 'audio_fs' : 'fang');
    this.thing(name).active = false;
    if (mess[name].home === 'node_ljt') this.throwAway();
    else this.thing(tidied(name)).active = true;
  }

  /** Whoever has forgotten the bag hears it at once, and not after all the rest is done. */
  private throwAway(): void {
    if (this.node_ljd.active && !this.node_lj.active) this.speak(lines.daizi);
    this.node_lj.active = true;
  }

  /** He can be put anywhere, but there is only one place for him. */
  private waysOfChild(prop: string): Drop[] {
    return [
      { prop, on: 'node_yz_2', does: () => this.sitDown(prop) },
      ...spots.map((_, to) => ({
        prop,
        on: `node_role_${to + 1}_box`,
        does: () => this.swap(prop, `node_role_${to + 1}`),
      })),
      { prop, on: 'node_zz_box', when: () => this.node_yz_1.active, says: lines.yizi },
    ];
  }

  private sitDown(child: string): void {
    this.swap(child, 'node_role_6');
    this.missSomething();
  }

  /** What looks tidy to the player, and not to his mother. */
  private missSomething(): void {
    if (this.node_kb3.active) this.speak(lines.fankai);
    else if (this.lies('node_fs1')) this.speak(lines.re);
  }

  private switchOff(): void {
    this.node_pb_box.active = false;
    this.swap('node_pb1', 'node_pb2');
    void this.playEffect('audio_wz_end');
  }

  private openBag(): void {
    this.swap('node_sb1', 'node_sb2');
    this.node_kb.active = true;
  }

  /** On the tablet, which nobody can reach any more. */
  private layBookDown(): void {
    this.node_pb_box.active = false;
    this.swap('node_kb', 'node_kb3');
    this.speak(this.node_pb1.active ? lines.youxi : lines.fankai);
  }

  private openBook(): void {
    this.swap('node_kb3', 'node_kb4');
    this.hideTalk();
  }

  openWardrobe(): void {
    this.swap('node_yg_box', 'node_yg2_box');
    void this.playEffect('lamen');
  }

  foldBlue(): void {
    this.swap('node_bz1', 'node_bz2');
  }

  foldPink(): void {
    this.swap('node_bz3', 'node_bz4');
  }

  pullDown(): void {
    this.swap('node_hb1', 'node_hb2');
  }

  // ---- she comes home

  override timeOver(): boolean {
    this.ending(end => this.inspect(end));
    return false;
  }

  /** What she finds first. */
  private get fault() {
    return this.faults.find(([, isLeft]) => isLeft());
  }

  private async inspect(end: Beat): Promise<void> {
    const { fault } = this;
    void end.sound('audio_km');
    await this.node_men.open();
    const mother = this.figureOf('role')!;
    mother.node.active = true;
    for (const [index, place] of round.entries()) {
      mother.play('move');
      void this.playEffect('audio_zl');
      await this.goTo(end, mother.node, place);
      if (index !== LOOKS_ABOUT) continue;
      this.stopEffect('audio_zl');
      mother.play('idle');
      await end.wait(1);
    }
    this.stopEffect('audio_zl');
    mother.play(fault ? 'Anger' : 'idle');
    mother.node.scaleX = 1;
    await end.say(lines[fault?.[0] ?? 'audio_talk_11']);
    if (fault) this.gameLose();
    else this.gameWin();
  }

  private async goTo(end: Beat, mother: Node, { x, y }: Point): Promise<void> {
    stopTweens(mother);
    mother.scaleX = x < mother.x ? -1 : 1;
    await end.move(mother, Math.hypot(x - mother.x, y - mother.y) * SECONDS_PER_UNIT, { x, y });
  }
}
register({ level_progress_nmll });
