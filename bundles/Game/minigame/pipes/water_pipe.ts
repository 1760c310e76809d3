/**
 * The player joins pipes with strokes of a finger. Once all upper ends are joined, the water runs, and every bath has to
 * get some that was heated on its way.
 */
import { log } from '#core';
import { Animation, Graphics, Label, Node, type Point, ref, refs, register, type TouchEvent } from '#engine';
import { popIn } from '#game';
import { FingerStroke } from '../shared/finger-stroke.ts';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { Dir, groupOf, outlets } from './ends.ts';
import { type Water, watersOf } from './flow.ts';

const WATER = { width: 20, colour: '#0e85fe' };
/** From one point of a stroke to the next. */
const STEP_SECONDS = 0.005;

/** A kept stroke, from one end to another. */
interface Pipe {
  ends: [from: Dir, to: Dir];
  points: Point[];
}

export class water_pipe extends GamePage {
  top = ref(Node);
  centerRightTop = ref(Node);
  centerRightBottom = ref(Node);
  centerLeftTop = ref(Node);
  centerLeftLeft = ref(Node);
  centerLeftRight = ref(Node);
  centerCenterTop = ref(Node);
  centerCenterLeft = ref(Node);
  centerCenterRight = ref(Node);
  bottomLeft = ref(Node);
  bottomCenter = ref(Node);
  bottomRight = ref(Node);

  /** Draws the water. */
  fill = ref(Graphics);
  /** Holds one node for each stroke. */
  graphicsParent = ref(Node);
  touchMask = ref(Node);
  win = ref(Node);
  fail = ref(Node);
  bathers = refs(Animation);
  hand = ref(Node);
  /** How many pipes are still to be drawn. */
  left = ref(Label);

  /** The ends in use, each stroke's two after each other. */
  private waterPipeArr: Dir[] = [];
  private mapArr: Pipe[] = [];
  private stroke: FingerStroke | null = null;

  /** Where the water still has to go; a stroke begins where `isStart` says so. */
  private way: { point: Point; isStart: boolean }[] = [];
  private flowed = 0;

  override start(): void {
    this.node.on('touchstart', this.onTouchStart, this);
    this.node.on('touchmove', this.onTouchMove, this);
    this.node.on('touchend', this.onTouchEnd, this);
    this.node.on('touchcancel', this.onTouchCANCEL, this);
    this.countLeft();
  }

  private countLeft(): void {
    this.left.text = `还差 ${this.ends.length / 2 - this.mapArr.length} 根水管`;
  }

  // ---- drawing

  private pointOf({ location }: TouchEvent): Point {
    return this.node.parent!.toLocal(location);
  }

  onTouchStart(event: TouchEvent): void {
    const point = this.pointOf(event);
    if (this.stroke) return;
    if (!this.checkWaterPipe(point)) return this.explain(point);
    const sheet = this.graphicsParent.addChild(new Node('stroke'));
    this.stroke = new FingerStroke(sheet.addComponent(Graphics));
    this.stroke.begin(point, event.touch);
  }

  /** Whoever wants to move a pipe that lies already. */
  private explain(point: Point): void {
    if (this.endAt(point) === undefined) return;
    this.left.text = '焊好的水管拆不下来啦';
    hear('error_tap');
  }

  onTouchMove(event: TouchEvent): void {
    if (this.stroke?.isFrom(event)) this.stroke.follow(this.pointOf(event));
  }

  onTouchEnd(event: TouchEvent): void {
    if (!this.stroke?.isFrom(event)) return;
    if (this.checkWaterPipe(this.pointOf(event))) this.keepStroke(this.stroke);
    else this.discardStroke();
    this.checkIsMaxWaterCount();
  }

  onTouchCANCEL(event: TouchEvent): void {
    if (this.stroke?.isFrom(event)) this.discardStroke();
  }

  private keepStroke({ points }: FingerStroke): void {
    const [from, to] = this.waterPipeArr.slice(-2) as [Dir, Dir];
    this.mapArr.push({ ends: [from, to], points });
    this.stroke = null;
    this.hand.active = false;
    this.countLeft();
    for (const [index, water] of this.waters().entries()) {
      if (water !== 'none') showBath(this.bathers[index]!, water);
    }
    hear('pop');
  }

  /** What it began on is free again. */
  private discardStroke(): void {
    this.stroke = null;
    this.graphicsParent.children.at(-1)!.destroy();
    this.waterPipeArr.pop();
    hear('error_tap');
  }

