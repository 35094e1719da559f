import {
  ARCHIVE_PERMISSION_GROUPS,
  type ArchivePermissionMap,
  type PermissionLevel,
} from '@/records/settings/archivePermissions';
import { forgottenRecords, type Kept, type OwnRecords } from '../core/records';

/** Who of the family may see somebody's health. Nobody does before they say so. */
export type FamilyView = {
  familyView?: 'self' | 'spouse' | 'all';
  /** Whether they have said themselves what becomes of what is closed from the start. */
  hasChosenClosed?: boolean;
};

const nothing = forgottenRecords();

/**
 * What relatives can read of somebody, by kind, with the items of the archive's permissions that it tells of, also where
 * it only follows from them: each of these closes it. The first is the one to which it belongs. What is not here, such as the
 * cycle, no relative reads.
 */
export const ITEMS_OF: ReadonlyMap<string, readonly string[]> = new Map([
  ['profile', []],
  ['devices', []],
  ['told/past', ['medical']],
  ['told/personal', ['medical']],
  ['told/medical_card', ['medical']],
  ['told/emergency_card', ['medical']],
  ['told/family', ['family']],
  ['told/genetic', ['genetic']],
  ['told/dwelling', ['dwelling']],
  ['told/diet', ['diet']],
  ['lookings', ['wwq']],
  ['pulse-diagnoses', ['wwq']],
  ['wen-diagnoses', ['wwq']],
  // An inquiry goes by what was seen, heard and felt; every score starts from it.
  ['inquiries', ['inquiry', 'wwq']],
  ['examined-states', ['inquiry', 'wwq']],
  ['body-records', ['body', 'profile']],
  ['sleep-nights', ['sleep']],
  ['wake-corrections', ['sleep']],
  ['readings/', ['vitals']],
  ['readings/heartRate', ['heart_rate', 'vitals']],
  // Moods are told from the ring's index of tension.
  ['readings/stress', ['emotions', 'vitals']],
  ['readings/steps', ['exercise', 'vitals']],
  ['readings/bloodPressure', ['blood_pressure', 'vitals']],
  ['readings/bloodSugar', ['blood_sugar', 'vitals']],
  ['calibration/', ['vitals']],
  ['calibration/bloodPressure', ['blood_pressure', 'vitals']],
  ['calibration/bloodSugar', ['blood_sugar', 'vitals']],
]);

/** Fields that tell of more than the rest of their record. Face and name are no secret from one's family. */
export const ITEMS_OF_FIELD: ReadonlyMap<string, readonly string[]> = new Map([
  ['profile.gender', ['profile']],
  ['profile.height', ['profile']],
  ['profile.weight', ['profile', 'body']],
  ['profile.birth_time', ['bazi']],
  ['profile.birth_region', ['region']],
  ['profile.current_region', ['region']],
  ['inquiries.constitution', ['constitution']],
  ['inquiries.typeKey', ['constitution']],
]);

const levelsOf = (own: OwnRecords) => own.one<ArchivePermissionMap>('archive-permissions');

/** What somebody has chosen for each item. Who has shared their health since before there was a choice shares all of it. */
export function permissionsOf(own: OwnRecords): ArchivePermissionMap {
  const { familyView = 'self' } = own.one<FamilyView>('privacy').read() ?? {};
  return levelsOf(own).read() ?? (familyView === 'self' ? {} : EVERYTHING);
}

const ITEMS = ARCHIVE_PERMISSION_GROUPS.flatMap(({ items }) => items.map(({ id }) => id));

const EVERYTHING: ArchivePermissionMap = Object.fromEntries(ITEMS.map((id) => [id, 'full' as const]));

/** Illnesses, those of the family and genes are no part of an overview: each is opened by itself. */
const CLOSED_AT_FIRST: ArchivePermissionMap = { medical: 'none', family: 'none', genetic: 'none' };

/** Changes who sees somebody's health. For whoever begins to share it, the most sensitive stays closed. */
export function chooseView(own: OwnRecords, familyView: NonNullable<FamilyView['familyView']>) {
  const privacy = own.one<FamilyView>('privacy');
  const isBeginning = (privacy.read()?.familyView ?? 'self') === 'self' && familyView !== 'self';
  if (isBeginning && !levelsOf(own).read()) levelsOf(own).write({ ...EVERYTHING, ...CLOSED_AT_FIRST });
  privacy.merge({ familyView });
}

