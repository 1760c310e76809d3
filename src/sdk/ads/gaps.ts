import { UNSET } from '../data/ad-config.ts';
import { log } from '../log.ts';
import type { Rksdk } from '../rksdk.ts';

/** Whether the last ad closed too short a while ago for another one at this position. */
export function isTooSoon(sdk: Rksdk, position: string): boolean {
  const { data } = sdk;
  const name = data.adPositions[position]?.strategy;
  const strategy = data.adData?.[sdk.pt?.channel ?? '']?.get(name ?? '');
  if (position === 'banner' || !strategy) return false;

  const isVideo = name.includes('video');
  const isPlaque = name.includes('plaque');
  let gap = strategy.interval;
  if (gap === UNSET) {
    const limit = typeof data.adConfig === 'object' ? data.adConfig.limit : undefined;
    gap = (isVideo ? limit?.videoInterval : undefined) ?? (isPlaque ? limit?.plaqueInterval : undefined) ?? 0;
  }
  log(`adManager interval = ${gap}`);
  if (gap < 0) return false;

  const now = sdk.tools.timeStamp();
  log(`adManager localTime = ${now}`);
  if (!isVideo && !isPlaque) return false;
  const passed = now - (isVideo ? data.videoInterval : data.plaqueInterval);
  log(`adManager ${name}remainTime = ${passed / 1000}`);
  // Whoever sets the clock back does not wait until it has caught up.
  return passed >= 0 && passed <= gap * 1000;
}
