/** The app always opens the packaged page. Where a newer version has been downloaded, the page goes on to that one. */
import { device } from '#device';
import { system } from '#engine/system';
import { vq } from '../facade/vq.ts';
import { readText, removeFolder } from './app-files.ts';
import { compareVersion, MANIFEST, PAGE, parseManifest } from './manifest.ts';
import {
  hasFailed,
  isRunning,
  newestFolder,
  open,
  refuse,
  startFromOneBefore,
  startFromPackage,
  updateFolder,
} from './version-folders.ts';

/** The manifest is written last: where there is one, the version is whole. */
const versionIn = async (folder: string): Promise<string | undefined> =>
  parseManifest(await readText(folder + MANIFEST).catch(() => ''))?.version;

/** In an app whose build has a version: see `gameConfig`. */
export async function runningManifest(): Promise<string | null> {
  if (!system.isNative || !vq.gameConfig.clientVersion) return null;
  return readText(MANIFEST).catch(() => null);
}

/** True when the page is about to be left. */
export async function openNewestVersion(): Promise<boolean> {
  const folder = newestFolder();
  if (!folder || isRunning(folder)) return false;
  const [packaged, newest] = await Promise.all([versionIn(''), versionIn(folder)]);
  if (packaged && newest && compareVersion(newest, packaged) <= 0) {
    // The app itself has been updated, past all that it had downloaded.
    await removeFolder(updateFolder());
    startFromPackage();
    return false;
  }
  if (newest && hasFailed(folder)) refuse(newest);
  else if (packaged && newest) {
    open(folder);
    device.leaveFor(folder + PAGE);
    return true;
  }
  startFromOneBefore();
  return openNewestVersion();
}
