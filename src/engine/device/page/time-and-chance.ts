/*
 * Takes time and random bytes from the `performance` and `crypto` globals.
 */
import type { Device } from '../device.ts';

export const timeAndChance = {
  uptime: () => performance.now(),
  randomBytes: (count: number) => crypto.getRandomValues(new Uint8Array(count)),
} satisfies Partial<Device>;
