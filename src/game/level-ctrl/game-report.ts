/** Tells the attribution service what happens in the levels. Nobody waits for its answer. */
import { log } from '#core';
import { HttpHelper, LoginModel } from '#libs';
import { settings } from '#services';

const PATH = '/v2/attribution/gameReport';

/** What is reported, by number. */
export const reported = {
  entered: [1, '进入关卡'],
  passed: [2, '通过关卡'],
  unlocked: [3, '视频解锁'],
  hint: [4, '视频获得提示'],
  answer: [5, '视频获得答案'],
} as const;

/** Without the service's address nothing is sent. */
export function sendGameReport(event: number, event_name: string, value: string): void {
  const { attributionHost, hostAppId } = settings;
  const uid = LoginModel.instance.uid;
  const record = { gid: 'wx_qmtrel', appid: hostAppId, uid, version: '1.0.0', event, event_name, value };
  log(`日志上报:${JSON.stringify(record)}`);
  if (!attributionHost) return;
  HttpHelper.sendRequest('POST', attributionHost + PATH, record, {}, reply => log(`日志上报:${JSON.stringify(reply)}`));
}
