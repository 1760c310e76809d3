import { loadModule } from './fetch-file.ts';

/**
 * Older browsers remember that a module did not load, and a stalled one is not asked for twice. So each further attempt
 * has an address of its own.
 */
export type Importer<Module> = (attempt: number) => Promise<Module>;

export function moduleLoader<Module>(importer: Importer<Module>): () => Promise<Module> {
  let attempt = 0;
  return () =>
    loadModule(async () => {
      const own = attempt++;
      const module = await importer(own);
      // From here on the same module answers, without being fetched.
      attempt = own;
      return module;
    });
}
