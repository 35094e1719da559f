import { fmtDate } from '@/almanac/calendarDays';
import type { ScannedKind } from '@/points/scan/scannedKinds';
import type { OwnRecords } from '../core/records';
import { earn } from './pointsBook';

/** What a thing that the scanner has recognised brings: the same one counts once a day. */
export const earnByScan = (own: OwnRecords, { kind, name }: { kind: ScannedKind; name: string }): number =>
  earn(own, `scan_${kind}`, { of: `${fmtDate(new Date())}:${name}`, description: name }) +
  earn(own, 'scan_first');
