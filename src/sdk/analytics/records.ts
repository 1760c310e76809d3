/** Everything that is counted goes out as one record, with the player, the device and the way in. Nobody waits for it. */
import { callSafely } from '#libs/core/settle';
import type { DeviceRecord, Fields, LaunchOptions } from '../host.ts';
import { log } from '../log.ts';
import { json, memberOf, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { channelOf, keepTraces, keptTraces } from './attribution.ts';

/** Events that an install reports once, with the marks that say so. */
const onceMarks: Record<string, string> = { active: 'ptActive', active_register: 'ptRegister' };

/** The login record carries the kind of network, if the host tells it by then. */
const NETWORK_WAIT_SECONDS = 3;

const launchOf = (sdk: Rksdk): LaunchOptions | undefined => sdk.pt?.getLaunchOptionsSync();

export const createTj = (sdk: Rksdk) => ({
  /** Where the install came from. */
  channel: '',

  initTj: (): void => sdk.tj.initChannel(),

  /** What the first launch query says stays. */
  initChannel(): void {
    const query = launchOf(sdk)?.query;
    if (!query) return;
    const { data } = sdk;
    const keepFirst = (item: string, value?: string) => {
      if (!data.getItem(item, '') && value) data.setItem(item, value);
    };
    keepFirst('rksdkBuyAccount', query.account);
    keepFirst('rksdkBuyChannel', query.channel);
    keepFirst('rksdkPid', query.pid);
    keepFirst('customChannel', query.channel);
    sdk.tj.channel = data.getItem('customChannel', '');
  },

  /** Whatever is wrong with a record, what it tells of goes on. */
  reportData(type: string, eventid: string, payload?: unknown): void {
    callSafely(() => report(sdk, type, eventid, payload));
  },

  loginPost(): void {
    const { data, tj } = sdk;
    data.excuteOnInitOpenidCallFun(data.openid, data.ptOpenid);
    const launch = launchOf(sdk);
    log(`loginPost : ${json(launch)}`);
    tj.reportData('custom', 'login', { label: launch?.query?.channel || '', ...wayIn(launch) });
  },

  /** Tells the listener of the start how the login record was received. */
  loginPostCallFun(ok: boolean, reply?: unknown): void {
    const { data, pt } = sdk;
    const listener = data.onInitObj;
    const res = memberOf(reply, 'res');
    const isWelcome = Number(res) === 1;
    const error = ok ? (isWelcome ? 0 : res) : -1;
    const result = { openid: data.openid, ptOpenid: data.ptOpenid, provider: pt?.channel, error };
    log(ok ? `loginPost result: ${json(reply)}` : 'loginPost failed!!!');
    callSafely(() => (ok && isWelcome ? listener?.success?.(result) : listener?.fail?.(result)));
    if (ok) callSafely(() => listener?.complete?.(result));
  },

  /** Once for each install. */
  reportInitSdk(): void {
    const { data, tj, version } = sdk;
    if (data.getItem('rksdkInit', '')) return log('sdk init 已上报！');
    const launch = launchOf(sdk);
    log(`sdk init post : ${json(launch)}`);
    log('sdk init 上报！');
    data.setItem('rksdkInit', 'true');
    tj.reportData('custom', 'init', { label: tj.channel, rksdkVersion: version, ...wayIn(launch) });
  },
});

function report(sdk: Rksdk, type: string, eventid: string, payload: unknown): void {
  const query = launchOf(sdk)?.query;
  const device = sdk.pt?.getSystemInfoSync();
  const record: Fields = { ...baseRecord(sdk, device), type, eventid, data: payload };
  if (query?.pid) record.pid = query.pid;
  if (type === 'tracking') {
    if (!passesOnce(sdk, eventid)) return;
    if (eventid === 'active' && query) keepTraces(sdk.data, query);
    Object.assign(record, keptTraces(sdk.data));
  } else if (query) {
    const channel = channelOf(query);
    if (channel) sdk.data.setItem('customChannel', channel);
    Object.assign(record, { channel: channel ?? '', query: json(query) });
  }
  if (eventid === 'login') sendLogin(sdk, record, device);
  else sdk.http.httpRequest(sdk.data.tjUrl, record);
}

function wayIn(launch: LaunchOptions | undefined): Fields {
  return launch ? { scene: textOf(launch.scene), via: launch.query?.via || undefined } : {};
}

function baseRecord(sdk: Rksdk, device: DeviceRecord | undefined): Fields {
  const { data, pt } = sdk;
  return {
    type: '',
    eventid: '',
    openid: data.openid,
    appid: data.appid,
    pid: undefined,
    channel: '',
    data: undefined,
    unionid: data.unionid,
    version: pt?.getMiniGameVersion() ?? '',
    platform: device?.platform,
    provider: pt?.channel,
    openCode: data.openCode,
    usercode: data.usercode,
    ts_ms: sdk.tools.timeStamp(),
    rksdkVersion: sdk.version,
    ip: data.getItem('local_Ip', ''),
  };
}

function passesOnce({ data }: Rksdk, eventid: string): boolean {
  const mark = onceMarks[eventid];
  if (!mark) return true;
  if (data.getItem(mark, '')) return false;
  data.setItem(mark, 'true');
  return true;
}

function sendLogin(sdk: Rksdk, record: Fields, device: DeviceRecord | undefined): void {
  if (device) {
    const { platform, system, ...rest } = device;
    record.deviceInfo = { ...rest, os: platform, osui: system };
  }
  let isSent = false;
  const send = (wifi?: unknown): void => {
    if (isSent) return;
    isSent = true;
    sdk.timer.removeTaskByTarget(record);
    sdk.http.httpRequest(sdk.data.tjUrl, { ...record, wifi }, sdk.tj.loginPostCallFun);
  };
  sdk.timer.restart(record, NETWORK_WAIT_SECONDS, () => send());
  sdk.pt?.getNetworkType({ success: result => send(result.networkType), fail: () => send() });
}
