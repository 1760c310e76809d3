/**
 * The global facade between the game and whatever it runs in. A host adapter, loaded first, supplies what its host
 * offers; `defaults.ts` fills the rest.
 */
import type { Answers } from '../core/settle.ts';
import type { GameConfig } from './game-config.ts';

export interface HostError {
  errCode?: number;
  errMsg?: string;
}

export interface LoginResult {
  code: string;
  /** Which host the code is from: "wx", "tt", "ks", "hwqg" or another. */
  pf?: string;
  anonymousCode?: string;
}

export interface LoginOptions extends Answers<LoginResult, HostError | void> {
  forceLogin?: boolean;
  appId?: string;
}

export interface FrameRect {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface HostProfile {
  avatarUrl: string;
  nickName: string;
  gender: number;
}

export interface UserInfoTap extends HostError {
  openId?: string;
  channel?: string;
  userInfo?: HostProfile;
}

export interface UserInfoButton {
  onTap(listener: (result: UserInfoTap) => void): void;
  show(): void;
  hide(): void;
  destroy(): void;
}

export interface FileManager {
  mkdir(options: Answers<void, HostError> & { dirPath: string; recursive?: boolean }): void;
  rmdir(options: Answers<void, HostError> & { dirPath: string; recursive?: boolean }): void;
  readFile(options: Answers<{ data: string }, HostError> & { filePath: string; encoding?: string }): void;
  readFileSync(path: string, encoding: 'utf-8'): string | null;
  writeFile(options: Answers<void, HostError> & { filePath: string; data: string; encoding?: string }): void;
  writeFileSync(path: string, data: string, encoding?: string): void;
}

export interface SystemInfo {
  version: string;
  versionCode?: number;
  /** "ios", "android" or another. */
  platform?: string;
  idfa?: string;
  oaid?: string;
  imei?: string;
  androidId?: string;
  mac?: string;
  ip?: string;
  ua?: string;
  brand?: string;
  model?: string;
  appName?: string;
  language?: string;
  windowWidth: number;
  windowHeight: number;
  statusBarHeight: number;
  safeArea?: { top: number; left: number };
}

export interface LaunchOptions {
  scene?: number | string;
  query?: Record<string, string>;
  extra?: { launch_from?: string };
}

export interface LogSink {
  debug(...values: unknown[]): void;
  info(...values: unknown[]): void;
  warn(...values: unknown[]): void;
  error(...values: unknown[]): void;
  setFilterMsg?(text: string): void;
  addFilterMsg?(text: string): void;
}

export interface AdClosed {
  /** Watched to the end. */
  isEnded: boolean;
  ecpm?: number;
}

/** An ad that covers the screen: an interstitial or a rewarded video. */
export interface FullScreenAd {
  load(): Promise<unknown>;
  show(options?: { sceneId?: string }): Promise<{ ecpm?: number } | void>;
  onLoad(listener: () => void): void;
  onError(listener: (error: HostError) => void): void;
  /** Some hosts close an ad without a word about it. */
  onClose(listener: (result?: AdClosed) => void): void;
  onClick?(listener: () => void): void;
  setCustomData?(data: unknown): void;
}

/** An ad that lies on the screen. Writing `top` and `left` moves it. */
export interface PlacedAd {
  style: FrameRect;
  show(): void;
  hide(): void;
}

export interface BannerAd extends PlacedAd {
  onError(listener: (error: HostError) => void): void;
  onResize(listener: (size: { width: number; height: number }) => void): void;
}

type Notice = (listener: () => void) => void;
type CountedNotice = (listener: (info: { num: number }) => void) => void;

export interface ContentVideo {
  show(contentId?: string): void;
  hide(): void;
  onVideoPlay: Notice;
  onVideoOver: Notice;
  onVideoCompletion: Notice;
  onClickAuthorName: Notice;
  onClickAvatar: Notice;
  onClickLike: Notice;
  onClickComment: Notice;
  onAdShow: Notice;
  onAdPlayStart: Notice;
  onAdPlayComplete: Notice;
  onAdClicked: Notice;
}

export interface ContentPage {
  show(contentId?: string): void;
  hide(): void;
  onAdClick: Notice;
  onAdImpression: CountedNotice;
  onContentClick: Notice;
  onContentImpression: CountedNotice;
}

export interface ShareMessage {
  title?: string;
  imageUrl?: string;
  query?: string;
  channel?: string;
  extra?: { videoPath: string };
}

export interface ScreenRecorder {
  start(options: { duration: number }): void;
  stop(): void;
  onStart(listener: () => void): void;
  onStop(listener: (result: { videoPath: string }) => void): void;
  onError(listener: (error: HostError) => void): void;
}

export interface AppUpdate {
  name: string;
  url: string;
  versionCode: number;
  versionName: string;
  size: number;
  des: string;
  force: boolean;
}

export interface CustomEvent {
  uid: string | number;
  module: string;
  type: string;
  value: unknown;
  des: unknown;
}

interface AdPlace {
  adUnitId: string;
  style: FrameRect;
}

type Fields = Record<string, unknown>;

/** Every function that has a default. They are called without a receiver. */
export interface VqFunctions {
  login(options?: LoginOptions): void;
  authorize(options: Answers<{ code?: string }, HostError> & { scope: string }): void;
  getUserInfo(options: Answers<{ userInfo: HostProfile }, void>): void;
  createUserInfoButton(options: { type?: 'text'; text?: string; style: FrameRect }): UserInfoButton | null;
  isInstall(app: string): boolean;
  getDeviceSession(options: { type: 'ali' | 'reyun'; success(result: { session: string }): void }): void;
  onDeviceSession(listener: (code: number, session: string) => void): void;
  getAccountInfoSync(): { miniProgram?: { version?: string } };
  logout(): void;
  onSdkLoginResult(listener: (result: { uuid: string }) => void): void;

