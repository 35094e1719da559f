import { DOUBLE_HOURS } from '@/almanac/doubleHours';
import { currentTerm, seasonalSkyText } from '@/almanac/solarTerms';
import { SEASON_NOTES, type Season } from '../../topics/notes';
import { SEASONS } from '../../topics/seasons';
import { CARE_TITLES, type Area, type CareKind } from '../../topics/topic';
import type { Answerer } from './answer';
import { HOUR_CARE } from './hourAnswer';
import { seasonOf } from '../../topics/personalNote';

const AREAS: readonly Area[] = ['sleep', 'food', 'movement', 'mood', 'body'];
const NAMES: Record<Season, string> = { spring: '春天', summer: '夏天', autumn: '秋天', winter: '冬天' };

/** A whole year on some pages, for those who want to read and not only to ask. */
export const yearAnswer: Answerer = ({ text, now }) =>
  /(四季|全年|一年).{0,4}(养生|怎么养|调养)/.test(text)
    ? {
        text: [
          '一年的养生，说到底是跟着天色走：春天往外伸，夏天放开些，秋天收一收，冬天藏起来。下面从节气、四季讲到一天十二个时辰，慢慢看。',
          ['## 二十四节气', '| 节气 | 天气 | 这半个月 |', '|---|---|---|', ...termRows(now)].join('\n'),
          ...Object.values(NAMES).map(seasonChapter),
          ['## 一天十二个时辰', '| 时辰 | 当令 | 怎么过 |', '|---|---|---|', ...hourRows()].join('\n'),
          '不用全记住。挑今天这个节气、现在这个时辰，各做一件就好。身上有病的人，按医生说的来，养生只在旁边帮忙。',
        ].join('\n\n'),
      }
    : undefined;

/** All terms, from the first of the spring on. */
function termRows(now: Date): string[] {
  const day = new Date(now.getFullYear(), 1, 4);
  return Array.from({ length: 24 }, (_, index) => {
    const { name, daysToNext } = currentTerm(day);
    const note = SEASON_NOTES[seasonOf(day)][AREAS[index % AREAS.length]];
    day.setDate(day.getDate() + daysToNext);
    return `| ${name} | ${seasonalSkyText(name)} | ${note} |`;
  });
}

function seasonChapter(season: string): string {
  const { says, care = {}, doctor } = SEASONS.find(({ words }) => words.startsWith(season))!;
  const advice = Object.entries(care).flatMap(([kind, items]) =>
    items.map((item) => `- **${CARE_TITLES[kind as CareKind]}** ${item}`),
  );
  return [`## ${season}`, says, '', ...advice, '', doctor].join('\n');
}

const hourRows = () =>
  DOUBLE_HOURS.map(({ name, meridian }) => {
    const { says, care } = HOUR_CARE[name];
    // The first sentence only says which hours these are.
    const how = says.slice(says.indexOf('。') + 1) || says;
    return `| ${name} | ${meridian} | ${how}${Object.values(care).flat().join('')} |`;
  });
