/** Who the player is: the login at the game server, the account's flags and profile, and where the player came from. */
import { EventManager } from '../core/event-manager.ts';
import { ModelBase } from '../core/model-base.ts';
import { vq } from '../facade/vq.ts';
import * as SqlUtil from '../utils/sql-util.ts';
import { isAnyEmpty } from '../utils/string-util.ts';
import { getDate, getDiffDayNum, getTime } from '../utils/time-util.ts';

export const LoginType = {
  /** The host's own login. */
  VQ: 0,
  WX: 1,
  /** The stored user id and token. */
  UID: 2,
  /** The open id that the host's user-info button gave. */
  CHANNEL: 3,
  GUEST: 4,
  ACCOUNT: 5,
} as const;
export type LoginType = (typeof LoginType)[keyof typeof LoginType];

export const LoginEvent = {
  /** {ecpm} of a rewarded video that was watched */
  AD: 'LOGIN_AD',
  /** the tags */
  USER_TAGS: 'LOGIN_USER_TAGS',
  USER_INFO: 'LOGIN_USER_INFO',
  /** 0 followed, 1 shortcut added, -1 followed before */
  TEMP_MINI_GAME: 'LOGIN_TEMP_MINI_GAME',
} as const;

export interface AdUnits {
  groupId?: unknown[];
  bannerAdUnitIds?: string[];
  interstitialAdUnitIds?: string[];
  rewardedVideoAdUnitIds?: string[];
  nativeAdUnitIds?: string[];
  videoDPUnitIds?: string[];
  viewDPUnitIds?: string[];
}

/** What a server answers to a login; every field of it may be missing. */
export interface UserLogin {
  uid?: string | number;
  loginToken?: string;
  vType?: string | number;
  /** Seconds. */
  createAt?: number;
  isNew?: boolean;
  adId?: AdUnits;
  next?: boolean;
  nickname?: string;
  avatar?: string;
  sex?: number;
  [other: string]: unknown;
}

export interface Account {
  uid: string | number;
  loginToken: string;
}

const UID_KEY = 'login_uid';
const TOKEN_KEY = 'login_token';
const OWNER_KEY = 'login_owner';
const CARD_KEY = 'login_card';
const testChannels = ['gmLite', 'gmFull', 'miit'];
const ID_CARD_LENGTH = 18;
const ADULT_YEARS = 18;

export class LoginModel extends ModelBase {
  private static made: LoginModel | undefined;
  static get instance(): LoginModel {
    LoginModel.made ??= new LoginModel();
    return LoginModel.made;
  }

  private _uid: string | number | undefined = undefined;
  private _loginToken: string | undefined = undefined;
  private _createAt = 0;
  private _userTags: unknown = undefined;
  /** The start-up restores these two here, without the event that their setters emit. */
  _followTime = 0;
  _shortcutTime = 0;
  private _vType: string | number = 0;
  private _isNew = false;
  private _ttOpenId = '';
  private _nickname = '';
  private _sex = 0;
  private _avatar = '';
  private _adId: AdUnits = {};
  private _videoNum = 0;
  private _ecpmSum = 0;
  private _ecpmMax = 0;
  private _ecpmMin = 0;
  private _launchFrom: string[] = [];
  /** The game core switches it on in browsers, where there are no real ads. */
  _isTest = false;
  private _wxOpenId = '';
  private _guestOpenId = '';
  private _cardNo = '';
  private _next = false;
  private _needAuthentication = false;
  private _deviceTags: unknown = undefined;
  private _regLaunchFrom: string | null = null;

  private adult: boolean | undefined;
  private progressOwner: string | undefined;

  override initData(login: UserLogin): void {
    super.initData(login);
    this.cardNo = String(login.cardNo ?? this.cardOf(login));
    // An answer without a token, as offline play gives it, must not go out with an older login's token.
    this._loginToken = login.loginToken ?? '';
    if (!vq.testLoginCode && !this.isOfflineBesideLogin(login)) {
      SqlUtil.set(UID_KEY, login.uid);
      SqlUtil.set(TOKEN_KEY, login.loginToken);
    }
    // There is nothing of it elsewhere.
    if (login.isNew && login.loginToken) this.takeProgress();
    if (testChannels.includes(vq.getChannel())) this._isTest = true;
  }

  /** Who was certified here stays so where nobody says otherwise: offline, and with a server that tells nothing of it. */
  private cardOf({ uid, loginToken }: UserLogin): string {
    const isOther = loginToken && String(uid) !== SqlUtil.get(UID_KEY);
    return isOther ? '' : SqlUtil.get(CARD_KEY, '');
  }

  /** Playing offline for once must not cost the player the account they have. */
  private isOfflineBesideLogin(login: UserLogin): boolean {
    return vq.gameConfig.forbiddenNetWork && !login.loginToken && !!SqlUtil.get(TOKEN_KEY);
  }

  /** Forgets the login; the next start makes a new one. */
  clear(): void {
    SqlUtil.remove(UID_KEY);
    SqlUtil.remove(TOKEN_KEY);
    this._uid = undefined;
    this._loginToken = undefined;
    this.progressOwner = undefined;
  }

  setUserInfo(avatar: string, nickname: string, sex: number): void {
    this._avatar = avatar;
    this._nickname = nickname;
    this._sex = sex;
    EventManager.instance.emit(LoginEvent.USER_INFO);
  }

