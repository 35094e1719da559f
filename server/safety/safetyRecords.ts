import { asClock } from '@/almanac/clock';
import { strengthOf, type PasswordStrength } from '@/safety/account/passwordStrength';
import type { OwnRecords, RecordStore } from '../core/records';

/** What the service notes of an account itself. It stays when its user has all their own data deleted. */
export const safetyOf = (records: RecordStore, userId: string): OwnRecords => records.of(`account:${userId}`);
/** Whose account an owner of such records is. */
export const accountOfSafety = (owner: string): string => owner.slice('account:'.length);

const operationsOf = (safety: OwnRecords) => safety.many<{ action: string; detail: string }>('operations');

export const noteOperation = (safety: OwnRecords, action: string, detail = '') =>
  void operationsOf(safety).put({ action, detail });

export const latestOperations = (safety: OwnRecords) => operationsOf(safety).list({ limit: 50 });

type PasswordFacts = { strength: PasswordStrength; changedAt?: string };

export const passwordFacts = (safety: OwnRecords) => safety.one<PasswordFacts>('password');

/** How strong a password is can only be told while it passes by. */
export function noteStrength(safety: OwnRecords, password: string) {
  const strength = strengthOf(password);
  if (passwordFacts(safety).read()?.strength !== strength) passwordFacts(safety).merge({ strength });
}

export const noteNewPassword = (safety: OwnRecords, password: string) =>
  passwordFacts(safety).write({ strength: strengthOf(password), changedAt: new Date().toISOString() });

/** A time as the wall clock here shows it: the app cuts these texts and reckons nothing. */
export function localTime(time: string | number): string {
  const date = new Date(time);
  const offset = -date.getTimezoneOffset();
  const clock = new Date(date.getTime() + offset * 60_000).toISOString().slice(0, 19);
  return `${clock}${offset < 0 ? '-' : '+'}${asClock(Math.abs(offset))}`;
}
