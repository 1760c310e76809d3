/**
 * Pages that the native shells bring along and the mini-game hosts and browsers lack. The game puts its own
 * here; what it leaves out simply does not open.
 */
export interface OwnPages {
  openPrivacyPolicy(): void;
  openUserAgreement(): void;
  openMoreGame(): void;
  openExitGame(): void;
}

export const ownPages: Partial<OwnPages> = {};
