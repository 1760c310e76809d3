/** How large the packages of a built mini-game are. */
import { readdirSync, statSync } from 'node:fs';
import { join, relative } from 'node:path';

/** Hosts refuse a first package that is larger. */
export const MOST_IN_FIRST = 4e6;

/** Bytes by name, the first package under "first". */
export function packageSizes(folder: string): Record<string, number> {
  const game = join(folder, 'game');
  const sizes: Record<string, number> = { first: 0 };
  for (const entry of readdirSync(game, { recursive: true, withFileTypes: true }).filter(entry => entry.isFile())) {
    const path = join(entry.parentPath, entry.name);
    const [, name = 'first'] = /^packages\/([^/]+)/.exec(relative(game, path)) ?? [];
    sizes[name] = (sizes[name] ?? 0) + statSync(path).size;
  }
  return sizes;
}