  getFileSystemManager(): FileManager;

  getSystemInfoSync(): SystemInfo;
  getChannel(): string;
  getAppName(): string;
  getPackageName(): string;
  isDebug(): boolean;
  getLaunchOptionsSync(): LaunchOptions;
  getRealtimeLogManager(): LogSink | null;
  restartGame(): void;
  triggerGC(): void;
  onMemoryWarning(listener: (info: { level?: number }) => void): void;
  getUpdateManager(): unknown;
  vibrateShort(): void;
  vibrateLong(): void;
  getLocation(options: Answers<{ city: string; subCity: string; addressLine: string }>): void;
  setClipboardData(options: Answers<void, void> & { data: string }): void;
  showKeyboard(options?: unknown): void;
  updateKeyboard(options?: unknown): void;
  hideKeyboard(options?: unknown): void;
  onKeyboardComplete(listener?: unknown): void;
  onKeyboardConfirm(listener?: unknown): void;
  offKeyboardComplete(listener?: unknown): void;
  offKeyboardConfirm(listener?: unknown): void;
  showModel(options?: unknown): void;
  showNotification(options?: unknown): void;
  getSystemInfo(options?: unknown): void;

  onPolicyResult(listener: (accepted: boolean) => void): void;
  gameLoadResult(): void;
  onAppLoadResult(listener: () => void): void;
  putBuglyUserData(key: string, value: string): void;
  updateApp(update: AppUpdate): void;
  checkShortcut(options: Answers<{ status: { exist: boolean } }, void>): void;
  addShortcut(options: Answers<void, void>): void;
  goStoreReview(): void;
  reportError(error?: unknown): void;

  createBannerAd(options: AdPlace): BannerAd | null;
  createInterstitialAd(options: { adUnitId: string }): FullScreenAd | null;
  createRewardedVideoAd(options: { adUnitId: string; userId?: string }): FullScreenAd | null;
  createNativeAd(options: AdPlace): PlacedAd | null;
  createVideoDP(options: AdPlace): ContentVideo | null;
  createViewDP(options: AdPlace): ContentPage | null;

  showShareMenu(options: { menus: string[] }): void;
  onShareAppMessage(provider: () => ShareMessage): void;
  shareAppMessage(message: ShareMessage): void;
  getGameRecorderManager(): ScreenRecorder | null;
  openCustomerServiceConversation(options: Answers<void, void> & { type?: number }): void;
  joinGroup(options: Answers<void, HostError> & { groupid: string }): void;
  openSetting(): void;
  getOpenDataContext(): unknown;
  setUserCloudStorage(options: unknown): void;

  onEvent(name: string, data?: Fields): void;
  onCustomEvent(event: CustomEvent): void;
  onPageStart(page: string): void;
  onPageEnd(page: string): void;
  loginEvent(event: { userId: string }): void;
  nextDayStayEvent(): void;
  payEvent(event: { userId: string; virtual: boolean }): void;
  reportEvent(report: Fields): void;
  customEvent(event: { eventId?: string } & Fields): void;
  getDMPConfig(): number;
  getDMPMarket(): number;
  activeEvent(event?: unknown): void;
  registerEvent(event?: unknown): void;
  weekStayEvent(event?: unknown): void;
  reportGameMatch(event?: unknown): void;
  reportAdRewardClick(event?: unknown): void;
  reportStartPlay(event?: unknown): void;
  reportEndPlay(event?: unknown): void;
  reportAdSceneShow(event?: unknown): void;
  onEventBegin(event?: unknown): void;
  onEventEnd(event?: unknown): void;
  reportCustomProperty(event?: unknown): void;
}

/** What each kind of device answers in a way of its own. */
type Own =
  ('login' | 'vibrateShort' | 'vibrateLong') | ('setClipboardData' | 'createInterstitialAd' | 'createRewardedVideoAd');
export type Adapter = Pick<Vq, Own | 'env'>;

export interface Vq extends VqFunctions {
  /** Set in a test build: every device logs in with this code, and the login isn't kept. */
  testLoginCode: string | null;
  /** The host's writable folder for the player's files. */
  env: { USER_DATA_PATH: string };
  gameConfig: GameConfig;
  /** Sends a request whose answer nobody awaits. Only hosts that need it supply it. */
  request?(options: { url: string; data: Fields }): void;
  /** The paragraphs of a web page, as `RichText` shows them. Only hosts that show no web pages supply it. */
  readPage?(url: string): Promise<string[]>;
}
