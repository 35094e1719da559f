import { fmtDate } from '@/almanac/calendarDays';
import { recordsOf } from '@/core/requests/replyFields';
import { readStored, writeStored } from '@/core/storage/kv';
import { storeIdNow } from '@/store/account/storeLogin';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { laidTogether } from '@/store/customers/archive/customerArchive';
import { customersNow, isListComplete, updateCustomerList } from '@/store/customers/archive/customerList';
import { withoutEndedGrant } from '@/store/customers/archive/endedGrant';
import { readWholeCloud, syncWithCloud } from '@/store/customers/cloud/customerCloud';

import { chooseBackup, offerBackup } from './backupFile';
import { sealed, unsealed } from './backupSeal';

const NOTED = 'cl_viroza_backup';
const MONTH_MS = 30 * 86_400_000;

type Noted = { savedAt?: number; remindedAt?: number };
const noted = async (): Promise<Noted> => (await readStored(NOTED, (value) => value as Noted)) ?? {};

export const lastBackup = async (): Promise<number | undefined> => (await noted()).savedAt;

/** Whether staff are to be reminded now: once a month, where there are visits that no backup has. */
export async function isBackupDue(now = Date.now()): Promise<boolean> {
  const visits = customersNow().flatMap(({ reports }) => reports.map(({ at }) => at));
  const { savedAt = 0, remindedAt = 0 } = await noted();
  const since = Math.max(savedAt, remindedAt) || Math.min(...visits);
  if (!visits.some((at) => at > savedAt) || now - since < MONTH_MS) return false;
  await writeStored(NOTED, { savedAt, remindedAt: now });
  return true;
}

/** What customers let the mirror read of their phone's archive ends with their grant, and goes into no file. */
const withoutGranted = (customer: VirozaCustomer) =>
  withoutEndedGrant({ ...customer, authExpireAt: customer.authExpireAt && 1 }, Date.now());

/** Visits and reports lie on this mirror alone: this is what brings them to another one. */
export async function saveBackup(password: string): Promise<void> {
  const content = { storeId: storeIdNow(), customers: customersNow().map(withoutGranted) };
  const file = await sealed(JSON.stringify(content), password);
  await offerBackup(file as Uint8Array<ArrayBuffer>, `澄岚镜子备份_${fmtDate(new Date())}.clbackup`);
  await writeStored(NOTED, { savedAt: Date.now() });
}

/** Adds to the customers who are here, and takes nothing from them. Gives what came of it; throws why nothing did. */
export async function restoreBackup(password: string): Promise<string> {
  const file = await chooseBackup();
  if (!file) return '';
  const text = await unsealed(file, password);
  if (text === undefined) throw new Error('打不开：密码不对，或者不是镜子的备份文件');
  const { storeId, customers } = JSON.parse(text) as { storeId?: string; customers: VirozaCustomer[] };
  if (storeId !== storeIdNow()) throw new Error('这是另一家门店的备份，请先登录那家门店');
  if (!(await isListComplete())) throw new Error('本机档案暂时读不出来，请稍后再试');
  const isKept = await updateCustomerList((latest) => laidTogether(latest, recordsOf(customers) as never));
  if (!isKept) throw new Error('本机存储空间不足，没有读回');
  // Whom the store has removed since does not come back.
  await readWholeCloud();
  void syncWithCloud();
  const visits = customers.reduce((sum, { reports }) => sum + reports.length, 0);
  return `已读回 ${customers.length} 位客户、${visits} 份报告`;
}
