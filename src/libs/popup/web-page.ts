import { PopupManager } from './popup-manager.ts';

const POPUP = 'VQWebViewPopup';

/** False when no page is shown on top of everything. */
export function closeWebPage(): boolean {
  const isShown = PopupManager.instance.getCurrentName() === POPUP;
  if (isShown) PopupManager.instance.remove(POPUP);
  return isShown;
}

/** Shows a page, such as the privacy policy, above the other popups, which `keep` leaves on the screen. */
export function showWebPage(title: string, url: string, keep = false): void {
  PopupManager.instance.show({
    bundleName: 'VQC',
    path: `popups/${POPUP}`,
    priority: 997,
    keep,
    params: { title, url },
  });
}
