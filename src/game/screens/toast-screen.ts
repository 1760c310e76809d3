/** The screen of short messages as others know it. Its class lies in the bundle Game. */
import { G, type UIView } from '#core';
import type { Node, Point } from '#engine';

export interface ToastScreen extends UIView {
  showTip(message: string | number, delay?: number): void;
  /** A rising text at a place in the world. */
  showMoneyTip(text: string | number, place: Point): void;
  /** All of these go at once: what was said about a level goes with it. */
  clearWords(): void;
  /** Stamina fly from a place in the toast screen to one in the world. */
  showVitTip(start: Point, target: Point, count: number): void;
  /** The same with hints. */
  showTipTip(start: Point, target: Point, count: number): void;
  /** Writes on the first label below the node and shows it. */
  setLab(node: Node, text: string | number): void;
}

export const toastScreen = (): ToastScreen | undefined => G.viewMsg.getViewById('tip') as ToastScreen | undefined;
