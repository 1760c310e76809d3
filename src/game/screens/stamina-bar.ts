/** The bar with stamina and hints as other screens know it. Its class lies in the bundle Game. */
import { G, type UIView } from '#core';
import type { Node } from '#engine';

export interface StaminaBar extends UIView {
  /** The counters, for what flies there. */
  node_vitbg: Node;
  node_hintbg: Node;
  show(): void;
  hide(): void;
  updateVitShow(): void;
  updateTipShow(): void;
}

/** None where the constants switch off both stamina and hints. */
export const staminaBar = (): StaminaBar | undefined => G.viewMsg.getViewById('vit') as StaminaBar | undefined;
