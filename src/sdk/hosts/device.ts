/** What the host tells about the device, with its system under one name. */
import { parseJson } from '#libs/utils/json';
import { isObject } from '#libs/utils/type-util';
import type { DeviceRecord } from '../host.ts';
import { json, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';

const STORED = 'systemInfo';

/** Asked for once in the life of the install. */
export const keptDevice = (sdk: Rksdk, host: 'wx' | 'tt') => ({
  getSystemInfoSync(): DeviceRecord | undefined {
    const { data } = sdk;
    const stored = parseJson(data.getItem(STORED, ''));
    if (isObject(stored) && stored.platform) {
      sdk.log(`local systemInfo platform = ${stored.platform}`);
      return stored;
    }
    const asked = sdk.around.scope[host]?.getSystemInfoSync();
    const device = asked && { ...asked };
    if (device) {
      device.platform ??= platformIn(textOf(device.system));
      data.setItem(STORED, json(device));
    }
    sdk.log(`systemInfo platform = ${device?.platform}`);
    return device;
  },
});

function platformIn(system: string): string | undefined {
  if (/android/i.test(system)) return 'android';
  return /ios/i.test(system) ? 'ios' : undefined;
}

export const quickGameDevice = (sdk: Rksdk, platformOf: (device: DeviceRecord) => unknown) => ({
  getSystemInfoSync(): DeviceRecord | undefined {
    const device = sdk.around.scope.qg?.getSystemInfoSync();
    return device && { ...device, platform: textOf(platformOf(device)) };
  },
});
