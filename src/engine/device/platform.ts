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

/** Some hosts bring another one's global along: the first that is there counts. */
const hostGlobals: [string, Platform][] = [
  ['tt', 'douyin'],
  ['qq', 'qq'],
  ['swan', 'baidu'],
  ['wx', 'wechat'],
  ['qg', 'oppo'],
];

const scope = globalThis as Record<string, unknown>;

/** The global object of the app that hosts the game. */
export const findHost = <Host>(): Host | undefined =>
  hostGlobals.map(([name]) => scope[name]).find(Boolean) as Host | undefined;

/** Native shells, and hosts whose global says too little, name themselves. */
export function detectPlatform(): Platform | undefined {
  if (typeof scope.gamePlatform === 'string') return scope.gamePlatform as Platform;
  return hostGlobals.find(([name]) => scope[name])?.[1];
}
