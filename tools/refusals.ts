/**
 * What the development server could not serve, by address. A browser tells a page only that a module did not come, which
 * sounds like a lost connection: the page asks here for the reason.
 */
import type { Connect, Plugin } from 'vite';

const ADDRESS = '/.refusals';

/** For the page: `load().catch(tellWhy)` rejects with the server's own words, where it has any. */
export const tellWhy = `async error => {
  const why = await fetch(${JSON.stringify(ADDRESS)}).then(answer => answer.text()).catch(() => '');
  throw why ? new Error(why) : error;
}`;

export function refusals(): Plugin {
  const reasons = new Map<string, string>();

  const watch: Connect.NextHandleFunction = (request, response, next) => {
    const { url = '' } = request;
    if (url === ADDRESS) return void response.end([...reasons.values()].join('\n'));
    reasons.delete(url);
    response.on('finish', () => {
      const { statusCode, statusMessage } = response;
      if (statusCode >= 400 && !reasons.has(url)) reasons.set(url, `${url}: ${statusCode} ${statusMessage}`);
    });
    next();
  };
  const keep: Connect.ErrorHandleFunction = (error, request, _response, next) => {
    reasons.set(request.url ?? '', error.message);
    next(error);
  };

  return {
    name: 'refusals',
    apply: 'serve',
    configureServer(server) {
      server.middlewares.use(watch);
      // Behind all that serves.
      return () => void server.middlewares.use(keep);
    },
  };
}
