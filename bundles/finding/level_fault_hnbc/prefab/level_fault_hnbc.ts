/**
 * Grandmother turns eighty and comes home to an empty house: 520 guests are hiding in it. Each place that is found adds
 * its people to the counter.
 */
import {
  Animation,
  frameRefs,
  Label,
  Node,
  type Point,
  ref,
  register,
  ScrollView,
  Skeleton,
  type SpriteFrame,
  tween,
} from '#engine';
import type { SpokenLine } from '#kit';
import {
  type Beat,
  closingSeconds,
  type Drop,
  flights,
  lookAt,
  type Rule,
  scrollToFind,
  slotsIn,
  ToldLevel,
} from '#kit';
import { addRoleCfg, findItemCfg, lines, wonders } from '../lines.ts';
import { nestedImage, nestedWomen } from '../nested.ts';

const PHONE = 7;
const COMPUTER = 8;
const WOMAN = 10;
const AIR_MAN = 11;

const ALL = 520;

/** Who can be taken out, once what hides him is gone. */
const guests: { id: number; on: string; behind?: string }[] = [
  { id: 1, on: 'role_1' },
  { id: AIR_MAN, on: 'role11_Rect2' },
  { id: 2, on: 'role_2', behind: 'role2_zhuozi' },
  { id: 3, on: 'role_3', behind: 'role3_chuanglian' },
  { id: 4, on: 'role_4', behind: 'role4_diban' },
  { id: 5, on: 'role_5', behind: 'role5_men' },
  { id: 6, on: 'role_6', behind: 'role6_men' },
  { id: 12, on: 'role_12', behind: 'role12_touch' },
  { id: 9, on: 'yifuCard', behind: 'yifuTouchRect' },
];
/** What flies into the list, below "image/image/". */
const pictures: Record<number, string> = {
  1: 'role_03',
  2: 'role_02',
  3: 'role-chuanghu',
  4: 'diban-role',
  5: 'role-guizi',
  6: 'role-cesuo',
  [PHONE]: 'txl',
  [COMPUTER]: 'wj',
  9: 'ico/ico_9',
  [AIR_MAN]: 'q',
  12: 'role_05',
};

/** The first place that scrolls the list. */
const SCROLLS_FROM = 4;
const AIR_MAN_SIZE = { width: 285, height: 414 };
const REMARK_AFTER = 0.4;
const FLIGHT_SECONDS = 0.3;
/** So high her guests lift the grandmother. */
const LIFTED = 100;
/** Where the hammer strikes. */
const ON_DESK: Point = { x: -142, y: -158 };
const ON_FLOOR: Point = { x: -84, y: -445 };

type Way = { x?: number; y?: number; scaleX?: number; scaleY?: number };

export class Plorq_Level98 extends ToldLevel {
  /** All that flies into the list or is shown there. */
  images = frameRefs();
  findGridNode = ref(Node);
  ScrollView = ref(ScrollView);
  /** People found, of all. */
  lab_findNum!: Label;
  flyRoot = ref(Node);

  /** What is looked at from near. */
  itemUI = ref(Node);
  /** One inside the other: the last child is the outermost. */
  role_10 = ref(Node);
  role_11 = ref(Skeleton);
  hummerNode = ref(Node);
  chuiziAnim = ref(Animation);
  dqtRect = ref(Node);
  party = ref(Node);
  sk_oldWoman!: Skeleton;

  private people = 0;
  private women = 0;
  /** In the order of the list. */
  private readonly places: number[] = [];
  /** Covers that are gone, or on their way. */
  private readonly taken = new Set<string>();
  private allAreThere!: () => void;

  override missSounds = false;
  override reachesHidden = false;
  override keepsTapsFree = false;
  override reactions: Record<string, SpokenLine> = wonders;
  override taps: Rule[] = [
    { on: 'phoneNode', does: (phone, beat) => this.lookInto(phone, PHONE, beat) },
    { on: 'compulteNode', does: (computer, beat) => this.lookInto(computer, COMPUTER, beat) },
    ...guests.map(({ id, on, behind }) => ({
      on,
      when: () => !behind || !this.placeOf(behind),
      does: (guest: Node) => this.takeOut(guest),
      finds: id,
    })),
    {
      on: ['role5_men', 'role6_men'],
      does: door => this.takeAway(door, { x: -door.width / 2, scaleX: 0.1 }, 'men'),
    },
    { on: 'role_10', when: () => !!this.nextWoman, does: () => this.findWoman(this.nextWoman!) },
  ];
  override swipes: Rule[] = [
    { on: 'yifuTouchRect', does: clothes => this.takeAway(clothes, { y: 90 }) },
    { on: 'role12_touch', does: cloth => this.takeAway(cloth, { y: -90, scaleY: 0.1 }, 'gun') },
    { on: 'role3_chuanglian', does: curtain => this.takeAway(curtain, { x: -70, scaleX: 0.12 }, 'chuanglian') },
  ];
  override drops: Drop[] = [
    { prop: 'hummerNode', on: 'role2_zhuozi', does: desk => this.smash(desk, ON_DESK, 'mutou') },
    { prop: 'hummerNode', on: 'role4_diban', does: tiles => this.smash(tiles, ON_FLOOR, 'dimian') },
    { prop: 'dqtRect', on: 'role11_Rect', does: valve => this.inflate(valve) },
  ];

