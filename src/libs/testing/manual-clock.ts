import { vi } from 'vitest';

/** Time stands still until a test moves it on; real connections go on meanwhile. */
export function manualClock(now = Date.now()) {
  vi.useFakeTimers({
    now,
    toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'],
  });
  const advance = async (milliseconds: number): Promise<void> => void (await vi.advanceTimersByTimeAsync(milliseconds));
  return {
    advance,
    /** Lets real connections work until the condition holds; time moves on by `step` with each look at it. */
    async until(condition: () => unknown, step = 0): Promise<void> {
      const end = performance.now() + 5000;
      while (!condition()) {
        if (performance.now() > end) throw new Error(`still waiting for ${condition}`);
        await new Promise(resolve => setImmediate(resolve));
        if (step) await advance(step);
      }
    },
  };
}
