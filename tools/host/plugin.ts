/**
 * Lets the development server play the game as if it ran inside another app: with `?host=wx` behind the address, or
 * another host's key, the page gets that host's global object, and the publisher's services answer under `/publisher`.
 */
import type { IncomingMessage } from 'node:http';
import type { Plugin } from 'vite';
import type { Publisher } from '../../src/sdk/testing/publisher.ts';
import { APP_KEY, PUBLISHER } from './settings.ts';

async function bodyOf(request: IncomingMessage): Promise<string | undefined> {
  let text = '';
  for await (const chunk of request) text += chunk;
  return text || undefined;
}

export function pretendedHost(): Plugin {
  return {
    name: 'pretended-host',
    apply: 'serve',

    configureServer(server) {
      let publisher: Promise<Publisher> | undefined;
      const open = async () => {
        const module = await server.ssrLoadModule('/src/sdk/testing/publisher.ts');
        return new module.Publisher(APP_KEY) as Publisher;
      };
      server.middlewares.use(PUBLISHER, async (request, response, next) => {
        try {
          publisher ??= open();
          const reply = (await publisher).answer(`http://publisher${request.url}`, await bodyOf(request));
          response.statusCode = reply === undefined ? 404 : 200;
          response.end(JSON.stringify(reply));
        } catch (error) {
          next(error);
        }
      });
    },

    /** The host is there before the game looks for it. */
    transformIndexHtml(html, { originalUrl = '' }) {
      if (!new URL(originalUrl, 'http://page').searchParams.has('host')) return html;
      const attrs = { type: 'module', src: '/tools/host/page.ts' };
      return { html, tags: [{ tag: 'script', attrs, injectTo: 'head-prepend' }] };
    },
  };
}
