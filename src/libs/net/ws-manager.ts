import { device } from '#device';
import type { Socket } from '#engine/device/device';
import { log } from '#engine/log';
import { callSafely } from '../core/settle.ts';
import * as Logger from '../log/logger.ts';
import { parseJson } from '../utils/json.ts';

/** Web socket connections, one for each address, that exchange JSON. */
export class WSManager {
  static readonly instance = new WSManager();

  private readonly sockets = new Map<string, Socket>();

  connect(address: string, onOpen?: () => void, onMessage?: (value: unknown) => void): void {
    this.sockets.get(address)?.close();
    const socket = device.openSocket(address, {
      opened: () => {
        this.onOpen();
        callSafely(onOpen);
      },
      received: text => {
        const value = parseJson(text);
        if (value === undefined) return Logger.w('onmessage is no JSON', address);
        log('onmessage', value);
        this.onMessage();
        callSafely(onMessage, value);
      },
      closed: () => this.onClose(),
      failed: () => this.onError(),
    });
    this.sockets.set(address, socket);
  }

  send(address: string, value: unknown): void {
    if (this.isConnect(address)) this.sockets.get(address)!.send(JSON.stringify(value));
  }

  isConnect(address: string): boolean {
    return this.sockets.get(address)?.isOpen ?? false;
  }

  close(address: string): void {
    if (this.isConnect(address)) this.sockets.get(address)!.close();
  }

  onOpen(): void {
    Logger.d('ws onOpen');
  }
  onMessage(): void {
    Logger.d('ws onMessage');
  }
  onClose(): void {
    Logger.d('ws onClose');
  }
  onError(): void {
    Logger.d('ws onError');
  }
}
