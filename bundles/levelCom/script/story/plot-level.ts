/**
 * A picture story. In each scene its people are first put where they belong; then what is doubtful about it can be
 * tapped. The level is a table:
 *
 *     override levelCfg = {
 *       1: { plot: '公园里，他们第一次见面。', drag: ['boy', 'girl'], doubtfulPointMsg: ['他为什么一直看表？'] },
 *     };
 *
 * The child "1" of `bgRoot` is the first scene. It holds a place for each of its people, named like them, with their
 * "shadow" and their "figure"; and "clickRoot" with the doubtful points "0", "1" and so on. What is long or bent has
 * children "also", which count as the point itself.
 */
import type { SpokenLine } from '#art/sound/lines';
import { Label, Node, type Point, type Rect, ref, tween } from '#engine';
import { type Beat, circle, closingSeconds, levelBase, levelScreen } from '#game';
import { NodeDragComNew } from '../drag/drag-and-return.ts';
import { type Drop, dropped, placeIn, touch } from '../drops.ts';
import { behindBlack } from './behind-black.ts';
import { Caption } from './caption.ts';

export interface PlotScene {
  /** Stands there while people are placed. */
  plot: string;
  /** Who is offered. */
  drag: string[];
  /** What is thought of each doubtful point. */
  doubtfulPointMsg: string[];
  /** And of people and things that only look so, by the names of their nodes: whoever suspects them loses no time. */
  innocent?: Record<string, string>;
  /** Said when everybody is there, and what is heard with it. */
  line?: SpokenLine;
  sound?: string;
  /** What else people can be dropped on. These rows are tried before everybody's own place. */
  drops?: Drop[];
}

/** A remark stays as long as it takes to read it. */
const readingTime = (remark: string): number => Math.max(1.5, 0.8 + remark.length * 0.14);

const isAlso = ({ name }: Node): boolean => name === 'also';

export abstract class PlotLevel extends levelBase {
  /** By number, from 1. */
  abstract levelCfg: Record<number, PlotScene>;

  bgRoot = ref(Node);
  blackAnimNode = ref(Node);
  /** The remarks, and the plot. */
  toastLabel = ref(Caption);
  targetLabel = ref(Caption);
  doubtfulPointLabel = ref(Label);
  /** Its children are the people to be placed, each in a holder of the same name. */
  dragHandEndRoot = ref(Node);

  node_fault_bg!: Node;

  /** Stands before the count. */
  countCaption = '可疑点：';
  placeSound = 'fang';
  pointSound = 'quan';
  /** A tap that costs time sounds like it. */
  missSounds = false;
  hasMusic = true;

  sceneIndex = 1;
  dragComleteCount = 0;
  findDoubtfulPointCount = 0;
  private readonly found = new Set<Node>();

  // ---- scenes

  protected get scene(): PlotScene {
    return this.levelCfg[this.sceneIndex]!;
  }

  placeOf(name: string): Node | null {
    return this.stage.find(name);
  }

  protected get stage(): Node {
    return this.bgRoot.child(`${this.sceneIndex}`)!;
  }

  private get tray(): Node {
    return this.dragHandEndRoot.parent!;
  }

  private get tokens(): NodeDragComNew[] {
    return this.dragHandEndRoot.children.map(holder => holder.child(holder.name)!.getComponent(NodeDragComNew)!);
  }

  private get points(): Node[] {
    return this.stage.child('clickRoot')!.children;
  }

  override initOne(): void {
    for (const token of this.tokens) token.init(() => true, this);
    for (const scene of this.bgRoot.children) {
      for (const point of scene.child('clickRoot')?.children ?? []) {
        for (const place of [point, ...point.children.filter(isAlso)]) this.initClick(place);
      }
    }
  }

  override init(): void {
    this.initMap(this.node_fault_bg, this.missSounds);
    if (this.hasMusic) this.playBGM();
    this.sceneIndex = 1;
    this.openScene();
  }

  private openScene(): void {
    this.setLevelStep(this.sceneIndex);
    this.dragComleteCount = 0;
    this.findDoubtfulPointCount = 0;
    this.hush();
    this.toastLabel.hide();
    levelScreen().forgetTouches();
    this.resetMap(this.node_fault_bg);
    for (const scene of this.bgRoot.children) scene.active = scene === this.stage;
    this.hideTalk();
    for (const point of this.points) point.opacity = 0;
    for (const token of this.tokens) token.reset();
    for (const holder of this.dragHandEndRoot.children) holder.active = this.scene.drag.includes(holder.name);
    this.placePeople(true);
    this.targetLabel.say(this.scene.plot);
  }

  /** Else what is doubtful can be found. */
  private placePeople(on: boolean): void {
    this.tray.active = on;
    this.doubtfulPointLabel.node.active = !on;
    this.stage.child('clickRoot')!.active = !on;
  }

  // ---- people

