/** The three tools of the play screen: their counts, what they do, and how one gets more. */
import { G_Playinfo, property, UIView } from '#core';
import { spriteGray, spriteGrayRecover } from '#core/fun/grey';
import { Button, cloneNode, Label, type Node, random, stopTweens, tween } from '#engine';
import { SinglePress } from '#game';
import type { ZnzCtrl } from './compass.ts';
import { Config_Vomtra } from './config.ts';
import type { Brel1_LevelBase } from './level-logic.ts';
import { GameMgr_Vomtra, type OpenLevelData, type ToolId } from './manager.ts';
import type { Brel1_LevelMap } from './map-view.ts';
import type { EditFindItem } from './scene-items.ts';
import { takesShare, watchForTools } from './tool-gift.ts';

const COMPASS_OFFSET = 200;

export abstract class PlayTools extends UIView<OpenLevelData> {
  /** Buttons named by their tools. */
  node_propRoot!: Node;
  /** Seen while the magnet works. */
  node_tool_ct!: Node;
  /** Is copied to ring a thing. */
  node_tipEffect!: Node;
  node_tipRoot!: Node;

  level: Brel1_LevelBase | null = null;
  znzTargetItem: EditFindItem | null = null;

  abstract get mapCtrl(): Brel1_LevelMap;
  abstract get znzCtrl(): ZnzCtrl;
  abstract removeMsgItem(): void;

  private _forbidClick = false;
  private znzUseNum = 0;
  private propAnimTime = 0;
  private isPlayPropAnim = false;
  private readonly rings = new Map<string, Node>();

  protected get manager(): GameMgr_Vomtra {
    return GameMgr_Vomtra.getInstance();
  }

  protected get config(): Config_Vomtra {
    return Config_Vomtra.getInstance();
  }

  // ---- the buttons

  /** The first rows of the treasure table say how each is refilled. */
  protected prepareTools(): void {
    for (const [index, button] of this.node_propRoot.children.entries()) {
      const isShared = takesShare(this.config.getTreasureCfgById(index + 1)?.need_rule);
      button.find('add/share')!.active = isShared;
      button.find('add/video')!.active = !isShared;
      const press = new SinglePress();
      button.on('touchend', () => press.isNew() && void this.useProp(button.name as ToolId, isShared));
    }
  }

  private countOf(tool: string): number {
    return Number(G_Playinfo.getData(this.manager.getSaveKey(tool)));
  }

  refreshPorpState(): void {
    for (const button of this.node_propRoot.children) {
      const count = this.countOf(button.name);
      button.find('bg_number/num')!.getComponent(Label)!.text = `${count}`;
      button.child('bg_number')!.active = count > 0;
      button.child('add')!.active = count <= 0;
    }
  }

  updateToolBtnState(locked: boolean): void {
    this._forbidClick = locked;
    for (const button of this.node_propRoot.children) {
      const press = button.getComponent(Button);
      if (press) press.interactable = !locked;
      if (locked) spriteGray(button);
      else spriteGrayRecover(button);
    }
  }

  async useProp(tool: ToolId, isShared: boolean): Promise<void> {
    if (!this.level || this._forbidClick) return;
    this.removeMsgItem();
    this.stopPropBtnAnim();
    if (this.countOf(tool) <= 0) return this.refill(tool, isShared);
    this.level.leaveGuide();
    const use = { tool_dp_A: this.useBulb, tool_znz_A: this.useCompass, tool_ct_A: this.useMagnet }[tool];
    if (!(await use.call(this))) return;
    this.manager.changeTool(tool, -1);
    this.level?.updateRefeeshCout();
  }

  /** A tap on an empty tool brings one, and uses none. */
  private async refill(tool: ToolId, isShared: boolean): Promise<void> {
    if (isShared) await this.manager.share(this.manager.levelType);
    else {
      await watchForTools(this, {
        placement: '888-看视频获得道具',
        name: tool,
        reportName: 'rvVomtra_addProp',
        counter: property.get_tool_video_vomtra,
      });
    }
    this.manager.changeTool(tool, 1);
  }

  // ---- what they do; false costs nothing

  private async useBulb(): Promise<boolean> {
    const item = this.level!.findUseDPItem();
    if (!item) {
      this.tip('当前没有可以被找到的物品');
      return false;
    }
    this.level!.tipCuidMap.add(item.cuid);
    this.addTipEffet(item);
    void this.mapCtrl.moveToNode(item.node);
    return true;
  }

  private useCompass(): Promise<boolean> {
    this.znzUseNum = this.config.znzToPintNum;
    return this.toolZnzPointToNextItem();
  }

  private async useMagnet(): Promise<boolean> {
    if (!this.level!.useCTtool()) {
      this.tip('当前没有可以被吸取的东西');
      if (!this.level!.isEverythingFound) this.tip('剩下的躲在后面，先点开挡着的！');
      return false;
    }
    this.node_tool_ct.active = true;
    this.updateToolBtnState(true);
    return true;
  }

  /** The first thing that arrives ends the pull. */
  protected endMagnet(): void {
    if (!this.node_tool_ct.active) return;
    this.node_tool_ct.active = false;
    this.updateToolBtnState(false);
  }

  async toolZnzPointToNextItem(): Promise<boolean> {
    const last = this.znzTargetItem;
    this.znzTargetItem = null;
    if (last) this.removeTipEffect(last.cuid);
    const next = this.znzUseNum > 0 ? this.level?.findUseZNZItem() : null;
    if (!next) {
      if (this.znzUseNum > 0 && !this.level?.isEverythingFound) this.tip('当前没有可以被指向的物品');
      this.znzUseNum = 0;
      this.znzCtrl.reset();
      this.updateToolBtnState(false);
      return false;
    }
    this.znzUseNum--;
    this.znzTargetItem = next;
    this.updateToolBtnState(true);
    await this.mapCtrl.moveToNode(next.node, COMPASS_OFFSET, false);
    // It may have been found meanwhile.
    if (this.znzTargetItem === next) this.znzCtrl.setTargetNode(next);
    return true;
  }

  // ---- rings

  addTipEffet({ cuid, node }: EditFindItem): void {
    if (this.rings.has(cuid)) return;
    const ring = this.node_tipRoot.addChild(cloneNode(this.node_tipEffect));
    ring.active = true;
    ring.position = this.node_tipRoot.toLocal((node.children[0] ?? node).worldPosition());
    this.rings.set(cuid, ring);
  }

  removeTipEffect(cuid: string): void {
    this.rings.get(cuid)?.destroy();
    this.rings.delete(cuid);
  }

  protected removeRings(): void {
    for (const cuid of [...this.rings.keys()]) this.removeTipEffect(cuid);
  }

  // ---- a tool that wants to be seen

  protected passToWobble(seconds: number): void {
    this.propAnimTime -= seconds;
    if (this.propAnimTime > 0 || this.isPlayPropAnim) return;
    const full = this.node_propRoot.children.filter(button => this.countOf(button.name) > 0);
    const button = full[Math.floor(random() * full.length)] ?? this.node_propRoot.child('tool_dp_A')!;
    this.isPlayPropAnim = true;
    const wobble = () => tween(button).to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 }).call(wobble).start();
    wobble();
  }

  stopPropBtnAnim(): void {
    this.propAnimTime = this.config.playPropBtnTime;
    this.isPlayPropAnim = false;
    for (const button of this.node_propRoot.children) {
      stopTweens(button);
      button.scale = 1;
    }
  }
}
