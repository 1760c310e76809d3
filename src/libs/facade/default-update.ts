import { system } from '#engine/system';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import type { AppUpdate } from './types.ts';

/**
 * Asks the player to fetch the app's newer version, where the host has no prompt of its own. Who must update finds the
 * same question on coming back from the store; who may, can close it and play on.
 */
export function askToUpdate({ des, url, force }: Pick<AppUpdate, 'des' | 'url' | 'force'>): void {
  const visit = () => {
    system.openUrl(url);
    if (force) askToUpdate({ des, url, force });
  };
  EventManager.instance.emit(AppEvent.SHOW_TIP, des, visit, undefined, !force);
}
