export type Platform =
  | 'android'
  | 'iphone'
  | 'ipad'
  | 'windows'
  | 'desktop-browser'
  | 'mobile-browser'
  | 'wechat'
  | 'douyin'
  | 'qq'
  | 'oppo'
  | 'vivo'
  | 'meizu'
  | 'baidu';

const scope = globalThis as Record<string, unknown>;

/** Phone makers share a global. */
function phoneMaker(host: { getProvider?(): string }): Platform {
  if (scope.mz_jsb) return 'meizu';
  return host.getProvider?.().toLowerCase() === 'vivo' ? 'vivo' : 'oppo';
}

/** Some hosts bring another one's global along: the first that is there counts. */
const hostGlobals: [string, (host: object) => Platform][] = [
  ['tt', () => 'douyin'],
  ['qq', () => 'qq'],
  ['swan', () => 'baidu'],
  ['wx', () => 'wechat'],
  ['qg', phoneMaker],
];

/** The global object of the app that hosts the game. */
export const findHost = <Host>(): Host | undefined =>
  hostGlobals.map(([name]) => scope[name]).find(Boolean) as Host | undefined;

/** Native shells name themselves. */
export function detectPlatform(): Platform | undefined {
  if (typeof scope.gamePlatform === 'string') return scope.gamePlatform as Platform;
  const [name, platformOf] = hostGlobals.find(([name]) => scope[name]) ?? [];
  return platformOf?.(scope[name!] as object);
}
