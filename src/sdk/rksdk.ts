/** The publisher SDK: one object for all that the publisher offers to games on its hosts. */
import { callSafely } from '#libs/core/settle';
import type { Adapter } from './adapter.ts';
import { bannerSwitches, createAdApi } from './ads/ad-api.ts';
import { createBannerVoLogic } from './ads/host-banners.ts';
import { createKindClasses, createUnitClasses, type UnitClasses } from './ads/host-units.ts';
import { createAdManager } from './ads/scheduler.ts';
import { type CommonFunctions, commonFunctions } from './analytics/common-functions.ts';
import { createTj } from './analytics/records.ts';
import { createTrack } from './analytics/track.ts';
import { trackDef } from './analytics/track-def.ts';
import { answerGame, type CallbackName, type ValuesOf } from './answers.ts';
import { guardQuestions } from './ask-host.ts';
import { Class } from './class.ts';
import { createCore } from './core.ts';
import type { OpenIds } from './data/identity.ts';
import { createData, type InitListener } from './data/index.ts';
import { beginnings, functionsOf } from './hosts/index.ts';
import { type HostKey, hostKeys, isHostKey } from './hosts/keys.ts';
import { createHttp } from './http.ts';
import { adInterface, coreInterface, oterInterfaceList } from './interfaces.ts';
import { log } from './log.ts';
import { createPay } from './orders/index.ts';
import type { Surroundings } from './surroundings.ts';
import { createSys } from './sys.ts';
import { Timer, TimerTask } from './timer.ts';
import { createTools } from './tools.ts';

/** Before the start it asks for nothing; started once, it runs as long as the game. */
export class Rksdk {
  readonly version = 'v4.8.8';
  readonly log = log;
  /** The adapter of the host that the game runs on. */
  pt?: Adapter;

  readonly around: Surroundings;
  readonly tools: ReturnType<typeof createTools>;
  readonly timer: Timer;
  readonly TimerTask = TimerTask;
  readonly http: ReturnType<typeof createHttp>;
  readonly data: ReturnType<typeof createData>;
  readonly tj: ReturnType<typeof createTj>;
  readonly track: ReturnType<typeof createTrack>;
  readonly trackDef = trackDef;
  readonly ad: ReturnType<typeof createAdApi>;
  readonly adManager: ReturnType<typeof createAdManager>;
  readonly core: ReturnType<typeof createCore>;
  readonly pay: ReturnType<typeof createPay>;
  readonly units: UnitClasses;
  readonly Class = Class;
  readonly BannerVoLogic: ReturnType<typeof createBannerVoLogic>;

  readonly sys: ReturnType<typeof createSys>;
  readonly coreInterface = coreInterface;
  readonly adInterface = adInterface;
  readonly oterInterfaceList = oterInterfaceList;
  readonly rkCommonFunc: CommonFunctions;
  readonly qg!: Adapter;
  readonly qq!: Adapter;
  readonly tt!: Adapter;
  readonly win!: Adapter;
  readonly wx!: Adapter;
  readonly vo!: Adapter;
  readonly mz!: Adapter;
  readonly bd!: Adapter;

  constructor(around: Surroundings) {
    this.around = around;
    this.tools = createTools(around);
    this.timer = new Timer(around.clock);
    this.http = createHttp(around.post);
    this.data = createData(this);
    this.tj = createTj(this);
    this.track = createTrack(this);
    this.ad = createAdApi(this);
    this.adManager = createAdManager(this);
    this.core = createCore(this);
    this.pay = createPay(this);
    this.BannerVoLogic = createBannerVoLogic(this);
    this.units = createUnitClasses(this);
    this.rkCommonFunc = commonFunctions(this);
    this.sys = createSys(this);
    this.publishAds();
    for (const key of hostKeys) {
      Object.assign(this, { [key]: { ...beginnings[key] } });
      this.sys.extendAll(key);
      Object.assign(this[key], functionsOf(this, key));
      guardQuestions(this[key]);
    }
  }

