import { numberOf, textOf, textsOf } from '@/core/requests/replyFields';
import { REPORT_LINK_DAYS } from '@/store/report/wording/closing';
import type { Area, Call } from '../../core/area';
import { taking } from '../../core/intake';
import { refuse } from '../../core/refuse';
import { fillMarks } from '../../reports/fillMarks';
import { keepReport, keysOf, newToken, type PublishedShot } from '../../reports/publishedReports';
import { factsOf } from '../../reports/reportFacts';
import { storeOfMirror } from '../../stores/storeSessions';
import { storeAccount } from '../../stores/stores';
import { customerOf, photosOfStore, prolongPhotos, takeFromStore } from '../../stores/visitPhotos';

const LONGEST = 2 * 1024 * 1024;
const LONGEST_KEPT_DAYS = 366;
const DAY_MS = 86_400_000;

/** The replies of this area come without ours around them. */
export default {
  'POST /': taking({ textMb: 2 }, (call) => {
    const storeId = storePublishing(call);
    const { html, summary, shots } = call.body;
    if (typeof html !== 'string' || html.length < 200) return refuse(400, '报告内容为空，无法分享');
    if (html.length > LONGEST) refuse(413, '报告内容过大，请精简后重试');
    const token = newToken();
    const url = `${call.origin}/r/${token}`;
    const storeName = storeAccount(call.records, storeId).store_name;
    const sent = Array.isArray(shots) ? shots.filter(isShot) : [];
    // A link opens photos to whoever has it: no store gives away another's, or files of somebody else.
    const own = photosOfStore(call.records, storeId, keysOf(sent));
    const shown = sent.filter(({ key }) => own.includes(key));
    const { expiresAt } = keepReport(call.records, token, {
      of: customerOf(storeId, textOf(call.body.customer_id)),
      html: fillMarks(html, url),
      shots: shown,
      facts: factsOf(summary, storeName),
    });
    prolongPhotos(call.records, keysOf(shown), { until: expiresAt });
    return Response.json({
      token,
      url,
      ttlDays: REPORT_LINK_DAYS,
      expireAt: new Date(expiresAt).toISOString(),
      storeName,
    });
  }),

  /** For some hours, and only to the store that has taken them. Those that are no longer kept are named. */
  'POST /shot-urls'(call) {
    const storeId = storePublishing(call);
    const keys = textsOf(call.body.keys);
    const kept = photosOfStore(call.records, storeId, keys);
    return Response.json({
      urls: Object.fromEntries(kept.map((key) => [key, call.uploads.addressOf(key, call)])),
      ended: keys.filter((key) => !kept.includes(key)),
    });
  },

  /** How many days the store keeps these photos, as their customer wants it; none at all for 0. */
  async 'POST /shots'(call) {
    const own = photosOfStore(call.records, storePublishing(call), textsOf(call.body.keys));
    const days = Math.min(numberOf(call.body.days) ?? 0, LONGEST_KEPT_DAYS);
    if (days > 0) prolongPhotos(call.records, own, { until: Date.now() + days * DAY_MS });
    else await takeFromStore(call, own);
    return Response.json({});
  },
} satisfies Area;

/** What is published stands under our address and shows photos of faces, so only a mirror that has signed in to its store may. */
function storePublishing(call: Call): string {
  // Mirrors and service are given the same key. It says that an app of ours calls, not which store.
  const key = process.env.EXPO_PUBLIC_MIRROR_REPORT_KEY;
  if (key && call.header('x-mirror-key') !== key) refuse(401, '分享密钥无效');
  return storeOfMirror(call) ?? refuse(403, '请先在本机登录门店账号，再分享报告');
}

const isShot = (value: unknown): value is PublishedShot => {
  const { slot, key } = (value ?? {}) as Record<string, unknown>;
  return typeof slot === 'string' && typeof key === 'string';
};
