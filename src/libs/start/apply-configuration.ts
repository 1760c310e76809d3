/** Lays what the server configures over the framework's own settings. */
import { AdConfig } from '../ad/ad-config.ts';
import { AudioConfig } from '../audio/audio-model.ts';
import { DeviceRiskConfig } from '../component/device-risk-config.ts';
import { ConfigManager } from '../core/config-manager.ts';
import { AuthenticationConfig } from '../model/authentication-config.ts';
import { DMPConfig } from '../model/dmp.ts';
import { setShareConfig } from '../model/share-config.ts';
import { isObject } from '../utils/type-util.ts';

type Fields = Record<string, unknown>;

/** Each key of the overlay: records and lists are laid over the base's, all else takes the place of it. */
function mergeStrategy(base: Fields, overlay: Fields): Fields {
  const merged = { ...base };
  for (const [key, value] of Object.entries(overlay)) {
    const below = isObject(merged[key]) ? merged[key] : {};
    if (Array.isArray(value)) merged[key] = Object.assign(Array.isArray(below) ? [...below] : [], value);
    else merged[key] = isObject(value) ? { ...below, ...value } : value;
  }
  return merged;
}

export function applyConfiguration(configuration: Fields, isNewPlayer: boolean): void {
  const { adStrategy, deviceRisk, dmp, authentication, audio, vqmp } = configuration as Record<string, Fields>;
  const { addConfig } = ConfigManager.instance;
  if (adStrategy) {
    const { normal, new: first, old } = adStrategy as Record<string, Fields | null>;
    addConfig(AdConfig, mergeStrategy(normal ?? {}, (isNewPlayer ? first : old) ?? {}));
  }
  addConfig(DeviceRiskConfig, deviceRisk);
  addConfig(DMPConfig, dmp);
  addConfig(AuthenticationConfig, authentication);
  addConfig(AudioConfig, audio);
  setShareConfig(vqmp as never);
}
