import { publish } from './pattern/answers.ts';
import { java, type Operations, says, selector } from './pattern/operations.ts';
import { type Callback, type Listener, zero } from './pattern/replies.ts';
import { serviceOf } from './pattern/service.ts';

export interface NetCashInterface {
  netCashLogin(listener?: Listener): void;
  netCashGetUserInfo(first: string, apiToken: string, listener?: Listener): void;
  netCashGetUserInfoWithParam(first: string, apiToken: string, listener?: Listener): void;
  netCashEnterWallet(listener?: Listener): void;
  netCashBindWX(first: string, accessToken: string, nickName: string, head: string, listener?: Listener): void;
  netCashWXLogin(first: string, accessToken: string, nickName: string, head: string, listener?: Listener): void;
  netCashQuickAward(first: number, scene: string, isVideo: number, listener?: Listener): void;
  netCashWithdraw(first: number, amount: number, listener?: Listener): void;
  netCashLimitWithdraw(first: number, amount: number, listener?: Listener): void;
  netCashGetPigglyInfo(listener?: Listener): void;
  netCashGetPiggly(listener?: Listener): void;
  netCashGetRecordRequire(first: string, listener?: Listener): void;
  netCashGetWithDrawConfig(listener?: Listener): void;
  netCashGetRequireWithDraw(first: string, userType: string, amount: number, listener?: Listener): void;
  netCashNewWithDraw(first: string, userType: string, amount: number, listener?: Listener): void;
  netCashGetCoins(listener?: Listener): void;
  netCashAwardCoins(first: number, listener?: Listener): void;
  netCashWithDrawCoins(first: string, drawType: number, amount: number, listener?: Listener): void;
}

const answered: Callback = {
  name: 'GetNetCashCallBack',
  takes: { result: 'status', action: 'action', info: 'text' },
};
const pc = says('function un work');

/** The shell's methods bear the operation's name on both systems; iOS writes it with a capital. */
const row = <S extends string>(action: string, method: string, signature: S, labels = '') => ({
  android: java(method, signature),
  ios: selector(method[0].toUpperCase() + method.slice(1) + labels),
  pc,
  answer: { by: answered, action, success: zero },
});

export const netCashOperations: Operations<NetCashInterface> = {
  netCashLogin: row('guest_login', 'netCashLogin', '()V'),
  netCashGetUserInfo: row('get_user', 'netCashGetUserInfo', '(TT)V', ':apiToken:'),
  netCashGetUserInfoWithParam: {
    ...row('get_user', 'netCashGetUserInfoWithParam', '(TT)V', ':apiToken:'),
    android: pc,
  },
  netCashEnterWallet: row('wallet', 'netCashEnterWallet', '()V'),
  netCashBindWX: row('bind_wx', 'netCashBindWX', '(TTTT)V', ':accessToken:nickName:head:'),
  netCashWXLogin: row('wx_login', 'netCashWXLogin', '(TTTT)V', ':accessToken:nickName:head:'),
  netCashQuickAward: row('quick_award', 'netCashQuickAward', '(ITI)V', ':scene:isVideo:'),
  netCashWithdraw: row('withdraw', 'netCashWithdraw', '(IF)V', ':amount:'),
  netCashLimitWithdraw: row('limit_withdraw', 'netCashLimitWithdraw', '(IF)V', ':amount:'),
  netCashGetPigglyInfo: row('piggly_info', 'netCashGetPigglyInfo', '()V'),
  netCashGetPiggly: row('piggly', 'netCashGetPiggly', '()V'),
  netCashGetRecordRequire: row('record_require', 'netCashGetRecordRequire', '(T)V', ':'),
  netCashGetWithDrawConfig: row('withdraw_config', 'netCashGetWithDrawConfig', '()V'),
  netCashGetRequireWithDraw: row('require_withdraw', 'netCashGetRequireWithDraw', '(TTF)V', ':userType:amount:'),
  netCashNewWithDraw: {
    ...row('new_withdraw', 'netCashNewWithDraw', '(TTF)V', ':userType:amount:'),
    android: java('netCashGetNewWithDraw', '(TTF)V'),
  },
  netCashGetCoins: row('coins', 'netCashGetCoins', '()V'),
  netCashAwardCoins: row('award_coins', 'netCashAwardCoins', '(I)V', ':'),
  netCashWithDrawCoins: row('withdraw_coins', 'netCashWithDrawCoins', '(TIF)V', ':drawType:amount:'),
};

/** The cash wallet, offered by the native shells. */
export class NetCashManager extends serviceOf(netCashOperations, 'NetCashManager') {
  static readonly Instance: NetCashManager = publish('NetCashManager', new NetCashManager());
}
