import { clock } from '#engine/clock';
import { log } from '#engine/log';
import { callSafely } from '../core/settle.ts';
import { parseJson } from '../utils/json.ts';
import { isObject } from '../utils/type-util.ts';
import { exchange, type Reply } from './transport.ts';

export const NetErrCode = { Timeout: 255, UnknownError: 404, Success: 1, Fail: 0 } as const;

const GUARD_TIME = 50_000;
const REQUEST_TIME = 60_000;

type Params = Record<string, unknown>;
// biome-ignore lint/suspicious/noExplicitAny: every server answers a record of its own
type Callback = (answer: any) => void;

const queryText = (params: Params): string =>
  Object.entries(params)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

/** Undefined for a refusal by status, which leaves the answer to the guard. */
function readReply({ status, content }: Reply): object | undefined {
  if (status < 200 || status >= 300) return undefined;
  if (!content) return {};
  const answer = parseJson(content as string);
  return isObject(answer) ? answer : { code: NetErrCode.UnknownError };
}

/** Single JSON requests to other services; the callback is called exactly once. */
export class HttpHelper {
  /** Other headers than the content type are not sent. */
  static sendRequest(method: string, url: string, params: Params, _headers: unknown, callback: Callback): void {
    let answered = false;
    const answer = (result: object) => {
      if (answered) return;
      answered = true;
      clock.clear(guard);
      callSafely(callback, result);
    };
    const guard = clock.setTimeout(() => {
      log('-----http helper timeout');
      answer({ code: NetErrCode.Timeout });
    }, GUARD_TIME);

    const sorted = HttpHelper.objSort(params);
    const posts = method === 'POST';
    exchange({
      url: posts ? url : `${url}?${queryText(sorted)}`,
      method,
      headers: { 'Content-Type': 'application/json' },
      body: posts ? JSON.stringify(sorted) : undefined,
      timeout: REQUEST_TIME,
    }).then(
      reply => {
        const result = readReply(reply);
        if (result) answer(result);
      },
      () => answer({ code: NetErrCode.UnknownError }),
    );
  }

  static objSort(record: Params): Params {
    return Object.fromEntries(Object.entries(record).sort(([first], [second]) => (first < second ? -1 : 1)));
  }
}
