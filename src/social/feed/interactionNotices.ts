import { feedTable, myId } from './feedClient';
import { idIn, mapAuthor, numberIn, PERSON_COLUMNS, type ZodererNotification } from './feedRecords';

const MOST_NOTICES = 50;

/** What others did with the user's posts, the newest first. */
export async function fetchNotifications(): Promise<ZodererNotification[]> {
  const userId = await myId();
  if (!userId) return [];
  const notices = await feedTable('zoderer_notifications');
  const { data } = await notices
    .select(`*, actor:zoderer_profiles!zoderer_notifications_actor_id_fkey${PERSON_COLUMNS}`)
    .eq('user_id', userId)
    .order('created_at', { ascending: false })
    .limit(MOST_NOTICES)
    .throwOnError();
  return data.map(mapNotice);
}

const mapNotice = (row: Record<string, unknown>): ZodererNotification => ({
  id: idIn(row.id),
  type: (row.type ?? 'like') as ZodererNotification['type'],
  actor: mapAuthor(row.actor),
  postId: idIn(row.post_id) || null,
  commentId: idIn(row.comment_id) || null,
  preview: String(row.preview ?? ''),
  read: !!row.read,
  createdAt: numberIn(row.created_at, Date.now()),
});

export async function markNotificationsRead(): Promise<void> {
  const userId = await myId();
  if (!userId) return;
  // What was not marked is marked at the next visit.
  await feedTable('zoderer_notifications')
    .then((notices) => notices.update({ read: true }).eq('user_id', userId).eq('read', false))
    .catch(() => {});
}
