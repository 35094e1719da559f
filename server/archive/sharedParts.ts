import { ARCHIVE_PERMISSION_GROUPS, type ArchivePermissionMap } from '@/records/settings/archivePermissions';
import { forgottenRecords, type OwnRecords } from '../core/records';

/** Who of the family may see somebody's health. Nobody does before they say so. */
export type FamilyView = { familyView?: 'self' | 'spouse' | 'all' };

const nothing = forgottenRecords();

/** Whoever shares their health shares all but this. */
const PRIVATE = ['menstrual-'];

/** The records that stand behind an item of the archive's permissions, by how their kinds begin. */
const RECORDS_OF: Readonly<Record<string, readonly string[]>> = {
  medical: ['papers', 'visits', 'health-reports', 'told/medical_card', 'told/past', 'told/personal'],
  family: ['told/family'],
  genetic: ['told/genetic'],
  dwelling: ['told/dwelling'],
  diet: ['told/diet'],
  wwq: ['lookings', 'pulse-diagnoses', 'wen-diagnoses'],
  inquiry: ['inquiries'],
  vitals: ['readings/', 'checkups'],
  checkin: ['marks'],
  body: ['body-records'],
  sleep: ['sleep-nights', 'wake-corrections'],
  diet_record: ['intakes', 'calorie-goal'],
  exercise: ['workouts', 'readings/steps'],
  heart_rate: ['readings/heartRate', 'readings/pulse'],
  blood_pressure: ['readings/bloodPressure'],
  blood_sugar: ['readings/bloodSugar'],
};

const levelsOf = (own: OwnRecords) => own.one<ArchivePermissionMap>('archive-permissions');

/** What somebody has chosen for each item. Before that, sharing one's health shares all of it. */
export function permissionsOf(own: OwnRecords): ArchivePermissionMap {
  const { familyView = 'self' } = own.one<FamilyView>('privacy').read() ?? {};
  return levelsOf(own).read() ?? (familyView === 'self' ? {} : EVERYTHING);
}

const EVERYTHING: ArchivePermissionMap = Object.fromEntries(
  ARCHIVE_PERMISSION_GROUPS.flatMap(({ items }) => items).map(({ id }) => [id, 'full' as const]),
);

export const choosePermissions = (own: OwnRecords, chosen: ArchivePermissionMap) =>
  levelsOf(own).write(chosen);

/** Somebody's records as their family sees them: what they have made invisible reads as never written. */
export function sharedWithFamily(own: OwnRecords): OwnRecords {
  const levels = permissionsOf(own);
  const hidden = Object.entries(RECORDS_OF)
    .filter(([item]) => (levels[item] || 'none') === 'none')
    .flatMap(([, kinds]) => kinds);
  const closed = [...PRIVATE, ...hidden];
  const seen = (kind: string) => (closed.some((beginning) => kind.startsWith(beginning)) ? nothing : own);
  return {
    ...own,
    one: <T extends object>(kind: string) => seen(kind).one<T>(kind),
    many: <T extends object>(kind: string) => seen(kind).many<T>(kind),
  };
}
