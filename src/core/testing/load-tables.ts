import { type BundleModule, bundles } from '#engine';
import { G_ConfigData } from '../config/config-data.ts';
import type { StoredTables } from '../config/tables.ts';
import { G_Res } from '../res.ts';

export function bundleWith(parts: Partial<BundleModule['manifest']>, data: BundleModule['data'] = {}): BundleModule {
  const manifest = {
    pages: [],
    frames: {},
    prefabPages: {},
    sounds: {},
    soundPacks: [{ url: '', bytes: 0 }],
    skeletons: {},
    ...parts,
  };
  return { manifest, prefabs: {}, data };
}

/** Starts the config tables with these alone. */
export async function loadTables(tables: Partial<StoredTables>): Promise<void> {
  const data = Object.fromEntries(Object.entries(tables).map(([name, table]) => [`Config/json/${name}`, table]));
  bundles.remove('Res');
  bundles.provide({ Res: async () => bundleWith({}, data) });
  G_Res.init();
  await G_Res.loadBundle('Res');
  await G_ConfigData.init();
}
