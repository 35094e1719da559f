import { ageAt } from '@/almanac/age';
import {
  draftCustomer,
  finalizeCustomer,
  personFactsOf,
  type VirozaCustomer,
} from '@/store/customers/archive/customer';
import { UNJUDGED } from '@/store/customers/reckoning/birthChart';

import { birthEntryOf, isBirthOpen, isDayAlone, NO_BIRTH, readBirth, type BirthEntry } from './birthEntry';

/** What staff have entered of a customer. */
export interface IntakeForm {
  /** Takes the texts that need no reading. */
  record: VirozaCustomer;
  birth: BirthEntry;
  height: string;
  weight: string;
}

export const emptyForm = (): IntakeForm => ({
  record: draftCustomer(),
  birth: NO_BIRTH,
  height: '',
  weight: '',
});

/** Opens what was entered of a customer, to be completed or corrected: from another birth they are judged anew. */
export const formOf = (customer: VirozaCustomer): IntakeForm => ({
  record: { ...customer, birthTimeKnown: undefined, constitution: UNJUDGED },
  birth: birthEntryOf(customer),
  height: String(customer.height ?? ''),
  weight: String(customer.weight ?? ''),
});

/** The latest record with what the form says: a visit or the cloud may have changed it meanwhile. */
export function correctedCustomer(latest: VirozaCustomer, entered: VirozaCustomer): VirozaCustomer {
  const { name, gender, phone, constitution } = entered;
  return { ...latest, name, gender, phone, constitution, ...personFactsOf(entered) };
}

/** Centimetres and kilograms, from babies on; what lies outside counts as not given. */
const LIMITS = { height: [40, 250], weight: [2, 300] } as const;

export function readMeasure(form: IntakeForm, measure: keyof typeof LIMITS): number | undefined {
  const [min, max] = LIMITS[measure];
  const value = form[measure].trim() ? Number(form[measure]) : NaN;
  return value >= min && value <= max ? Math.round(value * 10) / 10 : undefined;
}

const OLDEST = 120;

/** The customer whom the form describes, or what is missing, as title and text. */
export function newCustomer(form: IntakeForm, now: Date): VirozaCustomer | [title: string, text: string] {
  const { record, birth: entry } = form;
  const name = record.name.trim();
  if (!name) return ['还差一步', '请填写客户姓名'];
  const birth = readBirth(entry);
  const moment = birth?.date.toISOString() ?? '';
  if (birth) {
    if (birth.date > now) return ['出生日期还没到', '请核对出生的年份、月份与日期。'];
    if ((ageAt(moment, now) ?? 0) > OLDEST) return ['出生年份太早', '请核对出生的年份。'];
  } else if (!isBirthOpen(entry)) {
    return entry.calendar === 'solar'
      ? ['出生时刻格式不对', '日期用 1988-09-12，时刻用 07:20（24 小时制）']
      : ['农历日期不存在', '这个农历月没有这一天（闰月只有个别年份有），请核对后再填。'];
  }
  return finalizeCustomer({
    ...record,
    name,
    birth: moment,
    // From a guessed hour nobody is judged.
    ...(birth && isDayAlone(entry) && { birthTimeKnown: false, constitution: '' }),
    calendar: entry.calendar,
    lunarBirth: birth?.lunar ?? null,
    birthPlace: record.birthPlace?.trim() || undefined,
    currentPlace: record.currentPlace?.trim() || undefined,
    height: readMeasure(form, 'height'),
    weight: readMeasure(form, 'weight'),
  });
}
