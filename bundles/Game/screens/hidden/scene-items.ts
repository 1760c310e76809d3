/**
 * What the prefabs of hidden-object scenes are made of. The root's first child is the picture, "背景" with an `EditBg`;
 * the second is "物品区" with an `EditFindLayout`, and each of its children is a thing with an `EditFindItem`. The name of
 * a thing that waits for its turn may hold a weight, as in "ob_teapot_%1%3": lighter ones come first.
 */
import { Component, register } from '#engine';

export enum ShowType {
  /** From the start; things to be found wait for their turn. */
  ONCE = 0,
  /** When a tap on another one reveals it. */
  CLICK = 1,
}

export enum AnimType {
  NONE = 0,
  /** A clip of the node's Animation. */
  CLIP = 1,
  /** An animation of the node's Skeleton. */
  SPINE = 2,
}

export interface EditAnimInfo {
  animType: AnimType;
  animName: string;
  loop?: boolean;
  audioName?: string;
}

export class EditBg extends Component {}
export class EditFindLayout extends Component {}

export class EditFindItem extends Component {
  /** The kind in the list of things to find. */
  typeId = '';
  /** "ob" is to be found, "tool" a place where a tool may lie, all others are scenery. */
  itemType = '';
  showCondition = ShowType.ONCE;
  /** `cuid` of the thing that reveals this one. */
  lastItem = '';
  /** Unique within the level. */
  cuid = '';
  showAnimType = AnimType.NONE;
  showAnimName = '';
  showAudioName = '';
  /** `cuid`s of what a tap reveals. */
  clickNextShow: string[] = [];
  /** None, one, or one and what follows it. */
  clickAnim: EditAnimInfo[] = [];
  /** What is revealed waits for the end of the (first) animation. */
  clickAnimShow = false;
  /** Counts as found at the moment when it is revealed. */
  isShowFind = false;

  /** Its place in the order in which things appear. */
  get weight(): number {
    const [, weight, ...rest] = this.node.name.split('%');
    return rest.length ? Number(weight) : 0;
  }
}
register({ EditBg, EditFindLayout, EditFindItem });
