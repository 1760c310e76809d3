/** The game's scripts come in packages: the host brings the first one, and others when they are asked for. */
import { LostFile } from '../../assets/lost-file.ts';
import { host } from './api.ts';

const loading = new Map<string, Promise<void>>();

/** Rejects with `LostFile`, so that another try may bring it. */
export function loadPackage(name: string): Promise<void> {
  const known = loading.get(name) ?? load(name);
  loading.set(name, known);
  known.catch(() => loading.delete(name));
  return known;
}

const load = (name: string): Promise<void> =>
  new Promise((resolve, reject) => {
    if (!host.loadSubpackage) return resolve();
    host.loadSubpackage({
      name,
      success: () => resolve(),
      fail: ({ errMsg }) => reject(new LostFile(`The package ${name} does not load: ${errMsg}`)),
    });
  });
