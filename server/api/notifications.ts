import { textOf, textsOf } from '@/core/requests/replyFields';
import { amountsIn } from '@/core/vitals/bloodUnits';
import { CATEGORIES } from '@/core/notices/noticeCategories';
import { withSwitches, type NoticeSettings } from '@/core/notices/noticeSettings';
import { remindOfPeriod } from '../archive/cycleReminder';
import { remindOfDay } from '../cultivation/dayNotices';
import { NOTICES_IN_ENGLISH } from '../english/notices';
import type { Area } from '../core/area';
import { noticeSettingsOf, noticesOf } from '../core/notices';
import { pageAsked } from '../core/pageOf';
import { bloodUnitOf } from '../core/bloodUnitOf';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';

export default {
  'GET /'(call) {
    remindOfPeriod(call);
    remindOfDay(call);
    const notices = noticesOf(call.mine);
    const { told } = speakerOf(call, NOTICES_IN_ENGLISH);
    return Response.json({
      code: 0,
      data: pageAsked(notices.each(), call.query, { usual: 100 }).map((notice) => ({
        ...notice,
        summary: told(notice.summary),
      })),
      unread: notices.count({ with: { read: false } }),
    });
  },

  'GET /settings': ({ mine }) => noticeSettingsOf(mine).read() ?? {},
  'PUT /settings'({ mine, body }) {
    const settings = noticeSettingsOf(mine);
    const changed = withSwitches(settings.read() ?? {}, readSwitches(body));
    settings.write(changed);
    return changed;
  },

  'POST /read'(call) {
    const notices = noticesOf(call.mine);
    for (const id of textsOf(call.body.ids)) if (notices.find(id)) notices.patch(id, { read: true });
    return null;
  },

  'POST /channel': ({ mine, body }) =>
    mine.one<{ channel: string }>('notice-channel').merge({ channel: textOf(body.channel) }),

  /** Whoever asks for one notice reads it: in their own language, as the app shows it just as it comes. */
  'GET /:id'(call) {
    const notice = noticesOf(call.mine).patch(call.params.id, { read: true });
    const { told } = speakerOf(call, NOTICES_IN_ENGLISH);
    const [title, summary, sender] = [notice.title, notice.summary, notice.sender].map(told);
    const unit = bloodUnitOf(call);
    const content = notice.content
      .split('\n')
      .map((line) => told(amountsIn(unit, line, notice.measured ?? '')));
    return { ...notice, title, summary, sender, content: content.join('\n') };
  },
  'DELETE /:id': (call) => noticesOf(call.mine).remove(call.params.id),
} satisfies Area;

/** Only the switches that there are, and only as on or off. */
function readSwitches(body: Record<string, unknown>): NoticeSettings {
  const { sub, ...own } = body;
  const below = Object.entries((sub ?? {}) as Record<string, unknown>);
  const kinds = new Map(CATEGORIES.map(({ key, subs }) => [key as string, subs.map((kind) => kind.key)]));
  const areSwitches = (switches: unknown, names: readonly string[] = []) =>
    Object.entries((switches ?? {}) as object).every(
      ([name, value]) => names.includes(name) && typeof value === 'boolean',
    );
  const isKnown =
    areSwitches(own, ['master', ...kinds.keys()]) &&
    below.every(([category, switches]) => areSwitches(switches, kinds.get(category)));
  return isKnown ? (body as NoticeSettings) : refuse(400, '没有这个开关');
}
