/** Fills a folder with all files of a version. Begun anew after a break, it goes on with what is there. */
import { callSafely } from '../core/settle.ts';
import * as RLog from '../log/r-log.ts';
import { sha256Hex } from '../utils/crypto-util.ts';
import { Hopeless, makeFolder, readFile, readText, removeFolder, writeFile } from './app-files.ts';
import { MANIFEST, type Manifest } from './manifest.ts';

/** Holds the manifest until all files are there. */
const COMING = 'coming.manifest';
const SIDE_BY_SIDE = 4;

interface Sources {
  /** Where the new version lies. */
  remote: string;
  /** Files that have not changed come from the running version. */
  running: Manifest;
}

export class VersionDownload {
  private bytes = 0;

  constructor(
    private readonly manifest: Manifest,
    private readonly sources: Sources,
    private readonly folder: string,
    private readonly progress?: (fraction: number) => void,
  ) {}

  /**
   * Rejects when a file still fails after so many further rounds, and at once when there is no hope for any. `text` is the
   * manifest as it was signed.
   */
  async run(text: string, retries: number): Promise<void> {
    const isBegun = (await readText(this.folder + COMING).catch(() => '')) === text;
    if (!isBegun) await this.begin(text);
    let missing = Object.keys(this.manifest.assets);
    for (let round = 0; missing.length; round++) {
      if (round > retries) throw new Error(`${missing.length} files do not arrive`);
      missing = await this.bringAll(missing, isBegun);
    }
    await writeFile(this.folder + MANIFEST, text);
  }

  private async begin(text: string): Promise<void> {
    await removeFolder(this.folder);
    const folders = new Set(Object.keys(this.manifest.assets).map(name => name.slice(0, name.lastIndexOf('/') + 1)));
    for (const folder of new Set(['', ...folders])) await makeFolder(this.folder + folder);
    await writeFile(this.folder + COMING, text);
  }

  /** What does not fit is taken away again: the device needs the room. */
  async clear(): Promise<void> {
    await removeFolder(this.folder);
  }

  /** The names of those that failed. */
  private async bringAll(names: string[], mayBeThere: boolean): Promise<string[]> {
    const waiting = [...names];
    const failed: string[] = [];
    let end: Hopeless | undefined;
    const bringNext = async (): Promise<void> => {
      for (let name = waiting.pop(); name; name = waiting.pop()) {
        try {
          if (!(mayBeThere && (await this.sound(this.folder, name)))) await this.bring(name);
          this.advance(name);
        } catch (error) {
          RLog.warn('更新文件失败', name, (error as Error).message);
          failed.push(name);
          if (!(error instanceof Hopeless)) continue;
          end = error;
          waiting.length = 0;
        }
      }
    };
    await Promise.all(Array.from({ length: SIDE_BY_SIDE }, bringNext));
    if (end) throw end;
    return failed;
  }

  private async bring(name: string): Promise<void> {
    const { running, remote } = this.sources;
    const isUnchanged = running.assets[name]?.sha256 === this.manifest.assets[name]!.sha256;
    const content = (isUnchanged && (await this.sound('', name))) || (await this.sound(remote, name));
    if (!content) throw new Error('missing or damaged');
    await writeFile(this.folder + name, content);
  }

  /** The file as it lies in that folder, if it is what the manifest says. */
  private async sound(folder: string, name: string): Promise<Uint8Array | null> {
    const content = await readFile(folder + name).catch(error => {
      if (error instanceof Hopeless) throw error;
      return null;
    });
    const { size, sha256 } = this.manifest.assets[name]!;
    return content?.length === size && sha256Hex(content) === sha256 ? content : null;
  }

  private advance(name: string): void {
    const total = Object.values(this.manifest.assets).reduce((sum, { size }) => sum + size, 0);
    this.bytes += this.manifest.assets[name]!.size;
    callSafely(this.progress, this.bytes / total);
  }
}
