import { MYSELF } from '@/body/weight/bodyRecord';
import { periodOf } from '@/core/chart/archivePeriod';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import { textOf } from '@/core/requests/replyFields';
import { noteWeighing, personNamed, removeWeighing, weighingsIn } from '../archive/bodyRecords';
import type { Area } from '../core/area';
import { dayAsked } from '../core/dayAsked';

const RANGES: readonly string[] = ['day', 'week', 'month', 'year'] satisfies ArchiveRange[];

export default {
  /** Without a day it is today, without a name the user. */
  'GET /records'(call) {
    const { range = 'day', memberName } = call.query;
    const period = periodOf(dayAsked(call), (RANGES.includes(range) ? range : 'day') as ArchiveRange);
    const { own } = personNamed(call, memberName);
    return weighingsIn(own, period).map((record) => ({ ...record, memberName: memberName || MYSELF }));
  },

  'POST /records'(call) {
    noteWeighing(personNamed(call, textOf(call.body.memberName), 'write').own, call.body);
  },

  'DELETE /records/:id': (call) =>
    removeWeighing(personNamed(call, call.query.memberName, 'write').own, call.params.id),
} satisfies Area;