  /** Counts a rewarded video that was watched. A lowest value of 0 stands for none yet. */
  addAd({ ecpm }: { ecpm: number }): void {
    this._videoNum += 1;
    this._ecpmSum += ecpm;
    this._ecpmMax = Math.max(this._ecpmMax, ecpm);
    if (this._ecpmMin === 0 || ecpm < this._ecpmMin) this._ecpmMin = ecpm;
    EventManager.instance.emit(LoginEvent.AD, { ecpm });
  }

  /** Before this run's login it is the one stored on the device, which reads as text. */
  get uid(): string | number {
    return this._uid ?? SqlUtil.get(UID_KEY, '');
  }
  get loginToken(): string {
    return this._loginToken ?? SqlUtil.get(TOKEN_KEY, '');
  }
  /** The login that the game server knows. Whoever plays offline has none but the one that waits on the device. */
  get account(): Account | null {
    const { uid, loginToken } = this;
    if (!isAnyEmpty(uid, loginToken)) return { uid, loginToken };
    const stored = { uid: SqlUtil.get(UID_KEY, ''), loginToken: SqlUtil.get(TOKEN_KEY, '') };
    return isAnyEmpty(stored.uid, stored.loginToken) ? null : stored;
  }
  /**
   * Whose progress is played on this device: that of the account whose data came last, also after its login has ended.
   * Nobody's for a guest.
   */
  get owner(): string {
    this.progressOwner ??= SqlUtil.get(OWNER_KEY, '');
    return this.progressOwner;
  }
  get isOwner(): boolean {
    return this.owner === String(this.uid);
  }
  /** What is played from now on is this account's: all that it has played elsewhere is here. */
  takeProgress(): void {
    this.progressOwner = String(this.uid);
    SqlUtil.set(OWNER_KEY, this.progressOwner);
  }

  /** Milliseconds, though servers tell seconds. */
  get createAt(): number {
    return this._createAt * 1000;
  }
  /** Days since the account was made: 0 on the day itself. */
  get regDay(): number {
    return getDiffDayNum(this.createAt, getTime());
  }

  /** By the birth date in the identity card's number; cards from before there was one belong to adults. */
  get isAdult(): boolean {
    if (!this._cardNo) return false;
    this.adult ??= this._cardNo.length < ID_CARD_LENGTH || isGrownUp(this._cardNo);
    return this.adult;
  }

  get userTags(): unknown {
    return this._userTags;
  }
  set userTags(tags: unknown) {
    if (tags === this._userTags) return;
    this._userTags = tags;
    EventManager.instance.emit(LoginEvent.USER_TAGS, tags);
  }

  get followTime(): number {
    return this._followTime;
  }
  set followTime(time: number) {
    this._followTime = time;
    EventManager.instance.emit(LoginEvent.TEMP_MINI_GAME, 0);
  }

  get shortcutTime(): number {
    return this._shortcutTime;
  }
  set shortcutTime(time: number) {
    this._shortcutTime = time;
    EventManager.instance.emit(LoginEvent.TEMP_MINI_GAME, 1);
  }

  get vType(): string | number {
    return this._vType;
  }

  get isNew(): boolean {
    return this._isNew;
  }
  set isNew(value: boolean) {
    this._isNew = value;
  }

  get ttOpenId(): string {
    return this._ttOpenId;
  }

  get nickname(): string {
    return this._nickname;
  }

  get sex(): number {
    return this._sex;
  }

  get avatar(): string {
    return this._avatar;
  }

  get adId(): AdUnits {
    return this._adId;
  }

  get videoNum(): number {
    return this._videoNum;
  }

  get ecpmSum(): number {
    return this._ecpmSum;
  }

  get ecpmMax(): number {
    return this._ecpmMax;
  }

  get ecpmMin(): number {
    return this._ecpmMin;
  }

  get launchFrom(): string[] {
    return this._launchFrom;
  }

  get isTest(): boolean {
    return this._isTest;
  }

  get wxOpenId(): string {
    return this._wxOpenId;
  }
  set wxOpenId(value: string) {
    this._wxOpenId = value;
  }

  get guestOpenId(): string {
    return this._guestOpenId;
  }
  set guestOpenId(value: string) {
    this._guestOpenId = value;
  }

  get cardNo(): string {
    return this._cardNo;
  }
  /** It is kept for later starts. They need the birth date alone, so no other digit is. */
  set cardNo(value: string) {
    this._cardNo = value;
    SqlUtil.set(
      CARD_KEY,
      value.replace(/./g, (digit, place) => (place >= 6 && place < 14 ? digit : '0')),
    );
  }

  get next(): boolean {
    return this._next;
  }
  set next(value: boolean) {
    this._next = value;
  }

  get needAuthentication(): boolean {
    return this._needAuthentication;
  }
  set needAuthentication(value: boolean) {
    this._needAuthentication = value;
  }

  get deviceTags(): unknown {
    return this._deviceTags;
  }
  set deviceTags(value: unknown) {
    this._deviceTags = value;
  }

  get regLaunchFrom(): string | null {
    return this._regLaunchFrom;
  }
  set regLaunchFrom(value: string | null) {
    this._regLaunchFrom = value;
  }
}

function isGrownUp(cardNo: string): boolean {
  const born = cardNo.slice(6, 14);
  const today = getDate();
  const years = today.getFullYear() - Number(born.slice(0, 4));
  const months = today.getMonth() + 1 - Number(born.slice(4, 6));
  const days = today.getDate() - Number(born.slice(6, 8));
  return years > ADULT_YEARS || (years === ADULT_YEARS && (months > 0 || (months === 0 && days >= 0)));
}
