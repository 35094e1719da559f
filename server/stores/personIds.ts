import { randomUUID } from 'node:crypto';
import type { RecordStore } from '../core/records';

type Acquaintance = { storeId: string; userId: string };

/** What a store knows a customer by: the same at each grant, and nothing that another store could know. */
export function personIdFor(records: RecordStore, { storeId, userId }: Acquaintance): string {
  const person = records.of(`store:${storeId}`).one<{ id: string }>(`people/${userId}`);
  return (person.read() ?? person.merge({ id: randomUUID() })).id;
}
