export * from './ad-config.ts';
export * from './ad-manager.ts';
export * from './ad-model.ts';
export type { InterstitialRequest } from './interstitials.ts';
export type { VideoRequest } from './rewarded-videos.ts';
export * from './view-ad-type.ts';
