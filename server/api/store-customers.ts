import { textOf } from '@/core/requests/replyFields';
import { idOnMirror } from '@/store/customers/cloud/idOnMirror';
import type { Area, Call } from '../core/area';
import { limitIfAsked } from '../core/pageOf';
import { refuse } from '../core/refuse';
import { withdrawReports } from '../reports/publishedReports';
import { storeOf } from '../stores/storeSessions';
import { customerOf, dropPhotosOf } from '../stores/visitPhotos';

const FIELDS = [
  'local_id',
  'name',
  'gender',
  'calendar',
  'birth_at',
  'birth_time',
  'lunar_birth',
  'birth_place',
  'current_place',
  'height_cm',
  'weight_kg',
  'phone',
  'note',
  'tags',
  'source',
  'device_id',
] as const;

type StoreCustomer = Partial<Record<(typeof FIELDS)[number], unknown>>;

const customersOf = (call: Call) => storeOf(call).records.many<StoreCustomer>('customers');
/**
 * Of whom nothing is left but the id of their copy, by which the store's other mirrors forget them too; or, where staff
 * have found two to be one person, lay them together.
 */
const removedFrom = (call: Call) => storeOf(call).records.many<{ into?: string }>('removed-customers');

export default {
  'GET /'(call) {
    const removed = removedFrom(call).list({ since: Date.parse(call.query.since ?? '') || 0 });
    return {
      customers: customersOf(call)
        .each({ sortedBy: 'updated_at', oldestFirst: true, after: call.query.since })
        .take(limitIfAsked(call.query))
        .toArray(),
      removed: removed.filter(({ into }) => !into).map(({ id }) => id),
      joined: removed.flatMap(({ id, into }) => (into ? [{ id, into }] : [])),
      // A mirror whose clock stands wrong reckons ages, seasons and the ends of grants wrongly.
      now: new Date().toISOString(),
    };
  },

  'POST /'(call) {
    const customers = customersOf(call);
    const customer: StoreCustomer = Object.fromEntries(FIELDS.map((field) => [field, call.body[field]]));
    if (!customer.name) refuse(400, '请填写客户姓名');
    const localId = textOf(customer.local_id);
    const [known] = localId ? customers.list({ with: { local_id: localId }, limit: 1 }) : [];
    return { customer: customers.put(customer, { id: known?.id }) };
  },

  /**
   * By the cloud's id or by the mirror's own, which has photos and reports also of whom the cloud does not know. Whoever
   * goes `into` another record keeps both.
   */
  async 'DELETE /:id'(call) {
    const { id } = call.params;
    const customers = customersOf(call);
    const customer = customers.find(id) ?? customers.list({ with: { local_id: id }, limit: 1 }).at(0);
    const name = customer ? idOnMirror({ id: customer.id, localId: textOf(customer.local_id) }) : id;
    const { into } = call.query;
    if (!into) await forgetCustomer(call, customerOf(storeOf(call).id, name));
    // Also whom the cloud never had: a mirror that reads its backup back asks for them.
    removedFrom(call).put(into ? { into } : {}, { id: customer?.id ?? id });
    if (customer) customers.remove(customer.id);
    return {};
  },
} satisfies Area;

async function forgetCustomer(call: Call, of: string) {
  withdrawReports(call.records, of);
  await dropPhotosOf(call, of);
}
