import { textOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../../core/area';
import { healthChecksOf } from '../../archive/healthChecks';
import { refuse } from '../../core/refuse';
import { keepFile } from '../../core/uploads';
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
    const { page, name, isOfOther, summary, details } = healthChecksOf(call.own).find(token) ?? {};
    const kept = page && (await call.uploads.read(page));
    if (kept) return { isKept: true, html: kept.bytes.toString(), name, isOfOther, summary, details };
    const { html, facts } = await openLink(call, token);
    return { isKept: false, html, ...facts };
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
    return { id: token };
  },
} satisfies Area;

async function openLink({ records, uploads, origin }: Call, token: string) {
  if (hasEnded(records, token)) refuse(410, '报告已过期');
  const [report, html] = [
    findReport(records, token),
    await wholePage({ records, uploads }, { token, origin }),
  ];
  return report && html ? { ...report, html } : refuse(404, '报告不存在');
}
