import { wantNotice } from '@/core/notices/wantedNotices';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';

/** Somebody who wants the user to hear of their health alerts. */
export type AlertSender = {
  id: string;
  name: string;
  /** Their alerts come without a question, unless the user has said no. */
  isRelative: boolean;
  /** No stranger: they follow each other, or have talked. */
  isKnown: boolean;
  answer?: 'yes' | 'no';
};

export const ALERT_SENDERS = ownResource(['vital-alert', 'senders'], () =>
  callServer<AlertSender[]>('/vital-alerts/senders'),
);

export async function answerAlertSender(id: string, answer: 'yes' | 'no') {
  if (answer === 'yes') void wantNotice('archive/familyActive').catch(() => {});
  await callServer(`/vital-alerts/senders/${encodeURIComponent(id)}`, { method: 'PUT', body: { answer } });
  await markStale(ALERT_SENDERS);
}
