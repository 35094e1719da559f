import { ARCHIVE_PERMISSION_GROUPS, type ArchivePermissionMap } from '@/records/settings/archivePermissions';
import { forgottenRecords, type OwnRecords } from '../core/records';
import type { Profile } from './profile';

/** Who of the family may see somebody's health. Nobody does before they say so. */
export type FamilyView = { familyView?: 'self' | 'spouse' | 'all' };

const nothing = forgottenRecords();

/** Whoever shares their health shares all but this. */
const PRIVATE = ['menstrual-'];

/** The records that stand behind an item of the archive's permissions, by how their kinds begin. */
const RECORDS_OF: Readonly<Record<string, readonly string[]>> = {
  medical: [
    ...['papers', 'visits', 'health-reports'],
    ...['told/medical_card', 'told/emergency_card', 'told/past', 'told/personal'],
  ],
  family: ['told/family'],
  genetic: ['told/genetic'],
  dwelling: ['told/dwelling'],
  diet: ['told/diet'],
  // Moods are told from the ring's index of tension.
  emotions: ['readings/stress'],
  // What an examination found of somebody's life is seen with either of these.
  wwq: ['lookings', 'pulse-diagnoses', 'wen-diagnoses', 'examined-states'],
  inquiry: ['inquiries', 'examined-states'],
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

/** What of the profile tells of an item. Face and name are no secret from one's family. */
const PROFILE_OF: Readonly<Record<string, readonly (keyof Profile)[]>> = {
  profile: ['gender', 'height', 'weight'],
  bazi: ['birth_time'],
  region: ['birth_region', 'current_region'],
};

const levelsOf = (own: OwnRecords) => own.one<ArchivePermissionMap>('archive-permissions');

/** What somebody has chosen for each item. Before that, sharing one's health shares all of it. */
export function permissionsOf(own: OwnRecords): ArchivePermissionMap {
  const { familyView = 'self' } = own.one<FamilyView>('privacy').read() ?? {};
  return levelsOf(own).read() ?? (familyView === 'self' ? {} : EVERYTHING);
}

const ITEMS = ARCHIVE_PERMISSION_GROUPS.flatMap(({ items }) => items.map(({ id }) => id));

const EVERYTHING: ArchivePermissionMap = Object.fromEntries(ITEMS.map((id) => [id, 'full' as const]));

export const choosePermissions = (own: OwnRecords, chosen: ArchivePermissionMap) =>
  levelsOf(own).write(chosen);

/** The items that somebody has made invisible. */
export function hiddenItems(own: OwnRecords): string[] {
  const levels = permissionsOf(own);
  return ITEMS.filter((id) => (levels[id] || 'none') === 'none');
}

/** Somebody's records as their family sees them: what they have made invisible reads as never written. */
export function sharedWithFamily(own: OwnRecords): OwnRecords {
  const hidden = hiddenItems(own);
  const recordsOf = (items: readonly string[]) => items.flatMap((item) => RECORDS_OF[item] ?? []);
  const open = recordsOf(ITEMS.filter((item) => !hidden.includes(item)));
  const closed = [...PRIVATE, ...recordsOf(hidden).filter((kind) => !open.includes(kind))];
  const seen = (kind: string) => (closed.some((beginning) => kind.startsWith(beginning)) ? nothing : own);
  const untold = new Set<string>(hidden.flatMap((item) => PROFILE_OF[item] ?? []));
  return {
    ...own,
    one<T extends object>(kind: string) {
      const record = seen(kind).one<T>(kind);
      if (kind !== 'profile') return record;
      const told = () => Object.entries(record.read() ?? {}).filter(([field]) => !untold.has(field));
      return { ...record, read: () => Object.fromEntries(told()) as T };
    },
    many: <T extends object>(kind: string) => seen(kind).many<T>(kind),
  };
}
