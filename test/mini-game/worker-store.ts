/** A store that answers at once and outlives the worker, however that ends: a file that is written through. */
import type { World } from './host.ts';

interface Handle {
  getSize(): number;
  read(bytes: Uint8Array, at: { at: number }): number;
  write(bytes: Uint8Array, at: { at: number }): number;
  truncate(size: number): void;
  flush(): void;
}

export async function openStore(): Promise<World['store']> {
  const folder = await navigator.storage.getDirectory();
  const file = await folder.getFileHandle('store.json', { create: true });
  const handle: Handle = await (
    file as never as { createSyncAccessHandle(): Promise<Handle> }
  ).createSyncAccessHandle();
  const bytes = new Uint8Array(handle.getSize());
  handle.read(bytes, { at: 0 });
  const items = new Map<string, string>(JSON.parse(new TextDecoder().decode(bytes) || '[]'));
  const encoder = new TextEncoder();
  return {
    get: key => items.get(key),
    set(key, text) {
      items.set(key, text);
      const written = encoder.encode(JSON.stringify([...items]));
      handle.truncate(written.length);
      handle.write(written, { at: 0 });
      handle.flush();
    },
    keys: () => [...items.keys()],
  };
}
