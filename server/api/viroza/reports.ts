import { textsOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../../core/area';
import { refuse } from '../../core/refuse';
import { fillMarks } from '../../reports/fillMarks';
import { keepReport, LIFETIME_DAYS, newToken, type PublishedShot } from '../../reports/publishedReports';
import { factsOf } from '../../reports/reportFacts';
import { storeOf } from '../../stores/storeSessions';
import { storeAccount } from '../../stores/stores';

/** The replies of this area come without ours around them. */
export default {
  'POST /'(call) {
    refuseForeignMirror(call);
    const { html, summary, shots } = call.body;
    if (typeof html !== 'string' || html.length < 200) return refuse(400, '报告内容为空，无法分享');
    const token = newToken();
    const url = `${call.origin}/r/${token}`;
    const store = callingStore(call);
    const storeName = store && storeAccount(call.records, store.id).store_name;
    const { expiresAt } = keepReport(call.records, token, {
      html: fillMarks(html, url),
      shots: Array.isArray(shots) ? shots.filter(isShot) : [],
      facts: factsOf(summary, storeName),
    });
    store?.records.many('reports').put({ summary, token });
    return Response.json({
      token,
      url,
      ttlDays: LIFETIME_DAYS,
      expireAt: new Date(expiresAt).toISOString(),
      storeLinked: !!store,
      storeName,
    });
  },

  /** Photos are kept under addresses that do not end. */
  'POST /shot-urls'(call) {
    refuseForeignMirror(call);
    const keys = textsOf(call.body.keys);
    return Response.json({
      urls: Object.fromEntries(keys.map((key) => [key, `${call.origin}/uploads/${encodeURIComponent(key)}`])),
    });
  },
} satisfies Area;

/** The mirrors and this service are given the same key. It says that an app of ours calls, not which store. */
function refuseForeignMirror({ header }: Call) {
  const key = process.env.EXPO_PUBLIC_MIRROR_REPORT_KEY;
  if (key && header('x-mirror-key') !== key) refuse(401, '分享密钥无效');
}

function callingStore(call: Call) {
  try {
    return storeOf(call);
  } catch {
    // The customer gets the report all the same.
    return undefined;
  }
}

const isShot = (value: unknown): value is PublishedShot => {
  const { slot, key } = (value ?? {}) as Record<string, unknown>;
  return typeof slot === 'string' && typeof key === 'string';
};
