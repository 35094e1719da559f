import { parentPort, workerData } from 'node:worker_threads';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** What `ownThread` is called for, and what comes back. */
export type Asked = { id: number; name: string; given: unknown[] };
export type Answer = {
  id: number;
  result?: unknown;
  failure?: Error;
  /** That of a refusal. */
  status?: ContentfulStatusCode;
};

const work = (await import(workerData)) as Record<string, (...given: unknown[]) => unknown>;
const tell = (answer: Answer) => parentPort!.postMessage(answer);

parentPort!.on('message', async ({ id, name, given }: Asked) => {
  try {
    tell({ id, result: await work[name](...given) });
  } catch (error) {
    const failure = error as Error;
    const status = error instanceof HTTPException ? (error.status as ContentfulStatusCode) : undefined;
    tell({ id, failure: status ? new Error(failure.message) : failure, status });
  }
});

// What goes wrong in a socket concerns none of the others.
process.on('uncaughtException', (failure) => console.error(failure));
