/** PixiJS asks the navigator who it is while it loads; Node 20 has none. */
const scope = globalThis as { navigator?: unknown };
scope.navigator ??= { userAgent: 'node', platform: 'node' };
