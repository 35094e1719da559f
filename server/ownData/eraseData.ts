import type { Account, Accounts } from '../core/accounts';
import { verifiedCards } from '../accounts/idCards';
import type { Sessions } from '../core/identity';
import { familyOf } from '../archive/family';
import { forgetAnswers } from '../core/answers';
import type { Backend } from '../core/area';
import { letOthersIn } from '../core/fairTurns';
import { SERVICE, type RecordStore } from '../core/records';
import { sharedBy, withdrawReports } from '../reports/publishedReports';
import { filesIn, uploadsOf } from '../core/uploads';
import { applicationsIn } from '../seasons/applications';
import { storeByPhone, takePhoneOff } from '../stores/stores';
import { feedbackIn } from '../safety/feedback';
import { leaveAlertLists } from '../people/alertRecipients';
import { endBonds } from '../people/heartBonds';
import { keepTogether, leaveOthers } from '../people/leftBehind';
import { forgetMember, leftWith, sentToOthers } from '../tables/forgetMember';
import { inTransaction } from '../tables/inTransaction';
import { dropExport } from './exports';
import { safetyOf } from '../safety/safetyRecords';

type Taken = ReturnType<typeof verifiedCards>;
type Services = Pick<Backend, 'db' | 'records' | 'uploads'>;

/**
 * All that somebody has told, measured, sent and written here. Their account stays, and what is noted of its safety; of
 * whoever `isGone` with it, others keep the words that they got.
 */
export async function eraseData({ db, records, uploads }: Services, userId: string, { isGone = false } = {}) {
  const own = records.of(userId);
  const kept = isGone ? filesIn(sentToOthers(db, userId)) : [];
  for (const { id } of uploadsOf(own).list()) if (!kept.includes(id)) await uploads.remove(id);
  if (isGone) for (const file of filesIn(leftWith(db, userId))) await uploads.remove(file);
  await dropExport({ records, uploads }, userId);
  withdrawReports(records, sharedBy(userId));
  await inPeace(forgetMember(db, userId, { isGone }));
  await inPeace(own.removeLongLists());
  inTransaction(db, () => {
    // What has come meanwhile.
    forgetMember(db, userId, { isGone }).toArray();
    endBonds(records, userId);
    giveBack(records.of(SERVICE).many('chenglan-ids'), userId);
    giveBack(verifiedCards(records), userId);
    // Friends have told their birth there.
    giveBack(records.of(SERVICE).many('match-sessions'), userId);
    own.removeAll();
    forgetAnswers(db, userId);
  });
}

/** Nobody else has to wait until all of it is done. */
async function inPeace(portions: Iterator<undefined>) {
  while (!portions.next().done) await letOthersIn();
}

/** What one account alone can have is free for the next one. */
function giveBack(taken: Taken, userId: string) {
  for (const { id } of taken.list({ with: { userId } })) taken.remove(id);
}

function leaveFamilies(records: RecordStore, userId: string) {
  for (const host of records.ownersWith('family', { userId })) {
    const family = familyOf(records.of(host));
    for (const { id, enteredAs } of family.list({ with: { userId } })) {
      if (enteredAs) family.put(enteredAs, { id });
      else family.remove(id);
    }
  }
}

/** What they wrote to us, and the store that signs in with a number which will be somebody else's. */
function forgetContact(records: RecordStore, account: Pick<Account, 'id' | 'phone'> | undefined) {
  if (!account) return;
  const { id: userId, phone } = account;
  const messages = feedbackIn(records);
  for (const { id, userId: writer, contact } of messages.list()) {
    if (writer === userId || (phone && contact.includes(phone))) messages.remove(id);
  }
  if (!phone) return;
  if (applicationsIn(records).find(phone)) applicationsIn(records).remove(phone);
  const store = storeByPhone(records, phone);
  if (store) takePhoneOff(records, store.id);
}

export async function eraseAccount(
  services: Services & { accounts: Accounts; sessions: Sessions },
  userId: string,
) {
  keepTogether(services.records, userId);
  leaveOthers(services.records, userId);
  await eraseData(services, userId, { isGone: true });
  leaveFamilies(services.records, userId);
  leaveAlertLists(services.records, userId);
  // Nobody reads any more what is written to them.
  services.db.prepare('UPDATE zoderer_profiles SET user_id = NULL WHERE id = ?').run(userId);
  forgetContact(services.records, services.accounts.byId(userId));
  safetyOf(services.records, userId).removeAll();
  services.sessions.endAll({ userId });
  services.accounts.remove(userId);
}
