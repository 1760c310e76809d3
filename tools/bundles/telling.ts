/** A terminal shows one line that changes; into a file goes another one now and then. */
const { isTTY } = process.stdout;
const [pause, begin, end] = isTTY ? [200, '\r', ''] : [5000, '', '\n'];

/** Tells how far the work is; nothing while there is nothing to tell. */
export async function telling<T>(howFar: () => string, work: Promise<T>): Promise<T> {
  const tell = (after = end): void => {
    const text = howFar();
    if (text) process.stdout.write(begin + text + after);
  };
  const timer = setInterval(tell, pause);
  const result = await work;
  clearInterval(timer);
  tell('\n');
  return result;
}
