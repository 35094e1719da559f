import { traditionalText } from '@/i18n/traditionalText';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { isZhLang } from '@/i18n/languageGroups';
import { languageOf, speakerOf } from '../../core/speaker';
import { ADVICE_IN_ENGLISH } from '../../english/advice';
import { adviceAbroad } from '../../life/advice/adviceAbroad';
import { inquiryAdvice } from '../../life/advice/inquiryAdvice';
import { subjectElement } from '../../life/advice/subjectElement';
import { adviceFor } from '../../life/advice/wellnessAdvice';
import { elementOf } from '../../archive/constitution';
import { inquiriesOf } from '../../archive/inquiries';
import type { Area } from '../../core/area';
import { personOf, unfitOf } from '../../person/person';
import { CARE } from '../../inquiry/care';

/** As long as a writer thinks about something that nobody has asked for yet. */
const WRITING_MS = 4000;
const MOST_SUBJECTS = 1000;
const askedAt = new Map<string, number>();

export default {
  async 'GET /'(call) {
    const { type = '', key = '', date = '', lang = 'zh-CN', full } = call.query;
    const asker = call.header('x-session') || call.header('x-anon-id') || '';
    const isFull = full === '1';
    if (!isFull && isBeingWritten([asker, type, key, date, lang].join('\n'))) return { generating: true };

    const own = elementOf(call.own);
    const inquiry = type === 'inquiry' ? inquiriesOf(call.mine).get(key) : undefined;
    const subject = subjectElement(type, key);
    // The practices of one's current state are asked for in full by a metric: they are for the person.
    const isOfState = isFull && type === 'metric';
    const element = inquiry
      ? CARE[inquiry.constitution].element
      : ((isOfState ? (own ?? subject) : (subject ?? own)) ?? '土');
    const day = /^\d{4}-\d{2}-\d{2}$/.test(date) ? new Date(`${date}T12:00`) : new Date();
    const person = personOf(call.own, day);
    const unfit = unfitOf(person, [inquiry?.constitution ?? person.constitution ?? '']);
    if (!isZhLang(lang)) {
      const reader = { header: () => lang };
      await loadLanguage(languageOf(reader));
      return adviceAbroad(element, { isFull, unfit, say: speakerOf(reader, ADVICE_IN_ENGLISH).say });
    }
    const advice = inquiry
      ? inquiryAdvice({ inquiry, unfit, day })
      : adviceFor({ element, person: { element: own, unfit }, day, isFull });
    return /TW|HK|Hant/.test(lang) ? JSON.parse(traditionalText(JSON.stringify(advice))) : advice;
  },
} satisfies Area;

function isBeingWritten(subject: string): boolean {
  const now = Date.now();
  const since = askedAt.get(subject);
  if (since !== undefined) return now - since < WRITING_MS;
  if (askedAt.size >= MOST_SUBJECTS) askedAt.clear();
  askedAt.set(subject, now);
  return true;
}
