/** At most `most` of the tasks that it is given run side by side; the others wait for their turn. */
export function inTurns(most: number): <T>(task: () => Promise<T>) => Promise<T> {
  const waiting: (() => void)[] = [];
  let free = most;
  return async task => {
    if (free > 0) free--;
    else await new Promise<void>(resolve => waiting.push(resolve));
    try {
      return await task();
    } finally {
      const next = waiting.shift();
      if (next) next();
      else free++;
    }
  };
}

/** For all that opens files: some systems let a process have no more than 256 of them open. */
export const atTheDisk = inTurns(32);
