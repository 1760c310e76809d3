/**
 * A level that is told, from its first line to its end: people talk, scenes change, and the player has one turn after the
 * other. What holds in all of these are its tables.
 *
 *     protected override async tell(story: Beat): Promise<void> {
 *       await story.say(lines.sunny);
 *       if ((await story.turn(choose(this.whereTo))) === 'home') return this.stayAtHome();
 *       await this.changeScene(story, 'beach');
 *       await story.turn(search(onBeach));
 *       this.ending(async end => { … });
 *     }
 *
 * docs/telling-a-story.md lists the turns.
 */
import type { SpokenLine } from '#art/sound/lines';
import type { Node, Point, Rect } from '#engine';
import { type Beat, isCovered, levelBase, levelScreen } from '#game';
import { toastScreen } from '#game/screens/toast-screen';
import { LiftedDrag } from '../drag/lifted-drag.ts';
import { NodeDragComNew1 } from '../drag/tray-drag.ts';
import {
  type Drop,
  dropped,
  findingPlaces,
  hasServed,
  nodeOf,
  openPlaces,
  placeIn,
  type Rule,
  type Swipe,
  tapped,
  tappedOn,
} from '../drops.ts';
import { PolygonCollider } from '../polygon-collider.ts';
import { behindBlack, type SceneChange } from '../story/behind-black.ts';
import { Caption } from '../story/caption.ts';
import { TouchComponent } from '../touch-component.ts';
import { NotesFound } from './notes.ts';
import { Pull } from './pull.ts';
import { reveal } from './reveal.ts';
import type { Search } from './search.ts';

export abstract class ToldLevel extends levelBase {
  taps: Rule[] = [];
  drops: Drop[] = [];
  /** What is pulled aside. */
  swipes: Swipe[] = [];
  /** What is said when the prop of that name is let go where it is no use, or only tapped where it lies in the scene. */
  misfits: Record<string, SpokenLine> = {};
  /** A tap on the bare picture sounds wrong. What it costs is told by the level's row. */
  missSounds = true;

  /** A thing can be used on a place that is not shown, as a match where no fire burns yet. */
  reachesHidden = true;

  /** False where there is more to tap than room for words. */
  keepsTapsFree = true;

  node_fault_bg!: Node;

  /** The latest. */
  search: Search | null = null;

  /** The whole story is one beat: input is open only when it is the player's turn. Left out, the tables alone decide. */
  protected async tell(_story: Beat): Promise<void> {}

  /** Silence is music too: a story plays only what was chosen for it. */
  override initOne(): void {
    if (this.isSetToMusic) this.playBGM();
    for (const drag of this.node.getComponentsInChildren(LiftedDrag)) drag.init(() => this.canLift(drag.node), this);
    for (const name of new Set(this.swipes.flatMap(({ on }) => on))) {
      const pull = nodeOf(this.node, name).addComponent(Pull);
      pull.level = this;
      pull.init();
    }
  }

  /** False for a thing that has done its work, and stays where it is. */
  protected canLift(_prop: Node): boolean {
    return true;
  }

  override init(): void {
    super.init();
    this.initMap(this.node_fault_bg, this.missSounds);
    this.hideTalk();
    for (const { node } of this.node.getComponentsInChildren(TouchComponent)) {
      node.touchArea = place => node.localBox().contains(place) && !this.isBehindThings(node, node.toWorld(place));
    }
    if (this.scenes) this.enter(this.scenes.children[0]!.name);
    this.beat(story => this.tell(story));
  }

  /** What the player is to reach now stands on the banner. */
  protected setGoal(text: string): void {
    levelScreen().froceRefreshTip(text);
  }

  // ---- scenes

  /** Where there are several, they are its children. */
  private get scenes(): Node | null {
    return this.node.find('bgRoot');
  }

  /** The one that is shown. */
  get scene(): Node {
    return this.scenes?.children.find(({ active }) => active) ?? this.node_fault_bg;
  }

  /** Through black: see `SceneChange` for words on it, and other times. */
  protected async changeScene(story: Beat, name: string, change: SceneChange = {}): Promise<void> {
    if (!change.keepsSounds) this.stopAllEffect();
    await behindBlack(story, nodeOf(this.node, 'blackAnimNode'), () => this.enter(name), change);
  }

  /** At once. */
  protected enter(name: string): void {
    if (!this.scenes?.child(name)) throw new Error(`"${this.node.name}" has no scene "${name}"`);
    for (const scene of this.scenes.children) scene.active = scene.name === name;
    this.node_fault_bg.appearAnew();
    this.breakOffTalks();
    this.hush();
    this.hideTalk();
    this.resetMap(this.node_fault_bg);
  }

  placeOf(name: string): Node | null {
    const place = this.scene.find(name);
    if (place) return place.isActive || this.reachesHidden ? place : null;
    const other = nodeOf(this.node, name);
    return this.scenes && other.isBelow(this.scenes) ? null : other;
  }

  /** What has an outline of its own is touched within that. */
  override isHit(node: Node, point: Point): boolean {
    const outline = node.getComponent(PolygonCollider);
    return outline ? node.isActive && outline.contains(point) : super.isHit(node, point);
  }

  /** Each scene can have things of the same names. */
  protected override get answering(): Node[] {
    return Object.keys(this.reactions).flatMap(name => this.placeOf(name) ?? []);
  }

