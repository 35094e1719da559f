import { formatValue, levelWord, measuredText } from '@/core/vitals/alertWords';
import type { Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { getMyProfileId, myId } from '@/social/feed/feedClient';
import type { ZodererIdentity } from '@/social/feed/feedRecords';
import { isDmSent, isDmWaiting, sendDmMessage, withdrawDm } from '@/social/messages/directMessages';
import type { DmDraft, DmMessage } from '@/social/messages/dmRecords';

import type { AlertDelivery, VitalAlertContact, VitalAlertEntry } from './alertStore';

const HEADING = zh('【澄岚健康预警】{name} 体征异常');
const TEST_HEADING = zh('【澄岚健康预警测试】{name} 正在测试预警，无需担心');

export function composeAlertText(
  { level, message, at, source }: VitalAlertEntry,
  name: string,
  t: Translate,
): string {
  // A name may hold signs that a plain replacement reads as its own.
  const withName = (text: string) => t(text).replace('{name}', () => name);
  if (source === 'test') return [withName(TEST_HEADING), message].join('\n');
  return [
    withName(HEADING),
    `${levelWord(level, t)} · ${message}`,
    measuredText(at, t),
    t('（结果仅供参考，如感不适请及时就医或联系家人）'),
  ].join('\n');
}

/** Tells each contact in a message, one after the other. What only waits on this phone has reached nobody. */
export async function deliverAlertToContacts(
  entry: VitalAlertEntry,
  contacts: readonly VitalAlertContact[],
  sender: ZodererIdentity,
  t: Translate,
): Promise<AlertDelivery> {
  const delivery = { total: contacts.length, sent: 0, failed: 0 };
  if (!contacts.length || !sender.id) return delivery;
  const content = composeAlertText(entry, sender.nickname, t);
  const alert = {
    metric: entry.metric,
    level: entry.level,
    direction: entry.direction,
    value: entry.value,
    threshold: entry.threshold ?? entry.value,
    at: entry.at,
    isTest: entry.source === 'test',
  };
  const own = [sender.id, await getMyProfileId().catch(() => undefined)];
  const waiting: Record<string, string> = {};
  for (const { userId } of contacts) {
    const isOther = !!userId && !own.includes(userId);
    const message = isOther ? await send({ receiverId: userId, content, alert }, sender) : undefined;
    if (message && !isDmSent(message)) waiting[userId] = message.id;
    delivery[message && isDmSent(message) ? 'sent' : 'failed'] += 1;
  }
  return Object.keys(waiting).length ? { ...delivery, waiting } : delivery;
}

async function send(
  message: Pick<DmDraft, 'receiverId' | 'content' | 'alert'>,
  sender: ZodererIdentity,
): Promise<DmMessage | undefined> {
  try {
    // Who has signed in meanwhile writes nothing to this family. A session that ran out without a network names nobody.
    const writer = await myId();
    if (writer && writer !== sender.id) return;
    return await sendDmMessage({ ...message, msgType: 'system' }, sender);
  } catch {
    return;
  }
}

/** Counts what has gone out by itself since. */
export async function settleDelivery(delivery: AlertDelivery): Promise<AlertDelivery> {
  const { waiting = {}, ...counts } = delivery;
  const still: Record<string, string> = {};
  for (const [userId, id] of Object.entries(waiting)) {
    if (await isDmWaiting(userId, id)) still[userId] = id;
  }
  const gone = Object.keys(waiting).length - Object.keys(still).length;
  if (!gone) return delivery;
  const { total, sent, failed } = counts;
  return { total, sent: sent + gone, failed: failed - gone, ...(failed > gone && { waiting: still }) };
}

/** Takes back what still waits: the family must not hear twice of one reading. */
export async function withdrawDelivery({ waiting = {} }: AlertDelivery): Promise<void> {
  for (const [userId, id] of Object.entries(waiting)) await withdrawDm(userId, id);
}

export const displayMetricValue = formatValue;
