import { clock } from '#engine/clock';

/**
 * What was asked for, or `otherwise` when that fails or takes longer. Only seconds in which the game is awake count: a
 * phone may hold it still for an hour, and the answer then comes a moment after it has woken.
 */
export function within<Answer>(seconds: number, asked: Promise<Answer>, otherwise: Answer): Promise<Answer> {
  return new Promise(resolve => {
    let passed = 0;
    const timer = clock.setInterval(() => {
      passed += 1;
      if (passed >= seconds) end(otherwise);
    }, 1000);
    const end = (answer: Answer) => {
      clock.clear(timer);
      resolve(answer);
    };
    asked.then(end, () => end(otherwise));
  });
}
