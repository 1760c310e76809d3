import { isZero, publish } from './pattern/answers.ts';
import { java, says, selector } from './pattern/operations.ts';
import { type AskingOperations, askingServiceOf } from './pattern/service.ts';

export interface NetCashInterface {
  netCashLogin(): void;
  netCashGetUserInfo(first: string, apiToken: string): void;
  netCashGetUserInfoWithParam(first: string, apiToken: string): void;
  netCashEnterWallet(): void;
  netCashBindWX(first: string, accessToken: string, nickName: string, head: string): void;
  netCashWXLogin(first: string, accessToken: string, nickName: string, head: string): void;
  netCashQuickAward(first: number, scene: string, isVideo: number): void;
  netCashWithdraw(first: number, amount: number): void;
  netCashLimitWithdraw(first: number, amount: number): void;
  netCashGetPigglyInfo(): void;
  netCashGetPiggly(): void;
  netCashGetRecordRequire(first: string): void;
  netCashGetWithDrawConfig(): void;
  netCashGetRequireWithDraw(first: string, userType: string, amount: number): void;
  netCashNewWithDraw(first: string, userType: string, amount: number): void;
  netCashGetCoins(): void;
  netCashAwardCoins(first: number): void;
  netCashWithDrawCoins(first: string, drawType: number, amount: number): void;
}

const pc = says('function un work');

/** The shell's methods bear the operation's name on both systems; iOS writes it with a capital. */
const row = (action: string, method: string, signature: string, labels = '') => ({
  action,
  android: java(method, signature),
  ios: selector(method[0].toUpperCase() + method.slice(1) + labels),
  pc,
});

export const netCashOperations: AskingOperations<NetCashInterface> = {
  netCashLogin: row('guest_login', 'netCashLogin', '()V'),
  netCashGetUserInfo: row('get_user', 'netCashGetUserInfo', '(TT)V', ':apiToken:'),
  netCashGetUserInfoWithParam: {
    ...row('get_user', 'netCashGetUserInfoWithParam', '', ':apiToken:'),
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
    ...row('new_withdraw', 'netCashNewWithDraw', '', ':userType:amount:'),
    android: java('netCashGetNewWithDraw', '(TTF)V'),
  },
  netCashGetCoins: row('coins', 'netCashGetCoins', '()V'),
  netCashAwardCoins: row('award_coins', 'netCashAwardCoins', '(I)V', ':'),
  netCashWithDrawCoins: row('withdraw_coins', 'netCashWithDrawCoins', '(TIF)V', ':drawType:amount:'),
};

/** The cash wallet, offered by the native shells. */
export class NetCashManager extends askingServiceOf(netCashOperations, 'NetCashManager') {
  static readonly Instance: NetCashManager = publish('NetCashManager', new NetCashManager());

  GetNetCashCallBack(result: unknown, action: string, payload: string): void {
    this.answer('GetNetCashCallBack', isZero(result), result, action, payload);
  }
}
