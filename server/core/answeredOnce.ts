import { inTransaction } from '../tables/inTransaction';
import type { Call } from './area';

const KEY = /^[a-z0-9-]{16,64}$/i;

/**
 * For what must not happen twice. A request whose answer got lost comes again under the same key, and gets the answer
 * that it missed. The work runs without a pause, so that nothing can come between its checks and its writes.
 */
export function answeredOnce<T extends object>({ db, mine, header }: Call, work: () => T): T {
  const key = header('idempotency-key') ?? '';
  return inTransaction(db, () => {
    if (!KEY.test(key)) return work();
    const answers = mine.many<{ answer: T }>('answers');
    const given = answers.find(key);
    if (given) return given.answer;
    const answer = work();
    answers.put({ answer }, { id: key });
    return answer;
  });
}
