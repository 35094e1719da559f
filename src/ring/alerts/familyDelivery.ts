import { getMyProfileId, myId } from '@/social/feed/feedClient';
import type { ZodererIdentity } from '@/social/feed/feedRecords';
import { isDmSent, sendDmMessage } from '@/social/messages/directMessages';

import { formatValue, levelWord } from './alertRules';
import type { AlertDelivery, VitalAlertContact, VitalAlertEntry } from './alertStore';

type Translate = (text: string) => string;

const twoDigits = (value: number) => String(value).padStart(2, '0');

export function composeAlertText(
  { level, message, at }: VitalAlertEntry,
  name: string,
  t: Translate,
): string {
  const date = new Date(at);
  const day = [date.getMonth() + 1, date.getDate()].map(twoDigits).join('-');
  const time = [date.getHours(), date.getMinutes()].map(twoDigits).join(':');
  return [
    // A name may hold signs that a plain replacement reads as its own.
    t('【澄岚健康预警】{name} 体征异常').replace('{name}', () => name),
    `${levelWord(level, t)} · ${message}`,
    `${day} ${time}`,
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
  const own = [sender.id, await getMyProfileId().catch(() => undefined)];
  for (const { userId } of contacts) {
    const isSent = !!userId && !own.includes(userId) && (await send({ receiverId: userId, content }, sender));
    delivery[isSent ? 'sent' : 'failed'] += 1;
  }
  return delivery;
}

async function send(
  message: { receiverId: string; content: string },
  sender: ZodererIdentity,
): Promise<boolean> {
  try {
    // Who has signed in meanwhile writes nothing to this family.
    if ((await myId()) !== sender.id) return false;
    return isDmSent(await sendDmMessage({ ...message, msgType: 'system' }, sender));
  } catch {
    return false;
  }
}

export const displayMetricValue = formatValue;
