/** Who the game is, which servers it talks to, and whether it may. */
export interface GameConfig {
  /** The product code. It names the app to the servers and enters the keys of the encrypted store. */
  name: string;
  companyName: string;
  /** Uses the debug server and its key. */
  debug: boolean;
  /**
   * Offline mode, for a build that names no game server. The only switch that changes while the game runs: it goes on
   * when the servers fail.
   */
  forbiddenNetWork: boolean;
  /** Keeps local copies of what the server holds, and falls back to them. */
  mixedLogin: boolean;
  /** Base addresses end in "/". */
  httpUrl: string;
  httpUrlDebug: string;
  hotUpdateUrl: string;
  /** The key of the request envelope. The encrypted store's key stems from it too: change it and saves are lost. */
  publicKey: string;
  publicKeyDebug: string;
  sdk?: { TD_APP_KEY: string };
  /** The game's id at the second game server; without one that client stays silent. */
  gid: string;
  v: string;
  /** Where the project's remote files lie: hot updates and share pictures. */
  remoteUrl?: string;
  /** Four numbers joined by points. An app whose build has a version can be followed by another: it updates itself. */
  clientVersion?: string;
  /** The key that has to have signed what an app updates itself with. */
  updateKey?: string;
  /** The second game server; its path ends in "/v2/". */
  secondHttpUrl: string;
  secondHttpUrlDebug: string;
  /** Where the privacy and agreement pages lie. */
  legalUrl: string;
  /** Sends requests in the clear, for work on a server. */
  notEncrypt?: boolean;
  /** An expired login then switches to offline mode in silence, in place of the tip to log in again. */
  onlyLoadConfig?: boolean;
}

/** Fits the test servers. A build for a real server brings that server's key. */
const developmentKey = `-----BEGIN PUBLIC KEY-----
MIGfMA0GCSqGSIb3DQEBAQUAA4GNADCBiQKBgQDDUJO/W8uYevNuEL8PBn/LixrH
wtCc2NuODLHdTtT6JwJHiLNqnuvh8Dze84VG3XSdOrj2XBcQIxYF78UjAqQTQT3h
sqkDWRglvJuhh3SNJ4o00Z1fAXhja8CrJyVPH2XAdkYqeKmXkA+s3QgProch9+QZ
EEihdmFsjkZUhO5W3wIDAQAB
-----END PUBLIC KEY-----`;

/** What differs from one deployment to the next comes from the build's environment. */
const settings: Partial<Record<string, string>> = import.meta.env ?? {};
const publicKey = settings.VITE_PUBLIC_KEY ?? developmentKey;

const folder = (address?: string): string => (address ? address.replace(/\/*$/, '/') : '');

export const gameConfig: GameConfig = {
  name: 'qmtrel',
  companyName: settings.VITE_COMPANY_NAME ?? '',
  debug: false,
  forbiddenNetWork: !settings.VITE_GAME_SERVER,
  mixedLogin: true,
  httpUrl: folder(settings.VITE_GAME_SERVER),
  httpUrlDebug: folder(settings.VITE_GAME_SERVER_DEBUG),
  hotUpdateUrl: settings.VITE_HOT_UPDATE ?? '',
  publicKey,
  publicKeyDebug: settings.VITE_PUBLIC_KEY_DEBUG ?? publicKey,
  sdk: { TD_APP_KEY: settings.VITE_ANALYTICS_KEY ?? '' },
  gid: '',
  v: '1.0.0',
  remoteUrl: folder(settings.VITE_REMOTE_FILES),
  clientVersion: settings.VITE_CLIENT_VERSION,
  updateKey: settings.VITE_UPDATE_KEY,
  secondHttpUrl: folder(settings.VITE_SECOND_SERVER),
  secondHttpUrlDebug: folder(settings.VITE_SECOND_SERVER_DEBUG),
  legalUrl: settings.VITE_LEGAL_PAGES ?? 'legal/',
};