  /** Somebody was let go. */
  dragPropEnd(token: Node): void {
    const { drops = [], drag } = this.scene;
    if (this.isWithAnother(token) || !(dropped(drops, token, this) || this.placeAtHome(token))) {
      return this.refuse(token);
    }
    token.active = false;
    this.dragComleteCount++;
    void this.playEffect(this.placeSound);
    this.showHit(token.worldPosition());
    if (this.dragComleteCount === drag.length) this.allPlaced();
  }

  /** Not for a mere tap in the tray. */
  private refuse(token: Node): void {
    const place = placeIn(this.bgRoot.parent!, token);
    if (place) this.showMiss(place);
  }

  /** Where people stand close, several shadows are touched at once: the nearest one is meant. */
  private isWithAnother(token: Node): boolean {
    const { x } = token.worldPosition();
    const distance = (place: Node) => Math.abs(place.worldPosition().x - x);
    const [nearest] = this.stage.children
      .filter(place => place.child('shadow')?.active && touch(token, place))
      .sort((a, b) => distance(a) - distance(b));
    return !!nearest && !this.homesOf(token).includes(nearest.name);
  }

  private homesOf({ name }: Node): string[] {
    const others = this.scene.drops?.filter(({ prop }) => prop === name) ?? [];
    return [name, ...others.flatMap(({ on }) => on)];
  }

  private placeAtHome(token: Node): boolean {
    const place = this.stage.child(token.name);
    if (!place || !touch(token, place)) return false;
    this.reveal(place);
    return true;
  }

  /** The person takes the place of the shadow. */
  protected reveal(place: Node): void {
    const figure = place.child('figure')!;
    figure.active = true;
    tween(figure).set({ scaleX: 1.1, scaleY: 0.86 }).to(0.35, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }).start();
    place.child('shadow')!.active = false;
  }

  private allPlaced(): void {
    this.targetLabel.hide();
    this.placePeople(false);
    this.showCount();
    const { line, sound = '' } = this.scene;
    if (line) this.speak(line);
    void this.playEffect(sound);
  }

  // ---- doubtful points

  private showCount(): void {
    const { doubtfulPointMsg } = this.scene;
    this.doubtfulPointLabel.text = `${this.countCaption}${this.findDoubtfulPointCount}/${doubtfulPointMsg.length}`;
  }

  override normalClick(touched: Node, _place: Point): boolean {
    const point = isAlso(touched) ? touched.parent! : touched;
    if (this.found.has(point)) this.remark(this.remarkOn(point));
    else this.addFindCount(point);
    return true;
  }

  /** Whoever doubts before everybody is there loses no time. */
  override errClick(place: Point): void {
    const thought = this.tray.active ? '先把人都放进画面！' : this.innocentAt(place);
    if (thought) {
      this.showMiss(place);
      return this.remark(thought);
    }
    super.errClick(place);
  }

  private innocentAt(place: Point): string | undefined {
    const { innocent = {} } = this.scene;
    const suspect = this.stage.children.find(thing => thing.name in innocent && thing.worldBox().contains(place));
    return suspect && innocent[suspect.name];
  }

  private remarkOn({ name }: Node): string {
    return this.scene.doubtfulPointMsg[Number(name)]!;
  }

  private remark(text: string): void {
    this.toastLabel.say(text, readingTime(text));
  }

  protected override keepFree(): Rect[] {
    const open = this.points.filter(point => point.isActive && !this.found.has(point));
    return [...super.keepFree(), ...open.map(point => point.worldBox())];
  }

  addFindCount(point: Node): void {
    const id = Number(point.name);
    this.found.add(point);
    circle(point);
    this.showHit(point.worldPosition());
    void this.playEffect(this.pointSound);
    this.findDoubtfulPointCount++;
    this.showCount();
    this.remark(this.remarkOn(point));
    if (this.findDoubtfulPointCount === this.scene.doubtfulPointMsg.length) this.endScene(id);
  }

  /** What still happens after the last point and its remark, before the story goes on. */
  protected async lastWord(_id: number, _beat: Beat): Promise<void> {}

  private endScene(id: number): void {
    if (this.levelCfg[this.sceneIndex + 1]) this.beat(beat => this.goOn(id, beat));
    else {
      this.keepWin();
      this.ending(beat => this.finish(id, beat));
    }
  }

  private async goOn(id: number, beat: Beat): Promise<void> {
    await this.closeScene(id, beat);
    this.stopAllEffect();
    await behindBlack(beat, this.blackAnimNode, () => this.nextScene(), { seconds: [0, 0.5, 0.6] });
  }

  private async finish(id: number, beat: Beat): Promise<void> {
    await this.closeScene(id, beat);
    this.gameWin(closingSeconds);
  }

  private async closeScene(id: number, beat: Beat): Promise<void> {
    await beat.wait(readingTime(this.scene.doubtfulPointMsg[id]!));
    // Their ticks would stand in the faces of those who come now.
    this.stage.child('clickRoot')!.active = false;
    this.doubtfulPointLabel.node.active = false;
    await this.lastWord(id, beat);
  }

  private nextScene(): void {
    this.sceneIndex++;
    this.openScene();
  }
}
