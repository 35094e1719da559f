import { feedTable, findMyProfileId } from '../feed/feedClient';
import { idIn, mapAuthor, numberIn, PERSON_COLUMNS, type ZodererAuthor } from '../feed/feedRecords';

import { mapDmMessage, type DmMessage, type HealthAlert } from './dmRecords';

const MOST_ALERTS = 20;

/** A health alert that somebody's app has sent to the user. An older one sends words alone, in lines. */
export type ReceivedAlert = DmMessage & { from: ZodererAuthor };

const IS_ALERT = 'alert_metric.not.is.null,and(msg_type.eq.system,content.like."%\n%")';

/** Those that the user has not read yet, the newest first. Rejects when the backend cannot be asked. */
export async function fetchUnreadAlerts(): Promise<ReceivedAlert[]> {
  const me = await findMyProfileId();
  if (!me) return [];
  const messages = await feedTable('zoderer_messages');
  const { data } = await messages
    .select(`*, from:zoderer_profiles!zoderer_messages_sender_id_fkey${PERSON_COLUMNS}`)
    .eq('receiver_id', me)
    .or(IS_ALERT)
    .eq('read', false)
    .order('created_at', { ascending: false })
    .limit(MOST_ALERTS)
    .throwOnError();
  return data.map((row: Record<string, unknown>) => ({ ...mapDmMessage(row), from: mapAuthor(row.from) }));
}

/** Somebody who has seen an alert of the user's, by what was measured and when. */
export type SeenAlert = { by: string } & Pick<HealthAlert, 'metric' | 'at'>;

const MOST_SEEN = 500;

/** Who has seen what the user's app has sent, the latest first. Rejects when the backend cannot be asked. */
export async function fetchSeenAlerts(): Promise<SeenAlert[]> {
  const me = await findMyProfileId();
  if (!me) return [];
  const messages = await feedTable('zoderer_messages');
  const { data } = await messages
    .select('receiver_id, alert_metric, alert_at')
    .eq('sender_id', me)
    .not('alert_metric', 'is', null)
    .eq('read', true)
    .order('created_at', { ascending: false })
    .limit(MOST_SEEN)
    .throwOnError();
  return data.map((row: Record<string, unknown>) => ({
    by: idIn(row.receiver_id),
    metric: String(row.alert_metric),
    at: numberIn(row.alert_at, 0),
  }));
}

/** What was not marked comes again with the next look. */
export async function markAlertsRead(alerts: readonly ReceivedAlert[]): Promise<void> {
  const ids = alerts.map(({ id }) => id);
  await feedTable('zoderer_messages')
    .then((messages) => messages.update({ read: true }).in('id', ids))
    .catch(() => {});
}
