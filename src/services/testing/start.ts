import { vi } from 'vitest';
import type { Platform } from '#engine';

/** Loads the services anew, as an app on that platform does at its start. */
export async function startServices(platform: Platform) {
  vi.resetModules();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.stubGlobal('gamePlatform', platform);
  return import('../index.ts');
}

/** Everything logged since the services started, as one text. */
export const logged = (): string => vi.mocked(console.debug).mock.calls.flat().join('\n');

export const base64 = (text: string): string => Buffer.from(text).toString('base64');
