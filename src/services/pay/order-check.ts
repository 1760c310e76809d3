import { reportError } from '#engine';
import { log } from '#engine/log';
import { masked } from '#libs/log/masked';
import { parseRecord } from '../pattern/answers.ts';
import { TimerTask } from '../task-timer.ts';
import type { CheckListener, CheckResult } from './operations.ts';

const TARGET = 'query_order';
const DELAY_SECONDS = 3;
const MOST_QUERIES = 5;

export interface CheckedOrder {
  isPaid: boolean;
  /** As the pay server knows it; absent when the server refused. */
  payId?: string;
}

/**
 * Asks the pay server about an order until it answers, every three seconds and at most five times. `done` is
 * called once, without an order when the server could not be reached.
 */
export function checkOrder(query: (listener: CheckListener) => void, done: (order?: CheckedOrder) => void): void {
  let queries = 0;

  function queryLater(reason: string): void {
    log('PayManager 添加query_order定时器, 3s秒后执行');
    TimerTask.addTask(DELAY_SECONDS, () => queryNow(reason), TARGET);
  }

  function queryNow(reason: string): void {
    queries += 1;
    log(reason);
    try {
      query(settle);
    } catch (error) {
      reportError(error);
      settle(-1, '');
    }
  }

  function settle(...[code, text]: CheckResult): void {
    log(`PayManager 移除query_order定时器 ret：${code} result：${masked(text)}`);
    TimerTask.removeTaskByTarget(TARGET);
    const answer = code === -1 ? undefined : parseRecord(text);
    if (answer) {
      done(readOrder(code, answer));
    } else if (queries < MOST_QUERIES) {
      log('PayManager 查询失败 继续查询');
      queryLater('PayManager 网络原因失败，再次请求');
    } else {
      log('PayManager 定时器循环次数达到上限，停止请求');
      done();
    }
  }

  queryLater('PayManager 收到结果回调查询订单状态');
}

function readOrder(code: number, { isConsume, tradeState, payId }: Record<string, unknown>): CheckedOrder {
  log(`PayManager 查询成功 isConsume:${isConsume} tradeState:${tradeState}`);
  // The server writes the flag as text.
  const isPaid = isConsume === 'false' && tradeState === 'SUCCESS';
  const isKnown = (isPaid || code === 1) && payId !== undefined;
  return { isPaid, payId: isKnown ? String(payId) : undefined };
}
