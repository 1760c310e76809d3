/**
 * Ids, keys and addresses of the outside services. None is built in: each comes from the build's
 * environment (`VITE_…` lines in `.env.local`) and is empty until it is set there.
 */
const env: Record<string, string | undefined> = import.meta.env ?? {};

export const settings = {
  /** Class path of the Android shell's activity, whose static methods the game calls. */
  activityClass: env.VITE_ACTIVITY_CLASS ?? '',
  /** Project id, offer id and cloud environment under which the publisher SDK starts. */
  projectId: env.VITE_PROJECT_ID ?? '',
  offerId: env.VITE_OFFER_ID ?? '',
  cloudEnvironment: env.VITE_CLOUD_ENVIRONMENT ?? '',
  /** Starts the publisher SDK, and signs requests where the shell offers no key of its own. */
  appKey: env.VITE_APP_KEY ?? '',
  /** Mini program of the client centre on the hosts. */
  clientCentreAppId: env.VITE_CLIENT_CENTRE_APP_ID ?? '',
  /** Attribution of new players: the service's address and the game's id on the host that it runs in. */
  attributionHost: env.VITE_ATTRIBUTION_HOST ?? '',
  hostAppId: env.VITE_HOST_APP_ID ?? '',
  /** Has the photographs of the rivals in the ranking; without it they have drawn faces. */
  resourceHost: env.VITE_RESOURCE_HOST ?? '',
  /** Service hosts by kind, for platforms whose shell does not name them. */
  hosts: { p: env.VITE_HOST_P ?? '', c: env.VITE_HOST_C ?? '' } as Record<string, string>,
};
