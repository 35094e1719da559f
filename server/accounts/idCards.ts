import { createHmac, randomBytes } from 'node:crypto';
import { SERVICE, type RecordStore } from '../core/records';

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
const CHECK_DIGITS = '10X98765432';

/** Whether a resident's identity number can exist: with a day of birth in the past and the right last character. */
export function isIdCard(number: string, now = new Date()): boolean {
  const [, year, month, day] = /^\d{6}(\d{4})(\d{2})(\d{2})\d{3}[\dX]$/.exec(number) ?? [];
  const birth = new Date(`${year}-${month}-${day}T00:00:00Z`);
  // A day that its month lacks becomes one of the next month.
  if (Number.isNaN(birth.getTime()) || birth.getUTCDate() !== Number(day)) return false;
  if (birth > now || Number(year) < 1900) return false;
  const sum = WEIGHTS.reduce((total, weight, place) => total + weight * Number(number[place]), 0);
  return CHECK_DIGITS[sum % 11] === number[17];
}

/** What is kept of a number to be shown: with more of it and the day of birth, only one number would fit. */
export const maskedIdCard = (number: string) => `${number[0]}${'*'.repeat(16)}${number.slice(-1)}`;

/** Earlier more was kept. */
export function shortenIdCards(records: RecordStore) {
  for (const { userId } of verifiedCards(records).list()) {
    const status = records.of(userId).one<{ idCard?: string }>('real-name');
    const { idCard } = status.read() ?? {};
    if (idCard && idCard !== maskedIdCard(idCard)) status.merge({ idCard: maskedIdCard(idCard) });
  }
}

/** Who has proved which number to be theirs, by its trace. */
export const verifiedCards = (records: RecordStore) =>
  records.of(SERVICE).many<{ userId: string }>('id-cards');

/** Tells whether a number was seen before; without the key nobody finds the number again by trying all. */
export function traceOfIdCard(records: RecordStore, number: string): string {
  const own = records.of(SERVICE).one<{ key: string }>('id-card-key');
  const { key } = own.read() ?? own.merge({ key: randomBytes(32).toString('hex') });
  return createHmac('sha256', key).update(number).digest('hex');
}
