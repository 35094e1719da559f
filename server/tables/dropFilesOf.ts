import type { Backend } from '../core/area';
import type { OwnRecords } from '../core/records';
import { dropFile, filesIn, uploadsOf } from '../core/uploads';

const SHOWN = `SELECT 1 FROM zoderer_posts WHERE author_id = :owner
    AND instr(images || coalesce(video_url, '') || coalesce(voice_url, ''), :file)
  UNION ALL
  SELECT 1 FROM zoderer_messages WHERE sender_id = :owner AND instr(coalesce(media_url, ''), :file)
  LIMIT 1`;

/**
 * What is deleted takes its photos, recordings and papers along: their addresses open nothing any more. A file that its
 * owner still shows elsewhere, in a post, a favourite or the archive, stays.
 */
export async function dropFilesOf(
  { db, uploads }: Pick<Backend, 'db' | 'uploads'>,
  own: OwnRecords,
  deleted: unknown,
): Promise<void> {
  const { owner } = own;
  for (const file of filesIn(deleted)) {
    const isTheirs = !!uploadsOf(own).find(file);
    if (isTheirs && !own.shows(file) && !db.prepare(SHOWN).get({ owner, file })) {
      await dropFile(uploads, own, file);
    }
  }
}
