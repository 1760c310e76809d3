/** The one facade object of the process. Whoever loads first makes it; entries that stand are left in place. */
import { createAdapter } from '#adapter';
import { callSafely } from '../core/settle.ts';
import { createDefaults } from './defaults.ts';
import { gameConfig } from './game-config.ts';
import type { Vq, VqFunctions } from './types.ts';

const scope = globalThis as { vq?: Vq };
scope.vq ??= {} as Vq;

export const vq: Vq = scope.vq;
vq.gameConfig = gameConfig;
/** A test build names its code in its environment. */
vq.testLoginCode = import.meta.env?.VITE_TEST_LOGIN_CODE || null;

const entries = vq as unknown as Record<string, unknown>;
for (const [name, value] of Object.entries({ ...createDefaults(vq), ...createAdapter(vq) })) {
  entries[name] ||= value;
}

/** They only tell the host something: when it stumbles over that, the game goes on. */
const notices: (keyof VqFunctions)[] = [
  ...(['onEvent', 'onCustomEvent', 'onPageStart', 'onPageEnd', 'reportEvent', 'putBuglyUserData'] as const),
  ...(['loginEvent', 'nextDayStayEvent', 'payEvent', 'gameLoadResult', 'triggerGC'] as const),
];
for (const name of notices) {
  const tell = entries[name] as (...facts: unknown[]) => void;
  entries[name] = (...facts: unknown[]) => callSafely(tell, ...facts);
}
