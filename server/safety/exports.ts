import type { Backend } from '../core/area';
import { SERVICE, type RecordStore } from '../core/records';

/** A file with somebody's data. Only its owner gets an address that opens it, and it is gone after a day. */
type Export = { file: string; name: string };

const KEPT_MS = 86_400_000;

const exportsIn = (records: RecordStore) => records.of(SERVICE).many<Export>('data-exports');

type Services = Pick<Backend, 'records' | 'uploads'>;

/** The latest one of this user. */
export const exportOf = (records: RecordStore, userId: string) => exportsIn(records).find(userId);

export async function keepExport({ records, uploads }: Services, userId: string, file: File) {
  await dropExport({ records, uploads }, userId);
  const { key } = await uploads.save(file, { isPrivate: true });
  exportsIn(records).put({ file: key, name: file.name }, { id: userId, at: Date.now() });
}

export async function dropExport({ records, uploads }: Services, userId: string) {
  const file = exportOf(records, userId)?.file;
  if (!file) return;
  await uploads.remove(file);
  exportsIn(records).remove(userId);
}

export async function dropOldExports({ records, uploads }: Services) {
  for (const { id, updated_at } of exportsIn(records).list()) {
    if (Date.parse(updated_at) <= Date.now() - KEPT_MS) await dropExport({ records, uploads }, id);
  }
}
