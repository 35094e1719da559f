import { agreedToEdits } from '@/core/consent/agreed';
import { saveEdits, type Edits } from '@/core/form/edits';
import { callServer } from '@/core/requests/callServer';
import { fieldsOf } from '@/core/requests/replyFields';
import { markStale, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

import { readRecord, type HealthRecordKind, type HealthRecords } from './healthHistory';

/** `isTold` is false as long as nothing was ever saved; the record is then blank. */
export type HealthRecord<K extends HealthRecordKind> = { isTold: boolean; record: HealthRecords[K] };

export const HEALTH_RECORDS = ['health-records'];

const pathOf = (kind: HealthRecordKind) => `/life-archive/health-records/${kind}`;

/** Whoever helps in an emergency, or asks at a hospital's counter, cannot wait for a network. */
const CARDS: readonly HealthRecordKind[] = ['emergency_card', 'medical_card'];

export const healthRecordOf = <K extends HealthRecordKind>(kind: K, memberId?: string) =>
  ownResource(
    [...HEALTH_RECORDS, memberId ?? 'self', kind],
    async (): Promise<HealthRecord<K>> => {
      const { payload } = fieldsOf(await callServer<unknown>(pathOf(kind), { query: { memberId } }));
      return { isTold: !!payload, record: readRecord(kind, payload) };
    },
    { isKept: !memberId && CARDS.includes(kind) },
  );

/** One record of the user, or of the member of the family who is named. */
export const useHealthRecord = <K extends HealthRecordKind>(kind: K, memberId?: string) =>
  useResource(healthRecordOf(kind, memberId));

export async function saveHealthRecord<K extends HealthRecordKind>(
  kind: K,
  edits: Edits<HealthRecords[K]>,
  memberId?: string,
): Promise<void> {
  await agreedToEdits(edits);
  await saveEdits(
    edits,
    async () => (await healthRecordOf(kind, memberId).load()).record,
    ({ before, after: payload }) =>
      callServer(pathOf(kind), { method: 'PUT', body: { payload, before, memberId } }),
  );
  void markStale(HEALTH_RECORDS);
  void markStale(['life-archive']);
  // Practices and meals keep to what somebody has told.
  void markStale(['cultivation']);
}
