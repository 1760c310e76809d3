/** Serves a finished build as a web host would: texts compressed, and files with a hash in their name kept for good. */
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const compressed = ['.html', '.js', '.css', '.json'];

/** One answer, with its length as it went over the wire. */
export interface Sent {
  path: string;
  bytes: number;
}

export interface StaticServer {
  url: string;
  /** Everything sent so far. */
  sent: Sent[];
  close(): void;
}

export async function serveFolder(folder: string): Promise<StaticServer> {
  const sent: Sent[] = [];
  const server = createServer(async (request, response) => {
    const path = decodeURIComponent(new URL(request.url!, 'http://localhost').pathname);
    const file = path === '/' ? '/index.html' : normalize(path);
    try {
      const from = Number(/^bytes=(\d+)-$/.exec(request.headers.range ?? '')?.[1] ?? 0);
      const bytes = answer(response, extname(file), await readFile(join(folder, file)), from);
      sent.push({ path: file, bytes });
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return { url: `http://127.0.0.1:${port}/`, sent, close: () => server.close() };
}

/** `from` is where a browser goes on that has the beginning. */
function answer(response: ServerResponse, ending: string, content: Buffer, from: number): number {
  const zips = compressed.includes(ending);
  const body = zips ? gzipSync(content) : content.subarray(from);
  response.writeHead(from && !zips ? 206 : 200, {
    'content-type': types[ending] ?? 'application/octet-stream',
    'content-length': body.length,
    'cache-control': ending === '.html' ? 'no-cache' : 'max-age=31536000, immutable',
    ...(zips
      ? { 'content-encoding': 'gzip' }
      : { 'accept-ranges': 'bytes', etag: `"${createHash('sha1').update(content).digest('hex')}"` }),
    ...(from && !zips && { 'content-range': `bytes ${from}-${content.length - 1}/${content.length}` }),
  });
  response.end(body);
  return body.length;
}
