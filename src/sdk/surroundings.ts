import { clock } from '#engine/clock';
import { random } from '#engine/random';
import { storage } from '#engine/storage';
import { system } from '#engine/system';
import { postText } from '#libs/net/post-text';
import type { Scope } from './host.ts';
import { type SdkSettings, sdkSettings } from './settings.ts';

/** Everything that the SDK takes from outside, so that it also runs on a host, a server and a clock of our own. */
export interface Surroundings {
  /** Where the host's global object and the game's managers stand. */
  scope: Scope;
  settings: SdkSettings;
  clock: { now(): number; setInterval(callback: () => void, milliseconds: number): unknown };
  random(): number;
  /** The text store that the rest of the game uses, too. */
  storage: { getItem(key: string): string | null; setItem(key: string, value: string): unknown };
  /** The text that came with success, or null. */
  post(url: string, body: string, contentType: string): Promise<string | null>;
  /** What the game's engine says that it runs on; other engines say nothing. */
  platform?: string;
}

export const realSurroundings = (): Surroundings => ({
  scope: globalThis as unknown as Scope,
  settings: sdkSettings,
  clock,
  random,
  storage,
  post: postText,
  platform: system.platform,
});
