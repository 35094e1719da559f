import { textOf, textsOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../../core/area';
import { taking } from '../../core/intake';
import { refuse } from '../../core/refuse';
import { fillMarks } from '../../reports/fillMarks';
import { keepReport, LIFETIME_DAYS, newToken, type PublishedShot } from '../../reports/publishedReports';
import { factsOf } from '../../reports/reportFacts';
import { isStoreMirror } from '../../stores/storeDevices';
import { storeOf } from '../../stores/storeSessions';
import { storeAccount } from '../../stores/stores';

const LONGEST = 2 * 1024 * 1024;

/** The replies of this area come without ours around them. */
export default {
  'POST /': taking({ textMb: 8 }, (call) => {
    refuseForeignMirror(call);
    const { html, summary, shots } = call.body;
    if (typeof html !== 'string' || html.length < 200) return refuse(400, '报告内容为空，无法分享');
    if (html.length > LONGEST) refuse(413, '报告内容过大，请精简后重试');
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
  }),

  /** Photos are kept under addresses that do not end. */
  'POST /shot-urls'(call) {
    refuseForeignMirror(call);
    const keys = textsOf(call.body.keys);
    return Response.json({
      urls: Object.fromEntries(keys.map((key) => [key, `${call.origin}/uploads/${encodeURIComponent(key)}`])),
    });
  },
} satisfies Area;

/** What is published stands under our address, so only the mirrors of stores may. */
function refuseForeignMirror({ records, header, body }: Call) {
  // Mirrors and service are given the same key. It says that an app of ours calls, not which store.
  const key = process.env.EXPO_PUBLIC_MIRROR_REPORT_KEY;
  if (key && header('x-mirror-key') !== key) refuse(401, '分享密钥无效');
  if (!isStoreMirror(records, textOf(body.device_id))) refuse(403, '请先在本机登录门店账号，再分享报告');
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
