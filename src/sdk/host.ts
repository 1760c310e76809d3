/** What the SDK relies on in the app that hosts the game: one global object of functions, many of them missing. */

export type Fields = Record<string, unknown>;

/** How a host function ends: `success` or `fail`, then `complete`. */
export interface HostAnswers<Result = Fields> {
  success?(result: Result): void;
  fail?(error?: unknown): void;
  complete?(result?: unknown): void;
}

export interface HostRequest extends HostAnswers<{ data: unknown }> {
  url: string;
  method?: 'POST';
  data?: Fields;
  header?: Record<string, string>;
}

/** An ad of the host. `load` and `show` give a promise on some hosts and nothing on others. */
export interface HostAd {
  style?: Fields;
  load?(): unknown;
  show?(): unknown;
  hide?(): void;
  destroy?(): void;
  onLoad?(listener: (result?: unknown) => void): void;
  onError?(listener: (error: unknown) => void): void;
  onClose?(listener: (result?: { isEnded?: boolean }) => void): void;
  onResize?(listener: (size: BannerSize) => void): void;
  onShow?(listener: () => void): void;
  offShow?(listener?: () => void): void;
  onHide?(listener: () => void): void;
  offHide?(listener?: () => void): void;
  reportAdShow?(ad: { adId: unknown }): void;
  reportAdClick?(ad: { adId: unknown }): void;
}

export interface BannerSize {
  width: number;
  height: number;
}

/** What the host tells about the device. Every host adds members of its own. */
export interface DeviceRecord extends Fields {
  platform?: string;
  system?: string;
  screenWidth?: number;
  screenHeight?: number;
}

/** How this start came about; the query carries what an advertisement or a share put into its link. */
export interface LaunchOptions {
  scene?: unknown;
  query?: Record<string, string>;
  extra?: { mpVersion?: string };
}

/** The functions that are called on the host's global object itself, by hosts that have them. */
export interface HostGlobal {
  request(request: HostRequest): void;
  login(answers: HostAnswers<{ code: string }>): void;
  checkSession(answers: HostAnswers): void;
  getProvider?(): string;
  canIUse?(name: string): boolean;
  getSystemInfoSync(): DeviceRecord | undefined;
  getLaunchOptionsSync(): LaunchOptions | undefined;
  getAccountInfoSync(): { miniProgram: { version: string; appId: string } };
  getLocalIPAddress(answers: HostAnswers<{ localip: string }>): void;
  getGameRecorderManager(): unknown;

  createBannerAd(options: Fields): HostAd | undefined;
  createInterstitialAd(options: Fields): HostAd | undefined;
  createRewardedVideoAd(options: Fields): HostAd | undefined;
  createAppBox(options: unknown): HostAd | undefined;

  showLoading(options: Fields): void;
  hideLoading(): void;
  onShow(listener: () => void): void;
  shareAppMessage(share: unknown): void;
  onShareAppMessage(provider: () => unknown): void;
  navigateToMiniProgram(target: Fields & HostAnswers<unknown>): void;
  navigateToMiniGame(target: unknown): void;
  installShortcut(argument: unknown): void;
  saveAppToDesktop(argument: unknown): void;

  getUserInteractiveStorage(request: { keyList: unknown } & HostAnswers): void;
  setUserCloudStorage(request: { KVDataList: unknown } & HostAnswers): void;

  requestMidasPayment(payment: Fields & HostAnswers): void;
  requestGamePayment(payment: Fields & HostAnswers): void;
  openCustomerServiceConversation(card: Fields & HostAnswers): void;
  cloud: {
    init(options: { env: string; traceUser: boolean }): void;
    callContainer(request: Fields & HostAnswers<{ data: unknown }>): void;
  };
  /** Put there by an outside analytics plugin. */
  aldStage?: Record<'onStart' | 'onRunning' | 'onEnd', (argument: unknown) => void>;
}

export type HostName = 'wx' | 'tt' | 'qq' | 'qg' | 'swan';

/** The global scope, as far as the SDK looks into it. */
export type Scope = Partial<Record<HostName, HostGlobal>> & {
  /** Tells one phone maker's host from the others that share its global. */
  mz_jsb?: unknown;
  /** Where games of another engine are spoken to. */
  GameGlobal?: {
    unityNamespace?: unknown;
    Module?: { SendMessage(receiver: string, callback: string, text: string): void };
  };
};

export const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as Promise<unknown> | undefined)?.then === 'function';

/** For host calls whose outcome arrives by event: a refusal that nobody hears is no fault of the game. */
export function unheard(answer: unknown): void {
  if (isPromise(answer)) answer.then(undefined, () => {});
}
