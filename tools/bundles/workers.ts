/** As many threads as there are cores, within reason, shared by all bundles that are being compiled. */
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import { buildForNode, type NodeModule } from './node-build.ts';
import { inTurns } from './turns.ts';
import type { Job } from './worker.ts';

/** Each thread takes memory and some open files of its own. */
const MOST_THREADS = 12;
const inFreeThread = inTurns(Math.min(availableParallelism(), MOST_THREADS));
const idle: Worker[] = [];
let workerModule: Promise<NodeModule> | undefined;

interface RunOptions {
  /** What the job loads and changes is gone afterwards. */
  once?: boolean;
}

/** How many jobs there were so far. */
export const work = { asked: 0, done: 0 };

export async function run<T>(job: Job, { once = false }: RunOptions = {}): Promise<T> {
  work.asked++;
  const result = await inFreeThread(async () =>
    runIn<T>((once ? undefined : idle.pop()) ?? (await startWorker()), job, once),
  );
  work.done++;
  return result;
}

async function runIn<T>(worker: Worker, job: Job, once: boolean): Promise<T> {
  worker.ref();
  let isReusable = false;
  try {
    const result = await ask<T>(worker, job);
    isReusable = !once;
    return result;
  } finally {
    if (isReusable) idle.push(worker);
    else await worker.terminate();
    // An idle thread keeps no process alive.
    worker.unref();
  }
}

async function startWorker(): Promise<Worker> {
  workerModule ??= buildForNode('worker', `import './tools/bundles/worker.ts'`);
  // The module is plain JavaScript: it needs none of what this process was started with.
  return new Worker((await workerModule).file, { execArgv: [] });
}

function ask<T>(worker: Worker, job: Job): Promise<T> {
  return new Promise<T>((resolve, reject) => {
    // Taking off all listeners would take the thread's own with them, and it would never be heard again.
    const end = (settle: () => void) => {
      worker.off('message', answered).off('error', failed).off('exit', ended);
      settle();
    };
    const answered = ({ value, error }: { value: T; error?: Error }) =>
      end(() => (error ? reject(error) : resolve(value)));
    const failed = (error: unknown) => end(() => reject(error));
    const ended = (code: number) => end(() => reject(new Error(`The thread ended with ${code} in ${job.call}`)));
    worker.on('message', answered).on('error', failed).on('exit', ended);
    worker.postMessage(job);
  });
}

type Functions = Record<string, (...args: never[]) => Promise<unknown>>;

export interface Tool<Module extends Functions> {
  run<Name extends keyof Module & string>(call: Name, ...args: Parameters<Module[Name]>): ReturnType<Module[Name]>;
  /** Changes with the tool's code: part of the key of all that it makes. */
  version: string;
  /** Source files, from the project folder. */
  sources: string[];
}

const tools = new Map<string, Promise<Tool<never>>>();

/** A module of this project whose functions run in threads: `tool<typeof import('./draw.ts')>('tools/bundles/draw.ts')`. */
export function tool<Module extends Functions>(source: string): Promise<Tool<Module>> {
  const known = tools.get(source) as Promise<Tool<Module>> | undefined;
  if (known) return known;
  const made = startTool<Module>(source);
  tools.set(source, made as Promise<Tool<never>>);
  return made;
}

/** Tools that were made from this file are made anew when they are needed next. Tells whether there were any. */
export async function renewTools(changed: string): Promise<boolean> {
  let isAny = false;
  for (const [source, made] of [...tools]) {
    // One that could not be made may have been waiting for this very change.
    const sources = await made.then(
      tool => tool.sources,
      () => [changed],
    );
    if (!sources.includes(changed)) continue;
    tools.delete(source);
    isAny = true;
  }
  return isAny;
}

async function startTool<Module extends Functions>(source: string): Promise<Tool<Module>> {
  const { file, version, sources } = await buildForNode(source.replace(/\W+/g, '-'), `export * from './${source}'`);
  return {
    version,
    sources,
    run: (call, ...args) => run({ file, call, args }) as ReturnType<Module[typeof call]>,
  };
}
