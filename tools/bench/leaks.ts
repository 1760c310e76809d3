/** What is left in memory after levels were opened and closed. */
import type { CDPSession, Page } from 'playwright-core';

/** Live objects of these classes are found and counted; each entry says where the class is and what of them to add up. */
const counted = {
  nodes: ['/src/engine/node.ts', 'Node', 'objects.length'],
  textures: ['/src/engine/pixi.ts', 'TextureSource', 'objects.length'],
  listeners: [
    '/src/engine/events.ts',
    'Events',
    'objects.flatMap(events => [...(events.entries?.values() ?? [])]).reduce((sum, list) => sum + list.length, 0)',
  ],
  timers: ['/src/engine/timers.ts', 'TimerList', 'objects.reduce((sum, list) => sum + (list.timers?.length ?? 0), 0)'],
  tweens: ['/src/engine/tween.ts', 'Tween', 'objects.length'],
} as const;

export type Counts = Record<keyof typeof counted | 'megabytes', number>;

export async function countThings(page: Page): Promise<Counts> {
  const devtools = await page.context().newCDPSession(page);
  const counts: [string, number][] = [];
  for (const [kind, [module, name, sum]] of Object.entries(counted)) {
    counts.push([
      kind,
      await countObjects(devtools, `import('${module}').then(module => module.${name}.prototype)`, sum),
    ]);
  }
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await devtools.detach();
  return Object.fromEntries([...counts, ['megabytes', usedSize / 1e6]]) as Counts;
}

/** Only what can still be reached is found. */
async function countObjects(devtools: CDPSession, prototype: string, sum: string): Promise<number> {
  const objectGroup = 'counted';
  const { result } = await devtools.send('Runtime.evaluate', {
    expression: prototype,
    awaitPromise: true,
    objectGroup,
  });
  const { objects } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId!, objectGroup });
  const answer = await devtools.send('Runtime.callFunctionOn', {
    objectId: objects.objectId!,
    functionDeclaration: `function () { const objects = [...this]; return ${sum}; }`,
    returnByValue: true,
  });
  await devtools.send('Runtime.releaseObjectGroup', { objectGroup });
  if (answer.exceptionDetails) throw new Error(answer.exceptionDetails.exception?.description);
  return answer.result.value;
}
