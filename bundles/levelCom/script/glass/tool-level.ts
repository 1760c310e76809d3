/**
 * A scene with two tools lying in it: a camera, whose view shows what the eye does not see, and a magnifying glass, which
 * makes plain what the eye can find as well. Once picked up they are switched in the tool bar. A level tells its remarks,
 * which finds need the camera, and what a tap does with `pickUpAt`, `findOnPicture` and `findInCamera`.
 */

import type { SpokenLine } from '#art/sound/lines';
import { Label, Node, type Point, ref, type Skeleton, stopTweens, type TouchEvent, tween } from '#engine';
import { type Beat, circle, Tap } from '#game';
import { readingSeconds } from '../told/reading.ts';
import { GlassLevel } from './glass-level.ts';
import { spotAt } from './spots.ts';

const NO_TOOL = -1;
const CAMERA = 0;
const GLASS = 1;

const FLY_SECONDS = 0.3;
const TIP_SECONDS = 2.5;
/** The sound of a find comes first. */
const SPEAKS_AFTER = 0.3;
/** Said to a tap on what only the camera shows: without one, and with one in the bar. */
const HEARS_SOMETHING = '这儿好像有动静…';
const USE_CAMERA = `${HEARS_SOMETHING}拿相机拍拍？`;
/** Said through the camera, to a tap on what needs none. */
const USE_EYES = '放下相机，亲眼瞧瞧！';
/** To whoever needs no telling how a tool is used. */
const IN_HAND = '好家伙，到处照照！';
/** Names bubble and figure. */
const HERO = 'hero';

export abstract class ToolLevel extends GlassLevel {
  /** The tools as they lie in the scene. */
  camearNode = ref(Node);
  magnifyingGlass = ref(Node);
  /** The tool bar: a slot for each tool, with the tool's picture "sp" and the light "selectBg". */
  findGridNode = ref(Node);
  /** Puts the tool away. */
  backBtn = ref(Node);

  cameraView = ref(Node);
  cameraClickRoot = ref(Node);
  /** The picture that the player moves and zooms. */
  box_click = ref(Node);
  /** The camera in the scene, seen through the glass. */
  cameraTwin = ref(Node);

  findCoutLbl = ref(Label);

  sk_hero!: Skeleton;

  abstract kaitou: SpokenLine;
  /** What the hero says about each find. */
  abstract toastMsg: Record<number, SpokenLine>;
  abstract needFindCount: number;
  /** Found in the camera view only. */
  abstract needCamearCheckId: readonly number[];
  abstract findSound: string;
  /** What the hero says as they pick up the camera, and the magnifying glass. */
  toolMsg = ['点下面的相机，拍拍看！', '点下面的放大镜，照照看！'];

  findCount = 0;
  /** The tools picked up. */
  findIdMap: Record<number, true> = {};
  currSelectId = NO_TOOL;

  // ---- the start

  override initOne(): void {
    for (const [tool, slot] of this.findGridNode.children.entries()) {
      slot.on('touchend', () => this.tapSlot(tool));
      slot.on('touchmove', (finger: TouchEvent) => this.findIdMap[tool] && this.draw(tool, finger));
    }
    for (const [tool, lying] of this.lying.entries()) {
      this.initClick(lying);
      lying.on('touchmove', (finger: TouchEvent) => this.draw(tool, finger));
    }
    this.backBtn.on('touchend', () => this.refreshSelectItem(NO_TOOL));
    this.glass.init();
    this.steerFromPicture();
    this.pinchThroughGlass();
  }

  override init(): void {
    this.refreshSelectItem(NO_TOOL);
    this.showCount();
    this.remark(this.kaitou);
  }

  // ---- tools

  private get lying(): Node[] {
    return [this.camearNode, this.magnifyingGlass];
  }

  /** Whoever draws a tool off the floor or out of the bar works with it at once. */
  private draw(tool: number, finger: TouchEvent): void {
    finger.stop();
    if (!this.findIdMap[tool]) {
      this.addFindItem(tool, this.lying[tool]!);
      this.showTipMsg(IN_HAND);
    }
    if (this.currSelectId !== tool) this.refreshSelectItem(tool);
    if (tool === GLASS && !this.glass.isMouseDown) this.glass.takeOver(finger, this.magnifyingGlassMask);
  }

  /** To whoever taps beside the glass it comes. */
  protected bringGlass(point: Point): boolean {
    if (this.currSelectId !== GLASS) return false;
    this.glass.glideTo(point, this.magnifyingGlassMask);
    return true;
  }

  private tapSlot(tool: number): void {
    if (this.findIdMap[tool]) this.refreshSelectItem(tool);
  }

