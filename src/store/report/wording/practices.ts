import { hasPeriods } from '../model/ageOfLife';
import type { PracticeMetric, ReportDoc, Wellness6Layer } from '../model/reportDoc';

/** What a check-in of a practice records. */
export const METRIC_NAMES: Record<PracticeMetric, string> = {
  intake: '进食',
  sleep: '睡眠',
  mood: '心情',
  duration: '时长',
  sets: '组数',
  volume: '饮量',
  distance: '距离',
};

export const GENERAL_PLAN =
  '本次档案未排盘，以下方案按通用方给出；请店员补全出生时刻与出生地（或在澄岚 APP 补全并授权）后，可换成个性化方案，并加上头疗选穴与药食同源方。';

export const CHILD_PLAN =
  '以下方案按成人编写，孩子不能照搬：要睡得更早更久，饮食份量、药膳、按揉与导引都要减，请家长先问过儿科或中医师，再挑适合的来做。';

export const PRESSING_FIRST =
  '这次有读数要先处理，怎么做写在首页和概述里。回到正常以前，先不做导引、按揉和泡脚。';

export const CHILD_DIRECTIONS =
  '这里只列出调养的方向，不写钟点、份量和做法；具体怎么做，请儿科或中医师按孩子的年龄来定。';

export const CHILD_SCHEDULE =
  '所以这一章不给孩子排时刻表，也不写次数。什么时候做、做多少，请儿科或中医师来定。';

/** The plan without repetitions, and without personal reasons where no birth chart gives any. */
export const shownPlan = ({ wellness6, baziKnown, meta }: ReportDoc): Wellness6Layer[] =>
  wellness6.map((layer) => ({
    ...layer,
    subtitle: baziKnown ? layer.subtitle : layer.subtitle.replace('本体质', '通用方'),
    items: layer.items.map((item) => ({
      ...item,
      adaptNote: baziKnown ? item.adaptNote : '',
      detail: item.detail
        .filter(({ value }) => value !== item.name && value !== item.materials)
        .map(({ label, value }) => ({
          label,
          value: hasPeriods(meta) ? value : value.replace('，经期量多时暂停', ''),
        })),
    })),
  }));
