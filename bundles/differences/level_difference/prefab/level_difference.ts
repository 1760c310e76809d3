/** Two versions of one picture. What differs is found on either of them, and marked on both. */
import { type DifferenceMap, type DifferenceRow, G, GameData } from '#core';
import {
  cloneNode,
  contains,
  DataAsset,
  isTap,
  Node,
  type Point,
  ref,
  register,
  Sprite,
  SpriteFrame,
  type TouchEvent,
  tween,
} from '#engine';
import {
  drawPen,
  keepCovered,
  largestScale,
  levelBase,
  levelScreen,
  PictureTouches,
  placeBundle,
  type TouchedPicture,
} from '#game';
import { compose } from './compose.ts';

/** A find is looked at for so long before it is over. */
const HOLD_SECONDS = 0.5;
const ZOOM_SECONDS = 0.3;
const BIG = 1.5;

/** A new pair costs nothing for so long: whoever has hammered on "next level" has stopped by then. */
const GRACE_SECONDS = 0.8;

/** Of a difference that the map gives as a point. */
const POINT_SIZE = 80;

type Region = DifferenceMap['layers'][1]['objects'][number];

interface CheckPoint {
  node: Node;
  /** The hand that points at it, once there was a hint. */
  tipNode: Node | null;
}

export class level_difference extends levelBase implements TouchedPicture {
  /** Takes the touches of both pictures. */
  map = ref(Node);
  /** They move together, each behind a frame. */
  drawPlaneUp = ref(Node);
  drawPlaneDown = ref(Node);
  upNode = ref(Node);
  downNode = ref(Node);
  node_shou!: Node;

  /** What is seen at once is found at once. */
  override readonly settlingSeconds = 0;
  private isNew = true;

  levelData!: DifferenceRow;
  /** Found so far. */
  couplemoneyNum = 0;
  /** What is still to be found, in the same order on both pictures. */
  drawUpPlaneCheckPoints: CheckPoint[] = [];
  drawDownPlaneCheckPoints: CheckPoint[] = [];

  /** Around what was found, on both pictures. */
  private readonly rings: Node[] = [];

  private readonly touches = new PictureTouches(this);

  override init(): void {
    this.node_shou.active = false;
    this.levelData = G.configData.get('level')[GameData.curLevelIndex - 1]!;
    this.scheduleOnce(() => {
      this.isNew = false;
    }, GRACE_SECONDS);
    void this.initView();
  }

  // ---- building

  private async initView(): Promise<void> {
    const { levelId, levelJson } = this.levelData;
    const [map, frames] = await this.whileOpen(
      Promise.all([G.res.load(`map/${levelJson}`, DataAsset, levelId), this.loadFrames()]),
    );
    const [{ pictures }, { objects }] = (map!.json as DifferenceMap).layers;
    this.showPictures(frames, pictures);
    this.drawUpPlaneCheckPoints = objects.map(object => checkPoint(this.drawPlaneUp, object));
    this.drawDownPlaneCheckPoints = objects.map(object => checkPoint(this.drawPlaneDown, object));
    this.map.on('touchstart', event => this.touches.start(event), this);
    this.map.on('touchmove', event => this.touches.move(event), this);
    this.map.on('touchend', event => this.touches.end(event), this);
    this.map.on('touchcancel', event => this.touches.end(event), this);
    this.map.on('wheel', event => this.touches.turnWheel(event), this);
  }

  /** The parts of a place, or both pictures as a whole. */
  private async loadFrames(): Promise<SpriteFrame[]> {
    const { levelId, place, texture1, texture2 } = this.levelData;
    if (place) return (await G.res.loadDir('', SpriteFrame, placeBundle(place)))!;
    const frames = await Promise.all([texture1, texture2].map(texture => G.res.load(texture, SpriteFrame, levelId)));
    return frames.map(frame => frame!);
  }

  private showPictures(frames: SpriteFrame[], states: DifferenceMap['layers'][0]['pictures']): void {
    const { place, texture1, texture2 } = this.levelData;
    if (place) {
      compose(this.upNode, frames, states![texture1]!);
      compose(this.downNode, frames, states![texture2]!);
    } else {
      this.upNode.addComponent(Sprite).frame = frames[0]!;
      this.downNode.addComponent(Sprite).frame = frames[1]!;
    }
  }

  // ---- moving and zooming: both pictures always show the same part

