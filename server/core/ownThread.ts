import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';
import { HTTPException } from 'hono/http-exception';
import type { Answer, Asked } from './threadStart';

const START = join(import.meta.dirname, 'threadStart.ts');
const REGISTER = pathToFileURL(join(import.meta.dirname, '../register.mjs')).href;

type Work = Record<string, (...given: never[]) => unknown>;

/**
 * The functions of a module, called in a thread of its own that begins with the first call: nobody else waits while it loads
 * large packages and reckons. What they are given and give back is copied.
 */
export function ownThread<Module extends Work>(file: string) {
  let thread: Worker | undefined;
  let count = 0;
  const waiting = new Map<number, PromiseWithResolvers<unknown>>();

  function begin(): Worker {
    const worker = new Worker(START, { workerData: file, execArgv: ['--import', REGISTER] });
    worker.on('message', ({ id, result, failure, status }: Answer) => {
      const { resolve, reject } = waiting.get(id)!;
      waiting.delete(id);
      if (!failure) resolve(result);
      else reject(status ? new HTTPException(status, { message: failure.message }) : failure);
    });
    worker.on('error', (failure) => console.error(failure));
    worker.on('exit', () => {
      thread = undefined;
      for (const { reject } of waiting.values()) reject(new Error(`The thread of ${file} has ended`));
      waiting.clear();
    });
    // It ends with the service.
    worker.unref();
    return worker;
  }

  function ask<Name extends keyof Module & string>(name: Name, ...given: Parameters<Module[Name]>) {
    const answer = Promise.withResolvers<Awaited<ReturnType<Module[Name]>>>();
    count += 1;
    waiting.set(count, answer as PromiseWithResolvers<unknown>);
    thread ??= begin();
    thread.postMessage({ id: count, name, given } satisfies Asked);
    return answer.promise;
  }

  return { ask, hasBegun: () => !!thread };
}
