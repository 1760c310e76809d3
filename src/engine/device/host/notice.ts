/** The host's own dialogue. It stays until the player has answered, whatever the game does. */
import type { Notice } from '../device.ts';
import { host } from './api.ts';

/** What its button does when it is pressed. */
let wanted: Notice | null = null;
let isOpen = false;

export function showNotice(notice: Notice): void {
  wanted = notice;
  if (isOpen) return;
  isOpen = true;
  const close = () => {
    isOpen = false;
    const answered = wanted;
    wanted = null;
    // Another one may have come meanwhile.
    if (answered === notice) notice.act();
    else if (answered) showNotice(answered);
  };
  host.showModal({
    content: notice.text,
    showCancel: false,
    confirmText: notice.button,
    success: close,
    fail: close,
  });
}

export function hideNotice(): void {
  wanted = null;
}
