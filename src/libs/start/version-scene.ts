/** The first step of the start-up: which version runs here, and whether there is a newer one. */
import { optionalRef } from '#engine/references';
import { Label } from '#engine/widgets/label';
import { AppModel } from '../core/app-model.ts';
import { askToUpdate } from '../facade/default-update.ts';
import { vq } from '../facade/vq.ts';
import { HotUpdateManager } from '../hot-update/hot-update-manager.ts';
import { isVersion } from '../hot-update/manifest.ts';
import type { Answer } from '../net/game-server-client.ts';
import { VQHttp } from '../net/vq-http.ts';
import { Toast } from '../popup/toast.ts';
import { isIos } from '../utils/vq-util.ts';
import { ProgressScene } from './progress-scene.ts';

export abstract class VersionScene extends ProgressScene {
  versionLabel = optionalRef(Label);

  /** The version of the game's content. */
  resVersion = 1;

  /** The text of the running version's manifest, in an app that updates itself. */
  manifest: string | null = null;

  /** The next step. */
  abstract userLogin(): void;

  checkUpdate(): void {
    const { version, versionCode } = vq.getSystemInfoSync();
    const [clientVersion, clientCode] =
      this.manifest === null ? this.appVersion() : this.manifestVersion(this.manifest);
    Object.assign(AppModel.instance, { _clientCode: clientCode, _clientVersion: clientVersion });
    const client = `${clientVersion}.${clientCode}`;
    vq.putBuglyUserData('clientVersion', client);
    if (this.versionLabel) this.versionLabel.text = `APP:${version}.${versionCode ?? 1}\nRES:${client}`;
    if (vq.gameConfig.forbiddenNetWork) return this.userLogin();
    VQHttp.instance.checkUpdate(
      clientCode,
      update => this.offerUpdate(update),
      () => this.userLogin(),
    );
  }

  private appVersion(): [version: string, code: number] {
    const { version, versionCode } = vq.getSystemInfoSync();
    // A mini-game that is only on trial has an empty one.
    return [vq.getAccountInfoSync().miniProgram?.version || version, Number(versionCode) || this.resVersion];
  }

  private manifestVersion(manifest: string): [version: string, code: number] {
    const updates = HotUpdateManager.instance;
    const progress = (fraction: number) => this.setProgress('更新中...', fraction);
    const noRoom = () =>
      void Toast.makeText(null, '手机空间不足，新版本装不下，先玩现在的版本吧', Toast.LENGTH_LONG).show();
    updates.init({ manifest, progress, noRoom, complete: () => this.userLogin() });
    const numbers = updates.getVersion().split('.');
    return [numbers.slice(0, 3).join('.'), Number(numbers[3])];
  }

  private offerUpdate({ app, url, must, clientVersion }: Answer): void {
    if (app && isIos()) {
      askToUpdate({ des: app.des || 'AppStore已有新版本发布，快去下载吧', url, force: must });
    } else if (app) {
      const { versionCode, versionName, size } = app;
      const des = app.des || '该应用已发布最新版本，请尽快更新';
      vq.updateApp({ name: vq.gameConfig.name, url, versionCode, versionName, size, des, force: must });
    }
    if (app && must) return;
    if (this.manifest !== null && isVersion(clientVersion)) this.updateTo(clientVersion);
    else this.userLogin();
  }

  private updateTo(clientVersion: string): void {
    const folder = `hotupdate/v${clientVersion.replaceAll('.', '_')}`;
    void HotUpdateManager.instance.checkUpdate(`${vq.gameConfig.remoteUrl}${folder}`);
  }
}
