/**
 * Where the publisher's services stand. No address is built in: each comes from the build's environment (`VITE_…`
 * lines in `.env.local`), and requests to a service without one fail as they would without a connection.
 */
const env: Record<string, string | undefined> = import.meta.env ?? {};

export const sdkSettings = {
  /** Takes the analytics records. */
  analytics: env.VITE_SDK_ANALYTICS ?? '',
  /** Login codes, push, share, orders, online parameters, gift codes, interactive storage, subscriptions. */
  service: env.VITE_SDK_SERVICE ?? '',
  /** Configuration of ads and deep reports, and the server's time. */
  configuration: env.VITE_SDK_CONFIGURATION ?? '',
  /** Mail and block lists. */
  userServices: env.VITE_SDK_USER_SERVICES ?? '',
  /** The publisher's own account server. */
  accountServer: env.VITE_SDK_ACCOUNT_SERVER ?? '',
  /** Picture on the card with which a player pays in the host's customer chat. */
  payCardImage: env.VITE_SDK_PAY_CARD_IMAGE ?? '',
};

export type SdkSettings = typeof sdkSettings;
