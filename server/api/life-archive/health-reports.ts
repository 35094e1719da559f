import { textOf } from '@/core/requests/replyFields';
import { isUnderWay } from '@/cultivation/plan/cultivationPlan';
import type { Area, Call } from '../../core/area';
import { healthChecksOf } from '../../archive/healthChecks';
import { tellOfReport } from '../../archive/tellOfReport';
import { refuse } from '../../core/refuse';
import { dropFile, keepFile } from '../../core/uploads';
import { keepPlansFit } from '../../cultivation/keepCalendarFit';
import { makePlan } from '../../cultivation/makePlan';
import { planOfReport } from '../../cultivation/planOfReport';
import { applyPlan, plansOf } from '../../cultivation/plans';
import { readWish } from '../../cultivation/planWish';
import { readSettings } from '../../cultivation/settings';
import { findReport, hasEnded, keysOf } from '../../reports/publishedReports';
import { wholePage } from '../../reports/wholePage';
import { prolongPhotos } from '../../stores/visitPhotos';

export default {
  'GET /': ({ mine }) => ({
    items: healthChecksOf(mine)
      .list()
      .map(({ created_at, updated_at, page, ...report }) => ({
        ...report,
        createdAt: created_at,
        hasPage: !!page,
      })),
  }),

  /** A store's report to read: the user's own copy, else what its link still leads to. */
  async 'GET /:token'(call) {
    const { token } = call.params;
    const { page, name, isOfOther, summary, details, practices } = healthChecksOf(call.own).find(token) ?? {};
    const kept = page && (await call.uploads.read(page));
    if (kept) {
      // Reports from before their plan came along are planned by what they have found.
      const hasPlan = practices?.length !== 0;
      return { isKept: true, html: kept.bytes.toString(), name, isOfOther, summary, details, hasPlan };
    }
    const { html, facts } = await openLink(call, token);
    return { isKept: false, html, name: facts?.name, summary: facts?.summary, details: facts?.details };
  },

  async 'DELETE /:token'({ mine, uploads, params }) {
    const { id, page } = healthChecksOf(mine).get(params.token);
    healthChecksOf(mine).remove(id);
    if (page) await dropFile(uploads, mine, page);
  },

  /** Puts what the user's own report advises into their calendar. Asked again while it is there, it stays as it is. */
  'POST /:token/plan'(call) {
    const { mine, records, params } = call;
    const { isOfOther, practices } = healthChecksOf(mine).get(params.token);
    if (isOfOther) refuse(409, '这是别人的报告，不能照着它给你排计划');
    if (practices?.length === 0) refuse(409, '这份报告里没有可以排进日历的方案');
    const id = `report-${params.token}`;
    const known = plansOf(mine).find(id);
    if (!known) {
      const wish = readWish(
        { own: mine, records },
        { ...PLAN_OF_REPORT, schedule: readSettings(mine), now: new Date() },
      );
      const plan = practices ? planOfReport(practices, wish) : makePlan(wish);
      const { title, days } = plan;
      plansOf(mine).put({ status: 'draft', title, days, plan, asked: wish.asked, basis: wish.basis }, { id });
    }
    if (!known || !isUnderWay(known, new Date())) applyPlan(mine, id, {});
    keepPlansFit(mine);
    const { startDate } = plansOf(mine).get(id);
    return { startDate };
  },

  /** Keeps what a store's link leads to. Asked again, it is kept once. */
  async 'POST /'(call) {
    const { mine, uploads } = call;
    const token = textOf(call.body.token);
    if (healthChecksOf(mine).find(token)) return { id: token };
    const { html, facts, shots, created_at } = await openLink(call, token);
    if (!facts) return refuse(422, '这份报告缺少结构化数据，请让商家用新版镜面重新生成');
    const { key } = await keepFile(uploads, mine, new File([html], '门店康养报告.html'), { isPrivate: true });
    const { health, ...told } = facts;
    // What somebody else cannot have says nothing of the user.
    const isOfOther = call.body.isOfOther === true;
    const heeded = isOfOther ? {} : { health };
    const report = { title: '门店康养报告', source: 'institution', ...told, ...heeded, isOfOther, page: key };
    healthChecksOf(mine).put(report, { id: token, at: Date.parse(created_at) });
    prolongPhotos(call.records, keysOf(shots), { isKept: true });
    tellOfReport(mine, '门店康养报告已保存');
    return { id: token };
  },
} satisfies Area;

const PLAN_OF_REPORT = {
  instruction: '7天的调养计划',
  days: 7,
  basis: 'inquiry',
  readsChinese: true,
} as const;

async function openLink({ records, uploads, origin }: Call, token: string) {
  if (hasEnded(records, token)) refuse(410, '报告已过期');
  const [report, html] = [
    findReport(records, token),
    await wholePage({ records, uploads }, { token, origin }),
  ];
  return report && html ? { ...report, html } : refuse(404, '报告不存在');
}
