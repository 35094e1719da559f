import { fmtDate } from '@/almanac/calendarDays';
import type { ArchiveOutline } from '@/core/profiles/lifeRecords';
import { ARCHIVE_PERMISSION_GROUPS } from '@/records/settings/archivePermissions';
import type { OwnRecords } from '../core/records';
import { ITEMS_OF, ITEMS_OF_FIELD, levelsChosen } from './sharedParts';
import { VITALS } from './vitalItems';

const READINGS = 'readings/';

/** Where an item's records lie: by kind, or by a field of one. */
const PLACES = [...ITEMS_OF, ...ITEMS_OF_FIELD].flatMap(([place, items]) => {
  const kinds = place === READINGS ? Object.keys(VITALS).map((metric) => READINGS + metric) : [place];
  return kinds.filter((kind) => kind === place || !ITEMS_OF.has(kind)).map((kind) => ({ kind, items }));
});

/** Of what somebody shows in outline alone: that there is something, and since when. No value, no name, no paper. */
export function outlineOf(own: OwnRecords): ArchiveOutline {
  const levelOf = levelsChosen(own);
  const shown = PLACES.filter(({ items }) => items.every((item) => levelOf(item) !== 'none'));
  return ARCHIVE_PERMISSION_GROUPS.flatMap(({ items }) => items)
    .filter(({ id }) => levelOf(id) === 'basic')
    .flatMap(({ id, name }) => {
      const [since] = shown
        .filter(({ items }) => items[0] === id)
        .flatMap(({ kind }) => beginOf(own, kind) ?? [])
        .sort();
      return since ? [{ name, since }] : [];
    });
}

/** The day from which on there is something. */
function beginOf(own: OwnRecords, place: string): string | undefined {
  const [kind, field] = place.split('.');
  // A day's readings lie under the day itself, whenever the ring has brought them.
  const isByDay = kind.startsWith(READINGS);
  const records = own.many<Record<string, unknown>>(kind);
  const first = records.newest({ oldestFirst: true, sortedBy: isByDay ? 'id' : 'created_at' });
  if (!first || (field && !first[field])) return undefined;
  return isByDay ? first.id.slice(0, 10) : fmtDate(new Date(first.created_at));
}
