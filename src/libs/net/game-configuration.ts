/** The game configuration: parts that lie elsewhere are fetched, and the last one stays on the device. */
import { AppModel } from '../core/app-model.ts';
import { vq } from '../facade/vq.ts';
import { parseJson } from '../utils/json.ts';
import { isObject } from '../utils/type-util.ts';
import type { Data } from './game-server-client.ts';
import { HttpManager } from './http-manager.ts';
import { shippedJson } from './shipped-json.ts';

/** Configurations are larger than the answers of other routes. */
const FETCH_TIME = 30_000;

const folder = (): string => `${vq.env.USER_DATA_PATH}/config`;
const file = (): string => `${folder()}/vq_local_cfg${AppModel.instance.clientVersion}.json`;

const isRemote = (part: unknown): part is { cdn: unknown; url: string } => isObject(part) && !!part.cdn && !!part.url;

const fetchJson = (url: string): Promise<unknown> =>
  new Promise((resolve, reject) =>
    HttpManager.instance.request({
      url,
      method: 'GET',
      errorTimes: 0,
      timeout: FETCH_TIME,
      success: (text: string) => {
        const content = parseJson(text);
        if (content === undefined) reject(new Error(`${url} is no JSON`));
        else resolve(content);
      },
      fail: reject,
    }),
  );

/** Replaces every part that names an address by what lies there. */
export async function fetchRemoteParts(configuration: Data): Promise<Data> {
  const parts = Object.entries(configuration).map(async ([name, part]) => [
    name,
    isRemote(part) ? await fetchJson(part.url) : part,
  ]);
  return Object.fromEntries(await Promise.all(parts));
}

export function keepConfiguration(configuration: Data): void {
  const files = vq.getFileSystemManager();
  files.mkdir({
    dirPath: folder(),
    recursive: true,
    complete: () => files.writeFile({ filePath: file(), data: JSON.stringify(configuration), encoding: 'utf-8' }),
  });
}

function readKept(): unknown {
  try {
    return parseJson(vq.getFileSystemManager().readFileSync(file(), 'utf-8') ?? '');
  } catch {
    return undefined;
  }
}

/** What was kept last, else what the app brings along, else nothing. Never rejects. */
export async function localConfiguration(): Promise<Data> {
  const kept = vq.gameConfig.mixedLogin ? readKept() : undefined;
  return isObject(kept) ? kept : shippedJson('config/vq_local_cfg');
}
