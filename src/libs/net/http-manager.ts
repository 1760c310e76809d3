import { clock } from '#engine/clock';
import { type Answers, settleOnce } from '../core/settle.ts';
import * as Logger from '../log/logger.ts';
import { exchange } from './transport.ts';

export const NETWORK_FAILURE = '网路请求失败，请检查网络状态';
const RETRY_DELAY = 1000;

// biome-ignore lint/suspicious/noExplicitAny: text or bytes, as the request asked for
export interface HttpRequest extends Answers<any, Error> {
  url: string;
  method?: 'POST' | 'GET' | 'PUT' | 'DELETE' | 'HEAD';
  /** Sent with "POST" only. */
  data?: string;
  header?: Record<string, string>;
  responseType?: 'arraybuffer' | 'text';
  /** Milliseconds for each attempt. */
  timeout?: number;
  /** Attempts after the first. */
  errorTimes?: number;
}

/** The transport of the game-server clients: each request has a time limit and is tried again when it fails. */
export class HttpManager {
  static readonly instance = new HttpManager();

  readonly config = { timeout: 3000 };

  request(request?: HttpRequest): void {
    if (!request) Logger.e('请求不能为空');
    else if (!request.url) Logger.e('请设置请求地址');
    else void this.run(request);
  }

  private async run(request: HttpRequest): Promise<void> {
    const { success, fail } = settleOnce(request);
    for (let attemptsLeft = 1 + (request.errorTimes ?? 1); ; ) {
      const content = await this.attempt(request);
      if (content !== undefined) return success(content);
      attemptsLeft -= 1;
      if (attemptsLeft <= 0) return fail(new Error(NETWORK_FAILURE));
      await clock.wait(RETRY_DELAY);
    }
  }

  /** Undefined when it failed, for whatever reason. */
  private async attempt(request: HttpRequest): Promise<string | ArrayBuffer | undefined> {
    const { url, method = 'POST', data, header, timeout = this.config.timeout, responseType } = request;
    try {
      const { status, content } = await exchange({
        url,
        method,
        headers: header,
        body: method === 'POST' ? data : undefined,
        timeout,
        binary: responseType === 'arraybuffer',
      });
      return status >= 200 && status < 400 ? content : undefined;
    } catch {
      return undefined;
    }
  }
}
