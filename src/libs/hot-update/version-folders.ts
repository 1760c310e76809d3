/**
 * Where an app keeps the versions that it has downloaded: two folders of its own, in turn, so that the one which runs
 * is never touched. The app serves both beside the page. A new version is on trial until it has reached the home
 * screen; one that is opened and does not get there makes way for the one before.
 */
import { device } from '#device';
import { storage } from '#engine/storage';
import { vq } from '../facade/vq.ts';
import { parseJson } from '../utils/json.ts';
import { isObject } from '../utils/type-util.ts';

/** The stored item with the folders that the next start opens in place of the packaged one, in a JSON list: the newest, then the one before. */
const SEARCH_PATHS = 'HotUpdateSearchPaths';
/** The folder on trial, and whether it has been opened. */
const TRIAL = 'HotUpdateTrial';
/** The last version that failed its trial. */
const REFUSED = 'HotUpdateRefused';
/** The last version that the device had no room for. */
export const TOO_BIG = 'HotUpdateTooBig';

/** What has to outlive everything else that is stored. */
export const updateItems = [SEARCH_PATHS, TRIAL, REFUSED, TOO_BIG];

const folders = (): string[] => ['a', 'b'].map(name => `${vq.env.USER_DATA_PATH}/update/${name}/`);

export const isRunning = (folder: string): boolean => device.addressOf(folder) === device.addressOf('.');

export const freeFolder = (): string => folders().find(folder => !isRunning(folder))!;

function searchPaths(): string[] {
  const paths = parseJson(storage.getItem(SEARCH_PATHS) ?? '');
  return Array.isArray(paths) ? paths.filter(path => folders().includes(path)) : [];
}

export const newestFolder = (): string | undefined => searchPaths()[0];

const trialOf = (folder: string): { isOpened: boolean } | undefined => {
  const trial = parseJson(storage.getItem(TRIAL) ?? '');
  return isObject(trial) && trial.folder === folder ? { isOpened: trial.isOpened === true } : undefined;
};
const setTrial = (folder: string, isOpened: boolean): string => JSON.stringify({ folder, isOpened });

/** From here on the game starts there. False when the device is full. */
export const startFrom = (folder: string): boolean =>
  // The trial first: it says nothing as long as the paths lead elsewhere.
  storage.setItems({
    [TRIAL]: setTrial(folder, false),
    [SEARCH_PATHS]: JSON.stringify([folder, ...folders().filter(isRunning)]),
  });

export function startFromOneBefore(): void {
  const [, ...before] = searchPaths();
  if (before.length) storage.setItem(SEARCH_PATHS, JSON.stringify(before));
  else storage.removeItem(SEARCH_PATHS);
}

/** Notes that the folder is opened now. */
export function open(folder: string): void {
  if (trialOf(folder)) storage.setItem(TRIAL, setTrial(folder, true));
}

export const hasFailed = (folder: string): boolean => trialOf(folder)?.isOpened === true;

export const isOnTrial = (): boolean => folders().some(folder => trialOf(folder) && isRunning(folder));

/** The game has reached the home screen: the running version stays. */
export function keepVersion(): void {
  if (isOnTrial()) storage.removeItem(TRIAL);
}

export const refuse = (version: string): boolean => storage.setItem(REFUSED, version);
export const isRefused = (version: string): boolean => storage.getItem(REFUSED) === version;
