import { expect, test } from 'vitest';
import { inTurns } from './turns.ts';

test('few tasks run side by side, all get their turn, and one that fails holds up no other', async () => {
  const turns = inTurns(3);
  let running = 0;
  let most = 0;
  const task = async (index: number) => {
    most = Math.max(most, ++running);
    await new Promise(resolve => setTimeout(resolve, index % 3));
    running--;
    if (index % 4 === 0) throw new Error('failed');
    return index;
  };
  const results = await Promise.allSettled(Array.from({ length: 40 }, (_, index) => turns(() => task(index))));
  expect(most).toBe(3);
  expect(results.filter(({ status }) => status === 'fulfilled')).toHaveLength(30);
});