/** Whether relatives read what is closed from the start today, and its owner has never been asked about it. */
export function isToBeAsked(own: OwnRecords): boolean {
  const { familyView = 'self', hasChosenClosed } = own.one<FamilyView>('privacy').read() ?? {};
  const hidden = hiddenItems(own);
  return (
    familyView !== 'self' &&
    !hasChosenClosed &&
    Object.keys(CLOSED_AT_FIRST).some((id) => !hidden.includes(id))
  );
}

/** What they answer. Nothing closes by itself. */
export function answerAboutClosed(own: OwnRecords, { goesOn }: { goesOn: boolean }) {
  levelsOf(own).write({ ...permissionsOf(own), ...(!goesOn && CLOSED_AT_FIRST) });
  own.one<FamilyView>('privacy').merge({ hasChosenClosed: true });
}

/**
 * Whoever makes something visible that was not wants their family to see it, and not only the record to say so.
 * Who has once closed their archive to the family opens it again where they closed it, not by one item.
 */
export function choosePermissions(own: OwnRecords, chosen: ArchivePermissionMap) {
  const before = closedItems(own);
  levelsOf(own).write(chosen);
  const after = closedItems(own);
  const privacy = own.one<FamilyView>('privacy');
  const hasChosen = privacy.read()?.familyView !== undefined;
  const isOpening = !hasChosen && before.some((id) => !after.includes(id));
  privacy.merge({ hasChosenClosed: true, ...(isOpening && { familyView: 'all' }) });
}

/** How much relatives see of an item, as far as its owner has said so. */
export const levelsChosen = (own: OwnRecords) => {
  const levels = permissionsOf(own);
  return (item: string): PermissionLevel => levels[item] || 'none';
};

/** The items that somebody has made invisible. */
function closedItems(own: OwnRecords): string[] {
  const levelOf = levelsChosen(own);
  return ITEMS.filter((id) => levelOf(id) === 'none');
}

/** The items whose contents relatives don't read: of some they may know that there is something, see `outlineOf`. */
export function hiddenItems(own: OwnRecords): string[] {
  const levelOf = levelsChosen(own);
  return ITEMS.filter((id) => levelOf(id) !== 'full');
}

const itemsOf = (kind: string) => ITEMS_OF.get(kind) ?? ITEMS_OF.get(kind.slice(0, kind.indexOf('/') + 1));

/** How much relatives see of a kind of records: as much as of the least visible item that it tells of. */
export function levelOfKind(own: OwnRecords, kind: string): PermissionLevel {
  const levels = (itemsOf(kind) ?? []).map(levelsChosen(own));
  return levels.length && !levels.includes('none') ? (levels.includes('basic') ? 'basic' : 'full') : 'none';
}

/** Whether relatives read these records now, as their owner is told beside them. */
export function isSeenByFamily(own: OwnRecords, kind: string): boolean {
  const { familyView = 'self' } = own.one<FamilyView>('privacy').read() ?? {};
  return familyView !== 'self' && levelOfKind(own, kind) === 'full';
}

/** Somebody's records as their family sees them: what they have made invisible reads as never written. */
export function sharedWithFamily(own: OwnRecords): OwnRecords {
  const hidden = hiddenItems(own);
  const isOpen = (items?: readonly string[]) => !!items && !items.some((item) => hidden.includes(item));
  const seen = (kind: string) => (isOpen(itemsOf(kind)) ? own : nothing);

  const isSeen = (kind: string, field: string) => isOpen(ITEMS_OF_FIELD.get(`${kind}.${field}`) ?? []);
  const shown = <T extends object, Found extends T | undefined>(kind: string, record: Found): Found => {
    const fields = Object.entries(record ?? {}).filter(([field]) => isSeen(kind, field));
    return record && (Object.fromEntries(fields) as Found);
  };
  return {
    ...nothing,
    one<T extends object>(kind: string) {
      const record = seen(kind).one<T>(kind);
      return { ...record, read: () => shown<T, T | undefined>(kind, record.read()) };
    },
    many<T extends object>(kind: string) {
      const records = seen(kind).many<T>(kind);
      const show = (record: Kept<T>) => shown<T, Kept<T>>(kind, record);
      return {
        ...records,
        find: (id) => shown<T, Kept<T> | undefined>(kind, records.find(id)),
        get: (id) => show(records.get(id)),
        each: (options) => records.each(options).map(show),
        list: (options) => records.list(options).map(show),
        newest: (options) => shown<T, Kept<T> | undefined>(kind, records.newest(options)),
        sum: (field: keyof T & string, options) => (isSeen(kind, field) ? records.sum(field, options) : 0),
      };
    },
  };
}
