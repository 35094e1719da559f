import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';

/** Two courses take as long as all others. */
const MOST = 4;

/** Learns what has changed in the texts, several courses at once. */
export async function learnTogether(): Promise<void> {
  const taken = new SharedArrayBuffer(Int32Array.BYTES_PER_ELEMENT);
  const workers = Math.min(MOST, Math.ceil(availableParallelism() / 2));
  await Promise.all(
    Array.from({ length: workers }, () =>
      once(new Worker(join(import.meta.dirname, 'learnAll.ts'), { workerData: taken }), 'exit'),
    ),
  );
}
