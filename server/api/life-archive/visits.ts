import { VISIT_FIELDS, visitTexts, wrongVisit, type VisitTexts } from '@/records/papers/visitRecord';
import { visitsOf } from '../../archive/papers';
import { inTransaction } from '../../tables/inTransaction';
import type { Area, Call } from '../../core/area';
import type { Kept } from '../../core/records';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';

/** The log of the user's visits to doctors, the latest visit first. */
export default {
  'GET /': ({ mine }) =>
    visitsOf(mine)
      .list()
      .sort((one, other) => dayOf(other.visitDate).localeCompare(dayOf(one.visitDate)))
      .map(entryOf),

  'POST /': (call) => inTransaction(call.db, () => entryOf(visitsOf(call.mine).put(visitIn(call)))),

  'PUT /:id'(call) {
    const visits = visitsOf(call.mine);
    const { id, ...stored } = entryOf(visits.get(call.params.id));
    return entryOf(visits.patch(id, laidOver(stored, visitIn(call), call.body.before)));
  },

  'DELETE /:id': ({ mine, params }) => visitsOf(mine).remove(params.id),
} satisfies Area;

const entryOf = ({ created_at: _, updated_at: __, ...visit }: Kept<VisitTexts>) => visit;

function visitIn({ body }: Call): VisitTexts {
  const texts = visitTexts(body);
  const wrong = wrongVisit(texts);
  if (wrong) return refuse(400, wrong);
  if (VISIT_FIELDS.some(({ field, maxLength }) => texts[field].length > maxLength)) {
    return refuse(400, '填写的内容过长，请精简后再保存');
  }
  return texts;
}

/** Dates are kept as they were written: the year may stand first or last. */
function dayOf(written: string): string {
  const parts = written.match(/\d+/g) ?? [];
  if (parts.at(-1)?.length === 4) parts.reverse();
  return parts.map((part) => part.padStart(2, '0')).join('-');
}
