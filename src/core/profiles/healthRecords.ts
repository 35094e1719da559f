import { saveEdits, type Edits } from '@/core/form/edits';
import { callServer } from '@/core/requests/callServer';
import { fieldsOf } from '@/core/requests/replyFields';
import { markStale, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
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

export type FamilyDiseaseEntry = { name: string; relation: string };

/** What can be told of somebody's health. A part set to "none" keeps what was in it. */
const BLANK = {
  past: {
    hasAllergy: false,
    allergySources: [] as string[],
    customAllergies: [] as CustomHistoryEntry[],
    hasDisease: false,
    diseaseList: [] as string[],
    customDiseases: [] as CustomHistoryEntry[],
    hasSurgery: false,
    surgeryList: [] as string[],
    customSurgeries: [] as CustomHistoryEntry[],
    hasMedication: false,
    medicationList: [] as MedicationEntry[],
    hasInfancy: false,
    infancyList: [] as string[],
    customInfancies: [] as CustomHistoryEntry[],
  },
  personal: {
    hasDrinking: false,
    drinkingYears: '',
    drinkingFrequency: '',
    drinkingAmount: '',
    drinkingQuit: '',
    drinkingType: '',
    hasSmoking: false,
    smokingYears: '',
    smokingAmount: '',
    smokingQuit: '',
  },
  family: {
    hasFamilyDisease: false,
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

/** `isTold` is false as long as nothing was ever saved; the record is then blank. */
export type HealthRecord<K extends HealthRecordKind> = { isTold: boolean; record: HealthRecords[K] };

const pathOf = (kind: HealthRecordKind) => `/life-archive/health-records/${kind}`;

/** Whoever helps in an emergency, or asks at a hospital's counter, cannot wait for a network. */
const CARDS: readonly HealthRecordKind[] = ['emergency_card', 'medical_card'];

export const healthRecordOf = <K extends HealthRecordKind>(kind: K, memberId?: string) =>
  ownResource(
    ['health-records', memberId ?? 'self', kind],
    async (): Promise<HealthRecord<K>> => {
      const { payload } = fieldsOf(await callServer<unknown>(pathOf(kind), { query: { memberId } }));
      return { isTold: !!payload, record: readRecord(kind, payload) };
    },
    { isKept: !memberId && CARDS.includes(kind) },
  );

/** One record of the user, or of the member of the family who is named. */
export const useHealthRecord = <K extends HealthRecordKind>(kind: K, memberId?: string) =>
  useResource(healthRecordOf(kind, memberId));

export async function saveHealthRecord<K extends HealthRecordKind>(
  kind: K,
  edits: Edits<HealthRecords[K]>,
  memberId?: string,
): Promise<void> {
  await saveEdits(
    edits,
    async () => (await healthRecordOf(kind, memberId).load()).record,
    ({ before, after: payload }) =>
      callServer(pathOf(kind), { method: 'PUT', body: { payload, before, memberId } }),
  );
  void markStale(['health-records']);
  void markStale(['life-archive']);
  // Practices and meals keep to what somebody has told.
  void markStale(['cultivation']);
}

/** Every field is there afterwards, whatever an older app has stored. */
export function readRecord<K extends HealthRecordKind>(kind: K, payload: unknown): HealthRecords[K] {
  const stored = fieldsOf(payload);
  const fields = Object.entries(BLANK[kind]).map(([field, blank]) => [field, readAs(blank, stored[field])]);
  return Object.fromEntries(fields) as HealthRecords[K];
}

function readAs(blank: unknown, value: unknown): unknown {
  if (typeof blank === 'boolean') return !!value;
  if (Array.isArray(blank)) return Array.isArray(value) ? withoutGaps(value) : blank;
  return String(value || '');
}
