import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

/** What a server does to a request instead of answering it properly. */
export type Fault =
  /** Never answers. */
  | 'stall'
  /** Closes the connection half-way through the answer. */
  | 'break'
  /** Answers with something that is no JSON. */
  | 'garbage'
  /** Answers with status 500. */
  | 'error'
  | 'empty';

async function bodyOf(request: IncomingMessage): Promise<string> {
  let body = '';
  for await (const chunk of request.setEncoding('utf8')) body += chunk;
  return body;
}

function misbehave(fault: Fault, response: ServerResponse): void {
  switch (fault) {
    case 'stall':
      return;
    case 'break':
      response.writeHead(200, { 'Content-Length': 1000 }).write('{"code":');
      response.destroy();
      return;
    case 'garbage':
      response.end('<html>Welcome to the hotel</html>');
      return;
    case 'error':
      response.writeHead(500).end();
      return;
    case 'empty':
      response.end();
  }
}

/** A server on this machine that answers JSON, or the faults it was told to show. */
export abstract class TestServer {
  url = '';
  /** How many requests arrived, also those that met a fault. */
  count = 0;

  private readonly faults: Fault[] = [];
  private readonly server = createServer(async (request, response) => {
    const body = await bodyOf(request);
    this.count += 1;
    const fault = this.faults.shift();
    response.setHeader('Access-Control-Allow-Origin', '*');
    if (fault) return misbehave(fault, response);
    const route = decodeURIComponent(request.url!.slice(1));
    response.end(JSON.stringify(this.answer(route, body, request)));
  });

  abstract answer(route: string, body: string, request: IncomingMessage): unknown;

  async start(): Promise<this> {
    await new Promise<void>(resolve => this.server.listen(0, '127.0.0.1', resolve));
    this.url = `http://127.0.0.1:${(this.server.address() as AddressInfo).port}/`;
    return this;
  }

  async stop(): Promise<void> {
    this.server.closeAllConnections();
    await new Promise(resolve => this.server.close(resolve));
  }

  /** The next requests meet these faults, one each. */
  fail(...faults: Fault[]): void {
    this.faults.push(...faults);
  }
}
