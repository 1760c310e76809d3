import { log } from '#engine/log';
import { random } from '#engine/random';
import { callSafely } from '#libs/core/settle';
import { masked } from '#libs/log/masked';
import { postText } from '#libs/net/post-text';
import { signatureOf } from '#libs/utils/signature';
import { CoreManager } from './core/manager.ts';
import { gives, java, logged, type Operations, selector } from './pattern/operations.ts';
import { serviceOf } from './pattern/service.ts';
import { Utils } from './utils.ts';

export interface ToolInterface {
  shockPhone(): void;
  applicationExit(): void;
  setKeyEnable(): void;
}

export const toolOperations: Operations<ToolInterface> = {
  shockPhone: {
    android: logged('ShockPhone', java('shockPhone', '()V')),
    ios: selector('ShockPhone'),
    pc: gives(),
  },
  applicationExit: {
    android: logged('ApplicationExit', java('applicationExit', '()V')),
    ios: selector('ApplicationExit'),
    pc: gives(),
  },
  setKeyEnable: {
    android: logged('SetKeyEnable', java('setKeyEnable', '()V')),
    ios: selector('SetKeyEnable'),
    pc: gives(),
  },
};

/** Characters that cannot be mistaken for each other. */
const NONCE_ALPHABET = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz0123456789';

/** Small device actions, and the network tools of the pay service. */
export class ToolManager extends serviceOf(toolOperations, 'ToolManager') {
  static readonly Instance: ToolManager = new ToolManager();

  getRandomString(count: number): string {
    const draw = () => NONCE_ALPHABET[Math.floor(random() * NONCE_ALPHABET.length)];
    return Array.from({ length: count }, draw).join('');
  }

  base64Encode(text: string): string {
    return Utils.base64_encode(text);
  }

  base64Decode(text: string): string {
    return Utils.base64_decode(text);
  }

  /** Signs a record with the app's key. */
  genSign(record: Record<string, unknown>): string {
    return signatureOf(record, CoreManager.Instance.getAppKey());
  }

  /** Sends a form; answers once, with null for everything but a text that came with success. */
  httpRequest(url: string, body: string, callback: (ok: boolean, text: string | null) => void): void {
    log(`httpRequest url = ${url}, value = ${masked(body)}`);
    postText(url, body).then(text => {
      log(`httpRequest 请求返回 ${masked(text ?? '')}`);
      callSafely(callback, text !== null, text);
    });
  }
}
