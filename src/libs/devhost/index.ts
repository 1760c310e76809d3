/** Stands in for a host while the game is developed in a browser. Only development builds load it. */
import { vq } from '../facade/vq.ts';
import { LoginModel } from '../model/login-model.ts';
import { createDevAds } from './dev-ads.ts';
import { createPageStage } from './page-stage.ts';

export function installDevHost(canvas: HTMLCanvasElement): void {
  Object.assign(vq, createDevAds(createPageStage(canvas)));
  // In a browser everybody counts as a tester and is spared all ads; whoever asked for these wants to see them.
  Object.defineProperty(LoginModel.instance, '_isTest', { get: () => false, set() {} });
}
