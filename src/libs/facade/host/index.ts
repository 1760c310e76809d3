/** What the app that hosts the game offers it. Most of the facade's functions are the hosts' own, names included. */
import { findHost } from '#engine/device/platform';
import { system } from '#engine/system';
import { settleOnce } from '../../core/settle.ts';
import type { Adapter, FileManager, HostError, LoginResult, UserInfoButton, Vq, VqFunctions } from '../types.ts';
import { readPage } from './web-text.ts';

type Host = Partial<VqFunctions> & {
  env?: Vq['env'];
  login(options: { success(result: LoginResult): void; fail(error: HostError): void }): void;
  vibrateShort?(options: { type: 'medium' }): void;
  vibrateLong?(options: object): void;
};

const host = findHost<Host>()!;

/** They take and give what the facade's callers expect. */
const sameOnHosts = [
  ...(['getAccountInfoSync', 'getSystemInfoSync', 'getLaunchOptionsSync', 'getRealtimeLogManager'] as const),
  ...(['getUpdateManager', 'onMemoryWarning', 'triggerGC', 'openSetting'] as const),
  ...(['createBannerAd', 'checkShortcut', 'addShortcut', 'showShareMenu', 'onShareAppMessage'] as const),
  ...(['shareAppMessage', 'getGameRecorderManager', 'openCustomerServiceConversation'] as const),
  ...(['getOpenDataContext', 'setUserCloudStorage', 'authorize', 'getUserInfo', 'joinGroup'] as const),
] satisfies (keyof VqFunctions)[];

type Call = (...args: unknown[]) => unknown;

const offered = (): Partial<VqFunctions> =>
  Object.fromEntries(
    sameOnHosts.filter(name => host[name]).map(name => [name, (...args: unknown[]) => (host[name] as Call)(...args)]),
  );

/** Whether the player has agreed shows on hosts by the profile that comes along. */
function layUserInfoButton(options: Parameters<Vq['createUserInfoButton']>[0]): UserInfoButton | null {
  const button = host.createUserInfoButton?.({ type: 'text', text: '', ...options });
  if (!button) return null;
  return {
    onTap: listener => button.onTap(result => listener({ errCode: result.userInfo ? 0 : -1, ...result })),
    show: () => button.show(),
    hide: () => button.hide(),
    destroy: () => button.destroy(),
  };
}

/** Hosts throw for a file that is not there. */
function openFiles(): FileManager {
  const files = host.getFileSystemManager!();
  return {
    mkdir: options => files.mkdir(options),
    rmdir: options => files.rmdir(options),
    readFile: options => files.readFile(options),
    readFileSync(path, encoding) {
      try {
        return files.readFileSync(path, encoding);
      } catch {
        return null;
      }
    },
    writeFile: options => files.writeFile(options),
    writeFileSync: (...file) => files.writeFileSync(...file),
  };
}

/** The hosts whose login codes the game server can have checked; each code counts once. */
const marks: Partial<Record<typeof system.platform, string>> = { wechat: 'wx', douyin: 'tt' };

export const createAdapter = (vq: Vq): Adapter & Partial<Vq> => ({
  ...offered(),
  env: host.env ?? { USER_DATA_PATH: '' },
  login(options) {
    const { success, fail } = settleOnce(options);
    const pf = marks[system.platform];
    if (vq.testLoginCode) success({ code: vq.testLoginCode });
    else if (!pf) fail({ errMsg: '这里还不能登录' });
    else host.login({ success: ({ code, anonymousCode }) => success({ code, pf, anonymousCode }), fail });
  },
  createUserInfoButton: layUserInfoButton,
  readPage,
  getChannel: () => marks[system.platform] ?? system.platform,
  getFileSystemManager: openFiles,
  setClipboardData: options => host.setClipboardData!(options),
  vibrateShort: () => host.vibrateShort?.({ type: 'medium' }),
  vibrateLong: () => host.vibrateLong?.({}),
  createInterstitialAd: options => host.createInterstitialAd?.(options) ?? null,
  createRewardedVideoAd: options => host.createRewardedVideoAd?.(options) ?? null,
});
