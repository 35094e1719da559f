import { fmtDate } from '@/almanac/calendarDays';
import type { OwnRecords } from '../../core/records';
import type { Speaker } from '../../core/speaker';
import { inquiriesOf } from '../../archive/inquiries';
import { emotionScores } from '../../archive/scores/emotionScores';
import { lifeScores } from '../../archive/scores/lifeScores';
import { meridianScores } from '../../archive/scores/meridianScores';
import { fourExaminationsOf } from './fourExaminations';
import { vitalCardsOf } from './vitalCards';

/** How somebody is now in mind and body. */
export const personOf = (own: OwnRecords, now: Date, speaker: Speaker) => ({
  emotions: emotionsOf(own, now),
  wangWenWenQie: fourExaminationsOf(own, speaker),
  inquiry: inquiryOf(own),
  vitalCards: vitalCardsOf(own, now, speaker.say),
  meridianSummary: meridiansOf(own, now),
});

const MOODS = [
  { from: 85, state: '平和舒展' },
  { from: 70, state: '平稳' },
  { from: 55, state: '略有起伏' },
  { from: 0, state: '起伏较大' },
];

/** In one number and a word, with how that has changed since the day before. */
export function emotionsOf(own: OwnRecords, now: Date) {
  const scores = lifeScores(own);
  const today = emotionScores(scores, now);
  if (!today) return { index: null, state: '待评定', trend: 0, items: [] };
  const yesterday = emotionScores(scores, new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1));
  const index = today.balance;
  return {
    index,
    state: MOODS.find(({ from }) => index >= from)!.state,
    trend: yesterday?.balance ? Math.round((index / yesterday.balance - 1) * 100) : 0,
    items: today.shares.map(({ emotion, value }) => ({ name: emotion, value })),
  };
}

const MOST_REPORTS = 10;

function inquiryOf(own: OwnRecords) {
  const records = inquiriesOf(own)
    .list({ limit: MOST_REPORTS })
    .map(({ id, created_at, report: { lifeIndex, level, syndromeMain } }) => ({
      reportId: id,
      lifeIndex,
      date: fmtDate(new Date(created_at)),
      level,
      text: syndromeMain,
    }));
  return { latest: records.at(0), records };
}

function meridiansOf(own: OwnRecords, now: Date) {
  const meridians = meridianScores(own, now);
  const count = (wanted: string) => meridians?.filter(({ status }) => status === wanted).length ?? null;
  return { high: count('high'), normal: count('normal'), low: count('low') };
}
