import { callSafely } from '#libs/core/settle';
import { masked } from '#libs/log/masked';
import { parseJson } from '#libs/utils/json';
import { log } from './log.ts';
import type { Surroundings } from './surroundings.ts';

/** Without success there is no reply, or what the host says about its failure. */
export type ReplyListener = (ok: boolean, reply?: unknown) => void;

/** The one address that takes bare records; all others take forms. */
const RECORDS = 'postLittleGameData';

export const createHttp = (post: Surroundings['post']) => ({
  /** One POST, answered once. The reply is read as JSON unless its text is asked for. */
  httpRequest(url: string | undefined, value: unknown, callback?: ReplyListener, asText = false): void {
    const isRecord = url?.includes(RECORDS);
    const body = isRecord ? JSON.stringify(value) : String(value);
    const contentType = isRecord ? 'application/octet-stream' : 'application/x-www-form-urlencoded';
    log(`httpRequest : ${url} value :${masked(body)}`);
    // An address that was never set would otherwise lead to the page itself.
    const answer = url ? post(url, body, contentType) : Promise.resolve(null);
    void answer.then(text => {
      log(`normal xhr:\n${text === null ? 'fail' : masked(text)}`);
      const reply = text === null || asText ? text : parseJson(text);
      if (reply) callSafely(callback, true, reply);
      else callSafely(callback, false);
    });
  },
});

export type Http = ReturnType<typeof createHttp>;