  /** A game may also open ads kind by kind, or make units of its own. */
  private publishAds(): void {
    const { initAd: _, ...functions } = Object.fromEntries(
      Object.entries(this.ad).filter(([, member]) => typeof member === 'function'),
    );
    const hostClasses = Object.entries(this.units).flatMap(([kind, hosts]) =>
      Object.entries(hosts).map(([key, unit]) => [kind + key[0].toUpperCase() + key.slice(1), unit]),
    );
    Object.assign(this, functions, bannerSwitches(this), createKindClasses(this), Object.fromEntries(hostClasses));
  }

  /** Brings a result to the game. */
  answerGame<Name extends CallbackName>(name: Name, ...values: ValuesOf<Name>): void {
    answerGame(this.around, this.tools, name, ...values);
  }

  init(prjid: string, appKey: string, offerId: string, cloudEnv: string): void {
    const key = this.detectHost();
    log(`rksdk 版本:${this.version},pt=${key}`);
    Object.assign(this.data, { appKey, prjid, offerId, cloudEnv });
    this.initByPt(prjid, key);
  }

  /** Some hosts also bring the globals of others. */
  private detectHost(): HostKey {
    const { wx, qq, tt, qg, swan, mz_jsb } = this.around.scope;
    if (wx) return qq ? 'qq' : tt ? 'tt' : 'wx';
    if (qg) {
      if (mz_jsb !== undefined) return 'mz';
      return qg.getProvider?.().toLowerCase() === 'vivo' ? 'vo' : 'qg';
    }
    if (qq) return 'qq';
    if (tt) return 'tt';
    return swan ? 'bd' : 'win';
  }

  initByPt(appid: string, key: string): void {
    if (!appid || !isHostKey(key)) return log('检查初始化参数是否正确~');
    const { data, tj, timer, ad, pay } = this;
    Object.assign(data, { appid, pt: key });
    this.pt = this[key];
    this.pt.provider = this.pt.channel;
    this.sys.extend(this.pt, this);
    // One that fails takes none of the others along.
    callSafely(() => timer.initTimer());
    callSafely(tj.initTj);
    callSafely(data.initData, appid);
    callSafely(data.getAdConfig, appid, ad.initAd);
    callSafely(pay.init);
  }

  getProvider(): string | undefined {
    return this.pt?.channel;
  }

  onInit(listener: InitListener): void {
    this.data.onInitObj = listener;
  }
  onInitOpenid(listener: (ids: OpenIds) => void): void {
    this.data.onInitOpenidObj = listener;
  }
  onDataReceived(listener: (answer: unknown) => void): void {
    this.data.onDataReceivedFunc = listener;
  }

  /** Calls a function by its path, here or in the global scope; "error" when there is none. */
  callFunc(path: string, ...args: unknown[]): unknown {
    const parts = path.split('.');
    const roots: Record<string, unknown[]> = { rksdk: [this], window: [this.around.scope] };
    const named = roots[parts[0]];
    const names = named ? parts.slice(1) : parts;
    for (const root of named ?? [this, this.around.scope]) {
      const owner = this.findFunc(root, names.slice(0, -1), 0) as Record<string, unknown> | undefined;
      const found = owner?.[names.at(-1) ?? ''];
      if (typeof found === 'function') return found.apply(owner, args);
    }
    return 'error';
  }

  findFunc(root: unknown, parts: string[], start: number): unknown {
    let member = root;
    for (const name of parts.slice(start))
      member = (member as Record<string, unknown> | undefined)?.[name] || undefined;
    return member;
  }

  clone<T>(value: T): T {
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return value.map(item => this.clone(item)) as T;
    const copy: Record<string, unknown> = {};
    for (const name in value) copy[name] = this.clone(value[name]);
    return copy as T;
  }
}
