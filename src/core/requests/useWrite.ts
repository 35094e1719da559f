import { useRef, useState } from 'react';

import { DeclinedError } from '@/core/consent/declined';
import { PersonLeftError } from '@/core/session/person';
import { zh } from '@/i18n/zh';

import { reasonOf, ServerError } from './callServer';
import { markStale } from './resource';

type WriteOptions = {
  /** What loads again afterwards, also after a failure: the answer alone may have got lost. */
  stale?: readonly Parameters<typeof markStale>[0][];
  /** What is said of a failure without words of its own. */
  otherwise?: string;
  /** Where the screen does not show `failure` in its picture: an alert, a toast. */
  onFailure?: (reason: string) => void;
};

/**
 * Something that changes data on the server. `run` does it once, however often it is pressed meanwhile; what follows
 * on success, such as going back, is the end of `write`.
 */
export function useWrite<Given extends unknown[]>(
  write: (...given: Given) => Promise<unknown>,
  { stale = [], otherwise = zh('操作失败，请重试'), onFailure }: WriteOptions = {},
) {
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const [failure, setFailure] = useState<string>();

  /** Resolves to whether it was done. */
  const run = async (...given: Given): Promise<boolean> => {
    if (isRunning.current) return false;
    isRunning.current = true;
    setIsBusy(true);
    setFailure(undefined);
    try {
      await write(...given);
      await Promise.all(stale.map(markStale));
      return true;
    } catch (error) {
      if (error instanceof PersonLeftError || error instanceof DeclinedError) return false;
      if (!(error instanceof ServerError)) console.error(error);
      const reason = reasonOf(error, otherwise);
      setFailure(reason);
      onFailure?.(reason);
      void Promise.all(stale.map(markStale));
      return false;
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  };
  return {
    run,
    isBusy,
    /** A source text or the server's own. */
    failure,
    /** For a dialog that opens again. */
    forgetFailure: () => setFailure(undefined),
  };
}
