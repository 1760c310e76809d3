import { PopupManager } from './popup-manager.ts';

/** Shows a page, such as the privacy policy, above the other popups, which `keep` leaves on the screen. */
export function showWebPage(title: string, url: string, keep = false): void {
  PopupManager.instance.show({
    bundleName: 'VQC',
    path: 'popups/VQWebViewPopup',
    priority: 997,
    keep,
    params: { title, url },
  });
}
