import { isObject } from '../utils/type-util.ts';

export interface ShareSettings {
  open: boolean;
  title: string[];
  /** "__URL__" in an address stands for the folder of the share pictures. */
  imageUrl: string[];
}

export const VQConfig: { share: ShareSettings | null } = { share: null };

/** Servers send the settings either bare or under "share". */
export function setShareConfig(settings: ShareSettings | { share: ShareSettings } | null | undefined): void {
  if (isObject(settings)) VQConfig.share = 'share' in settings ? settings.share : settings;
}