  /** Takes a tool in hand; -1 is none. */
  refreshSelectItem(tool: number): void {
    this.currSelectId = tool;
    for (const [index, slot] of this.findGridNode.children.entries()) {
      slot.child('selectBg')!.active = index === tool;
    }
    this.backBtn.active = tool !== NO_TOOL;
    this.cameraView.active = tool === CAMERA;
    this.magnifyingGlassView.active = tool === GLASS;
    if (tool === GLASS) this.glass.reset();
    // A hint may be showing a place.
    if (tool === CAMERA) stopTweens(this.box_click);
  }

  /** The latest: a double tap there does not mean the floor. */
  private pickUp: Tap | null = null;

  protected pickUpAt(point: Point): boolean {
    const tool = this.lying.findIndex((node, id) => !this.findIdMap[id] && node.worldBox().contains(point));
    if (tool < 0) return false;
    this.pickUp = new Tap(point);
    this.addFindItem(tool, this.lying[tool]!);
    return true;
  }

  /** The tool flies from the scene into the bar; that is no find. */
  addFindItem(tool: number, from: Node): void {
    this.findIdMap[tool] = true;
    from.active = false;
    const picture = this.findGridNode.children[tool]!.child('sp')!;
    picture.active = true;
    picture.position = picture.parent!.toLocal(from.worldPosition());
    tween(picture).to(FLY_SECONDS, { x: 0, y: 0 }).start();
    if (tool === CAMERA) this.cameraTwin.active = false;
    this.showTipMsg(this.toolMsg[tool]!);
  }

  // ---- finds

  private readonly found = new Set<number>();

  override isFound(id: number): boolean {
    return this.found.has(id);
  }

  /** What is not there yet. */
  protected canFind(_id: number): boolean {
    return true;
  }

  protected findOnPicture(point: Point): boolean {
    if (this.currSelectId !== NO_TOOL) return false;
    return this.findAmong(this.normalBgClickRoot, point) || this.wonder(point);
  }

  override errClick(point: Point): void {
    if (this.pickUp?.isRepeatedAt(point)) return;
    const isAnswered = this.currSelectId === GLASS ? this.bringGlass(point) : this.wonder(point);
    if (!isAnswered) super.errClick(point);
  }

  /** What has an answer, or is right, but not with what is in hand: that costs nothing. */
  protected wonder(point: Point): boolean {
    if (this.react(point)) return true;
    const hasCamera = this.currSelectId === CAMERA;
    const others = hasCamera ? this.normalBgClickRoot : this.cameraClickRoot;
    if (!spotAt(others, point, id => this.canFind(id))) return false;
    this.showMiss(point);
    if (hasCamera) this.showTipMsg(USE_EYES);
    else this.showTipMsg(this.findIdMap[CAMERA] ? USE_CAMERA : HEARS_SOMETHING);
    return true;
  }

  protected findInCamera(point: Point): boolean {
    if (this.currSelectId !== CAMERA) return false;
    return this.findAmong(this.cameraClickRoot, point) || this.wonder(point);
  }

  protected override findUnderGlass(point: Point): boolean {
    return this.findAmong(this.magnifyingGlassBgClickRoot, point);
  }

  private findAmong(root: Node, point: Point): boolean {
    const needsCamera = (id: number) => root !== this.cameraClickRoot && this.needCamearCheckId.includes(id);
    const spot = spotAt(root, point, id => !needsCamera(id) && this.canFind(id));
    if (!spot) return false;
    const id = Number(spot.name);
    this.found.add(id);
    if (root === this.cameraClickRoot) circle(spot);
    else this.circleTwins(id);
    this.showHit(spot.worldPosition());
    void this.playEffect(this.findSound);
    this.onFind(id);
    this.addFindCount();
    return true;
  }

  /** What the scene does about it. */
  protected onFind(id: number): void {
    this.moveTwins(id);
    this.scheduleOnce(() => this.remark(this.toastMsg[id]!), SPEAKS_AFTER);
  }

  addFindCount(): void {
    this.findCount++;
    this.showCount();
    if (this.findCount !== this.needFindCount) return;
    this.keepWin();
    this.endSearch();
    this.allFound();
  }

  /** Until the remark about the last find is over. */
  protected async hearOut(end: Beat): Promise<void> {
    const { clip, text } = this.toastMsg[[...this.found].at(-1)!]!;
    await end.linger(SPEAKS_AFTER + Math.max(this.lengthOf(clip), readingSeconds(text)));
    this.hush();
  }

  protected allFound(): void {
    this.gameWin();
  }

  private showCount(): void {
    this.findCoutLbl.text = `${this.findCount}/${this.needFindCount}`;
  }

  // ---- what the hero says

  /** With a voice. */
  protected remark(line: SpokenLine): void {
    this.speak({ pose: 'jingxia', ...line, who: HERO });
  }

  /** Without one. */
  showTipMsg(text: string): void {
    this.showTalkMsg(HERO, text, TIP_SECONDS);
  }
}
