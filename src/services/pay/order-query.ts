/** Asks the pay server for the state of an order; the answer goes to `OrderCheckCallBack` of the pay manager. */
import { clock } from '#engine/clock';
import { log } from '#engine/log';
import { masked } from '#libs/log/masked';
import { CoreManager } from '../core/manager.ts';
import { deliver, parseRecord } from '../pattern/answers.ts';
import { ToolManager } from '../tool.ts';
import { Utils } from '../utils.ts';

const NONCE_LENGTH = 25;
const SERVED = 200;

function answerQuery(code: 1 | 0 | -1, text = ''): void {
  deliver('PayManager', 'OrderCheckCallBack', `${code}#query#${Utils.base64_encode(text)}`);
}

export function failOrderQuery(): void {
  answerQuery(-1);
}

function signed<T extends Record<string, unknown>>(record: T): T & { sign: string } {
  return { ...record, sign: ToolManager.Instance.genSign(record) };
}

function send(operation: string, url: string, body: string): void {
  ToolManager.Instance.httpRequest(url, body, (_ok, text) => {
    // An answer that is no JSON tells nothing about the order: it counts as none.
    const answer = text === null ? undefined : parseRecord(text);
    log(answer ? `PayManager ${operation} success info = ${masked(text)}` : `PayManager ${operation} fail`);
    if (text !== null && answer) answerQuery(Number(answer.code) === SERVED ? 1 : 0, text);
    else failOrderQuery();
  });
}

export function queryOrderInGame(transactionId: string): void {
  const core = CoreManager.Instance;
  const record = signed({
    appid: core.getAppid(),
    transactionId,
    nonceStr: ToolManager.Instance.getRandomString(NONCE_LENGTH),
  });
  const body = `value=${Utils.base64_encode(JSON.stringify(record))}`;
  send('queryOrderInGame', core.getHostUrl('p', '/pay/order/v3/query'), body);
}

/** The iOS pay server takes the record itself, with a time that the signature leaves out. */
export function queryOrderOnIos(transactionId: string): void {
  const core = CoreManager.Instance;
  const record = signed({
    appId: core.getAppid(),
    transactionId,
    nonceStr: ToolManager.Instance.getRandomString(NONCE_LENGTH),
    timestamp: clock.now(),
  });
  send('queryOrder', core.getHostUrl('c', '/pay/queryOrder/v3?value='), JSON.stringify(record));
}
