import type { AdListener } from './ad-unit.ts';

/** What an ad is asked for with. */
export interface AdOptions {
  /** The unit's id on the host. */
  adUnitId?: string;
  /** The app's id for ads, on the one host that asks for it. */
  appSid?: string;
  fail?: AdListener;
  success?: AdListener;
  close?: AdListener;
}

export interface BannerOptions extends AdOptions {
  /** Seconds until another ad takes its place. */
  adIntervals?: number | string;
  /** Where it lies, in the host's own screen units from the top left. */
  style?: Record<string, number>;
  /** Of the screen's width: 1 or 0.5. */
  percentage?: number;
  testDemoType?: unknown;
}
