/**
 * The game's files: those of its packages, and those from an address, which are kept on the phone. The name of a file
 * changes with what is in it, so that a kept one never grows old.
 */
import type { LoadedFile, UnderWay } from '../device.ts';
import { host, type Task } from './api.ts';
import { aborted } from './network.ts';
import { loadPackage } from './packages.ts';

interface HostFile extends LoadedFile {
  path: string;
}

const isRemote = (url: string): boolean => /^https?:/.test(url);
const folder = `${host.env?.USER_DATA_PATH}/files`;
const files = host.getFileSystemManager();

const read = (filePath: string, part?: { position: number; length: number }): Promise<ArrayBuffer> =>
  new Promise((resolve, reject) =>
    files.readFile({
      filePath,
      ...part,
      success: ({ data }) => resolve(data),
      fail: ({ errMsg }) => reject(new Error(errMsg)),
    }),
  );

const fileAt = (path: string): HostFile => ({ path, arrayBuffer: () => read(path) });

export const pathOf = (file: LoadedFile): string => (file as HostFile).path;

// ---- what is kept

/** The names of those that this run of the game uses: the others may go when there is no room. */
const used = new Set<string>();

function keptFiles(): Set<string> {
  try {
    files.mkdirSync(folder, true);
  } catch {
    // It is there already.
  }
  try {
    return new Set(files.readdirSync(folder));
  } catch {
    return new Set();
  }
}
let kept: Set<string> | undefined;

const save = (tempFilePath: string, filePath: string): Promise<boolean> =>
  new Promise(resolve =>
    files.saveFile({ tempFilePath, filePath, success: () => resolve(true), fail: () => resolve(false) }),
  );

function makeRoom(): void {
  for (const name of kept!) {
    if (used.has(name)) continue;
    try {
      files.unlinkSync(`${folder}/${name}`);
      kept!.delete(name);
    } catch {
      // It stays. There may be room enough without it.
    }
  }
}

/** Without room a file serves from where the host has put it, until the game ends. */
async function keep(name: string, tempFilePath: string): Promise<string> {
  const path = `${folder}/${name}`;
  let isKept = await save(tempFilePath, path);
  if (!isKept) {
    makeRoom();
    isKept = await save(tempFilePath, path);
  }
  if (isKept) kept!.add(name);
  return isKept ? path : tempFilePath;
}

// ---- how they come

/** The game's own are named after what is in them. */
const isOwn = (name: string): boolean => /^[\w-]{20}\.\w+$/.test(name);

/** Some servers answer a page, and call it a success, where a file is missing. */
const isPage = (path: string): Promise<boolean> =>
  read(path, { position: 0, length: 1 }).then(
    content => new Uint8Array(content)[0] === '<'.charCodeAt(0),
    () => false,
  );

const SIGN_OF_LIFE = new Uint8Array();
type Answer = { status: number; file: LoadedFile };

export function download(url: string, arrived: (part: Uint8Array, at: number) => void): UnderWay<Answer> {
  if (!isRemote(url)) return { result: packed(url), abort() {} };
  const name = url.slice(url.lastIndexOf('/') + 1);
  kept ??= keptFiles();
  used.add(name);
  if (kept.has(name))
    return { result: Promise.resolve({ status: 200, file: fileAt(`${folder}/${name}`) }), abort() {} };

  let task: Task | undefined;
  let abort = () => {};
  const result = new Promise<Answer>((resolve, reject) => {
    abort = () => {
      task?.abort();
      reject(aborted());
    };
    task = host.downloadFile({
      url,
      success: async ({ statusCode, tempFilePath }) => {
        const file = fileAt(tempFilePath);
        if (statusCode >= 400 || !isOwn(name)) resolve({ status: statusCode, file });
        else if (await isPage(tempFilePath)) resolve({ status: 404, file });
        else resolve({ status: statusCode, file: fileAt(await keep(name, tempFilePath)) });
      },
      fail: ({ errMsg }) => reject(new Error(errMsg)),
    });
    task?.onProgressUpdate?.(() => arrived(SIGN_OF_LIFE, 0));
  });
  return { result, abort };
}

/** Those of further packages begin with the package's name. */
async function packed(path: string): Promise<Answer> {
  const [, name] = /^packages\/([^/]+)\//.exec(path) ?? [];
  if (name) await loadPackage(name);
  return { status: 200, file: fileAt(path) };
}
