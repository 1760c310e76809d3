/**
 * The find-the-fault flow. Each child of a group whose name holds "fault_3" is a place of fault 3; finding one of them
 * finds the fault. A pen circles it, its picture takes the next slot of the strip, and the last slot wins the level.
 */
import { G, type HintRow } from '#core';
import type { Node } from '#engine';
import { levelFault } from '../input/level-fault.ts';
import { levelMap } from '../input/level-map.ts';
import { LevelHooks } from './level-hooks.ts';
import { levelScreen, type SlotResult } from './level-screen.ts';
import { drawPen } from './pen-mark.ts';

export abstract class LevelFaults extends LevelHooks {
  /** A pen mark whose sides are shorter is drawn as a square. */
  penCriterion = 130;

  /** Where the pictures for the slots lie in the level's bundle: fault 3 has "image/fault/3". */
  faultPath = 'image/fault/';

  /** The places of each fault, by its id. */
  fault_obj: Record<number, levelFault[]> = {};
  pen_obj: Record<number, Node> = {};

  /** Hint marks on the map by fault id, or by hint id. */
  readonly tipFaultMap = new Map<number, Node>();

  /** Where the marks are: they move and grow with the map. */
  tipEffectParent: Node | null = null;

  /** Hints still to be given, from the table `levelTipCfg`. */
  tipMsgArray: HintRow[] = [];

  /** An own version that does not call this one leaves the level without the hints of its table. */
  override init(): void {
    this.tipMsgArray = [...(G.configData.get('levelTipCfg')[this.getLevelId()] ?? [])];
  }

  // ---- groups of faults

  /** Every child of the node is a fault from now on, in place of those before. `count` sets the slots by hand. */
  initFaultGroup(parent: Node | null, count?: number): void {
    this.pen_obj = {};
    this.fault_obj = {};
    const found = this.armFaults(parent, count);
    levelScreen().initFault(count ?? found);
  }

  /** The same, on top of the faults that there are. */
  addFaultGroup(parent: Node | null, count?: number): void {
    const found = this.armFaults(parent, count);
    levelScreen().addFault(count ?? found);
  }

  addFault(node: Node): void {
    if (this.armFault(node)) levelScreen().addFault(1);
  }

  /** Tells how many faults are new. */
  private armFaults(parent: Node | null, count?: number): number {
    if (!parent || count === 0) return 0;
    return parent.children.filter(child => this.armFault(child)).length;
  }

  private armFault(node: Node): boolean {
    const id = this.getFaultId(node.name);
    const isNew = !this.fault_obj[id];
    const fault = node.getComponent(levelFault) ?? node.addComponent(levelFault);
    fault.bindLevel(this);
    this.fault_obj[id] ??= [];
    this.fault_obj[id].push(fault);
    return isNew;
  }

  /** 3 for "fault_3", "fault_3_left" and "node_fault_3". */
  getFaultId(name: string): number {
    const id = /fault_(\d+)/.exec(name)?.[1];
    if (!id) throw new Error(`"${name}" is no name for a fault: it lacks "fault_" with a number`);
    return Number(id);
  }

  /** Finds the fault without a touch; `skipCheck` leaves out the level's own condition. */
  triggerFaultClick(node: Node, skipCheck = false): void {
    node.getComponent(levelFault)?.triggerFaultClick(skipCheck);
  }

  // ---- hooks

  /** Whether a tap on the fault counts yet. */
  checkFaultClick(_name: string): boolean {
    return true;
  }

  checkPen(): boolean {
    return true;
  }

  /** The fault's slot is filled. */
  faultFinish(_name: string): void {}

  /** After each fault: wins the level when every slot is taken. */
  checkOver(): void {
    if (levelScreen().checkOver()) this.gameWin();
  }

  // ---- a find, step by step, as `levelFault` reports it

  faultClick(node: Node, then: (slot: SlotResult) => void): void {
    const id = this.getFaultId(node.name);
    if (this.checkPen()) this.pen_obj[id] = drawPen(this.getPen(), node, this.penCriterion);
    for (const fault of this.fault_obj[id] ?? []) fault.node.active = false;
    this.removeTip(id);
    this.showHit(node.worldPosition());
    levelScreen().faultClick(node, this.faultPath + id, slot => this.isValid && then(slot));
  }

  setBottomFaultNode(name: string, slot: SlotResult): void {
    const id = this.getFaultId(name);
    levelScreen().setBottomFaultNode(id, slot, this.faultPath + id);
  }

  faultMoveEnd(name: string): void {
    this.faultFinish(name);
    this.checkOver();
  }

  getPen(): Node {
    return levelScreen().getPen();
  }

  // ---- hints

  getTipEffect(): Node {
    return levelScreen().getTipEffect();
  }

  getFaultTipCout(): number {
    return this.tipFaultMap.size;
  }

  /** Marks the first fault that is neither found nor marked, and brings it into view. */
  async showNoFindFaultTip(): Promise<void> {
    const next = Object.entries(this.fault_obj)
      .filter(([id]) => !this.tipFaultMap.has(Number(id)))
      .flatMap(([id, faults]) => faults.map(fault => ({ id: Number(id), fault })))
      .find(({ fault }) => fault.flag === 1 && fault.node.active);
    if (next) await this.markAndShow(next.id, next.fault.node);
  }

  /** The first hint still to be given. */
  getCurrTipMsg(): string {
    return this.tipMsgArray[0]?.msg ?? '';
  }
  getCurrTipId(): number {
    return Number(this.tipMsgArray[0]?.id ?? -1);
  }
  getCurrQuanMsg(): string {
    return this.tipMsgArray[0]?.quanMsg ?? '';
  }

  /** The node that a hint without words points at. */
  getFindTipNode(_hintId: number): Node | null {
    return null;
  }

  async showFindItemTip(hintId: number, text: string): Promise<void> {
    const node = this.getFindTipNode(hintId);
    if (!node) return;
    await this.markAndShow(hintId, node, text);
    this.mapNode?.getComponent(levelMap)?.resetOriginPos();
  }

  private async markAndShow(id: number, node: Node, text?: string): Promise<void> {
    const mark = this.tipFaultMap.get(id) ?? this.addMark(id, node);
    const label = mark.child('msg');
    if (text !== undefined && label) this.setLabel(label, text);
    await this.whileOpen(Promise.resolve(this.mapNode?.getComponent(levelMap)?.moveToNode(node)));
    mark.active = true;
  }

  private addMark(id: number, node: Node): Node {
    const parent = this.tipEffectParent ?? this.node;
    const mark = parent.addChild(this.getTipEffect());
    mark.position = parent.toLocal(node.worldPosition());
    this.tipFaultMap.set(id, mark);
    return mark;
  }

  /** The hint is of no more use. The last one of the table stays. */
  removeTip(id: number): void {
    this.removeTipEffect(id);
    const row = this.tipMsgArray.findIndex(row => Number(row.id) === id);
    if (row >= 0 && this.tipMsgArray.length > 1) this.tipMsgArray.splice(row, 1);
  }

  removeTipEffect(id: number): void {
    this.tipFaultMap.get(id)?.destroy();
    this.tipFaultMap.delete(id);
  }
}