  private endAt(point: Point): Dir | undefined {
    const place = this.node.parent!.toWorld(point);
    return this.ends.find(([, node]) => node.worldBox().contains(place))?.[0];
  }

  /** Takes the end there, if there is one and it is free. */
  checkWaterPipe(point: Point): boolean {
    const end = this.endAt(point);
    if (end === undefined || this.waterPipeArr.includes(end)) return false;
    this.waterPipeArr.push(end);
    return true;
  }

  /** Where two overlap, the first one counts. */
  private get ends(): [Dir, Node][] {
    return [
      [Dir.Top, this.top],
      [Dir.CenterLeftLeft, this.centerLeftLeft],
      [Dir.CenterLeftRight, this.centerLeftRight],
      [Dir.CenterLeftTop, this.centerLeftTop],
      [Dir.CenterCenterLeft, this.centerCenterLeft],
      [Dir.CenterCenterRight, this.centerCenterRight],
      [Dir.CenterCenterTop, this.centerCenterTop],
      [Dir.CenterRightBottom, this.centerRightBottom],
      [Dir.CenterRightTop, this.centerRightTop],
      [Dir.BottomLeft, this.bottomLeft],
      [Dir.BottomRight, this.bottomRight],
      [Dir.BottomCenter, this.bottomCenter],
    ];
  }

  // ---- the water

  checkIsMaxWaterCount(): void {
    const isFree = ([end]: [Dir, Node]) => !outlets.includes(end) && !this.waterPipeArr.includes(end);
    if (this.ends.some(isFree)) return;
    this.fillStroke(this.sortMap());
    this.checkGameWin();
  }

  sortMap(): Pipe[] {
    const group = ({ ends }: Pipe) => groupOf(ends[1]);
    return [...this.mapArr].sort((one, other) => group(one) - group(other));
  }

  /** Through each from its upper end to the lower one. */
  fillStroke(pipes: Pipe[]): void {
    Object.assign(this.fill, { lineWidth: WATER.width, strokeColor: WATER.colour });
    this.flowed = 0;
    this.way = pipes.flatMap(({ points }) => {
      const isUpwards = points[0]!.y < points.at(-1)!.y;
      return (isUpwards ? [...points].reverse() : points).map((point, index) => ({ point, isStart: !index }));
    });
    hear('water');
  }

  override update(seconds: number): void {
    if (!this.way.length) return;
    this.flowed += seconds;
    const steps = Math.floor(this.flowed / STEP_SECONDS);
    this.flowed -= steps * STEP_SECONDS;
    for (const { point, isStart } of this.way.splice(0, steps)) {
      if (isStart) this.fill.moveTo(point.x, point.y);
      else this.fill.lineTo(point.x, point.y).stroke();
    }
  }

  // ---- the verdict

  /** In the baths, from the left. */
  private waters(): Water[] {
    return watersOf(this.mapArr.map(({ ends }) => ends));
  }

  checkGameWin(): void {
    const waters = this.waters();
    this.touchMask.active = true;
    for (const [index, bather] of this.bathers.entries()) showBath(bather, waters[index]!);
    if (waters.includes('cold')) this.lose('游戏失败', '没烧热，企鹅都滑下来了');
    else if (waters.includes('none')) this.lose('失败', '没水，仙人掌都长出来了');
    else {
      log('游戏胜利');
      this.showWon(this.win);
    }
  }

  private lose(entry: string, reason: string): void {
    log(entry);
    this.fail.child('says')!.getComponent(Label)!.text = reason;
    this.showLost(this.fail);
  }

  reStart(): void {
    this.graphicsParent.destroyAllChildren();
    this.fill.clear();
    this.way = [];
    this.waterPipeArr = [];
    this.mapArr = [];
    this.countLeft();
    this.touchMask.active = false;
    this.fail.active = false;
    for (const bather of this.bathers) showBath(bather, null);
  }
}
register({ water_pipe });

/** What has come into it stands beside whoever sits there: the child of that name. */
function showBath(bather: Animation, water: Water | null): void {
  if (water) bather.play(water === 'hot' ? 'joy' : 'shiver');
  else {
    bather.stop();
    Object.assign(bather.node, { angle: 0, scaleY: 1 });
  }
  for (const guest of bather.node.parent!.child('guests')!.children) {
    const isNew = !guest.active && guest.name === water;
    guest.active = guest.name === water;
    if (isNew) void popIn(guest);
  }
}
