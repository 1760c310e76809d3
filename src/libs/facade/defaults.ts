/** What the facade answers where the adapter has no answer of its own: refusals, empty values and no-ops. */
import { device } from '#device';
import { log, warn } from '#engine/log';
import { system } from '#engine/system';
import { view } from '#engine/view';
import { settleOnce } from '../core/settle.ts';
import { noFiles } from './default-files.ts';
import { askToUpdate } from './default-update.ts';
import type { Adapter, SystemInfo, Vq, VqFunctions } from './types.ts';

const nothing = (): void => {};
const none = (): null => null;
const pageLog = { debug: log, info: log, warn, error: (...values: unknown[]) => console.error(...values) };

export function createDefaults(vq: Vq): Omit<VqFunctions, keyof Adapter> {
  let systemInfo: SystemInfo | undefined;

  return {
    authorize: options => settleOnce(options).fail({ errCode: -200, errMsg: '不支持' }),
    getUserInfo: options => settleOnce(options).fail(),
    createUserInfoButton: none,
    isInstall: () => true,
    getDeviceSession: nothing,
    onDeviceSession: listener => vq.getDeviceSession({ type: 'ali', success: result => listener(0, result.session) }),
    getAccountInfoSync: () => ({}),
    logout: nothing,
    onSdkLoginResult: listener => listener({ uuid: 'test' }),

    getFileSystemManager: () => noFiles,

    // The frame's size is that of the first call: what is laid out by it must not fall apart later.
    getSystemInfoSync: () =>
      (systemInfo ??= {
        language: 'zh',
        statusBarHeight: 0,
        version: '1.0.0',
        imei: 'web',
        androidId: '',
        ip: '0.0.0.0',
        mac: '0.0.0.0',
        oaid: 'web',
        windowWidth: view.frameWidth,
        windowHeight: view.frameHeight,
      }),
    getChannel: () => (vq.testLoginCode ? '用户测试' : 'webDebug'),
    getAppName: () => '',
    getPackageName: () => '',
    isDebug: () => false,
    getLaunchOptionsSync: () => ({ query: device.query() }),
    getRealtimeLogManager: () => (system.isBrowser ? pageLog : null),
    restartGame: () => system.restart(),
    triggerGC: nothing,
    onMemoryWarning: nothing,
    getUpdateManager: none,
    getLocation: options =>
      settleOnce(options).success({ city: '杭州市', subCity: '西湖区', addressLine: '浙江省杭州市西湖区' }),
    showKeyboard: nothing,
    updateKeyboard: nothing,
    hideKeyboard: nothing,
    onKeyboardComplete: nothing,
    onKeyboardConfirm: nothing,
    offKeyboardComplete: nothing,
    offKeyboardConfirm: nothing,
    showModel: nothing,
    showNotification: nothing,
    getSystemInfo: nothing,

    onPolicyResult: listener => listener(true),
    gameLoadResult: nothing,
    onAppLoadResult: listener => listener(),
    putBuglyUserData: nothing,
    updateApp: askToUpdate,
    checkShortcut: options => settleOnce(options).fail(),
    addShortcut: options => settleOnce(options).success(),
    goStoreReview: nothing,
    reportError: nothing,

    createBannerAd: none,
    createNativeAd: none,
    createVideoDP: none,
    createViewDP: none,

    showShareMenu: nothing,
    onShareAppMessage: nothing,
    shareAppMessage: nothing,
    getGameRecorderManager: none,
    openCustomerServiceConversation: options => settleOnce(options).fail(),
    joinGroup: nothing,
    openSetting: nothing,
    getOpenDataContext: none,
    setUserCloudStorage: nothing,

    onEvent: nothing,
    onCustomEvent: nothing,
    onPageStart: nothing,
    onPageEnd: nothing,
    loginEvent: nothing,
    nextDayStayEvent: nothing,
    payEvent: nothing,
    reportEvent: nothing,
    customEvent(event) {
      if (event.eventId) log('=======customEvent======');
    },
    getDMPConfig: () => 0,
    getDMPMarket: () => 0,
    activeEvent: nothing,
    registerEvent: nothing,
    weekStayEvent: nothing,
    reportGameMatch: nothing,
    reportAdRewardClick: nothing,
    reportStartPlay: nothing,
    reportEndPlay: nothing,
    reportAdSceneShow: nothing,
    onEventBegin: nothing,
    onEventEnd: nothing,
    reportCustomProperty: nothing,
  };
}
