/** What the host tells about the device, with its system under one name. */
import { parseJson } from '#libs/utils/json';
import { isObject } from '#libs/utils/type-util';
import type { Store } from '../data/store.ts';
import type { DeviceRecord, Scope } from '../host.ts';
import { log } from '../log.ts';
import { json, textOf } from '../requests.ts';

const STORED = 'systemInfo';

/** Asked for once in the life of the install. */
export const keptDevice = (scope: Scope, store: Store, host: 'wx' | 'tt') => ({
  getSystemInfoSync(): DeviceRecord | undefined {
    const stored = parseJson(store.getItem(STORED, ''));
    if (isObject(stored) && stored.platform) {
      log(`local systemInfo platform = ${stored.platform}`);
      return stored;
    }
    const asked = scope[host]?.getSystemInfoSync();
    const device = asked && { ...asked };
    if (device) {
      device.platform ??= platformIn(textOf(device.system));
      store.setItem(STORED, json(device));
    }
    log(`systemInfo platform = ${device?.platform}`);
    return device;
  },
});

function platformIn(system: string): string | undefined {
  if (/android/i.test(system)) return 'android';
  return /ios/i.test(system) ? 'ios' : undefined;
}

export const quickGameDevice = (scope: Scope, platformOf: (device: DeviceRecord) => unknown) => ({
  getSystemInfoSync(): DeviceRecord | undefined {
    const device = scope.qg?.getSystemInfoSync();
    return device && { ...device, platform: textOf(platformOf(device)) };
  },
});
