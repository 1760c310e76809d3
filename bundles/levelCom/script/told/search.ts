/**
 * The player searches the scene for clues, which go into the `<ClueList>`. It is over with the last one, and what is said
 * about it.
 *
 *     export const onScreen: Clues = {
 *       1: { name: '雨衣', remark: '昨晚可没下雨' },
 *       2: { name: '伤疤', after: 1 },
 *     };
 *     await story.turn(search(onScreen));
 *
 * In the scene each clue has a `<Spot>` with its number.
 */
import type { Speaker } from '#art/sound/cast';
import type { SpokenLine } from '#art/sound/lines';
import type { Remark } from '#art/sound/remarks';
import { Animation, clock, type Node, type Point, type Rect } from '#engine';
import { type Beat, circle, moveFound, type Turn } from '#game';
import { nearest } from '#game/input/nearest';
import { toastScreen } from '#game/screens/toast-screen';
import { nodeOf } from '../drops.ts';
import { Caption } from '../story/caption.ts';
import { CluesFound } from './clue-list.ts';
import { lookCloser } from './look-closer.ts';
import { readingSeconds } from './reading.ts';
import type { ToldLevel } from './told-level.ts';

export interface Clue extends Partial<Remark> {
  /** In the list. */
  name: string;
  /** Of the find; "zhengque" when left out. */
  sound?: string;
  /** Seconds from the find to the remark. */
  remarkAfter?: number;
  /** Of who remarks it; "jingxia" when left out. */
  pose?: string;
  /** What is said to a tap on it while it cannot be found yet. */
  early?: SpokenLine;
  /** Comes to light after so many finds, or after these. */
  after?: number | readonly number[];
  /** Name of a node of the scene: cannot be found before that is shown. */
  revealedBy?: string;
  /** The same for what hides it, and has to be gone. */
  behind?: string;
  /** The first tap only opens it: its node "thing_3" plays that clip. */
  opens?: string;
  /** Name of a `<CloseUp>` that shows it from near, with the sound "show". A tap on that finds it. */
  closeUp?: string;
  /** In the close-up this has to be touched, such as one name on a list. */
  lookFor?: string;
  /** Not by a mere tap: a row of the level's tables `finds` it, or the level calls `find`. It needs no spot. */
  byHand?: boolean;
  /** What the player thinks, on the `<Paper name="thought">`, while somebody else still speaks. */
  thought?: string;
}

export type Clues = Readonly<Record<number, Clue>>;

/** The remarks of one speaker, as about the things that he has on him. */
export const remarkedBy = (speaker: Speaker, clues: Clues): Clues =>
  Object.fromEntries(Object.entries(clues).map(([id, clue]) => [id, { speaker, ...clue }]));

/** What the scene does about a find. `place` is where it was seen. */
export type OnFind = (id: number, place: Node) => void;

/** Until a clue has come into the list. */
const ARRIVAL_SECONDS = 0.6;
/** The sound of a find comes first. */
const REMARK_AFTER = 0.4;
/** A thumb that taps twice means one touch, or one find. */
const SAME_TOUCH_SECONDS = 0.5;
const SAME_FIND_SECONDS = 1;

export class Search implements Turn<void, ToldLevel> {
  readonly isSearch = true;
  readonly found = new Set<number>();
  private readonly foreseen = new Set<number>();
  private readonly opened = new Set<number>();
  /** Until when a further tap on a clue belongs to the last one. */
  private readonly ignored = new Map<number, number>();
  /** The latest find. */
  last = 0;
  protected level!: ToldLevel;
  private done!: (answer: void) => void;

  constructor(
    private readonly clues: Clues,
    private readonly onFind: OnFind = () => {},
    readonly hint?: number,
  ) {}

  private get ids(): number[] {
    return Object.keys(this.clues).map(Number);
  }

  private get spots(): Node[] {
    return this.level.scene.find('clickParentRoot')?.children ?? [];
  }

  /** In this scene or, where the search leads through several, in another. */
  private spotOf(id: number): Node | null {
    const name = `clickParentRoot/${id}`;
    return this.level.scene.find(name) ?? (this.clues[id]!.byHand ? null : nodeOf(this.level.node, name));
  }

  /** So many of them end it. */
  get goal(): number {
    return this.ids.length;
  }

  protected get list(): CluesFound {
    const [list] = this.level.node.getComponentsInChildren(CluesFound);
    if (!list) throw new Error(`"${this.level.node.name}" has no <ClueList>`);
    return list;
  }

  begin(level: ToldLevel, done: (answer: void) => void): void {
    this.level = level;
    level.search = this;
    this.done = done;
    for (const spot of this.spots) {
      spot.active = Number(spot.name) in this.clues;
      spot.opacity = 0;
    }
    this.list.open(this.goal);
  }

  // ---- taps

  tap(point: Point): boolean {
    return this.touchAt(point) || this.answer(point);
  }

  /** Where spots overlap, the finger means the one that it is nearest to, of those that can be meant. */
  private clueAt(point: Point, canBeMeant: (id: number) => unknown): number | undefined {
    const spots = this.ids.map(id => ({ id, spot: this.spotOf(id) }));
    const there = spots.filter(({ id, spot }) => spot && this.level.isHit(spot, point) && canBeMeant(id));
    const meant = nearest(
      there.map(({ spot }) => spot!),
      point,
    );
    return there.find(({ spot }) => spot === meant)?.id;
  }

