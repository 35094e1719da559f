import { fmtDate } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import type { OwnRecords } from '../../core/records';
import type { Speaker } from '../../core/speaker';
import { DIMENSIONS } from '../../examinations/dimensions';
import { inquiriesOf } from '../../archive/inquiries';

/** Below it a score is worth a second look. */
const FAIR = 70;

/** Of which part of the body a finding of an inquiry speaks. */
const SIGNS: Readonly<Record<string, RegExp>> = {
  qise: /面|唇|肤/,
  shexiang: /舌|苔/,
  yanxiang: /眼|目|睑/,
  shouxiang: /手|掌|甲/,
  taitai: /体态|肩|身形|腰背/,
};

/** The last one, and the one before to compare it with. */
const COMPARED = 2;

type Found = { at: number; text: string; score?: number };

/** A photo by itself says little: what an inquiry has seen comes first. */
function foundOf(own: OwnRecords, key: string, { readsChinese, told }: Speaker): Found[] {
  // Findings are written in Chinese.
  const signs = readsChinese ? entryIn(SIGNS, key) : undefined;
  const seen = inquiriesOf(own)
    .each({ limit: signs ? undefined : 0 })
    .flatMap(({ created_at, report }): Found[] => {
      const text = report.sensing.vision.items.find((item) => signs!.test(item));
      return text ? [{ at: Date.parse(created_at), text }] : [];
    })
    .take(COMPARED)
    .toArray();
  if (seen.length) return seen;
  const { isCounted, examined } = DIMENSIONS.get(key)!;
  return examined(own, { limit: COMPARED }).map(({ at, value, current }) => ({
    at,
    text: readsChinese ? current.zh : told(current.zh),
    ...(!isCounted && { score: value }),
  }));
}

/** What the last look, listening and touch have found of somebody. */
export const fourExaminationsOf = (own: OwnRecords, speaker: Speaker) =>
  [...DIMENSIONS].map(([key, { icon, title }]) => {
    const [last, before]: (Found | undefined)[] = foundOf(own, key, speaker);
    const day = last && new Date(last.at);
    return {
      key,
      icon,
      title: speaker.readsChinese ? title.zh : speaker.told(title.zh),
      value: last?.text ?? '未采集',
      sub: day
        ? day.getFullYear() === new Date().getFullYear()
          ? speaker.say('{month}月{day}日采集', { month: day.getMonth() + 1, day: day.getDate() })
          : fmtDate(day)
        : '暂无记录',
      status: !last ? '' : last.score !== undefined && last.score < FAIR ? 'warn' : 'normal',
      trend: !last || !before ? '' : before.text === last.text ? '与上次相同' : '较上次有变化',
    };
  });
