import { feedTable, findMyProfileId } from '../feed/feedClient';
import { mapAuthor, PERSON_COLUMNS, type ZodererAuthor } from '../feed/feedRecords';

import { mapDmMessage, type DmMessage, type HealthAlert } from './dmRecords';

const MOST_ALERTS = 20;

/** A health alert that somebody's app has sent to the user. */
export type ReceivedAlert = DmMessage & { from: ZodererAuthor; alert: HealthAlert };

/** Those that the user has not read yet, the newest first. Rejects when the backend cannot be asked. */
export async function fetchUnreadAlerts(): Promise<ReceivedAlert[]> {
  const me = await findMyProfileId();
  if (!me) return [];
  const messages = await feedTable('zoderer_messages');
  const { data } = await messages
    .select(`*, from:zoderer_profiles!zoderer_messages_sender_id_fkey${PERSON_COLUMNS}`)
    .eq('receiver_id', me)
    .not('alert_metric', 'is', null)
    .eq('read', false)
    .order('created_at', { ascending: false })
    .limit(MOST_ALERTS)
    .throwOnError();
  return data.flatMap((row: Record<string, unknown>) => {
    const { alert, ...message } = mapDmMessage(row);
    return alert ? { ...message, alert, from: mapAuthor(row.from) } : [];
  });
}

/** What was not marked comes again with the next look. */
export async function markAlertsRead(alerts: readonly ReceivedAlert[]): Promise<void> {
  const ids = alerts.map(({ id }) => id);
  await feedTable('zoderer_messages')
    .then((messages) => messages.update({ read: true }).in('id', ids))
    .catch(() => {});
}
