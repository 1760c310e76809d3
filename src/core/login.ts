/** The start-up script of the Login scene: prepares the game's services and takes over what the account brings. */
import { clock, register, system } from '#engine';
import { log } from '#engine/log';
import { LoadSceneBase, LoginModel, ReportManager, runningManifest, ShareUtil, TDSDK, type UserLogin, vq } from '#libs';
import { isSameDay } from '#libs/utils/time-util';
import { GameLogic } from '#services';
import { G_ConfigData } from './config/config-data.ts';
import { GameData } from './game-data.ts';
import { G } from './init.ts';
import { provideOwnPages } from './own-pages.ts';
import { G_Platform } from './platform/index.ts';
import { goBeyond, levelsOnDevice } from './player/other-progress.ts';
import { G_Playinfo } from './player/playinfo.ts';
import { property } from './player/properties.ts';
import { hasMarker, setLocalTime } from './storage-marker.ts';

const MARKER = '2023-5-19';

/** Got ready while the player still looks at the progress bar, in the order in which it is seen. */
const preloaded = [
  ['Game', 'Prefabs_panel/tip'],
  ['Game', 'Prefabs_panel/guide'],
  ['Game', 'Prefabs_panel/vit'],
  ['Game', 'Prefabs_panel/home'],
  ['Game', 'Prefabs_panel/levelMgr'],
] as const;

/** Launch scenes of the hosts that stand for the card in their sidebar. */
const sidebarScenes = ['021001', '101001', '021036'];

/** Whoever stayed away for so long counts as won, like a new player. */
const DAYS_AWAY = 7;

const OTHER_PROGRESS = '账号里的进度和这台设备上的不一样，现在用的是账号里的那份。';

export class login extends LoadSceneBase {
  override resVersion = 22;

  override onLoad(): void {
    provideOwnPages();
    GameLogic.init();
    this.hideChild('logo');
    GameLogic.track('save: app_loading_show');
    this.hideChild('tip');
    G.Init();
    this.bundles.push('Game', 'Res', 'levelCom');
    for (const [bundleName, dir] of preloaded) this.dirs.push({ dir, bundleName, preload: true });
    super.onLoad();
    TDSDK.onEvent('启动游戏', {});
  }

  override checkUpdate(): void {
    void runningManifest().then(manifest => {
      this.manifest = manifest;
      super.checkUpdate();
    });
  }

  private hideChild(name: string): void {
    const child = this.node.child(name);
    if (child) child.active = false;
  }

  override async userLoginRes(result: UserLogin): Promise<void> {
    // The answer itself carries the login token, which belongs in no log.
    log('返回登录信息:', result.uid);
    if (result.createAt) GameData.newState = this.ageOfAccount(result.createAt * 1000, !!result.isNew);
    if (system.isBrowser) LoginModel.instance._isTest = true;
  }

  private ageOfAccount(createdAt: number, isNew: boolean): 0 | 1 | 2 {
    const now = clock.now();
    const isToday = isSameDay(createdAt, now);
    const state = isToday ? (isNew ? 0 : 2) : 1;
    const seconds = [createdAt, now].map(time => Math.floor(time / 1000));
    log(
      `注册时间:${seconds[0]} 当前时间:${seconds[1]}  是否为同一天:${isToday}  是否为新用户:${isNew}  newState:${state}`,
    );
    return state;
  }

  /** Every table that the server sends; those of the Res bundle replace them in the Main scene. */
  override async gameConfigRes(config: Record<string, unknown>): Promise<null> {
    G_ConfigData.setConfig('ConfigFightLevel', config.levelCfgUrl);
    for (const [name, table] of Object.entries(config)) G_ConfigData.setConfig(name, table);
    return null;
  }

  override async userDataRes(userData: Record<string, unknown>): Promise<void> {
    const played = levelsOnDevice();
    G_Playinfo.initData(userData);
    if (goBeyond(played, G_Playinfo.getData(property.obj_level))) this.showTip(OTHER_PROGRESS, () => {});
    ReportManager.instance.reportEvent('is_new', GameData.newState, true);
    const wasHereBefore = hasMarker();
    setLocalTime(MARKER);
    const { scene } = vq.getLaunchOptionsSync() ?? {};
    G_Platform.pf.is_sidebar_card = sidebarScenes.includes(String(scene));
    const { isNew } = LoginModel.instance;
    if (isNew && scene !== undefined) {
      const isFromAd = G_Platform.pf.getAdScene().includes(String(scene));
      ReportManager.instance.reportEvent('launchSceneId', wasHereBefore ? 0 : isFromAd ? 1 : 2);
    }
    void ShareUtil.bindInviter(isNew || G_Playinfo.isOffLineDay(DAYS_AWAY));
  }
}
register({ login });
