/** The one facade object of the process. Whoever loads first makes it; entries that stand are left in place. */
import { createDefaults } from './defaults.ts';
import { gameConfig } from './game-config.ts';
import type { Vq } from './types.ts';

const scope = globalThis as { vq?: Vq };
scope.vq ??= {} as Vq;

export const vq: Vq = scope.vq;
vq.gameConfig = gameConfig;
/** A test build names its code in its environment. */
vq.testLoginCode = import.meta.env?.VITE_TEST_LOGIN_CODE || null;

for (const [name, value] of Object.entries({ env: { USER_DATA_PATH: '' }, ...createDefaults(vq) })) {
  const entries = vq as unknown as Record<string, unknown>;
  entries[name] ||= value;
}
