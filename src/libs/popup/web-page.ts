import { PopupManager } from './popup-manager.ts';

/** Shows a page, such as the privacy policy, above all other popups. */
export function showWebPage(title: string, url: string): void {
  PopupManager.instance.show({
    bundleName: 'VQC',
    path: 'popups/VQWebViewPopup',
    priority: 997,
    params: { title, url },
  });
}
