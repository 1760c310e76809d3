/**
 * Where an app keeps the versions that it has downloaded: two folders of its own, in turn, so that the one which runs
 * is never touched. The app serves both beside the page.
 */
import { storage } from '#engine/storage';
import { vq } from '../facade/vq.ts';
import { parseJson } from '../utils/json.ts';

/** The stored item with the folder that the next start opens in place of the packaged one, in a JSON list. */
export const SEARCH_PATHS = 'HotUpdateSearchPaths';

const folders = (): string[] => ['a', 'b'].map(name => `${vq.env.USER_DATA_PATH}/update/${name}/`);

/** The folder of the running page. */
export const runningFolder = (): string => new URL('.', location.href).href;

const addressOf = (folder: string): string => new URL(folder, location.href).href;

export const freeFolder = (): string => folders().find(folder => addressOf(folder) !== runningFolder())!;

export function newestFolder(): string | undefined {
  const paths = parseJson(storage.getItem(SEARCH_PATHS) ?? '');
  return folders().find(folder => Array.isArray(paths) && paths[0] === folder);
}

/** From here on the game starts there. One item, so that it is done or not. */
export const startFrom = (folder: string): boolean => storage.setItem(SEARCH_PATHS, JSON.stringify([folder]));

export const startFromPackage = (): void => storage.removeItem(SEARCH_PATHS);
