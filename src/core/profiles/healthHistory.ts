import { fmtDate, lastDayTold } from '@/almanac/calendarDays';
import { fieldsOf } from '@/core/requests/replyFields';
import { withoutGaps } from '@/core/requests/withoutGaps';

/** Something that the lists do not offer, as the user has typed it. */
export type CustomHistoryEntry = { name: string; date: string };

export type MedicationEntry = {
  name: string;
  frequency: string;
  dosage: string;
  startDate: string;
  endDate: string;
};

/** Without an end that is known for certain, such as "至今", it is still taken. */
export function isStillTaken({ endDate }: Pick<MedicationEntry, 'endDate'>, now: Date): boolean {
  const end = /至今|现在/.test(endDate) ? undefined : lastDayTold(endDate);
  return end ? end >= fmtDate(now) : !/^已?经?停/.test(endDate);
}

export type FamilyDiseaseEntry = { name: string; relation: string };

/** Whether there is something to tell; undefined as long as nobody has said so: that is not "none". */
const UNTOLD = undefined as boolean | undefined;

/** What can be told of somebody's health. A part set to "none" keeps what was in it. */
const BLANK = {
  past: {
    hasAllergy: UNTOLD,
    allergySources: [] as string[],
    customAllergies: [] as CustomHistoryEntry[],
    hasDisease: UNTOLD,
    diseaseList: [] as string[],
    customDiseases: [] as CustomHistoryEntry[],
    hasSurgery: UNTOLD,
    surgeryList: [] as string[],
    customSurgeries: [] as CustomHistoryEntry[],
    hasMedication: UNTOLD,
    medicationList: [] as MedicationEntry[],
    hasInfancy: UNTOLD,
    infancyList: [] as string[],
    customInfancies: [] as CustomHistoryEntry[],
  },
  personal: {
    hasDrinking: UNTOLD,
    drinkingYears: '',
    drinkingFrequency: '',
    drinkingAmount: '',
    drinkingQuit: '',
    drinkingType: '',
    hasSmoking: UNTOLD,
    smokingYears: '',
    smokingAmount: '',
    smokingQuit: '',
  },
  family: {
    hasFamilyDisease: UNTOLD,
    familyDiseaseList: [] as string[],
    customFamilyDiseases: [] as FamilyDiseaseEntry[],
  },
  emergency_card: {
    bloodType: '',
    contactName: '',
    contactPhone: '',
    allergyBrief: '',
    contraindication: '',
    criticalNote: '',
  },
  medical_card: { insuranceType: '', cardNo: '', hospital: '', commercial: '', note: '' },
};

export type HealthRecords = typeof BLANK;
export type HealthRecordKind = keyof HealthRecords;
export type PastHistory = HealthRecords['past'];
export type PersonalHistory = HealthRecords['personal'];
export type FamilyHistory = HealthRecords['family'];
export type EmergencyCard = HealthRecords['emergency_card'];
export type MedicalCard = HealthRecords['medical_card'];

/** Every field is there afterwards, whatever an older app has stored. */
export function readRecord<K extends HealthRecordKind>(kind: K, payload: unknown): HealthRecords[K] {
  const stored = fieldsOf(payload);
  const fields = Object.entries(BLANK[kind]).map(([field, blank]) => [field, readAs(blank, stored[field])]);
  return Object.fromEntries(fields) as HealthRecords[K];
}

function readAs(blank: unknown, value: unknown): unknown {
  if (blank === UNTOLD) return value === undefined || value === null ? UNTOLD : !!value;
  if (Array.isArray(blank)) return Array.isArray(value) ? withoutGaps(value) : blank;
  return String(value || '');
}
