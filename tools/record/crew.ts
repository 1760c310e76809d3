/** Spreads the lines over processes that speak. */
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Order } from './orders.ts';

/** Each takes half a gigabyte, and some seconds until it can speak. */
const MOST = 4;
const LINES_EACH = 4;

/** Tells what went wrong, line by line. */
export async function record(orders: Order[]): Promise<string[]> {
  const count = Math.min(MOST, availableParallelism(), Math.ceil(orders.length / LINES_EACH));
  const waiting = [...orders];
  const faults = await Promise.all(Array.from({ length: count }, () => speakInTurn(waiting)));
  return faults.flat();
}

/** One process, which asks for the next line when it has spoken the last. */
function speakInTurn(waiting: Order[]): Promise<string[]> {
  const faults: string[] = [];
  const speaker = fork(fileURLToPath(new URL('speaking.ts', import.meta.url)), { serialization: 'advanced' });
  let order: Order | undefined;
  speaker.on('message', ({ error }: { error?: string }) => {
    if (error) faults.push(`"${order!.line.text}": ${error}`);
    order = waiting.shift();
    if (order) speaker.send(order);
    else speaker.disconnect();
  });
  return new Promise((resolve, reject) => {
    speaker.on('exit', code => (code ? reject(new Error('A speaking process broke down')) : resolve(faults)));
  });
}
