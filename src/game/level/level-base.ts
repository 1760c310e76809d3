/**
 * The base of every level. A level is the component on the root of its bundle's prefab:
 *
 *     export class Level27 extends levelBase {
 *       node_fault_bg!: Node;                  // bound by its name
 *
 *       override init() {
 *         this.initMap(this.node_fault_bg, true);
 *         this.initClick(this.node_door);
 *       }
 *       override normalClick(node: Node) {
 *         if (node === this.node_door) this.gameWin();
 *       }
 *     }
 *     register({ Level27 });
 *
 * What can be overridden stands in level-hooks.ts, what can be called in level-services.ts, and levels in which faults
 * are found in level-faults.ts.
 */
import { type Component, Node } from '#engine';
import { levelDrag } from '../input/level-drag.ts';
import { levelItem } from '../input/level-item.ts';
import { levelMap } from '../input/level-map.ts';
import { levelNoramlClick } from '../input/level-normal-click.ts';
import { levelPzlDrag, type PuzzleButton } from '../input/level-pzl-drag.ts';
import { LevelFaults } from './level-faults.ts';

export abstract class levelBase extends LevelFaults {
  /** Both set, the map tells each step of a pinch: the change of its scale, with `cell` as `this`. */
  cell: unknown = null;
  scaleTouchCb: ((change: number) => void) | null = null;

  // ---- the map

  /** Lets the player move and zoom the picture. A tap on the bare picture calls `errClick`. */
  initMap(node: Node, playsError = false): levelMap {
    const map = this.initScaleMap(node, playsError);
    this.tipEffectParent ??= node.addChild(new Node('tipEffectParent'));
    return map;
  }

  /** The same for a picture that carries no hint marks. */
  initScaleMap(node: Node, playsError = false): levelMap {
    this.mapNode = node;
    const map = ensure(node, levelMap);
    this.playsError = playsError;
    map.bindLevel(this);
    return map;
  }

  /** Back to where it was at the start. */
  resetMap(node: Node): void {
    ensure(node, levelMap).resetScale();
  }

  getMapNode(): Node | null {
    return this.mapNode;
  }

  // ---- what the player can touch

  /** Taps on the node call `normalClick`. */
  initClick(node: Node): levelNoramlClick {
    const click = ensure(node, levelNoramlClick);
    click.bindLevel(this);
    return click;
  }

  /** The node can be dragged: `dragMove` says how, `dragResetPos` what becomes of it when it is dropped. */
  initItemDrag(node: Node): levelDrag {
    const drag = ensure(node, levelDrag);
    drag.bindLevel(this);
    return drag;
  }

  removeItemDrag(node: Node): void {
    node.getComponent(levelDrag)?.destroy();
  }

  /** An item with the picture "image/item/item_7". */
  initItem(node: Node, itemId: number): levelItem {
    const item = ensure(node, levelItem);
    item.bindLevel(this);
    item.setItemId(itemId);
    return item;
  }

  initPzlDrag(node: Node, data: PuzzleButton): levelPzlDrag {
    const button = ensure(node, levelPzlDrag);
    button.bindLevel(this);
    button.setData(data);
    return button;
  }
}

const ensure = <C extends Component>(node: Node, type: new () => C): C =>
  node.getComponent(type) ?? node.addComponent(type);
