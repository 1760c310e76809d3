/**
 * Where an app keeps the versions that it has downloaded: two folders of its own, in turn, so that the one which runs
 * is never touched. The app serves both beside the page. A new version is on trial until it has reached the home
 * screen. A player may close it before that, so it has two starts; then it makes way for the one before.
 */
import { device } from '#device';
import { storage } from '#engine/storage';
import { vq } from '../facade/vq.ts';
import { parseJson } from '../utils/json.ts';
import { isObject } from '../utils/type-util.ts';

/** The stored item with the folders that the next start opens in place of the packaged one, in a JSON list: the newest, then the one before. */
const SEARCH_PATHS = 'HotUpdateSearchPaths';
/** The folder on trial, and how often it has been opened. */
const TRIAL = 'HotUpdateTrial';
/** The last version that failed its trial. */
const REFUSED = 'HotUpdateRefused';
/** The last version that the device had no room for. */
export const TOO_BIG = 'HotUpdateTooBig';

/** What has to outlive everything else that is stored. */
export const updateItems = [SEARCH_PATHS, TRIAL, REFUSED, TOO_BIG];

/** Within which a new version has to reach the home screen. */
const STARTS = 2;

export const updateFolder = (): string => `${vq.env.USER_DATA_PATH}/update/`;
const folders = (): string[] => ['a', 'b'].map(name => `${updateFolder()}${name}/`);

export const isRunning = (folder: string): boolean => device.addressOf(folder) === device.addressOf('.');

export const freeFolder = (): string => folders().find(folder => !isRunning(folder))!;

function searchPaths(): string[] {
  const paths = parseJson(storage.getItem(SEARCH_PATHS) ?? '');
  return Array.isArray(paths) ? paths.filter(path => folders().includes(path)) : [];
}

export const newestFolder = (): string | undefined => searchPaths()[0];

/** Undefined for a version that is not on trial. */
function startsOf(folder: string): number | undefined {
  const trial = parseJson(storage.getItem(TRIAL) ?? '');
  return isObject(trial) && trial.folder === folder ? Number(trial.starts) || 0 : undefined;
}
const trialOf = (folder: string, starts: number): string => JSON.stringify({ folder, starts });

/** From here on the game starts there. False when the device is full. */
export const startFrom = (folder: string): boolean =>
  // The trial first: it says nothing as long as the paths lead elsewhere.
  storage.setItems({
    [TRIAL]: trialOf(folder, 0),
    [SEARCH_PATHS]: JSON.stringify([folder, ...folders().filter(isRunning)]),
  });

export function startFromOneBefore(): void {
  const [, ...before] = searchPaths();
  if (before.length) storage.setItem(SEARCH_PATHS, JSON.stringify(before));
  else startFromPackage();
}

export const startFromPackage = (): void => storage.removeItem(SEARCH_PATHS);

/** Notes that the folder is opened now. */
export function open(folder: string): void {
  const starts = startsOf(folder);
  if (starts !== undefined) storage.setItem(TRIAL, trialOf(folder, starts + 1));
}

export const hasFailed = (folder: string): boolean => (startsOf(folder) ?? 0) >= STARTS;

export const isOnTrial = (): boolean => folders().some(folder => startsOf(folder) !== undefined && isRunning(folder));

/** The game has reached the home screen: the running version stays. */
export function keepVersion(): void {
  if (isOnTrial()) storage.removeItem(TRIAL);
}

export const refuse = (version: string): boolean => storage.setItem(REFUSED, version);
export const isRefused = (version: string): boolean => storage.getItem(REFUSED) === version;
