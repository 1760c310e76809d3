/**
 * In which package things lie. The first one comes with the mini-game and has to be small: it holds what the home screen
 * and the first level need. The levels of each kind have one of their own, and all others share what is left.
 */
import { readFileSync } from 'node:fs';
import { basename, dirname, extname } from 'node:path';
import { bundleFolders } from '../bundles/folders.ts';
import { projectFolder } from '../bundles/paths.ts';
import { BUNDLE, type Shipping } from '../bundles/plugin.ts';

export const FIRST = '';
export const SHARED = 'more';

function firstLevel(): string {
  const table = (name: string) =>
    JSON.parse(readFileSync(`${projectFolder}/bundles/Res/Config/json/${name}.json`, 'utf8'));
  const [first] = table('levelCfg_1').level;
  return table('ConfigFightLevel').find(({ id }: { id: number }) => id === first).levelId;
}

const firstBundles = ['main', 'VQC', 'Game', 'Res', 'levelCom', firstLevel()];

export function packageOf(bundle: string): string {
  if (firstBundles.includes(bundle)) return FIRST;
  const folder = basename(dirname(bundleFolders().get(bundle)!));
  return folder === 'bundles' ? SHARED : folder;
}

export const folderOf = (name: string): string => (name === FIRST ? '' : `packages/${name}/`);

/**
 * What is not in the first package comes from the server whose address is given; without one it lies in further packages,
 * which then are larger than hosts take.
 */
export const shippingTo = (server?: string): Shipping => ({
  fontFormat: 'ttf',

  /** One of its popups shows the legal texts. */
  letters(bundle) {
    if (bundle !== 'VQC') return '';
    const pages = ['agreement', 'privacy'].map(name =>
      readFileSync(`${projectFolder}/public/legal/${name}.html`, 'utf8'),
    );
    return pages.join('').replace(/[\p{ASCII}]/gu, '');
  },

  placeOf(file, bundle, isSeenFirst) {
    const name = basename(file);
    const own = packageOf(bundle);
    const comesAlong = own === FIRST && (isSeenFirst || extname(file) === '.ttf');
    if (server && !comesAlong) return { fileName: `files/${name}`, address: `${server.replace(/\/$/, '')}/${name}` };
    const address = `${folderOf(comesAlong ? FIRST : own || SHARED)}files/${name}`;
    return { fileName: `game/${address}`, address };
  },

  /** Hosts have nothing to fetch ahead of a bundle: its package brings all that it opens with. */
  listCode(bundles) {
    const importers = bundles.map(bundle => {
      const own = packageOf(bundle);
      const needed = own === FIRST ? [] : [...new Set([SHARED, own])];
      const arrival = `Promise.all([${needed.map(name => `loadPackage('${name}')`)}])`;
      return `  ${bundle}: () => ${arrival}.then(() => import('${BUNDLE}${bundle}')),`;
    });
    return `import { loadPackage } from '#engine/device/host/packages';
export default {\n${importers.join('\n')}\n};
export const firstFiles = {};`;
  },
});
