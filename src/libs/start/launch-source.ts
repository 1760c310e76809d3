/** Remembers from where players start the game: each source once, the latest last. */
import { vq } from '../facade/vq.ts';
import { LoginModel } from '../model/login-model.ts';
import { VQHttp } from '../net/vq-http.ts';

export function noteLaunchSource(): void {
  const { scene, extra } = vq.getLaunchOptionsSync() ?? {};
  if (!scene) return;
  const from = extra?.launch_from;
  const source = from ? `${scene}_${from}` : String(scene);
  const model = LoginModel.instance;
  const { launchFrom } = model;
  if (launchFrom.at(-1) === source) return;
  if (launchFrom.includes(source)) launchFrom.splice(launchFrom.indexOf(source), 1);
  launchFrom.push(source);
  model.regLaunchFrom ??= source;
  VQHttp.instance.reportMiniGame();
}
