import { textOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../core/area';
import { limitIfAsked } from '../core/pageOf';
import { refuse } from '../core/refuse';
import { storeOf } from '../stores/storeSessions';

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

export default {
  'GET /': (call) => ({
    customers: customersOf(call)
      .each({ sortedBy: 'updated_at', oldestFirst: true, after: call.query.since })
      .take(limitIfAsked(call.query))
      .toArray(),
  }),

  'POST /'(call) {
    const customers = customersOf(call);
    const customer: StoreCustomer = Object.fromEntries(FIELDS.map((field) => [field, call.body[field]]));
    if (!customer.name) refuse(400, '请填写客户姓名');
    const localId = textOf(customer.local_id);
    const [known] = localId ? customers.list({ with: { local_id: localId }, limit: 1 }) : [];
    return { customer: customers.put(customer, { id: known?.id }) };
  },

  'DELETE /:id'(call) {
    customersOf(call).remove(call.params.id);
    return {};
  },
} satisfies Area;