  protected touchAt(point: Point): boolean {
    const id = this.clueAt(point, id => this.isJustTouched(id) || this.canBeTouched(id));
    if (id === undefined) return false;
    if (this.isJustTouched(id)) return true;
    this.ignore(id, SAME_TOUCH_SECONDS);
    this.touch(id);
    return true;
  }

  private ignore(id: number, seconds: number): void {
    this.ignored.set(id, clock.uptime() + seconds * 1000);
  }

  private isJustTouched(id: number): boolean {
    return clock.uptime() < (this.ignored.get(id) ?? 0);
  }

  /** To a tap that finds nothing. */
  protected answer(point: Point): boolean {
    const early = this.clueAt(point, id => !this.found.has(id) && (this.clues[id]!.early || this.clues[id]!.byHand));
    const line = early === undefined ? undefined : this.clues[early]!.early;
    if (line) this.level.speak(line);
    else if (early !== undefined) toastScreen()?.showMoneyTip('还差一步…', point);
    else if (this.clueAt(point, id => this.found.has(id)) !== undefined)
      toastScreen()?.showMoneyTip('已经找到啦', point);
    else return false;
    return true;
  }

  private canBeTouched(id: number): boolean {
    return !this.found.has(id) && !this.clues[id]!.byHand && this.isThere(id);
  }

  private isThere(id: number): boolean {
    const { after = 0, revealedBy, behind } = this.clues[id]!;
    if (revealedBy && !nodeOf(this.level.scene, revealedBy).active) return false;
    if (behind && nodeOf(this.level.scene, behind).active) return false;
    return typeof after === 'number' ? this.found.size >= after : after.every(other => this.found.has(other));
  }

  private touch(id: number): void {
    const { closeUp, lookFor, opens } = this.clues[id]!;
    if (opens && !this.opened.has(id)) this.open(id, opens);
    else if (closeUp) lookCloser(this.level, closeUp, () => this.find(id), lookFor);
    else this.find(id);
  }

  private open(id: number, clip: string): void {
    this.opened.add(id);
    this.level.beat(beat => beat.play(nodeOf(this.level.scene, `thing_${id}`).getComponent(Animation)!, clip));
  }

  // ---- finds

  /** Only a scene lies between it and the player's touch, which may have been the last that matters. */
  foresee(id: number): void {
    this.foreseen.add(id);
    if (this.foreseen.size >= this.goal && this.isWonWith(this.foreseen)) this.level.keepWin();
  }

  /** Whoever leaves once all of them are found. */
  protected isWonWith(_found: ReadonlySet<number>): boolean {
    return this.level.wins(this);
  }

  /** `from` is where it was seen, if that is not its spot. */
  find(id: number, from = this.spotOf(id)!): void {
    if (this.found.has(id) || this.isComplete) return;
    const { level } = this;
    const { sound = 'zhengque' } = this.clues[id]!;
    const spot = this.spotOf(id);
    this.found.add(id);
    this.foresee(id);
    this.last = id;
    this.ignore(id, SAME_FIND_SECONDS);
    void level.playEffect(sound);
    level.showHit((spot ?? from).worldPosition());
    if (spot) circle(spot);
    moveFound(level.scene, id);
    void this.collect(id, from);
    this.remark(id);
    this.onFind(id, from);
    if (this.isComplete) this.done();
  }

  /** Until it has come into the list. */
  protected collect(id: number, from: Node): Promise<void> {
    const { level, clues } = this;
    return this.list.add({ id, name: clues[id]!.name, from, layer: level.node.find('topLayer') ?? level.node });
  }

  get isComplete(): boolean {
    return this.found.size >= this.goal;
  }

  private remark(id: number): void {
    const { remark: text, speaker = 'girl', pose = 'jingxia', clip = `${id}`, thought, remarkAfter } = this.clues[id]!;
    if (thought)
      nodeOf(this.level.node, 'thought')
        .getComponent(Caption)!
        .say(thought, 2 * readingSeconds(thought));
    if (!text) return;
    this.level.aside(async beat => {
      await beat.wait(remarkAfter ?? REMARK_AFTER);
      if (this.last === id) this.level.speak({ text, speaker, pose, clip });
    });
  }

  isFound(id: number): boolean {
    return this.found.has(id);
  }

  left(): Rect[] {
    const spots = this.ids.filter(id => !this.found.has(id)).map(id => this.spotOf(id));
    return spots.flatMap(spot => (spot?.isActive ? spot.worldBox() : []));
  }

  /** Until the last clue has come into the list, and all is said about it. */
  async hearOut(beat: Beat): Promise<void> {
    const { remark, clip = `${this.last}` } = this.clues[this.last] ?? {};
    await beat.linger(remark ? REMARK_AFTER + this.level.lengthOf(clip) : ARRIVAL_SECONDS);
  }

  async close(beat: Beat): Promise<void> {
    await this.hearOut(beat);
    for (const spot of this.spots) spot.active = false;
    this.list.close();
  }
}

export const search = (clues: Clues, onFind?: OnFind, hint?: number): Search => new Search(clues, onFind, hint);
