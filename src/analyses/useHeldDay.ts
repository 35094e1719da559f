import { useState } from 'react';

import type { Resource } from '@/core/requests/useResource';

/**
 * While another day is on its way the one before stays in view. In place of a day that failed it would be taken for
 * it, so that it goes then.
 */
export function useHeldDay<T>({ data, error }: Pick<Resource<T>, 'data' | 'error'>) {
  const [last, setLast] = useState<T>();
  if (data !== undefined && data !== last) setLast(data);
  return {
    shown: data ?? (error ? undefined : last),
    isPassing: data === undefined,
    /** Of any day. */ last,
  };
}
