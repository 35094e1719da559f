import {
  baziFromArchive,
  blankBazi,
  provisionalBazi,
  UNJUDGED,
} from '@/store/customers/reckoning/birthChart';
import { calcBazi, type BaziChart } from '@/almanac/baziChart';
import { clockOf, fmtDate } from '@/almanac/calendarDays';
import type { LunarDate } from '@/almanac/lunarDates';
import type { ArchiveEntry, ArchiveInquiry, ArchiveVitals, InnateProfile } from './phoneArchive';
import type { VisitReport } from './visit';

/** A store's customer as the console keeps it. */
export interface VirozaCustomer {
  id: string;
  /** The store whose customer this is; absent while the mirror has none. */
  storeId?: string;
  name: string;
  /** Empty when it was not given. */
  gender: '女' | '男' | '';
  /** The moment of birth as an ISO timestamp; empty when it is not known. */
  birth: string;
  /** False when only the date is known. */
  birthTimeKnown?: boolean;
  /** In which calendar the birth was entered. */
  calendar: 'solar' | 'lunar';
  lunarBirth: LunarDate | null;
  /** Such as "浙江省 杭州市". */
  birthPlace?: string;
  currentPlace?: string;
  phone?: string;
  /** Centimetres and kilograms, to one decimal. */
  height?: number;
  weight?: number;
  note?: string;
  tags: string[];
  /** The customer has authorised this console from the phone app. */
  bound: boolean;
  /** By which the phone app's service names the customer to this store. */
  clUserId?: string;
  scopes?: string[];
  authAt?: number;
  authExpireAt?: number;
  /** By which the service tells whether the grant still holds. */
  authTicket?: string;
  constitution: string;
  innate?: InnateProfile | null;
  archiveHistory?: ArchiveEntry[];
  vitalRealtime?: ArchiveVitals | null;
  latestReport?: ArchiveInquiry | null;
  /** Where the data of an authorised customer came from. */
  identityNote?: string;
  /** What the store knew of them before the grant brought the same: it comes back when the grant ends. */
  entered?: PersonFacts;
  /** Whom staff had open when the grant came. */
  openedBefore?: string;
  /** Records that staff have said to be of somebody else. */
  otherThan?: string[];
  /** Records that were joined to this one: photos and shared reports of their visits are known by them. */
  alsoFiledAs?: string[];
  createdAt: number;
  lastVisitAt?: number;
  /** Newest first, at most 20. */
  reports: VisitReport[];
  /** The store cloud's copy, and when the two last agreed. */
  remoteId?: string;
  syncedAt?: number;
  /** What a visit told of their health, or staff have corrected, has not reached the store's cloud yet. */
  isUnsent?: true;
  /** Entered on a mirror or in the store's back office. */
  source: 'viroza' | 'console';
}

/** What a grant brings of somebody beside their health. */
export type PersonFacts = Pick<
  VirozaCustomer,
  'birth' | 'birthTimeKnown' | 'calendar' | 'lunarBirth' | 'birthPlace' | 'currentPlace' | 'height' | 'weight'
>;

export const NO_FACTS: PersonFacts = {
  birth: '',
  birthTimeKnown: undefined,
  calendar: 'solar',
  lunarBirth: null,
  birthPlace: undefined,
  currentPlace: undefined,
  height: undefined,
  weight: undefined,
};

export const personFactsOf = (customer: PersonFacts): PersonFacts => {
  const { birth, birthTimeKnown, calendar, lunarBirth, birthPlace, currentPlace, height, weight } = customer;
  return { birth, birthTimeKnown, calendar, lunarBirth, birthPlace, currentPlace, height, weight };
};

export function draftCustomer(): VirozaCustomer {
  return {
    id: newId(),
    name: '',
    gender: '',
    birth: new Date(1990, 5, 15, 9, 30).toISOString(),
    calendar: 'solar',
    lunarBirth: null,
    bound: false,
    constitution: UNJUDGED,
    tags: [],
    createdAt: Date.now(),
    reports: [],
    source: 'viroza',
  };
}

function newId(): string {
  const random = Math.random().toString(36).slice(2, 8).padEnd(6, '0');
  return Date.now().toString(36) + random;
}

/** Judges a customer by the birth chart, unless that was done or there is no birth. */
export function finalizeCustomer(customer: VirozaCustomer): VirozaCustomer {
  if (customer.constitution !== UNJUDGED || !birthOf(customer)) return customer;
  return { ...customer, constitution: customerBazi(customer).constitution };
}

/** As the latest visit found it, else by the customer's archive or birth; empty where nothing tells. */
export const constitutionOf = ({ constitution, reports }: VirozaCustomer): string =>
  reports.find(({ inquiry }) => inquiry?.constitution)?.inquiry?.constitution || constitution;

/** The chart of the customer's own archive, else one reckoned here as far as the birth is known. */
export function customerBazi(customer: VirozaCustomer): BaziChart {
  const chart = reckonedChart(customer);
  return baziFromArchive(customer, chart) ?? chart;
}

function reckonedChart(customer: VirozaCustomer): BaziChart {
  const birth = birthOf(customer);
  const isTimeKnown = customer.birthTimeKnown !== false;
  if (!birth) return blankBazi({ isTimeKnown });
  return isTimeKnown ? calcBazi(birth) : provisionalBazi(birth);
}

function birthOf({ birth }: VirozaCustomer): Date | undefined {
  const moment = new Date(birth);
  return birth && !Number.isNaN(moment.getTime()) ? moment : undefined;
}

/** A valid birth as "1990-06-15 09:30". */
export function fmtBirth(birth: string): string {
  const date = new Date(birth);
  return `${fmtDate(date)} ${clockOf(date)}`;
}

export function fmtBirthDetail({ birth, birthTimeKnown, lunarBirth }: VirozaCustomer): string {
  const solar = birthTimeKnown === false ? fmtBirth(birth).split(' ')[0] : fmtBirth(birth);
  if (!lunarBirth) return solar;
  const { month, day, leap } = lunarBirth;
  return `${solar} · 农历${month}月${day}日${leap ? '（闰）' : ''}`;
}

/** When a customer was last here: "今天 09:05" or "6月3日". */
export function fmtDay(ms: number | undefined, now: Date = new Date()): string {
  if (!ms) return '未接待';
  const date = new Date(ms);
  if (date.toDateString() === now.toDateString()) return `今天 ${clockOf(date)}`;
  return `${date.getMonth() + 1}月${date.getDate()}日`;
}

export function bmiOf({ height = 0, weight = 0 }: Pick<VirozaCustomer, 'height' | 'weight'>): number | null {
  if (height < 80 || height > 250 || weight < 20 || weight > 300) return null;
  return Math.round((weight / (height / 100) ** 2) * 10) / 10;
}
