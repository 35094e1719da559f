import { useRef, useState } from 'react';

import { PersonLeftError } from '@/core/session/person';
import { zh } from '@/i18n/zh';

import { reasonOf, ServerError } from './callServer';
import { markStale } from './resource';

type WritesOptions = {
  /** What loads again afterwards, also after a failure: the answer alone may have got lost. */
  stale: readonly Parameters<typeof markStale>[0][];
  /** `reason` is a source text or the server's own. */
  onFailure: (reason: string, error: unknown) => void;
};

/**
 * `useWrite` for many things side by side, such as the rows of a list: each is written once, however often it is
 * pressed meanwhile, and none waits for another.
 */
export function useWrites({ stale, onFailure }: WritesOptions) {
  // Two presses can come before a render.
  const running = useRef(new Set<string>());
  const [busyKeys, setBusyKeys] = useState<ReadonlySet<string>>(new Set());

  /** Resolves to false where this one runs already. `otherwise` is said of a failure without words of its own. */
  const run = async (key: string, write: () => Promise<unknown>, otherwise = zh('请稍后重试')) => {
    if (running.current.has(key)) return false;
    running.current.add(key);
    setBusyKeys(new Set(running.current));
    try {
      await write();
    } catch (error) {
      if (!(error instanceof ServerError || error instanceof PersonLeftError)) console.error(error);
      if (!(error instanceof PersonLeftError)) onFailure(reasonOf(error, otherwise), error);
    }
    await Promise.all(stale.map(markStale));
    running.current.delete(key);
    setBusyKeys(new Set(running.current));
    return true;
  };
  return { run, busyKeys };
}
