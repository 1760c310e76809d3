/** Where the page lies, and the ways from it. Tests in Node put an address of their own there, or none. */
import type { Device } from '../device.ts';

export const addresses = {
  query: () => Object.fromEntries(new URLSearchParams(globalThis.location?.search)),
  addressOf: (path: string) => new URL(path, globalThis.location?.href).href,
  leaveFor: (path: string) => location.replace(path + location.search),
  openUrl: (url: string) => void globalThis.open?.(url, '_blank', 'noopener'),
  restart: () => globalThis.location?.reload(),
} satisfies Partial<Device>;
