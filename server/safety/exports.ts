import type { Backend } from '../core/area';
import { SERVICE, type RecordStore } from '../core/records';

/** A file with somebody's data. Its name cannot be guessed, only its owner is told it, and it is gone after a day. */
type Export = { file: string; name: string };

const KEPT_MS = 86_400_000;

const exportsIn = (records: RecordStore) => records.of(SERVICE).many<Export>('data-exports');

type Services = Pick<Backend, 'records' | 'uploads'>;

/** The latest one of this user. */
export const exportOf = (records: RecordStore, userId: string) => exportsIn(records).find(userId);

export async function keepExport({ records, uploads }: Services, userId: string, file: File) {
  const earlier = exportOf(records, userId);
  if (earlier) await uploads.remove(earlier.file);
  const { key } = await uploads.save(file);
  exportsIn(records).put({ file: key, name: file.name }, { id: userId, at: Date.now() });
}

export async function dropOldExports({ records, uploads }: Services) {
  for (const { id, file, updated_at } of exportsIn(records).list()) {
    if (Date.parse(updated_at) > Date.now() - KEPT_MS) continue;
    await uploads.remove(file);
    exportsIn(records).remove(id);
  }
}
