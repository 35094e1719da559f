import { memberAsked } from '../../archive/family';
import { toldBy } from '../../archive/told';
import type { Area, Call } from '../../core/area';
import { laidOver } from '../../core/laidOver';
import { refuse } from '../../core/refuse';
import { tellAndKeepFit } from '../../cultivation/keepCalendarFit';

export default {
  /** Without a payload as long as nothing was told. */
  'GET /:kind': (call) => ({
    payload: toldBy(memberAsked(call, call.query.memberId).own, kindAsked(call)).read(),
  }),

  'PUT /:kind'(call) {
    const { payload, before, memberId } = call.body;
    if (!isRecord(payload)) return refuse(400, '没有收到要保存的内容');
    if (JSON.stringify(payload).length > MOST_CHARACTERS) return refuse(413, '内容过长，请精简后再保存');
    const { own } = memberAsked(call, memberId, 'write');
    const record = toldBy(own, kindAsked(call));
    tellAndKeepFit(own, () => record.write(laidOver(record.read(), payload, before)));
  },
} satisfies Area;

const KINDS = ['past', 'personal', 'family', 'medical_card', 'emergency_card'] as const;
const MOST_CHARACTERS = 100_000;

const kindAsked = ({ params }: Call) =>
  KINDS.find((kind) => kind === params.kind) ?? refuse(404, '没有这种健康档案');

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
