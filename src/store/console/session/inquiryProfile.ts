import { blankBazi } from '@/store/customers/reckoning/birthChart';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { toldBefore } from '@/store/customers/archive/toldHealth';
import type { BaziChart } from '@/almanac/baziChart';

/** What the inquiry service is told of a customer. */
export interface StoreInquiryProfile {
  localId: string;
  name: string;
  gender: VirozaCustomer['gender'];
  birth: string;
  birthPlace: string;
  currentPlace: string;
  /** Centimetres and kilograms; null when unknown or no person's. */
  height: number | null;
  weight: number | null;
  note: string;
  /** What they told of their health at earlier visits. */
  told: string[];
  /** The birth chart in one line. */
  baziText: string;
  elements: BaziChart['elements'];
  dominant: string;
  weakest: string;
}

export function profileOf(customer: VirozaCustomer, reckoned: BaziChart): StoreInquiryProfile {
  // Of a birth whose date alone is known nobody is told a chart: its hour is a guess.
  const isGuessed = customer.birthTimeKnown === false && !customer.innate?.available;
  const chart = isGuessed ? blankBazi({ isTimeKnown: false }) : reckoned;
  const { id, name, gender, birth, birthPlace, currentPlace, height, weight, note } = customer;
  return {
    localId: cut(id, 64),
    name: cut(name, 40),
    gender,
    birth: cut(birth, 40),
    birthPlace: cut(birthPlace, 60),
    currentPlace: cut(currentPlace, 60),
    height: within(height, 80, 250),
    weight: within(weight, 20, 300),
    note: cut(note, 300),
    told: toldBefore(customer, new Date()),
    baziText: baziTextOf(chart),
    elements: chart.elements,
    dominant: chart.dominant,
    weakest: chart.weakest,
  };
}

const cut = (text = '', most: number) => text.trim().slice(0, most);

const within = (value = NaN, least: number, most: number) => (value >= least && value <= most ? value : null);

function baziTextOf({ dayMaster, dayMasterElement, pillars, constitution, dominant, weakest }: BaziChart) {
  const { year, month, day, hour } = pillars;
  return [
    `日主${dayMaster}（${dayMasterElement}）`,
    `${year.label}年 ${month.label}月 ${day.label}日 ${hour.label}时`,
    `先天体质倾向${constitution}`,
    `偏旺${dominant}、偏弱${weakest}`,
  ].join('；');
}
