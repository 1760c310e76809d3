/** The second half of the start-up: configuration, the player's data, the game's bundles, and the game scene. */
import type { Progress } from '#engine/assets/bundle';
import { bundles } from '#engine/assets/bundles';
import { clock } from '#engine/clock';
import { connection } from '#engine/connection';
import { director } from '#engine/director';
import { lettersAreHere } from '#engine/font';
import { Prefab } from '#engine/prefab';
import { AdManager } from '../ad/ad-manager.ts';
import { loadAssetSync, loadBundle, loadDir, preloadDir } from '../assets/engine-util.ts';
import { AppBase } from '../core/app-base.ts';
import { AppModel } from '../core/app-model.ts';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import { vq } from '../facade/vq.ts';
import * as Logger from '../log/logger.ts';
import * as RLog from '../log/r-log.ts';
import { needsAuthentication } from '../model/authentication-config.ts';
import { DMPModel } from '../model/dmp.ts';
import { LoginModel } from '../model/login-model.ts';
import type { GameData } from '../net/local-game-data.ts';
import { VQHttp } from '../net/vq-http.ts';
import { PopupManager } from '../popup/popup-manager.ts';
import { ReportManager } from '../report/report-manager.ts';
import { ShareUtil } from '../share/share-util.ts';
import { isIos } from '../utils/vq-util.ts';
import { applyConfiguration } from './apply-configuration.ts';
import { applyUserData } from './apply-user-data.ts';
import { noteLaunchSource } from './launch-source.ts';
import { LoginScene } from './login-scene.ts';
import { REQUEST_FAILED } from './progress-scene.ts';

const MINUTE = 60_000;

/** What speaks to the player lies there. */
const POPUPS = 'VQC';

interface Folder {
  dir: string;
  bundleName?: string;
  /** Loads in the background, and nobody waits for it. */
  preload?: boolean;
}

/** The root of the Login scene. The game extends it with what it does with the answers. */
export abstract class LoadSceneBase extends LoginScene {
  /** Time for the player to see that the game is there, and for the last preloads. */
  static pauseBeforeScene = 4000;

  gameSceneName = '';
  /** Opens in place of the game for whoever reviews it. */
  reviewSceneName = '';

  /** To be loaded before the game scene; filled in before this class's `onLoad`. */
  protected readonly _bundles: string[] = [];
  protected readonly _dirs: Folder[] = [];

  private readonly startTime = clock.uptime();

  get bundles(): string[] {
    return this._bundles;
  }
  get dirs(): Folder[] {
    return this._dirs;
  }

  /** The start-up waits for what these two do. */
  abstract gameConfigRes(configuration: Record<string, unknown>): unknown;
  abstract userDataRes(userData: GameData): unknown;
  /** The game scene is there. */
  loadComplete(): void {}

  override onLoad(): void {
    RLog.init();
    super.onLoad();
    AppModel.instance._resVersion = this.resVersion;
    AppBase.init();
    PopupManager.instance.init();
    EventManager.instance.on(AppEvent.POPUP_CHANGED, this.checkUserInfoBtn, this);
    vq.onMemoryWarning(warning => this.memoryRunsLow(warning?.level));
    // All on its way at once, though it is asked for step by step.
    for (const name of [POPUPS, ...this.bundles]) bundles.expect(name);
  }

  override onDestroy(): void {
    EventManager.instance.targetOff(this);
    super.onDestroy();
  }

  private memoryRunsLow(level = 0): void {
    vq.triggerGC();
    const minutes = (clock.uptime() - this.startTime) / MINUTE;
    ReportManager.instance.addReportValue('memory', `${level}_${minutes.toFixed(2)}`, true);
  }

  /** What speaks to the player is there before anything is said: a lost connection could not be told of otherwise. */
  override start(): void {
    const popups = { bundleName: POPUPS, dir: 'popups' };
    void this.run(async () => {
      await connection.insist(() => loadDir(popups));
      this.begin();
    });
  }

  private begin(): void {
    vq.gameLoadResult();
    // A player who refuses the policy goes no further; the host tells them so.
    const begin = this.ahead(() => {
      void this.loadRes(true);
      this.checkUpdate();
    });
    vq.onPolicyResult(accepted => accepted && begin());
  }

  // ---- configuration

  updateUUID(): void {
    const next = () => {
      this._repeatTimes = 0;
      this.gameConfig();
    };
    if (this.reviewSceneName && !isIos()) return VQHttp.instance.updateUUID(next);
    VQHttp.instance.updateUUID();
    next();
  }

  gameConfig(): void {
    // Whoever has played elsewhere waits for that, and starts no other game here.
    const offline = LoginModel.instance.isOwner;
    this._maxProgress = 1;
    this.setProgress('读取配置中...', 0.5);
    VQHttp.instance.getGameConfig(
      this.isLastTry,
      configuration => void this.run(() => this.configured(configuration)),
      error => this.recover(error, { retry: () => this.gameConfig(), text: REQUEST_FAILED, offline }),
    );
  }

