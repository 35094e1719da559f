import { AUTOMATION_APPS } from '@/automation/apps/automationApps';
import { fieldsOf, textOf } from '@/core/requests/replyFields';
import {
  auditIn,
  demandGrant,
  grantsIn,
  namedCapability,
  note,
  tasksIn,
} from '../automation/automationStore';
import { endOfGrant, isDuration, isInForce } from '../authorization/grants';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { zh } from '@/i18n/zh';

const LONGEST_TEXT = 500;
const AUDIT_SHOWN = 50;

const HINT = zh('澄岚只负责打开和填好关键词，请你确认后再继续');

const textIn = (value: unknown) => textOf(value).trim().slice(0, LONGEST_TEXT);

export default {
  'GET /capabilities': () => AUTOMATION_APPS,

  'GET /grants': ({ mine, query: { status } }) =>
    grantsIn(mine)
      .list()
      .map((grant) =>
        grant.status === 'active' && !isInForce(grant) ? { ...grant, status: 'expired' } : grant,
      )
      .filter((grant) => !status || grant.status === status),

  'POST /grants'(call) {
    const { mine, body } = call;
    const { of, capability } = namedCapability(call);
    const { duration } = body;
    if (!isDuration(duration)) return refuse(400, '请选择授权时效');
    if (capability.risk === 'high' && body.confirmHighRisk !== true)
      refuse(400, '高风险能力需要你确认后才能开启');
    const end = endOfGrant(duration);
    const expires_at = end === null ? null : new Date(end).toISOString();
    const grant = grantsIn(mine).put({ ...of, status: 'active', expires_at }, { id: capability.key });
    note(mine, 'grant', of);
    return grant;
  },

  'POST /grants/:id/revoke'({ mine, params: { id } }) {
    const grant = grantsIn(mine).get(id);
    if (grant.status === 'revoked') return;
    grantsIn(mine).patch(id, { status: 'revoked' });
    note(mine, 'revoke', grant);
  },

  'POST /tasks'(call) {
    const { mine, body } = call;
    const { of, capability } = namedCapability(call);
    demandGrant(mine, of);
    const { id, need_confirm } = tasksIn(mine).put({
      ...of,
      keyword: textIn(fieldsOf(body.intent).keyword),
      need_confirm: capability.needConfirm,
      status: 'created',
    });
    note(mine, 'create', of);
    return { id, need_confirm, ...(need_confirm && { preview: { hint: HINT } }) };
  },

  'POST /tasks/:id/confirm'({ mine, params: { id } }) {
    const task = tasksIn(mine).get(id);
    if (task.status !== 'created') return task;
    // It may have been taken back while the user was asked.
    demandGrant(mine, task);
    note(mine, 'confirm', task);
    return tasksIn(mine).patch(id, { status: 'confirmed' });
  },

  'POST /tasks/:id/finish'({ mine, params: { id }, body }) {
    const task = tasksIn(mine).get(id);
    // An answer that got lost is asked for again.
    if (task.status === 'success' || task.status === 'failed') return task;
    if (task.need_confirm && task.status !== 'confirmed') refuse(409, '这项操作还没有经你确认');
    if (body.status !== 'success') {
      return tasksIn(mine).patch(id, { status: 'failed', outcome: textIn(body.error) });
    }
    note(mine, 'finish', task);
    return tasksIn(mine).patch(id, { status: 'success', outcome: textIn(fieldsOf(body.result).opened) });
  },

  'GET /audit': ({ mine }) => auditIn(mine).list({ limit: AUDIT_SHOWN }),
} satisfies Area;
