/** Plays an installed app: it serves its package and what the game has written, and its power can go at any write. */
import { createHash } from 'node:crypto';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { FileManager } from '../facade/types.ts';

export type Files = Record<string, string | Buffer>;

const digest = (content: string | Buffer): string => createHash('sha256').update(content).digest('hex');

/** A version's files with its manifests. */
export function release(version: string, files: Files): Files {
  const assets = Object.fromEntries(
    Object.entries(files).map(([name, content]) => [
      name,
      { size: Buffer.byteLength(content), sha256: digest(content) },
    ]),
  );
  return {
    ...files,
    'project.manifest': JSON.stringify({ version, assets }),
    'version.manifest': JSON.stringify({ version }),
  };
}

/** Browsers run no scripts and show no pages of other types. */
const types: Record<string, string> = { html: 'text/html', js: 'text/javascript', css: 'text/css' };
const typeOf = (path: string): string => types[path.split('.').at(-1)!] ?? 'application/octet-stream';

/** A server of plain files on this machine. */
export class FileServer {
  readonly files = new Map<string, Buffer>();
  /** Paths that were asked for. */
  readonly asked: string[] = [];
  /** The next answers for these files break off half-way. */
  readonly broken: string[] = [];
  /** Questions for these files get no answer before `speak`. */
  readonly silent: string[] = [];
  private readonly held: (() => void)[] = [];
  url = '';

  private readonly server = createServer((request, response) => {
    const path = request.url!.split('?')[0]!;
    this.asked.push(path);
    const answer = () => this.answer(path, response);
    if (this.silent.some(name => path.endsWith(name))) this.held.push(answer);
    else answer();
  });

  speak(): void {
    this.silent.length = 0;
    for (const answer of this.held.splice(0)) answer();
  }

  private answer(path: string, response: ServerResponse): void {
    response.setHeader('Access-Control-Allow-Origin', '*');
    const content = this.files.get(path);
    const place = this.broken.findIndex(name => path.endsWith(name));
    if (content === undefined) response.writeHead(404).end();
    else if (place < 0) response.setHeader('Content-Type', typeOf(path)).end(content);
    else {
      this.broken.splice(place, 1);
      response.writeHead(200, { 'Content-Length': content.length + 10 }).write(content.subarray(0, 1));
      response.destroy();
    }
  }

  async start(): Promise<this> {
    await new Promise<void>(resolve => this.server.listen(0, '127.0.0.1', resolve));
    this.url = `http://127.0.0.1:${(this.server.address() as AddressInfo).port}`;
    return this;
  }

  async stop(): Promise<void> {
    this.server.closeAllConnections();
    await new Promise(resolve => this.server.close(resolve));
  }

  textOf(path: string): string {
    return String(this.files.get(path));
  }

  put(folder: string, files: Files): void {
    for (const [name, content] of Object.entries(files)) this.files.set(folder + name, Buffer.from(content));
  }
}

export class AppShell extends FileServer {
  writesLeft = Number.POSITIVE_INFINITY;
  /** Bytes that the game may write in all. */
  room = Number.POSITIVE_INFINITY;

  /** What the app gives to the game. */
  get host() {
    return { env: { USER_DATA_PATH: `${this.url}/user` }, getFileSystemManager: () => this.manager as FileManager };
  }

  /** Files of the game's own. */
  get written(): string[] {
    return [...this.files.keys()].filter(path => path.startsWith('/user/'));
  }

  private readonly pathOf = (address: string): string => address.slice(this.url.length);

  /** Done, half done as the power goes, or never begun. */
  private write(change: (part: number) => void, { success }: { success?(): void }): void {
    this.writesLeft -= 1;
    if (this.writesLeft >= -1) change(this.writesLeft < 0 ? 0.5 : 1);
    if (this.writesLeft >= 0) success?.();
  }

  private readonly manager: Partial<FileManager> = {
    mkdir: options => options.success?.(),
    rmdir: options =>
      this.write(part => {
        const inside = [...this.files.keys()].filter(path => path.startsWith(this.pathOf(options.dirPath)));
        for (const path of inside.slice(0, inside.length * part)) this.files.delete(path);
      }, options),
    writeFile: options => {
      const content = Buffer.from(options.data, options.encoding as BufferEncoding);
      const sizes = this.written.map(path => this.files.get(path)!.length);
      if (sizes.reduce((sum, size) => sum + size, content.length) > this.room)
        return options.fail?.({ errMsg: 'full' });
      this.write(part => {
        this.files.set(this.pathOf(options.filePath), content.subarray(0, content.length * part));
      }, options);
    },
  };
}
