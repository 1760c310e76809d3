/** Runs in a thread: imports the modules it is told to, and calls their functions. */
import { parentPort } from 'node:worker_threads';
import '#engine/headless';

process.setSourceMapsEnabled(true);

// What game code prints while it loads is of no interest here.
console.log = () => {};

export interface Job {
  file: string;
  call: string;
  args: unknown[];
}

parentPort!.on('message', async ({ file, call, args }: Job) => {
  try {
    const module = await import(file);
    parentPort!.postMessage({ value: await module[call](...args) });
  } catch (error) {
    parentPort!.postMessage({ error: error instanceof Error ? error : new Error(String(error)) });
  }
});
