/** Plays the second game server: gives a token and a secret, then takes only requests that carry both. */
import { createDecipheriv } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { TestServer } from './http-server.ts';

const TOKEN = 'second-token';
/**
 * Sixteen characters, as AES-128 needs. `game/auth` hands it out and `read` decrypts with it, so
 * both must use the same value.
 */
const SECRET = '0123456789abcdef';

// biome-ignore lint/suspicious/noExplicitAny: every route has fields of its own
type Fields = Record<string, any>;

export class SecondServer extends TestServer {
  readonly requests: { route: string; data: Fields }[] = [];
  /**
   * Shared by `game/update`, which overwrites one key at a time, and `game/download`, which
   * returns the whole record.
   */
  readonly stored: Record<string, string> = {};
  loginInfo: Fields = { user_id: 7, channel: 'toutiao', add_time: 0, update_time: 0 };

  dataOf(route: string): Fields[] {
    return this.requests.filter(request => request.route === route).map(({ data }) => data);
  }

  /**
   * The body is read and recorded before the token is checked, so requests answered with 401 also
   * appear in `requests`. A body that cannot be decrypted throws before it is recorded.
   */
  answer(route: string, body: string, { headers }: IncomingMessage): unknown {
    const data = this.read(route, body);
    this.requests.push({ route, data });
    if (route !== 'game/auth' && headers.authorization !== TOKEN) return { code: 401, msg: '未授权' };
    const handler = this.routes[route];
    // `?? null` keeps the `data` field for handlers that return nothing, since JSON drops
    // undefined fields.
    return handler ? { code: 1, msg: '', data: handler(data) ?? null } : { code: 404, msg: `没有 ${route}` };
  }

  /**
   * `game/auth` arrives as plain JSON because the client has no secret yet; later bodies wrap
   * Base64 ciphertext in `_data`.
   */
  private read(route: string, body: string): Fields {
    if (route === 'game/auth') return JSON.parse(body);
    const decipher = createDecipheriv('aes-128-ecb', SECRET, null);
    return JSON.parse(decipher.update(JSON.parse(body)._data, 'base64', 'utf8') + decipher.final('utf8'));
  }

  private readonly routes: Record<string, (data: Fields) => unknown> = {
    'game/auth': () => ({ token: TOKEN, secret: SECRET }),
    'game/login': () => this.loginInfo,
    'game/config': () => ({ open: true }),
    'game/video': () => null,
    'game/update': ({ key, data }) => {
      this.stored[key] = data;
    },
    'game/download': () => this.stored,
    'attribution/dyReport': () => null,
    'attribution/ztReport': () => null,
  };
}