  protected override async tell(story: Beat): Promise<void> {
    this.showCount();
    await story.turn(
      new Promise<void>(resolve => {
        this.allAreThere = resolve;
      }),
    );
    this.keepWin();
    this.ending(async end => {
      this.gameWin(FLIGHT_SECONDS + closingSeconds);
      this.party.active = true;
      void end.sound('huanhu');
      this.sk_oldWoman.play('huanhu');
      const { node } = this.sk_oldWoman;
      await end.move(node, 0.4, { y: node.y + LIFTED }, { easing: 'backOut' });
      await end.say(lines.jieju);
    });
  }

  // ---- covers and tools

  /** Whoever was behind it is there, and can be found while it still leaves. */
  private takeAway(cover: Node, { x = 0, y = 0, ...shape }: Way, sound = ''): void {
    void this.playEffect(sound);
    this.taken.add(cover.name);
    for (const { on, behind } of guests) if (behind === cover.name) this.showThings(on);
    const way = { x: cover.x + x, y: cover.y + y, ...shape, opacity: 60 };
    tween(cover).to(0.35, way, { easing: 'sineIn' }).set({ active: false }).start();
  }

  override placeOf(name: string): Node | null {
    return this.taken.has(name) ? null : super.placeOf(name);
  }

  // Whoever lends a hand goes on searching meanwhile.

  private smash(cover: Node, place: Point, sound: string): void {
    const { chuiziAnim, hummerNode } = this;
    hummerNode.active = false;
    Object.assign(chuiziAnim.node, { position: place, active: true });
    this.aside(async beat => {
      await beat.play(chuiziAnim, 'hammerAnim');
      chuiziAnim.node.active = false;
      hummerNode.active = true;
      this.takeAway(cover, { y: -40, scaleY: 0.2 }, sound);
    });
  }

  private inflate(valve: Node): void {
    valve.active = this.dqtRect.active = false;
    this.aside(async beat => {
      void beat.sound('daqitong');
      await beat.play(this.role_11, 'daqi', 'daiji02');
      this.showThings('role11_Rect2');
    });
  }

  private async lookInto(device: Node, id: number, beat: Beat): Promise<void> {
    device.active = false;
    for (const other of [PHONE, COMPUTER]) this.itemUI.find(`${other}`)!.active = other === id;
    await lookAt(beat, this.itemUI);
    this.find(id, this.itemUI.find(`${id}`)!);
  }

  // ---- finds

  private takeOut(guest: Node): void {
    guest.active = false;
    if (guest.name === 'role11_Rect2') this.role_11.node.active = false;
  }

  private get nextWoman(): Node | undefined {
    return this.role_10.children[nestedWomen - this.women - 1];
  }

  private findWoman(woman: Node): void {
    this.women++;
    this.find(WOMAN, woman);
    woman.active = false;
    const { nextWoman: next } = this;
    if (!next) return;
    next.active = true;
    tween(next).set({ scaleY: 0.86 }).to(0.25, { scaleY: 1 }, { easing: 'backOut' }).start();
  }

  override find(id: number, from: Node): void {
    // All women share one place.
    if (!this.places.includes(id)) this.places.push(id);
    scrollToFind(this.ScrollView, this.places.length, SCROLLS_FROM);
    this.people += addRoleCfg[id]!;
    this.showCount();
    this.showHit(from.worldPosition());
    void this.playEffect('zhengque');
    void this.list(id, from);
    if (this.people === ALL) this.allAreThere();
    else this.remark(id);
  }

  private showCount(): void {
    this.lab_findNum.text = `${this.people}/${ALL}`;
  }

  private image(path: string): SpriteFrame {
    return this.images.find(({ name }) => name === `image/image/${path}`)!;
  }

  private async list(id: number, from: Node): Promise<void> {
    const { name } = findItemCfg[id]!;
    const slot = slotsIn(this.findGridNode)[this.places.indexOf(id)]!;
    const size = id === AIR_MAN ? AIR_MAN_SIZE : undefined;
    const picture = this.image(id === WOMAN ? nestedImage(this.women) : pictures[id]!);
    await this.whileOpen(flights.sized({ id, name, picture, from, size, slot, layer: this.flyRoot }));
    slot.show(name, this.image(`ico/ico_${id}`));
    slot.node.child('num')!.getComponent(Label)!.text = `${id === WOMAN ? this.women : addRoleCfg[id]}`;
  }

  private remark(id: number): void {
    const isInnermost = id === WOMAN && this.women === nestedWomen;
    if (id === WOMAN && this.women > 1 && !isInnermost) return;
    const { remark: text } = findItemCfg[id]!;
    this.aside(async beat => {
      await beat.wait(REMARK_AFTER);
      if (this.people === ALL) return;
      this.speak(isInnermost ? lines.daodi : { text, speaker: 'oldWoman', clip: `${id}`, pose: 'jingxia' });
    });
  }

  override isFound(id: number): boolean {
    return id === WOMAN ? !this.nextWoman : this.places.includes(id);
  }
}
register({ Plorq_Level98 });
