/** PixiJS asks the navigator who it is while it loads, and later for the time: only browsers have both. */
import { device } from '#device';

const scope = globalThis as { navigator?: unknown; performance?: unknown };
scope.navigator ??= { userAgent: device.platform, platform: device.platform };
scope.performance ??= { now: () => device.uptime() };