  private get isLastTry(): boolean {
    return this._repeatTimes >= this.MAX_REPEAT_TIMES;
  }

  private async configured(configuration: Record<string, unknown>): Promise<void> {
    const model = LoginModel.instance;
    applyConfiguration(configuration, model.isNew);
    ShareUtil.init(model.account?.uid ?? model.uid);
    model.needAuthentication = needsAuthentication(vq.getChannel());
    await this.gameConfigRes(configuration);
    if (model.needAuthentication && !model.cardNo) await this.showCertification();
    void this.loadRes(true);
    this._repeatTimes = 0;
    this.getUserData();
  }

  /** Settles when the player has proved who they are; there is no way round it. */
  showCertification(): Promise<void> {
    return new Promise(success =>
      PopupManager.instance.show({ bundleName: 'VQC', path: 'popups/VQCertificationPopup', params: { success } }),
    );
  }

  // ---- the player's data

  getUserData(): void {
    const { uid: userId, videoNum: adTimes, ecpmSum, ecpmMax, ecpmMin } = LoginModel.instance;
    const ecpmAvg = adTimes ? Math.floor(ecpmSum / adTimes) : 0;
    DMPModel.instance.addReportParam({ userId, adTimes, ecpmSum, ecpmMax, ecpmMin, ecpmAvg });
    VQHttp.instance.getUserData(
      this.isLastTry,
      userData => void this.run(() => this.dataArrived(userData)),
      error => this.recover(error, { retry: () => this.getUserData(), text: REQUEST_FAILED }),
    );
  }

  private async dataArrived(userData: GameData): Promise<void> {
    applyUserData(userData);
    await this.userDataRes(userData);
    void this.run(() => this.loadGame());
  }

  private async loadGame(): Promise<void> {
    await connection.insist(() => this.loadRes());
    vq.onAppLoadResult(this.ahead(() => void this.run(() => this.nextScene())));
  }

  // ---- bundles and folders

  /** In the background nothing is waited for, and nothing that fails is missed yet. */
  async loadRes(background = false): Promise<void> {
    if (background) {
      void this.preloadBundle(0);
      for (const folder of this.dirs) this.preloadFolder(folder);
      return;
    }
    const total = this.bundles.length + this.dirs.filter(({ preload }) => !preload).length;
    let number = 0;
    const step = (isThere: boolean, load: () => Promise<unknown>) => {
      number += 1;
      if (isThere) return;
      this._maxProgress = number / total;
      this.setProgress(`加载第${number}/${total}个资源中...`, (number - 1) / total);
      return load();
    };
    this._isNet = true;
    for (const bundleName of this.bundles) await step(!!bundles.get(bundleName), () => loadBundle({ bundleName }));
    for (const folder of this.dirs) {
      if (folder.preload) this.preloadFolder(folder);
      else await step(false, () => loadDir(folder));
    }
    this._isNet = false;
  }

  /** One whose bundle is still to come is left for the next time. */
  private preloadFolder(folder: Folder): void {
    if (!folder.bundleName || bundles.get(folder.bundleName)?.isComplete) void this.getReady(folder);
  }

  /** A prefab's pictures are on the graphics chip when it is shown. */
  private async getReady(folder: Folder): Promise<void> {
    await preloadDir(folder);
    const prefab = loadAssetSync(folder.dir, Prefab, folder.bundleName);
    await prefab?.source.showSoon?.(prefab, () => this.isValid);
  }

  /** One after another, from this one on; those that are there already are passed over. */
  async preloadBundle(first: number): Promise<void> {
    try {
      for (const bundleName of this.bundles.slice(first))
        if (!bundles.get(bundleName)) await loadBundle({ bundleName });
    } catch (error) {
      Logger.e(error);
    }
  }

  // ---- the game scene

  async nextScene(): Promise<void> {
    noteLaunchSource();
    this._isNet = false;
    this._maxProgress = 1;
    this.isLastStep = true;
    this.setProgress('加载场景中...', 0);
    const name = (LoginModel.instance.next && this.reviewSceneName) || this.gameSceneName;
    const advance: Progress = (done, total) => this.setProgress(undefined, done / total);
    await connection.insist(() => director.preloadScene(name, advance));
    await this.loadScene(name);
  }

  async loadScene(name: string): Promise<void> {
    const pause = clock.wait(LoadSceneBase.pauseBeforeScene);
    await connection.insist(() => Promise.all(bundles.all().map(bundle => bundle.complete())));
    for (const folder of this.dirs) this.preloadFolder(folder);
    await pause;
    await lettersAreHere();
    await director.loadScene(name);
    AdManager.instance.enterGame();
    EventManager.instance.emit(AppEvent.ENTER_GAME);
    this.loadComplete();
  }
}