  moveMap(dx: number, dy: number): boolean {
    const { width, height, scale, x, y, parent } = this.drawPlaneUp;
    const size = { width: width * scale, height: height * scale };
    const place = keepCovered({ x: x + dx, y: y + dy }, size, parent!);
    this.drawPlaneUp.position = place;
    this.drawPlaneDown.position = place;
    return place.x !== x || place.y !== y;
  }

  zoomBy(change: number): void {
    this.setScale(Math.min(largestScale(1), Math.max(1, this.drawPlaneUp.scale + change)));
  }

  private setScale(scale: number): void {
    this.drawPlaneUp.scale = scale;
    this.drawPlaneDown.scale = scale;
    this.moveMap(0, 0);
  }

  override playMapScaleAnim(big: boolean): void {
    const zoom = { scale: this.drawPlaneUp.scale };
    tween(zoom)
      .to(ZOOM_SECONDS, { scale: big ? BIG : 1 }, { onUpdate: () => this.setScale(zoom.scale) })
      .start();
  }

  // ---- finding

  /** A thumb that slips as it taps may find something, but is not wrong. */
  tapMap(event: TouchEvent): void {
    const { startLocation: location } = event;
    const planes = [
      [this.drawPlaneUp, this.drawUpPlaneCheckPoints],
      [this.drawPlaneDown, this.drawDownPlaneCheckPoints],
    ] as const;
    const tapped = planes.find(([plane]) => contains(plane.parent!, location));
    if (!tapped || this.checkPoint(tapped[1], location)) return;
    if (!isTap(event) || this.isFree(location)) return;
    this.soundWrong();
    levelScreen().subTime(location);
  }

  private isFree(location: Point): boolean {
    return this.isNew || this.rings.some(ring => contains(ring, location));
  }

  /** False where nothing differs, or nothing more. */
  private checkPoint(points: CheckPoint[], location: Point): boolean {
    const index = points.findIndex(({ node }) => contains(node, location));
    if (index < 0) return false;
    const place = points[index]!.node.worldPosition();
    for (const list of this.bothLists) this.mark(list.splice(index, 1)[0]!);
    this.couplemoneyNum += 1;
    void G.audio.playEffect('correctClick', 'game');
    this.showHit(place);
    levelScreen().addProgress(place, this.couplemoneyNum);
    this.hold();
    return true;
  }

  private get bothLists(): CheckPoint[][] {
    return [this.drawUpPlaneCheckPoints, this.drawDownPlaneCheckPoints];
  }

  private mark({ node, tipNode }: CheckPoint): void {
    this.rings.push(drawPen(this.getPen(), node, this.penCriterion));
    tipNode?.destroy();
    node.destroy();
  }

  /** Taps that come meanwhile do nothing, and cost nothing. */
  private hold(): void {
    const isLast = this.couplemoneyNum >= this.levelData.levelWinPoint;
    if (isLast) this.keepWin();
    this.closeInput(this);
    this.scheduleOnce(() => {
      if (isLast) this.gameWin();
      else this.openInput(this);
    }, HOLD_SECONDS);
  }

  get delayChecking(): boolean {
    return this.isClosedBy(this);
  }

  // ---- hints

  override hasDiffTip(): boolean {
    return this.drawUpPlaneCheckPoints.some(({ tipNode }) => !tipNode);
  }

  /** A hand on each picture, where nobody could miss it. */
  override showDiffTip(): boolean {
    const index = this.drawUpPlaneCheckPoints.findIndex(({ tipNode }) => !tipNode);
    for (const list of this.bothLists) if (list[index]) this.pointAt(list[index]);
    this.playMapScaleAnim(false);
    return !this.hasDiffTip();
  }

  private pointAt(point: CheckPoint): void {
    const { x, y, parent } = point.node;
    const hand = parent!.addChild(cloneNode(this.node_shou));
    hand.setPosition(x, y);
    // From above where there is no room for it below.
    hand.scaleY = y < 0 ? -1 : 1;
    hand.active = true;
    point.tipNode = hand;
  }
}

/** One for each difference, on one of the two pictures. */
function checkPoint(plane: Node, { x, y, width, height }: Region): CheckPoint {
  const node = plane.addChild(new Node('difference'));
  node.setSize(width || POINT_SIZE, width ? height : POINT_SIZE);
  node.setPosition(x - plane.width / 2 + width / 2, plane.height / 2 - y - height / 2);
  return { node, tipNode: null };
}

register({ level_difference });
