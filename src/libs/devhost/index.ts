/** Stands in for a host while the game is developed in a browser. Only development builds load it. */
import { vq } from '../facade/vq.ts';
import { createDevAds } from './dev-ads.ts';
import { createPageStage } from './page-stage.ts';

export function installDevHost(canvas: HTMLCanvasElement): void {
  Object.assign(vq, createDevAds(createPageStage(canvas)));
}
