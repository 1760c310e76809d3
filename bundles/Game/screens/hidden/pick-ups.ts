/**
 * Tools that lie about in the scene, three at a time. What was taken comes back twenty seconds after the last find, where
 * nobody looks.
 */
import { G, G_Playinfo, log, property } from '#core';
import { Component, Node, type Point, register, Sprite } from '#engine';
import { GameMgr_Vomtra } from './manager.ts';
import { toolIds } from './tool-art.ts';

const MOST = 3;
const REFILL_SECONDS = 20;

interface PickUpLevel {
  level: { checkNodeIsInVisible(node: Node): boolean } | null;
}

export class ToolCtrl extends Component {
  private levelGame!: PickUpLevel;
  private points: Node[] = [];
  /** By the point at which it lies, oldest first. */
  private readonly lying = new Map<Node, Node>();
  private createNum = 0;
  private currRefreshToolTime = 0;
  private _isNeedRefresh = false;

  initOnce(levelGame: PickUpLevel): void {
    this.levelGame = levelGame;
  }

  init(points: Node[]): void {
    for (const tool of this.lying.values()) tool.destroy();
    this.lying.clear();
    this.points = points;
    this.createNum = 0;
    this._isNeedRefresh = false;
    for (const point of G.Fun.randomSelectArr(points, MOST)) this.createToolNode(point);
    this.resetCurrRefreshTime();
  }

  createToolNode(point: Node): void {
    const kind = toolIds[this.createNum++ % toolIds.length]!;
    const template = this.node.parent!.find(`lying_${kind}`)!;
    const tool = this.node.addChild(new Node(kind));
    tool.setSize(template.width, template.height);
    tool.addComponent(Sprite).frame = template.getComponent(Sprite)!.frame;
    tool.position = this.node.toLocal(point.worldPosition());
    this.lying.set(point, tool);
    log('创建道具:', kind);
  }

  /** Takes what lies there, the newest first. */
  checkClickTool(place: Point): boolean {
    const taken = [...this.lying].reverse().find(([, tool]) => tool.worldBox().contains(place));
    if (!taken) return false;
    const [point, tool] = taken;
    const picked = G_Playinfo.getData(property.freeToolNum_vomtra);
    const isFree = picked < GameMgr_Vomtra.getInstance().freeToolCount;
    void G.viewMsg.showView('get_tool_view_vomtra', { toolType: tool.name, isFree });
    G_Playinfo.changeData(property.freeToolNum_vomtra, 1);
    G_Playinfo.save(property.freeToolNum_vomtra);
    this.lying.delete(point);
    tool.destroy();
    return true;
  }

  // ---- refill

  resetCurrRefreshTime(): void {
    this.currRefreshToolTime = REFILL_SECONDS;
  }

  myUpdate(seconds: number): void {
    if (this._isNeedRefresh) return;
    this.currRefreshToolTime -= seconds;
    if (this.currRefreshToolTime > 0) return;
    this.resetCurrRefreshTime();
    this._isNeedRefresh = !this.radmonCreateTool();
  }

  mapMoveEvent(): void {
    if (this._isNeedRefresh) this._isNeedRefresh = !this.radmonCreateTool();
  }

  radmonCreateTool(): boolean {
    const missing = MOST - this.lying.size;
    if (missing <= 0) return true;
    const unseen = this.points.filter(
      point => !this.lying.has(point) && !this.levelGame.level?.checkNodeIsInVisible(point),
    );
    for (const point of G.Fun.randomSelectArr(unseen, missing)) this.createToolNode(point);
    if (unseen.length) this.resetCurrRefreshTime();
    return unseen.length > 0;
  }
}
register({ ToolCtrl });
