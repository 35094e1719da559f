import { entryIn } from '@/almanac/entryIn';
import { ticketToCustomerPatch } from '@/store/account/virozaTickets';
import {
  draftCustomer,
  personFactsOf,
  finalizeCustomer,
  type VirozaCustomer,
} from '@/store/customers/archive/customer';
import { parseBirthText } from '@/almanac/birthText';
import { constitution25 } from '@/almanac/constitutions25';

import type { VirozaProfile } from './virozaProfile';

/** What a customer has confirmed on the phone. */
export interface Grant {
  ticket: string;
  scopes: string[];
  /** Milliseconds. */
  expiresAt: number;
  /** What they let the store read, or why it could not be read. */
  archive: VirozaProfile | Error;
}

const UNNAMED = '已授权客户';

/**
 * The record of a customer who has authorised the store: theirs if the store has one. `openedId` is the customer whom
 * staff had open before; the grant may well be somebody else's, who then gets a record of their own.
 */
export function grantedCustomer(
  grant: Grant,
  { customers, openedId }: { customers: VirozaCustomer[]; openedId?: string },
): VirozaCustomer {
  const { archive } = grant;
  const target =
    customers.find((customer) => isNamed(archive, customer)) ??
    customers.find((customer) => customer.id === openedId && mayBe(archive, customer)) ??
    newRecord(openedId);
  const granted = { ...target, ...ticketToCustomerPatch(grant), name: target.name || UNNAMED };
  if (archive instanceof Error) {
    return { ...granted, identityNote: `授权档案读取失败：${archive.message}；未回填任何假资料` };
  }

  const { basicProfile, lifeArchive } = archive;
  const birth = parseBirthText(basicProfile?.birthTime ?? '');
  const type = constitution25(lifeArchive?.constitutionKey);
  return finalizeCustomer({
    ...granted,
    clUserId: archive.personId || target.clUserId,
    entered: target.entered ?? personFactsOf(target),
    name: basicProfile?.nickname || basicProfile?.realName || granted.name,
    gender: genderOf(basicProfile?.gender) || target.gender,
    birth: birth?.iso ?? '',
    birthTimeKnown: birth?.hasTime,
    calendar: 'solar',
    lunarBirth: null,
    birthPlace: basicProfile?.birthRegion || target.birthPlace,
    currentPlace: basicProfile?.currentRegion || target.currentPlace,
    height: basicProfile?.height ?? target.height,
    weight: basicProfile?.weight ?? target.weight,
    constitution: type?.fullName ?? (birth?.hasTime ? target.constitution : ''),
    innate: archive.innate,
    archiveHistory: lifeArchive?.history ?? [],
    vitalRealtime: archive.vitalRealtime,
    latestReport: archive.inquiryReport,
    identityNote: identityNoteOf(archive, birth),
  });
}

const isNamed = (archive: Grant['archive'], { clUserId }: VirozaCustomer) =>
  !!clUserId && !(archive instanceof Error) && archive.personId === clUserId;

/** An archive without a name says nothing against the customer whom staff had open. */
function mayBe(archive: Grant['archive'], known: VirozaCustomer): boolean {
  if (archive instanceof Error) return true;
  if (known.clUserId && archive.personId) return false;
  const names = [archive.basicProfile?.nickname, archive.basicProfile?.realName].filter(Boolean);
  return names.length === 0 || names.includes(known.name);
}

/** Nothing in it that the customer did not say. */
const newRecord = (openedBefore?: string): VirozaCustomer => ({
  ...draftCustomer(),
  birth: '',
  openedBefore,
});

const GENDERS: Record<string, '男' | '女' | undefined> = { 男: '男', male: '男', 女: '女', female: '女' };
const genderOf = (text = '') => entryIn(GENDERS, text.trim().toLowerCase());

function identityNoteOf({ available, note }: VirozaProfile, birth: { hasTime: boolean } | null): string {
  if (!available) return note || 'APP 档案暂未提供资料';
  const source = '资料来自澄岚 APP 授权';
  if (!birth) return `${source} · 出生时刻未提供，本次不排八字`;
  return birth.hasTime ? source : `${source} · 只提供出生日期，时辰未提供，本次不排八字（年龄已按日期计算）`;
}
