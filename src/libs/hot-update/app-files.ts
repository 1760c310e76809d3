/** Files of the app: it serves what is written here at the same path beside the page. */

import { device } from '#device';
import type { Answers } from '../core/settle.ts';
import type { HostError } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import { exchange } from '../net/transport.ts';
import { bytesToBase64, utf8Parse, utf8Text } from '../utils/base64.ts';

const READING_TIME = 60_000;

/** No other file will do better: the device has no room, or the server has fallen silent. */
export class Hopeless extends Error {
  constructor(readonly reason: 'no room' | 'silence') {
    super(reason);
  }
}

const asked = (operation: (answers: Answers<void, HostError>) => void): Promise<void> =>
  new Promise((success, fail) => operation({ success, fail: error => fail(new Error(error?.errMsg)) }));

export const makeFolder = (dirPath: string): Promise<void> =>
  asked(answers => vq.getFileSystemManager().mkdir({ dirPath, recursive: true, ...answers }));

/** One that isn't there is gone as well. */
export const removeFolder = (dirPath: string): Promise<void> =>
  asked(answers => vq.getFileSystemManager().rmdir({ dirPath, recursive: true, ...answers })).catch(() => {});

export const writeFile = (filePath: string, content: Uint8Array | string): Promise<void> =>
  asked(answers => {
    const data = bytesToBase64(typeof content === 'string' ? utf8Parse(content) : content);
    vq.getFileSystemManager().writeFile({ filePath, data, encoding: 'base64', ...answers });
  }).catch(() => {
    throw new Hopeless('no room');
  });

/** From the app or from afar, as it is there now. */
export async function readFile(address: string): Promise<Uint8Array> {
  const url = device.addressOf(address);
  const reading = exchange({ url, method: 'GET', timeout: READING_TIME, binary: true, isFresh: true });
  const reply = await reading.catch(error => {
    throw error.name === 'AbortError' ? new Hopeless('silence') : error;
  });
  if (reply.status !== 200) throw new Error(`${url} answers ${reply.status}`);
  return new Uint8Array(reply.content as ArrayBuffer);
}

export const readText = async (address: string): Promise<string> => utf8Text(await readFile(address));
