import { expect, test, vi } from 'vitest';
import { AppEvent, EventManager, PopupManager } from '#libs';
import { ownPages } from '#services';
import { provideOwnPages } from './own-pages.ts';

test.each([
  ['the exit question', null, { asks: 1, closes: 0 }],
  ['the page beneath', 'VQWebViewPopup', { asks: 0, closes: 1 }],
  ['nothing that must be answered', 'VQCertificationPopup', { asks: 0, closes: 0 }],
])('the back key leads to %s', (_, popup, expected) => {
  const asks = vi.fn();
  EventManager.instance.once(AppEvent.QUIT_GAME, asks);
  vi.spyOn(PopupManager.instance, 'getCurrentName').mockReturnValue(popup);
  const remove = vi.spyOn(PopupManager.instance, 'remove').mockReset();
  provideOwnPages();
  ownPages.openExitGame!();
  expect({ asks: asks.mock.calls.length, closes: remove.mock.calls.length }).toEqual(expected);
  EventManager.instance.off(AppEvent.QUIT_GAME);
});
