/** Player accounts on the game's own server: log in or register, look up, report progress. */
import { masked } from '#libs/log/masked';
import { askHost } from '../ask-host.ts';
import type { Fields } from '../host.ts';
import { log } from '../log.ts';
import { encoded, isServed, json, memberOf, signed, textOf, timeText } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';

const profile = (values: unknown[]): Fields => {
  const [lv, level, gold, itemList] = values.map(textOf);
  return { lv, level, gold, itemList };
};

export const accountSystem = (sdk: Rksdk, host: 'wx' | 'tt') => {
  const { data } = sdk;

  const app = (): Fields => ({ pid: data.prjid, appid: data.appid });

  /** The device and the account's own data, which the game leaves open. */
  function account(cmd: string, loginId: string, { itemList, ...progress }: Fields): Fields {
    const empty = { pwd: '', email: '', userName: '' };
    const player = { wxid: data.openid, wxname: '', wxhead: '' };
    const device = { model: '', sysVer: '', brand: '', netType: '', lsn: '' };
    const advertisingIds = { aid: '', idfa: '' };
    return {
      ...{ cmd, loginId, ...empty, ...progress, accountType: '1', itemList },
      ...{ ...player, ...device, ...app(), ...advertisingIds },
    };
  }

  function send(label: string, action: 'login' | 'report', url: string | undefined, command: Fields): void {
    const value = encoded(signed(data.appKey, { ...command, timestamp: timeText(sdk) }));
    log(`${label} url = ${url}?value=${masked(value)}`);
    const answer = (success: boolean, reply: unknown) =>
      sdk.answerGame('ReportUserDataCallBack', action, success, json(reply));
    const answers = {
      success(result: unknown) {
        log(`${label} success = ${masked(json(result))}`);
        const reply = memberOf(result, 'data');
        answer(isServed(reply), reply);
      },
      fail(error: unknown) {
        log(`${label} fail = ${json(error)}`);
        answer(false, error);
      },
    };
    askHost(sdk.timer, answers, settle =>
      sdk.around.scope[host]?.request({
        url: url as string,
        method: 'POST',
        data: { value },
        header: { 'content-type': 'application/x-www-form-urlencoded' },
        ...settle,
      }),
    );
  }

  return {
    /** The publisher's own server and those of others keep their commands at different paths. */
    setGameSystemUrl(base: string): void {
      const { accountServer } = sdk.around.settings;
      const release = accountServer && base.startsWith(accountServer) ? '' : '/v2';
      data.gameSysLoginUrl = `${base}/rkwx/game/login${release}`;
      data.gameSysReportUrl = `${base}/rkwx/game/report${release}`;
      log(`设置用户系统url = ${base}`);
    },

    gameSystemLogin(...values: unknown[]): void {
      if (!data.openid) return log('openid 为空请检查配置是否正确');
      send('用户系统登录注册', 'login', data.gameSysLoginUrl, account('1001', '', profile(values.slice(0, 4))));
    },

    gameSystemQuery(loginId: unknown): void {
      const record = account('1002', textOf(loginId), profile(['', '', '', '']));
      send('用户系统查询', 'login', data.gameSysLoginUrl, record);
    },

    gameSystemReport(loginId: unknown, ...values: unknown[]): void {
      const record = { cmd: '2001', loginId: textOf(loginId), ...profile(values.slice(0, 4)), ...app() };
      send('用户系统上报', 'report', data.gameSysReportUrl, record);
    },
  };
};