  /** Things of this scene come into sight. */
  protected showThings(...names: string[]): void {
    for (const name of names) nodeOf(this.scene, name).active = true;
  }

  /** The same little by little. */
  protected async fadeIn(beat: Beat, seconds: number, ...names: string[]): Promise<void> {
    const things = names.map(name => nodeOf(this.scene, name));
    for (const thing of things) Object.assign(thing, { active: true, opacity: 0 });
    await Promise.all(things.map(thing => beat.move(thing, seconds, { opacity: 255 })));
  }

  /** Who or what was an outline is there: it was put in its place. */
  reveal(place: Node): void {
    reveal(place);
  }

  // ---- touches: whose turn it is has them first, then the tables

  override errClick(point: Point): void {
    if (this.turns.present?.tap?.(point) || this.tapThing(point) || this.react(point)) return;
    const { present } = this.turns;
    if (!present?.miss || present.miss(point) === false) this.miss(point);
  }

  private get isCrowded(): boolean {
    return !!this.turns.present?.isCrowded;
  }

  /** What is dragged or swiped there is not reached through a thing that can be tapped. */
  private isBehindThings(tool: Node, point: Point): boolean {
    return this.isCrowded && isCovered(tool, openPlaces(this.taps, this), point);
  }

  /** In a crowd also what only has an answer. */
  private tapThing(point: Point): boolean {
    if (!this.isCrowded) return tapped(this.taps, point, this);
    const front = this.frontAt(point);
    return !!front && tappedOn(this.taps, front, point, this);
  }

  protected frontAt(point: Point): Node | undefined {
    return this.meantBy(point, [...openPlaces(this.taps, this), ...this.answering]);
  }

  /** Somebody wants to carry off what a tap takes, or what nobody takes. */
  override dragInVain(point: Point): void {
    const front = this.frontAt(point);
    if (!front) return;
    if (findingPlaces(this.taps, this).includes(front)) toastScreen()?.showMoneyTip('点一下就行', point);
    else if (this.answering.includes(front)) this.react(point);
  }

  /** A tap that meant nothing to anybody. */
  protected miss(point: Point): void {
    super.errClick(point);
  }

  /** A prop was let go. One out of a tray is back there at once when it is of use, or else glides back. */
  dragPropEnd(prop: Node): void {
    const drag = prop.getComponent(LiftedDrag)!;
    if (drag.wasShutOut) return this.askToWait(drag.takenAt);
    if (drag.isWhereItWas) return this.tapProp(prop);
    const isOfUse = this.turns.present?.drop?.(prop) || dropped(this.drops, prop, this);
    if (!isOfUse) this.refuse(prop);
    else if (drag instanceof NodeDragComNew1) drag.isTrigger = true;
  }

  /** It was still held when something else began. */
  private askToWait(place: Point | null): void {
    if (place && !this.isEnding) toastScreen()?.showMoneyTip('等等，一样一样来！', place);
  }

  /** It was only tapped, or put back: like any other thing it can have a row, or an answer. */
  protected tapProp(prop: Node): void {
    if (tappedOn(this.taps, prop, prop.worldPosition(), this)) return;
    // What is in a tray shows by itself where it is to be dragged.
    const isInTray = prop.getComponent(LiftedDrag) instanceof NodeDragComNew1;
    const answer = this.reactions[prop.name] ?? (isInTray ? undefined : this.adviceOn(prop));
    if (answer) this.speakAbout(prop, answer);
  }

  protected refuse(prop: Node): void {
    const place = placeIn(this.node_fault_bg.parent!, prop);
    if (!place) return;
    this.showMiss(place);
    const answer = this.adviceOn(prop);
    if (answer) this.speak(answer);
    else this.turns.present?.refuse?.(prop);
  }

  private adviceOn(prop: Node): SpokenLine | undefined {
    return hasServed(this.drops, prop, this) ? undefined : this.misfits[prop.name];
  }

  /** What lies in the picture to be dragged. */
  private get loose(): Node[] {
    const drags = this.node_fault_bg.getComponentsInChildren(LiftedDrag);
    return drags.map(({ node }) => node).filter(node => node.isActive && this.canLift(node));
  }

  /** What the player may touch next is not covered by words, nor are other words. In an ending there is nothing to touch any more. */
  protected override keepFree(): Rect[] {
    const things =
      this.keepsTapsFree && !this.isCrowded && !this.isEnding ? [...openPlaces(this.taps, this), ...this.loose] : [];
    const buttons = this.node.getComponentsInChildren(NotesFound).map(({ button }) => button);
    const papers = this.node.getComponentsInChildren(Caption).flatMap(({ node }) => (node.isActive ? node : []));
    const boxes = [...things, ...buttons, ...papers].flatMap(node => node?.worldBox() ?? []);
    return [...super.keepFree(), ...(this.turns.present?.left?.() ?? []), ...boxes];
  }

  override isFound(id: number): boolean {
    return this.turns.present?.isFound?.(id) ?? false;
  }

  foresee(clue: number): void {
    this.search?.foresee(clue);
  }

  /** What the tables have found; a search takes it. */
  find(clue: number, place: Node): void {
    this.search!.find(clue, place);
  }

  /** The turn `faults` looks after them. */
  override checkOver(): void {}

  // ---- time

  override update(seconds: number): void {
    if (!this.isInputClosed && !this.getLevelGameIsPause()) this.turns.present?.pass?.(seconds);
  }
}
