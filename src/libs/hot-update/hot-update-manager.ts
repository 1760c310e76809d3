/** Brings a newer version of the game to an installed app: whole, checked, and in a folder of its own. */
import { storage } from '#engine/storage';
import { callSafely } from '../core/settle.ts';
import { vq } from '../facade/vq.ts';
import * as RLog from '../log/r-log.ts';
import { isSignedBy } from '../utils/crypto-util.ts';
import { parseJson } from '../utils/json.ts';
import { isObject } from '../utils/type-util.ts';
import { restartGame } from '../utils/vq-util.ts';
import { Hopeless, readText } from './app-files.ts';
import {
  compareVersion,
  isVersion,
  MANIFEST,
  type Manifest,
  PAGE,
  parseManifest,
  SIGNATURE,
  VERSION,
} from './manifest.ts';
import { VersionDownload } from './version-download.ts';
import { freeFolder, isOnTrial, isRefused, startFrom, TOO_BIG } from './version-folders.ts';
import { Wait } from './wait.ts';

const NO_VERSION = '0.0.0.1';

interface Hearers {
  /** How much of the new version is there. */
  progress?(fraction: number): void;
  success?(): void;
  fail?(): void;
  /** After either of the two; never when the game restarts. */
  complete?(): void;
  /** The device has no room for a new version: told once for each. */
  noRoom?(): void;
}

/** Nobody on the way can change what comes from there. */
const isSecure = (address: string): boolean =>
  /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?(\/|$))/i.test(address);

export class HotUpdateManager {
  static readonly instance = new HotUpdateManager();

  /** So often the failed files of one update are fetched again. */
  readonly ERROR_RETRY_TIMES = 3;

  private running: Manifest | null = null;
  private hearers: Hearers = {};

  /** With the text of the running version's manifest. */
  init({ manifest, ...hearers }: Hearers & { manifest: string }): void {
    this.running = parseManifest(manifest);
    this.hearers = hearers;
  }

  getVersion(): string {
    return this.running?.version ?? NO_VERSION;
  }

  /**
   * Restarts with the version that lies there, if it is newer and all of it arrives. Else the game goes on; so it does when
   * nothing arrives for a while: what then still comes is for the next start.
   */
  async checkUpdate(address: string): Promise<void> {
    const { progress, success, fail, complete } = this.hearers;
    const finish = (outcome?: () => void) => () => {
      callSafely(outcome);
      callSafely(complete);
    };
    const wait = new Wait(finish(fail));
    const arrived = (fraction: number) => {
      if (wait.isOver) return;
      wait.extend();
      callSafely(progress, fraction);
    };
    try {
      const folder = await this.fetchNewer(address.replace(/\/*$/, '/'), arrived);
      if (folder && !startFrom(folder)) throw new Error('the device is full');
      wait.end(folder ? restartGame : finish(success));
    } catch (error) {
      RLog.error('更新失败', (error as Error).message);
      wait.end(finish(fail));
    }
  }

  /** The folder that holds it; null when the running version is the newest. */
  private async fetchNewer(remote: string, progress: (fraction: number) => void): Promise<string | null> {
    const { running } = this;
    if (!running) throw new Error('the running version is unknown');
    if (!isSecure(remote)) throw new Error(`${remote} is no secure address`);
    // The next one would take the place of the one before, to which the game may have to return.
    if (isOnTrial()) return null;
    const offer = parseJson(await readText(remote + VERSION));
    if (!isObject(offer) || !this.isNewer(offer.version)) return null;

    const text = await this.readSigned(remote);
    const manifest = parseManifest(text);
    if (!manifest) throw new Error('the manifest is damaged');
    if (!manifest.assets[PAGE]) throw new Error('the version has no page');
    // The quick look was at a file that nobody signs.
    if (!this.isNewer(manifest.version)) return null;
    const folder = freeFolder();
    const download = new VersionDownload(manifest, { remote, running }, folder, progress);
    try {
      await download.run(text, this.ERROR_RETRY_TIMES);
    } catch (error) {
      if (error instanceof Hopeless && error.reason === 'no room') await this.makeRoom(download, manifest.version);
      throw error;
    }
    return folder;
  }

  private async makeRoom(download: VersionDownload, version: string): Promise<void> {
    await download.clear();
    if (storage.getItem(TOO_BIG) === version) return;
    storage.setItem(TOO_BIG, version);
    callSafely(this.hearers.noRoom);
  }

  private async readSigned(remote: string): Promise<string> {
    const text = await readText(remote + MANIFEST);
    const { updateKey } = vq.gameConfig;
    if (updateKey && !isSignedBy(updateKey, text, await readText(remote + SIGNATURE)))
      throw new Error('the manifest is not signed with our key');
    return text;
  }

  private isNewer(version: unknown): boolean {
    return isVersion(version) && compareVersion(version, this.getVersion()) > 0 && !isRefused(version);
  }
}
