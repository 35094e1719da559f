import type { Call } from '../core/area';
import { inPortions, type Filed, type OwnRecords } from '../core/records';

/** What somebody wrote in the community, by what it is called in their records. */
const WRITTEN = {
  'community-posts': 'SELECT * FROM zoderer_posts WHERE author_id = ? ORDER BY created_at',
  'community-comments': 'SELECT * FROM zoderer_comments WHERE author_id = ? ORDER BY created_at',
  // Nobody learns by whom they are silenced.
  'community-messages': `SELECT id, receiver_id, content, msg_type, media_url, file_name, place_name, latitude, longitude,
    created_at FROM zoderer_messages WHERE sender_id = ? ORDER BY created_at`,
};

/** Somebody's records together with what they wrote to others, which goes with them when they have all deleted. */
export const withWritten = ({ db, mine, userId }: Pick<Call, 'db' | 'mine' | 'userId'>): OwnRecords => ({
  ...mine,
  *everything(): IteratorObject<Filed[], undefined> {
    yield* mine.everything();
    for (const [kind, sql] of Object.entries(WRITTEN)) {
      for (const rows of inPortions(db.prepare(sql).all(userId))) {
        yield rows.map(({ id, created_at, ...row }) => {
          const moment = new Date(Number(created_at)).toISOString();
          return { of: '', kind, record: { ...row, id: String(id), created_at: moment, updated_at: moment } };
        });
      }
    }
  },
});
