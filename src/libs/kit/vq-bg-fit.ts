/** Scales a background until it covers the window, once. */
import { register, view } from '#engine';
import { ComponentBase } from '../core/component-base.ts';

export const VQFullFitType = { ALL: 0, WIDTH: 1, HEIGHT: 2 } as const;
export type VQFullFitType = (typeof VQFullFitType)[keyof typeof VQFullFitType];

export class VQFullBg extends ComponentBase {
  fitType: VQFullFitType = VQFullFitType.ALL;
  /** Keeps its proportions. */
  fit = true;

  override start(): void {
    const { node, fitType, fit } = this;
    const scaleX = fitType === VQFullFitType.HEIGHT ? 1 : view.visibleWidth / node.width;
    const scaleY = fitType === VQFullFitType.WIDTH ? 1 : view.visibleHeight / node.height;
    const larger = Math.max(scaleX, scaleY);
    node.scaleX = fit ? larger : scaleX;
    node.scaleY = fit ? larger : scaleY;
  }
}
register({ VQFullBg });
